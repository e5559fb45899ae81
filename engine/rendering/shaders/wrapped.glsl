// Where a wrapping picture holds a point of its window; r is where the window starts, and the size of the whole.
ivec2 wrapped(ivec2 p, ivec4 r) {
    p += r.xy;
    return p - r.zw * ivec2(greaterThanEqual(p, r.zw));
}
