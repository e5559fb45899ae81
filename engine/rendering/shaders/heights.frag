// Blurs the heights seen from above, narrow (r) and wide (g). First across, from the depth; then up and down.
layout(location = 0) out vec4 o;
uniform sampler2D map;
uniform vec4 roll;
#include "wrapped.glsl"
#ifdef ACROSS
vec2 height(vec2 p) { return vec2(clamp(1.0 - 2.0 * textureLod(map, wrapped(p, roll), 0.0).r, 0.0, 1.0)); }
const vec2 way = vec2(1, 0);
#else
vec2 height(vec2 p) { return textureLod(map, wrapped(p, roll), 0.0).rg; }
const vec2 way = vec2(0, 1);
#endif
void main() {
    float narrow = 0.0, wide = 0.0;
    for (int i = -2; i <= 2; i++) narrow += height(gl_FragCoord.xy + way * float(i)).x * (3.0 - abs(float(i)));
    for (int i = -6; i <= 6; i++) wide += height(gl_FragCoord.xy + way * float(i * 2)).y * (7.0 - abs(float(i)));
    o = vec4(narrow / 9.0, wide / 49.0, 0.0, 1.0);
}
