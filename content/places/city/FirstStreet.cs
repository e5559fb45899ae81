namespace Tallowmark.Content;
static class FirstStreet { public static SceneObject? Make(int number) => null; }
