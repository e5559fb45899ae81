using static Master.GameData.UseItemData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The card that describes one thing: its name with its grade, its fittings and the values of its kind.</summary>
/// <param name="brief">What is merely offered is shown without its description.</param>
public sealed class ItemCard(SceneObject card, bool brief = false) : ItemView(card)
{
    /// <summary>Texts by number, from 1: grades, and what was fitted or sewn on.</summary>
    static readonly int[]
        weaponGrades = [0, Text.Shabby, Text.Dull, Text.Stout, Text.Fierce, Text.Deadly, Text.Snuffers, Text.Everlasting],
        weaponParts = [0, Text.RedDot, Text.Silencer, Text.BigMagazine, Text.Laser, Text.LightFrame, Text.HotLoad],
        costumeGrades = [0, Text.Worn, Text.Light, Text.Sturdy, Text.Ruined, Text.Everlasting],
        costumeParts = [0, Text.Rainproof, Text.Pockets, Text.Padding, Text.Plates];

    readonly Label name = card.Need<Label>("Label_Name"), fittings = card.Need<Label>("Label_Custom");
    readonly SceneObject weaponValues = card.Need("Weapon"), costumeValues = card.Need("Costume");

    /// <summary>The workbench takes weapons and clothes only.</summary>
    readonly SceneObject? useValues = card.Find("UseItem");

    public string Name => name.Text;

    public string Fitted => fittings.Text;

    static string Kg => Use.GetLocal(Text.Kilograms);

    public override void Clear()
    {
        base.Clear();
        name.Text = fittings.Text = "";
        foreach (var values in (ReadOnlySpan<SceneObject?>)[weaponValues, useValues, costumeValues]) values?.SetActive(false);
    }

    public override void Show(string item, bool wide = false)
    {
        base.Show(item, wide);
        var record = Use.GID(item)!;
        if (record.weaponinfo is { } weapon) Describe(weapon);
        if (record.useiteminfo is { } stack) Describe(stack);
        if (record.costumeinfo is { } costume) Describe(costume);
    }

    public override void Refresh(int units)
    {
        base.Refresh(units);
        Weigh();
        // Coins and batteries count as nothing.
        if (Use.GID(Item)?.useiteminfo is not { } stack) return;
        bool weighs = stack.type is not (Coins or Batteries);
        useValues!.Need<Sprite>("Sprite_5").Enabled = weighs;
        Write(useValues, 5, weighs ? $"{units * stack.weight:N2}{Kg}" : "");
    }

    /// <summary>A gun weighs as much as what is loaded.</summary>
    public void Weigh()
    {
        if (Use.GID(Item)?.weaponinfo is { type: Gun } gun) Write(weaponValues, 5, $"{gun.weight + gun.ammoweight * gun.maginammo:N2}{Kg}");
    }

    void Describe(GameData.WeaponData weapon)
    {
        Title(weapon.name, weaponGrades, weapon.hm);
        Fittings(weapon.gm, weaponParts);
        weaponValues.SetActive(true);
        Write(weaponValues, 0, $"{weapon.dammin:N1}~{weapon.dammax:N1}");
        Write(weaponValues, 1, $"{weapon.accuracy * 100:N0}");
        Write(weaponValues, 3, $"{weapon.rof:N2} {Use.GetLocal(Text.Sec)}");
        Write(weaponValues, 4, $"{weapon.us:0.##}");
        bool gun = weapon.type == Gun;
        weaponValues.Need<Sprite>("Sprite_2").Enabled = gun;
        Write(weaponValues, 2, gun && weapon.ammo is >= 1 and <= 5 ? Use.GetLocal(Text.SmallPistol + weapon.ammo - 1) : "");
        if (!gun) Write(weaponValues, 5, weapon.weight.ToString(brief ? "N2" : "N1") + Kg);
    }

    void Describe(GameData.UseItemData stack)
    {
        name.Text = Use.GetLocal(stack.name);
        useValues!.SetActive(true);
        Write(useValues, 0, brief ? "" : Use.GetLocal(stack.info));
    }

    void Describe(GameData.CostumeData costume)
    {
        Title(costume.name, costumeGrades, costume.hm);
        Fittings(costume.gm, costumeParts);
        costumeValues.SetActive(true);
        Write(costumeValues, 0, Percent(costume.meleereg));
        Write(costumeValues, 1, Percent(costume.bioreg));
        Write(costumeValues, 2, Percent(costume.walkspeedbonus));
        Write(costumeValues, 3, Percent(costume.gunreg));
        Write(costumeValues, 4, costume.carrymax.ToString());
        Write(costumeValues, 5, $"{costume.weight:N2}{Kg}");

        static string Percent(float share) => $"{share * 100:N2}%";
    }

    void Title(int text, int[] grades, int grade) =>
        name.Text = grade >= 1 && grade < grades.Length ? $"{Use.GetLocal(grades[grade])} {Use.GetLocal(text)}" : Use.GetLocal(text);

    void Fittings(List<int> fitted, int[] texts) =>
        fittings.Text = string.Join(' ', fitted.Where(part => part >= 1 && part < texts.Length).Select(part => Use.GetLocal(texts[part])));

    static void Write(SceneObject values, int number, string text) => values.Need<Label>("Label_" + number).Text = text;
}
