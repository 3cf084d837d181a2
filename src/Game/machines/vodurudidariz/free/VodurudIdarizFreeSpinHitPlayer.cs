namespace VELKRovav.vodurudidariz;

/// <summary>The scatters go back to their loop when they have played.</summary>
public class VodurudIdarizFreeSpinHitPlayer : LinkFreeSpinHitPlayer
{
    public override void PlayAnimation()
    {
        base.PlayAnimation();
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            scatter.GetFigure()?.AddAnimation(0, VodurudIdarizClassicRotationUnit.ScatterLoop, true);
        }
    }
}
