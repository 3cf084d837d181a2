using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A typeface, or letters that are pictures.</summary>
public sealed class FontAsset(string name) : IAsset
{
    /// <summary>The key of the font that texts use when they name none.</summary>
    public const string HouseKey = "fonts/house";

    private readonly Dictionary<char, Letter> _letters = [];
    private SKFont? _font;

    /// <summary>A character of a font that is one unit high.</summary>
    /// <param name="Picture">Null for a typeface's own shape.</param>
    internal readonly record struct Letter(ushort Glyph, float Advance, Sprite? Picture);

    public string Name { get; } = name;

    public SKTypeface? Typeface { get; init; }

    /// <summary>
    /// Pictures by character. Each stands in a cell as high as the font's size; its <see cref="Sprite.Border"/> is how
    /// far the picture reaches over its cell, as outlines and shadows do.
    /// </summary>
    public IReadOnlyDictionary<char, Sprite>? Glyphs { get; init; }

    /// <summary>From the baseline to the top of capitals, for a font that is one unit high.</summary>
    internal float CapHeight => Glyphs is null ? _capHeight ??= MeasureCapitals() : 1;

    /// <summary>The advance of the widest digit. Numbers give it to all, so that they stand still while they count.</summary>
    internal float DigitAdvance => _digitAdvance ??= "0123456789".Max(digit => GetLetter(digit).Advance);

    private float? _capHeight;
    private float? _digitAdvance;

    public static FontAsset Reference(string key) => new(key);

    /// <param name="narrow">The letters' width, as a share of the usual one.</param>
    internal SKFont At(float size, float narrow = 1)
    {
        _font ??= new SKFont(Typeface ?? SKTypeface.Empty)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
        };
        _font.Size = size;
        _font.ScaleX = narrow;
        return _font;
    }

    internal Letter GetLetter(char character)
    {
        if (!_letters.TryGetValue(character, out var letter))
        {
            letter = character == Text.Gap
                ? new Letter(0, 1, null)
                : Glyphs is null ? Measure(character) : FindPicture(character);
            _letters[character] = letter;
        }
        return letter;
    }

    /// <summary>Has the digits fetched before other pictures, if they are pictures.</summary>
    internal void HurryDigits()
    {
        foreach (char digit in Glyphs is null ? "" : "0123456789,")
        {
            GetLetter(digit).Picture?.Hurry();
        }
    }

    private Letter Measure(char character)
    {
        const float size = 256;
        var font = At(size);
        ushort glyph = font.GetGlyph(character);
        Span<float> width = stackalloc float[1];
        font.GetGlyphWidths([glyph], width, default);
        return new Letter(glyph, width[0] / size, null);
    }

    private Letter FindPicture(char character)
    {
        if (!Glyphs!.TryGetValue(character, out var picture))
        {
            // Only the blank has no picture as a rule.
            return new Letter(0, character == ' ' ? .35f : 0, null);
        }
        float width = picture.Size.X - picture.Border.X - picture.Border.Z;
        float height = picture.Size.Y - picture.Border.Y - picture.Border.W;
        return new Letter(0, width / height, picture);
    }

    private float MeasureCapitals()
    {
        const float size = 256;
        At(size).MeasureText("H", out var bounds);
        return -bounds.Top / size;
    }
}
