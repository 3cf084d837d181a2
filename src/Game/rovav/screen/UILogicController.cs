using System.Collections;

namespace VELKRovav;

/// <summary>
/// Decides when a spin of a machine on the older framework may start, tells everybody how it goes, and starts what
/// follows it. The base game and the free game have their own; exactly one is there at a time.
/// </summary>
public abstract class UILogicController : Component
{
    /// <summary>Seconds in which a refused press may still start a spin.</summary>
    private const float RetrySeconds = 0.3f;

    /// <summary>Seconds between the stop of the reels and an auto spin.</summary>
    private const double AutoSpinPause = 0.5;

    private static UILogicController? _instance;

    /// <summary>False while the controller isn't set up yet; no spin may start then.</summary>
    private protected bool actionCompleted = true;

    private double spinStopedTime;
    private Routine? DelayedCoroutine;

    /// <summary>A spin that starts by itself as soon as the machine is ready.</summary>
    private Routine? _ownSpin;
    private Routine? _presentation;

    public event Action? event_OnRotationStart;

    public event Action<SpinResult?>? event_OnSpinResult;

    public event Action<SpinResult?>? event_OnRotationStoped;

    /// <summary>Tells the bet's place in the session's list.</summary>
    public event Action<int>? event_OnTotalBetChanged;

    public static Action<UILogicController?>? OnUILogicEnableEvent { get; set; }

    public static Action<SpinResult?>? AC_OnSpinResult { get; set; }

    public static Action<int>? AC_OntotalBetChanged { get; set; }

    public static Action? Event_AnimationFinsh { get; set; }

    public static Action? AC_OnRotationStart { get; set; }

    public static Action<SpinResult?>? AC_OnRotationStoped { get; set; }

    /// <summary>Nobody raises this or the next one: the bars hear of a game by its controller's own event.</summary>
    public static Action? AC_EnterNormalGame { get; set; }

    public static Action? AC_EnterFreeGame { get; set; }

    public static Action? AC_OnUpdateQuestPercent { get; set; }

    public static Action? Event_OnRotationStart { get; set; }

    public static Action? Event_OnRotationStoped { get; set; }

    public static Action? AC_OnAniFinihed { get; set; }

    public static UILogicController? Instance
    {
        get => _instance.OrNull();
        protected set => _instance = value;
    }

    /// <summary>While it holds an object, the end of a spin waits.</summary>
    public static List<GameObject> BlockSpinObjectList => MachineVisit.Current.SpinBlockers;

    public bool IsAutoSpin { get; protected set; }

    /// <summary>The spin button plays a game of the machine's own, whose spins cost nothing.</summary>
    public virtual bool IsInOwnGame => false;

    protected static ThemeSession Session => ThemeSession.Instance;

    protected static RovavClasses Classes => RovavClasses.GetDefault()!;

    protected static BottomBarUIController? BottomBar => BottomBarUIController.Instance;

    protected static PlayBarUIController? PlayBar => PlayBarUIController.Instance;

    /// <summary>
    /// Machines with a scene of their own keep their layout, and a popup doesn't stop them from spinning.
    /// </summary>
    protected virtual bool IsSceneTheme => false;

    /// <summary>Forgets the listeners when the player leaves.</summary>
    public static void ClearAction()
    {
        AC_OnRotationStart = null;
        AC_OnSpinResult = null;
        AC_OnRotationStoped = null;
        AC_OntotalBetChanged = null;
        AC_EnterNormalGame = null;
        AC_EnterFreeGame = null;
        AC_OnUpdateQuestPercent = null;
    }

    /// <summary>Makes itself the <see cref="Instance"/>.</summary>
    protected abstract override void OnCreate();

    protected override void OnEnable()
    {
        AnimationChain.GetInstance()?.ResetAnimationState();
        if (IsSceneTheme)
        {
            ThemeEnterClass.Instance?.SetStaticUI();
        }
        else
        {
            PlayingScene.Instance?.SetStaticUI();
        }
        JackPotUIController.instance?.InitJackpotBar();
        OnUILogicEnableEvent?.Invoke(this);
        if (IsSceneTheme)
        {
            ThemeController.Instance?.ReSetRotation();
        }
    }

