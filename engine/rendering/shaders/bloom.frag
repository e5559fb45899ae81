// What is brighter than paper, small and soft.
in vec2 at;
layout(location = 0) out vec4 o;
uniform sampler2D map;
uniform vec2 reach;
void main() {
    vec3 sum = vec3(0.0);
#ifdef FIRST
    for (int y = -1; y <= 1; y += 2) for (int x = -1; x <= 1; x += 2) sum += max(texture(map, at + vec2(x, y) * reach).rgb - 0.94, 0.0);
#else
    for (int i = -3; i <= 3; i++) sum += texture(map, at + reach * float(i)).rgb * (4.0 - abs(float(i))) / 16.0;
#endif
    o = vec4(sum, 1.0);
}
