/*
 * Sends a running server broken, unfinished, silent and very many connections, and checks which of
 * them it closes, which frames it skips and whether ordinary players still get quick replies.
 * Every test starts a server of its own and talks to it through TestClient, either by raw bytes on
 * the stream or by whole requests. EndsAsync turns the fate of a connection into true or false.
 * For the load test PlayTogetherAsync runs two hundred PlayAsync sessions at once and passes on
 * their slowest reply.
 */
using System.Diagnostics;
using System.Text;

namespace Rovav.Server.Tests;

/// <summary>Runs alone: hundreds of clients at once have to wait for every thread that computes.</summary>
[CollectionDefinition(nameof(HostileClientTests), DisableParallelization = true)]
[Collection(nameof(HostileClientTests))]
public class HostileClientTests
{
    /// <summary>
    /// Read as a signed big-endian number, the first four bytes are the length. "GET " is
    /// 0x47455420 and so announces over a billion bytes, 7F FF FF FF is 2,147,483,647 and four
    /// times FF is -1.
    /// </summary>
    public static TheoryData<string, byte[]> Nonsense => new()
    {
        { "an HTTP request", Encoding.ASCII.GetBytes("GET / HTTP/1.1\r\nHost: x\r\n\r\n") },
        { "a huge length", [0x7F, 0xFF, 0xFF, 0xFF, 1, 2, 3] },
        { "a negative length", [0xFF, 0xFF, 0xFF, 0xFF] },
        { "no length", [0, 0, 0, 0] },
    };

    [Theory]
    [MemberData(nameof(Nonsense))]
    public async Task Impossible_lengths_close_the_connection(string what, byte[] bytes)
    {
        await using var server = await TestServer.StartAsync();
        using var client = TestClient.Connect(server);
        await client.Stream.WriteAsync(bytes);

        Assert.True(await EndsAsync(client), $"The connection outlived {what}.");
    }

    [Fact]
    public async Task Frames_that_hold_no_request_are_skipped()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        string[] bodies =
        [
            "{", "[]", "\"login\"", "null", "{}",
            "{\"cmd\":[]}", "{\"cmd\":\"echo\"}", new string('[', 5000), "\u0001\u0002",
        ];
        // None of these may be answered. A reply to one of them would be the first thing that the
        // read below finds, and its code would not be 20001.
        foreach (var body in bodies)
        {
            await client.Stream.WriteAsync(TestClient.Frame(body));
        }

