using static Master.GameData.UseItemData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The box that a body is searched through, and what a violent death leaves of the things in it.</summary>
public partial class csHuman
{
    /// <summary>Wear between two parts of the durability, then the chances in 100 that a thing is lost, whole or broken.</summary>
    protected readonly record struct Ruin(float Least, float Most, int Lost, int LostBroken);

    /// <summary>What is left of things of each sort. A unit of a stack is lost on a throw of 0 to 99 above its number.</summary>
    protected record Remains(Ruin Blade, Ruin Gun, Ruin Clothes, int Unit, int Round)
    {
        public static readonly Remains
            OfAnybody = new(new(0, 0.3f, 26, 51), new(0.1f, 0.4f, 36, 71), new(0, 0.3f, 26, 76), Unit: 50, Round: 50),
            OfPlayer = OfAnybody with { Round = 75 },
            OfFound = OfAnybody with { Unit = 75, Round = 75 },
            OfHopeless = new(new(0, 1, 76, 91), new(0, 1, 61, 86), new(0, 1, 61, 86), Unit: 50, Round: 50);
    }

    /// <summary>Puts the box of the corpse where the body lies. Without one the character's things are gone.</summary>
    protected void LeaveCorpse(int row, Remains remains, Fall fall)
    {
        var id = GameData.NewItem(GameData.Active, row, 1);
        if (id == "" || obj_map == null)
        {
            DestroyThings();
            return;
        }
        var corpse = csBank.Take(Use.ItemBankName(2, id, 4), obj_map.Need("Obj"));
        corpse.Position = WhereFound;
        corpse.LocalAngles = new(0, fall.Yaw, 0);

        var human = Human;
        var kept = new List<string>();
        foreach (var thing in human.carryitem.ToArray()) PassOn(thing, Use.GIDA(id).carryitem, kept, remains);
        human.carryitem.Clear();
        human.carryitem.AddRange(kept);

        corpse.SetActive(true);
        corpse.Send(nameof(csActveObj.SetActiveObjNum), id);
        LayOut(corpse, Use.GIDA(id), fall);
    }

    /// <summary>Who has no ground below them sank, and is washed up at the nearest bank.</summary>
    Vector3 WhereFound => Physics.Ray(Object.Position + Vector3.UnitY, -Vector3.UnitY, 20, Layer.Mask(Layer.Ground), out _)
        ? Object.Position
        : PathSystem.Current?.NearestGround(Object.Position) ?? Object.Position;

    protected virtual void LayOut(SceneObject corpse, GameData.ActiveData box, Fall fall)
    {
        box.name = Human.name;
        corpse.Need("Front").LocalPosition = new(0, 0, fall.Front);
    }

    /// <summary>Decides what becomes of one thing: into the box, kept for the next life, or lost.</summary>
    void PassOn(string id, List<string> box, List<string> kept, Remains remains)
    {
        var item = Use.GID(id);
        bool keeps = item != null && Keeps(id, item);
        switch (item)
        {
            case { weaponinfo: { type: Melee or Gun } weapon }:
                var ruin = weapon.type == Melee ? remains.Blade : remains.Gun;
                bool broken = Wear(ref weapon.durathis, weapon.dura, ruin, lasting: weapon.hm == Everlasting);
                Rescue(id, box, broken ? ruin.LostBroken : ruin.Lost);
                break;
            case { useiteminfo: { } stack } when !keeps:
                PassOnStack(id, stack, box, kept, remains);
                break;
            case { costumeinfo: { } clothes }:
                broken = Wear(ref clothes.durathis, clothes.dura, remains.Clothes, lasting: clothes.hm == GameData.CostumeData.Everlasting);
                if (keeps) kept.Add(id);
                else Rescue(id, box, broken ? remains.Clothes.LostBroken : remains.Clothes.Lost);
                break;
            case not null when keeps:
                kept.Add(id);
                break;
            // Hands and claws end here.
            default:
                Use.GIDR(id);
                break;
        }
    }

    /// <summary>Whether a thing goes with its owner into a next life. Only the player has one.</summary>
    protected virtual bool Keeps(string id, GameData.ItemInfo item) => false;

    /// <summary>Wears a thing and says whether it is broken.</summary>
    static bool Wear(ref float durability, float whole, Ruin ruin, bool lasting)
    {
        if (!lasting) durability -= whole * Rand.Range(ruin.Least, ruin.Most);
        if (durability > 0) return false;
        durability = 0;
        return true;
    }

    static void Rescue(string id, List<string> box, int lost)
    {
        if (Rand.Range(0, 100) < lost) Use.GIDR(id);
        else box.Add(id);
    }

    protected virtual void PassOnStack(string id, GameData.UseItemData stack, List<string> box, List<string> kept, Remains remains)
    {
        stack.amount = Left(stack, remains);
        if (stack.amount > 0) box.Add(id);
        else Use.GIDR(id);
    }

    /// <summary>How many units of a stack aren't lost.</summary>
    protected static int Left(GameData.UseItemData stack, Remains remains)
    {
        int limit = stack.type == Rounds ? remains.Round : remains.Unit, left = 0;
        for (int i = 0; i < stack.amount; i++)
            if (Rand.Range(0, 100) <= limit) left++;
        return left;
    }

    /// <summary>Whoever leaves nothing behind takes their things out of the world.</summary>
    protected virtual void DestroyThings()
    {
        foreach (var id in Human.carryitem) Use.GIDR(id);
        Human.carryitem.Clear();
    }
}
