using System.Text.RegularExpressions;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>
/// Running text in a picture, broken into lines and centred. No line breaks at a "\u00a0", or within "2 to 5".
/// </summary>
public static partial class Prose
{
    private const float LineHeight = 1.28f;

    /// <summary>More than all the room that a text's lines can leave.</summary>
    private const float LineCost = 100;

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
        text = NumberRange().Replace(text, "\u00a0to\u00a0");
        return [.. text.Split('\n').SelectMany(paragraph => Break(paragraph.Split(' '), width, font))];
    }

    /// <summary>No more lines than needed, and those as equally long as the words allow.</summary>
    private static IEnumerable<string> Break(string[] words, float width, SKFont font)
    {
        // From each word on: the cost of the best lines, and the word that begins the second of them.
        var best = new (float Cost, int Next)[words.Length + 1];
        for (int first = words.Length - 1; first >= 0; first--)
        {
            best[first].Cost = float.MaxValue;
            for (int next = first + 1; next <= words.Length; next++)
            {
                float room = 1 - font.MeasureText(string.Join(' ', words[first..next])) / width;
                if (room < 0 && next > first + 1)
                {
                    break;
                }
                float cost = best[next].Cost + LineCost + room * room;
                if (cost < best[first].Cost)
                {
                    best[first] = (cost, next);
                }
            }
        }
        for (int first = 0; first < words.Length; first = best[first].Next)
        {
            yield return string.Join(' ', words[first..best[first].Next]);
        }
    }

    [GeneratedRegex(@"(?<=\d) to (?=\d)")]
    private static partial Regex NumberRange();
}
