using System.Globalization;
using System.Numerics;
using Rovav.Engine;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKPS.dailytasks;

namespace VELKRovav;

/// <summary>
/// The strip under the reels: spin, stop, bet, auto spins, pay table and what the spin has won. Both frameworks build
/// on it; they differ in whom the buttons talk to and in when the stop button opens.
/// </summary>
public abstract class BottomBarController : Component
{
    private const int SpinButtonOrder = 131;
    private const int AutoStopOrder = 132;
    private const int ChooserOrder = 130;

    /// <summary>Seconds until an effect has burnt out.</summary>
    private const float EffectSeconds = 2;

    private const float ChooserClosesSeconds = 0.27f;
    private const string Pictures = "rovav__themebase__slotsbase__texture__";
    private const string Effects = "rovav__themebase__";

    private static readonly Color TooHigh = new(1, .25f, .2f);
    private static readonly int[] AutoCounts = [500, 200, 100, 50, 25];

    // By screen and game: spin button, the same pressed or switched off, stop button, the same pressed or switched off.
    private static readonly Dictionary<(bool IsPortrait, bool IsFree), string[]> ButtonPictures = new()
    {
        [(true, false)] =
            ["vertical__spin_btn_normal", "vertical__spin_btn_click", "vertical__stop_normal",
                "vertical__stop_disable"],
        [(false, false)] =
            ["horizonal__spin_normal", "horizonal__spin_click", "horizonal__stop_normal", "horizonal__stop_disable"],
        [(true, true)] =
        [
            "vertical__spin_btn_normal_free", "vertical__spin_btn_click_free",
            "vertical__stop_normal_free", "vertical__stop_btn_click_free",
        ],
        [(false, true)] =
        [
            "horizonal__spin_normal_free", "horizonal__spin_click_free",
            "horizonal__stop_normal_free", "horizonal__stop_click_free",
        ],
    };

    private GameObject? _chooser;
    private Material? normal_spin_material;
    private Sprite? spin_button_mormal_sprite;

    public Button mButton_Spin { get; private set; } = null!;

    /// <summary>In the spin button's place while the reels turn.</summary>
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

    public Text? label_total_bet => Label_total_bet_Image?.Get<Text>();

    public GameObject? total_bet_bottom { get; private set; }

    /// <summary>Lies over the button of the highest bet while that bet is chosen.</summary>
    public GameObject? Max_Disable { get; private set; }

    public GameObject? Free_Times { get; private set; }

    public Image? spin_button_Imge { get; private set; }

    /// <summary>The open choice of auto spins.</summary>
    public GameObject? auto_choose_panel => _chooser.OrNull();

    public SpinBtnState current_state { get; private set; }

    /// <summary>The bet rises to the highest when the reels stand.</summary>
    public bool setMax { get; private set; }

    /// <summary>The chosen bet's place in the session's list.</summary>
    public int bet_Index { get; protected set; }

    /// <summary>Auto spins left.</summary>
    public int autoTimes { get; set; }

    /// <summary>What the player chose for this run.</summary>
    public int AutoTotalTimes { get; set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The reels of the present game.</summary>
    protected abstract ReelController? Reels { get; }

    /// <summary>A run of auto spins is on. The state of the buttons is held back then.</summary>
    protected abstract bool IsRunOn { get; }

    /// <summary>For a game that shows the bet's buttons although the bet must not change.</summary>
    protected virtual bool IsBetFrozen => false;

    protected abstract Type SpinHandler { get; }

    protected abstract Type AutoStopHandler { get; }

    protected Button[] BetButtons => [mButton_totalBet_Plus, mButton_totalBet_Minus, mButton_Max];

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
    }

    protected override void OnDestroy() => MirrelUser.OnDataUpdate -= CheckUserCoins;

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

    public virtual void TotalBet_PlusOnClick() => ChooseBet(bet_Index + 1);

    public virtual void TotalBet_MinusOnClick() => ChooseBet(bet_Index - 1);

