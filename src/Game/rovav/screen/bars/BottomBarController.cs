using System.Globalization;
using VELKMod;
using VELKModel;
using VELKPS.dailytasks;

namespace VELKRovav;

/// <summary>
/// The strip under the reels: spin, stop, bet, auto spins, pay table and what the spin has won. Both frameworks build
/// on it; they differ in whom the buttons talk to and in when the stop button opens.
/// <para>
/// The spin button is dark while something is shown that the player can't cut short, and where the game goes on by
/// itself. It is lit while a small win counts, and once everything has been shown. Nobody has to remember this: what the
/// machine is busy with (<see cref="AnimationChain.SetAnimationState"/>) closes it, and <see cref="OfferSpin"/> after the
/// last step opens it, unless <see cref="GoesOnByItself"/> tells otherwise. It lights up only when a press would reach it.
/// </para>
/// </summary>
public abstract partial class BottomBarController : Component
{
    private const int SpinButtonOrder = 131;
    private const int AutoStopOrder = 132;

    /// <summary>The spin button lights up as soon as the curtain, or the popup that is leaving, no longer lies over it.</summary>
    private bool _isCovered;

    public Button mButton_Spin { get; private set; } = null!;

    /// <summary>Stands in the spin button's place while the reels turn.</summary>
    public Button mButton_FastStop { get; private set; } = null!;

    public Button mButton_totalBet_Plus { get; private set; } = null!;

    public Button mButton_totalBet_Minus { get; private set; } = null!;

    public Button mButton_Max { get; private set; } = null!;

    public Button mButton_paytable { get; private set; } = null!;

    /// <summary>Shown only during a run of auto spins.</summary>
    public Button mButton_AutoStop { get; private set; } = null!;

    public Button? dailytask_btn { get; private set; }

    public Text label_auto_times { get; private set; } = null!;

    public Text label_total_win { get; private set; } = null!;

    /// <summary>The amount; red while the coins don't cover it.</summary>
    public Text label_total_Bet { get; private set; } = null!;

    public Text label_free_time { get; private set; } = null!;

    /// <summary>The words under the amount.</summary>
    public GameObject? Label_total_bet_Image { get; private set; }

    public GameObject? total_bet_bottom { get; private set; }

    /// <summary>Lies over the button of the highest bet while that bet is chosen.</summary>
    public GameObject? Max_Disable { get; private set; }

    public GameObject? Free_Times { get; private set; }

    public Image? spin_button_Imge { get; private set; }

