using System.Collections;

namespace Tallowmark;

/// <summary>
/// The bomb bench: who puts its picture together may build a bomb. Nine tiles lie in cells 1 to 9, row by row; tile 7 is the
/// one that all others slide past. The first bomb takes three plans, every later one material.
/// </summary>
public partial class csUI
{
    const int Blank = 7;

    static readonly int[] plans = [Story.SheetOne, Story.SheetTwo, Story.SheetThree];
    static readonly (int Row, int Units)[] bombParts = [(Ware.WeaponKit, 5), (Ware.ClothesKit, 5), (Ware.Powder, 10)];

    public bool ok_bomb => obj_bomb.ActiveSelf;
    SceneObject obj_bomb;

    /// <summary>The tile in each cell.</summary>
    public readonly int[] num_bombmove = new int[10];

    /// <summary>The cell of the blank.</summary>
    public int num_bombchoice;

    readonly Sprite[] spr_bombcheck = new Sprite[3];
    readonly SceneObject[] tr_bombmove = new SceneObject[10];
    readonly Picture[] tex_bombbutton = new Picture[10];
    readonly Label[] lab_bombcount = new Label[4];
    TouchBox col_bombnoclick;

    void BindBombBench()
    {
        obj_bomb = AddPage("BombBench", Side.Right, draw: BombBenchInfoText, closed: () =>
        {
            Stop(nameof(BombProduction_Co));
            LeaveObject();
        });
        for (int i = 0; i < 3; i++) spr_bombcheck[i] = obj_bomb.Need<Sprite>("CheckSub/Sprite_Check_" + i);
        for (int i = 1; i <= 9; i++)
        {
            tr_bombmove[i] = obj_bomb.Need("BombSub/BombMoveSub/Bomb_" + i);
            tex_bombbutton[i] = tr_bombmove[i].Need<Picture>("Sprite_Square");
        }
        for (int i = 1; i <= 3; i++) lab_bombcount[i] = obj_bomb.Need<Label>($"SecondSub/Item_{i}/Label_Count");
        col_bombnoclick = obj_bomb.Need<TouchBox>("BombSub/No_Click");
    }

    // ---- the board

    static (int X, int Y) PlaceOf(int cell) => ((cell - 1) % 3, (cell - 1) / 3);

    static Vector3 SpotOf(int cell) => new(110 * PlaceOf(cell).X - 110, 110 - 110 * PlaceOf(cell).Y, 0);

    static bool AreNeighbours(int one, int other)
    {
        var (a, b) = (PlaceOf(one), PlaceOf(other));
        return Math.Abs(a.X - b.X) + Math.Abs(a.Y - b.Y) == 1;
    }

    int BlankCell => Array.IndexOf(num_bombmove, Blank);

    bool IsSolved => Enumerable.Range(1, 9).All(cell => num_bombmove[cell] == cell);

    void BombBenchInfo()
    {
        Stop(nameof(BombProduction_Co));
        for (int cell = 1; cell <= 9; cell++) num_bombmove[cell] = cell;
        // An odd number of moves: never the whole picture, and always a way back to it.
        for (int move = 0; move < 31; move++) SwapBlank(AnyNeighbour(BlankCell));
        for (int cell = 1; cell <= 9; cell++) tr_bombmove[num_bombmove[cell]].LocalPosition = SpotOf(cell);

        bool first = !Use.Knows(Story.FirstBomb);
        obj_bomb.Need("FirstSub").SetActive(first);
        obj_bomb.Need("SecondSub").SetActive(!first);
        for (int i = 0; first && i < 3; i++) Tick(spr_bombcheck[i], Use.Knows(plans[i]), Red);
        BombProductionMove(BlankCell);
        col_bombnoclick.Enabled = false;
    }

    /// <summary>Along the rim the middle draws twice as much.</summary>
    static int AnyNeighbour(int cell)
    {
        if (cell % 2 == 0 && Rand.Range(0, 2) == 0) return 5;
        int[] others = [.. Enumerable.Range(1, 9).Where(other => AreNeighbours(cell, other) && (cell % 2 != 0 || other != 5))];
        return others[Rand.Range(0, others.Length)];
    }

    void SwapBlank(int cell)
    {
        int blank = BlankCell;
        (num_bombmove[blank], num_bombmove[cell]) = (num_bombmove[cell], Blank);
    }

    /// <summary>A cell was pressed: a tile beside the blank changes places with it.</summary>
    void BombProductionMove(int cell)
    {
        if (num_bombmove[cell] == Blank)
        {
            num_bombchoice = cell;
            Paint(tile => tile == cell ? Green : AreNeighbours(tile, cell) ? Blue : Grey);
        }
        else if (AreNeighbours(cell, num_bombchoice) && !Running(nameof(BombProduction_Co)))
        {
            Paint(tile => tile == cell ? Blue : tile == num_bombchoice ? Green : Grey);
            Start(nameof(BombProduction_Co), cell);
        }
    }

    /// <summary>Tints the tiles by the cells that they lie in.</summary>
    void Paint(Func<int, int> colour)
    {
        for (int cell = 1; cell <= 9; cell++) tex_bombbutton[num_bombmove[cell]].Color = color_set[colour(cell)];
    }

    /// <summary>Half a second of real time, for the game's stands still.</summary>
    IEnumerator BombProduction_Co(int cell)
    {
        col_bombnoclick.Enabled = true;
        var (blank, tile) = (tr_bombmove[Blank], tr_bombmove[num_bombmove[cell]]);
        var (from, to) = (blank.LocalPosition, tile.LocalPosition);
        for (float time = 0; time < 1; time += 2 * Time.RealDelta)
        {
            blank.LocalPosition = Vector3.Lerp(blank.LocalPosition, to, time);
            tile.LocalPosition = Vector3.Lerp(tile.LocalPosition, from, time);
            do yield return null;
            while (ok_pause || ok_helpsub);
        }
        (blank.LocalPosition, tile.LocalPosition) = (to, from);
        SwapBlank(cell);
        if (IsSolved)
        {
            // It stays covered: the picture is whole.
            Paint(_ => Green);
            PlayHere("WeaponUnload");
            yield break;
        }
        BombProductionMove(BlankCell);
        col_bombnoclick.Enabled = false;
    }

    // ---- the bomb

    void BombBenchInfoText()
    {
        if (Use.Knows(Story.FirstBomb))
            for (int i = 0; i < 3; i++)
            {
                var (row, units) = bombParts[i];
                int carried = Player.UnitsOf(row);
                lab_bombcount[i + 1].Text = $"{units}({carried})";
                Tick(spr_bombcheck[i], carried >= units, Grey);
            }
        AllowOk(obj_bomb, MayBuildBomb);
    }

    bool MayBuildBomb => IsSolved && (Use.Knows(Story.FirstBomb) ? bombParts.All(part => Player.UnitsOf(part.Row) >= part.Units) : plans.All(Use.Knows));

    void BombProductionOk()
    {
        if (!MayBuildBomb) return;
        bool first = !Use.Knows(Story.FirstBomb);
        if (!first) Player.Pay(bombParts);
        Produce(Ware.Bomb, 1);
        PlayHere("RepairWeapon");
        if (first)
        {
            LeftClose(true);
            Read(Story.FirstBomb);
            Tale.GoOn(Story.FirstBomb);
        }
        BombBenchInfo();
    }
}
