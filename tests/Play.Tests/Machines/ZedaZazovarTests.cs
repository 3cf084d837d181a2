using Rovav.Engine;

namespace Rovav.Play.Tests;

public sealed class ZedaZazovarTests : PlayTest
{
    /// <summary>The press skips what is shown, after which the next try starts by itself as well.</summary>
    [Fact]
    public void An_impatient_player_starts_each_of_the_angels_tries_once()
    {
        Run("set level 31", "set coins 90000000", "enter ZedaZazovar", "set outcome angel", "click Button_Spin",
            "wait btn_start 40", "click btn_start", "wait feature_angel 60");
        while (Scenes.Find("feature_angel") is not null)
        {
            if (Machine.Reach("Button_Spin") is { } pixel)
            {
                Session.Press(pixel, .05);
            }
            Run("run .3");
        }

        Run("rest", "coins");
        Assert.Empty(Complaints);
    }
}