    protected override void OnStart()
    {
        InitEvent();
        Init();
    }

    /// <summary>Without it no spin may start, and the spin button is dark.</summary>
    public virtual void SetActionState(bool isCompleted)
    {
        actionCompleted = isCompleted;
        if (isCompleted)
        {
            BottomBar?.OfferSpin();
        }
        else
        {
            BottomBar?.CloseSpin();
        }
    }

    /// <summary>What happens before the first spin.</summary>
    public virtual IEnumerator ActionChain()
    {
        yield break;
    }

    public virtual void Init()
    {
        spinStopedTime = Time.RealNow;
        RotationController.Instance?.ReSetContainer();
        LumexDebug.Log("UILogicController Init");
    }

    public virtual void InitEvent()
    {
        if (BottomBar is { } bottomBar)
        {
            event_OnRotationStart += bottomBar.OnRotationStart;
            event_OnSpinResult += bottomBar.OnSpinResult;
            event_OnRotationStoped += bottomBar.OnRotationStoped;
        }
        if (PlayBar is { } playBar)
        {
            event_OnRotationStart += playBar.OnRotationStart;
            event_OnRotationStoped += playBar.OnRotationStoped;
            event_OnTotalBetChanged += playBar.OnTotalBetChanged;
        }
        if (MultiplierUIController.Instance is { } multiplier)
        {
            event_OnSpinResult += multiplier.OnSpinResult;
        }
        if (JackPotUIController.instance is { } jackpots)
        {
            event_OnSpinResult += jackpots.RefreshJackpotBarOnSpinResult;
        }
    }

    public virtual void SetAutoSpin(bool auto) => IsAutoSpin = auto;

    /// <summary>
    /// The player asks for a spin. While the last one is still being shown that is cut short, and the spin starts if
    /// the machine is ready right after it.
    /// </summary>
    public virtual void SpinOnClick()
    {
        if (IsReadyForSpin())
        {
            StartSpin();
            return;
        }
        SkipPresentation();
        StopRoutine(DelayedCoroutine);
        DelayedCoroutine = StartRoutine(DelayedStartSpin());
        CallLater(StopDelayedCoroutine, RetrySeconds);
    }

    public IEnumerator DelayedStartSpin()
    {
        yield return Wait.Until(IsReadyForSpin);
        DelayedCoroutine = null;
        StartSpin();
    }

    public void StopDelayedCoroutine()
    {
        StopRoutine(DelayedCoroutine);
        DelayedCoroutine = null;
    }

    private static void SkipPresentation()
    {
        RovavSoundPlayer.Instance?.PlayWinSoundEnd(false);
        AnimationChain.GetInstance()?.Stop();
    }

    public virtual bool IsReadyForSpin() => actionCompleted
        && AnimationChain.GetInstance()?.animationState is null or AnimationState.None
        && (IsSceneTheme || ThemeController.Instance?.isOpen != true);

    public virtual void StartSpin()
    {
        if (!IsReadyForSpin())
        {
            LumexDebug.LogWarning(
                "Not ready for Start Spin, Animation State: " + AnimationChain.GetInstance()?.animationState);
            return;
        }
        StartReels();
    }

    protected virtual void StartReels()
    {
        AnimationChain.GetInstance()?.StopAll();
        PlayBar?.SetLineText(null);
        ThemeController.Instance?.StartSpin();
    }

    /// <summary>The first spin of a run, or of the rest of one.</summary>
    public void AutoStartSpin()
    {
        CancelCalls(nameof(StartAutoSpin));
        double wait = AutoSpinPause - (Time.RealNow - spinStopedTime);
        if (wait < 0)
        {
            StartAutoSpin();
        }
        else
        {
            CallLater(StartAutoSpin, (float)wait);
        }
    }

    /// <summary>After a feature it waits for the curtain, or the spin would be half over before it can be seen.</summary>
    private void StartAutoSpin()
    {
        if (BottomBar?.IsRunBehindCurtain == true)
        {
            CallLater(StartAutoSpin, 0);
            return;
        }
        SpinWhenReady(() => IsAutoSpin);
    }

