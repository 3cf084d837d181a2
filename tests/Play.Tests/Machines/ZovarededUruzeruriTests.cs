using Rovav.Engine;

namespace Rovav.Play.Tests;

/// <summary>Storm Rails' counter of respins.</summary>
public sealed class ZovarededUruzeruriTests() : PlayTest("--seed", "11")
{
    /// <summary>With this seed no headlamp joins the first six, so the counter has only gone down to one.</summary>
    [Fact]
    public void No_respin_is_left_when_the_headlamps_pay()
    {
        string? shown = null;
        Session.FramePassed += () => shown = Scenes.Find("remaining_text")?.Get<Text>()?.Value ?? shown;

        Run("set level 31", "set coins 90000000", "enter ZovarededUruzeruri", "set outcome respin", "click Button_Spin",
            "rest");

        Assert.Equal("0", shown);
    }
}
