/*
 * Takes a spin from StartSpin to OnRotationStoped, adding the older framework's steps to
 * SpinController. StartSpin sets the reels turning, then OnRotationStart either asks the server
 * or, while a respin series lasts, serves the next result already received. A result from either
 * way reaches OnSpinResult, which lets the reels stop and tells the screen. The reels must be
 * spinning before a request goes out, because SpinController drops a reply that finds them in
 * another state.
 */
using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>Spins a machine of the older framework, at the asking of its <see cref="UILogicController"/>.</summary>
public class ThemeController : SpinController
{
    private static ThemeController? _instance;

    /// <summary>The player leaves the machine.</summary>
    public static Action? Event_ExitTheme { get; set; }

    public static ThemeController? Instance
    {
        get => _instance.OrNull();
        protected set => _instance = value;
    }

    /// <summary>When the last request was sent.</summary>
    public double spin_start_time { get; protected set; }

    public ThemeExtendData CurExtendData { get; protected set; } = null!;

    public RotationController? rotation { get; set; }

    /// <summary>
    /// False when the last series had been paid earlier, as on another computer. The labels have counted it once more.
    /// </summary>
    public bool HasPaidWhatItShows { get; protected set; } = true;

    protected override ReelController? Reels => rotation.OrNull();

    protected override void OnCreate()
    {
        // With neither view in the scene this stays null, and SetRotationController must supply
        // the reels before a spin starts.
        rotation = (GameObject.Find("View") ?? GameObject.Find("View_3"))?.Get<RotationController>();
        CurExtendData = GetExtendData();
        Instance = this;
    }

    protected override void OnDestroy()
    {
        // Cleared before the event, so listeners of Event_ExitTheme already find no Instance.
        Instance = null;
        RemoveListeners();
        Event_ExitTheme?.Invoke();
    }

    public virtual ThemeExtendData GetExtendData() => new();

    public virtual void StartSpin()
    {
        // A second start during a spin would reset the session that the pending reply is settled
        // into.
        if (rotation!.Status != SpinState.STATUS_IDLE)
        {
            LumexDebug.LogError("The spin state is not idle: " + rotation.Status);
            return;
        }
        SpinData.Instance().UpdateCoins(UserData.user.Coins);
        Session.Reset();
        rotation.StartRotation();
        OnRotationStart();
    }

    public virtual void StopSpinQuickly() => rotation!.FastStop(Session.SpinResult);

    public virtual void OnRotationStart()
    {
        ReportSpin();
        UILogicController.Instance?.OnRotationStart();
        // Set before any result arrives, since UpdateSpinResultData reads it to decide whether to
        // take the bet: a spin of a series costs nothing.
        Session._IsInRespin = Session.HasReSpinLeft();
        if (Session._IsInRespin)
        {
            CallLater(OnReSpinResult, 0.2f);
        }
        else
        {
            SendSpinMessage();
        }
    }

    public virtual void OnRotationStoped(SpinResult? result)
    {
        GameManager.SetCurStep(SpinStoppedStep);
        UILogicController.Instance?.OnRotationStoped(result);
    }

    public override void SendSpinMessage()
    {
        // A custom result is answered within the base call without a request, so the time of the
        // last real one stays.
        if (GameConfig.custom_spin_result is null)
        {
            spin_start_time = Time.RealNow;
        }
        base.SendSpinMessage();
    }

    public override void OnSpinResult(SpinResult? result)
    {
        // The result is null after a failed spin; the reels are stopped all the same.
        rotation!.StopRotation(result);
        UILogicController.Instance?.OnSpinResult(result);
    }

    protected override void PaySeriesAtOnce(SpinResultList list)
    {
        // With null, IsFreeOrHitFree looks at the session alone: in a free game, or with free
        // spins counted, nothing is paid here.
        if (list.app_version == 1 && !IsFreeOrHitFree(null))
        {
            UserData.user.AddCoins(list.TotalWins);
        }
    }

    protected override void PayJackpots(SpinResult result)
    {
        // These come on top of TotalWins, and in free spins too: jackpots of 300 and 200 add 500
        // at once.
        if (result.api_version == 0)
        {
            result.JackpotWinList.ForEach(win => UserData.user.AddCoins(win.coins));
        }
    }

    /// <summary>Takes the other layout's reels.</summary>
    public virtual void SetRotationController(RotationController rotation) =>
        this.rotation = RotationController.Instance = rotation;

    public virtual void ResetGridResult(SpinResult result) => RebuildReels(result);

    public virtual void ResetClassicResult(SpinResult result) => RebuildReels(result);

    public void OnResultAnimationFinished(SpinResult? result)
    {
    }

    private static void RebuildReels(SpinResult result)
    {
        var reels = RotationController.Instance!;
        // The old containers go first, then new ones are set up, and only then can the result be
        // put on them.
        reels.DestroyContainers();
        reels.Initialize();
        reels.ResetResult(result);
    }

    /// <summary>Machines hang data of their own on the controller.</summary>
    public class ThemeExtendData;

    // The game doesn't use what follows; the names are given.

    /// <summary>Seconds until its reply.</summary>
    public double spin_time { get; protected set; }

    /// <summary>Reports a slow reply.</summary>
    public virtual void SendSpinTime()
    {
        spin_time = Time.RealNow - spin_start_time;
        // A reply after 0.8 seconds sends nothing, one after 1.2 seconds is reported.
        if (spin_time >= 1)
        {
            MessageSender.Instance.LoadingTime("Spin_Time", (float)spin_time, ThemeNameHelper.GetThemeName(), null);
        }
    }

    public SpinResult? GetSpinResult() => Session.SpinResult;

    public SpinResultList? GetSpinResultList() => Session.SpinResultList;
}
