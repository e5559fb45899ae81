namespace Tallowmark;

/// <summary>Lists that are longer than their page. They move by a row, or by as many as the page shows, while there is another row beyond it.</summary>
public partial class csUI
{
    /// <summary>How many tasks, achievements, stored things or categories a page shows at a time.</summary>
    const int ListRows = 5;

    static SceneObject AddListRow(string template, SceneObject list, int row) => AddRow(template, list, "Button_Choice_" + row, 0, 186 - 93 * row);

    /// <summary>The number of the top row after so many steps.</summary>
    /// <param name="exists">Whether there is a row of a number.</param>
    static int Scroll(int top, int steps, int rows, Func<int, bool> exists)
    {
        for (int i = 0; i < Math.Abs(steps) && exists(steps < 0 ? top - 1 : top + rows); i++) top += Math.Sign(steps);
        return top;
    }

    /// <summary>Lets those buttons be pressed that lead somewhere. Columns of choices and lists name them in the same way.</summary>
    static void ShowPaging(SceneObject list, int top, int rows, Func<int, bool> exists)
    {
        foreach (var button in list.Children)
        {
            bool up = button.Name.Contains("Up");
            if (!up && !button.Name.Contains("Down")) continue;
            bool on = exists(up ? top - 1 : top + rows);
            button.Need<TouchBox>("").Enabled = on;
            foreach (var arrow in button.Children) arrow.Get<Sprite>()!.Color = color_set[on ? Green : Grey];
        }
    }

    /// <summary>Puts models from the pool into rows, in place of those that stand there; an empty name leaves a row without one.</summary>
    static void ShowIcons(SceneObject[] rows, Func<int, string> model)
    {
        foreach (var row in rows)
            if (row.Need("Obj") is { ChildCount: > 0 } holder) csBank.Give(holder.Child(0).Name, holder.Child(0));
        for (int i = 0; i < rows.Length; i++)
            if (model(i) is not "" and var name) csBank.Take(name, rows[i].Need("Obj")).SetActive(true);
    }
}
