namespace VELKRovav.zedazazovar;

/// <summary>A wild as tall as the window: one picture over the empty cells of a column.</summary>
internal static class BigWild
{
    private const string Name = "BigWild";

    /// <summary>Half a cell of the base game, in the units of the picture.</summary>
    private const float HalfCell = 85;

    public static void Create(ZedaZazovarSpinResult result, int column, IReadOnlyList<ItemImage> symbols,
        float cellHeight)
    {
        int[] covered = [.. symbols.Index().Where(entry => IsCovered(entry.Item)).Select(entry => entry.Index)];
        if (covered.Length == 0)
        {
            return;
        }
        int first = covered[0];

        // Between two symbols the third cell only repeats the second, below the window.
        int last = result.ContainsColumn(column) ? Math.Min(covered[^1], 1) : covered[^1];
        var image = BasePrefabs.NewImage(symbols[first].Image.GameObject);
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(ZedaZazovarThemeController.BIGWILD_ID));
        image.SetNativeSize();
        image.GameObject.Name = Name;
        image.GameObject.Position = new(
            0, first == 0 ? -cellHeight * (last - first - 1) - HalfCell : HalfCell - cellHeight);
    }

    public static bool IsCovered(ItemImage symbol) =>
        symbol.Item.symbol.ItemID == ZedaZazovarThemeController.EMPTY_ITEM_ID;

    /// <param name="failure">Logged with the column and its symbols when there is none.</param>
    public static Image? Find(IReadOnlyList<ItemImage> symbols, int column, string failure)
    {
        foreach (var symbol in symbols)
        {
            if (symbol.Image.OrNull()?.GameObject.FindChild(Name)?.Get<Image>() is { } image)
            {
                return image;
            }
        }
        LumexDebug.LogError(string.Format(
            null, failure, column,
            string.Concat(symbols.Select(symbol => $"[row {symbol.Row} id = {symbol.Item.symbol.ItemID}]  "))));
        return null;
    }

    /// <summary>The picture as a symbol, for the builders of animations.</summary>
    public static ItemImage AsSymbol(Image image, int column, int row) =>
        new(new Item(RovavResourcesLoader.GetSymbol(ZedaZazovarThemeController.BIGWILD_ID)), image, column, row);
}