    /// <summary>
    /// For spins that start by themselves, as if the player had pressed. Nobody would press again, so this waits as
    /// long as it takes, such as for an open popup.
    /// </summary>
    /// <param name="isWanted">Asked again when the machine is ready.</param>
    public void SpinWhenReady(Func<bool> isWanted)
    {
        if (isWanted() && !IsReadyForSpin())
        {
            SkipPresentation();
        }
        StartWhenReady(SpinOnClick, isWanted);
    }

    /// <summary>
    /// The next spin of a free game or a run, which follows what was shown at once, or as soon as a popup has closed.
    /// </summary>
    /// <param name="isWanted">
    /// Asked again when the machine is ready. Without it nothing but another spin ends the waiting.
    /// </param>
    protected void StartNextSpin(Func<bool>? isWanted = null) => StartWhenReady(StartSpin, isWanted ?? (() => true));

    private void StartWhenReady(Action start, Func<bool> isWanted)
    {
        StopRoutine(_ownSpin);
        _ownSpin = StartRoutine(Start());

        IEnumerator Start()
        {
            if (isWanted() && !IsReadyForSpin())
            {
                yield return Wait.Until(() => !isWanted() || IsReadyForSpin());
            }
            if (isWanted())
            {
                start();
            }
        }
    }

    /// <summary>The player stops the reels.</summary>
    public void DoFastStop() => ThemeController.Instance?.StopSpinQuickly();

    public bool CheckUserCoinsEnough() => IsInOwnGame || Session.CheckUserCoinsEnough();

