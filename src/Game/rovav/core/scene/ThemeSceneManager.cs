/*
 * Starts a machine scene by finding its canvas and adding one root component, whose type the
 * machine's factory names. Scene themes get a ThemeEnterClass and the others a PlayingScene, so
 * normally just one of the two Cur properties is filled. Without a canvas, OnStart logs an error
 * and adds no root.
 */
using Common;
using VELKModel;

namespace VELKRovav;

/// <summary>Stands in every machine scene and adds the machine's root to it.</summary>
public class ThemeSceneManager : MonoSingleton<ThemeSceneManager>
{
    public const string INITIAL_CANVAS_NAME = "Canvas";

    private const int SceneStep = 30;

    public Canvas? _initialCanvas { get; private set; }

    /// <summary>A machine has been open since the lobby last looked.</summary>
    public static bool IsEnterThemeScene { get; set; }

    public PlayingScene? CurPlayingScene { get; private set; }

    public ThemeEnterClass? CurThemeEnterClass { get; private set; }

    protected override void OnStart()
    {
        GameManager.SetCurStep(SceneStep);
        GameObjectHelper.AddComponent<ObjectPool>(GameObject);
        if (Scenes.Find(INITIAL_CANVAS_NAME) is not { } root)
        {
            LumexDebug.LogError("没有找到Theme场景的名字为[Canvas]的物体，请检查Theme场景");
            return;
        }
        _initialCanvas = root.Get<Canvas>();
        if (_initialCanvas is null)
        {
            // Differs from the message above only by its final full stop, which tells that the
            // object was found but has no Canvas.
            LumexDebug.LogError("没有找到Theme场景的名字为[Canvas]的物体，请检查Theme场景.");
            return;
        }
        if (ThemeSceneHelper.IsSceneTheme(ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant()))
        {
            InitScene_New();
        }
        else
        {
            InitScene_Old();
        }
        if (GameConfig.unit_custom != 0)
        {
            TestSpinUnitHelper.Instance.InitHelper();
        }
    }

    public void InitScene_New()
    {
        // A type that isn't derived from ThemeEnterClass is still added, but leaves this property
        // null.
        CurThemeEnterClass = AddRoot(RovavClasses.GetDefault()!.GetThemeEnterClass()) as ThemeEnterClass;
    }

    public void InitScene_Old() =>
        CurPlayingScene = AddRoot(RovavClasses.GetDefault()!.GetPlayingScene()) as PlayingScene;

    private Component AddRoot(Type type)
    {
        // Set before the root is added, so code that runs during its creation already sees it.
        IsEnterThemeScene = true;
        return GameObjectHelper.AddComponent(_initialCanvas!.GameObject, type);
    }
}
