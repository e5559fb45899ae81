namespace Tallowmark.Tests;

public class TextTests
{
    /// <summary>Each letter's colour: red, green, or the label's own.</summary>
    [Theory]
    [InlineData("a[ff0000]b[00ff00]c[-]d[-]e", "abcde", "-rgr-")]
    [InlineData("[ff0000]a\nb[-]c", "a\nbc", "rrr-")]
    [InlineData("[-]a[ff0000]b", "ab", "-r")]
    [InlineData("[E] [12] [nothex] [ff00", "[E] [12] [nothex] [ff00", "-----------------------")]
    [InlineData("Coins:[ff0000]12[-] at 12:30", "Coins: 12 at 12:30", "-------rr---------")]
    public void Colour_runs_nest_and_other_brackets_are_text(string text, string letters, string colors)
    {
        var read = Markup.Read(text, Backdrop.Paper);
        Assert.Equal(letters, string.Concat(read.Select(l => char.ConvertFromUtf32(l.Code))));
        Assert.Equal(colors, string.Concat(read.Select(l => l.Color == null ? '-' : l.Color.Value.R > 0 ? 'r' : 'g')));
    }

    [Theory]
    [InlineData("It will be dark in [f2a541]forty minutes[-]. The dead hear better at night.")]
    [InlineData("40분 뒤면 어두워집니다. 죽은 자들은 밤에 더 잘 듣습니다.")]
    [InlineData("Через 40 минут стемнеет. Ночью мертвецы слышат лучше.")]
    public void Sentences_wrap_at_spaces_in_three_scripts(string text)
    {
        var block = TextBlock.Of(new Label { Text = text, Size = new(200, 0), Wrap = true, FontSize = 19 }, scale: 1.5f);
        Assert.True(block.Lines.Count > 1);
        Assert.All(block.Lines, line => Assert.InRange(line.Width, 1, 300));
        string joined = string.Join(' ', block.Lines.Select(l => string.Concat(l.Letters.Select(p => char.ConvertFromUtf32(p.Letter.Code)))));
        Assert.Equal(text.Replace("[f2a541]", "").Replace("[-]", ""), joined);
    }

    [Fact]
    public void A_text_too_wide_for_its_button_takes_smaller_type()
    {
        Label button = new() { Text = "Remain", Size = new(90, 0), FontSize = 19 };
        Assert.Equal(19, TextBlock.Of(button, 1).Pixels);
        button.Text = "Остаться здесь";
        Assert.Equal(11, TextBlock.Of(button, 1).Pixels);
    }
}
