using System.Globalization;
using System.Text.Json;

namespace Rovav.Server.Net;

/// <summary>Reads members sent by a client: a missing or unfitting one counts as absent.</summary>
public static class JsonReading
{
    /// <summary>
    /// The same data, of which anything can be read without an error. A text with half a character in it counts as
    /// absent, and of several members with one name the last holds.
    /// </summary>
    public static JsonElement Readable(this JsonElement data) => JsonElement.Parse(Copy(data)?.ToJsonString() ?? "null");

    public static JsonElement? Member(this JsonElement data, string name) =>
        data.ValueKind == JsonValueKind.Object && data.TryGetProperty(name, out var value)
        && value.ValueKind != JsonValueKind.Null
            ? value
            : null;

    public static string? Text(this JsonElement data, string name) =>
        data.Member(name) is not { } value ? null
        : value.ValueKind == JsonValueKind.String ? value.GetString()
        : value.ValueKind == JsonValueKind.Number ? value.GetRawText()
        : null;

    /// <summary>An element of a list, if it is a whole number.</summary>
    public static int? Int(this JsonElement item) =>
        item.ValueKind == JsonValueKind.Number && item.TryGetInt32(out var number) ? number : null;

    public static long Long(this JsonElement data, string name, long fallback = 0) =>
        long.TryParse(data.Text(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : fallback;

    public static int Int(this JsonElement data, string name, int fallback = 0) =>
        data.Long(name, fallback) is >= int.MinValue and <= int.MaxValue and var number ? (int)number : fallback;

    private static JsonNode? Copy(JsonElement data)
    {
        switch (data.ValueKind)
        {
            case JsonValueKind.Object:
                var members = new JsonObject();
                foreach (var member in data.EnumerateObject())
                {
                    if (Read(() => member.Name) is { } name)
                    {
                        members[name] = Copy(member.Value);
                    }
                }

                return members;
            case JsonValueKind.Array:
                return new JsonArray([.. data.EnumerateArray().Select(Copy)]);
            case JsonValueKind.String:
                return Read(data.GetString);
            default:
                return JsonValue.Create(data);
        }
    }

    private static string? Read(Func<string?> text)
    {
        try
        {
            return text();
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }
}
