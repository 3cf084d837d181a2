/*
 * Checks that the daily tasks, their super task, the season's pass and the gifts for levels agree
 * with the server, whatever the player does during a spin. A test sets the server's tasks, enters
 * a machine, spins, and then reads stars, states and progress through Mission. Progress is also
 * kept in Settings under a task's save key, which StoredProgress reads, while
 * DailyTaskManager.InitData builds a new model from the server. Many tests turn on the gap between
 * the two: a spin is counted when the server plays it but claimed only when the client has shown
 * it. Spin is the plain losing spin that the tests share.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using Rovav.Engine;
using VELKModel;
using VELKPS.dailytasks;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// What the scripts of the tasks and the gifts for levels can't say: how each framework's spins count, and what lost
/// and refused replies leave behind.
/// </summary>
public sealed class DailyTaskTests() : PlayTest("--side-games", "dailytasks,levelupbombs")
{
    /// <summary>
    /// Looked up again at each use, because InitData and a new day put other data in its place. A
    /// reference kept over such a step would show the old state.
    /// </summary>
    private static DailyMissionData Mission => DailyTaskManager.Instance!._dailyMissionData!;

    /// <summary>A tour plays two losing spins around its outcome, and checks the coins.</summary>
    /// <param name="stars">A jackpot also wins what the next super task asks for.</param>
    [Theory]
    [InlineData("VederErud", "freespin", "trigger_frees", "spin_min_count")]
    [InlineData("VederErud", "respin", "win_total_times", "win_total_coins")]
    [InlineData("VederErud", "major", "get_min_big_wins", "bet_min_coins", 140)]
    [InlineData("ZorerAvarAdaru", "respin", "win_total_times", "win_total_coins")]
    [InlineData("ZorerAvarAdaru", "freespin", "trigger_frees", "spin_min_count")]
    [InlineData("VovaFravo", "freespin", "trigger_frees", "bet_min_coins")]
    [InlineData("VovaFravo", "lastspingrand", "get_min_big_wins", "bet_min_coins")]
    [InlineData("RudovAdira", "respin", "win_total_coins", "win_total_times")]
    [InlineData("ZirorIvuza", "bigwin", "get_min_big_wins", "win_total_times")]
    [InlineData("ZirorIvuza", "freespin", "trigger_frees", "spin_min_count")]
    [InlineData("DederaVere", "freespin", "trigger_frees", "spin_min_count")]
    public void What_a_machine_counts_is_accepted_by_the_server(
        string machine, string outcome, string normal, string super, int stars = 80)
    {
        // The second task, level_up 99, stays out of reach, so exactly one normal task can be
        // finished and the state stops at 1.
        Run($"set task {normal} 1,level_up 99", $"set supertask {super} 1", $"tour {machine} {outcome}");

        // The first normal task brings 20 stars and a super task 60, which makes 80. A jackpot
        // that finishes two super tasks gives 20 + 60 + 60 = 140.
        Assert.Equal((1, stars), (Mission.spin_dash.GetState(), Mission.Spin_stars));
    }

    /// <summary>Its lines finish the first task, and its series the second, which had no spin of its own.</summary>
    [Fact]
    public void One_spin_may_finish_two_tasks()
    {
        Run("set task win_total_coins 1,win_total_times 1,level_up 99", "tour RirEviv respin");

        // The first task brings 20 stars and the second 30. Without a claim for the second in the
        // same spin the sum would stop at 20.
        Assert.Equal((2, 50), (Mission.spin_dash.GetState(), Mission.Spin_stars));
    }

    /// <summary>Each of these has another way through its series.</summary>
    [Theory]
    [InlineData("VazevurEzoviri", "respin")]
    [InlineData("VederErud", "respin")]
    [InlineData("VozaViru", "respin")]
    [InlineData("ZarudArevov", "minor")]
    [InlineData("ZorerAvarAdaru", "respin")]
    [InlineData("ZaraDeVavivere", "minigame")]
    [InlineData("RozovavarEzedivo", "minigame")]
    [InlineData("ZedaZazovar", "angel")]
    [InlineData("VoroZavada", "respinminigame")]
    [InlineData("VovaFravo", "minigame")]
    [InlineData("RedevidUrozud", "pick")]
    public void A_series_counts_once_towards_the_coins_that_were_won(string machine, string outcome)
    {
        // Also the target of both tasks, so high that neither is finished. A claim would remove
        // the stored progress that is compared below.
        const long coins = 9_000_000_000;
        Run("set level 100", $"set coins {coins}", $"set task win_total_coins {coins}",
            $"set supertask bet_min_coins {coins}",
            $"tour {machine} {outcome}");

        // The super task has added up the bets. End minus start gives wins minus bets, so adding
        // the bets leaves the wins: a balance that is 40,000 higher after bets of 60,000 means
        // 100,000 won.
        long won = UserData.user.Coins - coins + StoredProgress(Mission.spin_dash.super_mission!);
        // Without a win the comparison below would hold with zero on both sides and prove nothing.
        Assert.True(won > 0);
        Assert.Equal(won, StoredProgress(Mission.spin_dash.GetNormalMissions()!));
    }

    /// <summary>
    /// It has been paid. The end of the first series is shown once more on the next visit, that of the others never again.
    /// </summary>
    /// <param name="seconds">After which he leaves, as soon as he can.</param>
    [Theory]
    [InlineData("VederErud", "respin", 40)]
    [InlineData("DizeDerur", "respin", 3)]
    [InlineData("VederErud", "middlewin", 3.5)]
    [InlineData("VovaFravo", "minigame", 4)]
    [InlineData("VovaFravo", "minigame", 58)]
    [InlineData("ZedaZazovar", "angel", 58)]
    [InlineData("ZarudArevov", "minor", 6)]
    [InlineData("ZarudArevov", "minor", 25)]
    public void What_the_player_leaves_half_shown_counts_once(string name, string outcome, double seconds)
    {
        const long coins = 500_000_000;
        // The super task asks for 99 free games, so it can't be claimed and add stars or coins of
        // its own.
        Run("set level 31", $"set coins {coins}", $"set task win_total_coins {coins}", "set supertask trigger_frees 99",
            "enter " + name, "set outcome " + outcome);
        long bet = ThemeSession.Instance.TotalBets;
        var machine = new Machine(Session);
        machine.Spin();
        double end = Time.RealNow + seconds;
        // TryLeave is asked only when the time is up, and again until it succeeds, since a machine
        // may not let the player go at every moment.
        machine.Rest(Machine.LongestPlay, () => Time.RealNow >= end && machine.TryLeave());
        Assert.Null(OpenMachine.Reels);
        Run("enter " + name, "rest", "coins");

        // There was one paid spin, so adding its bet to the change in coins gives what was won.
        // Counting the win both before leaving and after returning would double the stored side.
        Assert.Equal(UserData.user.Coins - coins + bet, StoredProgress(Mission.spin_dash.GetNormalMissions()!));
    }

    /// <summary>It is shown once in a player's life. The first spin brings it, the last one what would lie over it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Neither_a_finished_task_nor_a_big_win_lies_over_a_new_game(int spins)
    {
        // The task's target equals the number of spins, so it is finished by the last one, which
        // is also the big win. With one spin the new game, the finished task and the win all fall
        // together; with two the new game comes first.
        Run("set level 8", "set coins 900000000", $"set task spin_min_count {spins}", "enter VederErud", "set levelup 1");
        for (int spin = 1; spin <= spins; spin++)
        {
            Run("wait Button_Spin 8", "run .7", $"set outcome {(spin == spins ? "megawin" : "none")}", "click Button_Spin",
                "run 1", "click Button_FastStop");
        }
        Run("wait unlocked_theme_panel 8");
        // Looks again every tenth of a second for as long as the panel is there, since a popup
        // could slip over it for a moment only.
        while (Scenes.Find("unlocked_theme_panel") is not null)
        {
            Run("gone completed 0", "gone bigwin_pop_v2 0", "run .1");
        }
        // Both must still come afterwards: they are put off, not dropped.
        Run("wait completed 2", "wait bigwin_pop_v2 20", "rest");
    }

    /// <summary>Its last spin is still the machine's latest, and the next spin would have to be paid for.</summary>
    [Theory]
    [InlineData("VederErud")]
    [InlineData("DizeDerur")]
    public void A_free_game_that_the_player_leaves_after_its_end_is_not_taken_for_a_bet(string machine)
    {
        Run("set task spin_min_count 4", "set supertask bet_min_coins 80000", "enter " + machine, "set outcome freespin",
            "click Button_Spin", "rest", "leave");

        // One bet of 20,000 was paid. Taking the end of the free game for another spin would show
        // 2/4 and 40K/80K.
        Assert.Equal("1/4", Mission.spin_dash.GetNormalMissions()!.GetProgramBar());
        Assert.Equal("20K/80K", Mission.spin_dash.super_mission!.GetProgramBar());
    }

    /// <summary>The hit is shown for eight seconds.</summary>
    [Fact]
    public void Free_spins_that_were_left_at_once_count_and_their_task_is_claimed_with_the_first()
    {
        // The player leaves four seconds into the hit, before the free spins are played. The task
        // must already read 1/1, but it is not yet claimed.
        Run("set task trigger_frees 1,trigger_frees 2", "enter VederErud", "set outcome freespin", "click Button_Spin",
            "run 4", "click Top_Bar/Home", "run 2");
        Assert.Equal("1/1", Mission.spin_dash.GetNormalMissions()!.GetProgramBar());

        Run("enter VederErud", "rest", "coins");
        // The return claims the first task for 20 stars. The second stays at 0/2, so the same free
        // game isn't counted for it as well.
        Assert.Equal((20, "0/2"), (Mission.Spin_stars, Mission.spin_dash.GetNormalMissions()!.GetProgramBar()));
    }

    [Fact]
    public void A_finished_task_that_was_not_claimed_is_still_finished_in_a_new_model()
    {
        Run("set task spin_min_count 2", "enter VederErud");
        Spin();
        // The second spin finishes the task, but the player leaves after a second, before the
        // claim. Its full progress must come back from what was stored.
        Run("set outcome none", "click Button_Spin", "run 1", "click Top_Bar/Home", "run 2");
        DailyTaskManager.Instance!.InitData();
        Run("enter VederErud", "expect explain 100%");
        // Taken before the claim, because afterwards the current task is the next one, with a key
        // of its own.
        string key = Mission.spin_dash.GetNormalMissions()!.GetSaveKey();

        Spin();
        // An accepted claim also removes the stored progress, so nothing of it is left under the
        // old key.
        Assert.Equal((20, false), (Mission.Spin_stars, Settings.Has(key)));
    }

    [Fact]
    public void The_rewards_that_are_shown_grow_with_the_level()
    {
        Run("set level 15", "set task spin_min_count 9", "enter VederErud");
        var task = Mission.spin_dash.GetNormalMissions()!;
        long first = task.coins;
        Run("set levelup 15");
        Spin();
        // Read from the same task object as before, so the model has to update its reward in place
        // when the level rises.
        long shown = task.coins;
        Assert.True(shown > first);

        Run("leave", "run 2", "click Btn_spindash", "run 2", "click spin_pass_btn", "run 1",
            "click reward_0/free", "run 1");
        long dollar = InflationController.Instance.GetOneDollarCoins();
        // The invariant culture fixes the comma between thousands, whatever the computer's
        // language is. The quotes keep the amount and the word after it together as one expected
        // text.
        Run(string.Create(CultureInfo.InvariantCulture, $"expect describe_text \"{dollar:N0} coins\""));
        // By now the player has left the machine and opened the page, and the reward there must
        // match what was shown during play.
        Assert.Equal(Mission.spin_dash.GetNormalMissions()!.coins, shown);
    }

    /// <summary>
    /// A single new level gives 1/2, so the level at which the task began isn't counted itself.
    /// Both values are read after InitData, which shows that they came through the change of model.
    /// </summary>
    [Fact]
    public void A_level_counts_from_the_one_before_it_and_progress_outlives_a_new_model()
    {
        Run("set task level_up 2", "set supertask bet_min_coins 50000", "enter VederErud", "set levelup 1");
        Spin();
        DailyTaskManager.Instance!.InitData();
        Run("run 1", "expect explain 50%");

        Assert.Equal("1/2", Mission.spin_dash.GetNormalMissions()!.GetProgramBar());
        Assert.Equal("20K/50K", Mission.spin_dash.super_mission!.GetProgramBar());
    }

    /// <summary>The bet's buttons and the spin's respond while the win is still shown.</summary>
    [Fact]
    public void A_win_is_measured_by_the_bet_that_was_played()
    {
        // The bet is lowered while the win is still shown. Measured by the new, smaller bet, the
        // plain win could pass for a big one and finish the task.
        Run("set level 100", "set coins 9000000000", "set task get_min_big_wins 1",
            "set supertask spin_min_count 99", "enter RudedazOvezovure", "bet 9000000", "set outcome win",
            "click Button_Spin", "run 3.4", "click Button_Minus");
        // Makes sure that the win is still being shown; later the change of bet would belong to
        // the next spin and the test would check nothing.
        Assert.False(OpenMachine.IsBetweenSpins);
        OpenMachine.BottomBar!.ChangeTotalBet(0);

        Run("set outcome none", "click Button_Spin", "rest", "expect explain 0%");
        Assert.Empty(Complaints);
    }

    /// <summary>The server has counted it towards the task of the day on which it was played.</summary>
    [Theory]
    [InlineData("spin_min_count")]
    [InlineData("win_total_times")]
    public void A_spin_that_is_shown_over_midnight_does_not_count_for_the_new_day(string kind)
    {
        Run("set coins 9000000000", "enter VederErud", "set clock 2026-01-01T23:59:57", "set outcome win",
            "click Button_Spin", "run .5");
        int yesterday = Mission.spin_dash.current_normal_id;
        // Small steps stop the clock just after the new day's task has arrived, while the spin
        // from 23:59:57 is still running.
        while (Mission.spin_dash.current_normal_id == yesterday)
        {
            Run("run .02");
        }
        Assert.False(OpenMachine.IsBetweenSpins);
        // A target of 1 makes a mistake plain: if the old spin were counted, the new task would
        // show 100% and not 0%.
        Session.LocalServer.SetSideGame("task", kind + " 1");
        DailyTaskManager.Instance!.InitData();

        Run("rest", "expect explain 0%");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_claim_that_the_server_finds_early_shows_nothing_and_is_made_again()
    {
        // The machine is entered with a target of 1, and only then does the server ask for 2. The
        // client therefore claims after its first spin and is refused; the claim after the second
        // spin brings the 20 stars.
        Run("set task spin_min_count 1", "enter VederErud", "set task spin_min_count 2");
        Spin();
        Assert.Equal(0, Mission.Spin_stars);

        Spin();
        Assert.Equal(20, Mission.Spin_stars);
    }

    /// <summary>The server forgets the first spin, so that the second seems to finish the task.</summary>
    [Theory]
    [InlineData("task", "spin_min_count 2", "1/2")]
    [InlineData("task", "bet_min_coins 40000", "20K/40K")]
    [InlineData("task", "level_up 2", "1/2")]
    [InlineData("supertask", "spin_min_count 2", "1/2")]
    public void A_refused_task_goes_on_from_what_the_server_has_counted(string setting, string task, string progress)
    {
        for (int spin = 0; spin < 2; spin++)
        {
            // Setting the same task again makes the server start from zero, while the client goes
            // on counting. After the second spin the client has 2 of 2 and the server 1 of 2, so
            // the claim is refused.
            Run($"set {setting} {task}", "enter VederErud", "set levelup 1");
            Spin();
        }
        // Checked twice, before and after the new model, so the corrected count must be both shown
        // and stored.
        AssertProgress();
        DailyTaskManager.Instance!.InitData();
        Run("run 1");
        AssertProgress();

        Run("set levelup 1");
        Spin();
        // Only says that a claim went through, because the number differs by case: 20 stars for a
        // normal task, 60 for a super task.
        Assert.NotEqual(0, Mission.Spin_stars);

        void AssertProgress()
        {
            var dash = Mission.spin_dash;
            var claimed = setting == "task" ? dash.GetNormalMissions() : dash.super_mission;
            Assert.Equal((0, progress), (Mission.Spin_stars, claimed!.GetProgramBar()));
        }
    }

    [Fact]
    public void A_super_task_that_was_claimed_in_a_second_window_gives_way_to_the_next()
    {
        Run("set supertask spin_min_count 2", "enter VederErud");
        Spin();
        // Kept before the claim is sent, as the id both names the task in that claim and proves at
        // the end that another has taken its place.
        int claimed = Mission.spin_dash.current_super_id;
        Session.LocalServer.SetSideGame("supertask", "spin_min_count 1");
        Run("set outcome none", "click Button_Spin", "run .2");
        // Sends the claim past the client's own model while the spin is still running. When the
        // spin ends, the client finds its task finished and claims what has already been claimed.
        VELKNet.MessageSender.Instance.DailyTashFinsh_Super(Mission.Mission_id, claimed, null);

        Run("rest", "set outcome none", "click Button_Spin", "rest");

        Assert.NotEqual(claimed, Mission.spin_dash.super_mission!.taskId);
        // Sixty stars are those of a single super task, so the two claims together were paid once.
        Assert.Equal(60, Mission.Spin_stars);
    }

    [Fact]
    public void A_claim_without_a_reply_lets_the_machine_go_and_its_late_coins_arrive_once()
    {
        // Half a second is left for the spin's own reply, so that the loss below hits the claim
        // and not the spin.
        Run("set task spin_min_count 1", "enter VederErud", "set outcome none", "click Button_Spin", "run .5");
        Session.LocalServer.LoseReplies(1000);
        Run("run 10");
        // Ten seconds on, the machine is still held by the waiting claim. It must be let go by 25
        // seconds, though no reply has come by then.
        Assert.True(OpenMachine.IsPopupOpen);
        Run("run 15");
        Assert.False(OpenMachine.IsPopupOpen);

        Session.LocalServer.LoseReplies(0);
        // The late reply adds the stars and coins without bringing up the popup again.
        Run("run 40", "gone completed_first 0", "coins");
        Assert.Equal((20, 5_340_000), (Mission.Spin_stars, UserData.user.Coins));
    }

    [Fact]
    public void A_page_without_a_season_asks_for_it_and_gives_up_when_no_reply_comes()
    {
        Run("wait lobby", "run 2");
        // Replaces the manager by one that has no season loaded, so the press has to fetch it
        // before the page can open.
        DailyTaskManager.Init();
        Run("click Btn_spindash", "wait dailytaskpanel 2", "run 1", "expect task_plan 1/3",
            "click heading/close_btn", "run 1");

        Session.LocalServer.LoseReplies(1000);
        var opening = DailyTaskManager.Init().OpenTaskPage();
        Run("run 21", "gone dailytaskpanel 0");
        // The routine must end as well, not only the panel be missing, or whoever waits for the
        // page would wait for ever.
        Assert.True(opening.IsDone);
    }

    [Fact]
    public void Refused_rewards_can_be_asked_for_again()
    {
        Run("set stars 1001", "wait lobby", "run 2", "click Btn_spindash", "run 1");
        // The client still believes in 1001 stars and offers the rewards, while the server now
        // knows of none and refuses both.
        Session.LocalServer.SetSideGame("stars", "0");
        Run("click spin_stars_bar/gift_btn", "run 1", "click spin_pass_btn", "run .1",
            "click reward_0/free/collect_btn", "run 2");
        Assert.Equal(5_000_000, UserData.user.Coins);

        // With the stars back, the same buttons must work again, so the refusals may not have
        // marked the rewards as taken.
        Session.LocalServer.SetSideGame("stars", "1001");
        Run("click reward_0/free/collect_btn", "wait collect_task 2", "run 1", "click button_2", "gone collect_task 5",
            "click spin_dash_btn", "click spin_stars_bar/gift_btn", "run 1", "click group/collect", "run 3", "coins");
        Assert.Equal(27_500_000, UserData.user.Coins);
    }

    [Fact]
    public void A_pass_that_was_bought_on_an_earlier_visit_is_confirmed_in_the_lobby()
    {
        Run("set unconfirmed spin_pass", "wait lobby", "run 3", "coins");

        Assert.True(Mission.spin_pass.IsPaid());
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_pass_that_the_store_delivers_again_is_confirmed_once()
    {
        Session.Start();
        // The order's id is the one that the "set unconfirmed" step stands for below, so the same
        // purchase reaches the game from two sides. It must be confirmed once, without a message
        // to the player, and leave the store's list empty.
        Settings.SetString("test_store_pending",
            """[{"ProductId":"pass_9.99","OrderId":"unconfirmed-0","PurchaseToken":"paid"}]""");
        Settings.SetString("purchase_payment_payloadunconfirmed-0", """{"type":"spin_pass"}""");
        Run("set unconfirmed spin_pass", "wait lobby", "run 3", "gone Toast 0");

        Assert.True(Mission.spin_pass.IsPaid());
        Assert.Equal("[]", Settings.GetString("test_store_pending"));
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_gift_whose_reply_comes_after_its_panel_has_gone_is_shown_and_paid_once()
    {
        Run("set level 10", "set levelupbombs 60", "set level 12", "wait lobby", "run 2", "click level_hint",
            "click level_up_btn", "run 1");
        // One reply is lost and the panel closed before it comes again, so the gift has to be
        // shown without the panel that asked for it.
        Session.LocalServer.LoseReplies(1);
        Run("click gift_1/top_group/gift_btn", "click level_up_bombs_horizonal/bg/close_btn",
            "gone level_up_bombs_horizonal 1",
            "wait fab_claim_bonus 30", "run 1", "click group/collect", "run 3", "coins");

        Assert.Equal((1, 11_750_000), (UserData.bombsData.task_data_list[0].state, UserData.user.Coins));
    }

    /// <summary>
    /// 90,061 seconds are a day, an hour, a minute and a second; from a day upwards only days and
    /// hours are written, and an hour of zero is left out. Below a day the form is 01:01:01 without
    /// the season's opening words. Zero gives no text and an endless delay, so no refresh is
    /// planned.
    /// </summary>
    [Theory]
    [InlineData(90_061, "Ends in 1d 1h", "1d 1h", 90_061)]
    [InlineData(86_400, "Ends in 1d", "1d", 86_400)]
    [InlineData(3_661, "01:01:01", "01:01:01", 3_661)]
    [InlineData(0, "", "", float.PositiveInfinity)]
    public void Timers_are_written_by_their_length_and_one_that_is_missing_asks_for_nothing(
        int seconds, string season, string day, float delay)
    {
        // Both timers get the same number, so the shortest delay must equal it.
        var dash = new SpinDashMission(
            new JsonObject { ["season_left_seconds"] = seconds, ["normal_mission_left_seconds"] = seconds }, 1);

        Assert.Equal(
            (season, day, delay),
            (dash.GetLastTime(TimeType.SeasonTime), dash.GetLastTime(TimeType.NormalTime), dash.GetShortestDelayed()));
    }

    /// <summary>
    /// Needs a task that has stored progress and was not yet claimed; with nothing under the key
    /// the parse throws and the test fails.
    /// </summary>
    private static long StoredProgress(DailyTask task) =>
        long.Parse(Settings.GetString(task.GetSaveKey())!, CultureInfo.InvariantCulture);

    /// <summary>
    /// The outcome is set anew for each spin, so that no win disturbs the sums, and the coins are
    /// checked only after the machine has come to rest.
    /// </summary>
    private void Spin() => Run("set outcome none", "click Button_Spin", "rest", "coins");
}
