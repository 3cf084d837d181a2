/*
 * Shows the gained spins without waiting for the player: Init fills the label, Open pops the panel
 * up and starts CloseExtra, and that calls End after 2.5 seconds. A failed start reaches End as
 * well, through GiveUp.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Tells for a moment how many free spins a free game has gained.</summary>
public abstract class ExtraFreeSpinPanel : FreeSpinPanelManager
{
    private const float ShownSeconds = 2.5f;

    /// <summary>Hidden meanwhile.</summary>
    protected GameObject? playPlane { get; set; }

    protected GameObject? bg { get; set; }

    public override void Init()
    {
        base.Init();
        bg = Require(GameObject, "bg");
        InitPopupupEffect();
    }

    public virtual void InitPopupupEffect()
    {
        // Has to be set before Open, since PopupPanel uses it without a check.
        popupEffect = bg!.Add<VELKCom.PopupEffect>();
        SetLabelText("times", (Session.SpinResult?.FreeSpinCount ?? 0).ToString(CultureInfo.InvariantCulture));
    }

    public override void Open()
    {
        base.Open();
        PopupPanel();
        StartRoutine(CloseExtra());
    }

    public virtual void PopupPanel() => popupEffect!.Popup(null);

    /// <summary>Closes the panel in real time.</summary>
    public virtual IEnumerator CloseExtra()
    {
        yield return Wait.RealSeconds(ShownSeconds);
        End();
    }

    /// <summary>Gives the game back.</summary>
    protected virtual void End()
    {
        // This class only shows the reels again; a subclass that sets no playPlane just gets the
        // panel closed.
        if (playPlane.OrNull() is { } reels)
        {
            reels.Active = true;
        }
        Close();
    }

    protected override void GiveUp() => End();
}
