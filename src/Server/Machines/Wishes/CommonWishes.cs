/*
 * Builds the wishes that a machine's data allows, lazily and in a fixed order: features first,
 * then jackpots, then win sizes. Each wish holds a predicate over a drawn outcome, and jackpot
 * wishes also carry the lowest bet that can bring them.
 */
namespace Rovav.Server.Machines;

/// <summary>The wishes that follow from a machine's data.</summary>
public static class CommonWishes
{
    private const int MiddleWin = 5;
    private const int BigWin = 10;
    private const int MegaWin = 20;
    private const int SuperWin = 50;

    public static IEnumerable<Wish> For(MachineData machine)
    {
        if (machine.FreeSpins.Count > 0)
        {
            yield return new("freespin", (outcome, _) => outcome.WinsFreeSpins);
        }

        if (machine.Series is not null)
        {
            yield return new("respin", (outcome, _) => outcome.Series is not null);
        }

        if (machine.Jackpots.Length > 0)
        {
            // Any tier will do, so the lowest opening bet counts: tiers open from 100 and 500 give
            // 100. The length check above matters because Min throws on an empty sequence.
            yield return new("jackpot", (outcome, _) => outcome.AllJackpots.Any())
            {
                LeastBet = machine.Jackpots.Min(tier => tier.OpenFrom),
                IsLucky = true,
            };
        }

        foreach (var tier in machine.Jackpots)
        {
            yield return Jackpot(tier);
        }

        // The lower bound is inclusive, the upper exclusive, and ranges overlap: 7 total bets meet
        // both "win" and "middlewin", 30 both "bigwin" and "megawin".
        yield return Win("win", 0, BigWin);
        yield return Win("middlewin", MiddleWin, BigWin);
        yield return Win("bigwin", BigWin, int.MaxValue);
        yield return Win("megawin", MegaWin, SuperWin);
        yield return Win("superwin", SuperWin, int.MaxValue);
        yield return new("none", (outcome, _) => IsPlain(outcome) && outcome.Coins == 0);
    }

    public static Wish Jackpot(JackpotTier tier) =>
        new(tier.Name, (outcome, _) => outcome.AllJackpots.Any(win => win.Tier == tier.Name))
        {
            LeastBet = tier.OpenFrom,
            IsLucky = true,
        };

    /// <param name="least">In total bets.</param>
    private static Wish Win(string name, int least, int below) => new(name, (outcome, round) =>
        IsPlain(outcome) && (double)outcome.CelebratedCoins / round.Bet is > 0 and var ratio
        && ratio >= least && ratio < below);

    /// <summary>
    /// Keeps wins that come with a feature or jackpot out of the win sizes and "none".
    /// </summary>
    private static bool IsPlain(Outcome outcome) =>
        outcome.Series is null && !outcome.WinsFreeSpins && outcome.Jackpots.IsEmpty;
}
