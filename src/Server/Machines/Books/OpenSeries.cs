namespace Rovav.Server.Machines;

/// <summary>A series that the client has still to collect, or to show again when it comes back.</summary>
/// <param name="Coins">Still to be paid.</param>
/// <param name="FreeGame">The free game whose wins already hold this series' coins; 0 outside free spins.</param>
public sealed record OpenSeries(int Id, long Coins, int FreeGame = 0);
