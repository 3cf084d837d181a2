using System.Collections;
using VELKModel;
using VELKRovav.levelupbombs;

namespace VELKRovav;

/// <summary>
/// Shows everything that a result holds, one step after another. A step adds a player to this object, runs it and stops
/// it; what a machine's players are, its <see cref="RovavClasses"/> tell. Machines also override steps or their order.
/// </summary>
public class AnimationChain : Component
{
    /// <summary>A win of so many total bets or more is big.</summary>
    public const float BigWinRatio = 10;

    private static AnimationChain? _instance;

    /// <summary>The whole order has been played.</summary>
    public event Action<SpinResult?>? Event_OnFinished;

    // Each tells that its step is over, also when the step had nothing to show.
    public static Action<SpinResult>? AC_OnBigWin { get; set; }

    public static Action<SpinResult>? AC_OnRespinFinished { get; set; }

    public static Action<SpinResult>? AC_OnLevelUpFinished { get; set; }

    public static Action<SpinResult>? AC_OnSpecialFeatureFinished { get; set; }

    public static Action<SpinResult>? AC_OnThemeJackpotFinished { get; set; }

    public static Action<SpinResult>? AC_OnRovavWinFinished { get; set; }

    public static Action<SpinResult>? AC_OnRespinHitFinished { get; set; }

    public static Action<SpinResult>? AC_OnRespinChangeFinished { get; set; }

    public static Action<SpinResult>? AC_OnRespinStatementFinished { get; set; }

    public static Action<SpinResult>? AC_OnRespinBigWinFinished { get; set; }

    public static Action<SpinResult>? AC_OnFreeHitFinished { get; set; }

    public static Action<SpinResult>? AC_OnRetriggerFinished { get; set; }

    public static Action<SpinResult>? AC_OnFreeStatementFinished { get; set; }

    public static Action<SpinResult>? AC_OnFreeTriggerFinished { get; set; }

    public AnimationState animationState { get; set; }

    /// <summary>The step that plays now, or the last one.</summary>
    public IAnimationPlayer? CurrentPlayer { get; protected set; }

    /// <summary>Goes on beside the steps until it is stopped.</summary>
    public IAnimationPlayer? LinePlayer { get; protected set; }

    public BaseWinPlayer? WinPlayer { get; protected set; }

    protected static RovavClasses Classes => RovavClasses.GetDefault()!;

    protected static ThemeSession Session => ThemeSession.Instance;

    protected virtual bool IsPopupOpen => ThemeController.Instance?.isOpen == true;

    /// <summary>The open machine's; made when it is first asked for.</summary>
    public static AnimationChain? GetInstance()
    {
        if (_instance == null && Scenes.Find("BackGround") is { } background)
        {
            _instance = background.Add(RovavClasses.GetDefault()!.GetAnimationChain()) as AnimationChain;
        }
        return _instance.OrNull();
    }

    protected override void OnDestroy() => _instance = null;

    public virtual IEnumerator Play(SpinResult? spinResult)
    {
        if (spinResult is null)
        {
            yield return null;
            RaiseFinished(null);
            yield break;
        }
        foreach (var (step, finished) in GetSteps(spinResult))
        {
            yield return PlayAni(step(spinResult));
            Tell(finished, spinResult);
        }
        RaiseFinished(spinResult);
    }

