/*
 * Shows the prize in bingo_wins_coins, lets coins fly after the panel's showing time and hides
 * itself after ShownSeconds. OnHidden then opens the level panel before it calls the manager's
 * FinshAnimation, in place of the base's particles.
 */
using System.Numerics;
using VELKFunction.FlyCoins;

namespace VELKPS.bingogame;

/// <summary>Shows a level's prize, and leads on to the level panel.</summary>
public sealed class WinPanel : PopUpPanel
{
    /// <summary>
    /// The smallest number of sixteen digits; from here on the text is drawn smaller.
    /// </summary>
    private const long SixteenDigits = 1_000_000_000_000_000;

    protected override void OnEnable()
    {
        base.OnEnable();
        Announce("win");
        bj.SetAmount("moneytext", Data.bingo_wins_coins);
        bj.Part("moneytext").Scale = new Vector2(Data.bingo_wins_coins < SixteenDigits ? 1.5f : 1.2f);
        CallLater(FlyCoins, DimmedPanel.Seconds);
        CallLater(Hide, ShownSeconds);
    }

    protected override void OnUpdate() => TurnRays();

    protected override void OnHidden()
    {
        Board.ShowbingoVelkPanel();
        Manager.FinshAnimation();
    }

    private void FlyCoins() => Prize.Fly(Board, bj.Part("moneytext"));
}
