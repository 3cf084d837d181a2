namespace VELKAssets;

/// <summary>The paths that the program carries in one place, from a list made when it was built.</summary>
public sealed class FileChecker(IEnumerable<string> files)
{
    private readonly List<string> _FileList = [.. files];

    public static FileChecker GetInstance(string filePath) =>
        new(FileUtils.LoadJsonFromResources(filePath).AsArray().Select(item => item!.ToString()));

    public bool Contains(string localPath) => _FileList.Contains(localPath);

    /// <summary>The lobby's files, one a line.</summary>
    public override string ToString() =>
        string.Concat(_FileList.Where(file => file.Contains("lobby")).Select(file => file + "\n"));
}
