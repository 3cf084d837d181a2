using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>Assets with their keys, to look at what one draws.</summary>
internal static class AssetSheet
{
    private const float Width = 1280;
    private const float Gap = 16;
    private const float CaptionHeight = 18;
    private const string FontSample = "0123456789,.$%KMBTx+-";

    public static SKImage Draw(IEnumerable<(string Key, SKImage Picture)> assets)
    {
        var places = new List<(string Key, SKImage Picture, SKPoint Corner)>();
        var pen = new SKPoint(Gap, Gap);
        float rowHeight = 0;
        foreach (var (key, picture) in assets)
        {
            float width = Math.Max(picture.Width, 90);
            if (pen.X + width > Width && pen.X > Gap)
            {
                pen = new SKPoint(Gap, pen.Y + rowHeight + Gap);
                rowHeight = 0;
            }
            places.Add((key, picture, pen));
            pen.X += width + Gap;
            rowHeight = Math.Max(rowHeight, picture.Height + CaptionHeight);
        }

        float height = pen.Y + rowHeight + Gap;
        float sheetWidth = Math.Max(Width, places.Max(place => place.Corner.X + place.Picture.Width + Gap));
        return Picture.Draw(sheetWidth, height, canvas =>
        {
            ContactSheet.DrawGround(canvas, height);
            foreach (var (key, picture, corner) in places)
            {
                canvas.DrawImage(picture, corner.X, corner.Y, SKSamplingOptions.Default);
                DrawCaption(canvas, key, corner, picture);
            }
        });
    }

    /// <summary>Null for what can't be seen.</summary>
    public static SKImage? Render(IAsset asset) => asset switch
    {
        Sprite sprite => sprite.Image,
        FontAsset { Glyphs: { } glyphs } => DrawGlyphs(glyphs),
        _ => null,
    };

    private static SKImage DrawGlyphs(IReadOnlyDictionary<char, Sprite> glyphs)
    {
        var sample = FontSample.Where(glyphs.ContainsKey).Select(character => glyphs[character]).ToArray();
        float width = sample.Sum(glyph => glyph.Size.X - glyph.Border.X - glyph.Border.Z) + 40;
        return Picture.Draw(width, sample[0].Size.Y, canvas =>
        {
            float x = 20;
            foreach (var glyph in sample)
            {
                canvas.DrawImage(glyph.Image, x - glyph.Border.X, 0, SKSamplingOptions.Default);
                x += glyph.Size.X - glyph.Border.X - glyph.Border.Z;
            }
        });
    }

    private static void DrawCaption(SKCanvas canvas, string key, SKPoint corner, SKImage picture)
    {
        using var font = new SKFont(Fonts.Lilita, 12);
        using var white = Paints.Fill(SKColors.White);
        font.Size *= Math.Min(1, Math.Max(picture.Width, 90) / font.MeasureText(key));
        canvas.DrawText(key, corner.X, corner.Y + picture.Height + 12, SKTextAlign.Left, font, white);
    }
}
