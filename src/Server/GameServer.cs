using System.Net;
using System.Net.Sockets;

namespace Rovav.Server;

/// <summary>
/// The game server: runs inside another process (the desktop program, the play tool, a test) or alone.
/// The Set methods are for that process only; nothing on the network reaches them.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly TcpListener listener;

    private GameServer(ServerOptions options)
    {
        listener = new TcpListener(options.Address, options.Port);
        listener.Start();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public int HttpPort { get; private set; }

    /// <summary>Root of the HTTP side, ending in "/": "config/velk_game_prod.txt", "packages/", "resources/".</summary>
    public Uri HttpAddress => new($"http://{((IPEndPoint)listener.LocalEndpoint).Address}:{HttpPort}/");

    public static Task<GameServer> StartAsync(ServerOptions options, CancellationToken cancel = default) =>
        Task.FromResult(new GameServer(options));

    /// <summary>Sets a player's coins; without an id, those of the player who signed in last.</summary>
    public void SetCoins(long coins, int? userId = null) => throw new NotImplementedException();

    public void SetLevel(int level, int? userId = null) => throw new NotImplementedException();

    /// <summary>
    /// Asks for the next paid spin's outcome: "freespin", "respin", "jackpot", "bigwin", "win", "lose" or a
    /// feature's name that the machine knows.
    /// </summary>
    public void SetNextOutcome(string outcome, int? userId = null) => throw new NotImplementedException();

    public Task StopAsync()
    {
        listener.Stop();
        return Task.CompletedTask;
    }

    public async ValueTask DisposeAsync() => await StopAsync();
}
