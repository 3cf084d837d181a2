using Rovav.Engine;

namespace VELKRovav;

/// <summary>Base of popups that hand out coins: on a press, or by themselves after a while.</summary>
public class CollectCoinsPopup : Component
{
    private PopupTimer _timer = null!;

    protected GameObject? bg { get; private set; }

    protected Button? collect_btn { get; private set; }

    protected bool IsClosing => _timer.IsClosing;

    protected override void OnCreate()
    {
        bg = GameObject.Find("bg");
        collect_btn = bg?.Find("collect")?.Get<Button>();
        _timer = new PopupTimer(collect_btn, OnClick);
    }

    public virtual void OnClick()
    {
        _timer.IsClosing = true;
        ClosePopup(true);
    }

    /// <param name="IsClick">False when its time is over.</param>
    public virtual void ClosePopup(bool IsClick) => LumexDebug.Log("ClosePopup");

    protected override void OnUpdate() => AutoClosePopup();

    public virtual void AutoClosePopup()
    {
        if (_timer.RunsOut())
        {
            ClosePopup(false);
        }
    }
}
