using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>Running text in a picture, broken into lines and centred.</summary>
public static class Prose
{
    private const float LineHeight = 1.28f;

    /// <param name="size">Shrunk until the text fits the box.</param>
    public static void Draw(SKCanvas canvas, string text, SKRect box, float size, SKColor? color = null)
    {
        var lines = Fit(text, box, ref size);
        using var font = new SKFont(Fonts.Lilita, size);
        using var shade = Paints.Fill(SKColors.Black.Fade(.6f));
        using var ink = Paints.Fill(color ?? SKColor.Parse("#fff4dc"));
        float y = box.MidY - (lines.Count - 1) * size * LineHeight / 2 + size * .35f;
        foreach (string line in lines)
        {
            canvas.DrawText(line, box.MidX, y + 2, SKTextAlign.Center, font, shade);
            canvas.DrawText(line, box.MidX, y, SKTextAlign.Center, font, ink);
            y += size * LineHeight;
        }
    }

    /// <summary>How much of the box <see cref="Draw"/> needs.</summary>
    public static float HeightOf(string text, SKRect box, float size) =>
        text.Length == 0 ? 0 : Fit(text, box, ref size).Count * size * LineHeight;

    private static List<string> Fit(string text, SKRect box, ref float size)
    {
        var lines = Break(text, box.Width, size);
        while (lines.Count * size * LineHeight > box.Height && size > 10)
        {
            lines = Break(text, box.Width, --size);
        }
        return lines;
    }

    private static List<string> Break(string text, float width, float size)
    {
        using var font = new SKFont(Fonts.Lilita, size);
        return [.. text.Split('\n').SelectMany(paragraph => Balance(paragraph.Split(' '), width, font))];
    }

    /// <summary>No more lines than needed, all about equally long, so that no word is left alone on the last.</summary>
    private static List<string> Balance(string[] words, float width, SKFont font)
    {
        var lines = Fill(words, width, font);
        for (float narrower = width * .98f; narrower > width / 2; narrower *= .98f)
        {
            var next = Fill(words, narrower, font);
            if (next.Count > lines.Count)
            {
                break;
            }
            lines = next;
        }
        return lines;
    }

    private static List<string> Fill(string[] words, float width, SKFont font)
    {
        var lines = new List<string>();
        string line = "";
        foreach (string word in words)
        {
            string longer = line.Length == 0 ? word : $"{line} {word}";
            if (line.Length > 0 && font.MeasureText(longer) > width)
            {
                lines.Add(line);
                longer = word;
            }
            line = longer;
        }
        lines.Add(line);
        return lines;
    }
}
