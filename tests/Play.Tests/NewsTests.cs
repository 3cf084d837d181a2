using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What happens where the player isn't looking is told to him.</summary>
public sealed class NewsTests : PlayTest
{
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
