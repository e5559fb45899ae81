// Brings the finished picture to another size. A camera kick shows only its middle.
in vec2 at;
out vec4 o;
uniform sampler2D map;
uniform float crop;
void main() { o = vec4(texture(map, (at - 0.5) * crop + 0.5).rgb, 1.0); }
