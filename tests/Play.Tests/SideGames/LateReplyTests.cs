/*
 * Plays the timing bonus, a bingo ball and the card exchange in one session, and presses the
 * button that asks the server through PressInSilence in all three. After the silence the normal
 * steps must work again, from the reward window to the coins, so a side game that gave up waiting
 * would fail at its next wait.
 */
namespace Rovav.Play.Tests;

public sealed class LateReplyTests() : PlayTest("--side-games", "bingo,collection,timingbonus")
{
    [Fact]
    public void Side_games_go_on_when_the_server_answers_after_two_minutes()
    {
        Run("set level 30", "set silver 20", "set balls 20", "set draw hit", "set cards duplicates", "set exchange coins",
            "wait lobby", "run 22", "click Btn_collect", "wait timing_bonus_panel 1", "run 1.5");
        PressInSilence("silver_area/collect_btn");
        Run("wait timing_bonus_collect_panel 10", "run 7", "click bottom_group/collect_btn", "run 5", "coins",
            "click timing_bonus_panel/bg/close", "run 1");

        Run("click Btn_bingo", "wait binggopanel 5", "run 1");
        PressInSilence("Right/Spin");
        // Twenty balls were set, so 19 left shows that the late answer has used up a single one.
        Run("wait sign 10", "run 3", "expect BallLeft \"BALL LEFT: 19\"", "click binggopanel/CloseBt", "run 1");

        Run("click Btn_Card", "wait album_container 5", "click btn_exchange", "run 1", "click btn_select", "run 1.2");
        PressInSilence("bottom_bg/btn_spin");
        Run("wait wheel_go 10", "run 1", "click wheel_go/btn_spin", "wait wheel_popup 15", "run 1", "click btn_collect",
            "run 4", "coins");
    }
}
