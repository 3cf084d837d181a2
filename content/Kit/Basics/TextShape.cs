using Rovav.Content.Art;

namespace Rovav.Content.Kit;

/// <summary>Text as outlines, measured by its capital letters so that rows of different words line up.</summary>
public static class TextShape
{
    /// <summary>The text with the baseline at 0 and the pen starting at 0.</summary>
    /// <param name="letterHeight">Height of a capital letter or a digit, in canvas units.</param>
    /// <param name="spacing">Extra space between letters, as a share of their height.</param>
    public static SKPath Create(string text, SKTypeface typeface, float letterHeight, float spacing = 0)
    {
        using var font = new SKFont(typeface, FontSizeFor(typeface, letterHeight));
        using var builder = new SKPathBuilder();
        var glyphs = font.GetGlyphs(text);
        var widths = font.GetGlyphWidths(glyphs);
        float x = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            using var glyph = font.GetGlyphPath(glyphs[i]);
            if (glyph is not null && Fonts.LenderOf(typeface, text[i]) is { } lender)
            {
                using var lent = Lend(lender, text[i], glyph.TightBounds);
                builder.AddPath(lent, x, 0);
                x += lent.TightBounds.Width - glyph.TightBounds.Width;
            }
            else if (glyph is not null)
            {
                builder.AddPath(glyph, x, 0);
            }
            float width = text[i] == ' ' ? Fonts.WordSpaceOf(typeface) * letterHeight ?? widths[i] : widths[i];
            x += width + spacing * letterHeight;
        }
        return builder.Detach();
    }

    /// <summary>The font size, in canvas units, at which capital letters have the given height.</summary>
    public static float FontSizeFor(SKTypeface typeface, float letterHeight)
    {
        // Measured, because some fonts state a wrong capital height or none.
        const float sampleSize = 100;
        using var font = new SKFont(typeface, sampleSize);
        font.MeasureText("H", out var ink);
        return letterHeight / ink.Height * sampleSize;
    }

    /// <summary>Another typeface's character, as high as the one whose place it takes.</summary>
    private static SKPath Lend(SKTypeface lender, char character, SKRect place)
    {
        using var font = new SKFont(lender, place.Height);
        using var glyph = font.GetGlyphPath(font.GetGlyph(character));
        var ink = glyph.TightBounds;
        float scale = place.Height / ink.Height;
        return Shapes.Transform(glyph, SKMatrix.CreateScale(scale, scale).PostConcat(
            SKMatrix.CreateTranslation(place.Left - ink.Left * scale, place.Top - ink.Top * scale)));
    }

    /// <summary>Lifts the middle of a shape by some units, as in a title that spans the reels.</summary>
    public static SKPath Arch(SKPath path, float rise)
    {
        var ink = path.TightBounds;
        return PathWarp.Apply(path, point =>
        {
            float fromMiddle = (point.X - ink.MidX) / (ink.Width / 2);
            return new SKPoint(point.X, point.Y - rise * (1 - fromMiddle * fromMiddle));
        });
    }
}
