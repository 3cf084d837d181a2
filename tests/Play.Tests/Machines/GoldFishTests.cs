using Rovav.Engine;
using VELKRovav.goldfish;

namespace Rovav.Play.Tests;

/// <summary>Reef Party's shells.</summary>
public sealed class GoldFishTests() : PlayTest("--seed", "11")
{
    /// <summary>Before the first free game one pearl or two fill a shell that has room for three.</summary>
    [Fact]
    public void A_shell_that_has_turned_its_reel_gold_is_full()
    {
        Run("set level 31", "set coins 90000000", "enter GoldFish", "set outcome gold", "click Button_Spin", "rest");

        var begun = Scenes.Find("wildparent")!.Children
            .Select(shell => shell.GetInChildren<GoldFishBonusState>().Select(slot => slot.nowspinename).ToArray())
            .Single(slots => slots.Contains("ysyi_loop"));
        Assert.Equal(["ysyi_loop", "ysyi_loop", "ysyi_loop"], begun);
    }
}
