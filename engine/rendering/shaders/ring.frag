// The marker that a projector paints on the ground.
#include "light.glsl"
uniform vec4 ring, ringColor;              // middle (x, height, z) and half width
void main() {
    vec2 p = wrapped(gl_FragCoord.xy, roll);
    vec3 w = worldPoint(textureLod(depthMap, p, 0.0).r) - ring.xyz;
    float up = textureLod(normalMap, p, 0.0).y * 2.0 - 1.0, r = length(w.xz) / ring.w;
    if (up < 0.6 || abs(w.y) > 0.6 || r > 1.0) discard;
    float line = smoothstep(0.70, 0.76, r) * smoothstep(1.0, 0.94, r) * (0.55 + 0.45 * step(0.25, abs(fract(atan(w.z, w.x) * 0.6366 + time * 0.25) - 0.5)));
    float fill = 0.16 * smoothstep(0.0, 0.8, r);
    o = vec4(ringColor.rgb, ringColor.a * max(line, fill));
}
