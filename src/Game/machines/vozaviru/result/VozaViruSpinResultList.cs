/*
 * Holds the results of a series and replays them to tell what a cell holds at some point. Once the
 * base has created the results, all but the first read their rows and symbols again from the JSON
 * at the same index.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vozaviru;

public class VozaViruSpinResultList(JsonNode data) : SpinResultList(data)
{
    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        base.CreateSpinResultsInstance(data, array, type);
        foreach (var (index, result) in resultList.Index())
        {
            ((VozaViruSpinResult)result).ReParseItemList(array[index]!, isFirst: index == 0);
        }
    }

    /// <summary>What a cell holds once a result has been shown with all its fires; none for an empty cell.</summary>
    public BonusFeature? FindHeld(Position cell, int resultIndex)
    {
        // An index of -1 takes no result, so the cell counts as empty.
        BonusFeature? held = null;
        foreach (var result in resultList.Take(resultIndex + 1).Cast<VozaViruSpinResult>())
        {
            held = result.FindFeature(cell) ?? held;
            int fires = result.Bonus_Feature.Count(feature => VozaViruProp.Of(feature) == VozaViruProp.Fire);
            // Each fire hits the whole list: two fires and a cell listed once make two doublings.
            int hits = fires * result.FirePositions.Count(target => target == cell);
            for (int hit = 0; hit < hits && held is not null; hit++)
            {
                held = VozaViruHelper.Doubled(held);
            }
        }
        return held;
    }
}
