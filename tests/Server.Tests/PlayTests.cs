/*
 * Plays against a running server as a client would and checks that the coins can be worked out
 * from the replies alone. The first test follows one respin series from sign-in to leaving. The
 * second plays 300 paid spins on a machine, with the free games and series they bring. Its local
 * functions share the variables coins and paid: SpinAsync books each reply and compares it with
 * the server's balance, and CollectAsync fetches what a finished feature has won.
 */
using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

public class PlayTests
{
    [Fact]
    public async Task Player_signs_in_spins_collects_and_leaves()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var config = await client.GetAsync("all_config");
        Assert.Contains(
            config["rovav_theme_list"]!.AsObject().SelectMany(list => list.Value!.AsArray()),
            machine => (string?)machine!["theme_name"] == "VederErud");

        // The name is sent in lower case on purpose; the reply has to give it as the catalogue
        // writes it.
        var entered = await client.GetAsync(
            "rovav_enter_theme", new JsonObject { ["theme_name"] = "vedererud", ["theme_type"] = "normal" });
        Assert.Equal("VederErud", (string?)entered["theme_name"]);

        server.SetNextOutcome("respin");
        var before = server.GetCoins();
        var series = await client.GetAsync("rovav_spin", TestServer.Spin(client, 0));
        var lineWin = (long?)series["spin_list"]![0]!["total_wins"] ?? 0;
        // Only the bet and the first result are booked now. From 50,000 coins, with a first win of
        // 2,000, 42,000 remain until the series is collected.
        Assert.Equal(before - 10_000 + lineWin, (long)series["backend_coins"]!);
        Assert.Equal(1, (int)series["spintimes"]!);

        // The client names a huge balance of its own in front_coins, yet only the series'
        // total_wins may be paid.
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

    /// <summary>Counts along as the client does, which sees only replies.</summary>
    [Theory]
    [InlineData("VederErud")]
    [InlineData("VuvadidOrud")]
    [InlineData("ZozaviDeva")]
    public async Task Coins_agree_whatever_is_played(string machine)
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var coins = 1_000_000_000L;
        server.SetLevel(30);
        server.SetCoins(coins);
        var paid = 0;
        var features = 0;
        for (var round = 0; round < 300; round++)
        {
            // Forces 15 features: free games in the 8 rounds from 0 to 280 that 40 divides,
            // respins in the 7 between. The count of at least 8 at the end rests on this.
            if (round % 20 == 0)
            {
                server.SetNextOutcome(round % 40 == 0 ? "freespin" : "respin");
            }

            var reply = await SpinAsync(freeId: 0, used: 0, isFree: false);
            var freeId = (int?)reply["free_spin_id"] ?? 0;
            if (freeId == 0)
            {
                continue;
            }

            features++;
            var left = (int)reply["free_spin_count"]!;
            if (left == 1)
            {
                // The award is a series, which the client asks for with a spin of its own.
                await SpinAsync(freeId, used: 0, isFree: false);
                continue;
            }

            // Games won during free games extend the loop: 10 games of which one brings 5 more
            // make 15. Their wins aren't counted until the collection below.
            for (var used = 0; left > 0; used++, left--)
            {
                left += (int?)(await SpinAsync(freeId, used, isFree: true))["free_spin_count"] ?? 0;
            }

            coins += await CollectAsync("freespin", freeId);
        }

        Assert.True(features >= 8, $"Only {features} free games were played.");
        Assert.Equal(coins, server.GetCoins());

        async Task<JsonObject> SpinAsync(int freeId, int used, bool isFree)
        {
            var spin = TestServer.Spin(client, paid, 100_000);
            spin["theme_name"] = machine;
            spin["is_free_spin"] = isFree ? 1 : 0;
            spin["free_spin_id"] = freeId;
            // paid stands still during free games, so the free game's id and the number used keep
            // these request ids apart.
            var reply = await client.GetAsync("rovav_spin", spin, $"cmd_{client.UserId}_{paid}_{freeId}_{used}");
            var first = reply["spin_list"]?[0] ?? reply;
            if (freeId == 0)
            {
                paid++;
                coins -= 100_000;
            }

            // When a paid spin brings free games, its win isn't in the balance yet.
            if (!isFree && first["free_spin_id"] is null)
            {
                coins += (long?)first["total_wins"] ?? 0;
            }

            coins += (long?)reply["level_up_info"]?["rewards"] ?? 0;
            // Compared before a series is collected, because the reply's balance was taken before
            // that.
            Assert.Equal((paid, coins), ((int)reply["spintimes"]!, (long)reply["backend_coins"]!));
            if (reply["respin_id"] is { } series && !isFree)
            {
                coins += await CollectAsync("respin", (int)series);
            }

            return reply;
        }

        // Returns the coins and leaves the adding to the caller. There, coins += reads the old
        // value before it awaits, so a change made to coins in here would be lost.
        async Task<long> CollectAsync(string type, int id)
        {
            var collect = new JsonObject { ["free_id"] = id, ["spin_type"] = type, ["theme_name"] = machine };
            return (long)(await client.GetAsync("collect_spin_coins", collect))["coins"]!;
        }
    }
}
