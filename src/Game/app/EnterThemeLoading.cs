/*
 * Leads from the lobby into a machine while showing a progress bar. OnCreate sets up the screen,
 * then Enter runs as a routine: it turns the window, fetches what is missing, sends the entry
 * request and loads the packages while the answer is on its way. OnUpdate draws the progress and
 * opens the machine once IsReady finds both resources and session there. GoBack can end the visit
 * before that, and isBack then holds off the opening, the loading and a late answer.
 */
using System.Collections;
using Velk.addressable;
using VELKAssets;
using VELKAss;
using VELKFunction.Lobby;
using VELKFunction.Lobby.Inbox;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace VELKMod.Loading;

/// <summary>
/// The way into a machine: turns the window, loads the machine's packages, asks the server to let the player in and
/// opens the machine's scene.
/// </summary>
public sealed class EnterThemeLoading : Component
{
    private const string ThemeType = "normal";
    private const float BackButtonSeconds = 3;
    private const float RetrySeconds = 2;

    /// <summary>Shown at most until the server has answered.</summary>
    private const float MostWithoutReply = .95f;

    /// <summary>
    /// Filled anew for every attempt and read in each frame for the progress; while it is empty,
    /// the download counts as complete.
    /// </summary>
    private readonly List<AssetDownload> downLoadList = [];
    private double startLoadingTime;
    private Theme theme = null!;
    private UserEvent enter_Event = null!;
    private Button? btn_back;
    /// <summary>
    /// Set only for a machine with a scene of its own; OpenMachine takes null to mean one of the
    /// common scenes.
    /// </summary>
    private SceneLoad? loadSceneHandle;
    private bool inboxMessageReceive;
    private bool dailyTaskMessageReceive;
    private bool isThemeReceive;
    /// <summary>
    /// Until this is set, ShowProgress leaves the label alone, so the texts of DownloadFile stay
    /// readable.
    /// </summary>
    private bool IsStartLoad;
    private bool isResReady;
    private bool isEntered;
    private bool isBack;

    public GameObject? process { get; set; }

    public Text? labelLoading { get; set; }

    private bool IsSceneMachine => ThemeSceneHelper.IsSceneTheme(theme.Name.ToLowerInvariant());

    /// <summary>
    /// The three flags come from different places: isResReady from the end of the loading in Enter,
    /// isThemeReceive from the server's answer, and dailyTaskMessageReceive from AskToEnter as soon
    /// as its requests are sent.
    /// </summary>
    public bool IsReady() => isResReady && isThemeReceive && dailyTaskMessageReceive;

    /// <summary>The package of a machine family; empty for none.</summary>
    public static string GetSeriesABName(string? name) => name switch
    {
        ThemeAssetsConstants.baseRaraderirUzav => "BaseRaraderirUzav",
        ThemeAssetsConstants.raviduDudi => "BaseRaviduDudi",
        ThemeAssetsConstants.thunderStorm => "BaseThunderstorm",
        _ => "",
    };

    protected override void OnCreate()
    {
        theme = ThemeManager.current_theme!;
        MachineVisit.Begin(theme);
        startLoadingTime = Time.RealNow;
        // Has to come before ClearData below, since ShowSkin takes its pictures from the same
        // ThemeLoadingConfig.
        if (string.IsNullOrEmpty(GameConfig.default_theme))
        {
            ShowSkin();
        }
        // Or else the next machine would load under these pictures if the player went back before the server answers.
        ThemeLoadingConfig.Instance?.ClearData();
        GameConfig.SetCurScene(
            $"enter_{LobbySceneManager.lobby_scene_type}_{ThemeManager.GetInstance().GetThemeNameNotVIP()}");
        enter_Event = new UserEvent("loading", null);
        MessageSender.Instance.UserEvent("entertheme.start." + theme.GetThemeNameNotVIP());
        btn_back = (GameObject.Parent ?? GameObject).Find("Btn_BackLobby")?.Get<Button>();
        // Hidden at first; OnUpdate shows it when BackButtonSeconds of real time have passed.
        if (btn_back is not null)
        {
            btn_back.Clicked += GoBack;
            btn_back.GameObject.Active = false;
        }
        GameManager.SetSceneData();
    }

