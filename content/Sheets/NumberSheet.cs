/*
 * Stacks glyph sheets in one picture, with sample amounts below each to judge spacing. Draw moves
 * the canvas down by HeightOf after each font, so every font is drawn from 0, 0.
 */
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>Glyph sheets as they are saved and, below each, amounts written with it.</summary>
internal static class NumberSheet
{
    private const float ExampleScale = .52f;
    private static readonly string[] Examples = ["1,234,567", "$2.50M", "x25", "+15%"];

    public static SKImage Draw(IReadOnlyList<GlyphSheet> fonts)
    {
        float height = fonts.Sum(HeightOf);
        // The first font sets the width, so the list can't be empty and wider fonts are cut off.
        return Picture.Draw(fonts[0].Image.Width, height, canvas =>
        {
            ContactSheet.DrawGround(canvas, height);
            foreach (var font in fonts)
            {
                canvas.DrawImage(font.Image, 0, 0, SKSamplingOptions.Default);
                WriteExamples(canvas, font);
                canvas.Translate(0, HeightOf(font));
            }
        });
    }

    private static float HeightOf(GlyphSheet font) => font.Image.Height + LineHeight(font) * ExampleScale;

    private static float LineHeight(GlyphSheet font) => font.Glyphs.Values.Max(glyph => glyph.Area.Height);

    private static void WriteExamples(SKCanvas canvas, GlyphSheet font)
    {
        // Restore undoes the scale, which would otherwise shrink the next fonts.
        canvas.Save();
        canvas.Translate(0, font.Image.Height);
        canvas.Scale(ExampleScale);
        var pen = new SKPoint(30, LineHeight(font) * .7f);
        foreach (string example in Examples)
        {
            // Write returns where the text ended; the gap of 70 shrinks to about 36 on the sheet.
            pen.X = font.Write(canvas, example, pen) + 70;
        }
        canvas.Restore();
    }
}
