/*
 * Covers jackpots and mini games of two star machines. A reply can carry mini games beside its
 * grid, and the result splits them off as further spins, each with its own symbols and jackpot, if
 * the star counts agree with their number. The strip test then lays such mini results out on a
 * long reel. Jackpot amounts are tested for their short text and for the claims made at a given
 * bet.
 */
using System.Text.Json.Nodes;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.rozovavarezedivo;
using VELKRovav.zaradevavivere;

namespace Rovav.Game.Tests.Machines;

/// <summary>What Classic Stars and Tinsel Stars make of their replies and their jackpots.</summary>
public class StarMachinesTests : GameTest
{
    private const string ThreeMiniSpins = """
        [{"game_id":1,"item_list":[2,4,-1]},
         {"game_id":4,"item_list":[1,1,1],"total_wins":25000,"win_ratio":25,"jackpot":"game_4"},
         {"game_id":5,"item_list":[1,6,-1],"total_wins":10000,"win_ratio":10}]
        """;

    public StarMachinesTests()
    {
        TestMachine.Open("ZaraDeVavivere", tallSymbol: -1, symbols: 29);
    }

    /// <summary>
    /// Digits beyond the second decimal are cut off, so 999,999 gives 999.99K and never 1,000.00K,
    /// which would promise more than is there. Billions are the largest unit here, so larger sums
    /// keep a thousands separator.
    /// </summary>
    [Theory]
    [InlineData(999, "$999.00")]
    [InlineData(1_000, "$1.00K")]
    [InlineData(999_999, "$999.99K")]
    [InlineData(12_345_678, "$12.34M")]
    [InlineData(1_234_567_890_000, "$1,234.56B")]
    public void A_jackpot_is_shortened_without_rounding_up(long coins, string text) =>
        Assert.Equal(text, ZaraDeVavivereJackpotInfo.Shorten(coins));

    [Fact]
    public void Only_open_jackpots_are_claimed_with_their_growth_and_amounts_that_the_entry_lacks_are_the_flat_ones()
    {
        ThemeSession.Instance.EnterThemeData = JsonNode.Parse("""{"jackpot_info":{"jp_min":[1,3,12,30]}}""");
        ThemeSession.Instance.TotalBets = 50_000;
        var jackpots = new ZaraDeVavivereJackpotInfo();

        jackpots.UpdataValue(50_000);

        var claims = jackpots.GetInfo(50_000);
        // 600,075 is 12 times the bet, from the entry's list, and 75 of growth; 500,075 is 10
        // times the bet with the same growth. The other two are plain multiples, 25 and 1,000
        // times the bet, with no growth added.
        Assert.Equal(
            [600_075, 1_250_000, 500_075, 50_000_000],
            ((string[])["rapid_fire_5", "rapid_fire_6", "game_1", "game_5"]).Select(tier => (long)claims[tier]!));
    }

    [Fact]
    public void The_mini_games_are_taken_out_of_the_spin_that_starts_them()
    {
        // The stars add up to 3, which is the number of mini games.
        var result = Read("[1,0,0,1,1]");
        var spins = result.MiniSpins.Cast<ZaraDeVavivereSpinResult>().ToList();

        // The mini games' 35,000 is taken off the total of 37,000, and the class of the win
        // follows the remaining 2,000. Otherwise their coins would count both here and in the
        // spins.
        Assert.Equal((2000, WinType.SMALL_WIN_30, 3), (result.TotalWins, result.WinType, result.RespinLeft));
        Assert.Equal([2, 1, 0], spins.Select(spin => spin.RespinLeft));
        Assert.Equal([24, 22, 23], spins.Select(spin => spin.GetSymbol(0, 1).ItemID));
        Assert.Equal(
            [null, new(StarJackpotType.classic_4, 25000), null], spins.Select(spin => spin.jackpotWin));
    }

    /// <summary>
    /// The stars add up to 4, to 2 or to nothing, while the reply has three mini games. In that
    /// case none is started and the full 37,000 stays with the spin, so no coins are lost.
    /// </summary>
    [Theory]
    [InlineData("[1,1,0,1,1]")]
    [InlineData("[2]")]
    [InlineData("null")]
    public void Stars_that_do_not_match_their_spins_leave_an_ordinary_win(string stars)
    {
        var result = Read(stars);

        Assert.Equal((false, 37000, 0), (result.isHitMiniGame, result.TotalWins, result.RespinLeft));
    }

    [Fact]
    public void A_strip_stops_on_each_result_and_half_a_symbol_short_of_a_blank()
    {
        var strip = new MiniStrip(game: 4, column: 2, [Spin(1, wild: 3), Spin(-1), Spin(6)]);

        Assert.Equal((174, 21, 27), (strip.Ids.Length, strip.Ids[55], strip.Ids[163]));
        // Each result lies 54 symbols after the one before. The second is a blank, -1, so the
        // strip stops half a symbol early, at 108 - 0.5. The symbol that is hit stands one place
        // beyond the travel, hence the ids at 55 and 163 above.
        Assert.Equal([54, 107.5f, 162], Enumerable.Range(0, 3).Select(strip.TravelAfter));
        Assert.DoesNotContain(19, strip.Ids);

        // The strip is for column 2, so the symbol and the wild under test go in the last place.
        static MiniSpinResult Spin(int symbol, int wild = 2) => new(5, null, [2, 2, symbol], 0, [5, 5, wild]);
    }

    private static ZaraDeVavivereSpinResult Read(string stars) => new(JsonNode.Parse($$"""
        {"item_list":[[9,9,9],[9,9,9],[9,9,9],[9,9,9],[9,9,9]],"total_wins":37000,"win_ratio":37,
         "mini_game_wins":35000,"star_counts":{{stars}},"mini_games":{{ThreeMiniSpins}}}
        """)!);
}
