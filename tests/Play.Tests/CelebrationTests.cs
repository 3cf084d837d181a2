/*
 * Plays big wins in the client and checks that nothing of them stays behind, whether the popup
 * runs out, is pressed away or is left for the lobby. The names of the visible objects after a
 * losing spin are the measure: they are taken once before the first win and compared after the
 * later ones.
 */
using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What follows a spin, in the real client.</summary>
public sealed class CelebrationTests() : PlayTest("--size", "640x360", "--seed", "3")
{
    private const string BigWin = "bigwin_pop_v2";

    /// <summary>
    /// Half of the 640x360 that the constructor asks for.
    /// </summary>
    private static readonly Vector2 Middle = new(320, 180);

    [Fact]
    public void A_big_win_leaves_nothing_however_it_ends()
    {
        Run("wait lobby", "enter VederErud");
        var before = LoseOnce();

        Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}");
        Assert.Equal(17.6, SecondsUntilGone(), .1);
        Run("rest");
        Assert.Equal(before, LoseOnce());

        Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}", "run 3");
        // A press three seconds in must close the popup within one more, long before its 17.6
        // seconds are over.
        Session.Press(Middle, .05);
        Assert.InRange(SecondsUntilGone(), 0, 1);
        Run("rest");
        Assert.Equal(before, LoseOnce());

        Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}", "run 3");
        TopBarUIController.Instance!.HomeOnClick();
        Run("wait lobby", "run 1");
        // Drops the sounds noted so far, so that the check below covers only the 30 seconds after
        // leaving.
        Session.TakeSounds();
        Run("run 30");
        Assert.Empty(Session.TakeSounds());
        Assert.Null(Scenes.Find(BigWin));
        Assert.Empty(Complaints);
    }

    private double SecondsUntilGone()
    {
        double start = Time.RealNow;
        Assert.True(Session.RunUntil(() => Scenes.Find(BigWin) is null, 30));
        return Time.RealNow - start;
    }

    /// <summary>Winning lines go on until the next spin.</summary>
    /// <returns>What can be seen after it, besides the reels.</returns>
    private List<string> LoseOnce()
    {
        Run("set outcome none", "click Button_Spin", "rest");
        return [.. Scenes.AllRoots.SelectMany(All).Select(item => item.Name).Order()];

        // An object that is inactive, scaled to zero or holds the reels is skipped with everything
        // beneath it.
        static IEnumerable<GameObject> All(GameObject item) =>
            item.Active && item.Scale != Vector2.Zero && item.Get<LinkNormalUIController>() is null
                ? item.Children.SelectMany(All).Prepend(item) : [];
    }
}
