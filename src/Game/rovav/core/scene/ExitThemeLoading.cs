/*
 * Brings the player from a machine to the lobby: turns the screen, loads three packages in
 * sequence, then opens the Lobby scene. Two routines and OnUpdate work together through flags:
 * TurnToLandscape sets IsOrientationFinished, LoadLobby waits for it and ends by setting
 * isResourceReady, and OnUpdate then changes the scene. The profile request runs beside this and
 * does not hold it up.
 */
using System.Collections;
using Velk.addressable;
using VELKAss;
using VELKFunction.Lobby;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>The way from a machine back to the lobby, whose packages it loads.</summary>
public class ExitThemeLoading : Component
{
    private GameProcess? _progress;

    public GameObject? process { get; set; }

    public bool isResourceReady { get; private set; }

    public bool isEntered { get; private set; }

    public bool IsOrientationFinished { get; private set; }

    protected override void OnCreate()
    {
        _progress = (process ?? GameObject).GetInChildren<GameProcess>(includeHidden: true).FirstOrDefault();
        StartRoutine(TurnToLandscape());
        GameConfig.SetCurScene(
            $"exit_{LobbySceneManager.lobby_scene_type}_{ThemeManager.GetInstance().GetThemeNameNotVIP()}");
        GameManager.SetSceneData();
        GameManager.login_lobby++;
        MessageSender.Instance.Profile(UserResponse);
        // Whoever has played past midnight can collect from his month card again.
        PlayerRefresh.FetchShopList();
        // A newcomer's first spin brings him offers.
        PlayerRefresh.FetchOffers();
    }

    protected override void OnStart() => StartRoutine(LoadLobby());

    /// <summary>
    /// Takes the listener away with the component, so that a late profile reply is not handed to a
    /// destroyed object.
    /// </summary>
    protected override void OnDestroy() => MessageHandlers.RemoveListener("get_profile");

    private IEnumerator TurnToLandscape()
    {
        yield return ScreenTurn.To(portrait: false);
        IsOrientationFinished = true;
    }

    private IEnumerator LoadLobby()
    {
        Assets.FreeMemory(atOnce: true);
        yield return Wait.Until(() => IsOrientationFinished);
        // Taken after the wait, so the reported loading time leaves out the turning of the screen.
        double start = Time.RealNow;
        ResourcesLoaderPool.LobbyResourcesLoader = new ResourcesLoader_Theme("Lobby", ["lobby"]);
        yield return ResourcesLoaderPool.LobbyResourcesLoader.LoadAll();
        ResourcesLoaderPool.TimingBonus = new ResourcesLoader_Theme("TimingBonus", ["timingbonus_atlas"]);
        yield return ResourcesLoaderPool.TimingBonus.LoadAll();
        ResourcesLoaderPool.IconLoader = new ResourcesLoader_Theme("Icon", ["symbol_atlas"]);
        yield return ResourcesLoaderPool.IconLoader.LoadAll();
        MessageSender.Instance.LoadingTime("ExitThemeLoading", (float)(Time.RealNow - start), null, null);
        // No yield stands between this and the next line, so the theme is already cleared when
        // OnUpdate sees the flag.
        isResourceReady = true;
        ThemeManager.current_theme = null;
    }

    protected override void OnUpdate()
    {
        if (isEntered)
        {
            return;
        }
        _progress?.Show(GetPercentage());
        if (isResourceReady)
        {
            // Set before the load, so that further updates return early and the scene is requested
            // once.
            isEntered = true;
            Scenes.Load(SceneNames.Lobby);
        }
    }

    /// <summary>
    /// The lobby package counts in full as soon as its loader exists. With TimingBonus at one half
    /// and no icon loader yet, the bar stands at 0.6999 + 0.15 = 0.8499.
    /// </summary>
    public float GetPercentage() =>
        (ResourcesLoaderPool.LobbyResourcesLoader is null ? 0 : 0.6999f)
        + 0.3f * (ResourcesLoaderPool.TimingBonus?.GetPercentage() ?? 0)
        + 0.0001f * (ResourcesLoaderPool.IconLoader?.GetPercentage() ?? 0);

    public void UserResponse(ReceiveMessage message)
    {
        // A failed reply leaves the user data as it was.
        if (message.Code != 0)
        {
            LumexDebug.LogErrorFormat("Receive Error Message, cmd: {0}, msg: {1}", message.Cmd, message.Msg);
            return;
        }
        UserData.UpdateData(message.Data);
    }
}
