namespace Rovav.Content.Sound;

/// <summary>Samples for the left and the right ear, which voices are mixed into.</summary>
public sealed class StereoSound
{
    /// <summary>Samples per second and ear; the rate that Opus works at.</summary>
    public const int SampleRate = 48000;

    private readonly float[] _samples;
    private readonly bool _loops;

    /// <param name="loops">Mixes what still rings at the end into the start, so that the loop has no seam.</param>
    public StereoSound(float seconds, bool loops)
    {
        _samples = new float[(int)(seconds * SampleRate) * 2];
        _loops = loops;
    }

    /// <summary>Left and right samples in turn, -1 to 1 once mastered.</summary>
    public ReadOnlySpan<float> Samples => _samples;

    public void Add(Voice voice)
    {
        const int fadeOutSamples = 400;
        var oscillator = new Oscillator(voice);
        float left = MathF.Sqrt((1 - voice.Pan) / 2);
        float right = MathF.Sqrt((1 + voice.Pan) / 2);
        int start = (int)(voice.At * SampleRate);
        int length = (int)(voice.Length * SampleRate);
        for (int i = 0; i < length; i++)
        {
            int place = (start + i) * 2;
            if (place >= _samples.Length && !_loops)
            {
                return;
            }
            float sample = oscillator.SampleAt(i) * Math.Min(1, (length - i) / (float)fadeOutSamples);
            _samples[place % _samples.Length] += sample * left;
            _samples[(place + 1) % _samples.Length] += sample * right;
        }
    }

    /// <param name="samples">Left and right in turn.</param>
    /// <param name="pan">-1 is left, 1 is right.</param>
    public void Add(ReadOnlySpan<float> samples, float gain, float pan)
    {
        float left = gain * MathF.Sqrt(1 - pan);
        float right = gain * MathF.Sqrt(1 + pan);
        int length = _loops ? samples.Length : Math.Min(samples.Length, _samples.Length);
        for (int i = 0, place = 0; i < length; i += 2, place = place + 2 == _samples.Length ? 0 : place + 2)
        {
            _samples[place] += samples[i] * left;
            _samples[place + 1] += samples[i + 1] * right;
        }
    }

    /// <param name="share">Of the echo: 0 is dry, .2 is usual, .4 is a church.</param>
    public void AddHall(float share) => Add(Hall.Echo(_samples, _loops), share * 2, 0);

    /// <summary>Adds the short echo of a room.</summary>
    public void AddRoom(float share) => Add(Room.Echo(_samples, _loops), share, 0);

    /// <summary>Brings it to a loudness in LUFS, bends its highest peaks back, and fades it out if it ends.</summary>
    /// <param name="fadeOut">In seconds; at most a third of the whole.</param>
    public void Level(float loudness, float volume, float fadeOut)
    {
        // Packing adds up to two decibels to a peak.
        const float ceiling = .68f;
        const float knee = .45f;
        RemoveRumble();
        float gain = Math.Min(Loudness.GainTo(loudness, _samples), 1.3f * ceiling / Loudness.Peak(_samples));
        float fade = _loops ? 1 : Math.Min(_samples.Length / 3f, 2 * SampleRate * fadeOut);
        for (int i = 0; i < _samples.Length; i++)
        {
            float size = Math.Abs(_samples[i] * gain);
            float bent = size < knee ? size : knee + (ceiling - knee) * MathF.Tanh((size - knee) / (ceiling - knee));
            _samples[i] = MathF.CopySign(bent, _samples[i]) * volume * Math.Min(1, (_samples.Length - i) / fade);
        }
    }

    /// <summary>Nobody hears what lies below 20 hertz, but it takes room and thumps where a sound begins.</summary>
    private void RemoveRumble()
    {
        Filter left = Filter.HighPass(20), right = left;

        // A loop's start follows on its end.
        for (
            int i = _loops ? Math.Max(0, _samples.Length - 2 * SampleRate) : _samples.Length;
            i < _samples.Length;
            i += 2)
        {
            left.Next(_samples[i]);
            right.Next(_samples[i + 1]);
        }
        for (int i = 0; i < _samples.Length; i += 2)
        {
            _samples[i] = (float)left.Next(_samples[i]);
            _samples[i + 1] = (float)right.Next(_samples[i + 1]);
        }
    }
}