    protected override void OnStart() => StartRoutine(Enter());

    protected override void OnUpdate()
    {
        // OpenMachine sets this, so the opening and its messages happen once even if the component
        // lives on for some frames.
        if (isEntered)
        {
            return;
        }
        if (Time.RealNow - startLoadingTime > BackButtonSeconds && btn_back != null)
        {
            btn_back!.GameObject.Active = true;
        }
        ShowProgress();
        if (IsReady() && !isBack)
        {
            OpenMachine();
        }
    }

    /// <summary>The server's answer may come later, so it stays known with all that it holds.</summary>
    protected override void OnDestroy() => downLoadList.Clear();

    /// <summary>
    /// A complete skin replaces the background and the bar's pictures. Without one, an upright
    /// machine gets its bar and label moved to the places marked for them, and a wide one keeps the
    /// layout as it is.
    /// </summary>
    private void ShowSkin()
    {
        var screen = GameObject.Parent ?? GameObject;
        if (ThemeLoadingConfig.Instance is { IsComplete: true } skin)
        {
            screen.Part("bg_image").Get<Image>()!.Sprite = skin.loading_bg;
            Show("Process_bg", skin.progress_1);
            Show("Process_bar", skin.progress_2);
            Show("Process_top", skin.progress_3);
            if (screen.Find("logo") is { } logo)
            {
                // It would cover the machine's own name.
                logo.Active = false;
            }
        }
        else if (theme.IsVertical())
        {
            Move("Process_bg", "default_loading_bar");
            Move("label_loading", "default_loading_progress");
        }

        void Show(string name, Sprite? sprite)
        {
            var image = screen.Part(name).Get<Image>()!;
            image.Color = Color.White;
            image.Sprite = image.OverrideSprite = sprite;
            image.SetNativeSize();
        }

        void Move(string name, string target)
        {
            // A missing part or place is passed over. World positions are used, so the two needn't
            // have the same parent.
            if (screen.Find(name) is { } part && screen.Find(target) is { } place)
            {
                part.WorldPosition = place.WorldPosition;
            }
        }
    }

    private IEnumerator Enter()
    {
        yield return ScreenTurn.To(theme.IsVertical());
        if (!Theme.IsResourceReady(theme))
        {
            yield return DownloadFile();
        }
        // A visit that starts from an inbox gift must have the gift collected first, so the entry
        // request waits for that answer.
        if (ThemeManager.GetInstance().enterThemeType == ThemeManager.EnterThemeType.Inobx
            && InboxItemFreeSpin.messageID > 0)
        {
            CollectGift();
            yield return Wait.Until(() => inboxMessageReceive);
        }
        // Asked before the packages are loaded, so that the server's answer and the loading
        // overlap instead of adding up.
        AskToEnter();
        yield return LoadPackages();
        // No yield follows, so the clean-up below is finished before OnUpdate can see the flag and
        // open the machine.
        isResReady = true;
        GameManager.SetCurStep(26);
        ResourcesLoaderPool.ClearOnEnterTheme();
        Assets.FreeMemory(atOnce: true);
    }

    /// <summary>
    /// For a machine that comes as a file of its own. When that fails, the way out is the back button.
    /// </summary>
    private IEnumerator DownloadFile()
    {
        labelLoading!.Value = "Downloading...";
        // Starts as a failure, so a download that ends without reporting a result is treated as
        // failed.
        var result = Result.Failed;
        yield return new AssetsDownloader().Download(theme, (end, _) => result = end);
        if (result == Result.Failed)
        {
            LumexDebug.LogError("Download fails on enter theme loading");
            PlatformHelper.GetPlatformHelper().Toast("Download fails, Please check your network!");
            labelLoading.Value = "Download fails, Please check your network and restart!";
            // Holds Enter here until the screen is gone; otherwise it would go on to ask for entry
            // and load packages without the machine's file.
            yield return Wait.Until(() => IsDestroyed);
        }
        labelLoading.Value = "Loading...";
    }

