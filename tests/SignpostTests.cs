using System.IO.Enumeration;
using System.Text.RegularExpressions;

namespace Tallowmark.Tests;

/// <summary>Whoever is new here goes by the README and the pages that it names.</summary>
public class SignpostTests
{
    static readonly string root = Path.GetFullPath("../../../..", AppContext.BaseDirectory);

    [Theory]
    [InlineData("README.md"), InlineData("docs/names.md"), InlineData("content/tables/README.md")]
    public void What_a_page_names_is_there(string page)
    {
        var files = ((string[])["app", "bench", "content", "docs", "engine", "game", "make", "tests"])
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/')).Where(file => !Regex.IsMatch(file, "/(bin|obj|made)/")).ToList();
        var written = files.Where(file => file.EndsWith(".cs") || file.EndsWith(".csv"));
        string sources = string.Join('\n', written.Select(file => File.ReadAllText(Path.Combine(root, file))));
        // not the longer examples, which stand between lines of their own
        string text = Regex.Replace(File.ReadAllText(Path.Combine(root, page)), "```.*?```", "", RegexOptions.Singleline);
        var names = Regex.Matches(text, @"`([A-Za-z*.][\w*./]*)`").Select(name => name.Groups[1].Value);
        Assert.Equal([], names.Where(name => !IsThere(name)));

        bool IsThere(string name) =>
            name.EndsWith('/') ? name.StartsWith('.') || files.Exists(file => ("/" + file).Contains("/" + name))
            : Regex.IsMatch(name, @"\.(cs|csv|md|frag|glsl)$") ? files.Exists(file => FileSystemName.MatchesSimpleExpression("*/" + name, "/" + file))
            : name.Split('.').All(word => sources.Contains(word));
    }
}
