namespace Rovav.Content.Sound;

/// <param name="Bar">Where it begins: 2.5 is the middle of the third bar.</param>
/// <param name="Length">In bars.</param>
internal readonly record struct WrittenNote(double Bar, double Length, int Key, float Strength);