    private void ChooseBet(int index)
    {
        ChangeTotalBet(index);
        BaseSoundPlayer.Instance?.PlayBetChange(bet_Index);
        if (Session.IsMaxBet(bet_Index))
        {
            PlayMaxTotalBetEffect();
        }
    }

    public virtual void PlayMaxTotalBetEffect()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        PlayEffect(
            "prefabs__particle__prefab__max_bet_zhadian" + (isPortrait ? "_shuping" : ""),
            label_total_Bet.GameObject.Parent!,
            isPortrait ? new Vector2(3.2f, 23.4f) : new Vector2(2.7f, -4));
    }

    public void PlayUnlockBetEffect() => PlayEffect(
        "prefabs__particle__prefab__unlock_bet__max_bat_shengji_shu", mButton_Max.GameObject, Vector2.Zero);

    private static void PlayEffect(string name, GameObject parent, Vector2 place)
    {
        if (ParticleManager.AddParticle(Effects + name, parent, place, isLocal: true) is { } particles)
        {
            particles.Play();
            particles.GameObject.Destroy(EffectSeconds);
        }
    }

    /// <summary>Chooses a bet; beyond either end of the list it goes on at the other.</summary>
    public virtual void ChangeTotalBet(int index)
    {
        long[] bets = Session.TotalBetsList;
        if (bets.Length == 0)
        {
            return;
        }
        int last = bets.Length - 1;
        bet_Index = index > last ? 0 : index < 0 ? last : index;
        bool isMax = bet_Index == last;
        mButton_Max.IsInteractable = !isMax;
        if (!isMax && bet_Index > 0)
        {
            mButton_totalBet_Plus.IsInteractable = mButton_totalBet_Minus.IsInteractable = true;
        }
        RefreshMaxButton(isMax);
        RefreshTotalBetText(isMax ? "MAX BET" : bet_Index == 0 ? "MIN BET" : "TOTAL BET");
        Session.TotalBets = bets[bet_Index];
        label_total_Bet.Value = GetTotalBetText();
        CheckUserCoins();
        TotalBet.SaveTotalBets();
        TellBetChanged();
    }

    /// <summary>For machines that show the words.</summary>
    public virtual void RefreshTotalBetText(string text)
    {
    }

    /// <summary>The place of the session's bet; when the list has lost it, of the next lower one.</summary>
    protected static int FindBet() =>
        Math.Max(0, Array.FindLastIndex(Session.TotalBetsList, bet => bet <= Session.TotalBets));

    /// <summary>Sets the buttons to a state, unless a run of auto spins holds them.</summary>
    public virtual void RefreshButton(SpinBtnState Status)
    {
        if (IsRunOn)
        {
            RefreshAutoStopBtn();
        }
        else
        {
            RefreshSpinBtn(Status);
        }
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
        bool isSpin = Status == SpinBtnState.SPIN_ENABLE;
        bool isStop = Status is SpinBtnState.STOP_ENABLE or SpinBtnState.STOP_DISABLE;
        if (Status == SpinBtnState.SPIN_DISABLE)
        {
            SpinButtonClearMaterial();
        }
        mButton_Spin.GameObject.Active = !isStop;
        mButton_FastStop.GameObject.Active = isStop;
        mButton_Spin.IsInteractable = isSpin;
        mButton_FastStop.IsInteractable = Status == SpinBtnState.STOP_ENABLE;
        SetViewSpinButton(isSpin);
        SetBetButtons(isSpin);
        if (!isStop)
        {
            mButton_paytable.IsInteractable = isSpin;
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

    private void SetBetButtons(bool respond)
    {
        foreach (var button in BetButtons)
        {
            button.IsInteractable = respond && !IsBetFrozen;
        }
    }

    protected static void SetViewSpinButton(bool responds)
    {
        if (ViewSpinButton is { } button)
        {
            button.IsInteractable = responds;
        }
    }

    public abstract void OnRotationStart();

    public abstract void OnSpinResult(SpinResult? result);

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
        CheckUserCoins();
        if (setMax)
        {
            SetMax();
        }
        if (!Session.IsInRespin())
        {
            RefreshButton(SpinBtnState.SPIN_ENABLE);
        }
    }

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
        RefreshSpinBtn(SpinBtnState.STOP_DISABLE);
        RefreshFreeTimeText(true);
        SetButtonPictures(isFree: true);
    }

    public virtual void EnterNormalGame()
    {
        ChangeTotalBet(FindBet());
        CheckUserCoins();
        ShowBetControls(true);
        RefreshSpinBtn(SpinBtnState.SPIN_ENABLE);
        SetButtonPictures(isFree: false);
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

    protected void SetButtonPictures(bool isFree)
    {
        string[] names = ButtonPictures[(DynamicAdaptation.IsVertical(), isFree)];
        // Machines may bring their own for the free game.
        Func<string, Sprite?> getPressed = isFree
            ? name => RovavResourcesLoader.GetSprite(Pictures + name)
            : GetBasePicture;
        SetPictures(mButton_Spin, GetBasePicture(names[0]), getPressed(names[1]));
        SetPictures(mButton_FastStop, GetBasePicture(names[2]), getPressed(names[3]));
    }

    private static Sprite? GetBasePicture(string name) =>
        RovavResourcesLoader.BaseResourcesLoader?.GetSprite(Pictures + name);

    private static void SetPictures(Button button, Sprite? normal, Sprite? pressed)
    {
        if (normal is null || button.Get<Image>() is not { } image)
        {
            return;
        }
        bool responds = button.IsInteractable;
        // Switched on, the button takes its old state's picture back; switched off, it shows the new one.
        button.IsInteractable = true;
        image.Sprite = normal;
        (button.PressedSprite, button.DisabledSprite) = (pressed, pressed);
        (button.HighlightedSprite, image.OverrideSprite) = (null, null);
        button.IsInteractable = responds;
    }

    /// <summary>A higher bet has been unlocked.</summary>
    public virtual void UnLockMaxBet_RefreshBtnState()
    {
        mButton_totalBet_Plus.IsInteractable = mButton_Max.IsInteractable = true;
        RefreshMaxButton(false);
        PlayUnlockBetEffect();
    }

    public virtual void CloseChooseAutoPanel()
    {
        if (auto_choose_panel is { } panel)
        {
            panel.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("down", 1);
            panel.Destroy(ChooserClosesSeconds);
        }
    }

    public void SpinButtonClickEvent()
    {
        BaseSoundPlayer.Instance?.PlaySpinClick();
        RequestSpin();
    }

    public abstract void FastStopOnClick();

    public void PaytableOnClick() => PayTableController.Instance?.IsShow(true);

    /// <summary>A light that runs along the bar, behind its buttons.</summary>
    public void PlaySweepAnimation()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        string name = isPortrait ? "play_shuping_saoguang_xia" : "play_hengban_saoguang_xia";
        if (RovavResourcesLoader.GetGameObject($"{Effects}sweepanimation__prefabs__{name}")?.Instantiate(
            GameObject) is { } light)
        {
            ParticleManager.AddParticle(light, 0);
            light.Position = new Vector2(0, GameObject.Size.Y / 2);
            light.SetAsFirstSibling();
            // On the bar's ground, which would hide half of it.
            GameObject.FindChild("strip")?.SetAsFirstSibling();
        }
    }

    /// <summary>The spin button invites to press it.</summary>
    public virtual void SpinButtonAddMaterial()
    {
        if (spin_button_Imge is not null && normal_spin_material is not null)
        {
            spin_button_Imge.Material = normal_spin_material;
        }
    }

    public void SpinButtonClearMaterial()
    {
        if (!Session.IsFreeSpin() && !Session.IsInRespin() && spin_button_Imge is not null)
        {
            spin_button_Imge.Sprite = spin_button_mormal_sprite ?? spin_button_Imge.Sprite;
            spin_button_Imge.Material = null;
        }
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
        label_total_Bet.Color = Session.CheckUserCoinsEnough() || isFreeGameWaiting ? Color.White : TooHigh;
    }

    public void SetToMaxBet() => setMax = true;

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

    public bool GetPlusBetEnable() => true;

    public bool GetMinusBetEnable() => true;

    public virtual void SetAutoSpin(bool auto) => mButton_AutoStop.GameObject.Active = auto;

    /// <summary>Counts one auto spin.</summary>
    public void UpdateAutoTimes()
    {
        if (autoTimes > 0)
        {
            autoTimes--;
        }
        ShowAutoTimes();
        if (autoTimes < 1)
        {
            CancelAutoSpin();
        }
    }

    private void ShowAutoTimes() => label_auto_times.Value = autoTimes.ToString(CultureInfo.InvariantCulture);

    /// <summary>Offers runs of auto spins.</summary>
    public void ChooseAutoSpin()
    {
        if (GameObject.Find("auto_times_panel") is not { } template)
        {
            return;
        }
        auto_choose_panel?.Destroy();
        var panel = _chooser = template.Clone();
        panel.Active = true;
        SetOrder(panel, ChooserOrder);
        if (panel.Get<Button>() is { } close)
        {
            close.ClearListeners();
            close.Clicked += () =>
            {
                close.IsInteractable = false;
                CloseChooseAutoPanel();
            };
        }
        RovavSoundPlayer.Instance?.Play("anto_spin_popup_sound", panel);
        foreach (int count in AutoCounts)
        {
            if (panel.Find($"Btn_{count}")?.Get<Button>() is { } button)
            {
                button.ClearListeners();
                button.Clicked += () =>
                {
                    AutoTotalTimes = count;
                    InitAutoButton(count);
                };
            }
        }
    }

    /// <summary>Starts or resumes a run of auto spins.</summary>
    public void InitAutoButton(int count)
    {
        if (count < 1)
        {
            return;
        }
        if (!Session.CheckUserCoinsEnough())
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            Scenes.FindComponent<ShopScript>()?.NoEnoughCoins();
            PlatformHelper.GetPlatformHelper().Toast("Not enough coins!");
            CloseChooseAutoPanel();
            return;
        }
        autoTimes = count;
        ShowAutoTimes();
        CloseChooseAutoPanel();
        SetAutoSpin(true);
        RequestAutoSpin();
    }

    public int GetAutoTimes() => autoTimes;

    public void CancelAutoSpin()
    {
        autoTimes = AutoTotalTimes = 0;
        SetAutoSpin(false);
        if (Reels?.Status is null or SpinState.STATUS_IDLE)
        {
            // The run may be ended while it waits for a popup or for its next spin; nobody else would open the bar
            // again.
            RefreshSpinBtn(SpinBtnState.SPIN_ENABLE);
        }
        else if (current_state is SpinBtnState.STOP_ENABLE or SpinBtnState.STOP_DISABLE)
        {
            RefreshSpinBtn(SpinBtnState.SPIN_DISABLE);
        }
    }

    public SpinBtnState GetCurrentBtnState() => current_state;

    public void SetOrder(int order)
    {
        var canvas = GameObject.GetOrAdd<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, order);
        GameObject.GetOrAdd<TouchLayer>();
    }

    public void DestoryCanvas()
    {
        Get<TouchLayer>()?.DestroyNow();
        Get<Canvas>()?.DestroyNow();
    }

    /// <summary>Freezes the bet and the pay table while something plays.</summary>
    public void RefreshButton(bool state)
    {
        SetBetButtons(state);
        mButton_paytable.IsInteractable = state;
    }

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

    protected void ShowBetSteps(bool areShown) =>
        mButton_totalBet_Plus.GameObject.Active = mButton_totalBet_Minus.GameObject.Active = areShown;
}
