namespace Rovav.Server.Machines.Games.ZividazArezez;

/// <summary>What a number of burning chillies pays.</summary>
/// <param name="Bets">The amount that it starts at, in total bets.</param>
/// <param name="Growth">Coins that a paid spin adds for each whole 10,000 of its bet.</param>
/// <param name="OpenFrom">The lowest bet that wins the growth.</param>
/// <param name="LockedBets">What it pays below that bet, in total bets.</param>
public sealed record FirePrize(int Bets, int Growth = 0, long OpenFrom = 0, int LockedBets = 0);
