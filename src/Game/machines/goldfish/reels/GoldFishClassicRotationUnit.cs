using System.Collections;
using static VELKRovav.goldfish.GoldFishSymbols;

namespace VELKRovav.goldfish;

/// <summary>A reel that shows only gold symbols while it is gold, and none otherwise.</summary>
public class GoldFishClassicRotationUnit : ClassicRotationUnit
{
    private bool _isBuilding;

    public override void InitThreeRotationCell()
    {
        _isBuilding = true;
        base.InitThreeRotationCell();
        _isBuilding = false;
    }

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) =>
        CreateSymbolGroup(panel, ResetSymbol(CreateRandomItemGroup()));

    /// <summary>A chest only plays while it can still be one of three.</summary>
    public override void PlayAppearAnimation()
    {
        bool hasLiveScatter = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
        foreach (var image in GetItemImageList())
        {
            if (hasLiveScatter || image.Item.symbol.ItemID is not (Scatter or GoldScatter))
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(image)?.Play(.5f, 0, 1);
            }
        }
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, "jsz", PlayBarUIControllerV2.Instance?.view_2?.Parent);
        yield break;
    }

    /// <summary>
    /// Replaces the symbols of the wrong kind. A new reel goes by the meters as they stand and may get special symbols;
    /// a turning one goes by the meters at the start of its spin.
    /// </summary>
    private List<Item> ResetSymbol(List<Item> itemList)
    {
        var meters = _isBuilding ? GoldFishHelper.Instance!.fishWildData : GoldFishPlayBarUIController.Snapshot;
        bool isGold = meters.IsGold(GetColumn());
        var (first, end) = isGold
            ? (_isBuilding ? GoldScatter : FirstGoldPaying, LastGold)
            : (_isBuilding ? Scatter : FirstPaying, LastPlain);
        for (int row = 0; row < itemList.Count; row++)
        {
            if (isGold == (itemList[row].symbol.ItemID <= LastPlain))
            {
                itemList[row] = new Item(GetSymbol(Chance.Next(first, end)));
            }
        }
        return itemList;
    }
}
