using System.Collections;
using System.Numerics;

namespace VELKRovav.zarudarevov;

/// <summary>A column that, in a free game, may stop with a closed pyramid over a multiplier.</summary>
public class ZarudArevovClassicRotationUnit : ThunderStormClassicRotationUnit
{
    public const string BadgeName = "multipliers_image";

    private const string BadgeKey = "rovav__zarudarevov__base__multiplier_";

    /// <summary>The covers of the present result.</summary>
    public List<ItemImage> pyramidImage { get; } = [];

    public override void CalculateX2SpeedFrameScale() =>
        x2SpeedFrameScale = new Vector2(1, ThemeSession.Instance.IsFreeSpin() ? 1.0833f : .9375f);

    public override IEnumerator PlaySpeedUpAnimation() => MirroredSpeedUp.Play(this);

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);

        // Covers of an earlier result have gone with their symbols.
        pyramidImage.Clear();

        // When the reels come back from a series, no step is left that would open a pyramid.
        var session = ThemeSession.Instance;
        if (!session.IsFreeSpin() || session.IsInRespin() || spinResult is not ZarudArevovSpinResult result)
        {
            return;
        }
        foreach (var (cell, multiplier) in result.GetPyramidDataInColumn(GetColumn()))
        {
            if (symbolList.ElementAtOrDefault(cell.Row) is { } symbol)
            {
                CreateMultiplier(symbol.Image.GameObject, multiplier);
                CreatePyramidBonus(symbol.Image.GameObject, cell);
            }
        }
    }

    public void DestroyItemImagePyramid()
    {
        pyramidImage.ForEach(cover => cover.Image.OrNull()?.GameObject.Destroy());
        pyramidImage.Clear();
    }

    private static void CreateMultiplier(GameObject symbol, int multiplier)
    {
        Painter.FadeOutSelf(symbol, 0);
        symbol.FindChild(BadgeName)?.DestroyNow();
        ThunderStorm.AddPicture(symbol, BadgeName, RovavResourcesLoader.GetSprite(BadgeKey + multiplier));
    }

    private void CreatePyramidBonus(GameObject symbol, Position cell)
    {
        var cover = ThunderStorm.AddPicture(symbol, "_item_" + cell.Row, GetSymbolSprite(ZarudArevov.PyramidId));
        pyramidImage.Add(new ItemImage(new Item(GetSymbol(ZarudArevov.PyramidId)), cover, cell.Column, cell.Row));
    }
}
