using Rovav.Engine;
using Rovav.Server;

namespace Rovav.Desktop;

/// <summary>The package that the game has before any download.</summary>
public static class BuiltInPackage
{
    /// <summary>Its file; null when it is missing.</summary>
    public static string? Find()
    {
        if (ContentFolder.Find() is not { } folder)
        {
            return null;
        }
        string packages = Path.Combine(folder, "packages");
        var builtIn = PackageInfo.Read(File.ReadAllBytes(Path.Combine(packages, "index.json")))
            .FirstOrDefault(package => package.Label == Assets.BuiltInLabel);
        return builtIn is null ? null : Path.Combine(packages, builtIn.File);
    }
}
