/*
 * Runs one column that can stop half a cell lower and dresses its symbols. Passing symbols get
 * random amounts in CreateSymbolGroup; once the result's symbols are there,
 * DoSomeThingWithResultSymbols puts the real features on them and lays a big wild over empty
 * cells. ResultItemImageList says which picture stands for which row, and RePlaceItemImage keeps
 * it in step when a picture is exchanged.
 */
using System.Numerics;

namespace VELKRovav.zedazazovar;

/// <summary>A column that may rest between two symbols, half a cell lower.</summary>
public class ZedaZazovarClassicRotationUnit : ClassicRotationUnit
{
    private const string LandSound = "bonus_land";
    private const string NoBigWild = "Can Find Big Wild In Current Column {0}, Item is {1}";
    private const float AppearSeconds = .5f;
    private const int Middle = 1;

    private ZedaZazovarSpinResult? Result => _SpinResult as ZedaZazovarSpinResult;

    /// <summary>
    /// Half an item down when the result lists this column as split: an item height of 170 would
    /// give (0, -85). Without a result of this machine the column stops in its usual place.
    /// </summary>
    private Vector2 HalfStop => Result?.ContainsColumn(current_column) == true
        ? new Vector2(0, -ReelArea.GetItemHeigth() / 2)
        : Vector2.Zero;

    public override Vector2 GetResultStopPosition() => base.GetResultStopPosition() + HalfStop;

    /// <summary>The panels above rest on the result's, which has its place already, or on each other.</summary>
    public override Vector2 GetTargetPositionYWhenStoped(GameObject panel)
    {
        var place = base.GetTargetPositionYWhenStoped(panel);
        return panel == ResultGameObject || GetPrevPanel(panel) == ResultGameObject ? place + HalfStop : place;
    }

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var images = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in images)
        {
            // These amounts are only for show; ShowFeature removes them from a symbol that has a
            // real feature.
            if (HeldSymbols.HasAmount(symbol.Item.symbol.ItemID))
            {
                HeldSymbols.CreatBonusLabelRandom(symbol.Image.GameObject);
            }
        }
        return images;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is ZedaZazovarSpinResult result)
        {
            for (int row = 0; row < symbolList.Count; row++)
            {
                // The middle row also takes a feature from the row below, since in a split column
                // the third cell repeats the second. With a feature at row 2 alone, FindFeature
                // finds nothing for row 1 itself, and the symbol there gets the feature of row 2.
                if (symbolList[row].Item.symbol.ItemID == HeldSymbols.MoneyId
                    && (result.FindFeature(current_column, row)
                        ?? (row == Middle ? result.FindFeature(current_column, row + 1) : null)) is { } feature)
                {
                    ShowFeature(symbolList[row], row, feature);
                }
            }
            BigWild.Create(result, current_column, symbolList, ReelArea.GetItemHeigth());
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        // The check for covered cells comes first because the search logs an error when it finds
        // no big wild, which is normal for a column without empty cells.
        if (ResultItemImageList?.Exists(BigWild.IsCovered) == true && FindBigWildInCurrentColumn() is { } image)
        {
            SymbolAnimationBuilder.BuildSymbolApperAnimation(BigWild.AsSymbol(image, current_column, 0))
                ?.Play(AppearSeconds, 0, 1);
        }
    }

    public Image? FindBigWildInCurrentColumn() => BigWild.Find(ResultItemImageList ?? [], current_column, NoBigWild);

    /// <summary>A held symbol lands once the result has a feature up to here.</summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        spinResult is ZedaZazovarSpinResult result
        && result.GetItemList(current_column)
            .Exists(item => HeldSymbols.IsHeld(item.symbol.ItemID) && item.symbol.ItemID % 2 == 0)
        && result.currentFeatureList.Exists(feature => feature.Pos.Column <= current_column)
            ? LandSound
            : null;

    /// <summary>
    /// Asks for any feature in the whole result, whereas GetLandSound looks only at columns up to
    /// this one and at the symbols in it.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        spinResult is ZedaZazovarSpinResult { currentFeatureList.Count: > 0 } ? LandSound : null;

    /// <summary>Another picture becomes the symbol of a row.</summary>
    public ItemImage RePlaceItemImage(int row, int targetID, Image image)
    {
        // Needs a result already in place, and a row within it.
        var former = ResultItemImageList![row];
        image.GameObject.Name = former.Image.GameObject.Name;
        var symbol = new ItemImage(new Item(GetSymbol(targetID)), image, current_column, row);
        ResultItemImageList[row] = symbol;
        // The new entry is in the list by now, so the row doesn't count itself. If row 2 shares
        // the picture of row 1, replacing row 1 leaves it visible; otherwise it is made
        // transparent.
        if (!ResultItemImageList.Exists(other => other.Image == former.Image))
        {
            // It would show behind the new one when that moves. The reel lights its pictures up again before their next
            // use.
            former.Image.Color = Color.Clear;
        }
        return symbol;
    }

    private void ShowFeature(ItemImage symbol, int row, ZedaZazovarFeature feature)
    {
        // Takes off the random amount first, or it would stay under the real one.
        DestroyChildrenInItemImage(symbol);
        if (feature.IsNotMoney())
        {
            RePlaceItemImage(row, feature.ItemID);
        }
        else
        {
            HeldSymbols.CreatBonusLabel(symbol.Image.GameObject, feature.Value);
        }
    }
}
