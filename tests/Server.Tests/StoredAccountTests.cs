/*
 * Opens copies of stored account files with the server and checks that what players had is still
 * there and still has a place in the code. xUnit makes a new instance for each test case, so the
 * constructor gives each its own folder and copy, and Dispose removes them. A test may swap the
 * copy through Use and change its rows through Query, but must do so before StartAsync if the
 * server is to start from the change. The outcome is then read over the protocol, from the server
 * object or from the file.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Microsoft.Data.Sqlite;
using Rovav.Server.Accounts;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

/// <summary>
/// What players have stored must open for ever. Each file in "Stored" is of one release, by its name, and is never made
/// anew: who renames, moves or removes what it holds adds a step to "AccountSteps".
/// </summary>
public sealed class StoredAccountTests : IDisposable
{
    /// <summary>
    /// By default the serializer passes over members that it can't place, and a renamed one would
    /// be lost in silence. Here it throws a JsonException instead.
    /// </summary>
    private static readonly JsonSerializerOptions Strict = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>
    /// Machines' states are stored in camel case, such as "freeGames", and players' are not. Names
    /// are matched by case, so without the policy such members would count as unmapped.
    /// </summary>
    private static readonly JsonSerializerOptions StrictMachine = new(Strict)
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
    };

    private readonly string _folder = Directory.CreateTempSubdirectory("stored-").FullName;

    public StoredAccountTests() => Use("accounts-2026-12.db");

    public static TheoryData<string> Files =>
        [.. new DirectoryInfo(Stored).EnumerateFiles("*.db").Select(file => file.Name)];

    private static string Stored => Path.Combine(AppContext.BaseDirectory, "Stored");

    private string AccountFile => Path.Combine(_folder, "accounts.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <param name="zone">In that of his computer his times were stored then.</param>
    [Theory]
    [InlineData("+00:00")]
    [InlineData("+09:00")]
    public async Task The_player_finds_all_that_he_had(string zone)
    {
        // The clock reading stays and the moment moves: 18:00+00:00 becomes 18:00+09:00, which is
        // 09:00 in UTC. In the first case the text is replaced by itself.
        Query($"UPDATE players SET state = replace(state, '+00:00', '{zone}')");
        await using var server = await StartAsync();
        using var client = await TestClient.SignInAsync(server);
        Assert.Equal(907_266_040_105, server.GetCoins());
        var owed = new MachineCatalogue().Names.Where(name => server.GetOwed(name) > 0);
        Assert.Equal("DederaVere 60000, GoldFish 180000, PuppyGrand 160000, VovaFravo 100000, ZevovuDadur 175000, "
            + "ZozaviDeva 6540910", string.Join(", ", owed.Select(name => $"{name} {server.GetOwed(name)}")));

        var person = (await client.GetAsync("get_profile"))["personal_info"]!;
        Assert.Equal("400 60000 91 2 135 34 player@example.com", Read(
            person, "level", "exp", "spintimes", "vip_level", "vip_points", "user_steps", "email"));
        Assert.Equal("5 2", Read(person["fravo_bonus_info"]!, "gold_count", "wheel_count"));
        Assert.Equal("[[\"star_wheel\",3]]", person["fravo_bonus_info"]!["left_wheels"]!.ToJsonString());

        var config = await client.GetAsync("all_config");
        Assert.Equal("9 3 0", Read(config["checkin_config"]!, "claimed_days", "next_day", "is_due"));
        Assert.Equal("5.0009727", Read(config["game_config"]!["pig_config"]!, "value"));
        Assert.Equal("4.5", Read(config["fravo_multiplier"]!, "multiplier"));
        Assert.Equal("9", Read(config["shop_item_list"]!["month_vip"]!, "left_days"));
        Assert.Equal("3 634422000", Read(config["shop_item_list"]!["luck_stamp"]!, "stamp_count", "stamp_coins"));

        var tasks = await client.GetAsync("mission_info");
        Assert.Equal("630327709 900", Read(tasks, "mission_id", "spin_stars"));
        Assert.Equal("1", Read(tasks["spin_pass"]!, "is_paid"));
        // That is 25 days, 5 hours and 10 minutes: from 18:50 on the fixed clock to midnight, and
        // 25 days more.
        Assert.Equal("2178600", Read(tasks["spin_dash"]!, "season_left_seconds"));
        Assert.Equal("12 1 294 6", Read(
            await client.GetAsync("bingo_information"), "bingo_level", "card_no", "ball_left", "spin_count"));
        Assert.Equal("1 3 3", Read(
            await client.GetAsync("get_quest_information"), "quest_id", "difficulty", "finished_theme_count"));
        var machine = await client.GetAsync(
            "rovav_enter_theme", new() { ["theme_name"] = "RorevUdodid", ["quest_id"] = 1 });
        Assert.Equal(["1 12 40", "3 0 9000000", "5 2 2"], machine["quest_task_list"]!.AsArray()
            .Select(task => Read(task!, "quest_type", "finished_value", "target_value")));
        Assert.Equal("2", Read(await client.GetAsync("lucky_card_info"), "wild_card_count"));

        // What he has used up, and what he has bought.
        Assert.Equal("0 0", Read(config["get_profile"]!["daily_bonus"]!, "free_times", "paid_times"));
        Assert.Equal("0", Read(config["get_profile"]!["shop_bonus"]!, "available"));
        var messages = (await client.GetAsync("inbox_list_2021"))["messages"]!.AsArray();
        Assert.Contains("VIDEO 2 OF 10 TODAY", messages.Select(message => (string)message!["title"]!));
        Assert.Single(messages, message => (string)message!["title"]! == "DAILY VIP GIFT");
        // SendAsync is used because a refusal is expected, and GetAsync fails on any code but 0.
        Assert.NotEqual(0, (int)(await client.SendAsync("redeem_code", new() { ["code"] = "LUCKY7" }))["code"]!);
        Assert.NotEqual(0, (int)(await client.SendAsync("collect_questionnaire_bonus"))["code"]!);
        var order = await client.GetAsync("confirm_purchase", new() { ["orderid"] = "promotion" });
        Assert.Equal("9216001024", Read(order, "coins"));

        // A name that is missing gives an empty string, so it shows up as a difference in the
        // compared text.
        static string Read(JsonNode from, params string[] names) => string.Join(' ', names.Select(name => from[name]));
    }

    /// <summary>One player who hasn't come for long must not keep the others from theirs.</summary>
    /// <param name="missing">What the first accounts didn't have.</param>
    [Theory]
    [InlineData("'$.Leapt', '$.DaysMissed', '$.Uptime'")]
    [InlineData("'$.Leapt', '$.DaysMissed', '$.Uptime', '$.DaysAhead', '$.LatestRequest'")]
    [InlineData("'$.Leapt', '$.DaysMissed', '$.Uptime', '$.DaysAhead', '$.LatestRequest', '$.SideGames'")]
    public async Task The_first_accounts_open_too(string missing)
    {
        // Each case takes away all that the one before does, and more.
        Query($"UPDATE players SET state = json_remove(state, {missing})");
        await using var server = await StartAsync();
        using var client = await TestClient.SignInAsync(server);
        Assert.Equal(907_266_040_105, server.GetCoins());
        Assert.Equal(400, (int)(await client.GetAsync("get_profile"))["personal_info"]!["level"]!);
    }

    /// <summary>New players have none of the states, and most others lack some. A step must bear that.</summary>
    [Theory]
    [MemberData(nameof(Files))]
    public async Task Accounts_without_some_or_all_of_the_states_open_too(string file)
    {
        Use(file);
        // The first file has them under another name.
        Query("""
            INSERT INTO players (state)
                SELECT json_replace(state, '$.States', json('{}'), '$.SideGames', json('{}')) FROM players
                UNION ALL
                SELECT json_remove(state, fullkey) FROM players, json_tree(state) WHERE path IN ('$.States', '$.SideGames')
            """);
        // One stored player and his emptied copy make two rows. A third can only come from the
        // second SELECT, which adds a row for each state with just that one taken out, so this
        // shows that its paths matched something.
        Assert.True(Query("SELECT state FROM players").Count > 2);
        await (await StartAsync()).DisposeAsync();
    }

    [Theory]
    [MemberData(nameof(Files))]
    public async Task All_that_is_stored_has_its_place(string file)
    {
        Use(file);
        // The server opens and closes the file first, so what is read below is what it leaves on
        // disk.
        await (await StartAsync()).DisposeAsync();
        var player = JsonNode.Parse(Query("SELECT state FROM players").Single().State)!;
        // The result is dropped, since the check is that strict reading doesn't throw.
        player.Deserialize<Player>(Strict);
        // Each class of state is found by its static Key. Inherited statics aren't looked up, so a
        // class must declare its own, and two with the same Key make ToDictionary throw.
        var types = typeof(IPlayerState).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IPlayerState)))
            .ToDictionary(type => (string)type.GetProperty("Key", BindingFlags.Public | BindingFlags.Static)!.GetValue(null)!);
        foreach (var (key, state) in player["States"]!.AsObject())
        {
            // A stored state that no class claims throws at the lookup by key.
            state.Deserialize(types[key], Strict);
        }

        foreach (var (text, name) in Query("SELECT state, machine FROM machines"))
        {
            var state = JsonSerializer.Deserialize<MachineState>(text, StrictMachine)!;
            var folder = new MachineCatalogue().Find(name)!.GetType().Namespace;
            Type[] records = [.. typeof(MachineState).Assembly.GetTypes()
                .Where(type => type.Namespace == folder && type.IsClass && type.GetConstructor([]) is not null)];
            // Each free game may carry such data besides the machine itself. OfType drops those
            // that have none.
            foreach (var own in state.FreeGames.Select(game => game.Own).Append(state.Own).OfType<JsonElement>())
            {
                // Which of its records a machine keeps stands nowhere, but one must have a place for everything.
                Assert.True(Array.Exists(records, record => Fits(own, record)), $"{name}: {own}");
            }
        }

        static bool Fits(JsonElement own, Type record)
        {
            try
            {
                // JSON null gives no record and doesn't fit. Only a JsonException counts as a
                // misfit, so any other error still fails the test.
                return own.Deserialize(record, StrictMachine) is not null;
            }
            catch (JsonException)
            {
                return false;
            }
        }
    }

    [Fact]
    public async Task A_machine_whose_state_cannot_be_read_is_played_on_and_the_log_keeps_what_was_lost()
    {
        // The first state stays whole but for "own", which becomes a number. The second is
        // replaced altogether, by one whose "freeGames" isn't a list.
        Query("""
            UPDATE machines SET state = json_set(state, '$.own', 7) WHERE machine = 'GoldFish';
            UPDATE machines SET state = '{"freeGames":7}' WHERE machine = 'Zevi';
            """);
        var log = new List<string>();
        await using var server = await StartAsync(log.Add);
        using var client = await TestClient.SignInAsync(server);
        await client.GetAsync("rovav_enter_theme", new() { ["theme_name"] = "GoldFish" });
        await client.GetAsync("rovav_enter_theme", new() { ["theme_name"] = "Zevi" });
        // GoldFish owes this sum in the unchanged file too, so it outlasts the broken part.
        Assert.Equal(180_000, server.GetOwed("GoldFish"));
        Assert.Contains(log, line => line.Contains("GoldFish") && line.Contains("\"wins\":180000"));
        Assert.Contains(log, line => line.Contains("Zevi") && line.Contains("{\"freeGames\":7}"));
    }

    [Fact]
    public async Task A_file_of_a_later_version_is_left_as_it_is()
    {
        // SQLite keeps this number in the file for the application's own use. The start must
        // refuse one that is above what the server knows.
        Query("PRAGMA user_version = 1000");
        Assert.Contains("newer version", (await Assert.ThrowsAsync<AccountFileException>(() => StartAsync())).Message);
    }

    private void Use(string file) =>
        File.Copy(Path.Combine(Stored, file), AccountFile, overwrite: true);

    /// <summary>
    /// The clock stands still, so values that depend on the time, such as the seconds left of a
    /// season, come out the same on each run.
    /// </summary>
    private Task<GameServer> StartAsync(Action<string>? log = null) => TestServer.StartAsync(options => options with
    {
        SideGames = SideGameSet.All,
        DataDirectory = _folder,
        LogFault = log,
        Clock = () => new(2026, 12, 29, 18, 50, 0, TimeSpan.Zero),
    });

    /// <summary>
    /// Serves for changes as well as for reading: ExecuteReader carries out statements that return
    /// no rows, and the list stays empty.
    /// </summary>
    private List<(string State, string Name)> Query(string sql)
    {
        // Without pooling the file is let go as soon as the connection is disposed. A pooled one
        // could keep it open and hinder overwriting or deleting it.
        using var file = new SqliteConnection($"Data Source={AccountFile};Pooling=False");
        file.Open();
        using var query = file.CreateCommand();
        query.CommandText = sql;
        using var row = query.ExecuteReader();
        var rows = new List<(string, string)>();
        while (row.Read())
        {
            rows.Add((row.GetString(0), row.FieldCount > 1 ? row.GetString(1) : ""));
        }

        return rows;
    }
}
