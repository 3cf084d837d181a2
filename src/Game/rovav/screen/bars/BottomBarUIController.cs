/*
 * Connects the shared bottom bar to UILogicController: the overrides pass spins, auto spins and
 * bet changes to it, and its static events bring results and game changes back. In each spin,
 * OnRotationStart puts the button into SpinningState, OnSpinResult works out when stopping may
 * open, and EnableStop or FastStopOnClick sets the state that follows. OnCreate subscribes to the
 * events and OnDestroy undoes it.
 */
namespace VELKRovav;

/// <summary>The bottom bar of a machine on the older framework. <see cref="UILogicController"/> drives it.</summary>
public class BottomBarUIController : BottomBarController
{
    private static BottomBarUIController? _instance;

    public static BottomBarUIController? Instance => _instance.OrNull();

    protected override ReelController? Reels => RotationController.Instance;

    /// <summary>
    /// Without a logic controller this compares null with true, so no run counts as on.
    /// </summary>
    protected override bool IsRunOn => UILogicController.Instance?.IsAutoSpin == true;

    /// <summary>
    /// The base class decides only when there is no logic controller to ask.
    /// </summary>
    protected override bool IsBetCovered => UILogicController.Instance?.CheckUserCoinsEnough() ?? base.IsBetCovered;

    protected override SpinBtnState SpinningState => SpinBtnState.STOP_DISABLE;

    protected override Type SpinHandler => typeof(OnSpinButtonPressed);

    protected override Type AutoStopHandler => typeof(OnAutoStopButtonPressed);

    protected override void OnCreate()
    {
        _instance = this;
        SetUp();
        // Removing a handler that isn't subscribed does nothing, so going first keeps each one
        // from being subscribed twice.
        RemoveEvents();
        UILogicController.AC_OnSpinResult += OnSpinResult;
        UILogicController.AC_EnterNormalGame += EnterNormalGame;
        UILogicController.AC_EnterFreeGame += EnterFreeGame;
    }

    protected override void OnStart()
    {
        Init();
        PlaySweepAnimation();
    }

    protected override void OnDestroy()
    {
        _instance = null;
        // The events are static and would otherwise go on calling a destroyed bar.
        RemoveEvents();
        base.OnDestroy();
    }

    private void RemoveEvents()
    {
        UILogicController.AC_OnSpinResult -= OnSpinResult;
        UILogicController.AC_EnterNormalGame -= EnterNormalGame;
        UILogicController.AC_EnterFreeGame -= EnterFreeGame;
    }

    public virtual void Init()
    {
    }

    protected override void RequestSpin() => UILogicController.Instance?.SpinOnClick();

    protected override void RequestAutoSpin() => UILogicController.Instance?.AutoStartSpin();

    protected override void TellBetChanged() => UILogicController.Instance?.OnTotalBetChanged(bet_Index);

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        // An EnableStop still waiting from the previous spin would open the stop button too early
        // in this one.
        CancelCalls(nameof(EnableStop));
        RefreshSpinBtn(SpinningState);
        if (Session.IsFreeSpin() && !Session.HasReSpinLeft())
        {
            RefreshFreeTimeText(false);
        }
        if (IsRunOn)
        {
            UpdateAutoTimes();
        }
    }

    /// <summary>Called twice for each result.</summary>
    public override void OnSpinResult(SpinResult? result) => StopBtnEnable(result);

    /// <summary>Opens the stop button as soon as the reels may be stopped.</summary>
    public virtual void StopBtnEnable(SpinResult? result)
    {
        // With a minimum of 1.0 and 0.4 turned, EnableStop comes 0.6 later; with 1.2 turned, left
        // is -0.2 and it runs at once, as it does without a rotation controller.
        float left = RotationController.Instance is { } reels
            ? reels.GetFastStopMiniTime() - reels.GetCurrentRotationTime()
            : 0;
        if (left > 0)
        {
            CallLater(EnableStop, left);
        }
        else
        {
            EnableStop();
        }
    }

    /// <summary>
    /// Without reels the status is null, which isn't idle either, so the button opens then too.
    /// </summary>
    private void EnableStop()
    {
        // The reels may stand already when the call comes.
        if (Reels?.Status is not SpinState.STATUS_IDLE)
        {
            RefreshButton(SpinBtnState.STOP_ENABLE);
        }
    }

    public override void FastStopOnClick()
    {
        BaseSoundPlayer.Instance?.PlayFastStopClick();
        UILogicController.Instance?.DoFastStop();
        RefreshButton(SpinBtnState.SPIN_DISABLE);
    }

    public override void SetAutoSpin(bool auto)
    {
        base.SetAutoSpin(auto);
        // IsRunOn asks the logic controller and not this bar, so the switch has to reach it as
        // well.
        UILogicController.Instance?.SetAutoSpin(auto);
    }

    // The game doesn't use what follows; the names are given.

    public void AllowFastStopBtn(bool state) => mButton_FastStop.IsInteractable = state;

    /// <summary>Some free games are played at the player's average bet.</summary>
    public void EnterAveragebet() => ShowBet("Average", "BET", false);

    public void ExitAveragebet() => ShowBet(GetTotalBetText(), "TOTAL BET", true);

    /// <summary>
    /// The caption is optional; without one only the amount and the bet steps change.
    /// </summary>
    private void ShowBet(string amount, string words, bool canChange)
    {
        label_total_Bet.Value = amount;
        if (label_total_bet is { } caption)
        {
            caption.Value = words;
        }
        ShowBetSteps(canChange);
    }
}
