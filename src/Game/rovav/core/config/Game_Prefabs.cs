using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Extra templates to place on the machine's screen, by the name of the object.</summary>
public sealed class Game_Prefabs
{
    public Game_Prefabs()
    {
    }

    public Game_Prefabs(JsonNode data)
    {
        game_prefabs = [];
        foreach (var element in data.AsArray())
        {
            if (JsonUtil.GetJsonData(element, "data") is { } prefab)
            {
                game_prefabs.Add(JsonUtil.GetString(element, "object_name", ""), Prefabs.Read(prefab));
            }
        }
    }

    public Dictionary<string, Prefabs>? game_prefabs { get; }

    public Prefabs? Find(string name) => game_prefabs?.GetValueOrDefault(name);
}

/// <param name="res_path">Key of the template.</param>
/// <param name="transform_data">Where it goes.</param>
public sealed record Prefabs(string? res_path, Transform_Data transform_data)
{
    public static Prefabs Read(JsonNode data) => new(
        JsonUtil.GetString(data, "res_path"), Transform_Data.Read(JsonUtil.GetJsonData(data, "transform_data")));
}

/// <param name="parent">Name of the object to put it under.</param>
/// <param name="offset_postion">Within the parent.</param>
/// <param name="scale">Of the placed object.</param>
public sealed record Transform_Data(string parent, Vector2 offset_postion, Vector2 scale)
{
    public static Transform_Data Read(JsonNode? data)
    {
        var position = JsonUtil.GetVector3(data, "offset_position");
        var scale = JsonUtil.GetVector3(data, "scale", 1, 1, 1);
        return new Transform_Data(
            JsonUtil.GetString(data, "parent", "Base_Plane"),
            new Vector2(position.X, position.Y),
            new Vector2(scale.X, scale.Y));
    }
}
