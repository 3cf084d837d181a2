/*
 * Checks the free spins, the letter game, the wheels and the map of a machine by working out each
 * payout from what the reply shows. Spin wishes for an outcome on a given state, and the tests on
 * progress set MapProgress directly or carry it through JSON between spins. Several of them fill
 * the bar or pass at a low bet and then play at HighBet, to show that a raised bet lifts only what
 * it has earned itself. The machine and its data are shared by all tests, while each test has its
 * own random source.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.VovaFravo;

namespace Rovav.Server.Tests.Machines.Games.VovaFravo;

public class VovaFravoTests
{
    private const long HighBet = 1_000_000;

    private static readonly Machine Machine = TestMachines.Find("VovaFravo");
    /// <summary>
    /// Must stay below Machine, because static fields are initialized in the order of the text and
    /// this one reads the other.
    /// </summary>
    private static readonly VovaFravoData Data = (VovaFravoData)Machine.Data;

    private readonly Random _random = new(3);

    [Fact]
    public void Gold_diamonds_of_the_run_carry_the_free_spins()
    {
        for (var round = 0; round < 200; round++)
        {
            var reply = Spin(MachineState.Empty, HighBet, "freespin").Data;
            // The run is the unbroken row of reels from the left that hold a silver scatter, 0, or
            // a gold one, 13. Scatters beyond the first gap do not count.
            var counted = reply.Grid()[..reply.Count("scatter_length")];
            var golds = reply["gold_scatters"]!.AsArray();

            Assert.Equal(reply.Grid().TakeWhile(reel => reel.Contains(0) || reel.Contains(13)).Count(), counted.Length);
            Assert.Equal(counted.Cells(symbol => symbol == 13), golds.Select(gold => ((int)gold![0]!, (int)gold[1]!)));
            // Only gold scatters bring spins, each with its own number at index 2; silver ones are
            // merely counted.
            Assert.Equal(reply.Count("free_spin_count"), golds.Sum(gold => (int)gold![2]!));
            Assert.Equal(counted.CountOf(0), reply.Count("silver_scatter_count"));
            Assert.Null(reply["bonus_results"]);
        }
    }

    [Theory]
    [InlineData("minigame")]
    [InlineData("jackpot")]
    [InlineData("grand")]
    public void The_letter_game_pays_the_rung_that_its_rows_reach(string outcome)
    {
        for (var round = 0; round < 100; round++)
        {
            var reply = Spin(MachineState.Empty, HighBet, outcome).Data;
            string[][] rows = [.. reply["bonus_results"]!.AsArray().Select(row =>
                row!.AsArray().Select(cell => (string)cell!).ToArray())];
            // A row adds up its digits and ignores letters, unless it is all letters, which is
            // worth 44. G, 2, A, 5, 3 gives 10.
            var level = rows.Sum(row =>
                row.All(cell => char.IsLetter(cell[0])) ? 44 : row.Where(cell => char.IsDigit(cell[0])).Sum(int.Parse));
            // Takes the highest rung reached, which relies on the ladder being sorted by rising
            // level.
            var rung = Data.Ladder.Last(rung => rung.Level <= level);

            Assert.Equal(5, rows.Length);
            // A letter can only stand in its own place in the word GRAND, and other cells show 0,
            // 1, 2, 3 or 5.
            Assert.All(rows, row => Assert.Matches("^[G01235][R01235][A01235][N01235][D01235]$", string.Concat(row)));
            Assert.Equal(rung.Jackpot ?? "TB", (string?)reply["bonus_win_type"]);
            Assert.Equal(rung.Jackpot is { } tier ? reply["jackpot_info"]!.Coins(tier) : (long)(rung.Bets * HighBet),
                reply.Coins("bonus_wins"));
            Assert.Equal(reply.Coins("hit_line_wins") + reply.Coins("bonus_wins"), reply.Coins());
        }
    }

    /// <summary>
    /// The second number scales the big wheel: with 5, its fields of .5, .75 and 1 read 2.5, 3.75
    /// and 5.
    /// </summary>
    [Theory]
    [InlineData("wheel", 1)]
    [InlineData("wheelagain", 2)]
    [InlineData("lastpoint", 5)]
    public void The_wheels_pay_what_they_stop_on(string outcome, int wheel)
    {
        for (var round = 0; round < 100; round++)
        {
            var reply = Spin(MachineState.Empty, HighBet, outcome).Data;
            var prize = reply["collect_info"]!;
            double[] values = [.. prize["big_wheel"]!.AsArray().Select(value => (double)value!)];
            int[] multipliers = [.. prize["small_wheel"]!.AsArray().Select(value => (int)value!)];

            // The small wheel turns only after a positive value. A negative one is a jackpot and
            // ends the series without it.
            Assert.Equal(values.Count(value => value > 0), multipliers.Length);
            Assert.All(values.Where(value => value > 0),
                value => Assert.Contains(value / wheel, (double[])[.5, .75, 1]));
            // A multiplier of 0 sends the player back to the big wheel, so only the last turn can
            // pay.
            Assert.All(multipliers.Take(values.Length - 1), multiplier => Assert.Equal(0, multiplier));
            // Negative values number the jackpots from -1: -1 is index 0 and -2 is index 1.
            // Otherwise value, multiplier and bet are multiplied: .75 x 4 x 1,000,000 pays
            // 3,000,000.
            Assert.Equal(
                values[^1] < 0
                    ? reply["jackpot_info"]!.Coins(Data.Jackpots[-1 - (int)values[^1]].Name)
                    : (long)(values[^1] * multipliers[^1] * HighBet),
                prize.Coins());
        }
    }

    [Fact]
    public void The_last_point_starts_the_map_again_but_not_the_position()
    {
        var reply = Spin(MachineState.Empty, HighBet, "lastpoint");
        var progress = Machine.Enter(MachineState.Parse(reply.State.ToJson())).Data["extra_data"]!;

        // The reply still shows the finished map with its 24 coins, while the stored progress has
        // already been emptied and keeps only the position.
        Assert.Equal(24, reply.Data["extra_data"]!["map_coins"]!.AsArray().Count);
        Assert.Equal("""{"collected_scatters":0,"position":26,"avg_bets":0,"spin_count":0,"map_coins":[]}""",
            progress.ToJsonString());
    }

    /// <summary>
    /// The same bet may collect at one level and not at another, so the level is fixed on entry.
    /// The cases lie on both sides of the limits between levels 9 and 10 and between 49 and 50.
    /// </summary>
    [Theory]
    [InlineData(9, 20_000, true)]
    [InlineData(9, 10_000, false)]
    [InlineData(10, 40_000, false)]
    [InlineData(49, 200_000, true)]
    [InlineData(50, 700_000, false)]
    public void The_level_on_entry_says_which_bets_collect(int level, long bet, bool collects)
    {
        var (state, golds) = (Machine.Enter(MachineState.Empty, level).State, 0);
        for (var round = 0; round < 20; round++)
        {
            // Each spin claims level 60, which must not move the limit that was set on entry.
            var reply = Machine.Spin(state, new(bet) { Level = 60, Outcome = "none" }, _random);
            (state, golds) = (MachineState.Parse(reply.State.ToJson()), golds + reply.Data.Grid().CountOf(13));
        }

        Assert.Equal(collects ? golds : 0, state.Get<MapProgress>().Collected);
    }

    [Fact]
    public void A_bet_raised_for_the_wheel_does_not_raise_its_jackpot()
    {
        var state = MachineState.Empty with { Own = new MapProgress { UnlockBet = 20_000, Pass = new(20_000, 5_000) } };

        var reply = Spin(state, HighBet, "wheeljackpot").Data;

        // The mini is about ten times the 20,000 at which the pass was filled, not ten times the
        // bet of this spin.
        Assert.InRange(reply["jackpot_info"]!.Coins("mini"), 200_000, 210_000);
        Assert.Contains(
            reply["collect_info"]!.Coins(), reply["jackpot_info"]!.AsObject().Select(tier => (long)tier.Value!));
    }

    /// <summary>
    /// Equal returns to nine places mean that both runs drew and paid the same, so the claimed
    /// progress influenced no spin.
    /// </summary>
    [Fact]
    public void Forged_progress_changes_nothing() => Assert.Equal(
        Simulation.Play(Machine, 30_000, 200_000).Return,
        Simulation.Play(Machine, 30_000, 200_000, habits: new Forger()).Return,
        precision: 9);

    [Fact]
    public void A_chest_pays_at_the_bets_of_its_own_bar()
    {
        var progress = new MapProgress { UnlockBet = 20_000, Pass = new(HighBet, 500), Bar = new(20_000, 5_000) };

        var reply = Spin(MachineState.Empty with { Own = progress }, HighBet, "collect");

        // These limits are 2.5 and 8 times the bar's 20,000. At the pass's or the spin's bet of
        // 1,000,000, the same multiples would start at 2,500,000.
        Assert.InRange(reply.Data["collect_info"]!.Coins(), 50_000, 160_000);
        Assert.Equal(0, reply.State.Get<MapProgress>().Bar.Count);
    }

    [Fact]
    public void A_high_bet_on_a_bar_that_free_spins_have_filled_raises_the_chest_only_by_its_own_diamonds()
    {
        // The bar is three short of full at the low bet. Adding nothing at the high bet must not
        // change its average, and of the twelve diamonds that follow only three still fit.
        var progress = new MapProgress().Spun(20_000).Collecting(Data.BarSize - 3, 20_000, Data.BarSize)
            .Spun(HighBet).Collecting(0, HighBet, Data.BarSize)
            .Spun(HighBet).Collecting(12, HighBet, Data.BarSize);

        // The bar's bet is the mean over its diamonds, so three of BarSize parts move from 20,000
        // to HighBet.
        Assert.Equal(20_000 + ((HighBet - 20_000) * 3 / Data.BarSize), progress.Bar.Bet);
    }

    private MachineReply Spin(MachineState state, long bet, string outcome) =>
        Machine.Spin(state, new(bet) { Outcome = outcome }, _random);

    private sealed class Forger : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state) => request with
        {
            Extra = new JsonObject { ["collected_scatters"] = 9_999, ["position"] = 25, ["avg_bets"] = 1_000_000_000 },
        };
    }
}
