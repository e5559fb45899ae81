// Still things are placed by `turn` and `view`; people and whatever moves by 16 bones.
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aNormal;      // signed bytes; the fourth is the bone
layout(location = 2) in vec4 aColor;
uniform mat4 view;
uniform vec3 tint;
uniform float flare;                       // how much brighter than painted its glowing parts are
uniform float mark;                        // 0 scenery; what moves says how it is outlined
out vec4 normal;
out vec4 color;
#ifdef BONES
uniform vec4 bones[48];                    // three rows for each
#else
uniform mat4 turn;
#endif
void main() {
    vec3 p = aPosition, n = aNormal.xyz / 127.0;
#ifdef BONES
    int b = int(aNormal.w) * 3;
    vec4 x = bones[b], y = bones[b + 1], z = bones[b + 2], q = vec4(p, 1);
    p = vec3(dot(x, q), dot(y, q), dot(z, q));
    n = vec3(dot(x.xyz, n), dot(y.xyz, n), dot(z.xyz, n));
#else
    n = mat3(turn) * n;
#endif
    normal = vec4(n, mark);

    // a tint dyes and doesn't paint over: skin and clothes can still be told apart. What glows takes it whole
    float bright = max(max(tint.r, tint.g), tint.b);
    bool glows = aColor.a > 0.4 && aColor.a < 0.5;
    color = vec4(aColor.rgb * mix(tint, vec3(bright), glows ? 0.1 : 0.65) * (glows ? 1.0 + flare : 1.0), aColor.a);
    gl_Position = view * vec4(p, 1);
}
