/*
 * Plays whole spins of a theme controller against server replies made in memory, and checks the
 * coins, the counters and the free-spin state they leave. The constructor opens the test machine,
 * gives the user 1,000,000 coins and a bet of 10,000, and builds a small scene. A test then starts
 * a spin, hands over a reply and steps frames until the reels are idle. The user and the session
 * are static, so the constructor sets what the sums below start from. The nested controller counts
 * requests and records results and collections for the tests to read.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>The older framework's way of a spin, with the server's replies made here.</summary>
public class SpinRoundTripTests : GameTest
{
    private readonly Controller _controller;
    private readonly UserCoinsLabel _label;

    public SpinRoundTripTests()
    {
        // Comes before the scene is built, because it installs the static loader and configuration
        // of the machine that the components belong to.
        TestMachine.Open();
        UserData.user.SetCoins(1_000_000);
        UserData.user.SpinOneMore(1);
        ThemeSession.Instance.TotalBetsList = [10_000];
        ThemeSession.Instance.TotalBets = 10_000;
        var background = new GameObject("BackGround");
        var view = new GameObject("View", background);
        view.Add<ClassicRotationController>().Initialize();
        _label = new GameObject("chips_text", background).Add<UserCoinsLabel>();
        _controller = background.Add<Controller>();
        Run();
    }

    private static long Coins => UserData.user.Coins;

    /// <summary>
    /// The reply comes ten frames after the start, while the reels turn. Its handler is looked up
    /// from the message itself, so the registration is tested too: a message without a handler
    /// would throw here.
    /// </summary>
    private void Spin(ReceiveMessage reply)
    {
        _controller.StartSpin();
        Run(10);
        MessageHandlers.GetMessageCallback(reply)!(reply);
        RunUntilIdle();
    }

    /// <summary>
    /// Reels that are idle already get no frame. The loop gives up quietly after 900 frames, so the
    /// assertion behind it is what turns a hanging spin into a failure.
    /// </summary>
    private void RunUntilIdle()
    {
        for (int frame = 0; frame < 900 && _controller.rotation!.Status != SpinState.STATUS_IDLE; frame++)
        {
            Run();
        }
        Assert.Equal(SpinState.STATUS_IDLE, _controller.rotation!.Status);
    }

    [Fact]
    public void A_spin_takes_the_bet_and_pays_the_win()
    {
        Spin(SpinReply.Message(SpinReply.Result(25_000, """{"spintimes":7,"win_ratio":2.5}""")));

        // 1,000,000 - 10,000 bet + 25,000 win.
        Assert.Equal(1_015_000, Coins);
        Assert.Equal(7, UserData.user.Spin_times);
        Assert.Equal(25_000, ThemeSession.Instance.TotalWins);
        Assert.Equal(25_000, _controller.Stopped!.TotalWins);
        Assert.Equal(WinType.SMALL_WIN_30, _controller.Stopped.WinType);
    }

    [Fact]
    public void No_number_of_a_spin_is_used_twice_by_one_account()
    {
        // A spin that was left before its reply came has put the numbers ahead of the server's count.
        ReadProfile(id: 1, spins: 6);
        UserData.user.SpinOneMore(7);
        Spin(SpinReply.Message(SpinReply.Result(0, """{"spintimes":7}""")));
        // The profile says 7 while the local count has reached 8, and a lower count for the same
        // user must not turn it back. Another user id takes its own count, even 0.
        ReadProfile(id: 1, spins: 7);
        Assert.Equal(8, UserData.user.Spin_times);

        ReadProfile(id: 2, spins: 0);
        Assert.Equal(0, UserData.user.Spin_times);

        // The present balance is put back in, so that the profile brings only an id and a spin
        // count.
        static void ReadProfile(int id, int spins) => UserData.user.UpdateData(JsonNode.Parse(
            $$"""{"personal_info":{"user_id":{{id}},"coins":{{Coins}},"spintimes":{{spins}} } }"""));
    }

    [Fact]
    public void Free_spins_are_paid_when_their_game_ends()
    {
        Spin(SpinReply.Message(SpinReply.Result(3_000, """{"free_spin_id":5,"free_spin_count":2}""")));
        // Only the bet has gone: the 3,000 won by the triggering spin is held back until the free
        // game is collected.
        Assert.Equal(990_000, Coins);
        Assert.Equal(2, ThemeSession.Instance.FreeSpinLeft());
        Assert.Same(_controller.Stopped, ThemeSession.Instance.HitFreeSpinResult);

        // The change to the free game is made by hand, as no free-game component is in this scene.
        ThemeSession.Instance.EndNormalSpin();
        ThemeSession.Instance._IsFreeSpin = true;
        Spin(SpinReply.Message(SpinReply.Result(4_000)));
        Assert.Empty(_controller.Collected);
        Spin(SpinReply.Message(SpinReply.Result(5_000)));

        // Only the last of the two free spins collects, and it passes on 4,000 + 5,000. Free spins
        // take no bet, so the balance is still 990,000.
        Assert.Equal([(5, "freespin", 9_000L)], _controller.Collected);
        Assert.Equal(990_000, Coins);
        _controller.OnCollectFreeCoins(
            new ReceiveMessage(0, "", "collect_spin_coins", SpinReply.Result(0, """{"coins":12000}""")));
        // What is paid is the amount in the server's answer, 12,000, which is the trigger's 3,000
        // and the 9,000 of the free spins.
        Assert.Equal(1_002_000, Coins);
    }

    /// <summary>As when a level's gift opens while the player closes the panel with more free spins.</summary>
    [Fact]
    public void A_free_spin_that_a_popup_refuses_starts_when_it_closes()
    {
        Spin(SpinReply.Message(SpinReply.Result(0, """{"free_spin_id":5,"free_spin_count":2}""")));
        var game = _controller.Add<FreeUILogicController>();
        RunSeconds(1.5f);
        _controller.OnSpinResponse(SpinReply.Message(SpinReply.Result()));
        RunUntilIdle();
        // The count is kept from here, so that the two checks below see only requests made after
        // the popup opened: none while it is up, exactly one once it closes.
        int requests = _controller.Requests;
        _controller.SetPopupState(true);
        game.SwitchFreeScene();
        RunSeconds(3);
        Assert.Equal(requests, _controller.Requests);
        _controller.SetPopupState(false);
        RunSeconds(1);
        Assert.Equal(requests + 1, _controller.Requests);
    }

    [Fact]
    public void A_reply_tells_the_players_level_once_and_a_stored_series_changes_nothing()
    {
        var series = SpinReply.Series(2_000, 0, 1, 0);
        series["exp_info"] = JsonNode.Parse("""{"level":30,"exp":5,"levelup_exp":90}""");
        series["spin_list"]![0]!["fravo_multiplier"] = JsonNode.Parse("""{"multiplier":3}""");
        series["spin_list"]![0]!["free_spin_count"] = 8;
        Spin(SpinReply.Message(series));
        Assert.Equal((30, 5L, 3f), (UserData.user.Level, UserData.user.Exp, UserData.user.Multiplier));

        // Moves the player past what the series says. Reading the same series again must then
        // bring back neither level 30 nor multiplier 3, and must not replace the trigger.
        UserData.user.UpdateUserLevel(JsonNode.Parse("""{"level":31}"""));
        UserData.user.UpdateMultiplier(1);
        var trigger = ThemeSession.Instance.HitFreeSpinResult;
        Assert.NotNull(trigger);
        Assert.Equal(2, new SpinResultList(series).resultList.Count);
        Assert.Equal((31, 1f), (UserData.user.Level, UserData.user.Multiplier));
        Assert.Same(trigger, ThemeSession.Instance.HitFreeSpinResult);
    }

    [Fact]
    public void A_series_is_served_from_one_reply()
    {
        Spin(SpinReply.Message(SpinReply.Series(2_000, 0, 2, 0)));
        Assert.True(ThemeSession.Instance.IsHitRespin());

        // Both re-spins come to rest with no further reply, the count of those left goes 1, 0, and
        // no request is added. The balance is 1,000,000 - 10,000 + 2,000 all the way.
        int requests = _controller.Requests;
        for (int left = 1; left >= 0; left--)
        {
            _controller.StartSpin();
            RunUntilIdle();
            Assert.Equal(left, ThemeSession.Instance.ReSpinLeft);
        }
        Assert.Equal(requests, _controller.Requests);
        Assert.Equal(992_000, Coins);
    }

    [Theory]
    [InlineData(100020)]
    [InlineData(5)]
    public void A_failed_spin_gives_the_bet_back_to_the_label(int code)
    {
        _controller.StartSpin();
        // The label shows the bet as taken, apart from the user's own balance, so the failure has
        // to put both right.
        _label.AddCoins(-10_000);
        Run(10);
        _controller.OnSpinResponse(SpinReply.Message(null, code));
        RunUntilIdle();

        Assert.Equal(1_000_000, Coins);
        Assert.Equal(1_000_000, _label.UserCoins);
        Assert.Null(_controller.Stopped);
        ForgetLines();
    }

    [Fact]
    public void A_reply_that_cannot_be_read_ends_the_spin()
    {
        _controller.StartSpin();
        Run(10);
        // Valid JSON with a win but nothing else of a result. The 5 must not be paid and the bet
        // must come back.
        _controller.OnSpinResponse(SpinReply.Message(new JsonObject { ["total_wins"] = 5 }));
        RunUntilIdle();
        Assert.Equal(1_000_000, Coins);
        ForgetLines();
    }

    [Fact]
    public void A_request_without_any_reply_ends_the_spin()
    {
        // Lets the base class really send, with nothing there to answer. The spin must still be
        // waiting after 119 seconds and be over by 124.
        _controller.IsOnline = true;
        _controller.StartSpin();
        RunSeconds(119);
        Assert.Equal(SpinState.STATUS_SPINING, _controller.rotation!.Status);
        RunSeconds(5);
        Assert.Equal(SpinState.STATUS_IDLE, _controller.rotation.Status);
        ForgetLines();
    }

    [Fact]
    public void A_late_reply_settles_nothing()
    {
        Spin(SpinReply.Message(SpinReply.Result()));
        // No spin is waiting any more, so the 50,000 is refused with one error and the balance
        // stays at 1,000,000 - 10,000.
        _controller.OnSpinResponse(SpinReply.Message(SpinReply.Result(50_000)));
        Assert.Equal(990_000, Coins);
        Assert.Single(Errors);
        ForgetLines();
    }

    /// <summary>
    /// Replaces the ends of a spin that a test has to see: the request, the stop and the
    /// collection.
    /// </summary>
    private sealed class Controller : ThemeController
    {
        public int Requests { get; private set; }

        public SpinResult? Stopped { get; private set; }

        public List<(int Id, string Type, long Coins)> Collected { get; } = [];

        public bool IsOnline { get; set; }

        /// <summary>
        /// Counts online and offline alike. Offline nothing is sent, and the test supplies the
        /// reply itself.
        /// </summary>
        public override void SendSpinMessage()
        {
            Requests++;
            if (IsOnline)
            {
                base.SendSpinMessage();
            }
        }

        /// <summary>
        /// Holds the latest result only, and leaves out what the base class does after a stop.
        /// </summary>
        public override void OnRotationStoped(SpinResult? result) => Stopped = result;

        protected override void Collect(int id, string spinType, long coins) => Collected.Add((id, spinType, coins));
    }
}
