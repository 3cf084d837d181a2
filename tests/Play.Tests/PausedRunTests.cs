/*
 * Lets a feature interrupt a run of auto spins, keeps the player too poor to go on after it, and
 * checks that no auto spins are left over. A single paid spin must still start afterwards.
 */
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class PausedRunTests : PlayTest
{
    /// <summary>With a count left over, the next feature would start paid spins that nobody has asked for.</summary>
    [Theory]
    [InlineData("VovaFravo", "freespin")]
    [InlineData("RudovAdira", "respin")]
    [InlineData("ZozaviDeva", "respin")]
    [InlineData("Zevi", "freespin")]
    public void Auto_spins_end_when_the_coins_are_short_after_the_feature_that_paused_them(
        string machine, string outcome)
    {
        Run("set coins 90000000", "enter " + machine, "set outcome " + outcome, "hold Button_Spin 2", "run .5",
            "click Btn_25", "run 1", "set outcome none", "gone Button_AutoStop 40");
        // What the feature pays would let the run go on, so the coins are put back to 500 at every
        // FramePassed. The handler has to go before the coins are set high again.
        Session.FramePassed += KeepPoor;
        Run("rest", "run 3");
        Session.FramePassed -= KeepPoor;

        Assert.Equal(0, OpenMachine.BottomBar!.autoTimes);
        Run("set coins 90000000", "gone Button_AutoStop 0", "set outcome none", "click Button_Spin", "run .5");
        Assert.NotEqual(SpinState.STATUS_IDLE, OpenMachine.Reels!.Status);

        static void KeepPoor() => UserData.user.SetCoins(500);
    }
}
