namespace Rovav.Content.Animation;

/// <summary>What a track changes. The names, in lower case, are those of the text format.</summary>
public enum TrackProperty
{
    /// <summary>Offset from the part's place: x,y in canvas units, y down.</summary>
    Move,

    /// <summary>Size; one number for both directions or two for width and height.</summary>
    Scale,

    /// <summary>Degrees, clockwise.</summary>
    Rotate,

    /// <summary>Opacity, 0 to 1.</summary>
    Alpha,

    /// <summary>A colour, as #rrggbb, with which the sprite is multiplied.</summary>
    Tint,
}
