namespace Rovav.Content.Sound;

/// <summary>Computes the samples of one voice, one after the other.</summary>
internal sealed class Oscillator(Voice voice)
{
    private const int SamplesPerPitchUpdate = 32;

    // Seeded, so that a build gives the same file every time, and by the start, so that no two hits are alike.
    private readonly Random _noise = new((int)(voice.At * 1000));
    private readonly float _lowPassShare = FilterShare(voice.LowPass);
    private readonly float _highPassShare = FilterShare(voice.HighPass);
    private double _phase;
    private double _bendPhase;
    private float _step;
    private float _low;
    private float _lower;
    private float _removed;

    public float SampleAt(int index)
    {
        float time = (float)index / StereoSound.SampleRate;
        if (index % SamplesPerPitchUpdate == 0)
        {
            _step = voice.FrequencyAt(time) / StereoSound.SampleRate;
        }
        _phase = (_phase + _step) % 1;
        _bendPhase = (_bendPhase + _step * voice.Ratio) % 1;
        float envelope = voice.EnvelopeAt(time);
        return Filter(Tone((float)_phase, envelope)) * envelope * voice.Volume;
    }

    /// <param name="phase">Place in the wave, 0 to 1.</param>
    /// <param name="envelope">A bent tone gets duller as it fades, as real strings and bells do.</param>
    private float Tone(float phase, float envelope) => voice.Waveform switch
    {
        Waveform.Triangle => 4 * MathF.Abs(phase - .5f) - 1,
        Waveform.Saw => 2 * phase - 1,
        Waveform.Square => phase < .5f ? .8f : -.8f,
        Waveform.Noise => _noise.NextSingle() * 2 - 1,
        Waveform.Fm => MathF.Sin(
            phase * MathF.Tau + voice.Depth * envelope * MathF.Sin((float)_bendPhase * MathF.Tau)),
        _ => MathF.Sin(phase * MathF.Tau),
    };

    private float Filter(float sample)
    {
        if (voice.LowPass > 0)
        {
            _low += _lowPassShare * (sample - _low);
            _lower += _lowPassShare * (_low - _lower);
            sample = _lower;
        }
        if (voice.HighPass > 0)
        {
            _removed += _highPassShare * (sample - _removed);
            sample -= _removed;
        }
        return sample;
    }

    private static float FilterShare(float frequency) => 1 - MathF.Exp(-MathF.Tau * frequency / StereoSound.SampleRate);
}
