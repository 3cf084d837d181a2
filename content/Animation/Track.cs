namespace Rovav.Content.Animation;

/// <summary>The course of one property of one part.</summary>
public sealed record Track(string Part, TrackProperty Property, IReadOnlyList<Keyframe> Keys);
