/*
 * Tests hold and spin from the result to the reels, the sounds, the respin counter and the
 * rewards. Results are written as short strings, one group of digits for each column, which Result
 * turns into the server's JSON. Build opens a machine and makes its reels, StartRespin marks the
 * held cells in the session and sets the reels turning, and RunToStop runs the game until they
 * stand. The session is shared static state, so it must be filled before the reels start.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;

namespace Rovav.Game.Tests.Families;

/// <summary>Hold and spin on the older framework, and reels that count from the bottom.</summary>
public class HoldTests : GameTest
{
    private static ThemeSession Session => ThemeSession.Instance;

    /// <param name="columns">The symbols of each column; 2 is the bonus symbol.</param>
    private static HoldSpinResult Result(string columns)
    {
        string[] ids = columns.Split(' ');
        // Each 2 also needs a bonus feature at its column and place. For "244 444" the items are
        // [2,4,4],[4,4,4] and the one feature is [0,0,"TB","500"].
        var features = ids.SelectMany((column, index) => column.Index().Where(cell => cell.Item == '2')
            .Select(cell => $"""[{index},{cell.Index},"TB","500"]"""));
        string items = string.Join(',', ids.Select(column => $"[{string.Join(',', column.AsEnumerable())}]"));
        return new HoldSpinResult(
            JsonNode.Parse($$"""{"item_list":[{{items}}],"bonus_features":[{{string.Join(',', features)}}]}""")!);
    }

    private static T Build<T>(string machine)
        where T : RotationController, new()
    {
        // The machine must be open before its reels are made and initialised.
        TestMachine.Open(machine, tallSymbol: -1);
        var reels = new GameObject("Reels").Add<T>();
        reels.Initialize();
        return reels;
    }

    private static void StartRespin(RotationController reels, string held)
    {
        Session._IsInRespin = true;
        var controller = new GameObject().Add<SilentController>();
        // The held cells come from a result of their own, so a test can hold other cells than
        // those the spin brings. They must be known before the rotation starts, or cells with a
        // bonus symbol would turn as well.
        Session.FixedUnitID = controller.GetFixedUnitId(Result(held));
        reels.StartRotation();
    }

    private static double RunToStop(RotationController reels)
    {
        double start = Time.RealNow;
        // Gives up after 30 seconds, so reels that don't stop fail the caller's next check instead
        // of hanging the run.
        while (reels.Status != SpinState.STATUS_IDLE && Time.RealNow - start < 30)
        {
            Run();
        }
        return Time.RealNow - start;
    }

    /// <summary>
    /// The rows put the series at six bonus symbols, and a column sounds if it has one and six can
    /// still be reached with three in each later column. In the second row column 3 makes two, and
    /// 2 + 3 is 5: silent. In the third it makes three, and 3 + 3 is 6: heard. On a fast stop the
    /// last column speaks for the whole result, in these rows whenever some column would have
    /// sounded.
    /// </summary>
    [Theory]
    [InlineData("244 444 244 444 244", "x.x..", true)]
    [InlineData("244 444 444 244 444", "x....", true)]
    [InlineData("224 444 444 244 224", "x..x.", true)]
    [InlineData("224 444 444 244 222", "x..xx", true)]
    [InlineData("444 444 444 224 222", ".....", false)]
    [InlineData("444 444 444 222 444", "...x.", true)]
    public void Columns_sound_their_bonus_symbols_while_a_series_can_still_come(
        string columns, string heard, bool isFastHeard)
    {
        var reels = Build<ClassicRotationController>("TestHold");
        var result = Result(columns);
        Assert.Equal(heard, string.Concat(Enumerable.Range(0, 5).Select(column =>
            reels.GetRotationUnit(column).GetLandSound(result) == "bonus_land" ? 'x' : '.')));
        Assert.Equal(isFastHeard, reels.GetRotationUnit(4).GetFastStopLandSound(result) == "bonus_land");
    }

    [Theory]
    [InlineData("TestHold", 0)]
    [InlineData("TestUpwards", 2)]
    public void Cells_hold_what_stood_before_and_sound_for_new_symbols_only(string machine, int firstCell)
    {
        // Column 2 gains a bonus symbol in its middle cell, which has the same row number in both
        // directions. The first symbol of column 0 was there before and stays idle, while the
        // third one turns.
        var reels = Build<GridRotationController>(machine);
        StartRespin(reels, "244 444 244 444 222");
        var result = Result("256 444 224 444 222");
        // The session learns of the new symbol before it lands.
        Session.FixedUnitID = ThemeController.Instance!.GetFixedUnitId(result);
        RunSeconds(.5f);
        RotationUnit Cell(int column, int row) => reels.GetRotationUnit(column, row)!;

        Assert.Equal(RotationState.IDLE, Cell(0, firstCell).GetRotationState());
        Assert.NotEqual(RotationState.IDLE, Cell(0, 2 - firstCell).GetRotationState());
        Assert.Equal((null, "bonus_land"), (Cell(0, 1).GetLandSound(result), Cell(2, 1).GetLandSound(result)));
        // Column 4 is held entirely, so column 3 is the last that still turns.
        Assert.Equal((false, true), (Cell(2, 1).IsLastColumn(), Cell(3, 1).IsLastColumn()));
        reels.StopRotation(result);
        RunToStop(reels);
        Assert.Equal(6, reels.GetItemImage(0, 2 - firstCell)!.Item.symbol.ItemID);
    }

    [Theory]
    [InlineData(false, 5, 7)]
    [InlineData(true, 0, 1.5)]
    public void The_last_free_cell_turns_long_unless_the_player_stops_it(bool isStopped, double least, double most)
    {
        var reels = Build<GridRotationController>("TestHold");
        // Leaves a single free cell, the middle one of column 2; the other 14 hold bonus symbols.
        StartRespin(reels, "222 222 242 222 222");
        RunSeconds(.2f);
        var result = Result("222 222 252 222 222");
        reels.StopRotation(result);
        if (isStopped)
        {
            // The fast stop comes after the result is given, as when a player taps while the reels
            // are already slowing down.
            reels.FastStop(result);
        }
        Assert.InRange(RunToStop(reels), least, most);
        Assert.Equal(5, reels.GetItemImage(2, 1)!.Item.symbol.ItemID);
    }

    [Fact]
    public void A_column_that_counts_upwards_shows_its_first_symbol_lowest()
    {
        var reels = Build<ClassicRotationController>("TestUpwards");
        reels.StartRotation();
        reels.StopRotation(Result("456 444 444 444 444"));
        RunToStop(reels);
        // Row 0 holds the first symbol, 4, at the lowest height of -240, and the rows rise by 240
        // from there.
        Assert.Equal([(4, -240), (5, 0), (6, 240)], Enumerable.Range(0, 3).Select(row => reels.GetItemImage(0, row)!)
            .Select(symbol => (symbol.Item.symbol.ItemID, (int)MathF.Round(symbol.Image.GameObject.WorldPosition.Y))));
    }

    [Fact]
    public void Only_the_last_result_carries_the_jackpots_and_not_for_the_common_popup()
    {
        TestMachine.Open("TestHold");
        var data = SpinReply.Series(0, 900, 2, 0);
        data["jackpot_list"] = JsonNode.Parse("""[{"jackpot_type":"mini","jackpot_coins":900}]""");
        var results = new HoldSpinResultList(data).resultList.Cast<HoldSpinResult>().ToList();
        // The series has three results, and the 900 coins must sit on the last one. JackpotWinList
        // must stay empty throughout, since the common popup would otherwise show the win too.
        Assert.Equal([0, 0, 900], results.Select(result => result.SeriesJackpots.Sum(win => win.coins)));
        Assert.All(results, result => Assert.Empty(result.JackpotWinList));
    }

    [Fact]
    public void The_counter_is_refilled_by_new_symbols_and_runs_out_before_the_series_pays()
    {
        TestMachine.Open("TestHold");
        var screen = new GameObject();
        var counter = screen.Add<RespinCounter>();
        counter.Label = screen.Add<Text>();
        string shown = "";
        counter.Refilled += () => shown += "!";
        (Session.ReSpinCount, Session.ReSpinLeft) = (4, 4);
        counter.ResetRespinCount(6);
        // Each round is one respin, and an exclamation mark records a refill before the label is
        // added. The first round shows 2. Going from 6 to 7 bonus symbols refills to 3, another 7
        // brings 2, and with 15 symbols and no respin left it shows 0 without a refill, which
        // gives "2!320".
        foreach (int bonusCount in (int[])[6, 7, 7, 15])
        {
            Session.ReSpinLeft--;
            counter.CountDown();
            Session._IsInRespin = true;
            UILogicController.Event_OnRotationStoped!.Invoke();
            counter.ResetRespinCount(bonusCount);
            shown += counter.Label.Value;
        }
        Assert.Equal("2!320", shown);
    }

    [Theory]
    [InlineData("200", "200", null)]
    [InlineData("2500", "2.5K", null)]
    [InlineData("1000000", "1M", null)]
    [InlineData("12340000000", "12.34B", null)]
    [InlineData("Maxi", "0", JackpotType.MAXI)]
    public void A_reward_is_coins_or_a_jackpot(string reward, string text, JackpotType? jackpot)
    {
        // A reward of digits is read as coins, here beyond the range of an int too. A jackpot's
        // name gives that jackpot and 0 coins.
        var feature = new BonusFeature(new Position(0, 0), "TOTAL_BET", reward);
        Assert.Equal((text, jackpot), (BonusLabels.GetBet(feature.GetCoins()), feature.GetJackpot()));
    }

    /// <summary>Tells no server that the reels have stopped.</summary>
    private sealed class SilentController : HoldThemeController
    {
        public override void OnRotationStoped(SpinResult? result)
        {
        }
    }
}
