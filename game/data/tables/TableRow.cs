using System.Globalization;

namespace Master;

/// <summary>
/// One line of a table. Lines end with a line feed, cells are split at every comma, and lists inside a cell at
/// underscores. Whatever doesn't fit stops loading with the name of the table, the line and the column.
/// </summary>
readonly struct TableRow(string table, int line, string text)
{
    readonly string[] cells = text.Split(',');

    /// <summary>The rows of a table, without its header; a last line without a line feed is no row.</summary>
    public static IEnumerable<TableRow> Of(Dictionary<string, string> tables, string table)
    {
        var lines = Lines(tables, table);
        for (int line = 1; line < lines.Length - 1; line++) yield return new TableRow(table, line, lines[line]);
    }

    public static string[] Lines(Dictionary<string, string> tables, string table) =>
        tables.TryGetValue(table, out var text) ? text.Split('\n') : throw new FormatException($"The table {table} is missing.");

    public string Text(int column) => column < cells.Length ? cells[column] : throw Wrong(column, "the cell is missing");

    /// <summary>A text whose first character only keeps spreadsheets from taking it for a number.</summary>
    public string Marked(int column) => Text(column) is { Length: > 0 } text ? text[1..] : throw Wrong(column, "the cell is empty");

    public int Int(int column) => Number(Text(column), column);

    public int[] Ints(int column)
    {
        var parts = Text(column).Split('_');
        var numbers = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++) numbers[i] = Number(parts[i], column);
        return numbers;
    }

    /// <summary>Two lists of equal length, member by member.</summary>
    public List<T> Pairs<T>(int first, int second, Func<int, int, T> join)
    {
        var left = Ints(first);
        var right = Ints(second);
        if (right.Length < left.Length) throw Wrong(second, $"{left.Length} members are needed");
        return [.. left.Zip(right, join)];
    }

    /// <summary>Two decimals joined by a colon.</summary>
    public float[] Position(int column)
    {
        var parts = Marked(column).Split(':');
        var position = new float[2];
        for (int i = 0; i < 2; i++)
        {
            if (i >= parts.Length || !float.TryParse(parts[i], CultureInfo.InvariantCulture, out position[i]))
                throw Wrong(column, $"'{Text(column)}' is no position");
        }
        return position;
    }

    /// <summary>One text for each language, from a column to the end of the line.</summary>
    public string[] Texts(int column) => cells[column..];

    /// <summary>Puts the row into its table; no key may occur twice.</summary>
    public void Add<T>(Dictionary<int, T> rows, int key, T row)
    {
        if (!rows.TryAdd(key, row)) throw Wrong(0, $"the key {key} occurs twice");
    }

    int Number(string cell, int column) =>
        int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw Wrong(column, $"'{cell}' is no whole number");

    FormatException Wrong(int column, string what) => new($"{table}, line {line + 1}, column {column}: {what}.");
}
