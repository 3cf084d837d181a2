/*
 * Turns a JSON array of animations into a dictionary from name to picture paths and scale, which
 * the getters then read. The constructor parses and fills it at once. Names keep their case and
 * must be asked for exactly, while paths are lowered as they are stored.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A package's animations: the pictures for each name, or the one template of a figure.</summary>
public sealed class AnimationConfig
{
    private readonly Dictionary<string, AnimationConfigData> _animations = [];

    public AnimationConfig(string content) => Init(JsonNode.Parse(content)!);

    public void Init(JsonNode config)
    {
        foreach (var item in config.AsArray())
        {
            Add(item!);
        }
    }

    /// <summary>
    /// A name that is already held throws, so reading the same config again needs Clear first.
    /// </summary>
    public void Add(JsonNode item) => _animations.Add(
        Json.RequireText(item, "name"),
        new AnimationConfigData(
            [.. Json.Require(item, "path").AsArray().Select(path => path!.GetValue<string>().ToLowerInvariant())],
            JsonUtil.GetFloat(item, "scale", 1)));

    public List<string>? GetPathList(string? name) => name is null ? null : _animations.GetValueOrDefault(name)?.path;

    /// <summary>0 for an unknown name.</summary>
    public float GetScale(string? name) => name is null ? 0 : _animations.GetValueOrDefault(name)?.scale ?? 0;

    public void Clear() => _animations.Clear();

    public sealed record AnimationConfigData(List<string> path, float scale);
}
