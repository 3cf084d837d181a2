using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// No respin is shown as left while a series pays, although the count hasn't run out: a full grid ends the series early,
/// and the first respin of some machines doesn't count down.
/// </summary>
public sealed class RespinCounterTests() : PlayTest("--seed", "11")
{
    private const int Rounds = 4;

    /// <param name="counter">A text, or an object that shows one of its pictures "remaining_0" to "remaining_3".</param>
    [Theory]
    [InlineData("ZazodezuViduvoz", "respin", "ReMaining")]
    [InlineData("ZovarededUruzeruri", "respin", "remaining_text")]
    [InlineData("VederErud", "grand", "left_count")]
    public void No_respin_is_left_while_the_series_pays(string machine, string outcome, string counter)
    {
        HashSet<string> turning = [], paying = [];
        Session.FramePassed += () =>
        {
            if (ThemeSession.Instance.IsLastRespin() && Read(counter) is { } left)
            {
                (OpenMachine.Reels?.Status == SpinState.STATUS_IDLE ? paying : turning).Add(left);
            }
        };
        Run("set level 31", "set coins 90000000", $"enter {machine}", "bet 200000");

        for (int round = 0; round < Rounds; round++)
        {
            Run($"set outcome {outcome}", "click Button_Spin", "rest");
        }

        Assert.Contains(turning, left => left != "0");
        Assert.Equal(["0"], paying);
    }

    /// <summary>Machines with a counter of their own. Here the symbols that fill the grid would refill it.</summary>
    [Theory]
    [InlineData("ZedaZazovar", "label_count")]
    [InlineData("PuppyGrand", "time_left")]
    public void A_full_grid_leaves_no_respin(string machine, string counter)
    {
        string last = "";
        Session.FramePassed += () => last = Read(counter) ?? last;

        Run($"tour {machine} grand");

        Assert.Equal("0", last);
    }

    private static string? Read(string counter) => Scenes.Find(counter) is not { IsVisible: true } shown ? null
        : shown.Get<Text>()?.Value ?? shown.Children
            .FirstOrDefault(child => child.IsVisible && child.Name.StartsWith("remaining_"))?.Name["remaining_".Length..];
}
