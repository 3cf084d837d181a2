/*
 * Checks a ladder of timed bonuses: five gold bonuses open a wheel, three wheels open a slot, a
 * multiplier raises prizes, and wheel and slot also have paid variants. A test sets up a rung with
 * SetSideGame and then sends its command through PayAsync, which holds the reply against the
 * balance, or through AssertRefusedAsync, which wants an error code and an unchanged profile. Time
 * passes when a test moves _now. StartAsync and StopAsync share one data folder per test, so the
 * server can be restarted in between and still know the player.
 */
using System.Text.Json.Nodes;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests.SideGames;

public sealed class TimingBonusTests : IAsyncLifetime
{
    private const string Bonus = "collect_fravo_bonus";
    private const string Wheel = "collect_fravo_wheel";
    private const string Slot = "collect_fravo_rovav";
    private const string PaidWheel = "collect_fravo_paid_wheel";
    private const string PaidSlot = "collect_fravo_paid_rovav";
    private const int TooEarly = 101;
    private const long Dollar = TestServer.Dollar;

    /// <summary>
    /// Belongs to the test and not to a server, so its contents survive StopAsync. DisposeAsync
    /// deletes it after the server has stopped.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("ladder-").FullName;
    private DateTimeOffset _now = new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;

    public Task InitializeAsync() => StartAsync();

