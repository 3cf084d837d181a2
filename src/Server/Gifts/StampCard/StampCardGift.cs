using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.StampCard;

/// <summary>A stamp for each purchase. The fourth within a week pays a share of what all four have brought.</summary>
public sealed class StampCardGift : SideGame
{
    private const int Places = 4;
    private const int Share = 5;

    private static readonly TimeSpan Life = TimeSpan.FromDays(7);

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
        [("stamps", (call, value) => SetStamps(call, SettingText.Number(value, 0, Places - 1)))];

    /// <summary>A profile doesn't repeat the shop's list.</summary>
    public override void Configure(Call call, JsonObject configuration)
    {
        if (configuration["shop_item_list"] is { } shelves)
        {
            shelves["luck_stamp"] = Describe(call, Renew(call), isFull: false);
        }
    }

    public override void SignIn(Call call) => Renew(call);

    public override void HearPurchase(Call call, Shop.Product product, Order order, JsonObject reply) =>
        reply["luck_stamp"] = product.GivesStamp ? Add(call, order.Coins) : Describe(call, Renew(call), isFull: false);

    /// <summary>Begins a new card if the time of the last one is over.</summary>
    private static StampCardState Renew(Call call)
    {
        var card = call.Player.StateOf<StampCardState>();
        if (card.StampsEnd <= call.Now)
        {
            if (card.Stamps is > 0 and < Places)
            {
                call.Player.News.Add(new("YOUR STAMP CARD HAS RUN OUT", "There is a new one in the shop"));
            }

            (card.Stamps, card.StampCoins, card.StampsEnd) = (0, 0, call.Now + Life);
        }

        return card;
    }

    /// <summary>Pays a full card and begins the next.</summary>
    private static JsonObject Add(Call call, long coins)
    {
        var card = Renew(call);
        card.Stamps++;
        card.StampCoins += coins / Share;
        var isFull = card.Stamps == Places;
        var description = Describe(call, card, isFull);
        if (isFull)
        {
            call.Player.Coins += card.StampCoins;
            card.StampsEnd = call.Now;
        }

        return description;
    }

    private static JsonObject Describe(Call call, StampCardState card, bool isFull) => new()
    {
        ["stamp_count"] = card.Stamps,
        ["stamp_coins"] = card.StampCoins,
        ["left_seconds"] = OwnTime.SecondsUntil(card.StampsEnd, call.Now),
        ["is_stamp_ready"] = isFull ? 1 : 0,
    };

    /// <summary>Sets the card as if so many purchases had each brought five dollars' worth of coins.</summary>
    private static void SetStamps(Call call, int count)
    {
        call.Player.StateOf<StampCardState>().StampsEnd = call.Now;
        for (var stamp = 0; stamp < count; stamp++)
        {
            Add(call, 5 * Levels.OneDollar(call.Player));
        }
    }
}
