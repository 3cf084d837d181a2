namespace Rovav.Content.Packages.Machines.Bowl;

/// <summary>The heaps of gold in a bowl, one for each of its states, each large enough to hide those before.</summary>
internal static class Heaps
{
    /// <summary>
    /// Tracks for a clip in which the bowl has come to a state; 0 is empty. The heaps of later states lie flat in it,
    /// from where they rise when their turn comes.
    /// </summary>
    /// <param name="count">How many the clip tells about.</param>
    public static string UpTo(int state, int count) => string.Concat(Enumerable.Range(1, count).Select(heap =>
        $"heap{heap}.alpha 0:1\n{(heap > state ? $"heap{heap}.scale 0:1,0\n" : "")}"));
}
