using System.Collections;
using VELKModel;
using VELKPopup.checkcoins;

namespace VELKRovav;

/// <summary>
/// Spins a machine of the newer framework. It decides by itself whether a spin may start, tells every part of the
/// screen in a fixed order, starts the next free spin, respin or auto spin, and changes between the machine's games.
/// </summary>
public class ThemeControllerV2 : SpinController
{
    /// <summary>Seconds before the machine spins on by itself.</summary>
    private const float NextSpinDelay = 0.5f;

    private static ThemeControllerV2? _instance;

    private AnimationChain? _chain;
    private Routine? _ending;
    private Routine? _waitingSpin;

    public static ThemeControllerV2? Instance => _instance.OrNull();

    public static Action? Event_OnSpinStart { get; set; }

    public static Action<SpinResult?>? Event_OnSpinResult { get; set; }

    public static Action<SpinResult?>? Event_OnSpinStoped { get; set; }

    public static Action? Event_ExitTheme { get; set; }

    public static Action? Event_AnimationFinsh { get; set; }

    public ThemeState? _themeState { get; set; }

    public RotationControllerV2? rotationController { get; set; }

    public PlayBarUIControllerV2? playbarController { get; set; }

    public UIController? uiController { get; set; }

    /// <summary>A spin was asked for while the machine was busy; it starts when the machine is ready.</summary>
    public bool IsWaitSpin { get; set; } = true;

    protected override ReelController? Reels => rotationController.OrNull();

