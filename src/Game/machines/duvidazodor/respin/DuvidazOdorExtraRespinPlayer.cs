using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>
/// Offers the pick when the respins that the player knows of have been played and the series goes on.
/// </summary>
public class DuvidazOdorExtraRespinPlayer : ExtraRespinPlayer
{
    public override bool IsReady() => !Session.IsLastRespin()
        && DuvidazOdorSpinResultList.Current is { extra_respin_time: > 0 } series
        && series.GetBaseRespinCount() + spinResult!.RespinLeft == Session.ReSpinCount;

    public override IEnumerator PlayAnimationCoroutines()
    {
        var pick = DuvidazOdorAssets.Create("select_add_respin", PlayBarUIController.Instance?.TopView)
            .Add<DuvidazOdorSelectExtraRespin>();
        pick.Init(DuvidazOdorSpinResultList.Current!.extra_respin_time);
        yield return Wait.Until(() => pick == null || pick.IsFinished);
        DuvidazOdorPlayBarUIController.Instance?.SetReSpinCount();
    }
}
