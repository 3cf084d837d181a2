using System.Text.Json;

namespace Rovav.Content.Art;

/// <summary>
/// The drawings of Noto Emoji: some 3,700 detailed objects, animals and foods by name. The package is one large
/// JSON file with the inside of an SVG per icon, so it is parsed once and only needed while content is built.
/// </summary>
public sealed class IconSet : IDisposable
{
    private readonly JsonDocument _document;
    private readonly JsonElement _icons;
    private readonly int _size;

    public IconSet()
    {
        using var file = File.OpenRead(ProjectFolder.Package("@iconify-json/noto", "icons.json"));
        _document = JsonDocument.Parse(file);
        _icons = _document.RootElement.GetProperty("icons");
        _size = _document.RootElement.GetProperty("height").GetInt32();
    }

    public IEnumerable<string> Names => _icons.EnumerateObject().Select(icon => icon.Name);

    /// <param name="name">As in <see cref="Names"/>, for example <c>hot-pepper</c>.</param>
    public SKImage Render(string name, int pixels) => SvgPicture.Render(GetSvg(name), pixels);

    public void Dispose() => _document.Dispose();

    private string GetSvg(string name)
    {
        if (!_icons.TryGetProperty(name, out var icon))
        {
            throw Emblems.Has(name)
                ? new KeyNotFoundException(
                    $"There is no icon '{name}', but an emblem: Motif.Emblem(\"{name}\", material).")
                : Art.Names.Unknown("icon", name, Names);
        }
        string body = icon.GetProperty("body").GetString()!;
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
                 width="{_size}" height="{_size}" viewBox="0 0 {_size} {_size}">{body}</svg>
            """;
    }
}
