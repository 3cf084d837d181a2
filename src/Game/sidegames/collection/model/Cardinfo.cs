using System.Text.Json.Nodes;

namespace VELKCollection;

/// <summary>One card of an album, with the player's copies.</summary>
/// <param name="entry">Its id, name, stars, type and tag.</param>
public sealed class Cardinfo(string albumName, int albumId, JsonNode entry, int count)
{
    public string AlbumName { get; } = albumName;

    public int AlbumID { get; } = albumId;

    /// <summary>Its number within the album, and its slot on the album's page.</summary>
    public int ID { get; } = JsonUtil.ParseInt(entry[0], 0);

    public string Name { get; } = JsonUtil.Text(entry[1]!);

    public int Count { get; private set; } = count;

    public int Star { get; } = JsonUtil.ParseInt(entry[2], 0);

    public CardType CardType { get; } = (CardType)JsonUtil.ParseInt(entry[3], 0);

    public int Tag { get; } = JsonUtil.ParseInt(entry[4], 0);

    /// <summary>The copies beyond the first.</summary>
    public int Spare => Math.Max(0, Count - 1);

    /// <summary>What a spare copy counts in the exchange.</summary>
    public int StarValue => Star * Star;

    public string SpriteKey => $"collection__card__{AlbumName.ToLowerInvariant()}__card_{ID}";

    /// <summary>As it stands in the keys of templates and sprites.</summary>
    public string TypeName => CardType.ToString().ToLowerInvariant();

    public void AddCount(int count) => Count += count;

    public bool IsOwn() => Count > 0;

    public string GetStarName(bool ignoreCount) =>
        IsOwn() || ignoreCount ? $"collection__card__star_{Star}" : $"collection__card__star_empty_{TypeName}";
}
