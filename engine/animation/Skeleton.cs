namespace Wick;

/// <summary>
/// Turns the numbers of a pose into the matrices of the 16 bones. Elbows and knees follow from hands and feet, and the hips
/// sink until both legs reach: feet stay on the ground whatever is blended, added or crouched.
/// </summary>
public static class Skeleton
{
    public const float HipHeight = 1.38f;

    const float UpperArm = .5f, Forearm = .46f, Thigh = .62f, Shin = .6f, AnkleHeight = .13f;
    const float LegReach = (Thigh + Shin) * .995f;
    const int Left = -1, Right = 1;

    static readonly Vector3 Ball = new(0, -AnkleHeight, .34f), Heel = new(0, -AnkleHeight, -.16f);

    /// <summary>Writes the bones of <paramref name="pose"/>, standing at <paramref name="root"/>.</summary>
    /// <param name="leanBack">How far the chest can lean back, in degrees: a pack keeps a fallen man's chest up.</param>
    public static void Solve(ReadOnlySpan<float> pose, in Matrix4x4 root, Span<Matrix4x4> bones, float leanBack = 180)
    {
        var leftFoot = Foot(pose, Channel.FootL, Left);
        var rightFoot = Foot(pose, Channel.FootR, Right);
        var pelvis = Pelvis(pose);
        pelvis.M42 -= AboveReach(pelvis, leftFoot, rightFoot);

        bones[Bone.Pelvis] = pelvis;
        bones[Bone.Chest] = Turn(MathF.Max(pose[Channel.Chest], -leanBack), pose[Channel.Chest + 1], pose[Channel.Chest + 2],
            Vector3.Transform(new(0, .12f, 0), pelvis));
        bones[Bone.Head] = Turn(pose[Channel.Head], pose[Channel.Head + 1], pose[Channel.Head + 2],
            Vector3.Transform(new(0, .9f, .03f), bones[Bone.Chest]));

        Leg(pose, Channel.FootL, Left, leftFoot, bones, Bone.ThighL);
        Leg(pose, Channel.FootR, Right, rightFoot, bones, Bone.ThighR);

        Arm(pose, Channel.HandR, Right, bones, Bone.ArmR, heldPoint: default, grip: 0);
        bones[Bone.Held] = Matrix4x4.CreateTranslation(0, -.12f, .05f) * bones[Bone.HandR];
        var heldPoint = Vector3.Transform(new(0, .12f - pose[Channel.GripAt], -.05f), bones[Bone.Held]);
        Arm(pose, Channel.HandL, Left, bones, Bone.ArmL, heldPoint, pose[Channel.Grip]);

        for (int bone = 0; bone < Bone.Count; bone++) bones[bone] *= root;
    }

    /// <summary>How far the legs of a pose fall short of the ground: the hips will sink by this much.</summary>
    internal static float Sink(ReadOnlySpan<float> pose) =>
        AboveReach(Pelvis(pose), Foot(pose, Channel.FootL, Left), Foot(pose, Channel.FootR, Right));

    static Matrix4x4 Pelvis(ReadOnlySpan<float> pose) =>
        Turn(pose[Channel.Pelvis], pose[Channel.Pelvis + 1], pose[Channel.Pelvis + 2],
            new(pose[Channel.Hip], HipHeight + pose[Channel.Hip + 1], pose[Channel.Hip + 2]));

    static float AboveReach(in Matrix4x4 pelvis, in Matrix4x4 leftFoot, in Matrix4x4 rightFoot) =>
        MathF.Max(AboveReach(pelvis, leftFoot.Translation, Left), AboveReach(pelvis, rightFoot.Translation, Right));

    static float AboveReach(in Matrix4x4 pelvis, Vector3 ankle, int side)
    {
        var leg = ankle - HipJoint(pelvis, side);
        float across = leg.X * leg.X + leg.Z * leg.Z;
        if (across >= LegReach * LegReach) return 0;
        return MathF.Max(0, -leg.Y - MathF.Sqrt(LegReach * LegReach - across));
    }

    static Vector3 HipJoint(in Matrix4x4 pelvis, int side) => Vector3.Transform(new(side * .2f, -.05f, 0), pelvis);

    /// <summary>The resting place of the sole is given: a lifted heel turns about the ball of the foot, lifted toes about the heel.</summary>
    static Matrix4x4 Foot(ReadOnlySpan<float> pose, int foot, int side)
    {
        float pitch = pose[foot + 3], toesOut = pose[foot + 4] * side;
        var pivot = pitch > 0 ? Ball : Heel;
        var flat = Turn(0, toesOut, 0, default);
        var turned = Turn(pitch, toesOut, 0, default);
        turned.Translation = new Vector3(pose[foot] * side, pose[foot + 1] + AnkleHeight, pose[foot + 2])
            + Vector3.TransformNormal(pivot, flat) - Vector3.TransformNormal(pivot, turned);
        return turned;
    }

    static void Leg(ReadOnlySpan<float> pose, int foot, int side, in Matrix4x4 sole, Span<Matrix4x4> bones, int thigh)
    {
        var pelvis = bones[Bone.Pelvis];
        float kneeOut = pose[foot + 5] + pose[foot + 4] * .6f;                   // the knee follows the toes
        var (sin, cos) = MathF.SinCos(kneeOut * MathF.PI / 180);
        var knee = AxisZ(pelvis) * cos + AxisX(pelvis) * (sin * side);
        Limb(HipJoint(pelvis, side), sole.Translation, Thigh, Shin, knee, 1, 0, bones, thigh);

        var ankle = bones[thigh + 2].Translation;
        bones[thigh + 2] = sole;
        bones[thigh + 2].Translation = ankle;
    }

