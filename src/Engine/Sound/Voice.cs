namespace Rovav.Engine;

/// <summary>One running sound, as the device's thread plays it.</summary>
internal sealed class Voice
{
    private readonly Task<short[]> _samples;
    private int _position;
    private float _volumeNow;

    public Voice(SoundClip clip, float seconds)
    {
        _position = (int)(seconds * SoundClip.SampleRate) * SoundClip.Channels;
        // Decoding a song takes longer than a frame.
        _samples = Task.Run(() => clip.Samples);
    }

    public volatile float Volume;

    public volatile bool Loops;

    public volatile bool IsPaused;

    /// <summary>Fades out within one block and ends.</summary>
    public volatile bool IsStopped;

    /// <summary>Adds the next samples to what the others play.</summary>
    /// <returns>False when it has ended.</returns>
    public bool MixInto(Span<float> block)
    {
        if (!_samples.IsCompleted)
        {
            return !IsStopped;
        }
        if (!_samples.IsCompletedSuccessfully || _samples.Result.Length == 0)
        {
            return false;
        }
        bool fadesOut = IsStopped || IsPaused;
        float target = fadesOut ? 0 : Volume;
        if (IsPaused && _volumeNow == 0)
        {
            return !IsStopped;
        }

        short[] samples = _samples.Result;
        // Jumps in loudness would click.
        float step = (target - _volumeNow) / block.Length;
        foreach (ref float sample in block)
        {
            if (_position >= samples.Length)
            {
                if (!Loops)
                {
                    return false;
                }
                _position %= samples.Length;
            }
            _volumeNow += step;
            sample += samples[_position++] * (_volumeNow / -short.MinValue);
        }
        _volumeNow = target;
        return !IsStopped;
    }
}
