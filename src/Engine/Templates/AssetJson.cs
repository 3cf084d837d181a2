/*
 * Turns single property values into JSON and back for PropertySet and TemplateNode. Writing goes
 * by the runtime type of the value, reading by the declared type of the property, so the JSON
 * needs no type tags. References between objects pass through as ObjectLink: they are made during
 * capture, and reading gives them back unresolved, for TemplateNode to resolve once the tree
 * stands. A new kind of value needs a place in CanConvert, Write and Read alike.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>Writes the values of template settings; assets are written as their keys and found by them.</summary>
internal static class AssetJson
{
    /// <summary>
    /// Decides which properties PropertySet takes up; one refused here is left out without a
    /// message. Lists count by their element type at any depth: float[][] leads to float[] and then
    /// to float, which is primitive.
    /// </summary>
    public static bool CanConvert(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        return type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Vector2)
            || type == typeof(Vector4) || type == typeof(Color) || typeof(IAsset).IsAssignableFrom(type)
            || typeof(EngineObject).IsAssignableFrom(type)
            || (ElementOf(type) is { } element && CanConvert(element));
    }

    /// <summary>
    /// The order of the arms matters. A string is also enumerable and would otherwise be taken
    /// apart into characters, and a Material is caught before the asset arm, so that its contents
    /// are written and not just a name. An EngineObject that gets this far wasn't turned into a
    /// link, so it throws.
    /// </summary>
    public static JsonNode? Write(object? value) => value switch
    {
        null => null,
        bool flag => flag,
        string text => text,
        float number => number,
        double number => number,
        int number => number,
        long number => number,
        Enum name => name.ToString(),
        Vector2 vector => new JsonArray(vector.X, vector.Y),
        Vector4 vector => new JsonArray(vector.X, vector.Y, vector.Z, vector.W),
        Color color => new JsonArray(color.R, color.G, color.B, color.A),
        Material material => WriteMaterial(material),
        IAsset asset => asset.Name,
        ObjectLink link => new JsonObject { ["path"] = link.Path, ["component"] = link.ComponentType },
        EngineObject other => throw new InvalidOperationException($"{other} lies outside the template."),
        IEnumerable items => new JsonArray([.. items.Cast<object?>().Select(Write)]),
        _ => throw new NotSupportedException($"Templates can't hold {value.GetType()}."),
    };

    public static object? Read(JsonElement json, Type type)
    {
        // An int? takes the int branch, since reflection accepts a boxed int for an int? property.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (json.ValueKind == JsonValueKind.Null)
        {
            return null;
        }
        if (type.IsEnum)
        {
            return Enum.Parse(type, json.GetString()!);
        }
        // The serializer can read these too, but its first use of a type takes long, and templates open every screen.
        if (type == typeof(float))
        {
            return json.GetSingle();
        }
        if (type == typeof(int))
        {
            return json.GetInt32();
        }
        if (type == typeof(bool))
        {
            return json.GetBoolean();
        }
        if (type == typeof(string))
        {
            return json.GetString();
        }
        if (type == typeof(Vector2))
        {
            return new Vector2(json[0].GetSingle(), json[1].GetSingle());
        }
        if (type == typeof(Vector4))
        {
            return new Vector4(json[0].GetSingle(), json[1].GetSingle(), json[2].GetSingle(), json[3].GetSingle());
        }
        if (type == typeof(Color))
        {
            return new Color(json[0].GetSingle(), json[1].GetSingle(), json[2].GetSingle(), json[3].GetSingle());
        }
        if (type == typeof(Material))
        {
            return ReadMaterial(json);
        }
        if (typeof(IAsset).IsAssignableFrom(type))
        {
            return FindAsset(json.GetString()!, type);
        }
        if (typeof(EngineObject).IsAssignableFrom(type))
        {
            // The objects aren't built yet, so this stays a link. A null component means the
            // object itself.
            return new ObjectLink(json.GetProperty("path").GetString()!, json.GetProperty("component").GetString());
        }
        if (ElementOf(type) is { } element)
        {
            // An array serves read-only lists too: [1, 2] for a read-only list of int becomes an
            // int[] of length 2.
            var array = Array.CreateInstance(element, json.GetArrayLength());
            int index = 0;
            foreach (var item in json.EnumerateArray())
            {
                array.SetValue(Read(item, element), index++);
            }
            return array;
        }
        // Types without a branch above end here, such as long and double.
        return json.Deserialize(type);
    }

    private static IAsset? FindAsset(string key, Type type)
    {
        // A key that finds nothing is logged and gives null, so reading the template goes on.
        var asset = Assets.Find(key, type);
        if (asset is null)
        {
            Log.Missing(key);
        }
        return asset;
    }

    private static JsonObject WriteMaterial(Material material)
    {
        var json = new JsonObject { ["effect"] = material.Effect.ToString(), ["tint"] = Write(material.Tint) };
        foreach (var (setting, number) in material.Numbers)
        {
            json[setting] = number;
        }
        return json;
    }

    private static Material ReadMaterial(JsonElement json)
    {
        var material = new Material(Enum.Parse<MaterialEffect>(json.GetProperty("effect").GetString()!))
        {
            Tint = (Color)Read(json.GetProperty("tint"), typeof(Color))!,
        };
        foreach (var setting in json.EnumerateObject())
        {
            // The numbers lie beside effect and tint in one object, and the underscore tells them
            // apart: "_x": 0.5 sets material["_x"], while GetSingle would throw on the other two.
            if (setting.Name.StartsWith('_'))
            {
                material[setting.Name] = setting.Value.GetSingle();
            }
        }
        return material;
    }

    /// <summary>The element type of an array or a read-only list.</summary>
    private static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType
            && type.GetGenericTypeDefinition() == typeof(IReadOnlyList<>) ? type.GetGenericArguments()[0]
        : null;
}
