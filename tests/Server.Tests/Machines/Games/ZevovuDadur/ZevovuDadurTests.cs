using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZevovuDadur;

namespace Rovav.Server.Tests.Machines.Games.ZevovuDadur;

public class ZevovuDadurTests
{
    private const long Bet = 1_000_000;

    private static readonly Machine Circus = TestMachines.Find("ZevovuDadur");

    private readonly Random random = new(3);
    private MachineState state = MachineState.Empty;

    [Theory]
    [InlineData(long.MaxValue, 17 * Bet + Bet / 2 + 20 * Bet)]
    [InlineData(123, 123)]
    public void CrossingLinesPayTheirCellsAndTheWheelEachButNoMoreThanIsClaimed(long claim, long paid)
    {
        // The middle row and the middle column: seven cells of one bet, a mini, and twice the wheel's ten bets.
        Open(Board([10, 11, 13, 14, 2, 7, 17]).With(22, new(Jackpot: "mini")) with { Wheel = new(10 * Bet) });

        Assert.Equal([10 * Bet, 10 * Bet], [Act("wheel").Data.Coins("coins"), Act("wheel").Data.Coins("coins")]);
        Assert.Equal(paid, Act("bingo", claim).Credit);

        var again = Act("bingo", paid);
        Assert.Equal((0, paid), (again.Credit, again.Data.Coins("coins")));
    }

    [Fact]
    public void ABingoThatTheServerDoesNotKnowPaysNothingAndEmptiesTheBoard()
    {
        Open(Board([0, 1, 2, 3]));

        Assert.Equal(5 * Bet, Act("wheel").Data.Coins("coins"));
        Assert.Equal(0, Act("bingo", 99 * Bet).Credit);
        Assert.Empty(state.Get<Progress>().Boards);
    }

    [Fact]
    public void ANewBoardTakesOneSmallCellFromTheClientAndLaterNone()
    {
        var full = new JsonObject { ["bingo_table"] = Json.List(Enumerable.Range(0, 25), _ => 100 * Bet) };

        Spin("none", full);
        Spin("none", full);

        Assert.Equal([new Prize(Bet / 2)], state.Get<Progress>().Boards[Bet].Cells.Where(cell => !cell.IsEmpty));
    }

    [Fact]
    public void EachSpinTellsItsBoardAsItWasBeforeAndAnEntryTheSuperGameOfAnOpenBingo()
    {
        Open(Board([3]));

        var cells = Spin("bingo").Data["bingo_boards"]![$"{Bet}"]!.AsArray();
        Assert.Equal([3], Enumerable.Range(0, 25).Where(id => (long)cells[id]![1]! > 0));
        Assert.Null(Circus.Enter(state).Data["avg_bet"]);

        Open(Board([0, 1, 2, 3, 4]) with { IsSuper = true });
        Assert.Equal(Bet, Circus.Enter(state).Data.Coins("avg_bet"));
    }

    [Fact]
    public void AnOpenBingoWaitsWhileTheClientShowsItAndIsPaidOnceItDoesNot()
    {
        Open(Board([0, 1, 2, 3]).With(4, new(Jackpot: "mini")));
        var shown = new JsonObject { ["bingo_table"] = Json.Numbers(1, 1, 1, 1, 1) };

        Assert.Equal("mini", (string?)Circus.Enter(state).Data["bingo_boards"]![$"{Bet}"]![4]![0]);
        Assert.All(Enumerable.Range(0, 30), _ => Assert.Null(Spin(null, shown).Data["bonus_features"]));

        var spin = Spin("none");
        Assert.Equal((14 * Bet, 14 * Bet), (spin.Credit, spin.Data.Coins("settled_coins")));
        Assert.Equal(0, Spin("none").Credit);
    }

    [Fact]
    public void TheSuperGameNeedsNineTriggersAndPaysAtTheAverageOfTheirBets()
    {
        var claim = new JsonObject { ["super"] = true, ["avg_bets"] = 100 * Bet };
        for (var trigger = 1; trigger <= 9; trigger++)
        {
            Spin("none", claim, 50 * Bet);
            Spin("freespin", claim, Bet - 1);
            state = state with { FreeGames = [] };
            Assert.Equal(trigger, Spin("freespin", claim).Data.Count("free_triggers"));
            Assert.All(state.FreeGames, game => Assert.Null(game.SuperBet));
            state = state with { FreeGames = [] };
        }

        Spin("freespin", claim, 11 * Bet);

        var entry = Circus.Enter(state).Data;
        Assert.Equal((10, 2 * Bet), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
        Assert.Equal(11 * Bet, entry["free_spin_info"]![0]!.Coins("total_bets"));
    }

    [Fact]
    public void RepliesHoldNothingThatTheClientWouldChangeOrDrop()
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
                Assert.Equal(raised, raised.Except([(2, 2), .. landed]));
            }
        }

        static (int, int)[] CellsOf(MachineReply reply, string member) =>
            [.. (reply.Data[member] as JsonArray ?? []).Select(entry => ((int)entry![0]!, (int)entry[1]!))];
    }

    [Fact]
    public void NeitherChosenCellsNorTimedBetsBeatTheMachine()
    {
        var tally = Simulation.Play(Circus, 400_000, Bet, habits: new Schemer());

        Assert.InRange(tally.Return, 0.85, 0.96 + (2 * tally.Error));
    }

    private static BingoBoard Board(int[] cells) =>
        cells.Aggregate(BingoBoard.Begin(null, Bet), (board, cell) => board.With(cell, new(Bet)));

    private void Open(BingoBoard board) => state = state with { Own = new Progress().With(Bet, board) };

    private MachineReply Spin(string? outcome, JsonObject? extra = null, long bet = Bet) =>
        Keep(Circus.Spin(state, new(bet) { Outcome = outcome, Extra = extra }, random));

    private MachineReply Act(string name, long coins = 0) =>
        Keep(Circus.Act(state, new(name, new JsonObject { ["total_bets"] = Bet, ["coins"] = coins }), random));

    private MachineReply Keep(MachineReply reply)
    {
        Assert.True(reply.Code == 0, reply.Message);
        state = MachineState.Parse(reply.State.ToJson());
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
