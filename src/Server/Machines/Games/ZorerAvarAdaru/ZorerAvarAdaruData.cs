namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

public sealed record ZorerAvarAdaruData : MachineData
{
    /// <summary>Coins that the grand is worth beside its multiple of the bet.</summary>
    public required long GrandBase { get; init; }

    /// <summary>The most that the grand can have grown by on the player's computer, in coins.</summary>
    public required long GrandGrowth { get; init; }

    /// <summary>The coins that it gains there each second.</summary>
    public required long GrandPace { get; init; }

    /// <summary>The share of green coins among those that land in a respin; the others are gold.</summary>
    public required double GreenShare { get; init; }

    /// <summary>The chance that a respin brings a further one.</summary>
    public required double OneMoreChance { get; init; }

    /// <summary>The share of those respins that may fill the grid among all that would.</summary>
    public required double FullBoardShare { get; init; }

    public required GoldGame FreeGame { get; init; }

    /// <summary>The lowest bets first.</summary>
    public required BetLevel[] Levels { get; init; }

    public BetLevel LevelOf(long bet) => Levels.Last(level => bet >= level.From);
}
