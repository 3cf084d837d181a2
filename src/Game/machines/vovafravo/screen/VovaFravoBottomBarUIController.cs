namespace VELKRovav.vovafravo;

/// <summary>Locks the collect bar below its bet, and counts the respins of the letter game.</summary>
public class VovaFravoBottomBarUIController : BottomBarUIController
{
    public static new VovaFravoBottomBarUIController? Instance =>
        BottomBarUIController.Instance as VovaFravoBottomBarUIController;

    /// <summary>The prizes of a letter game are fixed from the reply that wins it.</summary>
    protected override bool IsBetFrozen => IsJackpotGame;

    private static bool IsJackpotGame => VovaFravoHelper.Instance?.IsJackpotGame == true;

    public override void ChangeTotalBet(int index)
    {
        bool wasCollecting = VovaFravoHelper.IsCollecting;
        base.ChangeTotalBet(index);
        LimitBetButtons();
        if (VovaFravoHelper.IsCollecting != wasCollecting)
        {
            VovaFravoHelper.Instance?.collectBarController?.Unlock(!wasCollecting);
            VovaFravoAssets.Play(wasCollecting ? "jackpot_unlock" : "jackpot_lock", GameObject);
        }
    }

    public override void EnterFreeGame() => ShowCounter("FREE SPINS");

    public override void EnterNormalGame()
    {
        base.EnterNormalGame();
        VovaFravoHelper.Instance?.AllowMap();
    }

    public void EnterJackpot()
    {
        ShowCounter("RESPINS");
        CloseSpin();
        RefreshFreeTimeText(false);
        label_free_time.Value = $"0/{Session.ReSpinCount}";
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (Session.HasReSpinLeft())
        {
            RefreshFreeTimeText(false);
        }
    }

    public override void RefreshFreeTimeText(bool enterFreeGame)
    {
        if (!Session.HasReSpinLeft())
        {
            base.RefreshFreeTimeText(enterFreeGame);
            return;
        }
        int respin = Session.ReSpinCount - Session.ReSpinLeft + 1;
        label_free_time.Value = $"{respin}/{Session.ReSpinCount}";
        VovaFravoJackpotGameController.Instance?.RefreshSpinTimes(respin, Session.ReSpinCount);
    }

    protected override bool GoesOnByItself(SpinResult? result) => IsJackpotGame
        ? VovaFravoJackpotGameController.Instance?.AwaitsSpin != true
        : base.GoesOnByItself(result);

    /// <summary>Unlike other respins, those of the letter game may be started and stopped by the player.</summary>
    protected override void HoldButtons()
    {
        if (!IsJackpotGame)
        {
            base.HoldButtons();
        }
        LimitBetButtons();
    }

    /// <summary>A counter takes the place of the bet's controls; the buttons keep the base game's pictures.</summary>
    private void ShowCounter(string caption)
    {
        base.EnterFreeGame();
        SetButtonPictures(isFree: false);
        Free_Times?.Find("caption")?.Get<Text>()?.Value = caption;
    }

    /// <summary>The bet doesn't go round from the highest to the lowest here.</summary>
    private void LimitBetButtons()
    {
        if (current_state == SpinBtnState.SPIN_ENABLE && BetButtons.Any(button => button.IsInteractable))
        {
            mButton_totalBet_Minus.IsInteractable = bet_Index > 0;
            mButton_totalBet_Plus.IsInteractable = mButton_Max.IsInteractable = !Session.IsMaxBet(bet_Index);
        }
    }
}
