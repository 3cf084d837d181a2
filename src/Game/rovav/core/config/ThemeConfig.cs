using System.Text.Json.Nodes;

namespace VELKRovav;

public enum RotationType
{
    Classic = 0,
    Grid = 1,

    /// <summary>Columns, and single cells during respins.</summary>
    ClassicAndGrid = 2,
}

/// <summary>One machine's configuration for one of its games. Nothing changes it once it is built.</summary>
public sealed class ThemeConfig
{
    private IRovavLines? rovavLines;

    public ThemeConfig()
    {
    }

    /// <summary>
    /// Reads a document of a small game inside another screen: hardly anything is required, and a few defaults differ
    /// from a machine's (see <see cref="ThemeConfigPool.BuildThemeConfig"/>).
    /// </summary>
    public ThemeConfig(JsonNode data)
    {
        Name = JsonUtil.GetString(data, "name", "");
        PlayingName = JsonUtil.GetString(data, "playing_name", "");
        resolution = ThemeResolution.Read(JsonUtil.GetJsonData(data, "resolution"));
        Rows = JsonUtil.GetInt(data, "rows");
        Columns = JsonUtil.GetInt(data, "columns");
        UI = UI.ReadLoosely(JsonUtil.GetJsonData(data, "UI"));
        rotation = JsonUtil.GetJsonData(data, "rotation") is { } reels ? new Rotation(reels) : new Rotation();
        linesData = JsonUtil.GetJsonData(data, "spinLines");
        symbolRotationConfig = JsonUtil.GetJsonData(data, "symbol_rotation") is { } cells
            ? new SymbolRotationConfig(cells)
            : new SymbolRotationConfig();
        Game_Prefabs = new Game_Prefabs();
        ReadOptionalParts(data);
    }

    /// <summary>Lower case.</summary>
    public string Name { get; init; } = "";

    /// <summary>The word in the machine's class names.</summary>
    public string PlayingName { get; init; } = "";

    public ThemeResolution resolution { get; init; } = new(1920, 1080);

    public int Rows { get; init; }

    public int Columns { get; init; }

    public UI UI { get; init; } = new();

    public Rotation rotation { get; init; } = new();

    public JsonNode? linesData { get; init; }

    public string[] CurrentSceneAnimationsList { get; init; } = [];

    public float FrameOffsetX { get; private set; }

    public float FrameOffsetY { get; private set; }

    public JsonNode? PayTables { get; private set; }

    public JsonNode? TopTextColor { get; private set; }

    /// <summary>Template of a shaped window for the reels; shorter than two letters means none.</summary>
    public string Mask { get; private set; } = "";

    public RotationType rotationType { get; private set; }

    /// <summary>The reels while every cell turns by itself.</summary>
    public SymbolRotationConfig? symbolRotationConfig { get; init; }

    /// <summary>Speeds and times that differ from the standard.</summary>
    public JsonNode? RotationParameter { get; private set; }

    public Fastcash fastcash { get; private set; } = new();

    public Game_Prefabs? Game_Prefabs { get; private set; }

    public static RotationType GetRotationType(string? text) => text switch
    {
        nameof(RotationType.Grid) => RotationType.Grid,
        nameof(RotationType.ClassicAndGrid) => RotationType.ClassicAndGrid,
        _ => RotationType.Classic,
    };

    public IRovavLines GetRovavLines() => rovavLines ??= RovavClasses.GetDefault()!.GetRovavLines(linesData);

    /// <summary>The keys that every kind of document reads alike.</summary>
    internal void ReadOptionalParts(JsonNode data)
    {
        FrameOffsetX = JsonUtil.GetFloat(data, "FrameOffsetX");
        FrameOffsetY = JsonUtil.GetFloat(data, "FrameOffsetY");
        PayTables = JsonUtil.GetJsonData(data, "PayTables");
        TopTextColor = JsonUtil.GetJsonData(data, "TopTextColor");
        rotationType = GetRotationType(JsonUtil.GetString(data, "rotation_type"));
        RotationParameter = JsonUtil.GetJsonData(data, "rotation_parameter");
        Mask = JsonUtil.GetString(data, "ViewMask", "");
        fastcash = new Fastcash(JsonUtil.GetJsonData(data, "fastcash"));
        if (JsonUtil.GetJsonData(data, "game_prefabs") is { } prefabs)
        {
            Game_Prefabs = new Game_Prefabs(prefabs);
        }
    }
}
