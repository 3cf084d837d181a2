using System.Globalization;

namespace VELKRovav;

/// <summary>A win along one of the machine's lines.</summary>
/// <param name="lineNo">From 1.</param>
/// <param name="itemId">The symbol.</param>
/// <param name="length">Symbols from the left end, or from the right one.</param>
/// <param name="rewards">In line bets.</param>
/// <param name="multiplier">Part of the reward already; only shown.</param>
/// <param name="isReverse">From right to left.</param>
public sealed class HitLine(int lineNo, int itemId, int length, float rewards, int multiplier, bool isReverse = false)
    : IHitLine
{
    public int LineNo { get; } = lineNo;

    public int ItemId { get; } = itemId;

    public int Length { get; } = length;

    public float Rewards { get; } = rewards;

    public int Multiplier { get; } = multiplier;

    public bool IsReverse { get; } = isReverse;

    public int GetLineNo() => LineNo;

    public ICollection<Position> GetItems()
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var line = config.GetRovavLines().GetItemPostions(LineNo);
        return IsReverse
            ? [.. Enumerable.Range(0, Length).Select(index => line[config.Columns - 1 - index])]
            : line.GetRange(0, Length);
    }

    public long GetWinCoins() => (long)(Rewards * ThemeSession.Instance.GetBetMultiplier(-1));

    public int GetItemID() => ItemId;

    public int GetItemCount() => Length;

    public int GetPriority() =>
        RovavResourcesLoader.GetSymbol(ItemId).Priority * 100 + Length - (IsReverse ? 10 : 0);

    // The game doesn't use what follows; the names are given.

    public int GetLineLenth() => Length;

    public string GetDesc()
    {
        long coins = GetWinCoins();
        return Multiplier < 2
            ? string.Format(CultureInfo.InvariantCulture, "Line {0} wins {1:N0}", LineNo, coins)
            : string.Format(
                CultureInfo.InvariantCulture, "Line {0} wins {1:N0} x {2} = {3}", LineNo, coins / Multiplier,
                Multiplier, coins);
    }

    public int GetMultiplier() => Multiplier;
}
