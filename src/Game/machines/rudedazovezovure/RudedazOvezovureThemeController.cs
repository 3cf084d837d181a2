/*
 * Steers a spin from its reply to the stop of the reels. When a result is taken over, its potions
 * are collected; when it is to be shown, PlayFeature first plays the jar features and only then
 * stops the reels and tells the screens. A respin found in a reply is put into the session as a
 * series of its own, and the overrides for readiness, totals and free spins then treat its result
 * apart. The jars' counts live in the helper, which also fills the request's extra data.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// Plays the jars' features while the reels turn, and serves the one respin that a reply may bring. That reply pays for
/// both spins, so the respin moves no coins and is never collected.
/// </summary>
public class RudedazOvezovureThemeController : ThemeControllerV2
{
    private static RudedazOvezovureHelper Helper => RudedazOvezovureHelper.Instance!;

    private static RudedazOvezovurePlayBarUIController? PlayBar => RudedazOvezovurePlayBarUIController.Instance;

    public override JsonNode GetExtraData() => Helper.MetersInUse.ToExtra();

    /// <summary>
    /// While a respin is left, these checks replace the base's. A missing rotation controller means
    /// not ready, but a missing animation chain doesn't hold the spin back.
    /// </summary>
    public override bool IsReadySpin() => Session.HasReSpinLeft()
        ? !isOpen && spinErrorPop == null && rotationController?.Status == SpinState.STATUS_IDLE
            && AnimationChain.GetInstance()?.WithoutAni() != false
        : base.IsReadySpin();

    public override void OnRotationStart()
    {
        PlayBar?.DestroyViewFrameAni();
        base.OnRotationStart();
    }

    public override void OnSpinResponse(ReceiveMessage message)
    {
        base.OnSpinResponse(message);
        // The comparison with the current list keeps a series that is already installed from being
        // started over.
        if (Session.SpinResult is RudedazOvezovureSpinResult { Respin: { } series } && Session.SpinResultList != series)
        {
            LumexDebug.Log("RudedazOvezovure Hit Respin");
            Session.UpdateReSpinData(series);
            SpinData.Instance().UpdateSpinResultList(series);
        }
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        // The cast throws for any other result class, so GetSpinResult of the machine's class list
        // has to go on naming this one.
        Helper.Collect((RudedazOvezovureSpinResult)result);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        // The base method isn't called here: the routine does the stopping and the notifying
        // itself, after the features. The lightning below doesn't wait for it.
        StartRoutine(PlayFeature(result));
        if (result is RudedazOvezovureSpinResult { HasBonus: true })
        {
            ReelLightning.Instance?.PlayBonusDropEffect();
        }
    }

    /// <summary>
    /// A respin win of 500 on a running total of 1,500 takes it to 1,000, and the base brings it
    /// back to 1,500. The subtraction must come with the base call, or the total drifts.
    /// </summary>
    public override void UpdateSpinResultData(SpinResult? result)
    {
        if (result is RudedazOvezovureSpinResult { IsReSpinResult: true })
        {
            // The running total holds this win already, and is about to get it again.
            Session.AddBonusCoins(-result.TotalWins);
        }
        base.UpdateSpinResultData(result);
    }

    public override bool IsFreeOrHitFree(SpinResult? result) =>
        result is RudedazOvezovureSpinResult { IsReSpinResult: true } || base.IsFreeOrHitFree(result);

    private IEnumerator PlayFeature(SpinResult? result)
    {
        var rows = playbarController!.cur_panel.Get<ExpandFeatureController>()!;
        // Each result starts from the three-row board, so rows opened by an earlier spin close
        // before new ones may open.
        yield return rows.Play3ReelsAni();
        if (result is RudedazOvezovureSpinResult { spin_type: not SpinType.SPIN_TYPE_BASE } feature)
        {
            PlayViewFrameAni(feature);
            // One result may hold both features. The rows open before the wilds fly, and each jar
            // is emptied only when its own feature has played.
            if (feature.Has(JarKind.ExpandingReels))
            {
                yield return rows.Play6ReelsAni();
                Helper.ResetCollectPot(JarKind.ExpandingReels);
            }
            if (feature.Has(JarKind.RandomWilds))
            {
                yield return WildFlights.RandomWilds(feature.random_wilds);
                Helper.ResetCollectPot(JarKind.RandomWilds);
            }
        }
        // Reached for a null result too, so that the reels still stop; only the event below is
        // kept from null.
        rotationController!.StopRotation(result);
        uiController?.OnSpinResult(result);
        BottomBarUIControllerV2.Instance?.OnSpinResult(result);
        if (result is not null)
        {
            Event_OnSpinResult?.Invoke(result);
        }
    }

    private static void PlayViewFrameAni(RudedazOvezovureSpinResult result)
    {
        // Expanding reels win over random wilds when a result has both, and any other feature gets
        // the lunpan_lv_loop frame.
        bool isExpanding = result.Has(JarKind.ExpandingReels);
        PlayBar?.PlayViewAni(
            isExpanding ? "lunpan_lan1_lan2" : result.Has(JarKind.RandomWilds)
                ? "lunpan_fense1_loop"
                : "lunpan_lv_loop",
            isExpanding);
    }
}
