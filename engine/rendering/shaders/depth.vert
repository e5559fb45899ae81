layout(location = 0) in vec3 aPosition;
uniform mat4 view;
void main() {
    gl_Position = view * vec4(aPosition, 1);
#ifdef FROM_ABOVE
    gl_Position.z = max(gl_Position.z, -1.0);      // whatever is higher than the map counts as its top
#endif
}
