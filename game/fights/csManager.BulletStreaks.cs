using System.Collections;

namespace Tallowmark;

/// <summary>The streak that a bullet draws.</summary>
public partial class csManager
{
    /// <summary>Where the shooter stands, the muzzle, and where the bullet ended. Nothing is drawn to a target right before the muzzle.</summary>
    public void ActiveBullet((Vector3 Shooter, Vector3 Muzzle, Vector3 End) shot)
    {
        Vector3 feet = shot.Shooter with { Y = 0 }, muzzle = shot.Muzzle with { Y = 0 }, end = shot.End;
        if (Vector3.Distance(feet, end) >= Vector3.Distance(feet, muzzle)) Start(nameof(ActiveBullet_Co), (shot.Muzzle, end));
    }

    /// <summary>A streak of about 6 units races from the muzzle to the end.</summary>
    IEnumerator ActiveBullet_Co((Vector3 Muzzle, Vector3 End) flight)
    {
        var (head, end) = flight;
        var streak = csBank.Take("BulletTrail_0");
        var line = streak.GetBelow<LineStrip>()!;
        line.Set(head, head);
        streak.SetActive(true);
        float left = Vector3.Distance(head, end);
        var way = left > 0 ? (end - head) / left : Vector3.Zero;
        yield return null;

        for (left -= 6; left >= -0.5f; left -= 6)
        {
            var tail = head;
            head += way * Rand.Range(5.5f, 6.5f);
            line.Set(tail, head);
            yield return null;
        }
        yield return null;
        line.Set(head, end);
        yield return null;
        line.Set(end, end);
        yield return Wait.Game(0.2f);
        csBank.Give("BulletTrail_0", streak);
    }
}