    /// <summary>
    /// Calls itself again after RetrySeconds until the server agrees. The id is cleared only on
    /// success, because each new attempt needs it and Enter takes an id above 0 as a gift still to
    /// be collected.
    /// </summary>
    private void CollectGift() => MessageSender.Instance.InBoxCollectCoins(InboxItemFreeSpin.messageID, message =>
    {
        if (IsDestroyed)
        {
            return;
        }
        if (message.IsSucceed())
        {
            InboxItemFreeSpin.messageID = 0;
            inboxMessageReceive = true;
        }
        else
        {
            CallLater(CollectGift, RetrySeconds);
        }
    });

    private void AskToEnter()
    {
        LumexDebug.Log("注册消息");
        var machines = ThemeManager.GetInstance();
        // The answer may come when another machine is being entered.
        MessageSender.Instance.EnterTheme(machines.GetThemeName().ToLowerInvariant(), ThemeType,
            machines.questID, EnterThemeResponse);
        MessageSender.Instance.Profile(ProfileResponse);
        // Set on sending and not on an answer: the profile only updates UserData and may arrive
        // after the machine has opened.
        dailyTaskMessageReceive = true;
        GameManager.SetCurStep(20);
    }

    /// <summary>
    /// The order matters: the loaders are made and published, their packages downloaded, then
    /// loaded, and only then are the machine's scene and the prefabs prepared, which build on them.
    /// </summary>
    private IEnumerator LoadPackages()
    {
        double start = Time.RealNow;
        List<ResourcesLoader_Theme> loaders = [];
        if (!string.IsNullOrEmpty(theme.Series))
        {
            loaders.Add(new ResourcesLoader_Theme(GetSeriesABName(theme.Series), []));
            RovavResourcesLoader.BaseSeriesLoader = loaders[0];
        }
        ThemeConfigData.Instance = RovavClasses.BuildRovavClass(theme.GetThemeNameNotVIP())?.GetThemeConfigData();
        // A machine listed by IsABResTheme is loaded as a package under its name; for others a
        // ThemeAssetsLoader is used, which also gets to read early, before the downloads start.
        var own = ThemeSceneHelper.IsABResTheme(theme.PlayingName.ToLowerInvariant())
            ? new ResourcesLoader_Theme(theme.GetThemeNameNotVIP(), [])
            : new ThemeAssetsLoader(theme);
        (own as ThemeAssetsLoader)?.ReadEarly();
        var shared = new ResourcesLoader_Theme("ThemeBase", ["slotsbase"]);
        // Published before the download starts, because GetLoadProgress reads these loaders in
        // every frame.
        RovavResourcesLoader.ThemeResourcesLoader = own;
        RovavResourcesLoader.BaseResourcesLoader = shared;
        loaders.AddRange([own, shared]);

        yield return Download(loaders);
        // Each loader gets its own routine, so they load side by side and the wait below ends with
        // the slowest.
        foreach (var loader in loaders)
        {
            StartRoutine(loader.LoadAll());
        }
        // Once the player has gone back this can't come true, so no machine scene is prepared
        // while the lobby is being loaded.
        yield return Wait.Until(() => !isBack && loaders.TrueForAll(loader => loader.IsFinished()));
        own.FavorPictures();
        loaders.ForEach(loader => loader.ReadAhead());
        // What was looked for before, in the lobby or while this loaded, was remembered as missing.
        RovavResourcesLoader.ClearCache();
        if (IsSceneMachine)
        {
            // The scene is only prepared here; OpenMachine activates it, which may be later if the
            // server hasn't answered yet.
            loadSceneHandle = Scenes.Prepare(SceneNames.OfMachine(theme.Name));
            yield return Wait.Until(() => loadSceneHandle.IsPrepared);
        }
        BasePrefabs.Init();
        RovavPrefabs.Init(shared);
        LumexDebug.Log($"LoadingTime  :  {Time.RealNow - start}");
    }

