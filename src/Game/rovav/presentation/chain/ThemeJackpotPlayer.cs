namespace VELKRovav;

/// <summary>Shows a jackpot that the machine paid.</summary>
public class ThemeJackpotPlayer : JackpotAnimationPlayer
{
    public override AnimationState GetAnimationState() => AnimationState.ThemeJackpot;
}
