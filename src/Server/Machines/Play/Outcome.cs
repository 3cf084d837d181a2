using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>What one spin shows and wins, before anybody is paid.</summary>
public sealed record Outcome(int[][] Grid)
{
    public List<LineWin> Lines { get; init; } = [];

    public long LineCoins { get; init; }

    public int Scatters { get; init; }

    public long ScatterCoins { get; init; }

    public int FreeSpins { get; init; }

    /// <summary>1 when the player picks how many free spins he gets.</summary>
    public int Choices { get; init; }

    public Series? Series { get; init; }

    /// <summary>Reply members that only this machine sends.</summary>
    public JsonObject? Extra { get; init; }

    /// <summary>What the client keeps with the free game won here, and reads back when it enters again.</summary>
    public JsonObject? KeptWithFreeGame { get; init; }

    /// <summary>What the screen itself pays.</summary>
    public long Coins => LineCoins + ScatterCoins;

    public long AllCoins => Coins + (Series?.Coins ?? 0);

    public bool WinsFreeSpins => FreeSpins > 0 || Choices > 0;
}
