using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.vovafravo;

/// <summary>Tells the server the progress on the map, and turns a won letter game into five respins.</summary>
public class VovaFravoThemeController : ThemeController
{
    private static VovaFravoHelper Helper => VovaFravoHelper.Instance!;

    /// <summary>From the win of a letter game to its end, only that game says when the reels may turn.</summary>
    public override void StartSpin()
    {
        if (!Helper.IsJackpotGame || VovaFravoJackpotGameController.Instance is { AwaitsSpin: true })
        {
            base.StartSpin();
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        VovaFravoJackpotGameController.Instance?.OnRotationStart();
        Helper.collectBarController?.SetBtnState(false);
        VovaFravoMapController.Instance?.Exit();
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        base.OnRotationStoped(result);
        Helper.AllowMap();
    }

    public override JsonNode GetExtraData() => new JsonObject
    {
        ["avg_bets"] = Helper.spinRecord.GetAvarageBet(),
        ["position"] = Helper.spinRecord.position,
        ["collected_scatters"] = Helper.spinRecord.current_count,
    };

    public override void OnSpinResponse(ReceiveMessage message)
    {
        bool isAwaited = Session.SpinResult is null;
        base.OnSpinResponse(message);
        if (!isAwaited || Session.SpinResult is not VovaFravoSpinResult result)
        {
            return;
        }
        if (result.isHitJackpotGame)
        {
            JackpotGameSpinList(result, message.Data!);
        }
        Helper.SaveData();
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.TakeOver((VovaFravoSpinResult)result, reply);
    }

    /// <summary>
    /// A free game is collected with its last result. A letter game that reaches the grand early never shows that one.
    /// </summary>
    public void CollectAfterShortJackpotGame()
    {
        if (IsFreeGameOver())
        {
            Collect(Session._FreeSpinInfo.GetCurFreeSpinId(), "freespin", Session.TotalWins);
        }
    }

    /// <summary>
    /// The symbols of each respin. What the server leaves out is blank, but an empty row counts as ones.
    /// </summary>
    public static int[][] GetItemIDs(JsonArray bonus_results) =>
    [
        .. Enumerable.Range(0, VovaFravoSpinResult.Respins)
            .Select(respin => bonus_results.ElementAtOrDefault(respin) as JsonArray)
            .Select(row => Enumerable.Range(0, VovaFravoSpinResult.Columns)
                .Select(column =>
                    VovaFravoSymbols.FromEntry(row is [] ? "1" : row?.ElementAtOrDefault(column)?.ToString()))
                .ToArray()),
    ];

    private static void JackpotGameSpinList(VovaFravoSpinResult trigger, JsonNode data)
    {
        Helper.IsJackpotGame = true;
        List<SpinResult> results =
        [
            .. GetItemIDs(data["bonus_results"]!.AsArray()).Select((ids, respin) => new VovaFravoSpinResult(
                ids,
                JsonUtil.GetString(data, "bonus_win_type") ?? VovaFravoPrizePopup.Coins,
                JsonUtil.GetLong(data, "bonus_wins"),
                JsonUtil.GetJsonData(data, "jackpot_info"))
            {
                RespinLeft = VovaFravoSpinResult.Respins - 1 - respin,
            }),
        ];
        var list = new VovaFravoLetterGame(results, trigger);
        Session.UpdateReSpinData(list);
        SpinData.Instance().UpdateSpinResultList(list);
    }
}