    /// <summary>Tries again for as long as the server is away: a machine can't be played without its art.</summary>
    private IEnumerator Download(List<ResourcesLoader_Theme> loaders)
    {
        while (true)
        {
            // Every attempt asks for the sizes again, so a loader that has nothing left to fetch
            // is left out of the next round.
            downLoadList.Clear();
            foreach (var loader in loaders)
            {
                var size = loader.GetDownloadSizeAsync();
                yield return size;
                if (size.Result > 0)
                {
                    downLoadList.Add(loader.DownloadDependenciesAsync());
                }
            }
            IsStartLoad = true;
            yield return Wait.Until(() => downLoadList.TrueForAll(download => download.IsDone));
            // Also true for an empty list, so with nothing to download the first round ends the
            // loop.
            if (downLoadList.TrueForAll(download => download.HasSucceeded))
            {
                yield break;
            }
            yield return Wait.RealSeconds(RetrySeconds);
        }
    }

    /// <summary>
    /// Handles the entry answer in a fixed order: first the coins, which are due in any case, then
    /// the check whether the player is still here, then a refusal, and last the session. A refusal
    /// or an unreadable session leads to GiveUp with isThemeReceive still false, so OnUpdate
    /// doesn't open the machine.
    /// </summary>
    private void EnterThemeResponse(ReceiveMessage message)
    {
        // A free game that was left during its last spin is paid on entry, even if the player doesn't stay.
        if (JsonUtil.GetLong(message.Data, "settled_coins") is > 0 and var settled)
        {
            UserData.user.AddCoins(settled);
        }
        // Both are checked because this component can still exist while the lobby is loading after
        // GoBack.
        if (IsDestroyed || isBack)
        {
            return;
        }
        LumexDebug.LogFormat("EnterThemeResponse Receive Message, cmd: {0}, data: {1}", message.Cmd,
            message.Data?.ToJsonString());
        GameManager.SetCurStep(22);
        if (!message.IsSucceed())
        {
            LumexDebug.LogErrorFormat("Receive Error Message, cmd: {0}, msg: {1}", message.Cmd, message.Msg);
            MessageSender.Instance.Fronts_Error("entertheme", "msg.timeout");
            GiveUp();
            return;
        }
        ThemeSpins.Enter(theme.Name);
        try
        {
            ThemeSession.Instance = RovavClasses.BuildRovavClass(theme.GetThemeNameNotVIP())!.GetCurrentSession();
            ThemeSession.Instance.UpdateSessionData(message.Data);
            // Set between the session and the quest: an error in the lines above leaves it false,
            // and one in the quest below finds it already true.
            isThemeReceive = true;
            ZevurOvodaData.Instance.ParseQuestData2List(message.Data);
            GameManager.SetCurStep(24);
        }
        catch (Exception error)
        {
            MessageSender.Instance.Fronts_Error("entertheme", "msg.parse", error);
            LumexDebug.LogErrorFormat("enterTheme Msg Parse Error : {0}", message.__msg);
            LumexDebug.LogException(error);
            // Without its session a machine can't be played; without its quest it can.
            if (!isThemeReceive)
            {
                GiveUp();
            }
        }
    }

    private static void ProfileResponse(ReceiveMessage message)
    {
        if (message.IsSucceed())
        {
            UserData.UpdateData(message.Data);
        }
        else
        {
            LumexDebug.LogErrorFormat("Receive Error Message, cmd: {0}, msg: {1}", message.Cmd, message.Msg);
        }
    }

    private void GiveUp()
    {
        if (!IsDestroyed)
        {
            StartRoutine(GoBackWhenLoaded());
        }
    }

