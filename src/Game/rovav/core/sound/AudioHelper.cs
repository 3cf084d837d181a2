namespace VELKRovav;

/// <summary>
/// A player on one audio source of its own. Music loops and obeys the music switch, everything else plays once and
/// obeys the sound switch. A missing clip or a switch that is off silences the own source.
/// </summary>
public class AudioHelper
{
    /// <summary>What this player has started something on, but for music's own source, which stops and resumes.</summary>
    private readonly List<AudioSource> _sources = [];

    protected AudioSource? audio { get; set; }

    /// <summary>The own source was stopped by the game and not by the switch, which mustn't start it again then.</summary>
    protected bool IsEnded { get; private set; }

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
        if (sound is null || !IsSwitchedOn)
        {
            audio.OrNull()?.Stop();
            return;
        }
        Start(obj!.GetOrAdd<AudioSource>(), sound, IsMusic(), 1);
    }

    /// <param name="_audio">Not used: it plays on the own source.</param>
    public virtual void Play(SoundClip? sound, AudioSource? _audio) => PlayOnOwnSource(sound, 1);

    private void PlayOnOwnSource(SoundClip? sound, float volume)
    {
        if (audio == null)
        {
            return;
        }
        if (sound is not null && IsSwitchedOn)
        {
            Start(audio, sound, IsMusic(), volume);
            return;
        }
        // Switched on again, it goes on with this clip.
        audio.Clip = sound ?? audio.Clip;
        audio.Stop();
        IsEnded = false;
    }

    public virtual void Stop()
    {
        audio.OrNull()?.Stop();
        IsEnded = true;
    }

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

    public virtual void Resume()
    {
        if (audio == null)
        {
            return;
        }
        if (IsSwitchedOn)
        {
            audio!.Play();
        }
        else
        {
            audio!.Stop();
        }
    }

    /// <summary>What already sounds goes on unheard while the player's switch is off.</summary>
    public void FollowSwitch()
    {
        bool isMuted = !IsSwitchedOn;
        foreach (var source in _sources)
        {
            if (source != null)
            {
                source.IsMuted = isMuted;
            }
        }
    }

    private void Start(AudioSource source, SoundClip sound, bool loop, float volume)
    {
        if ((source != audio || !IsMusic()) && !_sources.Contains(source))
        {
            _sources.RemoveAll(static old => old == null);
            _sources.Add(source);
        }
        IsEnded &= source != audio;
        (source.Clip, source.Loops, source.Volume) = (sound, loop, volume);
        source.Play();
    }

    // The game doesn't use what follows; the names are given.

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
