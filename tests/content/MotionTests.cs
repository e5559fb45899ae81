/*
 * Checks animation clips and the animator that plays them by measuring where bones end up. Two
 * tests sample a clip directly through Solve, which overwrites the shared pose and bones, so a
 * result must be read before the next call. The other two make a person with New, set parameters,
 * step the engine and read the animator's Bones. The engine is reset before each test case, and
 * the random orders come from a fixed seed, so a failure can be repeated.
 */
using Tallowmark.Content;

namespace Tallowmark.Tests;

public class MotionTests
{
    const float Frame = 1 / 60f;

    /// <summary>
    /// Four points under a foot in the space of its bone, two at the front (z .34) and two at the
    /// back (z -.16). Slip uses the same four for the left and the right foot.
    /// </summary>
    static readonly Vector3[] sole = [new(-.1f, -.13f, .34f), new(.1f, -.13f, .34f), new(-.1f, -.13f, -.16f), new(.1f, -.13f, -.16f)];

    readonly Matrix4x4[] bones = new Matrix4x4[Bone.Count];
    readonly float[] pose = new float[Channel.Count];

    public MotionTests() => Engine.Reset();

    /// <summary>Clips are made for the speeds at which the game plays them.</summary>
    [Theory]
    [InlineData(3, .06f, "walk walk_soldier walk_trader shamble1 shamble2 shamble3 shamble4 bloat_walk")]
    [InlineData(7, .06f, "run run_soldier run_trader hunt1 hunt2 hunt3 hunt4 hunt5")]
    [InlineData(2.2f, .06f, "big_walk")]
    [InlineData(5.1f, .06f, "big_run")]
    public void A_foot_on_the_ground_stays_where_it_is(float speed, float allowed, string clips)
    {
        // The limit grows with the speed: at 3 units a second the sole may slide .18 units a
        // second on average.
        foreach (string name in clips.Split(' ')) Assert.True(Slip(PersonAnimator.Clips[name], speed) < allowed * speed, name);
    }

    [Theory]
    [InlineData("hit_fist", .25f)]
    [InlineData("hit_short", .3f)]
    [InlineData("hit_medium", .45f)]
    [InlineData("hit_long", .6f)]
    [InlineData("claws", .8f)]
    [InlineData("slam", 1.2f)]
    [InlineData("big_swing", 1.4f)]
    [InlineData("big_crush", 1.4f)]
    public void A_blow_reaches_farthest_when_the_game_says_it_lands(string name, float lands)
    {
        float farthest = 0, when = 0;
        for (float time = 0; time < PersonAnimator.Clips[name].Length; time += .005f)
        {
            Solve(PersonAnimator.Clips[name], time);
            var tip = new Vector3(0, name is "hit_short" or "hit_medium" or "hit_long" ? -.7f : -.1f, 0);
            // Whichever is further forward counts, the tip or the left hand, so a blow may be
            // struck with either.
            float reach = MathF.Max(Vector3.Transform(tip, bones[Bone.Held]).Z, bones[Bone.HandL].Translation.Z);
            // The strict comparison keeps the earliest of equal reaches, and starting from 0
            // ignores whatever stays behind the origin.
            if (reach > farthest) (farthest, when) = (reach, time);
        }
        Assert.InRange(when, lands - .03f, lands + .03f);
    }

    [Fact]
    public void Under_any_orders_no_limb_jumps()
    {
        Random random = new(1);
        for (int person = 0; person < 12; person++)
        {
            bool living = person % 2 == 0;
            var animator = New(living ? MotionSet.Survivor : MotionSet.Dead);
            var last = new Matrix4x4[Bone.Count];
            for (int frame = 0; frame < 1800; frame++)
            {
                if (random.Next(40) == 0) animator.SetInt("MovingState", random.Next(3));
                if (living && random.Next(90) == 0)
                {
                    int weapon = random.Next(0, 10);
                    // The two weapon parameters have to agree: 0 goes with type 0, 1 to 3 with
                    // type 1, and 4 to 9 with type 2.
                    animator.SetInt("WeaponType_i", weapon == 0 ? 0 : weapon < 4 ? 1 : 2);
                    animator.SetInt("WeaponLowType_i", weapon);
                }
                if (!living) animator.SetInt("WeaponLowType_i", 11);
                if (random.Next(60) == 0) animator.SetTrigger(living ? "Shoot_t" : "Melee_t");
                if (random.Next(80) == 0) animator.SetTrigger("Hit_s");
                Engine.Step(Frame);
                // Frame 0 has no predecessor to compare with. Bones from Held on are left out; the
                // others may turn less than 75 degrees in a sixtieth of a second.
                for (int bone = 0; frame > 0 && bone < Bone.Held; bone++)
                    Assert.True(Turn(last[bone], animator.Bones[bone]) < 75, $"person {person}, frame {frame}, bone {bone}");
                animator.Bones.CopyTo(last);
            }
            animator.Object.Destroy();
        }
    }

