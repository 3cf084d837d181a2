namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>What a number of fire or ice symbols pays.</summary>
/// <param name="Bets">Its base value, in total bets.</param>
/// <param name="Growth">The share of its bet that every spin adds.</param>
/// <param name="OpenFrom">Below this bet it pays its base value only, and no wheel stops on it.</param>
public sealed record Rung(int Bets, float Growth = 0, long OpenFrom = 0)
{
    /// <summary>
    /// The client counts a jackpot in single precision, which is off by some coins at high bets. What it shows is paid,
    /// so it is counted alike here; the small prizes, which don't grow, are exact.
    /// </summary>
    public long BaseAt(long bet) => Growth > 0 ? (long)((float)bet * Bets) : bet * Bets;

    /// <summary>What a spin at this bet adds, in the same precision.</summary>
    public long GrowthAt(long bet) => (long)MathF.Round(Growth * bet);
}
