using System.Diagnostics;

namespace Rovav.Play;

/// <summary>This tool in a process of its own, since a process holds one game at a time.</summary>
/// <param name="Output">All that it has printed, the line of its failure last.</param>
public sealed record PlayProcess(bool HasPassed, string Output)
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(15);

    /// <summary>
    /// The build of the tests adds a copy that is compiled for this computer: short plays spend most of their time on
    /// compiling.
    /// </summary>
    private static readonly string Program =
        Path.Combine(AppContext.BaseDirectory, "plays", "Rovav.Play.dll") is var compiled && File.Exists(compiled)
            ? compiled
            : typeof(PlayProcess).Assembly.Location;

    public static async Task<PlayProcess> Run(params IEnumerable<string> arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(
            "dotnet", ["exec", Program, .. arguments])
        {
            Environment =
            {
                // A protection of the runtime that every start pays for.
                ["DOTNET_EnableWriteXorExecute"] = "0",
                // Most plays end before they have allocated so much, and need no collection.
                ["DOTNET_GCgen0size"] = "0x4000000",
                // Other plays run beside it, so its threads would only wait for each other.
                ["DOTNET_PROCESSOR_COUNT"] = "1",
            },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        using var patience = new CancellationTokenSource(Patience);
        await using var end = patience.Token.Register(() => process.Kill(entireProcessTree: true));
        string[] output = await Task.WhenAll(
            process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        await process.WaitForExitAsync();
        string late = patience.IsCancellationRequested ? $"it hadn't ended after {Patience.TotalMinutes} minutes" : "";
        return new PlayProcess(process.ExitCode == 0, (string.Concat(output) + late).TrimEnd());
    }
}
