using System.Globalization;
using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

/// <summary>
/// What a player can rely on, however rarely he plays and whatever his clock shows. That he gains nothing by turning it
/// stands in <see cref="OutwittingTests"/>.
/// </summary>
public sealed class ClockTests
{
    private static readonly DateTimeOffset Start = new(new DateTime(2026, 12, 28, 18, 0, 0, DateTimeKind.Local));

    /// <summary>All that he has goes on where he left it, and each evening has its gifts.</summary>
    /// <param name="evenings">
    /// The days on which he plays, each with the days by which the clock is ahead at the start, and "!" if it is then put
    /// right.
    /// </param>
    /// <param name="days">How many have passed for him in the end, at the most.</param>
    [Theory]
    // Every evening; once a month.
    [InlineData("1 2 3", 3)]
    [InlineData("30 60", 2)]
    // A wrong date, for an evening or for good.
    [InlineData("1:365 2 3", 3)]
    [InlineData("1:365! 2 3", 3)]
    [InlineData("1:365 2:365 3 4:365 5", 5)]
    [InlineData("1:30 2 3:30 4 5:30 6", 6)]
    [InlineData("1:-20 2:-20 3", 3)]
    // An empty battery: the clock always begins with the same day.
    [InlineData("1:-731! 2:-731! 3:-731! 4:-731!", 4)]
    [InlineData("1:-1.01 2:-2.02 3:-3.03 4:-4.04", 4)]
    // Where two systems share a computer, one often takes the clock for local time.
    [InlineData("1:.33! 2:.33! 3:.33! 4:.33! 5:.33!", 6)]
    [InlineData("1:-.33! 2 3:-.33! 4 5:-.33!", 6)]
    public async Task The_world_waits_for_him(string evenings, int days)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Give("stars 900, pass 1, bingolevel 12, difficulty hard, questdone 17, stamps 3, carddays 90, checkins 4");
        var (before, season) = (await computer.LookAsync(), await computer.SeasonDaysAsync());
        await computer.AskForAsync(Computer.Gifts);
        foreach (var (index, evening) in evenings.Split(' ').Index())
        {
            var numbers = evening.TrimEnd('!').Split(':').Select(text => double.Parse(text, CultureInfo.InvariantCulture));
            var right = Start.AddDays(numbers.First()).AddMinutes(3 * index + 3);
            await computer.StartAsync(right.AddDays(numbers.Skip(1).Sum()));
            Assert.Equal(before, await computer.LookAsync());
            Assert.Equal(Computer.Gifts.Length, await computer.AskForAsync(Computer.Gifts));
            if (evening.EndsWith('!'))
            {
                computer.Pass(TimeSpan.FromMinutes(2), right.AddMinutes(2));
                Assert.Equal(before, await computer.LookAsync());
            }
        }

        Assert.InRange(season - await computer.SeasonDaysAsync(), 0, days + .1);
    }

    [Fact]
    public async Task What_comes_once_a_day_comes_at_local_midnight()
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Give("carddays 90, checkins 4");
        var daily = Computer.Gifts[..4];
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
        var silver = Computer.Gifts[4];
        var reply = await computer.Clients[1].GetAsync(silver.Command, silver.Data);
        var countdown = TimeSpan.FromSeconds((int)reply["left_seconds"]!);
        computer.Pass(countdown - TimeSpan.FromSeconds(5));
        Assert.Equal(0, await computer.AskForAsync(silver));

        computer.Pass(TimeSpan.FromSeconds(5), computer.Clock.AddMinutes(after).AddSeconds(5));
        Assert.Equal(1, await computer.AskForAsync(silver));
    }

    /// <summary>The flight takes eleven hours, and the clock is put ahead by seventeen.</summary>
    [Fact]
    public async Task After_a_flight_over_the_date_line_the_next_evening_has_its_gifts()
    {
        await using var computer = new Computer();
        await computer.StartAsync(new(2027, 1, 4, 20, 0, 0, TimeSpan.FromHours(-8)));
        computer.Give("carddays 90, checkins 4");
        Assert.Equal(Computer.Gifts.Length, await computer.AskForAsync(Computer.Gifts));
        await computer.StartAsync(new(2027, 1, 6, 19, 0, 0, TimeSpan.FromHours(9)));
        Assert.Equal(Computer.Gifts.Length, await computer.AskForAsync(Computer.Gifts));
    }

    /// <summary>A server of one's own may be on another computer, and the game stays open meanwhile.</summary>
    /// <param name="days">For how long that computer has run now, when it had run for thirty days before.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public async Task The_servers_computer_can_be_started_anew(int days)
    {
        await using var computer = new Computer { Uptime = TimeSpan.FromDays(30) };
        await computer.StartAsync(Start);
        computer.Give("boost 30");
        var (season, key) = (await computer.SeasonDaysAsync(), computer.Client.SessionKey);

        computer.Uptime = TimeSpan.FromDays(days);
        await computer.StartAsync(Start.AddMinutes(2), key);
        Assert.InRange(season - await computer.SeasonDaysAsync(), 0, .01);
        var person = (await computer.Client.GetAsync("get_profile"))["personal_info"]!;
        Assert.Equal(28 * 60, (int)person["xp_boost_left_seconds"]!);
    }

    /// <summary>Boosters lose no minute when the clock leaps, neither between two starts nor while he plays.</summary>
    /// <param name="hours">How far the clock is ahead or behind, until it is put right while he plays.</param>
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
        computer.Give("boost 30, questboost 30");
        await computer.BuyAsync("bingo_x2_ball", "bingo_9.99", "bingo_confirm_purchase");
        await computer.BuyAsync("bingo_power_chest", "bingo_2.99", "bingo_confirm_purchase");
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
        var quest = await computer.BuyAsync("quest_boosts", "quest_2.00", "confirm_quest_boosts_purchase");
        Assert.Equal("48", Minutes(quest["quest_boosts_left_seconds"]));

        computer.Pass(TimeSpan.FromMinutes(28));
        await ExpectAsync("0 0 0");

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
}
