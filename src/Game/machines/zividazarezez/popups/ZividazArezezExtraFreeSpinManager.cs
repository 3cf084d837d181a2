/*
 * Fills and closes the panel for added free spins; CloseExtra hides it first and ends it .4
 * seconds later.
 */
using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>Tells for two seconds how many free spins the scatters have added.</summary>
public class ZividazArezezExtraFreeSpinManager : ExtraFreeSpinManager
{
    public override void InitPopupupEffect()
    {
        GameObject.SetOrder(ZividazArezezPopupEffect.PanelOrder);
        ZividazArezezPopupEffect.ShowPopupAnimation(GameObject);
        // Without a spin result the panel shows 0.
        GameObject.ShowNumber("free_count", Session.SpinResult?.FreeSpinCount ?? 0);
    }

    public override void PopupPanel() => RovavSoundPlayer.Instance?.PlayFreespinStart();

    public override IEnumerator CloseExtra()
    {
        // Real seconds, unlike the short wait below, which uses the game's own time.
        yield return Wait.RealSeconds(2);
        playPlane.OrNull()?.Active = true;
        GameObject.SetAlpha(0);
        yield return Wait.Seconds(.4f);
        End();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }
}
