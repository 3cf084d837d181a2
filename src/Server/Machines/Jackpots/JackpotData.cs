using System.Globalization;
using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>The four meters, mini to grand, as multiples of the bet.</summary>
public sealed record JackpotData
{
    public static readonly string[] Tiers = ["mini", "minor", "major", "grand"];

    public int[] Min { get; init; } = [5, 10, 100, 1000];

    public int[] Max { get; init; } = [9, 15, 140, 1150];

    /// <summary>The lowest bet at which each tier can be won.</summary>
    public long[] OpenFrom { get; init; } = [0, 0, 100_000, 200_000];

    public static int TierOf(string name) => Array.IndexOf(Tiers, name) is var tier and >= 0
        ? tier
        : throw new ArgumentException($"There is no jackpot named {name}.");

    /// <summary>What each tier pays: what the player saw on the meter, within the machine's limits; 0 when closed.</summary>
    public long[] Read(JsonObject? shown, long bet)
    {
        var meters = new long[Tiers.Length];
        for (var tier = 0; tier < meters.Length; tier++)
        {
            if (bet >= OpenFrom[tier])
            {
                long.TryParse(shown?[Tiers[tier]]?.ToString(), CultureInfo.InvariantCulture, out var coins);
                meters[tier] = Math.Clamp(coins, Min[tier] * bet, Max[tier] * bet);
            }
        }

        return meters;
    }

    /// <summary>The meters as a client would send them, at a point between their lowest and highest values.</summary>
    public JsonObject At(double point, long bet)
    {
        var meters = new JsonObject();
        for (var tier = 0; tier < Tiers.Length; tier++)
        {
            meters[Tiers[tier]] = (long)(bet * (Min[tier] + (point * (Max[tier] - Min[tier]))));
        }

        return meters;
    }
}
