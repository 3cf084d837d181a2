/*
 * Checks how a known screen turns into hit lines and coins. One test gives a fixed grid straight
 * to Board and writes the wins with ReplyWriter, so no chance is involved. The others build small
 * machines from JSON and spin them, mostly with reels of a single symbol, so that the rules in the
 * data alone decide the result.
 */
using System.Text.Json;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

public class PayTests
{
    /// <summary>
    /// The place in each list is the number of equal symbols less one, so three of symbol 3 pay 5
    /// and five pay 100. These are multiples of the line bet, which is a tenth of the bet.
    /// </summary>
    private const string Pays =
        """ "lineBets": 10, "pays": { "1": [0, 0, 50], "3": [0, 0, 5, 20, 100], "4": [0, 2, 8] } """;

    [Theory]
    [InlineData( // a wild two cells high
        "[[7,5,9],[1,1,8],[10,11,5],[6,11,3],[9,8,7]]",
        "[[17,5,3,10,0],[20,5,3,10,0],[42,5,3,10,0]]",
        "[[[1,1]],[[1,0]]]")]
    [InlineData( // what three doors reveal
        "[[4,5,9],[8,5,3],[5,5,10],[7,9,11],[6,3,8]]",
        "[[1,5,3,10,0],[16,5,3,10,0],[28,5,3,10,0],[41,5,3,10,0]]",
        null)]
    [InlineData( // wilds at the left stand for the first other symbol; a scatter ends the line
        "[[1,9,9],[1,10,10],[5,7,7],[0,8,8],[5,3,3]]",
        "[[2,5,3,10,0],[6,7,3,10,0],[22,7,3,10,0],[29,7,3,10,0],[35,5,3,10,0],[49,7,3,10,0]]",
        "[[[0,0],[1,0]]]")]
    public void Lines_pay_from_the_left(string grid, string expected, string? wilds)
    {
        var data = TestMachines.Find("VederErud").Data;
        var screen = JsonSerializer.Deserialize<int[][]>(grid)!;
        var wins = new Board(data, new() { Reels = data.Reels }).Evaluate(screen);
        var result = new ReplyWriter(data).Result(new(screen) { Lines = wins }, 100);

        Assert.Equal(expected, result["hit_lines"]!.ToJsonString());
        // Without a wild in a winning line the reply has no such list, which the null in the
        // second case stands for.
        Assert.Equal(wilds, result["wild_in_line"]?.ToJsonString());
    }

    /// <summary>Each reel has one symbol only, so the screen is known. The bet is 100, a line bet 10.</summary>
    [Theory]
    [InlineData(
        "4 4 3 3 3", """ "rows": 1, "lines": [[0,0,0,0,0]], "paying": "BothSides" """,
        70, "[[1,4,2,2,0]]", "[[1,3,3,5,0]]")]
    [InlineData(
        "3 3 1 3 3", """ "rows": 1, "lines": [[0,0,0,0,0]], "paying": "BothSides" """,
        1000, "[[1,3,5,100,0]]", null)]
    [InlineData("1 2 2", """ "rows": 1, "lines": [[0,0,0]], "wilds": [1, 2] """, 500, "[[1,1,3,50,0]]", null)]
    [InlineData("1 2 -1", """ "rows": 1, "lines": [[0,0,0]], "wilds": [1, 2] """, 0, null, null)]
    [InlineData("3 3 3 4 4", """ "lineCount": 2 """, 100, "[[1,3,3,5,0],[2,3,3,5,0]]", null)]
    [InlineData(
        "3 1 3 4", """ "heights": [1, 2, 2, 1], "paying": "Ways" """,
        200, "[[-1,3,3,20,0,[[0,0],[1,0],[1,1],[2,0],[2,1]]]]", null)]
    [InlineData("1 1 3", """ "rows": 1, "paying": "Ways" """, 50, "[[-1,3,3,5,0,[[0,0],[1,0],[2,0]]]]", null)]
    [InlineData(
        "0 9 3", """ "rows": 2, "lines": [], "scatters": [0, 9], "scatterPays": { "3": 2, "5": 9 } """,
        200, null, null)]
    public void Data_decides_how_a_screen_pays(
        string symbols, string rules, long coins, string? lines, string? fromRight)
    {
        var reels = JsonSerializer.Serialize(symbols.Split(' '));
        var machine = TestMachines.Make($$"""{ "name": "Small", {{Pays}}, "reels": {{reels}}, {{rules}} }""");
        var reply = machine.Spin(MachineState.Empty, new SpinRequest(100), new Random(1));

        // In the first case 2 from the left and 5 from the right make 7 line bets of 10, which is
        // 70. With ways, 1 x 2 x 2 matching cells turn a pay of 5 into 20. Scatters pay on the
        // whole bet: two reels of two rows show 4, which has no entry of its own and takes that
        // for 3, so 2 x 100 = 200.
        Assert.Equal((coins, coins), (reply.Data.Coins(), reply.Credit));
        Assert.Equal(lines, reply.Data["hit_lines"]?.ToJsonString());
        Assert.Equal(fromRight, reply.Data["reverse_hit_lines"]?.ToJsonString());
    }

    [Fact]
    public void Reel_may_show_several_scatters_where_the_data_allows_it()
    {
        var machine = TestMachines.Make(
            $$"""{ "name": "Small", {{Pays}}, "lines": [], "reels": ["0:5 3:4 4:4"], "stacksScatters": true }""");
        // One generator serves all the spins, as a new one with the same seed would repeat the
        // same screen. The maximum of 2 means that some screen shows two scatters and none shows
        // more.
        var random = new Random(1);
        var grids = Enumerable.Range(0, 100)
            .Select(_ => machine.Play(MachineState.Empty, new(100), random)!.Outcome.Grid);
        Assert.Equal(2, grids.Max(grid => grid.CountOf(0)));
    }
}
