/*
 * Plays the bingo side game through a test server and checks what its cards, chests, levels,
 * purchases and seasons pay. The usual path is StateAsync for the card, DrawAsync or FillAsync for
 * the balls, then a finishing command; AssertRefusedAsync proves that a step out of turn changes
 * neither state nor balance. Many requests are built with Forged, whose false claims the server
 * must not follow. Server, client, clock and data folder are shared fields: StopAsync and
 * StartAsync may replace server and client within a test, while folder and clock go on. One test
 * calls BingoGame directly, without a server.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Bingo;

namespace Rovav.Server.Tests.SideGames;

public sealed class BingoTests : IAsyncLifetime
{
    private const string Draw = "bingo_read_ball";
    private const string OpenChest = "bingo_open_inbox";
    private const string NextCard = "bingo_next_board";
    private const string NextLevel = "bingo_next_level";

    private readonly string _folder = Directory.CreateTempSubdirectory("bingo-").FullName;
    private DateTimeOffset _now = new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;

    public async Task InitializeAsync()
    {
        await StartAsync();
        _server.SetLevel(12);
    }

    public async Task DisposeAsync()
    {
        await StopAsync();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task Levels_pay_what_was_shown_whatever_the_requests_claim()
    {
        _server.SetSideGame("balls", "1000");
        var coins = _server.GetCoins();
        var balls = 1000;
        for (var level = 1; level <= 3; level++)
        {
            // Percent from the E chests, gathered over the cards of one level and begun anew with
            // the next.
            var extra = 0L;
            for (var number = 1; number <= level; number++)
            {
                var card = await StateAsync();
                Assert.Equal((level, number), ((int)card["bingo_level"]!, (int)card["card_no"]!));
                var (draws, chests) = await FillAsync(card);
                coins += chests["C"];
                balls += (int)chests["B"] - draws;
                extra += chests["E"];

                var finish = number < level ? NextCard : NextLevel;
                var reply = await _client.GetAsync(finish, Forged(card));
                // Only the last card of a level pays. With shown coins of 999 and 15 percent
                // extra, 999 * 115 / 100 is cut to 1,148.
                var prize = number < level
                    ? 0
                    : (long)card["level_rewards"]![level - 1]!["coins"]! * (100 + extra) / 100;
                Assert.Equal(prize, (long?)reply["bingo_wins"] ?? 0);
                coins += prize;
                await AssertRefusedAsync(finish, Forged(card));
            }
        }

        Assert.Equal(coins, _server.GetCoins());
        Assert.Equal(balls, (int)(await StateAsync())["ball_left"]!);
    }

    /// <param name="drawn">The draw that comes before the request.</param>
    [Theory]
    [InlineData(OpenChest, 1, "hit")]
    [InlineData(NextCard, 2, "hit")]
    [InlineData(NextLevel, 1, "hit")]
    [InlineData(NextLevel, 2, "line")]
    [InlineData(NextCard, 1, "line")]
    [InlineData(Draw, 1, "line")]
    [InlineData(Draw, 1, "chestcoins")]
    public async Task A_step_that_is_not_due_changes_nothing(string command, int level, string drawn)
    {
        // After a mere hit there is no chest to open and no line to go on with. With a line, level
        // 1 has no second card, level 2 is not over after its first, and a completed card takes no
        // more draws. A chest that is due has to be opened before the next draw.
        _server.SetSideGame("bingolevel", $"{level}");
        await DrawAsync(drawn);
        await AssertRefusedAsync(command, Forged(await StateAsync()));
    }

    [Fact]
    public async Task A_draw_needs_the_right_card_a_ball_and_the_level()
    {
        var card = await StateAsync();
        // A missing id, text, an array, a negative number and the id after the present one: each
        // must be refused with an ordinary error reply.
        foreach (var id in (JsonNode?[])[null, "first", new JsonArray(), -1, (int)card["bingo_id"]! + 1])
        {
            await AssertRefusedAsync(Draw, new JsonObject { ["bingo_id"] = id });
        }

        _server.SetLevel(4);
        await AssertRefusedAsync(Draw, Forged(card));
        _server.SetLevel(5);
        _server.SetSideGame("balls", "0");
        await AssertRefusedAsync(Draw, Forged(card));
    }

    [Fact]
    public async Task A_chest_that_was_due_at_a_stop_pays_once_afterwards()
    {
        await DrawAsync("chestcoins");
        var (card, before) = (await StateAsync(), _server.GetCoins());
        await StopAsync();
        await StartAsync();
        Assert.Equal(card.ToJsonString(), (await StateAsync()).ToJsonString());

        // The second request is the first one, sent again after its reply was lost.
        var identifier = $"cmd_{_client.UserId}_chest";
        var paid = (long)(await _client.GetAsync(OpenChest, Forged(card), identifier))["coins"]!;
        Assert.Equal(paid, (long)(await _client.GetAsync(OpenChest, Forged(card), identifier))["coins"]!);
        Assert.Equal(before + paid, _server.GetCoins());
        Assert.True(paid > 0);
    }

    [Fact]
    public async Task Bets_earn_balls_from_the_unlock_level_until_there_are_twenty_or_more()
    {
        var spins = 0;
        async Task<JsonObject> SpinAsync(string outcome)
        {
            _server.SetNextOutcome(outcome);
            return await _client.GetAsync("rovav_spin", TestServer.Spin(_client, spins++));
        }

        _server.SetLevel(3);
        Assert.Null((await SpinAsync("none"))["bingo_info"]);

        _server.SetLevel(12);
        // 19 is below the limit, so bets still charge. One bet fills a little over half; from a
        // charge of .9999 the next one brings 3 balls, and at 22 the reply has no bingo_info any
        // more.
        _server.SetSideGame("balls", "19");
        var info = (await SpinAsync("none"))["bingo_info"]!;
        Assert.Equal((19, 0), ((int)info["ball_left"]!, (int)info["new_balls"]!));
        Assert.InRange((double)info["charging"]!, .501, .6);

        _server.SetSideGame("charge", ".9999");
        info = (await SpinAsync("none"))["bingo_info"]!;
        Assert.Equal((22, 3), ((int)info["ball_left"]!, (int)info["new_balls"]!));
        Assert.Null((await SpinAsync("none"))["bingo_info"]);

        _server.SetSideGame("balls", "0");
        Assert.NotNull((await SpinAsync("respin"))["spin_list"]![0]!["bingo_info"]);
    }

    [Theory]
    [InlineData(8, 1)]
    [InlineData(90, 1)]
    [InlineData(1400, 1)]
    [InlineData(1400, .1)]
    public void Balls_come_seldom_however_high_the_bet_and_none_is_lost(int level, double shareOfHighestBet)
    {
        var bet = (long)(shareOfHighestBet * BetTables.Highest(level));
        var player = new Player { Level = level };
        var call = new TestCall(player, new ServerOptions { CipherKey = "" }, new Random(1), null!).Of("", []);
        var state = player.StateOf<BingoState>();
        var (came, balls) = (new List<int>(), 0);
        for (var spin = 0; spin < 600; spin++)
        {
            // Emptied before each spin: the balls never reach the limit at which earning stops,
            // and what state.Balls holds afterwards came from this spin alone.
            state.Balls = 0;
            new BingoGame().Hear(call, new HeardSpin("", bet, level, []));
            balls += state.Balls;
            if (state.Balls > 0)
            {
                came.Add(spin);
            }
        }

        // Pairs each arrival with the following one, which must be at least 15 spins later.
        Assert.All(came.Zip(came.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 15, 600));
        // One ball a spin is the most, reached when the bet is half of OneDollar; a bet of a
        // quarter of it earns 300 balls in 600 spins. The range below leaves room for balls not
        // yet handed over at the end.
        var earned = 600 * Math.Min(1, bet / (.5 * Levels.OneDollar(player)));
        Assert.InRange(balls, earned - 20, earned + 3);
    }

    [Fact]
    public async Task An_ended_season_sends_its_prizes_to_the_inbox_once()
    {
        _server.SetSideGame("bingostars", "500");
        // Completes the card but does not claim its prize, which is then still owed when the
        // season ends.
        await DrawAsync("line");
        var card = await StateAsync();
        var best = (await _client.GetAsync("bingo_legends_info"))["legends"]![0]!;
        var before = await InboxAsync();

        await _client.LiveThroughAsync(14, () => _now = _now.AddDays(1));
        // Sent directly, because AssertRefusedAsync would ask for the state first and compare it,
        // and the state is to change with the new season.
        Assert.NotEqual(0, (int)(await _client.SendAsync(NextLevel, Forged(card)))["code"]!);
        var next = await StateAsync();
        await AssertRefusedAsync(Draw, Forged(card));
        await _client.GetAsync("bingo_legends_info");

        Assert.Equal(before + (long)card["coins"]! + (long)best["coins"]!, await InboxAsync());
        Assert.Equal("[3,4]", best["min_star_cards"]!.ToJsonString());
        _server.SetNextOutcome("none");
        var spin = await _client.GetAsync("rovav_spin", TestServer.Spin(_client, 0));
        Assert.Equal("legends", (string?)spin["cards"]!["comefrom"]);
        Assert.Equal(((int)card["ball_left"]!, 0), ((int)next["ball_left"]!, (int)next["stars"]!));
        Assert.Empty(next["read_balls"]!.AsArray());
    }

    [Fact]
    public async Task Power_balls_always_mark_and_are_spent()
    {
        var bought = await BuyAsync(0);
        for (var left = (int)bought["power_balls"]! - 1; left >= 0; left--)
        {
            // A new card has no chest that is due.
            _server.SetSideGame("bingocard", "1");
            var draw = await DrawAsync();
            var card = await StateAsync();
            Assert.Contains((int)draw["ball_hit"]!, Numbers(card));
            Assert.Equal((int)draw["ball"]!, (int)Assert.Single(card["power_marks"]!.AsArray())!);
            Assert.Equal(left, (int)draw["power_balls"]!);
        }

        _server.SetSideGame("bingocard", "1");
        Assert.Null((await DrawAsync())["ball_hit"]);
    }

    [Theory]
    [InlineData(1, "power_chest")]
    [InlineData(2, "ball_2th")]
    public async Task A_timed_booster_acts_until_its_minutes_are_over(int offer, string member)
    {
        async Task<bool> ActsAsync()
        {
            var acts = false;
            // The member need not show in each draw; one of 15 is enough. |= always evaluates its
            // right side, so all 15 are made, and the 50 balls set below cover both rounds.
            for (var draws = 0; draws < 15; draws++)
            {
                _server.SetSideGame("bingocard", "1");
                acts |= (await DrawAsync()).ContainsKey(member);
            }

            return acts;
        }

        _server.SetSideGame("balls", "50");
        var minutes = (int)(await BuyAsync(offer))["minutes"]!;
        // The limit is exact: a booster of 10 minutes still acts at 599 seconds and no longer at
        // 600.
        _now += TimeSpan.FromSeconds(minutes * 60 - 1);
        Assert.True(await ActsAsync());
        _now += TimeSpan.FromSeconds(1);
        Assert.False(await ActsAsync());
    }

    /// <summary>
    /// Reads the rows one after the other, so a cell's position is 5 * row + column, the numbering
    /// that chests and HasLine use too.
    /// </summary>
    private static int[] Numbers(JsonObject card) =>
        [.. card["cards"]!.AsArray().SelectMany(row => row!.AsArray().GetValues<int>())];

    /// <summary>Names the card, and claims that all of it is marked and that fortunes are due.</summary>
    private static JsonObject Forged(JsonObject card) => new()
    {
        ["bingo_id"] = (int)card["bingo_id"]!,
        ["cards_status"] = new JsonArray([.. Enumerable.Range(0, 25).Select(_ => new JsonArray(1, 1))]),
        ["coins"] = 9_000_000_000,
        ["bingo_balls"] = 99,
        ["extra_coins"] = 999,
    };

    /// <summary>
    /// Rows begin at 5 * index and go by 1, columns at index and go by 5. The diagonals are 0, 6,
    /// 12, 18, 24 and 4, 8, 12, 16, 20; the four corners count as a line as well.
    /// </summary>
    private static bool HasLine(HashSet<int> marked)
    {
        bool IsMarked(int first, int step) =>
            Enumerable.Range(0, 5).All(index => marked.Contains(first + index * step));
        return Enumerable.Range(0, 5).Any(index => IsMarked(5 * index, 1) || IsMarked(index, 5))
            || IsMarked(0, 6) || IsMarked(4, 4) || marked.IsSupersetOf([0, 4, 20, 24]);
    }

    /// <summary>Draws until the card has a line, and sums up its opened chests by their letters.</summary>
    private async Task<(int Draws, Dictionary<string, long> Chests)> FillAsync(JsonObject card)
    {
        var numbers = Numbers(card);
        Assert.Equal(25, numbers.Distinct().Count());
        // Column c holds 15c + 1 to 15c + 15: 37 belongs in column 2, as 36 / 15 is 2. The centre,
        // cell 12, is left out here and counts as marked from the start.
        Assert.All(numbers.Index().Where(cell => cell.Index != 12),
            cell => Assert.Equal(cell.Index % 5, (cell.Item - 1) / 15));
        var chests = card["chests"]!.AsArray()
            .ToDictionary(chest => (int)chest![0]!, chest => ((string)chest![1]!, (long)chest[2]!));
        Dictionary<string, long> sums = new() { ["C"] = 0, ["B"] = 0, ["E"] = 0 };
        HashSet<int> drawn = [], marked = [12];
        while (!HasLine(marked))
        {
            var ball = (int)(await _client.GetAsync(Draw, Forged(card)))["ball"]!;
            // Add returns false for a ball seen before, so no ball may come twice on one card.
            Assert.True(ball is >= 1 and <= 75 && drawn.Add(ball));
            var position = Array.IndexOf(numbers, ball);
            marked.Add(position);
            // Remove finds a chest at this position and takes it off the list. It is opened at
            // once, since the server refuses further draws while a chest is due.
            if (chests.Remove(position, out (string Letter, long Value) chest))
            {
                var reward = await _client.GetAsync(OpenChest, Forged(card));
                Assert.Equal(chest.Value, reward.Sum(member => (long)member.Value!));
                sums[chest.Letter] += chest.Value;
                await AssertRefusedAsync(OpenChest, Forged(card));
            }
        }

        return (drawn.Count, sums);
    }

    /// <summary>
    /// Checks that the order brings its balls once and only through its own command, and returns the offer.
    /// </summary>
    private async Task<JsonNode> BuyAsync(int index)
    {
        var (state, coins) = (await StateAsync(), _server.GetCoins());
        var offer = state["bingo_payments"]![index]!;
        await _client.GetAsync("google_play_verify", new JsonObject
        {
            ["purchase_type"] = (string?)offer["sale_type"],
            ["productID"] = (string?)offer["sku_id"],
            ["orderID"] = "order-1",
            ["purchaseToken"] = "token",
        });
        var order = new JsonObject { ["orderid"] = "order-1" };
        // The general command must refuse this order before the bingo command has confirmed it;
        // afterwards a refusal would prove nothing about the command.
        await AssertRefusedAsync("confirm_purchase", order);
        var reply = await _client.GetAsync("bingo_confirm_purchase", order);
        Assert.Equal((int)state["ball_left"]! + (int)offer["bingo_balls"]!, (int)reply["ball_left"]!);
        Assert.Equal(coins + (long)reply["coins"]!, _server.GetCoins());
        await AssertRefusedAsync("bingo_confirm_purchase", order);
        return offer;
    }

    /// <summary>
    /// A wish fixes what the next draw brings; without one it is left to the server.
    /// </summary>
    private async Task<JsonObject> DrawAsync(string? wish = null)
    {
        if (wish is not null)
        {
            _server.SetSideGame("draw", wish);
        }

        return await _client.GetAsync(Draw, Forged(await StateAsync()));
    }

    /// <summary>
    /// Fails unless the reply has a code other than 0 and the whole state and the balance are the
    /// same before and after.
    /// </summary>
    private async Task AssertRefusedAsync(string command, JsonObject data)
    {
        var before = ((await StateAsync()).ToJsonString(), _server.GetCoins());
        Assert.NotEqual(0, (int)(await _client.SendAsync(command, data))["code"]!);
        Assert.Equal(before, ((await StateAsync()).ToJsonString(), _server.GetCoins()));
    }

    private Task<JsonObject> StateAsync() => _client.GetAsync("bingo_information");

    private async Task<long> InboxAsync() =>
        (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
            .Sum(message => (long)message!["collected_coins"]!);

    private async Task StartAsync()
    {
        // Clock and uptime both follow _now, so a test moves them together by one assignment. The
        // folder is the same at each start, which lets a restarted server find the earlier
        // account.
        _server = await TestServer.StartAsync(options => options with
        {
            SideGames = SideGameSet.Only("bingo", "collection"),
            Clock = () => _now,
            Uptime = () => _now - DateTimeOffset.UnixEpoch,
            DataDirectory = _folder,
        });
        _client = await TestClient.SignInAsync(_server);
    }

    private async Task StopAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }
}
