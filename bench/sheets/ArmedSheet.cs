namespace Tallowmark.Bench;

/// <summary>Every weapon in the player's hand, drawn: <c>dotnet run --project bench -- armed out.png</c>.</summary>
static class ArmedSheet
{
    const string Hand = "Hips_jnt/Spine_jnt/Spine_jnt 1/Chest_jnt/Shoulder_Right_jnt/Arm_Right_jnt/Forearm_Right_jnt/Hand_Right_jnt";

    static readonly string[] holders = ["", "ShortMelee", "MediumMelee", "LongMelee", "Pistol", "SMG", "Shotgun", "Rifle", "SniperRifle", "MiniGun"];

    public static void Fill(Sheet sheet)
    {
        int[] rows = [.. BaseData.WeaponData.Keys.Where(row => row is < 28 or > 32)];
        for (int i = 0; i < rows.Length; i++)
        {
            var weapon = BaseData.WeaponData[rows[i]];
            var person = Templates.Load("Prefab/Costume/InGame/Player_11")!.Copy();
            var hand = Templates.Load("Prefab/Other/WeaponHand")!.Copy();
            foreach (var holder in hand.Children) holder.SetActive(holder.Name == holders[weapon.lowtype]);
            hand.Need(holders[weapon.lowtype]).Holding(Templates.Load("Prefab/Weapon/Hand/Hand_Weapon_" + rows[i])!.Copy());
            person.Child(0).Need(Hand).Holding(hand);
            var animator = person.Child(0).Get<Animator>()!;
            sheet.Put(person, (i % 11 + .5f) / 11, 1 - (i / 11 + .75f) / 4, yaw: 300, rows[i].ToString());
            animator.SetInt("WeaponType_i", weapon.type);
            animator.SetInt("WeaponLowType_i", weapon.lowtype);
        }
    }
}
