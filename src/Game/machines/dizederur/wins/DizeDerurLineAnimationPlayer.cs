/*
 * Both ways of playing a symbol ask TryBlink first and go to the base only when it returns false,
 * so a symbol gets either the blink or the base's animation.
 */
using VELKCom;

namespace VELKRovav.dizederur;

/// <summary>Frames each winning symbol. One without an animation of its own blinks.</summary>
public class DizeDerurLineAnimationPlayer : FramedLinePlayerV1
{
    protected override HitFrames CreateFrames(GameObject parent) =>
        HitFrames.OfParticles(parent, DizeDerur.Effects + "zhongxian_kuang");

    protected override void Play(ItemImage? symbol)
    {
        if (!TryBlink(symbol))
        {
            base.Play(symbol);
        }
    }

    protected override void PlayInLine(ItemImage? symbol)
    {
        if (!TryBlink(symbol))
        {
            base.PlayInLine(symbol);
        }
    }

    private bool TryBlink(ItemImage? symbol)
    {
        // A missing symbol returns false as well and is left to the base.
        if (symbol is null || !string.IsNullOrEmpty(symbol.Item.symbol.AnimationName))
        {
            return false;
        }
        var blink = symbol.Image.GameObject.Add<DizeDerurBlinkAnimation>();
        symbolAnimations.Add(blink);
        blink.Play(Constants.HIT_LINE_PLAYING_TIME, 0, 1);
        // The base's method is skipped for a blinking symbol, so its frame is shown here.
        ShowFrame(symbol);
        return true;
    }
}
