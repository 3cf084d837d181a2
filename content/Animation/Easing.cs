namespace Rovav.Content.Animation;

/// <summary>How a value travels to the next key.</summary>
public enum Easing
{
    /// <summary>Starts and stops gently; the default.</summary>
    Smooth,

    /// <summary>At an even speed.</summary>
    Linear,

    /// <summary>Speeds up, like something that falls.</summary>
    In,

    /// <summary>Slows down, like something that was thrown.</summary>
    Out,

    /// <summary>Overshoots the key and comes back.</summary>
    Back,

    /// <summary>Stays, then jumps.</summary>
    Hold,
}