    static void Arm(ReadOnlySpan<float> pose, int hand, int side, Span<Matrix4x4> bones, int arm, Vector3 heldPoint, float grip)
    {
        var chest = bones[Bone.Chest];
        var shoulder = Vector3.Transform(new(side * .46f, .72f, 0), chest);
        var goal = Vector3.Transform(new(side * (.46f + pose[hand]), .72f + pose[hand + 1], PastShoulder(pose, hand)), chest);
        if (grip > 0) goal = Vector3.Lerp(goal, heldPoint, grip);
        goal.Y = MathF.Max(goal.Y, .12f);                                        // a falling body puts its hands on the ground, not into it

        // An elbow points back when the arm hangs, down when it is stretched out, forwards when it is raised; always a little outwards.
        var reach = goal - shoulder;
        reach /= reach.Length() + 1e-5f;
        float up = Vector3.Dot(reach, AxisY(chest)), ahead = Vector3.Dot(reach, AxisZ(chest));
        var elbow = Vector3.TransformNormal(new(side * .5f, -ahead - .3f, up - .3f), chest);
        Limb(shoulder, goal, UpperArm, Forearm, elbow, -1, pose[hand + 3] * side, bones, arm);

        var wrist = Turn(pose[hand + 4], pose[hand + 5] * side, pose[hand + 6] * side, default);
        var at = bones[arm + 2].Translation;
        bones[arm + 2] = Wrist(wrist, bones[arm + 1], side == Right ? pose[Channel.Hold] : 0);
        bones[arm + 2].Translation = at;
    }

    /// <summary>On its way past the shoulder a hand goes in front of it, never through it.</summary>
    static float PastShoulder(ReadOnlySpan<float> pose, int hand)
    {
        float room = .36f * .36f - pose[hand] * pose[hand] - pose[hand + 1] * pose[hand + 1];
        return room > 0 ? MathF.Max(pose[hand + 2], MathF.Sqrt(room)) : pose[hand + 2];
    }

    /// <summary>The wrist turns with the forearm, or points the held thing where the pose says.</summary>
    static Matrix4x4 Wrist(in Matrix4x4 wrist, Matrix4x4 forearm, float hold)
    {
        forearm.Translation = default;
        if (hold <= 0) return wrist * forearm;
        if (hold >= 1) return wrist;
        return Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(
            Quaternion.CreateFromRotationMatrix(forearm), Quaternion.CreateFromRotationMatrix(wrist), hold));
    }

    /// <summary>
    /// Two bones from <paramref name="start"/> towards <paramref name="goal"/>. The joint between them bends towards
    /// <paramref name="pole"/>, turned by <paramref name="swivel"/> degrees about the line. Both bones share one hinge
    /// axis (<paramref name="front"/> is its sign), which stays sound however far the joint bends.
    /// </summary>
    static void Limb(Vector3 start, Vector3 goal, float upper, float lower, Vector3 pole, float front, float swivel, Span<Matrix4x4> bones, int first)
    {
        var line = goal - start;
        float distance = line.Length();
        float length = Math.Clamp(distance, MathF.Abs(upper - lower) + .12f, (upper + lower) * .999f);
        line = distance < 1e-4f ? -Vector3.UnitY : line / distance;
        pole = Vector3.Normalize(pole - line * Vector3.Dot(pole, line));
        if (swivel != 0)
        {
            var (sin, cos) = MathF.SinCos(swivel * MathF.PI / 180);
            pole = pole * cos + Vector3.Cross(line, pole) * sin;
        }

        float along = (upper * upper - lower * lower + length * length) / (2 * length);
        float aside = MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
        var joint = start + line * along + pole * aside;
        var end = start + line * length;
        var hinge = Vector3.Cross(pole, line) * front;
        bones[first] = Hanging(start, (joint - start) / upper, hinge);
        bones[first + 1] = Hanging(joint, (end - joint) / lower, hinge);
        bones[first + 2].Translation = end;
    }

    /// <summary>A bone at a joint, hanging in the given direction.</summary>
    static Matrix4x4 Hanging(Vector3 joint, Vector3 direction, Vector3 x)
    {
        var y = -direction;
        var z = Vector3.Cross(x, y);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, joint.X, joint.Y, joint.Z, 1);
    }

    static Vector3 AxisX(in Matrix4x4 m) => new(m.M11, m.M12, m.M13);
    static Vector3 AxisY(in Matrix4x4 m) => new(m.M21, m.M22, m.M23);
    static Vector3 AxisZ(in Matrix4x4 m) => new(m.M31, m.M32, m.M33);

    /// <summary>Roll, then pitch, then yaw, in degrees; the product of the three written out, for it runs 60 times a person.</summary>
    static Matrix4x4 Turn(float pitch, float yaw, float roll, Vector3 at)
    {
        const float radians = MathF.PI / 180;
        var (sinP, cosP) = MathF.SinCos(pitch * radians);
        var (sinY, cosY) = MathF.SinCos(yaw * radians);
        var (sinR, cosR) = MathF.SinCos(roll * radians);
        return new(
            cosR * cosY + sinR * sinP * sinY, sinR * cosP, sinR * sinP * cosY - cosR * sinY, 0,
            cosR * sinP * sinY - sinR * cosY, cosR * cosP, sinR * sinY + cosR * sinP * cosY, 0,
            cosP * sinY, -sinP, cosP * cosY, 0,
            at.X, at.Y, at.Z, 1);
    }
}
