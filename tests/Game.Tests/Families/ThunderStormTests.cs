/*
 * Plays the respin feature without a server: replies made from short digit strings go to the
 * scene, which picks cells for them, and the frame is told of those cells as if the reels had
 * stopped there. Marks are set by clicking the frame's cells. Trigger has to come first, as it
 * gives the session its respins and builds the frame around the symbols already placed; Land then
 * adds more. Two further tests feed the scene and the rotation rules directly.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zarudarevov;

namespace Rovav.Game.Tests.Families;

/// <summary>
/// Where the client puts the bonus symbols that it is told of, and how the player marks cells for them.
/// </summary>
public class ThunderStormTests : GameTest
{
    private readonly ThunderStorm _storm;

    public ThunderStormTests()
    {
        var loader = TestMachine.Open(tallSymbol: -1, symbols: 28);
        // Pressing a cell goes through its Button, so the template needs one, and it must be
        // stored before a frame is built from it.
        var cell = new GameObject("cell");
        cell.Add<Image>();
        cell.Add<Button>();
        loader.Templates[ThunderStorm.Path_frame_cell] = Template.Capture(cell);
        new GameObject("Reels").Add<GridRotationController>().Initialize();
        _storm = new GameObject("Scene").Add<ZarudArevov>();
        _storm.ResetPostionList();
    }

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>
    /// Six of fifteen cells are taken, which leaves nine. Three marks close the choice to the
    /// marked cells, and pressing one of them again opens all nine.
    /// </summary>
    [Fact]
    public void Doubled_symbols_land_on_the_marks_that_are_left_and_the_third_doubles_all()
    {
        var frame = Trigger(6);
        var free = Selectable(frame);
        Assert.Equal(9, free.Count);
        free[..3].ForEach(Press);
        Assert.Equal(free[..3], Selectable(frame));
        Press(free[0]);
        Assert.Equal(free, Selectable(frame));
        Press(free[8]);
        List<Position> marked = [free[1]._Position, free[2]._Position, free[8]._Position];
        var first = _storm.GetBonusPos();
        UILogicController.Event_OnRotationStart!();
        Session.ReSpinLeft--;

        // Six plain symbols fill the six unmarked cells, and the two doubled ones must go to two
        // of the three marks.
        Land(frame, "111111 22");
        Assert.Equal(2, _storm.x2Position.Intersect(marked).Count());
        Assert.False(frame.IsAllMulti);
        // One marked cell is left. The doubled symbol takes it, which doubles all; the plain one
        // finds the grid full, so the count stays at 15.
        Land(frame, "2 1");
        Assert.True(frame.IsAllMulti);
        Assert.Equal(15, _storm.GetBonusPos().Distinct().Count());
        Assert.Equal(marked, _storm.BonusFeatureList.Where(bonus => bonus.multi == 2).Select(bonus => bonus.position));

        // Going back must give the six cells of the trigger, without the ones that landed later.
        _storm.RestoreHitRespin();
        Assert.Equal(first, _storm.GetBonusPos());
    }

    /// <summary>
    /// Thirteen symbols leave two cells, so the usual third mark can't be set and the choice must
    /// end after the second.
    /// </summary>
    [Fact]
    public void A_grid_with_two_free_cells_needs_only_two_marks()
    {
        var chain = new GameObject("BackGround");
        var frame = Trigger(13);

        Press(Selectable(frame)[0]);
        Assert.Equal(AnimationState.RespinChange, chain.Get<AnimationChain>()!.animationState);
        Press(Selectable(frame)[1]);
        Assert.Equal(AnimationState.None, chain.Get<AnimationChain>()!.animationState);
    }

    /// <summary>
    /// What is placed is the least of the symbols listed, the count given and the fifteen cells: 2
    /// of a promised 5, 1 of 3 listed, 15 of 17.
    /// </summary>
    [Theory]
    [InlineData("212", 3, 3)]
    [InlineData("11", 5, 2)]
    [InlineData("111", 1, 1)]
    [InlineData("11111 11111 11111 11", 17, 15)]
    public void A_reply_that_breaks_the_rules_is_placed_as_far_as_it_can_be(string factors, int count, int placed)
    {
        _storm.SetBonusPostion(Result(factors, count));

        Assert.Equal(placed, _storm.GetBonusPos().Distinct().Count());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 14)]
    public void A_free_spin_shows_its_own_symbols_and_counts_its_own_wilds_as_scatters(bool isFree, int shift)
    {
        // Set before the reply is read, since neither the result nor the rules are told by an
        // argument that the spin is free.
        Session._IsFreeSpin = isFree;
        var result = new ZarudArevovSpinResult(
            SpinReply.Result(0, """{"item_list":[[0,5,7],[4,1,6],[4,5,6],[0,5,6],[4,5,6]],"pyramid":["2",1,5]}"""));
        var rules = new ZarudArevovRotationUnitHelper();

        Assert.Equal([shift, 5 + shift, 7 + shift], result.GetItemList(0).Select(item => item.symbol.ItemID));
        Assert.Equal([1, 2], Enumerable.Range(0, 5).Where(column => rules.IsSpeedUp(result, column)));
        Assert.Equal("scatter_2", rules.GetFastStopScatterSound(result));
        // The column comes as the text "2" and the rest as numbers, and both forms must be read.
        Assert.Equal([(new Position(2, 1), 5)], result.GetPyramidDataInColumn(2));
    }

    /// <param name="factors">A digit for each bonus symbol.</param>
    private static ThunderStormSpinResult Result(string factors, int? count = null)
    {
        var reply = SpinReply.Result();
        reply["bonus_features"] = new JsonArray(
            [.. factors.Where(char.IsDigit).Select(factor => new JsonArray(1000, factor - '0'))]);
        reply["bonus_count"] = count ?? factors.Count(char.IsDigit);
        return new(reply);
    }

    private static List<ThunderStormFrameCell> Selectable(Component frame) =>
        [.. frame.GameObject.GetInChildren<ThunderStormFrameCell>().Where(cell => cell.IsCanSelect)];

    private static void Press(ThunderStormFrameCell cell) => cell.Get<Button>()!.Click();

    private ThunderStormRespinFrameManamger Trigger(int bonuses)
    {
        Session.ReSpinLeft = Session.ReSpinCount = 3;
        _storm.SetBonusPostion(Result(new string('1', bonuses)));
        var frame = new GameObject("frame").Add<ThunderStormRespinFrameManamger>();
        frame.SetBonusPosition(_storm.GetBonusPos());
        frame.Init(5, 3);
        return frame;
    }

    /// <summary>
    /// Reports the cells of earlier symbols again along with the new ones, so the frame must bear
    /// hearing of a cell twice.
    /// </summary>
    private void Land(ThunderStormRespinFrameManamger frame, string factors)
    {
        _storm.SetBonusPostion(Result(factors));
        _storm.GetBonusPos().ForEach(frame.OnGridStoped);
    }
}
