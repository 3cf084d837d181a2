using Rovav.Engine;

namespace Rovav.Desktop;

/// <summary>The built content: beside the program, or in the source tree that the program was built in.</summary>
public static class ContentFolder
{
    public static string? Find()
    {
        string beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside))
        {
            return beside;
        }
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            string built = Path.Combine(at.FullName, "content", "out");
            if (Directory.Exists(built))
            {
                return built;
            }
        }
        return null;
    }

    /// <summary>The file of the package that the game has before any download.</summary>
    public static string? FindBuiltInPackage()
    {
        if (Find() is not { } folder)
        {
            return null;
        }
        string packages = Path.Combine(folder, "packages");
        var builtIn = PackageInfo.Read(File.ReadAllBytes(Path.Combine(packages, "index.json")))
            .FirstOrDefault(package => package.Label == Assets.BuiltInLabel);
        return builtIn is null ? null : Path.Combine(packages, builtIn.File);
    }
}
