using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What follows a spin, in the real client.</summary>
public sealed class CelebrationTests : IAsyncDisposable
{
    private const string BigWin = "bigwin_pop_v2";

    private static readonly Vector2 Middle = new(320, 180);

    private readonly Session _session = new(PlayOptions.Parse(["--size", "640x360", "--seed", "3"]).Options);
    private readonly Script _script;

    public CelebrationTests() => _script = new Script(_session);

    public async ValueTask DisposeAsync()
    {
        await _session.DisposeAsync();
        Loop.Reset();
    }

    [Fact]
    public async Task A_big_win_leaves_nothing_however_it_ends()
    {
        await Run("wait lobby", "enter VederErud");
        var before = await LoseOnce();

        await Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}");
        Assert.Equal(17.6, SecondsUntilGone(), .1);
        await Run("rest");
        Assert.Equal(before, await LoseOnce());

        await Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}", "run 3");
        _session.Press(Middle, .05);
        Assert.InRange(SecondsUntilGone(), 0, 1);
        await Run("rest");
        Assert.Equal(before, await LoseOnce());

        await Run("set outcome bigwin", "click Button_Spin", $"wait {BigWin}", "run 3");
        TopBarUIController.Instance!.HomeOnClick();
        await Run("wait lobby", "run 1");
        _session.TakeSounds();
        await Run("run 30");
        Assert.Empty(_session.TakeSounds());
        Assert.Null(Scenes.Find(BigWin));
        Assert.Equal(0, _session.Complaints);
    }

    private double SecondsUntilGone()
    {
        double start = Time.RealNow;
        Assert.True(_session.RunUntil(() => Scenes.Find(BigWin) is null, 30));
        return Time.RealNow - start;
    }

    /// <summary>Winning lines go on until the next spin.</summary>
    /// <returns>What can be seen after it, besides the reels.</returns>
    private async Task<List<string>> LoseOnce()
    {
        await Run("set outcome none", "click Button_Spin", "rest");
        return [.. Scenes.AllRoots.SelectMany(All).Select(item => item.Name).Order()];

        static IEnumerable<GameObject> All(GameObject item) =>
            item.Active && item.Scale != Vector2.Zero && item.Get<LinkNormalUIController>() is null
                ? item.Children.SelectMany(All).Prepend(item) : [];
    }

    private async Task Run(params string[] lines)
    {
        foreach (string line in lines)
        {
            await _script.Run(line);
        }
    }
}
