using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Lets the winning symbols play until the next spin: line by line, or all at once while the machine spins by itself.
/// Both frameworks build on it.
/// </summary>
public abstract class HitLinePlayer : Component, IAnimationPlayer
{
    private Routine? lineCoroutine;

    /// <summary>Paused.</summary>
    private bool isstoped;

    /// <summary>The display goes on.</summary>
    public bool forever { get; protected set; } = true;

    public SpinResult? spinResult { get; protected set; }

    /// <summary>The scatters count as one line.</summary>
    public int HitLineCount { get; protected set; }

    /// <summary>Everything started so far.</summary>
    protected List<ISymbolAnimation> symbolAnimations { get; } = [];

    protected static ThemeSession Session => ThemeSession.Instance;

    protected static float LineSeconds => Constants.HIT_LINE_PLAYING_TIME + Constants.HIT_LINE_PLAYING_SPACE_TIME;

    /// <summary>How long all winning symbols are shown together.</summary>
    protected virtual float TogetherSeconds => LineSeconds;

    /// <summary>How long one line is shown by itself.</summary>
    protected virtual float OneLineSeconds => LineSeconds;

    /// <summary>How often each symbol plays while all are shown together.</summary>
    protected virtual int TogetherLoops => 1;

    protected abstract ReelController? Reels { get; }

    protected abstract bool IsAutoSpin { get; }

    /// <param name="hitLine">None while several lines play, or none.</param>
    protected virtual void SetLineText(IHitLine? hitLine)
    {
    }

    public virtual void SetSpinResult(SpinResult spinResult)
    {
        this.spinResult = spinResult;
        HitLineCount = spinResult.HitLines.Count + (spinResult.ScatterWins > 0 ? 1 : 0);
    }

    public virtual bool IsReady() => HitLineCount != 0;

    /// <summary>Runs until the player is stopped.</summary>
    public virtual IEnumerator Play()
    {
        if (IsReady())
        {
            lineCoroutine = StartRoutine(ShowHitLinesForever(spinResult!));
            yield return lineCoroutine;
        }
    }

    public virtual IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        forever = true;
        while (forever)
        {
            double start = Time.RealNow;
            yield return IsShownAtOnce(spinResult) ? ShowAllHitLine(spinResult) : ShowHitLinesOneByOne(spinResult);
            yield return WaitWhilePaused();
            if (Time.RealNow == start)
            {
                // A machine that shows none of its lines must not hold the game.
                yield return null;
            }
        }
    }

    private bool IsShownAtOnce(SpinResult spinResult) => HitLineCount > 1
        && spinResult.WinType < WinType.BIG_WIN_120
        && (Session.IsFreeSpin() || IsAutoSpin || Session.HasReSpinLeft());

    private IEnumerator WaitWhilePaused()
    {
        while (isstoped)
        {
            yield return null;
        }
    }

    public virtual IEnumerator ShowHitLinesOneByOne(SpinResult spinResult)
    {
        foreach (var hitLine in AddAnyPositionHitLine([.. spinResult.HitLines]))
        {
            yield return ShowOneHitLine(hitLine, spinResult);
            yield return WaitWhilePaused();
        }
    }

    /// <summary>Every winning cell, perhaps several times.</summary>
    public virtual List<Position> GetAllItemPosition() =>
        [.. GetAdjcentHitLines(spinResult!).SelectMany(line => line.GetItems())];

    /// <summary>The lines of each symbol taken together.</summary>
    public virtual List<IHitLine> GetAdjcentHitLines(SpinResult spinResult) =>
        AddAnyPositionHitLine(RovavClasses.GetDefault()!.IsAllLine()
            ? [.. spinResult.HitLines]
            : [.. AdjacentHitLine.AggregateHitLines(spinResult.HitLines)]);

    /// <summary>Adds the scatters' win and sorts: the most important line first.</summary>
    public virtual List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => WithScatters(spinResult!, hitLines);

    internal static List<IHitLine> WithScatters(SpinResult spinResult, IEnumerable<IHitLine> hitLines) =>
        [.. hitLines.Concat(SpinResultUtil.GetAnyPositionHitLine(spinResult, [Constants.ITEM_SCATTER_ID])).Order()];

    public virtual IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        foreach (var cell in AdjacentHitLine.DuplicateRemoval(GetAllItemPosition()))
        {
            Play(Reels?.GetItemImage(cell.Column, cell.Row));
            Play(Reels?.GetMultiplierItemImage(cell.Column, cell.Row));
        }
        SetLineText(null);
        yield return Wait.RealSeconds(TogetherSeconds);
    }

    public virtual IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        foreach (var cell in AdjacentHitLine.DuplicateRemoval(hitLine.GetItems()))
        {
            PlayInLine(Reels?.GetItemImage(cell.Column, cell.Row));
            Play(Reels?.GetMultiplierItemImage(cell.Column, cell.Row));
        }
        SetLineText(hitLine);
        yield return Wait.RealSeconds(OneLineSeconds);
    }

    /// <summary>In real time: the rhythm of the lines doesn't follow the time scale.</summary>
    protected static Wait WaitForLine() => Wait.RealSeconds(LineSeconds);

    /// <param name="symbol">None where a cell has no such picture.</param>
    protected virtual void Play(ItemImage? symbol)
    {
        if (symbol is not null)
        {
            SymbolAnimationBuilder.PlayAll([symbol], symbolAnimations, loops: TogetherLoops);
        }
    }

    /// <summary>Figures stay on their last pose between the lines, and go on with the next.</summary>
    protected virtual void PlayInLine(ItemImage? symbol)
    {
        const int untilStopped = 100;
        if (symbol is null)
        {
            return;
        }
        if (symbol.Image.Get<SpineAnimation>() is { } left)
        {
            left.PlaySymbol(Constants.HIT_LINE_PLAYING_TIME, 0, 1, false);
            return;
        }
        if (SymbolAnimationBuilder.BuildSymbolAnimation(symbol) is not { } animation)
        {
            return;
        }
        symbolAnimations.Add(animation);
        if (animation is SpineAnimation figure)
        {
            figure.PlaySymbol(Constants.HIT_LINE_PLAYING_TIME, 0, untilStopped, false);
        }
        else
        {
            animation.Play(Constants.HIT_LINE_PLAYING_TIME, 0, 1);
        }
    }

    public virtual void Stop()
    {
        if (this != null)
        {
            ClearAni();
            Destroy();
        }
    }

    public virtual void ClearAni()
    {
        forever = false;
        symbolAnimations.ForEach(animation => animation.Stop());
        symbolAnimations.Clear();
        lineCoroutine?.Stop();
        lineCoroutine = null;
        SetLineText(null);
    }

    protected override void OnDestroy() => ClearAni();

    // The game doesn't use what follows; the names are given.

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }

    /// <summary>Holds the symbols, and the display before its next line.</summary>
    protected void SetPaused(bool isPaused)
    {
        if (symbolAnimations.Count == 0)
        {
            return;
        }
        symbolAnimations.ForEach(isPaused ? animation => animation.Pause() : animation => animation.Resume());
        isstoped = isPaused;
    }
}
