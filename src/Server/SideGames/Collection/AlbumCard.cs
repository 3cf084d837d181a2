namespace Rovav.Server.SideGames.Collection;

/// <param name="Id">Its place in its album, from 0.</param>
public sealed record AlbumCard(int AlbumId, int Id, string Name, int Stars, CardKind Kind)
{
    /// <summary>What a spare copy counts in the exchange.</summary>
    public int Value => Stars * Stars;
}
