using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.Collection;

/// <summary>Spins and rewards bring cards, full albums pay, and spare copies turn a wheel.</summary>
public sealed class CollectionGame : SideGame
{
    /// <summary>
    /// The bets that bring one drop. At this price the collection gives back about a hundredth of them.
    /// </summary>
    private const double DollarsPerDrop = 15;

    /// <summary>A drop's popup holds the reels, so it stays rare even at the highest bets.</summary>
    private const double HighestChance = 0.02;

    private const int LevelsPerPack = 10;
    private const int LevelsPerTopPack = 40;

    public override string Name => "collection";

    public override int UnlockLevel => 6;

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("lucky_card_info", new(Inform, Changes: false)),
        ("luck_card_exchange", WhenOpen(Exchange.Trade)),
        ("exchage_wild_card", WhenOpen(ConvertWildCard)),
        ("luck_card_top_spin", WhenOpen(TopMachine.Spin)),
        ("luck_card_top_all", WhenOpen(TopMachine.SpinAll)),
    ];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings => CardSettings.All;

    /// <summary>Pays wild cards that nobody has needed since before the last album paid for them.</summary>
    public override void SignIn(Call call)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        if (shelf is { WildCards: > 0, IsFull: true })
        {
            var coins = CardGrants.Coins(call, shelf.WildCards * CardGrants.WildCardDollars);
            call.Player.Send("FOR YOUR SPARE WILD CARDS", coins);
            shelf.WildCards = 0;
        }
    }

    public override void Stock(Call call, JsonObject shelves) => CardGifts.Promise(call, shelves["shop_items"]!);

    public override void HearPurchase(Call call, Shop.Product product, Order order, JsonObject reply)
    {
        // A package keeps its name in whatever way it is sold.
        if (Shop.Shelf("shop_items").FirstOrDefault(item => (string?)item!["sku_id"] == product.Sku) is { } package)
        {
            CardGifts.Deliver(call, package, "purchase", reply);
        }
    }

    public override void Hear(Call call, HeardSpin spin)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        var hasNewLevel = spin.Reply.ContainsKey("level_up_info");
        if (hasNewLevel && FindPack(spin.LevelBefore, call.Player.Level) is { } pack)
        {
            CardGrants.Owe(call, pack, "level up");
        }

        // What the client tells of a new level would lie over the cards, so they come with a later spin. It also reads
        // a series again after a restart, and would count its cards twice.
        if (spin.Charge == 0 || hasNewLevel || spin.Reply.ContainsKey("spin_list"))
        {
            return;
        }

        // A spin brings one card object at the most, since two popups would open on top of each other.
        if (shelf is { OwedPacks: [var owed, ..], WishedDrop: null })
        {
            shelf.OwedPacks.RemoveAt(0);
            spin.Reply["cards"] = CardGrants.Grant(call, owed.Pack, owed.Source);
            return;
        }

        var drop = shelf.WishedDrop ?? DrawDrop(call, spin.Charge);
        shelf.WishedDrop = null;
        if (drop != DropWish.None)
        {
            spin.Reply["cards"] = drop switch
            {
                DropWish.Single => CardGrants.Grant(call, CardPack.OneCard, "spin"),
                DropWish.Pack => CardGrants.Grant(call, CardPack.Ordinary(), "spin"),
                DropWish.Top => CardGrants.Grant(call, CardPack.Top(), "spin"),
                _ => CardGrants.Grant(call, CardSettings.NearestMissing(shelf), CardPack.Loose, "spin"),
            };
        }
    }

    /// <summary>The pack that new levels bring. One spin may gain several.</summary>
    private static CardPack? FindPack(int levelBefore, int level) =>
        level / LevelsPerTopPack > levelBefore / LevelsPerTopPack ? CardPack.Top()
        : level / LevelsPerPack > levelBefore / LevelsPerPack ? CardPack.Ordinary()
        : null;

    private static DropWish DrawDrop(Call call, long bet)
    {
        var chance = Math.Min(HighestChance, bet / (DollarsPerDrop * Levels.OneDollar(call.Player)));
        return (call.Random.NextDouble() / chance) switch
        {
            < 0.03 => DropWish.Top,
            < 0.6 => DropWish.Pack,
            < 1 => DropWish.Single,
            _ => DropWish.None,
        };
    }

    private static Reply Inform(Call call)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        var collections = new JsonObject();
        var config = new JsonObject
        {
            ["collection_list"] = new JsonArray([.. Album.All.Select(album => (JsonNode)album.Id)]),
            ["total_dollars"] = Album.GrandDollars,
        };
        foreach (var album in Album.All)
        {
            config[$"{album.Id}"] = new JsonObject
            {
                ["name"] = album.Name,
                ["dollars"] = album.Dollars,
                ["card_list"] = new JsonArray([.. album.Cards.Select(card =>
                    new JsonArray(card.Id, card.Name, card.Stars, (int)card.Kind, 0))]),
            };
            collections[$"{album.Id}"] = new JsonObject
            {
                ["cards"] = new JsonArray([.. album.Cards.Select(card => (JsonNode)shelf.CopiesOf(card))]),
                ["full"] = shelf.IsComplete(album) ? 1 : 0,
                ["t"] = 0,
            };
        }

        return Reply.Success(new JsonObject
        {
            ["top_machines"] = shelf.TopSpins,
            ["wild_card_count"] = shelf.WildCards,
            ["config"] = config,
            ["lucky_cards"] = new JsonObject { ["collections"] = collections },
            ["exchange_config"] = Exchange.Describe(),
        });
    }

    private static Reply ConvertWildCard(Call call)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        if (shelf.WildCards < 1 || Album.FindCard(call.Data.Int("cid"), call.Data.Int("card_id", -1)) is not { } card)
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no wild card for this.");
        }

        shelf.WildCards--;
        return Reply.Success(CardGrants.Grant(call, [card], CardPack.Loose, "wild card"));
    }
}
