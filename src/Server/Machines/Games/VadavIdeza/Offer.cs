namespace Rovav.Server.Machines.Games.VadavIdeza;

/// <summary>One kind of free game to choose.</summary>
/// <param name="MoreSpins">What each further trigger adds to it.</param>
/// <param name="Board">The name of the board that it is played on.</param>
/// <param name="GoldBoard">The same after a gold trigger.</param>
public sealed record Offer(int Spins, int MoreSpins, string Board, string GoldBoard);
