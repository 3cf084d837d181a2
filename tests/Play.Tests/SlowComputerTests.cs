/*
 * Clicks the level bar once with the program running under --slow, and expects its hint to be
 * there still a second later.
 */
namespace Rovav.Play.Tests;

public sealed class SlowComputerTests() : PlayTest("--slow")
{
    [Fact]
    public void What_the_level_bar_tells_stays_after_a_quick_click() =>
        Run("wait lobby", "run 2", "click level_hint", "run 1", "wait level_up_bomus_hint_pop_3 0");
}
