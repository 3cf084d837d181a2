/*
 * Goes through the claim bonus, the daily wheel, the inbox, the shop's gift and a purchase in one
 * session, each with a press whose answer comes late. The order matters, because each step starts
 * on the screen that the one before has left. After each such press, the script waits for the next
 * thing to appear before it goes on.
 */
namespace Rovav.Play.Tests;

public sealed class LateAnswerTests() : PlayTest("--gift")
{
    [Fact]
    public void The_lobby_and_the_shop_go_on_when_the_server_answers_after_two_minutes()
    {
        Run("wait claim 30", "run 1", "click claim", "wait fab_claim_bonus 15", "run 1");
        PressInSilence("fab_claim_bonus/group/collect");
        Run("wait dailybonus/wheel/wheel_bg/spin_btn 15", "run 3", "coins");
        PressInSilence("wheel_bg/spin_btn");
        Run("wait dailybonus_result 20", "run 2", "click dailybonus_result/board/collect", "run 5", "coins");

        // The settings are opened and left again before the script waits for the inbox.
        PressInSilence("Btn_inbox", "click Btn_setting_open", "run 1", "click dark", "run 1");
        Run("wait inbox_bg/bg/Btn_close 10", "run 1");
        PressInSilence("collect_all");
        Run("wait fab_claim_bonus 10", "run 1", "click fab_claim_bonus/group/collect", "run 3", "coins",
            "click inbox_bg/bg/Btn_close", "run 1");

        Run("click shop_btn", "run 2");
        PressInSilence("gift_group/gift_btn");
        Run("wait gift_group/wait 10", "run 3", "coins", "click rows/product/Purchase", "run 1");
        PressInSilence("buy");
        Run("wait fab_purchase_successful_popup 10", "run 1", "click fab_purchase_successful_popup/group/collect",
            "run 5", "coins");
    }
}
