using System.Text.Json.Nodes;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

public static class TestServer
{
    /// <summary>The coins that a dollar is worth to a newcomer.</summary>
    public const long Dollar = 4_500_000;

    public static Task<GameServer> StartAsync(Func<ServerOptions, ServerOptions>? change = null)
    {
        var options = new ServerOptions
        {
            CipherKey = TestClient.Key,
            Seed = 1,
            SideGames = SideGameSet.None,
            Patience = Timeout.InfiniteTimeSpan,
            // The clocks of many tests stand still.
            Uptime = () => TimeSpan.Zero,
        };
        return GameServer.StartAsync(change?.Invoke(options) ?? options);
    }

    /// <summary>The data of a paid spin.</summary>
    /// <param name="spins">How many the player has made before.</param>
    public static JsonObject Spin(
        TestClient client, long spins, long bet = 10_000, string machine = "VederErud") => new()
    {
        ["total_bets"] = bet,
        ["theme_name"] = machine,
        ["is_free_spin"] = 0,
        ["free_spin_id"] = 0,
        ["coins"] = 0,
        ["Identifier"] = $"cmd_{client.UserId}_{spins}_0_0",
        ["quest_id"] = 0,
        ["is_auto"] = false,
    };
}
