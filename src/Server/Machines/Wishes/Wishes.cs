using System.Globalization;
using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>
/// Lets testers and play scripts have the outcome they ask for: the machine spins until it comes up, so nothing is
/// shown that could not happen by itself.
/// </summary>
public static class Wishing
{
    /// <summary>After so many spins the last one has to do.</summary>
    private const int MaxSpins = 1_000_000;

    /// <summary>Jackpots are rare; with so many bonus symbols in the respins they come up in time.</summary>
    private const double JackpotLanding = .4;

    private const int MiddleWin = 5;
    private const int BigWin = 10;
    private const int MegaWin = 20;
    private const int SuperWin = 50;

    /// <summary>What <see cref="SpinRequest.Outcome"/> may ask for.</summary>
    private static readonly Dictionary<string, Func<Outcome, long, bool>> Outcomes = new()
    {
        ["freespin"] = (outcome, _) => outcome.WinsFreeSpins,
        ["respin"] = (outcome, _) => outcome.Series is not null,
        ["jackpot"] = (outcome, _) => outcome.Series?.Jackpots.Count > 0,
        ["mini"] = (outcome, _) => HasJackpot(outcome, "mini"),
        ["minor"] = (outcome, _) => HasJackpot(outcome, "minor"),
        ["major"] = (outcome, _) => HasJackpot(outcome, "major"),
        ["grand"] = (outcome, _) => HasJackpot(outcome, "grand"),
        ["win"] = (outcome, bet) => IsWin(outcome, 0, BigWin, bet),
        ["middlewin"] = (outcome, bet) => IsWin(outcome, MiddleWin, BigWin, bet),
        ["bigwin"] = (outcome, bet) => IsWin(outcome, BigWin, int.MaxValue, bet),
        ["megawin"] = (outcome, bet) => IsWin(outcome, MegaWin, SuperWin, bet),
        ["superwin"] = (outcome, bet) => IsWin(outcome, SuperWin, int.MaxValue, bet),
        ["none"] = (outcome, _) => IsPlain(outcome) && outcome.Coins == 0,
    };

    /// <summary>The reply members that a tester's conditions may name.</summary>
    private static readonly Dictionary<string, Func<Outcome, long, double>> Members = new()
    {
        ["respin_count"] = (outcome, _) => (outcome.Series?.Steps.Count ?? 1) - 1,
        ["free_spin_count"] = (outcome, _) => outcome.FreeSpins,
        ["choose_free_spin"] = (outcome, _) => outcome.Choices,
        ["total_wins"] = (outcome, _) => outcome.AllCoins,
        ["win_ratio"] = (outcome, bet) => (double)outcome.AllCoins / bet,
    };

    public static IEnumerable<Wish> Common(JackpotData jackpots) => Outcomes.Select(
        each => new Wish(each.Key, (outcome, round) => each.Value(outcome, round.Bet))
        {
            LeastBet = JackpotData.Tiers.Contains(each.Key) ? jackpots.OpenFrom[JackpotData.TierOf(each.Key)] : 0,
        });

    /// <summary>See <see cref="Round.Landing"/>.</summary>
    public static double LandingFor(SpinRequest request) =>
        request.Outcome == "jackpot" || JackpotOf(request) is not null ? JackpotLanding : 0;

    public static Outcome Draw(Func<Outcome> draw, SpinRequest request, long bet, JackpotData jackpots)
    {
        var outcome = draw();
        if (request.Outcome is null && request.TestData is null)
        {
            return outcome;
        }

        // No spin at this bet could ever win it.
        if (JackpotOf(request) is { } tier && bet < jackpots.OpenFrom[JackpotData.TierOf(tier)])
        {
            return outcome;
        }

        var isWished = Outcomes.GetValueOrDefault(request.Outcome ?? "", (_, _) => true);
        for (var spins = 1; spins < MaxSpins && !(isWished(outcome, bet) && Meets(outcome, request.TestData, bet)); spins++)
        {
            outcome = draw();
        }

        return outcome;
    }

    private static string? JackpotOf(SpinRequest request) =>
        JackpotData.Tiers.FirstOrDefault(tier => tier == request.Outcome || tier == request.TestData?["jackpot_type"]?.ToString());

    private static bool IsPlain(Outcome outcome) => outcome.Series is null && !outcome.WinsFreeSpins;

    /// <param name="least">In total bets.</param>
    private static bool IsWin(Outcome outcome, int least, int below, long bet) =>
        IsPlain(outcome) && outcome.Coins > 0 && outcome.Coins >= least * bet && outcome.Coins / (double)bet < below;

    private static bool HasJackpot(Outcome outcome, string? tier) =>
        outcome.Series?.Jackpots.Any(win => win.Tier == tier) == true;

    /// <summary>Conditions on members that a machine doesn't know, or without a number, ask for nothing.</summary>
    private static bool Meets(Outcome outcome, JsonObject? conditions, long bet)
    {
        foreach (var (member, condition) in conditions ?? [])
        {
            if (member == "jackpot_type" && !HasJackpot(outcome, condition?.ToString()))
            {
                return false;
            }

            if (!Members.TryGetValue(member, out var read))
            {
                continue;
            }

            var value = read(outcome, bet);
            if (condition is JsonObject limit
                ? IsNumber(limit["$gt"], out var than) && value <= than
                : IsNumber(condition, out var wanted) && value != wanted)
            {
                return false;
            }
        }

        return true;
    }

    private static bool IsNumber(JsonNode? node, out double number) =>
        double.TryParse(node?.ToString(), CultureInfo.InvariantCulture, out number);
}
