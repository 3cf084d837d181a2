/*
 * Plays the speed-up frame over a column and dresses the symbols that land in it. On landing,
 * mystery symbols get their frames first; at the last respin, each column also dresses the
 * features kept in Family for it, and the last column clears that shared store.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>
/// A column that also frames mystery symbols, and shows the values of a series again when that has ended.
/// </summary>
public class RirEvivClassicRotationUnit : RaviduDudiClassicRotationUnit
{
    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = new Vector2(1.3f, 1.4f);

    public override IEnumerator PlaySpeedUpAnimation()
    {
        var image = RovavPrefabs.NewImage(GameObject.Parent?.Parent);
        image.GameObject.Scale = x2SpeedFrameScale;
        image.GameObject.Position = GameObject.Position - new Vector2(0, themeConfig.UI.view_ports.Height);
        image.Carry("speedup");
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, "speedup") is { } animation)
        {
            animation.SetRecover(false);
            yield return animation.Play2(.3f, 0, 6);
        }
        // Without a frame animation nothing is waited for, and the image goes at once.
        image.GameObject.Destroy();
    }

    public override void CreateFeatureBonus(RaviduDudiSpinResult result, List<ItemImage> symbols)
    {
        symbols.FindAll(symbol => symbol.Item.symbol.ItemID == RaviduDudi.MysteryId).ForEach(Family.CreateBonusFrame);
        DressLanded(result, symbols);
        if (!ThemeSession.Instance.IsLastRespin())
        {
            return;
        }
        Family.GetColumnBonusFeature(current_column).ForEach(feature => Dress(symbols, feature));
        if (IsLastColumn())
        {
            // Other columns read their features from here too, so only the last one may empty it.
            Family.ClearbonusFeatures();
        }
    }
}
