namespace VELKRovav;

public interface IRotationController
{
    void OnColumnStoped(int groupID);

    // The game doesn't use what follows; the names are given.

    ItemImage? GetMultiplierItemImage(int column, int row);

    ItemImage? GetItemImage(int column, int row);

    List<ItemImage> FindItemImageList(int itemID);

    void SetPause(bool pause);
}
