/*
 * Gives the strict counterpart to JsonUtil's lenient reads: the typed methods go through Require,
 * which throws when the key is absent, its value is JSON null or the node is no object.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Reads the keys that a document must have. Without them it fails, telling which one is missing.</summary>
internal static class Json
{
    public static JsonNode Require(JsonNode? data, string key) =>
        (data as JsonObject)?[key] ?? throw new FormatException($"The machine's configuration lacks \"{key}\".");

    public static string RequireText(JsonNode? data, string key) => Require(data, key).GetValue<string>();

    /// <summary>
    /// Takes 5, but rejects 2.5 and the text "5".
    /// </summary>
    public static int RequireInt(JsonNode? data, string key) => Require(data, key) is JsonValue value
        && value.GetValueKind() == JsonValueKind.Number && value.TryGetValue(out int number)
            ? number
            : throw new FormatException($"\"{key}\" in the machine's configuration is no whole number.");

    /// <summary>
    /// Parses the value's text, so 1.5 and "1.5" both pass; the invariant culture keeps the dot a
    /// decimal point everywhere.
    /// </summary>
    public static float RequireFloat(JsonNode? data, string key) =>
        float.Parse(Require(data, key).ToString(), CultureInfo.InvariantCulture);
}
