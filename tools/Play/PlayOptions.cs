using System.Globalization;
using Rovav.Desktop;
using Rovav.Server.SideGames;

namespace Rovav.Play;

public sealed record PlayOptions
{
    public const string Help = """

        options:
          --size 720x1280                                     the window's size; 1280x720 if not given
          --seed N                                            makes the whole play repeatable; 1 for a tour
          --server HOST:PORT --http URL --cipher-key TEXT     play against another server
          --machine-file-key TEXT                             opens that server's enciphered machine files
          --data FOLDER                                       keep the player's files there; else each run begins anew
          --gift                                              the day's gift, the wheel and offers wait in the lobby
          --guide                                             a new player meets the guide in the lobby
          --side-games NAME,NAME                              switch these side games on, or "all"; else none is
          --interrupt                                         a tour also leaves the machine, or is killed, and returns
          --auto-runs                                         the outcome of a tour also comes in runs of auto spins
          --other-bet                                         with --interrupt: first plays at another bet on returning
          --other-account                                     with --interrupt: another account plays there meanwhile
          --lost                                              a tour also loses an answer, or is killed before it comes
          --highest-bet                                       a tour plays at the highest bet of level 400
          --popups                                            open popups over a busy machine, at moments of the seed
          --strict                                            fail on errors and missing resources
          --verbose                                           print the game's log
        """;

    public int Width { get; private init; } = 1280;

    public int Height { get; private init; } = 720;

    public int? Seed { get; private init; }

    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public string? DataFolder { get; private init; }

    /// <summary>The day's gift waits in the lobby. Without it the lobby is free at once.</summary>
    public bool HasGift { get; private init; }

    public bool HasGuide { get; private init; }

    public SideGameSet SideGames { get; private init; } = SideGameSet.None;

    public bool Interrupts { get; private init; }

    /// <summary>An interrupted tour returns with another bet, plays the outcome there and goes back to the first.</summary>
    public bool ChangesBet { get; private init; }

    /// <summary>Before an interrupted tour returns, another account plays the outcome on the same device.</summary>
    public bool ChangesAccount { get; private init; }

    public bool LosesAnswers { get; private init; }

    public bool HasAutoRuns { get; private init; }

    /// <summary>A tour plays where the numbers are longest.</summary>
    public bool HasHighestBet { get; private init; }

    public bool HasPopups { get; private init; }

    public bool IsStrict { get; private init; }

    public bool IsVerbose { get; private init; }

    public bool ShowsHelp { get; private init; }

    /// <summary>The options as they were written, for another process.</summary>
    public IReadOnlyList<string> Arguments { get; private init; } = [];

    /// <summary>Takes the options from the front; the rest are commands.</summary>
    public static (PlayOptions Options, List<string> Commands) Parse(string[] args)
    {
        var options = new PlayOptions();
        int index = 0;
        while (index < args.Length && args[index].StartsWith("--", StringComparison.Ordinal))
        {
            string name = args[index++];
            options = name switch
            {
                "--help" => options with { ShowsHelp = true },
                "--gift" => options with { HasGift = true },
                "--guide" => options with { HasGuide = true },
                "--side-games" => options with { SideGames = FindSideGames(Value()) },
                "--interrupt" => options with { Interrupts = true },
                "--other-bet" => options with { ChangesBet = true },
                "--other-account" => options with { ChangesAccount = true },
                "--lost" => options with { LosesAnswers = true },
                "--auto-runs" => options with { HasAutoRuns = true },
                "--highest-bet" => options with { HasHighestBet = true },
                "--popups" => options with { HasPopups = true },
                "--strict" => options with { IsStrict = true },
                "--verbose" => options with { IsVerbose = true },
                "--size" => WithSize(options, Value()),
                "--seed" => options with { Seed = Number(Value()) },
                "--data" => options with { DataFolder = Value() },
                "--server" => options with { Server = options.Server with { Server = Value() } },
                "--http" => options with { Server = options.Server with { Http = Value() } },
                "--cipher-key" => options with { Server = options.Server with { CipherKey = Value() } },
                "--machine-file-key" => options with { Server = options.Server with { MachineFileKey = Value() } },
                _ => throw new StepFailed($"there is no option {name}"),
            };

            string Value() => index < args.Length ? args[index++] : throw new StepFailed($"{name} needs a value");
        }
        return options.Server.Problem is { } problem
            ? throw new StepFailed(problem)
            : (options with { Arguments = args[..index] }, [.. args[index..]]);
    }

    private static PlayOptions WithSize(PlayOptions options, string text) =>
        text.Split('x') is [var width, var height]
            ? options with { Width = Number(width), Height = Number(height) }
            : throw new StepFailed($"--size {text}: expected WIDTHxHEIGHT");

    private static SideGameSet FindSideGames(string names)
    {
        try
        {
            return names == "all" ? SideGameSet.All : SideGameSet.Only(names.Split(','));
        }
        catch (ArgumentException error)
        {
            throw new StepFailed(error.Message);
        }
    }

    private static int Number(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new StepFailed($"{text} is no whole number");
}
