/*
 * Builds a machine's screen in one pass from OnStart, whose steps depend on their order. InitScene
 * puts up the background and settles scaleRatio, InitScript fetches the factory and adds the audio
 * and controllers to that background, and ScreenAdaptation then scales the plane by the ratio
 * found before. The entry sound comes last. Each step is virtual, so an override must still leave
 * behind what the later ones read.
 */
using Common;

namespace VELKRovav;

/// <summary>Sets up a machine of the newer framework in its own scene.</summary>
public class ThemeEnterClassV2 : MonoSingleton<ThemeEnterClassV2>
{
    public RovavClasses rovav { get; protected set; } = null!;

    public float scaleRatio { get; protected set; } = 1;

    /// <summary>
    /// Null until InitScene has run, and afterwards too if BackGround carries no Image.
    /// </summary>
    public Image? backGround { get; protected set; }

    protected override void OnStart()
    {
        InitConfig();
        InitScene();
        InitScript();
        ScreenAdaptation(ThemeConfigPool.GetCurrentConfig()!);
        BaseSoundPlayer.Instance?.PlayThemeEnter(GameObject.Parent ?? GameObject);
    }

    public virtual void InitConfig() => MachineScreen.RecordScene();

    public virtual void InitScene()
    {
        var background = GameObject.Part("BackGround");
        backGround = background.Get<Image>();
        if (IsNeedAdapterToIphoneX())
        {
            scaleRatio = MachineScreen.MakeRoomForNotch();
        }
        (MachineScreen.IsVertical ? RovavPrefabs.BackgroundVertical_New : RovavPrefabs.Background_New)
            ?.Instantiate(background);
        MachineScreen.AddPayTable(isNewMode: true);
    }

    public virtual void InitScript()
    {
        // Fetched first, since the helper and the controllers added below take their types from
        // it.
        rovav = RovavClasses.GetDefault()!;
        GameObject.Add(rovav.GetThemeHelper());
        var background = GameObject.Part("BackGround");
        InitAudio(background);
        InitControllerScript(background);
    }

    public void InitAudio(GameObject backGround) => MachineScreen.InitAudio(backGround);

    /// <summary>The spin controller comes last and adds the play bar and the game's screen.</summary>
    public virtual void InitControllerScript(GameObject backGround)
    {
        MachineScreen.AddTo(backGround, "Top_Bar", typeof(TopBarUIController));
        MachineScreen.AddTo(backGround, "Bottom_Bar", rovav.GetBottomBarUIController());
        MachineScreen.AddSideBar(backGround);
        backGround.Add(rovav.GetThemeController());
    }

    public virtual bool IsNeedAdapterToIphoneX() => false;

    /// <summary>What is scaled when the screen is too small for it. It must be the parent of the games' panels.</summary>
    protected virtual GameObject? Plane => GameObject.Find("Base_Plane");

    public virtual void ScreenAdaptation(ThemeConfig themeConfig)
    {
        if (Plane is not { } plane)
        {
            return;
        }
        // A wider screen takes precedence over the notch. With a scaleRatio of 0.9, such a screen
        // still uses GetScalePercentageY; any other uses 0.9, or 1 if the machine makes no room
        // for a notch.
        float portraitScale = DynamicAdaptation.IsWiderThanStandard() ? DynamicAdaptation.GetScalePercentageY()
            : IsNeedAdapterToIphoneX() ? scaleRatio
            : 1;
        MachineScreen.Adapt(themeConfig, plane, portraitScale);
    }
}
