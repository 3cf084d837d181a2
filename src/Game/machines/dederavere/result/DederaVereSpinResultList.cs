/*
 * Builds the results of a series, then lets each read its cells again from the array entry of the
 * same index; the first keeps its cells.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

public class DederaVereSpinResultList(JsonNode data) : SpinResultList(data)
{
    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        base.CreateSpinResultsInstance(data, array, type);
        foreach (var (index, result) in resultList.Index())
        {
            ((DederavereSpinResult)result).ReParseItemList(array[index]!, isFirst: index == 0);
        }
    }
}
