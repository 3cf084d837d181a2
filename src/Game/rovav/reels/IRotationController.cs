namespace VELKRovav;

public interface IRotationController
{
    void OnColumnStoped(int groupID);

    ItemImage? GetMultiplierItemImage(int column, int row);

    ItemImage? GetItemImage(int column, int row);

    List<ItemImage> FindItemImageList(int itemID);

    void SetPause(bool pause);
}
