using System.Collections;
using VELKCom;

namespace VELKRovav.rorevudodid;

/// <summary>Frames every winning symbol, with a short gap between two showings. The low symbols blink.</summary>
public class RorevUdodidLineAnimationPlayer : FramedLinePlayerV1
{
    private const float GapSeconds = .1f;

    protected override bool StartsTogether => true;

    public override IEnumerator ShowAllHitLine(SpinResult spinResult) => WithGap(base.ShowAllHitLine(spinResult));

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult) =>
        WithGap(base.ShowOneHitLine(hitLine, spinResult));

    protected override HitFrames CreateFrames(GameObject parent) => HitFrames.OfAnimation(parent, "kuang_loop");

    protected override void Play(ItemImage? symbol)
    {
        if (!Blink(symbol))
        {
            base.Play(symbol);
        }
    }

    protected override void PlayInLine(ItemImage? symbol)
    {
        if (!Blink(symbol))
        {
            base.PlayInLine(symbol);
        }
    }

    /// <summary>
    /// The shared showing sets its symbols off before its first wait; only that wait is another one here.
    /// </summary>
    private IEnumerator WithGap(IEnumerator showing)
    {
        var shown = StartRoutine(showing);
        yield return Wait.RealSeconds(Constants.HIT_LINE_PLAYING_TIME);
        shown.Stop();
        Frames?.DestroyHitLineFrame();
        yield return Wait.RealSeconds(GapSeconds);
    }

    /// <returns>False for a symbol that has an animation of its own.</returns>
    private bool Blink(ItemImage? symbol)
    {
        if (symbol is null || !string.IsNullOrEmpty(symbol.Item.symbol.AnimationName))
        {
            return false;
        }
        SymbolAnimationBuilder.StopSymbolAnimation(symbol.Image);
        var blink = symbol.Image.Add<RorevUdodidBlinkAnimation>();
        blink.Play();
        symbolAnimations.Add(blink);
        ShowFrame(symbol);
        return true;
    }
}
