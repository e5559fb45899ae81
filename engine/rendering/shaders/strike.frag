// What lightning adds to the scenery: hard light from one side. It lies over the whole picture, so it reads as little as it can.
#include "curve.glsl"
#include "wrapped.glsl"
out vec4 o;
uniform sampler2D colorMap, normalMap;
uniform vec4 roll;
uniform vec3 strikeWay, strikeColor;
void main() {
    vec2 p = wrapped(gl_FragCoord.xy, roll);
    vec4 c = textureLod(colorMap, p, 0.0);
    vec3 a = c.a > 0.5 && c.a < 0.7 ? vec3(0.3) : c.rgb * c.rgb;                           // panes and water throw it back
    o = vec4(curve(strikeColor * a * (0.06 + max(dot(textureLod(normalMap, p, 0.0).xyz * 2.0 - 1.0, strikeWay), 0.0))), 0.0);
}
