using Rovav.Engine;
using VELKFunction.FlyCoins;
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
            UserCoinsLabel.Instance?.AddCoins(coins);
        }
        else
        {
            screen!.GameObject.GetOrAdd<CoinsToShow>()._coins += coins;
        }
    }

    public static void Fly(Component screen, GameObject from)
    {
        var kept = screen.GameObject.GetOrAdd<CoinsToShow>();
        if (kept._coins > 0)
        {
            ProductCoins.FlyCoins(from.WorldPosition, 20, 1, kept._coins, userCoinsMoveToTop: true);
            kept._coins = 0;
        }
    }

    protected override void OnDestroy()
    {
        if (_coins > 0)
        {
            UserCoinsLabel.Instance?.AddCoins(_coins);
        }
    }
}
