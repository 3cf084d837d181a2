using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The screen of one game of a machine on the newer framework. <see cref="ThemeControllerV2"/> decides; this one passes
/// the player's presses on and hears how the spin goes.
/// </summary>
public class UIController : Component
{
    private static UIController? _instance;

    public static UIController? Instance => _instance.OrNull();

    public static Action? AC_EnterNormalGame { get; set; }

    public static Action? AC_EnterFreeGame { get; set; }

    public static Action? AC_EnterRespinGame { get; set; }

    public static Action? AC_ExitFreeGame { get; set; }

    public static Action? AC_ExitRespinGame { get; set; }

    public Action? Event_SpinOnClick { get; set; }

    public Action? Event_FastStopOnClick { get; set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    protected override void OnDestroy()
    {
        // The next game's screen may be there already.
        if (_instance == this)
        {
            _instance = null;
        }
    }

    public virtual void Init()
    {
    }

    protected override void OnStart()
    {
        InitBGImage();
        InitJackpot();
    }

    /// <summary>The first time that this game is shown.</summary>
    public virtual void InitAdaptation()
    {
    }

    /// <summary>
    /// The background keeps its size while the reels are scaled, and fills very wide windows too. Its child
    /// "beside_reels" holds what is scaled with them.
    /// </summary>
    public virtual void InitBGImage()
    {
        if (GameObject.Find("background") is { } background && GameObject.Parent is { Scale.X: not 0 } parent)
        {
            var share = Screen.CanvasSize / Vector2.Max(background.Size, Vector2.One);
            background.Scale = new Vector2(Math.Max(1, Math.Max(share.X, share.Y)) / parent.Scale.X);
            background.FindChild("beside_reels")?.Scale = Vector2.One / background.Scale;
        }
    }

    public virtual void InitJackpot()
    {
        if (GameObject.Find("jackpotbar") is { } bar)
        {
            GameObjectHelper.AddComponent(
                bar, RovavClasses.GetDefault()!.GetJackpotUIController(), AddComponentType.Replace);
        }
    }

    public virtual void SpinOnClick() => Event_SpinOnClick?.Invoke();

    public virtual void OnRotationStart()
    {
    }

    public virtual void OnSpinResult(SpinResult? result)
    {
    }

    public virtual void DoFastStop() => Event_FastStopOnClick?.Invoke();

    public virtual void OnRotationStoped(SpinResult? spinResult) => AnimationChainV2.Instance?.Play2(spinResult);

    public virtual void OnTotalBetChanged(int index)
    {
    }

    public virtual void OnFastStop()
    {
    }

    public virtual void OnFinished(SpinResult? result)
    {
    }

    // The game doesn't use what follows; the names are given.

    public static Action? AC_ExitNormalGame { get; set; }

    public virtual void OnResultAnimationFinished(SpinResult? result)
    {
    }
}
