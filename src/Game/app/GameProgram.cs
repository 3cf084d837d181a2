using System.Text.Json.Nodes;
using VELKAssets;
using VELKCom;
using VELKMod.Loading;
using VELKNet;

namespace Rovav.Game;

/// <summary>
/// Where the desktop program, the play tool and tests start the game. Its frames are played by <see cref="Loop"/>.
/// </summary>
public static class GameProgram
{
    private const string ServerKey = "server_address";

    /// <summary>The logo stays until there is one.</summary>
    public static bool HasServer { get; private set; }

    /// <summary>Opens the stored settings and loads the first scene. The server may still be on its way.</summary>
    /// <param name="builtInPackage">The file of the package that comes with the program; null when there is
    /// none.</param>
    public static void ShowLogo(string dataDirectory, string? builtInPackage)
    {
        HasServer = false;
        GameManager.registered = false;
        ComponentTypes.Register(typeof(GameProgram).Assembly);
        Settings.Open(Path.Combine(dataDirectory, "settings.json"));
        StorageHelper.SetRoots(dataDirectory);
        if (builtInPackage is not null)
        {
            Assets.OpenBuiltIn(builtInPackage);
        }
        Scenes.Loaded += _ => Scenes.Find("TopView")?.GetOrAdd<PanelHost>();
        Scenes.Load(SceneNames.Logo);
    }

    public static void UseServer(GameOptions options)
    {
        ServerHelper.Forget();
        PlatformHelper.Use(options.IsDeveloper ? new EditorHelper() : new DesktopHelper());
        LoadingGame.Notice = options.Notice;
        NetworkingManager.FindProblem = options.FindProblem;
        Constants.YOU_ARE_BRILLIANT = options.CipherKey;
        Constants.PASSWORD = options.MachineFileKey;
        Assets.Use(new PackageStore(options.HttpAddress + "packages/",
            Path.Combine(options.DataDirectory, "packages"), options.ServedPackages));
        SetServer(options);
        HasServer = true;
    }

    /// <summary>Opens what the lobby needs while the logo is shown.</summary>
    public static void PrepareLobby() => Assets.OpenEarly("Lobby", "Icon", "GameBase");

    private static void SetServer(GameOptions options)
    {
        GameConfigHelper.RemoteAddress = options.HttpAddress + "config/velk_game_prod.txt";
        string config = new JsonObject
        {
            ["http_api"] = options.HttpAddress + "api/game",
            ["remote_host"] = options.ServerHost,
            ["remote_port"] = options.ServerPort,
            ["resource_path"] = options.HttpAddress + "resources/",
            ["log_server"] = options.HttpAddress.TrimEnd('/'),
        }.ToJsonString();
        var package = new MemoryPackage("configuration");
        foreach (string name in GameConfigHelper.BuiltInNames)
        {
            package.Add(name, new TextAsset(name, config));
        }
        Assets.Add(package);
        // What another server sent last time doesn't lead to this one.
        if (Settings.GetString(ServerKey) != config)
        {
            GameConfigHelper.ForgetStoredConfig();
            Settings.SetString(ServerKey, config);
        }
    }
}
