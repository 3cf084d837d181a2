using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>
/// The states of an <see cref="Animator"/>. Many templates share one: it moves their children by name.
/// </summary>
public sealed class AnimatorData(string name) : IAsset
{
    public string Name { get; } = name;

    /// <summary>The first plays whenever the animator is shown, unless an integer asks for it.</summary>
    public IReadOnlyList<AnimatorState> States { get; init; } = [];

    public static AnimatorData Read(string name, JsonObject json) => new(name)
    {
        States = [.. json["states"]!.AsArray().Select(state => AnimatorState.Read(state!.AsObject()))],
    };

    public JsonObject Write() => new()
    {
        ["states"] = new JsonArray([.. States.Select(state => (JsonNode)state.Write())]),
    };
}
