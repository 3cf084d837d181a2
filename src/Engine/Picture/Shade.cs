namespace Rovav.Engine;

/// <summary>
/// Darkens what lies behind a popup. It is drawn softly: the darkness comes and goes within some 0.3 seconds, also when the
/// popup opens or vanishes at once, or clears the shade's colour.
/// </summary>
public sealed class Shade : Image
{
    /// <summary>What its colour and the opacities around it ask for.</summary>
    internal float WantedDarkness { get; set; }

    /// <summary>It darkens most of the screen.</summary>
    internal bool IsWide { get; set; }

    /// <summary>What it is drawn with.</summary>
    internal float Darkness { get; set; }

    internal override float GetOpacity(float outer) => Darkness;
}
