/*
 * Plays the part of a game client against a running server and compares its replies with the
 * balance that the server itself holds. A test signs in with a device name, prepares the account
 * through setters such as SetCoins, SetLevel or SetNextOutcome, and then sends commands: GetAsync
 * where the content of the reply matters, SendAsync where its code does, with 0 for accepted.
 * Tests about days hand the server a clock that reads a local variable, so assigning that variable
 * moves the server's time.
 */
using System.Collections.Concurrent;
using System.Text.Json.Nodes;
using Rovav.Server.SideGames;

namespace Rovav.Server.Tests;

public class AccountTests
{
    [Fact]
    public async Task Each_device_has_its_own_account_that_outlives_the_server()
    {
        var data = Directory.CreateTempSubdirectory("rovav-accounts-");
        try
        {
            // Declared out here because both must outlive the first server: the second one is
            // started on the same port and has to know the same user.
            int first, port;
            // With port 0 the system picks a free one, which is then read from the server.
            await using (var server = await StartAsync(0))
            {
                port = server.Port;
                using var client = await TestClient.SignInAsync(server, "one");
                using var other = await TestClient.SignInAsync(server, "two");
                first = client.UserId;
                Assert.NotEqual(first, other.UserId);
                // The user is named because the second device has signed in since, and the coins
                // must go to the first.
                server.SetCoins(777, first);
            }

            // At once and on the same port, where clients look for it.
            await using var restarted = await StartAsync(port);
            using var returning = await TestClient.SignInAsync(restarted, "one");
            // The server and client of this block are disposed before the finally block deletes
            // the folder, so no file in it is still open by then.
            Assert.Equal((first, 777), (returning.UserId, await CoinsAsync(returning)));
        }
        finally
        {
            data.Delete(recursive: true);
        }

        Task<GameServer> StartAsync(int port) =>
            TestServer.StartAsync(options => options with { DataDirectory = data.FullName, Port = port });
    }

    [Fact]
    public async Task Without_a_known_session_only_the_heartbeat_and_the_login_are_answered()
    {
        await using var server = await TestServer.StartAsync();
        using var client = TestClient.Connect(server);
        Assert.Equal(0, (int)(await client.SendAsync("echo"))["code"]!);
        // The code 20001 is expected wherever the session is unknown: with no key at all, with a
        // stale one, and with one that the server has forgotten.
        Assert.Equal(20001, (int)(await client.SendAsync("get_profile"))["code"]!);

        client.SessionKey = "stale";
        Assert.Equal(20001, (int)(await client.SendAsync("rovav_spin"))["code"]!);
        // Login needs no session but does need a device, so an empty name is refused, while a real
        // one is accepted even though a stale key was set before.
        Assert.NotEqual(0, (int)(await client.LoginAsync(""))["code"]!);
        Assert.Equal(0, (int)(await client.LoginAsync("device"))["code"]!);

        server.ForgetSessions();
        Assert.Equal(20001, (int)(await client.SendAsync("get_profile"))["code"]!);
    }

    /// <summary>
    /// The rows stand around the bet of 10,000 that other tests play: its negative, which would add
    /// coins if it were simply subtracted, nothing, one coin more, a multiple that is not offered,
    /// and a number at the edge of overflow.
    /// </summary>
    [Theory]
    [InlineData(-10_000)]
    [InlineData(0)]
    [InlineData(10_001)]
    [InlineData(30_000)]
    [InlineData(long.MaxValue)]
    public async Task A_bet_that_is_not_on_offer_is_refused(long bet)
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var before = server.GetCoins();

