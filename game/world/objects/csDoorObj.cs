namespace Tallowmark;

/// <summary>A door between the street and an interior, or between two interiors.</summary>
public partial class csDoorObj : Component
{
    public string num_myitem = "";

    public void SetDoorNum(string num) => num_myitem = num;

    public void ReturnBank() => csBank.BankInOut(Object.Name, 1, Object);
}
