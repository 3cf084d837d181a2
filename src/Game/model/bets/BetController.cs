namespace BestQuillo.numbers;

public sealed class BetController(IBetConfig? config = null)
{
    private IBetConfig config = config ?? new BetConfig();

    public void SetBetConfig(IBetConfig config) => this.config = config;

    public long[]? GetBetList(int level) => config.GetBetList(level);

    public bool IsUnlockBet(int userLevel) => config.IsUnlockBet(userLevel);
}
