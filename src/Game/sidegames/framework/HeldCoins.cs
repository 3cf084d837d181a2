using Rovav.Engine;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace VELKPS;

/// <summary>
/// A prize that is the player's when its reply comes, and that the top bar leaves out until a popup shows it.
/// </summary>
internal static class HeldCoins
{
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
