using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov;

/// <summary>A spin that, in a free game, shows the symbols of the tomb and perhaps a pyramid.</summary>
public class ZarudArevovSpinResult : ThunderStormSpinResult
{
    public ZarudArevovSpinResult(JsonNode data)
        : base(data)
    {
        if (JsonUtil.GetJsonData(data, "pyramid") is JsonArray and [{ } column, { } row, { } multiplier, ..])
        {
            pyramid_data.Add((new Position(Read(column), Read(row)), Read(multiplier)));
        }
        if (ThemeSession.Instance.IsFreeSpin())
        {
            ItemList = ItemList.ConvertAll(ResetItemList);
        }

        static int Read(JsonNode number) => int.Parse(number.ToString(), CultureInfo.InvariantCulture);
    }

    public ZarudArevovSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The multiplier, at most one. The wins of the reply hold it already.</summary>
    public List<(Position Cell, int Multiplier)> pyramid_data { get; } = [];

    public List<Position> GetPyramidPos() => pyramid_data.ConvertAll(pyramid => pyramid.Cell);

    public List<(Position Cell, int Multiplier)> GetPyramidDataInColumn(int column) =>
        pyramid_data.FindAll(pyramid => pyramid.Cell.Column == column);

    private static List<Item> ResetItemList(List<Item> items) =>
        items.ConvertAll(item => new Item(RovavResourcesLoader.GetSymbol(item.symbol.ItemID + ZarudArevov.FreeShift)));
}
