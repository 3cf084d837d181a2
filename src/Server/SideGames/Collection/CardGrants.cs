using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.Collection;

/// <summary>The one way in which cards reach a player. Every source calls it and passes the card object on.</summary>
public static class CardGrants
{
    /// <summary>What a wild card is worth to who can't use it, or doesn't need it any longer.</summary>
    public const int WildCardDollars = 3;

    public static bool IsOpen(Call call) =>
        call.Options.SideGames.Games.OfType<CollectionGame>().Any(game => game.IsOpen(call));

    /// <summary>Gives a pack and pays the albums that it completes.</summary>
    /// <param name="source">Ends the heading of the client's popup.</param>
    /// <returns>The card object; none while the collection isn't open to the player.</returns>
    public static JsonObject? Grant(Call call, CardPack pack, string source) =>
        IsOpen(call) ? Grant(call, pack.Draw(call.Random), pack.Type, source) : null;

    /// <summary>Lets the next plain spin bring a pack, where no reply can carry it now.</summary>
    public static void Owe(Call call, CardPack pack, string source)
    {
        if (IsOpen(call))
        {
            call.Player.StateOf<CardShelf>().OwedPacks.Add(new OwedPack(pack, source));
        }
    }

    public static bool NeedsWildCards(Call call) => IsOpen(call) && !call.Player.StateOf<CardShelf>().IsFull;

    public static void GrantWildCard(Call call) => call.Player.StateOf<CardShelf>().WildCards++;

    /// <summary>The client shows the same amount and works it out in the same steps, in single precision.</summary>
    internal static long Coins(Call call, float dollars) =>
        (long)Math.Round((double)(dollars * Levels.OneDollar(call.Player)));

    internal static JsonObject Grant(Call call, IReadOnlyList<AlbumCard> cards, int type, string source)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        foreach (var card in cards)
        {
            shelf.Add(card, 1);
        }

        var spins = type == CardPack.WithSpins ? CardPack.Spins : 0;
        shelf.TopSpins += spins;
        return new JsonObject
        {
            ["cards"] = new JsonArray([.. cards.Select(card => new JsonArray(card.AlbumId, card.Id))]),
            ["finished_collections"] = PayAlbums(call, shelf),
            ["comefrom"] = source,
            ["collection_type"] = type,
            ["top_machines"] = shelf.TopSpins,
            ["added_top_machines"] = spins,
        };
    }

    private static JsonArray PayAlbums(Call call, CardShelf shelf)
    {
        var finished = new JsonArray();
        foreach (var album in Album.All.Where(shelf.IsComplete))
        {
            if (shelf.PaidAlbums.Add(album.Id))
            {
                var prize = new JsonObject { ["cid"] = album.Id };
                var coins = Coins(call, album.Dollars);
                if (shelf.PaidAlbums.Count == Album.All.Count)
                {
                    // The client has no step for the grand prize, so it comes with the last album's.
                    coins += Coins(call, Album.GrandDollars + shelf.WildCards * WildCardDollars);
                    shelf.WildCards = 0;
                    prize["is_last"] = 1;
                }

                prize["coins"] = coins;
                call.Player.Coins += coins;
                finished.Add(prize);
            }
        }

        return finished;
    }
}