    public SpinBtnState current_state { get; private set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The reels of the present game.</summary>
    protected abstract ReelController? Reels { get; }

    /// <summary>A run of auto spins is on. The state of the buttons is held back then.</summary>
    protected abstract bool IsRunOn { get; }

    /// <summary>The next spin can be paid, or costs nothing.</summary>
    protected virtual bool IsBetCovered => Session.CheckUserCoinsEnough();

    /// <summary>From the start of a spin until the reels may be stopped.</summary>
    protected abstract SpinBtnState SpinningState { get; }

    protected abstract Type SpinHandler { get; }

    protected abstract Type AutoStopHandler { get; }

    private bool IsSpinInReach => Pointer.Reaches(mButton_Spin.GameObject);

    private static Button? ViewSpinButton => PlayBarUIController.Instance?.view_spin_btn;

    /// <summary>Asks the machine for a spin.</summary>
    protected abstract void RequestSpin();

    /// <summary>Starts the first spin of a run.</summary>
    protected abstract void RequestAutoSpin();

    protected abstract void TellBetChanged();

    protected void SetUp()
    {
        if (!DynamicAdaptation.IsVertical() && DynamicAdaptation.IsNarrowerThanStandard())
        {
            GameObject.Scale *= DynamicAdaptation.GetScaleVector3FullScreen(GameObject).X;
        }
        InitUIHolder();
        AddButtonEvents();
        MirrelUser.OnDataUpdate -= CheckUserCoins;
        MirrelUser.OnDataUpdate += CheckUserCoins;
        MirrelUser.OnCoinsAdded -= CheckGift;
        MirrelUser.OnCoinsAdded += CheckGift;
    }

    protected override void OnUpdate()
    {
        if (_isCovered && IsSpinInReach)
        {
            RefreshSpinBtn(current_state);
        }
    }

    protected override void OnDestroy()
    {
        MirrelUser.OnDataUpdate -= CheckUserCoins;
        MirrelUser.OnCoinsAdded -= CheckGift;
    }

    public void InitUIHolder()
    {
        mButton_Spin = FindButton("Button_Spin");
        mButton_FastStop = FindButton("Button_FastStop");
        mButton_totalBet_Plus = FindButton("Button_Plus");
        mButton_totalBet_Minus = FindButton("Button_Minus");
        mButton_Max = FindButton("Button_Max");
        mButton_paytable = FindButton("Button_PayTable");
        mButton_AutoStop = FindButton("Button_AutoStop");
        dailytask_btn = GameObject.Find("Button_DailyTask")?.Get<Button>();
        label_auto_times = FindLabel("auto_times");
        label_total_win = FindLabel("Label_Win");
        label_total_Bet = FindLabel("Label_TotalBet");
        label_free_time = FindLabel("Label_FreeTime");
        Label_total_bet_Image = GameObject.Find("Label_total_bet");
        total_bet_bottom = GameObject.Find("total_bet_bottom");
        Max_Disable = GameObject.Find("Button_Max_disable");
        Free_Times = GameObject.Find("Free_Times");

        GameObjectHelper.AddComponent(mButton_Spin.GameObject, SpinHandler);
        GameObjectHelper.AddComponent(mButton_AutoStop.GameObject, AutoStopHandler);
        SetOrder(mButton_Spin.GameObject, SpinButtonOrder);
        SetOrder(mButton_FastStop.GameObject, SpinButtonOrder);
        SetOrder(mButton_AutoStop.GameObject, AutoStopOrder);
        dailytask_btn?.GameObject.GetOrAdd<DailyTaskThemeUI>();
        mButton_AutoStop.GameObject.Active = false;
        Show(Free_Times, false);
        label_total_win.GameObject.GetOrAdd<SpinTotalWinLabel>();
        spin_button_Imge = mButton_Spin.Get<Image>();
        normal_spin_material = spin_button_Imge?.Material;
        bool isPortrait = ThemeManager.current_theme?.IsVertical() == true;
        spin_button_mormal_sprite = GetBasePicture(ButtonPictures[(isPortrait, false)][0]);
    }

    private static void SetOrder(GameObject target, int order) => UGUIOrder.AddUGUIOrder(target).SetOrder(order);

    private Button FindButton(string name) => GameObject.Find(name)?.Get<Button>()
        ?? throw new InvalidOperationException($"The bottom bar has no button {name}.");

    private Text FindLabel(string name) => GameObject.Find(name)?.Get<Text>()
        ?? throw new InvalidOperationException($"The bottom bar has no text {name}.");

    private static void Show(GameObject? part, bool isShown)
    {
        if (part is not null)
        {
            part.Active = isShown;
        }
    }

    public void AddButtonEvents()
    {
        mButton_totalBet_Plus.Clicked += () => TotalBet_PlusOnClick();
        mButton_totalBet_Minus.Clicked += () => TotalBet_MinusOnClick();
        mButton_FastStop.Clicked += FastStopOnClick;
        mButton_paytable.Clicked += PaytableOnClick;
        mButton_Max.Clicked += () => ChooseBet(Session.TotalBetsList.Length - 1);
    }

    /// <summary>Sets the buttons to a state, unless a run of auto spins holds them.</summary>
    public virtual void RefreshButton(SpinBtnState Status)
    {
        if (IsRunOn)
        {
            HoldBack(Status);
        }
        else
        {
            RefreshSpinBtn(Status);
        }
    }

    /// <summary>The buttons take the state when the run ends.</summary>
    protected void HoldBack(SpinBtnState state)
    {
        current_state = state;
        _isCovered = false;
        RefreshAutoStopBtn();
    }

    /// <summary>Only the button that ends the run responds.</summary>
    public virtual void RefreshAutoStopBtn()
    {
        SpinButtonClearMaterial();
        mButton_Spin.IsInteractable = mButton_FastStop.IsInteractable = false;
        RefreshButton(false);
    }

    public virtual void RefreshSpinBtn(SpinBtnState Status)
    {
        current_state = Status;
        bool isStop = Status is SpinBtnState.STOP_ENABLE or SpinBtnState.STOP_DISABLE;
        mButton_Spin.GameObject.Active = !isStop;
        mButton_FastStop.GameObject.Active = isStop;
        _isCovered = Status == SpinBtnState.SPIN_ENABLE && !mButton_Spin.IsInteractable && !IsSpinInReach;
        bool isSpin = Status == SpinBtnState.SPIN_ENABLE && !_isCovered;
        if (!isSpin && !isStop)
        {
            SpinButtonClearMaterial();
        }
        mButton_Spin.IsInteractable = isSpin;
        mButton_FastStop.IsInteractable = Status == SpinBtnState.STOP_ENABLE;
        SetViewSpinButton(isSpin);
        SetBetButtons(isSpin);
        if (!isStop)
        {
            mButton_paytable.IsInteractable = isSpin && !IsInSeries && !IsBetFrozen;
        }
        if (isSpin)
        {
            SpinButtonAddMaterial();
        }

        if (Session.FreeSpinLeft() > 0 || Session.RetriggerCount() > 0)
        {
            RefreshButton(false);
        }
        HoldButtons();
    }

    /// <summary>Whatever the state says, the buttons are off while the machine spins by itself.</summary>
    protected virtual void HoldButtons()
    {
        if ((Session.IsInRespin() && !Session.IsLastRespin()) || (IsRunOn && !Session.IsFreeSpin()))
        {
            RefreshAutoStopBtn();
            SetViewSpinButton(false);
        }
    }

    private static void SetViewSpinButton(bool responds)
    {
        if (ViewSpinButton is { } button)
        {
            button.IsInteractable = responds;
        }
    }

    public virtual void OnRotationStart() => TopTextController.Instance?.OnRotationStart();

    public abstract void OnSpinResult(SpinResult? result);

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
        TopTextController.Instance?.OnRotationStoped();
        CheckUserCoins();
        if (setMax)
        {
            SetMax();
        }
        CloseStop();
        if (Session.HasFeature())
        {
            // The run of auto spins goes on with the rest when the base game is back.
            SetAutoSpin(false);
        }
    }

