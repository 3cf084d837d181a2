/*
 * Animates the bonus symbols in sight when a spin hits a respin, and adds a burst effect to each.
 */
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

public class RararIduvRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => spinResult is not null && Session.IsHitRespin();

    public override string GetSoundName() => "bonus_hit_respin";

    /// <summary>The columns hold all eight rows, of which the lower four are in sight.</summary>
    public override List<ItemImage> GetAllBonus() =>
        RotationController.Instance?.FindItemImageList(BonusId).FindAll(symbol => symbol.Row >= ReelRows) ?? [];

    public override void PlayAnimation()
    {
        foreach (var symbol in GetAllBonus())
        {
            // A symbol that already has a figure plays its own animation once and keeps its layer;
            // any other is lifted first and handed to the builder together with symbolPlayerList.
            if (symbol.Image.GameObject.FindFigure() is { } figure)
            {
                figure.SetAnimation(0, symbol.Item.symbol.AnimationName!, false);
            }
            else
            {
                RararIduvHelper.SetItemImageOrder(symbol);
                SymbolAnimationBuilder.PlayAll([symbol], symbolPlayerList);
            }
            symbol.Image.GameObject.AddEffect("bonus_chufa", 3);
        }
    }
}
