namespace Rovav.Content.Kit;

/// <summary>Colour arithmetic.</summary>
public static class Colors
{
    /// <summary>The colour a given share of the way (0 to 1) from the first colour to the second.</summary>
    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        MixChannel(from.Red, to.Red, share),
        MixChannel(from.Green, to.Green, share),
        MixChannel(from.Blue, to.Blue, share),
        MixChannel(from.Alpha, to.Alpha, share));

    /// <summary>The same colour with its opacity multiplied by a factor from 0 to 1.</summary>
    public static SKColor Fade(this SKColor color, float factor) => color.WithAlpha((byte)(color.Alpha * factor));

    private static byte MixChannel(byte from, byte to, float share) => (byte)(from + (to - from) * share + .5f);
}
