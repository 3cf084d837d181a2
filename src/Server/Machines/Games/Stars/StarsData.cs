namespace Rovav.Server.Machines.Games.Stars;

/// <summary>
/// A machine whose stars start mini games. Its jackpots are "rapid_fire_5" to "rapid_fire_9" for the jackpot symbols,
/// and "game_1" to "game_5" for the mini games.
/// </summary>
public sealed record StarsData : MachineData
{
    /// <summary>What three and four jackpot symbols pay, in total bets.</summary>
    public required Dictionary<int, int> RapidPays { get; init; }

    /// <summary>One for each reel.</summary>
    public required MiniGameData[] MiniGames { get; init; }

    public required MiniPays MiniPays { get; init; }

    /// <summary>The weights of all that a mini reel shows besides its wild; -1 is the blank.</summary>
    public required Dictionary<int, int> MiniReel { get; init; }
}
