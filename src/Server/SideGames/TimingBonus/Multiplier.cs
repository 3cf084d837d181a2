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

    /// <summary>Not even the highest bet leaps up the bar.</summary>
    private const decimal MostGain = .1m;

    /// <summary>The first step is a short one, so that who plays a little each evening gets there too.</summary>
    private static readonly Pace Usual = new(DollarsOfFirstStep: 20, DollarsPerStep: 170, LeastGain: .001m);

    /// <summary>In a newcomer's first period his bets are small, and his purse is soon empty.</summary>
    private static readonly Pace First = new(DollarsOfFirstStep: 5, DollarsPerStep: 5, LeastGain: .004m);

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

    public void Raise(Call call, long bet)
    {
        if (call.Now >= Ends && Reached >= 2)
        {
            call.Player.News.Add(new("THE MULTIPLIER IS BACK AT X1", "Your bets raise it again"));
        }

        var pace = call.Now - call.Player.Created < Period ? First : Usual;
        var value = Value(call);
        var dollars = value < 2 ? pace.DollarsOfFirstStep : pace.DollarsPerStep;
        var gain = bet / (dollars * Levels.PlainDollar(call.Player));
        Set(call, value + Math.Clamp(gain, pace.LeastGain, MostGain));
    }

    public JsonObject Describe(Call call) => new()
    {
        ["multiplier"] = Value(call),
        ["left_seconds"] = OwnTime.SecondsUntil(EndOfPeriod(call), call.Now),
        ["total_seconds"] = (long)Period.TotalSeconds,
        ["reset_days"] = $"Resets every {PeriodDays} days",
    };

    private DateTimeOffset EndOfPeriod(Call call) => call.Now < Ends
        ? Ends
        : call.Player.Created + Period * (Math.Floor((call.Now - call.Player.Created) / Period) + 1);

    /// <summary>The bets that raise it by one, and what even the lowest bet adds.</summary>
    private sealed record Pace(decimal DollarsOfFirstStep, decimal DollarsPerStep, decimal LeastGain);
}
