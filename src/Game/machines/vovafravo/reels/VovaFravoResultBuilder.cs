/*
 * Supplies the symbols for a column from fixed strips, one strip for each of five columns. Outside
 * the letter game the base class does the walking and Strips tells it which set applies at that
 * moment. While the letter game is playing, RandomColumn goes round the base and walks the letter
 * strips with a separate walker, which ResetJackpotIndex sends back to the start. The strips are
 * parsed once, when the class is initialised, so a malformed number would make the whole class
 * fail to load.
 */
using System.Globalization;

namespace VELKRovav.vovafravo;

/// <summary>
/// The symbols that pass by follow strips: one set for the base game, two for free games and one for the letter game.
/// </summary>
public class VovaFravoResultBuilder : StripResultBuilder
{
    /// <summary>With so many blue diamonds or more, the free game's strips are full of statesmen.</summary>
    private const int ManyBlues = 6;

    /// <summary>
    /// The outer index is the column. Runs are unrolled in order, so "12x5 4x4" becomes nine
    /// entries, and a number alone, such as the "4" after "5x5", stands for one symbol.
    /// </summary>
    private static readonly int[][] normalQuillosList = ReadRuns(
        "12x5 4x4 12x5 7x3 6x3 10x4 5x5 4 7x6 0x3 4x6 1x6 8x6 13x3 1x6 4x6 0 8x6 9x6 4x6 5x6 2 7x4 3x5 1x6 11x6 "
            + "4x6 10 5x6 4x6 10x6 5x6 7x6 8x4 4x6 13x3 4x6 2 4x6 1x6 6x6 4x6",
        "9x4 4x6 8x6 5x7 7 12x6 7x6 13x3 10x6 6x6 10x6 7x6 6x2 5x6 3x6 11x6 10x6 9x6 3x6 11x6 5x6 0 11x4 5x6 3x6 "
            + "7x4 5x6 13x3 3 5x4 6x6 1x6 7x6 10x3 4x6 9x2 12x6 0x3 3x6 4x2 12x6",
        "8x4 10x5 3x4 9x4 6x4 12x3 13 4x6 7x6 5x5 8x4 1x6 4x6 1x2 8x6 13x3 1x6 13x3 4x6 7 12 11x6 13x3 3x6 4x6 "
            + "13x3 4x6 10x6 13x3 1x6 13x3 11x2 10x6 3x3 4x6 3x6 13x3 7x6 8x6 1x6 3x6 13x3 5x6 4x4 13x3",
        "3x11 0x4 13x4 0 13 0x2 13x7 1x6 3x6 4x6 3x6 5x6 4x5 1x6 3x6 5x6 4x6 0x2 3x6 6x2 13x5 4x6 1x6 3x6 0x6 "
            + "12x6 3x6 6x6 4x6 8x5 4x6 10x5 4x6 3x2 13x6 1x6 0x6 1x6",
        "13x8 2 1x21 0x6 1x6 0x6 1x9 13x3 1x12 0x6 1x6 0x6 2 1x12 0x6 1x12 2 0x6 1x6 13x6 1x6 13x6 1x6 0x6 13x6 "
            + "1x6 0x6 1x6 0x6 1x6");

    private static readonly int[][] freeQuillosList_h1_low = ReadRuns(
        "7x6 3x6 9x6 7x6 6x6 3x6 1x6 2 9x6 5x6 8x6 5x6 10x6 6x6 8x6 12x6 1x6 4x6 2 3x6 6x6 5x6 12x6 3x6 7x6 13x3 "
            + "11x6 6x6 1x6 8x6 1x6 10x6 7x6 4x6 1x6 4x6 1x6 2 4x6 8x6 13x3 5x6",
        "6x6 8x6 10x6 1x6 4x6 9x6 1x6 6x6 12x6 4x6 3x6 1x6 9x6 4x6 3x6 8x6 13x3 1x6 5x6 3x6 5x6 7x6 13x3 3x6 4x6 "
            + "11x6 5x6 10x6 4x6 8x6 1x6 5x6 7x6 1x6 3x6 1x6 8x6 4x6 1x6",
        "4x6 6x6 1x6 0x3 1x6 3x6 6x6 8x6 10x6 13x3 9x6 4x6 9x6 12x6 5x6 4x6 9x6 13x3 7x6 5x6 3x6 7x6 3x6 13x3 1x6 "
            + "3x6 4x6 1x6 0x3 13x3 1x6 4x6 3x6 4x6 11x6 7x6 4x6 1x6 5x6 4x6 5x6",
        "13x6 0x6 1x6 11x6 12x6 4x6 6x6 5x6 3x6 8x6 1x6 13x6 6x6 4x6 5x6 1x6 13x6 1x6 6x6 1x6 7x6 3x6 0x3 5x6 "
            + "11x6 10x6 13x3 1x6 9x6 10x6 3x6 4x6 9x6 1x6 5x6 8x6 4x6 1x6 4x6",
        "13x5 2 1x18 13x6 0x6 13 0x6 1x6");

