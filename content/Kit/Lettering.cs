using System.Globalization;

namespace Rovav.Content.Kit;

/// <summary>
/// A typeface and what its letters are made of. One lettering serves all sizes: the widths in its style
/// hold for letters 100 units high and are scaled with them.
/// </summary>
public sealed record Lettering(SKTypeface Typeface, SolidStyle Style)
{
    private const float StyleHeight = 100;

    /// <summary>Extra space between letters as a share of their height; thick rims need some.</summary>
    public float Spacing { get; init; } = .04f;

    /// <summary>Writes "Free Spins" for "FREE SPINS", since scripts are hard to read in capitals.</summary>
    public bool IsMixedCase { get; init; }

    /// <summary>Draws the letters' outlines in another way than as solids, such as <see cref="Neon"/>.</summary>
    public Action<SKCanvas, SKPath>? Finish { get; init; }

    /// <summary>Draws the text as large as the box allows, centred in it.</summary>
    /// <param name="arch">How far the middle is lifted, as a share of the letter height.</param>
    public void Draw(SKCanvas canvas, string text, SKRect box, float arch = 0)
    {
        using var sample = TextShape.Create(Spell(text), Typeface, StyleHeight, Spacing);
        var ink = sample.TightBounds;
        float letterHeight = StyleHeight * Math.Min(box.Height / StyleHeight, box.Width / ink.Width);
        float scale = letterHeight / StyleHeight;

        // Centred by capital height: a comma or the tail of a Q must not push the other letters up.
        var matrix = SKMatrix.CreateScale(scale, scale)
            .PostConcat(SKMatrix.CreateTranslation(box.MidX - ink.MidX * scale, box.MidY + letterHeight / 2));
        using var letters = Shapes.Transform(sample, matrix);
        using var shape = arch == 0 ? new SKPath(letters) : TextShape.Arch(letters, arch * letterHeight);
        Draw(canvas, shape, scale);
    }

    /// <summary>
    /// Fits all the ink into the box and centres it, swashes and tails included: for a letter or a word that stands
    /// alone.
    /// </summary>
    public void DrawByInk(SKCanvas canvas, string text, SKRect box, float arch = 0)
    {
        using var sample = TextShape.Create(Spell(text), Typeface, StyleHeight, Spacing);
        using var bent = TextShape.Arch(sample, arch * StyleHeight);
        using var shape = Shapes.Fit(bent, box);
        Draw(canvas, shape, shape.TightBounds.Width / bent.TightBounds.Width);
    }

    /// <summary>How wide the text is with letters of this height.</summary>
    public float WidthOf(string text, float letterHeight)
    {
        using var sample = TextShape.Create(Spell(text), Typeface, StyleHeight, Spacing);
        return sample.TightBounds.Width * letterHeight / StyleHeight;
    }

    private string Spell(string text) =>
        IsMixedCase ? CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text.ToLowerInvariant()) : text;

    private void Draw(SKCanvas canvas, SKPath shape, float scale)
    {
        if (Finish is null)
        {
            Solid.Draw(canvas, shape, Style.Scale(scale));
        }
        else
        {
            Finish(canvas, shape);
        }
    }
}
