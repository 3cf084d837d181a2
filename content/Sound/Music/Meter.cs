namespace Rovav.Content.Sound;

/// <summary>Turns places in bars into seconds.</summary>
/// <param name="Tempo">Beats per minute.</param>
/// <param name="Swing">The share of a beat that its first half takes: .5 is straight, .67 a full swing.</param>
internal sealed record Meter(float Tempo, int Beats, float Swing)
{
    /// <summary>The share of its length that a note sounds, which sets it apart from the next.</summary>
    private const float Sounding = .92f;

    public float SecondsAt(double bar)
    {
        double beat = Math.Floor(bar * Beats);
        double share = bar * Beats - beat;
        double swung = share < .5 ? 2 * share * Swing : Swing + (2 * share - 1) * (1 - Swing);
        return (float)((beat + swung) * 60 / Tempo);
    }

    public Note Time(WrittenNote note)
    {
        float start = SecondsAt(note.Bar);
        return new Note(start, (SecondsAt(note.Bar + note.Length) - start) * Sounding, note.Key, note.Strength);
    }
}
