namespace Rovav.Server.SideGames.Collection;

/// <summary>Cards that wait for a spin that can carry them.</summary>
/// <param name="Source">Ends the heading of the client's popup.</param>
public sealed record OwedPack(CardPack Pack, string Source);
