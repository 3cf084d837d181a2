using System.Text.Json;
using System.Text.RegularExpressions;
using Rovav.Content.Kit;

namespace Rovav.Content.Art;

/// <summary>
/// Some 4,100 outlines of animals, weapons, tools and ornaments by name. They have no colours of their own: cast them
/// in a material, bend them as neon, or blur them as far scenery. Several threads may use them at once.
/// </summary>
public static partial class Emblems
{
    private static readonly Lazy<Dictionary<string, string>> Bodies = new(Read);

    /// <summary>The outline, as large as the box allows and centred in it. The caller disposes it.</summary>
    /// <param name="isMirrored">Looks the other way.</param>
    public static SKPath Shape(string name, SKRect box, bool isMirrored = false)
    {
        string body = Bodies.Value.GetValueOrDefault(name) ?? throw Names.Unknown("emblem", name, Bodies.Value.Keys);

        // Each part is parsed alone, as a part may begin with a relative move.
        using var builder = new SKPathBuilder();
        foreach (Match data in PathData().Matches(body))
        {
            using var part = Shapes.FromSvg(data.Value);
            builder.AddPath(part);
        }
        using var whole = builder.Detach();
        using var turned = Shapes.Transform(whole, SKMatrix.CreateScale(isMirrored ? -1 : 1, 1));
        return Shapes.Fit(turned, box);
    }

    public static bool Has(string name) => Bodies.Value.ContainsKey(name);

    /// <summary>Emblems whose names contain a word.</summary>
    public static IEnumerable<string> Find(string word) =>
        Bodies.Value.Keys.Where(name => name.Contains(word, StringComparison.Ordinal));

    private static Dictionary<string, string> Read()
    {
        using var file = File.OpenRead(ProjectFolder.Package("@iconify-json/game-icons", "icons.json"));
        using var document = JsonDocument.Parse(file);
        return document.RootElement.GetProperty("icons").EnumerateObject()
            .ToDictionary(icon => icon.Name, icon => icon.Value.GetProperty("body").GetString()!);
    }

    [GeneratedRegex("""(?<= d=")[^"]+""")]
    private static partial Regex PathData();
}
