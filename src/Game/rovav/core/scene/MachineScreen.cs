using System.Numerics;
using VELKFunction.Lobby;
using VELKModel;

namespace VELKRovav;

/// <summary>What the roots of all machine scenes set up alike.</summary>
internal static class MachineScreen
{
    /// <summary>What a notch takes from the canvas.</summary>
    private const float NotchTop = 54;
    private const float NotchBottom = 44;

    public static bool IsVertical => ThemeManager.current_theme?.IsVertical() == true;

    public static void RecordScene()
    {
        GameConfig.SetCurScene($"{LobbySceneManager.lobby_scene_type}_{ThemeNameHelper.GetThemeName()}");
        GameManager.SetSceneData();
    }

    /// <returns>The height that is left, as a share of the former one.</returns>
    public static float MakeRoomForNotch()
    {
        if (Scenes.Find(ThemeSceneManager.INITIAL_CANVAS_NAME) is not { } canvas)
        {
            return 1;
        }
        float before = canvas.Size.Y;
        canvas.SizeDelta -= new Vector2(0, NotchTop + NotchBottom);
        canvas.AnchoredPosition -= new Vector2(0, (NotchTop - NotchBottom) / 2);
        return canvas.Size.Y / before;
    }

    /// <summary>
    /// Music and effects have a source each, on an object to itself: the machine also plays sounds on its background and
    /// canvas, and those would end what such a source plays.
    /// </summary>
    public static void InitAudio(GameObject backGround)
    {
        RovavMusicPlayer.Init(new GameObject("Music", backGround).Add<AudioSource>());
        RovavSoundPlayer.Init(new GameObject("Sound", backGround).Add<AudioSource>());
    }

    /// <summary>Adds a component to a named part of the screen; nothing where the scene lacks the part.</summary>
    public static Component? AddTo(GameObject background, string part, Type type) =>
        background.Find(part) is { } target ? GameObjectHelper.AddComponent(target, type) : null;

    public static void AddSideBar(GameObject background) => AddTo(
        background, "Siderbar", IsVertical ? typeof(PlaySystemThemeSiderBar_V) : typeof(PlaySystemThemeSiderBar_H));

    /// <summary>The free game's logic when one is waiting, else the base game's.</summary>
    public static void AddLogic(GameObject background, RovavClasses rovav) => background.Add(
        ThemeSession.Instance.EnterFreeSpin() ? rovav.GetFreeUILogicController() : rovav.GetNormalUILogicController());

    public static GameObject? AddPayTable(bool isNewMode)
    {
        var template = (IsVertical, isNewMode) switch
        {
            (true, true) => RovavPrefabs.VerticalPaytablePanel_V2,
            (true, false) => RovavPrefabs.VerticalPaytablePanel,
            (false, true) => RovavPrefabs.PaytablePanel_V2,
            _ => RovavPrefabs.PaytablePanel,
        };
        return Scenes.Find("TopView") is { } topView ? template?.Instantiate(topView) : null;
    }

    /// <summary>Fits the reels to the screen.</summary>
    /// <param name="config">Of the machine.</param>
    /// <param name="plane">The reels' plane.</param>
    /// <param name="portraitScale">What the screen leaves of a portrait machine; 1 for all of it.</param>
    public static void Adapt(ThemeConfig config, GameObject plane, float portraitScale)
    {
        float width = Screen.CanvasSize.X;
        // A scene with more on its plane than the reels tells so by the plane's width.
        float least = Math.Max(config.UI.min_width, plane.Size.X);
        if (IsVertical)
        {
            if (portraitScale != 1)
            {
                plane.Scale = new Vector2(portraitScale);
            }
        }
        else if (width < least)
        {
            LumexDebug.LogFormat("ratio_width = {0}", width / least);
            plane.Scale = new Vector2(width / least);
        }
        plane.Position = new Vector2(
            config.UI.offset_x, config.UI.offset_y * DynamicAdaptation.GetScalePercentageY());
    }
}
