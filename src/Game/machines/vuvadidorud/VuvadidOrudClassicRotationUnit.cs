/*
 * Lays door images over a column's result in free spins and keeps them in door until
 * DestroyItemImageDoor takes them away. The result tells the rows through GetDoorInColumn, and the
 * symbols behind are already in the list.
 */
using System.Numerics;

namespace VELKRovav.vuvadidorud;

/// <summary>A column whose result may stand behind doors.</summary>
public class VuvadidOrudClassicRotationUnit : LinkClassicRotationUnit
{
    /// <summary>The doors over the symbols of the present result; they go with their panel.</summary>
    public List<ItemImage> door { get; private set; } = [];

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
        CreateBonus(spinResult as VuvadidOrudSpinResult, symbolList);
    }

    protected override void LandBonus(ItemImage symbol, bool isPromising)
    {
        base.LandBonus(symbol, isPromising);
        if (isPromising)
        {
            VuvadidOrudHelper.MoveValue(symbol, "isappear");
        }
    }

    private void CreateBonus(VuvadidOrudSpinResult? result, List<ItemImage> symbols)
    {
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            return;
        }
        // A door in row 1 hangs on symbols[1] at offset zero and is named _item_1, so the list
        // must run by row. The spread builds the images here once; a lazy query would make new
        // ones at each reading.
        door = [.. FindDoorInColumn(result).Select(position =>
        {
            var item = new Item(GetSymbol(VuvadidOrudSpinResult.DoorId));
            var image = RovavPrefabs.NewImage(symbols[position.Row].Image.GameObject);
            ShowSymbol(image, item);
            (image.GameObject.Name, image.GameObject.Position) = ("_item_" + position.Row, Vector2.Zero);
            return new ItemImage(item, image, position.Column, position.Row);
        })];
    }

    private List<Position> FindDoorInColumn(VuvadidOrudSpinResult? result) =>
        result?.GetDoorInColumn(current_column) ?? [];

    public void DestroyItemImageDoor()
    {
        foreach (var image in door)
        {
            // An image may already have gone with its panel; OrNull passes over it.
            image.Image.OrNull()?.GameObject.Destroy();
        }
        door = [];
    }
}
