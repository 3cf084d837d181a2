namespace Rovav.Engine;

/// <summary>One running sound, as the device's thread plays it.</summary>
internal sealed class Voice
{
    /// <summary>A fifth of a second, in which what is stopped or replaced dies away.</summary>
    private const float ReleaseSamples = .2f * SoundClip.SampleRate * SoundClip.Channels;

    private readonly Task<short[]> _samples;
    private int _position;
    private float _volumeNow;
    private float _volumeBeforeStop;

    public Voice(SoundClip clip, float seconds)
    {
        _position = (int)(seconds * SoundClip.SampleRate) * SoundClip.Channels;
        // Decoding a song takes longer than a frame.
        _samples = Task.Run(() => clip.Samples);
    }

    public volatile float Volume;

    public volatile bool Loops;

    public volatile bool IsPaused;

    /// <summary>Dies away and ends, or ends at once if nothing is heard of it.</summary>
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
        bool isStopped = IsStopped;
        if (IsPaused && _volumeNow == 0)
        {
            return !isStopped;
        }
        float target = IsPaused ? 0 : Volume;
        if (isStopped)
        {
            float released = _volumeBeforeStop * block.Length / ReleaseSamples;
            target = Math.Clamp(_volumeNow - released, 0, Volume);
        }
        else
        {
            _volumeBeforeStop = target;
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
        return !isStopped || target > 0;
    }
}
