namespace Rovav.Content.Animation;

/// <summary>One movement of a sprite, such as its win or its idle loop.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops, IReadOnlyList<Track> Tracks);
