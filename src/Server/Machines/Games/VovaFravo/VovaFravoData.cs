namespace Rovav.Server.Machines.Games.VovaFravo;

public sealed record VovaFravoData : MachineData
{
    /// <summary>The free spins on one gold diamond → how often it carries them.</summary>
    public required Dictionary<int, int> GoldSpins { get; init; }

    /// <summary>
    /// What a cell of the letter game shows → how often: its levels, or "letter" for its column's letter.
    /// </summary>
    public required Dictionary<string, int> LetterCells { get; init; }

    /// <summary>The prizes of the letter game, the lowest first.</summary>
    public required Rung[] Ladder { get; init; }

    /// <summary>The gold diamonds that fill the bar.</summary>
    public required int BarSize { get; init; }

    /// <summary>A level → the lowest bet that collects from that level on.</summary>
    public required Dictionary<int, long> UnlockBets { get; init; }

    /// <summary>What a chest holds on average in each stretch of five points, in bets.</summary>
    public required int[] Chests { get; init; }

    /// <summary>
    /// The big wheel's segments → how often it stops on them; coin values are those of the first wheel.
    /// </summary>
    public required Dictionary<string, int> BigWheel { get; init; }

    /// <summary>The multipliers of each of the five small wheels.</summary>
    public required int[][] SmallWheels { get; init; }

    /// <summary>How often the small wheel stops on each of its multipliers, and lastly on its blank.</summary>
    public required int[] SmallWheelWeights { get; init; }
}
