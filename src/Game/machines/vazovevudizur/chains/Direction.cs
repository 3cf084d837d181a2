namespace VELKRovav.vazovevudizur;

/// <summary>The side of a cell along which a piece of chain runs, and the way that it runs: clockwise.</summary>
public enum Direction
{
    /// <summary>Along the upper edge.</summary>
    RIGHT = 0,
    DOWN = 1,
    LEFT = 2,
    UP = 3,
}
