using VELKModel;

namespace VELKRovav;

/// <summary>The choice of the bet.</summary>
public abstract partial class BottomBarController
{
    private static readonly Color TooHigh = new(1, .25f, .2f);

    /// <summary>The bet rises to the highest when the reels stand.</summary>
    public bool setMax { get; private set; }

    /// <summary>The chosen bet's place in the session's list.</summary>
    public int bet_Index { get; protected set; }

    /// <summary>
    /// For a game that shows the bet's buttons although the bet must not change. The pay table doesn't open then either.
    /// </summary>
    protected virtual bool IsBetFrozen => false;

    private static bool IsSpinOpen =>
        ((SpinController?)ThemeControllerV2.Instance ?? ThemeController.Instance)?.HasGivenUp == true;

    private static bool IsInSeries => Session.IsInRespin() || Session.HasReSpinLeft();

    protected Button[] BetButtons => [mButton_totalBet_Plus, mButton_totalBet_Minus, mButton_Max];

    public virtual void TotalBet_PlusOnClick() => ChooseBet(bet_Index + 1);

    public virtual void TotalBet_MinusOnClick() => ChooseBet(bet_Index - 1);

    /// <summary>The player's own choice, which other machines open with.</summary>
    private void ChooseBet(int index)
    {
        ChangeTotalBet(index);
        TotalBet.SaveTotalBets();
        BaseSoundPlayer.Instance?.PlayBetChange(bet_Index);
        if (Session.IsMaxBet(bet_Index))
        {
            PlayMaxTotalBetEffect();
        }
    }

    /// <summary>Sets the bet; beyond either end of the list it goes on at the other.</summary>
    public virtual void ChangeTotalBet(int index)
    {
        long[] bets = Session.TotalBetsList;
        if (bets.Length == 0)
        {
            return;
        }
        Session.ChangeBet(index < 0 ? bets[^1] : bets[index < bets.Length ? index : 0]);
        bet_Index = Array.IndexOf(Session.TotalBetsList, Session.TotalBets);
        bool isMax = Session.IsMaxBet(bet_Index);
        mButton_Max.IsInteractable = !isMax;
        if (!isMax && bet_Index > 0)
        {
            mButton_totalBet_Plus.IsInteractable = mButton_totalBet_Minus.IsInteractable = true;
        }
        RefreshMaxButton(isMax);
        RefreshTotalBetText(isMax ? "MAX BET" : bet_Index == 0 ? "MIN BET" : "TOTAL BET");
        label_total_Bet.Value = GetTotalBetText();
        CheckUserCoins();
        TellBetChanged();
    }

    /// <summary>For machines that show the words.</summary>
    public virtual void RefreshTotalBetText(string text)
    {
    }

    /// <summary>The place of the session's bet; if the list lacks it, of the next lower one.</summary>
    protected static int FindBet() =>
        Math.Max(0, Array.FindLastIndex(Session.TotalBetsList, bet => bet <= Session.TotalBets));

    private void SetBetButtons(bool respond)
    {
        bool isFrozen = IsBetFrozen || Session.IsFreeSpin() || IsInSeries || IsSpinOpen;
        foreach (var button in BetButtons)
        {
            button.IsInteractable = respond && !isFrozen;
        }
    }

    /// <summary>The bet can't change in a free game, whose counter takes the place.</summary>
    protected void ShowBetControls(bool areShown)
    {
        Show(Max_Disable, areShown && Session.IsMaxBet(bet_Index));
        mButton_Max.GameObject.Active = areShown;
        if (areShown || !DynamicAdaptation.IsVertical())
        {
            mButton_totalBet_Minus.GameObject.Active = mButton_totalBet_Plus.GameObject.Active = areShown;
        }
        Show(total_bet_bottom, areShown);
        Show(Free_Times, !areShown);
    }

    /// <summary>A higher bet has been unlocked.</summary>
    public virtual void UnLockMaxBet_RefreshBtnState()
    {
        // It may come with a running spin, whose bet must stay. In the new list that bet has another place.
        bet_Index = FindBet();
        RefreshButton(current_state);
        RefreshMaxButton(false);
        PlayUnlockBetEffect();
    }

    public void RefreshMaxButton(bool active) => Show(Max_Disable, active);

    public string GetTotalBetText()
    {
        const int digitsInLandscape = 6;
        bool isPortrait = ThemeManager.current_theme?.IsVertical() == true;
        return TextFormat.Format(Session.TotalBets, false, 2, isPortrait ? 0 : digitsInLandscape);
    }

    public void CheckUserCoins()
    {
        // A free game that was just won is paid for.
        bool isFreeGameWaiting = Session.FreeSpinCount() > 0 && Session.FreeSpinCount() == Session.FreeSpinLeft();
        label_total_Bet.Color = IsBetCovered || isFreeGameWaiting ? Color.White : TooHigh;
    }

    /// <summary>The win of a running spin must not show before its time.</summary>
    private void CheckGift()
    {
        if (!OpenMachine.HasMoreToPlay && OpenMachine.Reels is { Status: SpinState.STATUS_IDLE })
        {
            CheckUserCoins();
        }
    }

    /// <summary>Raises the second-highest bet for players who are new to the machine.</summary>
    public void SetMax()
    {
        RefreshMaxButton(false);
        long[] bets = Session.TotalBetsList;
        if (Session.SpinTimes < TotalBetConfig.Instance.autoIncrease
            && !IsRunOn && !Session.IsFreeSpin() && !Session.HasReSpinLeft()
            && bets.Length > 1 && bet_Index == bets.Length - 2 && UserData.user.Coins >= bets[^1])
        {
            PlatformHelper.GetPlatformHelper().Toast("Total bet is update!");
            ChangeTotalBet(bets.Length - 1);
        }
        setMax = false;
    }

    protected void ShowBetSteps(bool areShown) =>
        mButton_totalBet_Plus.GameObject.Active = mButton_totalBet_Minus.GameObject.Active = areShown;

    // The game doesn't use what follows; the names are given.

    public void SetToMaxBet() => setMax = true;

    public bool GetPlusBetEnable() => true;

    public bool GetMinusBetEnable() => true;
}
