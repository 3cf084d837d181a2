namespace VELKRovav.zedazazovar;

/// <summary>The air hostess: plain spins on richer reels.</summary>
public sealed class ZedaZazovarFeatureCC : ZedaZazovarFeatureBase
{
    public override string GetBGM() => "cc_bgm";

    public override string GetStartAnimationName() => "kongjie_start";

    public override string[] GetAnimationArray() => ["kongjie_loop_slow", "kongjie_loop_mid", "kongjie_loop_speed"];
}
