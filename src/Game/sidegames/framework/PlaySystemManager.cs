using System.Collections;
using VELKCollection;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKPS.bingogame;
using VELKPS.dailytasks;
using VELKPS.fravoslots;
using VELKPS.fravowheel;
using VELKPS.timingbonus;
using VELKRovav;

/// <summary>
/// Tells every side game what happens in the open machine, and plays the routines that they answer with while the
/// machine waits. Lives on the game manager's object.
/// </summary>
public sealed class PlaySystemManager : Component
{
    private static PlaySystemManager? _instance;

    private readonly Queue<IEnumerator> enumerator_list = new();
    private IReadOnlyList<IPlaySystem> playSystems = [];
    private Routine? _run;
    private Routine? _playing;
    private bool _isRunning;

    /// <summary>By how much the clock had leapt at the last frame.</summary>
    private double _leapt;

    public static PlaySystemManager? Instance => _instance.OrNull();

    /// <summary>Starts all side games anew.</summary>
    public static void Init() => Init(InitSystem);

    internal static void Init(Func<IReadOnlyList<IPlaySystem>> create)
    {
        Instance?.DestroyNow();
        var manager = _instance = GameManager.Instance!.Add<PlaySystemManager>();
        manager.playSystems = create();
        foreach (var game in manager.playSystems)
        {
            game.InitData();
        }
        foreach (var game in manager.playSystems)
        {
            game.InitRes();
        }
        manager.InitEvent();
    }

    /// <summary>
    /// Their routines play in this order: cards, bingo, daily tasks, quest, timing bonus, bonus slot, bonus wheel.
    /// </summary>
    private static IReadOnlyList<IPlaySystem> InitSystem() =>
    [
        CollectionManager.Init(),
        BingoGameManager.Init(),
        DailyTaskManager.Init(),
        ZodurAroruRirirez.Init(),
        TimingBonusManager.Init(),
        FravoRovavManager.Init(),
        FravoWheelManager.Init(),
    ];

    /// <summary>
    /// Listens to the machines. Each entry must call it, since leaving one clears some of their events.
    /// </summary>
    public void InitEvent()
    {
        RemoveEvent();
        ThemeControllerV2.Event_OnSpinResult += OnSpinResult;
        UILogicController.AC_OnSpinResult += OnSpinResult;
        ThemeControllerV2.Event_AnimationFinsh += OnSpinFinished;
        UILogicController.AC_OnAniFinihed += OnSpinFinished;
        UILogicController.AC_OnUpdateQuestPercent += OnUpdateQuestPercent;
        ThemeControllerV2.Event_OnSpinStoped += OnSpinStoped;
        UILogicController.AC_OnRotationStoped += OnSpinStoped;
        ThemeControllerV2.Event_ExitTheme += OnExitTheme;
        ThemeController.Event_ExitTheme += OnExitTheme;
        AnimationChain.AC_OnLevelUpFinished += OnLevelUpFinished;
        AnimationChain.AC_OnRovavWinFinished += OnRovavWinFinished;
        AnimationChain.AC_OnFreeHitFinished += OnFreeHitFinished;
        AnimationChain.AC_OnRespinStatementFinished += OnSeriesSettled;
        FeaturePlayer.E_OnFeature_HitFinished += OnFeatureHitFinished;
        FeaturePlayer.E_OnFeature_EndFinished += OnFeatureEndFinished;
    }

    /// <summary>
    /// When the computer has slept, the server knows how much of that time counts. What lasts minutes runs by another clock.
    /// </summary>
    protected override void OnUpdate()
    {
        double before = _leapt;
        _leapt = Time.Leapt;
        if (_leapt > before)
        {
            MessageSender.Instance.Profile(reply =>
            {
                if (reply.IsSucceed())
                {
                    UserData.user.UpdateTimes(reply.Data);
                    BingoPowerData.GetInstance().UpdateTimes(reply.Data);
                }
            });
        }
    }

    protected override void OnDestroy() => RemoveEvent();

