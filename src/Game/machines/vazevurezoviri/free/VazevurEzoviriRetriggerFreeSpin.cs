/*
 * Offers further free spins and fades away when closed; the free game is already running, so no
 * scene is changed here.
 */
namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriRetriggerFreeSpin : ExtraFreeSpinManager
{
    private VazevurEzoviriPopup _popup = null!;

    public override void Init()
    {
        _popup = new VazevurEzoviriPopup(GameObject, sound: null);
        StartRoutine(_popup.OfferFreeSpins(OnPress(GameObject, "button_5", Close)));
    }

    /// <summary>
    /// Init has already started the offer.
    /// </summary>
    public override void Open()
    {
    }

    public override void Close()
    {
        _popup.Fade();
        GameObject.Destroy(VazevurEzoviriPopup.FadeSeconds);
    }
}
