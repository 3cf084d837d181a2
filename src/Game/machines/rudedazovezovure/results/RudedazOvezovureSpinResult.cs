using System.Text.Json.Nodes;

namespace VELKRovav.rudedazovezovure;

/// <summary>A spin with its potions, its wild features and its respin.</summary>
public class RudedazOvezovureSpinResult : SpinResult
{
    private const int Placeholder = -1;
    private const int ShortRows = 3;
    private const int FirstFiller = 3;
    private const int FillerCount = 7;

    public RudedazOvezovureSpinResult(JsonNode data)
        : base(data)
    {
        bonusFeatures = [.. Entries(data, "bonus_features").Select(entry =>
            new MonsterBonusFeature(entry[0], entry[1], (BonusFeatureType)entry[2]))];
        random_wilds = [.. Entries(data, "random_wilds").Select(entry => new Position(entry[0], entry[1]))];
        spin_type = (SpinType)JsonUtil.GetInt(data, "spin_type");
        if (JsonUtil.GetJsonData(data, "respin_result") is JsonObject { Count: > 0 } respin)
        {
            // It is read here, so that a respin that can't be read fails the whole reply before anything is settled.
            Respin = new RudedazOvezovureSpinResultList(respin);
            RespinLeft = 1;
            RespinWins = JsonUtil.GetLong(respin, "total_wins");
            WinRatio = WinsWithoutBonus / (float)ThemeSession.Instance.TotalBets;
        }
    }

    public RudedazOvezovureSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public List<MonsterBonusFeature> bonusFeatures { get; } = [];

    public SpinType spin_type { get; }

    public List<Position> random_wilds { get; } = [];

    /// <summary>The counts that its potions went into.</summary>
    public CollectFeatureData? Meters { get; private set; }

    public RudedazOvezovureSpinResultList? Respin { get; }

    public bool haveRespin => Respin is not null;

    /// <summary>The part of the total that the respin wins.</summary>
    public long RespinWins { get; }

    public override long WinsWithoutBonus => TotalWins - RespinWins;

    /// <summary>The server has dealt all six rows. Otherwise the upper three hold filler that nobody sees.</summary>
    public bool IsSixCol { get; private set; }

    public bool IsReSpinResult { get; init; }

    public bool HasBonus => bonusFeatures.Count > 0;

    public void FillJars(CollectFeatureData meters)
    {
        Meters = meters;
        bonusFeatures.ForEach(bonus => meters.Add(bonus.type));
    }

    public bool Has(JarKind kind) => kind.IsIn(spin_type);

    public override List<List<Item>> ParseItemList(JsonNode data)
    {
        const int rows = RudedazOvezovureThemeConfigData.AllRows;
        var columns = Entries(data, "item_list");
        IsSixCol = columns.Count > 0 && columns.TrueForAll(column => column.Length == rows);
        if (columns.Count == 0 || !(IsSixCol || columns.TrueForAll(column => column.Length == ShortRows)))
        {
            throw new FormatException("The columns of item_list must all have three entries or all six.");
        }
        return columns.ConvertAll(column => Enumerable.Range(0, rows)
            .Select(row => row < column.Length && column[row] != Placeholder
                ? column[row]
                : FirstFiller + Chance.Next(FillerCount))
            .Select(id => new Item(RovavResourcesLoader.GetSymbol(id)))
            .ToList());
    }

    private static List<int[]> Entries(JsonNode data, string key) =>
        [.. JsonUtil.GetArrays(JsonUtil.GetJsonData(data, key) as JsonArray)?.OfType<int[]>() ?? []];
}
