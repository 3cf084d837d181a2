namespace VELKRovav.vodurudidariz;

/// <summary>Counts the whole win of a spin, the part that its bonus reels have shown included.</summary>
public class VodurudIdarizSmallWinPlayer : LinkSmallWinPlayer
{
    public override void PlayAnimation()
    {
        base.PlayAnimation();
        FeatureCoins.TakeBack(spinResult);
    }
}
