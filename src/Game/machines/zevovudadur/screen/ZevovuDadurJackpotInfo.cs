using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>Five jackpots, of which the three largest need higher bets.</summary>
public sealed class ZevovuDadurJackpotInfo : JackpotMeters
{
    private const int Wobble = 9;

    /// <summary>While a bingo is unfinished, the meters of its bet start where they stood when it began.</summary>
    public ZevovuDadurJackpotInfo(JsonNode? jackpotData)
        : base(
            jackpotData,
            new JackpotTier(JackpotType.MINI, 833, 5, 11.75f) { Wobble = Wobble },
            new JackpotTier(JackpotType.MINOR, 384, 10, 55) { Wobble = Wobble },
            new JackpotTier(JackpotType.MAJOR, 285, 50, 225) { Wobble = Wobble, OpensAt = 500_000 },
            new JackpotTier(JackpotType.MEGA, 625, 100, 1000) { Wobble = Wobble, OpensAt = 2_000_000 },
            new JackpotTier(JackpotType.GRAND, 1000, 1000, 5120) { Wobble = Wobble, OpensAt = 6_000_000 })
    {
        var record = BingoRecoverData.Load();
        foreach (var (tier, increase) in BingoRecoverData.Tiers.Zip(record.Increases)
            .Where(tier => record.TotalBet > 0 && tier.Second > 0))
        {
            GetMeter(tier, record.TotalBet).IncreaseValue = increase;
        }
    }

    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();

    public JackpotMeter GetMeter(JackpotType type, long totalBet) =>
        GetMeters(totalBet)[Tiers.Index().First(tier => tier.Item.Type == type).Index];
}
