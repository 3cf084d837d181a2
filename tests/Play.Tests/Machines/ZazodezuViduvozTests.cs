using Rovav.Engine;

namespace Rovav.Play.Tests;

/// <summary>Comet Coffer's counter of respins.</summary>
public sealed class ZazodezuViduvozTests() : PlayTest("--seed", "7")
{
    /// <summary>The first respin doesn't count down, so without a new comet the counter would end at one.</summary>
    [Fact]
    public void No_respin_is_left_when_the_comets_pay()
    {
        string? shown = null;
        Session.FramePassed += () => shown = Scenes.Find("ReMaining")?.Children
            .FirstOrDefault(child => child.IsVisible && child.Name.StartsWith("remaining_"))?.Name ?? shown;
        Run("set level 31", "set coins 90000000", "enter ZazodezuViduvoz");

        for (int round = 0; round < 4; round++)
        {
            Run("set outcome respin", "click Button_Spin", "rest");
            Assert.Equal("remaining_0", shown);
        }
    }
}
