/*
 * Checks which reels speed up and which sounds play as scatters land, for a helper that wants
 * scatters in neighbouring columns from the left and one that takes them anywhere. Symbol 0 is the
 * scatter in the rows built here.
 */
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class AnticipationTests : GameTest
{
    public AnticipationTests() => TestMachine.Open();

    /// <summary>
    /// A column speeds up when two counted scatters lie before it: with "0 1 2" adjacent, columns 2
    /// and 3 do, but 4 doesn't, as 3 breaks the run.
    /// </summary>
    [Theory]
    [InlineData(true, "0 1 2", "2 3", "scatter_1 scatter_2 scatter_3 - -", "scatter_3")]
    [InlineData(true, "0 2", "", "scatter_1 - - - -", "scatter_1")]
    [InlineData(true, "0 1 2 3 4", "2 3 4", "scatter_1 scatter_2 scatter_3 scatter_4 scatter_5", null)]
    [InlineData(false, "1 3", "4", "- scatter_1 - scatter_2 -", "scatter_2")]
    [InlineData(false, "3", "", "- - - - -", null)]
    public void Scatters_build_tension(
        bool isAdjacent, string scatters, string speedUps, string sounds, string? fastSound)
    {
        IRotationUnitHelper helper = isAdjacent ? new RotationUnitHelper01() : new RotationUnitHelper02();
        int[] columns = [.. scatters.Split(' ').Select(int.Parse)];
        // Two in one column count once.
        int[] row = [.. Enumerable.Range(0, 5).Select(column => columns.Contains(column) ? 0 : 5)];
        var result = TestMachine.Result(row, [4, 5, 6, 8, 9], row);

        var all = Enumerable.Range(0, 5);
        Assert.Equal(speedUps, string.Join(' ', all.Where(column => helper.IsSpeedUp(result, column))));
        Assert.Equal(sounds, string.Join(' ', all.Select(column => helper.GetScatterSound(result, column) ?? "-")));
        Assert.Equal(fastSound, helper.GetFastStopScatterSound(result));
        // Without a result there is nothing to wait for, so null gives false.
        Assert.False(helper.IsSpeedUp(null, 4));
    }
}