    public virtual void OnRotationStart()
    {
        // It takes the place of one that still waits.
        StopRoutine(_ownSpin);
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SPINING);
        Notify("AC_OnRotationStart Error ", () =>
        {
            event_OnRotationStart?.Invoke();
            Event_OnRotationStart?.Invoke();
            AC_OnRotationStart?.Invoke();
        });
    }

    public virtual void OnSpinResult(SpinResult? result) => Notify($"OnSpinResult Error :{result}", () =>
    {
        event_OnSpinResult?.Invoke(result);
        AC_OnSpinResult?.Invoke(result);
    });

    /// <param name="spinResult">None after a failed spin.</param>
    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
        spinStopedTime = Time.RealNow;
        if (spinResult is null)
        {
            TopTextController.Instance?.OnRotationStoped();
            AnimationChain.GetInstance()?.ResetAnimationState();
            SetAutoSpin(false);
            BottomBar?.CancelAutoSpin();
            BottomBar?.RefreshButton(SpinBtnState.SPIN_ENABLE);
            return;
        }
        Notify("event_OnRotationStoped Error ", () =>
        {
            event_OnRotationStoped?.Invoke(spinResult);
            Event_OnRotationStoped?.Invoke();
            AC_OnRotationStoped?.Invoke(spinResult);
        });
        _presentation = StartRoutine(StartPlayAnimation(spinResult));
    }

    /// <summary>For a step that the next spin ends: nothing more follows from the result that it belongs to.</summary>
    public void DropPresentation() => StopRoutine(_presentation);

    /// <summary>Shows everything that a result holds, then lets the machine go on.</summary>
    public IEnumerator StartPlayAnimation(SpinResult? spinResult)
    {
        if (AnimationChain.GetInstance() is { } chain)
        {
            yield return chain.Play(spinResult);
        }
        AC_OnAniFinihed?.Invoke();
        BottomBar?.OfferSpin(spinResult);
        if (!Session.HasReSpinLeft())
        {
            if (BlockSpinObjectList.Count > 0)
            {
                LumexDebug.LogFormat("Block Spin Objects is : {0}", string.Join(", ", BlockSpinObjectList));
            }
            yield return Wait.Until(() => BlockSpinObjectList.TrueForAll(blocker => blocker == null));
        }
        if (spinResult is not null)
        {
            Event_AnimationFinsh?.Invoke();
        }
        // At least a frame, so that the next spin never begins within the last reel's stop.
        yield return Wait.While(() => ThemeController.Instance?.isOpen == true);
        OnResultAnimationFinished(spinResult);
    }

    public virtual void OnResultAnimationFinished(SpinResult? result) => SwitchRotation(result);

    public virtual void SwitchRotation(SpinResult? result) => SwitchRespinRotation(result);

    /// <summary>Machines with both layouts turn single cells during respins.</summary>
    public virtual void SwitchRespinRotation(SpinResult? result)
    {
        if (result is null || ThemeConfigPool.GetCurrentConfig()?.rotationType != RotationType.ClassicAndGrid)
        {
            return;
        }
        if (Session.IsHitRespin())
        {
            SwitchToGridRotation(result);
        }
        if (Session.IsLastRespin())
        {
            SwitchToClassicRotation(result);
        }
    }

    public virtual void SwitchToGridRotation(SpinResult result)
    {
        if (!IsSceneTheme && RotationController.Instance?.GetRotationMode() != RotationMode.Grid
            && PlayBar is { } playBar)
        {
            BlendScene();
            playBar.SwitchToGridRotation(result);
            ThemeController.Instance!.SetRotationController(playBar.GetGridRotationController()!);
            ThemeController.Instance.ResetGridResult(result);
        }
    }

    public virtual void SwitchToClassicRotation(SpinResult result)
    {
        if (!IsSceneTheme && RotationController.Instance?.GetRotationMode() != RotationMode.Classic
            && PlayBar is { } playBar)
        {
            BlendScene();
            playBar.SwitchToClassicRotation(result);
            ThemeController.Instance!.SetRotationController(playBar.GetClassicRotationController()!);
            ThemeController.Instance.ResetClassicResult(result);
        }
    }

    /// <summary>Called just before another game is shown. A curtain hides the change, and would be seen twice.</summary>
    protected static void BlendScene()
    {
        if (!Transition.IsAnyShown)
        {
            Renderer.Dissolve();
        }
    }

    /// <summary>The next spin of a series, which starts by itself.</summary>
    public virtual void SwitchReSpin(SpinResult? spinResult)
    {
        BottomBar?.CloseSpin();
        PlayBar?.SwitchReSpin(spinResult);
        if (Session.HasReSpinLeft())
        {
            CallLater(StartReSpin, 1);
        }
    }

    private void StartReSpin() => SpinWhenReady(Session.HasReSpinLeft);

    public virtual void SwitchFreeScene()
    {
    }

    public virtual void SwitchNormalScene()
    {
    }

    public virtual void EndRespin()
    {
        Session.ClearReSpinData();
        Session.EndReSpin();
        BottomBar?.OfferSpin();
        if (!Session.IsFreeSpin())
        {
            BottomBar?.InitAutoButton(BottomBar.autoTimes);
        }
    }

    /// <param name="index">The bet's place in the session's list.</param>
    public virtual void OnTotalBetChanged(int index)
    {
        Notify($"OnTotalBetChanged Error : {index}", () =>
        {
            event_OnTotalBetChanged?.Invoke(index);
            AC_OntotalBetChanged?.Invoke(index);
        });
        JackPotUIController.instance?.RefreshJackpotBarOnBetChange();
    }

    /// <summary>The reels show again what won the free game that has ended, unless it was resumed.</summary>
    protected static void ShowWinningSpin()
    {
        if (Session.HitFreeSpinResult is not null)
        {
            RotationController.Instance?.PushAllResultIntoBackend();
            RotationController.Instance?.ReDrawColOnSwitchNormalSpin();
            Session.HitFreeSpinResult = null;
        }
    }

    /// <summary>
    /// Base and free game take turns on the same object, unless the machine is being left or the game ends.
    /// </summary>
    protected void AddSuccessor(Type type)
    {
        if (!ThemeSession.IsExit && !Loop.IsQuitting && !GameObject.IsDying)
        {
            GameObject.Add(type);
        }
    }

    /// <summary>A failing listener ends its notification, never the spin.</summary>
    protected static void Notify(string failure, Action tell)
    {
        try
        {
            tell();
        }
        catch (Exception error)
        {
            LumexDebug.LogError(failure + error);
        }
    }

    // The game doesn't use what follows; the names are given.

    public bool GetAutoStatus() => IsAutoSpin;
}
