/*
 * Keeps one set of counts per total bet and one for the free game, each loaded from the settings
 * on first use and then held in memory. Callers change the object they get, and the change is
 * stored only when the matching save method runs. Replace is the exception and saves at once.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// The jars' counts of each bet and of the free game, read from the stored settings when first needed.
/// </summary>
public sealed class CollectFeatureDataManager(string themeName)
{
    private readonly Dictionary<long, CollectFeatureData> normal_data_map = [];

    private CollectFeatureData? free_data;

    /// <summary>
    /// Later calls for a bet return the same object, so every caller sees the others' changes until
    /// Replace puts a new one in its place.
    /// </summary>
    public CollectFeatureData GetNormalFreatureData(long totalBet) =>
        normal_data_map.TryGetValue(totalBet, out var data) ? data : normal_data_map[totalBet] = Load(totalBet);

    public CollectFeatureData GetFreeFeatureData() => free_data ??= Load(null);

    /// <param name="levels">In the order of <see cref="BonusFeatureType"/>; null for empty jars.</param>
    public void Replace(long totalBet, JsonNode? levels)
    {
        var data = new CollectFeatureData(totalBet);
        int[] counts = JsonUtil.GetArray(levels) ?? [];
        foreach (var kind in JarKind.All)
        {
            // The type's number is the index: with levels [2, 0], types 0 and 1 get 2 and 0, and a
            // type with number 2 finds nothing and gets 0.
            data[kind] = counts.ElementAtOrDefault((int)kind.Type);
        }
        // Must come before the save, which reads the map again. An object handed out earlier for
        // this bet is now cut off from it.
        normal_data_map[totalBet] = data;
        SaveNormalData(totalBet);
    }

    public void SaveNormalData(long totalBet)
    {
        Settings.SetString(GetKey(totalBet), GetNormalFreatureData(totalBet).Serializer());
        LumexDebug.LogFormat("record {0} collect feature data", themeName);
    }

    public void SaveFreeData()
    {
        // If the free data was never loaded, nothing can have changed, and the stored text is left
        // alone.
        if (free_data is not null)
        {
            Settings.SetString(GetKey(null), free_data.Serializer());
            LumexDebug.LogFormat("record {0} free spin collect feature data", themeName);
        }
    }

    public void DeleteFreeCollectData()
    {
        Settings.Delete(GetKey(null));
        // The copy in memory has to go too, or the next SaveFreeData would write the old counts
        // back. The next reader then gets empty jars.
        free_data = null;
    }

    /// <summary>
    /// For a theme named X the keys are XFree_Spin_Collect_Feature and X_Collect_Feature_1500.
    /// Changing either form would leave counts already stored out of reach.
    /// </summary>
    private string GetKey(long? totalBet) =>
        totalBet is null
            ? themeName + "Free_Spin_Collect_Feature"
            : FormattableString.Invariant($"{themeName}_Collect_Feature_{totalBet}");

    private CollectFeatureData Load(long? totalBet)
    {
        if (Settings.GetString(GetKey(totalBet)) is not { } json)
        {
            return new CollectFeatureData(totalBet);
        }
        LumexDebug.LogFormat(
            totalBet is null
                ? "UnSerializer {0} free spin collect feature data"
                : " UnSerializer {0} collect feature data", themeName);
        return CollectFeatureData.UnSerializer(totalBet, json);
    }
}
