/*
 * A small machine with state that lasts between spins. Evaluate adds to the jar and the trigger
 * count in Progress on paid spins and hands the result back as the outcome's own state. Once the
 * jar is full, Honest asks for "open", and PlayAction pays it and empties the jar. ListWishes
 * prepares that same state so that tests can call for the rare cases.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Doubles;

/// <summary>
/// Symbols 2 fill a jar, which the action "open" pays. Every third trigger is a super game at the average bet, on a
/// board of its own. A wild doubles a line, and jackpots come by chance.
/// </summary>
public sealed class JarsMachine(JarsMachine.JarsData data) : Machine(data)
{
    public const string Jars = "Jars";

    /// <summary>
    /// Counting, claiming and the prepared "superfree" wish all use this number and have to agree
    /// on it.
    /// </summary>
    private const int Cycle = 3;

    public override Habits Habits => new Honest(data.JarSize);

    /// <summary>
    /// Several wilds in one line still only double it.
    /// </summary>
    protected override int MultiplierOf(LineWin win, int[][] grid, Round round) =>
        win.Cells.Any(cell => Pays.IsWild(grid[cell.Column][cell.Row])) ? 2 : 1;

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var tier = Jackpots.Tiers[round.Random.Next(2)].Name;
        // One spin in a hundred, and then only if the tier that was drawn is open at the selected
        // bet.
        if (round.Random.Next(100) == 0 && Jackpots.IsOpen(tier, round.SelectedBet))
        {
            outcome = outcome.Winning(Jackpots.Win(tier, round));
        }

        // Free spins stop here, so they neither fill the jar nor count towards the next super
        // game.
        if (!round.IsPaidFor)
        {
            return outcome;
        }

        var own = round.State.Get<Progress>();
        own = own with { Jar = own.Jar + grid.CountOf(2), Count = own.Count.Spun(round.Bet) };
        if (outcome.WinsFreeSpins)
        {
            var (count, isSuper) = own.Count.Triggered(Cycle, round.Request.Extra.Item(0).IsSet());
            // The client names the bet, and the average bounds it. The average comes from
            // own.Count, which already includes this spin but not yet what Triggered makes of the
            // count.
            var bet = round.Request.Extra.Item(1).AtMost(own.Count.AverageBet);
            own = own with { Count = count };
            if (isSuper)
            {
                outcome = outcome.Featuring("superfree") with
                {
                    ChangeGame = game => game with { SuperBet = bet, Board = "super" },
                };
            }
        }

        return outcome.Writing(reply => reply["level"] = round.Request.Level) with { Own = own };
    }

    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        var own = state.Get<Progress>();
        // Null refuses the action, be it an unknown name or a jar that isn't full.
        if (action.Name != "open" || own.Jar < data.JarSize)
        {
            return null;
        }

        // The limit is drawn from 100 to 5000 in steps of 100, whatever the client claims.
        var coins = action.Params.Member("coins").AtMost(100 * random.Next(1, 51));
        // The jar is emptied in the same state that is paid, so a second "open" finds nothing to
        // pay.
        var (next, credit) = Books.Pay(state with { Own = own with { Jar = 0 } }, coins);
        return new(new JsonObject { ["total_wins"] = coins }, next, Credit: credit);
    }

    /// <summary>
    /// "fulljar" has to come after "fill", since "open" is refused before; its 5000 is the highest
    /// draw, 50 times 100.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("fill", (outcome, _) => !outcome.WinsFreeSpins)
        {
            Prepare = (state, _) => state with { Own = state.Get<Progress>() with { Jar = data.JarSize } },
            Settings = new Dictionary<string, object> { ["JAR"] = data.JarSize },
        },
        Wish.Answer("fulljar", "open", answer => answer.Coins() == 5000) with { After = "fill" },
        new("superfree", (outcome, _) => outcome.WinsFreeSpins)
        {
            Prepare = (state, bet) =>
                state with { Own = state.Get<Progress>() with { Count = TriggerCount.Before(Cycle, bet) } },
        },
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("wilds", (outcome, _) => outcome.Lines.Count == 3)
        {
            Build = round => Evaluate([[3, 3, 3], [1, 1, 1], [1, 1, 1]], round),
        },
    ];

    public sealed record JarsData : MachineData
    {
        public int JarSize { get; init; }
    }

    public sealed record Progress
    {
        public int Jar { get; init; }

        public TriggerCount Count { get; init; } = new();
    }

    private sealed class Honest(int jarSize) : Habits
    {
        /// <summary>
        /// The claim goes first in the array, where Evaluate looks for it.
        /// </summary>
        public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
            request with { Extra = new JsonArray(state.Get<Progress>().Count.IsSuperDue(Cycle)) };

        public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
            state.Get<Progress>().Jar >= jarSize ? new("open") : null;
    }
}
