/*
 * Checks how things in the world (boxes, corpses, dropped items) look and react, and how the bank
 * lends their objects out. Each test calls Bare before anything else, because the clock, the
 * player and the bank are reached through statics. Most then make a record with World.Item and let
 * Show turn its id into a live object. After that they change the record, the clock or the
 * player's position, let frames pass with Wait where needed, and read the result from the object
 * or from Use.GIDA.
 */
using Tallowmark.Content;
using static Tallowmark.Tests.SmallCity;

namespace Tallowmark.Tests;

public class ThingTests
{
    /// <summary>A box gains and loses while nobody looks: ten rounds at most, none within ten minutes, none ever where time is 0.</summary>
    [Theory]
    [InlineData(100, 699, false)]
    [InlineData(100, 90000, true)]
    [InlineData(0, 90000, false)]
    public void Contents_change_with_time(int settled, int now, bool changes)
    {
        Bare();
        int changed = 0;
        // Not every box has to change, so twenty are tried and five changes are enough; where none
        // is allowed, a single one fails the test.
        for (int i = 0; i < 20; i++)
        {
            // The box is made at the settled time and shown at the later one: 699 - 100 = 599
            // seconds, one short of ten minutes.
            Use.GetBI().totaltime = settled;
            var id = World.Item(4, 3);
            // A copy is needed, since the list itself may be altered in place and would then be
            // compared with itself.
            var before = Use.GIDA(id).carryitem.ToArray();
            Use.GetBI().totaltime = now;
            Show(id);
            if (!before.SequenceEqual(Use.GIDA(id).carryitem)) changed++;
            // The stamp moves on to now even when nothing changed, but a stamp of 0 stays 0.
            Assert.Equal(settled == 0 ? 0 : now, Use.GIDA(id).time);
            Assert.True(Use.GIDA(id).carryitem.Count <= Use.GIDA(id).size);
        }
        if (changes) Assert.InRange(changed, 5, 20);
        else Assert.Equal(0, changed);
    }

    /// <summary>An emptied corpse can't be used, until something is laid into it.</summary>
    [Fact]
    public void An_empty_corpse_is_closed()
    {
        Bare();
        var id = World.Item(4, 38);
        var held = World.Item(1, 1);
        var corpse = Show(id);
        csManager.tr_player.Position = new(5, 0, 0);
        foreach (bool full in (bool[])[false, true, false])
        {
            // Only the record is touched; the corpse gets no message and must notice by itself
            // during the wait.
            if (full) Use.GIDA(id).carryitem.Add(held);
            else Use.GIDA(id).carryitem.Clear();
            Wait(0.7f);
            Assert.Equal(full, corpse.Get<BoxCollider>()!.Enabled);
            Assert.Equal((full, !full), (corpse.Need("NonEmpty").Active, corpse.Need("Empty").Active));
        }
    }

    /// <summary>How near the player is, and what they see of a thing on the ground.</summary>
    [Theory]
    [InlineData(45, 1, false, false, false)]
    [InlineData(20, 1, true, false, false)]
    [InlineData(7, 1, true, true, false)]
    [InlineData(2, 1, true, true, true)]
    [InlineData(2, 0, true, false, false)]
    public void A_thing_shows_its_name_to_whoever_is_near(float distance, int option, bool sparkles, bool named, bool green)
    {
        Bare();
        Use.GetBI().name = option;
        var thing = Show(World.Item(2, 1));
        csManager.tr_player.Position = new(distance, 0, 0);
        Wait(1);
        var name = thing.Need<TextMesh>("NameText");
        Assert.Equal(sparkles, thing.Need<Particles>("Item_Eff").Playing);
        Assert.Equal(named, thing.Need<Renderer>("NameText").Enabled);
        if (named) Assert.Equal(Use.GetLocal(BaseData.UseItemData[1].name), name.Text);
        Assert.Equal(green, name.Color == csUI.color_set[csUI.Green]);
    }

    /// <summary>Whoever stands before it sees at once that it can be searched, be it a box or a car.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(22)]
    public void What_can_be_searched_has_a_line_round_it(int row)
    {
        Bare();
        foreach (var variant in (string[])["", "_Outline"]) csBank.Mat_Bank["SimpleInteriorsHouses" + variant] = Materials.Common("SimpleInteriorsHouses" + variant);
        var box = Show(World.Item(4, row));
        foreach (bool near in (bool[])[false, true, false])
        {
            // Near is measured at the child called Front, not at the middle of the box.
            csManager.tr_player.Position = near ? box.Need("Front").Position : new(9, 0, 0);
            Wait(0.7f);
            Assert.Equal(near, box.Need<Renderer>("NonEmpty").Outline > 0);
        }
    }

    [Fact]
    public void Only_the_first_who_reaches_a_thing_gets_it()
    {
        Bare();
        var id = World.Item(1, 1);
        var thing = Show(id);
        var hand = Kit.Node("Hand").With<Hand>();
        hand.Parent = Engine.Root;
        thing.Send("Active", hand);
        thing.TrySend("Active", hand);
        Assert.Equal([id], hand.Get<Hand>()!.Got);
        // The taken thing must be back in the bank, and only once.
        Assert.Equal(thing, csBank.Obj_Bank["Drop_Weapon_1"].Single());
    }

    [Fact]
    public void What_is_given_back_twice_waits_once()
    {
        Bare();
        var first = csBank.BankInOut("Drop_Weapon_1", 2, null)!;
        for (int i = 0; i < 2; i++) csBank.BankInOut("Drop_Weapon_1", 1, first);
        Assert.Same(first, csBank.BankInOut("Drop_Weapon_1", 2, null));
        // Were it stored twice, this call would hand the same object to a second user.
        Assert.NotSame(first, csBank.BankInOut("Drop_Weapon_1", 2, null));
    }

    class Hand : Component
    {
        public readonly List<string> Got = [];

        /// <summary>
        /// Called by message name when the thing is taken, so renaming it breaks the test.
        /// </summary>
        void GetDropObj(string id) => Got.Add(id);
    }

    /// <summary>
    /// Type 4 decides both the bank name and the message that binds the id. The tests count on the
    /// thing lying at the origin, as they place the player by distance along x.
    /// </summary>
    static SceneObject Show(string id)
    {
        bool box = Use.GID(id)!.itemtype == 4;
        var thing = csBank.BankInOut(Use.ItemBankName(2, id, box ? 4 : 1), 2, null)!;
        thing.SetParent(Engine.Root, keepPose: false);
        thing.SetActive(true);
        thing.Send(box ? nameof(csActveObj.SetActiveObjNum) : nameof(csDropObj.SetDropObjNum), id);
        return thing;
    }

    /// <summary>
    /// Runs whole frames until the time is used up: 0.7 seconds is about 42 steps, and zero runs
    /// none.
    /// </summary>
    static void Wait(float seconds)
    {
        for (float left = seconds; left > 0; left -= 1 / 60f) Engine.Step(1 / 60f);
    }
}
