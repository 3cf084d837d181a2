using System.Collections;

namespace VELKRovav.zevi;

public class ZeviClassicRotationUnit : LinkClassicRotationUnit
{
    /// <summary>The frame lies over the cabinet, outside the mask of the reels.</summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, Style.SpeedUp, PlayBarUIControllerV2.Instance?.view_2?.Parent);
        yield break;
    }

    protected override (string Appear, string Loop) GetBonusAnimations(ItemImage symbol)
    {
        var kind = ZeviBonusKind.Of(symbol.Image);
        return (kind.Appear, kind.Loop);
    }
}
