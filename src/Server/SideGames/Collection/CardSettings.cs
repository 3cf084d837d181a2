/*
 * Maps setting names to actions that parse a script's text and write it to the player's CardShelf.
 * CollectionGame offers them as its Settings. Counts and cards take effect at once, while a wish
 * waits on the shelf until the game uses it. NearestMissing serves the drop wish that asks for
 * missing cards.
 */
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Collection;

/// <summary>What a script may set.</summary>
public static class CardSettings
{
    private const int Most = 1000;

    /// <summary>Copies that the cards get in turn. They are enough for three of the dearest exchanges.</summary>
    private static readonly int[] Duplicates = [0, 1, 2, 10];

    /// <summary>
    /// A wished drop goes ahead of owed packs in CollectionGame.Hear, which clears it once a spin
    /// can carry cards.
    /// </summary>
    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        Setting("cards", Fill),
        Setting("wildcards", (shelf, value) => shelf.WildCards = SettingText.Number(value, 0, Most)),
        Setting("topspins", (shelf, value) => shelf.TopSpins = SettingText.Number(value, 0, Most)),
        Setting("drop", (shelf, value) => shelf.WishedDrop = Read<DropWish>(value)),
        Setting("exchange", (shelf, value) => shelf.WishedExchange = Read<ExchangePrize>(value)),
        Setting("topwin", (shelf, value) => shelf.WishedTopWin = Read<TopWish>(value)),
    ];

    /// <summary>What the fullest open album lacks, as far as one card object can hold it.</summary>
    internal static List<AlbumCard> NearestMissing(CardShelf shelf) => Album.All
        .Select(album => album.Cards.Where(card => shelf.CopiesOf(card) == 0).ToList())
        .Where(missing => missing.Count > 0)
        .MinBy(missing => missing.Count)?.Take(CardPack.Largest).ToList() ?? [Album.All[0].Cards[0]];

    private static (string, Action<Call, string>) Setting(string name, Action<CardShelf, string> set) =>
        (name, (call, value) => set(call.Player.StateOf<CardShelf>(), value));

    /// <summary>
    /// TryParse also accepts numbers, so "2" reads as TopWish.Large, but IsDefined turns down "99".
    /// </summary>
    private static T Read<T>(string value)
        where T : struct, Enum => Enum.TryParse<T>(value, ignoreCase: true, out var wish) && Enum.IsDefined(wish)
            ? wish
            : throw new ArgumentException($"{value} is none of {string.Join(", ", Enum.GetNames<T>())}.");

    /// <summary>Albums that this completes count as paid.</summary>
    private static void Fill(CardShelf shelf, string value)
    {
        var last = Album.All[0].Cards[^1];
        // For "duplicates", cards 0 to 3 of album 10000 get 1, 2, 10 and 0 copies, and the tenth
        // card of an album none. An unknown value throws here, before the shelf is touched.
        Func<AlbumCard, int> copies = value switch
        {
            "none" => _ => 0,
            "short" => card => card.AlbumId == last.AlbumId && card != last ? 1 : 0,
            "duplicates" => card =>
                card.Id == last.Id ? 0 : Duplicates[(card.Id + card.AlbumId / last.AlbumId) % Duplicates.Length],
            "last" => card => card == last ? 0 : 1,
            "all" => _ => 1,
            _ => throw new ArgumentException($"{value} is none of none, short, duplicates, last, all."),
        };
        // Add sums onto what is there, so old copies must go first.
        shelf.Copies.Clear();
        foreach (var card in Album.AllCards)
        {
            shelf.Add(card, copies(card));
        }

        // After "last" seven albums count as paid, so the missing card then pays the first album
        // and the grand prize together.
        shelf.PaidAlbums = [.. Album.All.Where(shelf.IsComplete).Select(album => album.Id)];
    }
}
