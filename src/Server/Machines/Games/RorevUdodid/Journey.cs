using System.Numerics;
using System.Text.Json.Serialization;

namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>
/// The server's copy of a player's way along the map. Each full bar of pigs is one point; the last point of a section
/// is a bank with a super game, and the others have a wheel.
/// </summary>
public sealed record Journey
{
    public static readonly int[] Banks = [3, 7, 12, 18];

    /// <summary>As the client names them, in the order of <see cref="Boosters"/>.</summary>
    private static readonly string[] BoosterNames = ["5-extra", "20-scatter", "add_col", "add_row", "100-pigs"];

    /// <summary>The last point reached; 0 before the first.</summary>
    public int Point { get; init; }

    public int Pigs { get; init; }

    /// <summary>Those that came at the very lowest bets, at which they count at no level.</summary>
    public int LostPigs { get; init; }

    /// <summary>The wheel or the super game of <see cref="Point"/> is still to be played.</summary>
    public bool IsWaiting { get; init; }

    public Boosters Won { get; init; }

    /// <summary>The bets that have filled the present bar; the wheel pays by their average.</summary>
    public TriggerCount Bar { get; init; } = new();

    /// <summary>The bets since the last bank; the super game pays by their average.</summary>
    public TriggerCount Section { get; init; } = new();

    /// <summary>The bet that the player had selected when the bar filled.</summary>
    public long LastBet { get; init; }

    [JsonIgnore]
    public bool IsAtBank => Banks.Contains(Point);

    /// <summary>The section from 0 to 3. A bank belongs to the section that it closes.</summary>
    [JsonIgnore]
    public int SectionIndex => Banks.Count(bank => bank < Point);

    /// <summary>The booster that the wheel of this point offers.</summary>
    [JsonIgnore]
    public Boosters Offer => (Boosters)(1 << (PointsIntoSection - 1));

    private int PointsIntoSection => Point - Banks.LastOrDefault(bank => bank < Point);

    /// <summary>The lowest bet at which pigs count.</summary>
    public static long UnlockBet(int level) => level switch
    {
        < 10 => 20_000,
        < 20 => 100_000,
        _ => 500_000,
    };

    public static string[] NamesOf(Boosters boosters) =>
        [.. BoosterNames.Where((_, index) => boosters.HasFlag((Boosters)(1 << index)))];

    /// <summary>
    /// With a paid spin counted. Nothing counts while a feature waits, or a player could put it off, gather the next
    /// bar's pigs cheaply, and let one high bet be that bar's whole average.
    /// </summary>
    public Journey Spun(long bet, int pigs, int pigsPerBar)
    {
        if (IsWaiting)
        {
            return this;
        }

        // Each booster won halves what a raise counts, or betting high on a boosted game would beat the house.
        var raise = Math.Max(0, bet - Section.AverageBet);
        var counted = bet - raise + (raise >> BitOperations.PopCount((uint)Won));
        var next = this with
        {
            Pigs = Pigs + pigs,
            Bar = Bar.Spun(bet),
            Section = Section.Spun(counted),
            LastBet = bet,
        };
        return next.Pigs < pigsPerBar ? next : next.Filled();
    }

    public Journey AfterWheel(bool hasWon) =>
        this with { IsWaiting = false, Bar = new(), Won = hasWon ? Won | Offer : Won };

    public Journey AfterBank() => new() { Point = Point % Banks[^1], LostPigs = LostPigs };

    /// <summary>
    /// The state as the client keeps it: a booster is 1 when won, -1 when missed and 0 while it lies ahead.
    /// </summary>
    public JsonObject Describe()
    {
        var decided = !IsAtBank ? PointsIntoSection : IsWaiting ? PointsIntoSection - 1 : 0;
        return new()
        {
            ["point"] = Point,
            ["pigs"] = Pigs,
            ["is_waiting"] = IsWaiting ? 1 : 0,
            ["cases"] = Json.Numbers(Enumerable.Range(0, BoosterNames.Length)
                .Select(index => Won.HasFlag((Boosters)(1 << index)) ? 1 : index < decided ? -1 : 0)),
        };
    }

    /// <summary>
    /// A cheaper bar pulls the section's average down to its own, or betting high only until a booster is missed would
    /// beat the house.
    /// </summary>
    private Journey Filled() => this with
    {
        Point = Point + 1,
        Pigs = 0,
        IsWaiting = true,
        Section = Section with { AverageBet = Math.Min(Section.AverageBet, Bar.AverageBet) },
    };
}
