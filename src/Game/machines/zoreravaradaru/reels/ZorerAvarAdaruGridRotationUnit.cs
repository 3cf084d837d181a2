using static VELKRovav.zoreravaradaru.ZorerAvarAdaru;

namespace VELKRovav.zoreravaradaru;

/// <summary>A cell of a series. All symbols but the coins are faint there.</summary>
public class ZorerAvarAdaruGridRotationUnit : HoldGridRotationUnit
{
    private const int OneMoreId = 25;

    /// <summary>What an id, plain or dimmed, and that of its look on the grid differ by.</summary>
    private const int Faintness = 14;
    private const int DimmedFaintness = 6;

    /// <summary>What takes a coin's place while the cell stops.</summary>
    private const int Blank = 9 + Faintness;

    /// <summary>With so many coins at the start of the series, those that pass by are green.</summary>
    private const int ManyCoins = 10;

    private static ZorerAvarAdaru Machine => Instance!;

    public override Item ColumnItems => _SpinResult is ZorerAvarAdaruSpinResult result
        ? new(GetSymbol(GetResultId(result, base.ColumnItems.symbol.ItemID)))
        : base.ColumnItems;

    public static bool IsBonus(int id) => id is CoinId or GoldCoinId or GreenCoinId;

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void ReplaceItem(ref Item item)
    {
        int id = item.symbol.ItemID;
        item = new(GetSymbol(id == CoinId ? GetCurBonusId() : GetFaintId(id)));
    }

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        ResetSymbol(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item) =>
        base.ResetSymbol(image, new(GetSymbol(GetFaintId(item.symbol.ItemID))));

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if (spinResult is not ZorerAvarAdaruSpinResult result)
        {
            return;
        }
        if (IsBonus(symbol.Item.symbol.ItemID) && result.FindFeature(current_pos) is { } feature)
        {
            Machine.DrawResultFeature(symbol, feature);
        }
        if (result.one_more == current_pos)
        {
            Machine.CreateRetriggerFeature(symbol);
        }
        if (symbol.Item.symbol.ItemID == CoinId)
        {
            Scenes.FindComponent<TopViewPort>()?.PopIntoFrontEnd(symbol);
        }
    }

    /// <summary>Where a coin lands in the column, only the coin is heard.</summary>
    public override void PlayStopSound()
    {
        if (rotationRules.stopMode == StopMode.FastStop
            || _SpinResult is not ZorerAvarAdaruSpinResult { Bonus_Feature.Count: > 0 } result
            || !result.IsHaveItemInColumn(GetColumn(), CoinId)
            || GetLandSound(result) is not null)
        {
            base.PlayStopSound();
        }
    }

    public override string? GetLandSound(SpinResult spinResult) =>
        spinResult is ZorerAvarAdaruSpinResult result && result.FindFeature(current_pos) is { } feature
            ? GetCurColLandSound(result.Bonus_Feature, GetColumn(), feature.type)
            : null;

    /// <summary>A green coin is heard before a gold one.</summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        spinResult is ZorerAvarAdaruSpinResult { Bonus_Feature: { Count: > 0 } features }
            ? GetCurColLandSound(
                features,
                GetColumn(),
                (features.FindLast(feature => feature.type == ZorerAvarAdaruSpinResult.Green) ?? features[^1]).type)
            : null;

    /// <summary>It rises from column to column, apart for gold coins and for the others.</summary>
    public static string GetCurColLandSound(IEnumerable<BonusFeature> features, int column, string type)
    {
        bool isGold = type == ZorerAvarAdaruSpinResult.Gold;
        int columns = features
            .Where(feature => feature.position.Column <= column
                && feature.type == ZorerAvarAdaruSpinResult.Gold == isGold)
            .Select(feature => feature.position.Column)
            .Distinct()
            .Count();
        return (isGold ? "gold_land_" : "green_land_") + columns;
    }

    /// <summary>No coin passes by just before the cell stops, as if it had been missed.</summary>
    protected override Item GetPassingItem()
    {
        var item = base.GetPassingItem();
        return _SpinResult is not null && IsBonus(item.symbol.ItemID) ? new(GetSymbol(Blank)) : item;
    }

    private static int GetCurBonusId() => Machine.red_list.Count < ManyCoins ? GoldCoinId : GreenCoinId;

    private static int GetFaintId(int id) => id switch
    {
        1 => 3 + Faintness,
        >= 3 and <= 10 => id + Faintness,
        >= 11 and <= 14 => id + DimmedFaintness,
        _ => id,
    };

    private int GetResultId(ZorerAvarAdaruSpinResult result, int id)
    {
        if (id != CoinId)
        {
            return result.one_more == current_pos ? OneMoreId : GetFaintId(id);
        }
        return result.FindFeature(current_pos)?.type switch
        {
            null => CoinId,
            ZorerAvarAdaruSpinResult.Gold => GoldCoinId,
            _ => GreenCoinId,
        };
    }
}
