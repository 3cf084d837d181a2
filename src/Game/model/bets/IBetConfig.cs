namespace BestQuillo.numbers;

public interface IBetConfig
{
    /// <summary>Null beyond the table.</summary>
    long[]? GetBetList(int level);

    /// <summary>Whether a new list opens at exactly this level.</summary>
    bool IsUnlockBet(int level);

    /// <summary>All that the levels up to this one have brought. Some of it may have been taken away again.</summary>
    IEnumerable<long> GetBetsUpTo(int level);
}
