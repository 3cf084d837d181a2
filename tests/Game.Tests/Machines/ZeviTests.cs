/*
 * Checks that a series keeps the reply's queue of lightning rewards as texts, that a spin lists
 * its struck cells in that order, and that the queue survives being stored and read back.
 */
using System.Text.Json.Nodes;
using Rovav.Game.Tests.Slots;
using VELKRovav.zevi;

namespace Rovav.Game.Tests.Machines;

/// <summary>What Bolt Summit makes of the queue of a series.</summary>
public class ZeviTests : GameTest
{
    private const string Series = """
        {"lightning_list":[300,"mini","400"],"spin_list":[
          {"item_list":[[2,2,1],[3,3,3],[3,3,3],[3,3,3],[2,3,3]],
           "bonus_features":[[4,0,"LK",300],[0,0,"TB","100"],[0,1,"LK","mini"]]}]}
        """;

    public ZeviTests()
    {
        TestMachine.Open("Zevi", tallSymbol: -1, symbols: 15);
    }

    /// <summary>
    /// By cells, mini at 0,1 would come before 300 at 4,0. The TB coin is no lightning, and 400 has
    /// no cell in this spin, so only the first two are struck.
    /// </summary>
    [Fact]
    public void Lightning_strikes_in_the_order_of_the_queue_and_not_of_the_cells()
    {
        var series = new ZeviSpinResultList(JsonNode.Parse(Series)!);

        var struck = ((ZeviSpinResult)series.resultList[0]).GetLkFeature();

        Assert.Equal(["300", "mini", "400"], series.lightning_list);
        Assert.Equal(series.lightning_list[..2], struck.Select(feature => feature.reward));
    }

    [Fact]
    public void A_stored_series_comes_back_with_its_queue()
    {
        // This queue lacks the 400 of the series, so what comes back was stored with the state and
        // not read from the reply again.
        new ZeviThemeRespinState("Zevi", JsonNode.Parse(Series)!, 2) { lightning_list = ["300", "mini"] }.Serializer();

        var state = ZeviThemeRespinState.UnSerializer("Zevi")!;

        Assert.Equal(["300", "mini"], state.lightning_list);
        Assert.Equal(2, state._RespinLeft);
    }
}
