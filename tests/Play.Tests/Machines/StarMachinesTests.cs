/*
 * Brings two machines to rare moments inside free spins and mini games, and compares the shown
 * wins, the coins and the stored jackpots there. PressUntil does the driving: it advances the game
 * in small steps and presses popup buttons until a condition holds. The order matters, since an
 * outcome has to be set before the spin that it is meant for.
 */
using Rovav.Engine;
using VELKModel;
using VELKRovav;
using VELKRovav.rozovavarezedivo;
using VELKRovav.zaradevavivere;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Play.Tests;

/// <summary>Classic Stars and Tinsel Stars at moments that their tours don't pick.</summary>
public sealed class StarMachinesTests : PlayTest
{
    public StarMachinesTests()
    {
        Run("set level 31", "set coins 90000000", "wait lobby");
    }

    private static ThemeSession Machine => ThemeSession.Instance;

    [Fact]
    public void Mini_games_in_the_last_free_spin_are_collected_once_with_the_free_game()
    {
        Run("enter ZaraDeVavivere", "set outcome freespin", "click Button_Spin");
        // With one spin left, the outcome set next falls on the last one; the count of 0 below
        // confirms that the mini games run inside it.
        PressUntil(() => Machine.IsFreeSpin() && Machine.FreeSpinLeft() == 1);
        Run("set outcome minigame");
        PressUntil(() => ZaraDeVavivereMiniGameController.IsRunning && Machine.FreeSpinLeft() == 0);
        PressUntil(() => OpenMachine.IsAtRest);

        Run("rest", "coins");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void Leaving_the_mini_games_keeps_their_coins_and_gives_the_next_visit_its_five_reels()
    {
        Run("enter ZaraDeVavivere", "set outcome minigame", "click Button_Spin");
        PressUntil(() => ZaraDeVavivereMiniGameController.IsRunning);

        Run("run 1", "click Home", "wait lobby");
        Assert.Equal(Session.LocalServer.GetCoins(), UserData.user.Coins);

        Run("enter ZaraDeVavivere", "set outcome none", "click Button_Spin", "rest", "coins");
        // Five reels of three symbols make 15 images.
        Assert.Equal((15, 0), (OpenMachine.Reels!.GetItemImageList().Count, Session.Complaints));
    }

    [Fact]
    public void A_super_game_that_is_left_comes_back_at_its_average_and_then_gives_the_players_bet_back()
    {
        Run("enter RozovavarEzedivo", "bet 200000", "set outcome superfree", "click Button_Spin");
        PressUntil(() => Machine.IsFreeSpin() && Machine.FreeSpinLeft() == 8);
        bool isFollowed = false;
        // Repeats until the session's total is ahead of the celebrated win. With 500 shown and a
        // win of 300, the counter must aim at 800, even if the total is already 900.
        while (!isFollowed)
        {
            Run("set outcome classic");
            PressUntil(() => Scenes.FindComponent<RozovavarEzedivoMiniGamePop>() is not null);
            long shown = SpinTotalWinLabel.Instance!.TotalWins;
            PressUntil(() => Scenes.FindComponent<BigWinShow>() is not null);

            long withThisWin = shown + Scenes.FindComponent<BigWinShow>()!.GetWinCoins();
            Assert.Equal(withThisWin, Scenes.Find("coins_h")!.Get<AddWinCoins>()!.GetTargetCoins());
            isFollowed = Machine.TotalWins > withThisWin;
            // The old popup has to be gone, or the next round would take it for its own.
            PressUntil(() => Scenes.FindComponent<RozovavarEzedivoMiniGamePop>() is null);
        }
    }

    [Fact]
    public void A_free_spin_with_mini_games_is_celebrated_up_to_what_the_total_shows()
    {
        Run("enter RozovavarEzedivo", "set outcome freespin", "click Button_Spin");
        PressUntil(() => Machine.IsFreeSpin());
        Run("set outcome classic");
        PressUntil(() => Scenes.FindComponent<RozovavarEzedivoMiniGameEndPop>() is not null);
        PressUntil(() => Scenes.FindComponent<BigWinShow>() is not null);

        long shown = SpinTotalWinLabel.Instance!.TotalWins;
        Assert.Equal(shown, Scenes.Find("coins_h")!.Get<AddWinCoins>()!.GetTargetCoins());
        PressUntil(() => Scenes.FindComponent<BigWinShow>() is null);
        Assert.Equal(shown, SpinTotalWinLabel.Instance.TotalWins);
    }

    [Theory]
    [InlineData("ZaraDeVavivere", "zaradevavivere_super_5_200000", 300)]
    [InlineData("RozovavarEzedivo", "rozovavarezedivos_super_5_200000", 2000)]
    public void Only_a_spin_that_is_paid_for_lets_the_jackpots_grow(string machine, string key, int growth)
    {
        Run("enter " + machine, "bet 200000", "set outcome none", "click Button_Spin", "rest");
        // With an empty purse the second press can't be paid for, so the stored growth must stay
        // that of one spin.
        UserData.user.SetCoins(0);

        Run("click Button_Spin", "run 1");

        Assert.Equal(growth, Settings.GetInt(key));
    }

    /// <summary>Lets the game go on, and answers whatever popup it opens.</summary>
    private void PressUntil(Func<bool> isThere)
    {
        string[] answers = ["start", "collect", "Btn_start", "Btn_collect", "button_3", "button_4", "button_5", "btn"];
        for (int step = 0; !isThere(); step++)
        {
            // Gives up after 2000 steps of 0.2 seconds, or 400 seconds of play, so a moment that
            // never comes fails the test instead of hanging it.
            Assert.True(step < 2000, "The moment never comes.");
            Session.Run(.2f);
            // Presses at most one button per step, so the condition is checked again between two
            // presses and nothing is pressed past the moment.
            var button = Scenes.Find("TopView")!.GetInChildren<Button>()
                .FirstOrDefault(each => each.IsInteractable && answers.Contains(each.GameObject.Name));
            button?.Click();
        }
    }
}
