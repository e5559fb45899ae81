namespace Tallowmark;

/// <summary>The lock of the laboratory's gate: eight wheels with letters.</summary>
public partial class csUI
{
    const string Word = "VORTEXIA";

    public bool ok_secretkey => obj_secretkey.ActiveSelf;
    SceneObject obj_secretkey;

    /// <summary>The gate at which the player stands.</summary>
    SceneObject tr_secret;

    /// <summary>The wheels, counted from 1.</summary>
    readonly Label[] lab_secrettext = new Label[Word.Length + 1];

    void BindSecretKey()
    {
        obj_secretkey = AddPage("SecretKey", Side.Right, draw: SecretUpdate, ok: SecretOk);
        for (int i = 1; i <= Word.Length; i++) lab_secrettext[i] = obj_secretkey.Need<Label>($"KeySub/Key_{i}/Label");
    }

    public void SecretKeyOpen(SceneObject gate)
    {
        if (num_uistate != InField) return;
        LeftClose(true);
        PlayerMessageClose();
        PlayerMoveDeActive();
        tr_secret = gate;
        ShowBeside(obj_secretkey, SecretReset, help: 28, button: 23);
    }

    void SecretReset()
    {
        obj_secretkey.Need<Label>("Label_State").Text = Use.GetLocal(1195);
        foreach (var wheel in lab_secrettext[1..]) wheel.Text = "A";
    }

    void SecretKeyUp(int wheel) => Turn(lab_secrettext[wheel], 1);

    void SecretKeyDown(int wheel) => Turn(lab_secrettext[wheel], 25);

    static void Turn(Label wheel, int letters) => wheel.Text = ((char)('A' + (wheel.Text[0] - 'A' + letters) % 26)).ToString();

    /// <summary>Whoever walks away lets go of it.</summary>
    void SecretUpdate()
    {
        var away = csManager.tr_player.Position - tr_secret.Position;
        if (MathF.Abs(away.X) > 8 || MathF.Abs(away.Z) > 4) RightClose();
    }

    void SecretOk()
    {
        if (string.Concat(lab_secrettext[1..].Select(wheel => wheel.Text)) != Word)
        {
            Play("SecretKeyError");
            return;
        }
        Use.MBOpen("LabolatoryOpen");
        csManager.obj_this.Send(nameof(csManager.UseProReset));
        RightClose();
    }
}
