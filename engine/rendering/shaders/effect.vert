layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aShape;
layout(location = 2) in vec4 aColor;
uniform mat4 view;
out vec3 shape;
out vec4 color;
void main() {
    shape = aShape.xyz / 127.0;
    color = aColor;
    gl_Position = view * vec4(aPosition, 1);
}
