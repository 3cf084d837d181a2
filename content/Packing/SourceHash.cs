using System.Collections.Concurrent;
using System.Security.Cryptography;
using Rovav.Content.Art;

namespace Rovav.Content.Packing;

/// <summary>
/// Tells whether a picture must be drawn again. A drawing depends on the folder of its package and the folders above
/// it, on the server's data of the machine it belongs to, and on what every drawing may use. Code elsewhere must not draw: its changes would go unnoticed.
/// </summary>
internal static class SourceHash
{
    private static readonly string[] Shared = ["Art", "Kit", "House", Path.Combine("data", "svg")];
    private static readonly ConcurrentDictionary<string, string> Drawings = [];
    private static readonly Lazy<string> SharedHash = new(() => Of(
    [
        ProjectFolder.At("package-lock.json"),
        ProjectFolder.At("..", "Directory.Packages.props"),
        FormatFile("PackedSprite.cs"),
        FormatFile("PackedFont.cs"),
        .. Shared.SelectMany(folder => FilesIn(ProjectFolder.At(folder), SearchOption.AllDirectories)),
    ]));

    /// <summary>The engine's code that defines how an entry is stored.</summary>
    public static string FormatFile(string name) => ProjectFolder.At("..", "src", "Engine", "Assets", name);

    public static string OfDrawings(string folder) => Drawings.GetOrAdd(folder, _ =>
    {
        var files = FilesIn(folder, SearchOption.AllDirectories).ToList();
        var root = new DirectoryInfo(ProjectFolder.At());
        for (var above = new DirectoryInfo(folder).Parent; above is not null && above.FullName != root.FullName; above = above.Parent)
        {
            files.AddRange(FilesIn(above.FullName, SearchOption.TopDirectoryOnly));
        }
        string machine = ProjectFolder.MachineData(Path.GetFileName(folder));
        if (File.Exists(machine))
        {
            files.Add(machine);
        }
        return SharedHash.Value + Of(files);
    });

    public static string Of(IEnumerable<string> files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in files)
        {
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    private static IEnumerable<string> FilesIn(string folder, SearchOption depth) =>
        Directory.EnumerateFiles(folder, "*", depth).Order(StringComparer.Ordinal);
}
