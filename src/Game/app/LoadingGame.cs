/*
 * Two routines and a per-frame check run side by side here and meet in shared flags. Load starts
 * LoadResources without waiting for it, waits until the player is registered and then runs Enter.
 * OnUpdate meanwhile asks for the configuration and draws the progress from the loaders in
 * ResourcesLoaderPool. Enter lets the update popup and the notice close first, then waits for both
 * _isResReady and isDataReady, and only then opens the lobby or the login page.
 */
using System.Collections;
using Velk.addressable;
using VELKAss;
using VELKCom;
using VELKCommon;
using VELKModel;
using VELKNet;
using VELKPopup.ForceUpdate;
using VELKPopup.NeedUpdate;
using VELKPopup.Notice;
using VELKRovav;

namespace VELKMod.Loading;

/// <summary>
/// Between start and lobby: loads the shared packages while the player is signed in, then takes the start-up
/// configuration and goes on to the lobby or the login page.
/// </summary>
public sealed partial class LoadingGame : Component
{
    /// <summary>
    /// The timer must pass this before another request goes out, and no earlier request may still
    /// be waiting for its answer.
    /// </summary>
    private const float AskAgainSeconds = 10;

    /// <summary>Seconds until the next try after the server's own time-out, or after a failed download.</summary>
    private const float RetrySeconds = 1;

    /// <summary>Degrees a second.</summary>
    private const float SpinnerTurn = -300;

    /// <summary>
    /// The weights add up to 15, so a lobby package that reports 1 moves the bar by 8/15, about
    /// 53%, and the icons by 1/15, about 7%.
    /// </summary>
    private const float ICON_WEIGHT = 1;
    private const float GAMEBASE_WEIGHT = 3;
    private const float LOBBY_WEIGHT = 8;
    private const float TIMING_BONUS = 3;
    private const float TotalResWeight = ICON_WEIGHT + GAMEBASE_WEIGHT + LOBBY_WEIGHT + TIMING_BONUS;

    /// <summary>Shown at most until the configuration is here.</summary>
    private const float MostWithoutData = .95f;

    private UserEvent game_Event = null!;
    /// <summary>
    /// Stops OnUpdate from writing the progress, which would otherwise fill the label again after
    /// Enter has emptied it.
    /// </summary>
    private bool isEntered;
    private bool isDataReady;
    private bool _isResReady;

    /// <summary>
    /// Seconds since the last request for the configuration. It begins high, so that the first goes out at once.
    /// </summary>
    private float timer = AskAgainSeconds + 2;

    /// <summary>The paid bonus wheels on sale.</summary>
    public static IReadOnlyList<BonusWheel> bonus_wheel { get; private set; } = [];

    /// <summary>Shown once, before the lobby opens.</summary>
    public static string? Notice { get; set; }

    public GameObject? process { get; set; }

    public Text? label_loading { get; set; }

    public GameObject? loadingImage { get; set; }

    public void EnterLobby()
    {
        if (loadingImage != null)
        {
            loadingImage!.Active = true;
        }
        Scenes.Load(SceneNames.Lobby);
    }

    /// <summary>Lets the guest choose: sign in with an account or play on.</summary>
    public void EnterLogin()
    {
        // The parts are used without a check, so a scene that lacks one makes this method throw;
        // Enter catches that and opens the lobby instead.
        label_loading!.GameObject.Active = false;
        GameObject.Part("Process_bg").Active = false;
        loadingImage!.Active = false;
        var page = GameObject.Part("facebook");
        page.Active = true;
        var signIn = page.Part("facebookBtn");
        signIn.Add<FBLoginScript>();
        signIn.Get<Button>()!.Clicked += () => PlatformHelper.GetPlatformHelper()
            .SetUserEvent($"{UserData.user.GetUserID()}", EventParam.FACEBOOK_CLICK, EventPlace.LOADING);
        var play = page.Part("playGameBtn");
        play.Get<Button>()!.Clicked += () =>
        {
            // Hidden before the lobby loads, so that a second press can't start the load again.
            play.Active = false;
            EnterLobby();
            BaseSoundPlayer.Instance?.PlayButtonClick();
        };
    }

