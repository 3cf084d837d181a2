using System.Collections;

namespace VELKRovav;

/// <summary>
/// A step after the spin that the chain adds, plays and removes. <see cref="Play"/> gives it its shape; derived players
/// say when it is due, how long it takes and what it shows.
/// </summary>
public abstract class BaseFeaturePlayer : Component, IAnimationPlayer
{
    /// <summary>Real seconds before anything moves.</summary>
    private const float LeadIn = .8f;

    private const float ShortestWait = .0001f;

    public SpinResult? spinResult { get; protected set; }

    /// <summary>What a player of jackpots shows.</summary>
    public JackpotWin? jackpotWin { get; private set; }

    /// <summary>Real time.</summary>
    protected double startTime { get; set; }

    /// <summary>Seconds that the step always takes, the lead-in apart.</summary>
    public virtual float MIN_PLAYING_TIME => 0;

    /// <summary>Seconds of the whole step, the lead-in apart.</summary>
    public virtual float MAX_PLAYING_TIME => 0;

    protected static ThemeSession Session => ThemeSession.Instance;

    /// <summary>Counted into the total while the step plays.</summary>
    public virtual long GetWinCoins() => 0;

    public virtual IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        startTime = Time.RealNow;
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        yield return WaitForSecond();
        RovavSoundPlayer.Instance?.Play(GetSoundName());
        PlayAnimation();
        SpinTotalWinLabel.Instance?.AddCoins(GetWinCoins(), GetAnimationTime(), 0);
        yield return PlayAnimationCoroutines();
        float least = GetMinimumPlayingTime();
        if (least > ShortestWait)
        {
            yield return Wait.Seconds(least);
        }
        float rest = GetMaximumPlayingTime() - least;
        if (rest > 0)
        {
            yield return Wait.Seconds(rest);
        }
        LogFinished();
    }

    protected void LogFinished() =>
        LumexDebug.Log($"++++ Finished Play Animation: {GetAnimationState()}, {Time.RealNow - startTime}");

    public virtual IEnumerator WaitForSecond()
    {
        yield return Wait.RealSeconds(LeadIn);
    }

    public virtual bool IsReady() => true;

    public virtual AnimationState GetAnimationState() => throw NotGiven(nameof(GetAnimationState));

    public virtual float GetMinimumPlayingTime() => MIN_PLAYING_TIME;

    public virtual float GetMaximumPlayingTime() => MAX_PLAYING_TIME;

    /// <summary>Seconds in which the coins are counted.</summary>
    public virtual float GetAnimationTime() => GetMaximumPlayingTime();

    /// <summary>The name of one of the machine's sounds. An empty one ends the sound that plays.</summary>
    public virtual string GetSoundName() => throw NotGiven(nameof(GetSoundName));

    public virtual void PlayAnimation() => throw NotGiven(nameof(PlayAnimation));

    /// <summary>For what takes its own time; the step waits for it.</summary>
    public virtual IEnumerator PlayAnimationCoroutines()
    {
        yield break;
    }

    public virtual void SetSpinResult(SpinResult spinResult) => this.spinResult = spinResult;

    public void SetJackPotWin(JackpotWin? jackpotWin) => this.jackpotWin = jackpotWin;

    /// <summary>
    /// May be called again on a player that has gone. What it counts into the total goes on: the chain ends every step,
    /// also one whose coins take longer.
    /// </summary>
    public virtual void Stop() => Destroy();

    protected override void OnDestroy() => LumexDebug.Log("BaseFeaturePlayer OnDestroy " + GetType().Name);

    private NotImplementedException NotGiven(string operation) => new($"{GetType()} doesn't give {operation}.");

    // The game doesn't use what follows; the names are given.

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }
}
