/*
 * Plays a spin that raises the level on two machines and checks on each frame that the plus button
 * stays closed while the reels are busy and the list of bets has already grown.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class NewBetTests() : PlayTest("--side-games", "levelupbombs")
{
    [Theory]
    [InlineData("RudovAdira")]
    [InlineData("Zevi")]
    public void The_bets_that_a_level_brings_wait_for_the_end_of_the_spin(string machine)
    {
        int frames = 0, open = 0;
        Run("set level 2", "set coins 90000000", "enter " + machine, "set levelup 1", "set outcome none");
        int bets = ThemeSession.Instance.TotalBetsList.Length;
        Run("click Button_Spin");
        Session.FramePassed += () =>
        {
            if (OpenMachine.Reels is { Status: not SpinState.STATUS_IDLE }
                && ThemeSession.Instance.TotalBetsList.Length > bets)
            {
                frames++;
                open += IsPlusOn ? 1 : 0;
            }
        };
        Run("rest", "run 1");
        // Without such a frame the next check would pass with nothing seen.
        Assert.NotEqual(0, frames);
        Assert.Equal(0, open);
        Assert.True(IsPlusOn);
    }

    private static bool IsPlusOn => Scenes.Find("Button_Plus")!.Get<Button>()!.IsInteractable;
}
