// Lights people and whatever else moves.
#include "light.glsl"
#include "surface.glsl"
uniform float shaded;                      // 1 while people throw shadows
uniform float torchOn;
void main() {
    float depth = textureLod(depthMap, at, 0.0).r;
#ifndef DEPTH_TESTED
    if (depth == 1.0) discard;
#endif
    vec4 nf = textureLod(normalMap, at, 0.0);
    vec3 n = nf.xyz * 2.0 - 1.0, w = worldPoint(depth), extra = vec3(0.0), dim;
    float sun = shadows > 0.0 ? pastScenery(w + n * 0.14) : 1.0;
    if (shaded > 0.0) sun *= pastPeople(w + n * 0.14);
    if (torchOn > 0.0) extra = torch(w, n);
    o = vec4(curve(surface(textureLod(colorMap, at, 0.0), w, n, sun, extra, dim)), nf.a < 0.5 ? 0.0 : nf.a);
}
