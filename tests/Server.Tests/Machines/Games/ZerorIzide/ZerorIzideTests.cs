/*
 * Checks a game whose bubbles rise through the grid from spin to spin, kept apart by bet. The main
 * test keeps its own copy of the bubbles, lets them rise, bursts them and evaluates the lines
 * itself, then compares wins and bubbles with the machine's. A second test plays out the pick
 * board that gives the free spins. The last two run long simulations with the habits Forger and
 * Timer, to show that claimed bubbles and clever bets bring no gain.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZerorIzide;

namespace Rovav.Server.Tests.Machines.Games.ZerorIzide;

public sealed class ZerorIzideTests
{
    private const long Bet = 200_000;
    private const int Wand = 2;

    private readonly Machine _machine = TestMachines.Find("ZerorIzide");
    private readonly Random _random = new(1);

    /// <summary>Plays two bets by turns, and keeps the bubbles of each from what the replies tell.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_client_that_lets_the_bubbles_rise_finds_every_win_that_it_is_paid(bool isFree)
    {
        var state = isFree ? MachineState.Empty.With(new FreeGame(7, Bet, 9000, 9000, 0, 0)) : MachineState.Empty;
        var board = new Board(_machine.Data, new() { Reels = _machine.Data.Reels });
        // Each bet has bubbles of its own, so a switch of bet must leave the other bet's where
        // they are.
        var kept = new Dictionary<long, List<(int X, int Y, int Size, string Type)>> { [Bet] = [], [10_000] = [] };
        var jackpots = 0;
        for (var spin = 0; spin < 5000; spin++)
        {
            var bet = isFree || _random.Next(2) == 0 ? Bet : 10_000;
            var request =
                new SpinRequest(bet) { IsFreeSpin = isFree, FreeSpinId = 7, Outcome = spin % 500 == 0 ? "jackpot"
                : null };
            var reply = _machine.Spin(state, request, _random);
            state = isFree ? reply.State : reply.State with { FreeGames = [] };
            var columns = reply.Data["item_list"].Deserialize<int[][]>()!;
            var fresh = (reply.Data["new_bubbles"] as JsonArray ?? []).Select(Read);
            // Bubbles that had reached row 5 are gone, the rest rise by one, and then the new ones
            // join at the place they were sent with. This must come before any win is reckoned.
            var bubbles = kept[bet] = [.. kept[bet].Where(bubble => bubble.Y < 5)
                .Select(bubble => bubble with { Y = bubble.Y + 1 }), .. fresh];
            Assert.True(bubbles.Count(bubble => bubble.Type != "TB") <= 1);

            // A copy, so that cells turned wild by one bubble don't hide the wands from the next.
            var covered = columns.Map((_, _, symbol) => symbol);
            var won = new Dictionary<string, long>();
            // ToArray takes a snapshot, as the loop changes the list when a jackpot bubble bursts.
            foreach (var (index, (x, y, size, type)) in bubbles.Index().ToArray())
            {
                bool IsUnder(int column, int row, int reach) =>
                    column >= x - reach && column < x + size + reach && row >= y - reach && row < y + size + reach;

                // A wand anywhere under the bubble bursts it, and a burst reaches one cell further
                // on each side.
                var isBurst = columns.Cells(symbol => symbol == Wand).Any(cell => IsUnder(cell.Column, cell.Row, 0));
                foreach (var (column, row) in columns.Cells(_ => true)
                    .Where(cell => IsUnder(cell.Column, cell.Row, isBurst ? 1 : 0)))
                {
                    var isCorner = (column < x || column >= x + size) && (row < y || row >= y + size);
                    // Covered cells become symbol 1. A burst of size 2 leaves out the corners of
                    // its 4 by 4 square, so 12 cells change at most; one of size 1 covers its full
                    // 3 by 3.
                    covered[column][row] = size == 2 && isCorner ? covered[column][row] : 1;
                }

                if (isBurst && type != "TB")
                {
                    won[type] = (long)reply.Data["jackpot_info"]![type]!;
                    // The bubble stays and goes on rising as a plain one, so its jackpot can't be
                    // won twice.
                    bubbles[index] = (x, y, size, "TB");
                    jackpots++;
                }
            }

            // Lines count from the top, columns are sent from the bottom.
            var lines = board.Evaluate(covered.Flipped()).Sum(line => line.Reward) * bet / 50;
            Assert.Equal(lines + won.Values.Sum(), reply.Data.Coins());
            Assert.Equal(won.Count, (reply.Data["jackpot_info"] as JsonObject)?.Count ?? 0);
            var entry = _machine.Enter(state).Data[isFree ? "free_bubbles_by_bet" : "bubbles_by_bet"]!;
            // The bubbles sent on entering must match in order too, or a client that comes back
            // would show others.
            Assert.Equal(bubbles, entry[$"{bet}"]!.AsArray().Select(Read));
        }

        // Every 500th of the 5,000 spins wishes for a jackpot, which makes ten.
        Assert.True(jackpots >= 10);

        static (int X, int Y, int Size, string Type) Read(JsonNode? bubble) =>
            ((int)bubble![0]!, (int)bubble[1]!, (int)bubble[2]!, (string)bubble[3]!);
    }

    [Fact]
    public void A_pick_board_ends_with_its_last_pick_and_holds_all_the_free_spins()
    {
        for (var round = 0; round < 300; round++)
        {
            var data = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = "freespin" }, _random).Data;
            var picks = data["pick_result"]!.AsArray().Select(pick => ((string)pick![0]!, (int)pick[1]!)).ToList();
            // Picks to start with, by the number of scatters.
            var left = data.Count("scatter_count") switch { 3 => 5, 4 => 10, 5 => 20, _ => 0 };
            var spins = 0;
            foreach (var (kind, amount) in picks)
            {
                Assert.True(left > 0 && amount > 0);
                // A "P" uses up one pick and adds its amount, so with 5 left an amount of 3 leaves
                // 7. Any other kind uses one up and gives free spins.
                left += kind == "P" ? amount - 1 : -1;
                spins += kind == "P" ? 0 : amount;
            }

            Assert.Equal((0, data.Count("free_spin_count")), (left, spins));
        }
    }

    /// <summary>
    /// The returns must be equal, not just close, so the claim may not influence the play at all.
    /// </summary>
    [Fact]
    public void Claiming_bubbles_full_of_jackpots_changes_nothing() => Assert.Equal(
        Simulation.Play(_machine, 20_000, Bet).Return,
        Simulation.Play(_machine, 20_000, Bet, habits: new Forger()).Return);

    [Fact]
    public void Choosing_always_the_bet_with_the_most_bubbles_gains_nothing() =>
        Assert.InRange(Simulation.Play(_machine, 400_000, 10_000, habits: new Timer()).Return, 0.88, 0.98);

    private sealed class Forger : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state) => request with
        {
            Extra = new JsonObject { ["bubbles"] = new JsonArray(new JsonArray(2, 0, 2, "grand", long.MaxValue),
                new JsonArray(0, 3, 2, "TB", 0)) },
        };
    }

    private sealed class Timer : Habits
    {
        private static readonly long[] Bets = [10_000, 12_000, 20_000, 50_000, 100_000, 200_000];

        /// <summary>
        /// Weighs a bubble by its size and by the rows it still has to rise: size 2 in row 1 counts
        /// 10, in row 5 just 2. The random number breaks ties, as when no bet has bubbles.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            Bets.MaxBy(bet =>
                (state.Get<Cauldron>().At(bet, false).Sum(bubble => bubble.Size * (6 - bubble.Y)), random.Next()));
    }
}
