namespace Rovav.Desktop;

/// <summary>The enciphered machine files of the content that the local server hands out.</summary>
internal static class LocalMachineFiles
{
    /// <summary>Where they lie among the server's resources, and their copies in the player's data folder.</summary>
    private const string Folder = "rovav";

    /// <summary>The key that the content's build has left; empty if there is none.</summary>
    public static string ReadKey(string content) =>
        Path.Combine(content, ".machine-file-key") is var file && File.Exists(file) ? File.ReadAllText(file) : "";

    /// <summary>
    /// The client never asks again for a file that it has. A copy from an earlier build would show old art or, with
    /// another key, not open at all.
    /// </summary>
    public static void RemoveOutdatedCopies(string content, string dataDirectory)
    {
        var current = FilesIn(Path.Combine(content, "resources", Folder)).ToLookup(Path.GetFileName);
        foreach (string copy in FilesIn(Path.Combine(dataDirectory, Folder)))
        {
            if (current[Path.GetFileName(copy)]
                .Any(file => !File.ReadAllBytes(file).SequenceEqual(File.ReadAllBytes(copy))))
            {
                File.Delete(copy);
            }
        }
    }

    private static string[] FilesIn(string folder) =>
        Directory.Exists(folder) ? Directory.GetFiles(folder, "*.bytes", SearchOption.AllDirectories) : [];
}
