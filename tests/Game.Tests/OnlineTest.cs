using System.Diagnostics;
using Rovav.Engine;
using Rovav.Server;
using Rovav.Server.Machines;
using Rovav.Server.SideGames;
using VELKModel;
using VELKNet;

namespace Rovav.Game.Tests;

/// <summary>
/// The whole client against a server in the same process. The game's clock stands still while replies are due.
/// </summary>
public abstract class OnlineTest : GameTest
{
    protected const string CipherKey = "a key for tests, long enough";

    /// <summary>When waiting for the network makes sense again, in seconds of the game's clock.</summary>
    private static double _vainUntil;

    private static GameServer? _server;

    /// <summary>Replies that were lost and have been asked for again since.</summary>
    private static int _replacedReplies;

    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-test-").FullName;

    protected GameServer Server { get; private set; } = null!;

    /// <summary>Makes the player a tester on both sides. To be set before they start.</summary>
    protected bool IsTester { get; init; }

    /// <summary>Whether the daily wheel opens in the lobby. To be set before the server starts.</summary>
    protected bool HasWheel { get; init; }

    /// <summary>The side games that are switched on. To be set before the server starts.</summary>
    protected SideGameSet SideGames { get; init; } = SideGameSet.None;

    /// <summary>Where the server keeps its accounts.</summary>
    protected string AccountsFile => Path.Combine(_folder, "server", "accounts.db");

    public override void Dispose()
    {
        NetworkingManager.Instance?.Break();
        Server?.DisposeAsync().AsTask().Wait();
        // A package that has just arrived is still being written.
        SpinWait.SpinUntil(() => !OutsideWork.IsAny, TimeSpan.FromMinutes(1));
        // The next test begins with another player.
        UserData.user = new VELKMod.MirrelUser();
        GameConfig.SetcustomData(null);
        base.Dispose();
        Directory.Delete(_folder, true);
    }

    protected void StartServer(int port = 0, int httpPort = 0, MachineCatalogue? machines = null)
    {
        _server = Server = GameServer.StartAsync(new ServerOptions
        {
            CipherKey = CipherKey,
            Port = port == 0 ? FreePort.Find() : port,
            HttpPort = httpPort == 0 ? FreePort.Find() : httpPort,
            Seed = 1,
            DataDirectory = Path.Combine(_folder, "server"),
            ContentDirectory = BuiltContent.Folder,
            MakesTesters = IsTester,
            HasFirstWheel = HasWheel,
            HasGuide = false,
            Patience = Timeout.InfiniteTimeSpan,
            SideGames = SideGames,
            Machines = machines ?? new MachineCatalogue(),
            Clock = () => new DateTimeOffset(Time.UtcNow).ToLocalTime(),
        }).GetAwaiter().GetResult();
        (_vainUntil, _replacedReplies) = (0, 0);
    }

    protected void StopServer()
    {
        Server.StopAsync().Wait();
        _vainUntil = double.MaxValue;
    }

    protected void StartGame() => StartGame(Server.Port, Server.HttpAddress.ToString());

    protected void StartGame(int port, string httpAddress)
    {
        string folder = Path.Combine(_folder, "client");
        GameProgram.ShowLogo(folder, BuiltContent.BuiltInPackage);
        GameProgram.UseServer(new GameOptions
        {
            ServerHost = "127.0.0.1",
            ServerPort = port,
            HttpAddress = httpAddress,
            CipherKey = CipherKey,
            DataDirectory = folder,
            IsDeveloper = IsTester,
        });
    }

    /// <summary>Lets the game go on until something is so; fails after that many seconds of the game.</summary>
    protected static void RunUntil(Func<bool> condition, double seconds = 20)
    {
        double end = Time.RealNow + seconds;
        while (!condition())
        {
            Assert.True(Time.RealNow < end, "It didn't happen in time.");
            Play(0);
        }
    }

    /// <summary>Lets the game go on for a while, one frame at least.</summary>
    internal static void Play(float seconds)
    {
        double end = Time.RealNow + seconds;
        do
        {
            WaitForReplies();
            Loop.Frame(1 / 60.0);
        }
        while (Time.RealNow < end);
    }

    /// <summary>
    /// However slow this computer is at the moment; but the client must notice by its clock that a reply was lost.
    /// </summary>
    private static void WaitForReplies()
    {
        const double patience = 180;
        const double patienceAfterLoss = 1;
        const double vainSeconds = VELKNet.Settings.REQUEST_TIMEOUT + .5;
        if (Time.RealNow < _vainUntil)
        {
            return;
        }
        var waited = Stopwatch.StartNew();
        SpinWait.SpinUntil(() => !OutsideWork.IsAny
            || waited.Elapsed.TotalSeconds > (_server?.LostReplies > _replacedReplies ? patienceAfterLoss : patience));
        if (OutsideWork.IsAny)
        {
            // Without this, every wait of the test would take that long.
            Assert.True(waited.Elapsed.TotalSeconds < patience, $"No end of: {OutsideWork.Names}");
            _vainUntil = Time.RealNow + vainSeconds;
        }
        // By then the client has asked again for what was lost.
        _replacedReplies = _server?.LostReplies ?? 0;
    }
}
