namespace Rovav.Engine;

/// <summary>The one source of chance, so that a seed repeats a whole play. It is for the main thread only.</summary>
public static class Chance
{
    /// <summary>For code that takes a generator, or shuffles. Don't keep it: a seed replaces it.</summary>
    public static Random Source { get; private set; } = new();

    public static void Seed(int seed) => Source = new Random(seed);

    /// <summary>From 0 to just below 1.</summary>
    public static float NextSingle() => Source.NextSingle();

    /// <summary>From 0 to one less than the count.</summary>
    public static int Next(int count) => Source.Next(count);

    /// <summary>The upper bound is never drawn.</summary>
    public static int Next(int from, int below) => Source.Next(from, below);

    public static float Between(float low, float high) => low + (high - low) * NextSingle();

    public static T Pick<T>(IReadOnlyList<T> choices) => choices[Next(choices.Count)];
}
