namespace Tallowmark.Tests;

/// <summary>Plays by keys, and notes what the player's character is told.</summary>
static class Typist
{
    public static Ear Listen() => csManager.obj_player.Add<Ear>();

    public static void Hit(Key key, float held = 0.05f)
    {
        Input.Press(key);
        TestGame.Run(held);
        Input.Release(key);
        TestGame.Run(0.1f);
    }

    /// <summary>Orders that came, each once for as long as it was repeated.</summary>
    public sealed class Ear : Component
    {
        readonly List<string> heard = [];

        public string Heard()
        {
            var text = string.Join(", ", heard);
            heard.Clear();
            return text;
        }

        void PlayerMove((int Gait, Vector3 Way) order) => Note($"go {order.Gait} {order.Way.X:0.0} {order.Way.Y:0.0}");
        void PlayerStop() => Note("stop");
        void ActiveSearch(int state) => Note("search");
        void ActiveSearchDoor(int state) => Note("door");
        void ActiveAttackSearch(int state) => Note("attack");
        void ActiveAttackContinueFirst(int state) => Note("fire");
        void ActiveAttackContinue(int state) => Note("fire on");
        void ActiveAttackContinueEnd() => Note("cease fire");
        void WalkRunSwitch() => Note("walk or run");
        void InputQuickWeaponChange() => Note("change weapon");
        void InputGunReload() => Note("reload");
        void InputSitDownUp() => Note("sit");
        void InputUse(string item) => Note("use " + item);

        void Note(string order)
        {
            if (heard.Count == 0 || heard[^1] != order) heard.Add(order);
        }
    }
}
