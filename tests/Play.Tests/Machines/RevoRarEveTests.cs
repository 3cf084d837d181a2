/*
 * Plays the choice between ice and fire and the wheel that follows it, where the choice is
 * refused, its answer is lost, or the player leaves before choosing. The constructor enters the
 * machine at a fixed bet, so each test begins with its own outcome and spin.
 */
using Rovav.Engine;
using VELKModel;
using VELKRovav;
using VELKRovav.revorareve;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Play.Tests;

/// <summary>Flame &amp; Frost when its choice fails or is left open, and what its wheels show.</summary>
public sealed class RevoRarEveTests : PlayTest
{
    public RevoRarEveTests()
    {
        Run("set level 31", "set coins 90000000", "enter RevoRarEve", "bet 200000");
    }

    [Fact]
    public void A_refused_choice_is_offered_again()
    {
        Run("set outcome freespin", "click Button_Spin", "wait ice_btn", "run 2");
        var games = ThemeSession.Instance._FreeSpinInfo;
        var won = games.GetCurFreeSpin()!;
        // Gives the client's free spin an id one above the real one, so the choice sent next names
        // a game that the server did not award.
        games.ReplaceFreeSpin(won.Id, new FreeSpin(won.Id + 1, 0, 0, 1, won.totalBet, null, 0));

        Run("click ice_btn", "gone ice_btn 5", "wait fire_btn", "run 2", "click fire_btn", "wait fire_wheel 5", "rest", "coins");
    }

    [Fact]
    public void A_choice_whose_answer_is_lost_is_sent_again_and_paid_once()
    {
        Run("set outcome wheel", "click Button_Spin", "wait ice_btn", "run 2");
        // Replies are dropped until the count is set back to 0, so the wheel may appear only after
        // that.
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click ice_btn", "run 130", "gone ice_wheel 0");

        Session.LocalServer.LoseReplies(0);

        Run("wait ice_wheel 130", "rest", "coins");
    }

    [Fact]
    public void A_player_who_comes_back_to_the_choice_is_shown_all_that_he_is_paid()
    {
        // Spins until the trigger itself also pays, because with a win of 0 the comparison after
        // the return would hold even if the win had been forgotten.
        do
        {
            Run("rest", "set outcome freespin", "click Button_Spin", "wait ice_btn");
        }
        while (ThemeSession.Instance.TotalWins == 0);
        long won = ThemeSession.Instance.TotalWins;
        Scenes.FindComponent<TopBarUIController>()!.HomeOnClick();

        Run("wait lobby");
        var lobby = ThemeManager.GetInstance();
        lobby.EnterTheme(lobby.GetThemeByName("RevoRarEve")!, ThemeManager.EnterThemeType.LobbyButton);
        Run("wait ice_btn", "run 1");

        Assert.Equal((won, won), (ThemeSession.Instance.TotalWins, SpinTotalWinLabel.Instance!.TotalWins));
        var waiting = PlayBarUIController.Instance!.RetriggerText!;
        Assert.Equal("Retrigger + 1", waiting.Value);
        Run("rest", "coins");
        Assert.Equal("", waiting.Value);
    }

    [Fact]
    public void The_wheel_locks_what_the_bet_does_not_open_and_rests_on_its_result()
    {
        Run("set outcome wheel", "click Button_Spin", "wait ice_btn", "run 2", "click ice_btn", "wait ice_wheel",
            "run 2");
        var disc = Scenes.Find("wheel_rotation")!;
        int segment = RevoRarEveWheelController.Instance!.resultList.GetResult(0)!.value;

        // Undoes the padlocks' offset of 45 degrees and divides by the 22.5 degrees of a segment:
        // a rotation of 0 gives 2, and 112.5 gives 7.
        Assert.Equal([2, 7], disc.Children.Select(padlock => (padlock.Rotation + 45) / 22.5f));

        Run("click wheel_spin", "wait jackpot_win 15");
        // The disc turns against the segment numbers, and whole turns don't matter: segment 3
        // rests at -67.5 or 292.5 degrees, and both leave a remainder of 0.
        Assert.Equal(0, MathF.IEEERemainder(disc.Rotation + segment * 22.5f, 360));
        Assert.False(Scenes.Find("wheel_spin")!.Get<Button>()!.Responds);

        Run("run 1", "click collect_btn", "run 1.5");
        Assert.True(Scenes.Find("wheel_spin")!.Get<Button>()!.Responds);
    }

    [Fact]
    public void The_growth_is_stored_without_leaving_the_machine()
    {
        Run("set outcome none", "click Button_Spin", "rest");

        MachineSaver.SaveAll();

        Assert.Equal("400", Settings.GetString("RevoRarEve_Ice_7"));
    }
}
