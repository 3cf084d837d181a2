/*
 * Checks a collection that grows with the bonus symbols of spins: what is added, stored, read back
 * or left out, and when a stopping column sounds. The tests feed made-up replies to the record,
 * directly or through the controller, and compare its fields or the values in Settings. xUnit runs
 * the constructor before each test, and it sets the bet in the shared ThemeSession.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zazodezuviduvoz;

namespace Rovav.Game.Tests.Machines;

/// <summary>
/// Comet Coffer's collection, also with a server that doesn't tell its own count, and its rule for scatters.
/// </summary>
public class ZazodezuViduvozTests : GameTest
{
    private const string Machine = "ZazodezuViduvoz";
    private const string WinsKey = Machine + "_COLLECT_WINS_KEY";
    private const string TimesKey = Machine + "_COLLECT_BONUS_TIMES_KEY";

    public ZazodezuViduvozTests()
    {
        TestMachine.Open(Machine);
        ThemeSession.Instance.TotalBetsList = [10_000];
        ThemeSession.Instance.TotalBets = 10_000;
    }

    /// <summary>
    /// Hundredths are rounded down, so 99 adds nothing and doesn't count as a time either. 150 and
    /// 100 add 1 + 1 = 2, but one time for the whole spin. In the last case the server's 70 and 9
    /// win over the 5 and 1 that the symbol would give.
    /// </summary>
    [Theory]
    [InlineData("""{"bonus_features":[]}""", 0, 0)]
    [InlineData("""{"bonus_features":[[0,0,"TB","99"]]}""", 0, 0)]
    [InlineData("""{"bonus_features":[[0,0,"TB","150"],[1,0,"TB","100"]]}""", 2, 1)]
    [InlineData("""{"bonus_features":[[0,0,"JP","Minor"]]}""", 1_000, 1)]
    [InlineData("""{"bonus_features":[[0,0,"TB","500"]],"coin_collection":{"coins":70,"times":9}}""", 70, 9)]
    public void A_spin_adds_a_hundredth_of_its_bonus_symbols_and_it_is_stored(string reply, long wins, int times)
    {
        var record = new ZazodezuViduvozSpinRecord(Machine, 0);

        record.Take(new ZazodezuViduvozSpinResult(SpinReply.Result(0, reply)));
        record.SaveDataOnExit();

        Assert.Equal(($"{wins}", times), (Settings.GetString(WinsKey), Settings.GetInt(TimesKey)));
    }

    /// <summary>
    /// Wins and times stand or fall together: a text that is no number, or a negative one, also
    /// resets the stored 150 times to 0.
    /// </summary>
    [Theory]
    [InlineData("1234", 1234, 150)]
    [InlineData("much", 0, 0)]
    [InlineData("-5", 0, 0)]
    public void A_damaged_record_is_dropped(string stored, long wins, int times)
    {
        Settings.SetString(WinsKey, stored);
        Settings.SetInt(TimesKey, 150);

        var record = new ZazodezuViduvozSpinRecord(Machine, 0);

        Assert.Equal((wins, times), (record.collect_wins, record.collect_bonus_times));
    }

    [Fact]
    public void A_series_feeds_the_collection_only_with_the_spin_that_starts_it()
    {
        var record = new GameObject("scene").Add<ZazodezuViduvozHelper>().spinRecord;
        var controller = new GameObject("BackGround").Add<ZazodezuViduvozController>();
        var reply = SpinReply.Series(lineWin: 0, bonus: 5_000, respins: 3, backendCoins: 0);
        foreach (var element in reply["spin_list"]!.AsArray())
        {
            element!["bonus_features"] = JsonNode.Parse("""[[0,0,"TB","5000"]]""");
        }

        foreach (var result in new ZazodezuViduvozSpinResultList(reply).resultList)
        {
            // The flag is set only after a result is handed over, so the first one still counts:
            // 5,000 / 100 = 50 and one time. The later ones hold the same symbol and add nothing.
            controller.UpdateSpinResultData(result);
            ThemeSession.Instance._IsInRespin = true;
        }

        Assert.Equal((50, 1), (record.collect_wins, record.collect_bonus_times));
    }

    /// <summary>
    /// The number in the sound's name counts the full columns up to the one that stops; a column
    /// with a single scatter neither sounds nor counts. In "p.F.." one full column and two to come
    /// can still make three, yet in free spins the same reels stay silent.
    /// </summary>
    [Theory]
    [InlineData("FFF..", 2, false, "scatter_3")]
    [InlineData("Fp...", 1, false, null)]
    [InlineData("p.F..", 2, false, "scatter_1")]
    [InlineData("p.F..", 2, true, null)]
    [InlineData("F..F.", 3, false, "scatter_2")]
    [InlineData("F..F.", 3, true, null)]
    public void Only_full_columns_sound_and_only_while_three_can_come(
        string columns, int column, bool isFree, string? sound)
    {
        // "F" is a column full of scatters, "p" one with a single scatter.
        int[] top = [.. columns.Select(each => each == '.' ? 4 : 0)];
        int[] lower = [.. columns.Select(each => each == 'F' ? 0 : 5)];
        ThemeSession.Instance._IsFreeSpin = isFree;

        Assert.Equal(sound, new ZazodezuViduvozRotationUnitHelper()
            .GetScatterSound(TestMachine.Result(top, lower, lower), column));
    }
}
