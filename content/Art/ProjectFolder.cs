namespace Rovav.Content.Art;

/// <summary>Finds the project's own files from wherever the program is started.</summary>
public static class ProjectFolder
{
    private static readonly string Root = FindRoot();

    /// <summary>A path below the project folder, for example <c>At("data", "sounds")</c>.</summary>
    public static string At(params ReadOnlySpan<string> parts) => Path.Combine([Root, .. parts]);

    public static string ReadText(params ReadOnlySpan<string> parts) => File.ReadAllText(At(parts));

    /// <summary>What the server knows about a machine.</summary>
    public static string MachineData(string machine) =>
        At("..", "src", "Server", "Machines", "Games", machine, machine + ".json");

    /// <summary>The lines of the machines whose data have none.</summary>
    public static string CommonLines => At("..", "src", "Server", "Data", "lines50.json");

    /// <summary>A path below an installed npm package.</summary>
    public static string Package(string package, params ReadOnlySpan<string> parts)
    {
        string file = At(["node_modules", .. package.Split('/'), .. parts]);
        return File.Exists(file)
            ? file
            : throw new FileNotFoundException($"{package} is not installed. Run 'npm ci' in the project folder.");
    }

    /// <summary>
    /// The nearest folder above the program that holds package.json, or whose "content" does: other tools of the
    /// repository use these classes too.
    /// </summary>
    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            foreach (string root in (string[])[folder.FullName, Path.Combine(folder.FullName, "content")])
            {
                if (File.Exists(Path.Combine(root, "package.json")))
                {
                    return root;
                }
            }
        }
        throw new DirectoryNotFoundException("No folder above the program holds package.json.");
    }
}
