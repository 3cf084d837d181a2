using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.Quest;

/// <summary>What the store sells for the quest. Each brings the coins that its price is worth too.</summary>
public sealed record QuestOffer(string Type, int ItemId, int Dollars)
{
    /// <summary>Doubles what every spin adds to the tasks for <see cref="BoosterTime"/>.</summary>
    public static readonly QuestOffer Booster = new("quest_boosts", 310, 2);

    /// <summary>Finishes the present machine.</summary>
    public static readonly QuestOffer Pass = new("quest_pass", 311, 3);

    /// <summary>The client's offer names this time by itself.</summary>
    public static readonly TimeSpan BoosterTime = TimeSpan.FromMinutes(20);

    public string Confirmation => $"confirm_{Type}_purchase";

    public Shop.Product Product => new(Type, Sku, ItemId, Dollars, 10 * Dollars, 0)
    {
        Confirmation = Confirmation,
        Coins = player => player.StateOf<QuestState>() is { Dollar: > 0 } state
            ? state.CoinsOf(Dollars)
            : Dollars * Levels.OneDollar(player),
        GivesStamp = false,
    };

    private string Sku => $"quest_{Dollars}.00";

    public JsonObject Describe() =>
        new() { ["sku_id"] = Sku, ["item_id"] = ItemId, ["sale_type"] = Type, ["dollar"] = Dollars };
}
