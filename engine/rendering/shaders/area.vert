// Parts of the screen, as triangles.
layout(location = 0) in vec3 aPosition;
out vec2 at;
void main() {
    at = aPosition.xy * 0.5 + 0.5;
    gl_Position = vec4(aPosition.xy, 0.0, 1.0);
}
