/*
 * Turns one cell of the grid by moving a small ring of pictures downward, each as high as the
 * window. AddTo creates the unit, gives it its position and calls Init, which draws the pictures.
 * During a spin TryToMoveTop sends a picture that has left the window back to the top with a new
 * symbol; for the stop, CreateResultGameObject puts the result on the top picture and the position
 * methods bring it to the cell's middle. ResultItemImage and ResultGameObject tell the other
 * methods which picture that is. A symbol with a high z-index is lifted to the TopViewPort after
 * the stop and comes back through AttachSymbol.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>A single cell that turns by itself: three pictures of one symbol each.</summary>
public class GridRotationUnit : RotationUnit
{
    public Position current_pos { get; set; } = new(0, 0);

    /// <summary>The symbol that shows, or will show, the cell's result.</summary>
    public ItemImage? ResultItemImage { get; set; }

    /// <summary>For machines: a random symbol drawn at each start.</summary>
    public Item? _item { get; set; }

    /// <summary>Makes an object the machine's kind of cell.</summary>
    internal static void AddTo(GameObject cell, Position position)
    {
        // The machine chooses the class, which must derive from this one for the cast to hold.
        var unit = (GridRotationUnit)cell.Add(RovavClasses.GetDefault()!.GetGridRotationUnit());
        // Set before Init, which already draws symbols for this column and row.
        unit.current_pos = position;
        unit.Init();
    }

    /// <summary>The cell's row as results count it.</summary>
    public int ResultRow => Classes.GetCellRow(current_pos.Row);

    /// <summary>What the cell stops on.</summary>
    public virtual Item ColumnItems =>
        _SpinResult is null ? RandomItem() : _SpinResult.GetItemList(GetColumn())[ResultRow];

    /// <summary>
    /// Numbers the cells row by row: with 5 columns, column 2 of row 1 is 2 + 1 * 5 = 7.
    /// FixedUnitID holds the same numbers.
    /// </summary>
    public override int GetUnitId() => current_pos.Column + current_pos.Row * themeConfig.Columns;

    public override int GetColumn() => current_pos.Column;

    protected override void OnCreate()
    {
        PanelContainer_BottomPosY = GameObject.Size.Y / -2;
        base.OnCreate();
    }

    public override RotationMode GetRotationMode() => RotationMode.Grid;

    public override void Init()
    {
        base.Init();
        rows = themeConfig.Rows;
        viewPortHeight = themeConfig.symbolRotationConfig!.view_ports.Height;
        row_Height = viewPortHeight / rows;
        // Cleared so that the ??= in InitThreeRotationCell takes the first new picture, also when
        // Init runs again.
        ResultItemImage = null;
        InitThreeRotationCell();
    }

    public virtual void InitThreeRotationCell()
    {
        for (int i = 0; i < ROTATION_CELL_COUNT; i++)
        {
            var itemImage = CreateRandomSymbolGroup();
            ResultItemImage ??= itemImage;
            var symbol = itemImage.Image.GameObject;
            symbol.Name += "_" + i;
            RotationCells[i] = symbol;
            // The first picture fills the window and each later one stands a window height above
            // its predecessor: at a height of 100 they are at 0, 100 and 200.
            symbol.Position = i == 0 ? Vector2.Zero : GetPanelPositionAccordingPrevOne(symbol);
        }
        ResultGameObject = ResultItemImage!.Image.GameObject;
    }

    /// <summary>One of the cell's pictures: a random symbol, or what the last result shows here.</summary>
    public virtual ItemImage CreateRandomSymbolGroup()
    {
        var image = BasePrefabs.NewImage(GameObject);
        var shown = ThemeSession.Instance.SpinResult?.GetItemList(GetColumn());
        // A random symbol stands in when there is no result yet or its column is too short to
        // reach this row.
        var item = shown is not null && ResultRow < shown.Count ? shown[ResultRow] : RandomItem();
        image.GameObject.Name = GameObject.Name + "_item";
        ShowSymbol(image, item);
        return new ItemImage(item, image, current_pos.Column, current_pos.Row);
    }

    /// <summary>A machine may put another symbol in place of a random one.</summary>
    public virtual void ReplaceItem(ref Item item)
    {
    }

    private Item RandomItem()
    {
        var item = ThemeSession.Instance.GetCurThemeResultBuilder().RandomItem(GetColumn());
        ReplaceItem(ref item);
        return item;
    }

    /// <summary>Lets an old picture show a symbol; whatever was put on it goes.</summary>
    public virtual void ResetSymbol(Image image, Item item)
    {
        RemoveAddedComponents(image.GameObject);
        TransformHelper.DestroyChild(image.GameObject);
        // Put back after drawing, so the picture stays where the turning had brought it, whatever
        // ShowSymbol does.
        var position = image.GameObject.Position;
        ShowSymbol(image, item);
        image.GameObject.Position = position;
    }

    public override void StartRotation(float startTime)
    {
        Arm(startTime);
        // Comes straight from the result builder, so ReplaceItem has no say in it, unlike in
        // RandomItem.
        _item = ThemeSession.Instance.GetCurThemeResultBuilder().RandomItem(GetColumn());
    }

    public override bool IsUnitFixed() =>
        GetRotationState() == RotationState.IDLE && ThemeSession.Instance.FixedUnitID.Contains(GetUnitId());

    public override GameObject CreateResultGameObject()
    {
        var symbol = GetTopPanel();
        ShowResult(symbol, ColumnItems);
        // Needs ShowResult to have run, which sets ResultItemImage to the new symbol.
        DoSomeThingWithResultSymbols(_SpinResult, ResultItemImage!);
        return symbol;
    }

    private void ShowResult(GameObject symbol, Item item)
    {
        symbol.SetAsLastSibling();
        var image = symbol.Get<Image>()!;
        ResetSymbol(image, item);
        ResultItemImage = new ItemImage(item, image, current_pos.Column, current_pos.Row);
    }

    /// <summary>Nothing to cut: the two pictures only move close together.</summary>
    public override void RemoveInvisibleSymbols()
    {
        // The order counts: the picture below is placed first, on the one before it, and the
        // result's place is then measured from there.
        var below = GetPrevPanel(ResultGameObject!);
        below.Position = GetPanelPositionAccordingPrevOne(below);
        ResultGameObject!.Position = GetPanelPositionAccordingPrevOne(ResultGameObject);
    }

    public virtual void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if (spinResult is not null)
        {
            InitMultiplierItemImage(spinResult);
        }
    }

    public override Vector2 GetResultStopPosition() => Vector2.Zero;

    public override void OnAlmostStoped()
    {
        rotationRules.rotationState = RotationState.BACK;
        rotationRules._currentSpeed = rotationRules.BACK_SPEED;
        PlayStopSound();
        PlayAppearAnimation();
    }

    /// <summary>
    /// A cell never asks for tension by itself; the grid controllers ask its group instead.
    /// </summary>
    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        // A z-index of 100 is lifted, 99 stays in the cell.
        if (ResultItemImage is { Item.symbol.Zindex: > 99 } lifted)
        {
            Scenes.FindComponent<TopViewPort>()?.PopIntoFrontEnd(lifted);
        }
    }

    public override void PlayAppearAnimation() =>
        SymbolAnimationBuilder.BuildSymbolApperAnimation(ResultItemImage!)?.Play(0.5f, 0, 1);

    protected override void PlayLanding(string? landSound)
    {
        if (string.IsNullOrEmpty(landSound))
        {
            // Sounds go through the group, so a cell that has not been grouped yet is silent.
            current_group?.PlayStopSound();
        }
        else
        {
            current_group?.PlayLandSound(landSound);
        }
    }

    public override float GetViewPortTopY() => viewPortHeight * 0.5f;

    public override float GetViewPortBottomY() => viewPortHeight * -0.5f;

    public override Vector2 GetPanelPositionAccordingPrevOne(GameObject panel) =>
        new(0, GetPrevPanel(panel).Position.Y + viewPortHeight);

    public override Vector2 GetTargetPositionYWhenStoped(GameObject panel)
    {
        // At a window height of 100 the result goes to 0 and the picture right above it to 100,
        // counted from the result's final place since it may still be moving. The remaining
        // picture is set 100 above wherever the one below it is now.
        if (panel == ResultGameObject)
        {
            return Vector2.Zero;
        }
        var below = GetPrevPanel(panel);
        return new Vector2(0, (below == ResultGameObject ? 0 : below.Position.Y) + viewPortHeight);
    }

    public override void TryToMoveTop(GameObject symbol)
    {
        // A picture moves up only once its top edge is half a window below the window's bottom. At
        // a height of 100 that bottom is at -50, so a picture at -140 stays (-90 > -100) and one
        // at -150 moves.
        if (symbol.Position.Y + viewPortHeight / 2 > GetViewPortBottomY() - viewPortHeight / 2)
        {
            return;
        }
        ResetSymbol(symbol.Get<Image>()!, GetPassingItem());
        symbol.Position = GetPanelPositionAccordingPrevOne(symbol);
    }

    /// <summary>The next symbol that only passes by.</summary>
    protected virtual Item GetPassingItem() => RandomItem();

    /// <summary>
    /// Compares the grid's row, not ResultRow, which may be counted differently.
    /// </summary>
    public override ItemImage? GetItemImage(int row) => row == current_pos.Row ? ResultItemImage : null;

    public override List<ItemImage> FindItemImageList(int itemID) =>
        ResultItemImage is { } shown && shown.Item.symbol.ItemID == itemID ? [shown] : [];

    public override List<ItemImage> GetItemImageList() => ResultItemImage is null ? [] : [ResultItemImage];

    /// <summary>A held cell leaves its symbol above the reels.</summary>
    public override void AttachSymbol(ItemImage itemImage)
    {
        if (IsUnitFixed())
        {
            return;
        }
        // Even if the picture is gone, the entry must still leave the TopViewPort below.
        if (itemImage.Image != null)
        {
            // Keeping the world place stops the symbol from jumping when its parent changes.
            itemImage.Image.GameObject.SetParent(GameObject, keepWorldPlace: true);
        }
        Scenes.FindComponent<TopViewPort>()?.RemoveItemImage(itemImage);
    }

    public override void ReCreateSymbol()
    {
        // The bottom picture is the one on which ResetResult shows a result, so it keeps its
        // symbol and the others get random ones.
        var bottom = FindBottomPanel();
        foreach (var symbol in RotationCells)
        {
            if (symbol != bottom)
            {
                ResetSymbol(symbol.Get<Image>()!, RandomItem());
            }
        }
    }

    public override void ResetResult(SpinResult result)
    {
        ResetResult(result.GetItemList(GetColumn()));
        DoSomeThingWithResultSymbols(result, ResultItemImage!);
    }

    /// <summary>
    /// The list must reach down to ResultRow; a shorter one throws.
    /// </summary>
    public override void ResetResult(List<Item> items) => ShowResult(FindBottomPanel(), items[ResultRow]);

    public override ItemImage RePlaceItemImage(int row, int targetID)
    {
        // A cell knows only its own row, so another row, or a cell without a result picture,
        // throws.
        var itemImage = GetItemImage(row)
            ?? throw new ArgumentOutOfRangeException(nameof(row), $"Cell {current_pos} has no row {row}.");
        var position = itemImage.Image.GameObject.Position;
        itemImage.Image.Sprite = itemImage.Image.OverrideSprite = GetSymbolSprite(targetID);
        itemImage.Image.SetNativeSize();
        itemImage.ReplaceItem(new Item(GetSymbol(targetID)));
        itemImage.Image.GameObject.Position = position;
        return itemImage;
    }

    // The game doesn't use what follows; the names are given.

    public int current_id { get; set; }
}
