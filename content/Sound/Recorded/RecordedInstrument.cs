namespace Rovav.Content.Sound;

/// <param name="Program">The General MIDI number of the instrument, or of a drum's kit, counted from 0.</param>
/// <param name="DrumKey">The key of the kit that strikes the drum; null for an instrument that plays notes.</param>
public sealed record RecordedInstrument(string Name, int Program, int? DrumKey) : IInstrument
{
    /// <summary>
    /// The loudness of a part at volume 1, in LUFS. A synthesised tune at volume .25 is about as loud.
    /// </summary>
    private const float PartLoudness = -20;

    /// <summary>Short hits measure as quiet, so their peaks need a bound of their own.</summary>
    private const float PartPeak = .6f;

    private const float Release = 2.5f;

    public bool IsDrum => DrumKey is not null;

    /// <summary>Recordings differ widely in loudness, so each part is levelled before its volume counts.</summary>
    public void Play(StereoSound sound, SongPart part)
    {
        float[] samples = Sampler.Play(this, part.Notes, part.Notes.Max(note => note.Start + note.Seconds) + Release);
        float gain = Math.Min(Loudness.GainTo(PartLoudness, samples), PartPeak / Loudness.Peak(samples));
        sound.Add(samples, gain * part.Volume, part.Pan);
    }
}
