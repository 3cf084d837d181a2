/*
 * Reads a JSON array into a dictionary from sound name to path, which GetPath looks up with exact
 * case; a null or unknown name gives null.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A package's sounds: the key for each name.</summary>
public class SoundConfig
{
    private readonly Dictionary<string, string> _PathMap = [];

    public SoundConfig(string content) => Init(JsonNode.Parse(content)!);

    public virtual void Init(JsonNode config)
    {
        foreach (var item in config.AsArray())
        {
            string name = Json.RequireText(item, "name");
            string path = Json.RequireText(item, "path");
            // Items with an empty name or path are skipped. A name that comes twice throws.
            if (name != "" && path != "")
            {
                _PathMap.Add(name, path);
            }
        }
    }

    public string? GetPath(string? name) => name is null ? null : _PathMap.GetValueOrDefault(name);

    public void Clear() => _PathMap.Clear();
}
