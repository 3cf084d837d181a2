/*
 * Reads values out of JSON nodes for the model classes. GetInt and its siblings go through Get,
 * which looks the key up with Contains, hands the member to a reader and turns an exception into a
 * log entry and the default. The readers take the characters from Text and parse them with the
 * invariant culture, so the device's language has no effect. The list helpers call the same
 * readers for their elements but without Get, so one bad element fails the whole list.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using VELKRovav;

/// <summary>
/// Reads JSON from outside. The getters by key never fail: what is absent, null or unreadable gives the default.
/// Numbers are read from their text, so 12 and "12" are the same. The helpers for lists pass errors on.
/// </summary>
public static class JsonUtil
{
    /// <summary>
    /// The index is the element's place in the array, from 0; the node is null where the array
    /// holds a JSON null.
    /// </summary>
    public delegate T ParserDelegate<out T>(int index, JsonNode? node);

    /// <summary>
    /// Allows a sign and surrounding spaces, but no point, separator or exponent.
    /// </summary>
    private const NumberStyles Integer = NumberStyles.Integer;
    /// <summary>
    /// Accepts a point, an exponent and commas between digits as well, so "1,234.5" is 1234.5.
    /// </summary>
    private const NumberStyles Float = NumberStyles.Float | NumberStyles.AllowThousands;

    /// <summary>
    /// A JSON null counts as absent, because the indexer gives null for both. A node that is no
    /// object makes AsObject throw, which Get turns into the default.
    /// </summary>
    public static bool Contains(JsonNode? data, string key) => data?.AsObject()[key] is not null;

    /// <summary>
    /// The number 12.0 reads as 12, since Text drops its empty fraction, but 12.5 or a value beyond
    /// int fails to parse and gives the default.
    /// </summary>
    public static int GetInt(JsonNode? data, string key, int defaultValue = 0) =>
        Get(data, key, defaultValue, "GetInt", ParseInt);

    /// <summary>Cuts fractions off.</summary>
    public static long GetLong(JsonNode? data, string key, long defaultValue = 0) =>
        Get(data, key, defaultValue, "GetLong", ParseWholeLong);

    public static string? GetString(JsonNode? data, string key) => GetString(data, key, null);

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(defaultValue))]
    public static string? GetString(JsonNode? data, string key, string? defaultValue) =>
        Get(data, key, defaultValue, "GetString", Text);

    public static float GetFloat(JsonNode? data, string key, float defaultValue = 0) =>
        Get(data, key, defaultValue, "GetFloat", ParseFloat);

    public static double GetDouble(JsonNode? data, string key, double defaultValue = 0) =>
        Get(data, key, defaultValue, "GetDouble", ParseDouble);

    /// <summary>
    /// Hands out the member itself, still attached to its parent, so a change to it changes data
    /// too.
    /// </summary>
    public static JsonNode? GetJsonData(JsonNode? data, string key) =>
        Get<JsonNode?>(data, key, null, "GetJsonData", node => node);

    /// <summary>
    /// The defaults apply only when the whole member is absent or no object. Within an object a
    /// missing coordinate is 0: {"x":1} with a default y of 5 gives (1, 0, 0).
    /// </summary>
    public static Vector3 GetVector3(JsonNode? data, string key, float x = 0, float y = 0, float z = 0) =>
        Contains(data, key) && data![key] is JsonObject member
            ? new Vector3(GetFloat(member, "x"), GetFloat(member, "y"), GetFloat(member, "z"))
            : new Vector3(x, y, z);

    /// <summary>What the device has stored under a key; none when that is empty or damaged.</summary>
    public static JsonNode? ReadStored(string key)
    {
        try
        {
            // Refusing duplicate keys makes the parser throw a JsonException, which the catch
            // below handles. Without it, JsonNode would throw another exception later, when the
            // object is first used.
            return Settings.GetString(key) is { Length: > 0 } text
                ? JsonNode.Parse(text, documentOptions: new JsonDocumentOptions { AllowDuplicateProperties = false })
                : null;
        }
        catch (JsonException error)
        {
            LumexDebug.LogWarning($"{key} is damaged: {error.Message}");
            return null;
        }
    }

    // These pass errors on. The last parameter only tells them apart from the readers of lists; it is never returned.

    public static int ParseInt(JsonNode? data, int defaultValue) => ParseInt(data!);

    /// <summary>
    /// Has the shape of ParserDelegate, so that it can be passed to ParseList; the index is not
    /// used.
    /// </summary>
    public static int ParseInt(int index, JsonNode? data) => ParseInt(data!);

    /// <summary>
    /// Stricter than GetLong: a fraction such as 1.5 throws instead of being cut, and so does a
    /// null element.
    /// </summary>
    public static long ParseLong(JsonNode? data, long defaultValue = 0) =>
        long.Parse(Text(data!), Integer, CultureInfo.InvariantCulture);

    public static float ParseFloat(JsonNode? data, float defaultValue) => ParseFloat(data!);

    public static double ParseDouble(JsonNode? data, double defaultValue) => ParseDouble(data!);

    public static string Strip(string? val) => val ?? "";

    public static List<int>? GetIntList(JsonNode? array) => ParseList(array, ParseInt);

    /// <summary>Null for an empty array too.</summary>
    public static List<T>? ParseList<T>(JsonNode? array, ParserDelegate<T> builder) =>
        array is null || array.AsArray().Count == 0
            ? null
            : [.. array.AsArray().Select((node, index) => builder(index, node))];

    public static T[]? ParseArray<T>(JsonNode? array, ParserDelegate<T> builder) =>
        ParseList(array, builder)?.ToArray();

    /// <summary>Takes whole numbers only; a text or a fraction is an error.</summary>
    public static int[] TransformJArrayToIntArray(JsonNode array) => [.. array.AsArray().Select(node =>
        node?.GetValueKind() == JsonValueKind.Number
            && int.TryParse(Text(node), Integer, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new InvalidCastException($"{node?.ToJsonString()} is no whole number."))];

    /// <summary>
    /// A missing array stays null, but an empty one gives an empty array, where GetIntList gives
    /// null.
    /// </summary>
    public static int[]? GetArray(JsonNode? data) => data is null ? null : TransformJArrayToIntArray(data);

    public static long[] TransformJArrayToLongArray(JsonNode array) =>
        [.. array.AsArray().Select(node => ParseLong(node))];

    public static List<int[]> To2DArray(JsonNode array) =>
        [.. array.AsArray().Select(row => TransformJArrayToIntArray(row!))];

    /// <summary>
    /// An empty or null row comes out as null, and so does an empty outer array.
    /// </summary>
    public static int[]?[]? GetArrays(JsonNode? data) => ParseArray(data, (_, row) => ParseArray(row, ParseInt));

    public static float[] GetFloatArray(JsonNode data) => [.. data.AsArray().Select(node => ParseFloat(node!))];

    public static string[] GetStringArray(JsonNode data) => [.. data.AsArray().Select(node => Text(node!))];

    /// <summary>A string's characters, a number's digits, "True" or "False".</summary>
    internal static string Text(JsonNode node)
    {
        switch (node.GetValueKind())
        {
            case JsonValueKind.String:
                return node.GetValue<string>();
            case JsonValueKind.True:
                return "True";
            case JsonValueKind.False:
                return "False";
            case JsonValueKind.Number:
                string digits = node.ToJsonString();
                // Whole numbers keep their digits, because a double would lose some above 2^53.
                // The rest are normalized: 1e3 becomes 1000 and 12.0 becomes 12, which the integer
                // parsers accept.
                return digits.AsSpan().IndexOfAny(".eE") < 0
                    ? digits
                    : double.Parse(digits, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture);
            default:
                // The number parsers reject these words, so a getter for numbers falls back to its
                // default; GetString returns them as text.
                return node is JsonArray ? "JSON array" : "JSON object";
        }
    }

    private static int ParseInt(JsonNode node) => int.Parse(Text(node), Integer, CultureInfo.InvariantCulture);

    private static float ParseFloat(JsonNode node) => float.Parse(Text(node), Float, CultureInfo.InvariantCulture);

    private static double ParseDouble(JsonNode node) => double.Parse(Text(node), Float, CultureInfo.InvariantCulture);

    private static long ParseWholeLong(JsonNode node)
    {
        string text = Text(node);
        // A very large fraction has a text like 1.23E+17, which must not become 1.
        if (node.GetValueKind() == JsonValueKind.Number && text.Contains('E'))
        {
            // A value beyond the range of long throws here, so that GetLong gives the default and
            // not a meaningless number. A tiny number such as 1E-07 also comes this way and
            // becomes 0.
            return checked((long)ParseDouble(node));
        }
        // Keeps what stands before the point, without rounding: 12.9 gives 12 and -0.5 gives 0.
        return long.Parse(text.Split('.')[0], Integer, CultureInfo.InvariantCulture);
    }

    private static T Get<T>(JsonNode? data, string key, T defaultValue, string name, Func<JsonNode, T> read)
    {
        try
        {
            // Contains must stay inside the try, since it throws when data is an array or a plain
            // value.
            return Contains(data, key) ? read(data![key]!) : defaultValue;
        }
        catch (Exception error)
        {
            // For an object or an array Text gives only its kind, so the log shows the key but not
            // the contents.
            LumexDebug.LogErrorFormat("Parse " + name + " Error!  data:{0}, key :{1} ",
                data is null ? "" : Text(data), key);
            LumexDebug.LogException(error);
            return defaultValue;
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>From [column, row] pairs.</summary>
    public static List<Position> TransformJArrayToPosition(JsonNode? array) =>
        ParseList(array, (_, cell) => new Position(ParseInt(cell![0]!), ParseInt(cell[1]!))) ?? [];
}
