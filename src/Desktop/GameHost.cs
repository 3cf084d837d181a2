using System.Security.Cryptography;
using Rovav.Engine;
using Rovav.Game;
using Rovav.Server;

namespace Rovav.Desktop;

/// <summary>
/// The game server that a client of this process plays against, and the options to start the client with.
/// </summary>
public sealed class GameHost : IAsyncDisposable
{
    private GameHost(GameOptions options, GameServer? server) => (Options, Server) = (options, server);

    public GameOptions Options { get; }

    /// <summary>The server in this process; null when the player chose another.</summary>
    public GameServer? Server { get; }

    /// <param name="dataDirectory">For the client's files and, below it, the local server's accounts.</param>
    /// <param name="adjust">Changes the local server's options; tools set a seed and a clock.</param>
    public static async Task<GameHost> StartAsync(
        ServerChoice choice, string dataDirectory, Func<ServerOptions, ServerOptions>? adjust = null)
    {
        if (!choice.IsLocal)
        {
            ServerChoice.TrySplit(choice.Server!, out string host, out int port);
            return new GameHost(
                new GameOptions
                {
                    ServerHost = host,
                    ServerPort = port,
                    HttpAddress = choice.Http!.TrimEnd('/') + "/",
                    CipherKey = choice.CipherKey!,
                    MachineFileKey = choice.MachineFileKey,
                    DataDirectory = dataDirectory,
                },
                server: null);
        }

        // Both ends are in this process, so each run has a key of its own.
        string key = RandomNumberGenerator.GetHexString(16);
        var options = new ServerOptions
        {
            CipherKey = key,
            DataDirectory = Path.Combine(dataDirectory, "server"),
            ContentDirectory = ContentFolder.Find(),
            IsPersonal = true,
        };
        options = adjust?.Invoke(options) ?? options;
        string machineFileKey = "";
        if (options.ContentDirectory is { } content)
        {
            machineFileKey = LocalMachineFiles.ReadKey(content);
            LocalMachineFiles.RemoveOutdatedCopies(content, dataDirectory);
        }
        GameServer server;
        // Two windows that repair a damaged file at the same moment would undo each other's work.
        using (FileLock.Take(Path.Combine(dataDirectory, "start.lock")))
        {
            server = await GameServer.StartAsync(options);
        }
        return new GameHost(
            new GameOptions
            {
                ServerHost = options.Address.ToString(),
                ServerPort = server.Port,
                HttpAddress = server.HttpAddress.ToString(),
                CipherKey = key,
                MachineFileKey = machineFileKey,
                DataDirectory = dataDirectory,
                ServedPackages = options.ContentDirectory is { } served ? Path.Combine(served, "packages") : null,
                Notice = server.Notice,
                FindProblem = () => server.Problem,
            },
            server);
    }

    public async ValueTask DisposeAsync()
    {
        if (Server is not null)
        {
            await Server.DisposeAsync();
        }
    }
}
