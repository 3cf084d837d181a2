/*
 * Lists the outcomes that can be asked of this machine. Those for a bingo are built by FillLine,
 * which runs the usual Evaluate with its own landing step, so grid, board, wheel and reply come
 * about as in a drawn spin.
 */
namespace Rovav.Server.Machines.Games.ZevovuDadur;

// Drawing again would never fill a line, so the wishes for a bingo let a whole line of balloons land at once.
public sealed partial class ZevovuDadurMachine
{
    private const int SecondRow = 1;
    private const int Diagonal = 10;

    /// <summary>
    /// In "collect", the single feature rules out a raise or a bingo in the same spin. Evaluate
    /// counts no free games won below SuperFrom, hence the least bet of "superfree".
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("none", (outcome, _) => outcome is { Coins: 0, WinsFreeSpins: false, Features.IsEmpty: true }),
        new("collect", (outcome, _) => outcome.Grid.CountOf(Balloon) >= 3 && outcome.Features.Length == 1),
        Wish.Feature("increase"),
        Bingo("bingo", SecondRow, board => !board.NeedsWheel),
        Bingo("wheel", Diagonal, board => board.Wheel.Coins > 0),
        new("jackpot",
            (outcome, _) => outcome.Has("bingo")) { Build = round => FillLine(round, SecondRow, hasJackpot: true) },
        WheelJackpot("major"),
        WheelJackpot("grand"),
        Wish.Feature("superfree") with
        {
            LeastBet = data.SuperFrom,
            Prepare = (state, bet) =>
                state with { Own = state.Get<Progress>() with { Count = SuperCycle.Before(bet) } },
        },
    ];

    private Wish WheelJackpot(string tier) =>
        Bingo(tier, Diagonal, board => board.Wheel.Jackpot == tier) with { LeastBet = Jackpots[tier].OpenFrom };

    /// <summary>
    /// Evaluate keeps the open board under the round's bet when it features a bingo, so the lookup
    /// after that check finds it.
    /// </summary>
    private Wish Bingo(string name, int line, Func<BingoBoard, bool> isMet) =>
        new(name, (outcome, round) => outcome.Has("bingo") && isMet(((Progress)outcome.Own!).Boards[round.Bet]))
        {
            Build = round => FillLine(round, line, hasJackpot: false),
        };

    /// <param name="hasJackpot">One balloon brings the highest jackpot that the bet opens.</param>
    private Outcome FillLine(Round round, int line, bool hasJackpot) =>
        Evaluate(BoardFor(round).Spin(round.Random), round, board =>
    {
        var balloons = _dealer.Fill(BingoBoard.Lines[line], round);
        // The index is -1 if no balloon lands on a cell without a jackpot, and the dealt prizes
        // then stay.
        if (hasJackpot
            && balloons.FindLastIndex(balloon => board.Cells[balloon.Cell].Jackpot is null) is >= 0 and var index)
        {
            // Needs tiers in ascending order: if they open from 0, 100 and 1,000, a bet of 500
            // gets the second.
            balloons[index] = (balloons[index].Cell,
                new(Jackpot: Jackpots.Tiers.Last(tier => tier.OpenFrom <= round.Bet).Name));
        }
        return balloons;
    });
}
