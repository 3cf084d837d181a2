using System.Globalization;
using BestQuillo.numbers;
using Rovav.Engine;
using VELKFunction.FlyCoins;
using VELKMod;
using VELKModel;
using VELKRovav;

namespace VELKCollection;

/// <summary>
/// The collection's prizes. They are the player's when the reply comes, and reach the top bar from a popup.
/// </summary>
internal static class CollectionCoins
{
    public static long Of(float dollars) => Money.Round(dollars * InflationController.Instance.GetOneDollarCoins());

    public static string Digits(long coins) => coins.ToString("0,0", CultureInfo.InvariantCulture);

    public static string Price(long coins) => "$" + Digits(coins);

    public static string Brief(long coins) => Painter.FormatDigit((ulong)coins, false);

    public static void Credit(long coins)
    {
        if (coins > 0)
        {
            UserData.user.AddCoins(coins);
            UserCoinsLabel.Instance?.HoldBack(coins);
        }
    }

    public static void Fly(GameObject from, long coins) =>
        ProductCoins.FlyCoins(
            from.WorldPosition, 20, 1, UserCoinsLabel.Instance?.TakeHeldBack(coins) ?? 0, userCoinsMoveToTop: true);

    /// <summary>Puts coins into the top bar that no popup will show.</summary>
    public static void Land(long coins)
    {
        if (coins > 0 && UserCoinsLabel.Instance is { } label)
        {
            label.AddCoins(label.TakeHeldBack(coins));
        }
    }
}
