namespace Rovav.Engine;

/// <summary>
/// How a number of a figure's animation gets to its next value. The numbers are part of the file format.
/// </summary>
public enum FigureEasing
{
    /// <summary>Starts and stops gently.</summary>
    Smooth = 0,

    /// <summary>At an even speed.</summary>
    Linear = 1,

    /// <summary>Speeds up, like something that falls.</summary>
    In = 2,

    /// <summary>Slows down, like something that was thrown.</summary>
    Out = 3,

    /// <summary>Overshoots and comes back.</summary>
    Back = 4,

    /// <summary>Stays, then jumps.</summary>
    Hold = 5,
}
