namespace Rovav.Engine;

public enum MaterialEffect
{
    Plain,
    Grey,

    /// <summary>
    /// A light that sweeps over the picture: "_Speed" in sweeps per second, "_Width" as a share of the picture's,
    /// "_Pause" in seconds between sweeps, "_Strength" from 0 to 1.
    /// </summary>
    Flash,

    /// <summary>Brightens what lies below.</summary>
    Additive,

    /// <summary>Multiplies with <see cref="Material.Tint"/>.</summary>
    Tint,

    /// <summary>Shows what lies in a circle around the middle, from "_Radius" 0, nothing, to 1, all.</summary>
    CircleHole,
}
