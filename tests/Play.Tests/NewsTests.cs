using Rovav.Engine;
using Rovav.Server.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What happens where the player isn't looking is told to him.</summary>
public sealed class NewsTests() : PlayTest("--side-games", "levelupbombs,quest")
{
    /// <summary>Three things happen in one spin of a run: two gifts go to the inbox, and the quest is over.</summary>
    [Fact]
    public void What_happens_in_a_run_of_spins_is_told_once_and_holds_up_nothing()
    {
        Run("set level 95", "set coins 900000000000", "set levelupbombs 2", "set difficulty easy", "enter VederErud",
            "set levelup 5", "set outcome none", "click Button_Spin", "rest", "set days 15", "run 1");
        List<string> told = [];
        long spins = UserData.user.Spin_times;
        Session.FramePassed += () =>
        {
            if (Session.LocalServer.GetWish() is { State: WishState.Met })
            {
                // Free spins would hold up the run until somebody starts them.
                Session.LocalServer.SetNextOutcome("none");
            }
            if (Scenes.Find("News")?.Find("headline")?.Get<Text>()?.Value is { } headline && told.LastOrDefault() != headline)
            {
                told.Add(headline);
            }
        };

        Run("hold Button_Spin 2", "run 1", "click Btn_25", "run 40");
        Assert.True(UserData.user.Spin_times >= spins + 8, $"{UserData.user.Spin_times - spins} spins");
        Assert.Equal(["GIFT FOR 2 LEVELS", "GIFT FOR 4 LEVELS", "THE VOYAGE IS OVER"], told.Order());
        Assert.Empty(Complaints);
    }

    [Fact]
    public async Task What_the_player_had_no_time_to_read_is_told_at_the_next_start()
    {
        string data = Directory.CreateTempSubdirectory("player-").FullName;
        string[] options = ["--seed", "1", "--data", data, "--side-games", "bingo,levelupbombs"];
        var evening = await PlayProcess.Run([.. options, "set level 4", "enter VederErud", "set levelup 1",
            "set outcome none", "click Button_Spin", "run 2"]);
        Assert.True(evening.HasPassed, evening.Output);

        var next = await PlayProcess.Run([.. options, "wait News", "run .5", "expect headline \"NEW: BINGO\"", "gone News"]);
        Assert.True(next.HasPassed, next.Output);
        Directory.Delete(data, recursive: true);
    }

    /// <summary>The choice of the second machine can't be offered again, so its coins are paid when he leaves.</summary>
    [Theory]
    [InlineData("RirEviv", 5)]
    [InlineData("ZorerAvarAdaru", 2.5)]
    public void The_lobbys_purse_counts_up_to_what_was_won_before_the_player_left(string machine, double seconds)
    {
        Run("set level 31", "set coins 90000000", "enter " + machine, "set outcome respin", "click Button_Spin",
            FormattableString.Invariant($"run {seconds}"));
        long seen = UserCoinsLabel.Instance!.GetLabelCoins();

        Run("click Home", "wait ThemeListContant");
        Assert.Equal(seen, UserCoinsLabel.Instance!.GetLabelCoins());
        Run("run 4", "coins");
        long paid = UserData.user.Coins;
        Assert.True(paid > seen, $"{paid} after {seen}");

        Run("enter " + machine, "coins");
        Assert.Equal(paid, UserData.user.Coins);
        Assert.Empty(Complaints);
    }
}
