/*
 * Fills the free game's start popup with the number of free spins and plays its click animation
 * before the base class handles the start.
 */
using System.Globalization;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>Announces a free game. The popup stays until the transition covers it.</summary>
public class ZovarededUruzeruriCountFreeSpinManager : CountFreeSpinPanelManager
{
    private const float CloseSeconds = 1;

    public override void InitPopupupEffect()
    {
        ZovarededUruzeruriHelper.Dress(GameObject, "fg_bg", "fg");
        SetLabelText("times", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void PopupPanel()
    {
    }

    public override void OnStartClick()
    {
        ZovarededUruzeruriHelper.Act(GameObject, "fg_click");
        base.OnStartClick();
    }

    public override void Close()
    {
        // Closing only marks the popup as ended; the object itself stays for CloseSeconds more, so
        // it is still on screen meanwhile.
        isEnd = true;
        GameObject.Destroy(CloseSeconds);
    }
}
