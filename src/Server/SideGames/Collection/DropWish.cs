namespace Rovav.Server.SideGames.Collection;

/// <summary>What a spin drops.</summary>
public enum DropWish
{
    None,
    Single,
    Pack,
    Top,

    /// <summary>Up to five cards that the fullest open album lacks. Only scripts get this one.</summary>
    Album,
}
