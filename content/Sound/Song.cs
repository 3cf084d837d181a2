namespace Rovav.Content.Sound;

/// <summary>Music in bars of four beats.</summary>
/// <param name="Tempo">Beats per minute.</param>
/// <param name="Room">Share of the echo, 0 to 1.</param>
public sealed record Song(string Name, float Tempo, int Bars, float Room, IReadOnlyList<SongPart> Parts) : ISoundSource
{
    /// <summary>For music that ends, in seconds, so that the last notes can fade.</summary>
    private const float Tail = 1.5f;

    /// <summary>Whether the end runs into the start without a seam.</summary>
    public bool Loops { get; init; } = true;

    /// <summary>Of the loudest moment, 0 to 1.</summary>
    public float Volume { get; init; } = 1;

    public bool IsMusic => true;

    private float BarSeconds => 4 * 60 / Tempo;

    public StereoSound Render()
    {
        var sound = new StereoSound(BarSeconds * Bars + (Loops ? 0 : Tail), Loops);
        foreach (var part in Parts)
        {
            for (int bar = 0; bar < Bars; bar++)
            {
                PlayBar(sound, part.Instrument, part.Bars[bar % part.Bars.Count], bar * BarSeconds);
            }
        }
        sound.Master(Room, Volume);
        return sound;
    }

    private void PlayBar(StereoSound sound, Voice instrument, string[] steps, float start)
    {
        float stepSeconds = BarSeconds / steps.Length;
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is "." or "-")
            {
                continue;
            }
            int length = 1 + steps.Skip(i + 1).TakeWhile(step => step == "-").Count();
            foreach (string note in steps[i].Split('+'))
            {
                var voice = Tune(instrument, note);
                sound.Add(voice with { At = start + i * stepSeconds, Hold = length * stepSeconds * .9f });
            }
        }
    }

    private static Voice Tune(Voice instrument, string note) => note switch
    {
        "x" => instrument,
        "X" => instrument with { Volume = instrument.Volume * 1.3f },
        "o" => instrument with { Volume = instrument.Volume * .45f },
        _ => instrument with { Frequency = Pitch.FrequencyOf(note) },
    };
}
