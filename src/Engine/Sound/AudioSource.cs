namespace Rovav.Engine;

/// <summary>Plays one clip at a time, a new one in place of the old, and short sounds beside it.</summary>
public sealed class AudioSource : Component
{
    public SoundClip? Clip { get; set; }

    public bool Loops { get; set; }

    public float Volume { get; set; } = 1;

    public bool IsMuted { get; set; }

    public bool PlaysAtStart { get; set; }

    [Transient]
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the clip.</summary>
    [Transient]
    public float Time { get; set; }

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
    }

    public void PlayOneShot(SoundClip? clip, float volume = 1)
    {
    }

    public void Stop()
    {
    }

    public void Pause()
    {
    }

    public void Resume()
    {
    }

    public void FadeTo(float volume, float seconds)
    {
    }
}
