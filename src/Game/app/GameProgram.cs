using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKAssets;
using VELKCom;

namespace Rovav.Game;

/// <summary>Where the desktop program, the play tool and tests start the game; afterwards they call <see cref="Loop.Frame"/>.</summary>
public static class GameProgram
{
    private const string ServerKey = "server_address";

    /// <summary>Whether an answer of the server may come at any moment. A simulated clock holds meanwhile.</summary>
    public static bool IsWaitingForServer => OutsideWork.IsAny;

    /// <summary>Opens the stored settings and loads the first scene.</summary>
    public static void Start(GameOptions options)
    {
        ComponentTypes.Register(typeof(GameProgram).Assembly);
        Settings.Open(Path.Combine(options.DataDirectory, "settings.json"));
        ServerHelper.Forget();
        StorageHelper.SetRoots(options.DataDirectory);
        PlatformHelper.Use(options.IsDeveloper ? new EditorHelper() : new DesktopHelper());
        Constants.YOU_ARE_BRILLIANT = options.CipherKey;
        Constants.PASSWORD = options.MachineFileKey;
        Assets.Use(
            new PackageStore(options.HttpAddress + "packages/", Path.Combine(options.DataDirectory, "packages")),
            options.BuiltInPackage);
        SetServer(options);
        GameManager.registered = false;
        Scenes.Load(SceneNames.Logo);
    }

    /// <summary>Fetches what the lobby needs while the logo is shown.</summary>
    public static void FetchEarly() => Assets.FetchEarly("Lobby", "GameBase", "Icon");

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
