namespace Tallowmark;

/// <summary>Who comes into the cell: out of a house, beside somebody, or on foot.</summary>
public partial class csMap
{
    /// <summary>Somebody leaves an interior by the street door: they stand somewhere near the middle now.</summary>
    public void DoorOut(SceneObject person) => Stand(person, FreeSpot(12, i => Near(Object.Position, 7 + 2 * i), People) ?? Object.Position);

    /// <summary>Puts somebody near somebody else.</summary>
    public void RandomGen((SceneObject Person, SceneObject Other) order)
    {
        var beside = order.Other.Position;
        Stand(order.Person, FreeSpot(13, i => Near(beside, 5 + 2 * i), People) ?? beside);
    }

    void Stand(SceneObject person, Vector3 spot)
    {
        Put(person, tr_char, Object.ToLocal(spot), AnyTurn());
        person.Send(nameof(csHuman.SetThis), (Object, false));
        person.Send(nameof(csHuman.Reset));
    }

    /// <summary>Who walks into a cell belongs to it from then on.</summary>
    protected override void Entered(SceneObject other)
    {
        if (other.Tag is "OUTLAW" or "NORMAL" or "SOLDIER" or "ZOMBIE" or "TRADER") other.Send(nameof(csHuman.SetThis), (Object, false));
    }
}
