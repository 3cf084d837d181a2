namespace Rovav.Server.Machines.Games.VoroZavada;

/// <summary>A row of the three-reel game's pay table.</summary>
/// <param name="Line">The name by which the client lights the row.</param>
/// <param name="Symbols">Three of these win it, unless they win an earlier row.</param>
public sealed record MiniPrize(string Line, int[] Symbols, decimal Bets, int Weight);
