using VELKCom;

namespace VELKRovav.zerorizide;

/// <summary>On the winning lines, a bubble's wild plays in the place of the symbol that it covers.</summary>
public class ZerorIzideLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => "zhongxian";

    protected override float TogetherSeconds => LineSeconds;

    protected override bool IsPlaying(ItemImage symbol)
    {
        if (ZerorIzideBubbleManager.Instance?.GetWild(symbol) is not { } wild)
        {
            return true;
        }
        var animation = wild.Get<SpineAnimation>();
        if (animation is null)
        {
            // The figure that it came with gives way.
            wild.GameObject.Children.FirstOrDefault()?.Active = false;
            wild.Color = Color.White;
            animation = SymbolAnimationBuilder.BuildSpineAnimation(wild, "wild_win", true);
            if (animation is null)
            {
                return false;
            }
            symbolAnimations.Add(animation);
        }
        animation.PlaySymbol(Constants.HIT_LINE_PLAYING_TIME, 0, 1, false);
        return false;
    }
}
