namespace Tallowmark;

/// <summary>Whoever comes in dies, but for the dead: deep water, a pit. Its tag says of what.</summary>
public class csDeadZone : Component
{
    protected override void Entered(SceneObject other)
    {
        if (other.Tag == "PLAYER") csManager.obj_player.Send(nameof(csHuman.InstanceDead), Object.Tag is "VIRUS" or "WATER" ? Object.Tag : "Null");
        if (other.Tag is "NORMAL" or "SOLDIER" or "OUTLAW" or "TRADER") other.Send(nameof(csHuman.InstanceDead), "Null");
    }
}