    private static BottomBarUIControllerV2? BottomBar => BottomBarUIControllerV2.Instance;

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    public virtual void Init()
    {
        SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins);
        UIController.AC_EnterFreeGame += OnEnterFree;
        UIController.AC_EnterRespinGame += OnEnterRespin;
        UIController.AC_ExitRespinGame += OnExitRespin;
        UIController.AC_ExitFreeGame += OnExitFree;
        _chain = AnimationChain.GetInstance();
        if (_chain is not null)
        {
            _chain.Event_OnFinished += OnResultAnimationFinished;
        }
        _themeState = InitThemeState();
        if (GameObject.Find("PlayBar") is { } playBar)
        {
            playbarController = GameObjectHelper.AddComponent(
                playBar, RovavClasses.GetDefault()!.GetPlayBarUIController()) as PlayBarUIControllerV2;
        }
        LoadThemeConfig();
        InitScene();
    }

    protected override void OnDestroy()
    {
        Event_ExitTheme?.Invoke();
        RemoveListeners();
        RemoveEvent();
        if (_chain is not null)
        {
            _chain.Event_OnFinished -= OnResultAnimationFinished;
        }
        UIController.AC_EnterFreeGame -= OnEnterFree;
        UIController.AC_EnterRespinGame -= OnEnterRespin;
        UIController.AC_ExitRespinGame -= OnExitRespin;
        UIController.AC_ExitFreeGame -= OnExitFree;
        _instance = null;
    }

    /// <summary>For the game to begin with. One that the player has left may have a layout of its own.</summary>
    public virtual void LoadThemeConfig()
    {
        if (_themeState!.themeScene == GameType.Free)
        {
            LoadFreeThemeConfig();
        }
    }

    /// <summary>Listens to the present game's screen and reels.</summary>
    public virtual void InitEvent()
    {
        RemoveEvent();
        if (uiController is not null)
        {
            uiController.Event_SpinOnClick += StartSpin;
            uiController.Event_FastStopOnClick += StopSpinQuickly;
        }
        if (rotationController is not null)
        {
            rotationController.Event_OnStoped += OnRotationStoped;
        }
    }

    public virtual void RemoveEvent()
    {
        if (uiController is not null)
        {
            uiController.Event_SpinOnClick -= StartSpin;
            uiController.Event_FastStopOnClick -= StopSpinQuickly;
        }
        if (rotationController is not null)
        {
            rotationController.Event_OnStoped -= OnRotationStoped;
        }
    }

    public virtual void OnEnterRespin()
    {
        Session._IsInRespin = true;
        CallLater(StartSpin, 1);
    }

    public virtual void OnExitRespin()
    {
        IsWaitSpin = false;
        if (!Session.IsFreeSpin())
        {
            ResumeAutoSpins();
        }
    }

    public virtual void OnEnterFree()
    {
        Session._IsFreeSpin = true;
        CallLater(StartSpin, 1);
    }

    public virtual void OnExitFree()
    {
        IsWaitSpin = false;
        if (!Session.HasReSpinLeft())
        {
            ResumeAutoSpins();
        }
    }

    private static void ResumeAutoSpins() => BottomBar?.InitAutoButton(BottomBar.autoTimes);

    /// <summary>The game to begin with: the base or free one, or the respin series that was left unfinished.</summary>
    public virtual ThemeState InitThemeState()
    {
        var state = new ThemeState { themeScene = Session.IsFreeSpin() ? GameType.Free : GameType.Normal };
        var stored = GetThemeRespin();
        if (stored?._SpinResultList is null)
        {
            return state;
        }
        try
        {
            state.themeRespinState = stored;
            UpdateRespinData(stored, state);
        }
        catch (Exception error)
        {
            // Whatever is wrong with it, it would be so at every entry.
            LumexDebug.LogException(error);
            stored.Clear();
            Session.EndReSpin();
            state.themeRespinState = null;
            return state;
        }
        LoadRespinConfig(state.themeScene);
        state.themeScene = GameType.Respin;
        return state;
    }

    public virtual ThemeRespinState? GetThemeRespin() =>
        ThemeRespinState.UnSerializer(ThemeManager.current_theme?.Name ?? "");

    /// <summary>Puts the session where the stored series stands.</summary>
    public virtual void UpdateRespinData(ThemeRespinState themeRespin, ThemeState themeState)
    {
        var list = (SpinResultList)RovavClasses.CreateInstance(
            RovavClasses.GetDefault()!.GetSpinResultList(), themeRespin.GetSpinResultList());
        var result = list.resultList[themeRespin._ResultIndex];
        Session._IsInRespin = true;
        Session.UpdateReSpinData(list);
        Session.ReSpinLeft = result.RespinLeft;
        themeState.spinResult = result;
        Session.FixedUnitID = GetFixedUnitId(result);
        if (Session.IsFreeSpin())
        {
            // The server's total of the free game holds the series already.
            Session.TotalWins -= list.TotalWins;
            SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins - list.TotalWins);
        }
    }

    public virtual void StartSpin()
    {
        LumexDebug.Log("StartSpin");
        BottomBar?.CheckUserCoins();
        if (!Session.CheckUserCoinsEnough() && !Session.HasReSpinLeft() && _themeState!.themeScene == GameType.Normal)
        {
            BottomBar?.RefuseSpin();
            return;
        }
        if (!IsReadySpin())
        {
            if (AnimationChainV2.Instance is { CanBreak: true } chain)
            {
                chain.StopAll();
            }
            IsWaitSpin = IsWaitNextSpin();
            WaitForPopup();
            return;
        }
        StopRoutine(_waitingSpin);
        IsWaitSpin = false;
        Session.Reset();
        AnimationChain.GetInstance()?.OnStartSpin();
        rotationController!.OnRotationStart();
        playbarController?.OnRotationStart();
        uiController?.OnRotationStart();
        OnRotationStart();
        BottomBar?.OnRotationStart();
    }

    /// <summary>
    /// Nobody would press again for a spin that starts by itself. One that only an open popup refuses starts when that
    /// has closed. While a result is still shown, its end starts the next spin.
    /// </summary>
    private void WaitForPopup()
    {
        bool isShowing = rotationController?.Status != SpinState.STATUS_IDLE
            || AnimationChain.GetInstance()?.WithoutAni() == false || _ending is { IsDone: false };
        if (isOpen && SpinsByItself && !isShowing)
        {
            StopRoutine(_waitingSpin);
            _waitingSpin = StartRoutine(SpinAfterPopup());
        }

        IEnumerator SpinAfterPopup()
        {
            yield return Wait.While(() => isOpen);
            if (SpinsByItself)
            {
                StartSpin();
            }
        }
    }

    /// <summary>A refused spin may follow the present one.</summary>
    public virtual bool IsWaitNextSpin() =>
        !Session.IsFreeSpin() && (Session.SpinResult is null || Session.FreeSpinLeft() == 0);

    public virtual bool IsReadySpin()
    {
        if (isOpen || spinErrorPop != null || rotationController?.Status != SpinState.STATUS_IDLE
            || AnimationChain.GetInstance()?.WithoutAni() == false)
        {
            return false;
        }
        return _themeState!.themeScene switch
        {
            GameType.Free => Session.FreeSpinLeft() > 0 && !Session.HasReSpinLeft(),
            GameType.Respin => Session.HasReSpinLeft(),
            _ => Session.CheckUserCoinsEnough() && !Session.HasReSpinLeft() && Session.FreeSpinLeft() == 0,
        };
    }

    public virtual void StopSpinQuickly()
    {
        LumexDebug.Log("SpinState : FastStop");
        rotationController!.FastStop(Session.SpinResult);
        AnimationChain.GetInstance()?.OnFastStop();
        playbarController?.OnFastStop();
        uiController?.OnFastStop();
        OnFastStop();
        BottomBar?.OnStopSpinQuickly();
    }

    public virtual void OnFastStop()
    {
    }

    public virtual void OnRotationStart()
    {
        LumexDebug.Log("SpinState : OnRotationStart");
        ReportSpin();
        if (Session.HasReSpinLeft())
        {
            CallLater(OnReSpinResult, 0.2f);
        }
        else
        {
            SendSpinMessage();
        }
        Event_OnSpinStart?.Invoke();
    }

    public virtual void OnRotationStoped(SpinResult? result)
    {
        GameManager.SetCurStep(SpinStoppedStep);
        LumexDebug.Log("SpinState : OnRotationStoped");
        Event_OnSpinStoped?.Invoke(result);
        AnimationChain.GetInstance()?.OnRotationStoped(result);
        playbarController?.OnRotationStoped(result);
        uiController?.OnRotationStoped(result);
        BottomBar?.OnRotationStoped(result);
        if (result is null)
        {
            // The next spin would most likely fail as well.
            BottomBar?.CancelAutoSpin();
        }
    }

    public virtual void AddCoinsToUserLabel(SpinResult? result) => TopBarUIController.Instance?.OnSpinFinished(result);

    public virtual bool NeedNextSpin() => IsWaitSpin || SpinsByItself;

    /// <summary>A free game, a run of auto spins or a series goes on.</summary>
    private static bool SpinsByItself => Session.IsFreeSpin()
        || BottomBar?.InAutoTimes() == true
        || (Session._IsInRespin && Session.HasReSpinLeft());

    protected override void CheckBackendCoins(long backendCoins) =>
        CheckCoinsPop.CheckBackendCoins("onspin", backendCoins);

    public override void OnSpinResult(SpinResult? result)
    {
        rotationController!.StopRotation(result);
        uiController?.OnSpinResult(result);
        BottomBar?.OnSpinResult(result);
        if (Session._IsInRespin && !Session.IsFreeSpin() && !Session.HasReSpinLeft()
            && Session.SpinResultList is { } list)
        {
            SetCollectMsg(list.RespinID);
        }
        if (result is not null)
        {
            Event_OnSpinResult?.Invoke(result);
        }
    }

    /// <summary>Collects what a respin series has won.</summary>
    public void SetCollectMsg(int respin_id) => Collect(respin_id, "respin", Session.SpinResultList?.TotalWins ?? 0);

    public virtual void LoadFreeThemeConfig() => ThemeConfigPool.Instance.LoadThemeConfigByJson(null, null);

    public void OnResultAnimationFinished(SpinResult? result)
    {
        LumexDebug.Log("SpinState : OnResultAnimationFinished");
        if (result is not null)
        {
            Event_AnimationFinsh?.Invoke();
        }
        _ending = StartRoutine(WaitSysPop(result));
    }

    /// <summary>Ends a spin when no popup is open any more, and starts the next if one is due.</summary>
    private IEnumerator WaitSysPop(SpinResult? result)
    {
        yield return Wait.While(() => isOpen);
        rotationController?.OnFinished(result);
        AnimationChain.GetInstance()?.OnFinished(result);
        playbarController?.OnFinished(result);
        uiController?.OnFinished(result);
        // First the series is closed, or its win would miss the label and the bet would stay frozen.
        Session.OnFinished(result);
        BottomBar?.OnFinished(result);
        AddCoinsToUserLabel(result);
        if (!NeedNextSpin())
        {
            yield break;
        }
        if (!IsWaitSpin)
        {
            yield return Wait.Seconds(NextSpinDelay);
            yield return Wait.While(() => isOpen);
        }
        // The player may have ended his auto spins meanwhile.
        if (NeedNextSpin())
        {
            StartSpin();
        }
    }

    public void ResetWaitSpinState() => IsWaitSpin = false;

    /// <summary>Turns to the free game, which begins with what the reels show now.</summary>
    public void BeginFreeGame() =>
        ChangeScene(new ThemeState { themeScene = GameType.Free, spinResult = Session.SpinResult });

    /// <summary>Turns back to the base game, which shows again what won the free game.</summary>
    public void EndFreeGame()
    {
        ChangeScene(new ThemeState { spinResult = _themeState?.spinResult });
        Session.ClearFreeSpin();
    }

    /// <summary>Turns to another of the machine's games.</summary>
    public void ChangeScene(ThemeState themeState)
    {
        switch (themeState.themeScene)
        {
            case GameType.Respin:
                LoadRespinConfig(_themeState!.themeScene);
                break;
            case GameType.Free:
                LoadFreeThemeConfig();
                break;
            default:
                PlaySystemThemeSiderBar.Current?.Show(0.2f);
                ThemeConfigPool.Instance.LoadThemeConfigByJson(null, null);
                break;
        }
        _themeState = themeState;
        rotationController?.PushAllResultIntoBackend();
        InitScene();
    }

    /// <summary>The respins take the place of the game that they interrupt.</summary>
    private static void LoadRespinConfig(GameType interrupted)
    {
        var data = ThemeConfigData.Instance!;
        var respin = data.GetJsonData(data.GetRespinConfig());
        bool isBaseGame = interrupted == GameType.Normal;
        ThemeConfigPool.Instance.LoadThemeConfigByJson(isBaseGame ? respin : null, isBaseGame ? null : respin);
    }

    private void InitScene()
    {
        RemoveEvent();
        if (playbarController is not null)
        {
            playbarController.InitScene(_themeState!, out var screen, out var reels);
            (uiController, rotationController) = (screen, reels);
        }
        InitEvent();
    }

    // The game doesn't use what follows; the names are given.

    public virtual void SetRotationController(RotationControllerV2? rotation) =>
        rotationController = rotation.OrNull() ?? rotationController;

    /// <summary>Seconds until the player may stop the reels.</summary>
    public float GetSpinStopLeftTime() =>
        rotationController!.GetFastStopMiniTime() - rotationController.GetCurrentRotationTime();
}
