/*
 * Fills in the number of free spins and hands the coming and going of the panel to CircusPopup,
 * whose look depends on whether the game is a super game.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.zevovudadur;

/// <summary>Announces a free game or a super game.</summary>
public class ZevovuDadurCountFreeSpinPanelManager : CountFreeSpinPanelManager
{
    private CircusPopup? _popup;

    public override void InitPopupupEffect()
    {
        SetLabelText("free_count", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        _popup = new CircusPopup(GameObject, "free_count", "start", ZevovuDadurHelper.Shared.IsSuperFree() ? "3" : "2");
        StartRoutine(_popup.Open("apper", fadeSeconds: .7f));
    }

    public override void Open() =>
        ZevovuDadurAssets.PlaySound(
            ZevovuDadurHelper.Shared.IsSuperFree() ? "super_free_spin_start" : "free_spin_start");

    public override void OnStartClick() => StartRoutine(Leave());

    private IEnumerator Leave()
    {
        // The base class acts on the click only after the closing animation, which lasts half a
        // second.
        yield return _popup?.Close();
        base.OnStartClick();
    }
}