    protected override void OnCreate()
    {
        GameConfig.SetCurScene("loading_game");
        game_Event = new UserEvent("loading", null);
        GameManager.SetSceneData();
        FaceBook.Init();
        // An empty token means there is nothing to register, and no message is sent. The answer to
        // the message is ignored.
        string token = PlatformHelper.GetPlatformHelper().GetFCMToken();
        if (token.Length > 0)
        {
            MessageSender.Instance.FCM(token, _ => { });
        }
        if (GameObject.Find("version_label")?.Get<Text>() is { } version)
        {
            version.Value = "V" + GameManager.Version;
        }
    }

    protected override void OnStart() => StartRoutine(Load());

    protected override void OnUpdate()
    {
        timer += Time.Delta;
        // Registration has to come first. The timer goes back to 0 only when a request is sent, so
        // it keeps running while an answer is awaited.
        if (!isDataReady && GameManager.registered && timer > AskAgainSeconds
            && !MessageManager.IsWaitingFor("all_config"))
        {
            timer = 0;
            MessageSender.Instance.All_Config(AllConfigResponse);
        }
        if (loadingImage != null && loadingImage!.IsVisible)
        {
            // At 300 degrees a second a full turn takes 1.2 seconds, whatever the frame rate.
            loadingImage.Rotation += SpinnerTurn * Time.Delta;
        }
        if (!isEntered)
        {
            ShowProgress(GetPencentage());
        }
    }

    protected override void OnDestroy()
    {
        // The handlers are registered by message name and not tied to this component, so they are
        // taken off here before a late answer can reach a destroyed scene.
        MessageHandlers.RemoveListener("all_config");
        MessageHandlers.RemoveListener("bind_fcm");
    }

    private IEnumerator Load()
    {
        ThemeManager.SetCurrentTheme(null);
        yield return ScreenTurn.To(portrait: false);
        yield return Wait.Until(() => AddressableLoader.Initialized);
        // Started but not yielded: the packages load while the next line waits for the sign-in.
        // Yielding it would put the two waits one after the other.
        StartRoutine(LoadResources());
        yield return Wait.Until(() => GameManager.registered);
        PlaySystemManager.Init();
        yield return Enter();
    }

    private IEnumerator LoadResources()
    {
        double start = TimeUtils.GetCurrentSeconds();
        // Each old loader is released before its successor takes its place in the pool, as the
        // pool's reference to it is overwritten then.
        ResourcesLoaderPool.LobbyResourcesLoader?.ReleaseAll();
        yield return Load("Lobby", "lobby", loader => ResourcesLoaderPool.LobbyResourcesLoader = loader);
        ResourcesLoaderPool.GameBase?.ReleaseAll();
        yield return Load("GameBase", "gamebase", loader => ResourcesLoaderPool.GameBase = loader);
        ResourcesLoaderPool.IconLoader?.ReleaseAll();
        yield return Load("Icon", "symbol_atlas", loader => ResourcesLoaderPool.IconLoader = loader);
        BasePrefabs.Init();
        // Set only after BasePrefabs.Init, because Enter may open the next scene as soon as this
        // is true.
        _isResReady = true;
        // Measured before the wait below, so that a slow sign-in doesn't count as loading time;
        // retries of a package do count.
        double seconds = TimeUtils.GetCurrentSeconds() - start;
        yield return Wait.Until(() => GameManager.registered);
        MessageSender.Instance.LoadingTime("LoadingGame", (float)seconds);
    }

