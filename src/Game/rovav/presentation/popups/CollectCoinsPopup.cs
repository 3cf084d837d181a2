namespace VELKRovav;

/// <summary>Base of popups that hand out coins: on a press, or by themselves after a while.</summary>
public class CollectCoinsPopup : Component
{
    private PopupTimer _timer = null!;

    protected GameObject? bg { get; set; }

    /// <summary>Machines may set another one than "collect".</summary>
    protected Button? collect_btn
    {
        get => _timer.Button;
        set => _timer.Button = value;
    }

    protected bool IsClosing
    {
        get => _timer.IsClosing;
        set => _timer.IsClosing = value;
    }

    protected override void OnCreate()
    {
        bg = GameObject.Find("bg");
        _timer = new PopupTimer(OnClick) { Button = bg?.Find("collect")?.Get<Button>() };
    }

    public virtual void OnClick()
    {
        IsClosing = true;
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
