/*
 * Supplies the strips of symbol ids that the columns show while they turn. Strips picks a set
 * whenever it is read: the normal one outside free spins, otherwise one by the number of columns
 * and by whether the MorePigs booster is on. The boosted sets are made once from the plain ones by
 * WithPigs, which puts PigId at the listed places and leaves each strip's length as it was.
 * Arrange then turns the pigs of free spins into golden ones, so the strips themselves hold only
 * the ordinary pig.
 */
namespace VELKRovav.rorevudodid;

/// <summary>The symbols that pass by in each game. Outside super games the sixth strip is the jackpot reel's.</summary>
public class RorevUdodidSpinResultBuilder : StripResultBuilder
{
    /// <summary>
    /// One string for each column from left to right, with the ids parted by spaces. Where a strip
    /// is joined from two pieces, the first must end in a space: without it the 2 and the 5 at the
    /// first join here would read as 25.
    /// </summary>
    private static readonly int[][] reel_normal = Read(
        "0 8 6 7 7 0 2 7 6 6 8 8 8 6 5 6 6 0 8 6 7 0 0 5 5 5 2 2 8 7 7 8 7 8 5 5 6 5 7 7 8 8 8 6 6 7 6 6 6 2 2 2 "
        + "5 5 5 7 7 7 5 4 4 4 5 5 8 3 3 3",
        "1 1 1 5 7 6 6 2 0 5 7 7 1 8 7 5 6 1 1 5 0 7 8 8 6 6 2 5 8 8 8 2 3 4 4 7 7 3 3 7 2 7 7 5 5 0 2 2 1 7 7 7 "
        + "0 7 7 7 6 8 8 2 5 5 6 6 6 6 8 8",
        "2 0 5 5 1 1 2 8 1 1 0 2 8 8 8 0 5 5 5 8 7 7 7 1 1 1 7 7 7 7 5 7 5 5 5 6 6 6 7 2 8 8 8 0 5 5 6 6 8 0 8 8 "
        + "2 2 6 6 5 5 5 4 4 4 7 6 6 3 3 3",
        "7 2 2 2 2 6 5 5 8 2 1 1 5 0 5 8 8 8 0 5 5 7 6 6 8 8 5 6 6 7 7 7 8 7 6 5 5 5 6 6 7 7 1 2 5 5 6 5 8 6 6 1 "
        + "1 1 5 5 2 5 5 4 4 4 8 8 5 3 3 3",
        "5 6 0 8 8 2 8 8 7 0 2 0 6 5 5 8 5 6 7 7 2 2 0 0 6 6 6 6 8 8 5 5 6 6 8 8 7 7 0 2 2 5 5 5 8 8 8 7 0 5 8 5 "
        + "5 5 0 5 5 7 7 4 4 4 6 7 7 3 3 3",
        "10 11 12 13");

    /// <summary>
    /// Serves free games of five columns. The sixth strip is needed in the ordinary free game,
    /// which keeps its jackpot reel.
    /// </summary>
    private static readonly int[][] reel_free_5_col = Read(
        "0 7 7 7 7 7 7 2 7 2 0 3 3 3 2 2 0 0 7 7 3 0 0 0 6 6 6 6 7 7 6 6 6 6 4 4 0 6 6 0 0 5 7 7 7 6 6 7 7 7 6 6 "
        + "0 6 0 0 6 6 7 6 6 6 6 6 0 3 7 6 7 7 7 7 5 5 5 5 5 7 7 5 5 7 7 5 5 6 7 7 0 5 5 7 6 6 5 6 7 2 7 7",
        "0 5 7 7 7 6 2 2 0 0 0 7 7 0 0 5 5 4 4 4 1 1 7 7 0 6 5 3 3 6 6 6 6 7 7 6 6 7 7 6 6 0 0 0 0 0 4 6 6 6 7 5 "
        + "6 5 5 5 1 1 1 5 5 5 5 5 5 6 6 6 6 6 1 1 1 4 7 7 3 0 5 7 7 5 0 5 2 1 1 5 5 5 6 6 6 0 6 6 7 7 5 5",
        "6 1 6 6 0 0 4 4 4 2 2 0 0 6 1 5 5 6 6 6 5 7 7 6 7 7 7 1 1 1 1 7 1 3 5 5 7 7 7 5 5 3 3 6 6 6 5 7 7 0 6 7 "
        + "7 7 7 4 4 7 6 7 6 7 7 1 7 7 7 6 6 6 1 1 7 7 7 7 7 6 6 0 0 0 5 5 7 7 5 5 6 7 7 7 7 3 3 4 4 5 5 5",
        "1 1 6 6 6 7 7 6 6 6 6 7 5 5 5 6 6 6 5 5 6 6 3 3 6 4 4 4 6 6 2 7 1 1 1 6 6 6 6 5 5 5 5 6 6 5 5 0 0 0 6 6 "
        + "1 1 1 7 2 5 5 6 7 7 5 5 5 5 5 2 2 6 6 5 5 5 6 6 6 2 2 6 5 7 5 5 5 6 6 7 5 7 7 7 6 6 7 7 1 1 1 5",
        "5 7 4 4 4 7 5 5 5 6 5 5 7 0 3 3 3 5 5 3 5 6 6 6 7 7 7 0 0 0 2 3 6 0 0 2 5 5 5 6 6 6 5 5 5 4 4 4 6 6 6 6 "
        + "6 7 7 7 6 6 6 5 5 0 7 7 7 7 7 7 5 5 5 5 0 0 5 5 5 6 6 7 7 6 5 7 7 6 6 5 2 5 5 7 7 7 3 3 5 5 6 6",
        "10 11 12 13");

