/*
 * Runs the popup that leads from the base game into the free game. Init prepares the picture and
 * sends the cat off, and only the end of the cat's animation starts CloseDoor, which shows the
 * door and the count and then hands over to AntoClose. GiveUp goes to AntoClose directly, so both
 * ways begin the free game at the same place. From CloseDoor on, the waits add up to 5 seconds.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// The cat shuts a door over the reels, which shows the number of free spins and opens on the free game.
/// </summary>
public class RudedazOvezovureFreeSpinStart : TriggerFreeSpinManager
{
    private const float DoorSeconds = 2;
    private const float CountSeconds = 2;
    private const float FadeSeconds = .5f;

    private static RudedazOvezovurePlayBarUIController PlayBar => RudedazOvezovurePlayBarUIController.Instance!;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        base.Init();
        Add<Transition>();
        PlayBar.PutOverReels(Require(GameObject, "bg"));
        SetLabelText("free_count_text", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        // CloseDoor hangs on this callback alone, so without the call back from the cat the normal
        // way stops here.
        RudedazOvezovureCatRoleController.Instance!.SwitchAnimation(CatAnimationState.NORMAL_EXIT,
            () => StartRoutine(CloseDoor()));
    }

    /// <summary>The free game must begin even if the popup can't be shown.</summary>
    protected override void GiveUp() => StartRoutine(AntoClose());

    private IEnumerator CloseDoor()
    {
        RudedazOvezovureHelper.Reels.PushAllResultIntoBackend();
        SpineAnimation.CreateSpineItem("free_spin_start", Require(GameObject, "animation_parent"), false, true);
        yield return Wait.Seconds(DoorSeconds);
        RovavSoundPlayer.Instance?.Play("freeopen");
        // The scaling takes half a second of the two that follow, which leaves the full-size count
        // on view for about 1.5 seconds.
        Require(GameObject, "free_count_panel").ScaleTo(1, FadeSeconds);
        yield return Wait.Seconds(CountSeconds);
        yield return AntoClose();
    }

    private IEnumerator AntoClose()
    {
        isEnd = true;
        Painter.FadeOut(GameObject, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        // The order matters: the fade-out takes the panel that is current before the free game
        // begins, and the fade-in the one that is current afterwards.
        PlayBar.FadeOutCurPanel();
        ThemeControllerV2.Instance?.BeginFreeGame();
        PlayBar.FadeInCurPanel();
        yield return Wait.Seconds(FadeSeconds);
        GameObject.Destroy();
    }
}
