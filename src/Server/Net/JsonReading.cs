using System.Globalization;
using System.Text.Json;

namespace Rovav.Server.Net;

/// <summary>Reads members sent by a client: a missing or unfitting one counts as absent.</summary>
public static class JsonReading
{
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
}
