namespace VELKRovav;

/// <summary>
/// The reels of a machine on the older framework, which reports to its <see cref="ThemeController"/>.
/// </summary>
public abstract class RotationController : ReelController
{
    private static RotationController? _instance;

    /// <summary>The layout in use.</summary>
    public static RotationController? Instance
    {
        get => _instance.OrNull();
        set => _instance = value;
    }

    protected override void OnCreate() =>
        rotationRules = new RotationRules(GetRotationMode(), ThemeConfigPool.GetCurrentConfig()!);

    protected override void OnEnable() => Instance = this;

    protected override void OnDestroy()
    {
        if (ThemeSession.IsExit)
        {
            Instance = null;
        }
        DestroyUnits();
    }

    public override void OnStopedRotation(SpinResult? result)
    {
        Status = SpinState.STATUS_IDLE;
        ThemeController.Instance?.OnRotationStoped(result);
    }

    public ItemImage CreateSymbol(ItemImage itemImage) =>
        CreateSymbol(itemImage.Column, itemImage.Row, itemImage.Item.symbol.ItemID);

    /// <summary>
    /// The other layout takes this one's place on its object, unless the machine is being left or the game ends.
    /// </summary>
    protected void AddSuccessor(Type type)
    {
        if (!ThemeSession.IsExit && !Loop.IsQuitting && !GameObject.IsDying)
        {
            GameObject.Add(type);
        }
    }

    // The game doesn't use what follows; the names are given.

    public void ReSetPanelContainersPos()
    {
    }

    public void ReplaceFreeSpinItemList()
    {
    }

    /// <summary>A symbol over the place of one that is there, beside it in the same parent.</summary>
    public ItemImage CreateSymbol(int column, int row, int itemID, ItemImage itemImage)
    {
        var below = itemImage.Image.GameObject;
        var image = BasePrefabs.NewImage(below.Parent);
        image.GameObject.Name = $"image_{column}_{row}";
        image.OverrideSprite = RovavResourcesLoader.GetSymbolSprite(itemID);
        image.SetNativeSize();
        image.GameObject.WorldPosition = below.WorldPosition;
        image.GameObject.SetAsLastSibling();
        return new ItemImage(new Item(RovavResourcesLoader.GetSymbol(itemID)), image, column, row);
    }
}
