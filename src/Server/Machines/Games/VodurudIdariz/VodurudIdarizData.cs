namespace Rovav.Server.Machines.Games.VodurudIdariz;

public sealed record VodurudIdarizData : MachineData
{
    /// <summary>
    /// For each bonus reel the weights of its stops: "on", a number of bets, or the name of a jackpot.
    /// </summary>
    public required Dictionary<string, int>[] BonusReels { get; init; }

    /// <summary>A bonus reel leads on after so many prizes at the latest.</summary>
    public required int MostPrizes { get; init; }

    /// <summary>The weights of the wheel's prizes, written like those of a bonus reel.</summary>
    public required Dictionary<string, int> Wheel { get; init; }

    /// <summary>
    /// The super games by the lamp that brings them. Each is played on the board "super" with that number.
    /// </summary>
    public required Dictionary<int, SuperGameData> SuperGames { get; init; }
}
