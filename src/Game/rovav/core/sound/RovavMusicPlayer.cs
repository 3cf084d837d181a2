using System.Collections;

namespace VELKRovav;

public enum BackgroundMusicPlayState
{
    play = 0,
    pause = 1,
}

/// <summary>The open machine's music. On the newer machines it falls silent after spins that win nothing.</summary>
public class RovavMusicPlayer : AudioHelper
{
    /// <summary>How long the music goes on after a spin, the fade at its end included.</summary>
    private const float PauseDelay = 5;

    private const float FullVolumeTime = 2;

    private Routine? _fade;

    /// <summary>None once its machine's screen is gone.</summary>
    public static RovavMusicPlayer? Instance { get => field?.audio == null ? null : field; private set; }

    public BackgroundMusicPlayState backgroundMusicPlayState { get; private set; }

    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new RovavMusicPlayer { audio = audioSource };
    }

    public override bool IsMusic() => true;

    public void PlayNormalBGM() => PlaySpecialBGM("bg_bgm");

    public void PlayFreeBGM() => PlaySpecialBGM("fg_bgm");

    public void PlayRespinBGM() => PlaySpecialBGM("respin_bgm");

    public void PlaySpecialBGM(string name)
    {
        SetVolumn(1);
        Play(name);
    }

    /// <summary>Silent, but it goes on.</summary>
    public void SetMusicVolumn() => SetVolumn(0);

    public void ChangeMusicVolumn() => SetVolumn(0);

    public void ResumeMusicVolumn() => SetVolumn(1);

    public SoundClip? GetAudioClicp() => audio.OrNull()?.Clip;

    public void PausePlay() => audio.OrNull()?.Pause();

    public void UnPause() => audio.OrNull()?.Resume();

    public bool IsPlaying() => audio.OrNull()?.IsPlaying == true;

    /// <summary>A spin starts.</summary>
    public virtual void PlayBackgroundMusic()
    {
        _fade?.Stop();
        _fade = null;
        BackgroundMusicUnPause();
    }

    /// <summary>A spin has ended.</summary>
    public virtual void BackgroundMusicPauseController(SpinResult? spinResult, bool isPause)
    {
        if (spinResult is null || (!isPause && ThemeSession.Instance.IsInRespin()) || spinResult.HitLineWins > 0)
        {
            return;
        }
        bool isFeatureHit = spinResult.FreeSpinCount > 0 || ThemeSession.Instance.IsHitRespin();
        _fade = PlayBarUIControllerV2.Instance?.StartRoutine(SetBackgroundMusicPause(isFeatureHit ? 0 : PauseDelay));
    }

    public virtual IEnumerator SetBackgroundMusicPause(float delayTime)
    {
        backgroundMusicPlayState = BackgroundMusicPlayState.pause;
        if (delayTime <= 0)
        {
            SetVolumn(0);
            PausePlay();
            yield break;
        }
        yield return FadeOut(
            FullVolumeTime,
            Math.Max(delayTime - FullVolumeTime, 0.01f),
            () => backgroundMusicPlayState == BackgroundMusicPlayState.pause);
    }

    /// <summary>
    /// Lets the music end by itself. A feature may silence it or play music of its own meanwhile, so the volume is
    /// never raised, and other music is left alone.
    /// </summary>
    /// <param name="stays">Seconds before it gets quieter.</param>
    /// <param name="fades">Seconds from then on until it pauses.</param>
    /// <param name="isWanted">Asked in every frame.</param>
    public IEnumerator FadeOut(float stays, float fades, Func<bool> isWanted)
    {
        var music = GetAudioClicp();
        for (float left = stays + fades; left > 0; left -= Time.Delta)
        {
            SetVolumn(Math.Min(audio.OrNull()?.Volume ?? 0, left / fades));
            yield return null;
            if (!isWanted() || GetAudioClicp() != music)
            {
                yield break;
            }
        }
        SetVolumn(0);
        PausePlay();
    }

    public virtual void BackgroundMusicUnPause()
    {
        backgroundMusicPlayState = BackgroundMusicPlayState.play;
        SetVolumn(1);
        UnPause();
        if (!IsPlaying())
        {
            PlayNormalBGM();
        }
    }

    // The game doesn't use what follows; the names are given.

    public void SetBackgroundMusicPlayState(BackgroundMusicPlayState state) => backgroundMusicPlayState = state;
}
