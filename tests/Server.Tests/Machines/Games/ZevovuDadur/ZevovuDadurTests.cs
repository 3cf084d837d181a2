/*
 * Plays one bingo machine through its boards, its wheel and its super game, mostly with claims
 * from the client that are higher than what was won. A test usually puts a prepared board into
 * _state with Open and then sends requests through Spin or Act. Both hand the reply to Keep, which
 * demands success and stores the new state for the next request, so the order of calls within a
 * test matters. xUnit makes a new instance for each test case, so _state and the seeded _random
 * start afresh, while Circus is shared.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZevovuDadur;

namespace Rovav.Server.Tests.Machines.Games.ZevovuDadur;

public class ZevovuDadurTests
{
    private const long Bet = 1_000_000;

    private static readonly Machine Circus = TestMachines.Find("ZevovuDadur");

    private readonly Random _random = new(3);
    private MachineState _state = MachineState.Empty;

    /// <summary>
    /// With the largest claim the payout stops at its ceiling of 37.5 bets, which is 37,500,000
    /// coins. A claim of 123 lies below that ceiling and is paid as it stands.
    /// </summary>
    [Theory]
    [InlineData(long.MaxValue, 17 * Bet + Bet / 2 + 20 * Bet)]
    [InlineData(123, 123)]
    public void Crossing_lines_pay_their_cells_and_the_wheel_each_but_no_more_than_is_claimed(long claim, long paid)
    {
        // The middle row and the middle column: seven cells of one bet, a mini, and twice the wheel's ten bets.
        Open(Board([10, 11, 13, 14, 2, 7, 17]).With(22, new(Jackpot: "mini")) with { Wheel = new(10 * Bet) });

        // Asking twice tells the same ten bets. It is the two lines, not the two requests, that
        // make the wheel count twice in the payout.
        Assert.Equal([10 * Bet, 10 * Bet], [Act("wheel").Data.Coins("coins"), Act("wheel").Data.Coins("coins")]);
        Assert.Equal(paid, Act("bingo", claim).Credit);

        // A repeated bingo tells the coins of the first one but credits none, so a request that is
        // sent again is not paid again.
        var again = Act("bingo", paid);
        Assert.Equal((0, paid), (again.Credit, again.Data.Coins("coins")));
    }

    [Fact]
    public void A_bingo_that_the_server_does_not_know_pays_nothing_and_empties_the_board()
    {
        // Four cells make no line, so a claim of 99 bets has nothing behind it.
        Open(Board([0, 1, 2, 3]));

        Assert.Equal(5 * Bet, Act("wheel").Data.Coins("coins"));
        Assert.Equal(0, Act("bingo", 99 * Bet).Credit);
        Assert.Empty(_state.Get<Progress>().Boards);
    }

    [Fact]
    public void A_new_board_takes_one_small_cell_from_the_client_and_later_none()
    {
        // The client claims 100 bets in each of the 25 cells, yet after two spins the board holds
        // a single prize of half a bet.
        var full = new JsonObject { ["bingo_table"] = Json.List(Enumerable.Range(0, 25), _ => 100 * Bet) };

        Spin("none", full);
        Spin("none", full);

        Assert.Equal([new Prize(Bet / 2)], _state.Get<Progress>().Boards[Bet].Cells.Where(cell => !cell.IsEmpty));
    }

    [Fact]
    public void Each_spin_tells_its_board_as_it_was_before_and_an_entry_the_super_game_of_an_open_bingo()
    {
        Open(Board([3]));

        // A cell is sent as a pair, the jackpot's name and then its coins. Only cell 3 has coins
        // here, since whatever this spin adds is not yet in its reply.
        var cells = Spin("bingo").Data["bingo_boards"]![$"{Bet}"]!.AsArray();
        Assert.Equal([3], Enumerable.Range(0, 25).Where(id => (long)cells[id]![1]! > 0));
        Assert.Null(Circus.Enter(_state).Data["avg_bet"]);

        Open(Board([0, 1, 2, 3, 4]) with { IsSuper = true });
        Assert.Equal(Bet, Circus.Enter(_state).Data.Coins("avg_bet"));
    }

    [Fact]
    public void An_open_bingo_waits_while_the_client_shows_it_and_is_paid_once_it_does_not()
    {
        Open(Board([0, 1, 2, 3]).With(4, new(Jackpot: "mini")));
        var shown = new JsonObject { ["bingo_table"] = Json.Numbers(1, 1, 1, 1, 1) };

        Assert.Equal("mini", (string?)Circus.Enter(_state).Data["bingo_boards"]![$"{Bet}"]![4]![0]);
        // As long as the request carries a table with the line on it, the bingo stays open and no
        // spin brings new cells. The next spin leaves the table out and is credited four bets and
        // a mini of ten.
        Assert.All(Enumerable.Range(0, 30), _ => Assert.Null(Spin(null, shown).Data["bonus_features"]));

        var spin = Spin("none");
        Assert.Equal((14 * Bet, 14 * Bet), (spin.Credit, spin.Data.Coins("settled_coins")));
        Assert.Equal(0, Spin("none").Credit);
    }

    [Fact]
    public void The_super_game_needs_nine_triggers_and_pays_at_the_average_of_their_bets()
    {
        var claim = new JsonObject { ["super"] = true, ["avg_bets"] = 100 * Bet };
        for (var trigger = 1; trigger <= 9; trigger++)
        {
            // Neither this spin, which triggers nothing, nor the trigger at one coin below Bet
            // moves the count or the average. Nine triggers at one bet and the tenth at eleven
            // give (9 + 11) / 10 = 2 bets, whatever the client claims.
            Spin("none", claim, 50 * Bet);
            Spin("freespin", claim, Bet - 1);
            _state = _state with { FreeGames = [] };
            Assert.Equal(trigger, Spin("freespin", claim).Data.Count("free_triggers"));
            Assert.All(_state.FreeGames, game => Assert.Null(game.SuperBet));
            _state = _state with { FreeGames = [] };
        }

        Spin("freespin", claim, 11 * Bet);

        var entry = Circus.Enter(_state).Data;
        Assert.Equal((10, 2 * Bet), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
        Assert.Equal(11 * Bet, entry["free_spin_info"]![0]!.Coins("total_bets"));
    }

    [Fact]
    public void Replies_hold_nothing_that_the_client_would_change_or_drop()
    {
        var client = ClientModel.For(Circus, Bet);
        for (var round = 0; round < 1500; round++)
        {
            client.PlayRound(round % 100 == 0 ? "superfree" : null);
            foreach (var reply in client.Replies.Where(reply => reply.Data.ContainsKey("item_list")))
            {
                var grid = reply.Data["item_list"]!.AsArray()
                    .Select(column => column!.AsArray().Select(id => (int)id!).ToArray()).ToArray();
                var (landed, raised) = (CellsOf(reply, "bonus_features"), CellsOf(reply, "prize_increased"));
                var isPaid = reply.Charge > 0;

                Assert.Equal(grid.Cells(id => id == ZevovuDadurMachine.Balloon).Order(), landed.Order());
                Assert.Contains(grid[2][2], isPaid ? (int[])[1] : [13, 14, 15, 16]);
                Assert.True(!reply.Data.ContainsKey("free_spin_count") || landed.Length + raised.Length == 0);
                Assert.True(raised.Length == 0 || (isPaid && !reply.State.Get<Progress>().Boards[Bet].IsOpen));
                // Except also removes duplicates, so equality proves three things at once: no
                // raised cell is listed twice, none is the centre, and none has just landed.
                Assert.Equal(raised, raised.Except([(2, 2), .. landed]));
            }
        }

        static (int, int)[] CellsOf(MachineReply reply, string member) =>
            [.. (reply.Data[member] as JsonArray ?? []).Select(entry => ((int)entry![0]!, (int)entry[1]!))];
    }

    [Fact]
    public void Neither_chosen_cells_nor_timed_bets_beat_the_machine()
    {
        var tally = Simulation.Play(Circus, 400_000, Bet, habits: new Schemer());

        // The upper bound allows twice the error of the tally, because the return of a simulation
        // scatters around its true value.
        Assert.InRange(tally.Return, 0.85, 0.96 + (2 * tally.Error));
    }

    private static BingoBoard Board(int[] cells) =>
        cells.Aggregate(BingoBoard.Begin(null, Bet), (board, cell) => board.With(cell, new(Bet)));

    /// <summary>
    /// Replaces the machine's whole progress, so earlier boards and counted triggers are gone after
    /// this call.
    /// </summary>
    private void Open(BingoBoard board) => _state = _state with { Own = new Progress().With(Bet, board) };

    private MachineReply Spin(string? outcome, JsonObject? extra = null, long bet = Bet) =>
        Keep(Circus.Spin(_state, new(bet) { Outcome = outcome, Extra = extra }, _random));

    private MachineReply Act(string name, long coins = 0) =>
        Keep(Circus.Act(_state, new(name, new JsonObject { ["total_bets"] = Bet, ["coins"] = coins }), _random));

    /// <summary>
    /// Sends the state through JSON after each request, so a value that does not survive being
    /// stored makes a later step of the test fail.
    /// </summary>
    private MachineReply Keep(MachineReply reply)
    {
        Assert.True(reply.Code == 0, reply.Message);
        _state = MachineState.Parse(reply.State.ToJson());
        return reply;
    }

    /// <summary>Begins every board on a diagonal, and raises his bet when the super game is near.</summary>
    private sealed class Schemer : ZevovuDadurHabits
    {
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<Progress>().Count.Triggers % 10 >= 7 ? 20 * usual : usual;

        protected override int FirstCell(MachineState state) => 6;
    }
}
