namespace Rovav.Content.Animation;

/// <summary>One movement of a sprite, such as its win or its idle loop.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops, IReadOnlyList<Track> Tracks)
{
    /// <summary>Seconds since the start as a share of the length, 0 to 1.</summary>
    public float ShareAt(float seconds) => Loops ? seconds / Seconds % 1 : Math.Clamp(seconds / Seconds, 0, 1);
}
