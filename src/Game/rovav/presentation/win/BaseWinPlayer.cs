using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Celebrates a win: counts it into the total with its sound, while the music is low, until its time is over or the
/// player presses on. Both frameworks use it; they differ in the bars that it talks to.
/// </summary>
public abstract class BaseWinPlayer : Component, IAnimationPlayer
{
    protected const string Prefabs = "rovav__themebase__prefabs__";

    private const float ShortestWait = .0001f;

    private bool _isMusicLow;

    public SpinResult? spinResult { get; protected set; }

    /// <summary>The player has been stopped.</summary>
    protected bool stop { get; set; }

    /// <summary>What is shown over the reels.</summary>
    protected GameObject? win_obj { get => field.OrNull(); set; }

    /// <summary>Real time.</summary>
    protected double startTime { get; set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The volume of the music during the celebration.</summary>
    protected virtual float MusicVolume => 0;

    /// <summary>Seconds before the player may spin on.</summary>
    public abstract float GetMinimumPlayingTime();

    public abstract float GetMaximumPlayingTime();

    /// <summary>Seconds of the counting, after which the music comes back.</summary>
    public abstract float GetAnimationTime();

    public virtual void SetSpinResult(SpinResult spinResult) => this.spinResult = spinResult;

    public virtual long GetWinCoins() => spinResult!.TotalWins;

    /// <summary>What goes onto the total: less than the win where an earlier step has counted a part of it.</summary>
    protected virtual long GetUncountedCoins() => GetWinCoins();

    public AnimationState GetAnimationState() => AnimationState.HitLineWins;

    public virtual IEnumerator Play()
    {
        Begin();
        PlayWinSound();
        PlayAnimation();
        SpinTotalWinLabel.Instance?.AddCoins(GetUncountedCoins(), GetAnimationTime(), 0);
        StartRoutine(WaitForStopSound());
        yield return StartRoutine(Waiting());
        win_obj?.Destroy();
        Destroy();
    }

    protected void Begin()
    {
        startTime = Time.RealNow;
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        RovavMusicPlayer.Instance?.SetVolumn(MusicVolume);
        _isMusicLow = true;
    }

    public virtual void PlayWinSound() => RovavSoundPlayer.Instance?.PlayWinSound(spinResult!.WinType);

    public virtual IEnumerator Waiting()
    {
        if (GetMinimumPlayingTime() > ShortestWait)
        {
            yield return Wait.RealSeconds(GetMinimumPlayingTime());
        }
        OnMinimumTime();
        while (Time.RealNow - startTime < GetMaximumPlayingTime() && !stop)
        {
            yield return null;
        }
    }

    /// <summary>The celebration has lasted long enough: a press on the spin button now ends it.</summary>
    protected virtual void OnMinimumTime() => OpenMachine.BottomBar?.RefreshButton(SpinBtnState.SPIN_ENABLE);

    public virtual void PlayAnimation()
    {
        win_obj = RovavResourcesLoader.GetGameObject(Prefabs
            + "huge_win_obj")?.Instantiate(PlayBarUIController.Instance?.TopView);
        if (win_obj is not null && DynamicAdaptation.IsVertical())
        {
            win_obj.Scale = win_obj.Scale with { X = DynamicAdaptation.RootRect.Size.X / DynamicAdaptation.BASE_1280 };
        }
    }

    public virtual void PlayBigWinAnimation(GameObject bigWinObj)
    {
    }

    public virtual void Stop()
    {
        SpinTotalWinLabel.Instance?.StopAddCoins();
        ResumeMusicVolumn();
        stop = true;
    }

    public virtual IEnumerator WaitForStopSound()
    {
        yield return Wait.RealSeconds(GetAnimationTime());
        ResumeMusicVolumn();
    }

    /// <summary>Ends the win's sound. Before free spins the music stays low.</summary>
    public virtual void ResumeMusicVolumn()
    {
        _isMusicLow = false;
        RovavSoundPlayer.Instance?.PlayWinSoundEnd(false);
        if (spinResult?.HasFreeSpin() != true)
        {
            RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        }
    }

    /// <summary>
    /// A free game counts on from the total that the player sees. The session's holds more, such as a series that this spin
    /// has won and that is still to be played.
    /// </summary>
    protected void CountFromTotal(Text text)
    {
        if (Session.IsFreeSpin() && !Session.IsInRespin() && SpinTotalWinLabel.Instance is { } shown)
        {
            long before = shown.TotalWins + GetUncountedCoins() - GetWinCoins();
            text.Value = before.ToString(CultureInfo.InvariantCulture);
        }
    }

    /// <summary>For celebrations that can be gone before their music was due.</summary>
    protected void BringMusicBack()
    {
        if (_isMusicLow)
        {
            ResumeMusicVolumn();
        }
    }

    /// <summary>Where a point of an object lies in the world.</summary>
    public static Vector2 GetPosition(GameObject parent, Vector2 localposition) => parent.ToWorld(localposition);

    /// <param name="frame">What the frame adds where the machine has none of its own.</param>
    protected static float GetReelsHeight(GameObject panel, float frame = 0)
    {
        var ui = ThemeConfigPool.GetCurrentConfig()!.UI;
        return string.IsNullOrEmpty(ui.Play_frame)
            ? ui.view_ports.Height + frame
            : panel.Find("playPlane")?.Size.Y ?? 0;
    }

    protected override void OnDestroy() => LogEnd(nameof(BaseWinPlayer));

    protected void LogEnd(string player) => LumexDebug.Log($"{player} OnDestroy,name={GameObject.Name},{this}");

    // The game doesn't use what follows; the names are given.

    public virtual void SetTotalWinAddBottomBar()
    {
    }

    public virtual long WinCoins() => spinResult!.TotalWins;

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }
}
