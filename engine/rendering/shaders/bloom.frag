// What is brighter than paper, small and soft: each pixel gathers a wide ring of the picture.
in vec2 at;
layout(location = 0) out vec4 o;
uniform sampler2D map;
uniform vec2 pixel;
void main() {
    vec3 sum = vec3(0.0);
    for (int y = -3; y <= 3; y += 2)
        for (int x = -3; x <= 3; x += 2)
            sum += max(texture(map, at + vec2(x, y) * 4.0 * pixel).rgb - 0.96, 0.0) * (5.0 - 0.25 * float(x * x + y * y));
    o = vec4(sum * 0.035, 1.0);
}
