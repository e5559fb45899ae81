// Where the torch can reach: its light on top of the kept picture.
#include "light.glsl"
void main() {
    vec2 p = wrapped(gl_FragCoord.xy, roll);
    vec4 before = textureLod(litMap, p, 0.0);
    vec3 n = textureLod(normalMap, p, 0.0).xyz * 2.0 - 1.0, w = worldPoint(textureLod(depthMap, p, 0.0).r), grain;
    vec3 color = surfaceColor(textureLod(colorMap, p, 0.0), w, n, grain);
    vec3 shown = uncurve(before.rgb), lit = shown + color * torch(w, n);
    // by night it may dazzle; by day pale walls would burn out to white, and with them the rings before doors
    float bright = max(max(lit.r, lit.g), max(lit.b, 0.7)), over = bright - 0.7;
    lit *= 1.0 - smoothstep(0.15, 0.45, skyColor.g) * over * over / ((over + 0.5) * bright);
    o = vec4(curve(max(shown, lit)), before.a);
}
