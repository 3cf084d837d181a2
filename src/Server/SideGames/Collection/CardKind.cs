namespace Rovav.Server.SideGames.Collection;

/// <summary>The numbers are those of the protocol.</summary>
public enum CardKind
{
    Normal = 0,
    Gold = 1,

    /// <summary>Only top packs and wild cards bring these.</summary>
    Top = 2,
}
