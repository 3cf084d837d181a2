/*
 * Turns one column, built from ROTATION_CELL_COUNT panels that are stacked in a container. AddTo
 * sets the column and calls Init, which reads the sizes from the theme and fills the panels with
 * random symbols. In a spin, CreateResultGameObject puts the result into the top panel,
 * RemoveInvisibleSymbols shortens the panel below it, and OnStoped lifts the symbols that belong
 * over the frame. ResultItemImageList changes with each shown result, and the lookups, the lifting
 * and RePlaceItemImage work on it.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>A whole column. Its container is three windows high and stands one window above the middle.</summary>
public class ClassicRotationUnit : RotationUnit
{
    public Template? columnPanel { get; set; }

    /// <summary>Also the reel's id.</summary>
    public int current_column { get; set; }

    /// <summary>The symbols that stand in the window, the top one first.</summary>
    public List<ItemImage>? ResultItemImageList { get; set; }

    /// <summary>Makes a container the machine's kind of column.</summary>
    internal static void AddTo(GameObject container, int column)
    {
        // The machine's class has to derive from ClassicRotationUnit, or the cast throws.
        var unit = (ClassicRotationUnit)container.Add(RovavClasses.GetDefault()!.GetClassicRotationUnit());
        unit.current_column = column;
        // Needs current_column, which goes into the names of the panels.
        unit.Init();
    }

    public override int GetUnitId() => current_column;

    public override int GetColumn() => current_column;

    protected override void OnCreate()
    {
        // The container's lower edge, measured from its middle: a height of 900 gives -450. The
        // container must have its size before the unit is added.
        PanelContainer_BottomPosY = GameObject.Size.Y / -2;
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        ResultItemImageList?.Clear();
        ResultItemImageList = null;
    }

    public override RotationMode GetRotationMode() => RotationMode.Classic;

    public override void Init()
    {
        base.Init();
        rows = themeConfig.Rows;
        viewPortHeight = themeConfig.UI.view_ports.Height;
        // A window of 300 with 3 rows gives 100 for each row.
        row_Height = viewPortHeight / rows;
        columnPanel = BasePrefabs.ColumnPanel;
        InitThreeRotationCell();
    }

    public virtual void InitThreeRotationCell()
    {
        for (int i = 0; i < ROTATION_CELL_COUNT; i++)
        {
            var panel = BasePrefabs.New(columnPanel, GameObject, $"col_{current_column}_Panel_{i}");
            RemoveCellMask(panel);
            RotationCells[i] = panel;
            var images = CreateRandomSymbolGroup(panel);
            if (i == 0)
            {
                // The first panel stands on the container's lower edge: -450 + 300 / 2 = -300. As
                // the container is one window up, the panel fills the window, and so its symbols
                // are the first result.
                panel.Position = new Vector2(0, PanelContainer_BottomPosY + panel.Size.Y / 2);
                ResultItemImageList = images;
            }
            else
            {
                panel.Position = GetPanelPositionAccordingPrevOne(panel);
            }
        }
    }

    /// <summary>For machines whose symbols reach out of their panel.</summary>
    public virtual void RemoveCellMask(GameObject cell)
    {
        if (!themeConfig.rotation.RemoveCellMask)
        {
            return;
        }
        foreach (var component in cell.Components)
        {
            // Only the cell's own components are switched off; the images of the symbols are its
            // children and stay visible.
            if (component is Mask or RectMask or Image)
            {
                component.Enabled = false;
            }
        }
    }

    /// <param name="panel">To fill.</param>
    /// <param name="itemID">Replaces random symbols.</param>
    /// <param name="probability">Per cent.</param>
    public virtual List<ItemImage> CreatSymbolGroupHighProbability(GameObject panel, int itemID, int probability)
    {
        var items = ThemeSession.Instance.GetCurThemeResultBuilder().RandomColumn(GetUnitId(), rows);
        // A symbol can take several rows, so a column may have fewer items than rows; the smaller
        // number keeps the index in range.
        for (int row = 0; row < Math.Min(rows, items.Count); row++)
        {
            // Each item has a roll of its own: 30 replaces about three in ten, 0 none.
            if (Chance.Next(100) < probability)
            {
                items[row] = new Item(GetSymbol(itemID));
            }
        }
        return CreateSymbolGroup(panel, items);
    }

    public virtual List<ItemImage> CreatSymbolGroupFullColum(GameObject panel, int itemID) =>
        CreateSymbolGroup(panel, [.. Enumerable.Range(0, rows).Select(_ => new Item(GetSymbol(itemID)))]);

    public override void StartRotation(float startTime)
    {
        Arm(startTime);
        _RandomItemList = Visit.Session.GetCurThemeResultBuilder().RandomColumn(current_column, rows);
        OnRotationStarted();
    }

    /// <summary>Takes the last spin's badges away.</summary>
    public virtual void OnRotationStarted()
    {
        foreach (var badge in MultiplierItemImageList)
        {
            badge.Image.OrNull()?.Destroy();
        }
        // Emptied as well, so that the next spin doesn't meet the badges destroyed here.
        MultiplierItemImageList.Clear();
    }

    public override GameObject CreateResultGameObject()
    {
        var panel = GetTopPanel();
        ShowResult(panel, GetColumnItems());
        // After ShowResult, because it works on the images that were just made.
        DoSomeThingWithResultSymbols(_SpinResult, ResultItemImageList!);
        return panel;
    }

    private void ShowResult(GameObject panel, List<Item> items)
    {
        // The last sibling is drawn over the others, so symbols that reach out of the result
        // aren't covered by the next panel.
        panel.SetAsLastSibling();
        DestroyPanelImageChild(panel);
        ResultItemImageList = CreateSymbolGroup(panel, items);
    }

    /// <summary>
    /// Cuts what lies above the window off the panel below the result, so that the result has less way to go.
    /// </summary>
    public override void RemoveInvisibleSymbols()
    {
        var below = GetPrevPanel(ResultGameObject!);
        var items = GetPanelItemList(GetPanelIndex(below));
        int cut = 0;
        // Starts at the panel's upper edge and goes down symbol by symbol.
        float edge = below.Position.Y + below.Size.Y / 2;
        while (cut < items.Count)
        {
            // In a bottom-up list the topmost symbol is the last, so it is read from the end. A
            // symbol of two rows moves the edge by two row heights.
            edge -= row_Height * items[IsBottomUp ? ^(cut + 1) : cut].symbol.Rows;
            // The symbol reaches into the window or touches its upper edge, so it stays. If the
            // panel begins 250 above the window and rows are 100 high, the edge goes to 150, 50
            // and -50, and two symbols are cut.
            if (edge <= GetViewPortTopY())
            {
                break;
            }
            cut++;
        }
        if (cut == 0)
        {
            return;
        }
        // Of five items with two to cut, a bottom-up list loses the last two and any other the
        // first two.
        items.RemoveRange(IsBottomUp ? items.Count - cut : 0, cut);
        DestroyPanelImageChild(below);
        CreateSymbolGroup(below, items);
        // The shortened panel is placed first, because the result's position is worked out from
        // it.
        below.Position = GetPanelPositionAccordingPrevOne(below);
        ResultGameObject!.Position = GetPanelPositionAccordingPrevOne(ResultGameObject);
    }

    public override Vector2 GetResultStopPosition() => GetResultPositionYWhenStoped();

    public override bool IsSpeedUp(int column, SpinResult? result) => helper.IsSpeedUp(result, column);

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        LiftSymbols();
    }

    /// <summary>Whether a symbol stands over the reels and their frame once the column has stopped.</summary>
    protected virtual bool IsLifted(Symbol symbol) => symbol.Zindex > 99;

    /// <summary>
    /// Without a TopViewPort in the scene the symbols stay in their panel.
    /// </summary>
    protected void LiftSymbols()
    {
        var layer = Scenes.FindComponent<TopViewPort>();
        foreach (var itemImage in ResultItemImageList ?? [])
        {
            if (IsLifted(itemImage.Item.symbol))
            {
                layer?.PopIntoFrontEnd(itemImage);
            }
        }
    }

    /// <summary>
    /// The row is an index into the list; past its end, or before there is a list, the result is
    /// null.
    /// </summary>
    public override ItemImage? GetItemImage(int row) =>
        ResultItemImageList is { } images && row < images.Count ? images[row] : null;

    public override List<ItemImage> FindItemImageList(int itemID) =>
        ResultItemImageList?.FindAll(itemImage => itemImage.Item.symbol.ItemID == itemID) ?? [];

    public override List<ItemImage> GetItemImageList() => ResultItemImageList ?? [];

    /// <summary>
    /// The way back for a lifted symbol: it returns to the result panel, or to the container if
    /// there is none, and keeps its place on the screen.
    /// </summary>
    public override void AttachSymbol(ItemImage itemImage)
    {
        var layer = Scenes.FindComponent<TopViewPort>();
        if (itemImage.Image != null)
        {
            itemImage.Image.GameObject.SetParent(ResultGameObject.OrNull() ?? GameObject, keepWorldPlace: true);
        }
        layer?.RemoveItemImage(itemImage);
    }

    public override void ResetResult(SpinResult result)
    {
        ResetResult(result.GetItemList(current_column));
        DoSomeThingWithResultSymbols(result, ResultItemImageList!);
    }

    /// <summary>
    /// Shows a result without a spin, in the bottom panel. ResultGameObject has to follow, since
    /// AttachSymbol returns symbols to it.
    /// </summary>
    public override void ResetResult(List<Item> items)
    {
        var panel = FindBottomPanel();
        ShowResult(panel, items);
        ResultGameObject = panel;
    }

    /// <summary>
    /// The list must exist and the row lie within it. The entry itself stays in the list and only
    /// gets a new item and picture.
    /// </summary>
    public override ItemImage RePlaceItemImage(int row, int targetID)
    {
        var itemImage = ResultItemImageList![row];
        var target = itemImage.Image.GameObject;
        var position = target.Position;
        // An override sprite is drawn in place of the sprite, so both have to change.
        itemImage.Image.Sprite = itemImage.Image.OverrideSprite = GetSymbolSprite(targetID);
        itemImage.ReplaceItem(new Item(GetSymbol(targetID)));
        itemImage.Image.SetNativeSize();
        // Puts the symbol back to where it stood before its picture and size changed.
        target.Position = position;
        return itemImage;
    }
}
