/*
 * Holds the fixed catalogue of albums and their cards. Of turns each comma-separated list of names
 * into cards, whose place in the list sets their id and, through Places, their stars and kind.
 * CardPack draws from AllCards, while CardShelf stores only album ids and counts by card id, so a
 * change here alters what stored copies mean.
 */
namespace Rovav.Server.SideGames.Collection;

/// <summary>
/// Ten cards and what completing them pays. The client builds the keys of pictures from the album's name, and those of
/// descriptions from the cards' names.
/// </summary>
public sealed record Album(int Id, string Name, float Dollars, IReadOnlyList<AlbumCard> Cards)
{
    /// <summary>What completing all albums pays on top.</summary>
    public const float GrandDollars = 6;

    public const int Size = 10;

    /// <summary>
    /// Must stay above All: static initializers run in textual order, and All's reads this through
    /// Of.
    /// </summary>
    private static readonly (int Stars, CardKind Kind)[] Places =
    [
        (1, CardKind.Normal), (1, CardKind.Normal), (2, CardKind.Normal), (2, CardKind.Normal), (3, CardKind.Normal),
        (3, CardKind.Top), (4, CardKind.Normal), (4, CardKind.Gold), (5, CardKind.Normal), (5, CardKind.Gold),
    ];

    public static IReadOnlyList<Album> All { get; } =
    [
        Of(10000, "Egypt", 1, "Pyramid,Scepter flail,Symbol,Staff,Ring,Eagle,Beetle,Anubis,Pharaoh,Vazerida"),
        Of(20000, "Safari", 1.1f, "Zebra,Antelope,Buffalo,Wild dog,Crocodile,Cheetah,Rhinoceros,Elephant,Africa,Lion"),
        Of(30000, "Luxury", 1.2f,
            "Dice,Wine glass,High heel,Handbag,Wrist Watch,Ring,Sports Car,Aircraft,Liner,Celebrity"),
        Of(40000, "Ocean", 1.4f,
            "Shell,Octopus,Butterfly fish,Puffer Fish,Clown Fish,Treasure box,Lion Fish,Hermit Crab,Shark,Mermaid"),
        Of(50000, "Wild America", 1.6f, "Armadillo,Lynx,Argali,Horse,Fox,Wolf,Buffalo,Lion,Brown Bear,Eagle"),
        Of(60000, "Japan", 1.8f, "Sushi,Sorbet,Fan,Clogs,Purse,Lantern,Mask,Lucky Charm,Geisha,Fortune Cat"),
        Of(70000, "China", 2, "Peach,Scroll,Lantern,Folding Fan,Drum,Purse,Carp,Bamboo,Wooden boat,Lovely Panda"),
        Of(80000, "Greece", 2.4f, "Gold Coin,Purse,Shield,Water bottle,Temple,Helmet,Lightning,Horn,War Chariot,Zeus"),
    ];

    public static IEnumerable<AlbumCard> AllCards => All.SelectMany(album => album.Cards);

    /// <summary>
    /// Needs both ids, since card ids restart at 0 in each album. An unknown pair gives null, on
    /// which ConvertWildCard refuses.
    /// </summary>
    public static AlbumCard? FindCard(int albumId, int cardId) =>
        AllCards.FirstOrDefault(card => card.AlbumId == albumId && card.Id == cardId);

    /// <summary>
    /// The tenth name, such as Zeus, gets Id 9, five stars and Gold; an eleventh would run past
    /// Places.
    /// </summary>
    private static Album Of(int id, string name, float dollars, string cards) => new(id, name, dollars,
        [.. cards.Split(',')
            .Select((card, place) => new AlbumCard(id, place, card, Places[place].Stars, Places[place].Kind))]);
}
