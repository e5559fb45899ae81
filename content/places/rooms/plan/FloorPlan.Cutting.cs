using System.Globalization;

namespace Tallowmark.Content;

/// <summary>
/// Reads plans. <c>x( … )</c> cuts from west to east, <c>z( … )</c> from south to north; <c>3:</c> is a share, <c>=5:</c> a
/// fixed width, <c>cell*5</c> as many cells as fit at about 5 each. The far rooms stand last: they get whole walls and the sun.
/// </summary>
sealed partial class FloorPlan
{
    /// <summary>A part of a cut: a room, or a piece of text that cuts it further.</summary>
    readonly record struct Part(string Text, float Share, bool Fixed);

    void Cut(string text, Plot plot, bool turned)
    {
        if (!text.EndsWith(')'))
        {
            Rooms.Add(new(Enum.Parse<RoomKind>(text, ignoreCase: true), plot, Rooms.Count));
            return;
        }
        bool eastward = text[0] == 'x' ^ turned;
        float length = eastward ? plot.Width : plot.Depth;
        var parts = Parts(text[2..^1], length);

        float spare = length - parts.Where(part => part.Fixed).Sum(part => part.Share);
        var shares = parts.ConvertAll(part => part.Fixed ? 0 : part.Share * random.Range(.88f, 1.12f));
        float all = shares.Sum(), at = eastward ? plot.West : plot.South;
        for (int i = 0; i < parts.Count; i++)
        {
            float end = at + (parts[i].Fixed ? parts[i].Share : shares[i] / all * spare);
            end = i == parts.Count - 1 ? eastward ? plot.East : plot.North : MathF.Round(end * 2) / 2;
            Cut(parts[i].Text, eastward ? plot with { West = at, East = end } : plot with { South = at, North = end }, turned);
            at = end;
        }
    }

    static List<Part> Parts(string text, float length)
    {
        List<Part> parts = [];
        foreach (var word in Words(text))
        {
            int colon = word.IndexOf(':'), bracket = word.IndexOf('(');
            bool measured = colon > 0 && (bracket < 0 || colon < bracket), isFixed = word[0] == '=';
            float share = measured ? Number(word[(isFixed ? 1 : 0)..colon]) : 1;
            var rest = measured ? word[(colon + 1)..] : word;
            int star = bracket < 0 ? rest.IndexOf('*') : -1;
            if (star < 0)
            {
                parts.Add(new(rest, share, isFixed));
                continue;
            }
            float each = Number(rest[(star + 1)..]);
            int count = Math.Max(1, (int)MathF.Round((length - parts.Sum(part => part.Share)) / each));
            for (int i = 0; i < count; i++) parts.Add(new(rest[..star], each, false));
        }
        return parts;
    }

    /// <summary>Split at blanks outside brackets.</summary>
    static List<string> Words(string text)
    {
        List<string> words = [""];
        int depth = 0;
        foreach (char letter in text)
        {
            if (letter == '(') depth++;
            if (letter == ')') depth--;
            if (letter == ' ' && depth == 0) words.Add("");
            else words[^1] += letter;
        }
        return words;
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
