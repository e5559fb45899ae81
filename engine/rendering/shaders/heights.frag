// Blurs the heights seen from above, narrow (r) and wide (g). First across, from the depth; then up and down.
in vec2 at;
layout(location = 0) out vec4 o;
uniform sampler2D map;
uniform ivec2 offset;
#ifdef ACROSS
vec2 height(ivec2 p) { return vec2(clamp(1.0 - 2.0 * texelFetch(map, p, 0).r, 0.0, 1.0)); }
const ivec2 way = ivec2(1, 0);
#else
vec2 height(ivec2 p) { return texelFetch(map, p, 0).rg; }
const ivec2 way = ivec2(0, 1);
#endif
void main() {
    ivec2 p = ivec2(gl_FragCoord.xy) + offset;
    float narrow = 0.0, wide = 0.0;
    for (int i = -2; i <= 2; i++) narrow += height(p + way * i).x * (3.0 - abs(float(i)));
    for (int i = -6; i <= 6; i++) wide += height(p + way * i * 2).y * (7.0 - abs(float(i)));
    o = vec4(narrow / 9.0, wide / 49.0, 0.0, 1.0);
}
