using System.Collections;
using Rovav.Engine;
using VELKCom;

namespace VELKRovav;

/// <summary>A column of a hold-and-spin machine: its bonus symbols carry values.</summary>
public class LinkClassicRotationUnit : ClassicRotationUnit
{
    /// <summary>So many bonus symbols start a series.</summary>
    private const int TriggerCount = 6;

    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
            {
                LinkHelper.Instance?.CreateRandomFeature(symbol.Image, GetColumn());
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        CreateFeatureBonus(spinResult as LinkSpinResult, symbolList);
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public void CreateFeatureBonus(LinkSpinResult? result, List<ItemImage> symbols)
    {
        foreach (var symbol in symbols)
        {
            if (result?.FindFeature(new Position(symbol.Column, symbol.Row)) is { } feature)
            {
                LinkHelper.Instance?.CreateResultFeature(feature, symbol);
            }
            else if (result is not null && symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
            {
                LinkHelper.Instance?.CreateRandomFeature(symbol.Image, new Random(GetSeed(result, symbol.Row)));
            }
        }
    }

    /// <summary>The same screen shows the same values when the player comes back to it.</summary>
    private int GetSeed(SpinResult result, int row) => Enumerable.Range(0, themeConfig.Columns).SelectMany(result.GetItemList)
        .Aggregate(GetColumn() * themeConfig.Rows + row, (seed, item) => unchecked(seed * 31 + item.symbol.ItemID));

    public override void PlayAppearAnimation()
    {
        bool isPlayAppear = IsPlayAppear(_SpinResult);
        foreach (var symbol in GetItemImageList())
        {
            switch (symbol.Item.symbol.ItemID)
            {
                case Constants.ITEM_SCATTER_ID:
                    bool isPromising = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
                    this.Land(symbol, isPromising ? Style.ScatterAppear : null, Style.ScatterLoop);
                    break;
                case Constants.ITEM_BONUS_ID:
                    this.Land(symbol, isPlayAppear ? Style.BonusAppear : null, Style.BonusLoop);
                    if (isPlayAppear)
                    {
                        RovavSoundPlayer.Instance?.Play("bonus_drop", symbol.Image.GameObject);
                    }
                    break;
            }
        }
    }

    /// <summary>Whether this column's bonus symbols can still start a series.</summary>
    public bool IsPlayAppear(SpinResult? result) => GetColumn() switch
    {
        3 => GetBonusCount(result) >= TriggerCount / 2,
        4 => result?.FindItemPositions(Constants.ITEM_BONUS_ID).Count >= TriggerCount,
        _ => true,
    };

    /// <summary>In all columns but the last.</summary>
    public int GetBonusCount(SpinResult? result) =>
        result?.FindItemPositions(Constants.ITEM_BONUS_ID).Count(position => position.Column < themeConfig.Columns - 1) ?? 0;

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, Style.SpeedUp, GameObject.Parent);
        yield break;
    }

    /// <summary>Plain copies become the symbols that they stand for.</summary>
    public override void ResetResult(SpinResult result)
    {
        foreach (var item in result.GetItemList(current_column))
        {
            item.symbol = GetSymbol(Style.OriginalOf(item.symbol.ItemID));
        }
        base.ResetResult(result);
    }
}
