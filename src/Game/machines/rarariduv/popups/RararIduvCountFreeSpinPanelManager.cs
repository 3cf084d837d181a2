namespace VELKRovav.rarariduv;

/// <summary>Announces the free game, which stands behind it already and starts when it has gone.</summary>
public class RararIduvCountFreeSpinPanelManager : CountFreeSpinPanelManager
{
    private RararIduvPopupBody _body = null!;

    public override void Init()
    {
        base.Init();

        // The transition is still leaving, and does so in front of the panel.
        GameObject.SetAsFirstSibling();
        _body = new RararIduvPopupBody(GameObject, "tanchuang3");
        StartRoutine(_body.Open(isThere: true));
    }

    public override void InitPopupupEffect()
    {
    }

    public override void PopupPanel()
    {
    }

    public override void OnStartClick()
    {
        _body.Close(isClick: true);
        CallLater(Close, .5f);
    }

    protected override void GiveUp() => Close();
}
