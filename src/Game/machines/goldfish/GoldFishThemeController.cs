using System.Text.Json.Nodes;

namespace VELKRovav.goldfish;

/// <summary>
/// Sends the meters and the way to the super game with each spin, and moves the meters by its result.
/// </summary>
public class GoldFishThemeController : ThemeControllerV2
{
    private static GoldFishHelper Helper => GoldFishHelper.Instance!;

    public override void OnSpinResult(SpinResult? result)
    {
        Helper.UpdateWildData(result);
        base.OnSpinResult(result);
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.Count(result, reply);
    }

    public override JsonNode GetExtraData()
    {
        var extra = new JsonObject
        {
            ["free_triggers"] = Helper.spinRecord.GetFreeTriggersCount(),
            ["avg_bet"] = Helper.spinRecord.AverageOrPresentBet,
            ["wild_cols"] = GoldFishPlayBarUIController.Snapshot.ToPairs(),
        };
        LumexDebug.Log(extra.ToJsonString());
        return extra;
    }
}
