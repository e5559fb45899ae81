// Where a person's shadow can fall: the kept picture with the shadow on it.
#include "light.glsl"
void main() {
    vec2 p = wrapped(gl_FragCoord.xy, roll);
    vec4 lit = textureLod(litMap, p, 0.0);
    o = vec4(mix(textureLod(dimMap, p, 0.0).rgb, lit.rgb, pastPeople(worldPoint(textureLod(depthMap, p, 0.0).r))), lit.a);
}