    /// <summary>
    /// All six strips belong to main columns here, so there is none for a jackpot reel.
    /// </summary>
    private static readonly int[][] reel_free_6_col = Read(
        "6 6 7 6 6 6 7 6 6 6 7 5 5 2 2 6 6 6 0 7 7 0 0 5 5 5 7 7 7 7 7 7 2 6 6 6 4 6 6 5 5 7 4 7 7 4 4 7 7 0 5 7 "
        + "7 7 7 7 7 0 0 0 7 2 2 6 6 6 7 7 5 0 0 7 7 7 7 5 5 5 6 6 6 6 5 5 5 5 5 6 6 6 6 6 7 7 7 0 0 5 5 3 3 5 7 5 "
        + "6 6 7 7 6 6 6 4 7 7 7 0 0",
        "7 7 1 5 5 7 7 0 4 4 6 1 4 4 4 0 6 5 5 7 2 2 4 5 7 5 5 6 6 6 3 3 7 7 3 5 5 5 6 0 0 0 1 1 6 6 6 4 4 7 7 0 "
        + "0 0 5 7 7 7 0 0 5 1 1 1 1 6 6 2 2 1 1 1 0 6 7 7 5 5 7 7 7 1 1 5 5 5 7 7 5 5 5 7 6 4 0 0 5 3 3 3 2 2 1 1 "
        + "7 6 3 3 5 5 6 6 6 0 5 6 6",
        "6 6 6 6 6 6 3 3 5 6 5 5 5 0 0 0 6 6 2 7 7 7 7 0 0 0 7 7 7 7 6 6 6 4 4 7 7 7 6 6 1 2 2 0 0 6 6 6 3 3 3 7 "
        + "7 1 1 6 2 6 5 1 1 5 5 5 5 5 6 6 0 0 0 6 6 6 6 0 4 4 2 1 1 7 7 7 6 7 7 7 1 1 1 2 7 7 7 7 5 5 6 6 7 7 7 7 "
        + "6 6 7 7 2 2 2 1 1 6 7 7 7",
        "6 6 7 7 7 1 1 1 6 6 7 5 5 6 6 6 5 5 5 5 5 5 6 6 6 5 5 2 5 7 7 7 7 5 5 7 7 6 3 5 5 5 6 6 6 5 5 1 1 1 1 1 "
        + "1 5 5 5 7 7 6 6 6 7 2 2 0 0 5 5 6 6 7 7 7 6 6 5 5 5 5 6 6 1 3 6 6 2 2 2 1 1 6 6 6 5 6 6 6 6 0 0 5 5 5 5 "
        + "7 4 4 4 5 5 5 6 6 6 5 5 5",
        "5 5 6 6 2 1 0 6 0 7 7 7 7 7 5 6 5 5 5 7 7 7 7 2 0 0 0 6 6 7 5 6 6 6 6 6 5 5 7 2 2 7 7 4 1 7 3 2 5 5 0 0 "
        + "5 5 5 6 6 6 6 6 5 5 7 7 7 6 6 5 5 5 0 7 7 7 3 3 7 0 0 6 6 7 7 2 2 6 6 0 0 3 3 3 6 6 6 4 4 7 7 7 7 7 7 4 "
        + "3 3 4 4 5 5 6 5 5 5 5 5 7",
        "5 5 5 5 7 7 7 0 0 0 7 7 0 0 0 3 3 5 5 6 6 6 5 5 5 6 6 2 2 2 5 5 7 0 0 0 6 6 6 6 5 0 0 0 5 3 7 3 3 4 4 7 "
        + "7 7 2 2 6 6 7 7 7 6 2 5 5 5 5 7 7 7 7 6 6 6 6 5 7 5 5 7 7 7 6 6 6 6 6 7 6 6 6 3 7 7 5 5 7 4 4 6 6 5 7 5 "
        + "5 5 0 0 0 4 7 7 7 7 7 0 0");

