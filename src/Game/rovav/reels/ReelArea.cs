/*
 * Turns columns and rows into positions and creates symbol images there, as the base for the reel
 * controllers. The static getters read the present configuration and, through CurrentRotation,
 * choose between the classic and the grid sizes. The position methods combine these sizes with the
 * separators, and CreateSymbol places its images by them.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Where the cells of the reel area are, in units from its middle, y up. All sizes come from the machine's present
/// configuration, which a free game may change.
/// </summary>
public abstract class ReelArea : Component
{
    /// <summary>Whose reels these are.</summary>
    public virtual MachineVisit Visit => MachineVisit.Current;

    /// <summary>
    /// Looked up at each read, so a changed configuration counts from the next call on; there must
    /// be one by then.
    /// </summary>
    private static ThemeConfig Config => ThemeConfigPool.GetCurrentConfig()!;

    /// <summary>A machine with both layouts shows its cells now.</summary>
    public static bool IsGridRotation() => Config.rotationType == RotationType.ClassicAndGrid
        && RotationController.Instance.OrNull()?.GetRotationMode() == RotationMode.Grid;

    /// <summary>
    /// Only item sizes and separators depend on the layout; the window size below is the same for
    /// both.
    /// </summary>
    private static Rotation CurrentRotation =>
        IsGridRotation() ? Config.symbolRotationConfig!.rotation : Config.rotation;

    public static float GetItemWidth() => CurrentRotation.Item_width;

    public static float GetItemHeigth() => CurrentRotation.Item_height;

    public static float GetViewPortWidth() => Config.UI.view_ports.Width;

    public static float GetViewPortHeight() => Config.UI.view_ports.Height;

    public virtual int GetColumns() => Visit.Configuration!.Columns;

    public virtual int GetRows() => Visit.Configuration!.Rows;

    public virtual ItemImage CreateSymbol(int column, int row, int itemID)
    {
        var image = InstantiateImage(GameObject, RovavResourcesLoader.GetSymbolSprite(itemID), $"image_{column}_{row}");
        image.GameObject.Position = GetItemCenterPosition(column, row);
        return new ItemImage(new Item(RovavResourcesLoader.GetSymbol(itemID)), image, column, row);
    }

    /// <summary>A new symbol over the place of one that is there.</summary>
    public virtual ItemImage CreateSymbol(ItemImage itemImage, int itemID)
    {
        LumexDebug.Log("base view 创建itemimage.");
        var below = itemImage.Image.GameObject;
        var image = InstantiateImage(GameObject, RovavResourcesLoader.GetSymbolSprite(itemID), "new_" + below.Name);
        // The world position is copied because the old symbol may hang under another parent, where
        // its local position means something else.
        image.GameObject.WorldPosition = below.WorldPosition;
        return new ItemImage(
            new Item(RovavResourcesLoader.GetSymbol(itemID)), image, itemImage.Column, itemImage.Row);
    }

    public virtual float GetColumnSeparatorWidth() => IsGridRotation()
        ? Config.symbolRotationConfig!.spin_bg.Column_separator_width
        : Config.UI.spin_background.Column_separator_width;

    /// <summary>
    /// Without the grid layout, rows touch each other.
    /// </summary>
    public virtual float GetRowSeparatorHeight() =>
        IsGridRotation() ? Config.symbolRotationConfig!.spin_bg.Row_separator_hight : 0;

    public virtual Vector2 GetItemCenterPosition(int column, int row)
    {
        float width = GetItemWidth();
        float height = GetItemHeigth();
        // With a window of 500 by 300, items of 100 by 100 and separators of 10, column 1 of row 0
        // is at x = 10 + 150 - 250 = -90 and y = 150 - 50 = 100.
        return new Vector2(
            GetColumnSeparatorWidth() * column + (column + 0.5f) * width - GetViewPortWidth() * 0.5f,
            GetViewPortHeight() * 0.5f - (GetRowSeparatorHeight() * row + (row + 0.5f) * height));
    }

    /// <summary>
    /// The y is the window's lower edge, half its height below the middle.
    /// </summary>
    public virtual Vector2 GetColumnTopLocalPosition(int col) => new(GetColumnX(col), GetViewPortHeight() * -0.5f);

    /// <summary>Counted upward from the bottom of a column's container; no separators between the rows.</summary>
    public virtual Vector2 GetItemLocalPosition(int col, int row)
    {
        float height = GetItemHeigth();
        // With 3 rows of 100 in a window of 300, row 2 is at -150 + 50 + 0 = -100 and row 0 at
        // -150 + 50 + 200 = 100.
        return new Vector2(
            GetColumnX(col), GetViewPortHeight() * -0.5f + height * 0.5f + height * (GetRows() - 1 - row));
    }

    private float GetColumnX(int col)
    {
        float width = GetItemWidth();
        // Gives the same x as GetItemCenterPosition: half an item in from the left edge, then one
        // item and one separator for each column. Keep the two formulas in step.
        return width * 0.5f - GetViewPortWidth() * 0.5f + (width + GetColumnSeparatorWidth()) * col;
    }

    private protected static Image InstantiateImage(GameObject parent, Sprite? sprite, string name)
    {
        var image = BasePrefabs.NewImage(parent);
        image.GameObject.Name = name;
        image.Sprite = image.OverrideSprite = sprite;
        // Has to follow the sprite, from which it takes the size.
        image.SetNativeSize();
        return image;
    }

    // The game doesn't use what follows; the names are given.

    public static float GetViewPortTopY() => GetViewPortHeight() * 0.5f;

    public static float GetViewPortBottomY() => GetViewPortHeight() * 0.5f - GetViewPortHeight();

    public static float GetViewPortLeftX() => GetViewPortWidth() * -0.5f;

    public static float GetViewPortRightX() => GetViewPortWidth() * 0.5f;

    public virtual Image? CreateThemeImage(GameObject? transform, Vector2 pos, string? imagePath, string imageName)
    {
        // A missing parent or path is logged and gives null, so callers must expect no image.
        if (transform == null || string.IsNullOrEmpty(imagePath))
        {
            LumexDebug.LogError("CreateThemeImage transform == null || string.IsNullOrEmpty(imagePath)");
            return null;
        }
        LumexDebug.Log("base  创建image.");
        var image = InstantiateImage(transform!, RovavResourcesLoader.GetSprite(imagePath), imageName);
        image.GameObject.Position = pos;
        return image;
    }

    public virtual Vector2 GetColumnCenterLocalPosition(int col) => new(GetColumnX(col), 0);

    public virtual Vector2 GetItemLocalPosition(Position pos) => GetItemLocalPosition(pos.Column, pos.Row);
}
