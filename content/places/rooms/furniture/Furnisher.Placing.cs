namespace Tallowmark.Content;

/// <summary>The ways in which people place furniture.</summary>
sealed partial class Furnisher
{
    static readonly Side[] anyWall = [Side.North, Side.East, Side.South, Side.West], farWalls = [Side.North, Side.East];

    readonly record struct Choice(float Worth, Vector2 At, Side Back);

    bool Take(Furniture what, List<Choice> choices, float turn = 0)
    {
        const int patience = 14;
        foreach (var (_, at, back) in choices.OrderByDescending(choice => choice.Worth).Take(patience))
        {
            if (!LeavesWays(what, at, back)) continue;
            Put(what, at, back, turn);
            return true;
        }
        return false;
    }

    /// <summary>What stands before a wall that is cut low must not hide the room behind it.</summary>
    float MostHeight(Side wall) => wall.IsFar() ? plan.IsOuter(Room, wall) ? 99 : 2.7f : 2.05f;

    /// <summary>With its back against a wall.</summary>
    /// <param name="corner">Above 0 it likes corners, below 0 the middle of a wall.</param>
    /// <param name="near">Close to that.</param>
    bool Wall(Furniture what, float corner = 1, Side[]? walls = null, Vector2? near = null, float pull = .8f)
    {
        List<Choice> choices = [];
        foreach (var wall in walls ?? anyWall)
        {
            if (what.Height > MostHeight(wall)) continue;
            float half = what.Width / 2, from = (wall.RunsEast() ? floor.West : floor.South) + half, to = (wall.RunsEast() ? floor.East : floor.North) - half;
            if (to < from) continue;
            for (float along = from; along < to; along += .5f) Consider(wall, along, 0);
            Consider(wall, to, 0);
            // flush beside what is there
            foreach (var piece in All)
            {
                if (piece.Back != wall) continue;
                float worth = what.Fitted && piece.What.Fitted ? 3 : .3f;
                var (start, end) = wall.RunsEast() ? (piece.Plot.West, piece.Plot.East) : (piece.Plot.South, piece.Plot.North);
                if (start - half >= from) Consider(wall, start - half, worth);
                if (end + half <= to) Consider(wall, end + half, worth);
            }

            void Consider(Side wall, float along, float worth)
            {
                if (HidesWindow(what, wall, along)) return;
                float away = what.Depth / 2 + what.OffWall;
                Vector2 at = wall switch
                {
                    Side.North => new(along, floor.North - away),
                    Side.East => new(floor.East - away, along),
                    Side.South => new(along, floor.South + away),
                    _ => new(floor.West + away, along),
                };
                if (!Fits(what, at, wall)) return;
                worth += random.Range(0, 1.2f) + (wall.IsFar() ? 1.6f : 0) - corner * MathF.Min(along - from, to - along) / MathF.Max((to - from) / 2, .1f);
                if (near is { } place) worth -= Vector2.Distance(at, place) * pull;
                choices.Add(new(worth, at, wall));
            }
        }
        return Take(what, choices);
    }

    Vector2? The(string name) => All.FindLast(piece => piece.What.Name == name)?.At;

    bool HidesWindow(Furniture what, Side wall, float along) => Room.Windows.Exists(window => Hides(window, what, wall, along));

    /// <summary>Something stands where that window would be.</summary>
    public bool Hides(Window window) =>
        All.Exists(piece => IsAtWall(piece.What, piece.At, piece.Back)
            && Hides(window, piece.What, piece.Back, piece.Back.RunsEast() ? piece.At.X : piece.At.Y));

    static bool Hides(Window window, Furniture what, Side wall, float along) =>
        what.Height > 1.5f && what.OffWall == 0 &&
        window.Side == wall && window.Sill < what.Height - .8f && window.From < along + what.Width / 2 && window.To > along - what.Width / 2;

    void Walls(int count, Furniture what, float corner = 1, Side[]? walls = null)
    {
        for (int i = 0; i < count; i++)
            if (!Wall(what, corner, walls)) return;
    }

