namespace Rovav.Server.Machines.Games.ZirorIvuza;

public sealed record ZirorIvuzaData : MachineData
{
    /// <summary>The free spins that each line of lotus flowers wins, whatever its length.</summary>
    public required int SpinsPerLine { get; init; }

    /// <summary>The client offers coins in place of so many free spins or more.</summary>
    public required int LeastSpinsToWeigh { get; init; }

    /// <summary>Line bets for each free spin that is given up → how often that is drawn.</summary>
    public required Dictionary<int, int> Credits { get; init; }
}
