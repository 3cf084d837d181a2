/*
 * Supplies results to the reels from two sources. In the base game OnRotationStart sends a
 * request, and RebuildSpinResponse prepares a reply of one spin. While a performer's game is open
 * it takes the next spin from Session.SpinResultList and passes it on after a short delay.
 * currentFeatureIndex picks the game and featureSpinCount the spin in it; a spin that starts a
 * series sets both to 0, and EndOneFeature moves on to the next game.
 */
using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.zedazazovar;

/// <summary>
/// Asks the server for spins, but takes those of the performers' games from the series that it has sent.
/// </summary>
public class ZedaZazovarThemeController : ThemeController
{
    /// <summary>A cell that a tall wild covers.</summary>
    public const int EMPTY_ITEM_ID = 32;

    public const int BIGWILD_ID = 0;
    public const int NORMAL_WILD_ID = 2;

    private const float AnswerSeconds = .2f;

    /// <summary>
    /// Set when the reels start, so that StopSpinQuickly can stop on it even before AnswerSeconds
    /// have passed.
    /// </summary>
    private SpinResult? currentSpinResult;

    public static new ZedaZazovarThemeController? Instance => ThemeController.Instance as ZedaZazovarThemeController;

    /// <summary>The performer's game that is played, among those of the series.</summary>
    public int currentFeatureIndex { get; private set; }

    /// <summary>The spins of that game that have been taken.</summary>
    public int featureSpinCount { get; private set; }

    private static bool IsInFeature => ZedaZazovarFeatureBase.Instance is not null;

    public override ThemeExtendData GetExtendData() => new ZedaZazovarExtenData();

    protected override void OnStart()
    {
        base.OnStart();
        Session.ClearFreeSpin();
    }

    public override void StartSpin()
    {
        if (IsInFeature && IsFeatureEnd())
        {
            LumexDebug.Log("IsFeatureEnd");
            return;
        }
        base.StartSpin();
    }

    public override void StopSpinQuickly()
    {
        if (!IsInFeature)
        {
            base.StopSpinQuickly();
        }
        else if (currentSpinResult is not null)
        {
            rotation!.FastStop(currentSpinResult);
        }
    }

    public override void OnRotationStart()
    {
        ReportSpin();
        UILogicController.Instance?.OnRotationStart();
        if (IsInFeature)
        {
            LumexDebug.Log("OnFeatureRotationStart");
            currentSpinResult = GetNextSpinReult();
            CallLater(OnFeatureSpinResult, AnswerSeconds);
            return;
        }
        Session._IsInRespin = false;
        SendSpinMessage();
    }

    /// <summary>
    /// A reply with a spin_list is left alone, because ZedaZazovarSpinResultList rebuilds each of
    /// its spins itself. A reply with an error code or no data passes unchanged.
    /// </summary>
    public override ReceiveMessage RebuildSpinResponse(ReceiveMessage message)
    {
        if (message.Code == 0 && message.Data is { } data && !JsonUtil.Contains(data, "spin_list"))
        {
            ReplyRebuilder.Rebuild(data);
        }
        return message;
    }

    public override void UpdateSpinResultData(SpinResult? result)
    {
        base.UpdateSpinResultData(result);
        // The new series brings its own performers' games, so counting starts again at the first.
        if (result is ZedaZazovarSpinResult { IsHitRespin: true })
        {
            ClearFeatureData();
        }
    }

    /// <summary>The spins of the present performer's game; none after the last one.</summary>
    public List<SpinResult>? GetCurrentFeatureResult() =>
        (Session.SpinResultList as ZedaZazovarSpinResultList)?.FeatureResults.ElementAtOrDefault(currentFeatureIndex);

    /// <summary>
    /// Each call uses up a spin, so OnRotationStart calls it once per turn. With 2 spins the counts
    /// 0 and 1 give results, and the count of 2 then makes IsFeatureEnd true.
    /// </summary>
    public SpinResult? GetNextSpinReult() => GetCurrentFeatureResult()?.ElementAtOrDefault(featureSpinCount++);

    /// <summary>
    /// True too when no game stands at currentFeatureIndex, so StartSpin then refuses to turn a
    /// performer's reels.
    /// </summary>
    public bool IsFeatureEnd()
    {
        if (GetCurrentFeatureResult() is not { } spins)
        {
            return true;
        }
        LumexDebug.LogFormat("featureSpinCount = {0}, spinResults.Count = {1}", featureSpinCount, spins.Count);
        return featureSpinCount >= spins.Count;
    }

    /// <summary>
    /// Call it only after the last spin: the index moves on whether or not spins are left.
    /// </summary>
    public void EndOneFeature()
    {
        currentFeatureIndex++;
        featureSpinCount = 0;
    }

    public void ClearFeatureData()
    {
        LumexDebug.Log("ClearFeatureData");
        currentFeatureIndex = featureSpinCount = 0;
    }

    private void OnFeatureSpinResult()
    {
        LumexDebug.Log("OnFeatureSpinResult");
        if (currentSpinResult is { } result)
        {
            OnSpinResult(result);
        }
    }

    public class ZedaZazovarExtenData : ThemeExtendData
    {
        // The game doesn't use what follows; the names are given.

        public JsonNode? bonusData { get; set; }

        public GameObject? view_2 { get; set; }

        public void SetBonusData(JsonNode? bonusData) => this.bonusData = bonusData;

        public void SetView2(GameObject? view_2) => this.view_2 = view_2;
    }
}
