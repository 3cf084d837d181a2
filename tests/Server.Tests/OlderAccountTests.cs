/*
 * Edits a stored account so that it looks as if the clock had once been wrong, then starts the
 * server on it and checks what the player still has. The tests start a Computer, give the player
 * something, stop it, change accounts.db by SQL and start it again at another time. Leap puts the
 * state from before the jump into the table leaps and dates the player's latest request to the day
 * landed on. The edits come between stop and start, so the next start is the first to meet them.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Rovav.Server.Tests;

/// <summary>Accounts from before a player had his own time. A clock that was ahead could end his seasons then.</summary>
public sealed class OlderAccountTests
{
    /// <summary>
    /// Local time, so it is evening wherever the tests run. The day numbers below count from here,
    /// and day 4 already lies in the next year.
    /// </summary>
    private static readonly DateTimeOffset Start = new(new DateTime(2026, 12, 28, 18, 0, 0, DateTimeKind.Local));

    /// <param name="landed">The day that the clock showed when it ended all that he has at first.</param>
    /// <param name="starts">The days that it has shown at each start since the update. At each he gets 20 stars.</param>
    [Theory]
    [InlineData(365, "1", "stars 920, pass 1, bingo 12, quest 17, stamps 3")]
    [InlineData(365, "365 366 3 4", "stars 980, pass 1, bingo 12, quest 17, stamps 3")]
    // Meanwhile it would have ended.
    [InlineData(365, "365 30", "stars 40, pass 0, bingo 1, quest 0, stamps 0")]
    // He was away.
    [InlineData(30, "30 31", "stars 40, pass 0, bingo 1, quest 0, stamps 0")]
    [InlineData(30, "60 3", "stars 40, pass 0, bingo 1, quest 0, stamps 0")]
    public async Task What_a_wrong_clock_had_ended_goes_on_when_it_is_right(int landed, string starts, string expected)
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Give("stars 900, pass 1, bingolevel 12, difficulty hard, questdone 17, stamps 3");
        await computer.StopAsync();
        Leap(computer, landed);
        // Has to follow Leap, which copies the state with these three members still in it.
        // Afterwards only the copy in leaps holds bingo level 12 and the 17 quests, so these can't
        // come from the player's own row.
        Change(computer, """
            UPDATE players SET state = json_remove(state,
                '$.SideGames.ErrandState', '$.SideGames.QuestState', '$.SideGames.BingoState');
            """);

        // The 20 stars of each start show which season goes on: after four starts 900 + 4 × 20 =
        // 980 if the old one came back, after two 0 + 2 × 20 = 40 if it had ended.
        foreach (var day in starts.Split(' '))
        {
            // Five minutes past the full day, so a start on the day landed on comes after the
            // latest request that Leap wrote, not at the same instant.
            await computer.StartAsync(Start.AddDays(int.Parse(day, CultureInfo.InvariantCulture)).AddMinutes(5));
            var stars = (int)(await computer.Client.GetAsync("mission_info"))["spin_stars"]!;
            computer.Give($"stars {stars + 20}");
        }

        Assert.Equal(expected, await computer.LookAsync());

        // What the stars had earned was sent to him when the season ended.
        var tasks = await computer.Client.GetAsync("mission_info");
        // A reward's first number is the stars it needs, and its fourth is 0 until it has been
        // handed out. With 980 stars, no entry that needs 980 or fewer may still have a 0 there.
        var rewards = tasks["spin_pass"]!["free_rewards"]!.AsArray().Concat(tasks["spin_pass"]!["paid_rewards"]!.AsArray());
        Assert.DoesNotContain(rewards, reward => (int)reward![0]! <= (int)tasks["spin_stars"]! && (int)reward[3]! == 0);
    }

    [Fact]
    public async Task A_begun_bingo_card_and_the_multiplier_of_the_time_bonus_go_on()
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        var id = (int)(await computer.Client.GetAsync("bingo_information"))["bingo_id"]!;
        // One ball is read, so that the comparison covers a card in play and not just a new one.
        await computer.Client.GetAsync("bingo_read_ball", new JsonObject { ["bingo_id"] = id });
        computer.Give("multiplier 7.5");
        var before = await LookAsync();
        await computer.StopAsync();
        Leap(computer, landed: 30);
        Change(computer, "UPDATE players SET state = json_remove(state, '$.SideGames.BingoState', '$.SideGames.Ladder')");

        await computer.StartAsync(Start.AddDays(1));
        Assert.Equal(before, await LookAsync());

        // Cards and balls are compared as JSON text, so a different order counts as a difference
        // too.
        async Task<(string Numbers, string Balls, decimal Multiplier)> LookAsync()
        {
            var bingo = await computer.Client.GetAsync("bingo_information");
            var config = await computer.Client.GetAsync("all_config");
            return (bingo["cards"]!.ToJsonString(), bingo["read_balls"]!.ToJsonString(),
                (decimal)config["fravo_multiplier"]!["multiplier"]!);
        }
    }

    [Fact]
    public async Task What_a_wrong_clock_had_shortened_lasts_as_long_as_with_a_right_one()
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start);
        computer.Give("stars 900, pass 1, stamps 3");
        var days = await computer.SeasonDaysAsync();
        await computer.StopAsync();
        Leap(computer, landed: 5);

        // The stamps end on the seventh day.
        await computer.StartAsync(Start.AddDays(7));
        // Day 7 is past the day landed on, day 2 before it, so only this start shows the clock set
        // right.
        await computer.StartAsync(Start.AddDays(2));
        Assert.Equal("stars 900, pass 1, bingo 1, quest 0, stamps 3", await computer.LookAsync());
        // Two days have passed since Start, with two more as leeway: of 28 days, 24 to 26 may be
        // left.
        Assert.InRange(await computer.SeasonDaysAsync(), days - 4, days - 2);
    }

    [Fact]
    public async Task A_booster_runs_on_when_the_clock_had_been_put_back_by_some_hours()
    {
        await using var computer = new Computer();
        await computer.StartAsync(Start.AddHours(8));
        computer.Give("boost 30");
        await computer.StopAsync();
        // The table stays empty, so no earlier state can be fetched from it. Only the two members
        // set here tell of the clock.
        Change(computer, """
            CREATE TABLE leaps (player INTEGER, left INTEGER, landed INTEGER, state TEXT, back INTEGER);
            UPDATE players SET state = json_set(state, '$.Ahead', '08:00:00', '$.DaysAhead', 1);
            """);

        await computer.StartAsync(Start.AddMinutes(5));
        var profile = await computer.Client.GetAsync("get_profile");
        // The booster was given at hour 8, and the clock now shows five minutes after Start. An
        // end left at 8:30 would be 30,300 seconds away instead of 1,800.
        Assert.Equal(30 * 60, (int)profile["personal_info"]!["xp_boost_left_seconds"]!);
    }

    /// <summary>The earlier server kept the player as he was before the clock went ahead.</summary>
    /// <param name="landed">The day that the clock showed then.</param>
    private static void Leap(Computer computer, int landed) => Change(computer, $"""
        CREATE TABLE leaps (player INTEGER, left INTEGER, landed INTEGER, state TEXT, back INTEGER);
        INSERT INTO leaps SELECT id, {Start.ToUnixTimeMilliseconds()},
            {Start.AddDays(landed).ToUnixTimeMilliseconds()}, state, NULL FROM players;
        UPDATE players SET state = json_set(state, '$.LatestRequest', '{Start.AddDays(landed):O}');
        """);

    /// <summary>
    /// Runs the statements in order on the whole table, as they name no player. Without pooling the
    /// file is closed on return; a pooled connection would keep it open.
    /// </summary>
    private static void Change(Computer computer, string sql)
    {
        using var file = new SqliteConnection($"Data Source={computer.Folder}/accounts.db;Pooling=False");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
