using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// A column of a hold-and-spin machine: its bonus symbols carry values. Without respins they are ordinary symbols.
/// </summary>
public class LinkClassicRotationUnit : ClassicRotationUnit
{
    /// <summary>How many bonus symbols start a series.</summary>
    private const int TriggerCount = 6;

    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    private static bool HasRespins => PlayBarUIControllerV2.Instance is not { respin_panel: null };

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (IsBonus(symbol))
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
            else if (result is not null && IsBonus(symbol))
            {
                LinkHelper.Instance?.CreateRandomFeature(symbol.Image, new Random(GetSeed(result, symbol.Row)));
            }
        }
    }

    private static bool IsBonus(ItemImage symbol) =>
        symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID && HasRespins;

    /// <summary>The same screen shows the same values when the player comes back to it.</summary>
    private int GetSeed(SpinResult result, int row) => Enumerable.Range(0, themeConfig.Columns)
        .SelectMany(result.GetItemList)
        .Aggregate(GetColumn() * themeConfig.Rows + row, (seed, item) => unchecked(seed * 31 + item.symbol.ItemID));

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList())
        {
            switch (symbol.Item.symbol.ItemID)
            {
                case Constants.ITEM_SCATTER_ID:
                    LandScatter(symbol, !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn())));
                    break;
                case Constants.ITEM_BONUS_ID when HasRespins:
                    LandBonus(symbol, IsPlayAppear(_SpinResult));
                    break;
            }
        }
    }

    /// <param name="isPromising">It can still be part of a win of free spins.</param>
    protected virtual void LandScatter(ItemImage symbol, bool isPromising) =>
        this.Land(symbol, isPromising ? Style.ScatterAppear : null, Style.ScatterLoop);

    /// <param name="isPromising">It can still help to start a series.</param>
    protected virtual void LandBonus(ItemImage symbol, bool isPromising)
    {
        var (appear, loop) = GetBonusAnimations(symbol);
        this.Land(symbol, isPromising ? appear : null, loop);
        if (isPromising)
        {
            RovavSoundPlayer.Instance?.Play("bonus_drop", symbol.Image.GameObject);
        }
    }

    /// <summary>For machines whose bonus symbols are of several kinds.</summary>
    protected virtual (string Appear, string Loop) GetBonusAnimations(ItemImage symbol) =>
        (Style.BonusAppear, Style.BonusLoop);

    /// <summary>Whether this column's bonus symbols can still start a series.</summary>
    public bool IsPlayAppear(SpinResult? result) => GetColumn() switch
    {
        3 => GetBonusCount(result) >= TriggerCount / 2,
        4 => result?.FindItemPositions(Constants.ITEM_BONUS_ID).Count >= TriggerCount,
        _ => true,
    };

    /// <summary>The bonus symbols in all columns but the last.</summary>
    public int GetBonusCount(SpinResult? result) =>
        result?.FindItemPositions(Constants.ITEM_BONUS_ID)
            .Count(position => position.Column < themeConfig.Columns - 1) ?? 0;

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
