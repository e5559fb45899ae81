// What the passes that light something share. World points count from the picture's origin, heights from the floor.
#include "curve.glsl"
#include "wrapped.glsl"
in vec2 at;
layout(location = 0) out vec4 o;

uniform sampler2D colorMap, normalMap, depthMap, litMap, dimMap, sunMap, peopleMap, torchMap, heightMap, grainMap;
uniform mat4 unview, sunView, peopleView, torchView;
uniform vec3 sunWay, sunColor, skyColor, bounceColor, mistColor, eyeWay;
uniform float bias, time, mist, shadows;
uniform vec4 roll, sunRoll;                // see wrapped.glsl

vec3 worldPoint(float depth) { return (unview * vec4(vec3(at, depth) * 2.0 - 1.0, 1.0)).xyz; }

// How much light passes what a depth picture shows: the four texels round a point, compared and blended.
float past(sampler2D map, vec2 p, vec4 r, float depth) {
    vec2 q = p - 0.5, f = fract(q), b = wrapped(floor(q) + 0.5, r), c = b + r.zw;
    vec4 s = step(vec4(depth), vec4(textureLod(map, b, 0.0).r, textureLod(map, vec2(c.x, b.y), 0.0).r, textureLod(map, vec2(b.x, c.y), 0.0).r, textureLod(map, c, 0.0).r));
    return mix(mix(s.x, s.y, f.x), mix(s.z, s.w, f.x), f.y);
}
float past(sampler2D map, vec3 p) { return past(map, p.xy * float(SMALL_MAP), vec4(0, 0, vec2(1.0 / float(SMALL_MAP))), p.z); }

float pastScenery(vec3 w) {
    vec3 p = (sunView * vec4(w, 1)).xyz * 0.5 + 0.5;
    return past(sunMap, p.xy * float(SUN_MAP), sunRoll, p.z - bias);
}
float pastPeople(vec3 w) { return past(peopleMap, (peopleView * vec4(w, 1)).xyz * 0.5 + 0.5 - vec3(0, 0, bias)); }

uniform vec3 torchAt, torchWay, torchColor;
uniform vec3 torchShape;                   // cosine where it ends, cosine where it is full, reach
vec3 torch(vec3 w, vec3 n) {
    vec4 p = torchView * vec4(w + n * 0.14, 1);
    if (p.w <= 0.0) return vec3(0.0);
    p.xyz = p.xyz * 0.5 + 0.5 * p.w;
    vec3 way = w - torchAt;
    float far = length(way);
    way /= far;
    float inside = dot(way, torchWay), core = mix(torchShape.y, 1.0, 0.64);
    float cone = smoothstep(torchShape.x, torchShape.y, inside) * (0.72 + 0.28 * smoothstep(torchShape.y, core, inside));
    return torchColor * (cone * max(1.0 - far / torchShape.z, 0.0) / (0.35 + far * 0.09) * (0.2 + 0.8 * max(dot(n, -way), 0.0))
        * past(torchMap, p.xyz / p.w - vec3(0, 0, 0.0006)));
}

// The surface under its colour: grain, cracks, worn paint, and the dirt that climbs walls.
vec3 surfaceColor(vec4 c, vec3 w, vec3 n, out vec3 grain) {
    float kind = c.a, rough = clamp(kind * 5.0 - 4.0, 0.0, 1.0);
    vec3 a = c.rgb * c.rgb;
    bool up = abs(n.y) > 0.6;
    grain = textureLod(grainMap, (up ? w.xz : vec2(w.x + w.z, w.y)) * 0.085, 0.0).rgb;
    if (kind < 0.1) a = mix(a, vec3(0.105, 0.104, 0.115), clamp((grain.r * 0.6 + grain.g * 0.4 - 0.38) * 4.5, 0.0, 1.0));
    a *= 1.0 + rough * ((grain.r - 0.5) * 0.55 + (grain.g - 0.5) * 0.35 - (up && kind > 0.97 ? 0.45 * grain.b : 0.0));
    float damp = clamp(1.0 - w.y * 0.3, 0.0, 1.0);
    if (!up) a *= mix(vec3(1.0), vec3(0.36, 0.37, 0.24), rough * damp * damp * (0.25 + 0.75 * grain.r));
    return a;
}
