namespace Rovav.Server.Machines;

/// <summary>A whole hold-and-spin series: the first step is the spin that started it.</summary>
/// <param name="BonusCoins">
/// All that it pays beside <paramref name="Jackpots"/>, also what a multiplier adds to those.
/// </param>
public sealed record Series(IReadOnlyList<SeriesStep> Steps, long BonusCoins, IReadOnlyList<JackpotWin> Jackpots)
{
    /// <inheritdoc cref="Outcome.Features"/>
    public IReadOnlyList<string> Features { get; init; } = [];

    /// <summary>Adds, changes or removes members at the top of the reply once the common ones are written.</summary>
    public Action<JsonObject>? Write { get; init; }

    public long JackpotCoins => Jackpots.Sum(win => win.Coins);

    public long Coins => BonusCoins + JackpotCoins;
}
