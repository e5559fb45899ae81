// Soft things over the lit picture. shape.xy runs from -1 to 1; shape.z is the kind (see Effects.cs).
in vec3 shape;
in vec4 color;
out vec4 o;
#include "hidden.glsl"
void main() {
    if (hidden()) discard;
    float r = dot(shape.xy, shape.xy), a = max(1.0 - r, 0.0);
    a *= a;
    if (shape.z > 0.75) a = (1.0 - shape.x) * (1.0 - shape.x) * min(shape.x * 9.0, 1.0) * smoothstep(1.0, 0.1, abs(shape.y));   // beam
    else if (shape.z > 0.25) a = 1.0;                                                                                        // solid
    else if (shape.z > 0.1) a = smoothstep(1.0, 0.3, abs(shape.y));                                                          // line
    o = vec4(color.rgb * a, color.a * a);
}
