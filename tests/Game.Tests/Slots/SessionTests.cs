/*
 * Checks which bet a player finds on entering a machine, which bets stay on offer, and what the
 * session keeps of unfinished free games and respins. The constructor opens a test machine and
 * gives the player 100,000 coins. Enter then plays the server's session data into the shared
 * ThemeSession and returns the bet that results, while other tests ask TotalBet directly with a
 * list of their own. Saved bets and series live in Settings, so a test can enter again, or change
 * the user, and see what was remembered.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKCommon;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class SessionTests : GameTest
{
    private static readonly long[] Bets = [1000, 2000, 5000];

    public SessionTests()
    {
        TestMachine.Open();
        UserData.user.SetCoins(100_000);
    }

    private static ThemeSession Session => ThemeSession.Instance;

    private static void SetLevel(int level) => UserData.user.UpdateUserLevel(new JsonObject { ["level"] = level });

    /// <summary>
    /// The level alone does not touch the bets. The session has to be told as well, and only then
    /// reviews its list.
    /// </summary>
    private static void RiseTo(int level)
    {
        SetLevel(level);
        Session.CheckBetListState(level);
    }

    /// <returns>The bet that the player finds.</returns>
    private static long Enter(string more = "")
    {
        // The extra text follows straight after the first member, so it has to begin with a comma.
        Session.UpdateSessionData(JsonNode.Parse($$"""{"theme_name":"Test"{{more}}}"""));
        return Session.TotalBets;
    }

    [Fact]
    public void A_machine_that_is_left_keeps_its_configuration_until_its_scene_has_gone()
    {
        ThemeSpins.Enter("Test");
        Session.TotalBets = 5000;
        MachineVisit.End();
        Assert.Equal((true, 0), (ThemeSession.IsExit, Session.TotalBets));
        Assert.NotNull(ThemeConfigPool.GetCurrentConfig());

        // The loader must be gone by the time the next scene is built, while the configuration is
        // checked only after a frame has run.
        Scenes.Register("next", () => Assert.Null(RovavResourcesLoader.ThemeResourcesLoader));
        Scenes.Load("next");
        Run();
        Assert.Null(ThemeConfigPool.GetCurrentConfig());
        Assert.Null(ThemeSpins.Instance);
    }

    [Fact]
    public void An_unfinished_free_game_goes_on()
    {
        Session.UpdateSessionData(JsonNode.Parse("""
            {"theme_name":"Test","collection_threshold":4,
            "free_spin_info":[{"id":3,"free_spin_count":8,"free_spin_left":2,"total_bets":15000,"total_wins":900}]}
            """));

        Assert.True(Session.IsFreeSpin());
        Assert.Equal((15_000L, 900L, 4), (Session.TotalBets, Session.TotalWins, Session.CollectionThreshold));
        // The bet of the free game is put into the list in its sorted place, so that the plus and
        // minus buttons keep their order.
        Assert.Contains(15_000, Session.TotalBetsList);
        Assert.Equal(Session.TotalBetsList.Order(), Session.TotalBetsList);
        // A thirtieth of the 15,000 that the free game was won at.
        Assert.Equal(500, Session.GetBetMultiplier(-1));
    }

    [Fact]
    public void An_unfinished_series_goes_on_at_the_bet_that_won_it()
    {
        UserData.user.SetUserID(7);
        Enter();
        long lowest = Session.TotalBetsList[0];
        Session.TotalBets = 15_000;
        // Creating the state stores the series together with the bet of that moment, so the bet
        // has to be set before. The lower bet saved afterwards must lose against it on entry.
        var series = new ThemeRespinState("Test", SpinReply.Series(0, 0, 1, 0), 3);
        Session.TotalBets = lowest;
        TotalBet.SaveTotalBets();
        Assert.Equal(15_000, Enter());

        // Another player on the same computer neither gets the series nor spoils it.
        UserData.user.SetUserID(8);
        // The series is stored for each user. Player 8 finds none, and clearing his own leaves
        // that of player 7 in place.
        Assert.Equal(lowest, Enter());
        new ThemeRespinState("Test", SpinReply.Series(0, 0, 1, 0), 3).Clear();
        UserData.user.SetUserID(7);
        Assert.Equal(15_000, Enter());

        // Older versions didn't store the bet.
        string key = ThemeRespinState.GetThemeSaveKey("Test");
        // Renaming the field makes the stored bet unreadable but leaves the series, so the entry
        // falls back to the saved lowest bet.
        Settings.SetString(key, Settings.GetString(key)!.Replace("_TotalBet", "_Unknown"));
        Assert.Equal(lowest, Enter());
        series.Clear();
        Assert.Null(ThemeRespinState.UnSerializer("Test"));
    }

    [Fact]
    public void A_series_ends_when_its_last_result_has_been_shown()
    {
        // One respin makes two results, with 1 and 0 left. The list must outlive the Reset after
        // the first, as the second is fetched from it, and only the end of the second frees the
        // held unit.
        Session.UpdateReSpinData(new SpinResultList(SpinReply.Series(0, 0, 1, 0)));
        Session.UpdateData(Session.SpinResultList!.resultList[0]);
        Session._IsInRespin = true;
        Session.FixedUnitID = [3];
        Session.OnFinished(null);
        Assert.True(Session.IsHitRespin());
        Session.Reset();
        Assert.NotNull(Session.SpinResultList);

        Session.UpdateData(Session.SpinResultList.GetRespinResult(Session.ReSpinLeft)!);
        Assert.True(Session.IsLastRespin());
        Session.OnFinished(null);
        Assert.False(Session.IsInRespin());
        Assert.Empty(Session.FixedUnitID);
    }

    [Fact]
    public void The_chosen_bet_is_remembered_for_some_days()
    {
        TotalBetConfig.BuildTotalBetConfig(JsonNode.Parse("""{"init":"min","reset":72}"""));
        Session.TotalBets = 2000;
        TotalBet.SaveTotalBets();
        Assert.Equal(2000, TotalBet.GetSavedTotalBets(Bets));
        // 2000 is not offered here, so the rule "min" gives 1000. The saved bet is not lost by
        // that, as the later calls find it again.
        Assert.Equal(1000, TotalBet.GetSavedTotalBets([1000, 5000]));

        // The computer has slept for a week with the game open, which the next start knows nothing of.
        Time.Leapt = 7 * 24 * 3600;
        // Only the effect on what is stored matters here: a call made while the clock has leapt
        // must not throw the saved bet away.
        TotalBet.GetSavedTotalBets(Bets);
        Time.Leapt = 0;
        Assert.Equal(2000, TotalBet.GetSavedTotalBets(Bets));

        // The last entry is set 80 hours back, beyond the 72 of "reset", so the bet is dropped and
        // its key removed.
        Settings.SetString(ThemeEnterTime.GetKey(), (TimeUtils.GetCurrentTimeUnix() - 80 * 3600).ToString());
        Assert.Equal(1000, TotalBet.GetSavedTotalBets(Bets));
        Assert.False(Settings.Has(TotalBet.GetKey()));
    }

    /// <summary>Our server tells what the player bet last. The machine offers 1,000, 4,000 and 6,000.</summary>
    [Theory]
    [InlineData(4000, 6000, 100_000, 4000, 4000)]
    [InlineData(5000, 5000, 100_000, 4000, 5000)]
    [InlineData(5500, 5500, 100_000, 6000, 5500)]
    [InlineData(2000, 2000, 100_000, 1000, 2000)]
    [InlineData(0, 4000, 100_000, 4000, 4000)]
    [InlineData(5000, 0, 100_000, 4000, 5000)]
    [InlineData(0, 0, 100_000, 6000, 0)]
    [InlineData(6000, 6000, 7000, 6000, 6000)]
    [InlineData(6000, 6000, 500, 6000, 6000)]
    [InlineData(5000, 5000, 7000, 4000, 5000)]
    [InlineData(900_000, 0, 100_000, 4000, 900_000)]
    public void His_bet_stays_his_where_it_is_offered(long chosen, long last, long coins, long bet, long remembered)
    {
        TotalBetConfig.BuildTotalBetConfig(JsonNode.Parse($$"""{"init":"middle","reset":72,"last_bet":{{last}}}"""));
        Settings.SetLong(TotalBet.GetKey(), chosen);
        UserData.user.SetCoins(coins);
        // A bet that isn't offered gives the nearest one, and the lower of two equally near: 5500
        // becomes 6000, but 5000 becomes 4000. The player's own choice goes before the server's
        // last bet, and the rule for new players serves only when both are 0. What is remembered
        // stays the wish, 5000, and not its replacement.
        Assert.Equal((bet, remembered), (TotalBet.GetSavedTotalBets([1000, 4000, 6000]), Settings.GetLong(TotalBet.GetKey())));
        // The second call must give the same, which shows that the first has not changed what it
        // started from.
        Assert.Equal(bet, TotalBet.GetSavedTotalBets([1000, 4000, 6000]));
    }

    [Fact]
    public void Each_account_on_the_device_has_its_own_bet()
    {
        UserData.user.SetUserID(7);
        Session.TotalBets = 6000;
        TotalBet.SaveTotalBets();
        UserData.user.SetUserID(8);
        // Player 8 has saved nothing, so he gets the server's last bet and not the 6000 of player
        // 7. The second call shows that this holds when he comes back.
        Assert.Equal(1000, Enter(last: 1000));
        Assert.Equal(1000, Enter(last: 1000));
        UserData.user.SetUserID(7);
        Assert.Equal(6000, Enter(last: 6000));

        // Hides the Enter of the class. The configuration with the last bet has to be built before
        // the bet is read, as the lookup takes it from there.
        static long Enter(long last)
        {
            TotalBetConfig.BuildTotalBetConfig(JsonNode.Parse($$"""{"init":"middle","reset":72,"last_bet":{{last}}}"""));
            return TotalBet.GetSavedTotalBets([1000, 4000, 6000]);
        }
    }

    [Fact]
    public void A_bet_that_a_level_takes_away_stays_for_the_visit()
    {
        // 120,000 is offered at level 39 but no longer from level 40 on, and 100,000 is the next
        // bet below it.
        const long lost = 120_000, lower = 100_000;
        SetLevel(39);
        Enter();
        var bar = Bars.AddBottom(Bars.AddRoot()).Add<BottomBarUIController>();
        // Ends only when the bet is reached, so it relies on level 39 offering it above the bet
        // found on entry.
        while (Session.TotalBets != lost)
        {
            bar.TotalBet_PlusOnClick();
        }
        RiseTo(40);
        bar.EnterFreeGame();
        bar.EnterNormalGame();
        Assert.Equal(lost, Session.TotalBets);
        // While it is still the player's bet, even a new entry keeps it.
        Assert.Equal(lost, Enter());

        bar.EnterNormalGame();
        bar.TotalBet_MinusOnClick();
        Assert.Equal(lower, Session.TotalBets);
        // Within the visit the bet can still be reached after another level and after the player
        // has left it once.
        RiseTo(50);
        bar.TotalBet_PlusOnClick();
        Assert.Equal(lost, Session.TotalBets);
        bar.TotalBet_MinusOnClick();
        // Now the player leaves with the lower bet, so the next entry builds the list without the
        // old one.
        Assert.Equal(lower, Enter());
        Assert.DoesNotContain(lost, Session.TotalBetsList);

        // He has won free spins there before.
        Assert.Equal(lost, Enter(
            """ ,"free_spin_info":[{"id":3,"free_spin_count":8,"free_spin_left":2,"total_bets":120000}]"""));
        // The free game brought the bet back into the list, and it must remain within reach of the
        // buttons after that game ends.
        bar.EnterNormalGame();
        bar.TotalBet_PlusOnClick();
        bar.TotalBet_MinusOnClick();
        Assert.Equal(lost, Session.TotalBets);
    }

    [Fact]
    public void Of_the_bets_that_a_level_takes_away_those_stay_at_which_the_player_has_spun()
    {
        SetLevel(149);
        Enter();
        // The Reset makes 50,000,000 count as a bet that was spun. 700,000 is changed again before
        // any Reset and goes with the new level, while 40,000,000 stays as the bet in force.
        Session.ChangeBet(50_000_000);
        Session.Reset();
        Session.ChangeBet(700_000);
        Session.ChangeBet(40_000_000);
        RiseTo(150);
        Assert.Equal([40_000_000, 50_000_000, 60_000_000], Session.TotalBetsList[^3..]);
        Assert.DoesNotContain(700_000, Session.TotalBetsList);
    }

    [Fact]
    public void The_average_bet_of_a_super_game_leaves_the_list()
    {
        const long average = 37_000_000, own = 50_000_000;
        SetLevel(149);
        Assert.Equal(average, Enter(
            """ ,"free_spin_info":[{"id":3,"free_spin_count":8,"free_spin_left":2,"total_bets":37000000}]"""));
        // After this Reset the average bet counts as spun, which would let it survive a new level.
        // ExitAvgJackPot must therefore forget it for good, and the rise to 180 checks that it
        // doesn't return.
        Session.Reset();
        RiseTo(150);
        Session.ExitAvgJackPot(average, own, isadd: true);
        Assert.DoesNotContain(average, Session.TotalBetsList);
        RiseTo(180);
        Assert.Equal((own, false), (Session.TotalBets, Session.TotalBetsList.Contains(average)));
    }

    [Fact]
    public void What_another_player_has_collected_is_replaced_at_the_bets_of_later_levels_too()
    {
        SetLevel(39);
        Enter(""" ,"jars":{"8000000":3}""");
        var jars = new Dictionary<long, JsonNode?>();
        // The callback also gets bets that level 39 doesn't offer, with null where the server sent
        // nothing, so old values can be overwritten. Add would throw if a bet came twice.
        Session.TakeOverEachBet("jars", jars.Add);
        Assert.Equal((3, null), ((int)jars[8_000_000]!, jars[10_000_000]));
    }

    [Theory]
    [InlineData(TotalBetConfig.InitType.min, 100_000, 1000)]
    [InlineData(TotalBetConfig.InitType.middle, 100_000, 6000)]
    [InlineData(TotalBetConfig.InitType.middle, 5_999, 1000)]
    [InlineData(TotalBetConfig.InitType.adaptive, 100_000, 4000)]
    public void A_new_player_begins_with_a_bet_by_rule(TotalBetConfig.InitType rule, long coins, long bet)
    {
        UserData.user.SetCoins(coins);
        // With 100,000 coins "middle" gives 6000. 5,999 coins don't cover that, and the answer is
        // then the lowest bet, not the 4000 between.
        Assert.Equal(bet, TotalBet.GetInitTotalBet([1000, 4000, 6000], rule));
    }

    [Fact]
    public void The_average_bet_is_kept_for_each_machine()
    {
        var record = new VELKModel.SpinRecord("A", 100);
        foreach (long bet in (long[])[100, 200, 50, 400])
        {
            Session.TotalBets = bet;
            record.RecordSpinInfo();
        }
        // The bet of 50 is under the 100 given to the record and is left out: (100 + 200 + 400) /
        // 3 is 233. The last average, 150, is the one before the bet of 400.
        Assert.Equal((233L, 3, 150L), (record.average_bet, record.spin_count, record.last_avg_bet));
        record.FeatureHit();
        // A new record with the same name reads what the first has stored, and another name starts
        // from zero. The hit has cleared the last average but not the average itself.
        Assert.Equal((233L, 1, 0L), Both(new VELKModel.SpinRecord("A", 100)));
        Assert.Equal((0L, 0, 0L), Both(new VELKModel.SpinRecord("B", 100)));

        static (long, int, long) Both(VELKModel.SpinRecord stored) =>
            (stored.average_bet, stored.feature_Hit_Count, stored.last_avg_bet);
    }

    [Fact]
    public void Machines_are_found_by_their_name()
    {
        Assert.IsType<VELKRovav.testclassic.TestClassicRovavClasses>(RovavClasses.GetDefault());
        Assert.Same(RovavClasses.GetDefault(), RovavClasses.BuildRovavClass("TestClassic"));
        Assert.Null(RovavClasses.BuildRovavClass("testClassic"));
        Assert.Equal(typeof(ThemeControllerV2), RovavClasses.BuildRovavClass("TestModern")!.GetThemeController());
        Assert.Throws<NotImplementedException>(() => new RovavClassesV2().GetRotationUnitHelper());
    }
}
