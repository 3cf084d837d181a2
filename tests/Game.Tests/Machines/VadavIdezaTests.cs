/*
 * Checks how one machine parses wins, times its reels, grades bets, counts its jackpot meters and
 * starts up. Some tests pass plain values to static methods or new objects. Others first fill
 * ThemeSession.Instance or Settings and then build the object that reads them, an order that
 * matters because the scene component takes up its state while it is being added. xUnit makes a
 * new instance for each case, so the constructor opens the machine before each one.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKCom;
using VELKRovav;
using VELKRovav.vadavideza;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Brimming Gold reads its replies, counts its jackpots and takes up a free game.</summary>
public sealed class VadavIdezaTests : GameTest
{
    /// <summary>
    /// This must be the key under which the machine itself keeps the total of a free game, or the
    /// fallback to 900 would find nothing.
    /// </summary>
    private const string FreeWin = "vadavideza_free_win";

    public VadavIdezaTests() => TestMachine.Open("VadavIdeza", rows: 3, tallSymbol: -1);

    [Theory]
    [InlineData("\"Explosion\"", "\"900\"", JackpotType.EXPENSIVE)]
    [InlineData("\"goldminor\"", "900", JackpotType.GOLDMINOR)]
    [InlineData("\"\"", "900", null)]
    [InlineData("\"3\"", "900", null)]
    [InlineData("\"grand\"", "\"much\"", null)]
    public void A_jackpot_is_read_by_its_name_or_dropped(string name, string coins, JackpotType? tier)
    {
        // Name and coins go into the JSON as raw text, so the quotes in the test data decide
        // whether a value arrives as a string or as a number.
        var win = VadavIdezaSpinResult.ReadJackpot(
            JsonNode.Parse($$"""{"jackpot":{{name}},"jackpot_wins":{{coins}}}""")!);

        // A dropped jackpot is a null win, so both halves of the tuple are null; 900 is expected
        // only where a tier is.
        Assert.Equal((tier, tier is null ? null : 900), (win?.jackpotType, win?.coins));
    }

    /// <summary>
    /// Symbol 0 sounds where it extends the run, while 1 carries the run on in silence. In "0 1 0 4
    /// 0" columns 2 and 3 speed up, the 4 breaks the run, and the last 0 stays silent. In "1 1 0 4
    /// 4" the 0 sounds, but nothing speeds up.
    /// </summary>
    [Theory]
    [InlineData("0 1 4 4 4", "2", "0")]
    [InlineData("0 1 0 4 0", "2 3", "0 2")]
    [InlineData("0 4 0 0 0", "", "0")]
    [InlineData("1 1 0 4 4", "", "2")]
    public void Only_an_unbroken_run_from_the_left_speeds_up_and_sounds(string row, string fast, string sounding)
    {
        var result = new VadavIdezaSpinResult(
            [.. row.Split(' ').Select(id => (List<Item>)[new(RovavResourcesLoader.GetSymbol(int.Parse(id)))])]);
        var helper = new VadavIdezaRotationUnitHelper();

        Assert.Equal(fast, string.Join(' ', Enumerable.Range(0, 5).Where(column => helper.IsSpeedUp(result, column))));
        Assert.Equal(sounding,
            string.Join(' ', Enumerable.Range(0, 5)
                .Where(column => helper.GetScatterSound(result, column) is not null)));
    }

    /// <summary>
    /// In these cases the button equals the bet's index in the unlocked list, held between 1 and 5:
    /// 40,000 at index 3 gives 3, 10,000 at index 0 gives 1, and 100,000 at index 6 gives 5.
    /// </summary>
    [Theory]
    [InlineData(7, 10_000, 1)]
    [InlineData(7, 20_000, 1)]
    [InlineData(7, 40_000, 3)]
    [InlineData(7, 100_000, 5)]
    [InlineData(5, 60_000, 4)]
    [InlineData(2, 20_000, 1)]
    public void The_flames_mark_the_highest_button_that_the_bet_reaches(int unlocked, long bet, int button)
    {
        long[] bets = [10_000, 20_000, 30_000, 40_000, 60_000, 80_000, 100_000];

        Assert.Equal(button, BetExplainPlayer.GetBetLevel(bets[..unlocked], bet));
    }

    /// <summary>
    /// With five bets unlocked, 60,000 is the last of the list and still passes, so the limit is
    /// not simply the top unlocked bet.
    /// </summary>
    [Theory]
    [InlineData(7, 80_000, true)]
    [InlineData(7, 100_000, false)]
    [InlineData(5, 60_000, true)]
    public void The_panel_is_offered_up_to_its_highest_bet(int unlocked, long bet, bool isOffered)
    {
        long[] bets = [10_000, 20_000, 30_000, 40_000, 60_000, 80_000, 100_000];

        Assert.Equal(isOffered, BetExplainPlayer.IsOffered(bets[..unlocked], bet));
    }

    /// <summary>
    /// The winner's three picks and two to six others give lengths from 5 to 9. The set pools both
    /// families, and the many rounds are there so that each length turns up among random draws.
    /// </summary>
    [Fact]
    public void Only_the_won_tier_is_picked_three_times_and_it_comes_last()
    {
        HashSet<int> lengths = [];
        foreach (var family in (IReadOnlyList<JackpotType>[])[WildJackpotPicks.Plain, WildJackpotPicks.Gold])
        {
            for (int round = 0; round < 200; round++)
            {
                var won = family[round % family.Count];
                var picks = WildJackpotPicks.Draw(won);
                lengths.Add(picks.Count);

                Assert.Empty(picks.Except(family));
                Assert.Equal((won, 3), (picks[^1], picks.Count(pick => pick == won)));
                // Without the last pick the winner has only two left, so one limit of two covers
                // the winner and the losers alike.
                Assert.DoesNotContain(picks.SkipLast(1).CountBy(pick => pick), tier => tier.Value > 2);
            }
        }
        Assert.Equal([5, 6, 7, 8, 9], lengths.Order());
    }

    /// <summary>
    /// Both plain meters are reset before the growth and GOLDMAJOR after it. MAJOR stands at
    /// 1,000,000 + 160, and the gold one at 1,000,160 + 1,000,000, so the late reset has not taken
    /// the 160 away.
    /// </summary>
    [Fact]
    public void A_gold_jackpot_is_its_plain_one_with_a_second_base_and_has_no_reset_of_its_own()
    {
        const long bet = 10_000;
        var meters = new VadavIdezaJackpotInfo();
        meters.OnBetListChange(bet);
        meters.Reset(JackpotType.MAJOR, bet);
        meters.Reset(JackpotType.EXPENSIVE, bet);
        meters.UpdateIncrease(10);
        meters.Reset(JackpotType.GOLDMAJOR, bet);

        var sent = meters.GetInfo(bet)!.AsObject();
        Assert.Equal("explosion grand major minor mini goldmini goldminor goldmajor",
            string.Join(' ', sent.Select(tier => tier.Key)));
        Assert.Equal((50_000_120, 1_000_160, 2_000_160),
            ((long)sent["explosion"]!, (long)sent["major"]!, (long)sent["goldmajor"]!));
    }

    /// <summary>The server, which pays no more than has grown, calls the highest one by another name.</summary>
    [Fact]
    public void A_jackpot_that_has_just_been_won_starts_at_its_base()
    {
        // The growth has to be in the session before the meters are asked, and the key "explosion"
        // must lead to EXPENSIVE.
        ThemeSession.Instance.Jackpotinfo = JsonNode.Parse("""{"jp_growth":{"explosion":0,"grand":0}}""");
        var meters = new VadavIdezaJackpotInfo();
        // With no growth only the base is left: 5,000 times the bet for EXPENSIVE and 500 times
        // for GRAND.
        Assert.Equal((5_000_000_000, 500_000_000),
            (meters.GetValue(JackpotType.EXPENSIVE, 1_000_000), meters.GetValue(JackpotType.GRAND, 1_000_000)));
    }

    [Theory]
    [InlineData(4, 0, "900", 900)]
    [InlineData(0, 0, "900", 900)]
    [InlineData(4, 1500, "900", 1500)]
    [InlineData(4, 0, "damaged", 0)]
    public void A_waiting_free_game_gets_its_rows_and_the_servers_total_or_else_the_stored_one(
        int left, long told, string stored, long total)
    {
        var session = ThemeSession.Instance;
        // The flag comes as the text "TRUE" and must still count as golden. The case with nothing
        // left is taken up like the others.
        session._FreeSpinInfo.AddFreeSpin(7, left, left, left == 0 ? 1 : 0, 10_000,
            JsonNode.Parse("""{"rows":6,"golden":"TRUE"}"""), 0);
        (session._IsFreeSpin, session.TotalWins) = (left > 0, told);
        Settings.SetString(FreeWin, stored);

        var machine = new GameObject("scene").Add<VadavIdeza>();

        // A session total above zero wins, so 1500 beats the stored 900. At zero the stored text
        // is used, and text that is no number leaves the total at 0.
        Assert.Equal((6, true, total), (machine.Free_Rows, machine.IsHitGoleFree(), session.TotalWins));
        machine.DestroyNow();
    }

    [Fact]
    public void A_visit_without_a_free_game_drops_the_stored_total_and_shows_lines_for_two_seconds()
    {
        Settings.SetString(FreeWin, "900");

        new GameObject("scene").Add<VadavIdeza>();
        Assert.Equal((2, false, 0),
            (Constants.HIT_LINE_PLAYING_TIME, Settings.Has(FreeWin), ThemeSession.Instance.TotalWins));
    }
}
