/*
 * Checks that a request which reaches the server more than once takes effect once, and that
 * requests which merely look alike are kept apart. The tests repeat spins, purchases, collected
 * features and logins over a second connection, after lost sessions, from another window or after
 * a restart, and compare the replies with the balance and the count of spins. An identifier is
 * passed along where the repeat has to carry the same one. One test runs the server as a process
 * of its own through ServerProcess, kills it in mid-play and goes on with the same data folder.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json.Nodes;

namespace Rovav.Server.Tests;

public class ResendTests
{
    [Fact]
    public async Task A_request_sent_over_and_over_is_answered_alike_and_paid_once()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var spin = TestServer.Spin(client, 0);
        var envelope = client.Envelope("rovav_spin", spin, (string)spin["Identifier"]!);

        using var http = new HttpClient { BaseAddress = server.HttpAddress };
        // ToList starts all five posts now; without it the lazy query would send them only after
        // both socket replies had been read, and nothing would overlap.
        var posts = Enumerable.Range(0, 5).Select(_ => PostAsync(http, envelope)).ToList();
        await client.Stream.WriteAsync(TestClient.Frame(envelope));
        await client.Stream.WriteAsync(TestClient.Frame(envelope));
        List<JsonObject> replies = [await client.ReadAsync(), await client.ReadAsync(), .. await Task.WhenAll(posts)];

        Assert.Single(replies.Select(reply => reply["data"]!.ToJsonString()).Distinct());
        Assert.Equal((long)replies[0]["data"]!["backend_coins"]!, server.GetCoins());
        Assert.Equal(1, (int)(await client.GetAsync("get_profile"))["personal_info"]!["spintimes"]!);
    }

    /// <summary>The computer may have slept in between, so that the server's clock has jumped.</summary>
    [Fact]
    public async Task A_spin_that_is_asked_for_again_tells_the_present_balance()
    {
        var now = new DateTimeOffset(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
        // The lambda reads the variable now, so assigning to it later moves the server's clock.
        await using var server = await TestServer.StartAsync(options => options with { Clock = () => now });
        using var client = await TestClient.SignInAsync(server);
        var spin = TestServer.Spin(client, 0);
        var identifier = (string)spin["Identifier"]!;
        server.HangUp();
        await client.Stream.WriteAsync(TestClient.Frame(client.Envelope("rovav_spin", spin, identifier)));
        // Zero bytes mean that the connection was closed without an answer, which is the state a
        // client is in before it asks again.
        Assert.Equal(0, await client.Stream.ReadAsync(new byte[1]));
        // An odd balance set in between tells a reply with the present coins from a mere copy of
        // the first one.
        server.SetCoins(777_777);
        now = now.AddHours(8);

        using var again = TestClient.Connect(server);
        again.SessionKey = client.SessionKey;
        await again.GetAsync("new_user_steps", new JsonObject { ["step"] = 30 });
        var reply = await again.SendAsync("rovav_spin", spin, identifier);
        Assert.Equal((777_777, 777_777), ((long)reply["data"]!["backend_coins"]!, server.GetCoins()));
    }

    /// <summary>Both count the player's spins from what they have seen, so their requests have the same numbers.</summary>
    [Theory]
    [InlineData("VederErud")]
    [InlineData("Zevi")]
    public async Task Two_windows_of_one_player_each_play_spins_of_their_own(string machine)
    {
        await using var server = await TestServer.StartAsync();
        using var first = await TestClient.SignInAsync(server);
        using var second = await TestClient.SignInAsync(server);
        for (var count = 0; count < 12; count++)
        {
            var replies = new List<JsonObject>();
            foreach (var (window, played) in new[] { (first, "VederErud"), (second, machine) })
            {
                server.SetNextOutcome("none");
                var spin = TestServer.Spin(window, count, machine: played);
                var identifier = (string)spin["Identifier"]!;
                replies.Add(await window.GetAsync("rovav_spin", spin, identifier));

                // Its answer is lost, and it signs in again before it asks once more.
                if (count % 3 == 0)
                {
                    // Counts 0, 3, 6 and 9 lose the sessions, and both windows sign in because the
                    // other one has to play on too. At the other counts the request is repeated
                    // within its session.
                    server.ForgetSessions();
                    await first.LoginAsync("device-1");
                    await second.LoginAsync("device-1");
                }

                var again = await window.GetAsync("rovav_spin", spin, identifier);
                Assert.Equal(replies[^1].ToJsonString(), again.ToJsonString());
            }

            // Repeats are not counted: at count 3 the two replies say 7 and 8.
            Assert.Equal([(2 * count) + 1, (2 * count) + 2], replies.Select(reply => (int)reply["spintimes"]!));
        }
    }

    /// <summary>After a lost answer the client's numbers may fall behind, and it has gone to another machine.</summary>
    [Fact]
    public async Task A_spin_is_never_answered_with_another_machines_result()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        await client.GetAsync("rovav_spin", TestServer.Spin(client, 0), "cmd_1");
        // Identifier and count are those of the first spin and only the machine differs, so
        // spintimes of 2 means a new spin was played instead of the old answer being given.
        var other = await client.GetAsync("rovav_spin", TestServer.Spin(client, 0, machine: "Zevi"), "cmd_1");
        Assert.Equal(2, (int)other["spintimes"]!);
    }

    /// <summary>Everything but spins is numbered by the second, and from 2 on in each window.</summary>
    [Fact]
    public async Task What_two_windows_buy_in_the_same_second_is_booked_for_both()
    {
        await using var server = await TestServer.StartAsync();
        using var first = await TestClient.SignInAsync(server);
        using var second = await TestClient.SignInAsync(server);
        // One identifier serves all three purchases. The second differs in window and order and
        // must be booked, the third repeats the first and must not, so two orders are left
        // unconfirmed.
        foreach (var (window, order) in new[] { (first, "one"), (second, "two"), (first, "one") })
        {
            var bought = await window.GetAsync(
                "google_play_verify",
                new JsonObject
                {
                    ["productID"] = "coins_4.99", ["purchase_type"] = "shopping", ["orderID"] = order,
                    ["purchaseToken"] = "-",
                },
                "cmd_1772352000_2");
            Assert.Equal(order, (string?)bought["orderid"]);
        }

        var profile = await first.GetAsync("get_profile");
        Assert.Equal(2, profile["personal_info"]!["unconfirmed_orders"]!.AsArray().Count);
    }

    /// <summary>What another window or an ended client has had is neither paid again nor lost.</summary>
    [Fact]
    public async Task A_feature_is_paid_once_whichever_window_asks_for_it()
    {
        await using var server = await TestServer.StartAsync();
        using var ended = await TestClient.SignInAsync(server);
        server.SetNextOutcome("respin");
        var series = await ended.GetAsync("rovav_spin", TestServer.Spin(ended, 0), "cmd_0");
        var collect = new JsonObject
        {
            ["free_id"] = (int)series["respin_id"]!, ["spin_type"] = "respin", ["theme_name"] = "VederErud",
        };
        var before = server.GetCoins();
        using var next = await TestClient.SignInAsync(server);

        var coins = (long)(await next.GetAsync("collect_spin_coins", collect, "cmd_1"))["coins"]!;
        Assert.Equal((true, before + coins), (coins > 0, server.GetCoins()));
        // The same window with the same identifier hears the same sum again; the other window gets
        // 0, since the series has been paid.
        Assert.Equal(coins, (long)(await next.GetAsync("collect_spin_coins", collect, "cmd_1"))["coins"]!);
        Assert.Equal(0, (long)(await ended.GetAsync("collect_spin_coins", collect, "cmd_1"))["coins"]!);
        Assert.Equal(before + coins, server.GetCoins());
    }

    [Fact]
    public async Task A_client_that_was_ended_before_the_answer_came_hears_it_after_its_restart()
    {
        await using var server = await TestServer.StartAsync();
        using var ended = await TestClient.SignInAsync(server);
        server.SetNextOutcome("freespin");
        var won = await ended.GetAsync("rovav_spin", TestServer.Spin(ended, 0, machine: "RevoRarEve"));
        var choice = new JsonObject
        {
            ["theme_name"] = "RevoRarEve",
            ["action"] = "choose_free",
            ["params"] = new JsonObject { ["choose_type"] = "ice", ["free_spin_id"] = (int)won["free_spin_id"]! },
        };
        // The first answer counts as lost here. The restarted client sends the same choice with
        // the same free_spin_id and must get that answer, with no change to coins or spintimes.
        var first = await ended.GetAsync("rovav_theme_api", choice);
        var coins = server.GetCoins();

        using var restarted = await TestClient.SignInAsync(server);

        Assert.Equal(first.ToJsonString(), (await restarted.GetAsync("rovav_theme_api", choice)).ToJsonString());
        Assert.Equal(coins, server.GetCoins());
        Assert.Equal(1, (int)(await restarted.GetAsync("get_profile"))["personal_info"]!["spintimes"]!);
    }

    [Fact]
    public async Task A_refused_request_may_be_tried_again()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var spin = TestServer.Spin(client, 0);
        // One coin short is refused. The next try uses the same identifier, so the refusal must
        // not be kept as its answer.
        server.SetCoins(9_999);
        Assert.NotEqual(0, (int)(await client.SendAsync("rovav_spin", spin, "once"))["code"]!);

        server.SetCoins(10_000);
        Assert.Equal(0, (int)(await client.SendAsync("rovav_spin", spin, "once"))["code"]!);
    }

    [Fact]
    public async Task A_resent_login_is_the_same_login()
    {
        await using var server = await TestServer.StartAsync();
        using var client = TestClient.Connect(server);

        // The repeated identifier makes the second login a copy of the first, which therefore does
        // not raise login_times; cmd_9_2 is a login of its own.
        var first = await client.LoginAsync("device", "cmd_1_2");
        var resent = await client.LoginAsync("device", "cmd_1_2");
        var later = await client.LoginAsync("device", "cmd_9_2");

        Assert.Equal([0, 0, 1], new[] { first, resent, later }.Select(reply => (int)reply["data"]!["login_times"]!));
        Assert.Equal([1, 1, 0], new[] { first, resent, later }.Select(reply => (int)reply["data"]!["first_login"]!));

        // Requests under way carry the earlier keys.
        foreach (var reply in new[] { first, resent })
        {
            client.SessionKey = (string)reply["data"]!["session_key"]!;
            await client.GetAsync("get_profile");
        }
    }

    /// <summary>
    /// Four server processes live one after the other on the same folder. Each is to answer four
    /// new spins and is then killed while the client plays on; the next must know the session, the
    /// balance and the count of spins. The request left without an answer is sent again first, so
    /// the count has no gap.
    /// </summary>
    [Fact]
    public async Task A_killed_server_keeps_what_it_acknowledged()
    {
        var data = Directory.CreateTempSubdirectory("rovav-accounts-");
        try
        {
            var random = new Random(7);
            var spins = 0;
            var coins = 0L;
            // Set by the only login, in the first life. The later clients take over key and user
            // id without signing in.
            string? key = null;
            var userId = 0;
            JsonObject? pending = null;
            for (var life = 0; life < 4; life++)
            {
                using var server = await ServerProcess.StartAsync(data.FullName);
                using var client = server.Connect();
                if (key is null)
                {
                    await client.LoginAsync("device");
                    (key, userId) = (client.SessionKey, client.UserId);
                }

                (client.SessionKey, client.UserId) = (key, userId);
                if (pending is not null)
                {
                    // Killed before or after the spin was booked: either way it now counts once.
                    var reply = await client.GetAsync("rovav_spin", pending, (string)pending["Identifier"]!);
                    (spins, coins) = ((int)reply["spintimes"]!, (long)reply["backend_coins"]!);
                    // The spin answered last has the number spins - 1: if six were confirmed, the
                    // pending identifier ends in _6_0_0 and spintimes becomes 7.
                    Assert.Equal(pending["Identifier"]!.ToString(), $"cmd_{userId}_{spins - 1}_0_0");
                    var info = (await client.GetAsync("get_profile"))["personal_info"]!;
                    Assert.Equal((spins, coins), ((int)info["spintimes"]!, (long)info["coins"]!));
                }

                // Only after some spins, however slow the computer is.
                var kill = Task.CompletedTask;
                var killFrom = spins + 4;
                try
                {
                    while (true)
                    {
                        if (spins == killFrom)
                        {
                            // Not awaited, so the loop goes on spinning and the kill may strike at
                            // any point of a request. spins only grows, so this is started once a
                            // life.
                            kill = server.KillAfterAsync(TimeSpan.FromMilliseconds(random.Next(0, 100)));
                        }

                        // This machine has no free games, which would have to be played first.
                        pending = TestServer.Spin(client, spins, machine: "ZedaZazovar");
                        // pending is set before sending: if the server dies now, it is what the
                        // next life asks again. The IOException of the broken connection is the
                        // loop's way out.
                        var reply = await client.GetAsync("rovav_spin", pending, (string)pending["Identifier"]!);
                        Assert.Equal(spins + 1, (int)reply["spintimes"]!);
                        spins++;
                    }
                }
                catch (IOException)
                {
                    // Waits until the process has exited, so that the next one does not open the
                    // folder beside it.
                    await kill;
                }
            }

        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Sends the envelope as form text: ASCII letters and digits stay, every other UTF-8 byte
    /// becomes a percent sign and two hex digits, so { turns into %7b and é into %c3%a9.
    /// </summary>
    private static async Task<JsonObject> PostAsync(HttpClient http, string envelope)
    {
        var body = new StringBuilder();
        foreach (var letter in Encoding.UTF8.GetBytes(envelope))
        {
            body.Append(char.IsAsciiLetterOrDigit((char)letter) ? (char)letter : $"%{letter:x2}");
        }

        var content = new StringContent(body.ToString(), Encoding.ASCII, "application/x-www-form-urlencoded");
        using var response = await http.PostAsync("api/game", content);
        Assert.Equal(200, (int)response.StatusCode);
        return TestClient.Decode(await response.Content.ReadAsByteArrayAsync());
    }

    /// <summary>The server as a program of its own, which a test can kill.</summary>
    private sealed class ServerProcess(Process process, int port) : IDisposable
    {
        public static async Task<ServerProcess> StartAsync(string data)
        {
            string[] arguments = [typeof(GameServer).Assembly.Location, "--cipher-key", TestClient.Key, "--data", data];
            var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
            // The first line of output tells that the server is listening, so waiting for it keeps
            // clients from connecting too early. A process that ends without a line gives null and
            // fails the check.
            var line = await process.StandardOutput.ReadLineAsync() ?? "";
            Assert.StartsWith("listening tcp=", line);
            // Split at = and space, "listening tcp=5000" gives listening, tcp and 5000, so the
            // port is at index 2.
            return new ServerProcess(process, int.Parse(line.Split('=', ' ')[2]));
        }

        public TestClient Connect() => TestClient.Connect(port);

        public async Task KillAfterAsync(TimeSpan time)
        {
            await Task.Delay(time);
            process.Kill();
            await process.WaitForExitAsync();
        }

        public void Dispose()
        {
            // Dispose alone would leave the program running, for instance after a failed check.
            process.Kill();
            process.Dispose();
        }
    }
}
