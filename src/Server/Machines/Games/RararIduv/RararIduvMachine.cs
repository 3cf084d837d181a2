/*
 * Plays paid spins through the base draw and free spins as two halves, and carries one BubbleBoard
 * per player in the state, shared by all bets. Evaluate bursts the bubbles under winning cells and
 * adds the bet to the board's stake. Once every bubble has burst, PlayAction deals the pick game
 * from that stake and puts an empty board in its place. DrawFreeSpin doesn't go through Evaluate,
 * so it neither bursts bubbles nor adds to the stake.
 */
using Rovav.Server.Machines.Games.LockedRows;

namespace Rovav.Server.Machines.Games.RararIduv;

/// <summary>
/// Candy Woods: wins burst bubbles towards a pick game, a series opens locked rows, and each free spin plays two halves
/// with one giant symbol on their middle reels.
/// </summary>
public sealed class RararIduvMachine : Machine
{
    public const string CollectGame = "collect_game";

    private const string Retrigger = "retrigger";
    private const string FreeBonus = "freebonus";

    /// <summary>About as many paid spins clear a board.</summary>
    private const int UsualCycle = 180;

    private readonly RararIduvData _data;
    private readonly ReelSet _halfReels;
    private readonly PrizeTable _giantPrizes;
    private readonly CandyPicks _picks;

    public RararIduvMachine(RararIduvData data)
        : base(data)
    {
        _data = data;
        SeriesRules = new LockedRowSeries(data, data.UnlockAt);
        // The middle reel stops on a single cell, which DrawHalf stretches over three reels.
        _halfReels = new(data.HalfReels, [data.Rows, 1, data.Rows], []);
        _giantPrizes = new(data.GiantValues, data.GiantJackpots);
        _picks = new(data);
    }

