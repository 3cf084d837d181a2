/*
 * Follows coins from the spin that wins them to the call that credits them, and checks that they
 * are credited once. A machine call takes a MachineState and returns a reply with the next one, so
 * a test goes on by passing that State along, and tries another branch by passing an older one
 * again. Credit is compared apart from Data, because a reply may tell the client of coins that
 * only a later collect, leave, entry or paid spin credits. The last tests check the limits between
 * which a jackpot claimed by the client is paid.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

public class MoneyTests
{
    private const long Bet = 100_000;

    [Fact]
    public void State_that_an_earlier_version_stored_is_still_paid()
    {
        // A finished free game (left 0, wins 4500) and an uncollected series (300) are both still
        // owed here. The next paid spin settles them together, and as the outcome "none" adds
        // nothing, its credit is 4500 + 300 = 4800.
        var state = MachineState.Parse("""
            {"freeGames":[{"id":7,"bet":10000,"count":8,"left":0,"choices":0,"wins":4500,"extra":{"wild_count":5}}],
            "series":{"id":9,"coins":300,"freeGame":0}}
            """);
        Assert.Equal(4800, Spin(TestMachines.Find("ZozaviDeva"), state, "none").Credit);
    }

    [Fact]
    public void Series_is_paid_once_and_only_to_its_owner()
    {
        var machine = TestMachines.Find("VederErud");
        var won = Spin(machine, MachineState.Empty, "respin");
        var id = won.Data.Count("respin_id");

        // The line win comes at once, the bonuses with the collect.
        Assert.Equal(won.Results()[0].Coins(), won.Credit);
        // A wrong id is refused, while collecting the right one twice is answered with code 0 and
        // no coins, so a repeated request does not look like an error to the client.
        Assert.Equal(MachineReply.Refused, machine.Collect(won.State, "respin", id + 1).Code);
        var paid = machine.Collect(won.State, "respin", id);
        Assert.Equal(won.Data.Coins(), paid.Credit);
        Assert.Equal(won.Data.Coins(), paid.Data.Coins("coins"));
        var again = machine.Collect(paid.State, "respin", id);
        Assert.Equal((0, 0, 0), (again.Code, again.Credit, again.Data.Coins("coins")));
        Assert.Equal(0, Spin(machine, paid.State, "none").Credit);

        // Leaving pays it only if the client won't show it again, and then just as finally.
        Assert.Equal((0, 0), (machine.Leave(won.State, id).Credit, machine.Leave(won.State, null).Credit));
        // The second argument tells which series the client still has. Its id or null leaves the
        // coins owed, as asserted above, and only 0 settles them. won.State can be used for each
        // of these branches because the calls must not change the state they are given.
        var left = machine.Leave(won.State, 0);
        Assert.Equal((paid.Credit, paid.Credit), (left.Credit, left.Data.Coins("settled_coins")));
        Assert.Equal((0, 0), (machine.Leave(left.State, 0).Credit, machine.Collect(left.State, "respin", id).Credit));
        Assert.Equal(0, Spin(machine, left.State, "none").Credit);

        // Entering again leaves it to the client, who resumes it; the next paid spin pays what was never collected.
        var entered = machine.Enter(MachineState.Parse(won.State.ToJson()));
        Assert.Equal(0, entered.Credit);
        Assert.Equal(paid.Credit, machine.Collect(entered.State, "respin", id).Credit);
        // This starts from entered.State and not from the state after the collect, so the series
        // is still owed and the paid spin settles it, reporting the amount as settled_coins.
        var next = Spin(machine, entered.State, "none");
        Assert.Equal((won.Data.Coins(), won.Data.Coins()), (next.Credit, next.Data.Coins("settled_coins")));
        Assert.Equal(0, Spin(machine, next.State, "none").Credit);
    }

    [Fact]
    public void Free_game_goes_on_where_it_was_left_and_is_paid_once()
    {
        var machine = TestMachines.Find("VederErud");
        var won = Spin(machine, MachineState.Empty, "freespin");
        var id = won.Data.Count("free_spin_id");
        var count = won.Data.Count("free_spin_count");
        // The trigger costs the bet but credits nothing: what it won goes into the free game, and
        // is found again in the total asserted after the first free spin.
        Assert.Equal((Bet, 0), (won.Charge, won.Credit));

        var first = FreeSpin(machine, won.State, id, "win");
        Assert.Equal((0, 0), (first.Charge, first.Credit));
        // The state goes through its JSON form, so the test also fails if storing loses the spins
        // left or the coins won so far.
        var entered = machine.Enter(MachineState.Parse(first.State.ToJson()));
        var left = Assert.Single(entered.Data["free_spin_info"]!.AsArray())!;
        Assert.Equal(
            (id, count, count - 1), (left.Count("id"), left.Count("free_spin_count"), left.Count("free_spin_left")));
        Assert.Equal((Bet, won.Data.Coins() + first.Data.Coins()), (left.Coins("total_bets"), left.Coins()));

        var state = entered.State;
        // One free spin is already played, so the loop starts at 1 and plays the other count - 1.
        // With the outcome "none" they add no coins, which is why left.Coins() is still the full
        // amount to be paid afterwards.
        for (var spin = 1; spin < count; spin++)
        {
            state = FreeSpin(machine, state, id, "none").State;
        }

        Assert.Equal(MachineReply.Refused, FreeSpin(machine, state, id, "none").Code);
        Assert.Equal(left.Coins(), machine.Collect(state, "freespin", id).Credit);

        // Without the collect it is paid on entry, and left out of the list.
        entered = machine.Enter(state);
        Assert.Equal(left.Coins(), entered.Credit);
        Assert.Empty(entered.Data["free_spin_info"]!.AsArray());
        Assert.Equal(MachineReply.Refused, machine.Collect(entered.State, "freespin", id).Code);
    }

    [Fact]
    public void Series_of_the_last_free_spin_is_collected_by_itself_when_it_is_resumed()
    {
        var machine = TestMachines.Find("VederErud");
        var state = Spin(machine, MachineState.Empty, "freespin").State;
        var game = state.FreeGames[0];
        // Setting Left to 1 makes the next free spin the last one without playing the others.
        // Books the game's earlier wins as they are, so they belong to the total below.
        state = state.With(game with { Left = 1 });
        var last = FreeSpin(machine, state, game.Id, "respin");
        // Three parts are owed: what the game had won before, the line win of this spin, and the
        // series it started. Collecting the game pays all three at once.
        var total = game.Wins + last.Results()[0].Coins() + last.Data.Coins();
        var paid = machine.Collect(last.State, "freespin", game.Id);
        Assert.Equal(total, paid.Credit);

        // A client that was ended before it had shown the whole series asks for it all the same.
        var asked = machine.Collect(machine.Enter(paid.State).State, "respin", last.Data.Count("respin_id"));
        Assert.Equal((0, 0), (asked.Code, asked.Credit));

        // One that never heard of it can't resume it.
        var left = machine.Leave(last.State, 0);
        Assert.Equal((total, total, 0), (left.Credit, left.Data.Coins("settled_coins"), left.State.Owed));

        // Entering from last.State, where nothing is collected yet, splits the total: the game is
        // credited at once without the series, which stays owed until the client has resumed and
        // collected it.
        var entered = machine.Enter(last.State);
        Assert.Equal(total - last.Data.Coins(), entered.Credit);
        var collected = machine.Collect(entered.State, "respin", last.Data.Count("respin_id"));
        Assert.Equal(last.Data.Coins(), collected.Credit);
        Assert.Equal(0, Spin(machine, collected.State, "none").Credit);
    }

    [Fact]
    public void Chosen_series_costs_nothing_and_starts_only_once()
    {
        var machine = TestMachines.Find("ZozaviDeva");
        var wish = new JsonObject { ["free_spin_count"] = 1 };
        var won = machine.Spin(MachineState.Empty, new SpinRequest(Bet) { TestData = wish }, new Random(1));
        var id = won.Data.Count("free_spin_id");
        Assert.Equal(0, won.Data.Coins());

        var entered = machine.Enter(won.State);
        // Three dollar signs make three braces the mark of an inserted value, so the two closing
        // braces in a row at the end of the JSON stay plain text. Parsing and writing it again
        // drops the line break, but the order of the properties still has to match.
        var expected = $$$"""
            [{"id":{{{id}}},"free_spin_count":1,"free_spin_left":1,"choose_free_spin":0,
            "total_bets":100000,"total_wins":0,"extra_data":{"free_spin_count":1,"wild_count":0}}]
            """;
        Assert.Equal(JsonNode.Parse(expected)!.ToJsonString(), entered.Data["free_spin_info"]!.ToJsonString());

        // The bet of the request is not the one that won the series.
        var request = new SpinRequest(Bet * 100) { FreeSpinId = id };
        var series = machine.Spin(entered.State, request, new Random(2));
        Assert.Equal((0, 0), (series.Charge, series.Credit));
        Assert.True(series.Data.Coins() is > 0 and < 2000 * Bet);
        Assert.Equal(
            series.Data.Coins(), machine.Collect(series.State, "respin", series.Data.Count("respin_id")).Credit);

        // The same request again is an ordinary paid spin.
        Assert.Equal(request.TotalBets, machine.Spin(series.State, request, new Random(2)).Charge);
    }

    [Fact]
    public void Second_pick_gets_what_the_first_one_gave()
    {
        var machine = TestMachines.Find("RezaVidor");
        var won = Spin(machine, MachineState.Empty, "freespin");
        var id = won.Data.Count("free_spin_id");
        Assert.Equal((0, 1), (won.Data.Count("free_spin_count"), won.Data.Count("choose_free_spin")));
        // The game has no spins until the player picks a number, so a free spin before the pick is
        // refused.
        Assert.Equal(MachineReply.Refused, FreeSpin(machine, won.State, id, null).Code);

        var picked = machine.Choose(won.State, id, 8);
        Assert.Equal(8, picked.Data.Count("free_spin_count"));
        var again = machine.Choose(picked.State, id, 12);
        Assert.Equal(8, again.Data.Count("free_spin_count"));
        Assert.Equal(8, again.State.FreeGames[0].Left);
        // Taken from won.State, this is a first pick again. The 1000 is not granted but answered
        // with 5 spins.
        Assert.Equal(5, machine.Choose(won.State, id, 1000).Data.Count("free_spin_count"));
    }

    [Theory]
    [InlineData(100_000, "650000", 650_000)]
    [InlineData(100_000, "99999999999999", 900_000)]
    [InlineData(100_000, "-5", 500_000)]
    [InlineData(100_000, "much", 500_000)]
    [InlineData(1_000, "650000", 9_000)]
    public void Jackpot_pays_what_the_player_saw_within_its_limits(long bet, string shown, long expected)
    {
        // The claim is held between 5 and 9 times the bet, and text that is no number counts as
        // the lower limit. At a bet of 1,000 the claim of 650000 is therefore cut to 9,000, and at
        // 100,000 the claim of -5 is raised to 500,000.
        var machine = TestMachines.Find("VederErud");
        var request = new SpinRequest(bet) { Outcome = "mini", JackpotData = new JsonObject { ["mini"] = shown } };
        var wins = machine.Spin(MachineState.Empty, request, new Random(3)).Data["jackpot_list"]!.AsArray();
        // Assert.All passes on an empty list, so this has to prove first that a mini was won.
        Assert.Contains(wins, win => (string?)win!["jackpot_type"] == "mini");
        Assert.All(
            wins.Where(win => (string?)win!["jackpot_type"] == "mini"),
            win => Assert.Equal(expected, win!.Coins("jackpot_coins")));
    }

    /// <summary>The client counts a full meter in single precision, which may be more than the exact product.</summary>
    [Theory]
    [InlineData("DederaVere", "grand", 25_000, 26_620_002)]
    [InlineData("RararIduv", "major", 5_000_000, 562_499_968)]
    [InlineData("DuvidazOdor", "maxi", 600_000_000, 60_000_002_048)]
    public void A_full_jackpot_pays_what_the_client_shows_at_a_high_bet(string name, string tier, long bet, long shown)
    {
        var jackpots = TestMachines.Find(name).Jackpots;
        // The exact figure the client shows is accepted, and a boundless claim is cut to the same
        // figure, so it is the ceiling. For example, 100 times 600,000,000 is 60,000,000,000, but
        // single precision has steps of 4,096 at that size and rounds it to 60,000,002,048.
        Assert.Equal(shown, jackpots.Win(tier, bet, shown, MachineState.Empty).Coins);
        Assert.Equal(shown, jackpots.Win(tier, bet, long.MaxValue, MachineState.Empty).Coins);
    }

    private static MachineReply Spin(Machine machine, MachineState state, string outcome) =>
        machine.Spin(state, new SpinRequest(Bet) { Outcome = outcome }, new Random(5));

    /// <summary>
    /// The bet of 1 differs from the game's on purpose of the check: coins must follow the bet
    /// stored with the free game, not the one in the request.
    /// </summary>
    private static MachineReply FreeSpin(Machine machine, MachineState state, int id, string? outcome) =>
        machine.Spin(state, new(1) { IsFreeSpin = true, FreeSpinId = id, Outcome = outcome }, new Random(6));
}
