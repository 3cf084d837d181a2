/*
 * Keeps colours as plain floats, so that multiplying and blending may leave the range 0 to 1 and
 * lose nothing on the way. ToSkia clamps and rounds to bytes, and ToString goes through it, so its
 * text shows what would be drawn and Parse can read it back.
 */
using System.Globalization;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Red, green, blue and opacity, 0 to 1. Kept as given, clamped when drawn.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White { get; } = new(1, 1, 1);

    public static Color Black { get; } = new(0, 0, 0);

    public static Color Clear { get; } = new(0, 0, 0, 0);

    public static Color Gray { get; } = new(.5f, .5f, .5f);

    /// <summary>From "#rrggbb" or "#rrggbbaa".</summary>
    public static Color Parse(string text)
    {
        // The first character is skipped unchecked; anything but hex digits after it throws.
        uint number = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (text.Length == 7)
        {
            // Six digits lack opacity: "#ff8000" becomes 0xff8000ff, so both forms have their
            // channels at the same shifts.
            number = (number << 8) | 0xff;
        }
        return new Color(Channel(24), Channel(16), Channel(8), Channel(0));

        float Channel(int shift) => ((number >> shift) & 0xff) / 255f;
    }

    public static Color Lerp(Color from, Color to, float share) => new(
        float.Lerp(from.R, to.R, share),
        float.Lerp(from.G, to.G, share),
        float.Lerp(from.B, to.B, share),
        float.Lerp(from.A, to.A, share));

    public static Color operator *(Color left, Color right) =>
        new(left.R * right.R, left.G * right.G, left.B * right.B, left.A * right.A);

    /// <summary>
    /// A is clamped before opacity multiplies it: an A of 2 at half opacity gives .5, not 1.
    /// </summary>
    public SKColor ToSkia(float opacity = 1) =>
        new(ToByte(R), ToByte(G), ToByte(B), ToByte(Math.Clamp(A, 0, 1) * opacity));

    public override string ToString()
    {
        var color = ToSkia();
        return $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}{color.Alpha:x2}";
    }

    /// <summary>
    /// The added half rounds to the nearest: .5 gives 128. Clamping first keeps the cast within a
    /// byte.
    /// </summary>
    private static byte ToByte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + .5f);
}