    /// <summary>Right beside a piece that stands already, looking the same way: the till at the end of the counter.</summary>
    void Beside(Furniture what, string mate)
    {
        if (All.FindLast(piece => piece.What.Name == mate) is not { } standing) return;
        List<Choice> choices = [];
        foreach (int side in new[] { -1, 1 })
        {
            float away = side * (standing.What.Width + what.Width) / 2;
            var at = standing.At + (standing.Back.RunsEast() ? new Vector2(away, 0) : new(0, away));
            if (Fits(what, at, standing.Back)) choices.Add(new(random.NextSingle(), at, standing.Back));
        }
        Take(what, choices);
    }

    /// <summary>Free on the floor, as near to the middle as it goes.</summary>
    bool Middle(Furniture what, float turn = 0)
    {
        List<Choice> choices = [];
        foreach (var side in farWalls)
            for (float x = floor.West + 1; x < floor.East; x += .75f)
                for (float z = floor.South + 1; z < floor.North; z += .75f)
                    if (Fits(what, new(x, z), side))
                    {
                        float away = MathF.Abs(x - floor.Middle.X) / floor.Width + MathF.Abs(z - floor.Middle.Y) / floor.Depth;
                        choices.Add(new(random.NextSingle() - away * 4, new(x, z), side));
                    }
        return Take(what, choices, turn);
    }

    /// <summary>Rows of the same thing, all looking the same way.</summary>
    /// <param name="beside">Between two of a row.</param>
    /// <param name="behind">Between two rows.</param>
    /// <param name="aisle">Wide way through the middle; 0: none.</param>
    int Rows(Furniture what, Side back, float beside, float behind, float aisle = 0, float margin = 1.8f, int most = 99)
    {
        what = what with { Front = 0 };
        bool east = back.RunsEast();
        float across = (east ? floor.Width : floor.Depth) - margin * 2, deep = (east ? floor.Depth : floor.Width) - margin * 2;
        var places = Places(what.Width, across, beside, aisle);
        int rows = (int)((deep + behind) / (what.Depth + behind)), count = 0;
        for (int row = 0; row < rows; row++)
            foreach (float place in places)
            {
                if (count >= most) return count;
                float forth = (row - (rows - 1) * .5f) * (what.Depth + behind);
                var at = floor.Middle + (east ? new Vector2(place, forth) : new(forth, place));
                if (!Fits(what, at, back) || !LeavesWays(what, at, back)) continue;
                Put(what, at, back);
                count++;
            }
        return count;
    }

    /// <summary>Middles of equal things in a line, counted from the middle of the line.</summary>
    static List<float> Places(float width, float length, float gap, float aisle)
    {
        List<float> places = [];
        if (aisle == 0)
        {
            int count = Math.Max(1, (int)((length + gap) / (width + gap)));
            for (int i = 0; i < count; i++) places.Add((i - (count - 1) * .5f) * (width + gap));
            return places;
        }
        int half = (int)(((length - aisle) / 2 + gap) / (width + gap));
        for (int i = 0; i < half; i++)
            foreach (int side in new[] { -1, 1 }) places.Add(side * (aisle / 2 + width / 2 + i * (width + gap)));
        return places;
    }

    /// <summary>Something dropped: turned anyhow, near walls and other furniture.</summary>
    void Loose(int row, float chance = 1)
    {
        if (!random.Chance(chance)) return;
        var what = Usable(row);
        float size = new Vector2(what.Width, what.Depth).Length();
        what = what with { Width = size, Depth = size, Core = Plot.Around(default, size, size) };
        List<Choice> choices = [];
        for (int i = 0; i < 40; i++)
        {
            Vector2 at = new(random.Range(floor.West + 1, floor.East - 1), random.Range(floor.South + 1, floor.North - 1));
            float toWall = MathF.Min(MathF.Min(at.X - floor.West, floor.East - at.X), MathF.Min(at.Y - floor.South, floor.North - at.Y));
            if (Fits(what, at, Side.North)) choices.Add(new(random.NextSingle() - toWall * .3f, at, Side.North));
        }
        Take(what, choices, random.Range(-30f, 30f));
    }
}
