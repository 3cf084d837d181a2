/*
 * Checks the growing jackpots, the picks before a free game, and the super game on every tenth
 * trigger. The jackpot tests build a Progress by hand and let SpinFor repeat a spin from that one
 * state until the wanted number of chillies lands. States are passed along explicitly, so several
 * spins can branch from the same one. The other tests play whole rounds through a client model or
 * a simulation.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZividazArezez;

namespace Rovav.Server.Tests.Machines.Games.ZividazArezez;

public sealed class ZividazArezezTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("ZividazArezez");
    private readonly Random _random = new(1);

    /// <summary>Ninety-nine spins have been paid before this one.</summary>
    [Theory]
    [InlineData(20_000, 5, long.MaxValue, 200_000 + 100 * 160)]
    [InlineData(20_000, 5, 200_007, 200_007)]
    [InlineData(20_000, 5, -1, 200_000)]
    [InlineData(20_000, 6, long.MaxValue, 400_000 + 100 * 120)]
    [InlineData(10_000, 6, long.MaxValue, 250_000)]
    [InlineData(20_000, 4, long.MaxValue, 100_000)]
    public void Chillies_pay_what_is_claimed_between_their_start_and_what_the_spins_have_added(
        long bet, int fires, long claim, long paid)
    {
        // The spin under test counts as the hundredth. Five chillies at 20,000 start at 200,000
        // and may have grown by 100 * 160, so the highest claim is paid 216,000, a claim of
        // 200,007 is paid exactly and -1 is raised to the start. Four chillies, and six at a bet
        // of 10,000, pay a fixed sum whatever is claimed.
        var state = MachineState.Empty with { Own = new Progress { Spins = new Progress().Spins.Add(bet, 99) } };
        var reply = SpinFor(fires, state, new(bet) { JackpotData = Claims(claim) });
        Assert.Equal(paid, reply.Data.Coins("jackpot_wins"));
        Assert.Equal(paid + reply.Data.Coins("hit_line_wins"), reply.Data.Coins());
    }

    [Fact]
    public void A_jackpot_starts_anew_alone_and_only_at_its_bet()
    {
        var progress = new Progress().Spun(20_000).Spun(20_000).Spun(30_000);
        var request = new SpinRequest(20_000) { JackpotData = Claims(long.MaxValue) };
        // This third spin at 20,000 wins with five chillies, so the first meter falls to 0 while
        // the second keeps 3 * 120 = 360. The meters at 30,000 keep the growth of their one spin.
        var state = MachineState.Parse(SpinFor(5, MachineState.Empty with { Own = progress }, request).State.ToJson());
        Assert.Equal(
            """{"20000":[0,360,180,1200,2400],"30000":[240,180,90,600,1200]}""",
            _machine.Enter(state).Data["jackpot_growth"]!.ToJsonString());
        // The spins below all start from the same state and add only their own growth: one spin
        // since the win for five chillies, four for six, and two at the bet of 30,000.
        Assert.Equal(200_000 + 160, SpinFor(5, state, request).Data.Coins("jackpot_wins"));
        Assert.Equal(400_000 + 4 * 120, SpinFor(6, state, request).Data.Coins("jackpot_wins"));
        Assert.Equal(
            300_000 + 2 * 240, SpinFor(5, state, request with { TotalBets = 30_000 }).Data.Coins("jackpot_wins"));
    }

    [Fact]
    public void The_picks_come_from_the_pool_and_decide_the_spins_the_doubling_and_the_retriggers()
    {
        var client = ClientModel.For(_machine, Bet);
        for (var round = 0; round < 200; round++)
        {
            client.PlayRound("freespin");
            var trigger = client.Replies[0].Data;
            int[] awards = [.. trigger["choose_info"]!.AsArray().Select(award => (int)award!)];
            List<int> pool = [2, 2, 2, 3, 3, 5, -2, -1];
            Assert.InRange(awards.Length, 1, 6);
            // Remove returns false once a value is used up, so no award can come more often than
            // the pool holds it. The pool must be built anew each round for that reason.
            Assert.All(awards, award => Assert.True(pool.Remove(award)));
            // Only positive awards add spins. Picks of 3 and -2 give 5 + 3 = 8 spins with doubled
            // wins, and -1 lowers the scatters needed for a retrigger from three to two.
            Assert.Equal(5 + awards.Where(award => award > 0).Sum(), trigger.Count("free_spin_count"));
            foreach (var spin in client.Replies[1..^1].Select(reply => reply.Data))
            {
                var isDoubled = awards.Contains(-2);
                var isRetrigger = spin.Grid().CountOf(0) >= (awards.Contains(-1) ? 2 : 3);
                Assert.Equal(isRetrigger ? 5 : 0, spin.Count("free_spin_count"));
                Assert.False(spin.ContainsKey("choose_info"));
                Assert.All(
                    spin["hit_lines"] as JsonArray ?? [], line => Assert.Equal(isDoubled ? 2 : 0, (int)line![4]!));
                if (spin.Count("jackpot_count") == 3)
                {
                    Assert.Equal(isDoubled ? 2 * Bet : Bet, spin.Coins("jackpot_wins"));
                }
            }
        }
    }

    [Fact]
    public void Only_the_tenth_trigger_is_super_at_no_more_than_the_average_and_for_bare_jackpots()
    {
        var state = MachineState.Empty;
        var forged = JsonNode.Parse("""{"super": true, "avg_bets": 9000000}""");
        for (var trigger = 1; trigger <= 10; trigger++)
        {
            // Runs before the spin, so it sees the games won by triggers one to nine. The tenth,
            // at 11 bets, is looked at after the loop, where the average is (9 + 11) / 10 = 2
            // bets.
            Assert.All(state.FreeGames, game => Assert.Null(game.SuperBet));
            var request = new SpinRequest(trigger < 10 ? Bet : 11 * Bet) { Outcome = "freespin", Extra = forged };
            state = _machine.Spin(state with { FreeGames = [] }, request, _random).State;
        }
        var entry = _machine.Enter(state).Data;
        Assert.Equal((10, 2 * Bet), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
        Assert.Equal(11 * Bet, entry["free_spin_info"]![0]!.Coins("total_bets"));

        var super = state.FreeGames[0] with { Own = null };
        // Gives the meters one spin of growth at the average bet, so that there is something to
        // claim. The payout is still ten times that average, 20 * Bet, with no growth in it.
        state = state.With(super) with { Own = state.Get<Progress>().Spun(2 * Bet) };
        var free =
            new SpinRequest(11 * Bet) { IsFreeSpin = true, FreeSpinId = super.Id, JackpotData = Claims(long.MaxValue) };
        Assert.Equal(20 * Bet, SpinFor(5, state, free).Data.Coins("jackpot_wins"));
    }

    [Fact]
    public void Timing_the_bets_to_the_dial_does_not_beat_the_house()
    {
        var timer = new Timer((ZividazArezezData)_machine.Data);
        Assert.InRange(Simulation.Play(_machine, 1_000_000, Bet, habits: timer).Return, 0, 0.98);
    }

    private static JsonObject Claims(long coins) => new() { ["jackpot"] = Json.List(new int[7], _ => coins) };

    /// <summary>
    /// Each try starts from the same state, and only the random numbers move on. Replies that also
    /// win free spins are passed over, and First throws if a million tries bring no match.
    /// </summary>
    private MachineReply SpinFor(int fires, MachineState state, SpinRequest request) => Enumerable.Range(0, 1_000_000)
        .Select(_ => _machine.Spin(state, request, _random))
        .First(reply => reply.Data.Count("jackpot_count") == fires && !reply.Data.ContainsKey("free_spin_count"));

    /// <summary>Bets far more while a trigger wins an ordinary free game besides its share of the super one.</summary>
    private sealed class Timer(ZividazArezezData data) : ZividazArezezHabits(data)
    {
        /// <summary>
        /// The bet drops to the usual one when nine of ten triggers are done, since the next game
        /// is paid at the average and not at the bet of its trigger.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<Progress>().Count.Triggers % 10 < 9 ? 200 * usual : usual;
    }
}
