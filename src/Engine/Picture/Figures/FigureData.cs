/*
 * Holds a figure's parts and named animations and turns them to and from JSON arrays in which a
 * value's place gives its meaning. Read goes through ReadPart, ReadAnimation and ReadMotion, and
 * Write mirrors them through WritePart and WriteAnimation, so a change to the layout must be made
 * on both sides. Motions and joints refer to a part by its index in Parts, so reordering the parts
 * breaks them.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>The parts of a figure and its animations by name.</summary>
public sealed class FigureData(string name) : IAsset
{
    public string Name { get; } = name;

    public IReadOnlyList<FigurePart> Parts { get; init; } = [];

    /// <summary>
    /// Figure takes the first of the values to decide which parts show at rest, so their order
    /// matters.
    /// </summary>
    public IReadOnlyDictionary<string, FigureAnimation> Animations { get; init; } =
        new Dictionary<string, FigureAnimation>();

    /// <summary>
    /// Carries the name alone; parts and animations keep their empty defaults.
    /// </summary>
    public static FigureData Reference(string key) => new(key);

    /// <summary>
    /// Reads "parts": [[picture's key, x, y, 1 if it adds light, for a limb its parent and its joint's x and y]] and
    /// "animations": {name: [seconds, motions...]}, each motion being [part, {property: [time, easing, values...]...}].
    /// </summary>
    public static FigureData Read(string name, JsonElement json) => new(name)
    {
        Parts = [.. json.GetProperty("parts").EnumerateArray().Select(ReadPart)],
        Animations = json.GetProperty("animations").EnumerateObject().ToDictionary(
            pair => pair.Name, pair => ReadAnimation(pair.Name, pair.Value)),
    };

    /// <summary>
    /// Leaves out the name, which Read takes separately.
    /// </summary>
    public JsonObject Write() => new()
    {
        ["parts"] = new JsonArray([.. Parts.Select(WritePart)]),
        ["animations"] = new JsonObject(Animations.Select(pair =>
            KeyValuePair.Create(pair.Key, (JsonNode?)WriteAnimation(pair.Value)))),
    };

    private static FigurePart ReadPart(JsonElement json)
    {
        // Any other length is read as 7 values, so 5 or 6 throw.
        const int withoutJoint = 4;
        return new FigurePart(
            Assets.Get<Sprite>(json[0].GetString()!),
            new Vector2(json[1].GetSingle(), json[2].GetSingle()),
            json[3].GetInt32() == 1,
            json.GetArrayLength() == withoutJoint ? null
                : new FigureJoint(json[4].GetInt32(), new Vector2(json[5].GetSingle(), json[6].GetSingle())));
    }

    private static JsonArray WritePart(FigurePart part)
    {
        var json = new JsonArray(part.Sprite?.Name, part.Position.X, part.Position.Y, part.AddsLight ? 1 : 0);
        if (part.Joint is { } joint)
        {
            // The cast picks the plain Add over the generic one.
            json.Add((JsonNode)joint.Parent);
            json.Add((JsonNode)joint.Position.X);
            json.Add((JsonNode)joint.Position.Y);
        }
        return json;
    }

    private static FigureAnimation ReadAnimation(string name, JsonElement json) =>
        new(name, json[0].GetSingle(), [.. json.EnumerateArray().Skip(1).Select(ReadMotion)]);

    private static FigureMotion ReadMotion(JsonElement json)
    {
        // Slots without a curve stay null, and FigureMotion.At then uses 0 for moves and rotation,
        // 1 for scale and colour.
        var curves = new FigureCurve?[FigureMotion.Properties];
        foreach (var property in json[1].EnumerateObject())
        {
            // The property's name is its slot: "4": [0, 1, 0, 1, 1, 90] turns the part evenly from
            // 0 to 90 degrees, 45 at half time. Names outside 0 to 8 throw.
            curves[int.Parse(property.Name, CultureInfo.InvariantCulture)] =
                new FigureCurve([.. property.Value.EnumerateArray().Select(number => number.GetSingle())]);
        }
        return new FigureMotion(json[0].GetInt32(), curves);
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
