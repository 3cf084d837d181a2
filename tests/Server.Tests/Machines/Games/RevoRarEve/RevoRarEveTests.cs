/*
 * Checks the wheel that a player chooses before a free game, and the growing jackpots that its
 * symbols share with ordinary spins. Pending builds a state with an unanswered choice and Choose
 * builds the answer, so a wheel can be tested without first triggering a game. The jackpot tests
 * first play one spin at a million, which leaves a known growth in the state, and then look at
 * what is paid and what growth remains.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.RevoRarEve;

namespace Rovav.Server.Tests.Machines.Games.RevoRarEve;

public sealed class RevoRarEveTests
{
    private const int GameId = 7;
    private const long TriggerWin = 123;

    private readonly Machine _machine = TestMachines.Find("RevoRarEve");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("fire", 10_000, "4", "3 4")]
    [InlineData("fire", 50_000, "4 5", "3 4 5")]
    [InlineData("ice", 50_000, "4 5", "3 4")]
    [InlineData("ice", 200_000, "4 5 6", "3 4 6 7")]
    [InlineData("fire", 1_000_000, "4 5 6 7", "3 4 5 8")]
    [InlineData("ice", 1_000_000, "4 5 6 8", "3 4 6 7")]
    public void A_wheel_stops_only_on_its_own_open_segments_and_pays_with_the_game(
        string wheel, long bet, string jackpots, string multiplied)
    {
        // Prizes in bets, indexed by the number of jackpot symbols: 3 pays 1, 5 pays 10 and 8 pays
        // 100. Index 0 gives the 0 coins of a stop without symbols.
        int[] bets = [0, 0, 0, 1, 5, 10, 25, 50, 100];
        SortedSet<int>[] seen = [[], [], []];
        // Every draw starts from a fresh pending state, and there are enough of them for each open
        // segment to turn up, since the sets must match exactly.
        for (var draw = 0; draw < 20_000; draw++)
        {
            var reply = _machine.Act(Pending(bet), Choose(wheel), _random);
            var (type, count) = (reply.Data.Count("wheel_type"), reply.Data.Count("jackpot_count"));
            var coins = bets[count] * bet * (type == 2 ? reply.Data.Count("bonus_multipler") : 1);
            seen[type].Add(type == 0 ? reply.Data.Count("free_spin_count") : count);

            // The prize is owed together with the trigger's win and not credited yet: five symbols
            // on type 1 at 50,000 give 500,000 coins, 500,123 owed and a credit of 0.
            Assert.Equal((coins, TriggerWin + coins, 0), (reply.Data.Coins(), reply.State.Owed, reply.Credit));
        }

        Assert.Equal(["8 10 12 15", jackpots, multiplied], seen.Select(numbers => string.Join(' ', numbers)));
    }

    [Fact]
    public void A_second_choice_gets_the_first_answer_and_nonsense_is_refused()
    {
        var first = _machine.Act(Pending(10_000), Choose("fire") with { Outcome = "bonus" }, _random);
        // The other wheel is asked for on purpose: the stored answer must come back without a new
        // draw.
        var second = _machine.Act(first.State, Choose("ice"), _random);

        Assert.Equal(first.Data.ToJsonString(), second.Data.ToJsonString());
        Assert.Equal(first.State, second.State);
        Assert.All(
            [Choose("water"), Choose(3), Choose("fire", GameId + 1)],
            action => Assert.Equal(MachineReply.Refused, _machine.Act(Pending(10_000), action, _random).Code));
    }

    /// <summary>
    /// At 50,000 the base is 500,000 and the cap 504,000, so a claim of 500,700 is paid as it
    /// stands and others are moved to the nearer end. At 40,000 the growth is not paid, though it
    /// was counted.
    /// </summary>
    [Theory]
    [InlineData(50_000, 500_700, 500_700)]
    [InlineData(50_000, long.MaxValue, 504_000)]
    [InlineData(50_000, -1, 500_000)]
    [InlineData(40_000, 404_000, 400_000)]
    [InlineData(123_456_750, 1_234_571_552, 1_234_571_552)]
    [InlineData(123_456_750, -1, 1_234_567_552)]
    public void A_claimed_jackpot_is_held_between_its_base_and_the_growth_counted_here(long bet, long claim, long paid)
    {
        // One spin at a million has added 4,000 to both jackpots of five symbols.
        var state = _machine.Play(MachineState.Empty, new(1_000_000) { Outcome = "none" }, _random)!.State;
        var request = new SpinRequest(bet)
        {
            JackpotData = new JsonObject { ["jackpot_fire"] = new JsonArray(0, 0, claim) },
        };

        // Each try starts from the same state, so the growth stays at 4,000 until the first spin
        // whose only jackpot is the wanted one.
        var spin = Enumerable.Range(0, 100_000).Select(_ => _machine.Play(state, request, _random)!)
            .First(each => each.Outcome.Jackpots is [{ Tier: "fire_5" }]);

        var growth = MachineState.Parse(spin.State.ToJson()).Get<LadderGrowth>();
        Assert.Equal(paid, spin.Outcome.Jackpots[0].Coins);
        // The win clears one jackpot, the winning spin's own share included, while the other gains
        // bet / 250, which is 200 at 50,000.
        Assert.Equal((0, 4_000 + (bet / 250)), (growth.Of("fire", 5), growth.Of("ice", 5)));
    }

    [Fact]
    public void A_jackpot_won_on_the_wheel_starts_from_its_base_again()
    {
        var state = _machine.Play(MachineState.Empty, new(1_000_000) { Outcome = "none" }, _random)!.State;
        var won = _machine.Act(
            state.With(new(GameId, 1_000_000, 0, 0, 1, 0)), Choose("fire") with { Outcome = "wheel" }, _random);
        Assert.Equal(0, won.State.Get<LadderGrowth>().Of("fire", won.Data.Count("jackpot_count")));
    }

    [Fact]
    public void A_forger_wins_what_an_honest_player_wins()
    {
        var forger = new Forger((RevoRarEveData)_machine.Data);

        // The returns are compared exactly, not within a margin, so a claim may change neither the
        // coins nor the course of the draws.
        Assert.Equal(
            Simulation.Play(_machine, 40_000, 1_000_000).Return,
            Simulation.Play(_machine, 40_000, 1_000_000, habits: forger).Return);
    }

    private static MachineState Pending(long bet) => MachineState.Empty.With(new(GameId, bet, 0, 0, 1, TriggerWin));

    private static ActionRequest Choose(JsonNode wheel, int id = GameId) =>
        new(RevoRarEveMachine.ChooseAction, new JsonObject { ["choose_type"] = wheel, ["free_spin_id"] = id });

    private sealed class Forger(RevoRarEveData data) : RevoRarEveHabits(data)
    {
        protected override long Shown(long baseValue, long growth) => long.MaxValue;
    }
}
