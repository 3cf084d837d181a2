using System.Globalization;

namespace VELKRovav.rozovavarezedivo;

/// <summary>The amount of a mini game's jackpot.</summary>
public class RozovavarEzedivosStar : Component
{
    public void RefreshStarCoins(long jackpot_coins) =>
        Get<Text>()!.Value = jackpot_coins.ToString("N0", CultureInfo.InvariantCulture);
}
