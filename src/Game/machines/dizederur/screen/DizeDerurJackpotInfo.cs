using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>Only the two large jackpots grow.</summary>
public class DizeDerurJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    JackpotTier.Fixed(JackpotType.MINI, 10),
    JackpotTier.Fixed(JackpotType.MINOR, 40),
    new JackpotTier(JackpotType.MAJOR, 200, 100, 145),
    new JackpotTier(JackpotType.GRAND, 33, 1000, 1480))
{
    private const long LeastSuperBet = 1_200_000;

    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();

    /// <summary>A super jackpot, which has no meter, asks for a high bet.</summary>
    public override bool IsOpen(JackpotType jType, long totalBet) =>
        jType != JackpotType.SUPER || totalBet >= LeastSuperBet;
}
