namespace BestQuillo.numbers;

public interface IBetConfig
{
    /// <summary>Null beyond the table.</summary>
    long[]? GetBetList(int level);

    /// <summary>Whether a new list opens at exactly this level.</summary>
    bool IsUnlockBet(int level);
}
