namespace VELKRovav.vodurudidariz;

/// <summary>All winning symbols are shown together for just as long as a single line is.</summary>
public class VodurudIdarizLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => "zhongxiankuang";

    protected override float TogetherSeconds => LineSeconds;
}
