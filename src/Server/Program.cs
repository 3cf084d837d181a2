using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;
using Rovav.Server;
using Rovav.Server.Machines;

if (args is ["simulate", .. var simulation])
{
    return Simulation.Run(simulation);
}

const string Usage = """
    usage: server --cipher-key TEXT [--port N] [--http-port N] [--address IP] [--data DIR] [--content DIR] [--seed N]
           server simulate MACHINE [--spins N] [--bet COINS] [--meter PERCENT] [--seed N]
    """;

if (args.Contains("--help"))
{
    Console.WriteLine(Usage);
    return 0;
}

ServerOptions options;
try
{
    options = ReadOptions(args);
}
catch (Exception error) when (error is ArgumentException or FormatException or OverflowException)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(Usage);
    return 2;
}

var stop = new TaskCompletionSource();
void Stop(PosixSignalContext context)
{
    context.Cancel = true;
    stop.TrySetResult();
}

using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);

try
{
    await using var server = await GameServer.StartAsync(options);
    Console.WriteLine($"listening tcp={server.Port} http={server.HttpPort}");
    await stop.Task;
    return 0;
}
catch (Exception error) when (error is IOException or SocketException or SqliteException or UnauthorizedAccessException)
{
    // A port in use, a folder that isn't there or can't be written to.
    Console.Error.WriteLine($"The server can't start: {error.Message}");
    return 1;
}

static ServerOptions ReadOptions(string[] args)
{
    var values = new Dictionary<string, string>();
    for (var i = 0; i < args.Length; i += 2)
    {
        values[args[i]] = i + 1 < args.Length && args[i + 1].Length > 0
            ? args[i + 1]
            : throw new ArgumentException($"{args[i]} needs a value.");
    }

    string? Take(string name) => values.Remove(name, out var value) ? value : null;
    int? TakeNumber(string name) => Take(name) is not { } text ? null
        : int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number
        : throw new ArgumentException($"{name} {text}: expected a whole number.");
    int TakePort(string name) => TakeNumber(name) switch
    {
        null => 0,
        >= IPEndPoint.MinPort and <= IPEndPoint.MaxPort and var port => port,
        var port => throw new ArgumentException($"{name} {port}: expected a number from 0 to {IPEndPoint.MaxPort}."),
    };

    var options = new ServerOptions
    {
        CipherKey = Take("--cipher-key") ?? throw new ArgumentException("--cipher-key is missing."),
        Port = TakePort("--port"),
        HttpPort = TakePort("--http-port"),
        Address = Take("--address") is { } address ? IPAddress.Parse(address) : IPAddress.Loopback,
        DataDirectory = Take("--data"),
        ContentDirectory = Take("--content"),
        Seed = TakeNumber("--seed"),
        Log = Console.Error.WriteLine,
    };
    return values.Count == 0 ? options : throw new ArgumentException($"There is no option {values.Keys.First()}.");
}
