using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.LevelUpBombs;

/// <summary>A player's latest promotion for levels.</summary>
public sealed class LevelUpBombsState : IPlayerState
{
    public static string Key => "levelupbombs";

    /// <summary>Counts his promotions; 0 before the first.</summary>
    public long Id { get; set; }

    public DateTimeOffset Ends { get; set; }

    public int StartLevel { get; set; }

    /// <summary>The places of the gifts that he has collected.</summary>
    public HashSet<int> Taken { get; set; } = [];
}
