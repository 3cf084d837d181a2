/*
 * Checks what spins bring in experience, what a new level pays and how long double experience
 * lasts. One test goes through a running server and reads the reply to a spin; the others call
 * Levels directly on a Player of their own, whose fields they set first.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

public sealed class LevelTests
{
    [Fact]
    public async Task Double_experience_doubles_what_a_spin_brings()
    {
        await using var server = await TestServer.StartAsync(
            options => options with { SideGames = SideGameSet.Only("levelupbombs") });
        using var client = await TestClient.SignInAsync(server);
        server.SetLevel(20);
        var plain = await SpinAsync(0);
        server.SetSideGame("boost", "1");
        // The reply holds the running total: 100 after the plain spin, then 200 more for the
        // doubled one makes 300.
        Assert.Equal((100, 300), (plain, await SpinAsync(1)));

        async Task<int> SpinAsync(int index) =>
            (int)(await client.GetAsync("rovav_spin", TestServer.Spin(client, index)))["exp_info"]!["exp"]!;
    }

    [Fact]
    public void Double_experience_doubles_the_most_that_a_spin_brings()
    {
        var player = new Player { Level = 3 };
        Levels.Gain(player, BetTables.Highest(3), boost: 2);
        Assert.Equal(2 * Levels.MostExperience(3), player.Experience);
    }

    [Theory]
    [InlineData(354, 300_000_000, 1, .3)]
    [InlineData(354, 300_000_000, 2, .15)]
    [InlineData(354, 30_000_000, 1, .44)]
    [InlineData(60, 20_000_000, 1, .3)]
    [InlineData(10, 300_000, 1, 1.2)]
    public void A_level_gives_back_a_share_of_the_bets_that_led_to_it_and_tells_it_before(
        int level, long bet, int boost, double bets)
    {
        var player = new Player { Level = level, LastBet = bet };
        if (boost > 1)
        {
            // NextReward sees only the player, so the boost has to be stored there as well as
            // passed to Gain.
            Levels.Boost(player, 1);
        }

        var promised = Levels.NextReward(player);
        JsonObject? levelUp = null;
        while (levelUp is null)
        {
            // The promise must not move while experience builds up, or the client would have shown
            // a wrong reward.
            Assert.Equal(promised, Levels.NextReward(player));
            levelUp = Levels.Gain(player, bet, boost);
        }

        Assert.Equal((promised, promised), (player.Coins, (long)levelUp["rewards"]!));
        // With a bet of 300,000 and a share of 1.2, about 360,000 coins are due.
        Assert.Equal(bets, promised / (double)bet, .05);
    }

    [Fact]
    public void A_further_hour_of_double_experience_is_added_to_the_time_left()
    {
        var player = new Player();
        Assert.Equal([3600, 7200], [Levels.Boost(player, 1), Levels.Boost(player, 1)]);
    }
}
