using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>A paid spin that wins free spins lights a mark on the way to the super game.</summary>
public class ZaraDeVavivereRecordFreeCountPlayer : ZaraDeVavivereFeatureStep
{
    public override bool IsReady() => !Session.IsFreeSpin() && spinResult?.HasFreeSpin() == true;

    public override IEnumerator PlayAnimationCoroutines()
    {
        ZaraDeVavivereJackpotUIController.Instance?.PlaySuperBonusAnimation();
        yield return Wait.Seconds(1);
    }
}
