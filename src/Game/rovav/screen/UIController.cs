using Rovav.Engine;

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

    public static Action? AC_ExitNormalGame { get; set; }

    public static Action? AC_ExitFreeGame { get; set; }

    public static Action? AC_ExitRespinGame { get; set; }

    public Action? Event_SpinOnClick { get; set; }

    public Action? Event_FastStopOnClick { get; set; }

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    protected override void OnDestroy() => _instance = null;

    public virtual void Init()
    {
    }

    public virtual void InitAdaptation()
    {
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

    public virtual void OnResultAnimationFinished(SpinResult? result)
    {
    }

    public virtual void OnTotalBetChanged(int index)
    {
    }

    public virtual void OnFastStop()
    {
    }

    public virtual void OnFinished(SpinResult? result)
    {
    }
}
