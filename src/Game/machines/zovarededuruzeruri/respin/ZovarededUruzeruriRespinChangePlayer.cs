/*
 * Leads from the spin that hit a series to its first respin. The music stops, a popup waits for
 * the player's press, and the scene switches. The bar with the remaining respins and the respin
 * music come only after that switch.
 */
using System.Collections;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>Under a popup the columns give way to single cells. The player starts the respins.</summary>
public class ZovarededUruzeruriRespinChangePlayer : RespinChangePlayer
{
    private const float Beat = .3f;

    private GameObject? _popup;

    public override float MIN_PLAYING_TIME => 0;

    public override float MAX_PLAYING_TIME => 0;

    /// <summary>
    /// The same test as in ZovarededUruzeruriRespinHitPlayer, so that both run for the same spins;
    /// change them together.
    /// </summary>
    public override bool IsReady() => Session.IsHitRespin() && Session.FreeSpinCount() != 1;

    public override void PlayAnimation()
    {
        // The lines would go on playing on the cells.
        AnimationChain.GetInstance()?.LinePlayer?.Stop();
        base.PlayAnimation();
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        yield return PopupStartPanel();
        yield return ZovarededUruzeruriHelper.PlayRespinSwitchScene();
        ZovarededUruzeruriHelper.Instance?.ShowRespinRemainingBar();
        ZovarededUruzeruriHelper.Instance?.PlayCustomAnim();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }

    protected override void OnDestroy()
    {
        // The popup is an object of its own and would stay on screen if this player were destroyed
        // during the wait for a press.
        _popup.OrNull()?.Destroy();
        base.OnDestroy();
    }

    private IEnumerator PopupStartPanel()
    {
        var popup = _popup = ZovarededUruzeruriHelper.OpenPopup("respin_start", "fg_bg", "vova_link");
        ZovarededUruzeruriHelper.Play("respin_start_popup");
        yield return Wait.Seconds(Beat);
        // Without a popup or a start button there is nothing to press, so the wait is skipped and
        // the sequence goes on.
        if (popup?.Find("start")?.Get<Button>() is { } btn)
        {
            bool isClick = false;
            btn.Clicked += () =>
            {
                ZovarededUruzeruriHelper.Act(popup, "vova_link_click");
                ZovarededUruzeruriHelper.Play("free_spin_click");
                // One press is enough; a second would play the click again.
                btn.IsInteractable = false;
                isClick = true;
            };
            yield return Wait.Until(() => isClick);
        }
        yield return Wait.Seconds(Beat);
        popup?.Destroy();
    }
}
