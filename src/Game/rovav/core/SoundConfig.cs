using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Which resource a sound's name stands for.</summary>
public sealed class SoundConfig
{
    private readonly Dictionary<string, string> _PathMap = [];

    /// <param name="content">A JSON array of objects with "name" and "path".</param>
    public SoundConfig(string content)
    {
        foreach (var item in JsonNode.Parse(content)!.AsArray())
        {
            var (name, path) = ((string)item!["name"]!, (string)item["path"]!);
            if (name != "" && path != "")
            {
                _PathMap[name] = path;
            }
        }
    }

    public string? GetPath(string? name) => name is null ? null : _PathMap.GetValueOrDefault(name);

    public void Clear() => _PathMap.Clear();
}
