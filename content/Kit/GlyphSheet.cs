using System.Text.Json;
using SkiaSharp;

namespace Rovav.Content.Kit;

/// <summary>
/// A bitmap font: every character of a lettering drawn once, for numbers that count up at 60 frames a second.
/// All digits are equally wide so that a running number does not tremble.
/// </summary>
public sealed class GlyphSheet : IDisposable
{
    /// <summary>What amounts and multipliers are made of.</summary>
    public const string Numbers = "0123456789,.$%KMBTx+-";

    private const int SheetWidth = 1024;
    private static readonly JsonSerializerOptions JsonFormat = new(JsonSerializerDefaults.Web) { WriteIndented = true };

    private GlyphSheet(SKImage image, IReadOnlyDictionary<char, Glyph> glyphs)
    {
        Image = image;
        Glyphs = glyphs;
    }

    public SKImage Image { get; }

    public IReadOnlyDictionary<char, Glyph> Glyphs { get; }

    /// <param name="letterHeight">Height in pixels of a digit without its outline.</param>
    public static GlyphSheet Create(Lettering lettering, string characters, float letterHeight)
    {
        var style = lettering.Style.Scale(letterHeight / 100);
        float margin = (style.Rim is null ? 0 : style.RimWidth) + style.OutlineWidth * 4 + 2;
        var advances = MeasureAdvances(lettering.Typeface, characters, letterHeight);
        var shapes = advances.ToDictionary(
            entry => entry.Key, entry => CenterIn(entry.Value, entry.Key, lettering.Typeface, letterHeight));
        var areas = Pack(shapes, margin);
        var glyphs = areas.ToDictionary(entry => entry.Key, entry => new Glyph(
            entry.Value,
            MathF.Floor(shapes[entry.Key].TightBounds.Left - margin),
            MathF.Floor(shapes[entry.Key].TightBounds.Top - margin),
            advances[entry.Key] + lettering.Spacing * letterHeight));

        var image = Picture.Draw(SheetWidth, areas.Values.Max(area => area.Bottom), canvas =>
        {
            foreach (var (character, glyph) in glyphs)
            {
                var pen = SKMatrix.CreateTranslation(glyph.Area.Left - glyph.Left, glyph.Area.Top - glyph.Top);
                using var shape = shapes[character];
                using var placed = Shapes.Transform(shape, pen);
                Solid.Draw(canvas, placed, style);
            }
        });
        return new GlyphSheet(image, glyphs);
    }

    /// <summary>Writes a number the way the game client does: one picture per character.</summary>
    /// <param name="pen">Where the baseline starts.</param>
    /// <returns>Where the text ends.</returns>
    public float Write(SKCanvas canvas, string text, SKPoint pen)
    {
        foreach (char character in text)
        {
            var glyph = Glyphs[character];
            var target = SKRect.Create(pen.X + glyph.Left, pen.Y + glyph.Top, glyph.Area.Width, glyph.Area.Height);
            canvas.DrawImage(Image, glyph.Area, target, Picture.Smooth);
            pen.X += glyph.Advance;
        }
        return pen.X;
    }

    /// <summary>Writes the picture and, beside it, the places of the characters.</summary>
    public void Save(string folder, string name)
    {
        Picture.SavePng(Image, Path.Combine(folder, name + ".png"));
        var entries = Glyphs.ToDictionary(entry => entry.Key.ToString(), entry => new
        {
            X = entry.Value.Area.Left,
            Y = entry.Value.Area.Top,
            entry.Value.Area.Width,
            entry.Value.Area.Height,
            entry.Value.Left,
            entry.Value.Top,
            entry.Value.Advance,
        });
        File.WriteAllText(Path.Combine(folder, name + ".json"), JsonSerializer.Serialize(entries, JsonFormat));
    }

    public void Dispose() => Image.Dispose();

    private static Dictionary<char, float> MeasureAdvances(SKTypeface typeface, string characters, float letterHeight)
    {
        using var font = new SKFont(typeface, TextShape.FontSizeFor(typeface, letterHeight));
        float digitWidth = "0123456789".Max(digit => font.MeasureText(digit.ToString()));
        return characters.ToDictionary(
            character => character,
            character => char.IsAsciiDigit(character) ? digitWidth : font.MeasureText(character.ToString()));
    }

    /// <summary>The outline of a character in the middle of its advance, on the baseline.</summary>
    private static SKPath CenterIn(float advance, char character, SKTypeface typeface, float letterHeight)
    {
        using var shape = TextShape.Create(character.ToString(), typeface, letterHeight);
        return Shapes.Transform(shape, SKMatrix.CreateTranslation(advance / 2 - shape.TightBounds.MidX, 0));
    }

    /// <summary>Finds a place for each character, in rows.</summary>
    private static Dictionary<char, SKRectI> Pack(Dictionary<char, SKPath> shapes, float margin)
    {
        var areas = new Dictionary<char, SKRectI>();
        var next = SKPointI.Empty;
        int rowHeight = 0;
        foreach (var (character, shape) in shapes)
        {
            var size = SKRectI.Ceiling(shape.TightBounds.Shrink(-margin), outwards: true).Size;
            if (next.X + size.Width > SheetWidth)
            {
                next = new SKPointI(0, next.Y + rowHeight);
                rowHeight = 0;
            }
            areas[character] = SKRectI.Create(next, size);
            next.X += size.Width;
            rowHeight = Math.Max(rowHeight, size.Height);
        }
        return areas;
    }
}
