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
          --data FOLDER                                       where settings, downloads and local accounts are kept
          --shot FILE [--seconds N]                           saves a picture of the window after 5 or N seconds
        """;

    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public int Width { get; private init; } = 1280;

    public int Height { get; private init; } = 720;

    public string DataFolder { get; private init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.Create),
        "Rovav");

    /// <summary>Sees hidden switches and, on the local server, may ask for outcomes.</summary>
    public bool IsTester { get; private init; }

    public string? ShotFile { get; private init; }

    public double ShotSeconds { get; private init; } = 5;

    /// <exception cref="FormatException">An option is unknown or lacks its value.</exception>
    public static DesktopOptions Parse(string[] args)
    {
        var options = new DesktopOptions();
        for (int index = 0; index < args.Length; index += 2)
        {
            string name = args[index];
            string value = index + 1 < args.Length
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
                    Width = int.Parse(width, CultureInfo.InvariantCulture),
                    Height = int.Parse(height, CultureInfo.InvariantCulture),
                },
                "--data" => options with { DataFolder = value },
                "--tester" => options with { IsTester = value == "yes" },
                "--shot" => options with { ShotFile = value },
                "--seconds" => options with { ShotSeconds = double.Parse(value, CultureInfo.InvariantCulture) },
                _ => throw new FormatException($"There is no option {name} {value}."),
            };
        }
        return options.Server.Problem is { } problem ? throw new FormatException(problem) : options;
    }
}
