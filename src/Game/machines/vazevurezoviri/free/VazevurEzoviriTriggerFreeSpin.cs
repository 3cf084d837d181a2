/*
 * Offers the free spins that were won, and begins the free game once the popup has left.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriTriggerFreeSpin : TriggerFreeSpinManager
{
    private VazevurEzoviriPopup _popup = null!;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        _popup = new VazevurEzoviriPopup(GameObject, "freeopen");
        StartRoutine(_popup.OfferFreeSpins(OnPress(GameObject, "button_5", Close)));
    }

    /// <summary>
    /// Init has already started the offer, which leads to Close.
    /// </summary>
    public override void Open()
    {
    }

    public override void Close() => StartRoutine(ChangeThemeState());

    private IEnumerator ChangeThemeState()
    {
        // The free game begins only after the popup has gone.
        yield return _popup.Leave();
        ThemeControllerV2.Instance!.BeginFreeGame();
        GameObject.Destroy(.3f);
    }
}
