namespace BestQuillo.numbers;

public sealed class BetController(IBetConfig? config = null)
{
    private IBetConfig config = config ?? new BetConfig();

    public long[]? GetBetList(int level) => config.GetBetList(level);

    public bool IsUnlockBet(int userLevel) => config.IsUnlockBet(userLevel);

    public IEnumerable<long> GetBetsUpTo(int level) => config.GetBetsUpTo(level);

    // The game doesn't use what follows; the names are given.

    public void SetBetConfig(IBetConfig config) => this.config = config;
}
