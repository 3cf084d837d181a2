/*
 * Reads the "symbol_rotation" node leniently, so a small game may leave parts out, while the
 * constructor without data keeps the empty defaults. For a machine,
 * ThemeConfigPool.GetSymbolRotationConfig then swaps in a strictly read rotation.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The reel area while every cell turns by itself.</summary>
public sealed class SymbolRotationConfig
{
    public SymbolRotationConfig()
    {
    }

    public SymbolRotationConfig(JsonNode data)
    {
        background = JsonUtil.GetString(data, "background", "");
        play_frame = JsonUtil.GetString(data, "play_frame", "");
        item_line = JsonUtil.GetString(data, "item_line", "");
        spin_bg = Spin_Background.Read(JsonUtil.GetJsonData(data, "spin_background"));
        // Read key by key because View_Ports.Read would throw on a missing width or height.
        var size = JsonUtil.GetJsonData(data, "view_ports");
        view_ports = new View_Ports(JsonUtil.GetFloat(size, "width"), JsonUtil.GetFloat(size, "height"));
        rotation = JsonUtil.GetJsonData(data, "rotation") is { } reels ? new Rotation(reels) : new Rotation();
    }

    public string background { get; } = "";

    public string play_frame { get; } = "";

    public string item_line { get; } = "";

    public Spin_Background spin_bg { get; } = new("", 0, 0);

    /// <summary>The size of one cell's window.</summary>
    public View_Ports view_ports { get; } = new(0, 0);

    /// <summary>
    /// Settable at initialization, which runs after the constructor, so a caller's rotation
    /// replaces the one built there.
    /// </summary>
    public Rotation rotation { get; init; } = new();
}
