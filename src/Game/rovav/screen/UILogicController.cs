using Rovav.Engine;

namespace VELKRovav;

/// <summary>
/// Decides when a spin of a machine on the older framework may start, and what follows it. The base game and the free
/// game have their own.
/// </summary>
public abstract class UILogicController : Component
{
    private static UILogicController? _instance;

    public static Action<UILogicController?>? OnUILogicEnableEvent { get; set; }

    public static Action<SpinResult?>? AC_OnSpinResult { get; set; }

    public static Action<int>? AC_OntotalBetChanged { get; set; }

    public static Action? AC_OnRotationStart { get; set; }

    public static Action<SpinResult?>? AC_OnRotationStoped { get; set; }

    public static Action? AC_EnterNormalGame { get; set; }

    public static Action? AC_EnterFreeGame { get; set; }

    public static Action? AC_OnUpdateQuestPercent { get; set; }

    public static UILogicController? Instance
    {
        get => _instance.OrNull();
        protected set => _instance = value;
    }

    /// <summary>While it holds an object, the end of a spin waits.</summary>
    public static List<GameObject> BlockSpinObjectList { get; } = [];

    public bool IsAutoSpin { get; protected set; }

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

    protected abstract override void OnCreate();

    public virtual void SetAutoSpin(bool auto) => IsAutoSpin = auto;

    public virtual void SpinOnClick()
    {
    }

    public virtual void OnRotationStart()
    {
    }

    public virtual void OnSpinResult(SpinResult? result)
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    public virtual void OnTotalBetChanged(int index)
    {
    }

    public virtual void SwitchFreeScene()
    {
    }

    public virtual void SwitchNormalScene()
    {
    }
}
