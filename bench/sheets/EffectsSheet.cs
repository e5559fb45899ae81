namespace Tallowmark.Bench;

/// <summary>Every one-shot effect at four ages, from top to bottom: <c>dotnet run --project bench -- effects out.png</c>.</summary>
static class EffectsSheet
{
    static readonly string[] names =
    [
        "GunFire_0", "GunHit_0", "GunHitObj_0", "Spark_0", "Dust_0", "Dust_1", "Water_0", "ZombieRange_0",
        "Bomb_0", "Bomb_1", "Bomb_2", "Bomb_3", "Bomb_4", "Bomb_5", "Bomb_6", "Bomb_7",
    ];

    static readonly float[] ages = [.03f, .16f, .45f, 1];

    /// <param name="from">Small ones come first, the blasts from 8 on.</param>
    public static Action<Sheet> Part(int from, int columns) => sheet =>
    {
        for (int column = 0; column < columns; column++)
            for (int row = 0; row < ages.Length; row++)
            {
                var place = Kit.Node(names[from + column]).With<Delayed>(d => d.From = Sheet.Seconds - ages[row]);
                sheet.Put(place, (column + .5f) / columns, 1 - (row + .6f) / ages.Length, yaw: 60, row == 0 ? names[from + column] : "");
            }
    };

    /// <summary>Brings an effect into the scene after a while, at its own place.</summary>
    sealed class Delayed : Component
    {
        public float From;

        protected override void Frame()
        {
            if (Time.Game < From) return;
            var effect = Templates.New(Templates.Load("Prefab/Effect/" + Object.Name)!);
            effect.Position = Object.Position + new Vector3(0, 1.4f, 0);
            effect.Rotation = Object.Rotation;
            Enabled = false;
        }
    }
}
