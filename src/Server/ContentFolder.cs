namespace Rovav.Server;

/// <summary>The built content: beside the program, or in the source tree that the program was built in.</summary>
public static class ContentFolder
{
    public static string? Find()
    {
        string beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (IsBuilt(beside))
        {
            return beside;
        }

        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            string built = Path.Combine(at.FullName, "content", "out");
            if (IsBuilt(built))
            {
                return built;
            }
        }

        return null;
    }

    /// <summary>Whether it has the list of packages, without which no client gets past its loading screen.</summary>
    public static bool IsBuilt(string folder) => File.Exists(Path.Combine(folder, "packages", "index.json"));
}
