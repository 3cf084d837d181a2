using SkiaSharp;

namespace Rovav.Content.Art;

/// <summary>
/// Finds a picture by name: first among the drawings of our own in data/svg, then in the icon set.
/// So a stock icon is replaced in every machine by adding a file of the same name. Several threads may use it at once.
/// </summary>
public sealed class ArtSource : IDisposable
{
    private readonly IconSet _icons = new();

    /// <summary>A square picture with a transparent background. The caller disposes it.</summary>
    public SKImage Render(string name, int pixels)
    {
        string ownDrawing = ProjectFolder.At("data", "svg", name + ".svg");
        return File.Exists(ownDrawing)
            ? SvgPicture.Render(File.ReadAllText(ownDrawing), pixels)
            : _icons.Render(name, pixels);
    }

    /// <summary>Icons whose names contain a word.</summary>
    public IEnumerable<string> Find(string word) =>
        _icons.Names.Where(name => name.Contains(word, StringComparison.Ordinal));

    public void Dispose() => _icons.Dispose();
}
