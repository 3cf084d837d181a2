/*
 * Finds the build's output folder by climbing from the test binaries, and the built-in package
 * through the index there.
 */
using Rovav.Engine;

namespace Rovav.Game.Tests;

/// <summary>The packages that the build has made.</summary>
internal static class BuiltContent
{
    public static string Folder { get; } = Find();

    /// <summary>
    /// Static initialisers run in textual order, so this must stay below Folder, which it reads.
    /// </summary>
    public static string BuiltInPackage { get; } = Path.Combine(
        Folder,
        "packages",
        PackageInfo.Read(File.ReadAllBytes(Path.Combine(Folder, "packages", "index.json")))
            .First(package => package.Label == Assets.BuiltInLabel).File);

    private static string Find()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(at.FullName, "content", "out")))
        {
            at = at.Parent ?? throw new DirectoryNotFoundException("content/out isn't built.");
        }
        return Path.Combine(at.FullName, "content", "out");
    }
}
