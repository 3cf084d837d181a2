/*
 * Turns a single cell of the respin grid. Passing symbols are swapped for dark copies where there
 * are any, and headlamps show random values until the result arrives. A headlamp that has landed
 * then gets the value of the feature at its position, which is also handed to the helper.
 */
using System.Collections;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>A cell of a series: dark until a headlamp lands in it, which is then part of the settlement.</summary>
public class ZovarededUruzeruriGridRotationUnit : ReplacingGridRotationUnit
{
    private static readonly Color Dark = new(.32f, .36f, .48f);

    private static ZovarededUruzeruriHelper Helper => ZovarededUruzeruriHelper.Instance!;

    protected override float SpeedUpSeconds => 8;

    protected override string SpeedUpSound => "respin_speedup";

    protected override int RowsIn(int column) => IsGiantReel(column) ? 1 : base.RowsIn(column);

    protected override void OnCreate()
    {
        base.OnCreate();
        rotationRules.CONSTANT_SPEED *= 1.3f;
    }

    public override void InitThreeRotationCell()
    {
        // Must come before the base class builds the cells, since the giant cell of a free game is
        // taller than the others.
        viewPortHeight = GameObject.Size.Y;
        base.InitThreeRotationCell();
    }

    public override void ReplaceItem(ref Item item)
    {
        // Symbol 5, for example, becomes 27 (5 + 22). An id that comes back unchanged, such as a
        // headlamp's, keeps its item.
        int dimmed = GetDimmed(item.symbol.ItemID);
        if (dimmed != item.symbol.ItemID)
        {
            item = new Item(GetSymbol(dimmed));
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if (IsBonus(symbol.Item) && spinResult is HoldSpinResult { Bonus_Count: not 0 } result)
        {
            var lamp = symbol.Image.GameObject;
            BonusLabels.Clear(lamp);
            // Without a feature the headlamp stays blank and is not passed on, but it still plays
            // its animation.
            if (result.FindFeature(current_pos) is { } feature)
            {
                Helper.Labels.CreateBuonusCoinsAndJackpot(feature, lamp, GetColumn());
                Helper.AddBonusFeatures(feature);
            }
            string size = IsGiantReel(GetColumn()) ? "big" : "small";
            // The appearance plays once, and the loop is queued behind it.
            SpineAnimation.CreateSpineItem("bonus_appear_" + size, lamp, loop: false)
                ?.AddAnimation(0, "bonus_loop_" + size, true);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        yield break;
    }

    public override void PlayAppearAnimation()
    {
    }

    protected override void Dress(Image image, Item item)
    {
        if (IsBonus(item))
        {
            Helper.Labels.DrawRandomBonus(image.GameObject, GetColumn());
        }
        else if (IsGiantReel(GetColumn()))
        {
            // Giant symbols have no dark copies, so they are tinted instead; in the other cells
            // ReplaceItem has already chosen a dark symbol.
            image.Color = Dark;
        }
    }
}
