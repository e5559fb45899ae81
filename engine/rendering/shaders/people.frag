// Lights people and whatever else moves, inside tight rectangles round them.
#include "light.glsl"
#include "surface.glsl"
uniform float shaded;                      // 1 while people throw shadows
uniform float torchOn;
void main() {
    ivec2 p = ivec2(gl_FragCoord.xy);
    vec4 nf = texelFetch(normalMap, p, 0);
    if (nf.a < 0.3) discard;
    vec3 n = nf.xyz * 2.0 - 1.0, w = worldPoint(texelFetch(depthMap, p, 0).r), extra = vec3(0.0), dim;
    float sun = shadows > 0.0 ? pastScenery(w + n * 0.14) : 1.0;
    if (shaded > 0.0) sun *= pastPeople(w + n * 0.14);
    if (torchOn > 0.0) extra = torch(w, n);
    o = vec4(curve(surface(texelFetch(colorMap, p, 0), w, n, sun, extra, dim)), nf.a < 0.5 ? 0.0 : nf.a);
}
