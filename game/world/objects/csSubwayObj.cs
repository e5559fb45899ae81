namespace Tallowmark;

/// <summary>The entrance of a station.</summary>
public partial class csSubwayObj : Component
{
    public string num_myitem = "";

    public void SetSubwayNum(string num) => num_myitem = num;

    public void ReturnBank() => csBank.BankInOut(Object.Name, 1, Object);
}
