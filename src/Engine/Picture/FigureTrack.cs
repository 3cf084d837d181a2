namespace Rovav.Engine;

/// <summary>One animation on one track of a <see cref="Figure"/>.</summary>
public sealed class FigureTrack
{
    /// <summary>Raised when the animation ends, or at the end of each loop.</summary>
    public event Action? Completed;

    public string Animation { get; internal set; } = "";

    public float Duration { get; internal set; }

    public bool Loops { get; set; }

    /// <summary>Seconds into the animation.</summary>
    public float Time { get; set; }

    public float TimeScale { get; set; } = 1;

    public bool IsComplete => !Loops && Time >= Duration;

    internal void Complete() => Completed?.Invoke();
}
