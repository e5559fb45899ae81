// Still things are placed by `turn` and `view`; people and whatever moves by 16 bones.
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aNormal;      // signed bytes; the fourth is the bone
layout(location = 2) in vec4 aColor;
uniform mat4 view;
out vec3 normal;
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
    normal = n;
    color = aColor;
    gl_Position = view * vec4(p, 1);
}
