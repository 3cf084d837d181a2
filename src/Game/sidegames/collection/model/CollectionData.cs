using System.Text.Json.Nodes;

namespace VELKCollection;

/// <summary>
/// The player's albums, wild cards and top spins, as the server told them at the start and changed since.
/// </summary>
public sealed class CollectionData
{
    public CollectionData(JsonNode? data)
    {
        TopMachine_Count = JsonUtil.GetInt(data, "top_machines");
        Wild_Card_Count = JsonUtil.GetInt(data, "wild_card_count");
        var config = JsonUtil.GetJsonData(data, "config");
        var owned = JsonUtil.GetJsonData(JsonUtil.GetJsonData(data, "lucky_cards"), "collections");
        total_dollars = JsonUtil.GetFloat(config, "total_dollars");
        foreach (int id in JsonUtil.GetIntList(JsonUtil.GetJsonData(config, "collection_list")) ?? [])
        {
            if (JsonUtil.GetJsonData(config, $"{id}") is { } album)
            {
                var copies = JsonUtil.GetJsonData(JsonUtil.GetJsonData(owned, $"{id}"), "cards");
                Albums[id] = new AlbumInfo(id, album, JsonUtil.GetArray(copies) ?? []);
            }
        }
        foreach (var level in JsonUtil.GetJsonData(data, "exchange_config") as JsonArray ?? [])
        {
            exchangeConfig.TryAdd(JsonUtil.GetInt(level, "stars"), JsonUtil.GetFloat(level, "dollars"));
        }
    }

    /// <summary>It has no albums until the server has answered.</summary>
    public static CollectionData Instance { get; private set; } = new(null);

    /// <summary>What completing every album pays.</summary>
    public float total_dollars { get; }

    public OrderedDictionary<int, AlbumInfo> Albums { get; } = [];

    public int TopMachine_Count { get; private set; }

    public int Wild_Card_Count { get; private set; }

    /// <summary>The stars of each level of the exchange, with its dollars.</summary>
    public OrderedDictionary<int, float> exchangeConfig { get; } = [];

    public long RewardsCoins => CollectionCoins.Of(total_dollars);

    public static void CreateInstance(JsonNode? data) => Instance = new CollectionData(data);

    public void CollectCard(JsonArray? cards)
    {
        foreach (var card in GetCards(cards))
        {
            card.AddCount(1);
        }
    }

    public void CollectCard(int albumId, int cardId, int count) => GetCardInfo(albumId, cardId)?.AddCount(count);

    public void ConsumeCard(int albumId, int cardId, int count) => CollectCard(albumId, cardId, -count);

    public void AddWIldCard() => Wild_Card_Count++;

    public void ConsumeWildCard() => Wild_Card_Count = Math.Max(0, Wild_Card_Count - 1);

    public void ClearWildCards() => Wild_Card_Count = 0;

    public void SyncMachineCount(int count) => TopMachine_Count = count;

    public AlbumInfo? GetAlbum(int index)
    {
        if (index >= 0 && index < Albums.Count)
        {
            return Albums.GetAt(index).Value;
        }
        LumexDebug.LogError("卡包集合中不存在对应index的卡包" + index);
        return null;
    }

    public int GetAlbumID(int index) => GetAlbum(index)?.AlbumId ?? 0;

    public int GetIndex(int albumId)
    {
        if (!Albums.ContainsKey(albumId))
        {
            LumexDebug.LogError("卡包集合中不存在对应id的卡包" + albumId);
        }
        return Math.Max(0, Albums.IndexOf(albumId));
    }

    public Cardinfo? GetCardInfo(int albumId, int cardId)
    {
        var card = Albums.GetValueOrDefault(albumId)?.CardBag.GetValueOrDefault(cardId);
        if (card is null)
        {
            LumexDebug.LogErrorFormat("获取卡片信息失败，album:{0},card{1}", albumId, cardId);
        }
        return card;
    }

    /// <summary>The cards that a card object's pairs name, without those that no album holds.</summary>
    public List<Cardinfo> GetCards(JsonArray? pairs) => [.. (JsonUtil.GetArrays(pairs) ?? [])
        .Select(pair => pair is [var albumId, var cardId, ..] ? GetCardInfo(albumId, cardId) : null)
        .OfType<Cardinfo>()];

    public int GetCardTotalCount() => Albums.Values.Sum(album => album.CardBag.Count);

    public int GetCollectedCardTotalCount() => Albums.Values.Sum(album => album.GetCollectedCard().Count);

    public List<Cardinfo> GegSurplusCards() => [.. Albums.Values.SelectMany(album => album.GegSurplusCards())];

    public int GetAllOwnCardsStar() => GegSurplusCards().Sum(card => card.Spare * card.StarValue);

    /// <summary>The last level that the spare copies reach, or else the first one; -1 if there are none.</summary>
    public int GetCurExchangeLevel()
    {
        int stars = GetAllOwnCardsStar();
        return exchangeConfig.Keys.TakeWhile(level => level <= stars)
            .LastOrDefault(exchangeConfig.Keys.FirstOrDefault(-1));
    }
}
