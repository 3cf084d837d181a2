using System.Collections;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>Writes the values of template settings; assets are written as their keys and found by them.</summary>
internal static class AssetJson
{
    public static bool CanConvert(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        return type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Vector2)
            || type == typeof(Vector4) || type == typeof(Color) || typeof(IAsset).IsAssignableFrom(type)
            || typeof(EngineObject).IsAssignableFrom(type)
            || (ElementOf(type) is { } element && CanConvert(element));
    }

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

    public static object? Read(JsonNode? json, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (json is null)
        {
            return null;
        }
        if (type.IsEnum)
        {
            return Enum.Parse(type, (string)json!);
        }
        if (type == typeof(Vector2))
        {
            return new Vector2((float)json[0]!, (float)json[1]!);
        }
        if (type == typeof(Vector4))
        {
            return new Vector4((float)json[0]!, (float)json[1]!, (float)json[2]!, (float)json[3]!);
        }
        if (type == typeof(Color))
        {
            return new Color((float)json[0]!, (float)json[1]!, (float)json[2]!, (float)json[3]!);
        }
        if (type == typeof(Material))
        {
            return ReadMaterial(json.AsObject());
        }
        if (typeof(IAsset).IsAssignableFrom(type))
        {
            return FindAsset((string)json!, type);
        }
        if (typeof(EngineObject).IsAssignableFrom(type))
        {
            return new ObjectLink((string)json["path"]!, (string?)json["component"]);
        }
        if (ElementOf(type) is { } element)
        {
            var items = json.AsArray();
            var array = Array.CreateInstance(element, items.Count);
            for (int index = 0; index < items.Count; index++)
            {
                array.SetValue(Read(items[index], element), index);
            }
            return array;
        }
        return json.Deserialize(type);
    }

    private static IAsset? FindAsset(string key, Type type)
    {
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

    private static Material ReadMaterial(JsonObject json)
    {
        var material = new Material(Enum.Parse<MaterialEffect>((string)json["effect"]!))
        {
            Tint = (Color)Read(json["tint"], typeof(Color))!,
        };
        foreach (var (key, number) in json)
        {
            if (key.StartsWith('_'))
            {
                material[key] = (float)number!;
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
