using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>The parts of a figure and its animations by name.</summary>
public sealed class FigureData(string name) : IAsset
{
    public string Name { get; } = name;

    public IReadOnlyList<FigurePart> Parts { get; init; } = [];

    public IReadOnlyDictionary<string, FigureAnimation> Animations { get; init; } =
        new Dictionary<string, FigureAnimation>();

    public static FigureData Reference(string key) => new(key);

    /// <summary>
    /// Reads "parts": [[picture's key, x, y, 1 if it adds light]] and "animations": {name: [seconds, motions...]}, each
    /// motion being [part, {property: [time, easing, values...]...}].
    /// </summary>
    public static FigureData Read(string name, JsonObject json) => new(name)
    {
        Parts = [.. json["parts"]!.AsArray().Select(part => ReadPart(part!.AsArray()))],
        Animations = json["animations"]!.AsObject().ToDictionary(
            pair => pair.Key, pair => ReadAnimation(pair.Key, pair.Value!.AsArray())),
    };

    public JsonObject Write() => new()
    {
        ["parts"] = new JsonArray([.. Parts.Select(part =>
            new JsonArray(part.Sprite?.Name, part.Position.X, part.Position.Y, part.AddsLight ? 1 : 0))]),
        ["animations"] = new JsonObject(Animations.Select(pair =>
            KeyValuePair.Create(pair.Key, (JsonNode?)WriteAnimation(pair.Value)))),
    };

    private static FigurePart ReadPart(JsonArray json)
    {
        string key = (string)json[0]!;
        var sprite = Assets.Get<Sprite>(key);
        return new FigurePart(sprite, new Vector2((float)json[1]!, (float)json[2]!), (int)json[3]! == 1);
    }

    private static FigureAnimation ReadAnimation(string name, JsonArray json) =>
        new(name, (float)json[0]!, [.. json.Skip(1).Select(motion => ReadMotion(motion!.AsArray()))]);

    private static FigureMotion ReadMotion(JsonArray json)
    {
        var curves = new FigureCurve?[FigureMotion.Properties];
        foreach (var (property, keys) in json[1]!.AsObject())
        {
            curves[int.Parse(property, CultureInfo.InvariantCulture)] =
                new FigureCurve([.. keys!.AsArray().Select(number => (float)number!)]);
        }
        return new FigureMotion((int)json[0]!, curves);
    }

    private static JsonArray WriteAnimation(FigureAnimation animation)
    {
        var json = new JsonArray(animation.Seconds);
        foreach (var motion in animation.Motions)
        {
            var curves = new JsonObject();
            for (int i = 0; i < FigureMotion.Properties; i++)
            {
                if (motion.Curves[i] is { } curve)
                {
                    curves[i.ToString(CultureInfo.InvariantCulture)] =
                        new JsonArray([.. curve.Numbers.Select(number => (JsonNode)number)]);
                }
            }
            json.Add((JsonNode)new JsonArray(motion.Part, curves));
        }
        return json;
    }
}
