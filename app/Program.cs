using Tallowmark.Content;
using Wick;

App.Name = "Tallowmark";
if (!GameWindow.Open(App.Name)) return 1;
MainScene.Open();
GameWindow.Run();
return 0;
