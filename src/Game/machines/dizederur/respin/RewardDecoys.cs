namespace VELKRovav.dizederur;

/// <summary>
/// What runs by on a strip of prizes: fiftieths of the total bet, and jackpots. Larger bombs promise more.
/// </summary>
public static class RewardDecoys
{
    private const int LowCopies = 10;
    private const int MiddleCopies = 5;
    private const int TopCopies = 2;

    private static readonly Dictionary<int, (string Low, string Middle, string Top)> Tables = new()
    {
        [4] = ("300 400 500", "700 1000", "mini minor"),
        [6] = ("500 600 750", "1000 1500 2000 mini", "minor"),
        [8] = ("750 1000 1250", "1500 2500 4000 mini", "minor"),
        [9] = ("1500 1750 2000", "2500 4000 5000 mini", "minor"),
        [10] = ("2000 2500 3000", "3500 minor", "5000 7500 major mini"),
        [12] = ("2500 3500 4000", "5000 major", "7500 12500 minor"),
        [15] = ("5000 6250 7500 major", "10000 15000 20000 25000 grand", "37500"),
    };

    /// <param name="area">Cells of the bomb.</param>
    /// <returns>Each as often as it is likely.</returns>
    public static IReadOnlyList<string> Get(int area)
    {
        var (low, middle, top) = Tables.GetValueOrDefault(area, ("100 150 80", "160 200 mini", "minor"));
        return [.. Repeat(low, LowCopies), .. Repeat(middle, MiddleCopies), .. Repeat(top, TopCopies)];
    }

    private static IEnumerable<string> Repeat(string entries, int copies) =>
        Enumerable.Repeat(entries.Split(' '), copies).SelectMany(entry => entry);
}
