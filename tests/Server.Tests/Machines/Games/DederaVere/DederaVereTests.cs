/*
 * Checks the respin series, the wheel and the super game of one machine against what its client
 * shows or claims. The series and wheel tests spin from the empty state and recompute the totals
 * from the details of the reply. The super game tests carry the state from trigger to trigger
 * through a helper, because the trigger count and the average bet live there. A simulation then
 * bounds the return for a player who times high bets by that count. All spins outside the
 * simulation share one generator, so their order within a test affects the results.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.DederaVere;

namespace Rovav.Server.Tests.Machines.Games.DederaVere;

public sealed class DederaVereTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("DederaVere");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("row")]
    [InlineData("boost")]
    [InlineData("grand")]
    public void A_series_lands_only_in_open_cells_and_pays_what_the_client_adds_up(string wish)
    {
        for (var round = 0; round < 60; round++)
        {
            var reply = Spin(wish);
            var jackpots = reply["jackpot_list"]!.AsArray()
                .ToLookup(win => (string)win!["jackpot_type"]!, win => (long)win!["jackpot_coins"]!);
            var (rows, boost, values) = (4, 1, 0L);
            HashSet<(int, int)> held = [];
            foreach (var step in reply["spin_list"]!.AsArray())
            {
                // Taken before the step's symbols are read, so a ROW symbol opens its row from the
                // next step on.
                var open = rows;
                foreach (var bonus in step!["bonus_features"]?.AsArray() ?? [])
                {
                    var (column, row, kind, reward) = ((int)bonus![0]!, (int)bonus[1]!, $"{bonus[2]}", $"{bonus[3]}");
                    // The outer columns keep 3 rows, while the middle ones have as many as are
                    // open. Adding to the set fails for a cell that is already held.
                    Assert.True(held.Add((column, row)) && row < (column is 0 or 4 ? 3 : open));
                    // BOOST lands in column 0 and nowhere else, ROW likewise in column 4, and
                    // those columns hold no other kind.
                    Assert.Equal((column == 0, column == 4), (kind == "BOOST", kind == "ROW"));
                    (rows, boost) = (rows + (kind == "ROW" ? 1 : 0), boost + (kind == "BOOST" ? 1 : 0));
                    values += kind == "JP" ? jackpots[reward].First() : long.Parse(reward);
                }
            }

            // A full board has 27 cells: two outer columns of 3, and three middle ones of 7, since
            // the 3 ROW symbols of column 4 raise the 4 open rows to 7.
            Assert.Equal(held.Count == 27 ? 1 : 0, jackpots["grand"].Count());
            // The boost multiplies all but the grand jackpot: two BOOST symbols and values of
            // 50,000 pay 150,000.
            Assert.Equal((boost * values) + jackpots["grand"].Sum(), reply.Coins());
        }
    }

    [Fact]
    public void The_wheel_stops_on_its_own_labels_and_its_jackpots_wait_for_the_free_game()
    {
        var labels = _machine.Enter(MachineState.Empty).Data["super_wheel_config"]!.AsArray()
            .Select(label => $"{label}").ToList();
        Assert.Equal(16, labels.Distinct().Count());
        for (var round = 0; round < 100; round++)
        {
            var spin = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = "wheel" }, _random);
            var reply = spin.Data;
            string[] stops = [.. reply["wheels"]!.AsArray().Select(stop => $"{stop}")];

            Assert.All(stops, stop => Assert.Contains(stop, labels));
            // The last stop is the number of free spins; the stops before it name jackpot tiers.
            Assert.Equal($"{reply.Count("free_spin_count")}", stops[^1]);
            Assert.Equal(stops[..^1].Sum(tier => (long)reply["jackpot_info"]![tier]!), reply.Coins("wheel_jp_wins"));
            // The wins are owed in the state until the free game is over, so both parts must be
            // found there.
            Assert.Equal(reply.Coins("hit_line_wins") + reply.Coins("wheel_jp_wins"), spin.State.Owed);
            Assert.Null(reply["jackpot_list"]);
        }
    }

    [Fact]
    public void A_super_game_needs_ten_counted_triggers_and_the_claim_and_pays_at_their_average()
    {
        var state = MachineState.Empty;
        for (var trigger = 1; trigger <= 9; trigger++)
        {
            // The claim of 9 is sent from the first trigger on, yet the server's own count
            // decides, so none of these nine is super.
            Assert.Null(Trigger(ref state, 100, claim: 9).SuperBet);
        }
        // Trigger replaces the variable it is given, so this second one leaves the nine triggers
        // in state for the claimed attempt below.
        var unclaimed = state;
        Assert.Null(Trigger(ref unclaimed, 1100, claim: 3).SuperBet);
        Assert.Equal(9, _machine.Enter(unclaimed).Data.Count("collected_triggers"));

        var game = Trigger(ref state, 1100, claim: 29);

        // Nine triggers at 100 and one at 1100 average (900 + 1100) / 10 = 200; the claimed
        // average of 9,000,000 has no effect.
        Assert.Equal((1100, 200), (game.Bet, game.SuperBet));
        // The count stays at ten while the super game is still in the state, and reads zero once
        // it is gone.
        Assert.Equal(10, _machine.Enter(state).Data.Count("collected_triggers"));
        Assert.Equal(0, _machine.Enter(state with { FreeGames = [] }).Data.Count("collected_triggers"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Raising_the_bet_by_the_map_does_not_beat_the_house(bool isHighForSuper) => Assert.InRange(
        Simulation.Play(_machine, 1_000_000, Bet, meter: 1, habits: new Timer(isHighForSuper)).Return, 0, 0.98);

    private FreeGame Trigger(ref MachineState state, long bet, int claim)
    {
        var extra = new JsonObject { ["free_triggers"] = claim, ["avg_bet"] = 9_000_000 };
        // Earlier free games are dropped first, so that the first game in the new state is the one
        // just won.
        state = _machine.Spin(state with { FreeGames = [] }, new(bet) { Outcome = "freespin", Extra = extra }, _random)
            .State;
        return state.FreeGames[0];
    }

    private JsonObject Spin(string wish) =>
        _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random).Data;

    /// <summary>
    /// Claims every game as super, and bets far more either for the tenth trigger or for the other nine.
    /// </summary>
    private sealed class Timer(bool isHighForSuper) : Habits
    {
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<DederaVereMachine.Progress>().Count.IsSuperDue(10) == isHighForSuper ? 200 * usual : usual;

        public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
            request with { Extra = new JsonObject { ["free_triggers"] = 9, ["avg_bet"] = long.MaxValue } };
    }
}
