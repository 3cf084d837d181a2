using System.CommandLine;
using Rovav.Server;
using WindowSize = System.Drawing.Size;

namespace Rovav.Desktop;

internal sealed record DesktopOptions
{
    private const int LongestWait = 86_400;

    private static readonly Option<string?> Data = CommonOptions.Text("--data", "FOLDER",
        "Keeps settings, downloads and local accounts there; each folder has one game open at a time");
    private static readonly Option<bool> Tester =
        CommonOptions.Flag("--tester", "Makes the player a tester: the logo opens a panel");
    private static readonly Option<string?> Shot =
        CommonOptions.Text("--shot", "FILE", "Saves a picture of the window, and ends the game");
    private static readonly Option<double?> Seconds = CommonOptions.Create<double?>("--seconds", "N",
        "When that picture is taken, after 5 if not given", text => CommonOptions.ReadNumber(text, LongestWait));

    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public WindowSize Size { get; private init; } = new(1280, 720);

    /// <summary>Only when it is asked for is the user's own folder looked up, which may be missing.</summary>
    public string DataFolder
    {
        get => field ??= Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Rovav");
        private init;
    }

    /// <summary>Sees hidden switches and, on the local server, may ask for outcomes.</summary>
    public bool IsTester { get; private init; }

    public string? ShotFile { get; private init; }

    /// <summary>False when a tool only wants a picture, and nobody is there to close a message.</summary>
    public bool IsAttended => ShotFile is null;

    public double ShotSeconds { get; private init; } = 5;

    /// <summary>Runs the game, unless the arguments ask for help or make no sense.</summary>
    public static int Run(string[] args, Func<DesktopOptions, int> run)
    {
        var options = new DesktopOptions();
        // Players start the game without any, and it starts sooner when none are read.
        if (args.Length == 0)
        {
            return run(options);
        }
        var command = new RootCommand("A social casino for the desktop.") { CommonOptions.Size, Data, Tester, Shot, Seconds };
        CommonOptions.AddServer(command);
        command.SetAction(arguments =>
        {
            var server = CommonOptions.ReadServer(arguments);
            if (server.Problem is { } problem)
            {
                Terminal.WriteError(problem);
                return 1;
            }
            return run(new DesktopOptions
            {
                Server = server,
                Size = arguments.GetValue(CommonOptions.Size) ?? options.Size,
                DataFolder = arguments.GetValue(Data)!,
                IsTester = arguments.GetValue(Tester),
                ShotFile = arguments.GetValue(Shot),
                ShotSeconds = arguments.GetValue(Seconds) ?? options.ShotSeconds,
            });
        });
        return command.Parse(args).Invoke();
    }
}
