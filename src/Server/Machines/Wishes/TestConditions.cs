using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>
/// The <c>test_data</c> of a tester's spin: reply members with the value they must have, or <c>{"$gt": n}</c>. They are
/// met where they can be; otherwise the spin is an ordinary one.
/// </summary>
public static class TestConditions
{
    private static readonly Dictionary<string, Func<Outcome, long, double>> Members = new()
    {
        ["respin_count"] = (outcome, _) => (outcome.Series?.Steps.Count ?? 1) - 1,
        ["free_spin_count"] = (outcome, _) => outcome.FreeSpins,
        ["choose_free_spin"] = (outcome, _) => outcome.Choices,
        ["total_wins"] = (outcome, _) => outcome.AllCoins,
        ["win_ratio"] = (outcome, bet) => (double)outcome.AllCoins / bet,
    };

    /// <summary>
    /// Conditions on members or tiers that a machine doesn't know, or without a number, ask for nothing.
    /// </summary>
    public static Wish AsWish(JsonObject conditions, MachineData machine)
    {
        var tier = machine.Jackpots.FirstOrDefault(tier => tier.Name == conditions["jackpot_type"]?.ToString());
        var wish = tier is null ? new("test_data", (_, _) => true) : CommonWishes.Jackpot(tier);
        return wish with
        {
            IsMet = (outcome, round) => wish.IsMet(outcome, round) && conditions.All(
                each => !Members.TryGetValue(each.Key, out var read) || Holds(each.Value, read(outcome, round.Bet))),
        };
    }

    private static bool Holds(JsonNode? condition, double value) => condition is JsonObject limit
        ? !IsNumber(limit["$gt"], out var than) || value > than
        : !IsNumber(condition, out var wanted) || value == wanted;

    private static bool IsNumber(JsonNode? node, out double number) =>
        double.TryParse(node?.ToString(), CultureInfo.InvariantCulture, out number);
}
