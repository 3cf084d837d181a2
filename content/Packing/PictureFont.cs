using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>
/// Draws every character of a lettering once, for numbers that count up at 60 frames a second. All digits are equally
/// wide so that a running number doesn't tremble.
/// </summary>
internal static class PictureFont
{
    /// <summary>What amounts and multipliers are made of.</summary>
    public const string Numbers = "0123456789,.$%KMBTx+-";

    private const string Digits = "0123456789";

    /// <summary>
    /// The pictures are equally high and stand on one line. A picture's border is what lies outside of its character's
    /// own room, such as outline and shadow: there it overlaps with its neighbours.
    /// </summary>
    /// <param name="width">Of the letters, as a share of the typeface's own.</param>
    public static byte[] Pack(Lettering lettering, string characters, float letterHeight, float width)
    {
        var style = lettering.Style.Scale(letterHeight / 100);
        float margin = (style.Rim is null ? 0 : style.RimWidth) + style.OutlineWidth * 4 + 2;
        using var font = new SKFont(
            lettering.Typeface, TextShape.FontSizeFor(lettering.Typeface, letterHeight), scaleX: width);
        float digitWidth = Digits.Max(digit => font.MeasureText(digit.ToString()));

        var shapes = characters.ToDictionary(
            character => character,
            character =>
            {
                using var shape = TextShape.Create(character.ToString(), lettering.Typeface, letterHeight);
                return Shapes.Transform(shape, SKMatrix.CreateScale(width, 1));
            });
        float top = MathF.Floor(Math.Min(-letterHeight, shapes.Values.Min(shape => shape.TightBounds.Top)) - margin);
        float bottom = MathF.Ceiling(Math.Max(0, shapes.Values.Max(shape => shape.TightBounds.Bottom)) + margin);

        var sprites = new Dictionary<char, byte[]>();
        foreach (var (character, shape) in shapes)
        {
            float advance = (char.IsAsciiDigit(character) ? digitWidth : font.MeasureText(character.ToString()))
                + lettering.Spacing * letterHeight;
            var ink = shape.TightBounds;
            float shift = advance / 2 - ink.MidX;
            float left = MathF.Floor(Math.Min(0, ink.Left + shift - margin));
            float right = MathF.Ceiling(Math.Max(advance, ink.Right + shift + margin));
            using var picture = Picture.Draw(right - left, bottom - top, canvas =>
            {
                using var placed = Shapes.Transform(shape, SKMatrix.CreateTranslation(shift - left, -top));
                Solid.Draw(canvas, placed, style);
            });
            var border = new Vector4(-left, -letterHeight - top, right - advance, bottom);
            sprites[character] = PackedSprite.Write(
                new Vector2(right - left, bottom - top), border, PictureFile.Encode(picture));
            shape.Dispose();
        }
        return PackedFont.WritePictures(sprites);
    }
}
