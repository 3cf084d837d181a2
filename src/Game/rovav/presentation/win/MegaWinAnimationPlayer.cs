namespace VELKRovav;

/// <summary>A win of twenty to fifty bets, the older way.</summary>
public class MegaWinAnimationPlayer : HugePanel
{
    protected override (string Frame, string Slogan, string Light) Look =>
        ("frame_20_50", "sensational_win", "win_light_20_50");

    public override float GetMaximumPlayingTime() => 61;
}
