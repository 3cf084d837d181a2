using System.Globalization;

namespace VELKRovav;

/// <summary>What a bonus symbol of a hold-and-spin machine is worth.</summary>
public static class BonusFeatureValues
{
    /// <summary>Coins; everything else is a jackpot.</summary>
    private const string CoinsType = "TB";

    /// <summary>None for a symbol with coins on it.</summary>
    public static JackpotType? GetJackpot(this BonusFeature feature) =>
        feature.type != CoinsType && Enum.TryParse(feature.reward, ignoreCase: true, out JackpotType jackpot) ? jackpot : null;

    /// <summary>0 when the reward isn't a number: the series must end all the same.</summary>
    public static long GetCoins(this BonusFeature feature) =>
        long.TryParse(feature.reward, CultureInfo.InvariantCulture, out long coins) ? coins : 0;
}
