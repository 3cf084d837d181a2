/*
 * Plays a customer against a running server and checks what purchases, gifts and refusals do to
 * his coins and profile. A purchase sends a receipt to google_play_verify and then its order to
 * confirm_purchase, though the month card and the lobby's wheel need only the first step. The
 * tests share a clock, _now, which they move by hand, and a data folder that outlives a restart
 * within a test. PayAsync and AssertRefusedAsync hold the common rules: a repeated request pays
 * once, and a refused one leaves the profile unchanged. The piggy bank's limit alone is tested
 * without a server.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Gifts.PiggyBank;

namespace Rovav.Server.Tests;

public sealed class ClubAndShopTests : IAsyncLifetime
{
    private const long Dollar = TestServer.Dollar;
    private const string Collect = "collect_month_vip";
    private const string Verify = "google_play_verify";
    private const string Confirm = "confirm_purchase";

    /// <summary>
    /// xUnit makes a new instance for each test case, so no accounts are shared between cases.
    /// StopAsync leaves the folder alone, which is what lets RestartAsync find the same player
    /// again.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("club-").FullName;
    /// <summary>
    /// The server reads this through a closure, so an assignment moves its clock at once, also
    /// after a restart. It begins an hour before midnight, which the month card's test relies on.
    /// </summary>
    private DateTimeOffset _now = new(2026, 3, 1, 23, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;

    /// <summary>
    /// A JsonObject can have only one parent, so each use gets a new one.
    /// </summary>
    private static JsonObject Card => new() { ["item_id"] = 60 };

    /// <summary>
    /// RestartAsync calls this too, so it must not reset the folder or the clock.
    /// </summary>
    public async Task InitializeAsync()
    {
        _server = await TestServer.StartAsync(options => options with { DataDirectory = _folder, Clock = () => _now });
        _client = await TestClient.SignInAsync(_server);
    }

    /// <summary>
    /// The server has to stop before its data folder is deleted.
    /// </summary>
    public async Task DisposeAsync()
    {
        await StopAsync();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task A_card_pays_thirty_times_once_per_day_of_the_servers_time()
    {
        await AssertRefusedAsync(Collect, Card);
        // The receipt is sent twice under one order. It must bring thirty days and not sixty, and
        // nothing is left to confirm afterwards.
        await _client.GetAsync(Verify, Receipt("card", "monthly_vip", "month_4.99"));
        await _client.GetAsync(Verify, Receipt("card", "monthly_vip", "month_4.99"));
        await AssertRefusedAsync(Confirm, Order("card"));
        await AssertRefusedAsync(Collect, new JsonObject { ["item_id"] = 1 });
        Assert.Empty((await ProfileAsync())["unconfirmed_orders"]!.AsArray());

        // Each of the thirty rounds collects at 23:00, is refused at 23:59:59 and goes on to 23:00
        // of the next day: 3,599 seconds, one second and 23 hours. After the round that leaves 10
        // days, 95 hours pass instead of 23, yet the next round still expects 9 left.
        for (var left = 29; left >= 0; left--)
        {
            // Read anew in each round, so that the expected five dollars follow the rate that the
            // profile shows at that time.
            var dollar = (long)(await ProfileAsync())["inflation_info"]!["shop_one_dollar_coins"]!;
            Assert.Equal(5 * dollar, await PayAsync(Collect, Card, "collected_coins"));
            var card = (await _client.GetAsync("shop_item_list"))["month_vip"]!;
            Assert.Equal((left, 1), ((int)card["left_days"]!, (int)card["vip_collect"]!));
            _now = _now.AddSeconds(3599);
            await AssertRefusedAsync(Collect, Card);

            // Days on which he stays away cost him nothing.
            _now = _now.AddSeconds(1).AddHours(left == 10 ? 23 + 72 : 23);
        }

        await AssertRefusedAsync(Collect, Card);
        var profile = await ProfileAsync();
        Assert.Equal((1, 200), ((int)profile["vip_level"]!, (int)profile["vip_points"]!));
    }

    [Fact]
    public async Task Ten_videos_a_day_pay_and_the_inbox_counts_them()
    {
        const string watch = "click_advertisement";
        const string collect = "collect_advertisement";
        var coins = await CoinsAsync();
        var pay = (long)(await _client.GetAsync("all_config"))["game_config"]!["ad_reward"]!;
        for (var video = 1; video <= 10; video++)
        {
            // The title names the video that comes next, so it has to be read before the video is
            // watched.
            Assert.Contains($"VIDEO {video} OF 10 TODAY", await TitlesAsync());

            // One that is closed early pays nothing and isn't counted.
            await _client.GetAsync(watch);
            await _client.GetAsync(watch);
            // Neither of the two clicks has paid. Before the third video is collected, for
            // example, he has the reward of two.
            Assert.Equal(coins + (video - 1) * pay, await CoinsAsync());
            await _client.GetAsync(collect);
            // Two clicks still allow only one collection.
            await AssertRefusedAsync(collect, []);
        }

        await AssertRefusedAsync(watch, []);
        Assert.Equal(coins + 10 * pay, await CoinsAsync());
        Assert.DoesNotContain(await TitlesAsync(), title => title.Contains("VIDEO"));

        // A new day opens the count again, so the eleventh reward is paid.
        _now = _now.AddDays(1);
        await _client.GetAsync(watch);
        await _client.GetAsync(collect);
        Assert.Equal(coins + 11 * pay, await CoinsAsync());

        async Task<long> CoinsAsync() => (long)(await ProfileAsync())["coins"]!;
        async Task<string[]> TitlesAsync() => [.. (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
            .Select(message => (string)message!["title"]!)];
    }

    [Fact]
    public async Task The_wheels_offer_and_its_spin_outlive_a_restart()
    {
        var bought = await BuyAsync("shopping", "coins_9.99");
        Assert.Equal((1, "9.99"), ((int)bought["open_wheel"]!, (string?)bought["price"]));

        // The first restart comes between the package and the spin it offers, the second between
        // the spin's receipt and its confirmation. Both states must therefore be read back from
        // the folder.
        await RestartAsync();
        await _client.GetAsync(Verify, Receipt("spin", "shopping_wheel", "coins_9.99"));
        await RestartAsync();
        await _client.GetAsync(Verify, Receipt("spin", "shopping_wheel", "coins_9.99"));

        _server.SetSideGame("wedge", "1");
        // The index and coins that the client sends must not count. Wedge 1 pays five times the
        // package, so a package of 1,000,000 brings 5,500,000 with the tier's tenth. The expected
        // value multiplies before it divides, since 11 / 10 alone would be 1 in whole numbers.
        var forged = new JsonObject { ["orderid"] = "spin", ["index"] = 6, ["coins"] = long.MaxValue };
        // The package has made him bronze, which adds a tenth to it.
        Assert.Equal(5 * (long)bought["coins"]! * 11 / 10, await PayAsync(Confirm, forged, "coins"));
        await AssertRefusedAsync(Confirm, Order("spin"));
    }

    /// <summary>It was paid for all the same, for example when the first answer was lost and the player tried again.</summary>
    [Theory]
    [InlineData("coins_9.99", "shopping_wheel")]
    [InlineData("coins_1.99", "shopping")]
    [InlineData("coins_99.99", "shopping")]
    public async Task A_spin_that_is_not_on_offer_any_longer_brings_the_package_of_its_price_once(
        string lastSku, string lastType)
    {
        // The tier is set beforehand so that the two packages compared are paid at the same one. A
        // purchase that raised it would change the later amount.
        _server.SetSideGame("viplevel", "7");
        var package = (long)(await BuyAsync("shopping", "coins_9.99"))["coins"]!;
        // This ends the offer that the package has just opened, either by using the spin or by
        // buying another package.
        await BuyAsync(lastType, lastSku);

        var late = Receipt("late", "shopping_wheel", "coins_9.99");
        Assert.Equal("shopping", (string?)(await _client.GetAsync(Verify, late))["purchase_type"]);
        // Until the order is confirmed, the same receipt gets the same answer. Once it has been
        // paid, the answer no longer names a purchase type.
        Assert.Equal("shopping", (string?)(await _client.GetAsync(Verify, late))["purchase_type"]);
        Assert.Equal(package, await PayAsync(Confirm, Order("late"), "coins"));
        await AssertRefusedAsync(Confirm, Order("late"));
        Assert.Null((await _client.GetAsync(Verify, late))["purchase_type"]);

        // A wheel receipt at this price is refused and not turned into a package, even in the case
        // where coins_1.99 was bought last.
        await AssertRefusedAsync(Verify, Receipt("unmarked", "shopping_wheel", "coins_1.99"));
    }

    [Fact]
    public async Task Every_wedge_comes_and_pays_what_the_list_says()
    {
        _server.SetSideGame("viplevel", "7");
        var multipliers = (await _client.GetAsync("shop_item_list"))["shop_wheel_multipler"]!.AsArray();
        var wedges = new HashSet<int>();
        // Ends as soon as twelve different wedges have come. Were they equally likely, that would
        // take about 37 spins on average, so 400 leaves ample room for chance.
        for (var spin = 0; spin < 400 && wedges.Count < 12; spin++)
        {
            // Each spin needs a package before it, since the package opens the wheel and is the
            // amount that gets multiplied.
            var package = (long)(await BuyAsync("shopping", "coins_9.99"))["coins"]!;
            var won = await BuyAsync("shopping_wheel", "coins_9.99");
            wedges.Add((int)won["index"]!);
            Assert.Equal(package * (int)multipliers[(int)won["index"]!]!, (long)won["coins"]!);
        }

        // Comparing with 0 to 11 in order also catches an index outside the wheel, which the count
        // alone would let through.
        Assert.Equal(Enumerable.Range(0, 12), wedges.Order());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public async Task A_bought_turn_of_the_lobbys_wheel_is_one_turn_with_the_tiers_share(int tier)
    {
        _server.SetSideGame("viplevel", $"{tier}");
        var config = await _client.GetAsync("all_config");
        await AssertRefusedAsync("paid_wheel_spin", []);
        // The receipt alone brings the turn; no confirmation follows.
        await _client.GetAsync(
            Verify, Receipt("wheel", "wheel", (string)config["shop_item_list"]!["bonus_wheel"]![0]!["sku_id"]!));

        // The list begins with tier 1, so tier 0 has no entry and no share. Decimal keeps a share
        // such as 0.1 exact, so that cutting down to whole coins doesn't lose one to binary
        // rounding.
        var share = tier == 0 ? 0 : (decimal)config["vip_config"]!["timing_bonus"]![tier - 1]!;
        var wedges = config["paid_daily_wheel_config"]!.AsArray().Select(coins => (long)((long)coins! * (1 + share)));
        Assert.Contains(await PayAsync("paid_wheel_spin", [], "wheel_return_coins"), wedges);
        await AssertRefusedAsync("paid_wheel_spin", []);
    }

    [Fact]
    public async Task A_paid_turn_of_the_wheel_is_offered_once_a_week()
    {
        // Day 0 is the first sign-in, and the offer first shows a week after it. Twenty days are
        // enough for two offers and too few for a third.
        var offered = new List<int>();
        for (var day = 0; day < 20; day++, _now = _now.AddDays(1))
        {
            if ((int)(await _client.GetAsync("all_config"))["paid_wheel_strategy"]! > 0)
            {
                offered.Add(day);
            }
        }

        Assert.Equal([7, 14], offered);
    }

    [Fact]
    public async Task A_full_stamp_card_pays_and_begins_again_and_another_one_does_not_end_in_silence()
    {
        long share = 0;
        // Each purchase adds a fifth of its coins to the card, and the fourth stamp pays the sum.
        // With 1,000 coins each time, the card shows 200, 400, 600 and 800, the fourth purchase
        // brings 1,800, and the fifth starts again at 200.
        for (var purchase = 1; purchase <= 9; purchase++)
        {
            var coins = _server.GetCoins();
            var bought = await BuyAsync("shopping", "coins_1.99");
            var card = bought["luck_stamp"]!;
            share += (long)bought["coins"]! / 5;
            Assert.Equal(share, (long)card["stamp_coins"]!);
            Assert.Equal(purchase is 4 or 8, (int)card["is_stamp_ready"]! == 1);
            Assert.Equal(coins + (long)bought["coins"]! + (purchase is 4 or 8 ? share : 0), _server.GetCoins());
            share = purchase is 4 or 8 ? 0 : share;
        }

        // The ninth purchase has left a card with one stamp. After seven days it has run out, and
        // the next purchase must bring the news of it.
        await _client.LiveThroughAsync(7, () => _now = _now.AddDays(1));
        await BuyAsync("shopping", "coins_1.99");
        Assert.Contains("YOUR STAMP CARD HAS RUN OUT",
            _client.News!["entries"]!.AsArray().Select(entry => (string)entry!["title"]!));
    }

    [Fact]
    public void The_piggy_bank_holds_ten_times_its_price_at_most()
    {
        using var accounts = new AccountStore(null);
        var call = new TestCall(new(), new() { CipherKey = "" }, new(1), accounts).Of("rovav_spin", []);
        var pig = new PiggyBankGift();
        // One bet of 10,000 dollars is meant to overfill the pig, which must stop at 50 dollars.
        pig.Hear(call, new("VederErud", 10_000 * Dollar, 1, []) { DollarBefore = Dollar });
        var configuration = new JsonObject { ["game_config"] = new JsonObject { ["pig_config"] = new JsonObject() } };
        pig.Configure(call, configuration);
        Assert.Equal(50, (float)configuration["game_config"]!["pig_config"]!["value"]!);
    }

    /// <summary>Both orders are accepted before either is confirmed. The second gets what its price is worth.</summary>
    [Theory]
    [InlineData("pig", "pig_4.99", 5 * Dollar + 100, 5 * Dollar)]
    [InlineData("promotion", "first_4.99", 20 * Dollar, 5 * Dollar)]
    public async Task What_there_is_once_goes_to_the_first_order(string type, string sku, long first, long second)
    {
        // The spin puts 100 coins into the pig on top of its five dollars.
        await _client.GetAsync("rovav_spin", TestServer.Spin(_client, 0));
        await _client.GetAsync(Verify, Receipt("first", type, sku));
        await _client.GetAsync(Verify, Receipt("second", type, sku));

        var pig = (await _client.GetAsync("all_config"))["game_config"]!["pig_config"]!;
        // The first receipt empties the pig before anything is confirmed. A promotion leaves the
        // 100 coins in it.
        Assert.Equal(type == "pig" ? 5 : 5 + 100f / Dollar, (float)pig["value"]!);
        // The second order is confirmed first and still gets the plain amount, so the order of the
        // receipts decides and not that of the confirmations.
        Assert.Equal(second, await PayAsync(Confirm, Order("second"), "coins"));
        Assert.Equal(first, await PayAsync(Confirm, Order("first"), "coins"));
    }

    /// <summary>Another purchase may come while an offer is on the screen.</summary>
    [Fact]
    public async Task An_offer_pays_what_it_has_shown_and_rests_once_it_is_taken()
    {
        await _client.GetAsync("rovav_spin", TestServer.Spin(_client, 0));
        Assert.Equal(["FirstSpecialOffer", "SpecialOffer", "MermaidOffer", "3MermaidOffer"], await OffersAsync());
        // Any first purchase takes FirstSpecialOffer off the list, but its price still pays the 20
        // dollars that were shown.
        await _client.GetAsync(Verify, Receipt("wheel", "wheel", "wheel_4.99"));
        Assert.Equal(["SpecialOffer", "MermaidOffer", "3MermaidOffer"], await OffersAsync());
        Assert.Equal(20 * Dollar, (long)(await BuyAsync("promotion", "first_4.99"))["coins"]!);

        await BuyAsync("promotion", "mermaid_14.99");
        await BuyAsync("promotion", "pearl_4.99");
        Assert.Equal(["SpecialOffer", "3MermaidOffer"], await OffersAsync());
        // After a week MermaidOffer is back, while FirstSpecialOffer stays away.
        await _client.LiveThroughAsync(7, () => _now = _now.AddDays(1));
        Assert.Equal(["SpecialOffer", "MermaidOffer", "3MermaidOffer"], await OffersAsync());
    }

    [Fact]
    public async Task Only_the_first_well_formed_address_is_rewarded()
    {
        // Among these are a domain without a dot, a blank inside the name, a second at sign, a
        // null character and an address of 262 characters.
        JsonNode?[] senseless =
        [
            null, 7, "", "nobody", "a@b", "@example.org", "a b@example.org", "a@b@example.org", "a\0@example.org",
            new string('a', 250) + "@example.org",
        ];
        foreach (var email in senseless)
        {
            await AssertRefusedAsync("email_bind", new JsonObject { ["email"] = email });
        }

        // Blanks around the address are accepted. A later address replaces the stored one but pays
        // 0.
        Assert.Equal(2 * Dollar,
            await PayAsync("email_bind", new JsonObject { ["email"] = " a+b@example.org " }, "rewards"));
        Assert.Equal(0, await PayAsync("email_bind", new JsonObject { ["email"] = "c@example.org" }, "rewards"));
        Assert.Equal("c@example.org", (string?)(await ProfileAsync())["email"]);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(7)]
    public async Task A_tier_brings_what_the_club_shows(int level)
    {
        _server.SetSideGame("viplevel", $"{level}");
        _server.SetLevel(15);
        await _client.LoginAsync("device-1");
        var config = await _client.GetAsync("all_config");
        // The lists begin with tier 1, so tier 4 is found at index 3.
        double Shown(string benefit) => (double)config["vip_config"]![benefit]![level - 1]!;
        var dollar = Dollar * Shown("coin_deals");

        // The weekly gift is stated in dollars and the daily one in coins. The tolerances here and
        // below allow for rounding.
        Assert.Equal([Shown("weekly_gift") * dollar, Shown("vip_daily_gift")], await GiftsAsync(), IsNear);
        Assert.Equal(0.2 * dollar * Shown("store_gift"), await PayAsync("collect_shop_bonus", [], "coins"), 3.0);
        var checkIn = await PayAsync("collect_checkin_bonus", [], "coins");
        // The bonus is a percentage, so 50 would make one and a half dollars. The check-in's own
        // list must promise the same amount.
        Assert.Equal(dollar * (1 + Shown("checkin_bonus") / 100), checkIn, 3.0);
        Assert.Equal(dollar * (double)config["checkin_config"]!["daily_bonus"]![0]!["dollar"]!, checkIn, 3.0);
        var points = (int)config["shop_item_list"]!["shop_items"]![0]!["vip_points"]!;
        // The shop's list already includes the tier's factor: 1.5 would turn 20 points into 30.
        Assert.Equal(20 * Shown("vip_points"), points);
        Assert.Equal(points, (int)(await BuyAsync("shopping", "coins_1.99"))["added_vip_points"]!);

        static bool IsNear(double shown, double paid) => Math.Abs(shown - paid) < 25;
    }

    [Fact]
    public async Task Gifts_come_once_a_day_and_once_a_week_whether_he_signs_in_or_stays()
    {
        await _client.LoginAsync("device-1");
        Assert.Empty(await GiftsAsync());
        _server.SetSideGame("viplevel", "1");
        for (var day = 1; day <= 8; day++, _now = _now.AddDays(1))
        {
            if (day % 2 == 0)
            {
                await _client.LoginAsync("device-1");
                await _client.LoginAsync("device-1");
            }

            // Nothing is collected, so the messages pile up: 2 on day 1, 8 on day 7, and 10 on day
            // 8 with the second weekly gift. Signing in twice on even days must add no more than
            // staying does on odd ones.
            Assert.Equal(day + (day < 8 ? 1 : 2), (await GiftsAsync()).Length);
        }
    }

    private static JsonObject Order(string id) => new() { ["orderid"] = id };

    private static JsonObject Receipt(string id, string type, string sku) =>
        new() { ["orderID"] = id, ["purchase_type"] = type, ["productID"] = sku, ["purchaseToken"] = "token" };

    private async Task<JsonObject> BuyAsync(string type, string sku)
    {
        // A new identifier makes each call a separate order, even for the same goods.
        var id = $"{Guid.NewGuid()}";
        await _client.GetAsync(Verify, Receipt(id, type, sku));
        return await _client.GetAsync(Confirm, Order(id));
    }

    private async Task<string[]> OffersAsync() =>
        [.. (await _client.GetAsync("get_promotion_list"))["promotions"]!.AsArray()
            .Select(offer => $"{offer!["name"]}")];

    private async Task<JsonNode> ProfileAsync() => (await _client.GetAsync("get_profile"))["personal_info"]!;

    /// <summary>
    /// Gifts are the messages of type 6; others in the inbox are left out.
    /// </summary>
    private async Task<double[]> GiftsAsync() => [.. (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
        .Where(message => (int)message!["message_type"]! == 6).Select(message => (double)message!["collected_coins"]!)];

    /// <summary>
    /// Sends the request twice under one identifier, and expects the books to move once by what it names.
    /// </summary>
    private async Task<long> PayAsync(string command, JsonObject data, string amount)
    {
        // The identifier is new for each call, so a later call with the same command isn't taken
        // for a repetition.
        var (before, identifier) = (_server.GetCoins(), $"cmd_{Guid.NewGuid():N}");
        var reply = await _client.GetAsync(command, data, identifier);
        Assert.Equal(reply.ToJsonString(), (await _client.GetAsync(command, data, identifier)).ToJsonString());
        Assert.Equal(before + (long)reply[amount]!, _server.GetCoins());
        return (long)reply[amount]!;
    }

    private async Task AssertRefusedAsync(string command, JsonObject data)
    {
        // The whole profile is compared as text, so a refusal that changes anything in it fails,
        // not just one that moves coins.
        var before = (await ProfileAsync()).ToJsonString();
        Assert.NotEqual(0, (int)(await _client.SendAsync(command, data))["code"]!);
        Assert.Equal(before, (await ProfileAsync()).ToJsonString());
    }

    private async Task RestartAsync()
    {
        await StopAsync();
        await InitializeAsync();
    }

    private async Task StopAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }
}
