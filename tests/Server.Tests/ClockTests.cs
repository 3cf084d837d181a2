using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

/// <summary>
/// A player whose clock is wrong for a while, beside one with the same days and a right clock: in the end both have the
/// same, and have been given the same.
/// </summary>
public sealed class ClockTests
{
    private static readonly DateTimeOffset Start = new(2026, 12, 28, 18, 0, 0, TimeSpan.Zero);

    /// <summary>What can be had once a day, and at the start was.</summary>
    private static readonly (string Command, JsonObject Data)[] Gifts =
    [
        ("collect_checkin_bonus", []),
        ("daily_wheel_spin", []),
        ("collect_shop_bonus", []),
        ("collect_month_vip", new() { ["item_id"] = MonthCard.Product.ItemId }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "silver" }),
        ("collect_fravo_bonus", new() { ["fravo_id"] = 1, ["fravo_name"] = "gold" }),
    ];

    private static readonly (string Name, string Value)[] Possessions =
    [
        ("stars", "900"), ("pass", "1"), ("bingolevel", "12"), ("bingostars", "200"), ("difficulty", "hard"),
        ("questdone", "17"), ("stamps", "3"), ("multiplier", "7"), ("levelupbombs", "1400"), ("boost", "90"),
        ("questboost", "90"), ("carddays", "90"), ("checkins", "4"),
    ];

    [Theory]
    [InlineData(-20, 1)]
    [InlineData(-20, 3)]
    [InlineData(-20, 22)]
    [InlineData(-731, 1)]
    [InlineData(-731, 3)]
    [InlineData(-731, 22)]
    [InlineData(-.4, 1)]
    [InlineData(-.4, 3)]
    public async Task AClockThatIsBehindChangesNothing(double days, int visits)
    {
        var (expected, actual) = (await PlayAsync(0, visits), await PlayAsync(days, visits));
        Assert.Equal(expected.Gifts, actual.Gifts);
        Assert.Equal(expected.State, actual.State);
        Assert.Equal(expected.Later, actual.Later);
    }

    [Theory]
    [InlineData(365, 1)]
    [InlineData(365, 3)]
    [InlineData(365, 22)]
    [InlineData(30, 1)]
    [InlineData(1.5, 1)]
    [InlineData(5, 1)]
    public async Task WhatAClockAheadHasEndedComesBackAndItHoldsNothingUp(double days, int visits)
    {
        var (expected, actual) = (await PlayAsync(0, visits), await PlayAsync(days, visits));

        // A leap of some days doesn't break the cycle of check-ins, so the one that he got then counts in it.
        var first = days < 4 ? 1 : 0;
        Assert.Equal(expected.State[first..], actual.State[first..]);
        Assert.Equal(expected.Later, actual.Later);
    }

    /// <param name="days">How far the clock is ahead or behind at each start, before it is right.</param>
    [Theory]
    [InlineData(new double[] { 365, 200 })]
    [InlineData(new double[] { 365, 20, 10 })]
    [InlineData(new double[] { 365, -5 })]
    [InlineData(new double[] { 365, 2000 })]
    [InlineData(new double[] { 6, 365 })]
    [InlineData(new double[] { 20, -365 })]
    [InlineData(new double[] { -365, 365 })]
    [InlineData(new double[] { 365, -365 })]
    [InlineData(new double[] { -20, -2 })]
    public async Task AClockMayBePutRightInSeveralSteps(double[] days)
    {
        var (expected, actual) = (await PlayAsync(0, 1), await PlayAsync(days[0], 1, onTheWay: days[1..]));
        Assert.Equal(expected.State, actual.State);
        Assert.Equal(expected.Later, actual.Later);
    }

    /// <summary>
    /// Months ahead for a start or more, and then right. Whatever pauses follow, and whenever the clock is wrong again, he
    /// goes on from where he was last.
    /// </summary>
    /// <param name="history">The days of his starts, each with what the clock is ahead by.</param>
    [Theory]
    // A little behind in the next season; a pause after some daily gifts.
    [InlineData("0 4:365 4.1 6 8 10 12 14 16 17 18 19 20 21 22 23 24 25 26 27 28 29:-2 30")]
    [InlineData("0 .001:365 .002 8 9 10 11 12 14")]
    [InlineData("0 .001:365 .002 8 9 10:-20 11 12:-2500 13 14 20")]
    // The right time comes to where the clock was.
    [InlineData("0 1:31 2.1:31 3.2:31 4.3:31 5 8 11 14 17 20 23 26 29 30 31 32 33 35")]
    // Ahead again, by as much, by less and by more.
    [InlineData("0 .001:365 .002 1 2 3 4:365 5.001:365 6.002:365 6.003")]
    [InlineData("0 .001:365 .002 1 2 3 4:31 5.001:31 6.002:31 6.003")]
    [InlineData("0 .001:31 .002 1 2 3 4:365 5.001:365 6.002:365 6.003")]
    public async Task ALeapThatWasPutRightIsOver(string history)
    {
        var starts = history.Split(' ').Select(start => start.Split(':').Select(Number).ToArray()).ToList();
        Assert.Equal(await LiveAsync(0), await LiveAsync(1));

        async Task<string[]> LiveAsync(int factor)
        {
            await using var computer = new Computer();
            string[] state = [];
            foreach (var (index, start) in starts.Index())
            {
                await computer.StartAsync(Start.AddDays(start[0] + factor * start.Skip(1).Sum()));
                state = await LookAsync(computer.Client, days: 7);
                foreach (var (command, data) in Gifts)
                {
                    await computer.Client.SendAsync(command, data);
                }

                if (start.Length == 1)
                {
                    // An earlier state that has more would win.
                    computer.Prepare(("stars", $"{900 - 20 * index}"), ("pass", "1"), ("bingostars", $"{200 - index}"));
                }
            }

            return state;
        }

        static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>Without a battery the clock is wrong at each start, and is put right while the game is open.</summary>
    [Theory]
    [InlineData(-2550)]
    [InlineData(-.1)]
    [InlineData(365)]
    public async Task AClockThatIsWrongAtEachStartChangesNothing(double days)
    {
        var (expected, actual) = (await PlayAsync(0, 9, isPutRight: true), await PlayAsync(days, 9, isPutRight: true));
        Assert.Equal(expected.State, actual.State);
        Assert.Equal(expected.Later, actual.Later);
    }

    /// <summary>
    /// Where two systems share a computer, one often takes the clock for local time and finds it hours off. Once ahead,
    /// the seasons end that much earlier and a check-in comes early, but however often it happens, it is no more.
    /// </summary>
    [Theory]
    [InlineData(8, 1)]
    [InlineData(-8, 1)]
    [InlineData(8, 2)]
    [InlineData(-8, 2)]
    [InlineData(8, 3)]
    public async Task AClockThatIsHoursOffAtManyStartsCostsNoMoreThanThoseHours(int hours, int every)
    {
        var expected = await PlayAsync(0, 9, isPutRight: true);
        var actual = await PlayAsync(hours / 24.0, 9, isPutRight: true, every);
        Assert.Equal(WhatHeHas(expected.State), WhatHeHas(actual.State));
        Assert.InRange(SeasonEnd(expected.State) - SeasonEnd(actual.State), 0, Math.Max(0, hours));

        // The card's days aren't lost when some are collected later.
        var gifts = Gifts.Index().Where(gift => every == 1 || gift.Item.Command != "collect_month_vip");
        Assert.All(gifts, gift => Assert.True(actual.Gifts[gift.Index] >= expected.Gifts[gift.Index]));

        static IEnumerable<string> WhatHeHas(string[] state) =>
            state.Where(line => !line.StartsWith("check-in:", StringComparison.Ordinal) && !line.Contains(" end"));
        static int SeasonEnd(string[] state) => int.Parse(
            state.Single(line => line.StartsWith("season ends: ", StringComparison.Ordinal))["season ends: ".Length..],
            CultureInfo.InvariantCulture);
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

    /// <summary>What a clock ahead ended was sent at once. It goes on, and isn't sent again at its true end.</summary>
    [Theory]
    [InlineData(365)]
    [InlineData(-365)]
    public async Task WhatWasEarnedIsPaidOnce(int days)
    {
        Assert.Equal(await EarnAsync(0), await EarnAsync(days));

        async Task<string> EarnAsync(int wrongDays)
        {
            var now = Start;
            await using var server = await TestServer.StartAsync(
                options => options with { SideGames = SideGameSet.All, Clock = () => now });
            using var client = await TestClient.SignInAsync(server);
            server.SetLevel(40);
            await LookAsync(client);
            foreach (var (name, value) in ((string, string)[])[("stars", "1100"), ("pass", "1"), ("bingostars", "999")])
            {
                server.SetSideGame(name, value);
            }

            foreach (var later in (double[])[wrongDays, .01, .02 + wrongDays, .03, 40])
            {
                now = Start.AddDays(later);
                await client.LoginAsync("device-1");
                await LookAsync(client);
            }

            var messages = (await client.GetAsync("inbox_list_2021"))["messages"]!.AsArray();
            return string.Join("\n", messages.Where(message => (int)message!["message_type"]! == InboxMessage.FreeCoins)
                .Select(message => $"{message!["title"]} {message["collected_coins"]}"));
        }
    }

    private static async Task<(string[] State, int[] Gifts, int[] Later)> PlayAsync(
        double wrongDays, int visits, bool isPutRight = false, int every = 1, params double[] onTheWay)
    {
        await using var computer = new Computer();
        await StartAsync(Start);
        computer.Prepare(Possessions);
        var gifts = new int[Gifts.Length];
        await TakeGiftsAsync();
        for (var visit = 0; visit < visits; visit++)
        {
            // Each a little later than the day before.
            var evening = Start.AddDays(visit).AddMinutes(2 * visit);
            await StartAsync(evening.AddDays(visit % every == 0 ? wrongDays : 0).AddMinutes(5));
            await TakeGiftsAsync();
            if (isPutRight)
            {
                computer.Clock = evening.AddMinutes(7);
                await LookAsync(computer.Client);
                await TakeGiftsAsync();
            }
        }

        foreach (var days in onTheWay)
        {
            await StartAsync(Start.AddDays(visits - 1 + days).AddMinutes(2 * visits + 6));
        }

        var state = await StartAsync(Start.AddDays(visits - 1).AddMinutes(2 * visits + 8));
        var soFar = gifts.ToArray();
        for (var day = 0; day < 3; day++)
        {
            computer.Clock = computer.Clock.AddDays(1);
            await TakeGiftsAsync();
        }

        return (state, soFar, [.. gifts.Zip(soFar, (all, before) => all - before)]);

        async Task<string[]> StartAsync(DateTimeOffset clock)
        {
            await computer.StartAsync(clock);
            return await LookAsync(computer.Client, clock == Start ? 0 : visits);
        }

        async Task TakeGiftsAsync()
        {
            foreach (var (index, (command, data)) in Gifts.Index())
            {
                gifts[index] += (int)(await computer.Client.SendAsync(command, data))["code"]! == 0 ? 1 : 0;
            }
        }
    }

    /// <summary>
    /// All that the client asks for at its start, and of it what the clock could change and what lasts longer than that.
    /// </summary>
    private static async Task<string[]> LookAsync(TestClient client, int days = 0)
    {
        var config = await client.GetAsync("all_config");
        var profile = await client.GetAsync("get_profile");
        var person = profile["personal_info"]!;
        var bingo = await client.GetAsync("bingo_information");
        var quest = await client.GetAsync("get_quest_information");
        var tasks = await client.GetAsync("mission_info");
        var dash = tasks["spin_dash"]!;
        var ranking = await client.GetAsync("bingo_legends_info");
        var stamps = config["shop_item_list"]!["luck_stamp"]!;

        // What was taken under the wrong clock lasts no longer than usual.
        Assert.InRange((int)person["fravo_bonus_info"]!["silver_left_seconds"]!, 0, 15 * 60);
        Assert.InRange((int)person["fravo_bonus_info"]!["gold_left_seconds"]!, 0, 2 * 3600);
        Assert.InRange((int)person["xp_boost_left_seconds"]!, 0, 12 * 3600);
        (string Name, int Days, JsonNode? Value)[] all =
        [
            ("check-in", 99, config["checkin_config"]!["next_day"]),
            ("check-in due", 99, config["checkin_config"]!["is_due"]),
            ("wheel", 99, profile["daily_bonus"]!["free_times"]),
            ("shop bonus", 99, profile["shop_bonus"]!["available"]),
            ("month card", 99, config["shop_item_list"]!["month_vip"]!["vip_collect"]),
            ("season's stars", 28, tasks["spin_stars"]),
            ("season pass", 28, tasks["spin_pass"]!["is_paid"]),
            ("season ends", 28, Hours(dash["season_left_seconds"])),
            ("tasks end", 99, Hours(dash["normal_mission_left_seconds"])),
            ("bingo level", 14, bingo["bingo_level"]),
            ("bingo ends", 14, Hours(bingo["left_seconds"])),
            ("quest machines", 14, quest["finished_theme_count"]),
            ("quest's difficulty", 14, quest["difficulty"]),
            ("quest ends", 14, Hours(quest["left_seconds"])),
            ("stamps", 7, stamps["stamp_count"]),
            ("stamps end", 7, Hours(stamps["left_seconds"])),
            ("bingo stars", 3, ranking["my_legend"]!["stars"]),
            ("ranking ends", 3, Hours(ranking["left_seconds"])),
            ("multiplier", 1, person["multiplier"]),
            ("levelupbombs", 1, Hours(person["level_up_bombs"]!["left_seconds"])),
        ];
        return [.. all.Where(each => each.Days >= days).Select(each => $"{each.Name}: {each.Value?.ToJsonString()}")];

        static JsonNode Hours(JsonNode? seconds) => Math.Round(((double?)seconds ?? 0) / 3600);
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
