using System.Collections;

namespace VELKRovav.rarariduv;

public class RararIduvAnimationChain : AnimationChain
{
    /// <summary>Jackpots lie on bonus symbols and are shown with them, so their common step is left out.</summary>
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        yield break;
    }

    /// <summary>The bubbles burst even behind a popup, but the pick game waits for it to close.</summary>
    public override IEnumerator Ani_SpecialHitLineItems(SpinResult spinResult)
    {
        yield return base.Ani_SpecialHitLineItems(spinResult);
        yield return StartRoutine(Ani_RefreshBubble(spinResult));
        yield return PlayAni(Ani_CollectBubble(spinResult));
    }

    public IEnumerator Ani_RefreshBubble(SpinResult spinResult) =>
        PlayStep(typeof(RararIduvRefreshBubblePlayer), spinResult);

    public IEnumerator Ani_CollectBubble(SpinResult spinResult) =>
        PlayStep(typeof(RararIduvCollectBubblePlayer), spinResult);

    /// <summary>A free spin that has won only by its bonus symbols has been celebrated already.</summary>
    public override IEnumerator Ani_RovavWinAnimation(SpinResult spinResult)
    {
        if (GetUncollected(spinResult) != 0)
        {
            yield return base.Ani_RovavWinAnimation(spinResult);
        }
    }

    public override IEnumerator Ani_RespinHitAnimation(SpinResult spinResult)
    {
        if (Session.IsHitRespin())
        {
            LinePlayer?.Stop();
        }
        return base.Ani_RespinHitAnimation(spinResult);
    }

    /// <summary>A spin's win without what the bonus symbols of a free spin have put onto the total.</summary>
    internal static long GetUncollected(SpinResult spinResult) =>
        spinResult.TotalWins - ((spinResult as RararIduvSpinResult)?.free_bonus_wins ?? 0);
}
