namespace Rovav.Content.Sound;

/// <summary>One tone with its course in time: a whole effect is a handful of them. Times are in seconds.</summary>
public sealed record Voice : IInstrument
{
    public Waveform Waveform { get; init; }

    /// <summary>In hertz.</summary>
    public float Frequency { get; init; } = 440;

    /// <summary>By what the frequency is multiplied while the voice decays: 1 stays, 2 climbs an octave.</summary>
    public float Sweep { get; init; } = 1;

    /// <summary>When the voice starts.</summary>
    public float At { get; init; }

    /// <summary>Time from silence to full volume.</summary>
    public float Attack { get; init; } = .002f;

    /// <summary>Time in which the volume falls to about a third.</summary>
    public float Decay { get; init; } = .2f;

    /// <summary>The volume, 0 to 1, at which a held voice stays.</summary>
    public float Sustain { get; init; }

    /// <summary>How long the voice is held; songs set it from the length of the note.</summary>
    public float Hold { get; init; }

    /// <summary>0 to 1.</summary>
    public float Volume { get; init; } = .5f;

    /// <summary>For <see cref="Waveform.Fm"/>: the bending tone as a multiple of the frequency.</summary>
    public float Ratio { get; init; } = 2;

    /// <summary>For <see cref="Waveform.Fm"/>: how far the tone is bent; 0.5 is soft, 3 is sharp.</summary>
    public float Depth { get; init; } = 2;

    /// <summary>Removes what is above this frequency, in hertz; 0 for off.</summary>
    public float LowPass { get; init; }

    /// <summary>Removes what is below this frequency, in hertz; 0 for off.</summary>
    public float HighPass { get; init; }

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan { get; init; }

    /// <summary>Trembles of the pitch per second; 0 for none.</summary>
    public float Vibrato { get; init; }

    /// <summary>Time from the start until nothing can be heard.</summary>
    public float Length => Attack + Hold + Decay * 4;

    public void Play(StereoSound sound, SongPart part)
    {
        foreach (var note in part.Notes)
        {
            sound.Add(this with
            {
                At = note.Start,
                Hold = note.Seconds,
                Volume = Volume * note.Strength * note.Strength,
                Frequency = part.IsPitched ? Pitch.FrequencyOf(note.Key) : Frequency,
            });
        }
    }

    /// <summary>The volume, 0 to 1, at a time after the start.</summary>
    public float EnvelopeAt(float time)
    {
        if (time < Attack)
        {
            return time / Attack;
        }
        float release = Attack + Hold;
        if (Sustain == 0)
        {
            return MathF.Exp(-(time - Attack) / Decay);
        }
        return time < release
            ? Sustain + (1 - Sustain) * MathF.Exp(-(time - Attack) / Decay)
            : Sustain * MathF.Exp(-(time - release) / (Decay * .4f));
    }

    /// <summary>The frequency in hertz at a time after the start.</summary>
    public float FrequencyAt(float time)
    {
        float swept = Frequency * MathF.Pow(Sweep, Math.Min(1, time / (Attack + Decay)));
        return swept * (1 + .006f * MathF.Sin(MathF.Tau * Vibrato * time));
    }
}
