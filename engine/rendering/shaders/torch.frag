// Where the torch can reach: its light on top of the kept picture.
#include "light.glsl"
void main() {
    vec2 p = wrapped(gl_FragCoord.xy, roll);
    vec4 before = textureLod(litMap, p, 0.0);
    vec3 n = textureLod(normalMap, p, 0.0).xyz * 2.0 - 1.0, w = worldPoint(textureLod(depthMap, p, 0.0).r), grain;
    vec3 color = surfaceColor(textureLod(colorMap, p, 0.0), w, n, grain);
    o = vec4(curve(uncurve(before.rgb) + color * torch(w, n)), before.a);
}