        Assert.NotEqual(0, (int)(await client.SendAsync("rovav_spin", TestServer.Spin(client, 0, bet)))["code"]!);
        Assert.Equal(before, server.GetCoins());
    }

    [Fact]
    public async Task Spins_bring_levels_and_their_rewards()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var profile = (await client.GetAsync("get_profile"))["personal_info"]!;
        Assert.Equal((1, 2000), ((int)profile["level"]!, (int)profile["next_level_up_exp"]!));

        var coins = server.GetCoins();
        for (var spins = 0; spins < 20; spins++)
        {
            // Without a win the balance can be foretold: 10,000 less for each spin, plus the
            // level's reward.
            server.SetNextOutcome("none");
            var reply = await client.GetAsync("rovav_spin", TestServer.Spin(client, spins));
            coins -= 10_000;
            if (reply["level_up_info"] is { } levelUp)
            {
                // Index 19 is the twentieth spin, so twenty bets bring the 2000 points and
                // nineteen fall short. The reward must be the one that the profile promised
                // beforehand, and it must already be part of this reply's balance.
                Assert.Equal((19, 2), (spins, (int)levelUp["level"]!));
                coins += (long)profile["next_level_up_coins"]!;
            }

            Assert.Equal(coins, (long)reply["backend_coins"]!);
        }

        // Also catches the case in which no spin reported a new level, since the check in the loop
        // would then be skipped.
        Assert.Equal(2, (int)(await client.GetAsync("get_profile"))["personal_info"]!["level"]!);
    }

    [Fact]
    public async Task A_level_brings_vip_points_and_opens_its_machine_which_then_stays_open()
    {
        const string machine = "ZarudArevov2";
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        // Enough for the loop below, which has no limit of its own and loses 100,000 with each
        // spin until the level comes.
        server.SetCoins(1_000_000_000);
        server.SetLevel(8);
        Assert.Equal(9, await LockOfAsync());

        JsonNode? levelUp = null;
        for (var spins = 0; levelUp is null; spins++)
        {
            server.SetNextOutcome("none");
            levelUp = (await client.GetAsync("rovav_spin", TestServer.Spin(client, spins, 100_000)))["level_up_info"];
        }

        Assert.Equal(
            (9, machine, 5),
            ((int)levelUp["level"]!, (string?)levelUp["unlock_theme"], (int)levelUp["vippoints"]!));
        Assert.Equal(5, (int)(await client.GetAsync("get_profile"))["personal_info"]!["vip_points"]!);

        var spin = TestServer.Spin(client, 100, 100_000);
        spin["theme_name"] = machine;
        await client.GetAsync("rovav_spin", spin);
        // At level 1 the machine would be locked by its level of 9 again. A lock of 0 shows that
        // having been opened and played counts for more.
        server.SetLevel(1);
        Assert.Equal(0, await LockOfAsync());

        // Single fails if the machine is missing from the list or stands in it twice.
        async Task<int> LockOfAsync() => (int)(await client.GetAsync("all_config"))["rovav_theme_list"]!
            ["normal_theme_list"]!.AsArray().Single(entry => (string?)entry!["theme_name"] == machine)!["unlock_level"]!;
    }

    [Fact]
    public async Task Check_in_pays_once_a_day_and_twice_on_the_tenth()
    {
        var now = new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);
        await using var server = await TestServer.StartAsync(options => options with { Clock = () => now });
        using var client = await TestClient.SignInAsync(server);
        var claims = new List<long>();
        for (var day = 1; day <= 10; day++, now = now.AddDays(1))
        {
            var before = server.GetCoins();
            // The client names an amount of its own, which must not count: the first claim has to
            // be worth a quarter of TestServer.Dollar.
            var claim = new JsonObject { ["coins"] = 999_999_999 };
            claims.Add((long)(await client.GetAsync("collect_checkin_bonus", claim))["coins"]!);
            if (day == 10)
            {
                claims.Add((long)(await client.GetAsync("collect_checkin_bonus", claim))["coins"]!);
            }

            Assert.NotEqual(0, (int)(await client.SendAsync("collect_checkin_bonus", claim))["code"]!);
            // On the tenth day two claims were paid, so the last two entries are added; on other
            // days only the last one.
            Assert.Equal(before + claims[^1] + (day == 10 ? claims[^2] : 0), server.GetCoins());
        }

        // After the seventh day the cycle starts again.
        Assert.Equal(claims[..3], claims[7..10]);
        Assert.Equal(TestServer.Dollar / 4, claims[0]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_clock_that_was_ahead_delays_no_gift_beyond_tomorrow(bool comesBack)
    {
        var today = new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);
        var now = today.AddYears(5);
        await using var server = await TestServer.StartAsync(
            options => options with { Clock = () => now, SideGames = SideGameSet.All });
        using var client = await TestClient.SignInAsync(server);
        server.SetLevel(50);
        (string Command, JsonObject Data)[] gifts =
        [
            ("collect_checkin_bonus", []),
            ("daily_wheel_spin", []),
            ("collect_shop_bonus", []),
            ("collect_fravo_bonus", new JsonObject { ["fravo_id"] = 1, ["fravo_name"] = "silver" }),
            ("collect_fravo_bonus", new JsonObject { ["fravo_id"] = 1, ["fravo_name"] = "gold" }),
        ];
        // The array is built once, before the loop changes the variable, so the first round is
        // five years ahead and the second is the day after today.
        foreach (var clock in (DateTimeOffset[])[now, today.AddDays(1)])
        {
            now = clock;
            foreach (var (command, data) in gifts)
            {
                // No assertion follows, so the test rests on GetAsync to fail when a gift is
                // refused, above all in the second round.
                await client.GetAsync(command, data);
            }

            // The clock is put right, and the player comes back or has never left.
            now = today;
            if (comesBack)
            {
                await client.LoginAsync("device-1");
            }
            else
            {
                // Any request will do here: the open session has to meet the clock that went back
                // without a new login.
                await client.GetAsync("get_profile");
            }
        }
    }

    [Fact]
    public async Task A_purchase_is_credited_once_and_only_at_the_servers_price()
    {
        await using var server = await TestServer.StartAsync();
        using var client = await TestClient.SignInAsync(server);
        // The sale parameters claim 5000 dollars, but the product id alone says 4.99, and the
        // credit must follow the product.
        var purchase = new JsonObject
        {
            ["sale_params"] = """{"dollar":5000}""",
            ["purchase_type"] = "shopping",
            ["productID"] = "coins_4.99",
            ["orderID"] = "order-1",
            ["purchaseToken"] = "token",
        };
        var before = server.GetCoins();
        await client.GetAsync("google_play_verify", purchase);
        // The same order reported twice must leave a single unconfirmed one.
        await client.GetAsync("google_play_verify", purchase);
        Assert.Single((await client.GetAsync("get_profile"))["personal_info"]!["unconfirmed_orders"]!.AsArray());

        var order = new JsonObject { ["orderid"] = "order-1" };
        Assert.Equal(26_400_000, (long)(await client.GetAsync("confirm_purchase", order))["coins"]!);
        Assert.NotEqual(0, (int)(await client.SendAsync("confirm_purchase", order))["code"]!);
        // One credit in all, although the order was reported twice and its confirmation was asked
        // for twice.
        Assert.Equal(before + 26_400_000, server.GetCoins());

        // A store that was cut off reports the order again: it has to hear that nothing is left to confirm.
        Assert.Null((await client.GetAsync("google_play_verify", purchase))["purchase_type"]);

        purchase["productID"] = "coins_0.01";
        // A product that is not sold is refused with an error, unlike the settled order above,
        // which gets a normal reply with nothing to confirm.
        Assert.NotEqual(0, (int)(await client.SendAsync("google_play_verify", purchase))["code"]!);
    }

    [Fact]
    public async Task Gifts_are_given_once()
    {
        var codes = new Dictionary<string, long> { ["SUMMER"] = 500 };
        await using var server = await TestServer.StartAsync(options => options with { RedeemCodes = codes });
        using var client = await TestClient.SignInAsync(server, "device");
        var guest = client.UserId;
        var before = server.GetCoins();

        // Connecting an account takes the guest's along and brings a gift.
        var login = new JsonObject { ["login_type"] = "FB", ["fb_id"] = "friend", ["guest_id"] = "device" };
        var gift = (await client.GetAsync("login", login))["fb_inbox"]!;
        // A second login before the gift is collected still leads to the guest's account.
        Assert.Equal(guest, (int)(await client.GetAsync("login", login))["user_id"]!);
        (string Command, JsonObject Data, long Coins)[] gifts =
        [
            ("collect_inbox_2021", new JsonObject { ["inbox_id"] = (int)gift["id"]! }, (long)gift["coins"]!),
            ("redeem_code", new JsonObject { ["code"] = "Summer" }, 500),
        ];
        foreach (var (command, data, coins) in gifts)
        {
            Assert.Equal(coins, (long)(await client.GetAsync(command, data))["coins"]!);
            // Each gift is asked for twice, and the second request has to be refused.
            Assert.NotEqual(0, (int)(await client.SendAsync(command, data))["code"]!);
        }
        // Codes are compared without regard to case: Summer has used up SUMMER, so this spelling
        // brings nothing more.
        Assert.NotEqual(0, (int)(await client.SendAsync("redeem_code", new JsonObject { ["code"] = "SUMMER" }))["code"]!);

        const string answer = "collect_questionnaire_bonus";
        var version = new JsonObject { ["version"] = "4.2" };
        var thanks = (long)(await client.GetAsync(answer, version))["rewards"]!;
        Assert.True(thanks > 0);
        Assert.NotEqual(0, (int)(await client.SendAsync(answer, version))["code"]!);

        // The sum proves that each gift was credited once, with exactly the coins that its reply
        // named.
        Assert.Equal(before + gifts.Sum(each => each.Coins) + thanks, server.GetCoins());
        Assert.Null((await client.GetAsync("login", login))["fb_inbox"]);

        // On another device the same id proves nothing.
        login["guest_id"] = "other device";
        Assert.NotEqual(guest, (int)(await client.GetAsync("login", login))["user_id"]!);
    }

    [Fact]
    public async Task A_gift_code_is_told_above_other_letters_once_a_week_until_it_is_used()
    {
        var now = new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);
        var codes = new Dictionary<string, long> { ["SUMMER"] = 500 };
        await using var server = await TestServer.StartAsync(
            options => options with { RedeemCodes = codes, Clock = () => now });
        using var client = await TestClient.SignInAsync(server, "device");
        // The letter is there from the start and still stands alone after a week unread. Collected
        // on day 7, it is absent on day 13 and back on day 14. Once the code is used, another week
        // brings none.
        await ComeBackAsync(0, [0]);
        await ComeBackAsync(7, [0]);
        await CollectFirstAsync();
        await ComeBackAsync(6, []);
        await ComeBackAsync(1, [0]);
        await CollectFirstAsync();
        await client.GetAsync("redeem_code", new JsonObject { ["code"] = "SUMMER" });
        await ComeBackAsync(7, []);

        // After some days, expects the letters that tell the code in these places.
        async Task ComeBackAsync(int days, int[] places)
        {
            await client.LiveThroughAsync(days, () => now = now.AddDays(1));
            await client.LoginAsync("device");
            Assert.Equal(places, (await LettersAsync()).Index()
                .Where(letter => ((string)letter.Item!["title"]!).EndsWith("SUMMER", StringComparison.Ordinal))
                .Select(letter => letter.Index));
        }

        // The first letter is the one with the code, as the check of places just before has shown.
        async Task CollectFirstAsync() => await client.GetAsync(
            "collect_inbox_2021", new JsonObject { ["inbox_id"] = (int)(await LettersAsync())[0]!["message_id"]! });

        async Task<JsonArray> LettersAsync() => (await client.GetAsync("inbox_list_2021"))["messages"]!.AsArray();
    }

    [Fact]
    public async Task Secrets_stay_out_of_the_log()
    {
        // A concurrent queue, as the server may write its log from other threads than the test's.
        var lines = new ConcurrentQueue<string>();
        await using var server = await TestServer.StartAsync(options => options with { Log = lines.Enqueue });
        using var client = await TestClient.SignInAsync(server);
        await client.GetAsync("email_bind", new JsonObject { ["email"] = "somebody@example.org" });
        await client.SendAsync("google_play_verify", new JsonObject { ["purchaseToken"] = "purchase-token" });
        await client.GetAsync("coins_error", new JsonObject { ["desc"] = "front_coins_error", ["user_coins"] = 5 });
        // Without its end the envelope cannot be read, which tests that the log does not repeat a
        // faulty request together with its session key.
        var cut = client.Envelope("get_profile", null, "cmd_1")[..^1];
        await client.Stream.WriteAsync(TestClient.Frame(cut));
        await client.SendAsync("echo");

        var log = string.Join("\n", lines);
        // Shows that the log did receive lines, without which the absences below would prove
        // nothing.
        Assert.Contains("user_coins 5", log);
        Assert.DoesNotContain(client.SessionKey!, log);
        Assert.DoesNotContain("somebody", log);
        Assert.DoesNotContain("purchase-token", log);
    }

    /// <summary>
    /// Asks through the client's own session, so the balance is that of its account, whoever else
    /// has signed in.
    /// </summary>
    private static async Task<long> CoinsAsync(TestClient client) =>
        (long)(await client.GetAsync("get_profile"))["personal_info"]!["coins"]!;
}
