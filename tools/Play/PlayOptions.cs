using System.Globalization;
using Rovav.Desktop;

namespace Rovav.Play;

public sealed record PlayOptions
{
    public const string Help = """

        options:
          --size 720x1280                                     the window's size; 1280x720 if not given
          --seed N                                            makes the whole play repeatable
          --server HOST:PORT --http URL --cipher-key TEXT     play against another server
          --data FOLDER                                       keep the player's files there; else each run begins anew
          --gift                                              the day's check-in gift, the wheel and offers wait in the lobby
          --strict                                            fail on errors and missing resources
          --verbose                                           print the game's log
        """;

    public int Width { get; private init; } = 1280;

    public int Height { get; private init; } = 720;

    public int? Seed { get; private init; }

    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public string? DataFolder { get; private init; }

    /// <summary>Else the lobby is free at once.</summary>
    public bool HasGift { get; private init; }

    public bool IsStrict { get; private init; }

    public bool IsVerbose { get; private init; }

    public bool ShowsHelp { get; private init; }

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
                "--strict" => options with { IsStrict = true },
                "--verbose" => options with { IsVerbose = true },
                "--size" => WithSize(options, Value()),
                "--seed" => options with { Seed = Number(Value()) },
                "--data" => options with { DataFolder = Value() },
                "--server" => options with { Server = options.Server with { Server = Value() } },
                "--http" => options with { Server = options.Server with { Http = Value() } },
                "--cipher-key" => options with { Server = options.Server with { CipherKey = Value() } },
                _ => throw new StepFailed($"there is no option {name}"),
            };

            string Value() => index < args.Length ? args[index++] : throw new StepFailed($"{name} needs a value");
        }
        return options.Server.Problem is { } problem
            ? throw new StepFailed(problem)
            : (options, [.. args[index..]]);
    }

    private static PlayOptions WithSize(PlayOptions options, string text) =>
        text.Split('x') is [var width, var height]
            ? options with { Width = Number(width), Height = Number(height) }
            : throw new StepFailed($"--size {text}: expected WIDTHxHEIGHT");

    private static int Number(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new StepFailed($"{text} is no whole number");
}
