/*
 * Checks the respin series, the doubled free spins and the pick game of one machine, mostly by
 * adding up replies as a client would. The first two tests let a client model play whole rounds
 * and inspect the replies it gathered. The pick game is tested on hand-made boards, whose burst
 * cells and stakes are kept in the state. A simulation then raises the bet when a board is nearly
 * clear and checks that the return stays in its usual range. The two helpers at the end read bonus
 * symbols and value them for the tests of series and free spins.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.RararIduv;

namespace Rovav.Server.Tests.Machines.Games.RararIduv;

public sealed class RararIduvTests
{
    private const long Bet = 10_000;
    private const int Bonus = 2;

    private static readonly Machine Woods = TestMachines.Find("RararIduv");
    private static readonly ActionRequest CollectGame = new(RararIduvMachine.CollectGame);

    [Fact]
    public void A_series_counts_refills_and_pays_only_in_its_open_rows()
    {
        var client = ClientModel.For(Woods, Bet);
        var unpaid = 0;
        for (var round = 0; round < 200; round++)
        {
            client.PlayRound("respin");
            var reply = client.Replies[0];
            var (counted, left) = (0, 0);
            foreach (var element in reply.Results())
            {
                var rows = element.Count("unlock_rows");
                // Columns are 8 cells high, but just the unlocked rows count, starting from row 0.
                var open = element.Grid().Sum(column => column.Take(rows).Count(symbol => symbol == Bonus));
                // Passes for the first result, where nothing has been counted yet; each later one
                // needs a respin that is left.
                Assert.True(left > 0 || counted == 0, "A respin follows although none is left.");
                Assert.All(element.Grid(), column => Assert.Equal(8, column.Length));
                // Four rows are open up to 7 symbols, and each further 4 open one more: 8 give 8 /
                // 4 + 3 = 5 rows and 20 give all 8. A higher count than before sets the respins
                // back to 3, and otherwise one is used up.
                Assert.Equal((open, Math.Clamp((open / 4) + 3, 4, 8)), (element.Count("unlock_bonus"), rows));
                (counted, left) = (open, open > counted ? 3 : left - 1);
            }
            // Judged by the rows open at the end, so a symbol that landed in a locked row still
            // pays if its row opened later.
            var inOpenRow = reply.Results().SelectMany(Bonuses)
                .ToLookup(bonus => (int)bonus[1]! < reply.Results()[^1].Count("unlock_rows"));
            var jackpots = reply.Data["jackpot_list"]!.AsArray();
            unpaid += inOpenRow[false].Count();

            Assert.Equal(0, left);
            Assert.All(Bonuses(reply.Results()[0]), bonus => Assert.InRange((int)bonus[1]!, 0, 3));
            Assert.Equal(inOpenRow[true].Count(bonus => (string?)bonus[2] == "JP"), jackpots.Count);
            Assert.Equal(reply.Results()[0].Coins() + Worth(inOpenRow[true], jackpots), reply.Data.Coins());
        }
        // Makes sure that some symbols did stay locked; otherwise the rounds would not have tested
        // that these go unpaid.
        Assert.True(unpaid > 0);
    }

    [Fact]
    public void A_free_spin_pays_the_lines_and_bonus_symbols_of_both_halves()
    {
        var client = ClientModel.For(Woods, Bet);
        for (var round = 0; round < 60; round++)
        {
            // Alternates the two wishes, so that both jackpots in free spins and further free
            // spins come up.
            client.PlayRound(round % 2 == 0 ? "freejackpot" : "retrigger");
            foreach (var spin in client.Replies.Select(reply => reply.Data).Where(data => data.ContainsKey("spin_0")))
            {
                JsonNode[] halves = [spin["spin_0"]!, spin["spin_1"]!];
                var prizes = Worth(halves.SelectMany(Bonuses), spin["jackpot_list"]!.AsArray());
                foreach (var half in halves)
                {
                    var grid = half.Grid();
                    // The three middle columns are filled by a single symbol, as one large block.
                    Assert.Single(grid[1..4].SelectMany(column => column).Distinct());
                    // A block of bonus symbols covers many cells but is listed once, at column 1,
                    // row 0; the outer columns list each of theirs.
                    Assert.Equal(
                        grid.Cells(symbol => symbol == Bonus).Where(cell => cell is (0 or 4, _) or (1, 0)).Order(),
                        Bonuses(half).Select(bonus => ((int)bonus[0]!, (int)bonus[1]!)).Order());
                }
                Assert.Equal(prizes, spin.Coins("free_bonus_wins") + spin.Coins("free_jackpot_wins"));
                Assert.Equal(prizes + halves.Sum(half => half.Coins("hit_line_wins")), spin.Coins());
                // Each half whose middle block is symbol 0 adds 3 free spins, so both together add
                // 6.
                Assert.Equal(3 * halves.Count(half => half.Grid()[2][0] == 0), spin.Count("free_spin_count"));
            }
        }
    }

    [Fact]
    public void The_pick_game_needs_a_full_board_and_ignores_claims()
    {
        var forged =
            CollectGame with { Params = new JsonObject { ["avg_bet"] = 1_000_000_000, ["collect_times"] = 9 } };
        // The 19 lowest bits are set, which leaves one of 20 cells to burst; the spin below bursts
        // it at column 4, row 3.
        var almost = MachineState.Empty with { Own = new BubbleBoard((1 << 19) - 1, 100 * Bet) };
        var full = almost with { Own = almost.Get<BubbleBoard>().Spun(Bet, [(4, 3)]) };

        var game = Woods.Act(full, forged, new Random(1));
        var picks = game.Data["pick_bonuses"]!.AsArray();

        Assert.Equal(MachineReply.Refused, Woods.Act(almost, forged, new Random(1)).Code);
        // With equal seeds the claimed average and number of picks change nothing, so the credit
        // matches that of a bare request.
        Assert.Equal(Woods.Act(full, CollectGame, new Random(1)).Credit, game.Credit);
        Assert.Equal((game.Credit, picks.Count), (picks.Sum(pick => (long)pick!), game.Data.Count("pick_times")));
        // The game uses up the board, so asking again with the new state pays nothing.
        Assert.Equal(0, Woods.Act(game.State, forged, new Random(1)).Credit);
    }

    [Fact]
    public void Raising_the_bet_on_a_nearly_clear_board_gains_nothing()
    {
        var tally = Simulation.Play(Woods, 400_000, Bet, habits: new Timing());

        // The lower bound matters too, as a return far below the usual would hint that the
        // simulated player misses the pick game.
        Assert.InRange(tally.Return, .85, .98);
    }

    /// <summary>
    /// A result without bonus symbols gives an empty sequence, so callers need no check of their
    /// own.
    /// </summary>
    private static IEnumerable<JsonNode> Bonuses(JsonNode result) =>
        (result["bonus_features"] as JsonArray ?? []).OfType<JsonNode>();

    /// <summary>As the client adds it up: a jackpot's name is worth the first win of that tier.</summary>
    private static long Worth(IEnumerable<JsonNode> bonuses, JsonArray jackpots) => bonuses.Sum(bonus =>
        bonus[3].Number()
        ?? jackpots.First(win => (string?)win!["jackpot_type"] == (string?)bonus[3])!.Coins("jackpot_coins"));

    /// <summary>Bets high only where that would raise an average the most.</summary>
    private sealed class Timing : Habits
    {
        /// <summary>
        /// Raises the bet twentyfold when 3 or fewer of the 20 cells are left, but only while less
        /// than 600 usual bets are staked, since a high bet moves a small average more.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<BubbleBoard>() is { Staked: < 600 * Bet } board && int.PopCount(board.Burst) >= 17
                ? 20 * usual : usual;

        /// <summary>
        /// Leaves actions to the machine's own habits, so that the bets are all that differs from
        /// usual play.
        /// </summary>
        public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
            Woods.Habits.NextAction(state, bet, random);
    }
}