    private void RemoveEvent()
    {
        ThemeControllerV2.Event_OnSpinResult -= OnSpinResult;
        UILogicController.AC_OnSpinResult -= OnSpinResult;
        ThemeControllerV2.Event_AnimationFinsh -= OnSpinFinished;
        UILogicController.AC_OnAniFinihed -= OnSpinFinished;
        UILogicController.AC_OnUpdateQuestPercent -= OnUpdateQuestPercent;
        ThemeControllerV2.Event_OnSpinStoped -= OnSpinStoped;
        UILogicController.AC_OnRotationStoped -= OnSpinStoped;
        ThemeControllerV2.Event_ExitTheme -= OnExitTheme;
        ThemeController.Event_ExitTheme -= OnExitTheme;
        AnimationChain.AC_OnLevelUpFinished -= OnLevelUpFinished;
        AnimationChain.AC_OnRovavWinFinished -= OnRovavWinFinished;
        AnimationChain.AC_OnFreeHitFinished -= OnFreeHitFinished;
        AnimationChain.AC_OnRespinStatementFinished -= OnSeriesSettled;
        FeaturePlayer.E_OnFeature_HitFinished -= OnFeatureHitFinished;
        FeaturePlayer.E_OnFeature_EndFinished -= OnFeatureEndFinished;
    }

    private void OnSpinResult(SpinResult? result) => Tell(game => game.OnSpinResult(result));

    private void OnSpinStoped(SpinResult? result) => Tell(game => game.OnSpinStoped(result));

    private void OnLevelUpFinished(SpinResult? result) => Tell(game => game.OnLevelUpFinished(result));

    private void OnRovavWinFinished(SpinResult? result) => Tell(game => game.OnRovavWinFinished(result));

    /// <summary>
    /// A series' total is a win too. Some machines have no win step for a last respin, and the others tell of it twice.
    /// </summary>
    private void OnSeriesSettled(SpinResult? result)
    {
        if (ThemeSession.Instance.IsLastRespin())
        {
            OnRovavWinFinished(result);
        }
    }

    private void OnFreeHitFinished(SpinResult? result) => Tell(game => game.OnFreeHitFinished(result));

    private void OnSpinFinished() => Tell(game => game.OnSpinFinished());

    private void OnUpdateQuestPercent() => Tell(game => game.OnUpdateQuestPercent());

    private void OnFeatureHitFinished(SpinResult? result, FeatureType type)
    {
        if (type == FeatureType.Free)
        {
            OnFreeHitFinished(result);
        }
    }

    private void OnFeatureEndFinished(SpinResult? result, FeatureType type)
    {
        if (type == FeatureType.RovavWin)
        {
            OnRovavWinFinished(result);
        }
        else if (type == FeatureType.Respin)
        {
            OnSeriesSettled(result);
        }
        else if (type == FeatureType.LevelUP)
        {
            OnLevelUpFinished(result);
        }
    }

    /// <summary>The routine that is playing ends too, since what it shows goes with the machine.</summary>
    private void OnExitTheme()
    {
        enumerator_list.Clear();
        StopRoutine(_playing);
        StopRoutine(_run);
        _isRunning = false;
    }

    /// <summary>
    /// A game's error silences neither the others nor the machine, whose spin would never end if it got that far.
    /// </summary>
    private void Tell(Func<IPlaySystem, IReadOnlyList<IEnumerator>?> moment)
    {
        foreach (var game in playSystems)
        {
            try
            {
                foreach (var routine in moment(game) ?? [])
                {
                    enumerator_list.Enqueue(routine);
                }
            }
            catch (Exception error)
            {
                LumexDebug.LogException(error);
            }
        }
        if (enumerator_list.Count > 0 && !_isRunning)
        {
            _isRunning = true;
            _run = StartRoutine(Action_Processing());
        }
    }

    private IEnumerator Action_Processing()
    {
        while (enumerator_list.TryDequeue(out var routine))
        {
            // The popup of the routine before has let the machine go when it closed.
            OpenMachine.SetPopupState(true);
            while (LevelUpPlayer.HasNewMachine)
            {
                yield return null;
            }
            // It runs as a routine of its own, so that its error doesn't hold the machine for ever.
            yield return _playing = StartRoutine(routine);
        }
        _isRunning = false;
        OpenMachine.SetPopupState(false);
    }
}
