/*
 * Runs a column of the reels: it lifts bonus symbols to the front, burns flames while the column
 * is sped up, and animates the scatters and bonus symbols that land.
 */
using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.vozaviru;

public class VozaViruClassicRotationUnit : LinkClassicRotationUnit
{
    /// <summary>A result that is shown without a spin has its bonus symbols lifted, as a stop would have.</summary>
    public override void ResetResult(SpinResult result)
    {
        base.ResetResult(result);
        foreach (var symbol in FindItemImageList(Constants.ITEM_BONUS_ID))
        {
            Scenes.FindComponent<TopViewPort>()?.PopIntoFrontEnd(symbol);
        }
    }

    /// <summary>The flames burn for as long as the column runs.</summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        var image = RovavPrefabs.NewImage(GameObject.Parent?.Parent);
        image.Carry(Style.SpeedUp);
        // Only X is taken from the column, as the image hangs two parents further up.
        image.GameObject.Position = new Vector2(GameObject.Position.X, 0);
        var flames = SymbolAnimationBuilder.BuildFrameAnimation(image, Style.SpeedUp);
        flames?.SetRecover(false);
        flames?.Play(1, 0, 100);
        // Stopping still counts as running, so the flames go, and this routine ends, only when the
        // column has left both states.
        yield return Wait.While(() => GetRotationState() is RotationState.X2_CONSTANT_SPEED or RotationState.STOPPING);
        image.GameObject.Destroy();
    }

    protected override void LandScatter(ItemImage symbol, bool isPromising)
    {
        if (isPromising)
        {
            SymbolAnimationBuilder.BuildSymbolApperAnimation(symbol)?.Play(.5f, 0, 1);
        }
    }

    /// <summary>
    /// Unlike a scatter, a bonus symbol gets its animation and sound whether or not it is
    /// promising.
    /// </summary>
    protected override void LandBonus(ItemImage symbol, bool isPromising)
    {
        this.Land(symbol, Style.BonusAppear, Style.BonusLoop);
        RovavSoundPlayer.Instance?.Play("bonus_land", symbol.Image.GameObject);
    }
}
