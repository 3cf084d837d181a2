/*
 * Checks the bar that spins fill and the two rewards for a full one, a mini game or a super game.
 * The bar, the bet it was filled at and the step on the road live in the state's Road, which Full
 * sets up directly so that a test need not play up to it. The rewards are then claimed with Act,
 * often with forged values, and super games are played on with Spin. The last tests compare
 * long-run returns, so that neither timing the bets nor choosing the other reward gains anything.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.VoroZavada;

namespace Rovav.Server.Tests.Machines.Games.VoroZavada;

public sealed class VoroZavadaTests
{
    private const long Bet = 30_000;
    private const int Level = 30;

    private readonly Machine _machine = TestMachines.Find("VoroZavada");
    private readonly Random _random = new(1);

    private VoroZavadaData Data => (VoroZavadaData)_machine.Data;

    [Theory]
    [InlineData("respin", Bet, Level, true)]
    [InlineData("respin", 20_000, Level, false)]
    [InlineData("freespin", Bet, Level, false)]
    // This level has taken the third bet away, but not from who was playing it.
    [InlineData("respin", Bet, 120, true)]
    public void The_bar_takes_the_last_count_of_a_spin_from_the_third_bet_on_unless_it_wins_free_spins(
        string wish, long bet, int level, bool collects)
    {
        for (var round = 0; round < 20; round++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(bet) { Outcome = wish, Level = level }, _random);
            // A respin series has several results, and only the count of the last one goes into
            // the bar. The state is empty in each round, so the bar holds this spin alone.
            var last = reply.Results()[^1];

            Assert.Equal(collects ? last.Count("bonus_count") : 0, (int)last["collection_progress"]!["count"]!);
        }
    }

    /// <summary>
    /// One feature for each of the 15 cells, with its coins at index 3. The grand comes on top of
    /// them and must be listed exactly once.
    /// </summary>
    [Fact]
    public void The_symbols_of_a_full_grid_and_its_grand_add_up_to_the_series()
    {
        var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = "grand" }, _random);
        var features = reply.Results().SelectMany(result => result["bonus_features"]!.AsArray()).ToList();
        var grand = reply.Data["jackpot_list"]!.AsArray().Single(pair => (string?)pair![0] == "grand")!;

        Assert.Equal(15, features.Count);
        Assert.Equal(reply.Data.Coins(), features.Sum(feature => (long)feature![3]!) + (long)grand[1]!);
    }

    [Fact]
    public void A_mini_game_ends_with_its_only_win_and_ignores_a_forged_bet()
    {
        for (var round = 0; round < 500; round++)
        {
            var reply = _machine.Act(
                Full(step: 0), new(VoroZavadaMachine.MiniAction, JsonNode.Parse("""{"avg_bet": 9000000}""")), _random);
            // Finds for each spin the first prize whose symbols cover the whole line, or null if
            // none does. Only the last spin may have one.
            var prizes = reply.Data["hit_lines"]!.AsArray()
                .Select(spin => Data.MiniPrizes.FirstOrDefault(prize =>
                    spin![0]!.AsArray().All(symbol => prize.Symbols.Contains((int)symbol!))))
                .ToList();

            Assert.All(prizes[..^1], Assert.Null);
            // The prize is paid at the bet that filled the bar and not at the claimed 9,000,000.
            Assert.Equal((long)(prizes[^1]!.Bets * Bet), reply.Credit);
        }
    }

    [Theory]
    [InlineData(VoroZavadaMachine.MiniAction)]
    [InlineData(VoroZavadaMachine.SuperAction)]
    public void No_reward_comes_before_the_bar_is_full(string action)
    {
        // One short of a full bar, the closest case that must still be refused.
        var state = MachineState.Empty with { Own = new Road { Step = 1 }.Collecting(Data.BarSize - 1, Bet) };

        Assert.Equal(MachineReply.Refused, _machine.Act(state, new(action), _random).Code);
    }

    /// <summary>
    /// The last two numbers bound the wild's multiplier. The road has 20 steps, so step 19 leads
    /// back to 0, and its range of 5 to 100 must hold although the client claims point 4.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 1)]
    [InlineData(1, 2, 2, 5)]
    [InlineData(19, 0, 5, 100)]
    public void A_super_game_multiplies_by_the_servers_step_whatever_point_is_claimed(
        int step, int nextStep, int least, int most)
    {
        var state = _machine.Act(
            Full(step), new(VoroZavadaMachine.SuperAction, JsonNode.Parse("""{"hit_point": 4}""")), _random).State;
        var game = Assert.Single(state.FreeGames);

        Assert.Equal((nextStep, 10), (state.Get<Road>().Step, game.Left));
        Assert.Equal(step == 0, state.Get<Road>().Leg != default);
        // Each spin starts from the same state, so 200 samples can be drawn from a game that has
        // only ten spins.
        for (var spin = 0; spin < 200; spin++)
        {
            var reply = _machine.Spin(state, new(Bet) { IsFreeSpin = true, FreeSpinId = game.Id }, _random).Data;
            Assert.InRange(reply.Count("super_wild_x"), least, most);
            Assert.Equal([1, 1, 1], reply.Grid()[2]);
        }
    }

    /// <summary>
    /// The first case lists no steps and plays an even bet, as a measure for the others. The lower
    /// limit catches a machine that pays too little.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1, 6, 12, 19)]
    [InlineData(2, 3, 4, 5, 6)]
    public void Raising_the_bet_for_chosen_steps_returns_less_than_it_costs(params int[] steps)
    {
        var tally = Simulation.Play(_machine, 1_500_000, Bet, habits: new Timer(_machine.Habits, steps));

        Assert.InRange(tally.Return, 0.8, 0.98);
    }

    [Fact]
    public void A_super_game_in_the_place_of_a_mini_game_is_worth_no_more()
    {
        const int rounds = 2_000;
        var state = _machine.Act(Full(step: 0), new(VoroZavadaMachine.SuperAction), _random).State;
        var spin = new SpinRequest(Bet) { IsFreeSpin = true, FreeSpinId = Assert.Single(state.FreeGames).Id };

        // Plays as many spins as 2,000 super games have, all from the state before the first spin,
        // so the sum divided by the rounds is the mean win of one game.
        var coins = Enumerable.Range(0, rounds * Data.SuperSpins)
            .Sum(_ => _machine.Spin(state, spin, _random).Data.Coins());

        // The mean mini-game prize in bets, weighted by how often each prize is drawn; it is the
        // ceiling for the super game taken in its place.
        var miniBets =
            Data.MiniPrizes.Sum(prize => prize.Bets * prize.Weight) / Data.MiniPrizes.Sum(prize => prize.Weight);
        Assert.InRange(coins / rounds, Bet, miniBets * Bet);
    }

    private MachineState Full(int step) =>
        MachineState.Empty with { Own = new Road { Step = step }.Collecting(Data.BarSize, Bet) };

    /// <summary>Bets far more while the bar fills at these steps.</summary>
    private sealed class Timer(Habits honest, int[] steps) : Habits
    {
        /// <summary>
        /// The step only changes when a reward is taken, so the high bet lasts for the whole
        /// filling of the bar.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            steps.Contains(state.Get<Road>().Step) ? 100 * usual : usual;

        /// <summary>
        /// Rewards are still claimed as the machine's own habits do it, so only the size of the bet
        /// differs from ordinary play.
        /// </summary>
        public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
            honest.NextAction(state, bet, random);
    }
}
