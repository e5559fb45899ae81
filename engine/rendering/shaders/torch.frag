// Where the torch can reach: its light on top of the kept picture.
#include "light.glsl"
void main() {
    ivec2 p = wrapped(ivec2(gl_FragCoord.xy), roll);
    vec4 before = texelFetch(litMap, p, 0);
    vec3 n = texelFetch(normalMap, p, 0).xyz * 2.0 - 1.0, w = worldPoint(texelFetch(depthMap, p, 0).r), grain;
    vec3 color = surfaceColor(texelFetch(colorMap, p, 0), w, n, grain);
    o = vec4(curve(uncurve(before.rgb) + color * torch(w, n)), before.a);
}
