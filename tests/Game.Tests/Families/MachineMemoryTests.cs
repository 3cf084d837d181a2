/*
 * Tests what a machine remembers between spins, sessions and accounts: answers to requests,
 * saving, time away, averages of bets, its own jackpots and filler strips. The records read the
 * bet and the game from the static session, so a test sets these first and then counts a spin. To
 * show that something was kept, a test builds a new record or jackpot object and compares what it
 * reports with the earlier one.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using Rovav.Game.Tests.Slots;
using VELKModel;
using VELKNet;
using VELKRovav;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Game.Tests.Families;

/// <summary>What machines count, keep and ask for.</summary>
public class MachineMemoryTests : GameTest
{
    public MachineMemoryTests() => TestMachine.Open("TestHold");

    /// <summary>
    /// The names become part of the settings keys, as in fire_five_55000, so renaming a member
    /// would lose the amounts stored under it.
    /// </summary>
    private enum Fire
    {
        five,
        six,
    }

    private static ThemeSession Session => ThemeSession.Instance;

    [Fact]
    public void An_answer_reaches_whoever_is_hidden_however_late_and_nobody_who_is_gone()
    {
        var asker = new GameObject().Add<Text>();
        var gone = new GameObject().Add<Text>();
        List<MessageCallback> sent = [];
        List<int> codes = [];
        foreach (var each in (Component[])[asker, asker, gone])
        {
            // The callbacks are gathered instead of being sent to a server, so the test decides
            // when each of the three requests is answered.
            each.Ask(sent.Add, reply => codes.Add(reply.Code));
        }
        sent[0](SpinReply.Message(null));
        asker.GameObject.Active = false;
        gone.Destroy();
        // Over two minutes pass without a made-up answer. The hidden component still gets its late
        // reply, while the error for the destroyed one must not reach its callback.
        RunSeconds(125);
        Assert.Equal([0], codes);
        sent[1](SpinReply.Message(null));
        sent[2](new ReceiveMessage(ErrorCode.ERROR_LOGICAL_EXCEPTION, "refused", ""));
        Assert.Equal([0, 0], codes);
    }

    [Fact]
    public void A_machine_saves_while_its_session_is_there_and_never_after()
    {
        Session.TotalBets = 7_000;
        List<long> saved = [];
        MachineSaver.Add(() => saved.Add(Session.TotalBets));
        GameManager.registered = false;
        GameManager.OnPause(true);
        Loop.Quit();
        Session.Clear();
        GameManager.OnPause(false);
        Scenes.Find(nameof(MachineSaver))!.DestroyNow();
        // Three saves are expected from the calls up to and including Clear. The resume and the
        // removal of the saver come when the session is gone and must add none.
        Assert.Equal([7_000, 7_000, 7_000], saved);
    }

    [Fact]
    public void Time_away_from_the_window_is_no_play()
    {
        GameManager.registered = false;
        GameManager.OnPause(true);
        // The bar appears while the game is already paused, so it missed the start of this pause
        // and must count none of it.
        var bar = Bars.AddRoot().Add<TopBarUIController>();
        GameManager.OnPause(false);
        Assert.Equal(0, bar._PauseTime);

        GameManager.OnPause(true);
        RunSeconds(5);
        GameManager.OnPause(false);
        RunSeconds(5);
        // Five seconds away and five seconds back: the first five alone count as paused.
        Assert.Equal(5, bar._PauseTime, tolerance: .1);
    }

    [Fact]
    public void Free_games_at_a_high_enough_bet_lead_to_the_super_game()
    {
        var record = new TriggerSpinRecord("Test", 100, "triggers", cycle: 2);
        void Win(long bet)
        {
            Session.TotalBets = bet;
            record.Count(new SpinResult([], [], 0, 5, 0));
        }

        // A bet of 100 just reaches the minimum and counts, 99 doesn't. With a cycle of 2 one win
        // makes the next one super, and the win at 300 completes it.
        Win(100);
        Win(99);
        Assert.Equal((true, false), (record.IsSuperNext, record.IsSuperFree()));
        Win(300);
        // A new record must find the state in the settings. The average is (100 + 300) / 2 = 200,
        // without the 99.
        record = new TriggerSpinRecord("Test", 100, "triggers", cycle: 2);
        Assert.Equal((false, true, 200), (record.IsSuperNext, record.IsSuperFree(), record.AverageOrPresentBet));
        // A win inside the free games isn't counted, so the stored count stays at 2. After the
        // super game the average is gone and the present bet of 300 is reported.
        Session._IsFreeSpin = true;
        Win(300);
        record.ClearAfterSuperGame();
        Assert.Equal((false, 300), (record.IsSuperFree(), record.AverageOrPresentBet));
        Assert.Equal(2, Settings.GetInt("Test_triggers"));
    }

    [Fact]
    public void Each_account_on_the_device_has_the_average_of_its_own_bets()
    {
        long Bet(int player, long bet)
        {
            UserData.user.SetUserID(player);
            Session.TotalBets = bet;
            // A new record for each bet has to load the average that the last one saved for the
            // same account.
            var record = new SpinRecord("Test", 0);
            record.RecordSpinInfo();
            record.SaveDataOnExit();
            return record.average_bet;
        }

        // Player 7 gets 500, then (500 + 700) / 2 = 600, then 2,100 / 3 = 700. Player 8's bets in
        // between make 10 and (10 + 30) / 2 = 20.
        Assert.Equal([500, 600, 10, 700, 20], [Bet(7, 500), Bet(7, 700), Bet(8, 10), Bet(7, 900), Bet(8, 30)]);
    }

    [Theory]
    [InlineData(null, 600)]
    [InlineData("damaged", 700)]
    public void The_average_of_a_super_game_outlives_a_kill_and_a_damaged_setting(string? stored, long average)
    {
        long Bet(long bet)
        {
            Session.TotalBets = bet;
            var record = new SuperSpinRecord("Test", 0);
            // Nothing is saved on exit here, as after a kill, so recording the spin must store the
            // average itself. The second bet then gives (500 + 700) / 2 = 600, or 700 alone if the
            // stored text is damaged.
            record.RecordSpinInfo();
            return record.average_bet;
        }

        Bet(500);
        if (stored is not null)
        {
            Settings.SetString("Test_AVERAGE_BET_KEY", stored);
        }
        Assert.Equal(average, Bet(700));
    }

    [Fact]
    public void Jackpots_grow_with_the_spins_at_their_bet_and_are_kept()
    {
        Session.TotalBets = 55_000;
        new FireJackpots().UpdataValue(55_000);
        var jackpots = new FireJackpots();
        Assert.Equal(400, Settings.GetInt("fire_five_55000"));
        // Five shows 10 x 55,000 plus the 400 gained by one spin. Six opens at 100,000, so at this
        // bet it shows its locked multiple, 25 x 55,000 = 1,375,000.
        Assert.Equal("[550400,1375000]", jackpots.GetInfo(55_000).ToJsonString());
        Assert.Equal(100_000, jackpots.GetValue(Fire.five, 10_000));
        jackpots.ResetValue(Fire.five, 55_000);
        // GetValue gives what Six has really gathered, 20 x 55,000 + 300, and resetting Five
        // leaves that alone.
        Assert.Equal((550_000, 1_100_300), (jackpots.GetValue(Fire.five, 55_000), jackpots.GetValue(Fire.six, 55_000)));

        // Two more spins of 400 carry the growth past the range of an int: 550,000 + (int.MaxValue
        // - 1) + 800, which must not wrap.
        Settings.SetInt("fire_five_55000", int.MaxValue - 1);
        jackpots.UpdataValue(55_000);
        jackpots.UpdataValue(55_000);
        Assert.Equal(550_799L + int.MaxValue, jackpots.GetValue(Fire.five, 55_000));
    }

    [Fact]
    public void Strips_wrap_count_tall_symbols_and_start_again_with_another_game()
    {
        var builder = new Fillers();
        string Next(int column) => string.Concat(builder.RandomColumn(column, 3).Select(item => item.symbol.ItemID));
        // Column 0 goes on where it stopped: 1 2 3, then 4 and round to 1 2. In column 1 the tall
        // 7 fills the three rows alone, and the next call reads 5 6 and the 7 again.
        Assert.Equal(["123", "7", "412", "567"], [Next(0), Next(1), Next(0), Next(1)]);
        Session._IsFreeSpin = true;
        Assert.Equal("898", Next(0));
    }

    private sealed class FireJackpots() : SpinJackpots<Fire>(
        "fire", new(Fire.five, 10, 80), new(Fire.six, 20, 60) { OpensAt = 100_000, LockedMultiple = 25 })
    {
        public override JsonNode GetInfo(long totalBets) =>
            new JsonArray(GetRequestValue(Fire.five, totalBets), GetRequestValue(Fire.six, totalBets));
    }

    private sealed class Fillers : StripResultBuilder
    {
        private static readonly int[][] Normal = Read("1 2 3 4", "7 5 6");
        private static readonly int[][] Free = Read("8 9");

        /// <summary>
        /// Read from the session at each access, so the free game's strips take over at once and
        /// column 0 begins at their top with 8 9 8.
        /// </summary>
        protected override int[][] Strips => Session.IsFreeSpin() ? Free : Normal;
    }
}
