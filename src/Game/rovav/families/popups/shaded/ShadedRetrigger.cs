/*
 * Shows the number of spins gained on a shaded board and, without waiting for a press, closes and
 * destroys itself through a coroutine that Init starts.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Tells for three seconds how many spins the free game has gained.</summary>
public abstract class ShadedRetrigger : FreeSpinPanelManager
{
    private const float ShownSeconds = 2.5f;
    private const float CloseSeconds = .5f;

    protected abstract ShadedPopupStyle Style { get; }

    public override void Init()
    {
        ShadedPopup.Open(GameObject);
        // Shows 0 when the session has no spin result.
        SetLabelText(Style.Value, (Session.SpinResult?.FreeSpinCount ?? 0).ToString(CultureInfo.InvariantCulture));
        ShadedPopupStyle.Play(Style.OpenSound, GameObject);
        StartRoutine(OpenAnimation());
    }

    /// <summary>Nothing is left to see by now.</summary>
    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    private IEnumerator OpenAnimation()
    {
        yield return Wait.Seconds(ShownSeconds);
        ShadedPopupStyle.Play(Style.CloseSound, GameObject);
        ShadedPopup.Close(GameObject, CloseSeconds);
        // As long as the shade takes to clear, so Close destroys the popup only after the fade.
        yield return Wait.Seconds(CloseSeconds);
        Close();
    }
}
