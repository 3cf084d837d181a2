using System.Collections;

namespace VELKRovav.vuvadidorud;

public class VuvadidOrudAnimationChain : LinkAnimationChain
{
    /// <summary>Doors stand on whole columns only.</summary>
    public override IEnumerator Ani_SpecialFeature(SpinResult spinResult)
    {
        if (ThemeConfigPool.GetCurrentConfig()?.rotationType == RotationType.Classic)
        {
            yield return base.Ani_SpecialFeature(spinResult);
        }
    }

    /// <summary>The panel opens over the base game, which gives way when the player starts.</summary>
    protected override void TurnToFreeGame()
    {
    }
}
