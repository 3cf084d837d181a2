namespace Rovav.Engine;

/// <summary>
/// Darkens what lies behind a popup. It is drawn softly: the darkness comes and goes within some 0.3 seconds, also when the
/// popup opens or vanishes at once, or clears the shade's colour.
/// </summary>
public sealed class Shade : Image
{
    /// <summary>A colour with less opacity can't be drawn any darker.</summary>
    internal const float FaintestColor = .01f;

    /// <summary>Its colour, or the last one that could be seen while the darkness of that still fades.</summary>
    internal Color Tint { get; private set; }

    private protected override Color DrawnColor => Tint;

    /// <summary>Called in each frame that it may be seen in.</summary>
    internal void RefreshTint()
    {
        if (Color.A >= FaintestColor)
        {
            Tint = Color;
        }
    }
}
