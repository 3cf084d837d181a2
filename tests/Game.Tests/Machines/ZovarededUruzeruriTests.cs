/*
 * Checks how a reply with five columns becomes three reels, and how a series of respins is
 * restored, dropped, marked and paid. In a free spin columns 1 to 3 merge into reel 1 and column 4
 * becomes reel 2, and the positions of coins and wilds have to follow. The constructor creates the
 * controller and the helper, which the tests on stored series use together: the helper keeps the
 * mark, and the controller's Check acts on it. The free spin flag lives in the shared ThemeSession
 * and is set before a result is made.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKModel;
using VELKNet;
using VELKRovav;
using VELKRovav.zovarededuruzeruri;

namespace Rovav.Game.Tests.Machines;

/// <summary>
/// How Storm Rails puts five columns on three reels, and what it makes of a stored or a refused series.
/// </summary>
public class ZovarededUruzeruriTests : GameTest
{
    private const string Machine = "ZovarededUruzeruri";

    private const string FreeSpin = """
        {"item_list":[[4,5,6],[2,2,2],[2,2,2],[2,2,2],[6,2,5]],"bonus_count":2,
        "bonus_features":[[2,1,"JP","mini"],[4,1,"TB","500"]],"wild_in_line":[[[0,1],[2,1],[4,0]],[[4,1]]]}
        """;

    private readonly ZovarededUruzeruriThemeController _controller;

    public ZovarededUruzeruriTests()
    {
        TestMachine.Open(Machine, tallSymbol: -1, symbols: 34);
        _controller = new GameObject("BackGround").Add<ZovarededUruzeruriThemeController>();
        new GameObject("scene").Add<ZovarededUruzeruriHelper>();
    }

    /// <summary>
    /// Three columns of 2 become the single symbol 14. The coin at 2,1 moves to 1,0, as the giant
    /// symbol has one row, and the one at 4,1 to 2,1. The wilds of column 4 come from two lines and
    /// join to two cells from row 0 on reel 2; the other two stand alone and give nothing.
    /// </summary>
    [Fact]
    public void A_free_spin_shows_its_middle_columns_as_one_giant_symbol()
    {
        ThemeSession.Instance._IsFreeSpin = true;

        var result = new ZovarededUruzeruriSpinResult(SpinReply.Result(0, FreeSpin));

        Assert.Equal([[4, 5, 6], [14], [6, 2, 5]],
            result.ItemList.Select(column => column.Select(item => item.symbol.ItemID)));
        Assert.Equal([new(1, 0), new(2, 1)], result.Bonus_Feature.Select(feature => feature.position));
        Assert.Equal([new(2, 2, 0)], result.GetWildList());
    }

    /// <summary>
    /// These reels are made from symbols and not from a reply, and the 14 in the middle is
    /// exchanged for 18.
    /// </summary>
    [Fact]
    public void Reels_that_stop_unanswered_in_a_free_game_show_no_win()
    {
        ThemeSession.Instance._IsFreeSpin = true;
        var symbols = Enumerable.Range(0, 34).Select(id => new Item(RovavResourcesLoader.GetSymbol(id))).ToList();

        var result = new ZovarededUruzeruriSpinResult([[symbols[4]], [symbols[14]], [symbols[5]]]);

        Assert.Equal(18, Assert.Single(result.ItemList[1]).symbol.ItemID);
    }

    /// <summary>
    /// The wilds of the lines are pooled, and only neighbouring rows of a column join: rows 0 and 2
    /// give nothing until row 1 fills the gap. The result names the column, the number of cells and
    /// the topmost row, whatever the order in the reply; a line that is null is skipped.
    /// </summary>
    [Theory]
    [InlineData("[[[1,0],[1,2]]]", null)]
    [InlineData("[[[1,2]],[[1,1]]]", 2, 1)]
    [InlineData("[[[1,2],[1,0]],null,[[1,1]]]", 3, 0)]
    public void Wilds_on_top_of_each_other_become_one(string wilds, int? count, int row = 0)
    {
        var result = new ZovarededUruzeruriSpinResult(SpinReply.Result(0, $$"""{"wild_in_line":{{wilds}}}"""));

        Assert.Equal(count is { } cells ? [new(1, cells, row)] : [], result.GetWildList());
    }

    [Theory]
    [InlineData("{\"spin_l", false)]
    [InlineData("{\"spin_list\":[{}]}", false)]
    [InlineData(null, true)]
    public void A_stored_series_that_is_damaged_or_of_a_finished_free_game_is_dropped(string? text, bool isOfFreeGame)
    {
        // An attribute takes only constants, so null stands for a sound series. That one is
        // dropped for its mark alone, as no free game is running.
        text ??= SpinReply.Series(0, 5_000, 2, 0).ToJsonString();
        new RespinState { _ThemeName = Machine, _SpinResultList = text }.Serializer();
        ZovarededUruzeruriHelper.Instance!.SetRespinHitInFree(isOfFreeGame);

        // Shows that the series was really stored; without this the null after Check would prove
        // nothing.
        Assert.NotNull(RespinState.UnSerializer(Machine));

        _controller.Check();

        RemoveErrors("");
        Assert.Equal((null, false), (RespinState.UnSerializer(Machine), ThemeSession.Instance.IsInRespin()));
    }

    /// <summary>
    /// The mark is kept by player: with one shared place, the false of player 8 would overwrite the
    /// true of player 7.
    /// </summary>
    [Fact]
    public void A_series_of_another_player_on_the_same_computer_keeps_its_own_mark()
    {
        var helper = ZovarededUruzeruriHelper.Instance!;
        foreach (var (player, isOfFreeGame) in new[] { (7, true), (8, false) })
        {
            UserData.user.SetUserID(player);
            _ = new RespinState(Machine, SpinReply.Series(0, 5_000, 2, 0));
            helper.SetRespinHitInFree(isOfFreeGame);
        }

        UserData.user.SetUserID(7);
        Assert.True(helper.GetRespinHitInFree());
    }

    /// <summary>
    /// The coins of the message are credited, not the 900 on show, so a reply of 0 adds nothing and
    /// is reported as a mismatch. A code other than 0 adds nothing even though the message names
    /// 900.
    /// </summary>
    [Theory]
    [InlineData(0, 900, 900, true)]
    [InlineData(0, 0, 0, false)]
    [InlineData(1, 900, 0, false)]
    public void A_series_credits_what_the_server_has_paid(int code, long coins, long credited, bool isAsShown)
    {
        long before = UserData.user.Coins;

        _controller.OnCollectRespond(
            new ReceiveMessage(code, "", "collect_spin_coins", new JsonObject { ["coins"] = coins }), 7, 900, "");

        RemoveErrors("Collect Respin Msg Error");
        Assert.Equal((credited, isAsShown), (UserData.user.Coins - before, _controller.HasPaidWhatItShows));
    }
}
