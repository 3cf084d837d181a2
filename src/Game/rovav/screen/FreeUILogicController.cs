using System.Collections;
using VELKPopup.RateUs;

namespace VELKRovav;

/// <summary>
/// The free game of a machine on the older framework: its spins follow one another by themselves until the total is
/// shown and the base game comes back.
/// </summary>
public class FreeUILogicController : UILogicController
{
    /// <summary>Real seconds before a waiting free game is offered.</summary>
    private const float ChoiceDelay = 0.5f;

    public event Action? event_EnterFreeGame;

    /// <summary>The free game has ended; with a result of its total.</summary>
    public static Action<SpinResult?>? Ac_OnLastFree { get; set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnEnable()
    {
        Session._IsFreeSpin = true;
        base.OnEnable();
        SetAutoSpin(false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        AddSuccessor(Classes.GetNormalUILogicController());
    }

    public override IEnumerator ActionChain()
    {
        SetActionState(false);
        yield return base.ActionChain();
        InitFreespin();
        SetActionState(true);
    }

    public override void Init()
    {
        base.Init();
        SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins);
        Notify("", () => event_EnterFreeGame?.Invoke());
        StartRoutine(ActionChain());
    }

    public override void InitEvent()
    {
        base.InitEvent();
        event_EnterFreeGame += BottomBar is { } bottomBar ? bottomBar.EnterFreeGame : null;
        event_EnterFreeGame += PlayBar is { } playBar ? playBar.EnterFreeGame : null;
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        base.OnResultAnimationFinished(result);
        if (Session.ReSpinCount > 0)
        {
            AnimationChain.GetInstance()?.ResetAnimationState();
            if (Session.HasReSpinLeft())
            {
                SwitchReSpin(result);
                return;
            }
            EndRespin();
        }
        if (Session.FreeSpinLeft() < 1)
        {
            StartRoutine(Classes.IsTransplantTheme() ? SettlementFreeSpinVovaPombar() : SettlementFreeSpin());
            return;
        }
        AnimationChain.GetInstance()?.ResetAnimationState();
        if (result?.FreeSpinCount >= 1 && PlayBar?.IsShowRetriggerPanel(result) == true)
        {
            RovavSoundPlayer.Instance?.PlayReTriggerSound();
            ShowRetriggerPanel(result);
        }
        else
        {
            StartNextSpin();
        }
    }

    /// <summary>The player has closed a panel: on with the next free spin.</summary>
    public override void SwitchFreeScene()
    {
        AnimationChain.GetInstance()?.ResetAnimationState();
        StartNextSpin();
    }

    /// <summary>The free game is over. The reels show again what won it.</summary>
    public override void SwitchNormalScene()
    {
        BlendScene();
        Ac_OnLastFree?.Invoke(new SpinResult(Session.TotalWins));
        if (!Classes.IsBigWinPlayerV2())
        {
            RateUsPop.CheckRateUsPop();
        }
        Session.ClearFreeSpin();
        AnimationChain.GetInstance()?.StopAll();
        BringReelsBack();
        PlayBar?.SetLineText(null);
        AnimationChain.GetInstance()?.StopAll();
        Destroy();
    }

    /// <summary>
    /// A base game that begins on new reels calls <see cref="UILogicController.ShowWinningSpin"/> when it has them.
    /// </summary>
    protected virtual void BringReelsBack() => ShowWinningSpin();

    public virtual void InitFreespin()
    {
        RovavMusicPlayer.Instance?.PlayFreeBGM();
        InitFreespinLogic();
    }

    public virtual void InitFreespinLogic()
    {
        if (Session.FreeSpinLeft() < 1)
        {
            StartRoutine(CheckChooseRetrigger());
        }
        else
        {
            CallLater(StartFirstSpin, 1);
        }
    }

    private void StartFirstSpin() => SpinWhenReady(() => Session.FreeSpinLeft() > 0);

    /// <summary>Offers the next free game that was won meanwhile, or goes back to the base game.</summary>
    public virtual IEnumerator CheckChooseRetrigger()
    {
        if (Session.RetriggerCount() > 0)
        {
            Session.RemoveChooseFreeSpin();
            yield return Wait.RealSeconds(ChoiceDelay);
            SpinTotalWinLabel.Instance?.Reset();
            ShowChooseFreePanel();
        }
        else
        {
            SwitchNormalScene();
            StopAllRoutines();
        }
    }

    public virtual void ShowChooseFreePanel() => PlayBar?.ShowChooseFreePanel();

    public virtual void ShowRetriggerPanel(SpinResult result)
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        if (Classes.IsTransplantTheme())
        {
            PlayBar?.ShowRetriggerPanelV2(result);
        }
        else
        {
            PlayBar?.ShowRetriggerPanel(result);
        }
    }

    public virtual IEnumerator SettlementFreeSpin()
    {
        BeginSettlement();
        var view = PlayBar?.SettlementFreeSpin();
        yield return Wait.While(() => view != null && view.IsShow);
        EndSettlement();
    }

    /// <summary>The same with the machine's own panel.</summary>
    public virtual IEnumerator SettlementFreeSpinVovaPombar()
    {
        BeginSettlement();
        var view = PlayBar?.SettlementFreeSpinV2();
        yield return Wait.While(() => view != null && !view.isEnd);
        EndSettlement();
    }

    private static void BeginSettlement()
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinPanel);
    }

    private void EndSettlement()
    {
        AnimationChain.GetInstance()?.ResetAnimationState();
        StartRoutine(CheckChooseRetrigger());
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>For machines.</summary>
    public static Action<SpinResult?>? Ac_OnFirstFree { get; set; }
}
