using System.Globalization;
using VELKPopup.checkcoins;

namespace VELKRovav;

/// <summary>
/// Base of the machines' own popups at the end of a free game. They close by themselves after a while.
/// </summary>
public class FreeSpinEnd : FreeSpinPanelManager
{
    private readonly PopupTimer _timer;

    public FreeSpinEnd() => _timer = new PopupTimer(OnClick);

    protected bool IsClosing
    {
        get => _timer.IsClosing;
        set => _timer.IsClosing = value;
    }

    /// <summary>Machines may set another one than "collect".</summary>
    protected Button? mBtnConllect
    {
        get => _timer.Button;
        set => _timer.Button = value;
    }

    protected GameObject? bg { get; set; }

    protected Text? label_win { get; set; }

    protected long coins { get; set; }

    public override void Init()
    {
        base.Init();
        bg = Require(GameObject, "bg");
        mBtnConllect = bg.Find("collect")?.Get<Button>();
        coins = Session.TotalWins;
        label_win = bg.Find("label_win")?.Get<Text>();
        if (label_win is not null)
        {
            label_win.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    public virtual void OnClick()
    {
        CheckCoins();
        IsClosing = true;
        ClosePopup(true);
    }

    public void CheckCoins() => CheckCoinsPop.CheckTotalWinsOnSpin(coins);

    /// <param name="IsClick">False when its time is over.</param>
    public virtual void ClosePopup(bool IsClick)
    {
    }

    protected override void OnUpdate() => AutoClosePopup();

    public virtual void AutoClosePopup()
    {
        if (_timer.RunsOut())
        {
            ClosePopup(false);
        }
    }

    protected override void GiveUp()
    {
        Close();
        ClosePopup(false);
    }

    protected override void OnDestroy()
    {
        ZodurAroruRirirez.Instance?.UpdateQuestPercent(.6f);
        LumexDebug.Log("FreeSpinEnd OnDestroy");
    }
}
