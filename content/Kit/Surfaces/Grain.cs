using System.Numerics;

namespace Rovav.Content.Kit;

/// <summary>The pattern in a material's surface.</summary>
/// <param name="ValueAt">From -1 (dark, low) to 1, by canvas units along and across the piece.</param>
/// <param name="Contrast">How far it moves the colour, as a share of the material's ramp.</param>
/// <param name="Depth">How far it raises the surface, in canvas units.</param>
public sealed record Grain(
    Func<Vector<float>, Vector<float>, Vector<float>> ValueAt, float Contrast, float Depth)
{
    public static readonly Grain Stone = new((x, y) => Noise.Fractal(x * .035f, y * .05f, 5), .1f, 1.7f);

    public static readonly Grain Plaster = new((x, y) => Noise.Fractal(x * .03f, y * .03f, 5), .05f, .7f);

    public static readonly Grain Wood = new(
        (x, y) => .55f * Sin(y * .5f + 11 * Noise.Fractal(x * .005f, y * .035f, 2))
            + .7f * Noise.Fractal(x * .015f, y * .5f),
        .085f,
        .2f);

    public static readonly Grain Bark = new((x, y) => Groove(Noise.ToBorder(x * .014f, y * .08f), .4f), .1f, 1.2f);

    /// <summary>As in marble and jade.</summary>
    public static readonly Grain Veined = new(
        (x, y) => Groove(Vector.Abs(Noise.Fractal((x + y) * .007f, (y - x * .4f) * .016f, 5)), .09f) * .6f
            + .6f * Noise.Fractal(x * .02f, y * .02f),
        .1f,
        0);

    /// <summary>As in ice, lava and dry clay.</summary>
    public static readonly Grain Cracked = new(
        (x, y) => Groove(Noise.ToBorder(x * .026f, y * .03f), .09f) + .6f * Noise.Fractal(x * .06f, y * .06f, 4),
        .1f,
        .8f);

    /// <summary>As in leather.</summary>
    public static readonly Grain Pebbled = new((x, y) => Groove(Noise.ToBorder(x * .2f, y * .2f), .5f), .03f, .25f);

    public static readonly Grain Cloth = new(
        (x, y) => Noise.Fractal(x * .08f, y * .7f, 1) + Noise.Fractal(x * .7f, y * .08f, 1), .04f, .1f);

    public static readonly Grain Brushed = new((x, y) => Noise.Fractal(x * .01f, y * .7f), .05f, 0);

    private static Vector<float> Groove(Vector<float> distance, float width) =>
        Vector.Min(Vector<float>.One, distance / width) * 1.4f - new Vector<float>(1.2f);

    /// <summary>One by one, since <see cref="Vector.Sin(Vector{float})"/> rounds differently on some processors.</summary>
    private static Vector<float> Sin(Vector<float> angles)
    {
        Span<float> values = stackalloc float[Vector<float>.Count];
        angles.CopyTo(values);
        foreach (ref float value in values)
        {
            value = MathF.Sin(value);
        }
        return new Vector<float>(values);
    }
}
