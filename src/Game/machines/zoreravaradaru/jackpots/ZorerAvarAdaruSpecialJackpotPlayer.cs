/*
 * Plays the win of the wild jackpot found in the spin result, outside free spins. It supplies the
 * layouts, the panel and the readiness test, while the base class runs the sequence.
 */
using System.Collections;

namespace VELKRovav.zoreravaradaru;

/// <summary>The bowl bursts, in the base game only.</summary>
public class ZorerAvarAdaruSpecialJackpotPlayer : WildJackpotPlayer
{
    protected override JackpotWin? Won => ((ZorerAvarAdaruSpinResult)spinResult!).wild_jackpot;

    protected override string PickLayout => ZorerAvarAdaruAssets.Path_Wild_Jackpot;

    protected override string WindowLayout => ZorerAvarAdaruAssets.Path_Jackpot_Win;

    public override bool IsReady() => !Session.IsFreeSpin() && Won is not null;

    /// <summary>
    /// Not an iterator itself, so the buttons are locked and the music stops as soon as it is
    /// called, before the first step of the base routine.
    /// </summary>
    public override IEnumerator PlayAnimationCoroutines()
    {
        TopBarUIController.Instance?.SetButtonStatus(false);
        RovavMusicPlayer.Instance?.Stop();
        return base.PlayAnimationCoroutines();
    }

    protected override WildJackpotPanel AddPanel(GameObject parent) => parent.Add<WildJackpotUIController>();

    protected override void OnDimming()
    {
        PlaySystemThemeSiderBar.Current?.Hide();
        RovavSoundPlayer.Instance?.Play("agate_winning");
    }
}
