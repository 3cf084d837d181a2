/*
 * Checks the quest in which a player finishes a map of machines by doing tasks with spins, and is
 * paid for machines and for boxes. InitializeAsync gives a test its own server and signed-in
 * client. The tests put the quest into a wanted state with SetSideGame, send commands through
 * helpers such as SpinAsync, EnterAsync and BuyAsync, and compare the replies with the quest
 * information and the balance. The server takes its time from _now, so days pass when a test moves
 * that field. Some tests leave the server aside and use the task rules, the machines or a Voyager
 * directly.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Quest;
using Rovav.Server.Tests.Machines;

namespace Rovav.Server.Tests.SideGames;

public sealed class QuestTests : IAsyncLifetime
{
    private const string Select = "select_quest_difficulty";
    private const string Collect = "collect_fronts_bonus";
    private const string Machine = "VederErud";
    private const long Bet = 100_000;

    public static TheoryData<string> Machines => [.. TestMachines.Names];

    private DateTimeOffset _now = new(2026, 3, 1, 8, 0, 0, TimeSpan.Zero);
    private GameServer _server = null!;
    private TestClient _client = null!;
    /// <summary>
    /// Number of the next spin. SpinAsync raises it after use, and a test lowers it by one to send
    /// the same request again.
    /// </summary>
    private long _spins;

    /// <summary>
    /// Built anew at each read, because a JsonNode can have only one parent. The huge coins figure
    /// must have no effect: the claim has to pay the box's own amount.
    /// </summary>
    private static JsonObject BoxClaim => new() { ["action"] = "COLLECT_QUEST_BONUS", ["coins"] = 999_999_999_999 };

    public async Task InitializeAsync()
    {
        // Both delegates read _now when they are called, not when they are made, so one change to
        // the field moves the clock and the uptime together.
        _server = await TestServer.StartAsync(options => options with
        {
            SideGames = SideGameSet.Only("quest"),
            Clock = () => _now,
            Uptime = () => _now - DateTimeOffset.UnixEpoch,
        });
        _client = await TestClient.SignInAsync(_server);
        // Level 40 has a running quest, while at level 7 the quest id is 0.
        _server.SetLevel(40);
        // The longest test on this account makes 72 spins at 100,000, or 7.2 million, so the
        // balance cannot run out.
        _server.SetCoins(9_000_000_000);
    }

    public async Task DisposeAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public async Task The_whole_map_pays_what_was_shown_and_begins_again()
    {
        await InformAsync();
        await _client.GetAsync(Select, Choice(1, 3));
        var first = await InformAsync();
        long paid = 0;
        // The map has six phases of six machines. The list is read by position within the phase,
        // so position 13 is index 1, the second machine of the third phase.
        for (var position = 0; position < 36; position++)
        {
            var quest = await InformAsync();
            _server.SetSideGame("questmachine", Machine);
            // One counted spin is now enough to finish the machine.
            _server.SetSideGame("questtasks", "1");
            // No box is due before the sixth machine of a phase. At positions 6, 12 and so on this
            // also shows that the box just collected cannot be collected again.
            await AssertRefusedAsync(Collect, BoxClaim);

            var coins = _server.GetCoins();
            var progress = (await SpinAsync(1))["quest"]!;
            // Index 2 belongs to difficulty 3, chosen above. The amount comes from the information
            // fetched before the spin, so the payment is held against what the player had been
            // shown.
            var reward = Coins(quest, quest["theme_list"]![position % 6]!["rewards"]![2]![0]);
            Assert.Equal((1, position + 1), ((int)progress["is_finished"]!, (int)progress["finished_theme_count"]!));
            Assert.Equal((reward, coins - Bet + reward), ((long)progress["reward_coins"]!, _server.GetCoins()));
            // The finished machine earns nothing more, but this spin still costs its bet, which is
            // why the box check below subtracts two bets.
            Assert.Null((await SpinAsync(1))["quest"]);
            paid += reward;
            if (position % 6 == 5)
            {
                var box = Coins(quest, quest["phase_rewards"]!["dollars"]);
                // The box stays on show at the same amount until it is claimed, even though its
                // phase is finished.
                Assert.Equal(box, Coins(await InformAsync(), (await InformAsync())["phase_rewards"]!["dollars"]));
                await AssertRefusedAsync(Collect, new() { ["action"] = "ANOTHER_BONUS" });
                Assert.Equal(box, (long)(await _client.GetAsync(Collect, BoxClaim))["coins"]!);
                Assert.Equal(coins - 2 * Bet + reward + box, _server.GetCoins());
                paid += box;
            }
        }

        var last = await InformAsync();
        // All 36 rewards and six boxes must add up to the total shown at the start. Coins cuts off
        // fractions in each of these amounts, so the test compares a ratio with 1 to five decimals
        // and not the exact sums.
        Assert.Equal(1, (double)paid / Coins(first, first["difficulty_config"]!["hard_dollars"]), precision: 5);
        Assert.Equal((int)first["difficulty_config"]!["hard_stars"]!, (int)last["quest_stars"]!);

        // A round that can be repeated without end pays little for its bets.
        var rewards = last["theme_list"]![0]!["rewards"]!.AsArray().Select(reward => (float)reward![0]!);
        Assert.Equal([.02f, .06f, .16f], rewards);
        Assert.Equal(31.8f, (float)last["difficulty_config"]!["hard_dollars"]!, tolerance: .01f);
    }

    [Fact]
    public async Task A_difficulty_is_chosen_once_and_only_for_the_running_quest()
    {
        var quest = await InformAsync();
        await AssertRefusedAsync(Select, Choice(2, 1));
        await AssertRefusedAsync(Select, Choice(1, 0));
        await AssertRefusedAsync(Select, Choice(1, 4));
        // Without a chosen difficulty even the first machine of the map hands out no tasks.
        Assert.Empty(await EnterAsync((string)quest["theme_list"]![0]!["name"]!, 1));

        Assert.Equal(2, (int)(await _client.GetAsync(Select, Choice(1, 2)))["difficulty"]!);
        // A second choice is answered, not refused, but the answer still carries the first one:
        // asking for 3 returns 2.
        Assert.Equal(2, (int)(await _client.GetAsync(Select, Choice(1, 3)))["difficulty"]!);

        // The quest vanishes when the level falls too low, and its former id can then no longer be
        // used for a choice.
        _server.SetLevel(7);
        Assert.Equal(0, (int)(await InformAsync())["quest_id"]!);
        await AssertRefusedAsync(Select, Choice(1, 1));
    }

    [Fact]
    public async Task Only_spins_for_the_running_quest_in_its_present_machine_count()
    {
        Prepare(done: 0, spinsLeft: 10);
        // These tasks are kept as text, to show further down that none of the foreign spins has
        // moved them.
        var tasks = (await EnterAsync(Machine, 1)).ToJsonString();
        Assert.Empty(await EnterAsync(Machine, 0));
        Assert.Empty(await EnterAsync("ZozaviDeva", 1));
        Assert.Null((await SpinAsync(0))["quest"]);
        Assert.Null((await SpinAsync(2))["quest"]);
        Assert.Null((await SpinAsync(1, "ZozaviDeva"))["quest"]);
        Assert.Equal(tasks, (await EnterAsync(Machine, 1)).ToJsonString());

        // A request that is sent again counts once.
        Assert.Equal(9, SpinsLeft(await SpinAsync(1)));
        // The next call reuses the number of the spin just made. If the server counted the repeat,
        // 8 would be left instead of 9.
        _spins--;
        Assert.Equal(9, SpinsLeft(await SpinAsync(1)));

        // Fourteen days end the quest. A spin that names the old id then counts for nothing, and
        // quest 2 starts without a difficulty or finished machines.
        await _client.LiveThroughAsync(14, () => _now = _now.AddDays(1));
        Assert.Null((await SpinAsync(1))["quest"]);
        var next = await InformAsync();
        Assert.Equal((2, 0, 0), ((int)next["quest_id"]!, (int)next["difficulty"]!, (int)next["finished_theme_count"]!));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    public async Task An_unclaimed_box_goes_to_the_inbox_once(int daysAway)
    {
        // With five machines done and one spin left, a single spin finishes the phase and makes
        // its box due.
        Prepare(done: 5, spinsLeft: 1);
        var (quest, before) = (await InformAsync(), await InboxAsync());
        await SpinAsync(1);
        // Zero days keeps the quest running, and fifteen days outlasts its fourteen. The box must
        // reach the inbox in both cases.
        _now += TimeSpan.FromDays(daysAway);
        // The second sign-in must leave the sum as it was after the first, and a box that has gone
        // to the inbox can no longer be claimed by command.
        for (var signIn = 0; signIn < 2; signIn++)
        {
            _client.Dispose();
            _client = await TestClient.SignInAsync(_server);
            Assert.Equal(before + Coins(quest, quest["phase_rewards"]!["dollars"]), await InboxAsync());
            await AssertRefusedAsync(Collect, BoxClaim);
        }
    }

    [Fact]
    public async Task The_booster_doubles_for_its_time_and_the_pass_finishes_one_machine()
    {
        Prepare(done: 0, spinsLeft: 10);
        Assert.Equal(1200, (int)(await BuyAsync("quest_boosts", "quest_pass"))["quest_boosts_left_seconds"]!);
        // The spin counts twice while the booster runs, so 10 becomes 8. After exactly 1200
        // seconds it is over, and the next spin takes 8 to 7.
        Assert.Equal(8, SpinsLeft(await SpinAsync(1)));
        _now += TimeSpan.FromMinutes(20);
        Assert.Equal(7, SpinsLeft(await SpinAsync(1)));

        // Seven spins are still left here, so it is the pass that finishes the machine.
        var progress = (await BuyAsync("quest_pass", "quest_boosts"))["quest_pass"]!;
        Assert.Equal((1, 1), ((int)progress["is_finished"]!, (int)(await InformAsync())["finished_theme_count"]!));
    }

    /// <summary>
    /// The expected text has one number per TaskType, in the order of the enum. In the first two
    /// rows a win ratio of 9.99 leaves the fifth number at 0 and a ratio of 10 makes it 1. In the
    /// third row the wins of the spin list are added, so 1000 and 50 give 1050 as the fourth
    /// number. A new or moved enum value changes all rows.
    /// </summary>
    [Theory]
    [InlineData("""{"total_wins": 900, "win_ratio": 9.99}""", 100, "1 1 100 900 0 0 0 0 0 0")]
    [InlineData("""{"total_wins": 1000, "win_ratio": 10}""", 0, "0 1 0 1000 1 0 1 0 1000 1000")]
    [InlineData("""{"respin_count": 4, "total_wins": 1000, "spin_list": [{"total_wins": 50}]}""", 100,
        "1 1 100 1050 1 4 0 1000 0 1000")]
    [InlineData("""{"respin_count": 6, "spin_list": [{"total_wins": 50}]}""", 100, "1 1 100 50 0 0 0 0 0 0")]
    [InlineData("""{"total_wins": 1200, "win_ratio": 2, "bonus_results": [], "bonus_wins": 1000}""", 100,
        "1 1 100 1200 1 0 0 0 0 0")]
    [InlineData("""{"total_wins": 1200, "win_ratio": 6, "respin_result": {"total_wins": 600}}""", 100,
        "1 1 100 1200 0 0 0 0 0 0")]
    [InlineData("{}", 100, "1 0 100 0 0 0 0 0 0 0")]
    public void Each_kind_of_task_counts_its_share_of_a_spin(string reply, long charge, string counts)
    {
        var machine = new MachineData { Name = "Plain", Pays = [], Reels = [] };
        var spin = CountedSpin.Read(new("Plain", charge, LevelBefore: 1, JsonNode.Parse(reply)!.AsObject()), machine,
            isFree: charge == 0);
        Assert.Equal(counts,
            string.Join(' ', Enum.GetValues<TaskType>().Select(type => TaskRule.Of(type).Count(spin))));
    }

    /// <summary>They cost nothing, and belong to no free game.</summary>
    [Fact]
    public void Respins_that_the_player_has_chosen_are_measured_by_the_bet_that_won_them()
    {
        var machine = TestMachines.Find("ZozaviDeva");
        var random = new Random(1);
        // The forced feature leaves a free game in the state, and its id is what the chosen spin
        // refers to. The charge must then be 0 while the bet remains the one that won the game.
        var won = machine.Spin(new MachineState(), new(Bet) { Outcome = "feature" }, random);
        var chosen = new SpinRequest(Bet) { IsFreeSpin = true, FreeSpinId = won.State.FreeGames[0].Id };
        var spin = HeardSpin.Of(machine.Name, 1, chosen, machine.Spin(won.State, chosen, random));

        Assert.Equal((0, Bet), (spin.Charge, spin.Bet));
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void Every_task_that_a_machine_can_get_can_be_done(string name)
    {
        using var player = new Voyager(level: 60, Difficulty.Hard, seed: 1);
        var (quest, random) = (player.Quest, new Random(1));
        // The machine is replaced before the tasks are dealt and played, so that both use the same
        // one. The trial also takes the highest bet at level 60, as the Voyager does.
        quest.Machines[0] = name;
        var machine = TestMachines.Find(name);
        var trial = new Trial(machine, machine.BetsAt(60)[^1]);
        // A hundred deals bring up the kinds of task this machine can get, and one of each kind is
        // kept. The player must do them all at once within twenty times the stage's spins.
        quest.Tasks =
        [
            .. Enumerable.Range(0, 100).SelectMany(_ => TaskRule.Deal(quest.CurrentStage(), trial, quest.Dollar, random))
                .DistinctBy(task => task.Type),
        ];
        player.FinishMachine(mostSpins: 20 * quest.CurrentStage().Spins);

        // On failure the message lists the tasks that were not done.
        Assert.True(quest.Finished == 1, string.Join(", ", quest.Tasks.Where(task => !task.IsDone())));
    }

    /// <summary>A quest has fourteen days.</summary>
    [Theory]
    [InlineData(15, Difficulty.Easy, 150)]
    [InlineData(60, Difficulty.Medium, 300)]
    [InlineData(400, Difficulty.Easy, 150)]
    public void An_evenings_spins_finish_the_map_by_about_the_twelfth_day(int level, Difficulty difficulty, int spinsADay)
    {
        Voyager[] players = [.. Enumerable.Range(1, 3).Select(seed => new Voyager(level, difficulty, seed))];
        // The players can run side by side because each has its own account store and random
        // numbers.
        Parallel.ForEach(players, player =>
        {
            while (player.Quest.Finished < Stage.Count)
            {
                // The limit ends one call, not the loop: a machine left unfinished is simply taken
                // up again.
                player.FinishMachine(mostSpins: 100 * spinsADay);
            }
        });
        // Spins divided by spins a day gives days. At 150 a day, 9 to 13 days are 1350 to 1950
        // paid spins, averaged over three seeds.
        Assert.InRange(players.Average(player => player.Spins) / spinsADay, 9, 13);
        Assert.InRange(players.Sum(player => player.Rewards) / players.Sum(player => player.Stakes), .005, .04);
        Array.ForEach(players, player => player.Dispose());
    }

    private static JsonObject Choice(int id, int difficulty) =>
        new() { ["quest_id"] = id, ["difficulty"] = difficulty };

    /// <summary>
    /// Converts by the quest's own rate and cuts off the fraction: at 1,000,000 coins to the
    /// dollar, .5 gives 500,000. The product is a float, so large amounts are rounded to about
    /// seven digits, and expected values must be worked out in the same way.
    /// </summary>
    private static long Coins(JsonObject quest, JsonNode? dollars) =>
        (long)((float)dollars! * (long)quest["one_dollar_coins"]!);

    /// <summary>
    /// Sums what is missing from all tasks. This equals a number of spins only for tasks that
    /// Prepare has set, where one plain spin lowers the sum by one.
    /// </summary>
    private static long SpinsLeft(JsonObject reply) =>
        reply["quest"]!["quest_task_list"]!.AsArray()
            .Sum(task => (long)task!["target_value"]! - (long)task["finished_value"]!);

    private void Prepare(int done, int spinsLeft)
    {
        _server.SetSideGame("difficulty", "easy");
        _server.SetSideGame("questdone", $"{done}");
        _server.SetSideGame("questmachine", Machine);
        _server.SetSideGame("questtasks", $"{spinsLeft}");
    }

    /// <summary>Checks that the order is credited once, and only through its own command.</summary>
    private async Task<JsonObject> BuyAsync(string type, string otherType)
    {
        // The order passes four steps: confirming fails before the purchase is verified, fails
        // through the other command, succeeds once, then fails again. The pass also pays the
        // finished machine's reward in the same reply, so that is added to the expected balance;
        // for the booster it is 0.
        var (quest, coins) = (await InformAsync(), _server.GetCoins());
        var (offer, order) = (quest[type + "_payments"]!, new JsonObject { ["orderid"] = type });
        await AssertRefusedAsync($"confirm_{type}_purchase", order);
        await _client.GetAsync("google_play_verify", new JsonObject
        {
            ["orderID"] = type,
            ["productID"] = (string?)offer["sku_id"],
            ["purchase_type"] = (string?)offer["sale_type"],
            ["purchaseToken"] = "token",
        });
        await AssertRefusedAsync($"confirm_{otherType}_purchase", order);
        var reply = await _client.GetAsync($"confirm_{type}_purchase", order);
        Assert.Equal(coins + Coins(quest, offer["dollar"]) + ((long?)reply["quest_pass"]?["reward_coins"] ?? 0),
            _server.GetCoins());
        await AssertRefusedAsync($"confirm_{type}_purchase", order);
        return reply;
    }

    private Task<JsonObject> SpinAsync(int questId, string machine = Machine)
    {
        // The spin is made to win nothing, so the balance changes by the bet and the quest's
        // reward alone.
        _server.SetNextOutcome("none");
        var spin = TestServer.Spin(_client, _spins++, Bet);
        (spin["quest_id"], spin["theme_name"]) = (questId, machine);
        return _client.GetAsync("rovav_spin", spin, (string?)spin["Identifier"]);
    }

    private async Task<JsonArray> EnterAsync(string machine, int questId) => (await _client.GetAsync(
        "rovav_enter_theme",
        new() { ["theme_name"] = machine.ToLowerInvariant(), ["quest_id"] = questId }))["quest_task_list"]!.AsArray();

    /// <summary>
    /// A refusal needs an error code and must leave quest and balance untouched. The clock stands
    /// still between the two readings, so passing time cannot make them differ.
    /// </summary>
    private async Task AssertRefusedAsync(string command, JsonObject data)
    {
        var (quest, coins) = (await InformAsync(), _server.GetCoins());
        Assert.NotEqual(0, (int)(await _client.SendAsync(command, data))["code"]!);
        Assert.True(JsonNode.DeepEquals(quest, await InformAsync()));
        Assert.Equal(coins, _server.GetCoins());
    }

    private Task<JsonObject> InformAsync() => _client.GetAsync("get_quest_information");

    /// <summary>
    /// Adds up the matching messages, so a box that was delivered twice would show as a doubled
    /// amount.
    /// </summary>
    private async Task<long> InboxAsync() => (await _client.GetAsync("inbox_list_2021"))["messages"]!.AsArray()
        .Where(message => ((string)message!["title"]!).Contains("GOLD BOX", StringComparison.Ordinal))
        .Sum(message => (long)message!["collected_coins"]!);
}
