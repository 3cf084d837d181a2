using Rovav.Engine;

namespace VELKRovav;

/// <summary>The frame of the reels of a machine on the newer framework, with a panel for each of its games.</summary>
public class PlayBarUIControllerV2 : Component
{
    private static PlayBarUIControllerV2? _instance;

    public static PlayBarUIControllerV2? Instance => _instance.OrNull();

    public GameObject? cur_panel { get; private set; }

    public GameObject? view { get; private set; }

    public GameObject? view_2 { get; private set; }

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    protected override void OnDestroy() => _instance = null;

    public virtual void Init()
    {
        foreach (string name in (string[])["free_panel", "respin_panel", "normal_panel"])
        {
            cur_panel = GameObject.Find(name);
            if (cur_panel is not null)
            {
                cur_panel.Active = false;
            }
        }
    }

    /// <summary>Shows the panel of a game and hands its controllers back.</summary>
    public virtual void InitScene(
        ThemeState themeState, out UIController? uiController, out RotationControllerV2? rotationController)
    {
        var classes = RovavClasses.GetDefault()!;
        var (panel, screen, reels) = themeState.themeScene switch
        {
            GameType.Free => ("free_panel", classes.GetFreeUIController(), classes.GetClassicRotationController()),
            GameType.Respin => ("respin_panel", classes.GetRespinUIController(), classes.GetGridRotationController()),
            _ => ("normal_panel", classes.GetNormalUIController(), classes.GetClassicRotationController()),
        };
        if (cur_panel is not null)
        {
            cur_panel.Active = false;
        }
        cur_panel = GameObject.Find(panel)!;
        bool isFirst = cur_panel.Get<UIController>() is null;
        uiController = InitUIController(screen, isFirst);
        cur_panel.Active = true;
        rotationController = InitRotation(cur_panel, reels);
    }

    public virtual UIController? InitUIController(Type type, bool isFirst)
    {
        var controller = GameObjectHelper.AddComponent(cur_panel!, type, AddComponentType.Replace) as UIController;
        if (isFirst)
        {
            controller?.InitAdaptation();
        }
        return controller;
    }

    public virtual RotationControllerV2 InitRotation(GameObject cur_panel, Type type)
    {
        view = cur_panel.Find("View")!;
        view_2 = cur_panel.Find("View_2")!;
        TransformHelper.DestroyChild(view_2);
        GameObjectHelper.AddComponent<TopViewPort>(view_2, AddComponentType.Replace);
        GameObjectHelper.AddComponent<ViewportHelper>(view, AddComponentType.Replace);
        if (view.Get<RotationControllerV2>() is { } existing
            && ThemeControllerV2.Instance?._themeState?.themeScene != GameType.Respin)
        {
            return existing;
        }
        var controller = (RotationControllerV2)GameObjectHelper.AddComponent(view, type);
        controller.Initialize();
        return controller;
    }

    public virtual void OnFastStop()
    {
    }

    public virtual void OnRotationStart()
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    public virtual void OnFinished(SpinResult? result)
    {
    }
}
