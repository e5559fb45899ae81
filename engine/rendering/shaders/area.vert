// Parts of the screen, as triangles behind everything that was drawn.
layout(location = 0) in vec3 aPosition;
out vec2 at;
void main() {
    at = aPosition.xy * 0.5 + 0.5;
    gl_Position = vec4(aPosition.xy, 0.99999, 1.0);
}
