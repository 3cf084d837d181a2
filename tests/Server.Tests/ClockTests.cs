using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

/// <summary>What a player may expect whose clock is wrong, or who stays away.</summary>
public sealed class ClockTests
{
    private static readonly DateTimeOffset Start = new(2026, 12, 28, 18, 0, 0, TimeSpan.Zero);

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
    [InlineData("1:365 2:200 3:-5 4", 5)]
    [InlineData("1:-20 2:-20 3", 4)]
    [InlineData("1:-731! 2:-731! 3:-731! 4:-731!", 5)]
    // Where two systems share a computer, one often takes the clock for local time.
    [InlineData("1:.33! 2:.33! 3:.33! 4:.33! 5:.33!", 6)]
    [InlineData("1:-.33! 2 3:-.33! 4 5:-.33!", 6)]
    public async Task TheWorldWaitsForItsPlayer(string evenings, int days)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Prepare(("stars", "900"), ("pass", "1"), ("bingolevel", "12"), ("difficulty", "hard"),
            ("questdone", "17"), ("stamps", "3"), ("carddays", "90"), ("checkins", "4"));
        var (before, ends) = await LookAsync(computer.Client);
        await TakeGiftsAsync();
        foreach (var (index, evening) in evenings.Split(' ').Index())
        {
            var numbers = evening.TrimEnd('!').Split(':').Select(text => double.Parse(text, CultureInfo.InvariantCulture));
            var right = Start.AddDays(numbers.First()).AddMinutes(3 * index + 3);
            await computer.StartAsync(right.AddDays(numbers.Skip(1).Sum()));
            Assert.Equal(before, (await LookAsync(computer.Client)).State);
            await TakeGiftsAsync();
            if (evening.EndsWith('!'))
            {
                (computer.Clock, computer.Uptime) = (right.AddMinutes(2), computer.Uptime.Add(TimeSpan.FromMinutes(2)));
                Assert.Equal(before, (await LookAsync(computer.Client)).State);
            }
        }

        Assert.InRange((ends - (await LookAsync(computer.Client)).SeasonEnds) / 86_400.0, 0, days + .1);

        async Task TakeGiftsAsync()
        {
            foreach (var (command, data) in Gifts)
            {
                await computer.Client.GetAsync(command, data);
            }
        }
    }

    /// <summary>He closes the game, and opens it at once with a clock that has leapt.</summary>
    [Theory]
    [InlineData(365)]
    [InlineData(-20)]
    public async Task ALeapTakesNoBooster(int days)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Prepare(("boost", "30"));
        await computer.StartAsync(Start.AddDays(days));
        var person = (await computer.Client.GetAsync("get_profile"))["personal_info"]!;
        Assert.Equal(30 * 60, (int)person["xp_boost_left_seconds"]!);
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
    public async Task WhatCountsDownWhileTheClockIsSetIsReadyInTime(int before, int after)
    {
        var (now, uptime) = (Start, TimeSpan.Zero);
        await using var server = await TestServer.StartAsync(
            options => options with { SideGames = SideGameSet.All, Clock = () => now, Uptime = () => uptime });
        using var client = await TestClient.SignInAsync(server);
        now = now.AddMinutes(before);
        var silver = new JsonObject { ["fravo_id"] = 1, ["fravo_name"] = "silver" };
        var countdown = TimeSpan.FromSeconds((int)(await client.GetAsync("collect_fravo_bonus", silver))["left_seconds"]!);
        (now, uptime) = (now + countdown - TimeSpan.FromSeconds(5), uptime + countdown - TimeSpan.FromSeconds(5));
        Assert.NotEqual(0, (int)(await client.SendAsync("collect_fravo_bonus", silver))["code"]!);

        (now, uptime) = (now.AddMinutes(after).AddSeconds(5), uptime + TimeSpan.FromSeconds(5));
        await client.GetAsync("collect_fravo_bonus", silver);
    }

    /// <summary>The clock is put right while he plays, and may have been ahead before.</summary>
    /// <param name="hours">How far the clock is ahead or behind at the start.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(-2550 * 24)]
    [InlineData(-30)]
    [InlineData(-8)]
    [InlineData(8)]
    [InlineData(365 * 24)]
    public async Task ABoosterLastsAsLongAsItShowed(int hours)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        await LookAsync(computer.Client);
        await computer.StartAsync(Start.AddDays(1).AddHours(hours));
        await LookAsync(computer.Client);
        computer.Prepare(("boost", "30"), ("questboost", "30"));
        await BuyAsync("bingo_x2_ball", "bingo_9.99", "bingo_confirm_purchase");
        await BuyAsync("bingo_power_chest", "bingo_2.99", "bingo_confirm_purchase");
        Assert.Equal("30 30 30", await LeftAsync());

        (computer.Clock, computer.Uptime) = (Start.AddDays(1).AddMinutes(2), TimeSpan.FromMinutes(2));
        Assert.Equal("28 28 28", await LeftAsync());
        var quest = await BuyAsync("quest_boosts", "quest_2.00", "confirm_quest_boosts_purchase");
        Assert.Equal("48", Minutes(quest["quest_boosts_left_seconds"]));

        (computer.Clock, computer.Uptime) = (Start.AddDays(1).AddMinutes(30), TimeSpan.FromMinutes(30));
        Assert.Equal("0 0 0", await LeftAsync());

        async Task<JsonNode> BuyAsync(string type, string sku, string confirmation)
        {
            await computer.Client.GetAsync("google_play_verify", new JsonObject
            {
                ["purchase_type"] = type, ["productID"] = sku, ["orderID"] = type, ["purchaseToken"] = "token",
            });
            return await computer.Client.GetAsync(confirmation, new JsonObject { ["orderid"] = type });
        }

        async Task<string> LeftAsync()
        {
            var person = (await computer.Client.GetAsync("get_profile"))["personal_info"]!;
            var bingo = await computer.Client.GetAsync("bingo_information");
            return string.Join(' ', Minutes(person["xp_boost_left_seconds"]), Minutes(bingo["x2_balls_left_seconds"]),
                Minutes(bingo["power_chests_left_seconds"]));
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
        private readonly string folder = Directory.CreateTempSubdirectory("clock-").FullName;
        private GameServer? server;

        public DateTimeOffset Clock { get; set; }

        public TimeSpan Uptime { get; set; }

        public TestClient Client { get; private set; } = null!;

        public async Task StartAsync(DateTimeOffset clock)
        {
            await StopAsync();
            Clock = clock;
            server = await TestServer.StartAsync(options => options with
            {
                SideGames = SideGameSet.All, Clock = () => Clock, Uptime = () => Uptime, DataDirectory = folder,
            });
            Client = await TestClient.SignInAsync(server);
            server.SetLevel(40);
        }

        public void Prepare(params ReadOnlySpan<(string Name, string Value)> possessions)
        {
            foreach (var (name, value) in possessions)
            {
                server!.SetSideGame(name, value);
            }
        }

        public async ValueTask DisposeAsync()
        {
            await StopAsync();
            Directory.Delete(folder, recursive: true);
        }

        private async Task StopAsync()
        {
            if (server is not null)
            {
                Client.Dispose();
                await server.DisposeAsync();
            }
        }
    }
}
