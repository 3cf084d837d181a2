/*
 * Swaps the reels for the grid of the series behind a flood of gold. PlayAnimation stays empty
 * because the whole change runs in the coroutine, which leaves the normal mode, enters the respin
 * mode, builds the grid and then fills the machine's coin lists.
 */
using System.Collections;

namespace VELKRovav.zoreravaradaru;

/// <summary>Gold floods the screen, and the grid of the series is there when it has gone.</summary>
public class ZorerAvarAdaruRespinChangePlayer : RespinChangePlayer
{
    public override float MIN_PLAYING_TIME => 0;

    public override float MAX_PLAYING_TIME => 0;

    public override bool IsReady() => Session.IsHitRespin();

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var machine = ZorerAvarAdaru.Instance!;
        GoldFlood.Play();
        // The swap has to wait until the gold covers the screen, or the player would see it.
        yield return Wait.Seconds(GoldFlood.CoveredAfter);

        machine.OnExitNormal();
        machine.OnEnterReSpin();
        yield return Wait.Seconds(.2f);

        // Kept for the end of the series, when the settlement player hands it to
        // SwitchRespinRotation to bring the reels back.
        machine.hitRespin_result = spinResult;
        UILogicController.Instance?.SwitchToGridRotation(spinResult!);
        machine.ResetBonusLists(((ZorerAvarAdaruSpinResult)spinResult!).Bonus_Feature);
        yield return Wait.Seconds(.5f);
    }
}
