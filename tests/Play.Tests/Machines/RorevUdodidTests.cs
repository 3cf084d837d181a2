/*
 * Compares the machine's spin record and stored settings with what the local server grants, while
 * stored points are made up, a wheel is refused, or replies are dropped or overlap. The
 * constructor goes only as far as the lobby, so a test can write settings before it enters the
 * machine. Record looks the client's state up afresh at each use.
 */
using VELKModel;
using VELKRovav;
using VELKRovav.rorevudodid;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Play.Tests;

/// <summary>Piggy Rush when its stored map is wrong or an action fails, which its tours never meet.</summary>
public sealed class RorevUdodidTests : PlayTest
{
    private const string PointKey = "RorevUdodid_COLLECT_FERATURE_COUNT_KEY";
    private const string WaitingKey = "RorevUdodid_SATISFY_TRIGGER_CONDITION_KEY";

    public RorevUdodidTests()
    {
        Run("set level 31", "set coins 90000000", "wait lobby");
    }

    private static RorevUdodidSpinRecord Record => RorevUdodidHelper.Instance!.rorevUdodidSpinRecord;

    /// <summary>Without the line that the message layer writes for each refusal.</summary>
    private IEnumerable<string> Faults => Complaints.Where(line => !line.Contains("Recv<TCP>", StringComparison.Ordinal));

    [Theory]
    [InlineData(7, 1)]
    [InlineData(18, 1)]
    [InlineData(18, 0)]
    [InlineData(99, 1)]
    [InlineData(-4, 1)]
    public void A_stored_point_that_the_server_knows_nothing_of_gives_way_to_the_servers(int point, int isWaiting)
    {
        Run($"set setting {PointKey} {point}", $"set setting {WaitingKey} {isWaiting}",
            "set setting RorevUdodid_CASE_1_KEY 1");

        Run("enter RorevUdodid", "rest 10", "click i_btn", "run 1");

        // The point, the waiting flag and a won condition were all written above; each must have
        // given way to the server's empty state.
        Assert.Equal((0, false), (Record.feature_Hit_Count, Record.satisfy_trigger_condition));
        Assert.Empty(Record.WonConditions);

        Run("set outcome none", "click Button_Spin", "rest 20", "coins");
        Assert.Equal(0, Record.feature_Hit_Count);
        Assert.Empty(Faults);
    }

    [Fact]
    public void A_wheel_that_is_refused_closes_by_itself_and_is_not_asked_for_again()
    {
        Run("enter RorevUdodid", "set outcome none", "click Button_Spin", "run .5");
        // Called for its effect on the record: it fills the client's progress to the maximum after
        // a spin that won nothing, so the wheel it leads to is refused.
        Record.GetCurrentProgress(Record.max_bonus_count);

        Run("wait wheel_bonus_start_panel 10", "gone wheel_bonus_start_panel 3", "rest 5", "coins");

        Assert.Equal(0, Settings.GetInt(WaitingKey));
        Assert.Contains("Resquest Wheel Error", Assert.Single(Faults));
    }

    [Fact]
    public void The_wheel_stores_its_booster_with_the_reply_before_anything_is_pressed()
    {
        Run("enter RorevUdodid", "bet 500000", "set outcome booster", "click Button_Spin", "wait scatter_fly 10",
            "run 1");
        // Point 1 is reached and its wheel is waiting, with no booster yet (-1). Once the reply is
        // in, the flag drops to 0 and the booster's key holds 1, although nothing has been
        // pressed.
        Assert.Equal((1, 1, -1), Stored());

        Run("wait wheel_bonus_start_panel 10", "run .5");

        Assert.Equal((1, 0, 1), Stored());
        Assert.Equal(Session.LocalServer.GetCoins(), UserData.user.Coins);

        static (int, int, int) Stored() =>
            (Settings.GetInt(PointKey), Settings.GetInt(WaitingKey), Settings.GetInt("RorevUdodid_CASE_1_KEY"));
    }

    [Theory]
    [InlineData("wheel")]
    [InlineData("superfree")]
    public void An_action_whose_answer_is_late_is_played_when_it_comes(string outcome)
    {
        Run("enter RorevUdodid", "bet 500000", "set outcome " + outcome, "click Button_Spin", "wait scatter_fly 10");
        // The spin's own reply has arrived by now, as the flying scatters show, so it is the
        // action after it that loses its answer.
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("run 130");
        Assert.False(OpenMachine.IsAtRest);
        Session.LocalServer.LoseReplies(0);

        Run("click button_5", "run 6");
        Run(outcome == "wheel" ? "click start" : "wait super_freespin_start 0", "rest", "coins");
        Assert.Equal(0, Settings.GetInt(WaitingKey));
    }

    [Fact]
    public void Pigs_that_still_fly_when_the_next_reply_comes_count_once()
    {
        Run("enter RorevUdodid", "bet 500000");
        int before = Record.bonus_count;
        Run("set outcome collect", "click Button_Spin", "wait scatter_fly 10");
        // Taken from the reply itself, so it doesn't depend on how far the record has counted.
        // From 4 with 3 pigs the total must be 7, not 10.
        int pigs = ((RorevUdodidSpinResult)ThemeSession.Instance.SpinResult!).bonus_count;

        Run("run .4", "set outcome none", "click Button_Spin", "wait scatter_fly 0", "run 1");

        // The second spin must still be running, or the count would be read after the overlap that
        // is tested.
        Assert.NotEqual(SpinState.STATUS_IDLE, OpenMachine.Reels!.Status);
        Assert.Equal(before + pigs, Record.bonus_count);
    }
}