    /// <summary>
    /// Symbol 3 comes in runs of up to eighteen on the first two strips here, against six at most
    /// in the low set. The last strip has none of it in either set.
    /// </summary>
    private static readonly int[][] freeQuillosList_h1_high = ReadRuns(
        "5x9 1x3 6x9 8x3 10x9 2 3x18 1x9 7x3 11x9 13x3 9x9 1x9 5x9 7x9 4x9 7x9 6x9 1x9 3x12 4x3 5x9 1x9 2 4x9 6x9 "
            + "12x9 5x3 2 3x18 6x9 4x9 5x9 7x9 4x9 6x9 11x3 13x3 3x18 6x3 7x9 2 1x9 2 9x3 3x18 12x3 3x18 4x9 7x9 2 "
            + "3x18 "
            + "10x3 5x9 8x9",
        "3x18 12x9 3x18 5x9 1x9 3x18 12x9 1x9 7x9 1x9 3x18 6x9 13x3 1x9 3x18 4x9 5x9 4x9 7x9 3x18 8x9 9x9 11x9 "
            + "4x9 3x18 7x9 4x9 5x9 7x9 4x9 3x18 4x9 1x6 10x9 5x9 6x9 10x9 13x3 5x9 3x18 6x9 9x9 4x9 1x9 6x9 11x9 4x9 "
            + "1x9 5x9 8x9 3x18 5x9 3x18 5x9 3x18",
        "4x9 3x9 4x9 11x6 10x6 7x9 5x9 3x9 12x6 7x9 3x6 6x9 4x9 6x3 8x6 3x9 1x9 9x6 0x3 5x6 4x9 0x3 5x9 4x3 1x9 "
            + "3x9 4x9",
        "13x9 0x9 13x9 4x9 5x9 1x9 9x9 4x6 1x9 8x9 13x3 3x9 5x6 1x6 11x9 4x9 1x9 10x3 6x9 9x3 6x9 10x9 3x9 7x6 "
            + "3x6 12x6 1x9 8x3 11x3 5x9",
        "13x11 2 1x12 0x9 13 1x4 0x3");

    /// <summary>
    /// Written symbol by symbol, without runs. Symbols 18 to 22 belong to one column each: 18 is
    /// found only in the first strip, 19 only in the second, and so on to 22 in the fifth. Moving a
    /// strip to another column would therefore change which of them can pass there.
    /// </summary>
    private static readonly int[][] jackpotQuillosList = Read(
        "23 18 23 16 18 23 18 16 17 23 16 16 23 15 15 23 15 23 15 23 15 23 14 23 16 15 17 23 16 23 16 15 23 17 15 "
            + "23 18 23 17 23 16 23 18 23 18 16 23 14 23 17 23 14 14 23 14 16 23 16 17 23 18 23 16",
        "23 19 23 14 23 14 16 23 14 17 23 17 23 14 23 15 17 23 15 16 23 17 23 19 14 23 16 19 23 16 23 17 23 14 23 "
            + "14 16 23 17 16 23 16 17 23 16 14 23 14 17 23 15 23 14 17 23 19 23 16 17 15 23 19 23",
        "23 20 23 15 14 23 16 20 23 20 23 15 16 23 20 14 23 15 14 23 17 20 23 15 23 14 23 17 16 23 15 17 23 14 23 "
            + "15 17 23 23 17 15 23 15 23 16 16 23 16 15 23 14 20 23 20 17 23 15 14 23 17 15 23 14",
        "23 21 23 17 14 23 17 23 16 16 23 16 16 23 23 15 23 21 21 23 17 23 21 14 23 16 15 23 14 15 23 15 23 16 23 "
            + "14 14 23 17 23 21 23 14 14 23 23 15 23 17 15 23 15 23 14 23 21 14 23 21 23 16 23 16",
        "23 22 23 14 22 23 16 23 22 23 15 16 23 14 16 23 23 17 14 23 17 17 23 17 16 23 17 16 23 15 23 17 23 14 23 "
            + "22 15 23 17 15 23 15 15 23 16 23 22 16 23 17 23 16 16 23 22 14 16 23 16 23 16 15 23");

    /// <summary>The letter game has places of its own, so the other strips go on afterwards where they were.</summary>
    private readonly StripWalker jackpot_index = new();

    /// <summary>
    /// Evaluated at each read, so the set follows the state of the session. Five blue diamonds give
    /// the low strips and six the high ones. Without a helper the comparison with null is false,
    /// which also gives the low strips.
    /// </summary>
    protected override int[][] Strips => !ThemeSession.Instance.IsFreeSpin() ? normalQuillosList
        : VovaFravoHelper.Instance?.silver_scatter_count >= ManyBlues ? freeQuillosList_h1_high
        : freeQuillosList_h1_low;

    /// <summary>Any symbols of the letter game's strips, for the rows that don't count.</summary>
    public static List<Item> RandomItemList(int col, int rows) =>
        [.. Enumerable.Range(0, rows).Select(_ =>
            new Item(RovavResourcesLoader.GetSymbol(Chance.Pick(jackpotQuillosList[col]))))];

    /// <summary>
    /// Strips has no part in the letter game, so its set is chosen here. As the base call is
    /// skipped, the result must be put through Arrange here as well.
    /// </summary>
    public override List<Item> RandomColumn(int col, int rows)
    {
        if (VovaFravoJackpotGameController.Instance is not { IsPlaying: true })
        {
            return base.RandomColumn(col, rows);
        }
        var items = jackpot_index.Next(jackpotQuillosList, col, rows);
        Arrange(items);
        return items;
    }

    /// <summary>
    /// Touches only the letter game's walker; the places on the other strips stay as they are.
    /// </summary>
    public void ResetJackpotIndex() => jackpot_index.Restart();

    /// <summary>
    /// Turns the list round in place, so callers go on using the same list: 23, 18, 16 becomes 16,
    /// 18, 23.
    /// </summary>
    protected override void Arrange(List<Item> items) => items.Reverse();

    /// <param name="strips">Runs of equal symbols, such as "12x5" for five of symbol 12.</param>
    private static int[][] ReadRuns(params string[] strips) =>
    [
        .. strips.Select(strip => strip.Split(' ')
            .Select(run => Array.ConvertAll(run.Split('x'), number => int.Parse(number, CultureInfo.InvariantCulture)))
            .SelectMany(run => Enumerable.Repeat(run[0], run is [_, var count] ? count : 1))
            .ToArray()),
    ];
}
