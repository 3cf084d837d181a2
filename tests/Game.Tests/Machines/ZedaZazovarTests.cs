/*
 * Checks the two steps that a raw reply takes: ReplyRebuilder changes the JSON in place, then
 * ZedaZazovarSpinResult reads reels and held symbols from it. The tests compare either the rebuilt
 * JSON or the values read from it. The constructor opens a machine with three columns before each
 * test.
 */
using System.Text.Json.Nodes;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zedazazovar;
using FeatureType = VELKRovav.zedazazovar.FeatureType;

namespace Rovav.Game.Tests.Machines;

/// <summary>Costume Revue: what the server's spins become before the reels show them.</summary>
public class ZedaZazovarTests : GameTest
{
    public ZedaZazovarTests() => TestMachine.Open("ZedaZazovar", columns: 3, tallSymbol: -1);

    /// <summary>
    /// -1 marks a reel between two symbols: the cell takes the symbol below it, and the column's
    /// number joins single_columns after the leading -1000. Two 0s on top of each other become 32.
    /// A hit line that ends in 0 ends in 3 afterwards, while one that ends in 2 is kept.
    /// </summary>
    [Fact]
    public void A_reel_that_rests_between_two_symbols_shows_the_lower_one_twice()
    {
        var spin = Rebuild("""{"item_list":[[3,-1,7],[0,0,4],[1,2,5]],"hit_lines":[[4,50,0],[5,20,2]]}""");
        Assert.Equal("[[3,7,7],[32,32,4],[1,2,5]]", spin["item_list"]!.ToJsonString());
        Assert.Equal("[-1000,0]", spin["single_columns"]!.ToJsonString());
        Assert.Equal("[[4,50,3],[5,20,2]]", spin["hit_lines"]!.ToJsonString());
    }

    /// <summary>
    /// single_columns and hit_lines are added even to an empty spin, while a missing item_list
    /// stays missing.
    /// </summary>
    [Fact]
    public void A_spin_without_wins_has_no_lines() =>
        Assert.Equal("""{"single_columns":[-1000],"hit_lines":[]}""", Rebuild("{}").ToJsonString());

    /// <summary>
    /// Column 0 becomes 3, 7, 7, so its row 2 leads back to row 1, where the 7 begins. Row 0 and
    /// the columns without -1 keep their own cells.
    /// </summary>
    [Fact]
    public void A_cell_of_a_reel_between_two_symbols_is_drawn_where_its_symbol_is()
    {
        var result = new ZedaZazovarSpinResult(Rebuild("""{"item_list":[[3,-1,7],[4,5,6],[1,2,5]]}"""));
        Assert.Equal(new Position(0, 1), result.GetShownCell(new Position(0, 2)));
        Assert.Equal(new Position(0, 0), result.GetShownCell(new Position(0, 0)));
        Assert.Equal(new Position(1, 2), result.GetShownCell(new Position(1, 2)));
    }

    [Theory]
    [InlineData("""[1,2,"TB",500000]""", FeatureType.money, 500_000, 6)]
    [InlineData("""[1,2,"TF","ANGEL"]""", FeatureType.angel, 0, 14)]
    [InlineData("""[1,2,"TF","minor"]""", FeatureType.minor, 0, 10)]
    public void Held_symbols_are_coins_jackpots_or_performers(string entry, FeatureType type, long value, int symbol)
    {
        var feature = ZedaZazovarFeature.Read(JsonNode.Parse(entry))!.Value;
        Assert.Equal((new Position(1, 2), type, value, symbol),
            (feature.Pos, feature.type, feature.Value, feature.ItemID));
    }

    /// <summary>
    /// An unknown name, a number in place of a name and an entry that is too short are skipped with
    /// a logged error. The two good coins remain, one short of a series.
    /// </summary>
    [Theory]
    [InlineData("""[1,2,"TF","juggler"]""")]
    [InlineData("""[1,2,"TF","4"]""")]
    [InlineData("""[1,2]""")]
    public void An_unknown_held_symbol_is_left_out(string entry)
    {
        var spin = Rebuild(
            $$"""{"item_list":[[1,2,3],[4,5,6],[7,8,9]],"bonus_features":[{{entry}},[0,0,"TB",5],[0,1,"TB",5]]}""");
        var result = new ZedaZazovarSpinResult(spin);
        Assert.Equal(2, result.currentFeatureList.Count);
        Assert.False(result.IsHitRespin);
        ExpectError("Unknown feature");
        ForgetLines();
    }

    /// <summary>
    /// The mini counts towards the three just as the coins do. Order() sorts by column and then by
    /// row, whatever the order in the reply.
    /// </summary>
    [Fact]
    public void Three_held_symbols_start_a_series_that_pays_them_column_by_column()
    {
        var result = new ZedaZazovarSpinResult(Rebuild("""
            {"item_list":[[1,2,3],[4,5,6],[7,8,9]],
             "bonus_features":[[2,0,"TB",5],[0,2,"TB",5],[0,1,"TF","mini"]]}
            """));
        Assert.True(result.IsHitRespin);
        Assert.Equal([new Position(0, 1), new Position(0, 2), new Position(2, 0)],
            result.currentFeatureList.Order().Select(feature => feature.Pos));
    }

    private static JsonNode Rebuild(string spin)
    {
        var node = JsonNode.Parse(spin)!;
        ReplyRebuilder.Rebuild(node);
        return node;
    }
}
