namespace Rovav.Engine;

public enum ImageKind
{
    Simple,

    /// <summary>Corners keep their size; see <see cref="Sprite.Border"/>.</summary>
    Sliced,
    Tiled,
    Filled,
}

public enum FillDirection
{
    Horizontal,
    Vertical,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}
