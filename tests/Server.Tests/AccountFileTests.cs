/*
 * Checks what the server's stored accounts survive: a file damaged between two runs or during one,
 * a copy that cannot be made, older content and another program's lock. Tests that span several
 * runs go through PlayAsync, which starts a server on the test's own folder, signs in, runs one
 * action and shuts down again, so that successive calls are successive runs over the same file.
 * Damage spoils that file in between or within a run. The tests about locks keep one server
 * running and hold a transaction on its file from a second connection.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Rovav.Server.SideGames.TimingBonus;

namespace Rovav.Server.Tests;

public sealed class AccountFileTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so every InlineData row has a folder of its
    /// own and no damage reaches the next row.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-accounts-").FullName;

    private string AccountFile => Path.Combine(_folder, "accounts.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("missing", false)]
    [InlineData("empty", false)]
    [InlineData("text", true)]
    [InlineData("random", true)]
    [InlineData("cut", true)]
    [InlineData("broken page", true)]
    [InlineData("broken player", true)]
    public async Task A_damaged_file_is_set_aside_and_its_copy_takes_its_place(string damage, bool isKept)
    {
        await PlayAsync(server =>
        {
            Assert.Null(server.Notice);
            server.SetCoins(425_000_000);
        });
        Damage(damage);
        // Read after the damage, because exactly these bytes must turn up in the file that is set
        // aside. A missing file could not be read at all.
        var damaged = isKept ? File.ReadAllBytes(AccountFile) : null;

        await PlayAsync(server => Assert.Equal((425_000_000, true), (server.GetCoins(), server.Notice is not null)));
        // The third run must be silent: the notice belongs to the run in which the copy took over.
        await PlayAsync(server => Assert.Equal((425_000_000, null), (server.GetCoins(), server.Notice)));
        if (damaged is not null)
        {
            Assert.Equal(damaged, File.ReadAllBytes(Assert.Single(Directory.GetFiles(_folder, "*.damaged-*.db"))));
        }
    }

    [Fact]
    public async Task Without_a_copy_a_damaged_file_is_set_aside_and_the_player_is_told()
    {
        // Written before any server has run in this folder, so there is no copy to fall back on.
        File.WriteAllText(AccountFile, "no database");
        await PlayAsync(server => Assert.Contains("begin anew", server.Notice));
        Assert.Equal("no database", File.ReadAllText(Directory.GetFiles(_folder, "*.damaged-*.db").Single()));
    }

    [Theory]
    [InlineData("broken page")]
    [InlineData("broken player")]
    public async Task A_file_that_is_damaged_during_play_does_not_take_the_place_of_the_copy(string damage)
    {
        await PlayAsync(server => server.SetCoins(425_000_000));
        // The damage happens between sign-in and shutdown, so the server closes over a spoilt
        // file, and the next run must still find the 425,000,000.
        await PlayAsync(_ => Damage(damage));
        await PlayAsync(server => Assert.Equal(425_000_000, server.GetCoins()));
    }

    /// <summary>A virus scanner may hold the new copy just when it is to take the old one's place.</summary>
    [Fact]
    public async Task A_copy_that_cannot_be_made_ends_nothing()
    {
        // A folder at the path of the partial copy keeps a file from being created there. The name
        // holds this process's id, as the server runs within the test.
        var held = Path.Combine(_folder, $"accounts.copy.db.{Environment.ProcessId}.partial");
        Directory.CreateDirectory(held);
        await PlayAsync(server => server.SetCoins(777));
        await PlayAsync(server => Assert.Equal(777, server.GetCoins()));
    }

    /// <summary>Stored when bets raised the multiplier faster, and every paid wheel had the same boost.</summary>
    [Fact]
    public void An_earlier_multiplier_and_a_wheel_on_offer_keep_their_worth()
    {
        const string stored = """
            {"Offer":{"Factors":{"Multiplier":5,"VipShare":0.2},"Multi":1},
             "Multiplier":{"Reached":7.825,"Ends":"2026-03-04T08:00:00+00:00"}}
            """;
        // The names in the text are those of stored ladders, so a property renamed in Ladder must
        // still read them. The multiplier has to come back unrounded.
        var ladder = JsonSerializer.Deserialize<Ladder>(stored)!;
        Assert.Equal((7.825m, 30m),
            (ladder.Multiplier.Reached, (decimal)ladder.Offer!.AddTo([])["last_multiplier"]!));
    }

    [Fact]
    public async Task On_a_computer_of_his_own_the_player_is_known_without_his_settings()
    {
        await PlayAsync(server => server.SetCoins(777), "old device");
        await PlayAsync(server => Assert.Equal(777, server.GetCoins()), "new device", isPersonal: true);
        // No longer personal, yet the new device finds the 777: the run before must have tied it
        // to the account and stored that.
        await PlayAsync(server => Assert.Equal(777, server.GetCoins()), "new device");
        await PlayAsync(server => Assert.NotEqual(777, server.GetCoins()), "somebody else's");
    }

    [Fact]
    public async Task On_a_computer_of_his_own_the_player_is_known_by_every_social_id_and_gets_one_gift()
    {
        await using var server = await TestServer.StartAsync(options => options with { IsPersonal = true });
        using var client = await TestClient.SignInAsync(server);
        foreach (var id in (string[])["before", "after the settings were lost"])
        {
            var login = new JsonObject { ["login_type"] = "FB", ["fb_id"] = id, ["guest_id"] = "device-1" };
            var reply = await client.GetAsync("login", login);
            Assert.Equal(client.UserId, (int)reply["user_id"]!);
            if (reply["fb_inbox"] is { } gift)
            {
                Assert.Equal("before", id);
                await client.GetAsync("collect_inbox_2021", new JsonObject { ["inbox_id"] = (int)gift["id"]! });
            }
        }
    }

    [Fact]
    public async Task While_nothing_can_be_stored_requests_wait_for_their_answer()
    {
        await using var server = await TestServer.StartAsync(options => options with { DataDirectory = _folder });
        using var client = await TestClient.SignInAsync(server);
        var before = server.GetCoins();
        var spin = client.Envelope("rovav_spin", TestServer.Spin(client, 0), "cmd_1");
        using (var other = new SqliteConnection($"Data Source={AccountFile};Pooling=False"))
        {
            other.Open();
            // A transaction begun this way takes SQLite's write lock at once, and the server
            // cannot store anything until the end of the block releases it.
            using var hold = other.BeginTransaction();
            // Written straight to the stream, because SendAsync would wait for an answer that is
            // not due while the lock is held.
            await client.Stream.WriteAsync(TestClient.Frame(spin));
            Assert.True(SpinWait.SpinUntil(() => server.Problem is not null, TestClient.Patience));
            Assert.Contains(AccountFile, server.Problem);
        }

        // The first answer is that of the second try.
        server.SetNextOutcome("none");
        await client.Stream.WriteAsync(TestClient.Frame(spin));
        Assert.Equal(0, (int)(await client.ReadAsync())["code"]!);
        // Two frames were sent but only one bet of 10,000 is gone, so the try that could not be
        // stored has cost nothing.
        Assert.Equal((before - 10_000, null), (server.GetCoins(), server.Problem));
    }

    [Fact]
    public async Task A_file_that_another_program_has_let_go_of_is_no_problem_any_more()
    {
        await using var server = await TestServer.StartAsync(options => options with { DataDirectory = _folder });
        using var client = await TestClient.SignInAsync(server);
        var look = TestClient.Frame(client.Envelope("get_profile", null, "cmd_1"));
        using (var other = new SqliteConnection($"Data Source={AccountFile};Pooling=False"))
        {
            other.Open();
            using var hold = other.BeginTransaction();
            await client.Stream.WriteAsync(look);
            Assert.True(SpinWait.SpinUntil(() => server.Problem is not null, TestClient.Patience));
        }

        await client.Stream.WriteAsync(look);
        Assert.Equal(0, (int)(await client.ReadAsync())["code"]!);
        Assert.Null(server.Problem);
    }

    private async Task PlayAsync(Action<GameServer> play, string device = "device", bool isPersonal = false)
    {
        // The client is disposed before the server, and both before the method returns, so the
        // file is free for Damage or the next run.
        await using var server = await TestServer.StartAsync(
            options => options with { DataDirectory = _folder, IsPersonal = isPersonal });
        using var client = await TestClient.SignInAsync(server, device);
        play(server);
    }

    private void Damage(string kind)
    {
        var bytes = File.ReadAllBytes(AccountFile);
        switch (kind)
        {
            case "missing":
                File.Delete(AccountFile);
                return;
            case "broken player":
                using (var database = new SqliteConnection($"Data Source={AccountFile};Pooling=False"))
                {
                    database.Open();
                    using var change = database.CreateCommand();
                    // SQLite's substr counts from 1, so each state loses its first eight
                    // characters: the database itself stays sound, but the content is cut.
                    change.CommandText = "UPDATE players SET state = substr(state, 9)";
                    change.ExecuteNonQuery();
                }

                return;
            case "random":
                new Random(1).NextBytes(bytes);
                break;
            case "broken page":
                // The header stays, so that the file opens.
                new Random(1).NextBytes(bytes.AsSpan(4096, 8192));
                break;
        }

        // The noise, the same each time thanks to the fixed seed, was put into the array in place
        // and is written as it is. The other kinds replace or halve the content: 40,960 bytes
        // would become 20,480.
        File.WriteAllBytes(AccountFile, kind switch
        {
            "empty" => [],
            "text" => Encoding.UTF8.GetBytes("This is no database."),
            "cut" => bytes[..(bytes.Length / 2)],
            _ => bytes,
        });
    }
}
