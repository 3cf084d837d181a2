using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKRovav;

namespace VELKCollection;

/// <summary>A card object: the one form in which the server hands out cards.</summary>
public sealed class CardsData(JsonNode data)
{
    public const int OrdinaryPack = 1;
    public const int TopPack = 2;

    /// <summary>Pairs of an album's and a card's id, one for each copy.</summary>
    public JsonArray Cards { get; } = JsonUtil.GetJsonData(data, "cards") as JsonArray ?? [];

    /// <summary>The albums that these cards complete, each with "cid" and "coins".</summary>
    public JsonArray Finished_collections { get; } =
        JsonUtil.GetJsonData(data, "finished_collections") as JsonArray ?? [];

    public string? Comefrom { get; } = JsonUtil.GetString(data, "comefrom");

    /// <summary>One of the two packs; anything else shows single cards.</summary>
    public int Collection_type { get; } = JsonUtil.GetInt(data, "collection_type");

    /// <summary>All spins that the player holds after a top pack.</summary>
    public int Top_Machines { get; } = JsonUtil.GetInt(data, "top_machines");

    public int Add_Top_Machines { get; } = JsonUtil.GetInt(data, "added_top_machines");

    /// <summary>Its coins hold the prize for all albums, and those for wild cards that were left.</summary>
    public static bool IsLastAlbum(JsonNode? finished) => JsonUtil.GetInt(finished, "is_last") == 1;

    /// <summary>One for each finished album.</summary>
    public IReadOnlyList<Prize> AlbumPrizes { get; private set; } = [];

    /// <summary>Gives the player the albums' coins.</summary>
    public void GivePrizes() => AlbumPrizes = [.. Finished_collections.Select(
        entry => Prize.Give(JsonUtil.GetLong(entry, "coins"), UserCoinsLabel.Instance))];
}
