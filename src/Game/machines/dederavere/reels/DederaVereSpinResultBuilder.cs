/*
 * Supplies the symbols that run past during a spin, as item numbers in one strip for each of the
 * five columns. The reels take theirs from GetFeatureReel, which chooses by the state of the game,
 * while the respin cells draw single items through RandomItem. These strips don't decide a result.
 */
namespace VELKRovav.dederavere;

/// <summary>The strips that pass by while the reels and the cells turn.</summary>
public class DederaVereSpinResultBuilder : StripResultBuilder
{
    /// <summary>
    /// Each piece of a strip has to end with a blank when another follows: without it, the 10 that
    /// ends the first piece and the 5 after it would be read as 105.
    /// </summary>
    private static readonly int[][] reel_normal = Read(
        "5 5 3 6 4 4 8 9 7 10 1 8 9 5 5 14 11 1 7 11 9 4 4 4 11 8 3 6 6 11 4 4 5 11 0 3 3 8 3 3 10 10 10 9 7 8 10 " +
        "5 5 11 10 0 7 9 3 3 7 5 5 8 7 4 4 7 11 9 8 14 8 1 4 4 10 7 0 3 3 5 5 9",
        "4 0 7 10 4 2 2 11 8 9 6 6 0 2 2 5 5 4 6 6 10 10 1 6 6 2 2 11 11 10 9 6 6 9 4 4 7 2 2 6 6 5 5 2 2 8 7 1 " +
        "10 11 5 5 7 2 2 9 3 3 9 3 0 4 4 8 2 2 8 6 6 2 2 7 7 2 10 7 6 6 2 2",
        "3 2 6 6 3 1 9 6 6 2 2 2 4 4 5 5 5 4 4 2 2 3 3 9 4 4 7 8 0 3 3 8 5 5 1 2 2 4 4 2 2 11 2 2 3 3 3 5 5 6 6 2 " +
        "2 2 5 5 0 10 7 6 6 5 5 3 3 2 2 5 5 7 0 6 6 2 2 6 6 11 4 4",
        "8 8 3 3 1 5 5 3 3 4 2 2 6 6 9 6 6 3 3 7 8 2 2 6 6 10 4 6 6 10 4 4 5 5 2 2 2 3 7 7 3 3 2 2 5 5 9 3 3 2 2 " +
        "4 4 0 5 5 2 2 4 4 3 3 1 0 4 4 5 5 2 2 6 6 5 5 2 2 0 9 2 2",
        "4 8 7 7 6 6 13 10 10 3 13 6 6 5 5 3 3 4 4 3 3 1 5 5 10 6 6 13 4 4 3 3 3 4 4 0 13 11 13 4 4 0 8 6 6 9 3 3 " +
        "4 4 4 5 5 13 10 1 11 9 5 5 8 8 9 0 5 5 7 8 6 6 7 3 3 7 8 9 9 10 7 9");

    /// <summary>
    /// This has to stay above reel_super_free. Static fields are set in the order of the text, and
    /// spreading an array that is still null would throw.
    /// </summary>
    private static readonly int[][] reel_free = Read(
        "3 14 3 4 4 5 5 1 3 3 6 6 9 3 3 4 4 1 4 4 14 6 6 7 0 8 6 6 14 3 3 11 7 3 6 6 11 9 5 5 11 5 5 6 6 4 4 0 3 " +
        "3 9 1 9 4 4 9 5 5 6 6 5 5 8 6 6 14 8 5 5 3 3 10 10 3 3 10 4 4 10 7",
        "11 3 4 4 8 2 3 3 4 6 4 4 10 3 3 6 6 2 2 7 3 3 0 5 5 8 7 3 3 9 3 3 6 6 6 2 2 5 5 6 6 11 4 4 5 5 9 6 6 2 2 " +
        "7 10 1 0 7 4 4 10 6 6 2 2 4 4 1 2 2 4 4 11 2 2 5 5 3 3 2 2 9",
        "6 3 3 2 6 6 9 3 2 6 8 2 2 5 5 10 4 4 5 4 4 9 2 2 11 4 4 7 6 6 10 2 1 10 1 9 3 3 5 5 7 10 5 5 4 4 3 3 5 5 " +
        "8 4 4 2 2 7 11 6 6 5 5 3 3 6 6 0 2 2 5 5 6 6 11 7 6 6 9 8 3 3",
        "8 5 11 2 3 3 5 5 2 10 8 10 5 5 3 3 3 9 7 2 2 5 5 6 6 11 3 3 1 2 2 6 6 8 3 3 4 4 2 9 7 4 4 6 4 4 2 2 6 6 " +
        "5 5 2 2 0 5 2 2 7 6 6 5 5 4 4 3 3 10 4 4 2 2 6 6 9 10 11 1 3 3",
        "6 13 3 3 7 5 5 10 3 6 5 5 3 3 13 3 3 9 13 1 5 5 11 4 4 1 6 6 9 6 4 4 6 6 7 6 6 3 3 0 13 4 4 11 9 4 4 10 " +
        "5 5 0 13 7 5 5 10 9 5 5 3 10 4 4 6 6 13 13 6 6 5 5 13 8 8 10 13 5 5 4 4");

    /// <summary>
    /// The same strips in an array of their own, so that a super game starts them from their beginning.
    /// </summary>
    private static readonly int[][] reel_super_free = [.. reel_free];

    /// <summary>
    /// Nine entries a strip: a single 2, then the column's four other numbers twice over. The three
    /// middle columns share the same numbers.
    /// </summary>
    private static readonly int[][] rl_respin = Read(
        "2 15 16 17 18 15 16 17 18",
        "2 19 20 21 22 19 20 21 22",
        "2 19 20 21 22 19 20 21 22",
        "2 19 20 21 22 19 20 21 22",
        "2 23 24 25 26 23 24 25 26");

    /// <summary>
    /// The cells have a walker of their own, apart from the strips that the reels use.
    /// </summary>
    private readonly StripWalker _cells = new();

    protected override int[][] Strips => GetFeatureReel();

    /// <summary>
    /// The free spin test comes first, so a super game counts only while free spins run. Without a
    /// helper the ordinary free strips are used.
    /// </summary>
    public int[][] GetFeatureReel() => !ThemeSession.Instance.IsFreeSpin() ? reel_normal
        : DederaVereHelper.Instance?.IsSuperFree() == true ? reel_super_free : reel_free;

    public override Item RandomItem(int col) => _cells.Next(rl_respin, col, 1)[0];
}
