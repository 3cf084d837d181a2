/*
 * Keeps a clip's position by the clock rather than by the mixer: the seconds passed since
 * _startedAt tell where it is and whether it has ended. Play and a change of Time go through
 * Begin, which sets that moment and asks the mixer for a voice. The voice only makes the sound and
 * is null without a device, so each use of it allows for null. Pausing, looping and JoinDevice
 * work from the same clock.
 */
namespace Rovav.Engine;

/// <summary>Plays one clip at a time, a new one in place of the old.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;
    /// <summary>
    /// Stays set after a clip has run out, so it alone doesn't tell that something plays.
    /// </summary>
    private SoundClip? _playing;
    private bool _loops;
    private bool _isPaused;
    private double _startedAt;
    private double _pausedAt;
    private float _volume = 1;
    private bool _isMuted;

    public SoundClip? Clip { get; set; }

    internal override void ForgetAssets() => Clip = _playing = null;

    /// <summary>Also changes the clip that runs, which then ends with the round that it is in.</summary>
    public bool Loops
    {
        get => _loops;
        set
        {
            if (IsPlaying || _isPaused)
            {
                // Drops the rounds already played. A looping clip of 3 seconds begun 7.5 seconds
                // ago is at 1.5, so it counts as begun 1.5 seconds ago and, no longer looping,
                // ends in another 1.5. Time still needs the old _loops here, which is why that is
                // set last.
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

    /// <summary>Those that it falls silent with.</summary>
    [Transient]
    public SoundGroup? Group
    {
        get;
        set
        {
            field = value;
            ApplyVolume();
        }
    }

    public bool PlaysAtStart { get; set; }

    /// <summary>Whether the clip runs, heard or not.</summary>
    [Transient]
    public bool IsPlaying => _playing is { Seconds: > 0 } && !_isPaused
        && (_loops || Now - _startedAt < _playing.Seconds);

    /// <summary>Whether the player can hear it now.</summary>
    [Transient]
    public bool IsHeard => IsPlaying && HeardVolume > 0;

    /// <summary>Seconds into the clip.</summary>
    [Transient]
    public float Time
    {
        get
        {
            if (!IsPlaying && !_isPaused)
            {
                return 0;
            }
            double passed = (_isPaused ? _pausedAt : Now) - _startedAt;
            return (float)(_loops ? passed % _playing!.Seconds : passed);
        }
        set
        {
            // Ignored while paused or after the end.
            if (IsPlaying)
            {
                Begin(value);
            }
        }
    }

    private static double Now => Engine.Time.RealNow;

    /// <summary>
    /// Volume keeps what it was given; only here is it limited, so 1.5 is heard as 1.
    /// </summary>
    private float HeardVolume => _isMuted || Group is { IsSilent: true } ? 0 : Math.Clamp(_volume, 0, 1);

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        EndVoice();
        _playing = null;
        if (Clip is not null && IsActiveAndEnabled)
        {
            _playing = Clip;
            Begin(0);
        }
    }

    public void Stop()
    {
        EndVoice();
        _playing = null;
        _isPaused = false;
    }

    public void Pause()
    {
        if (IsPlaying)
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
            // Leaves out the pause: begun at 10, paused at 12 and resumed at 20, it counts as
            // begun at 18 and goes on from second 2.
            _startedAt += Now - _pausedAt;
            _voice?.IsPaused = false;
        }
    }

    internal void JoinDevice()
    {
        if (IsPlaying || _isPaused)
        {
            // Sound rather than Start, so that Played isn't raised again for a clip that already
            // runs.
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
        // Without this the old voice would sound along with the new one.
        EndVoice();
        _isPaused = false;
        _startedAt = Now - seconds;
        _voice = Mixer.Start(this, _playing!, Loops, HeardVolume, seconds);
    }

    private void EndVoice()
    {
        _voice?.IsStopped = true;
        _voice = null;
    }

    /// <summary>
    /// A change in the group's IsSilent reaches a running voice only through this.
    /// </summary>
    internal void ApplyVolume() => _voice?.Volume = HeardVolume;
}
