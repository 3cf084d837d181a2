using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The two ways reels can turn.</summary>
public enum RotationMode
{
    /// <summary>Whole columns.</summary>
    Classic = 0,

    /// <summary>Each cell by itself.</summary>
    Grid = 1,
}

/// <summary>The reels as the machine's configuration states them.</summary>
public sealed class Rotation
{
    public Rotation()
    {
    }

    public Rotation(JsonNode json)
    {
        Symbols = JsonUtil.GetArrays(JsonUtil.GetJsonData(json, "symbols"));
        Item_height = JsonUtil.GetFloat(json, "item_height");
        Item_width = JsonUtil.GetFloat(json, "item_width");
        Panel_groups = JsonUtil.GetArrays(JsonUtil.GetJsonData(json, "panel_groups"));
        SingleSymbols = JsonUtil.GetArray(JsonUtil.GetJsonData(json, "single_symbols"));
        SimulateItems = JsonUtil.GetArray(JsonUtil.GetJsonData(json, "simulate_items"));
        unit_groups = GetUnitGroup(JsonUtil.GetJsonData(json, "unit_groups"));
        RemoveCellMask = JsonUtil.GetInt(json, "remove_cell_mask") == 1;
    }

    public Rotation(
        int[]?[]? symbols,
        float item_height,
        float item_width,
        int[]?[]? panel_groups,
        int[]? singleSymbols,
        List<List<Position>>? unit_groups,
        bool remove_cell_mask)
    {
        Symbols = symbols;
        Item_height = item_height;
        Item_width = item_width;
        Panel_groups = panel_groups;
        SingleSymbols = singleSymbols;
        this.unit_groups = unit_groups;
        RemoveCellMask = remove_cell_mask;
    }

    /// <summary>For each column the ids that random symbols never show.</summary>
    public int[]?[]? Symbols { get; set; }

    public float Item_height { get; set; }

    public float Item_width { get; set; }

    /// <summary>Columns that start and stop together.</summary>
    public int[]?[]? Panel_groups { get; set; }

    /// <summary>Ids that stand at most once in a random column.</summary>
    public int[]? SingleSymbols { get; set; }

    /// <summary>Symbols may reach out of their panel.</summary>
    public bool RemoveCellMask { get; set; }

    /// <summary>Cells that start and stop together.</summary>
    public List<List<Position>>? unit_groups { get; set; }

    public int[]? SimulateItems { get; set; }

    /// <summary>Cells are written [column, row], as numbers or as texts.</summary>
    public static List<List<Position>> GetUnitGroup(JsonNode? json) => json is not JsonArray groups
        ? []
        : [.. groups.Select(group => group!.AsArray().Select(cell => SpinResultUtil.ParsePosition(0, cell!)).ToList())];

    // The game doesn't use what follows; the names are given.

    public object[]? Rotation_units { get; set; }

    public Position[][]? positions { get; set; }
}
