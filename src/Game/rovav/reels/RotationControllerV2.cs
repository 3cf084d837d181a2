namespace VELKRovav;

/// <summary>
/// The reels of a machine on the newer framework. They take over the columns or cells of the machine's scene and tell
/// by an event that they stand.
/// </summary>
public class RotationControllerV2 : ReelController
{
    private static RotationControllerV2? _instance;

    internal event Action<SpinResult?>? Event_OnStoped;

    public static RotationControllerV2? Instance => _instance.OrNull();

    protected override void OnCreate()
    {
        _instance = _instance.OrNull() ?? this;
        Init();
    }

    protected virtual void Init()
    {
    }

    protected override void OnDestroy()
    {
        _instance = null;
        DestroyUnits();
    }

    public override void Initialize() =>
        rotationRules = new RotationRules(GetRotationMode(), ThemeConfigPool.GetCurrentConfig()!);

    public override RotationMode GetRotationMode() => RotationMode.Classic;

    /// <summary>Everything about a result has been shown.</summary>
    internal virtual void OnFinished(SpinResult? result)
    {
    }

    public override void OnStopedRotation(SpinResult? result)
    {
        Status = SpinState.STATUS_IDLE;
        Event_OnStoped?.Invoke(result);
    }

    public void OnRotationStart() => StartRotation();

    /// <summary>A place for reels in the machine's scene, emptied.</summary>
    protected GameObject? TakeContainer(string name)
    {
        if (TransformHelper.FindChildByName<GameObject>(GameObject, name) is not { } container)
        {
            return null;
        }
        // Its children belong to a reel of the last series.
        container.Get<RotationUnit>()?.DestroyNow();
        TransformHelper.DestroyChild(container);
        return container;
    }
}
