// Where a person's shadow can fall: the kept picture with the shadow on it.
#include "light.glsl"
void main() {
    ivec2 p = wrapped(ivec2(gl_FragCoord.xy), roll);
    vec4 lit = texelFetch(litMap, p, 0);
    o = vec4(mix(texelFetch(dimMap, p, 0).rgb, lit.rgb, pastPeople(worldPoint(texelFetch(depthMap, p, 0).r))), lit.a);
}
