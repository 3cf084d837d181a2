/*
 * Brings the client from program start to a signed-in player and keeps what is known of the
 * device, the login and the run in static properties. Init reads the device and login settings,
 * listens for the login reply and starts the configuration download; OnStart applies the
 * configuration, creates the player's data, opens the first scene and adds the remaining services.
 * RegisterResponse then sets registered, which other code waits for. Static state outlives the
 * object, so Restart and Init have to reset what must not pass from one run to the next.
 */
using System.Collections;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text.Json.Nodes;
using Common;
using VELKAssets;
using VELKFunction.Lobby;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPopup;
using VELKPopup.NetError;
using VELKPurchaseConfirm;
using VELKRovav.levelupbombs;
using VELKRovav;
using VELKSDK;
using Velk.addressable;

/// <summary>
/// Starts the client. Its object outlives every scene and carries all services that do; a restart destroys it at once
/// and loads the start scene again.
/// </summary>
public sealed class GameManager : MonoSingleton<GameManager>
{
    public const string Guest = "Guest";
    public const string Facebook = "FB";

    private const string LoginTypeKey = "login_type";
    private const string GuestUserIdKey = "guest_user_id";
    private const string InstallReferrerKey = "InstallReferrer";

    /// <summary>
    /// Kept so that a later successful login reply can close the message that an earlier refusal
    /// opened.
    /// </summary>
    private static NetErrorPop? _refusalPop;

    public enum ADDRESSFAM
    {
        IPv4 = 0,
        IPv6 = 1,
    }

    public static string PackName { get; } = "rovav.desktop";

    /// <summary>
    /// Cuts off the build data after the plus sign: "1.4.2+abc" becomes "1.4.2".
    /// </summary>
    public static string Version { get; } = typeof(GameManager).Assembly
        .GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+')[0];

    /// <summary>
    /// Read from the settings in Init. GetSourceRe changes only the stored text, so a new referrer
    /// shows here after the next start.
    /// </summary>
    public static string InstallReferrer { get; private set; } = "";

    /// <summary>The computer's stable key; may come a little later.</summary>
    public static string KeyChainID { get; private set; } = "";

    public static string DeviceID { get; private set; } = "";

    public static string Kivo_DeviceID { get; private set; } = "";

    public static string? DeviceFbId { get; private set; }

    public static string DeviceModel { get; private set; } = "";

    public static string DeviceSystem { get; private set; } = "";

    public static string? DeviceCountry { get; private set; }

    public static string DeviceLanguage { get; private set; } = "";

    public static string Comefrom { get; private set; } = "";

    /// <summary>
    /// Guest unless the settings hold another type. SetLoginType changes this and the stored value
    /// together, so ReadLogin finds the same type after a restart.
    /// </summary>
    public static string LoginType { get; private set; } = Guest;

    public static string? GuestId { get; private set; }

    /// <summary>
    /// The stored number as text, read in Init. SetCurrentUserId writes only to the settings, so
    /// this value follows at the next start.
    /// </summary>
    public static string GuestUserId { get; private set; } = "";

    public static string? AppleId { get; private set; }

    /// <summary>Signed in, in this run. Everything that needs the server waits for it.</summary>
    public static bool registered { get; set; }

    /// <summary>A new player.</summary>
    public static bool firstRegister { get; private set; }

    /// <summary>The first time today.</summary>
    public static bool firstLogin { get; private set; }

    public static bool IsQuestionnaire { get; set; }

    /// <summary>The machine that the lobby shows a new player.</summary>
    public static string firstRegisterDefaultTheme { get; private set; } = "";

    /// <summary>How often the player came back to the lobby from a machine.</summary>
    public static int login_lobby { get; set; }

    /// <summary>Where the lobby's machine list stands.</summary>
    public static float theme_list_x { get; set; }

    /// <summary>The picture of the linked account.</summary>
    public Sprite? Avatar { get; set; }

    public static void SetLoginType(string login_type)
    {
        LoginType = login_type;
        Settings.SetString(LoginTypeKey, login_type);
    }

    /// <summary>Remembers the guest who signs in with another account.</summary>
    public static void SetCurrentUserId(int userId) => Settings.SetInt(GuestUserIdKey, userId);

