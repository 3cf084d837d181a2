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
        var lines = new List<string>();
        foreach (string paragraph in text.Split('\n'))
        {
            string line = "";
            foreach (string word in paragraph.Split(' '))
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
        }
        return lines;
    }
}
