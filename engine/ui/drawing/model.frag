// A warm lamp from the upper left, a cool one from the right, a glimmer from behind.
in vec3 normal;
in vec4 color;          // the fourth part is the surface
uniform vec3 tint;
out vec4 result;
void main() {
    vec3 n = normalize(normal);
    float key = max(dot(n, normalize(vec3(-0.45, 0.85, -0.55))), 0.0);
    float side = max(dot(n, normalize(vec3(0.9, 0.1, -0.35))), 0.0);
    float rim = max(dot(n, normalize(vec3(0.2, 0.3, 1.0))), 0.0);
    vec3 light = vec3(0.34, 0.38, 0.40) + vec3(1.0, 0.93, 0.78) * key * 0.88 + vec3(0.30, 0.42, 0.46) * side * 0.5 + vec3(0.9, 0.6, 0.3) * rim * 0.25;
    bool glows = abs(color.a * 255.0 - 112.0) < 4.0;
    vec3 c = min(color.rgb * tint * (glows ? vec3(1.2) : light), vec3(1.0));
    // panels are dark: what is dark itself is lifted, what is bright stays
    result = vec4(c + (1.0 - c) * c * 0.6, 1.0);
}
