using Rovav.Content.Sound;
using Rovav.Engine;

namespace Rovav.Content.Sheets;

/// <summary>What can be measured of a sound as the game will play it, after packing.</summary>
/// <param name="Peak">In decibels below full scale.</param>
/// <param name="Lufs">Its loudness.</param>
/// <param name="Seam">
/// For a loop, the jump from its last sample to its first, as a share of the largest jump elsewhere in it.
/// </param>
/// <param name="Strangers">Notes outside of the song's key, each with its part.</param>
public sealed record SoundReport(float Seconds, float Peak, float Lufs, float? Seam, IReadOnlyList<string> Strangers)
{
    public static SoundReport Measure(SoundBook book, string name)
    {
        float[] samples = Sounds.Unpack(Sounds.Pack(book, name, 1));
        var song = book.Read(name) as Song;
        var strangers = song?.Scale is not { } scale ? [] : song.Parts
            .Where(part => part.IsPitched)
            .SelectMany(part => part.Notes.Where(note => !scale.Has(note.Key)), (part, note) => (part.Name, note.Key))
            .Distinct()
            .GroupBy(note => note.Name,
                (part, notes) => $"{part} {string.Join(' ', notes.Select(note => Pitch.NameOf(note.Key)))}");
        return new SoundReport(
            samples.Length / 2f / SoundClip.SampleRate,
            Loudness.Decibels(Loudness.Peak(samples)),
            Loudness.Of(samples),
            song is { Loops: true } ? SeamOf(samples) : null,
            [.. strangers]);
    }

    private static float SeamOf(float[] samples) =>
        Math.Max(Math.Abs(samples[0] - samples[^2]), Math.Abs(samples[1] - samples[^1]))
        / Enumerable.Range(2, samples.Length - 2).Max(i => Math.Abs(samples[i] - samples[i - 2]));

    public override string ToString() => $"{Seconds,5:0.0} s  peak {Peak,5:0.0} dB  {Lufs,5:0.0} LUFS"
        + (Seam is null ? "" : $"  seam {Seam:0.00}")
        + (Strangers.Count == 0 ? "" : $"  outside the key: {string.Join(", ", Strangers)}");
}
