using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKRovav.goldfish;

/// <summary>The five meters of one bet. A full one makes its reel gold for three spins.</summary>
public sealed class GoldFishWildData
{
    public const int Columns = 5;
    public const int GoldSpins = 3;

    /// <summary>For each reel its points or, while it is gold, its gold spins left.</summary>
    public int[] colcount { get; init; } = new int[Columns];

    /// <summary>1 for a gold reel.</summary>
    public int[] hasfull { get; init; } = new int[Columns];

    private bool IsSound => colcount is { Length: Columns } && hasfull is { Length: Columns }
        && colcount.Zip(hasfull).All(meter => meter is ( >= 0 and < GoldSpins, 0) or ( > 0 and <= GoldSpins, 1));

    /// <summary>The points that fill a meter.</summary>
    /// <param name="isfree">The meters are the short ones of the super game.</param>
    public static int GetMax(int index, bool isfree) => !isfree ? 3 : index % 2 == 0 ? 2 : 1;

    /// <summary>Empty meters where none are stored or the text is damaged.</summary>
    public static GoldFishWildData Load(long bet)
    {
        try
        {
            return JsonSerializer.Deserialize<GoldFishWildData>(Settings.GetString(KeyOf(bet)) ?? "{}")
                is { IsSound: true } stored ? stored : new();
        }
        catch (JsonException)
        {
            return new();
        }
    }

    /// <summary>Reads what <see cref="ToPairs"/> has written; none if it is anything else.</summary>
    public static GoldFishWildData? FromPairs(JsonNode? pairs)
    {
        int[] Read(int place) =>
        [
            .. (pairs as JsonArray ?? []).Select(pair =>
                pair is JsonArray { Count: 2 } && pair[place] is JsonValue value && value.TryGetValue(out int number)
                    ? number
                    : -1),
        ];
        return new GoldFishWildData { colcount = Read(0), hasfull = Read(1) } is { IsSound: true } data ? data : null;
    }

    public JsonArray ToPairs() => [.. colcount.Zip(hasfull, (count, full) => new JsonArray(count, full))];

    public void Save(long bet) => Settings.SetString(KeyOf(bet), JsonSerializer.Serialize(this));

    public GoldFishWildData Copy() => new() { colcount = [.. colcount], hasfull = [.. hasfull] };

    public bool IsGold(int column) => hasfull[column] == 1;

    public List<int> GetGold() => [.. Enumerable.Range(0, Columns).Where(IsGold)];

    /// <summary>Drops the points that would fill a short meter without a new pearl.</summary>
    public void Shorten()
    {
        foreach (int column in Enumerable.Range(0, Columns).Except(GetGold()))
        {
            colcount[column] = Math.Min(colcount[column], GetMax(column, isfree: true) - 1);
        }
    }

    /// <summary>Adds a spin's points. Gold reels count down, unless another one has just turned gold.</summary>
    /// <inheritdoc cref="GetMax" path="/param"/>
    public void SetWildData(int[] newdata, bool isfree)
    {
        var gold = GetGold();
        bool isRenewed = false;
        foreach (int column in Enumerable.Range(0, Columns).Except(gold))
        {
            colcount[column] += newdata[column];
            if (colcount[column] >= GetMax(column, isfree))
            {
                (colcount[column], hasfull[column], isRenewed) = (GoldSpins, 1, true);
            }
        }
        foreach (int column in gold)
        {
            colcount[column] = isRenewed ? GoldSpins : colcount[column] - 1;
            hasfull[column] = colcount[column] > 0 ? 1 : 0;
        }
    }

    private static string KeyOf(long bet) => FormattableString.Invariant($"goldfish_wildcount_{bet}");
}
