using System.Text.Json.Nodes;
using Rovav.Server.Gifts.MonthCard;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

/// <summary>A player's computer: it starts the server and the game anew, with any clock, and keeps the accounts.</summary>
public sealed class Computer : IAsyncDisposable
{
    /// <summary>What can be had every evening; the first four once a day.</summary>
    public static readonly (string Command, JsonObject Data)[] Gifts =
    [
        ("collect_checkin_bonus", []),
        ("daily_wheel_spin", []),
        ("collect_shop_bonus", []),
        ("collect_month_vip", new() { ["item_id"] = MonthCardGift.Product.ItemId }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "silver" }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "gold" }),
    ];

    private readonly List<GameServer> _servers = [];

    public string Folder { get; } = Directory.CreateTempSubdirectory("clock-").FullName;

    /// <summary>Each has a server of its own.</summary>
    public int Windows { get; init; } = 1;

    public DateTimeOffset Clock { get; set; }

    /// <summary>What its stopwatch shows. That begins anew when it is started.</summary>
    public TimeSpan Uptime { get; set; }

    public List<TestClient> Clients { get; } = [];

    public TestClient Client => Clients[0];

    /// <param name="openSession">Of a game that stays open while only its server is started anew.</param>
    public async Task StartAsync(DateTimeOffset clock, string? openSession = null)
    {
        await StopAsync();
        Clock = clock;
        for (var window = 0; window < Windows; window++)
        {
            _servers.Add(await TestServer.StartAsync(options => options with
            {
                SideGames = SideGameSet.All, Clock = () => Clock, Uptime = () => Uptime, DataDirectory = Folder,
            }));
            Clients.Add(openSession is null ? await TestClient.SignInAsync(_servers[^1]) : TestClient.Connect(_servers[^1]));
            Client.SessionKey = openSession ?? Client.SessionKey;
        }

        if (openSession is null)
        {
            _servers[0].SetLevel(40);
        }
    }

    public async Task StopAsync()
    {
        Clients.ForEach(client => client.Dispose());
        Clients.Clear();
        foreach (var server in _servers)
        {
            await server.DisposeAsync();
        }

        _servers.Clear();
    }

    /// <param name="possessions">Names and values, such as "stars 900, pass 1".</param>
    public void Give(string possessions)
    {
        foreach (var possession in possessions.Split(", "))
        {
            _servers[0].SetSideGame(possession.Split(' ')[0], possession.Split(' ')[1]);
        }
    }

    /// <summary>Lets time pass, after which the clock may have been set.</summary>
    public void Pass(TimeSpan time, DateTimeOffset? clock = null)
    {
        Clock = clock ?? Clock + time;
        Uptime += time;
    }

    /// <returns>How many of the gifts he gets.</returns>
    public async Task<int> AskForAsync(params (string Command, JsonObject Data)[] gifts)
    {
        var given = 0;
        foreach (var (command, data) in gifts)
        {
            given += (int)(await Client.SendAsync(command, data))["code"]! == 0 ? 1 : 0;
        }

        return given;
    }

    /// <returns>What the confirmation brings.</returns>
    public async Task<JsonNode> BuyAsync(string type, string sku, string confirmation)
    {
        await Client.GetAsync("google_play_verify", new JsonObject
        {
            ["purchase_type"] = type, ["productID"] = sku, ["orderID"] = type, ["purchaseToken"] = "token",
        });
        return await Client.GetAsync(confirmation, new JsonObject { ["orderid"] = type });
    }

    /// <summary>What a clock could end.</summary>
    public async Task<string> LookAsync()
    {
        var config = await Client.GetAsync("all_config");
        var bingo = await Client.GetAsync("bingo_information");
        var quest = await Client.GetAsync("get_quest_information");
        var tasks = await Client.GetAsync("mission_info");
        return $"stars {tasks["spin_stars"]}, pass {tasks["spin_pass"]!["is_paid"]}, bingo {bingo["bingo_level"]}, "
            + $"quest {quest["finished_theme_count"]}, stamps {config["shop_item_list"]!["luck_stamp"]!["stamp_count"]}";
    }

    /// <summary>How much is left of the season, in days.</summary>
    public async Task<double> SeasonDaysAsync() =>
        (int)(await Client.GetAsync("mission_info"))["spin_dash"]!["season_left_seconds"]! / 86_400.0;

    public async ValueTask DisposeAsync()
    {
        await StopAsync();
        Directory.Delete(Folder, recursive: true);
    }
}
