// A window of the kept picture, with nobody in it yet.
layout(location = 0) out vec4 lit;
layout(location = 1) out vec4 normal;
uniform sampler2D litMap, depthMap;
uniform ivec4 roll;                        // start and size of the wrapping picture
void main() {
    ivec2 p = ivec2(gl_FragCoord.xy) + roll.xy;
    p -= roll.zw * ivec2(greaterThanEqual(p, roll.zw));
    lit = texelFetch(litMap, p, 0);
    normal = vec4(0.0);
    gl_FragDepth = texelFetch(depthMap, p, 0).r;
}
