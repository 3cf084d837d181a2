/*
 * Tests how tasks, stars, bonuses and gifts are earned, claimed, refused and carried over. Many
 * tests send commands to a test server whose clock reads _now, so they pass midnight or a season's
 * end by changing that field; others call DailyTaskCalendar.Renew and DailyTaskGame.Hear on a
 * Player of their own. Asking for mission_info also starts a new day's tasks, so the order of
 * clock change, question and claim matters. _season holds the season found at sign-in, and Ask and
 * Step put it into their claims.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.DailyTasks;

namespace Rovav.Server.Tests.SideGames;

/// <summary>The daily tasks, the season pass and the gifts for levels.</summary>
public sealed class DailyTaskTests : IAsyncLifetime
{
    private const string Normal = "mission_normal_task_finished";
    private const string Super = "mission_super_task_finished";
    private const string Bonus = "mission_collect_dash_bonus";
    private const string Reward = "mission_collect_rewards";
    private const string Gift = "collect_level_up_bombs";
    private const long Dollar = TestServer.Dollar;

    /// <summary>
    /// Eight in the morning in UTC, so adding 16 hours lands exactly on midnight, and whole days
    /// after that stay there.
    /// </summary>
    private DateTimeOffset _now = new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;
    private long _spins;
    private int _season;

    public async Task InitializeAsync()
    {
        _server = await TestServer.StartAsync(options => options with
        {
            SideGames = SideGameSet.Only("dailytasks", "levelupbombs", "collection"),
            Clock = () => _now,
        });
        _client = await TestClient.SignInAsync(_server);
        // Read once at the start. After the season has changed, claims built by Ask still name the
        // old one.
        _season = (int)(await InformAsync())["mission_id"]!;
    }

    public async Task DisposeAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public async Task The_chain_pays_each_task_once_in_its_turn_and_only_after_its_spins()
    {
        // The setting lists the chain in order, each task as a kind and a target. A plain spin
        // bets 10,000 coins, so the 20,000 of the third task take two spins, as the last 2 in the
        // list below says.
        _server.SetSideGame("task", "spin_min_count 2, spin_min_count 1, bet_min_coins 20000");
        var tasks = (await InformAsync())["spin_dash"]!["normal_missions"]!.AsArray();
        var stars = 0;
        foreach (var (task, needed) in tasks.Zip([2, 1, 2]))
        {
            var id = (int)task!["id"]!;
            // Before each spin a claim comes too early, and its refusal tells the progress: for
            // the third task 0 and then 20,000 * 1 / 2 = 10,000.
            for (var spin = 0; spin < needed; spin++)
            {
                var refusal = await AssertRefusedAsync(Normal, Ask("normal_task_id", id));
                Assert.Equal((101, stars, id), Standing(refusal));
                Assert.Equal((long)task["value"]! * spin / needed, (long)refusal["data"]!["progress"]!);
                await SpinAsync();
            }

            // The task is finished by now, so these claims fail only for the wrong id or the wrong
            // season. They get no progress back.
            foreach (var (season, other) in ((int, int)[])[(_season, id + 1), (_season + 1, id)])
            {
                var claim = new JsonObject { ["mission_id"] = season, ["normal_task_id"] = other };
                Assert.Null((await AssertRefusedAsync(Normal, claim))["data"]!["progress"]);
            }

            var coins = _server.GetCoins();
            var paid = await _client.GetAsync(Normal, Ask("normal_task_id", id));
            stars += (int)task["stars"]!;
            Assert.Equal((long)Math.Round((double)task["dollars"]! * Dollar), (long)paid["coins"]!);
            Assert.Equal(coins + (long)paid["coins"]!, _server.GetCoins());
            // The same claim again finds the chain already at the next id, also after the third
            // and last task.
            Assert.Equal((101, stars, id + 1), Standing(await AssertRefusedAsync(Normal, Ask("normal_task_id", id))));
        }
    }

    /// <summary>The series of one spin may count towards both, but its small win is no big one for the second.</summary>
    [Theory]
    [InlineData("win", false)]
    [InlineData("bigwin", true)]
    public async Task A_spin_that_finishes_a_task_counts_towards_the_next_what_it_has_won(string outcome, bool isDue)
    {
        _server.SetSideGame("task", "win_total_times 1, get_min_big_wins 1");
        var id = (int)(await InformAsync())["spin_dash"]!["current_normal_id"]!;
        await SpinAsync(outcome);
        // No spin comes between the two claims, so the second task can only be due through the
        // spin that finished the first.
        await _client.GetAsync(Normal, Ask("normal_task_id", id));
        if (isDue)
        {
            await _client.GetAsync(Normal, Ask("normal_task_id", id + 1));
        }
        else
        {
            await AssertRefusedAsync(Normal, Ask("normal_task_id", id + 1));
        }
    }

    [Theory]
    [InlineData("win_total_times", "bigwin")]
    [InlineData("win_total_coins", "bigwin")]
    [InlineData("get_min_big_wins", "bigwin")]
    [InlineData("trigger_frees", "freespin")]
    [InlineData("level_up", "level")]
    public async Task A_super_task_needs_its_own_kind_of_spin_and_so_does_the_next(string kind, string outcome)
    {
        _server.SetSideGame("supertask", kind + " 1");
        var claim = Ask("super_task_id", (int)(await InformAsync())["spin_dash"]!["current_super_id"]!);
        await SpinAsync();
        Assert.Equal(100, Standing(await AssertRefusedAsync(Super, claim)).Code);

        if (outcome == "level")
        {
            _server.SetSideGame("levelup", "1");
        }

        await SpinAsync(outcome == "level" ? "none" : outcome);
        var paid = await _client.GetAsync(Super, claim);
        await AssertRefusedAsync(Super, claim);
        // The next super task must not be due yet, so the spin that finished the first one hasn't
        // completed it as well.
        await AssertRefusedAsync(Super, Ask("super_task_id", (int)paid["next_mission"]!["id"]!));
    }

    /// <summary>He bets a share of the highest bet that his level allows, and wins every third spin.</summary>
    [Theory]
    [InlineData(1, .5, 20)]
    [InlineData(8, .05, 100)]
    [InlineData(150, 1, 300)]
    [InlineData(1400, 1, 1000)]
    public void Tasks_fit_who_plays_them(int level, double shareOfHighestBet, int spinsADay)
    {
        const int days = 6;
        var bet = (long)(shareOfHighestBet * Economy.BetTables.Highest(level));
        var player = new Player { Level = level, Coins = 100 * bet };
        var options = new ServerOptions { CipherKey = "", SideGames = SideGameSet.Only("dailytasks") };
        // The game is called directly here, without a server, so the test itself does what
        // surrounds a spin: it counts it, notes the bet and marks finished tasks as claimed. The
        // fixed seed makes the dealt tasks the same in each run.
        var calls = new TestCall(player, options, new Random(1), null!);
        var game = options.SideGames.Games.OfType<DailyTaskGame>().Single();
        for (var (day, number) = (0, 0); day < days; day++)
        {
            var call = calls.Of("rovav_spin", []);
            player.Time = new() { Now = call.Now.AddDays(day) };
            var state = DailyTaskCalendar.Renew(call);
            var dollar = Economy.Levels.OneDollar(player);
            // Only the lower bound matters: the cheapest task of the chain has to pay at least 0.7
            // of a bet.
            Assert.InRange(state.Chain.Min(task => task.Dollars) * dollar, .7 * bet, double.MaxValue);
            Assert.True(day > 0 || state.Super!.Dollars > state.Chain.Max(task => task.Dollars));
            for (var spin = 0; spin < spinsADay; spin++)
            {
                player.Spins++;
                Economy.BetTables.Note(player, bet);
                // The count goes on across days, and a win of three bets on every third spin gives
                // back on average what was bet.
                var reply = new JsonObject { ["total_wins"] = number++ % 3 == 0 ? 3 * bet : 0 };
                game.Hear(call, new HeardSpin("VederErud", bet, level, reply));
                // Adding to Done does the work of a claim. Current then moves on to the next task,
                // and a null from it skips this step.
                if (state.Current() is { } task && task.Seen >= task.Target)
                {
                    (state.Done, state.Stars) = (state.Done + 1, state.Stars + task.Stars);
                }

                if (state.Super is { } super && super.Seen >= super.Target)
                {
                    // After two there may be any number of them, so their pay is measured by the bets alone.
                    Assert.InRange(super.Dollars * dollar / super.Target, .004, state.SupersDone > 1 ? .04 : 8);
                    (state.SupersDone, state.Stars) = (state.SupersDone + 1, state.Stars + super.Stars);
                    // A new super task is dealt at once, so several can be finished with the same
                    // day's spins, unlike the chain with its fixed length.
                    DailyTaskCalendar.DealSuper(call, state);
                }
            }

            // Checked once a day, because Renew starts a new chain: a day's spins have to finish
            // at least one task, and all three at the most.
            Assert.InRange(state.Done, 1, 3);
        }

        // A season takes ten days or more, and the half of it no longer than the season.
        Assert.InRange(player.StateOf<DailyTaskState>().Stars, days * SeasonPass.AllStars / 56, days * SeasonPass.AllStars / 10);
    }

    /// <summary>At level 150 the highest bet is 60M. Many tiny bets earn no more than a few.</summary>
    [Theory]
    [InlineData(50, 60_000_000, 1)]
    [InlineData(400, 60_000_000, 2)]
    [InlineData(50, 10_000, 1)]
    [InlineData(400, 10_000, 1)]
    public void A_days_tasks_pay_bets_that_are_felt(int spinsADay, long usualBet, int factor)
    {
        var player = new Player { Level = 150, UsualBet = usualBet };
        player.StateOf<DailyTaskState>().UsualSpins = spinsADay;
        var options = new ServerOptions { CipherKey = "", SideGames = SideGameSet.Only("dailytasks") };
        var state = DailyTaskCalendar.Renew(new TestCall(player, options, new Random(1), null!).Of("mission_info", []));
        // Three chain tasks and the super task give the four sums. At 400 spins of 60M all of them
        // double, so the first is 96M and dividing by the factor gives 48M again; 400 spins of
        // 10,000 stay at the sums for 50.
        var coins = state.Chain.Append(state.Super!).Select(task => Economy.Levels.Pay(player, task.Dollars) / factor);
        Assert.Equal([48_000_000, 60_000_000, 120_000_000, 300_000_000], coins);
    }

    /// <summary>Who has to save coins after a bold evening can still finish it.</summary>
    [Theory]
    [InlineData(2_000_000, false)]
    [InlineData(30_000, true)]
    public void The_next_day_a_super_task_fits_who_bets_less(long newBet, bool isNew)
    {
        const long oldBet = 3_000_000;
        var player = new Player { Level = 30, UsualBet = oldBet };
        var options = new ServerOptions { CipherKey = "", SideGames = SideGameSet.Only("dailytasks") };
        var call = new TestCall(player, options, new Random(1), null!).Of("mission_info", []);
        var first = DailyTaskCalendar.Renew(call).Super!;

        player.UsualBet = newBet;
        Assert.Equal(first, DailyTaskCalendar.Renew(call).Super);
        player.Time = new() { Now = call.Now.AddDays(1) };
        var second = DailyTaskCalendar.Renew(call).Super!;
        // From 3,000,000 to 30,000 the target shrinks to a hundredth. A bet of 2,000,000 is near
        // enough to the old one for the target to stay.
        Assert.Equal(isNew ? first.Target * newBet / oldBet : first.Target, second.Target);
    }

    /// <summary>The client counts its wins when it shows it, which may be on a later day.</summary>
    [Theory]
    [InlineData("win", false)]
    [InlineData("respin", true)]
    public async Task A_series_that_was_left_counts_towards_the_next_days_first_task(string outcome, bool isDue)
    {
        JsonNode dash;
        // Days go by until the first task happens to be "Win a spin". Each round plays one spin
        // before the clock moves and asks for the tasks after it, so the last series belongs to
        // the day before that task.
        do
        {
            await SpinAsync(outcome);
            _now = _now.AddDays(1);
            dash = (await InformAsync())["spin_dash"]!;
        }
        while ((string?)dash["normal_missions"]![0]!["text"] != "Win a spin");

        // No spin has been played on the new day, so a paid claim can only come from the series of
        // the day before.
        var reply = await _client.SendAsync(Normal, Ask("normal_task_id", (int)dash["current_normal_id"]!));
        Assert.Equal(isDue ? 0 : 101, (int)reply["code"]!);
    }

    /// <summary>The client asks for the new day's tasks at midnight, while it may still be showing the last spin.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_task_that_midnight_leaves_unclaimed_is_paid_once(bool hasAsked)
    {
        _server.SetSideGame("task", "spin_min_count 1");
        var task = (await InformAsync())["spin_dash"]!["normal_missions"]![0]!;
        await SpinAsync();
        _now = _now.AddHours(16);
        // This question renews the day. After it the old task can't be claimed any more and its
        // coins come by letter; without it the late claim itself is still paid.
        if (hasAsked)
        {
            await InformAsync();
        }

        // Sent directly, because AssertRefusedAsync would ask for mission_info first and so renew
        // the day in both cases.
        var reply = await _client.SendAsync(Normal, Ask("normal_task_id", (int)task["id"]!));
        Assert.Equal(hasAsked ? 101 : 0, (int)reply["code"]!);
        Assert.Equal((int)task["stars"]!, (int)(await InformAsync())["spin_stars"]!);
        var letters = (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
            .Where(message => (string?)message!["title"] == "A FINISHED STAR ERRAND")
            .Select(message => (long)message!["collected_coins"]!);
        Assert.Equal(hasAsked ? [(long)Math.Round((double)task["dollars"]! * Dollar)] : [], letters);
    }

    /// <summary>The client doesn't count towards it what the last of these spins has won, so he has seen it unfinished.</summary>
    [Theory]
    [InlineData("win_total_times 1, win_total_times 2", 10_000, 10_000)]
    [InlineData("spin_min_count 1, win_total_times 1", 10_000, 0)]
    [InlineData("spin_min_count 1, win_total_coins 20000", 10_000, 0)]
    [InlineData("spin_min_count 1, get_min_big_wins 1", 10_000, 0)]
    [InlineData("spin_min_count 1, get_min_big_wins 1", 10_000, 10_000)]
    [InlineData("spin_min_count 1, trigger_frees 1", 10_000, 0)]
    public void A_task_that_the_player_has_seen_unfinished_is_not_paid_at_midnight(string tasks, params int[] charges)
    {
        var player = new Player { Level = 30, Coins = 1_000_000 };
        var options = new ServerOptions { CipherKey = "", SideGames = SideGameSet.Only("dailytasks") };
        var calls = new TestCall(player, options, new Random(1), null!);
        var game = options.SideGames.Games.OfType<DailyTaskGame>().Single();
        var call = calls.Of("rovav_spin", []);
        game.Settings.Single(setting => setting.Name == "task").Set(call, tasks);
        var state = DailyTaskCalendar.Renew(call);
        foreach (var charge in charges)
        {
            // Lines and a respin win it together, each of them less than ten bets.
            var reply = new JsonObject
            {
                ["total_wins"] = 100_000,
                ["respin_result"] = new JsonObject { ["total_wins"] = 60_000 },
            };
            // Of the 100,000 coins the lines win 40,000 and the respin 60,000. These are four and
            // six bets of 10,000, which only together reach ten.
            game.Hear(call, new HeardSpin("RudedazOvezovure", charge, player.Level, reply));
            // The first task is claimed right after the first spin, so that the later spins meet
            // the second one as the current task.
            if (state.Done == 0)
            {
                var claim = new JsonObject { ["mission_id"] = state.SeasonId, ["normal_task_id"] = state.CurrentId() };
                game.Commands.Single(command => command.Name == Normal).Command.Answer(calls.Of(Normal, claim));
            }
        }

        // The second task is finished but unclaimed, so the empty inbox below can't be explained
        // by an unfinished task.
        Assert.Equal((1, true), (state.Done, state.Current()!.IsDone));
        player.Time = new() { Now = call.Now.AddDays(1) };
        DailyTaskCalendar.Renew(call);
        Assert.Empty(player.Inbox);
    }

    [Fact]
    public async Task A_day_ends_its_tasks_and_a_season_its_stars()
    {
        _server.SetSideGame("stars", "2000");
        _server.SetSideGame("pass", "1");
        var first = (int)(await InformAsync())["spin_dash"]!["current_normal_id"]!;
        _now = _now.AddHours(16);
        // The loop starts on the test's second day, and its last increment leaves the clock on the
        // 29th, where the next season has begun.
        for (var day = 1; day < 28; day++, _now = _now.AddDays(1))
        {
            var info = await InformAsync();
            var dash = info["spin_dash"]!;
            Assert.Equal((_season, 2000), ((int)info["mission_id"]!, (int)info["spin_stars"]!));
            // The three tasks of the day before had the ids first to first + 2, so a late claim
            // can't hit a task of the new day.
            Assert.True((int)dash["current_normal_id"]! > first + 2);
            Assert.InRange((long)dash["super_mission_left_seconds"]!, 1, (long)dash["season_left_seconds"]!);
            first = (int)dash["current_normal_id"]!;
        }

        // Sent directly, so that this claim and not mission_info is the first request of the new
        // season. It must not get at the old season's 2000 stars.
        Assert.NotEqual(0, (int)(await _client.SendAsync(Bonus, Ask("bonus_type", "half")))["code"]!);
        var next = await InformAsync();
        var news = _client.News!;
        Assert.NotEqual(_season, (int)next["mission_id"]!);
        Assert.Equal((0, 0), ((int)next["spin_stars"]!, (int)next["spin_pass"]!["is_paid"]!));

        // He had collected nothing, so coins for both tracks and both bonuses wait for him, and the reply has told of them.
        var profile = (await _client.GetAsync("get_profile"))["personal_info"]!;
        var dollar = (long)profile["inflation_info"]!["shop_one_dollar_coins"]!;
        var letter = Assert.Single((await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray(),
            message => (string?)message!["title"] == "26 REWARDS OF YOUR STAR SEASON")!;
        // A decimal factor keeps the product exact before the cut to whole coins, which 86.1 as a
        // double would not.
        Assert.Equal((long)(86.1m * dollar), (long)letter["collected_coins"]!);
        var told = Assert.Single(news["entries"]!.AsArray())!;
        Assert.Equal(("THE STAR SEASON IS OVER", (long)letter["collected_coins"]!, (int)profile["inboxcount"]!),
            ((string?)told["title"], (long)told["coins"]!, (int)news["inboxcount"]!));
    }

    [Theory]
    [InlineData("half", 1001, 4 * Dollar)]
    [InlineData("full", 2000, 0)]
    public async Task A_bonus_is_given_once_from_its_stars_on(string type, int stars, long coins)
    {
        _server.SetSideGame("stars", $"{stars - 1}");
        await AssertRefusedAsync(Bonus, Ask("bonus_type", type));
        _server.SetSideGame("stars", $"{stars}");
        await AssertRefusedAsync(Bonus, Ask("bonus_type", "double"));

        var before = _server.GetCoins();
        var bonus = await _client.GetAsync(Bonus, Ask("bonus_type", type));
        // The half bonus pays four dollars at once, while the full one brings a wheel and moves no
        // coins with this claim.
        Assert.Equal((before + coins, type == "full"), (_server.GetCoins(), bonus.ContainsKey("wheel_info")));
        await AssertRefusedAsync(Bonus, Ask("bonus_type", type));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(12, 6)]
    public async Task The_pass_gives_what_it_lists_once_and_its_paid_track_only_when_bought(int level, int kinds)
    {
        _server.SetLevel(level);
        _server.SetSideGame("stars", "149");
        // With 149 stars and no pass bought, step 150 is one star short and step 50 is closed on
        // the paid side, 0. There is no step 51 or -50, and no side 2.
        foreach (var (stars, side) in ((int, int)[])[(150, 1), (50, 0), (51, 1), (50, 2), (-50, 1)])
        {
            await AssertRefusedAsync(Reward, Step(stars, side));
        }

        await BuyPassAsync();
        _server.SetSideGame("stars", "2000");
        var pass = (await InformAsync())["spin_pass"]!;
        var given = new HashSet<string>();
        foreach (var (track, side) in ((string, int)[])[("free_rewards", 1), ("paid_rewards", 0)])
        {
            foreach (var listed in pass[track]!.AsArray())
            {
                var coins = _server.GetCoins();
                var reward = await _client.GetAsync(Reward, Step((int)listed![0]!, side));
                Assert.Equal((string?)listed[1], (string?)reward["reward_type"]);
                Assert.Equal(coins + ((long?)reward["coins"] ?? 0), _server.GetCoins());
                given.Add((string)listed[1]!);
                await AssertRefusedAsync(Reward, Step((int)listed[0]!, side));
            }
        }

        // Kinds of reward are counted over both tracks: four at level 1 and six at level 12, so
        // the level decides what the tracks offer.
        Assert.Equal(kinds, given.Count);
    }

    [Fact]
    public async Task A_gift_needs_its_level_and_its_time_and_levels_pay_double_meanwhile()
    {
        _server.SetLevel(10);
        await _client.GetAsync("rovav_enter_theme", new() { ["theme_name"] = "vedererud" });
        var id = (long)(await ProfileAsync())["level_up_bombs"]!["bombs_id"]!;
        // No level has been gained since the offer began, so even the first gift is refused.
        await AssertRefusedAsync(Gift, Claim(id, 0));

        _server.SetSideGame("levelup", "1");
        var coins = _server.GetCoins();
        var levelUp = (await SpinAsync())["level_up_info"]!;
        Assert.Equal((200_000, 1),
            ((long)levelUp["rewards"]!, (int)levelUp["is_level_bombs"]!));
        // A "none" spin wins nothing and costs 10,000, so the rest of the change is the level's
        // reward.
        Assert.Equal(coins - 10_000 + (long)levelUp["rewards"]!, _server.GetCoins());

        _server.SetLevel(14);
        _server.SetSideGame("vippoints", "90");
        // At level 14 the second gift is due but the third isn't. The others name a place outside
        // the list, another offer's id or no place at all.
        foreach (var forged in (JsonObject[])[Claim(id, 2), Claim(id, 3), Claim(id, -1), Claim(id + 1, 1),
            new() { ["bombs_id"] = id }])
        {
            await AssertRefusedAsync(Gift, forged);
        }

        var before = await ProfileAsync();
        Assert.Equal(1, (int)(await _client.GetAsync(Gift, Claim(id, 1)))["vip_level"]!);
        Assert.Equal((long)before["coins"]! + (long)before["inflation_info"]!["shop_one_dollar_coins"]! * 3 / 2,
            _server.GetCoins());
        await AssertRefusedAsync(Gift, Claim(id, 1));

        _now = _now.AddDays(1);
        await _client.GetAsync("rovav_enter_theme", new() { ["theme_name"] = "vedererud" });
        Assert.Empty((await ProfileAsync())["level_up_bombs"]!.AsObject());
        await AssertRefusedAsync(Gift, Claim(id, 0));

        // He had earned it, so it waits in the inbox; the last one he hadn't.
        Assert.Equal(["GIFT FOR 2 LEVELS"], (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
            .Select(message => (string)message!["title"]!).Where(title => title.EndsWith("LEVELS", StringComparison.Ordinal)));

        static JsonObject Claim(long id, int place) => new() { ["bombs_id"] = id, ["task_no"] = place };
    }

    private static (int Code, int Stars, int Current) Standing(JsonObject reply) =>
        ((int)reply["code"]!, (int)reply["data"]!["spin_stars"]!, (int)reply["data"]!["current_normal_id"]!);

    private JsonObject Ask(string member, JsonNode value) => new() { ["mission_id"] = _season, [member] = value };

    /// <summary>
    /// For side, 1 is the free track and 0 the paid one.
    /// </summary>
    private JsonObject Step(int stars, int side) =>
        new() { ["mission_id"] = _season, ["stars"] = stars, ["is_free"] = side };

    /// <summary>
    /// Confirming before the receipt is verified is refused, and so is confirming twice. The
    /// purchase itself adds no coins; it opens the paid track.
    /// </summary>
    private async Task BuyPassAsync()
    {
        var (offer, order) = ((await InformAsync())["spin_pass"]!["sale_item"]!,
            new JsonObject { ["orderid"] = "pass" });
        await AssertRefusedAsync("mission_confirm_purchase", order);
        await _client.GetAsync("google_play_verify", new JsonObject
        {
            ["orderID"] = "pass",
            ["productID"] = (string?)offer["sku_id"],
            ["purchase_type"] = (string?)offer["sale_type"],
            ["purchaseToken"] = "token",
        });
        var coins = _server.GetCoins();
        await _client.GetAsync("mission_confirm_purchase", order);
        Assert.Equal(coins, _server.GetCoins());
        await AssertRefusedAsync("mission_confirm_purchase", order);
    }

    /// <summary>
    /// The spin's own identifier also goes along as the request's, and the counter gives each spin
    /// a new number.
    /// </summary>
    private Task<JsonObject> SpinAsync(string outcome = "none")
    {
        _server.SetNextOutcome(outcome);
        var spin = TestServer.Spin(_client, _spins++);
        return _client.GetAsync("rovav_spin", spin, (string?)spin["Identifier"]);
    }

    /// <summary>
    /// Reads tasks and profile before and after and wants them equal, so a refusal mustn't move
    /// progress, stars or coins. The first mission_info may renew the day before the command
    /// arrives, and the seconds left in it only stay equal because the test's clock stands still.
    /// </summary>
    private async Task<JsonObject> AssertRefusedAsync(string command, JsonObject data)
    {
        var (info, profile) = (await InformAsync(), await ProfileAsync());
        var reply = await _client.SendAsync(command, data);
        Assert.NotEqual(0, (int)reply["code"]!);
        Assert.True(JsonNode.DeepEquals(info, await InformAsync()));
        Assert.True(JsonNode.DeepEquals(profile, await ProfileAsync()));
        return reply;
    }

    private Task<JsonObject> InformAsync() => _client.GetAsync("mission_info");

    private async Task<JsonNode> ProfileAsync() => (await _client.GetAsync("get_profile"))["personal_info"]!;
}
