using System.Diagnostics.CodeAnalysis;

namespace VELKRovav;

/// <summary>
/// A player on one audio source of its own. Music loops, and goes on unheard while its switch is off, so that the player
/// hears what belongs to the moment when he switches it on. Everything else plays once, and not at all while its switch is
/// off. A missing clip silences the own source.
/// </summary>
public class AudioHelper
{
    /// <summary>All that loops, wherever it plays.</summary>
    public static SoundGroup Music { get; } = new();

    public static SoundGroup Effects { get; } = new();

    protected AudioSource? audio
    {
        get;
        set
        {
            field = value;
            value?.Group = Group;
        }
    }

    private SoundGroup Group => IsMusic() ? Music : Effects;

    private bool IsSwitchedOn =>
        IsMusic() ? AudioCtrl.GetInstance().GetMusicState() : AudioCtrl.GetInstance().GetSoundState();

    public AudioSource? GetAudioSource() => audio;

    public virtual bool IsMusic() => false;

    /// <summary>At the volume that was set last, so a source that a feature has silenced stays silent.</summary>
    public virtual SoundClip? Play(string soundName)
    {
        var sound = RovavResourcesLoader.GetSound(soundName);
        if (IsMusic())
        {
            LumexDebug.Log("AudioCtrl.GetInstance().GetMusicState():" + AudioCtrl.GetInstance().GetMusicState());
        }
        PlayOnOwnSource(sound, audio.OrNull()?.Volume ?? 1);
        return IsSwitchedOn ? sound : null;
    }

    /// <summary>Plays on the object's own source, so that several can sound at once.</summary>
    public virtual void Play(string soundName, GameObject? obj)
    {
        if (obj == null)
        {
            return;
        }
        var sound = RovavResourcesLoader.GetSound(soundName);
        if (sound is null)
        {
            LumexDebug.LogError("Can not find ：" + soundName);
        }
        Play(sound, obj);
    }

    public virtual void Play(SoundClip? sound, GameObject? obj)
    {
        if (obj == null)
        {
            return;
        }
        if (CanPlay(sound))
        {
            Start(obj!.GetOrAdd<AudioSource>(), sound, IsMusic(), 1);
        }
        else
        {
            audio.OrNull()?.Stop();
        }
    }

    /// <param name="_audio">Not used: it plays on the own source.</param>
    public virtual void Play(SoundClip? sound, AudioSource? _audio) => PlayOnOwnSource(sound, 1);

    private void PlayOnOwnSource(SoundClip? sound, float volume)
    {
        if (audio == null)
        {
            return;
        }
        if (CanPlay(sound))
        {
            Start(audio, sound, IsMusic(), volume);
        }
        else
        {
            audio.Stop();
        }
    }

    public virtual void Stop() => audio.OrNull()?.Stop();

    public virtual void Stop(GameObject? obj) => obj.OrNull()?.Get<AudioSource>()?.Stop();

    public virtual void SetVolumn(float volumn)
    {
        if (audio != null)
        {
            audio!.Volume = volumn;
        }
    }

    public virtual void SetVolumn(float volumn, GameObject? obj)
    {
        if (obj.OrNull()?.Get<AudioSource>() is { } source)
        {
            source.Volume = volumn;
        }
    }

    public virtual void SetMute(bool isMute)
    {
        if (audio != null)
        {
            audio!.IsMuted = isMute;
        }
    }

    private bool CanPlay([NotNullWhen(true)] SoundClip? sound) => sound is not null && (IsMusic() || IsSwitchedOn);

    private void Start(AudioSource source, SoundClip sound, bool loop, float volume)
    {
        (source.Group, source.Clip, source.Loops, source.Volume) = (Group, sound, loop, volume);
        source.Play();
    }

    // The game doesn't use what follows; the names are given.

    public virtual void Resume()
    {
        if (IsSwitchedOn)
        {
            audio.OrNull()?.Play();
        }
        else
        {
            audio.OrNull()?.Stop();
        }
    }

    public virtual SoundClip? Play(string soundName, bool loop, AudioSource? _audio)
    {
        var sound = RovavResourcesLoader.GetSound(soundName);
        Play(sound, loop, null);
        return sound;
    }

    /// <summary>Whatever the switches say.</summary>
    public virtual void Play(SoundClip? sound, bool loop, AudioSource? _audio)
    {
        var source = _audio.OrNull() ?? audio.OrNull();
        if (source is null)
        {
            return;
        }
        if (sound is null || !GetAudioState())
        {
            Stop();
            return;
        }
        Start(source, sound, loop, 1);
    }

    protected virtual bool GetAudioState() => true;

    public virtual void SetMute(bool isMute, GameObject? obj)
    {
        if (obj.OrNull()?.Get<AudioSource>() is { } source)
        {
            source.IsMuted = isMute;
        }
    }
}