    public async Task DisposeAsync()
    {
        await StopAsync();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task Each_rung_opens_only_when_it_is_earned_and_pays_once()
    {
        // Three rounds of five gold bonuses earn the slot. The wheel is refused at zero to four
        // gold, and the slot at zero to two wheels.
        for (var wheels = 1; wheels <= 3; wheels++)
        {
            await AssertRefusedAsync(Slot, Request());
            for (var gold = 0; gold < 5; gold++)
            {
                await AssertRefusedAsync(Wheel, WheelRequest());
                await PayAsync(Bonus, Request("gold"));
                // A gold bonus opens again after 7200 seconds. One second earlier the refusal must
                // say that 1 second is left, and the last second is added afterwards so that the
                // next round can collect.
                _now = _now.AddSeconds(7199);
                var refusal = await AssertRefusedAsync(Bonus, Request("gold"));
                Assert.Equal((TooEarly, 1), ((int)refusal["code"]!, (int)refusal["data"]!["gold_left_seconds"]!));
                _now = _now.AddSeconds(1);
            }

            var spun = await PayAsync(Wheel, WheelRequest());
            // Spinning the wheel uses up the five gold and adds one wheel.
            Assert.Equal((0, wheels), ((int)spun["gold_count"]!, (int)spun["wheel_count"]!));
        }

        Assert.Equal(0, (int)(await PayAsync(Slot, Request()))["wheel_count"]!);
        await AssertRefusedAsync(Slot, Request());
    }

    /// <summary>
    /// The multiplier falls to the tier at or below it: 3.999 gives 3, 9.99 gives 5 and 50 gives
    /// 10. The VIP bonus is a share of the raised prize. In the second row the prize is 3 times a
    /// tenth of a Dollar, and VIP level 1 adds a tenth of that, 3/100 of a Dollar. In the third,
    /// level 5 adds 60% to half a Dollar.
    /// </summary>
    [Theory]
    [InlineData("1", 0, 1, 0)]
    [InlineData("3.999", 1, 3, Dollar * 3 / 100)]
    [InlineData("9.99", 5, 5, Dollar * 3 / 10)]
    [InlineData("50", 7, 10, Dollar)]
    public async Task A_prize_is_raised_by_the_multipliers_tier_and_the_vip_level(
        string multiplier, int vip, int tier, long bonus)
    {
        _server.SetSideGame("multiplier", multiplier);
        _server.SetSideGame("viplevel", $"{vip}");
        var reply = await PayAsync(Bonus, Request("silver"));
        Assert.Equal((Dollar / 10, tier, bonus),
            ((long)reply["coins"]!, (int)reply["multiplier"]!, (long)reply["vip_bonus"]!));
    }

    /// <summary>
    /// From a multiplier of 1, the large bet adds .085 on the first day but .021 after three days.
    /// A bet 2000 times as large adds only about 21 times as much. The comparison is exact, so the
    /// reply must carry three decimals.
    /// </summary>
    [Theory]
    [InlineData(0, 10_000, 1.004)]
    [InlineData(0, 20_000_000, 1.085)]
    [InlineData(3, 10_000, 1.001)]
    [InlineData(3, 20_000_000, 1.021)]
    public async Task Bets_raise_the_multiplier_by_their_size_and_fastest_in_the_first_days(
        int days, long bet, double multiplier)
    {
        _server.SetLevel(60);
        // The account holds just enough for the one spin.
        _server.SetCoins(bet);
        await _client.LiveThroughAsync(days, () => _now = _now.AddDays(1));
        var spun = await _client.GetAsync("rovav_spin", TestServer.Spin(_client, 0, bet: bet));
        Assert.Equal(multiplier, (double)spun["fravo_multiplier"]!["multiplier"]!);
    }

    [Fact]
    public async Task Who_has_raised_the_multiplier_is_told_that_its_period_is_over()
    {
        _server.SetSideGame("multiplier", "4");
        // Three days end the period of the raised multiplier, so the first spin afterwards starts
        // again near 1 instead of near 4.
        await _client.LiveThroughAsync(3, () => _now = _now.AddDays(1));
        for (var spin = 0; spin < 2; spin++)
        {
            var spun = await _client.GetAsync("rovav_spin", TestServer.Spin(_client, spin));
            Assert.InRange((double)spun["fravo_multiplier"]!["multiplier"]!, 1, 1.1);
        }

        // Two spins were made, but the news may hold one entry: the player is told once.
        var told = Assert.Single(_client.News!["entries"]!.AsArray())!;
        Assert.Equal("THE MULTIPLIER IS BACK AT X1", (string?)told["title"]);
    }

    [Theory]
    [InlineData(Bonus, """{ "fravo_id": 2, "fravo_name": "gold" }""")]
    [InlineData(Bonus, """{ "fravo_id": 1, "fravo_name": "wheel" }""")]
    [InlineData(Bonus, """{ "fravo_id": [], "fravo_name": {} }""")]
    [InlineData(Wheel, """{ "fravo_id": 1, "wheel_name": "fravo_wheel", "wheel_multi": 100 }""")]
    [InlineData(Wheel, """{ "fravo_id": 1, "wheel_name": "reward_wheel", "wheel_multi": 1 }""")]
    [InlineData(Slot, "{}")]
    [InlineData(PaidWheel, """{ "orderid": "never bought" }""")]
    [InlineData(PaidSlot, "{}")]
    public async Task A_forged_request_changes_nothing_though_every_rung_is_ready(string command, string data)
    {
        // Five gold and three wheels make both the wheel and the slot ready, so a refusal can only
        // come from the request itself: a wrong id or name, a wrong type, an altered multiplier, a
        // reward wheel the player does not have, or an unknown order.
        _server.SetSideGame("goldcount", "5");
        _server.SetSideGame("wheelcount", "3");
        await AssertRefusedAsync(command, JsonNode.Parse(data)!.AsObject());
    }

    /// <summary>
    /// The client names the jackpot, and the claim is held between 20 and 21 Dollar. A claim of -5
    /// pays 20, one within the range is paid to the coin, and the largest long pays 21. The
    /// multiplier of 2 set below does not double any of these totals.
    /// </summary>
    [Theory]
    [InlineData(-5, 20 * Dollar)]
    [InlineData(20 * Dollar + 777, 20 * Dollar + 777)]
    [InlineData(long.MaxValue, 21 * Dollar)]
    public async Task The_jackpot_is_the_tickers_value_within_its_range(long claimed, long paid)
    {
        _server.SetSideGame("goldcount", "5");
        _server.SetSideGame("multiplier", "2");
        _server.SetSideGame("wedge", "0");
        var request = WheelRequest();
        request["jackpot_value"] = claimed;
        Assert.Equal(paid, (long)(await PayAsync(Wheel, request))["total_wins"]!);
    }

    [Fact]
    public async Task A_reward_wheel_outlives_a_restart_and_costs_no_gold()
    {
        // Two gold are stored, but while a reward wheel waits the profile reports five. The
        // ordinary wheel must still be refused then, and after the reward wheel is spun the count
        // shows the real two again.
        _server.SetSideGame("goldcount", "2");
        _server.SetSideGame("rewardwheel", "3");
        _server.SetSideGame("wedge", "3");
        await StopAsync();
        await StartAsync();
        var ladder = (await ProfileAsync())["fravo_bonus_info"]!;
        Assert.Equal((5, """[["reward_wheel",3]]"""),
            ((int)ladder["gold_count"]!, ladder["left_wheels"]!.ToJsonString()));
        await AssertRefusedAsync(Wheel, WheelRequest());

        var reply = await PayAsync(Wheel, WheelRequest("reward_wheel", 3));
        Assert.Equal((3 * Dollar, 2), ((long)reply["total_wins"]!, (int)reply["gold_count"]!));
        await AssertRefusedAsync(Wheel, WheelRequest("reward_wheel", 3));
    }

    [Fact]
    public async Task The_paid_wheel_keeps_the_terms_of_its_offer_and_pays_once()
    {
        _server.SetSideGame("goldcount", "5");
        _server.SetSideGame("multiplier", "4");
        var offer = (await PayAsync(Wheel, WheelRequest()))["paid_wheel_config"]!["sale_item"]!;
        var order = await BuyAsync("fravo_wheel", offer);
        // Four days outlast the multiplier's period, yet the order must still pay by the 8 that
        // its offer named.
        _now = _now.AddDays(4);
        _server.SetSideGame("wedge", "3");
        // An order for the wheel opens neither the paid slot nor the general purchase command, and
        // these attempts must not use it up.
        await AssertRefusedAsync(PaidSlot, order);
        await AssertRefusedAsync("confirm_purchase", order);

        var reply = await PayAsync(PaidWheel, order);
        Assert.Equal((8, 8 * Dollar), ((float)offer["last_multiplier"]!, (long)reply["total_wins"]!));
        Assert.Equal((8, "4.99"), ((float)reply["last_multiplier"]!, (string?)reply["price"]));
        await AssertRefusedAsync(PaidWheel, order);
    }

    [Fact]
    public async Task The_slots_symbols_tell_its_line_and_the_paid_one_pays_the_multiplied_table()
    {
        var config = (await _client.GetAsync("all_config"))["fravo_rovav_config"]!;
        // Each of the 300 spins costs three wheels, so 900 is exactly enough.
        _server.SetSideGame("wheelcount", "900");
        var seen = new HashSet<int>();
        for (var spin = 0; spin < 300; spin++)
        {
            if (spin < 14)
            {
                _server.SetSideGame("line", $"{spin}");
            }

            var reply = await PayAsync(Slot, Request());
            var line = (int)reply["line_no"]!;
            Assert.Equal(LineOf([.. reply["item_list"]!.AsArray().Select(id => (int)id!)]), line);
            Assert.Equal((long)((float)config["win_config"]![line]! * Dollar), (long)reply["coins"]!);
            seen.Add(line);
        }

        // LineOf gives 14 for symbols that match no line, which would make a fifteenth value here.
        Assert.Equal(14, seen.Count);
        _server.SetSideGame("line", "1");
        _server.SetSideGame("multiplier", "10");
        var order = await BuyAsync("fravo_rovav", config["sale_item"]!);
        Assert.Equal(5 * 16 * Dollar, (long)(await PayAsync(PaidSlot, order))["total_wins"]!);
        await AssertRefusedAsync(PaidSlot, order);
    }

    /// <summary>The pay table as a player reads it.</summary>
    private static int LineOf(int[] ids) => ids switch
    {
        _ when ids.Distinct().Count() == 1 => ids[0] <= 3 ? ids[0] - 1 : ids[0] <= 8 ? ids[0] : ids[0] + 1,
        _ when ids.All(id => id is 2 or 3) => 3,
        _ when ids.All(id => id is >= 6 and <= 8) => 9,
        _ => 14 - ids.Count(id => id == 10),
    };

    private static JsonObject Request(string? rung = null) => new() { ["fravo_id"] = 1, ["fravo_name"] = rung };

    private static JsonObject WheelRequest(string name = "fravo_wheel", int multi = 1) =>
        new() { ["fravo_id"] = 1, ["wheel_name"] = name, ["wheel_multi"] = multi };

    /// <summary>Checks that the amounts which the panels show add up to what reaches the account.</summary>
    private async Task<JsonObject> PayAsync(string command, JsonObject data)
    {
        var before = _server.GetCoins();
        var reply = await _client.GetAsync(command, data);
        // For a silver bonus at tier 3 and VIP level 1 this is .1 times 3 plus .03, or .33 Dollar.
        // The reply's total and the rise of the balance must both equal it.
        var total = (long)reply["coins"]! * (int)reply["multiplier"]! + (long)reply["vip_bonus"]!;
        Assert.True(total > 0);
        Assert.Equal((total, total), ((long)reply["total_wins"]!, _server.GetCoins() - before));
        return reply;
    }

    /// <summary>
    /// Has the purchase verified but does not redeem it. The returned order is what the caller
    /// sends to the paid wheel or slot. The order id is fixed, so one test can buy once.
    /// </summary>
    private async Task<JsonObject> BuyAsync(string type, JsonNode item)
    {
        await _client.GetAsync("google_play_verify", new JsonObject
        {
            ["purchase_type"] = type,
            ["productID"] = (string?)item["sku_id"],
            ["orderID"] = "order-1",
            ["purchaseToken"] = "token",
        });
        return new JsonObject { ["orderid"] = "order-1" };
    }

    /// <summary>
    /// Compares the whole profile as text, which covers the ladder too, and returns the reply so
    /// that a test can look at the error code and the remaining seconds.
    /// </summary>
    private async Task<JsonObject> AssertRefusedAsync(string command, JsonObject data)
    {
        var before = (await ProfileAsync()).ToJsonString();
        var reply = await _client.SendAsync(command, data);
        Assert.NotEqual(0, (int)reply["code"]!);
        Assert.Equal(before, (await ProfileAsync()).ToJsonString());
        return reply;
    }

    private async Task<JsonNode> ProfileAsync() => (await _client.GetAsync("get_profile"))["personal_info"]!;

    /// <summary>
    /// Also serves to start again after StopAsync: the folder is the same, so the new server finds
    /// the stored account.
    /// </summary>
    private async Task StartAsync()
    {
        _server = await TestServer.StartAsync(options =>
            options with { SideGames = SideGameSet.Only("timingbonus"), Clock = () => _now, DataDirectory = _folder });
        _client = await TestClient.SignInAsync(_server);
    }

    private async Task StopAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }
}