    public static void SetUserId(int user_id) =>
        CrashReporter.SetUserId(user_id.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Joins the scene label and the server name, as in "start_" followed by the name. It reads the
    /// label at the time of the call, so GameConfig.SetCurScene has to come first.
    /// </summary>
    public static void SetSceneData() =>
        CrashReporter.SetValue("scene", GameConfig.scene_name + "_" + ServerHelper.GetServerName());

    public static void SetLoadResName(string name) => CrashReporter.SetValue("resName", name);

    /// <summary>Tells the server how far a new player has come; steps back don't count.</summary>
    public static void SetCurStep(int step)
    {
        // With User_Step at 2, a call with 1 or 2 does nothing, while 3 is sent and becomes the
        // new mark. A repeated start-up therefore doesn't report its early steps again.
        if (step > UserData.user.User_Step)
        {
            MessageSender.Instance.NewUserSteps(step);
            UserData.user.User_Step = step;
            LumexDebug.Log("cur_step : " + step);
        }
    }

    /// <summary>Null for a family that the system doesn't know, empty without an address.</summary>
    public static string? GetIP(ADDRESSFAM Addfam)
    {
        if (Addfam == ADDRESSFAM.IPv6 && !Socket.OSSupportsIPv6)
        {
            return null;
        }
        var family = Addfam == ADDRESSFAM.IPv4 ? AddressFamily.InterNetwork : AddressFamily.InterNetworkV6;
        // Looks through the addresses of all network interfaces and takes the last one of the
        // wanted family, so with several adapters their order decides. No match gives "" and not
        // null, which is kept for a system without IPv6.
        return NetworkInterface.GetAllNetworkInterfaces()
            .SelectMany(network => network.GetIPProperties().UnicastAddresses)
            .LastOrDefault(address => address.Address.AddressFamily == family)?.Address.ToString() ?? "";
    }

    /// <summary>
    /// Takes the whole login reply, not the gift itself, which lies under "fb_inbox".
    /// </summary>
    public static void ParseFacebookAward(JsonNode? data)
    {
        var gift = JsonUtil.GetJsonData(data, "fb_inbox");
        UserData.faceBook.SetFacebookAward(JsonUtil.GetInt(gift, "id"), JsonUtil.GetLong(gift, "coins"));
    }

    /// <summary>Ends everything that belongs to this run at once, and starts anew.</summary>
    public static void Restart()
    {
        MachineVisit.End();
        // The field is static and would stay true without this. The new run would then send
        // messages before its own login was answered.
        registered = false;
        // Not at the end of the frame: the new manager would lose its place and its listeners to the old one.
        Instance?.GameObject.DestroyNow();
        // Comes after the old manager is gone, so the manager of the start scene can take its
        // place.
        Scenes.Load(SceneNames.Start);
    }

    /// <summary>The window was left or entered again.</summary>
    public static void OnPause(bool pause)
    {
        // Runs on leaving and on returning alike, and before sign-in too; only the report to the
        // server depends on registered.
        MachineSaver.SaveAll();
        TopBarUIController.Instance?.OnApplicationPause(pause);
        if (registered)
        {
            MessageSender.Instance.UserEvent(pause ? "background" : "focus");
        }
    }

    /// <summary>
    /// The order counts: ReadDevice fills DeviceID for ReadLogin and InstallReferrer for the crash
    /// report's channel. The login listener is in place before OnStart brings in the networking.
    /// The stored configuration is seeded before the download routine starts and before OnStart
    /// reads it.
    /// </summary>
    protected override void Init()
    {
        // The object becomes a root first, since a child would go with its parent when the scene
        // ends.
        GameObject.SetParent(null);
        GameObject.KeepAcrossScenes();
        // Where Platform() is 0, only the test server turns the log on at this point.
        // LoadingGame.TakeProfile decides again once the profile tells whether the player is a
        // tester.
        bool isLogging = PlatformHelper.GetPlatformHelper().Platform() != 0 || ServerHelper.IsTest();
        LumexDebug.SetLogEnable(isLogging);
        LumexDebug.SetLogWarningEnable(isLogging);
        GameConfig.SetCurScene("start");
        Add<UserEventHandler>();
        ThreadCrossHelper.Create();
        ReadDevice();
        ReadLogin();
        CrashReporter.SetValue("version", Version);
        CrashReporter.SetValue("channel", InstallReferrer);
        // Crash reports carry the id from the settings until the login reply brings the server's.
        SetUserId(Settings.GetInt("user_id"));
        Add<FireBase>();
        Add<MopubAdPlayer>();
        BaseSoundPlayer.Init(Add<AudioSource>());
        MessageHandlers.AddListener("login", RegisterResponse);
        GameConfigHelper.SeedStoredConfig();
        // Runs alongside the start and isn't waited for. OnStart works with the stored or built-in
        // text, and a download that succeeds applies its own later.
        StartRoutine(GameConfigHelper.DownloadsServerConfig());
    }

    protected override void OnStart()
    {
        // Has to precede EnterLoadingGameScene, which reads default_theme from the configuration.
        GameConfigHelper.InitGameConfig();
        // UserData is static, so new objects are made for each run; otherwise the data of the
        // player before a restart would remain. They exist before the first scene is asked for.
        UserData.user = new MirrelUser();
        UserData.faceBook = new FaceBookData(FaceBookData.GetLocalFBID(), FaceBookData.GetLocalFBName());
        LumexDebug.Log("faceBook.GetID" + UserData.faceBook.GetID());
        UserData.wheelData = new MirrelWheelData();
        UserData.timeBonusData = new MirrelTimeBonusData();
        UserData.vipData = new MirrelVip();
        UserData.user.Login();
        UserData.bombsData = new LevelUpBombsData();
        EnterLoadingGameScene();
        AudioCtrl.GetInstance().ReadState();
        Add<NetworkingManager>();
        Add<ResDownLoadManager>();
        Add<ThemeLoadingConfig>();
        Add<PurchaseVerifyScript>();
        Add<AddressableLoader>();
        Add<ActivityManager>();
        Add<NewsTeller>();
        Add<PriceKeeper>();
        if (PlatformHelper.GetPlatformHelper().Platform() != 0)
        {
            Add<Common.Console>();
        }
    }

    /// <summary>
    /// Init adds only the login listener, but the other three commands are cleared here as well.
    /// Restart destroys the object at once, so this happens before the next manager adds its
    /// listener; a later removal would take the new one away.
    /// </summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        foreach (string command in (string[])["networking_status", "login", "enter_lobby", "loading_time"])
        {
            MessageHandlers.RemoveListener(command);
        }
    }

