namespace Rovav.Server.Machines.Games.VodurudIdariz;

/// <param name="Spins">It has so many, however many scatters have won it.</param>
/// <param name="Bets">It pays at the mean of so many triggering bets, its own included.</param>
public sealed record SuperGameData(int Spins, int Bets);
