/*
 * Runs a start panel from the session's count of free spins: Init finds the parts and writes the
 * count, Open pops the panel up, and the button leads through OnStartClick into the free scene.
 */
using System.Globalization;

namespace VELKRovav;

/// <summary>Announces a free game with its count of spins; the player starts it.</summary>
public class CountFreeSpinPanelManager : TriggerFreeSpinManager
{
    protected Button? start { get; set; }

    protected GameObject? bg { get; set; }

    public override void Init()
    {
        base.Init();
        bg = Require(GameObject, "bg");
        start = OnPress(bg, "start", OnStartClick);
        InitPopupupEffect();
    }

    public virtual void InitPopupupEffect()
    {
        AddPopupEffect(bg!);
        SetLabelText("times", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void Open()
    {
        base.Open();
        PopupPanel();
    }

    public virtual void PopupPanel() => popupEffect!.Popup(null);

    public virtual void OnStartClick()
    {
        UILogicController.Instance?.SwitchFreeScene();
        Close();
    }

    /// <summary>
    /// Closing alone would leave the scene unswitched, so a failed panel takes the same way as a
    /// click, including a subclass's own OnStartClick.
    /// </summary>
    protected override void GiveUp() => OnStartClick();
}
