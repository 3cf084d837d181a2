using System.Text.Json.Nodes;

namespace VELKCollection;

public sealed class AlbumInfo
{
    /// <param name="copies">In the order of the album's cards. Those beyond its end aren't owned.</param>
    public AlbumInfo(int albumId, JsonNode config, IReadOnlyList<int> copies)
    {
        AlbumId = albumId;
        AlbumName = JsonUtil.GetString(config, "name", "").Replace(' ', '_');
        dollar = JsonUtil.GetFloat(config, "dollars");
        foreach (var (place, entry) in (config["card_list"] as JsonArray ?? []).Index())
        {
            var card = new Cardinfo(AlbumName, albumId, entry!, copies.ElementAtOrDefault(place));
            CardBag[card.ID] = card;
        }
    }

    public int AlbumId { get; }

    public string AlbumName { get; }

    /// <summary>What completing it pays.</summary>
    public float dollar { get; }

    public OrderedDictionary<int, Cardinfo> CardBag { get; } = [];

    public string IconKey => "collection__icon__" + AlbumName.ToLowerInvariant();

    public long RewardsCoins => CollectionCoins.Of(dollar);

    public bool IsCollectFinished() => CardBag.Values.All(card => card.IsOwn());

    public List<Cardinfo> GetCollectedCard() => [.. CardBag.Values.Where(card => card.IsOwn())];

    public List<Cardinfo> GegSurplusCards() => [.. CardBag.Values.Where(card => card.Spare > 0)];
}
