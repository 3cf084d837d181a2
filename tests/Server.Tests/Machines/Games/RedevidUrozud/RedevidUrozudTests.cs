/*
 * Plays the bubble game through its public calls and checks each reply against rules worked out
 * again here. Spin sends a request with the kept state, demands code 0 and stores the state that
 * comes back, so the spins of a test form one session and their order matters. Tests that stay in
 * the base game drop a won free game from that state before the next spin. The last test leaves
 * the session aside and lets a simulated player time his bets by the bubbles in his state.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.RedevidUrozud;

namespace Rovav.Server.Tests.Machines.Games.RedevidUrozud;

public sealed class RedevidUrozudTests
{
    private const long Bet = 100_000;
    private const long SuperBet = 1_000_000;

    private readonly Machine _lagoon = TestMachines.Find("RedevidUrozud");
    private readonly Random _random = new(5);
    private MachineState _state = MachineState.Empty;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_client_that_raises_the_bubbles_itself_sees_each_pearl_under_them_paid(bool isFree)
    {
        _state = isFree ? _state.With(new FreeGame(7, Bet, 9000, 9000, 0, 0)) : _state;
        // Columns count whole cells, but rows and sizes count half cells, which is why a pearl's
        // row is doubled below.
        var bubbles = new List<(int Column, int Row, int Size, string Type, decimal Bets)>();
        var paid = 0;
        for (var spin = 0; spin < 5000; spin++)
        {
            // Mixed bets show that a bubble's prize is a multiple of the bet of the spin that hits
            // it: .25 pays 25,000 at 100,000 and 75,000 at 300,000.
            var bet = isFree || _random.Next(3) > 0 ? Bet : 3 * Bet;
            var reply = Spin(new(bet) { IsFreeSpin = isFree, FreeSpinId = 7 });
            _state = isFree ? _state : _state with { FreeGames = [] };

            // As the client does: everything rises by two half cells, and leaves above its size and five.
            bubbles = [.. bubbles.Select(bubble => bubble with { Row = bubble.Row + 2 })
                .Where(bubble => bubble.Row <= bubble.Size + 5)];
            // New bubbles join after the old ones have risen, so they are tested at their row of
            // birth on this spin.
            bubbles.AddRange(Entries(reply, "new_bubbles").Select(entry =>
                ((int)entry[0]!, (int)entry[1]!, (int)entry[2]!, (string)entry[3]!, (decimal)entry[4]!)));

            // A bubble of size 5 reaches two columns to either side and four half rows up or down;
            // one of size 1 needs its exact cell. The order, cells first and then bubbles by age,
            // counts too, because the sequences are compared in order.
            var expected = reply.Data.Grid().Cells(symbol => symbol == RedevidUrozudMachine.Pearl)
                .SelectMany(cell => bubbles
                    .Where(bubble => 2 * Math.Abs(cell.Column - bubble.Column) < bubble.Size
                        && Math.Abs(2 * cell.Row - bubble.Row) < bubble.Size)
                    .Select(bubble => (cell.Column, cell.Row, bubble.Type, bubble.Bets * bet)));
            var hits = Entries(reply, "bonus_hits").Select(hit => (
                Column: (int)hit[0]!, Row: (int)hit[1]!, Type: (string)hit[2]!,
                Coins: decimal.Parse((string)hit[3]!, null))).ToArray();

            // Only "TB" hits have a prize that follows from the bubble. Other types carry 0 bets,
            // so their coins are set to 0 here and checked through the total below.
            Assert.Equal(expected,
                hits.Select(hit => (hit.Column, hit.Row, hit.Type, hit.Type == "TB" ? hit.Coins : 0)));
            Assert.Equal(
                reply.Data.Coins(),
                reply.Data.Coins("hit_line_wins") + reply.Data.Coins("pick_wins") + (long)hits.Sum(hit => hit.Coins));
            paid += hits.Length;
        }

        // Without enough hits the comparisons above could pass on empty lists.
        Assert.True(paid > 500);
    }

    [Fact]
    public void Picks_are_as_many_as_counted_or_end_with_the_shell()
    {
        foreach (var (wish, hasShell) in ((string, bool)[])[("pick", false), ("shell", true)])
        {
            for (var spin = 0; spin < 100; spin++)
            {
                var reply = Spin(new(Bet) { Outcome = wish });
                var picks = Entries(reply, "pick_list").ToArray();

                Assert.Equal(reply.Data.Coins("pick_wins"), picks.Sum(pick => (long)pick[1]!));
                Assert.All(picks, pick => Assert.True((long)pick[1]! > 0));
                // The shell ends the picks early, so fewer are listed than counted; without it the
                // two numbers agree.
                Assert.Equal(hasShell, picks.Length < reply.Data.Count("pick_count"));
                Assert.Equal(hasShell, (string?)picks[^1][0] == "shell");
                // The ratio leaves the picks out: a total of 250,000 with 100,000 from picks gives
                // 1.5.
                Assert.Equal((reply.Data.Coins() - reply.Data.Coins("pick_wins")) / (double)Bet,
                    (double)reply.Data["win_ratio"]!, 3);
            }
        }
    }

    [Fact]
    public void The_super_game_needs_nine_counted_triggers_and_pays_at_the_average_of_their_bets()
    {
        // The claimed average is far above the true one, so the checks below fail if the machine
        // believes it.
        var claim = new JsonObject { ["super"] = 1, ["avg_bets"] = 100 * SuperBet };
        for (var trigger = 1; trigger <= 9; trigger++)
        {
            // One coin below the limit must leave the count alone; the next trigger, at the limit,
            // raises it by one.
            Trigger(SuperBet - 1);
            Assert.Equal(trigger, Trigger(SuperBet).Data.Count("free_triggers"));
        }

        // Nine bets of 1,000,000 and one of 11,000,000 make 20,000,000, and a tenth of that is
        // 2,000,000.
        Assert.Equal(2 * SuperBet, Trigger(11 * SuperBet, keep: true).Data.Coins("avg_bet"));
        var entry = _lagoon.Enter(_state).Data;
        Assert.Equal((10, 2 * SuperBet), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
        Assert.Equal(11 * SuperBet, entry["free_spin_info"]![0]!.Coins("total_bets"));
        var id = _state.FreeGames[0].Id;
        for (var spin = 0; spin < 8; spin++)
        {
            Assert.Equal(0, Spin(new(11 * SuperBet) { IsFreeSpin = true, FreeSpinId = id }).Data.Grid()
                .CountOf(7, 8, 9, 10));
        }

        MachineReply Trigger(long bet, bool keep = false)
        {
            var reply = Spin(new(bet) { Outcome = "freespin", Extra = claim });
            // A dropped game lets the next trigger start from the base game; the tenth is kept
            // because its spins are played afterwards.
            _state = keep ? _state : _state with { FreeGames = [] };
            return reply;
        }
    }

    [Fact]
    public void An_entry_tells_the_bubbles_of_each_game()
    {
        _state = _state with
        {
            Own = new Progress { Bubbles = new Progress().Bubbles.Add("free",
                [Bubble.Born(2, 5, "0.25", Bet), Bubble.Born(0, 1, "mini", Bet).Risen()]) },
        };

        // Birth is at row 1 - size, so size 5 starts at -4, and size 1 starts at 0 and has risen
        // to 2. A numeric prize becomes "TB" with its bets, a named one keeps its name with 0.
        Assert.Equal(
            """{"base":[],"free":[[2,-4,5,"TB",0.25],[0,2,1,"mini",0]],"super":[]}""",
            _lagoon.Enter(MachineState.Parse(_state.ToJson())).Data["bubbles"]!.ToJsonString());
    }

    /// <summary>
    /// Whoever gathers bubbles at a low bet, or only bets high while there is room for new ones, still loses.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Timed_bets_do_not_beat_the_machine(bool whenFull)
    {
        var tally = Simulation.Play(_lagoon, 1_500_000, Bet, habits: new Timer(whenFull));

        Assert.InRange(tally.Return, .8, .98 + tally.Error);
    }

    /// <summary>
    /// A member that the reply lacks reads as an empty list.
    /// </summary>
    private static IEnumerable<JsonArray> Entries(MachineReply reply, string member) =>
        (reply.Data[member] as JsonArray ?? []).Select(entry => entry!.AsArray());

    private MachineReply Spin(SpinRequest request)
    {
        var reply = _lagoon.Spin(_state, request, _random);
        Assert.True(reply.Code == 0, reply.Message);
        _state = reply.State;
        return reply;
    }

    private sealed class Timer(bool whenFull) : Habits
    {
        public override long NextBet(MachineState state, long usual, Random random)
        {
            var bubbles = state.Get<Progress>().In("base");
            // With no bubbles at all the second habit also bets high, since All holds for an empty
            // list.
            return (whenFull ? bubbles.Length
                >= 2 : bubbles.All(bubble => bubble.Size == 1 || bubble.Row > bubble.Size)) ? 20 * usual : usual;
        }
    }
}
