/*
 * Turns free spins won outside a free game into a pick, and hands their award on as extra data.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.radazuzovu;

/// <summary>Free spins that the base game wins are hidden behind a pick.</summary>
public class RadazuZovuSpinResult : RaraderirUzavSpinResult
{
    private readonly RadazuZovuAward _award;

    public RadazuZovuSpinResult(JsonNode data)
        : base(data)
    {
        if (!ThemeSession.Instance.IsFreeSpin() && FreeSpinCount > 0)
        {
            // Taken before the count is cleared: 8 spins become an award of 8, no spins and one
            // more pick.
            _award = RadazuZovuAward.Of(FreeSpinCount, data);
            FreeSpinCount = 0;
            ChooseFreeSpin++;
        }
    }

    public RadazuZovuSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public override JsonNode? GetExtraData() => _award.Write();
}
