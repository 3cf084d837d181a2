using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

/// <summary>The map stays shut from the start of a spin until all of it has been shown.</summary>
public class RorevUdodidThemeController : ThemeController
{
    public override void StartSpin()
    {
        base.StartSpin();
        RorevUdodidHelper.Instance?.CloseMap();
        RorevUdodidHelper.Instance?.SetOpenMapBtnState(false);
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        if (!Session.IsFreeSpin() && RorevUdodidHelper.Instance is { } helper)
        {
            helper.bonus_wins = ((RorevUdodidSpinResult)result).bonus_wins;
            helper.FollowServer(JsonUtil.GetJsonData(reply, "map"));
            helper.rorevUdodidSpinRecord.RecordSpinInfo();
        }
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        // After a failed spin no chain runs that would give the button back.
        if (result is null)
        {
            RorevUdodidHelper.Instance?.SetOpenMapBtnState(true);
        }
        base.OnRotationStoped(result);
    }
}