    /// <summary>The reels stand. What is shown next, or the end of it, opens the spin button.</summary>
    public void CloseStop()
    {
        if (current_state == SpinBtnState.STOP_ENABLE)
        {
            RefreshButton(SpinBtnState.STOP_DISABLE);
        }
    }

    /// <summary>Something is shown that the player can't cut short.</summary>
    public void CloseSpin() => RefreshSpinBtn(SpinBtnState.SPIN_DISABLE);

    /// <summary>Everything has been shown: opens the spin button, unless the game goes on by itself.</summary>
    /// <param name="result">What has been shown, if it was a spin.</param>
    public void OfferSpin(SpinResult? result = null)
    {
        if (!GoesOnByItself(result))
        {
            RefreshButton(SpinBtnState.SPIN_ENABLE);
        }
        else if (current_state == SpinBtnState.SPIN_ENABLE)
        {
            RefreshButton(SpinBtnState.SPIN_DISABLE);
        }
    }

    /// <summary>Free spins, respins or the rest of the auto spins follow, so the spin button would only flash up.</summary>
    protected virtual bool GoesOnByItself(SpinResult? result) =>
        Session.IsFreeSpin() || Session.HasReSpinLeft() || result?.HasFreeSpin() == true || IsRunPaused;

    /// <summary>The free spin that runs, of all.</summary>
    public virtual string GetFreeSpinDesc() => DescribeFreeSpins(1);

    /// <param name="enterFreeGame">Shows the spins played instead.</param>
    public virtual void RefreshFreeTimeText(bool enterFreeGame) =>
        label_free_time.Value = enterFreeGame ? DescribeFreeSpins(0) : GetFreeSpinDesc();

    private static string DescribeFreeSpins(int running) => string.Create(
        CultureInfo.InvariantCulture,
        $"{Session.FreeSpinCount() - Session.FreeSpinLeft() + running}/{Session.FreeSpinCount()}");

    public virtual void EnterFreeGame()
    {
        ChangeTotalBet(FindBet());
        ShowBetControls(false);
        SetAutoSpin(false);
        RefreshSpinBtn(SpinningState);
        RefreshFreeTimeText(true);
        SetButtonPictures(isFree: true);
    }

    public virtual void EnterNormalGame()
    {
        ChangeTotalBet(FindBet());
        CheckUserCoins();
        ShowBetControls(true);
        // The big win that a series of respins may end with is shown in the game before it.
        RefreshSpinBtn(
            AnimationChain.IsSeriesBig() || IsRunPaused ? SpinBtnState.SPIN_DISABLE : SpinBtnState.SPIN_ENABLE);
        SetButtonPictures(isFree: false);
    }

    public void SpinButtonClickEvent()
    {
        BaseSoundPlayer.Instance?.PlaySpinClick();
        RequestSpin();
    }

    public abstract void FastStopOnClick();

    public void PaytableOnClick() => PayTableController.Instance?.IsShow(true);

    public void SetOrder(int order) => GameObject.Raise(order);

    public void DestoryCanvas() => GameObject.Lower();

    /// <summary>Freezes the bet and the pay table while something plays.</summary>
    /// <param name="state">They don't respond before the end of a series, whatever this says.</param>
    public void RefreshButton(bool state)
    {
        SetBetButtons(state);
        mButton_paytable.IsInteractable = state && !IsInSeries && !IsBetFrozen;
    }

    // The game doesn't use what follows; the names are given.

    public Text? label_total_bet => Label_total_bet_Image?.Get<Text>();

    public SpinBtnState GetCurrentBtnState() => current_state;

    public void RefreshButtonSpecal(bool state) => RefreshButton(state);

    public void AllowSpinBtn(bool state)
    {
        SetViewSpinButton(state);
        if (state)
        {
            SpinButtonAddMaterial();
        }
        else
        {
            SpinButtonClearMaterial();
        }
        mButton_Spin.IsInteractable = state;
    }
}