    private static void ReadDevice()
    {
        var device = PlatformHelper.GetPlatformHelper();
        InstallReferrer = Settings.GetString(InstallReferrerKey, "")!;
        KeyChainID = "";
        // The handler list is static and outlives this object. Taking the method off before adding
        // it keeps a single subscription however often the game restarts.
        DeviceIDManager.deviceIDHandler -= TakeDeviceKey;
        DeviceIDManager.deviceIDHandler += TakeDeviceKey;
        // Asked for only after the key is cleared and the handler added, so an answer is caught
        // whether it comes at once or later.
        DeviceIDManager.GetDeviceID();
        DeviceID = Kivo_DeviceID = device.GetDeviceID();
        DeviceSystem = RuntimeInformation.OSDescription;
        DeviceModel = DeviceInfo.Current.Model;
        DeviceCountry = device.GetCountryName();
        DeviceLanguage = DeviceInfo.Current.Language;
        DeviceFbId = Settings.GetString("Facebook_Id");
        Comefrom = device.GetComeFrom();
        LumexDebug.Log("device Model :" + DeviceModel);
    }

    private static void TakeDeviceKey(string key) => KeyChainID = key;

    private static void ReadLogin()
    {
        LoginType = Settings.GetString(LoginTypeKey, Guest)!;
        // The guest is known by the device, so ReadDevice must have run before this.
        GuestId = DeviceID;
        GuestUserId = Settings.GetInt(GuestUserIdKey).ToString(CultureInfo.InvariantCulture);
    }

    private static void EnterLoadingGameScene()
    {
        LumexDebug.Log("GameConfig.default_theme : " + GameConfig.default_theme);
        // Null or empty leads to the loading scene, any other text straight into the machine of
        // that name. The configuration that GameProgram.SetServer builds has no default_theme and
        // so leads to the loading scene.
        if (string.IsNullOrEmpty(GameConfig.default_theme))
        {
            Scenes.Load(SceneNames.LoadingGame);
        }
        else
        {
            ThemeManager.GetInstance()
                .EnterTheme(new Theme(GameConfig.default_theme), ThemeManager.EnterThemeType.DefaultTheme);
        }
    }