    /// <summary>
    /// Must stand below reel_free_5_col, because static fields are filled in the order of the text
    /// and the source would still be null. The range [..5] leaves out the jackpot strip. Keys are
    /// columns and values are places, both counted from 0: the fifth strip starts 5 7 4, and with
    /// places 0 and 1 listed it becomes pig, pig, 4. Columns without a key stay as they are.
    /// </summary>
    private static readonly int[][] reel_free_5_col_add_scatter = WithPigs(reel_free_5_col[..5], new()
    {
        [4] = [0, 1, 5, 6, 9, 10, 38, 39, 40, 41, 52, 53, 58, 59, 63, 64, 68, 69, 70, 84, 85, 86, 87, 89, 90],
    });

    /// <summary>
    /// Must stand below reel_free_6_col for the same reason. Columns 1 and 2 have no key and keep
    /// their plain strips. A place past the end of a strip would have no effect, since only
    /// existing places are looked up.
    /// </summary>
    private static readonly int[][] reel_free_6_col_add_scatter = WithPigs(reel_free_6_col, new()
    {
        [0] = [0, 1, 8, 9, 17, 56, 112, 113],
        [3] = [0, 1, 22, 23, 36, 37, 100, 101],
        [4] = [7, 29, 30, 86, 93, 94, 114, 115],
        [5] = [17, 18, 20, 21, 25, 26, 66, 67, 68, 69, 78, 79, 89, 90],
    });

    /// <summary>
    /// Read anew each time, so the set follows the session into and out of free spins without a
    /// reset.
    /// </summary>
    protected override int[][] Strips => !ThemeSession.Instance.IsFreeSpin() ? reel_normal : GetFeatureReel();

    /// <summary>Free games show their own pig, also while it passes by.</summary>
    protected override void Arrange(List<Item> items)
    {
        foreach (var item in items)
        {
            // Tests the id of the item and not the strip it came from, so pigs of the plain and
            // the boosted sets are both replaced.
            if (item.symbol.ItemID == RorevUdodidSpinResult.PigId && ThemeSession.Instance.IsFreeSpin())
            {
                // Only the item's symbol is exchanged; the list keeps its length and order.
                item.symbol = RovavResourcesLoader.GetSymbol(RorevUdodidSpinResult.GoldenPigId);
            }
        }
    }

    private static int[][] GetFeatureReel()
    {
        // Without a helper the comparison is null == true, which is false, so the plain strips are
        // used.
        bool hasMorePigs = RorevUdodidHelper.Instance?.IsBoostedBy(MapPoints.MorePigs) == true;
        // Needs a loaded theme config. Any number of columns other than six gets the strips for
        // five.
        return ThemeConfigPool.GetCurrentConfig()!.Columns == 6
            ? (hasMorePigs ? reel_free_6_col_add_scatter : reel_free_6_col)
            : (hasMorePigs ? reel_free_5_col_add_scatter : reel_free_5_col);
    }

    /// <param name="places">For some columns, where a pig takes another symbol's place.</param>
    private static int[][] WithPigs(int[][] strips, Dictionary<int, int[]> places) =>
    [
        .. strips.Select((strip, column) => strip.Select((id, place) =>
            places.GetValueOrDefault(column, []).Contains(place) ? RorevUdodidSpinResult.PigId : id).ToArray()),
    ];
}
