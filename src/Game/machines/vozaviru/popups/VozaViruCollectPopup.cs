/*
 * Opens and closes the popups that show won coins: OnCreate springs the popup open and keeps the
 * effect for ClosePopup, while subclasses set the closing time and pass their amount to Show.
 */
using System.Globalization;
using VELKCom;

namespace VELKRovav.vozaviru;

/// <summary>An amount that a series has won.</summary>
public abstract class VozaViruCollectPopup : CollectCoinsPopup
{
    private PopupEffect popupEffect = null!;

    /// <summary>Seconds from the closing until the popup is gone.</summary>
    protected abstract float ClosingSeconds { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        popupEffect = VozaViruPopups.Open(GameObject);
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        popupEffect.CollectOnClick();
        if (IsClick)
        {
            VozaViruPopups.PlayClick();
        }
        GameObject.Destroy(ClosingSeconds);
    }

    /// <summary>
    /// Whatever the system's language, 1234567 is shown as 1,234,567.
    /// </summary>
    protected void Show(long coins) =>
        bg?.Find("coins_text")?.Get<Text>()?.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
}