    /// <summary>
    /// Runs for each login reply, including those after a reconnect, so everything here must bear
    /// being repeated. A refusal leaves registered as it was and offers a message whose action
    /// calls Register again.
    /// </summary>
    private static void RegisterResponse(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("register message error!");
            _refusalPop = NetErrorPop.Open("NOT SIGNED IN", $"The server says: {message.Msg}",
                () => NetworkingManager.Instance?.Register());
            return;
        }
        // After a lost connection the game has tried again by itself.
        _refusalPop.OrNull()?.Close();
        var data = message.Data;
        // Set before the reply is read into the data objects. Routines that wait for it, such as
        // SendInstallReferrer, can go on from here.
        registered = true;
        LumexDebug.Log("register message：" + message.__msg);
        UpdateInfo.GetInstance().BuildRegisterData(data);
        ParseFacebookAward(data);
        firstLogin = JsonUtil.GetInt(data, "first_login") == 1;
        // A count of 0 earlier logins marks a new player. It is apart from first_login, which is
        // about the day: a player with login_times 12 can still have firstLogin true.
        firstRegister = JsonUtil.GetInt(data, "login_times") == 0;
        SetUserId(JsonUtil.GetInt(data, "user_id"));
        firstRegisterDefaultTheme = JsonUtil.GetString(data, "first_theme", "");
        LumexDebug.Log("GameManger.defaultTheme : " + firstRegisterDefaultTheme);
        IsQuestionnaire = JsonUtil.GetInt(data, "questionnaire") == 1;
        // Named with its namespace, because plain Settings in this class is the store of saved
        // values.
        VELKNet.Settings.session_key = JsonUtil.GetString(data, "session_key");
        // The server may set both timeouts; 60 and 5 apply when the reply doesn't name them.
        VELKNet.Settings.SocketTimeout = JsonUtil.GetInt(data, "tcp_connection_timeout", 60);
        VELKNet.Settings.MessageTimeout = JsonUtil.GetInt(data, "tcp_message_timeout", 5);
        if (firstRegister)
        {
            PlatformHelper.GetPlatformHelper().SetUserEvent("0000000", EventParam.REGISTER);
            AdjustSDK.FirstLoginEvent();
        }
    }

    // The game doesn't use what follows; the names are given.

    public const string Apple = "Apple";

    /// <summary>The version folder, if the package has one, before its name.</summary>
    public static string GetVersionPath(string pathName)
    {
        // With version "12", "Icon" becomes "12/Icon"; with an empty version it stays "Icon".
        string version = ThemeResourcesVersionManager.GetThemeResourcesVersion(pathName);
        return version.Length == 0 ? pathName : $"{version}/{pathName}";
    }

    /// <summary>
    /// True only until the first return from a machine raises login_lobby above 0.
    /// </summary>
    public static bool IsNewUserFirstEnterLobby() => firstRegister && login_lobby == 0;

    public static bool IsCurrentDayFirstEnterLobby() => firstLogin && login_lobby == 0;

    /// <summary>Takes the record of where the player came from, as a store's helper tells it.</summary>
    /// <param name="message">JSON with the object "event" that holds "install_referrer".</param>
    public void GetSourceRe(string message)
    {
        var source = JsonNode.Parse(message)!["event"]!;
        // Stored at once, so the referrer is kept even if the program ends before sign-in; sending
        // it waits for registered.
        Settings.SetString(InstallReferrerKey, JsonUtil.GetString(source, "install_referrer"));
        StartRoutine(SendInstallReferrer(source));
        LumexDebug.Log("InstallReferrer msg : " + source.ToJsonString());
    }

    private static IEnumerator SendInstallReferrer(JsonNode data)
    {
        // The referrer can arrive before the login is answered, and the server message needs a
        // signed-in player.
        yield return Wait.Until(() => registered);
        MessageSender.Instance.Send_user_Comefrom(data, _ => { });
        LumexDebug.Log("Send InstallReferrer msg : " + data.ToJsonString());
    }
}
