/*
 * Loads and keeps the normal and the free configuration of the open machine. A load by name turns
 * the name into a resource key and fetches the document; a load by JSON starts with the document
 * in hand. Both end in LoadJson, which falls back to the text in ThemeConfigData when there is
 * none, builds a ThemeConfig and stores it by type. The pool itself hangs on MachineVisit.Current,
 * and so does the configuration now in force.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// The open machine's configurations. Which one holds changes during play, so ask
/// <see cref="GetCurrentConfig"/> on every use and don't keep the answer.
/// </summary>
public sealed class ThemeConfigPool
{
    /// <summary>
    /// Also the ending of the machine's own resource keys, so changing it changes which document is
    /// found.
    /// </summary>
    private const string Normal = "normal";
    private const string Free = "free";

    public static ThemeConfigPool Instance
    {
        get => MachineVisit.Current.Configurations;
        set => MachineVisit.Current.Configurations = value;
    }

    public ThemeConfig? normalThemeConfig { get; set; }

    public ThemeConfig? freeThemeConfig { get; set; }

    /// <summary>Null until a machine has been entered.</summary>
    public static ThemeConfig? GetCurrentConfig() => MachineVisit.Current.Configuration;

    /// <summary>Loads documents by their names; without names, the machine's own.</summary>
    public void LoadThemeConfig(string? normalFileName = null, string? freeFileName = null)
    {
        // Normal is stored before free is read: if free then fails, the new normal configuration
        // stays beside the old free one.
        LoadJson(Normal, normalFileName);
        LoadJson(Free, freeFileName);
    }

    /// <summary>None brings the built-in document back.</summary>
    public void LoadThemeConfigByJson(JsonNode? normal_data, JsonNode? free_data)
    {
        LoadJson(Normal, normal_data);
        LoadJson(Free, free_data);
    }

    public void LoadJson(string type, string? fileName)
    {
        string name = ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant();
        LumexDebug.Log("theme name:" + name);
        bool isOwn = string.IsNullOrEmpty(fileName);
        // For a machine "abc" and type "free" the key is "rovav__abc__abc_free"; a given name
        // "x/y" becomes "x__y".
        string key = isOwn ? $"rovav__{name}__{name}_{type}" : fileName!.Replace("/", "__");
        var loader = RovavResourcesLoader.ThemeResourcesLoader;
        // Most machines bring their own in their code; only one asked for by name is missed.
        LoadJson(type, isOwn && loader?.Contains(key) != true ? null : loader?.GetJsonData(key));
    }

    public void LoadJson(string type, JsonNode? data)
    {
        var config = BuildThemeConfig(data ?? GetBuiltInDocument(type));
        // Any type other than "normal" lands in the free configuration, and GetBuiltInDocument
        // splits the same way.
        if (type == Normal)
        {
            normalThemeConfig = config;
        }
        else
        {
            freeThemeConfig = config;
        }
    }

    private static JsonNode GetBuiltInDocument(string type)
    {
        var data = ThemeConfigData.Instance
            ?? throw new InvalidOperationException($"The machine has no {type} configuration.");
        // A document that is just the JSON literal null parses to null and ends here.
        return data.GetJsonData(type == Normal ? data.GetNormalConfig() : data.GetFreeConfig())
            ?? throw new FormatException($"The machine's {type} configuration is empty.");
    }

    /// <summary>Fails when a required key is missing, so that the old configuration stays.</summary>
    public static ThemeConfig BuildThemeConfig(JsonNode data)
    {
        // The initializers run in the order written, so with several required keys missing the
        // error names the first, starting with "name".
        var config = new ThemeConfig
        {
            CurrentSceneAnimationsList = GetStringArray(JsonUtil.GetJsonData(data, "animationNames")),
            PlayingName = JsonUtil.GetString(data, "playing_name", "_"),
            Name = Json.RequireText(data, "name"),
            resolution = ThemeResolution.Read(JsonUtil.GetJsonData(data, "resolution")),
            Rows = Json.RequireInt(data, "rows"),
            Columns = Json.RequireInt(data, "columns"),
            UI = GetUI(Json.Require(data, "UI")),
            rotation = GetRotation(Json.Require(data, "rotation")),
            linesData = Json.Require(data, "spinLines"),
            symbolRotationConfig = GetSymbolRotationConfig(JsonUtil.GetJsonData(data, "symbol_rotation")),
        };
        // Fills the properties whose setters are private to ThemeConfig. Without a "game_prefabs"
        // key Game_Prefabs stays null, whereas a small game's constructor leaves an empty object.
        config.ReadOptionalParts(data);
        return config;
    }

    public static UI GetUI(JsonNode data) => UI.Read(data);

    /// <summary>
    /// The initializer runs after Rotation's constructor, so the two required sizes override
    /// whatever it read, and a missing one throws.
    /// </summary>
    public static Rotation GetRotation(JsonNode data) => new(data)
    {
        Item_height = Json.RequireFloat(data, "item_height"),
        Item_width = Json.RequireFloat(data, "item_width"),
    };

    /// <summary>
    /// Null when the machine has no such section, so check before use; once the section exists, its
    /// "rotation" is required.
    /// </summary>
    public static SymbolRotationConfig? GetSymbolRotationConfig(JsonNode? data) =>
        data is null
            ? null
            : new SymbolRotationConfig(data) { rotation = GetRotation2(Json.Require(data, "rotation")) };

    /// <summary>Reads the rotation of single cells, whose masks stay.</summary>
    public static Rotation GetRotation2(JsonNode data)
    {
        // GetRotation returns a new object on each call, so clearing the flag doesn't touch the
        // reels' own rotation.
        var rotation = GetRotation(data);
        rotation.RemoveCellMask = false;
        return rotation;
    }

    /// <summary>
    /// A missing list becomes an empty array, which spares callers a null check.
    /// </summary>
    public static string[] GetStringArray(JsonNode? data) => data is null ? [] : JsonUtil.GetStringArray(data);

    /// <summary>
    /// The outer index is the column, the inner one the place within it; each id gets an Item of
    /// its own, even when ids repeat.
    /// </summary>
    public static List<List<Item>> GetSpinConfigList(int[][] ids) =>
        [.. ids.Select(column => column.Select(id => new Item(RovavResourcesLoader.GetSymbol(id))).ToList())];

    // The game doesn't use what follows; the names are given.

    public static RotationType GetRotationType(string? text) => ThemeConfig.GetRotationType(text);

    public static int[]?[]? GetArrays(JsonNode? data) => JsonUtil.GetArrays(data);

    public static int[]? GetArray(JsonNode? data) => JsonUtil.GetArray(data);

    public static List<List<Position>> GetUnitGroup(JsonNode? data) => Rotation.GetUnitGroup(data);

    public static Position[]?[]? GetPositions(JsonNode? data) =>
        JsonUtil.ParseArray(data, (_, cells) => JsonUtil.ParseArray(cells, SpinResultUtil.ParsePosition));
}
