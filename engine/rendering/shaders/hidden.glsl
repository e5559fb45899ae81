// What moves is drawn into an empty picture: the scenery before it is known only to the kept one.
#include "wrapped.glsl"
uniform sampler2D keptDepth;
uniform ivec4 roll;
bool hidden() { return gl_FragCoord.z > texelFetch(keptDepth, wrapped(ivec2(gl_FragCoord.xy), roll), 0).r; }
