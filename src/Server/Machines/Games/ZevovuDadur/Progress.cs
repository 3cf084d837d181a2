using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>What the machine keeps for a player.</summary>
public sealed record Progress
{
    /// <summary>The boards by bet. One that is missing is new: the next spin on it tells its first cell.</summary>
    public ImmutableDictionary<long, BingoBoard> Boards { get; init; } = [];

    public TriggerCount Count { get; init; } = new();

    public Progress With(long bet, BingoBoard board) => this with { Boards = Boards.SetItem(bet, board) };

    public Progress Without(long bet) => this with { Boards = Boards.Remove(bet) };
}
