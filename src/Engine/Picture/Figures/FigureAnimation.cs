namespace Rovav.Engine;

/// <summary>Shows and moves parts of a figure; parts without a motion aren't shown by it.</summary>
/// <param name="Motions">In drawing order: later ones on top.</param>
public sealed record FigureAnimation(string Name, float Seconds, IReadOnlyList<FigureMotion> Motions);
