using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>
/// Rewrites a spin of the server's into what the reels can show. There a blank in the middle of a column means that the
/// reel rests between two symbols, and a tall wild stands in each of its cells.
/// </summary>
internal static class ReplyRebuilder
{
    /// <summary>Stands first in the list of columns, so that it is never empty.</summary>
    private const int Placeholder = -1000;

    private const int Blank = -1;
    private const int Middle = 1;
    private const int WholeLine = 3;

    public static void Rebuild(JsonNode? spin)
    {
        if (spin is JsonObject result)
        {
            ReBuildItemList(result);
            ReBuildHitLine(result);
        }
    }

    public static void ReBuildItemList(JsonObject spin)
    {
        var singles = new JsonArray(Placeholder);
        foreach (var (number, column) in (spin["item_list"] as JsonArray ?? []).Index())
        {
            if (column is not JsonArray { Count: > Middle + 1 } cells)
            {
                continue;
            }
            if (JsonUtil.ParseInt(cells[Middle], 0) == Blank)
            {
                singles.Add(number);
                cells[Middle] = cells[Middle + 1]!.DeepClone();
            }
            for (int row = 0; row < cells.Count; row++)
            {
                if (JsonUtil.ParseInt(cells[row], 0) == ZedaZazovarThemeController.BIGWILD_ID)
                {
                    cells[row] = ZedaZazovarThemeController.EMPTY_ITEM_ID;
                }
            }
        }
        spin["single_columns"] = singles;
    }

    /// <summary>A line without a length has gone across all reels.</summary>
    public static void ReBuildHitLine(JsonObject spin)
    {
        if (spin["hit_lines"] is not JsonArray lines)
        {
            spin["hit_lines"] = new JsonArray();
            return;
        }
        foreach (var line in lines.OfType<JsonArray>())
        {
            if (JsonUtil.ParseInt(line[2], 0) == 0)
            {
                line[2] = WholeLine;
            }
        }
    }
}
