using System.Collections;
using VELKAss;

/// <summary>The turning sign shown while the player waits, over a dim screen. There is at most one.</summary>
public sealed class LoadingImage : Component
{
    private const float DefaultSeconds = 20;

    /// <summary>Most waits are over at once, and then a dark flash would only startle.</summary>
    private const float SecondsToAppear = .3f;

    private static LoadingImage? _instance;

    private float overTime = DefaultSeconds;

    /// <param name="removeMask">Don't dim the screen.</param>
    /// <param name="overTime">Seconds after which it closes by itself, if that is later than usual.</param>
    public static void Open(bool removeMask = false, float overTime = DefaultSeconds)
    {
        if (_instance != null || Scenes.Find("TopView") is not { } topView
            || ResourcesLoaderPool.GameBase?.GetGameObject("publicbase__load__fab_loading") is not { } template)
        {
            return;
        }
        var mask = template.Instantiate(topView);
        if (removeMask && mask.Get<Image>() is { } dimming)
        {
            dimming.Color = Color.Clear;
        }
        var group = mask.Add<CanvasGroup>();
        group.Alpha = 0;
        group.FadeTo(1, SecondsToAppear, Ease.InQuad);
        var spinner = TransformHelper.FindTransformWithName(mask, "loading_image")!.Add<LoadingImage>();
        spinner.overTime = Math.Max(overTime, DefaultSeconds);
    }

    public static void Close()
    {
        _instance.OrNull()?.GameObject.Parent?.Destroy();
        // The old one lives to the end of the frame, in which somebody else may begin to wait.
        _instance = null;
    }

    protected override void OnCreate()
    {
        _instance = this;
        SpineAnimation.PublicBaseCreateSpineItem("loding_quan", GameObject, true);
    }

    protected override void OnStart() => StartRoutine(CloseLater());

    protected override void OnDestroy()
    {
        if (ReferenceEquals(_instance, this))
        {
            _instance = null;
        }
    }

    private IEnumerator CloseLater()
    {
        yield return Wait.RealSeconds(overTime);
        Close();
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>The one showing; opens it when there is none.</summary>
    public static LoadingImage? Instance
    {
        get
        {
            Open();
            return _instance.OrNull();
        }
    }
}
