/*
 * Checks that the people named in the tables have templates built the way the game looks them up.
 * The constructor resets the engine and registers the templates, which must happen before any
 * Load. Two tests go through table rows and inspect the loaded templates as they are; the last
 * makes a soldier with a gun, lets the engine run and measures where the muzzle points.
 */
using Tallowmark.Content;

namespace Tallowmark.Tests;

public class PeopleTests
{
    /// <summary>
    /// Paths of joints below the model, the first child of CharacterObj. They have to match the
    /// names in the skeleton letter for letter, the space in "Spine_jnt 1" included.
    /// </summary>
    const string Joints = "Hips_jnt/Spine_jnt/Spine_jnt 1/Chest_jnt/";
    const string Hand = Joints + "Shoulder_Right_jnt/Arm_Right_jnt/Forearm_Right_jnt/Hand_Right_jnt";

    public PeopleTests()
    {
        Engine.Reset();
        Templates.AddAll(typeof(PersonAnimator).Assembly);
    }

    [Theory]
    [InlineData("NormalData", "Character/Normal/Normal_", "NORMAL")]
    [InlineData("OutlawData", "Character/Outlaw/Outlaw_", "OUTLAW")]
    [InlineData("SoldierData", "Character/Soldier/Soldier_", "SOLDIER")]
    [InlineData("TraderData", "Character/Trader/Trader_", "TRADER")]
    [InlineData("ZombieData", "Character/Zombie/Zombie_", "ZOMBIE")]
    [InlineData("CostumeData", "Costume/InGame/Player_", "PLAYER")]
    public void Every_row_has_a_body_that_the_game_can_use(string table, string path, string tag)
    {
        foreach (var record in new Table(table).Rows)
        {
            int row = record.Int("index");
            var person = Templates.Load($"Prefab/{path}{row}");
            Assert.True(person != null, $"{path}{row} is missing");
            Assert.Equal((tag, Layer.Character), (person.Tag, person.Layer));

            // A costume becomes the player's CharacterObj itself; everybody else has a collider and a body of his own.
            bool costume = tag == "PLAYER";
            // Count takes in colliders at any depth, so a second one on a limb would fail too.
            Assert.Equal(costume ? 0 : 1, person.GetAllBelow<Collider>().Count);
            var model = (costume ? person : person.Need("CharacterObj")).Child(0);
            Assert.NotNull(model.Get<Animator>());
            Assert.True(model.Child(0).Get<Renderer>()!.Skinned);
            Assert.NotNull(model.Find(Hand));
            // An equality, so it fails both ways: a spitter without the effect, and anybody else
            // who has it.
            Assert.Equal(tag == "ZOMBIE" && record.Int("lowtype") == GameData.HumanData.Spitter, model.Find(Joints + "Neck_jnt/Head_jnt/ZombieRange_Eff") != null);
        }
    }

    /// <summary>Nobody called Agnes has a beard: names are given by the same column.</summary>
    [Theory]
    [InlineData("Normal")]
    [InlineData("Outlaw")]
    [InlineData("Soldier")]
    [InlineData("Trader")]
    [InlineData("Zombie")]
    public void Everybody_has_the_body_that_their_row_says(string kind)
    {
        foreach (var row in new Table(kind + "Data").Rows)
        {
            var mesh = Templates.Load($"Prefab/Character/{kind}/{kind}_{row["index"]}")!.Need<Renderer>("CharacterObj/Model/Body").Mesh;
            // The figure counts as 2 when the chest is narrower at .12 than at -.1, otherwise as
            // 1, and the row's gender must say the same.
            Assert.True(row.Int("gender") == (Width(mesh, .12f) < Width(mesh, -.1f) ? 2 : 1), $"{kind} {row["index"]}: the figure is of another gender than the row");
        }
    }

    /// <summary>Of the chest at a height; it is built before anything that is worn on it. A woman's is narrower in the middle than below.</summary>
    static float Width(Mesh mesh, float height)
    {
        // The top byte of the packed normal holds the number of the bone. Take(8) relies on the
        // order of the vertices: clothes on the chest at the same height come later and must not
        // widen the ring. If no vertex matches, Max throws and the test fails.
        var ring = mesh.Vertices.Where(corner => corner.Normal >> 24 == Bone.Chest && MathF.Abs(corner.Position.Y - height) < .001f).Take(8);
        return ring.Max(corner => corner.Position.X);
    }

    [Theory]
    [InlineData(4, "Pistol")]
    [InlineData(5, "SMG")]
    [InlineData(6, "Shotgun")]
    [InlineData(7, "Rifle")]
    [InlineData(9, "MiniGun")]
    public void A_drawn_gun_points_where_its_owner_looks(int kind, string holder)
    {
        var person = Templates.New(Templates.Load("Prefab/Character/Soldier/Soldier_1")!);
        person.Get<Body>()!.Kinematic = true;
        // A quarter turn about Y, so that looking ahead means along +X, which the checks on the
        // muzzle rely on.
        person.LocalAngles = new(0, 90, 0);
        var model = person.Need("CharacterObj").Child(0);
        var hand = Templates.New(Templates.Load("Prefab/Other/WeaponHand")!, model.Need(Hand));
        var animator = model.Get<Animator>()!;
        animator.Always = true;
        animator.SetInt("WeaponType_i", 2);
        animator.SetInt("WeaponLowType_i", kind);
        // One second, so that the pose with the drawn gun is reached before measuring.
        for (int frame = 0; frame < 60; frame++) Engine.Step(1 / 60f);

        var muzzle = hand.Need(holder + "/Fire");
        // Above .95 means within about 18 degrees of where the soldier looks.
        Assert.True(muzzle.Forward.X > .95f, $"{muzzle.Forward}");
        // The soldier stands at the origin, so this is how far the muzzle is in front of him, and
        // the next line how high it is.
        Assert.InRange(muzzle.Position.X, 1, 3);
        Assert.InRange(muzzle.Position.Y, 1.2f, 2.3f);
    }
}
