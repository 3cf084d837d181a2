using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>Bursts the spin's bubbles. The next step begins while their balls are still flying.</summary>
public class RararIduvRefreshBubblePlayer : SpecialFeaturePlayer
{
    public override bool IsReady() =>
        !(Session.IsFreeSpin() && Session.IsInRespin()) && (spinResult!.WinRatio > 0 || Session.IsHitRespin());

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation() => RararIduvHelper.Instance!.Bubbles.UpdateBubble();
}
