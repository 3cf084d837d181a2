namespace Rovav.Engine;

public enum MaterialEffect
{
    Plain,
    Grey,

    /// <summary>A light that sweeps over the picture: "_Speed", "_Width", "_Pause" in seconds.</summary>
    Flash,

    /// <summary>Brightens what lies below.</summary>
    Additive,

    /// <summary>Multiplies with <see cref="Material.Tint"/>.</summary>
    Tint,

    /// <summary>A hole of "_Radius" units around ("_X", "_Y") from the middle.</summary>
    CircleHole,
}
