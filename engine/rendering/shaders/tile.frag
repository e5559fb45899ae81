// Lights one tile of the scenery, once. Two results: as it is, and as it is when somebody stands in its sun.
#define GROUND
#include "light.glsl"
#include "surface.glsl"
layout(location = 1) out vec4 o1;
void main() {
    vec2 p = gl_FragCoord.xy * roll.zw;
    float depth = textureLod(depthMap, p, 0.0).r;
    if (depth >= 1.0) {
        o = o1 = vec4(0.05, 0.06, 0.075, 0.0);
        return;
    }
    vec4 c = textureLod(colorMap, p, 0.0);
    vec3 n = textureLod(normalMap, p, 0.0).xyz * 2.0 - 1.0, w = worldPoint(depth), dim;
    float sun = shadows > 0.0 ? pastScenery(w + n * 0.14) : 1.0;
    vec3 lit = surface(c, w, n, sun, vec3(0.0), dim);
    if (mist > 0.0) {
        float thick = mist * clamp(1.0 - w.y * 0.4, 0.0, 1.0) * (0.2 + 0.8 * textureLod(grainMap, w.xz * 0.018, 0.0).r);
        lit = mix(lit, mistColor, thick);
        dim = mix(dim, mistColor, thick);
    }
    o = vec4(curve(lit), c.a > 0.2 && c.a < 0.3 ? 0.2 : 0.0);                              // leaves are marked for the wind
    o1 = vec4(curve(dim), 1.0);
}
