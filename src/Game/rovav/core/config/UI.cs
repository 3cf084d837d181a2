using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>How a machine's screen is laid out.</summary>
public sealed class UI
{
    private const float MachineMinimumWidth = 1220;

    public string Background { get; init; } = "";

    public string Play_frame { get; init; } = "";

    /// <summary>Picture between the reels.</summary>
    public string Item_line { get; init; } = "";

    /// <summary>Template of the jackpot bar, where the extra templates have none.</summary>
    public string? jackpot_bar { get; init; }

    /// <summary>Name of the object that the jackpot bar is placed by.</summary>
    public string? jackpot_pos { get; init; }

    public float Jackpot_offset_x { get; init; }

    public float Jackpot_offset_y { get; init; }

    /// <summary>1: the picture fills the background itself.</summary>
    public int Background_Adaptation { get; init; }

    public Spin_Background spin_background { get; init; } = new("", 0, 0);

    /// <summary>The visible part of the reels.</summary>
    public View_Ports view_ports { get; init; } = new(0, 0);

    public float offset_x { get; init; }

    public float offset_y { get; init; }

    public float Custom_scale { get; init; } = 1;

    /// <summary>The width of the canvas below which the reels shrink.</summary>
    public float min_width { get; init; }

    public float rotation_panel_height { get; init; }

    /// <summary>A machine's layout. Missing pictures and sizes are errors.</summary>
    public static UI Read(JsonNode data)
    {
        var window = View_Ports.Read(Json.Require(data, "view_ports"));
        var behind = Json.Require(data, "spin_background");
        return new UI
        {
            Background = Json.RequireText(data, "background"),
            Play_frame = Json.RequireText(data, "play_frame"),
            Item_line = Json.RequireText(data, "item_line"),
            jackpot_bar = JsonUtil.GetString(data, "jackpot_bar"),
            jackpot_pos = JsonUtil.GetString(data, "jackpot_pos"),
            Jackpot_offset_x = JsonUtil.GetFloat(data, "jackpot_offset_x"),
            Jackpot_offset_y = JsonUtil.GetFloat(data, "jackpot_offset_y"),
            spin_background = new Spin_Background(
                Json.RequireText(behind, "image"), Json.RequireFloat(behind, "column_separator_width"), 0),
            view_ports = window,
            offset_x = JsonUtil.GetFloat(data, "offset_x"),
            offset_y = JsonUtil.GetFloat(data, "offset_y"),
            Custom_scale = JsonUtil.GetFloat(data, "scale", 1),
            min_width = MachineMinimumWidth,
            rotation_panel_height = JsonUtil.GetFloat(data, "rotation_panel_height", window.Height + 20),
            Background_Adaptation = JsonUtil.GetInt(data, "Background_Adaptation", 1),
        };
    }

    /// <summary>The layout of a small game inside another screen; everything may be missing.</summary>
    public static UI ReadLoosely(JsonNode? data)
    {
        var behind = JsonUtil.GetJsonData(data, "spin_background");
        var size = JsonUtil.GetJsonData(data, "view_ports");
        var window = new View_Ports(JsonUtil.GetFloat(size, "width"), JsonUtil.GetFloat(size, "height"));
        return new UI
        {
            Background = JsonUtil.GetString(data, "background", ""),
            Play_frame = JsonUtil.GetString(data, "play_frame", ""),
            Item_line = JsonUtil.GetString(data, "item_line", ""),
            jackpot_bar = JsonUtil.GetString(data, "jackpot_bar", ""),
            jackpot_pos = JsonUtil.GetString(data, "jackpot_pos", ""),
            Jackpot_offset_x = JsonUtil.GetFloat(data, "jackpot_offset_x"),
            Jackpot_offset_y = JsonUtil.GetFloat(data, "jackpot_offset_y"),
            spin_background = Spin_Background.Read(behind),
            view_ports = window,
            offset_x = JsonUtil.GetFloat(data, "offset_x"),
            offset_y = JsonUtil.GetFloat(data, "offset_y"),
            Custom_scale = JsonUtil.GetFloat(data, "scale", 1),
            min_width = JsonUtil.GetFloat(data, "min_width", window.Width + 30),
        };
    }
}

/// <summary>The picture behind the reels and the gaps between the cells.</summary>
public sealed record Spin_Background(string Image, float Column_separator_width, float Row_separator_hight)
{
    public static Spin_Background Read(JsonNode? data) => new(
        JsonUtil.GetString(data, "image", ""),
        JsonUtil.GetFloat(data, "column_separator_width"),
        JsonUtil.GetFloat(data, "row_separator_width"));
}

/// <summary>In canvas units.</summary>
public sealed record View_Ports(float Width, float Height)
{
    public static View_Ports Read(JsonNode data) =>
        new(Json.RequireFloat(data, "width"), Json.RequireFloat(data, "height"));
}