    /// <summary>
    /// Waits for Enter to finish its loading before the lobby is loaded, so a refusal that comes
    /// early doesn't break into it.
    /// </summary>
    private IEnumerator GoBackWhenLoaded()
    {
        yield return Wait.Until(() => isResReady);
        GoBack();
    }

    private void GoBack()
    {
        if (btn_back != null)
        {
            // Keeps a second press from ending the visit and loading the lobby again.
            btn_back.IsInteractable = false;
        }
        isBack = true;
        MachineVisit.End();
        Scenes.Load(SceneNames.LoadingLobby);
    }

    private void OpenMachine()
    {
        isEntered = true;
        if (btn_back != null)
        {
            // From here on the way leads into the machine, so the button must no longer be able to
            // call GoBack.
            btn_back.ClearListeners();
            btn_back.GameObject.Active = false;
        }
        float time = (float)(Time.RealNow - startLoadingTime);
        MessageSender.Instance.LoadingTime("EnterThemeLoading", time);
        MessageSender.Instance.UserEvent("entertheme.end." + theme.GetThemeNameNotVIP(), time);
        ThemeConfigPool.Instance.LoadThemeConfig(null, null);
        UserEventHandler.Instance?.Send(enter_Event);
        // A machine's own scene is already prepared and needs only to be activated; the others
        // share two scenes, chosen by how the screen stands now.
        if (loadSceneHandle is not null)
        {
            loadSceneHandle.Activate();
        }
        else
        {
            Scenes.Load(Screen.IsPortrait ? SceneNames.ThemeVertical : SceneNames.Theme);
        }
        LumexDebug.Log($"LoadingTime  :  {time}");
    }

    private void ShowProgress()
    {
        // Each download weighs the same whatever its size: one finished and one at .2 give .6. The
        // label below counts bytes instead.
        float downloaded = downLoadList.Count == 0 ? 1 : downLoadList.Average(download => download.Progress);
        float share = GetLoadProgress();
        // Downloading and loading each fill half of the bar, so .6 downloaded and .2 loaded show
        // .4. With nothing to download, loading has the whole bar.
        if (downLoadList.Count > 0)
        {
            share = .5f * downloaded + .5f * share;
        }
        share = isThemeReceive ? share : Math.Min(share, MostWithoutReply);
        process!.Get<GameProcess>()!.Show(share);
        // Before the first sizes are known there is nothing to report, and the label keeps the
        // text it has.
        if (!IsStartLoad)
        {
            return;
        }
        labelLoading!.Value = downloaded < 1
            ? $"Downloading  ...  ({downLoadList.Sum(download => download.BytesDone) / 1024}KB/"
                + $"{downLoadList.Sum(download => download.BytesTotal) / 1024}KB)"
            : $"Loading  ...  {(int)(share * 100)}%";
    }

    /// <summary>
    /// Weighs the loaders so that the parts add up to 1 in each of the four cases; a loader that
    /// isn't there yet counts as 0. The series loader is held statically, so it is counted only if
    /// this machine has a series.
    /// </summary>
    private float GetLoadProgress()
    {
        float series = RovavResourcesLoader.BaseSeriesLoader?.GetPercentage() ?? 0;
        float shared = RovavResourcesLoader.BaseResourcesLoader?.GetPercentage() ?? 0;
        float own = RovavResourcesLoader.ThemeResourcesLoader?.GetPercentage() ?? 0;
        bool hasSeries = !string.IsNullOrEmpty(theme.Series);
        if (!IsSceneMachine)
        {
            return hasSeries ? .3f * series + .3f * shared + .4f * own : .5f * shared + .5f * own;
        }
        // A scene counts all or nothing: without a series, finished packages stand at .6 until the
        // scene is prepared, and then the share jumps to 1.
        float scene = loadSceneHandle is { IsPrepared: true } ? 1 : 0;
        return hasSeries
            ? .1f * series + .3f * shared + .3f * own + .3f * scene
            : .3f * shared + .3f * own + .4f * scene;
    }
}
