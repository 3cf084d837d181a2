/*
 * Follows a respin series whose fires change the cells already held, and the respin state that is
 * stored between visits. The series is parsed once from a JSON text that the tests share; FindHeld
 * then tells what a cell holds after a given spin. The state test saves through the constructor,
 * alters the stored JSON and reads it back with UnSerializer.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.vozaviru;

namespace Rovav.Game.Tests.Machines;

/// <summary>What Cinder Forum makes of a series that it takes up again.</summary>
public class VozaViruTests : GameTest
{
    /// <summary>
    /// Six symbols for each column, where the first spin of the series has only three.
    /// </summary>
    private const string Cells = "[[2,2,3,0,1,11],[2,2,2,3,3,3],[2,2,3,3,3,3],[3,3,3,3,3,3],[3,3,3,3,3,3]]";

    /// <summary>
    /// Two fires at once hit a value and a jackpot; a later fire hits the value and one of those fires.
    /// </summary>
    private const string Series = $$"""
        {"level_up_info":{"level":5},"spin_list":[
          {"item_list":[[2,2,1],[3,3,3],[3,3,3],[3,3,3],[3,3,3]],"bonus_features":[[0,1,"JP","mini"],[0,0,"TB","100"]]},
          {"item_list":{{Cells}},"rows":3,"bonus_features":[[1,0,"FIRE","30"],[1,1,"FIRE","40"]],"bonus_fires":[[0,0],[0,1]]},
          {"item_list":{{Cells}},"rows":4,"bonus_features":[[2,0,"FIRE","50"],[2,1,"ROW","60"]],"bonus_fires":[[0,0],[1,0]]}]}
        """;

    public VozaViruTests()
    {
        // The faint symbols go up to id 24, so the machine needs more symbols than the plain ids
        // alone would ask for.
        TestMachine.Open("VozaViru", tallSymbol: -1, symbols: 25);
    }

    /// <summary>
    /// Each fire doubles what it hits: 100 is hit twice in spin 1 and becomes 400, then once in
    /// spin 2 and becomes 800. The fire of 30 is itself hit and becomes 60. The jackpot keeps its
    /// name, and a cell whose feature comes in a later spin is still null.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, "100")]
    [InlineData(0, 0, 1, "400")]
    [InlineData(0, 0, 2, "800")]
    [InlineData(0, 1, 2, "mini")]
    [InlineData(1, 0, 2, "60")]
    [InlineData(2, 1, 1, null)]
    public void Cells_hold_what_the_fires_so_far_have_made_of_them(int column, int row, int shown, string? reward)
    {
        var series = new VozaViruSpinResultList(JsonNode.Parse(Series)!);

        // Asking must not double anything by itself.
        series.FindHeld(new Position(column, row), shown);

        Assert.Equal(reward, series.FindHeld(new Position(column, row), shown)?.reward);
    }

    [Fact]
    public void Only_respins_are_read_with_six_rows_of_faint_symbols_and_the_first_spin_keeps_its_new_level()
    {
        var results = new VozaViruSpinResultList(JsonNode.Parse(Series)!).resultList;

        Assert.Equal([2, 2, 1], results[0].GetItemList(0).Select(item => item.symbol.ItemID));
        // The column 2, 2, 3, 0, 1, 11 keeps its two 2s, and the other four are exchanged for
        // faint symbols. The first spin above keeps its plain ids.
        Assert.Equal([2, 2, 16, 15, 16, 24], results[1].GetItemList(0).Select(item => item.symbol.ItemID));
        Assert.Equal(5, (int)results[0].LevelUpInfo!["level"]!);
    }

    [Theory]
    [InlineData("5", 5)]
    [InlineData("0", 3)]
    [InlineData("99", 6)]
    [InlineData("-2", 3)]
    public void Stored_rows_come_back_within_the_grid(string stored, int rows)
    {
        // The object is not needed; making it stores the state that is altered below.
        _ = new VozaViruThemeRespinState("VozaViru", JsonNode.Parse(Series)!, 3);
        string key = ThemeRespinState.GetThemeSaveKey("VozaViru");
        var json = JsonNode.Parse(Settings.GetString(key)!)!;
        json["_Respin_Row"] = JsonNode.Parse(stored);
        Settings.SetString(key, json.ToJsonString());

        // Rows are held between 3 and 6, so 0 and -2 come back as 3 and 99 as 6.
        Assert.Equal(rows, VozaViruThemeRespinState.UnSerializer("VozaViru")!._Respin_Row);
    }
}
