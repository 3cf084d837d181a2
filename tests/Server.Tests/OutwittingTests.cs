/*
 * Sends a running server requests in odd orders, with unreadable claims or under a clock that
 * jumps, and checks that they bring no extra prize. Each test gets its own server and a signed-in
 * client from InitializeAsync. SpinAsync fixes the next outcome and sends a paid spin, and
 * WinMiniAsync builds on it to read what a jackpot paid. The tests move time by assigning _now,
 * which the server's clock reads. FussyMachine takes the place of one machine to make draws fail.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Tests.Machines;

namespace Rovav.Server.Tests;

/// <summary>Requests that are well formed, but in an order or with contents that no honest client sends.</summary>
public sealed class OutwittingTests : IAsyncLifetime
{
    private const string Spin = "rovav_spin";
    /// <summary>
    /// The jackpots expected below are multiples of this bet.
    /// </summary>
    private const long Bet = 100_000;

    /// <summary>
    /// The clock given to the server is a lambda over this field, so a new value counts from the
    /// next request, without a restart.
    /// </summary>
    private DateTimeOffset _now = new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;
    /// <summary>
    /// Numbers the spins of SpinAsync across accounts. It isn't set back when a test signs in
    /// another player.
    /// </summary>
    private int _paid;

    public async Task InitializeAsync()
    {
        var machines = new MachineCatalogue();
        // The data keeps its name and only its class changes, so a spin on DuviZarov in these
        // tests is drawn by FussyMachine. Comments have to be skipped, since the parser rejects
        // them by default.
        var data = JsonNode.Parse(
            TestMachines.DataOf("DuviZarov"),
            documentOptions: new() { CommentHandling = JsonCommentHandling.Skip })!;
        data["class"] = nameof(FussyMachine);
        machines.Add(data.ToJsonString(), typeof(FussyMachine).Assembly);
        _server = await TestServer.StartAsync(options => options with { Machines = machines, Clock = () => _now });
        _client = await TestClient.SignInAsync(_server);
        _server.SetLevel(30);
        _server.SetCoins(1_000_000_000);
    }

    public async Task DisposeAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }

    /// <summary>
    /// Free games that are put by could all be played when a meter stands well. The second window that asks is honest.
    /// </summary>
    [Fact]
    public async Task A_free_game_that_waits_holds_up_no_other_machine_and_is_told_on_entry()
    {
        const string machine = "VederErud";
        var game = await SpinAsync(machine, "freespin");
        var coins = _server.GetCoins();
        // Built by hand and not by SpinAsync, so _paid doesn't rise. The refused spin costs
        // nothing, and the next one goes out under the same number.
        var spin = TestServer.Spin(_client, _paid, Bet, machine);

        Assert.Equal(MachineReply.Refused, (int)(await _client.SendAsync(Spin, spin))["code"]!);

        Assert.Equal(coins, _server.GetCoins());
        await SpinAsync("VuvadidOrud", "none");
        var entry = await _client.GetAsync("rovav_enter_theme", new JsonObject { ["theme_name"] = machine });
        Assert.Equal((int)game["free_spin_id"]!, (int)entry["free_spin_info"]![0]!["id"]!);
    }

    /// <summary>Such claims can't be read, which once undid a poor prize so that it was drawn again.</summary>
    [Theory]
    [InlineData("""{"jackpot_fire":["\ud800","\ud800","\ud800","\ud800","\ud800","\ud800"]}""")]
    [InlineData("""{"a":1,"a":2}""")]
    public async Task A_wheel_turns_once_whatever_is_claimed(string claim)
    {
        // The prize is a matter of chance, so one game could pass by luck. Each of the 30 has a
        // new player, whose level has to be set again.
        for (var game = 0; game < 30; game++)
        {
            _client.Dispose();
            _client = await TestClient.SignInAsync(_server, $"player-{game}");
            _server.SetLevel(30);
            var won = await SpinAsync("RevoRarEve", "freespin");
            var choice = new JsonObject
            {
                ["theme_name"] = "RevoRarEve",
                ["action"] = "choose_free",
                ["params"] = new JsonObject
                {
                    ["choose_type"] = "fire", ["free_spin_id"] = (int)won["free_spin_id"]!, ["jackpot_info"] = "CLAIM",
                },
            };
            // The claim is put in as raw text once the request is written out, because a
            // JsonObject can't hold two members of the same name.
            var envelope = _client.Envelope("rovav_theme_api", choice, $"{Guid.NewGuid()}");
            await _client.Stream.WriteAsync(
                TestClient.Frame(envelope.Replace("\"CLAIM\"", claim, StringComparison.Ordinal)));

            Assert.Equal(0, (int)(await _client.ReadAsync())["code"]!);
        }
    }

    [Fact]
    public async Task A_request_that_fails_gets_the_same_draw_when_it_is_made_again()
    {
        var codes = new List<int>();
        for (var spin = 0; spin < 40; spin++)
        {
            var request = TestServer.Spin(_client, 0);
            request["theme_name"] = "DuviZarov";
            codes.Add((int)(await _client.SendAsync(Spin, request))["code"]!);
        }

        // Once a draw has failed, the same one has to come again, so failures must run to the end:
        // a single 0 after the first of them breaks the test. With even odds, 40 spins without a
        // failure have a chance of 1 in 2^40.
        var afterFailure = codes.SkipWhile(code => code == 0).ToList();
        Assert.NotEmpty(afterFailure);
        Assert.DoesNotContain(0, afterFailure);
    }

    /// <summary>A meter that grows with time is full when it was never won, and then begins anew.</summary>
    [Fact]
    public async Task A_jackpot_pays_no_more_than_has_grown_since_it_was_won()
    {
        var full = await WinMiniAsync();
        var again = await WinMiniAsync();
        _now = _now.AddSeconds(33);
        var later = await WinMiniAsync();
        _now = _now.AddHours(1);

        // A mini just won starts again at 5 bets, has 7 after 33 seconds, and stops at 9, here
        // 900,000 coins. The fourth win is played while the tuple is built, so after the hour has
        // been added.
        Assert.Equal((9 * Bet, 5 * Bet, 7 * Bet, 9 * Bet), (full, again, later, await WinMiniAsync()));
        var entry = await _client.GetAsync("rovav_enter_theme", new JsonObject { ["theme_name"] = "VederErud" });
        Assert.Equal(0, (double)entry["jackpot_info"]!["jp_growth"]!["mini"]!);
    }

    [Theory]
    [InlineData(-20)]
    [InlineData(-365)]
    public async Task A_clock_that_was_behind_fills_no_jackpot(int days)
    {
        await WinMiniAsync();
        _now = _now.AddDays(days);
        // The server has to see the earlier time, or the clock would seem never to have moved. If
        // the way back to the present counted as growth, the meter would be full and pay 9 bets
        // instead of 7.
        await _client.GetAsync("get_profile");
        _now = _now.AddDays(-days).AddSeconds(33);
        Assert.Equal(7 * Bet, await WinMiniAsync());
    }

    /// <summary>Who moves the clock on by a day gets the next day's gift. There is no quicker way.</summary>
    /// <param name="hour">When he turns the clock to and fro, on an evening on which he has had his gift.</param>
    [Theory]
    [InlineData(18, 8 * 60)]
    [InlineData(23.95, 6)]
    public async Task Turning_the_clock_to_and_fro_brings_no_more_than_moving_it_on(double hour, int minutes)
    {
        // Local midnight plus the hour. Both cases cross the next midnight: 18:00 plus 8 hours is
        // 2:00, and 23:57 plus 6 minutes is 0:03.
        _now = new DateTimeOffset(_now.LocalDateTime.Date).AddHours(hour);
        var gifts = 0;
        for (var turn = 0; turn < 30; turn++)
        {
            gifts += (int)(await _client.SendAsync("collect_checkin_bonus"))["code"]! == 0 ? 1 : 0;
            _now = _now.AddSeconds(2).AddMinutes(turn % 2 == 0 ? minutes : -minutes);
        }

        // Of the 30 attempts 15 fall after midnight. With the first evening's gift that makes 16,
        // and the limit leaves room for one more.
        Assert.InRange(gifts, 2, 17);
    }

    private async Task<long> WinMiniAsync()
    {
        var won = await SpinAsync("VederErud", "mini", claims: new JsonObject { ["mini"] = long.MaxValue });
        // Several mini wins of the same amount count as one. Single throws when there is none or
        // when the amounts differ.
        return won["jackpot_list"]!.AsArray().Where(win => (string?)win!["jackpot_type"] == "mini")
            .Select(win => (long)win!["jackpot_coins"]!).Distinct().Single();
    }

    private async Task<JsonObject> SpinAsync(
        string machine, string outcome, int freeGame = 0, JsonObject? claims = null)
    {
        _server.SetNextOutcome(outcome, machine: machine);
        var spin = TestServer.Spin(_client, _paid, Bet);
        spin["theme_name"] = machine;
        spin["is_free_spin"] = freeGame == 0 ? 0 : 1;
        spin["free_spin_id"] = freeGame;
        spin["jackpot_data"] = claims;
        // The spin above was built with the same number, which rises only here, before the request
        // is sent.
        return await _client.GetAsync(Spin, spin, $"cmd_{_client.UserId}_{_paid++}");
    }

    /// <summary>Fails at every other draw.</summary>
    public sealed class FussyMachine(MachineData data) : Machine(data)
    {
        /// <summary>
        /// The coin is tossed with the round's own Random, so when a request is repeated from the
        /// same random state, it fails again.
        /// </summary>
        protected override Outcome Draw(Round round) => round.Random.Next(2) == 0
            ? throw new InvalidOperationException("This draw isn't liked.")
            : base.Draw(round);
    }
}
