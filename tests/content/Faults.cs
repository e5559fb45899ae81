namespace Tallowmark.Tests;

/// <summary>Gathers what doesn't fit, so that one run shows an author every cell to mend.</summary>
sealed class Faults
{
    readonly List<string> found = [];

    public void Expect(bool fits, Row row, string column, string why)
    {
        if (!fits) found.Add($"{row.Table.Name}.csv, row {row.Cells[0]}, {column} is {row[column]}: {why}");
    }

    public void Expect(bool fits, string fault)
    {
        if (!fits) found.Add(fault);
    }

    public void AssertNone() => Assert.True(found.Count == 0, string.Join('\n', found));
}
