/*
 * Keeps the reel's ring of panels filled while it turns. TryToMoveTop takes a panel that has sunk
 * below the window, clears it, has CreateRandomSymbolGroup fill it again and sets it on the panel
 * that precedes it in the ring. The items come from the strips that ReadRotationConfig loaded,
 * with separate ones for normal and free spins, or from the session's result builder when there is
 * no strip. CreateSymbolGroup draws them and records the images under the panel's index in
 * ItemImageListArray, where the lookups by panel find them.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Which symbols pass by, and how a panel is filled with them.</summary>
public abstract partial class RotationUnit
{
    private static readonly ItemImage.ZindexComparer DrawingOrder = new();

    /// <summary>
    /// The names of the symbols' objects by panel and place, since a turning reel fills its panels many times a second.
    /// </summary>
    private static readonly Dictionary<(string Panel, int Place), string> ItemNames = [];

    /// <summary>
    /// A working list for SetZindex, shared by all reels to spare an allocation for each refill. It
    /// holds nothing between calls, and two sorts must not run at the same time.
    /// </summary>
    private static readonly List<ItemImage> Sorted = [];
    /// <summary>
    /// One dictionary for all reels without replacements. It must stay empty, since an entry would
    /// take effect on each of them.
    /// </summary>
    private static readonly Dictionary<int, int> NoReplacements = [];

    /// <summary>This reel's strips: groups of symbol ids, top to bottom; one group fills one panel.</summary>
    public List<List<int>>? normalRotationConfig { get; set; }

    public List<List<int>>? freeRotationConfig { get; set; }

    /// <summary>
    /// The group that the next panel gets, from 0 to one less than the strip's count.
    /// </summary>
    public int normalRotationIndex { get; set; }

    public int freeRotationIndex { get; set; }

    public virtual void ReadRotationConfig()
    {
        // Set before the early returns, so the reel has its helper even without strips.
        helper = Classes.GetRotationUnitHelperInst();
        string key = ThemeNameHelper.GetDocumentKey("rotation");
        if (RovavResourcesLoader.ThemeResourcesLoader is not { } loader || !loader.Contains(key))
        {
            return;
        }
        var strips = loader.GetJsonData(key);
        var normal = GetColumnOf(JsonUtil.GetJsonData(strips, "normal"));
        var free = GetColumnOf(JsonUtil.GetJsonData(strips, "free"));
        // Strips count only as a pair: if this column lacks either, both stay unset and the result
        // builder supplies the symbols.
        if (normal is null || free is null)
        {
            return;
        }
        normalRotationConfig = BuildRotationConfig(normal);
        freeRotationConfig = BuildRotationConfig(free);
        // Each reel starts at a random group of its strip and goes on in order from there.
        normalRotationIndex = Chance.Next(normalRotationConfig.Count);
        freeRotationIndex = Chance.Next(freeRotationConfig.Count);
    }

    /// <summary>
    /// Null when the node is no array or has no entry for this reel's column.
    /// </summary>
    private JsonNode? GetColumnOf(JsonNode? columns) =>
        columns is JsonArray array && GetColumn() < array.Count ? array[GetColumn()] : null;

    public List<List<int>> BuildRotationConfig(JsonNode jsonData) =>
        [.. jsonData.AsArray().Select(group => JsonUtil.TransformJArrayToIntArray(group!.AsArray()).ToList())];

    /// <summary>Ids that must not pass by, each with the one to show in its place.</summary>
    public virtual Dictionary<int, int> GetReplaceItem() => NoReplacements;

    /// <summary>
    /// The session is asked at each refill, so a panel filled after a change of spin kind already
    /// draws on the other strip.
    /// </summary>
    public virtual List<Item> CreateRandomItemGroup() => Visit.Session.IsFreeSpin()
        ? CreateRandomSymbolGroupInFreeSpin()
        : CreateRandomSymbolGroupInNormalSpin();

    public List<Item> CreateRandomSymbolGroupInNormalSpin()
    {
        // A property can't be passed by reference, so a local carries the index there and back.
        int index = normalRotationIndex;
        var items = CreateGroup(normalRotationConfig, ref index);
        normalRotationIndex = index;
        return items;
    }

    public List<Item> CreateRandomSymbolGroupInFreeSpin()
    {
        int index = freeRotationIndex;
        var items = CreateGroup(freeRotationConfig, ref index);
        freeRotationIndex = index;
        return items;
    }

    private List<Item> CreateGroup(List<List<int>>? strip, ref int index)
    {
        var replacements = GetReplaceItem();
        List<Item> items;
        if (strip is { Count: > 0 })
        {
            var group = strip[index];
            // A group may be longer than the visible rows but not shorter. A short one gives an
            // empty list, and the index stays on it.
            if (group.Count < themeConfig.Rows)
            {
                LumexDebug.LogError("Rotation配置不正确");
                return [];
            }
            items = new List<Item>(group.Count);
            foreach (int id in group)
            {
                items.Add(new Item(GetSymbol(id)));
            }
            // Wraps around: with three groups, index 2 is followed by 0.
            index = (index + 1) % strip.Count;
        }
        else
        {
            items = Visit.Session.GetCurThemeResultBuilder().RandomColumn(GetColumn(), rows);
        }
        // Applies to strip and random items alike. Each item is looked up once, so with 3 to 5 and
        // 5 to 7 in the dictionary, a 3 ends as 5.
        for (int i = 0; i < items.Count && replacements.Count > 0; i++)
        {
            if (replacements.TryGetValue(items[i].symbol.ItemID, out int replacement))
            {
                items[i] = new Item(GetSymbol(replacement));
            }
        }
        return items;
    }

    public virtual List<ItemImage> CreateRandomSymbolGroup(GameObject panel) =>
        CreateSymbolGroup(panel, CreateRandomItemGroup());

    /// <summary>
    /// Counts cells, not items, since a symbol can be several rows high: symbols of 1, 3 and 1 rows
    /// make 5.
    /// </summary>
    public static int GetTotalRows(List<Item> itemList)
    {
        int total = 0;
        foreach (var item in itemList)
        {
            total += item.symbol.Rows;
        }
        return total;
    }

    /// <summary>
    /// Sizes a panel for the items and draws them, the first one on top unless the machine counts upwards.
    /// </summary>
    public virtual List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        // Positions are measured from the panel's centre. With a row height of 100 and symbols of
        // 1, 2 and 1 rows, the height is 400, top starts at 200 and the centres are 150, 0 and
        // -150; counting upwards turns the signs round.
        float height = row_Height * GetTotalRows(itemList);
        panel.Size = new Vector2(themeConfig.rotation.Item_width + ReservedSize, height);
        TransformHelper.DestroyChild(panel);
        var images = new List<ItemImage>(itemList.Count);
        float top = height / 2;
        int direction = IsBottomUp ? -1 : 1;
        for (int i = 0; i < itemList.Count; i++)
        {
            var item = itemList[i];
            float itemHeight = row_Height * item.symbol.Rows;
            var image = InstantiateImage(panel);
            image.GameObject.Name = GetItemName(panel.Name, i);
            ShowSymbol(image, item);
            image.GameObject.Position = new Vector2(0, direction * (top - itemHeight / 2));
            // The column recorded is the unit id and the row is the place in the list, so a symbol
            // two rows high still takes one number.
            images.Add(new ItemImage(item, image, GetUnitId(), i));
            top -= itemHeight;
        }
        // Has to wait until all images are in the panel, because it reorders them as siblings.
        SetZindex(images);
        int panelIndex = GetPanelIndex(panel);
        // A panel outside the ring is drawn too, but not recorded.
        if (panelIndex >= 0)
        {
            ItemImageListArray[panelIndex] = images;
        }
        return images;
    }

    /// <summary>Makes the image show a symbol plainly, whatever happened to it before.</summary>
    protected void ShowSymbol(Image image, Item item)
    {
        image.Sprite = image.OverrideSprite = GetSymbolSprite(item.symbol.ItemID);
        image.Color = Color.White;
        Painter.FadeInSelf(image, 1, 0);
        image.SetNativeSize();
        (image.GameObject.Scale, image.GameObject.Rotation) = (Vector2.One, 0);
    }

    /// <summary>Makes the higher symbols the later siblings. The list keeps its order.</summary>
    public static void SetZindex(List<ItemImage> itemImageList)
    {
        Sorted.Clear();
        // A copy is sorted because a list's order stands for the places in the panel. Moving each
        // image to the end in turn leaves the siblings in sorted order.
        Sorted.AddRange(itemImageList);
        Sorted.Sort(DrawingOrder);
        foreach (var itemImage in Sorted)
        {
            itemImage.Image.GameObject.SetAsLastSibling();
        }
        // Keeps the static list from holding on to images that are no longer in use.
        Sorted.Clear();
    }

    private static string GetItemName(string panel, int place)
    {
        // The key is the panel's name, not the panel, so reels whose panels are named alike share
        // the texts.
        if (!ItemNames.TryGetValue((panel, place), out string? name))
        {
            ItemNames[(panel, place)] = name = $"{panel}_item_{place}";
        }
        return name;
    }

    /// <summary>A spare image when there is one.</summary>
    public virtual Image InstantiateImage(GameObject transform) => RovavPrefabs.SpareImage(transform);

    /// <summary>
    /// The place in the ring, or -1 for a panel that isn't part of it.
    /// </summary>
    public int GetPanelIndex(GameObject? panel)
    {
        for (int index = 0; index < RotationCells.Length; index++)
        {
            if (RotationCells[index] == panel)
            {
                return index;
            }
        }
        return -1;
    }

    /// <summary>The panel under this one in the ring.</summary>
    public GameObject GetPrevPanel(GameObject panel) =>
        RotationCells[(GetPanelIndex(panel) + RotationCells.Length - 1) % RotationCells.Length];

    public GameObject GetTopPanel()
    {
        // Found by position, since the ring's order stays fixed while the panels move. Of two at
        // the same height, the one with the lower index is taken.
        var top = RotationCells[0];
        foreach (var panel in RotationCells)
        {
            top = panel.Position.Y > top.Position.Y ? panel : top;
        }
        return top;
    }

    public GameObject FindBottomPanel()
    {
        var bottom = RotationCells[0];
        foreach (var panel in RotationCells)
        {
            bottom = panel.Position.Y < bottom.Position.Y ? panel : bottom;
        }
        return bottom;
    }

    /// <summary>
    /// Empty for a panel that hasn't been filled yet.
    /// </summary>
    public List<Image> GetPanelImageList(int panelIndex) =>
        [.. (ItemImageListArray[panelIndex] ?? []).Select(itemImage => itemImage.Image)];

    public List<Item> GetPanelItemList(int panelIndex) =>
        [.. (ItemImageListArray[panelIndex] ?? []).Select(itemImage => itemImage.Item)];

    public virtual Vector2 GetPanelPositionAccordingPrevOne(GameObject panel)
    {
        var below = GetPrevPanel(panel);
        // Half of both heights lies between the centres: over a panel at 100 with height 300, one
        // of height 400 goes to 450. The panel must therefore have its new size already.
        return new Vector2(0, below.Position.Y + (below.Size.Y + panel.Size.Y) / 2);
    }

    /// <summary>Refills a panel that has left the window and puts it on top.</summary>
    public virtual void TryToMoveTop(GameObject panel)
    {
        // Compares the panel's upper edge. With the window's bottom at -300, a panel of height 400
        // stays while its centre is above -500 and moves from there on.
        if (GetViewPortBottomY() < panel.Position.Y + panel.Size.Y / 2)
        {
            return;
        }
        RemoveAllComponentInPanelChild(panel);
        DestroyPanelImageChild(panel);
        CreateRandomSymbolGroup(panel);
        // Comes after the refill, which may have changed the panel's height.
        panel.Position = GetPanelPositionAccordingPrevOne(panel);
    }

    /// <summary>New random symbols everywhere but on the panel that shows the result.</summary>
    public virtual void ReCreateSymbol()
    {
        // The lowest panel is the one that shows the result, so it is looked up before anything is
        // redrawn.
        var bottom = FindBottomPanel();
        foreach (var panel in RotationCells)
        {
            if (panel != null && panel != bottom)
            {
                DestroyPanelImageChild(panel);
                CreateRandomSymbolGroup(panel);
            }
        }
    }

    /// <summary>Ends animations that were put on the symbols.</summary>
    public static void RemoveAllComponentInPanelChild(GameObject panel)
    {
        for (int i = 0; i < panel.Children.Count; i++)
        {
            RemoveAddedComponents(panel.Children[i]);
        }
    }

    protected static void RemoveAddedComponents(GameObject symbol)
    {
        // Runs from the end, so that a component leaving the list when destroyed doesn't make the
        // loop skip its neighbour. Images stay, as they are the symbol itself.
        for (int i = symbol.Components.Count - 1; i >= 0; i--)
        {
            if (symbol.Components[i] is not Image)
            {
                symbol.Components[i].DestroyNow();
            }
        }
    }

    /// <summary>
    /// Removes what hangs on the symbols, such as multiplier badges, and leaves the symbols in
    /// place.
    /// </summary>
    public static void DestroyPanelImageChild(GameObject panel)
    {
        for (int i = 0; i < panel.Children.Count; i++)
        {
            if (panel.Children[i] is { Children.Count: > 0 } symbol)
            {
                TransformHelper.DestroyChild(symbol);
            }
        }
    }

    public void DestroyChildrenInItemImage(ItemImage itemImage) =>
        TransformHelper.DestroyChild(itemImage.Image.GameObject);

    public ItemImage? GetMultiplierItemImage(int row) => MultiplierItemImageList.Find(badge => badge.Row == row);

    /// <summary>Draws the multipliers over this reel's symbols.</summary>
    public virtual void InitMultiplierItemImage(SpinResult spinResult)
    {
        // An error is logged and not passed on. Badges drawn before it stay, and the remaining
        // multipliers are left out.
        try
        {
            foreach (var multiplier in spinResult.MultiplierItems)
            {
                if (multiplier.Column == GetUnitId())
                {
                    AddBadge(multiplier);
                }
            }
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
        }
    }

    private void AddBadge(MultiplierItem multiplier)
    {
        // As a child of the symbol's image the badge moves along with it and goes when
        // DestroyPanelImageChild clears the symbol. The row must hold a symbol; otherwise this
        // throws and InitMultiplierItemImage logs it.
        var badge = BasePrefabs.NewImage(GetItemImage(multiplier.Row)!.Image.GameObject);
        badge.GameObject.SetAsLastSibling();
        var symbol = GetSymbol(multiplier.GetItemID());
        badge.Sprite = GetSymbolSprite(symbol.ItemID);
        badge.SetNativeSize();
        MultiplierItemImageList.Add(new ItemImage(new Item(symbol), badge, multiplier.Column, multiplier.Row));
    }

    // The game doesn't use what follows; the names are given.

    public virtual List<ItemImage> CreateRandomSymbol_OnSwitchNormal(GameObject panel) => [];

    public GameObject FindBottomCell() => FindBottomPanel();
}
