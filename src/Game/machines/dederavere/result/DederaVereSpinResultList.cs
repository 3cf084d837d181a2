using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

public class DederaVereSpinResultList(JsonNode data) : SpinResultList(data)
{
    /// <summary>
    /// Every result is first read as one of four rows, which the outer columns of a respin may not have.
    /// </summary>
    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        var padded = array.DeepClone().AsArray();
        foreach (var column in padded.SelectMany(entry => entry!["item_list"]!.AsArray()).Cast<JsonArray>())
        {
            while (column.Count < DederaVereThemeConfigData.ReelRows)
            {
                column.Add(DederaVereSymbols.Empty);
            }
        }
        base.CreateSpinResultsInstance(data, padded, type);
        foreach (var (index, result) in resultList.Index())
        {
            ((DederavereSpinResult)result).ReParseItemList(padded[index]!, isFirst: index == 0);
        }
    }
}
