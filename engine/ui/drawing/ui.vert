// Places are pixels from the upper left; `frame` leads them to the picture that is drawn into.
layout(location = 0) in vec2 aPosition;
layout(location = 1) in vec2 aPicture;
layout(location = 2) in vec4 aColor;
uniform vec4 frame;
out vec2 picture;
out vec4 color;
void main() {
    picture = aPicture;
    color = aColor;
    gl_Position = vec4(aPosition * frame.xy + frame.zw, 0.0, 1.0);
}
