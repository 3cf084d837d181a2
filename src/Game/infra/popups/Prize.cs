using VELKModel;
using VELKRovav;

namespace VELKFunction.FlyCoins;

/// <summary>
/// Coins that are the player's from the start, and that the top bar leaves out until their screen lets them fly. When the
/// screen goes first, or never comes, the top bar has them in the next frame.
/// </summary>
public sealed class Prize
{
    private Prize(long coins, EngineObject? screen) => (Coins, Screen) = (coins, screen);

    /// <summary>What the top bar leaves out at the moment.</summary>
    public static long Waiting => UserData.user.Prizes.Sum(prize => prize.Coins);

    public long Coins { get; }

    /// <summary>Who shows the coins. They may be handed on, as from a wheel to the popup that follows it.</summary>
    public EngineObject? Screen { get; set; }

    public static Prize Give(long coins, EngineObject? screen = null)
    {
        var prize = new Prize(coins, screen);
        if (coins > 0)
        {
            UserData.user.Prizes.Add(prize);
            UserData.user.AddCoins(coins);
        }
        return prize;
    }

    /// <summary>Takes coins that the top bar has shown already back out of it, until their screen lets them fly.</summary>
    public static Prize HoldBack(long coins, EngineObject screen)
    {
        var prize = new Prize(coins, screen);
        UserData.user.Prizes.Add(prize);
        UserCoinsLabel.Instance?.AddCoins(-coins);
        return prize;
    }

    /// <summary>What a screen holds.</summary>
    public static long Of(EngineObject screen) =>
        UserData.user.Prizes.Where(prize => prize.Screen == screen).Sum(prize => prize.Coins);

    /// <summary>Shows what a screen holds on its way to the top bar.</summary>
    /// <param name="seconds">From the first coin to the last.</param>
    /// <param name="isOverPopups">Lift the top bar's counter over popups meanwhile.</param>
    public static void Fly(EngineObject screen, GameObject from, float seconds = 1, bool isOverPopups = true)
    {
        if (Take(screen) is > 0 and var coins)
        {
            ProductCoins.FlyCoins(from.WorldPosition, 20, seconds, coins, isOverPopups);
        }
    }

    /// <summary>Brings them to the top bar at once, when a screen that goes on won't show them.</summary>
    public static void Land(EngineObject screen) => UserCoinsLabel.Instance?.AddCoins(Take(screen));

    /// <summary>
    /// What a screen holds, or what nobody does any more. The caller must bring it to the top bar.
    /// </summary>
    public static long Take(EngineObject? screen)
    {
        long coins = 0;
        var prizes = UserData.user.Prizes;
        for (int index = prizes.Count - 1; index >= 0; index--)
        {
            if (prizes[index].Screen == screen)
            {
                coins += prizes[index].Coins;
                prizes.RemoveAt(index);
            }
        }
        return coins;
    }
}
