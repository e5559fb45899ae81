using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The templates of everybody who walks, limps or shoots: one skeleton, one set of animator parameters, many looks.</summary>
public static partial class People
{
    const float Height = 2.9f;

    /// <summary>The player without a body: costumes are put on in play.</summary>
    [Template("Prefab/Other/Player")]
    static SceneObject Player() =>
        Character("PLAYER").Holding(
            // Notices doors even while the body's own collider is off.
            Node("Sensor").Tagged("PLAYER").OnLayer(Layer.Sensor).With<CapsuleCollider>(c => Standing(c, .75f, trigger: true)));

    [Template("Prefab/Costume/InGame/Player_{n}")]
    static SceneObject? Costume(int row) =>
        Costume(row, new Figure(row)) is { } figure
            ? Node("", Model(figure, MotionSet.Survivor, leanBack: 62)).Tagged("PLAYER").AllOnLayer(Layer.Character)
            : null;

    [Template("Prefab/Character/Normal/Normal_{n}")]
    static SceneObject? Survivor(int row) => Person("NORMAL", Survivor(row, new Figure(row)), MotionSet.Survivor);

    [Template("Prefab/Character/Outlaw/Outlaw_{n}")]
    static SceneObject? Outlaw(int row) => Person("OUTLAW", Outlaw(row, new Figure(row)), MotionSet.Survivor);

    [Template("Prefab/Character/Soldier/Soldier_{n}")]
    static SceneObject? Soldier(int row) => Person("SOLDIER", Soldier(row, new Figure(row)), MotionSet.Soldier);

    [Template("Prefab/Character/Trader/Trader_{n}")]
    static SceneObject? Trader(int row) => Person("TRADER", Trader(row, new Figure(row)), MotionSet.Trader, leanBack: 50);

    [Template("Prefab/Character/Zombie/Zombie_{n}")]
    static SceneObject? Zombie(int row)
    {
        Figure figure = new(row);
        var person = Person("ZOMBIE", Common(row, figure)?.Rotten(), MotionSet.Dead)
            ?? Bursting(row, figure)
            ?? Person("ZOMBIE", Giant(row, figure)?.Rotten(), MotionSet.Giant, scale: 1.38f)
            ?? Spitting(row, figure);
        person?.Need("CharacterObj/Model")
            .With<AudioSource>(moan => (moan.Clip, moan.Spatial, moan.Near, moan.Far) = (Sounds.Clip("Moan_" + row % 3), 1, 4, 30))
            .With<Moaning>();
        return person;
    }

    // ---- the tree that all of them share

    const string SpinePath = "Hips_jnt/Spine_jnt/Spine_jnt 1/Chest_jnt/";
    const string HandPath = SpinePath + "Shoulder_Right_jnt/Arm_Right_jnt/Forearm_Right_jnt/Hand_Right_jnt";
    const string HeadPath = SpinePath + "Neck_jnt/Head_jnt";

    static SceneObject? Person(string tag, Figure? figure, MotionSet motions, float scale = 1, float leanBack = 180) =>
        figure == null ? null : Character(tag).Holding(Node("CharacterObj", Model(figure, motions, leanBack).Sized(scale)).AllOnLayer(Layer.Character));

    /// <summary>As wide as the ways that the game finds: whoever is wider gets stuck on them.</summary>
    static SceneObject Character(string tag) =>
        Node("").Tagged(tag).OnLayer(Layer.Character).With<CapsuleCollider>(c => Standing(c, .6f)).With<Body>();

    static void Standing(CapsuleCollider capsule, float radius, bool trigger = false)
    {
        capsule.Radius = radius;
        capsule.Height = Height;
        capsule.Center = new(0, Height / 2, 0);
        capsule.Trigger = trigger;
    }

    /// <summary>The body and its joints. Only hand and head move: things hang on them.</summary>
    static SceneObject Model(Figure figure, MotionSet motions, float leanBack)
    {
        var mesh = figure.ToMesh();
        var model = Node("Model",
            Node("Body").With<Renderer>(r => (r.Mesh, r.Skinned) = (mesh, true)),
            Joints(SpinePath, Joints("Shoulder_Right_jnt/Arm_Right_jnt/Forearm_Right_jnt/Hand_Right_jnt"), Joints("Neck_jnt/Head_jnt")));
        return model.With<PersonAnimator>(a =>
            (a.Motions, a.LeanBack, a.Hand, a.Head) = (motions, leanBack, model.Find(HandPath), model.Find(HeadPath)));
    }

    static SceneObject Joints(string path, params ReadOnlySpan<SceneObject?> last)
    {
        var names = path.TrimEnd('/').Split('/');
        var node = Node(names[^1], last);
        for (int i = names.Length - 2; i >= 0; i--) node = Node(names[i], node);
        return node;
    }
}
