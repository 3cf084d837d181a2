using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.Collection;

/// <summary>What the server keeps of a player's collection.</summary>
public sealed class CardShelf : IPlayerState
{
    public static string Key => "cards";

    /// <summary>The copies of each card by album id. An album without any is absent.</summary>
    public Dictionary<int, int[]> Copies { get; set; } = [];

    public HashSet<int> PaidAlbums { get; set; } = [];

    public List<OwedPack> OwedPacks { get; set; } = [];

    public int WildCards { get; set; }

    public int TopSpins { get; set; }

    public DropWish? WishedDrop { get; set; }

    public ExchangePrize? WishedExchange { get; set; }

    public TopWish? WishedTopWin { get; set; }

    public bool IsFull => Album.All.All(IsComplete);

    public int CopiesOf(AlbumCard card) => Copies.GetValueOrDefault(card.AlbumId)?[card.Id] ?? 0;

    public bool IsComplete(Album album) => album.Cards.All(card => CopiesOf(card) > 0);

    public void Add(AlbumCard card, int copies)
    {
        Copies.TryAdd(card.AlbumId, new int[Album.Size]);
        Copies[card.AlbumId][card.Id] += copies;
    }
}
