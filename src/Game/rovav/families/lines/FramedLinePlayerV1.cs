using System.Collections;

namespace VELKRovav;

/// <summary>Shows the winning lines as the older framework does, with a frame around each symbol that plays.</summary>
public abstract class FramedLinePlayerV1 : LineAnimationPlayer
{
    private bool isPlayAllhitLine;

    /// <summary>None before the display and after it.</summary>
    protected HitFrames? Frames { get; private set; }

    protected virtual GameObject? FrameParent => PlayBarUIController.Instance?.view_2;

    /// <summary>All symbols are shown together once, before the lines take turns.</summary>
    protected virtual bool StartsTogether => false;

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        CreateHitLineFrameParent();
        return base.ShowHitLinesForever(spinResult);
    }

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult)
    {
        if (StartsTogether && !isPlayAllhitLine)
        {
            isPlayAllhitLine = true;
            yield return ShowAllHitLine(spinResult);
        }
        yield return base.ShowHitLinesOneByOne(spinResult);
    }

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        Frames?.DestroyHitLineFrame();
        yield return base.ShowAllHitLine(spinResult);
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        Frames?.DestroyHitLineFrame();
        yield return base.ShowOneHitLine(hitLine, spinResult);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        Frames?.Destroy();
        Frames = null;
    }

    /// <summary>For example with <see cref="HitFrames.OfAnimation"/> or <see cref="HitFrames.OfParticles"/>.</summary>
    protected abstract HitFrames CreateFrames(GameObject parent);

    protected void CreateHitLineFrameParent() => Frames ??= FrameParent is { } parent ? CreateFrames(parent) : null;

    protected override void Play(ItemImage? symbol)
    {
        base.Play(symbol);
        ShowFrame(symbol);
    }

    protected override void PlayInLine(ItemImage? symbol)
    {
        base.PlayInLine(symbol);
        ShowFrame(symbol);
    }

    /// <summary>For machines that let a symbol play in a way of their own.</summary>
    protected void ShowFrame(ItemImage? symbol)
    {
        if (symbol is not null)
        {
            Frames?.CreateHitLineFrameAnimation(symbol);
        }
    }
}
