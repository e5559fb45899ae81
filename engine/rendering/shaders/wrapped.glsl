// Where a wrapping picture holds a pixel of its window; r is where the window starts and how wide a pixel is, as parts of the whole.
vec2 wrapped(vec2 p, vec4 r) { return p * r.zw + r.xy; }
