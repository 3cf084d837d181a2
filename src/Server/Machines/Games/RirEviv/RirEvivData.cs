using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Machines.Games.RirEviv;

public sealed record RirEvivData : CountedRespinsData
{
    /// <summary>The symbol that counts as a bonus symbol, and whose prize is drawn once for all of its kind.</summary>
    public required int Mystery { get; init; }

    /// <summary>That prize in tenths of the bet → how often. The client only reads whole bets.</summary>
    public required Dictionary<int, int> MysteryValues { get; init; }

    /// <summary>Jackpot tier → how often, on the same scale.</summary>
    public required Dictionary<string, int> MysteryJackpots { get; init; }
}
