using System.Reflection;

namespace Tallowmark.Tests;

/// <summary>Buttons send by name: nothing else would notice a wrong one before it is pressed.</summary>
public class ButtonTests
{
    [Fact]
    public void Every_button_is_answered()
    {
        TestGame.New();
        TestGame.ToPlay();
        var unanswered = new HashSet<string>();
        // The attack button sends something else in each of its modes.
        for (int mode = 0; mode < 4; mode++)
        {
            TestGame.Ui.Object.Send("SwitchAttack");
            foreach (var button in Engine.Root.GetAllBelow<csButton>())
                if (!IsAnswered(button)) unanswered.Add(button.message_name);
        }
        Assert.Empty(unanswered);
    }

    /// <summary>Whether a method of that name takes what the button sends: its number, or nothing.</summary>
    static bool IsAnswered(csButton button)
    {
        Type[] sent = button.send_num == csButton.Send_Num.On ? [typeof(int)] : [];
        return button.target_obj?.Components.Any(component =>
            component.GetType().GetMethod(button.message_name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, sent)?.ReturnType == typeof(void)) == true;
    }
}
