/*
 * Tests the card albums through a test server: the tests prepare state with side-game settings,
 * send the client's commands and compare the replies with the coin balance and the state that
 * lucky_card_info reports. InitializeAsync gives every test its own server and a player at level
 * 12 with a billion coins. Set has to run before the command that it prepares, and
 * AssertRefusedAsync checks that a refused command leaves albums and coins as they were. One test
 * also draws from CardPack directly, without the server.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.Tests.SideGames;

public sealed class CollectionTests : IAsyncLifetime
{
    private const string Trade = "luck_card_exchange";
    private const string Convert = "exchage_wild_card";
    private const string TopSpin = "luck_card_top_spin";
    private const string TopAll = "luck_card_top_all";

    /// <summary>
    /// With "duplicates", Egypt's card 6 has four stars and nine spare copies, and its card 0 has none.
    /// </summary>
    private const string FairTrade = """{"stars":30,"cards":[[10000,6,2]]}""";

    /// <summary>
    /// The coins that one dollar is worth at level 12. The level must stay the same as in
    /// InitializeAsync, because expected prizes are multiples of this.
    /// </summary>
    private static readonly long Dollar = Levels.OneDollar(new Player { Level = 12 });

    private GameServer _server = null!;
    private TestClient _client = null!;
    private int _spins;

    public async Task InitializeAsync()
    {
        _server = await TestServer.StartAsync(
            options => options with { SideGames = SideGameSet.Only("collection", "levelupbombs") });
        _client = await TestClient.SignInAsync(_server);
        _server.SetLevel(12);
        _server.SetCoins(1_000_000_000);
    }

    public async Task DisposeAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public async Task Below_its_level_it_tells_its_state_and_gives_nothing()
    {
        // Level 3 is too low for the game, while the settings give copies, a wild card and a top
        // spin, so the refusals below can only come from the level.
        _server.SetLevel(3);
        Set("cards duplicates", "wildcards 1", "topspins 1", "drop pack");

        Assert.Null((await SpinAsync("none"))["cards"]);
        Assert.Null((await _client.GetAsync("collect_checkin_bonus"))["cards"]);
        Assert.Null((await _client.GetAsync("shop_item_list"))["shop_items"]![0]!["min_star_cards"]);
        await AssertRefusedAsync(Trade, FairTrade);
        await AssertRefusedAsync(Convert, """{"cid":10000,"card_id":9}""");
        await AssertRefusedAsync(TopSpin, "{}");
    }

    /// <summary>
    /// The trades vary the fair one. Five and five copies of card 6 make ten, one over its nine
    /// spares, and 2147483647 twice would wrap to -2 in 32 bits and look affordable. Three copies
    /// with minus one of another card add up to two again. The conversions name card 10 or no card,
    /// and no top spins have been set.
    /// </summary>
    [Theory]
    [InlineData(Trade, """{"stars":31,"cards":[[10000,6,2]]}""")]
    [InlineData(Trade, """{"stars":500,"cards":[[10000,6,2]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,10]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,5],[10000,6,5]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,2147483647],[10000,6,2147483647]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,3],[10000,9,-1]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,2],[10000,0,1]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,6,2],[7,0,1]]}""")]
    [InlineData(Trade, """{"stars":30,"cards":[[10000,"6",2.5],7]}""")]
    [InlineData(Trade, """{"stars":0,"cards":[]}""")]
    [InlineData(Convert, """{"cid":10000,"card_id":10}""")]
    [InlineData(Convert, """{"cid":10000}""")]
    [InlineData(TopSpin, "{}")]
    [InlineData(TopAll, """{"left_spins":5}""")]
    public async Task Forged_requests_change_nothing(string command, string data)
    {
        Set("cards duplicates", "wildcards 1");
        await AssertRefusedAsync(command, data);
    }

    [Theory]
    [InlineData("coins", -1, 0, 0)]
    [InlineData("pack", 0, 3, 0)]
    [InlineData("wild", 1, 0, 1)]
    public async Task An_exchange_pays_its_wedge_once_however_often_it_is_sent(
        string wish, int wedgeType, int cards, int wildCards)
    {
        Set("cards duplicates", $"exchange {wish}");
        var (coins, copies) = (_server.GetCoins(), await CopiesAsync());

        // Both requests carry the identifier "once", so the second must get the first one's reply
        // word for word. The sums below would show a second payment.
        var reply = await _client.GetAsync(Trade, Parse(FairTrade), "once");
        Assert.Equal(reply.ToJsonString(), (await _client.GetAsync(Trade, Parse(FairTrade), "once")).ToJsonString());

        var wedge = reply["exchange_wheel"]![(int)reply["stop_position"]!]!;
        Assert.Equal(wedgeType, (int)wedge["card_type"]!);
        // A wedge's price in dollars is a double while coins are whole, so one coin of rounding is
        // allowed.
        Assert.Equal((double)wedge["dollar"]! * Dollar, (long)reply["coins"]!, 1.0);
        Assert.Equal(coins + (long)reply["coins"]!, _server.GetCoins());
        // The trade takes two copies and a pack brings three, so "pack" ends one copy higher and
        // the other two wishes two lower.
        Assert.Equal(copies - 2 + cards, await CopiesAsync());
        Assert.Equal(wildCards, (int)(await StateAsync())["wild_card_count"]!);
    }

    /// <summary>Nobody needs the second wild card when every card is there, so the last album pays for it.</summary>
    [Theory]
    [InlineData("short", 1, 1)]
    [InlineData("last", 7 + CardGrants.WildCardDollars, 0)]
    public async Task An_album_pays_once_and_the_last_one_brings_the_grand_prize(
        string cards, int dollars, int wildCards)
    {
        const string missing = """{"cid":10000,"card_id":9}""";
        // The first conversion uses one of the two wild cards to finish the album. For "last" the
        // other one is paid out too, as WildCardDollars on top of seven dollars, so none is left.
        Set($"cards {cards}", "wildcards 2");
        var (coins, prize) = (_server.GetCoins(), dollars * Dollar);

        var finished =
            Assert.Single((await _client.GetAsync(Convert, Parse(missing)))["finished_collections"]!.AsArray())!;
        Assert.Equal((10000, prize), ((int)finished["cid"]!, (long)finished["coins"]!));
        Assert.Equal(wildCards, (int)(await StateAsync())["wild_card_count"]!);
        if (wildCards > 0)
        {
            // The card is already there now, so this finishes nothing and pays nothing, but it
            // uses up the last wild card. That is why the same request is refused at the end in
            // both cases.
            Assert.Empty((await _client.GetAsync(Convert, Parse(missing)))["finished_collections"]!.AsArray());
        }

        Assert.Equal(coins + prize, _server.GetCoins());
        await AssertRefusedAsync(Convert, missing);
    }

    [Fact]
    public async Task The_top_machine_plays_only_the_spins_that_a_pack_gave()
    {
        Set("drop top", "topwin cards");
        Assert.Equal(3, (int)(await SpinAsync("none"))["cards"]!["top_machines"]!);
        var coins = _server.GetCoins();

        var first = await _client.GetAsync(TopSpin);
        // Two of the three spins are left here. The request claims 1000, but the server's own
        // count decides, and the reply ends at zero.
        var rest = await _client.GetAsync(TopAll, new JsonObject { ["left_spins"] = 1000 });

        Assert.Equal("[2,2,2]", first["spin"]!.ToJsonString());
        Assert.Equal(CardPack.Wrapped, (int)first["gold_card_info"]!["collection_type"]!);
        Assert.Contains(Cards(first["gold_card_info"]), card => card.Kind == CardKind.Gold);
        Assert.Equal((2, 0), ((int)first["top_machines"]!, (int)rest["top_machines"]!));
        Assert.InRange((double)rest["dollars"]!, .039, 10.01);
        Assert.Equal(coins + (long)first["coins"]! + (long)rest["coins"]!, _server.GetCoins());
        await AssertRefusedAsync(TopSpin, "{}");
    }

    [Fact]
    public async Task A_series_carries_no_cards_and_a_pack_holds_what_its_promise_says()
    {
        Set("drop pack");
        Assert.DoesNotContain("comefrom", (await SpinAsync("respin")).ToJsonString(), StringComparison.Ordinal);
        Assert.Equal(0, await CopiesAsync());

        Assert.Contains(Cards((await _client.GetAsync("collect_checkin_bonus"))["cards"]), card => card.Stars >= 2);
        var random = new Random(1);
        for (var round = 0; round < 200; round++)
        {
            var drawn = CardPack.Top(sure: 3, stars: 5).Draw(random);
            Assert.Equal(CardPack.Largest, drawn.Count);
            // Three cards with five stars are promised. A fourth may come, a fifth may not.
            Assert.InRange(drawn.Count(card => card.Stars == 5), 3, 4);
            Assert.Single(drawn, card => card.Kind == CardKind.Top);
        }
    }

    [Fact]
    public async Task A_package_brings_the_cards_that_it_promises_and_so_does_its_spin_of_the_wheel()
    {
        var package = (await _client.GetAsync("shop_item_list"))["shop_items"]!.AsArray()
            .First(item => (string?)item!["sku_id"] == "coins_9.99")!;
        // The pair is how many cards are sure and how many stars each of them has at least.
        var (count, stars) = ((int)package["min_star_cards"]![0]!, (int)package["min_star_cards"]![1]!);
        foreach (var type in (string[])["shopping", "shopping_wheel"])
        {
            Assert.InRange(Cards(await BuyAsync(type, "coins_9.99")).Count(card => card.Stars >= stars), count, 9);
        }

        Assert.Null(await BuyAsync("promotion", "special_9.99"));
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(8, CardPack.Wrapped)]
    [InlineData(28, CardPack.WithSpins)]
    public async Task The_levels_that_bring_a_pack_do_so_with_the_next_spin_without_a_new_level(int gained, int? type)
    {
        // Both spins bring new levels, or reading level_up_info would throw, and neither may show
        // the pack. It has to wait for the third spin, which brings no level.
        foreach (var levels in (int[])[gained, 1])
        {
            _server.SetSideGame("levelup", $"{levels}");
            var reply = await SpinAsync("none");
            Assert.Equal((null, null), (reply["cards"], reply["level_up_info"]!["cards"]));
        }

        Assert.Equal(type, (int?)(await SpinAsync("none"))["cards"]?["collection_type"]);
    }

    private static JsonObject Parse(string json) => JsonNode.Parse(json)!.AsObject();

    /// <summary>
    /// Turns each pair of album and card numbers into its AlbumCard. A missing card object throws
    /// here, so a test that expects none checks for null itself.
    /// </summary>
    private static IEnumerable<AlbumCard> Cards(JsonNode? cardObject) =>
        cardObject!["cards"]!.AsArray().Select(pair => Album.FindCard((int)pair![0]!, (int)pair[1]!)!);

    /// <summary>
    /// The receipt is verified before the order is confirmed. The confirmation carries the cards,
    /// or null when the purchase brings none.
    /// </summary>
    private async Task<JsonNode?> BuyAsync(string type, string sku)
    {
        var receipt = new JsonObject
        {
            ["orderID"] = type, ["purchase_type"] = type, ["productID"] = sku, ["purchaseToken"] = "token",
        };
        await _client.GetAsync("google_play_verify", receipt);
        return (await _client.GetAsync("confirm_purchase", new JsonObject { ["orderid"] = type }))["cards"];
    }

    private void Set(params string[] settings)
    {
        foreach (var words in settings.Select(setting => setting.Split(' ')))
        {
            _server.SetSideGame(words[0], words[1]);
        }
    }

    /// <summary>
    /// The outcome is set just before the request that is to use it, and the counter gives each
    /// spin its own number.
    /// </summary>
    private Task<JsonObject> SpinAsync(string outcome)
    {
        _server.SetNextOutcome(outcome);
        return _client.GetAsync("rovav_spin", TestServer.Spin(_client, _spins++));
    }

    private Task<JsonObject> StateAsync() => _client.GetAsync("lucky_card_info");

    private async Task<int> CopiesAsync() => (await StateAsync())["lucky_cards"]!["collections"]!.AsObject()
        .Sum(album => album.Value!["cards"]!.AsArray().Sum(copies => (int)copies!));

    /// <summary>
    /// Compares the whole state as text together with the coins, before and after. The code alone
    /// wouldn't show a request that was refused after something had been taken.
    /// </summary>
    private async Task AssertRefusedAsync(string command, string data)
    {
        var before = ((await StateAsync()).ToJsonString(), _server.GetCoins());
        Assert.NotEqual(0, (int)(await _client.SendAsync(command, Parse(data)))["code"]!);
        Assert.Equal(before, ((await StateAsync()).ToJsonString(), _server.GetCoins()));
    }
}
