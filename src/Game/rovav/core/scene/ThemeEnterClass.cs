/*
 * Dresses the canvas of a machine that has a scene of its own. OnCreate records the scene, settles
 * scaleRatio and fetches the machine's factory, from which the later steps take their controller
 * types. OnStart then puts up the background and pay table and hangs the controllers and audio on
 * that background. SetStaticUI is no part of this start-up: it fits Base_Plane to the screen and
 * renews the jackpot bar, and must come after OnCreate. Machines vary the steps by overriding the
 * virtual methods.
 */
using VELKRovav;

/// <summary>Sets up a machine of the older framework whose own scene holds its reels and pictures.</summary>
public class ThemeEnterClass : Component
{
    private static ThemeEnterClass? _instance;

    public static ThemeEnterClass? Instance => _instance.OrNull();

    public RovavClasses rovav { get; protected set; } = null!;

    /// <summary>
    /// Stays 1 unless IsNeedAdapterToIphoneX holds when the component is created.
    /// </summary>
    public float scaleRatio { get; protected set; } = 1;

    protected override void OnCreate()
    {
        _instance = this;
        MachineScreen.RecordScene();
        if (IsNeedAdapterToIphoneX())
        {
            scaleRatio = MachineScreen.MakeRoomForNotch();
        }
        rovav = RovavClasses.GetDefault()!;
        GameObject.Add(rovav.GetThemeHelper());
    }

    protected override void OnDestroy() => _instance = null;

    public virtual bool IsNeedAdapterToIphoneX() => false;

    protected override void OnStart()
    {
        BaseSoundPlayer.Instance?.PlayThemeEnter();
        var background = GameObject.Part("BackGround");
        (MachineScreen.IsVertical ? RovavPrefabs.BackgroundVertical_New : RovavPrefabs.Background)?.Instantiate(
            background);
        MachineScreen.AddPayTable(isNewMode: true);
        InitControllerScript(background);
        InitAudio(background);
    }

    public void InitAudio(GameObject backGround) => MachineScreen.InitAudio(backGround);

    public virtual void InitControllerScript(GameObject backGround)
    {
        backGround.Add(rovav.GetThemeController());
        OnDrawplayPlane_SwitchUILogicController(backGround);
        MachineScreen.AddTo(backGround, "Top_Bar", typeof(TopBarUIController));
        MachineScreen.AddTo(backGround, "PlayBar", rovav.GetPlayBarUIController());
        MachineScreen.AddTo(backGround, "Bottom_Bar", rovav.GetBottomBarUIController());
        MachineScreen.AddSideBar(backGround);
    }

    public virtual void OnDrawplayPlane_SwitchUILogicController(GameObject backGround) =>
        MachineScreen.AddLogic(backGround, rovav);

    public virtual void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF) =>
        MachineScreen.Adapt(themeConfig, playTF, IsNeedAdapterToIphoneX() ? scaleRatio : 1);

    public virtual void SetStaticUI()
    {
        ScreenAdaptation(ThemeConfigPool.GetCurrentConfig()!, GameObject.Part("Base_Plane"));
        InitJackpotBar();
    }

    /// <summary>Works on a copy, so that each game begins with a fresh bar.</summary>
    public virtual void InitJackpotBar()
    {
        // Without a jackpotbar entry in the config, a copy made earlier stays as it is.
        if (ThemeConfigPool.GetCurrentConfig()!.Game_Prefabs?.Find("jackpotbar") is not { } prefab)
        {
            return;
        }
        // The previous copy goes before the original is looked up, so if that is missing no bar is
        // left.
        Scenes.Find("JackpotBar_Init")?.DestroyNow();
        if (GameObject.Find("JackpotBar") is not { } original)
        {
            return;
        }
        var bar = original.Clone();
        bar.Name = "JackpotBar_Init";
        bar.Active = true;
        // Set before the parent is: keepWorldPlace then holds the bar at this spot, wherever the
        // parent lies.
        bar.Position = prefab.transform_data.offset_postion;
        if (Scenes.Find(prefab.transform_data.parent) is { } parent)
        {
            bar.SetParent(parent, keepWorldPlace: true);
        }
        // Comes last, so that the controller joins a bar that already has its name, place and
        // parent.
        GameObjectHelper.AddComponent(bar, rovav.GetJackpotUIController());
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Lets the scene's views turn; for machines that want it.</summary>
    public virtual void InitRotationScript()
    {
        // Classic turns View alone, and Grid turns View_3 alone. With any other type both get a
        // controller, but only View's is initialized, while View_3 is switched off.
        var type = ThemeConfigPool.GetCurrentConfig()!.rotationType;
        if (type != RotationType.Classic && GameObject.Find("View_3") is { } cells)
        {
            var reels = (RotationController)cells.Add(rovav.GetGridRotationController());
            if (type == RotationType.Grid)
            {
                reels.Initialize();
            }
            else
            {
                cells.Active = false;
            }
        }
        if (type != RotationType.Grid && GameObject.Find("View") is { } columns)
        {
            ((RotationController)columns.Add(rovav.GetClassicRotationController())).Initialize();
        }
    }
}
