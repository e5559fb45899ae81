// A window of the kept picture.
#include "wrapped.glsl"
out vec4 o;
uniform sampler2D litMap;
uniform vec4 roll;
void main() { o = textureLod(litMap, wrapped(gl_FragCoord.xy, roll), 0.0); }
