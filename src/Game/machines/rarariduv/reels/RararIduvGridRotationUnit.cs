/*
 * Draws one cell of the respin grid and sounds its landing. ResetSymbol dims other symbols, but
 * gives a bonus a black ground, a child picture named "bonus" and a random label; when the result
 * arrives, DoSomeThingWithResultSymbols puts the real label on. FindBonus looks that child up by
 * name, and both the appear animation and the loop depend on finding it.
 */
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>A cell of a series: bonus symbols shine on a dark ground, and all others are dimmed.</summary>
public class RararIduvGridRotationUnit : GridRotationUnit
{
    private const string Black = "rovav__rarariduv__symbol__item_black";
    private const string BonusName = "bonus";

    private static RararIduvBonusLabels Labels => RararIduvHelper.Instance!.Labels;

    /// <summary>
    /// False until a result of this game is set, so a cell without one counts as locked.
    /// </summary>
    private bool IsInOpenRow => _SpinResult is RararIduvSpinResult result && result.IsOpen(current_pos.Row);

    protected override void OnCreate()
    {
        base.OnCreate();
        rotationRules.BACK_DISTANCE = rotationRules.FAST_STOP_BACK_DISTANCE = 0;
    }

    public static void Dim(GameObject symbol) => RararIduvBonusLabels.AddPicture(symbol, "respin_mask", Black);

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        ResetSymbol(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (item.symbol.ItemID != BonusId)
        {
            Dim(image.GameObject);
            return;
        }
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(Black);
        RararIduvBonusLabels.AddPicture(image.GameObject, BonusName, "rovav__rarariduv__symbol__respin_bonus");
        Labels.CreateRandomFeature(image, GetColumn());
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if ((spinResult as RararIduvSpinResult)?.bonus_feature.Find(each => each.position == current_pos) is { } landed)
        {
            Labels.CreateResultFeature(landed, symbol);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
        // An idle cell starts its loop here at once; one that turns gets it from
        // PlayAppearAnimation, behind the appear animation.
        if (GetRotationState() == RotationState.IDLE && FindBonus() is { } bonus)
        {
            RararIduvHelper.SetItemImageOrder(symbol);
            SpineAnimation.CreateSpineItem("bonus_respin_loop", bonus, loop: true, removeMask: true);
        }
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        if (FindBonus() is not { } bonus)
        {
            return;
        }
        bonus.Animate("bonus_respin_appear", "bonus_respin_loop");
        // On a fast stop no cell plays its own drop here; GetFastStopLandSound names the sound
        // from the whole result instead.
        if (rotationRules.stopMode != StopMode.FastStop && IsInOpenRow)
        {
            RovavSoundPlayer.Instance?.Play("bonus_drop", bonus);
        }
    }

    public override bool IsLastColumn() => RararIduvGridRotationController.Instance?.IsLastColumn() == true;

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        spinResult is RararIduvSpinResult { bonus_feature.Count: > 0 } ? "bonus_drop" : "";

    /// <summary>Cells under a lock stop in silence.</summary>
    protected override void PlayLanding(string? landSound)
    {
        // A named sound passes even in a locked row, since the one cell that sounds for all may
        // lie there. With null or "" only cells in open rows go on to the base.
        if (IsInOpenRow || !string.IsNullOrEmpty(landSound))
        {
            base.PlayLanding(landSound);
        }
    }

    /// <summary>
    /// Null without a result symbol, and for one that ResetSymbol has dimmed.
    /// </summary>
    private GameObject? FindBonus() => ResultItemImage?.Image.GameObject.FindChild(BonusName);
}
