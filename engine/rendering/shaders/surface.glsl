// Everything that light does to a surface. `sun` says how much of it arrives; `dim` is the same place without it.
uniform vec4 lampAt[8];                    // the fourth is the reach
uniform vec3 lampColor[8];
uniform int lamps;
uniform float wet, evening;

#ifdef GROUND
// Puddles and wet stone: the sky, the lamps drawn out toward the viewer, and rings that each new lighting moves.
vec3 rained(vec3 c, vec3 w, vec3 grain, float share, bool water) {
    float low = step(w.y, 0.3);
    float depth = textureLod(grainMap, w.xz * 0.055, 0.0).r + 0.16 * (grain.r - 0.5);
    float pool = smoothstep(0.555, 0.585, depth) * low * share, bank = smoothstep(0.47, 0.56, depth) * low * share;
    if (water) pool = 0.08, bank = 0.0;                                                 // one pool already: only the rings
    c *= 1.0 - 0.35 * bank;

    vec3 mirror = skyColor * (0.24 + 0.40 * abs(fract((w.x - w.z) * 0.05 + (w.x + w.z) * 0.02 + grain.r * 0.2) - 0.5));
    vec2 cell = w.xz * 1.15, id = floor(cell);
    float h1 = fract(sin(dot(id, vec2(12.98, 78.23)) + floor(time)) * 4375.5), h2 = fract(h1 * 57.31);
    float ring = length(fract(cell) - 0.3 - 0.4 * vec2(h1, h2));
    mirror += skyColor * 0.5 * step(0.45, h2) * smoothstep(0.035, 0.0, abs(ring - 0.08 - 0.2 * h1));

    vec2 toward = normalize(-eyeWay.xz);
    float slope = length(eyeWay.xz) / eyeWay.y;
    vec3 glow = vec3(0.0);
    for (int i = 0; i < lamps; i++) {
        vec3 d = lampAt[i].xyz - w;
        vec2 q = d.xz - toward * (d.y * slope);
        float along = dot(q, toward), across = dot(q, vec2(toward.y, -toward.x));
        glow += lampColor[i] * exp(-along * along * 0.05 - across * across * 1.1);
    }
    return mix(c, mirror, (0.07 + 0.62 * pool) * share) + glow / (1.0 + glow) * share * (0.05 + 0.45 * pool);
}
#endif

vec3 surface(vec4 c, vec3 w, vec3 n, float sun, vec3 extra, out vec3 dim) {
    vec3 grain;
    float kind = c.a, rough = clamp(kind * 5.0 - 4.0, 0.0, 1.0);
    vec3 a = surfaceColor(c, w, n, grain);
    vec3 shine = a * 2.6;
    if (kind > 0.4 && kind < 0.5) return dim = shine;                                      // shines by itself
    bool lamplit = kind > 0.5 && kind < 0.55;
    if (lamplit) {
        a = vec3(0.061, 0.114, 0.144);
        kind = 0.62;
    }

    vec2 above = textureLod(heightMap, (w.xz + n.xz * 0.45) / 128.0, 0.0).rg * 4.0 - w.y;   // what stands near, seen from above
    float open = 1.0 - clamp(above.x * 0.31, 0.0, 0.42) - clamp(above.y * 0.17, 0.0, 0.4);

    vec3 light = extra;
    for (int i = 0; i < lamps; i++) {
        vec3 d = lampAt[i].xyz - w;
        float reach = lampAt[i].w, q = dot(d, d), f = max(1.0 - q / (reach * reach), 0.0);
        light += lampColor[i] * (f * f * (0.25 + 0.75 * max(dot(n, d) * inversesqrt(q + 0.01), 0.0)) * (open * 0.6 + 0.4));
    }
#ifndef GROUND
    light *= inversesqrt(1.0 + 0.08 * dot(light, light));                                  // close to a lamp people keep their colours
#endif
    light += mix(bounceColor, skyColor, n.y * 0.5 + 0.5) * open;

    float rim = 1.0 - max(dot(n, eyeWay), 0.0);
    vec3 more = skyColor * (kind > 0.3 ? rim * rim * rim * (1.0 - rough) : 0.0) * (0.10 + 0.25 * a);
    bool glass = kind > 0.55 && kind < 0.7, water = glass && n.y > 0.9;
    if (glass) {
        // a sharp streak on panes; on water it runs out
        float streak = abs(fract((w.x - w.z) * 0.16 + w.y * 0.22) - 0.5);
        more += skyColor * max(open, 0.3) * (water ? 0.15 - 0.14 * streak : streak < 0.16 ? 0.2 : 0.05);
    }

    float facing = dot(n, sunWay);
    if (kind > 0.2 && kind < 0.3) facing = facing * 0.6 + 0.4;                             // leaves let light through
    vec3 direct = sunColor * (max(facing, 0.0) * sun);
#ifdef GROUND
    float share = abs(n.y) > 0.6 && kind > 0.3 ? wet : 0.0;
    a *= 1.0 - 0.36 * share * rough;
    dim = a * light + more;
    vec3 lit = dim + a * direct;
    if (share > 0.0) {
        lit = rained(lit, w, grain, share, water);
        dim = rained(dim, w, grain, share, water);
    }
#else
    dim = a * light + more;
    vec3 lit = dim + a * direct;
#endif
    if (lamplit) {
        lit = mix(lit, shine, evening);
        dim = mix(dim, shine, evening);
    }
    return lit;
}
