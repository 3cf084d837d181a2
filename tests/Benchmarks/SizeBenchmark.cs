/*
 * Measures folders in megabytes, and publishes a self-contained Release build into a temporary
 * folder to measure that as well. Other benchmarks use MegabytesOf for the growth of the session's
 * data folder.
 */
using System.Diagnostics;
using Rovav.Play;
using Rovav.Server;

namespace Rovav.Benchmarks;

/// <summary>What the game takes on a player's disk.</summary>
internal static class SizeBenchmark
{
    /// <summary>Publishes the game, which takes a minute or two.</summary>
    public static Result MeasurePublished()
    {
        // The project is looked up from here, two folders above the content.
        string content = ContentFolder.Find() ?? throw new StepFailed("the content isn't built");
        string folder = Directory.CreateTempSubdirectory("published-").FullName;
        try
        {
            using var publish = Process.Start(new ProcessStartInfo("dotnet",
            [
                "publish", Path.Combine(content, "..", "..", "src", "Desktop"), "-c", "Release", "-r", "linux-x64",
                "--self-contained", $"-p:PublishDir={folder}/",
            ]) { RedirectStandardOutput = true })!;
            // Reading comes before waiting, since a full pipe would block the publishing process
            // for ever.
            string told = publish.StandardOutput.ReadToEnd();
            publish.WaitForExit();
            return publish.ExitCode == 0
                ? new Result("published_mb", MegabytesOf(folder), "linux-x64")
                : throw new StepFailed($"the game can't be published:\n{told}");
        }
        finally
        {
            // The size has been summed by now, and the folder goes even when publishing fails.
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// A megabyte is 1,000,000 bytes here, and an empty folder gives 0.
    /// </summary>
    public static double MegabytesOf(string folder) =>
        new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length) / 1e6;
}
