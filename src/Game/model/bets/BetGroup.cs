namespace BestQuillo.numbers;

/// <summary>What can be bet from a level on.</summary>
public sealed class BetGroup(int level, params double[] thousands)
{
    public int level { get; } = level;

    /// <summary>Total bets in coins, ascending.</summary>
    public long[] bets { get; } = [.. thousands.Select(bet => (long)(bet * 1000))];
}
