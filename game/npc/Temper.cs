namespace Tallowmark;

/// <summary>
/// What one kind of characters does later, longer or likelier than another; as it stands, that of the dead. Times are in
/// seconds. Where it says "Walk", a throw of 20 below the number makes them walk, else they run. Other chances are out of 100.
/// </summary>
public sealed record Temper
{
    // ---- time

    /// <summary>Between two turns while it looks about, in peace and where it expects an enemy.</summary>
    public (float, float) Turn = (5, 8), WaryTurn = (1.5f, 3);

    /// <summary>Looking about where a walk has led, and until the first turn there.</summary>
    public (float, float) Look = (10, 15), LookFirst = (3, 5);

    /// <summary>On the way to what it noticed; looking about there, and until the first turn; looking for an enemy who is gone.</summary>
    public (float, float) Hunt = (10, 15), Wary = (6, 12), WaryFirst = (1.5f, 3), Miss = (6, 12);

    /// <summary>Until an enemy whom it can't reach is tried from another side, and for how long.</summary>
    public (float, float) Patience = (8, 12), Detour = (1.5f, 2);

    // ---- fights

    /// <summary>How far a fight may lead it away, how likely it gives up then, and how far it sees an enemy in the open.</summary>
    public (float, float) Leash = (35, 60);
    public int GivesUp = 34;
    public float Sight = 22;

    /// <summary>From an enemy who is farther away it looks for a new way all the time.</summary>
    public float Chase = float.MaxValue;

    /// <summary>To where an enemy was seen last.</summary>
    public int LostWalk = 11;

    // What follows matters to the living only.

    // ---- senses

    /// <summary>How much farther than others it sees, how much of that mist takes, and the part of a noise's reach in which it hears it.</summary>
    public float Eyes = 1.2f, Mist = 0.4f, Ears = 0.75f;

    /// <summary>How long it listens for more.</summary>
    public (float, float) Listen = (2, 3);

    // ---- ways

    /// <summary>From how far away it goes home after a walk.</summary>
    public (float, float) Astray = (15, 35);

    /// <summary>Towards a noise, to what it noticed, to who hit it, home, and back to where it was.</summary>
    public int NoiseWalk = 10, NoticeWalk = 5, HitWalk, HomeWalk = 9, BackWalk = 15;

    /// <summary>How likely it draws its weapon on the way to what it noticed, and goes home from there.</summary>
    public int Draws = 30, GoesHome = 30;

    // ---- weapons

    /// <summary>Farther than the one it may take the gun, nearer than the other the blade.</summary>
    public float GunFrom = 10, BladeTo = 5;

    /// <summary>How likely it does so, a few times in a second.</summary>
    public int TakesGun = 4, TakesBlade = 9;

    // ---- fear

    /// <summary>How likely it runs from an enemy it sees, a noise, or a lure.</summary>
    public int FearsSight, FearsNoise, FearsLure;

    /// <summary>Wounded, it runs with a chance when no more than a part of its life, or of its nerve, is left.</summary>
    public (float Part, int Chance) Weak = (0.25f, 25), Shaken = (0.2f, 50);

    /// <summary>How far it runs, how long it crouches there, and how long it looks about afterwards, or when a hit gets it up.</summary>
    public (float, float) Flight = (15, 20), Crouch = (5, 10), Recover = (6, 12), Startled = (6, 12);

    // ---- friends and night

    /// <summary>How far it calls its own kind against who hits it, and how likely.</summary>
    public float Call;
    public int Calls;

    /// <summary>How likely nightfall makes it switch its lamp on, or off if it burns.</summary>
    public int LampOn = 49, LampOff = 39;
}
