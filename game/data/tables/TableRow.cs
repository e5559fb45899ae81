using System.Globalization;
using System.Reflection;

namespace Master;

/// <summary>
/// One line of a table. Lines end with a line feed, cells are split at every comma and found by their heading, and lists inside a
/// cell are split at underscores. Whatever doesn't fit stops loading with the name of the table, the line and the column.
/// </summary>
sealed class TableRow(string table, Dictionary<string, int> columns, int line, string text)
{
    readonly string[] cells = text.Split(',');

    /// <summary>The rows of a table, without its header; a last line without a line feed is no row.</summary>
    public static IEnumerable<TableRow> Of(Dictionary<string, string> tables, string table)
    {
        var lines = tables.TryGetValue(table, out var text) ? text.Split('\n') : throw new FormatException($"The table {table} is missing.");
        var headings = lines[0].Split(',');
        Dictionary<string, int> columns = [];
        for (int column = 0; column < headings.Length; column++) columns[headings[column]] = column;
        for (int line = 1; line < lines.Length - 1; line++) yield return new TableRow(table, columns, line, lines[line]);
    }

    /// <summary>Fills the whole numbers of a record, each from the column that has the field's name.</summary>
    public T Fill<T>(T record) where T : class
    {
        foreach (var field in Numbers<T>.Fields) field.SetValue(record, Int(field.Name));
        return record;
    }

    static class Numbers<T>
    {
        public static readonly FieldInfo[] Fields = [.. typeof(T).GetFields().Where(field => field.FieldType == typeof(int))];
    }

    public string Text(string column)
    {
        if (!columns.TryGetValue(column, out int place)) throw new FormatException($"{table} has no column {column}.");
        return place < cells.Length ? cells[place] : throw Wrong(column, "the cell is missing");
    }

    /// <summary>A text whose first character only keeps spreadsheets from taking it for a number.</summary>
    public string Marked(string column) => Text(column) is { Length: > 0 } text ? text[1..] : throw Wrong(column, "the cell is empty");

    public int Int(string column) => Number(Text(column), column);

    public int[] Ints(string column)
    {
        var parts = Text(column).Split('_');
        var numbers = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++) numbers[i] = Number(parts[i], column);
        return numbers;
    }

    /// <summary>Two lists of equal length, member by member.</summary>
    public List<T> Pairs<T>(string first, string second, Func<int, int, T> join)
    {
        var left = Ints(first);
        var right = Ints(second);
        if (right.Length < left.Length) throw Wrong(second, $"{left.Length} members are needed");
        return [.. left.Zip(right, join)];
    }

    /// <summary>Two decimals joined by a colon.</summary>
    public float[] Position(string column)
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

    /// <summary>One text for each language: all that stands behind index and type.</summary>
    public string[] Texts() => cells.Length > 2 ? cells[2..] : throw Wrong("type", "no text follows");

    /// <summary>Puts a record into its table; no key may occur twice.</summary>
    public void Add<T>(Dictionary<int, T> rows, int key, T record)
    {
        if (!rows.TryAdd(key, record)) throw Wrong("index", $"the key {key} occurs twice");
    }

    int Number(string cell, string column) =>
        int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw Wrong(column, $"'{cell}' is no whole number");

    FormatException Wrong(string column, string what) => new($"{table}, line {line + 1}, column {column}: {what}.");
}
