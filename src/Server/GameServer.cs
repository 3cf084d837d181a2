using System.Buffers;
using System.Net;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server;

/// <summary>
/// The game server: runs inside another process (the desktop program, the play tool, a test) or alone.
/// The Set methods are for that process only; nothing on the network reaches them.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly IPAddress _address;
    private readonly AccountStore _accounts;
    private readonly Dispatcher _dispatcher;
    private readonly TcpFront _tcp;
    private readonly HttpFront _http;
    private bool _isStopped;

    private GameServer(IPAddress address, AccountStore accounts, Dispatcher dispatcher, TcpFront tcp, HttpFront http)
    {
        _address = address;
        _accounts = accounts;
        _dispatcher = dispatcher;
        _tcp = tcp;
        _http = http;
    }

    public int Port => _tcp.Port;

    public int HttpPort => _http.Port;

    /// <summary>Whether anybody has signed in since the start; the Set methods need that.</summary>
    public bool HasPlayer => _dispatcher.HasPlayer;

    /// <summary>Root of the HTTP side, ending in "/": "config/velk_game_prod.txt", "packages/", "resources/".</summary>
    public Uri HttpAddress => new($"http://{new IPEndPoint(_address, HttpPort)}/");

    /// <summary>What has happened to the accounts, for the player; null when all is well.</summary>
    public string? Notice => _accounts.Notice;

    /// <summary>
    /// Why requests wait for their answers at present, and what the player can do; null when all is well.
    /// </summary>
    public string? Problem => _accounts.Problem;

    public static async Task<GameServer> StartAsync(ServerOptions options, CancellationToken cancel = default)
    {
        var log = options.Log ?? (_ => { });
        var accounts = new AccountStore(options.DataDirectory);
        TcpFront? tcp = null;
        try
        {
            var dispatcher = new Dispatcher(accounts, options, log);
            tcp = new TcpFront(
                new IPEndPoint(options.Address, options.Port),
                request => dispatcher.Answer(request.IsSingleSegment ? request.FirstSpan : request.ToArray()),
                options.Patience,
                log);
            var http = await HttpFront.StartAsync(
                new IPEndPoint(options.Address, options.HttpPort),
                tcp.Port,
                options.ContentDirectory,
                request => dispatcher.Answer(request),
                cancel);
            return new GameServer(options.Address, accounts, dispatcher, tcp, http);
        }
        catch
        {
            await (tcp?.StopAsync() ?? Task.CompletedTask);
            accounts.Dispose();
            throw;
        }
    }

    /// <summary>Sets a player's coins; without an id, those of the player who signed in last.</summary>
    public void SetCoins(long coins, int? userId = null) => _dispatcher.Change(userId, player => player.Coins = coins);

    public void SetLevel(int level, int? userId = null) => _dispatcher.Change(userId, player =>
    {
        player.Level = Math.Max(1, level);
        player.Experience = 0;
    });

    /// <summary>The player's next paid spin brings a new level.</summary>
    public void CompleteLevel(int? userId = null) => _dispatcher.Change(
        userId, player => player.Experience = Levels.ExperienceFor(player.Level) - 1);

    /// <summary>The player's coins as the server counts them.</summary>
    public long GetCoins(int? userId = null) => _dispatcher.Read(userId, player => player.Coins);

    /// <summary>
    /// Asks for the outcome of the player's next spin, by the name of one of <see cref="Machine.Wishes"/>. A machine
    /// that doesn't know it or can't meet it refuses the spin; <see cref="GetWish"/> then tells why.
    /// </summary>
    /// <param name="machine">The machine that will be played, so that an unknown name is noticed at once.</param>
    public void SetNextOutcome(string outcome, int? userId = null, string? machine = null)
    {
        var names = _dispatcher.Machines.Names
            .Where(name => machine is null || name.Equals(machine, StringComparison.OrdinalIgnoreCase))
            .SelectMany(name => _dispatcher.Machines.Find(name)!.Wishes)
            .Select(wish => wish.Name);
        if (!names.Contains(outcome))
        {
            throw new ArgumentException($"There is no outcome {outcome}, only {string.Join(", ", names.Distinct())}.");
        }

        _dispatcher.Wish(userId, outcome);
    }

    /// <summary>What the player has won on a machine and not been paid yet; 0 when a play has come to rest.</summary>
    public long GetOwed(string machine, int? userId = null) => _dispatcher.Read(userId, player =>
        MachineState.Parse(
            _accounts.MachineState(player.Id, _dispatcher.Machines.Find(machine)?.Name ?? machine)).Owed);

    /// <summary>What has become of the outcome that was asked for last; null when none was.</summary>
    public WishReport? GetWish(int? userId = null) => _dispatcher.LastWish(userId);

    /// <summary>Changes a side game's state, by one of <see cref="SideGames.SideGameSet.SettingNames"/>.</summary>
    public void SetSideGame(string name, string value, int? userId = null) =>
        _dispatcher.SetSideGame(userId, name, value);

    /// <summary>Answers the next requests, but the replies never arrive, so that clients must ask again.</summary>
    public void LoseReplies(int count) => _dispatcher.LoseReplies(count);

    /// <summary>
    /// Asked about each request that has been answered, by its command, its action and its identifier: true loses the
    /// reply.
    /// </summary>
    public Func<string, string?, string, bool>? ReplyLost
    {
        set => _dispatcher.ReplyLost = value;
    }

    /// <summary>How many it has lost on request so far.</summary>
    public int LostReplies => _dispatcher.LostReplies;

    /// <summary>Carries out the next request, but drops the connection in place of replying.</summary>
    public void HangUp() => _tcp.HangUp();

    /// <summary>Makes every session key void, so that clients meet "not logged in" in the middle of play.</summary>
    public void ForgetSessions() => _dispatcher.ForgetSessions();

    public async Task StopAsync()
    {
        if (_isStopped)
        {
            return;
        }

        _isStopped = true;
        await _tcp.StopAsync();
        await _http.StopAsync();
        _accounts.Dispose();
    }

    public async ValueTask DisposeAsync() => await StopAsync();
}
