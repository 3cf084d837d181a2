namespace Rovav.Engine;

/// <summary>Plays one clip at a time, a new one in place of the old, and short sounds beside it.</summary>
public sealed class AudioSource : Component
{
    private readonly List<OneShot> _oneShots = [];
    private Voice? _voice;
    private SoundClip? _playing;
    private bool _loops;
    private bool _isPaused;
    private double _startedAt;
    private double _pausedAt;
    private float _volume = 1;
    private bool _isMuted;
    private Tween? _fade;

    private readonly record struct OneShot(Voice? Voice, float Volume, double End);

    public SoundClip? Clip { get; set; }

    internal override void ForgetAssets() => Clip = _playing = null;

    /// <summary>Also changes the clip that runs, which then ends with the round that it is in.</summary>
    public bool Loops
    {
        get => _loops;
        set
        {
            if (IsClipRunning || _isPaused)
            {
                _startedAt = (_isPaused ? _pausedAt : Now) - Time;
                _voice?.Loops = value;
            }
            else
            {
                // What has ended doesn't start again.
                _playing = null;
            }
            _loops = value;
        }
    }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            ApplyVolume();
        }
    }

    public bool IsMuted
    {
        get => _isMuted;
        set
        {
            _isMuted = value;
            ApplyVolume();
        }
    }

    public bool PlaysAtStart { get; set; }

    /// <summary>Whether the clip or a short sound beside it runs, heard or not.</summary>
    [Transient]
    public bool IsPlaying => IsClipRunning || _oneShots.Exists(shot => shot.End > Now);

    /// <summary>Seconds into the clip.</summary>
    [Transient]
    public float Time
    {
        get
        {
            if (!IsClipRunning && !_isPaused)
            {
                return 0;
            }
            double passed = (_isPaused ? _pausedAt : Now) - _startedAt;
            return (float)(_loops ? passed % _playing!.Seconds : passed);
        }
        set
        {
            if (IsClipRunning)
            {
                Begin(value);
            }
        }
    }

    private static double Now => Engine.Time.RealNow;

    private bool IsClipRunning => _playing is { Seconds: > 0 } && !_isPaused
        && (_loops || Now - _startedAt < _playing.Seconds);

    private float HeardVolume => _isMuted ? 0 : Math.Clamp(_volume, 0, 1);

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        Halt(ref _voice);
        _playing = null;
        if (Clip is not null && IsActiveAndEnabled)
        {
            _playing = Clip;
            Begin(0);
        }
    }

    public void PlayOneShot(SoundClip? clip, float volume = 1)
    {
        if (clip is null || !IsActiveAndEnabled)
        {
            return;
        }
        _oneShots.RemoveAll(shot => shot.End <= Now);
        var voice = Mixer.Start(this, clip, loops: false, volume * HeardVolume);
        _oneShots.Add(new OneShot(voice, volume, Now + clip.Seconds));
    }

    /// <summary>Ends the clip and the short sounds beside it.</summary>
    public void Stop()
    {
        Halt(ref _voice);
        _playing = null;
        _isPaused = false;
        foreach (var shot in _oneShots)
        {
            var voice = shot.Voice;
            Halt(ref voice);
        }
        _oneShots.Clear();
    }

    public void Pause()
    {
        if (IsClipRunning)
        {
            _isPaused = true;
            _pausedAt = Now;
            _voice?.IsPaused = true;
        }
    }

    public void Resume()
    {
        if (_isPaused)
        {
            _isPaused = false;
            _startedAt += Now - _pausedAt;
            _voice?.IsPaused = false;
        }
    }

    public void FadeTo(float volume, float seconds)
    {
        _fade?.Kill();
        _fade = Tween.Value(this, Volume, volume, seconds, value => Volume = value).InRealTime();
    }

    /// <summary>Short sounds beside the clip are over too soon to be taken up.</summary>
    internal void JoinDevice()
    {
        if (IsClipRunning || _isPaused)
        {
            _voice = Mixer.Sound(_playing!, Loops, HeardVolume, Time);
            _voice?.IsPaused = _isPaused;
        }
    }

    protected internal override void OnEnable()
    {
        if (PlaysAtStart)
        {
            Play();
        }
    }

    protected internal override void OnDisable() => Stop();

    private void Begin(float seconds)
    {
        Halt(ref _voice);
        _isPaused = false;
        _startedAt = Now - seconds;
        _voice = Mixer.Start(this, _playing!, Loops, HeardVolume, seconds);
    }

    private static void Halt(ref Voice? voice)
    {
        voice?.IsStopped = true;
        voice = null;
    }

    private void ApplyVolume()
    {
        _voice?.Volume = HeardVolume;
        foreach (var shot in _oneShots)
        {
            shot.Voice?.Volume = shot.Volume * HeardVolume;
        }
    }
}
