using System.Text.Json;
using Rovav.Server.Commands;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.Collection;

/// <summary>Spare copies for one turn of a wheel. The more stars they have, the more each is worth.</summary>
public static class Exchange
{
    /// <summary>The stars that a turn costs, ascending, and the dollars of its best wedge.</summary>
    private static readonly (int Stars, float Dollars)[] Levels = [(30, .04f), (80, .12f), (200, .35f), (500, 1)];

    /// <summary>Clockwise; all are equally likely. Each pays a share of the level's dollars.</summary>
    private static readonly (float Share, ExchangePrize Prize)[] Wedges =
    [
        (1, ExchangePrize.Coins), (.3f, ExchangePrize.Coins), (.2f, ExchangePrize.Pack), (.5f, ExchangePrize.Coins),
        (.4f, ExchangePrize.Coins), (.7f, ExchangePrize.Coins), (.2f, ExchangePrize.Wild), (.6f, ExchangePrize.Coins),
        (.3f, ExchangePrize.Coins), (.8f, ExchangePrize.Coins), (.3f, ExchangePrize.Pack), (.4f, ExchangePrize.Coins),
    ];

    /// <summary>Stands in place of a wild card for who has every card.</summary>
    private static readonly (float Share, ExchangePrize Prize) WithoutWild = (1, ExchangePrize.Coins);

    public static JsonArray Describe() =>
        new([.. Levels.Select(level => new JsonObject { ["stars"] = level.Stars, ["dollars"] = level.Dollars })]);

    public static Reply Trade(Call call)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        var level = Levels.FirstOrDefault(level => level.Stars == call.Data.Int("stars"));
        if (level.Stars == 0 || ReadOffer(call.Data.Member("cards")) is not { } offer
            || offer.Any(copies => copies.Value >= shelf.CopiesOf(copies.Key))
            || offer.Sum(copies => copies.Value * copies.Key.Value) < level.Stars)
        {
            return Reply.Refusal(ReplyCode.Logical, "These cards can't be exchanged.");
        }

        foreach (var (card, copies) in offer)
        {
            shelf.Add(card, -(int)copies);
        }

        var stop = shelf.WishedExchange is { } wish
            ? Array.FindLastIndex(Wedges, wedge => wedge.Prize == wish)
            : call.Random.Next(Wedges.Length);
        shelf.WishedExchange = null;
        return Reply.Success(Pay(call, level.Dollars, stop));
    }

    private static JsonObject Pay(Call call, float dollars, int stop)
    {
        var wedges = CardGrants.NeedsWildCards(call)
            ? Wedges
            : [.. Wedges.Select(wedge => wedge.Prize == ExchangePrize.Wild ? WithoutWild : wedge)];
        var (share, prize) = wedges[stop];
        var coins = CardGrants.Coins(call, share * dollars);
        call.Player.Coins += coins;
        var data = new JsonObject
        {
            ["coins"] = coins,
            ["stop_position"] = stop,
            ["exchange_wheel"] = new JsonArray([.. wedges.Select(wedge =>
                new JsonObject { ["card_type"] = (int)wedge.Prize, ["dollar"] = wedge.Share * dollars })]),
            ["wild_card"] = prize == ExchangePrize.Wild ? 1 : 0,
        };
        if (prize == ExchangePrize.Wild)
        {
            CardGrants.GrantWildCard(call);
        }
        else if (prize == ExchangePrize.Pack)
        {
            data["cards"] = CardGrants.Grant(call, CardPack.Ordinary(1, 3), "exchange");
        }

        return data;
    }

    /// <summary>
    /// The copies offered of each card, added up if it is listed twice; none if an entry makes no sense.
    /// </summary>
    private static Dictionary<AlbumCard, long>? ReadOffer(JsonElement? cards)
    {
        if (cards is not { ValueKind: JsonValueKind.Array } list)
        {
            return null;
        }

        var offer = new Dictionary<AlbumCard, long>();
        foreach (var entry in list.EnumerateArray())
        {
            int[] numbers = entry.ValueKind == JsonValueKind.Array
                ? [.. entry.EnumerateArray().Select(number => number.Int() ?? -1)]
                : [];
            if (numbers is not [var albumId, var cardId, > 0 and var copies]
                || Album.FindCard(albumId, cardId) is not { } card)
            {
                return null;
            }

            offer[card] = offer.GetValueOrDefault(card) + copies;
        }

        return offer;
    }
}
