using VELKRovav;

/// <summary>
/// The layer over the reels: high symbols are lifted into it, and held symbols have their copies here.
/// </summary>
public class TopViewPort : ViewportHelper
{
    /// <summary>Lifted symbols; they still belong to their reels.</summary>
    public List<ItemImage> resultItemImage { get; } = [];

    /// <summary>Copies made here, which belong to this layer.</summary>
    public List<ItemImage> FixedItemImageList { get; } = [];

    protected override void OnCreate()
    {
        foreach (var other in Scenes.FindComponents<TopViewPort>().ToArray())
        {
            if (other.GameObject != GameObject)
            {
                other.Destroy();
            }
        }
    }

    public override ItemImage CreateSymbol(int column, int row, int itemID)
    {
        var created = base.CreateSymbol(column, row, itemID);
        FixedItemImageList.Add(created);
        return created;
    }

    public override ItemImage CreateSymbol(ItemImage itemImage, int itemID)
    {
        var created = base.CreateSymbol(itemImage, itemID);
        FixedItemImageList.Add(created);
        return created;
    }

    /// <summary>A held copy of a reel's symbol at its cell.</summary>
    public ItemImage CreateSymbol(ItemImage itemImage)
    {
        LumexDebug.Log("创建固定item");
        return CreateSymbol(itemImage.Column, itemImage.Row, itemImage.Item.symbol.ItemID);
    }

    /// <param name="itemImages">More images to destroy with the held ones.</param>
    public void DestroyFixedItemImages(List<ItemImage>? itemImages = null)
    {
        itemImages ??= [];
        itemImages.AddRange(FixedItemImageList);
        foreach (var itemImage in itemImages)
        {
            Destroy(itemImage);
        }
        FixedItemImageList.Clear();
    }

    public void Destroy(ItemImage itemImage)
    {
        FixedItemImageList.Remove(itemImage);
        itemImage.Image.OrNull()?.GameObject.Destroy();
    }

    public void PopIntoFrontEnd(ItemImage itemImage)
    {
        // Symbols that are gone must not keep their cell's next one down.
        resultItemImage.RemoveAll(lifted => lifted.Image == null);
        if (resultItemImage.Contains(itemImage))
        {
            return;
        }
        itemImage.Image.GameObject.SetParent(GameObject, keepWorldPlace: true);
        itemImage.Image.GameObject.SetAsLastSibling();
        resultItemImage.Add(itemImage);
    }

    /// <summary>Only forgets it; the reel takes its picture back itself.</summary>
    public void RemoveItemImage(ItemImage itemImage) => resultItemImage.Remove(itemImage);

    // The game doesn't use what follows; the names are given.

    public List<ItemImage> GetCurFixedItemImageList() => FixedItemImageList;
}
