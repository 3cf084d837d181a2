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

    [Fact]
    public void A_further_hour_of_double_experience_is_added_to_the_time_left()
    {
        var player = new Player();
        Assert.Equal([3600, 7200], [Levels.Boost(player, 1), Levels.Boost(player, 1)]);
    }
}
