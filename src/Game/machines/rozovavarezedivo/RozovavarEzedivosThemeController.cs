using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>Lets the jackpots grow, and tells the server of the way to the super game.</summary>
public class RozovavarEzedivosThemeController : ThemeControllerV2
{
    private static RozovavarEzedivoHelper Helper => RozovavarEzedivoHelper.Instance!;

    public override void StartSpin()
    {
        // A start that is refused costs nothing, so it must not raise the jackpots.
        if (IsReadySpin())
        {
            RozovavarEzedivoJackpotUIController.Instance?.UpdateJackpotValue();
        }
        base.StartSpin();
        Helper.hasFastStop = HasFastStopState.nofast;
    }

    public override void OnFastStop() => Helper.hasFastStop = HasFastStopState.fasting;

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.spinRecord.Count(result, reply);
    }

    public override JsonNode GetExtraData() => new JsonObject
    {
        ["super"] = Helper.spinRecord.IsSuperNext,
        ["avg_bets"] = Helper.spinRecord.AverageOrPresentBet,
    };
}
