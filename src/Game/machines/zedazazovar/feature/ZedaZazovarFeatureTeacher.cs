/*
 * Turns cells of the stopped reels into wilds. OnStopedRotation starts a routine that takes the
 * cells of wild_position one by one, grows a picture over each and then makes it the symbol of the
 * row. GetTarget chooses the row that gives way, and in a column resting between two symbols it
 * may also change the result and the column's images. The base class gets the result only at the
 * end.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zedazazovar;

/// <summary>When the teacher's reels stand, wilds grow on some of their cells before the win is shown.</summary>
public sealed class ZedaZazovarFeatureTeacher : ZedaZazovarFeatureBase
{
    private const int Wild = ZedaZazovarThemeController.NORMAL_WILD_ID;
    private const int Middle = 1;
    private const int Bottom = 2;
    private const float GrowSeconds = .5f;

    public override string GetBGM() => "teacher_bgm";

    public override string GetStartAnimationName() => "teacher_start";

    public override string[] GetAnimationArray() => ["teacher_loop_slow", "teacher_loop_mid", "teacher_loop_speed"];

    public override void OnStopedRotation(SpinResult? spinResult) =>
        StartRoutine(PlayWildAppearAnimation(spinResult as ZedaZazovarSpinResult));

    protected override IEnumerator WaitWithTitle()
    {
        yield return Wait.Seconds(TitleSeconds);
        yield return Wait.Seconds(1);
    }

    private IEnumerator PlayWildAppearAnimation(ZedaZazovarSpinResult? spinResult)
    {
        BottomBarUIController.Instance?.CloseStop();
        foreach (var cell in spinResult?.wild_position ?? [])
        {
            // Asked before the image is read, since GetTarget may rearrange the column. The new
            // picture still stands at cell, even when target is another row.
            var target = GetTarget(spinResult!, cell);
            if (rotationController.GetItemImage(target) is not { } former)
            {
                continue;
            }
            var wild = BasePrefabs.NewImage(View_Mask_2);
            ImageHelper.ReplaceSprite(wild, RovavResourcesLoader.GetSymbolSprite(Wild));
            wild.SetNativeSize();
            wild.GameObject.Position = rotationController.GetItemLocalPosition(cell.Column, cell.Row);
            wild.GameObject.SetParent(former.Image.GameObject.Parent, keepWorldPlace: true);
            wild.GameObject.Scale = Vector2.Zero;
            wild.GameObject.ScaleTo(1, GrowSeconds);
            ZedaZazovarAssets.PlaySound("feature_lands");
            yield return Wait.Seconds(GrowSeconds);
            // Swapped only when fully grown, so the former symbol stays visible underneath until
            // then.
            rotationController.RePlaceItemImage(target.Column, target.Row, Wild, wild);
        }
        yield return Wait.Seconds(GrowSeconds);
        base.OnStopedRotation(spinResult);
    }

    /// <summary>The cell whose symbol gives way. A column between two symbols may be split by this.</summary>
    private Position GetTarget(ZedaZazovarSpinResult result, Position cell)
    {
        if (!result.ContainsColumn(cell.Column))
        {
            return cell;
        }
        bool IsWild(int row) => result.wild_position.Contains(new Position(cell.Column, row));
        // In a split column the bottom row only repeats the middle one. A lone wild at row 2
        // therefore replaces the symbol of row 1, while its picture stands at Y = (1 - 2) * 100.5
        // = -100.5.
        if (cell.Row == Bottom && !IsWild(Middle))
        {
            return new Position(cell.Column, Middle);
        }
        if (cell.Row == Middle)
        {
            result.RemoveSingleColumn(cell.Column);
            // The middle symbol moves on to the bottom row with its own picture. As that row then
            // shares the picture, RePlaceItemImage doesn't clear it when the wild takes the
            // middle.
            if (!IsWild(Bottom) && rotationController.GetItemImage(cell) is { } symbol)
            {
                rotationController.RePlaceItemImage(cell.Column, Bottom, symbol.Item.symbol.ItemID, symbol.Image);
            }
        }
        return cell;
    }
}
