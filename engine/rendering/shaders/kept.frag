// A window of the kept picture.
#include "wrapped.glsl"
out vec4 o;
uniform sampler2D litMap;
uniform ivec4 roll;
void main() { o = texelFetch(litMap, wrapped(ivec2(gl_FragCoord.xy), roll), 0); }
