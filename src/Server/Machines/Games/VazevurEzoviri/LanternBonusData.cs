namespace Rovav.Server.Machines.Games.VazevurEzoviri;

/// <param name="Chance">That a spin starts the bonus; no symbol does.</param>
/// <param name="Stairs">The three stacks, bottom first: "L" for a lantern, a multiple of the bet, or a jackpot.</param>
/// <param name="Values">What a lantern holds, in line bets → its weight.</param>
/// <param name="Picks">A prize code → the weight with which a question mark takes each item of that kind.</param>
/// <param name="Arrow">The weight of an arrow, which takes the bottom item unless that is a jackpot.</param>
/// <param name="Miss">The weight of a cell that takes nothing.</param>
public sealed record LanternBonusData(
    double Chance, string[][] Stairs, Dictionary<int, int> Values, Dictionary<string, int> Picks, int Arrow, int Miss);
