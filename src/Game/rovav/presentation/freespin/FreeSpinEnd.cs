using System.Globalization;
using Rovav.Engine;
using VELKPopup.checkcoins;

namespace VELKRovav;

/// <summary>Base of the machines' own popups at the end of a free game. They close by themselves after a while.</summary>
public class FreeSpinEnd : FreeSpinPanelManager
{
    private PopupTimer? _timer;

    protected bool IsClosing => _timer?.IsClosing == true;

    protected Button? mBtnConllect { get; private set; }

    protected GameObject? bg { get; private set; }

    protected Text? label_win { get; private set; }

    protected long coins { get; private set; }

    public override void Init()
    {
        base.Init();
        bg = Require(GameObject, "bg");
        mBtnConllect = bg.Find("collect")?.Get<Button>();
        _timer = new PopupTimer(mBtnConllect, OnClick);
        coins = Session.TotalWins;
        label_win = bg.Find("label_win")?.Get<Text>();
        if (label_win is not null)
        {
            label_win.Value = coins.ToString("0,0", CultureInfo.InvariantCulture);
        }
    }

    public virtual void OnClick()
    {
        CheckCoins();
        _timer!.IsClosing = true;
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
        if (_timer?.RunsOut() == true)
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
        ZodurAroruRirirez.Instance.UpdateQuestPercent(.6f);
        LumexDebug.Log("FreeSpinEnd OnDestroy");
    }
}
