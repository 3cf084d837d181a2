/*
 * Checks the rules of two machines built on the same star game: mini games won by stars, a jackpot
 * that grows separately for each bet, and a super free game on every tenth trigger. The jackpot
 * and trigger tests thread the machine's state from step to step to build up a history, while the
 * mini game test spins from an empty state. Claims of the client are forged throughout to show
 * that the server's own counts limit what is paid.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.Stars;

namespace Rovav.Server.Tests.Machines.Games.Stars;

/// <summary>The rules that ZaraDeVavivere and RozovavarEzedivo share.</summary>
public sealed class StarsTests
{
    private const string Locking = "ZaraDeVavivere";
    private const string Open = "RozovavarEzedivo";
    private const long Bet = 10_000;

    private readonly Random _random = new(1);

    /// <summary>
    /// The list 2, 3, 5 gives each reel's wild its factor, and symbol 1 is the wild. So 6, 1, 6
    /// pays 3 times the middle reel's 3, and 1, 2, 1 pays the 8 of three 2s times 2 and 5.
    /// </summary>
    [Theory]
    [InlineData(new[] { 2, 2, 2 }, 8)]
    [InlineData(new[] { 2, 3, 2 }, 3)]
    [InlineData(new[] { 4, 6, 5 }, 2)]
    [InlineData(new[] { 3, 4, 4 }, 0)]
    [InlineData(new[] { -1, -1, -1 }, 0)]
    [InlineData(new[] { 6, 6, -1 }, 0)]
    [InlineData(new[] { 6, 1, 6 }, 3 * 3)]
    [InlineData(new[] { 1, 2, 1 }, 8 * 2 * 5)]
    [InlineData(new[] { 2, 4, 1 }, 5)]
    [InlineData(new[] { 1, 1, -1 }, 2 * 3)]
    public void A_mini_line_is_multiplied_by_the_wilds_on_it(int[] line, int bets) =>
        Assert.Equal(bets, new MiniGame((StarsData)TestMachines.Find(Open).Data, 5).Pay(line, [2, 3, 5]));

    [Theory]
    [InlineData(Locking)]
    [InlineData(Open)]
    public void Each_star_gets_one_spin_of_its_reels_game_and_all_wins_add_up_to_the_total(string name)
    {
        var machine = TestMachines.Find(name);
        for (var round = 0; round < 20_000; round++)
        {
            var reply = machine.Spin(MachineState.Empty, new(Bet), _random).Data;
            // Stars are the ids 4 to 8, and each adds its reel's number: one on the first reel and
            // two on the third give 1, 3, 3.
            int[] games = [.. reply.Grid()
                .SelectMany((reel, column) => reel.Where(id => id is >= 4 and <= 8).Select(_ => column + 1))];
            var spins = reply["mini_games"]?.AsArray() ?? [];

            Assert.Equal(games.Length, reply["star_counts"]!.AsArray().Sum(count => (int)count!));
            // Fewer than three stars win no mini games; from three on, the games must come in the
            // order of the reels.
            Assert.Equal(games.Length < 3 ? [] : games, spins.Select(spin => (int)spin!["game_id"]!));
            Assert.DoesNotContain(0, spins.SelectMany(spin => spin!["item_list"]!.AsArray()).Select(id => (int)id!));
            Assert.Equal(reply.Coins("mini_game_wins"), spins.Sum(spin => spin!.Coins()));
            Assert.Equal(
                reply.Coins("hit_line_wins") + reply.Coins("jackpot_wins") + reply.Coins("mini_game_wins"),
                reply.Coins());
            // On the locking machine one spin may not win both mini games and free spins.
            Assert.False(name == Locking && spins.Count > 0 && reply.ContainsKey("free_spin_count"));
        }
    }

    [Theory]
    [InlineData(Locking, 10_000, 0)]
    [InlineData(Locking, 20_000, 3_000)]
    [InlineData(Open, 10_000, 10_000)]
    public void A_forged_jackpot_pays_only_what_the_spins_at_its_bet_have_added_and_nothing_of_that_while_locked(
        string name, long bet, long growth)
    {
        var machine = TestMachines.Find(name);
        // The growth is built up directly at this one bet, without playing 99 spins.
        var state =
            Enumerable.Range(1, 99).Aggregate(MachineState.Empty, (grown, _) => machine.Jackpots.Grow(grown, bet));
        var forged = new SpinRequest(bet) { JackpotData = new JsonObject { ["rapid_fire_5"] = long.MaxValue } };

        var spin = Enumerable.Range(0, 100_000).Select(_ => machine.Play(state, forged, _random)!)
            .First(each => each.Outcome.Jackpots is [{ Tier: "rapid_fire_5" }]);

        // The base is 10 bets, so 20,000 pays 200,000 and its growth of 3,000. At 10,000 the
        // locking machine pays the base alone, whatever is claimed.
        Assert.Equal((10 * bet) + growth, spin.Outcome.Jackpots[0].Coins);
        Assert.Equal(0, machine.Jackpots.SpinsSinceWin("rapid_fire_5", bet, spin.State));

        // A client that was ended at the jackpot's panel learns that its growth is gone.
        Assert.Equal(0, (long)machine.Enter(spin.State).Data["jackpot_growth"]![$"{bet}"]![0]!);
        // Only the won jackpot starts over; the growth of the next one in the list must survive.
        Assert.NotEqual(0, (long)machine.Enter(spin.State).Data["jackpot_growth"]![$"{bet}"]![1]!);
    }

    [Theory]
    [InlineData(9_000_000, 190)]
    [InlineData(150, 150)]
    public void Only_the_tenth_trigger_is_super_and_a_claim_can_only_lower_its_bet(long claimed, long superBet)
    {
        var machine = TestMachines.Find(Open);
        var claims = new JsonObject { ["super"] = true, ["avg_bets"] = claimed };
        var state = MachineState.Empty;
        List<long?> superBets = [];
        // Nine bets of 100 and one of 1,000 average 190. The higher claim is cut to that, and the
        // lower claim of 150 stands.
        foreach (var bet in Enumerable.Repeat(100, 9).Append(1000))
        {
            state = machine.Spin(
                state with { FreeGames = [] }, new(bet) { Outcome = "freespin", Extra = claims }, _random).State;
            superBets.Add(state.FreeGames[0].SuperBet);
        }

        // The first nine games carry no super bet at all, although each request claims to be
        // super.
        Assert.Equal([.. new long?[9], superBet], superBets);
        var entry = machine.Enter(state).Data;
        Assert.Equal((10, superBet), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
        // The game still remembers the bet of its trigger, apart from the average it is paid at.
        Assert.Equal(1000, entry["free_spin_info"]![0]!.Coins("total_bets"));
    }

    [Fact]
    public void Raising_the_bet_by_the_marks_does_not_beat_the_house() =>
        Assert.InRange(
            Simulation.Play(TestMachines.Find(Open), 1_500_000, Bet, meter: 1, habits: new Timer()).Return, 0, 0.98);

    /// <summary>Bets far more while a trigger wins an ordinary free game besides its share of the super one.</summary>
    private sealed class Timer : Habits
    {
        /// <summary>
        /// With 9 triggers counted the next one is super, so only then does the bet fall from
        /// 2,000,000 to 10,000.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<StarsMachine.Progress>().Count.Triggers % 10 < 9 ? 200 * usual : usual;
    }
}