    [Fact]
    public void Who_died_stands_up_again_after_a_reset_and_what_nobody_knows_changes_nothing()
    {
        var animator = New(MotionSet.Survivor);
        Run(.5f);
        // Measured after half a second of standing, as the height that the head must regain within
        // .1 after the reset.
        float standing = animator.Bones[Bone.Head].Translation.Y;

        animator.SetBool("Death_b", true);
        animator.SetInt("Death_i", 1);
        Run(2);
        Assert.True(animator.Bones[Bone.Head].Translation.Y < .6f);

        animator.ResetParameters();
        animator.SetInt("Juggling", 3);
        Run(1);
        Assert.Equal(standing, animator.Bones[Bone.Head].Translation.Y, .1f);
    }

    static PersonAnimator New(MotionSet motions)
    {
        SceneObject model = new("model");
        var animator = model.Add<PersonAnimator>();
        animator.Motions = motions;
        animator.Always = true;
        model.SetParent(Engine.Root);
        return animator;
    }

    static void Run(float seconds)
    {
        for (float time = 0; time < seconds; time += Frame) Engine.Step(Frame);
    }

    void Solve(Clip clip, float time)
    {
        clip.Sample(time, pose);
        Skeleton.Solve(pose, Matrix4x4.Identity, bones);
    }

    /// <summary>Mean speed of the lowest point of each standing foot over the ground.</summary>
    float Slip(Clip clip, float speed)
    {
        const float Step = 1 / 240f;
        float slipped = 0;
        int counted = 0;
        var last = new Vector3[8];
        var now = new Vector3[8];
        for (float time = 0; time < clip.Length * .999f; time += Step)
        {
            Solve(clip, time);
            for (int i = 0; i < 8; i++)
                now[i] = Vector3.Transform(sole[i % 4], bones[i < 4 ? Bone.FootL : Bone.FootR]) + new Vector3(0, 0, speed * time);
            for (int foot = 0; foot < 8; foot += 4)
            {
                int low = Enumerable.Range(foot, 4).MinBy(i => now[i].Y);
                // Only a foot whose lowest point is within .025 of the ground in this sample and
                // the last one counts as standing. The first sample has no last one.
                if (time == 0 || now[low].Y > .025f || last[low].Y > .025f) continue;
                // The same point is compared in both samples. Slip has already added the walker's
                // advance to z, so a planted foot would not move here at all.
                slipped += new Vector2(now[low].X - last[low].X, now[low].Z - last[low].Z).Length() / Step;
                counted++;
            }
            (last, now) = (now, last);
        }
        // The 1 avoids a division by zero when no sample counted.
        return slipped / Math.Max(1, counted);
    }

    static float Turn(Matrix4x4 from, Matrix4x4 to)
    {
        // With translations left in, their products would leak into the diagonal of the product
        // below. Both matrices are copies, so the caller's stay as they are.
        from.Translation = to.Translation = default;
        var turn = Matrix4x4.Transpose(from) * to;
        // The transpose of a rotation is its inverse, so the product is the turn between the two,
        // and its diagonal sums to 1 + 2 cos(angle). A sum of 3 gives 0 degrees, a sum of 1 gives
        // 90. Rounding can push the cosine just past 1, where Acos would give NaN, hence the
        // clamp.
        return MathF.Acos(Math.Clamp((turn.M11 + turn.M22 + turn.M33 - 1) / 2, -1, 1)) * 180 / MathF.PI;
    }
}
