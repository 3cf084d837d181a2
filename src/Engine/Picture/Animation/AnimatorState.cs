using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>Movements that play together; at their end things stay as they are.</summary>
public sealed record AnimatorState(string Name, float Seconds, params IReadOnlyList<AnimatorMove> Moves)
{
    /// <summary>The integer that starts this state when it becomes <see cref="Value"/>; empty for none.</summary>
    public string Integer { get; init; } = "";

    public int Value { get; init; }

    public bool Loops { get; init; }

    /// <summary>The state that follows; empty for none.</summary>
    public string Next { get; init; } = "";

    internal static AnimatorState Read(JsonObject json) => new(
        (string)json["name"]!,
        (float)json["seconds"]!,
        [.. json["moves"]!.AsArray().Select(move => AnimatorMove.Read(move!.AsArray()))])
    {
        Integer = (string)json["integer"]!,
        Value = (int)json["value"]!,
        Loops = (bool)json["loops"]!,
        Next = (string)json["next"]!,
    };

    internal JsonObject Write() => new()
    {
        ["name"] = Name,
        ["seconds"] = Seconds,
        ["moves"] = new JsonArray([.. Moves.Select(move => (JsonNode)move.Write())]),
        ["integer"] = Integer,
        ["value"] = Value,
        ["loops"] = Loops,
        ["next"] = Next,
    };
}
