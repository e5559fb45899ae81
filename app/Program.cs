using Master;
using Tallowmark.Content;

App.Name = "Tallowmark";
using var claim = App.ClaimData();
if (claim == null)
{
    Log.Error("Tallowmark is running already.");
    return 1;
}
if (!GameWindow.Open(App.Name)) return 1;
Speakers.Open();
MainScene.Open();
GameWindow.SetIcon("candle");
GameWindow.Run();
SaveLoad.Finish();
Speakers.Close();
return 0;
