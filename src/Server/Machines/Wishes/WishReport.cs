namespace Rovav.Server.Machines;

/// <summary>What has become of the outcome that a player's script asked for last.</summary>
/// <param name="Failure">Why it can't be met, in a sentence; null unless it has failed.</param>
public sealed record WishReport(string Name, WishState State, string? Failure = null)
{
    /// <summary>What the outcome won of jackpots, also later in its series.</summary>
    public IReadOnlyList<JackpotWin> Jackpots { get; init; } = [];

    /// <summary>The hold-and-spin series that the outcome started; 0 for none.</summary>
    public int SeriesId { get; init; }
}
