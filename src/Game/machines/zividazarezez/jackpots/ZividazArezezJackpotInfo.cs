using System.Text.Json.Nodes;
using static VELKRovav.zividazarezez.ZividazArezezJackpotType;

namespace VELKRovav.zividazarezez;

/// <summary>What the five jackpots stand at, for each bet.</summary>
public sealed class ZividazArezezJackpotInfo() : SpinJackpots<ZividazArezezJackpotType>("zividazarezez", Tiers)
{
    /// <summary>How many chillies win the lowest jackpot.</summary>
    public const int LeastCount = 5;

    public static IReadOnlyList<SpinJackpotTier<ZividazArezezJackpotType>> Tiers { get; } =
    [
        new(super_fire_5, 10, 80),
        new(super_fire_6, 20, 60) { OpensAt = 20_000, LockedMultiple = 25 },
        new(super_fire_7, 50, 30) { OpensAt = 50_000, LockedMultiple = 50 },
        new(super_fire_8, 100, 200) { OpensAt = 100_000, LockedMultiple = 100 },
        new(super_fire_9, 5000, 400) { OpensAt = 500_000, LockedMultiple = 5000 },
    ];

    public static ZividazArezezJackpotInfo Current => (ZividazArezezJackpotInfo)ThemeSession.Instance.GetJackpotInfo()!;

    protected override bool IsBaseOnly => ZividazArezezHelper.IsInSuperGame;

    /// <summary>The jackpot that so many chillies win.</summary>
    public static ZividazArezezJackpotType TypeOf(int count) =>
        Tiers.ElementAtOrDefault(count - LeastCount)?.Type ?? none;

    /// <summary>What three to nine chillies pay.</summary>
    public override JsonNode GetInfo(long totalBets) => new JsonObject
    {
        ["jackpot"] = new JsonArray(
            [totalBets, totalBets * 5, .. Tiers.Select(tier => (JsonNode)GetRequestValue(tier.Type, totalBets))]),
    };
}
