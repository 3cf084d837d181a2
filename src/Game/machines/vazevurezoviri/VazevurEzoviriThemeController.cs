/*
 * Takes the server's reply to a spin into the session. OnSpinResponse keeps the raw JSON, and
 * UpdateSpinResultData builds the series of respins from it and puts that series in the session
 * before the base handles the result. Helper holds the state shared with the rest of the machine,
 * such as the spin record and the cascade flag.
 */
using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.vazevurezoviri;

/// <summary>
/// The whole lantern bonus comes inside the reply of the spin that wins it, and is paid with that spin.
/// </summary>
public class VazevurEzoviriThemeController : ThemeControllerV2
{
    private JsonNode? jsonData;

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    public override JsonNode? GetExtraData() => new JsonObject
    {
        ["free_triggers"] = Helper.spinRecord.GetFreeTriggersCount(),
        ["avg_bet"] = Helper.spinRecord.AverageOrPresentBet,
    };

    public override JsonNode? GetJackpotData(long totalBets) => Helper.jackpotdata = base.GetJackpotData(totalBets);

    public override void OnSpinResponse(ReceiveMessage message)
    {
        // Stored before the base call, so that work started there already finds the JSON of this
        // reply.
        jsonData = message.Data;
        base.OnSpinResponse(message);
    }

    public override void UpdateSpinResultData(SpinResult? result)
    {
        // While respins are left, the series from the winning spin has to stay, so nothing is
        // rebuilt or counted.
        if (result is VazevurEzoviriSpinResult spin && !Session.HasReSpinLeft())
        {
            Helper.ishadFadeFeature = spin.HasCascade;
            Helper.spinRecord.Count(spin, jsonData);
            var series = new VazevurEzoviriSpinResultList(jsonData!);
            Session.UpdateReSpinData(series);
            SpinData.Instance().UpdateSpinResultList(series);
        }
        base.UpdateSpinResultData(result);
    }

    /// <summary>
    /// A spin with a cascade makes this false for as long as the flag is set.
    /// </summary>
    public override bool IsWaitNextSpin() => base.IsWaitNextSpin() && !Helper.ishadFadeFeature;

    /// <summary>There is nothing to collect after the last respin.</summary>
    public override void OnSpinResult(SpinResult? result)
    {
        rotationController!.StopRotation(result);
        uiController?.OnSpinResult(result);
        BottomBarUIControllerV2.Instance?.OnSpinResult(result);
        if (result is not null)
        {
            Event_OnSpinResult?.Invoke(result);
        }
    }
}
