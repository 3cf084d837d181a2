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

    public float Seconds => _samples.Length / 2f / SampleRate;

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

    /// <summary>Adds the echo of a room and brings the sound to its volume.</summary>
    /// <param name="room">Share of the echo: 0 is dry, 0.2 is a hall.</param>
    public void Master(float room, float volume = 1)
    {
        if (room > 0)
        {
            var echo = Room.Echo(_samples, _loops);
            for (int i = 0; i < _samples.Length; i++)
            {
                _samples[i] += echo[i] * room;
            }
        }

        float peak = Math.Max(.001f, _samples.Max(MathF.Abs));
        for (int i = 0; i < _samples.Length; i++)
        {
            // Slightly too loud and then bent back: single peaks must not keep the rest quiet.
            _samples[i] = MathF.Tanh(_samples[i] / peak * 1.15f) * .92f * volume;
        }
    }
}