    public override Habits Habits => new Picking(_data.PickShare);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        state.Get<BubbleBoard>().Write(reply.Data);
        return reply;
    }

    protected override Outcome Draw(Round round) => round.IsPaidFor ? base.Draw(round) : DrawFreeSpin(round);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        // Everything in a series counts its rows from the bottom, the lines of its first spin too.
        var startsSeries = SeriesRules!.Starts(grid, round);
        var outcome = base.Evaluate(startsSeries ? grid.Flipped() : grid, round);
        var burst = outcome.Lines.SelectMany(win => win.Cells);
        if (startsSeries)
        {
            // The line wins come from the flipped grid, but the board counts rows from the top, so
            // they are turned back: with four rows, row 0 becomes row 3. The bonus cells are read
            // from the unflipped grid and need no turning.
            burst = burst.Select(cell => (cell.Column, _data.Rows - 1 - cell.Row))
                .Concat(grid.Cells(symbol => symbol == _data.Series!.Bonus));
        }
        // A cell on several lines sets the same bit again, which changes nothing. The bet joins
        // the stake even if nothing bursts, and a full board goes on gathering stake until it is
        // collected.
        return outcome with { Own = round.State.Get<BubbleBoard>().Spun(round.Bet, burst) };
    }

    protected override JsonObject Write(PlayedSpin spin)
    {
        var reply = base.Write(spin);
        // The board goes into the first element of spin_list if the reply has one, otherwise into
        // the reply itself.
        spin.State.Get<BubbleBoard>().Write(reply["spin_list"]?[0]!.AsObject() ?? reply);
        return reply;
    }

    /// <summary>The pick game is paid at once, also when its spin has won free spins.</summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        var board = state.Get<BubbleBoard>();
        if (action.Name != CollectGame || !board.IsFull())
        {
            return null;
        }
        // Each pick is rounded to hundreds and is at least 100: one that works out at 1,260 coins
        // gives 1,300, and one at 30 gives 100.
        var bonuses = _picks.Deal(board.Staked, random);
        var answer = new JsonObject
        {
            ["total_wins"] = bonuses.Sum(),
            ["pick_times"] = bonuses.Length,
            ["pick_bonuses"] = Json.List(bonuses, coins => coins),
        };
        // The credit and the empty board leave in one reply, so asking again with the new state
        // finds no full board and gets null.
        return new(answer, state with { Own = new BubbleBoard() }, Credit: bonuses.Sum());
    }

    /// <summary>
    /// For "pick", Prepare adds the stake of a usual cycle without bursting anything, and Build
    /// evaluates a grid whose reels are all alike, so that each row holds one symbol and its wins
    /// can clear the board in one spin.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        // The smaller jackpots come soon enough in a series of the usual length.
        .. base.ListWishes().Select(wish => wish with { IsLucky = wish.Name is "major" or "grand" }),
        Wish.Feature(LockedRowSeries.Unlock),
        Wish.Feature(Retrigger) with { After = "freespin" },
        Wish.Feature(FreeBonus) with { After = "freespin" },
        new("freejackpot", (outcome, _) => !outcome.Jackpots.IsEmpty) { After = "freespin" },
        new("pick", (outcome, _) => outcome.Own is BubbleBoard board && board.IsFull())
        {
            Prepare = (state, bet) => state with { Own = state.Get<BubbleBoard>().Spun(UsualCycle * bet, []) },
            Build = round => Evaluate([.. Enumerable.Repeat<int[]>([8, 9, 10, 11], _data.Reels.Length)], round),
        },
    ];

    private Outcome DrawFreeSpin(Round round)
    {
        Outcome[] halves = [DrawHalf(round), DrawHalf(round)];
        var bonuses = halves.SelectMany(half => half.Bonuses!).ToList();
        // The merged outcome has only the sums of the halves, so their own lines are written as
        // spin_0 and spin_1. With 3 spins per giant, scatters in both halves add 6.
        var outcome = new Outcome(halves[0].Grid)
        {
            LineCoins = halves.Sum(half => half.LineCoins),
            FreeSpins = _data.SpinsPerGiant * halves.Count(half => _data.Scatters.Contains(half.Grid[1][0])),
        };
        foreach (var bonus in bonuses)
        {
            outcome = bonus.Jackpot is { } tier
                ? outcome.Winning(new JackpotWin(tier, bonus.Coins), "free_jackpot_wins")
                : outcome.Winning("free_bonus_wins", bonus.Coins);
        }
        outcome = bonuses.Count > 0 ? outcome.Featuring(FreeBonus) : outcome;
        outcome = outcome.WinsFreeSpins ? outcome.Featuring(Retrigger) : outcome;
        return outcome.Writing(reply =>
        {
            reply["hit_line_wins"] = outcome.LineCoins;
            reply["jackpot_list"] = Json.List(outcome.Jackpots, Writer.Jackpot);
            reply["spin_0"] = Writer.Result(halves[0], round.Bet);
            reply["spin_1"] = Writer.Result(halves[1], round.Bet);
        });
    }

    /// <summary>A giant bonus symbol has a single prize, in the uppermost cell of its first reel.</summary>
    private Outcome DrawHalf(Round round)
    {
        var reels = _halfReels.Spin(round.Random);
        int[] giant = [.. Enumerable.Repeat(reels[1][0], _data.Rows)];
        int[][] grid = [reels[0], giant, giant, giant, reels[2]];
        // The middle reels are passed empty, so that Land doesn't give each copy of a giant bonus
        // symbol a prize of its own.
        var bonuses = SeriesRules!.Land([reels[0], [], [], [], reels[2]], null, round);
        if (giant[0] == _data.Series!.Bonus)
        {
            var (tenths, tier) = _giantPrizes.Draw(round.Random);
            // Multiplying before the division keeps the tenths: a bet of 500 at 25 tenths gives
            // 1,250, and any fraction of a coin is dropped.
            bonuses.Add(new(1, 0, tier is null ? round.Bet * tenths / 10 : Jackpots.Win(tier, round).Coins, tier));
        }
        // Lines are paid on the stretched grid, so the giant symbol counts on each of its three
        // reels.
        var (lines, coins) = PayLines(grid, Boards[Board.Base], round);
        return new(grid) { Lines = lines, LineCoins = coins, Bonuses = bonuses };
    }

    private sealed class Picking(double share) : Habits
    {
        public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
            state.Get<BubbleBoard>().IsFull() ? new(CollectGame) : null;

        /// <summary>
        /// An unfinished board has a worth too: at a share of 0.02, a stake of 18,000 counts as 360
        /// coins.
        /// </summary>
        public override long WorthOf(MachineState state) => (long)(state.Get<BubbleBoard>().Staked * share);
    }
}
