using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

/// <summary>What a player can rely on, however rarely he plays and whatever his clock shows.</summary>
public sealed class ClockTests
{
    private static readonly DateTimeOffset Start = new(new DateTime(2026, 12, 28, 18, 0, 0, DateTimeKind.Local));

    /// <summary>What can be had every evening.</summary>
    private static readonly (string Command, JsonObject Data)[] Gifts =
    [
        ("collect_checkin_bonus", []),
        ("daily_wheel_spin", []),
        ("collect_shop_bonus", []),
        ("collect_month_vip", new() { ["item_id"] = MonthCard.Product.ItemId }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "silver" }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "gold" }),
    ];

    /// <summary>All that he has goes on where he left it, and each evening has its gifts.</summary>
    /// <param name="evenings">
    /// The days on which he plays, each with what the clock is ahead by at the start, and "!" if it is then put right.
    /// </param>
    /// <param name="days">How many have passed for him in the end, at the most.</param>
    [Theory]
    [InlineData("1 2 3", 3)]
    [InlineData("30 60", 2)]
    [InlineData("1:365 2 3", 3)]
    [InlineData("1:365! 2 3", 3)]
    [InlineData("1:365 2:365 3 4:365 5", 5)]
    [InlineData("1:30 2 3:30 4 5:30 6", 6)]
    [InlineData("1:-20 2:-20 3", 3)]
    [InlineData("1:-731! 2:-731! 3:-731! 4:-731!", 4)]
    // An empty battery: the clock always begins with the same day.
    [InlineData("1:-1.01 2:-2.02 3:-3.03 4:-4.04", 4)]
    // Where two systems share a computer, one often takes the clock for local time.
    [InlineData("1:.33! 2:.33! 3:.33! 4:.33! 5:.33!", 6)]
    [InlineData("1:-.33! 2 3:-.33! 4 5:-.33!", 6)]
    public async Task The_world_waits_for_him(string evenings, int days)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Prepare(("stars", "900"), ("pass", "1"), ("bingolevel", "12"), ("difficulty", "hard"),
            ("questdone", "17"), ("stamps", "3"), ("carddays", "90"), ("checkins", "4"));
        var (before, ends) = await LookAsync(computer.Client);
        await computer.AskForAsync(Gifts);
        foreach (var (index, evening) in evenings.Split(' ').Index())
        {
            var numbers = evening.TrimEnd('!').Split(':').Select(text => double.Parse(text, CultureInfo.InvariantCulture));
            var right = Start.AddDays(numbers.First()).AddMinutes(3 * index + 3);
            await computer.StartAsync(right.AddDays(numbers.Skip(1).Sum()));
            Assert.Equal(before, (await LookAsync(computer.Client)).State);
            Assert.Equal(Gifts.Length, await computer.AskForAsync(Gifts));
            if (evening.EndsWith('!'))
            {
                computer.Pass(TimeSpan.FromMinutes(2), right.AddMinutes(2));
                Assert.Equal(before, (await LookAsync(computer.Client)).State);
            }
        }

        Assert.InRange((ends - (await LookAsync(computer.Client)).SeasonEnds) / 86_400.0, 0, days + .1);
    }

    [Fact]
    public async Task What_comes_once_a_day_comes_at_local_midnight()
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Prepare(("carddays", "90"), ("checkins", "4"));
        var daily = Gifts[..4];
        Assert.Equal(daily.Length, await computer.AskForAsync(daily));
        Assert.Equal(6 * 3600, await TasksEndAsync());

        computer.Pass(TimeSpan.FromSeconds(6 * 3600 - 1));
        Assert.Equal((0, 1), (await computer.AskForAsync(daily), await TasksEndAsync()));

        computer.Pass(TimeSpan.FromSeconds(1));
        Assert.Equal((daily.Length, 24 * 3600), (await computer.AskForAsync(daily), await TasksEndAsync()));

        async Task<int> TasksEndAsync() =>
            (int)(await computer.Client.GetAsync("mission_info"))["spin_dash"]!["normal_mission_left_seconds"]!;
    }

    /// <summary>A panel's countdown goes on evenly, and what it then offers has to be given.</summary>
    /// <param name="before">The minutes by which the clock is changed before the countdown.</param>
    /// <param name="after">The same for its end.</param>
    [Theory]
    [InlineData(0, -365 * 1440)]
    [InlineData(0, -5)]
    [InlineData(-10, 0)]
    [InlineData(-365 * 1440, 365 * 1440)]
    [InlineData(365 * 1440, -365 * 1440)]
    public async Task What_counts_down_while_the_clock_is_set_is_ready_in_time(int before, int after)
    {
        await using var computer = new Computer { Windows = 2 };
        await computer.StartAsync(Start);
        computer.Clock = Start.AddMinutes(before);
        var silver = Gifts[4];
        var reply = await computer.Clients[1].GetAsync(silver.Command, silver.Data);
        var countdown = TimeSpan.FromSeconds((int)reply["left_seconds"]!);
        computer.Pass(countdown - TimeSpan.FromSeconds(5));
        Assert.Equal(0, await computer.AskForAsync(silver));

        computer.Pass(TimeSpan.FromSeconds(5), computer.Clock.AddMinutes(after).AddSeconds(5));
        Assert.Equal(1, await computer.AskForAsync(silver));
    }

    /// <summary>Boosters lose no minute when the clock leaps, neither between two starts nor while he plays.</summary>
    /// <param name="hours">How far the clock is ahead or behind, until it is put right while he plays.</param>
    /// <param name="windows">Each has a server of its own.</param>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(-2550 * 24, 1)]
    [InlineData(-30, 1)]
    [InlineData(-8, 1)]
    [InlineData(8, 3)]
    [InlineData(365 * 24, 1)]
    [InlineData(365 * 24, 3)]
    public async Task A_booster_lasts_as_long_as_it_showed(int hours, int windows)
    {
        await using var computer = new Computer { Windows = windows };
        await computer.StartAsync(Start);
        await LookAsync(computer.Client);
        computer.Prepare(("boost", "30"), ("questboost", "30"));
        await BuyAsync("bingo_x2_ball", "bingo_9.99", "bingo_confirm_purchase");
        await BuyAsync("bingo_power_chest", "bingo_2.99", "bingo_confirm_purchase");
        await ExpectAsync("30 30 30");

        if (Math.Abs(hours) > 24)
        {
            await computer.StartAsync(Start.AddHours(hours));
            await ExpectAsync("30 30 30");
        }

        computer.Clock = Start.AddHours(hours);
        await ExpectAsync("30 30 30");

        computer.Pass(TimeSpan.FromMinutes(2), Start.AddMinutes(2));
        await ExpectAsync("28 28 28");
        var quest = await BuyAsync("quest_boosts", "quest_2.00", "confirm_quest_boosts_purchase");
        Assert.Equal("48", Minutes(quest["quest_boosts_left_seconds"]));

        computer.Pass(TimeSpan.FromMinutes(28));
        await ExpectAsync("0 0 0");

        async Task<JsonNode> BuyAsync(string type, string sku, string confirmation)
        {
            await computer.Client.GetAsync("google_play_verify", new JsonObject
            {
                ["purchase_type"] = type, ["productID"] = sku, ["orderID"] = type, ["purchaseToken"] = "token",
            });
            return await computer.Client.GetAsync(confirmation, new JsonObject { ["orderid"] = type });
        }

        async Task ExpectAsync(string minutes)
        {
            foreach (var client in computer.Clients)
            {
                var person = (await client.GetAsync("get_profile"))["personal_info"]!;
                var bingo = await client.GetAsync("bingo_information");
                Assert.Equal(minutes, string.Join(' ', Minutes(person["xp_boost_left_seconds"]),
                    Minutes(bingo["x2_balls_left_seconds"]), Minutes(bingo["power_chests_left_seconds"])));
            }
        }

        static string Minutes(JsonNode? seconds) => $"{Math.Round((double)seconds! / 60)}";
    }

    /// <summary>What the clock could end, and the seconds that the season has left.</summary>
    private static async Task<(string State, int SeasonEnds)> LookAsync(TestClient client)
    {
        var config = await client.GetAsync("all_config");
        var bingo = await client.GetAsync("bingo_information");
        var quest = await client.GetAsync("get_quest_information");
        var tasks = await client.GetAsync("mission_info");
        JsonNode?[] state =
        [
            tasks["spin_stars"], tasks["spin_pass"]!["is_paid"], bingo["bingo_level"], quest["finished_theme_count"],
            quest["difficulty"], config["shop_item_list"]!["luck_stamp"]!["stamp_count"],
        ];
        return (string.Join(' ', state.Select(value => value?.ToJsonString())),
            (int)tasks["spin_dash"]!["season_left_seconds"]!);
    }

    /// <summary>Starts the server and the game anew, with any clock, and keeps the accounts.</summary>
    private sealed class Computer : IAsyncDisposable
    {
        private readonly string _folder = Directory.CreateTempSubdirectory("clock-").FullName;
        private readonly List<GameServer> _servers = [];
        private TimeSpan _uptime;

        public int Windows { get; init; } = 1;

        public DateTimeOffset Clock { get; set; }

        public List<TestClient> Clients { get; } = [];

        public TestClient Client => Clients[0];

        public async Task StartAsync(DateTimeOffset clock)
        {
            await StopAsync();
            Clock = clock;
            for (var window = 0; window < Windows; window++)
            {
                _servers.Add(await TestServer.StartAsync(options => options with
                {
                    SideGames = SideGameSet.All, Clock = () => Clock, Uptime = () => _uptime, DataDirectory = _folder,
                }));
                Clients.Add(await TestClient.SignInAsync(_servers[^1]));
            }

            _servers[0].SetLevel(40);
        }

        public void Prepare(params ReadOnlySpan<(string Name, string Value)> possessions)
        {
            foreach (var (name, value) in possessions)
            {
                _servers[0].SetSideGame(name, value);
            }
        }

        /// <summary>Lets time pass, after which the clock may have been set.</summary>
        public void Pass(TimeSpan time, DateTimeOffset? clock = null)
        {
            Clock = clock ?? Clock + time;
            _uptime += time;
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

        public async ValueTask DisposeAsync()
        {
            await StopAsync();
            Directory.Delete(_folder, recursive: true);
        }

        private async Task StopAsync()
        {
            Clients.ForEach(client => client.Dispose());
            Clients.Clear();
            foreach (var server in _servers)
            {
                await server.DisposeAsync();
            }

            _servers.Clear();
        }
    }
}