    /// <summary>Tries again for as long as the server is away: without these packages there is no lobby.</summary>
    private static IEnumerator Load(string label, string atlas, Action<ResourcesLoader_Theme> keep)
    {
        while (true)
        {
            var loader = new ResourcesLoader_Theme(label, [atlas]);
            // Handed over before loading begins, so that GetPencentage can read the progress of
            // this loader while it works. Each retry puts a new loader in its place.
            keep(loader);
            yield return loader.LoadAll();
            // What is still to be downloaded decides, not how LoadAll ended: 0 means complete, and
            // anything else leads to another round after a second.
            var missing = loader.GetDownloadSizeAsync();
            if (!missing.IsDone)
            {
                yield return missing;
            }
            if (missing.Result == 0)
            {
                yield break;
            }
            yield return Wait.RealSeconds(RetrySeconds);
        }
    }

    private IEnumerator Enter()
    {
        var update = OpenUpdatePopup();
        // The variable isn't assigned again; the comparison with null is the test for a popup that
        // has closed. With no popup it holds at once.
        yield return Wait.Until(() => update == null);
        var notice = OpenNotice();
        yield return Wait.Until(() => notice == null);
        yield return Wait.Until(() => _isResReady && isDataReady);
        // Comes before the label is emptied, or the next OnUpdate would write the percentage into
        // it again.
        isEntered = true;
        label_loading!.Value = "";
        UserEventHandler.Instance?.Send(game_Event);
        if (IsLoginPageSkipped())
        {
            EnterLobby();
            yield break;
        }
        // A login page that can't be built must not hold the player here, so an error is logged
        // and the lobby opens.
        try
        {
            EnterLogin();
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            EnterLobby();
        }
    }

    /// <summary>A forced update never closes, so loading ends there.</summary>
    private static GameObject? OpenUpdatePopup()
    {
        // An error counts as no popup: null lets Enter go on. The forced update is asked for first
        // and so wins over the mere invitation.
        try
        {
            var info = UpdateInfo.GetInstance();
            return info.IsForceUpdate() ? ForceUpdatePop.OpenForceUpdate()
                : info.IsUpdateTip() ? NeedUpdatePop.OpenNeedUpdate()
                : null;
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            return null;
        }
    }

    private static SystemNotice? OpenNotice()
    {
        if (Notice is null)
        {
            return null;
        }
        var popup = SystemNotice.OpenDisplay();
        popup?.SetData("NOTICE", Notice);
        // Cleared even when no popup came up, so the same text isn't tried again the next time
        // this scene runs.
        Notice = null;
        return popup;
    }

    /// <summary>
    /// A linked account skips the page. Otherwise the configuration decides, and without one the
    /// answer is false, so the page is shown.
    /// </summary>
    private static bool IsLoginPageSkipped()
    {
        if (!string.IsNullOrEmpty(UserData.faceBook.ID))
        {
            return true;
        }
        if (UserData.gameConf is { } settings)
        {
            return settings.IsSkipLoginPage();
        }
        LumexDebug.LogError("LoginLobby Error IsSkipLogonPage:  no game configuration");
        return false;
    }

    private float GetPencentage()
    {
        // A loader that doesn't exist yet counts as 0. With the other three at 1 and no
        // TimingBonus loader, the sum is 12/15, or 0.8.
        float loaded = Share(ResourcesLoaderPool.IconLoader, ICON_WEIGHT)
            + Share(ResourcesLoaderPool.GameBase, GAMEBASE_WEIGHT)
            + Share(ResourcesLoaderPool.LobbyResourcesLoader, LOBBY_WEIGHT)
            + Share(ResourcesLoaderPool.TimingBonus, TIMING_BONUS);
        // Packages that are complete before the configuration has come show 95%, not 100%.
        return isDataReady ? loaded : Math.Min(loaded, MostWithoutData);

        static float Share(ResourcesLoader_Theme? loader, float weight) =>
            (loader?.GetPercentage() ?? 0) * weight / TotalResWeight;
    }

    private void ShowProgress(float share)
    {
        process!.Get<GameProcess>()!.Show(share);
        // The cast cuts off the fraction: a share of 0.666 reads 66%.
        label_loading!.Value = $"Loading {(int)(share * 100)}% -> Checking Resources ...";
    }

    // The game doesn't use what follows; the names are given.

    public bool IsResReady() => _isResReady;

    public bool IsDataReady() => isDataReady;
}
