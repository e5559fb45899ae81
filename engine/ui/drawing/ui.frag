// Everything is premultiplied: a colour with alpha 0 adds light.
in vec2 picture;
in vec4 color;
uniform sampler2D atlas;
out vec4 result;
void main() { result = texture(atlas, picture) * color; }
