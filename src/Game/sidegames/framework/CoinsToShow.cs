using Rovav.Engine;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace VELKPS;

/// <summary>
/// Coins that are the player's already, but not yet in the top bar. If their screen goes first, they land at once.
/// </summary>
public sealed class CoinsToShow : Component
{
    private long _coins;

    /// <param name="screen">The one that will let them fly. It may be gone when a reply is late.</param>
    public static void Keep(Component? screen, long coins)
    {
        if (screen == null)
        {
            UserCoinsLabel.Instance?.AddCoins(CountMissing(coins));
        }
        else
        {
            screen!.GameObject.GetOrAdd<CoinsToShow>()._coins += coins;
        }
    }

    public static void Fly(Component screen, GameObject from)
    {
        if (Take(screen) is > 0 and var coins)
        {
            ProductCoins.FlyCoins(from.WorldPosition, 20, 1, coins, userCoinsMoveToTop: true);
        }
    }

    /// <summary>For a screen that lets them fly in a way of its own.</summary>
    public static long Take(Component screen)
    {
        var kept = screen.GameObject.GetOrAdd<CoinsToShow>();
        long coins = CountMissing(kept._coins);
        kept._coins = 0;
        return coins;
    }

    /// <summary>
    /// None when the top bar lacks nothing: one that was made since then, on the way to another scene, shows them already.
    /// </summary>
    private static long CountMissing(long coins) =>
        UserCoinsLabel.Instance is { } label && label.UserCoins + label.HeldBack >= UserData.user.Coins ? 0 : coins;

    protected override void OnDestroy()
    {
        if (_coins > 0)
        {
            UserCoinsLabel.Instance?.AddCoins(CountMissing(_coins));
        }
    }
}