        // Members of any type but the right one count as missing.
        var odd = "{\"cmd\":\"rovav_spin\",\"data\":[1],\"session_key\":{},\"identifier\":7}";
        await client.Stream.WriteAsync(TestClient.Frame(odd));
        Assert.Equal(20001, (int)(await client.ReadAsync())["code"]!);
        // The session must have survived all of the above, so an ordinary request on the same
        // connection still works.
        await client.GetAsync("get_profile");
    }

    [Fact]
    public async Task Silent_and_half_requests_end_after_the_servers_patience()
    {
        // EndsAsync waits for TestClient.Patience, so the server's has to run out sooner for the
        // test to see the end.
        await using var server = await TestServer.StartAsync(
            options => options with { Patience = TimeSpan.FromMilliseconds(300) });
        using var silent = TestClient.Connect(server);
        using var half = TestClient.Connect(server);
        // Only the first 20 bytes are sent, so the frame announces more than ever comes.
        await half.Stream.WriteAsync(TestClient.Frame(half.Envelope("echo", null, "echo_1")).AsMemory(..20));

        Assert.True(await EndsAsync(silent));
        Assert.True(await EndsAsync(half));
    }

    [Fact]
    public async Task Requests_may_come_in_single_bytes_or_several_at_once()
    {
        await using var server = await TestServer.StartAsync();
        using var client = TestClient.Connect(server);
        // The server has to gather a frame from many reads; one that took each read for a whole
        // request would fail here.
        foreach (var single in TestClient.Frame(client.Envelope("echo", null, "echo_1")))
        {
            await client.Stream.WriteAsync(new[] { single });
        }

        Assert.Equal("echo_1", (string?)(await client.ReadAsync())["identifier"]);

        // Both frames go out in one write. What follows the first must be kept and answered after
        // it, in the same order.
        byte[] both =
        [
            .. TestClient.Frame(client.Envelope("echo", null, "echo_2")),
            .. TestClient.Frame(client.Envelope("echo", null, "echo_3")),
        ];
        await client.Stream.WriteAsync(both);
        Assert.Equal("echo_2", (string?)(await client.ReadAsync())["identifier"]);
        Assert.Equal("echo_3", (string?)(await client.ReadAsync())["identifier"]);
    }

    [Fact]
    public async Task Two_hundred_players_are_served_beside_hundreds_of_others()
    {
        await using var server = await TestServer.StartAsync();

        // A busy computer is slow without the others too.
        var alone = await PlayTogetherAsync(server, "alone");
        // They stay in a list so that all 300 connections are open until the measuring is over, a
        // hundred of each kind below.
        var others = Enumerable.Range(0, 300).Select(_ => TestClient.Connect(server)).ToList();
        foreach (var (other, index) in others.Select((other, index) => (other, index)))
        {
            // Silence, a request that never ends, one that is never read.
            var bytes = (index % 3) switch
            {
                0 => [],
                1 => new byte[] { 0, 0, 0xFF, 0xFF, (byte)'{' },
                _ => TestClient.Frame(other.Envelope("all_config", null, "never read")),
            };
            // An empty array sends nothing, so that client is merely connected. The second kind
            // announces 0xFFFF, or 65,535, bytes and sends one.
            await other.Stream.WriteAsync(bytes);
        }

        // And it may be busier now than before, but not each time.
        var limit = TimeSpan.FromSeconds(Math.Max(3, 4 * alone.TotalSeconds));
        // The largest value lets the first attempt run; later ones follow only while the limit is
        // exceeded. If the slowest reply took 2 seconds alone, 8 are allowed, and if it took half
        // a second, 3 are.
        var together = TimeSpan.MaxValue;
        for (var attempt = 0; attempt < 5 && together > limit; attempt++)
        {
            // The devices have new names at each attempt, because PlayAsync expects the spin count
            // of its player to start at one.
            together = await PlayTogetherAsync(server, $"together-{attempt}");
        }

        others.ForEach(other => other.Dispose());
        Assert.True(together <= limit, $"One reply took {together}, without the others {alone}.");
    }

    /// <returns>How long the slowest of all replies took.</returns>
    private static async Task<TimeSpan> PlayTogetherAsync(GameServer server, string name) =>
        (await Task.WhenAll(Enumerable.Range(0, 200).Select(index => PlayAsync(server, $"{name}-{index}")))).Max();

    private static async Task<TimeSpan> PlayAsync(GameServer server, string device)
    {
        using var client = await TestClient.SignInAsync(server, device);
        var slowest = TimeSpan.Zero;
        for (var spins = 0; spins < 10; spins++)
        {
            server.SetNextOutcome("none", client.UserId);
            // The watch starts after signing in and after the outcome is set, so just the spin and
            // its reply are timed.
            var watch = Stopwatch.StartNew();
            var reply = await client.GetAsync("rovav_spin", TestServer.Spin(client, spins));
            // Shows that no spin was lost or counted twice under load: the first reply says 1, the
            // last one 10.
            Assert.Equal(spins + 1, (int)reply["spintimes"]!);
            slowest = watch.Elapsed > slowest ? watch.Elapsed : slowest;
        }

        return slowest;
    }

    /// <summary>Whether the server closes the connection; unless a test says so, it never does out of impatience.</summary>
    private static async Task<bool> EndsAsync(TestClient client)
    {
        using var limit = new CancellationTokenSource(TestClient.Patience);
        try
        {
            // A read of zero bytes means that the other side has closed. A byte that arrives
            // instead gives false, for the connection is still in use.
            return await client.Stream.ReadAsync(new byte[1], limit.Token) == 0;
        }
        catch (IOException)
        {
            // A connection that was reset has ended as well.
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }
}
