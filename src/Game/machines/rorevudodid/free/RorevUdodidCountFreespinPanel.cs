namespace VELKRovav.rorevudodid;

/// <summary>Announces the free game, and what each pig will pay in it.</summary>
public class RorevUdodidCountFreespinPanel : CountFreeSpinPanelManager
{
    public override void Init()
    {
        base.Init();
        Props.SetCoins(bg!, "coins", GetBonusWin());
        StartRoutine(Props.CreatePopupFrameAnimation(bg!));
    }

    /// <summary>The button has the machine's own sound.</summary>
    public override void InitButtonSound()
    {
    }

    public override void OnStartClick()
    {
        Props.Play("popup_click", GameObject);
        Close();
        RorevUdodidHelper.Instance?.SwitchToFreeScene();
    }

    private static long GetBonusWin() =>
        (Session.SpinResult as RorevUdodidSpinResult)?.scatter_coins_list.Sum(pig => pig.coins) ?? 0;
}
