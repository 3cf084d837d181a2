using System.Collections.Immutable;

namespace Rovav.Server.Machines;

/// <summary>
/// What one spin shows and wins, before anybody is paid. A machine adds its own with the methods below.
/// </summary>
public sealed record Outcome(int[][] Grid)
{
    public IReadOnlyList<LineWin> Lines { get; init; } = [];

    public long LineCoins { get; init; }

    public int Scatters { get; init; }

    public long ScatterCoins { get; init; }

    public ImmutableArray<OtherWin> OtherWins { get; init; } = [];

    /// <summary>Jackpots that the spin wins without a series. Their coins are among <see cref="OtherWins"/>.</summary>
    public ImmutableArray<JackpotWin> Jackpots { get; init; } = [];

    /// <summary>The values shown on bonus symbols that start no series. They pay nothing by themselves.</summary>
    public IReadOnlyList<BonusSymbol>? Bonuses { get; init; }

    public int FreeSpins { get; init; }

    /// <summary>1 when the player picks how many free spins he gets.</summary>
    public int Choices { get; init; }

    public Series? Series { get; init; }

    /// <summary>Names of what happens in it, by which wishes know it and the simulation counts it.</summary>
    public ImmutableArray<string> Features { get; init; } = [];

    /// <summary>The machine's own state after the spin; null leaves it as it was.</summary>
    public object? Own { get; init; }

    /// <summary>Changes the free game that the spin wins, or else the one that it belongs to.</summary>
    public Func<FreeGame, FreeGame>? ChangeGame { get; init; }

    /// <summary>An earlier win that the client never asked for. It is paid now, and isn't shown.</summary>
    public long Arrears { get; init; }

    /// <summary>Adds, changes or removes members of the result once the common ones are written.</summary>
    public Action<JsonObject>? Write { get; init; }

    /// <summary>What the spin itself pays, without a series.</summary>
    public long Coins => LineCoins + ScatterCoins + (OtherWins.IsEmpty ? 0 : OtherWins.Sum(win => win.Coins));

    /// <summary>The part of <see cref="Coins"/> by which the client chooses its celebration.</summary>
    public long CelebratedCoins => Coins - OtherWins.Sum(win => win.IsInRatio ? 0 : win.Coins);

    public long AllCoins => Coins + (Series?.Coins ?? 0);

    public IEnumerable<JackpotWin> AllJackpots => Series is null ? Jackpots : Jackpots.Concat(Series.Jackpots);

    public IEnumerable<string> AllFeatures => Series is null ? Features : Features.Concat(Series.Features);

    public bool WinsFreeSpins => FreeSpins > 0 || Choices > 0;

    public bool Has(string feature) => AllFeatures.Contains(feature);

    public Outcome Featuring(string feature) => this with { Features = Features.Add(feature) };

    /// <inheritdoc cref="OtherWin"/>
    public Outcome Winning(string? member, long coins, bool isInRatio = true) =>
        this with { OtherWins = OtherWins.Add(new(member, coins, isInRatio)) };

    public Outcome Winning(JackpotWin jackpot, string? member = "jackpot_wins", bool isInRatio = true) =>
        Winning(member, jackpot.Coins, isInRatio) with { Jackpots = Jackpots.Add(jackpot) };

    /// <summary>Runs only when a reply is written, so a simulation or a wish spends no time on it.</summary>
    public Outcome Writing(Action<JsonObject> write) => this with { Write = Write + write };
}
