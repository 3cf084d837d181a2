using System.Diagnostics;
using Rovav.Engine;
using Rovav.Server;
using Rovav.Server.Machines;
using VELKModel;
using VELKNet;

namespace Rovav.Game.Tests;

/// <summary>The whole client against a server in the same process. The game's clock stands still while replies are due.</summary>
public abstract class OnlineTest : GameTest
{
    protected const string CipherKey = "a key for tests, long enough";

    /// <summary>Until then no frame waits for the network.</summary>
    private static double _vainUntil;

    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-test-").FullName;

    protected GameServer Server { get; private set; } = null!;

    /// <summary>For both sides; before they start.</summary>
    protected bool IsTester { get; init; }

    /// <summary>Whether the daily wheel opens in the lobby; before the server starts.</summary>
    protected bool HasWheel { get; init; }

    public override void Dispose()
    {
        _vainUntil = 0;
        NetworkingManager.Instance?.Break();
        // Packages may lie behind the code that asks for them.
        RemoveErrors("Cache Error");
        Server?.DisposeAsync().AsTask().Wait();
        // Nothing of this player, nor assets by keys that the next test has too.
        UserData.user = new VELKMod.MirrelUser();
        GameConfig.SetcustomData(null);
        Assets.Release(Assets.BuiltInLabel);
        base.Dispose();
        // A package that has just arrived is still being written.
        SpinWait.SpinUntil(() => !OutsideWork.IsAny, TimeSpan.FromSeconds(5));
        Directory.Delete(_folder, true);
    }

    protected void StartServer(int port = 0, int httpPort = 0, MachineCatalogue? machines = null) => Server = GameServer.StartAsync(new ServerOptions
    {
        CipherKey = CipherKey,
        Port = port,
        HttpPort = httpPort,
        Seed = 1,
        DataDirectory = Path.Combine(_folder, "server"),
        ContentDirectory = BuiltContent.Folder,
        MakesTesters = IsTester,
        HasFirstWheel = HasWheel,
        Machines = machines ?? new MachineCatalogue(),
    }).GetAwaiter().GetResult();

    protected void StopServer() => Server.StopAsync().Wait();

    protected void StartGame() => StartGame(Server.Port, Server.HttpAddress.ToString());

    protected void StartGame(int port, string httpAddress) => GameProgram.Start(new GameOptions
    {
        ServerHost = "127.0.0.1",
        ServerPort = port,
        HttpAddress = httpAddress,
        CipherKey = CipherKey,
        DataDirectory = Path.Combine(_folder, "client"),
        BuiltInPackage = BuiltContent.BuiltInPackage,
        IsDeveloper = IsTester,
    });

    /// <summary>Lets the game go on until something is so; fails after that many seconds of the game.</summary>
    protected static void RunUntil(Func<bool> condition, double seconds = 20)
    {
        double end = Time.RealNow + seconds;
        var patience = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(Time.RealNow < end && patience.Elapsed.TotalSeconds < 60, "It didn't happen in time.");
            Play(0);
        }
    }

    /// <summary>Lets the game go on for a while, one frame at least.</summary>
    internal static void Play(float seconds)
    {
        double end = Time.RealNow + seconds;
        do
        {
            // A lost answer must not hold every frame up.
            double patience = Time.RealNow < _vainUntil ? 0 : 1;
            if (!SpinWait.SpinUntil(() => !OutsideWork.IsAny, TimeSpan.FromSeconds(patience)) && patience > 0)
            {
                _vainUntil = Time.RealNow + 5;
            }
            Loop.Frame(1 / 60.0);
        }
        while (Time.RealNow < end);
    }
}
