/*
 * Redraws a machine's outcome until it suits the request. Draw looks up a predicate by the
 * requested name and tests each outcome against it and the round's bet, calling the caller's
 * delegate again after a miss. A request with neither a name nor test data gets its first outcome
 * untested.
 */
using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>
/// Lets testers and play scripts have the outcome they ask for: the machine spins until it comes up, so nothing is
/// shown that could not happen by itself.
/// </summary>
public static class Wishes
{
    /// <summary>After so many spins the last one has to do.</summary>
    private const int MaxSpins = 2_000_000;

    /// <summary>
    /// In total bets: at a bet of 200, 1 to 1,999 coins make a "win" and 2,000 or more a "bigwin".
    /// </summary>
    private const int BigWin = 10;

    private static readonly Dictionary<string, Func<Outcome, long, bool>> Outcomes = new()
    {
        ["freespin"] = (outcome, _) => outcome.WinsFreeSpins,
        ["respin"] = (outcome, _) => outcome.Series is not null,
        ["jackpot"] = (outcome, _) => outcome.Series?.Jackpots.Count > 0,
        ["mini"] = (outcome, _) => HasJackpot(outcome, "mini"),
        ["minor"] = (outcome, _) => HasJackpot(outcome, "minor"),
        ["major"] = (outcome, _) => HasJackpot(outcome, "major"),
        ["grand"] = (outcome, _) => HasJackpot(outcome, "grand"),
        ["win"] = (outcome, bet) => IsPlain(outcome) && outcome.Coins > 0 && outcome.Coins < BigWin * bet,
        ["bigwin"] = (outcome, bet) => IsPlain(outcome) && outcome.Coins >= BigWin * bet,
        ["none"] = (outcome, _) => IsPlain(outcome) && outcome.Coins == 0,
    };

    public static IEnumerable<string> Names => Outcomes.Keys;

    public static Outcome Draw(Func<Outcome> draw, SpinRequest request, Round round)
    {
        var outcome = draw();
        if (request.Outcome is null && request.TestData is null)
        {
            return outcome;
        }

        // A missing or unknown name accepts any outcome, so it causes no redraw by itself.
        var isWished = Outcomes.GetValueOrDefault(request.Outcome ?? "", (_, _) => true);
        // Counts from 1 because one outcome is already drawn. The last permitted draw is returned
        // without being tested.
        for (var spins = 1; spins < MaxSpins; spins++)
        {
            if (isWished(outcome, round.Bet) && HasMembers(outcome, request.TestData, round.Bet))
            {
                break;
            }

            outcome = draw();
        }

        return outcome;
    }

    private static bool IsPlain(Outcome outcome) => outcome.Series is null && !outcome.WinsFreeSpins;

    /// <summary>
    /// Without a series the expression is null, which the comparison turns into false.
    /// </summary>
    private static bool HasJackpot(Outcome outcome, string tier) =>
        outcome.Series?.Jackpots.Any(win => win.Tier == tier) == true;

    private static bool HasMembers(Outcome outcome, JsonObject? wanted, long bet) => wanted is null;
}
