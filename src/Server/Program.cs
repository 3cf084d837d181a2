/*
 * Turns the command line into ServerOptions and runs the server until it is cancelled. The options
 * are declared first, then gathered in a root command beside the subcommand from Simulation.
 * Parsing and validation come before the action, so Run only gets values that passed. Run's result
 * becomes the exit code: 0 after a cancelled wait, 1 when the content is missing or a start fails
 * in a way it catches.
 */
using System.CommandLine;
using System.Net;
using System.Net.Sockets;
using Microsoft.Data.Sqlite;
using Rovav.Server;
using Rovav.Server.Machines;

var cipherKey = new Option<string>("--cipher-key")
{
    Description = "The text that enciphers the replies; the client needs the same one",
    HelpName = "TEXT",
    Required = true,
};
// Required only asks that the option be there; an empty text in quotes still counts as one token,
// so it is refused here.
cipherKey.Validators.Add(result =>
{
    if (result.Tokens is [{ Value: "" }])
    {
        result.AddError("--cipher-key: expected a text.");
    }
});
var port = PortOption("--port", "For the game; a free one if not given");
var httpPort = PortOption("--http-port", "For pictures and sounds; a free one if not given");
var address = new Option<IPAddress>("--address")
{
    Description = "Where to listen; only this computer if not given",
    HelpName = "IP",
    CustomParser = argument =>
    {
        // After a failed parse the null in found goes no further, because the added error keeps
        // the action from running.
        if (!IPAddress.TryParse(argument.Tokens[0].Value, out var found))
        {
            argument.AddError($"--address {argument.Tokens[0].Value}: expected an IP address.");
        }

        return found;
    },
    DefaultValueFactory = _ => IPAddress.Loopback,
};
var data = new Option<string?>("--data")
{
    Description = "Keeps the accounts there; else they end with the server",
    HelpName = "FOLDER",
};
var content = new Option<string?>("--content")
{
    Description = "The built content to hand out; the repository's if not given",
    HelpName = "FOLDER",
};
// Nullable, so that leaving it out (null, random outcomes) differs from the seed 0.
var seed = new Option<int?>("--seed") { Description = "Makes every outcome repeatable", HelpName = "N" };

var command = new RootCommand("The game server. It decides every outcome and keeps the accounts.")
{
    cipherKey, port, httpPort, address, data, content, seed, Simulation.CreateCommand(),
};
// A port that isn't given arrives as 0, which ServerOptions takes as "pick a free one". The
// repository is searched only without --content.
command.SetAction((arguments, cancel) => Run(
    new ServerOptions
    {
        CipherKey = arguments.GetRequiredValue(cipherKey),
        Port = arguments.GetValue(port),
        HttpPort = arguments.GetValue(httpPort),
        Address = arguments.GetRequiredValue(address),
        DataDirectory = arguments.GetValue(data),
        ContentDirectory = arguments.GetValue(content) ?? ContentFolder.Find(),
        Seed = arguments.GetValue(seed),
        Log = Terminal.WriteError,
    },
    cancel));
return await command.Parse(args).InvokeAsync();

static async Task<int> Run(ServerOptions options, CancellationToken cancel)
{
    // Checked before any port is opened; the pattern also gives the rest of the method a path that
    // isn't null.
    if (options.ContentDirectory is not { } content || !ContentFolder.IsBuilt(content))
    {
        Terminal.WriteError($"There are no pictures and sounds in {options.ContentDirectory ?? "the repository"}, "
            + "without which no game gets past its loading screen: please run \"dotnet build\" in the repository, "
            + "which fills its content/out, or name such a folder with --content.");
        return 1;
    }

    try
    {
        await using var server = await GameServer.StartAsync(options, cancel);
        // The ports are read from the running server, since the options may hold 0.
        Terminal.Write($"listening tcp={server.Port} http={server.HttpPort} content={content}");
        // This wait ends only by cancellation. Suppressing the exception lets the method return 0,
        // and leaving the block then disposes the server.
        await Task.Delay(Timeout.Infinite, cancel).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        return 0;
    }
    catch (SocketException error)
    {
        // SocketException isn't an IOException, so the filter below wouldn't catch it.
        Terminal.WriteError($"The server can't listen at {options.Address}:{options.Port}: {error.Message}.");
        return 1;
    }
    catch (Exception error) when (error is IOException or SqliteException or UnauthorizedAccessException)
    {
        // The other port in use, a folder that isn't there or can't be written to.
        Terminal.WriteError($"The server can't start: {error.Message}");
        return 1;
    }
}

static Option<int> PortOption(string name, string description)
{
    var option = new Option<int>(name) { Description = description, HelpName = "N" };
    option.Validators.Add(result =>
    {
        // An int would take 70000 or -1; ushort covers exactly 0 to 65535. Without a token there
        // is nothing to check.
        if (result.Tokens is [{ Value: var text }] && !ushort.TryParse(text, out _))
        {
            result.AddError($"{name} {text}: expected a number from 0 to {IPEndPoint.MaxPort}.");
        }
    });
    return option;
}
