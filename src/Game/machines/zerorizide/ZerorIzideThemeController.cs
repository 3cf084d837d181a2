using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>Lets the bubbles rise with each spin, and takes up a pick board that was left unfinished.</summary>
public class ZerorIzideThemeController : ThemeControllerV2
{
    private const float FlightSeconds = 1;

    public static new ZerorIzideThemeController? Instance => ThemeControllerV2.Instance as ZerorIzideThemeController;

    /// <summary>No pick board is open or waiting.</summary>
    public bool isfinshselect { get; set; } = true;

    private static ZerorIzideBubbleManager Bubbles => ZerorIzideBubbleManager.Instance!;

    public override void Init()
    {
        // The base class shows the free game, whose music waits for the board.
        isfinshselect = !ZerorIzideFreeSpinChooseData.IsPending;
        base.Init();
        if (isfinshselect)
        {
            return;
        }
        if (Session.IsFreeSpin())
        {
            StartRoutine(ContinueChoose());
            return;
        }
        // The server knows of no such game, so it belongs to another account or has been paid.
        ZerorIzideFreeSpinChooseData.Clear();
        isfinshselect = true;
    }

    public override bool IsReadySpin() => base.IsReadySpin() && isfinshselect;

    public override JsonNode GetExtraData() =>
        new JsonObject { ["bubbles"] = GetBubbleData(GetJackpotData(Session.TotalBets)) };

    /// <summary>The pick board is stored before the reels stand, so that it outlives a sudden end.</summary>
    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        ZerorIzideFreeSpinChooseData.Begin((ZerorIzideSpinResult)result);
    }

    public override void OnRotationStart()
    {
        Bubbles.SHowOldSymbol();
        base.OnRotationStart();
    }

    public override void OnSpinResult(SpinResult? result)
    {
        if (result is ZerorIzideSpinResult spin)
        {
            StartRoutine(IEOnSpinResult(spin));
        }
        else
        {
            base.OnSpinResult(result);
        }
    }

    public override void OnFastStop()
    {
        Bubbles.FastStop();
        base.OnFastStop();
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        // After a failed spin the bubbles haven't moved.
        if (result is not null)
        {
            Bubbles.Stop();
        }
        base.OnRotationStoped(result);
    }

    private IEnumerator IEOnSpinResult(ZerorIzideSpinResult result)
    {
        Bubbles.UpdateBubbleSaveData(result);
        if (result.new_bubbles.Count > 0)
        {
            yield return ZerorIzideHelper.Instance!.PlayWitch();
            Bubbles.AddBubbles(result.new_bubbles, isInit: false);
            yield return Rovav.Engine.Wait.Seconds(FlightSeconds);
        }
        Bubbles.Move();
        base.OnSpinResult(result);
    }

    private IEnumerator ContinueChoose()
    {
        yield return ZerorIzideHelper.Instance!.ShowPopup(FreeSpinPanel.Start, typeof(ZerorIzideFreeStartPopup));
        isfinshselect = true;
        StartSpin();
    }

    /// <summary>The bubbles as they stand, each jackpot with the amount that the player sees.</summary>
    private static JsonArray GetBubbleData(JsonNode? jackpot) => [.. Bubbles.magicBubbleData.bubbles.Select(bubble =>
    {
        string type = bubble.HasJackpot ? bubble.TypeName : ZerorIzideJackPotType.NoJackpot;
        return (JsonNode)new JsonArray([bubble.X, bubble.Y, bubble.Size, type, JsonUtil.GetLong(jackpot, type)]);
    })];
}
