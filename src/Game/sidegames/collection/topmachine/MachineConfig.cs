/*
 * Supplies the reels' layout and the symbol list as JSON, which RovavClassicRotationController
 * reads.
 */
using System.Text.Json.Nodes;

namespace VELKCollection.TopMachine;

/// <summary>The top machine's reels and symbols. It needs no configuration from a package.</summary>
public static class MachineConfig
{
    public const int Symbols = 7;

    /// <summary>
    /// Three rows of 145 fill the view port's height of 435.
    /// </summary>
    public static JsonNode GetNormalConfig() => JsonNode.Parse("""
        {
          "rows": 3,
          "columns": 3,
          "UI": {
            "spin_background": { "image": "", "column_separator_width": 15 },
            "view_ports": { "width": 508, "height": 435 }
          },
          "rotation": { "item_height": 145, "item_width": 160, "panel_groups": [[0], [1], [2]] }
        }
        """)!;

    /// <summary>
    /// Symbol 3, for example, gets the image collection__item__03 and zindex 60; a higher id has a
    /// lower zindex.
    /// </summary>
    public static string GetSymbolConfig() => new JsonArray([.. Enumerable.Range(0, Symbols).Select(id => new JsonObject
    {
        ["id"] = id,
        ["image"] = $"collection__item__{id:00}",
        ["zindex"] = 90 - 10 * id,
        ["remove_mask"] = 1,
    })]).ToJsonString();
}
