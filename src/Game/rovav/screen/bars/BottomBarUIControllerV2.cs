namespace VELKRovav;

/// <summary>
/// The bottom bar of a machine on the newer framework. <see cref="ThemeControllerV2"/> drives it and asks it whether a
/// run of auto spins goes on.
/// </summary>
public class BottomBarUIControllerV2 : BottomBarController
{
    /// <summary>No game has set the bar up yet.</summary>
    private const int NoBet = -100;

    /// <summary>Seconds that the reels turn before the player may stop them.</summary>
    private const float StopOpensAfter = 1;

    private static BottomBarUIControllerV2? _instance;

    private double start_spin_time;
    private float? _valuePlace;

    public BottomBarUIControllerV2() => bet_Index = NoBet;

    public static BottomBarUIControllerV2? Instance => Loop.IsQuitting ? null : _instance.OrNull();

    protected override ReelController? Reels => ThemeControllerV2.Instance?.rotationController.OrNull();

    protected override bool IsRunOn => InAutoTimes();

    protected override SpinBtnState SpinningState => SpinBtnState.SPIN_DISABLE;

    protected override Type SpinHandler => typeof(OnSpinButtonPressedV2);

    protected override Type AutoStopHandler => typeof(OnAutoStopButtonPressedV2);

    public bool InAutoTimes() => autoTimes > 0;

    /// <summary>The next spin starts by itself.</summary>
    public bool IsAuto() => InAutoTimes() || Session.IsFreeSpin() || Session.HasReSpinLeft();

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    public virtual void Init()
    {
        SetUp();
        RemoveEvents();
        UIController.AC_EnterNormalGame += EnterNormalGame;
        UIController.AC_EnterFreeGame += EnterFreeGame;
        UIController.AC_EnterRespinGame += EnterRespinGame;
    }

    protected override void OnStart() => PlaySweepAnimation();

    protected override void OnDestroy()
    {
        RemoveEvents();
        base.OnDestroy();
        _instance = null;
    }

    private void RemoveEvents()
    {
        UIController.AC_EnterNormalGame -= EnterNormalGame;
        UIController.AC_EnterFreeGame -= EnterFreeGame;
        UIController.AC_EnterRespinGame -= EnterRespinGame;
    }

    protected override void RequestSpin() => UIController.Instance?.SpinOnClick();

    protected override void RequestAutoSpin() => ThemeControllerV2.Instance?.uiController?.SpinOnClick();

    protected override void TellBetChanged() => UIController.Instance?.OnTotalBetChanged(bet_Index);

    public override void RefreshButton(SpinBtnState Status)
    {
        if (!IsAuto() || Session.IsFreeSpin())
        {
            RefreshSpinBtn(Status);
        }
        else
        {
            HoldBack(Status);
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        CancelCalls(nameof(EnableStop));
        start_spin_time = Time.RealNow;
        RefreshSpinBtn(SpinningState);
        if (Session.HasReSpinLeft())
        {
            return;
        }
        if (Session.IsFreeSpin())
        {
            RefreshFreeTimeText(false);
        }
        else if (!Session.HasFeature())
        {
            // A respin on the same reels has hidden the button that ends the run.
            SetAutoSpin(InAutoTimes());
            UpdateAutoTimes();
        }
    }

    public override void OnSpinResult(SpinResult? result)
    {
        if (Session.IsInRespin())
        {
            return;
        }
        float left = StopOpensAfter - (float)(Time.RealNow - start_spin_time);
        if (left < 0)
        {
            EnableStop();
        }
        else
        {
            CallLater(EnableStop, left);
        }
    }

    private void EnableStop()
    {
        // The reels may stand already when the call comes.
        if (Reels?.Status is not SpinState.STATUS_IDLE)
        {
            RefreshSpinBtn(SpinBtnState.STOP_ENABLE);
        }
    }

    public virtual void OnStopSpinQuickly() => RefreshButton(SpinBtnState.SPIN_DISABLE);

    /// <summary>Everything about a spin has been shown.</summary>
    public virtual void OnFinished(SpinResult? result) =>
        RefreshSpinBtn(GoesOnByItself(result) ? SpinBtnState.SPIN_DISABLE : SpinBtnState.SPIN_ENABLE);

    public virtual void EnterRespinGame()
    {
        if (bet_Index == NoBet)
        {
            // The player came back into an unfinished series.
            if (Session.IsFreeSpin())
            {
                EnterFreeGame();
            }
            else
            {
                EnterNormalGame();
            }
        }
        RefreshSpinBtn(SpinningState);
        SetButtonPictures(isFree: true);
    }

    public override void FastStopOnClick()
    {
        BaseSoundPlayer.Instance?.PlayFastStopClick();
        UIController.Instance?.DoFastStop();
    }

    public override void SpinButtonAddMaterial()
    {
        if (!Session.IsFreeSpin() && !Session.IsInRespin())
        {
            base.SpinButtonAddMaterial();
        }
    }

    /// <summary>Some free games are played at the player's average bet.</summary>
    public void EnterAveragebet()
    {
        label_total_Bet.Value = "Average BET";
        ShowCaption(false);
        if (!DynamicAdaptation.IsVertical())
        {
            ShowBetSteps(false);
        }
    }

    public void ExitAveragebet()
    {
        label_total_Bet.Value = GetTotalBetText();
        ShowCaption(true);
        ShowBetSteps(true);
    }

    /// <summary>Without its caption, the value stands in the middle of its plate.</summary>
    private void ShowCaption(bool isShown)
    {
        if (Label_total_bet_Image is not null)
        {
            Label_total_bet_Image.Active = isShown;
            var value = label_total_Bet.GameObject;
            float place = _valuePlace ??= value.Position.Y;
            value.Position = value.Position with { Y = isShown ? place : 0 };
        }
    }
}