    /// <summary>
    /// The order of the steps, each with those who want to hear of its end. It is asked for one step at a time, so what
    /// stands between two steps happens between them.
    /// </summary>
    protected virtual IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_VipJackpotWin, null);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_BaseSeriesFeaturePlayer, null);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (Ani_SpecialHitLineItems, null);
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return (Ani_RovavWinAnimation, AC_OnRovavWinFinished);
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_RespinBigWin, AC_OnRespinBigWinFinished);
        yield return (Ani_Repsinend_V2, null);
        yield return (Ani_ExtraReSpin, null);
    }

    protected void RaiseFinished(SpinResult? spinResult) => Tell(Event_OnFinished, spinResult);

    /// <summary>A failing listener ends neither the others nor the chain: the machine would wait for ever.</summary>
    internal static void Tell<T>(Action<T>? listeners, T spinResult)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            try
            {
                ((Action<T>)listener)(spinResult);
            }
            catch (Exception error)
            {
                LumexDebug.LogException(error);
            }
        }
    }

    /// <summary>
    /// Runs a step once no popup is open. As a routine of its own, so that an error ends only the step.
    /// </summary>
    public virtual IEnumerator PlayAni(IEnumerator step)
    {
        while (IsPopupOpen)
        {
            yield return null;
        }
        yield return StartRoutine(step);
    }

    public virtual bool WithoutAni() => true;

    public virtual void OnFastStop()
    {
    }

    public virtual void OnStartSpin()
    {
    }

    public virtual void OnFinished(SpinResult? spinResult)
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    /// <summary>Every fifth level; the others were shown when the reply came.</summary>
    public virtual IEnumerator Ani_LevelUp(SpinResult spinResult)
    {
        bool isNewLevel = HasLevelUp(spinResult);
        int level = UserData.user.Level;
        if (isNewLevel && level >= 5 && level % 5 == 0)
        {
            UserLevChange.Instance?.OnUserLevelUp(spinResult.LevelUpInfo);
            yield return WaitForLevelUp();
        }
        if (spinResult.WinRatio >= BigWinRatio || spinResult.HasFreeSpin() || spinResult.RespinLeft > 0
            || spinResult.GetOwnJackpots().Any())
        {
            // It may also have come with the spin before.
            while (LevelUpPlayer.HasNewMachine)
            {
                yield return null;
            }
        }
        if (isNewLevel)
        {
            yield return OpenLevelUpBombsPanel();
        }
    }

    internal static bool HasLevelUp(SpinResult? spinResult) =>
        spinResult?.LevelUpInfo is System.Text.Json.Nodes.JsonObject { Count: > 0 };

    private static IEnumerator WaitForLevelUp()
    {
        var player = Scenes.FindComponent<LevelUpPlayer>();
        while (player != null)
        {
            yield return null;
        }
    }

    /// <summary>A timed promotion rewards some levels.</summary>
    public virtual IEnumerator OpenLevelUpBombsPanel()
    {
        var bombs = UserData.bombsData;
        if (!bombs.IsRunning
            || bombs.task_data_list.All(task => task.target_level != UserData.user.Level))
        {
            yield break;
        }
        yield return WaitForLevelUp();
        // A side game that was opened meanwhile may have turned the window.
        yield return Wait.While(() => OpenMachine.IsPopupOpen);
        var panel = LevelUpBombs.Open();
        while (panel != null)
        {
            yield return null;
        }
    }

    public virtual IEnumerator Ani_VipJackpotWin(SpinResult spinResult) => spinResult.VipJackpotWin is not null
        ? PlayStep(typeof(VipJackpotPlayer), spinResult)
        : WaitFrame();

    public virtual IEnumerator Ani_SpecialFeature(SpinResult spinResult) =>
        PlayStep(Classes.GetSpecialFeaturePlayer(), spinResult);

    public virtual IEnumerator Ani_BaseSeriesFeaturePlayer(SpinResult spinResult) =>
        PlayStep(Classes.GetBaseSeriesFeaturePlayer(), spinResult);

    /// <summary>One popup for each jackpot, after which the machine's bar starts that jackpot anew.</summary>
    public virtual IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        foreach (var win in spinResult.JackpotWinList)
        {
            var player = (BaseFeaturePlayer)GameObject.Add(Classes.GetThemeJackpotPlayer());
            player.SetJackPotWin(win);
            yield return PlayStep(player, spinResult);
            if (JackPotUIController.instance is { } bar)
            {
                yield return StartRoutine(bar.ResetJackpot(win));
            }
        }
    }

    public virtual IEnumerator Ani_SpecialHitLineItems(SpinResult spinResult) =>
        PlayStep(Classes.GetSpecialHitLineItemsPlayer(), spinResult);

    /// <summary>Runs beside the steps that follow.</summary>
    public virtual IEnumerator Ani_HitLineAnimation(SpinResult spinResult)
    {
        if (Get<HitLinePlayer>() is { } previous)
        {
            previous.Stop();
            yield return null;
        }
        var player = (IAnimationPlayer)GameObject.Add(Classes.GetLineAnimationPlayer());
        LinePlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        player.Stop();
    }

    public virtual IEnumerator Ani_RovavWinAnimation(SpinResult spinResult)
    {
        if (spinResult.WinType == WinType.NOWIN || FindWinPlayer(spinResult) is not { } player)
        {
            yield break;
        }
        WinPlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        // A player that has just removed itself still clears its objects away.
        WinPlayer.OrNull()?.Stop();
    }

    private BaseWinPlayer? FindWinPlayer(SpinResult spinResult)
    {
        if (!Classes.IsBigWinPlayerV2())
        {
            return (BaseWinPlayer)GameObject.Add(spinResult.WinType switch
            {
                WinType.HUGE_WIN => Classes.GetHugeWinAnimationPlayer(),
                WinType.MEGA_WIN => Classes.GetMegaWinAnimationPlayer(),
                >= WinType.BIG_WIN_120 => Classes.GetBigWinAnimationPlayer(),
                _ => Classes.GetSmallWinAnimationPlayer(),
            });
        }
        if (spinResult.WinRatio <= 0)
        {
            return null;
        }
        LumexDebug.Log("hemeSession.Instance.IsInRespin " + Session.IsInRespin());
        MarkBigWin(spinResult);
        return GetBaseWinPlayer(spinResult);
    }

    /// <summary>
    /// A big win is counted into the total after its celebration, but only from a result of version 1.
    /// </summary>
    internal static void MarkBigWin(SpinResult spinResult)
    {
        if (spinResult.WinRatio >= BigWinRatio && !Session.IsInRespin())
        {
            spinResult.SetApiVersion(1);
        }
    }

    public BaseWinPlayer GetBaseWinPlayer(SpinResult spinResult) =>
        (BaseWinPlayer)GameObject.Add(GetWinPlayerType(spinResult));

    internal static Type GetWinPlayerType(SpinResult spinResult) => spinResult.WinRatio is > 0 and < BigWinRatio
        ? Classes.GetSmallWinAnimationPlayerV2()
        : Classes.GetBigWinAnimationPlayerV2();

    /// <summary>The symbols that won free spins.</summary>
    public virtual IEnumerator Ani_FreeSpinNontification(SpinResult spinResult)
    {
        if (!spinResult.HasFreeSpin())
        {
            yield return null;
            yield break;
        }
        LinePlayer?.Stop();
        LumexDebug.Log("--------------" + true);
        yield return PlayStep(Classes.GetFreeSpinHitPlayer(), spinResult);
        LumexDebug.Log("-------Finished-------" + true);
    }

    public virtual IEnumerator Ani_RespinHitAnimation(SpinResult spinResult) =>
        PlayStep(Classes.GetRespinHitPlayer(), spinResult);

    public virtual IEnumerator Ani_RespinChangeAnimation(SpinResult spinResult) =>
        PlayStep(Session.IsHitRespin() ? Classes.GetRespinChangePlayer() : null, spinResult);

    public virtual IEnumerator Ani_RespinSettlementAnimation(SpinResult spinResult) =>
        PlayStep(Session.IsLastRespin() ? Classes.GetRespinSettlementPlayer() : null, spinResult);

    /// <summary>The end of the respins is a big win, which follows the return to the game before them.</summary>
    public static bool IsSeriesBig() => Session.IsLastRespin()
        && Session.SpinResultList?.TotalWins >= BigWinRatio * Session.TotalBets;

    /// <summary>Celebrates what a whole series has won.</summary>
    public virtual IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        if (!Classes.IsBigWinPlayerV2() || !Session.IsLastRespin())
        {
            yield break;
        }
        TakeSeriesTotal(spinResult);
        Tell(AC_OnRespinFinished, spinResult);
        if (spinResult.WinRatio >= BigWinRatio)
        {
            Tell(AC_OnBigWin, spinResult);
            yield return Ani_RovavWinAnimation(spinResult);
        }
    }

    /// <summary>For a machine whose settlement celebrates the series: the chain only reports it.</summary>
    protected static void ReportSeries(SpinResult spinResult)
    {
        if (Session.IsLastRespin())
        {
            TakeSeriesTotal(spinResult);
            Tell(AC_OnRespinFinished, spinResult);
        }
    }

    /// <summary>Turns the last result of a series into one of its total, which the label shows already.</summary>
    internal static void TakeSeriesTotal(SpinResult spinResult)
    {
        long total = Session.SpinResultList?.TotalWins ?? 0;
        spinResult.SetTotalWins(total);
        spinResult.WinRatio = total / (float)Session.TotalBets;
        spinResult.SetWinType(WinTypeHelper.GetWinTypeWithWinRatio(spinResult.WinRatio));
        spinResult.SetApiVersion(0);
    }

    public virtual IEnumerator Ani_Repsinend_V2(SpinResult spinResult) =>
        PlayStep(Classes.IsBigWinPlayerV2() && Session.IsLastRespin() ? Classes.GetRespinEndV2() : null, spinResult);

    public virtual IEnumerator Ani_ExtraReSpin(SpinResult spinResult) =>
        PlayStep(Session.IsInRespin() ? Classes.GetExtraRespinPlayer() : null, spinResult);

    /// <summary>Ends what is shown; the routine of the steps goes on.</summary>
    public virtual void Stop()
    {
        LumexDebug.Log("Stop AnimationChain");
        WinPlayer.OrNull()?.Stop();
        if (LinePlayer is null)
        {
            Scenes.FindComponent<HitLinePlayer>()?.Stop();
        }
        LinePlayer?.Stop();
        LinePlayer = null;
    }

    public virtual void StopAll()
    {
        CurrentPlayer?.Stop();
        CurrentPlayer = null;
        SpinTotalWinLabel.Instance?.StopAddCoins();
        Stop();
    }

    /// <summary>
    /// Whatever the machine is busy with now, the player can't cut it short, so the spin button goes dark. A win that he
    /// may cut short opens it again.
    /// </summary>
    public void SetAnimationState(AnimationState state)
    {
        animationState = state;
        if (state is not (AnimationState.None or AnimationState.SPINING))
        {
            OpenMachine.BottomBar?.CloseSpin();
        }
    }

    public void ResetAnimationState() => animationState = AnimationState.None;

    /// <summary>
    /// A pause in which the lines begin to show. A press has no counting to cut short yet, and would only take them away.
    /// </summary>
    protected IEnumerator WaitForLines(float seconds)
    {
        SetAnimationState(AnimationState.HitLineWins);
        yield return Wait.Seconds(seconds);
    }

    /// <summary>The common way of a step.</summary>
    /// <param name="type">None skips it.</param>
    protected IEnumerator PlayStep(Type? type, SpinResult spinResult)
    {
        if (type is not null)
        {
            yield return PlayStep((IAnimationPlayer)GameObject.Add(type), spinResult);
        }
    }

    private IEnumerator PlayStep(IAnimationPlayer player, SpinResult spinResult)
    {
        CurrentPlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        CurrentPlayer?.Stop();
    }

    private static IEnumerator WaitFrame()
    {
        yield return null;
    }

    // The game doesn't use what follows; the names are given.

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }

    /// <summary>Shows all lines together. It is in none of the shared orders, but machines may use it.</summary>
    public virtual IEnumerator Ani_AllLineAnimation(SpinResult spinResult)
    {
        var player = (IAnimationPlayer)GameObject.Add(Classes.GetAllLineAnimationPlayer());
        LinePlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        LinePlayer?.Stop();
    }

    public virtual void SetWinPlayerStateEndRespin() => WinPlayer.OrNull()?.SetTotalWinAddBottomBar();
}
