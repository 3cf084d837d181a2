namespace Rovav.Server.Machines.Games.RorevUdodid;

public sealed record RorevUdodidData : MachineData
{
    /// <summary>Hundredths of the bet that a pig carries → how often.</summary>
    public required Dictionary<int, int> PigValues { get; init; }

    public required int PigsPerBar { get; init; }

    /// <summary>
    /// The new player's guide leads here, and his first feature mustn't be long in coming, so his first bar holds some.
    /// </summary>
    public required int PigsOnFirstBar { get; init; }

    /// <summary>A jackpot → the spins to one of it, on average.</summary>
    public required Dictionary<string, int> SpinsToJackpot { get; init; }

    /// <summary>The first segment also wins the booster.</summary>
    public required Segment[] Wheel { get; init; }

    public required SuperData Super { get; init; }

    public sealed record Segment(int Bets, int Weight);

    /// <param name="PigValues">Hundredths of the average bet that each pig pays, for each bank of the map.</param>
    /// <param name="Reels">Six; a game on five reels leaves out the fifth.</param>
    /// <param name="Lines">Rows → for each line a digit for its row on each of the six reels.</param>
    public sealed record SuperData(int Spins, int[] PigValues, string[] Reels, Dictionary<int, string[]> Lines);
}
