/*
 * Plays a machine with rules of its own, both through a running server and directly. The server
 * tests sign in a client, order an outcome with SetNextOutcome, send commands and compare the
 * replies with the coins, the wish and the debt the server holds. The direct tests hand a state to
 * the machine and send it through JSON between spins, so that the machine's own progress has to
 * survive storage. Ordering an outcome comes before the spin it is meant for, and an action is
 * only accepted after a spin has earned it.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Tests.Machines.Doubles;

namespace Rovav.Server.Tests.Machines;

/// <summary>What a machine may bring along in its own folder, shown on <see cref="JarsMachine"/>.</summary>
public class OwnRulesTests
{
    private readonly Machine _machine = TestMachines.Find(JarsMachine.Jars);

    [Fact]
    public async Task Action_is_paid_once_however_it_is_repeated()
    {
        await using var server = await StartAsync();
        using var client = await TestClient.SignInAsync(server);
        // Nothing has filled the jar yet, so the action is refused.
        Assert.NotEqual(0, (await client.SendAsync("rovav_theme_api", Action())).Count("code"));

        server.SetNextOutcome("fulljar", machine: "jars");
        await client.GetAsync("rovav_spin", Spin(client, 700));
        // The spin alone does not meet this wish. It stays pending until the action has been paid,
        // as the loop below shows.
        Assert.Equal(WishState.Pending, server.GetWish()!.State);

        var before = server.GetCoins();
        // The same identifier sent twice is a resent request, while the third comes under another
        // command and identifier. All three are answered with 5000, but the balance rises by it
        // only once.
        var requests = new[]
        {
            ("rovav_theme_api", "a"), ("rovav_theme_api", "a"), ("collect_theme_bonus", "b"),
        };
        foreach (var (command, identifier) in requests)
        {
            Assert.Equal(5000, (await client.GetAsync(command, Action(), identifier)).Coins());
            Assert.Equal((before + 5000, WishState.Met), (server.GetCoins(), server.GetWish()!.State));
        }

        // After the next paid spin it is no repetition any more.
        await client.GetAsync("rovav_spin", Spin(client, 700));
        Assert.NotEqual(0, (await client.SendAsync("rovav_theme_api", Action())).Count("code"));

        static JsonObject Action() =>
            new() { ["theme_name"] = "Jars", ["action"] = "open", ["params"] = new JsonObject() };
    }

    [Fact]
    public async Task Own_bets_level_and_claims_reach_the_machine()
    {
        await using var server = await StartAsync();
        using var client = await TestClient.SignInAsync(server);
        var entered = await client.GetAsync("rovav_enter_theme", new JsonObject { ["theme_name"] = "Jars" });
        // The first jackpot has the same lower and upper limit and so stays at 2.5 bets, while the
        // second can grow from 10 to 10.75.
        Assert.Equal("""{"jp_min":[2.5,10],"jp_max":[2.5,10.75]}""", entered["jackpot_info"]!.ToJsonString());
        Assert.Equal(20, entered.Count("collection_threshold"));
        Assert.NotEqual(0, (await client.SendAsync("rovav_spin", Spin(client, 10_000))).Count("code"));
        // The bet of 7000 depends on the level: it is refused here and accepted once the level is
        // 9.
        Assert.NotEqual(0, (await client.SendAsync("rovav_spin", Spin(client, 7000))).Count("code"));

        server.SetLevel(9);
        server.SetNextOutcome("superfree");
        var spin = Spin(client, 7000);
        // The first entry claims the super game and the second the average bet to play it at.
        spin["extra"] = new JsonArray(1, 700);
        var won = await client.GetAsync("rovav_spin", spin);
        Assert.Equal(9, won.Count("level"));

        // The super game pays on its own board at the claimed average, and entry still names the selected bet.
        spin = Spin(client, 7000);
        (spin["is_free_spin"], spin["free_spin_id"]) = (1, won.Count("free_spin_id"));
        var free = await client.GetAsync("rovav_spin", spin);
        Assert.Equal(("[[1,3,3,20,2]]", 2000), (free["hit_lines"]!.ToJsonString(), free.Coins()));
        entered = await client.GetAsync("rovav_enter_theme", new JsonObject { ["theme_name"] = "Jars" });
        Assert.Equal(7000, entered["free_spin_info"]![0]!.Coins("total_bets"));
        // Neither the trigger's win nor that of the free spin has been collected, so the server
        // owes both.
        Assert.Equal(won.Coins() + 2000, server.GetOwed("jars"));
    }

    [Theory]
    [InlineData("growing", "needs a bet of 1400")]
    [InlineData("respin", "has no outcome respin")]
    public async Task Wish_that_cannot_be_met_refuses_the_spin(string outcome, string failure)
    {
        await using var server = await StartAsync();
        using var client = await TestClient.SignInAsync(server);
        // With a machine named, an impossible outcome is rejected when it is ordered. Without one,
        // as below, it only fails when a spin arrives and the machine is known.
        Assert.Throws<ArgumentException>(() => server.SetNextOutcome("respin", machine: "Jars"));

        var before = server.GetCoins();
        server.SetNextOutcome(outcome);
        Assert.NotEqual(0, (await client.SendAsync("rovav_spin", Spin(client, 700))).Count("code"));
        Assert.Contains(failure, server.GetWish()!.Failure);
        Assert.Equal(before, server.GetCoins());
        // The same spin is sent once more, since a failed wish must not hold up the ones after it.
        await client.GetAsync("rovav_spin", Spin(client, 700));
    }

    [Fact]
    public void Wish_is_led_to_its_free_game_and_takes_over_the_needs_of_its_lead()
    {
        var client = ClientModel.For(_machine, 700);
        client.PlayRound("retrigger");
        // The first reply is the trigger that leads to the free game and carries no wish, and the
        // second is the free spin that meets it.
        Assert.Equal(
            [(4, null), (4, WishState.Met)],
            client.Replies.Take(2).Select(reply => (reply.Data.Count("free_spin_count"), reply.Wish?.State)));
        Assert.Equal(20, _machine.Wishes.Single(wish => wish.Name == "fulljar").Settings["JAR"]);
    }

    /// <summary>The server has counted one spin at 700, and the trigger comes at 1400.</summary>
    [Theory]
    [InlineData(2, "[true, 999999]", 1050L, 0)]
    [InlineData(2, """[1, "800"]""", 800L, 0)]
    [InlineData(2, "[0]", null, 3)]
    [InlineData(3, "[1]", 1050L, 0)]
    [InlineData(1, "[1, 999999]", null, 2)]
    public void Claim_may_lower_a_super_game_but_never_raise_it(
        int triggers, string claims, long? bet, int triggersAfter)
    {
        // Two earlier triggers make this one the third, which earns the super game. Its bet is at
        // most the average (700 + 1400) / 2 = 1050, so 999999 is cut to that and "800" is taken as
        // it is. A super game sets the count back to 0, while a declined one or a trigger that
        // comes too early just adds 1.
        var state = new MachineState { Own = new JarsMachine.Progress { Count = new(triggers, 1, 700) } };
        var request = new SpinRequest(1400) { Extra = JsonNode.Parse(claims), Outcome = "freespin" };
        var reply = _machine.Spin(MachineState.Parse(state.ToJson()), request, new Random(1));
        state = MachineState.Parse(reply.State.ToJson());
        Assert.Equal(bet, state.FreeGames[0].SuperBet);
        Assert.Equal(triggersAfter, state.Get<JarsMachine.Progress>().Count.Triggers);
    }

    [Fact]
    public void Jackpot_grows_with_the_spins_at_its_bet_until_it_is_won()
    {
        var state = MachineState.Empty;
        // Each spin at 1400 adds 0.25 to the 10, the winning one included.
        Assert.Equal(10.25m, Play(1400, "growing"));
        Play(1400, "none");
        Play(7000, "none");
        // Two spins at 1400 since the last win give 10.5, as the one at 7000 does not count here.
        Assert.Equal(10.5m, Play(1400, "growing"));
        Array.ForEach([1, 2, 3, 4], _ => Play(1400, "none"));
        Assert.Equal(2.5m, Play(1400, "fixed"));
        // Six spins would make 11.5, but growth ends at 10.75. Winning the fixed jackpot in
        // between has not set this one back, or it would be 10.25.
        Assert.Equal(10.75m, Play(1400, "growing"));

        decimal Play(long bet, string outcome)
        {
            // The claims are boundless so that the payout shows the machine's own limit.
            var claims = new JsonObject { ["fixed"] = long.MaxValue, ["growing"] = long.MaxValue };
            var reply = _machine.Spin(state, new(bet) { JackpotData = claims, Outcome = outcome }, new Random(1));
            state = MachineState.Parse(reply.State.ToJson());
            return (decimal)reply.Data.Coins("jackpot_wins") / bet;
        }
    }

    [Fact]
    public void Simulation_carries_meters_and_plays_actions()
    {
        var tally = Simulation.Play(_machine, 40_000, 700);

        // A spin shows 12/13 of a symbol 2 on average, and the jar holds twenty.
        Assert.InRange(1 / tally.Rate("action open"), 21, 23);
        Assert.InRange(tally.Rate("return of action open"), 0.1, 0.2);
        // Every third free game is a super game, hence the division by three.
        Assert.Equal(tally.Rate("free spins") / 3, tally.Rate("superfree"), 0.001);
        Assert.Contains("The return is", _machine.Data.Expected.FindFaults(tally, 0).First());
    }

    private static JsonObject Spin(TestClient client, long bet)
    {
        var spin = TestServer.Spin(client, 0, bet);
        spin["theme_name"] = JarsMachine.Jars;
        return spin;
    }

    private static Task<GameServer> StartAsync() => TestServer.StartAsync(options =>
    {
        // The data are added together with the assembly that holds JarsMachine, because its rules
        // are code as well.
        options.Machines.Add(TestMachines.DataOf(JarsMachine.Jars), typeof(JarsMachine).Assembly);
        return options;
    });
}
