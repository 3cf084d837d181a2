/*
 * Holds the potion counts of one set of jars and turns them into JSON and back. Spins raise a
 * count through Add, IsFull compares it with the limit, and the resets empty jars. The same writer
 * serves the request and the stored text, which differ only in the key suffix and the stored bet.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKRovav.rudedazovezovure;

/// <summary>How many potions are in the three jars of one bet, or of the free game.</summary>
/// <param name="totalBet">Null for the free game.</param>
public sealed class CollectFeatureData(long? totalBet)
{
    private const string CountSuffix = "_collect_count";

    /// <summary>
    /// Fixes the order of the keys in both the request and the stored text, whatever the order of
    /// JarKind.All.
    /// </summary>
    private static readonly JarKind[] WrittenOrder =
        [JarKind.ExpandingReels, JarKind.MultiplierWilds, JarKind.RandomWilds];

    private readonly Dictionary<BonusFeatureType, int> _counts = [];

    public int this[JarKind kind]
    {
        get => _counts.GetValueOrDefault(kind.Type);
        // A negative count is kept as 0, but there is no upper limit.
        set => _counts[kind.Type] = Math.Max(0, value);
    }

    /// <summary>What can't be read counts as empty jars.</summary>
    public static CollectFeatureData UnSerializer(long? totalBet, string json)
    {
        var data = new CollectFeatureData(totalBet);
        try
        {
            // The text "null" deserializes to null and becomes an empty set. Broken text throws
            // here, before any count has been set.
            var stored = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json) ?? [];
            foreach (var kind in JarKind.All)
            {
                // A jar whose entry is missing, is text, or is a number like 2.5 that is no int is
                // skipped and stays at 0; the other jars are still read.
                if (stored.GetValueOrDefault(kind.Key + CountSuffix) is { ValueKind: JsonValueKind.Number } number
                    && number.TryGetInt32(out int count))
                {
                    data[kind] = count;
                }
            }
        }
        catch (JsonException error)
        {
            LumexDebug.Log("The stored jars are dropped: " + error.Message);
        }
        return data;
    }

    /// <summary>
    /// One potion fills a jar in the free game and three do in the base game. Add can go past that,
    /// so a count of 4 is full as well.
    /// </summary>
    public bool IsFull(JarKind kind) => this[kind] >= (totalBet is null ? 1 : 3);

    public void Add(BonusFeatureType type) => _counts[type] = _counts.GetValueOrDefault(type) + 1;

    public void Reset(JarKind kind) => _counts.Remove(kind.Type);

    public void ResetFull()
    {
        // Changing _counts inside the loop is allowed, since the loop walks JarKind.All.
        foreach (var kind in JarKind.All.Where(IsFull))
        {
            Reset(kind);
        }
    }

    /// <summary>The counts as a spin's request carries them.</summary>
    public JsonObject ToExtra() => WriteCounts([], "");

    /// <summary>
    /// A bet of 1500 is written as the text "1500" ahead of the counts. UnSerializer doesn't read
    /// it back but takes the bet from its caller.
    /// </summary>
    public string Serializer() => WriteCounts(
        totalBet is { } bet ? new JsonObject { ["totalBet"] = bet.ToString(CultureInfo.InvariantCulture) } : [],
        CountSuffix).ToJsonString();

    private JsonObject WriteCounts(JsonObject json, string suffix)
    {
        foreach (var kind in WrittenOrder)
        {
            json[kind.Key + suffix] = this[kind];
        }
        return json;
    }
}
