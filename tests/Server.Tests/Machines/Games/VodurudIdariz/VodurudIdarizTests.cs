/*
 * Checks the wheel shots of a machine and the super free games that its lamps lead to. The client
 * claims how many triggers it has had, and the claim picks the lamp, but the bets behind the super
 * game come from the server's own state. Trigger makes such a claim, along with a false average
 * bet, and returns the state that the next call builds on. The simulations then play habits that
 * abuse the claim or raise the bet between super games, and hold the long-run return below a
 * limit.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.VodurudIdariz;
using Progress = Rovav.Server.Machines.Games.VodurudIdariz.VodurudIdarizMachine.Progress;

namespace Rovav.Server.Tests.Machines.Games.VodurudIdariz;

public sealed class VodurudIdarizTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("VodurudIdariz");
    private readonly Random _random = new(1);

    [Fact]
    public void The_shots_are_those_that_the_client_can_show_and_add_up_to_the_win()
    {
        // The types allowed in the first four lists, by position: "mini" can only be in the third
        // and "minor" only in the fourth. The fifth list is checked apart from these.
        string[][] kinds = [["TB"], ["TB"], ["TB", "mini"], ["TB", "minor"]];
        for (var round = 0; round < 300; round++)
        {
            var wish = round % 2 == 0 ? "wheel" : "jackpot";
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random).Data;
            (string Type, long Coins)[][] lists = [.. reply["wheel_shots"]!.AsArray().Select(list =>
                list!.AsArray().Select(shot => ($"{shot![0]}", (long)shot[1]!)).ToArray())];
            var shots = lists.SelectMany(list => list).ToLookup(shot => shot.Type == "TB");

            Assert.Equal((3, 5), (reply.Count("bonus_count"), lists.Length));
            Assert.True(Assert.Single(lists[4]).Coins > 0);
            // Zip stops after the four entries of kinds. Each of these lists ends with an empty
            // "TB" shot, and the shots before it must have won something.
            foreach (var (list, allowed) in lists.Zip(kinds))
            {
                Assert.Equal(("TB", 0), list[^1]);
                Assert.All(list[..^1], shot => Assert.True(shot.Coins > 0 && allowed.Contains(shot.Type)));
            }
            // A jackpot tier may be hit only once in the whole series, even across lists.
            Assert.Distinct(shots[false].Select(shot => shot.Type));
            Assert.Equal(shots[true].Sum(shot => shot.Coins), reply.Coins("wheel_tb_wins"));
            Assert.Equal(shots[false].Sum(shot => shot.Coins), reply.Coins("jackpot_wins"));
            Assert.Equal(
                reply.Coins("hit_line_wins") + reply.Coins("wheel_tb_wins") + reply.Coins("jackpot_wins"),
                reply.Coins());
        }
    }

    /// <summary>
    /// A claim of n lights lamp n + 1, and counts beyond 16 wrap round: 23 is 16 + 7 and gives lamp
    /// 8. The columns are counted from zero.
    /// </summary>
    [Theory]
    [InlineData(3, 4, new[] { 3, 4 })]
    [InlineData(23, 8, new[] { 2, 4 })]
    [InlineData(15, 16, new[] { 1, 2, 3, 4 })]
    public void A_super_game_has_wilds_where_the_client_holds_its_reels(int triggers, int lamp, int[] columns)
    {
        var state = Trigger(MachineState.Empty, Bet, triggers);
        var request = new SpinRequest(Bet) { IsFreeSpin = true, FreeSpinId = state.FreeGames[0].Id };

        var entry = _machine.Enter(state).Data;
        Assert.Equal((lamp, lamp), ((int)entry["free_spin_info"]![0]!["extra_data"]!["lamp"]!, (int)entry["lamp"]!));
        // The finished game stays in the list with no spins left, so index 0 is still valid when
        // the loop ends.
        while (state.FreeGames[0].Left > 0)
        {
            var reply = _machine.Spin(state, request, _random);
            Assert.All(columns, column => Assert.Equal([1, 1, 1], reply.Data.Grid()[column]));
            state = reply.State;
        }
    }

    /// <summary>
    /// A super game divides by one more than the triggers it needs, because its own bet counts
    /// twice. Lamp 4 gives (100 + 200 + 300 + 400 + 400) / 5 = 280, without the older 9000. The
    /// bets then start afresh, so lamp 8 has only (800 + 800) / 5 = 320. Lamp 16 needs eight
    /// triggers: (800 + 2000 + 2000) / 9 = 533, rounded down.
    /// </summary>
    [Fact]
    public void A_super_game_pays_at_the_mean_of_the_latest_triggers_with_its_own_twice_and_missing_ones_as_nothing()
    {
        (long Bet, int Claim, long? SuperBet)[] triggers =
        [
            (9000, 0, null), (100, 0, null), (200, 1, null), (300, 2, null), (400, 3, 280),
            (800, 7, 320),
            (800, -1, null), (2000, 15, 533),
        ];
        var state = MachineState.Empty;
        foreach (var (bet, claim, superBet) in triggers)
        {
            // Clearing the free games puts the new one at index 0, and the trip through JSON shows
            // that the collected bets are stored.
            state = Trigger(MachineState.Parse(state.ToJson()) with { FreeGames = [] }, bet, claim);
            Assert.Equal((bet, superBet), (state.FreeGames[0].Bet, state.FreeGames[0].SuperBet));
        }
    }

    /// <summary>
    /// Claiming a super game too early must not pay off, because the missing bets count as nothing.
    /// The pair 1 and 16 claims the top lamp at each trigger, and 4 and 8 claims lamp 8 at every
    /// fourth.
    /// </summary>
    [Theory]
    [InlineData(1, 16)]
    [InlineData(4, 4)]
    [InlineData(4, 8)]
    [InlineData(8, 16)]
    public void A_forged_count_gains_nothing(int every, int lamp) => Assert.InRange(
        Simulation.Play(_machine, 1_000_000, Bet, meter: 1, habits: new Forger(every, lamp)).Return, 0, 0.96);

    /// <param name="every">Claims lamp 8 at each so many triggers; 0 claims the lamps as they come.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Raising_the_bet_between_super_games_gains_nothing(int every) => Assert.InRange(
        Simulation.Play(_machine, 3_000_000, Bet, meter: 1, habits: new Timer(every)).Return, 0, 0.97);

    private MachineState Trigger(MachineState state, long bet, int claim) => _machine.Spin(
        state,
        new(bet)
        {
            Outcome = "freespin",
            Extra = new JsonObject { ["free_triggers"] = claim, ["avg_bet"] = 9_000_000 },
        },
        _random).State;

    /// <summary>Claims the same super game again and again, after so many triggers.</summary>
    private class Forger(int every, int lamp) : VodurudIdarizHabits
    {
        /// <summary>
        /// The claim is the count before the trigger, hence one less than the wanted lamp. It is
        /// sent when the state holds one bet fewer than the period, so that the coming trigger
        /// completes it; until then the claim is 0.
        /// </summary>
        protected override int ClaimedTriggers(Progress progress) =>
            every == 0 ? progress.Lamp : progress.Bets.Length == every - 1 ? lamp - 1 : 0;
    }

    /// <summary>Bets far more while a trigger wins an ordinary free game besides its share of a super one.</summary>
    private sealed class Timer(int every) : Forger(every, 8)
    {
        /// <summary>
        /// Claims of 3, 7 and 15 turn the next trigger into a super game, so only there does the
        /// bet fall back to the usual one.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            ClaimedTriggers(state.Get<Progress>()) is 3 or 7 or 15 ? usual : 200 * usual;
    }
}
