using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What follows a spin, in the real client.</summary>
public sealed class CelebrationTests() : PlayTest("--size", "640x360", "--seed", "3")
{
    private const string BigWin = "bigwin_pop_v2";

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
        Session.Press(Middle, .05);
        Assert.InRange(SecondsUntilGone(), 0, 1);
        Run("rest");
        Assert.Equal(before, LoseOnce());

        Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}", "run 3");
        TopBarUIController.Instance!.HomeOnClick();
        Run("wait lobby", "run 1");
        Session.TakeSounds();
        Run("run 30");
        Assert.Empty(Session.TakeSounds());
        Assert.Null(Scenes.Find(BigWin));
        Assert.Empty(Complaints);
    }

    /// <summary>The older framework celebrates a free game's total, the newer one that of a series.</summary>
    [Theory]
    [InlineData("VederErud", "respin")]
    [InlineData("ZorerAvarAdaru", "respin")]
    [InlineData("DizeDerur", "freespin")]
    public void A_big_win_waits_for_the_curtain_between_two_games(string machine, string outcome)
    {
        bool isCovered = false, isCelebrated = false;
        Run("wait lobby", "set coins 90000000", "enter " + machine);
        Session.FramePassed += Watch;
        Run($"set outcome {outcome}", "click Button_Spin", "rest");
        Assert.True(isCelebrated);
        Assert.False(isCovered);

        void Watch()
        {
            bool isNew = !isCelebrated && Scenes.Find(BigWin) is not null;
            isCelebrated |= isNew;
            isCovered |= isNew && OpenMachine.IsInTransition;
        }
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

        static IEnumerable<GameObject> All(GameObject item) =>
            item.Active && item.Scale != Vector2.Zero && item.Get<LinkNormalUIController>() is null
                ? item.Children.SelectMany(All).Prepend(item) : [];
    }
}
