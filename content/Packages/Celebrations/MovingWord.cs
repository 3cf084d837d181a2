using System.Globalization;
using System.Text;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>A word whose letters are pictures of their own: they jump in one after another and go on playing.</summary>
/// <param name="Lettering">What the letters are made of.</param>
/// <param name="Height">Of a letter, in canvas units.</param>
internal sealed record MovingWord(string Text, Lettering Lettering, float Height)
{
    /// <summary>
    /// The room around a letter, as a share of its height: for its rim, its outline and the shadow, which reaches three
    /// times as far as the outline is wide.
    /// </summary>
    private float Margin => (Lettering.Style.RimWidth + 4 * Lettering.Style.OutlineWidth) / 100;

    private float Gap => Lettering.Spacing * Height;

    /// <summary>Each sign that has a picture.</summary>
    public IEnumerable<char> Letters => Text.Where(letter => letter != ' ').Distinct();

    public float Width => Text.Sum(WidthOf) + Gap * (Text.Length - 1);

    /// <summary>The letter's picture.</summary>
    public SKSize SizeOf(char letter) =>
        new(MathF.Ceiling(WidthOf(letter) + 2 * Margin * Height), MathF.Ceiling(Height * (1 + 2 * Margin)));

    public void Draw(SKCanvas canvas, char letter)
    {
        var size = SizeOf(letter);
        using var sample = TextShape.Create(letter.ToString(), Lettering.Typeface, Height);
        var ink = sample.TightBounds;
        using var shape = Shapes.Transform(sample, SKMatrix.CreateTranslation(
            size.Width / 2 - ink.MidX, size.Height / 2 + Height / 2));
        Solid.Draw(canvas, shape, Lettering.Style.Scale(Height / 100));
    }

    private float WidthOf(char letter)
    {
        if (letter == ' ')
        {
            return .25f * Height;
        }
        using var shape = TextShape.Create(letter.ToString(), Lettering.Typeface, Height);
        return shape.TightBounds.Width;
    }

    /// <summary>Writes the letters' parts and movements for an animation.</summary>
    /// <param name="parts">Gets lines for each letter, named by its sign with a prefix of the word.</param>
    /// <param name="moves">Gets the movements.</param>
    /// <param name="name">Of the word, unique in the figure.</param>
    /// <param name="center">Of the word; y down.</param>
    /// <param name="arch">How far the middle is lifted.</param>
    /// <param name="seconds">Of the whole animation.</param>
    /// <param name="start">When the first letter comes.</param>
    public void Write(
        StringBuilder parts, StringBuilder moves, string name, SKPoint center, float arch, float seconds, float start)
    {
        const float step = .09f;
        const float wave = 2.4f;
        float x = center.X - Width / 2;
        for (int i = 0; i < Text.Length; i++)
        {
            float width = WidthOf(Text[i]);
            if (Text[i] == ' ')
            {
                x += width + Gap;
                continue;
            }
            float fromMiddle = (x + width / 2 - center.X) / (Width / 2);
            float lift = arch * (1 - fromMiddle * fromMiddle);
            float tilt = 2 * arch * fromMiddle / (Width / 2) * 40;
            string part = $"{name}{i}";
            string place = Invariant($"@{x + width / 2:0.#},{center.Y - lift:0.#}");
            parts.AppendLine($"part {part} {Text[i]} {place}");
            parts.AppendLine($"part {part}s {Text[i]} add {place}");

            float at = start + step * i;
            string grow = Keys(seconds, (0, "0"), (at, "0"), (at + .16f, "1.3,1.36~out"), (at + .28f, ".9,.86"),
                (at + .4f, "1.04"), (at + .5f, "1"));
            moves.AppendLine($"{part}.scale {grow}");
            moves.AppendLine($"{part}s.scale {grow}");
            moves.AppendLine(Invariant($"{part}.rotate 0:{tilt:0.##} 1:{tilt:0.##}"));
            moves.AppendLine(Invariant($"{part}s.rotate 0:{tilt:0.##} 1:{tilt:0.##}"));

            // A wave runs through the word again and again, with a flash on each letter.
            var hops = new List<(float, string)> { (0, "0,0") };
            var flashes = new List<(float, string)> { (0, "0"), (at, "0"), (at + .12f, ".7"), (at + .5f, "0") };
            for (float time = start + 1.6f + step * i; time + .5f < seconds; time += wave)
            {
                hops.AddRange(
                    [(time, "0,0"), (time + .14f, Invariant($"0,{-.17f * Height:0.#}~out")), (time + .32f, "0,0~in")]);
                flashes.AddRange([(time, "0"), (time + .14f, ".55"), (time + .42f, "0")]);
            }
            moves.AppendLine($"{part}.move {Keys(seconds, [.. hops])}");
            moves.AppendLine($"{part}s.move {Keys(seconds, [.. hops])}");
            moves.AppendLine($"{part}s.alpha {Keys(seconds, [.. flashes])}");
            x += width + Gap;
        }
    }

    /// <summary>Keys of a track from times in seconds.</summary>
    public static string Keys(float seconds, params ReadOnlySpan<(float Time, string Value)> keys)
    {
        var text = new StringBuilder();
        foreach (var (time, value) in keys)
        {
            text.Append(Invariant($"{time / seconds:0.#####}:")).Append(value).Append(' ');
        }
        return text.ToString();
    }

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
