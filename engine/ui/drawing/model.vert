// One model, seen straight from the front, flat to the canvas.
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aNormal;
layout(location = 2) in vec4 aColor;
uniform mat4 place;      // to clip space
uniform mat4 turn;       // of the model, for its light
out vec3 normal;
out vec4 color;
void main() {
    normal = mat3(turn) * (aNormal.xyz / 127.0);
    color = aColor;
    gl_Position = place * vec4(aPosition, 1.0);
}
