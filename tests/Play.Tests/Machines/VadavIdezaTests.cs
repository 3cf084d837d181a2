/*
 * Covers the choice of a free game when it is refused, unanswered or left open. The constructor
 * spins up to that choice, so each test begins with its buttons on the screen. The rows of the
 * current config show whether the chosen game has really opened.
 */
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>Brimming Gold when its choice of a free game fails or is left open.</summary>
public sealed class VadavIdezaTests : PlayTest
{
    public VadavIdezaTests()
    {
        Run("set level 31", "set coins 90000000", "enter VadavIdeza", "set outcome freespin", "click Button_Spin");
        Run("wait free_choose_btn_5", "run 2");
    }

    [Fact]
    public void A_refused_choice_is_offered_again()
    {
        var games = ThemeSession.Instance._FreeSpinInfo;
        var won = games.GetCurFreeSpin()!;
        // An id one too high makes the server refuse the first choice, after which a different
        // button must still work.
        games.ReplaceFreeSpin(won.Id, new FreeSpin(won.Id + 1, 0, 0, 1, won.totalBet, null, 0));

        Run("click free_choose_btn_5", "gone free_choose_btn_5 5", "wait free_choose_btn_3", "run 2");
        Run("click free_choose_btn_3", "run 7");
        Assert.Equal(6, ThemeConfigPool.GetCurrentConfig()!.Rows);
        Run("rest", "coins");
    }

    [Fact]
    public void A_choice_whose_answer_is_lost_is_sent_again_and_paid_once()
    {
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click free_choose_btn_3", "run 130");
        // Without an answer the free game must not start on the client's word alone.
        Assert.False(ThemeSession.Instance.IsFreeSpin());

        Session.LocalServer.LoseReplies(0);

        Run("gone free_choose_btn_3 130");
        Assert.Equal(6, ThemeConfigPool.GetCurrentConfig()!.Rows);
        Run("rest", "coins");
    }

    [Fact]
    public void A_choice_that_is_left_open_twice_leaves_nothing_over_the_reels_once_it_is_made()
    {
        // Two visits, since anything left behind could pile up with each; the retrigger text must
        // be back each time and be empty once the choice is made.
        for (int visit = 0; visit < 2; visit++)
        {
            Scenes.FindComponent<TopBarUIController>()!.HomeOnClick();
            Run("wait lobby");
            var lobby = ThemeManager.GetInstance();
            lobby.EnterTheme(lobby.GetThemeByName("VadavIdeza")!, ThemeManager.EnterThemeType.LobbyButton);
            Run("wait free_choose_btn_5", "run 2");
            Assert.Equal("Retrigger + 1", PlayBarUIController.Instance!.RetriggerText!.Value);
        }
        Run("click free_choose_btn_5", "run 7");
        Assert.Equal("", PlayBarUIController.Instance!.RetriggerText!.Value);
        Run("rest", "coins");
    }
}
