/*
 * Notes where doors stand, then puts the symbol behind them in their place, so that a column can
 * show that symbol with a door over it.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vuvadidorud;

public class VuvadidOrudSpinResult : LinkSpinResult
{
    /// <summary>The door.</summary>
    public const int DoorId = 12;

    public VuvadidOrudSpinResult(JsonNode data)
        : base(data)
    {
        // Must come before ReplaceItems, after which there is no door id left to find.
        door_positions = FindItemPositions(DoorId);
        int behind = JsonUtil.GetInt(data, "door_item", -1);
        // Without door_item the value is -1 and the door ids stay in the result; 0 is a valid id.
        if (behind >= 0)
        {
            ReplaceItems(DoorId, behind);
        }
    }

    public VuvadidOrudSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>Where doors stand before the symbols behind them.</summary>
    public List<Position> door_positions { get; } = [];

    public List<Position> GetDoorInColumn(int column) => door_positions.FindAll(door => door.Column == column);
}
