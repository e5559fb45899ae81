// Light to picture: a soft shoulder, then the display's gamma. And back.
vec3 curve(vec3 c) { return sqrt(c * (1.0 + c * 0.18) / (1.0 + c * 0.62)); }
vec3 uncurve(vec3 d) {
    d *= d;
    vec3 b = 1.0 - 0.62 * d;
    return (sqrt(b * b + 0.72 * d) - b) / 0.36;
}
