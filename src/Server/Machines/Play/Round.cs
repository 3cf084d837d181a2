using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>The terms on which a spin is played.</summary>
/// <param name="Game">The free game it belongs to, or null when it is paid for.</param>
/// <param name="ShownJackpots">The jackpot meters as the player saw them.</param>
public sealed record Round(long Bet, FreeGame? Game, JsonObject? ShownJackpots, Random Random)
{
    /// <summary>The least chance of a free cell to show a bonus symbol in a respin.</summary>
    public double Landing { get; init; }
}
