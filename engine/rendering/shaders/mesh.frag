// Nothing is lit here: a blade of grass would pay for whole blocks of pixels.
in vec4 normal;                            // the fourth says how the thing is outlined
in vec4 color;
layout(location = 0) out vec4 outColor;
layout(location = 1) out vec4 outNormal;
#ifdef ALONE
#include "hidden.glsl"
#endif
void main() {
#ifdef ALONE
    if (hidden()) discard;
#endif
#ifdef GLASS
    if (((int(gl_FragCoord.x) + int(gl_FragCoord.y)) & 1) == 0) discard;
#endif
    outColor = color;
    outNormal = vec4(normalize(normal.xyz) * 0.5 + 0.5, normal.a);
}
