using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>
/// Bets raise it from 1 to 50. It falls back to 1 at the end of each period, counted from the account's first day.
/// </summary>
public sealed class Multiplier
{
    public const int Most = 50;

    private const int PeriodDays = 3;

    /// <summary>The bets that raise it by one.</summary>
    private const decimal DollarsPerStep = 150;

    /// <summary>The same in a newcomer's first period, while his bets are small and his purse is soon empty.</summary>
    private const decimal FirstDollarsPerStep = 5;

    /// <summary>Even the lowest bet moves the bar, and not even the highest one leaps up it.</summary>
    private const decimal LeastGain = .004m;

    private const decimal MostGain = .1m;

    private static readonly TimeSpan Period = TimeSpan.FromDays(PeriodDays);

    public decimal Reached { get; set; } = 1;

    /// <summary>The end of the period in which it was reached.</summary>
    public DateTimeOffset Ends { get; set; }

    public decimal Value(Call call) => call.Now < Ends ? Reached : 1;

    /// <summary>Prizes are multiplied in the steps that the bar and the wheel show.</summary>
    public int Tier(Call call) => (int)Value(call) switch
    {
        >= 10 => 10,
        >= 5 => 5,
        var low => low,
    };

    /// <summary>Three decimals are few enough for the client's single precision to find the same tier.</summary>
    public void Set(Call call, decimal value) =>
        (Reached, Ends) = (Math.Round(Math.Min(value, Most), 3), EndOfPeriod(call));

    /// <summary>Falls back only when it would have without the detour.</summary>
    public void Resume(Call call, Multiplier before, Detour detour)
    {
        if (detour.HasEnded(before.Ends) && before.Reached > Value(call))
        {
            (Reached, Ends) = (before.Reached, before.Ends);
        }

        Ends = detour.Resume(Ends, before.Ends);
    }

    public void Raise(Call call, long bet)
    {
        var dollars = call.Now - call.Player.Created < Period ? FirstDollarsPerStep : DollarsPerStep;
        Set(call, Value(call) + Math.Clamp(bet / (dollars * Levels.PlainDollar(call.Player)), LeastGain, MostGain));
    }

    public JsonObject Describe(Call call) => new()
    {
        ["multiplier"] = Value(call),
        ["left_seconds"] = ProfileCommands.SecondsUntil(EndOfPeriod(call), call.Now),
        ["total_seconds"] = (long)Period.TotalSeconds,
        ["reset_days"] = $"Resets every {PeriodDays} days",
    };

    private DateTimeOffset EndOfPeriod(Call call) => call.Now < Ends
        ? Ends
        : call.Player.Created + Period * (Math.Floor((call.Now - call.Player.Created) / Period) + 1);
}
