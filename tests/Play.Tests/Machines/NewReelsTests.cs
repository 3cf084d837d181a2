/*
 * Wins a free game on four machines, keeps the result that won it, plays on to rest and compares
 * that result with the symbols on the reels. The result has to be fetched before the rest, while
 * the free game is still ahead.
 */
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>Machines whose base game begins on new reels when it comes back from a free game.</summary>
public sealed class NewReelsTests() : PlayTest("--seed", "14")
{
    [Theory]
    [InlineData("VadavIdeza")]
    [InlineData("RorevUdodid")]
    [InlineData("ZarudArevov")]
    [InlineData("ZovarededUruzeruri")]
    public void They_show_again_what_won_the_free_game(string machine)
    {
        Run("set level 31", "set coins 90000000", "enter " + machine, "set outcome freespin", "click Button_Spin");
        Assert.True(Session.RunUntil(() => ThemeSession.Instance.HitFreeSpinResult is not null, 60));
        var won = ThemeSession.Instance.HitFreeSpinResult!;
        // A machine without a ThunderStorm gives an empty list, which must then match an empty
        // find on the reels.
        var scarabs = ThunderStorm.Instance?.GetBonusPos() ?? [];

        Run("rest");

        Assert.False(ThemeSession.Instance.IsFreeSpin());
        var reels = RotationController.Instance!;
        // Both sides run column by column, so a symbol in the right row of a wrong column fails
        // too.
        Assert.Equal(
            Enumerable.Range(0, 5).SelectMany(column => won.GetItemList(column)).Select(item => item.symbol.ItemID),
            Enumerable.Range(0, 5).SelectMany(column => Enumerable.Range(0, 3).Select(row =>
                reels.GetItemImage(column, row)!.Item.symbol.ItemID)));

        // Those of Dune Squall lie over other symbols.
        Assert.Equal(machine == "ZarudArevov", scarabs.Count > 0);
        Assert.Equal(scarabs, from column in Enumerable.Range(0, 5)
                              from row in Enumerable.Range(0, 3)
                              where reels.GetItemImage(column, row)!.Image.GameObject.FindChild(ThunderStorm.ImageName) is not null
                              select new Position(column, row));
    }
}
