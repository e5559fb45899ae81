namespace Tallowmark.Bench;

/// <summary>Every weapon in the player's hand, drawn: <c>dotnet run --project bench -- armed out.png</c>.</summary>
static class ArmedSheet
{
    const int Columns = 11, Rows = 4;

    public static void Fill(Sheet sheet)
    {
        var weapons = BaseData.WeaponData.Values.Where(ThingsSheet.IsCarried).ToArray();
        for (int i = 0; i < weapons.Length; i++)
        {
            var person = Armed(weapons[i]);
            sheet.Put(person, (i % Columns + .5f) / Columns, 1 - (i / Columns + .75f) / Rows, yaw: 300, $"{weapons[i].index}");
            // It only listens once it is there.
            var animator = person.GetBelow<Animator>()!;
            animator.SetInt("WeaponType_i", weapons[i].type);
            animator.SetInt("WeaponLowType_i", weapons[i].lowtype);
        }
    }

    static SceneObject Armed(BaseData.WeaponDataOrigin weapon)
    {
        var person = Templates.Load("Prefab/Costume/InGame/Player_11")!.Copy();
        var hand = Templates.Load("Prefab/Other/WeaponHand")!.Copy();
        // The holders stand in the order of the sub-types.
        for (int i = 0; i < hand.ChildCount; i++) hand.Child(i).SetActive(i == weapon.lowtype - 1);
        hand.Child(weapon.lowtype - 1).Holding(Templates.Load("Prefab/Weapon/Hand/Hand_Weapon_" + weapon.index)!.Copy());
        person.Child(0).Need(csBank.Hand).Holding(hand);
        return person;
    }
}
