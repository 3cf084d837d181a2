namespace Rovav.Content.Art;

/// <summary>
/// Finds a picture by name: first among the drawings of our own in data/svg, then in the icon set.
/// So a stock icon is replaced everywhere by adding a file of the same name. Several threads may use it at once.
/// </summary>
public static class ArtSource
{
    private static readonly Lazy<IconSet> Icons = new(() => new IconSet());

    /// <summary>A square picture with a transparent background. The caller disposes it.</summary>
    public static SKImage Render(string name, int pixels)
    {
        string ownDrawing = ProjectFolder.At("data", "svg", name + ".svg");
        return File.Exists(ownDrawing)
            ? SvgPicture.Render(File.ReadAllText(ownDrawing), pixels)
            : Icons.Value.Render(name, pixels);
    }

    /// <summary>Icons whose names contain a word.</summary>
    public static IEnumerable<string> Find(string word) =>
        Icons.Value.Names.Where(name => name.Contains(word, StringComparison.Ordinal));
}
