namespace VELKRovav.rorevudodid;

/// <summary>What a free game has won. It isn't celebrated when a super game follows at once.</summary>
public class RorevUdodidStatementFreeSpin : StatementFreeSpin
{
    public override void Init()
    {
        base.Init();
        StartRoutine(Props.CreatePopupFrameAnimation(bg!));
    }

    public override void OnClickButtonClick()
    {
        Props.Play("popup_click", GameObject);
        base.OnClickButtonClick();
    }

    public override void RegisterBigWinEvent()
    {
        if (RorevUdodidHelper.Instance?.IsMatchSuperFreeCondition() != true)
        {
            base.RegisterBigWinEvent();
        }
    }
}
