namespace Rovav.Engine;

/// <summary>One animation on one track of a <see cref="Figure"/>.</summary>
public sealed class FigureTrack
{
    internal FigureTrack(FigureAnimation? source, string name, bool loops) =>
        (Source, Animation, Loops) = (source, name, loops);

    /// <summary>Raised when the animation ends, or at the end of each loop.</summary>
    public event Action? Completed;

    public string Animation { get; }

    public float Duration => Source?.Seconds ?? 0;

    public bool Loops { get; set; }

    /// <summary>Seconds into the animation; a loop begins anew at 0.</summary>
    public float Time { get; set; }

    public bool IsComplete => !Loops && Time >= Duration;

    /// <summary>Null where the figure has no animation of that name.</summary>
    internal FigureAnimation? Source { get; }

    /// <summary>
    /// When the next animation of the track takes over, in seconds since this one began; null without one.
    /// </summary>
    internal double? NextAt { get; set; }

    /// <summary>Seconds since it began, all loops together, which may be days.</summary>
    internal double Age { get; set; }

    internal float Share => Duration <= 0 ? 1 : Math.Clamp(Time / Duration, 0, 1);

    internal void Advance(float seconds)
    {
        Age += seconds;
        bool wasComplete = IsComplete;
        Time += seconds;
        if (Time < Duration || wasComplete)
        {
            return;
        }
        if (Loops)
        {
            Time = Duration <= 0 ? 0 : Time % Duration;
        }
        else
        {
            Time = Duration;
        }
        Guard.Tell(Completed);
    }
}
