using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

public class PlayTests
{
    [Fact]
    public async Task PlayerSignsInSpinsCollectsAndLeaves()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var config = await client.GetAsync("all_config");
        Assert.Contains(
            config["rovav_theme_list"]!["normal_theme_list"]!.AsArray(),
            machine => (string?)machine!["theme_name"] == "VederErud");

        var entered = await client.GetAsync(
            "rovav_enter_theme", new JsonObject { ["theme_name"] = "vedererud", ["theme_type"] = "normal" });
        Assert.Equal("VederErud", (string?)entered["theme_name"]);

        server.SetNextOutcome("respin");
        var before = server.GetCoins();
        var series = await client.GetAsync("rovav_spin", TestServer.Spin(client, 0));
        var lineWin = (long?)series["spin_list"]![0]!["total_wins"] ?? 0;
        Assert.Equal(before - 10_000 + lineWin, (long)series["backend_coins"]!);
        Assert.Equal(1, (int)series["spintimes"]!);

        var collected = await client.GetAsync("collect_spin_coins", new JsonObject
        {
            ["free_id"] = (int)series["respin_id"]!,
            ["spin_type"] = "respin",
            ["theme_name"] = "VederErud",
            ["front_coins"] = 999_999_999_999,
        });
        Assert.Equal((long)series["total_wins"]!, (long)collected["coins"]!);
        Assert.Equal((long)series["backend_coins"]! + (long)collected["coins"]!, server.GetCoins());
        await client.GetAsync("rovav_leave", new JsonObject { ["ThemeName"] = "VederErud" });
    }
}
