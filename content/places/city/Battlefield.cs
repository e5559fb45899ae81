namespace Tallowmark.Content;
static class Battlefield { public static SceneObject? Make() => null; }
