using System.Globalization;

namespace Rovav.Desktop;

internal sealed record DesktopOptions
{
    public const string Help = """
        usage: rovav [OPTIONS]
          --server HOST:PORT --http URL --cipher-key TEXT     play on another game server than this computer's own
          --machine-file-key TEXT                             opens that server's enciphered machine files
          --size 1280x720                                     the window's size at the start
          --tester yes                                        makes the player a tester: the logo opens a panel
          --data FOLDER                                       where settings, downloads and local accounts are kept;
                                                              each folder has one game open at a time
          --shot FILE [--seconds N]                           saves a picture of the window after 5 or N seconds
          --help                                              prints this
        """;

    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public int Width { get; private init; } = 1280;

    public int Height { get; private init; } = 720;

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

    /// <exception cref="FormatException">
    /// An option is unknown, lacks its value or has a senseless one.
    /// </exception>
    public static DesktopOptions Parse(string[] args)
    {
        const int longestSide = 16_384;
        const int longestWait = 86_400;
        var options = new DesktopOptions();
        for (int index = 0; index < args.Length; index += 2)
        {
            string name = args[index];
            string value = index + 1 < args.Length && args[index + 1].Length > 0
                ? args[index + 1]
                : throw new FormatException($"{name} needs a value.");
            options = name switch
            {
                "--server" => options with { Server = options.Server with { Server = value } },
                "--http" => options with { Server = options.Server with { Http = value } },
                "--cipher-key" => options with { Server = options.Server with { CipherKey = value } },
                "--machine-file-key" => options with { Server = options.Server with { MachineFileKey = value } },
                "--size" when value.Split('x') is [var width, var height] => options with
                {
                    Width = (int)Number(width, longestSide),
                    Height = (int)Number(height, longestSide),
                },
                "--data" => options with { DataFolder = value },
                "--tester" => options with { IsTester = value == "yes" },
                "--shot" => options with { ShotFile = value },
                "--seconds" => options with { ShotSeconds = Number(value, longestWait) },
                _ => throw new FormatException($"There is no option {name} {value}."),
            };

            double Number(string text, int most) =>
                double.TryParse(text, CultureInfo.InvariantCulture, out double number) && number >= 1 && number <= most
                    ? number
                    : throw new FormatException($"{name} {value}: expected numbers from 1 to {most}.");
        }
        return options.Server.Problem is { } problem ? throw new FormatException(problem) : options;
    }
}
