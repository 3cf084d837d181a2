using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The resources of an animation: one figure's template, or the pictures shown one after another.</summary>
public sealed class AnimationConfig
{
    private readonly Dictionary<string, AnimationConfigData> _animations = [];

    /// <param name="content">A JSON array of objects with "name", "path" (an array) and, if not 1, "scale".</param>
    public AnimationConfig(string content)
    {
        foreach (var item in JsonNode.Parse(content)!.AsArray())
        {
            _animations[(string)item!["name"]!] = new AnimationConfigData(
                [.. item["path"]!.AsArray().Select(path => ((string)path!).ToLowerInvariant())],
                (float?)item["scale"] ?? 1);
        }
    }

    public sealed record AnimationConfigData(List<string> path, float scale);

    public List<string>? GetPathList(string? name) =>
        name is null ? null : _animations.GetValueOrDefault(name)?.path;

    /// <summary>0 for an unknown name.</summary>
    public float GetScale(string? name) => name is null ? 0 : _animations.GetValueOrDefault(name)?.scale ?? 0;

    public void Clear() => _animations.Clear();
}
