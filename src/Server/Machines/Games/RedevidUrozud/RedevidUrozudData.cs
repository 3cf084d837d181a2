namespace Rovav.Server.Machines.Games.RedevidUrozud;

public sealed record RedevidUrozudData : MachineData
{
    /// <summary>
    /// Board → what may rise into it with a spin, and how often: "3 0.25" is a bubble of three by three cells, worth a
    /// quarter of the bet, and "none" is no bubble.
    /// </summary>
    public required Dictionary<string, Dictionary<string, int>> Bubbles { get; init; }

    /// <summary>Number of reels with a coin → picks.</summary>
    public required Dictionary<int, int> Picks { get; init; }

    /// <summary>Prize of a pick in total bets → how often it is drawn.</summary>
    public required Dictionary<decimal, int> PickPrizes { get; init; }

    /// <summary>The same for the shell, which ends the picks.</summary>
    public required Dictionary<decimal, int> ShellPrizes { get; init; }

    /// <summary>How many of a hundred pick games end with the shell.</summary>
    public required int Shells { get; init; }

    /// <summary>Free games that lower bets win don't lead to the super game.</summary>
    public required long SuperFrom { get; init; }
}
