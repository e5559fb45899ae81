using Tallowmark.Content;

namespace Tallowmark.Tests;

/// <summary>A fixed table as its author wrote it: rows of cells, found by the names in the header line.</summary>
sealed class Table
{
    public readonly string Name;
    public readonly string[] Header;
    public readonly List<Row> Rows = [];

    public Table(string name)
    {
        Name = name;
        var lines = Texts[name].Split('\n');
        Header = lines[0].Split(',');
        foreach (var line in lines[1..^1]) Rows.Add(new(this, line.Split(',')));
    }

    public Row? this[int key] => Rows.Find(row => row.Cells[0] == key.ToString());

    /// <summary>All tables as they ship with the game.</summary>
    public static readonly Dictionary<string, string> Texts =
        TableBundle.Unpack(Files.Read(Path.Combine(App.PackageFolder, "assets", "InfoData")), EncryptionKeys.BundleKey);
}

sealed record Row(Table Table, string[] Cells)
{
    public string this[string column] => Cells[Array.IndexOf(Table.Header, column)];

    public int Int(string column) => int.Parse(this[column]);

    /// <summary>The members of a cell that holds a list.</summary>
    public int[] List(string column) => Array.ConvertAll(this[column].Split('_'), int.Parse);

    /// <summary>A cell whose first character only keeps spreadsheets from reading it as a number.</summary>
    public string Marked(string column) => this[column][1..];

    /// <summary>Key of journals, achievements and missions: type and number in one.</summary>
    public int StoryKey => Int("type") * 1000 + Int("lowtype");
}
