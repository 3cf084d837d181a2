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
/// <param name="Faults">What an ear or a musician would find wrong.</param>
public sealed record SoundReport(
    float Seconds, float Peak, float Lufs, float? Seam, IReadOnlyList<string> Strangers, IReadOnlyList<string> Faults)
{
    /// <summary>A line for each sound whose name contains a word.</summary>
    public static string Of(string word) =>
        Report(Sounds.All().Where(each => each.Path.Contains(word, StringComparison.OrdinalIgnoreCase)), _ => true)
            ?? $"No sound has a name with {word}.";

    /// <summary>A line for each sound with a fault.</summary>
    public static string OfFaults() =>
        Report(Sounds.All(), report => report.Faults.Count > 0) ?? "No sound has a fault.";

    /// <param name="cache">Saves playing what a build has already played.</param>
    public static SoundReport Measure(SoundBook book, string name, EntryCache? cache = null)
    {
        byte[] Pack() => Sounds.Pack(book, name, 1);
        float[] samples = Sounds.Unpack(cache?.Get(Sounds.SourceOf(book, name, 1), Pack) ?? Pack());
        var source = book.Read(name);
        var song = source as Song;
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
            [.. strangers],
            [.. SoundReview.Faults(source, samples), .. song is null ? [] : ScoreReview.Faults(song)]);
    }

    private static string? Report(
        IEnumerable<(string Path, SoundBook Book, string Name)> wanted, Func<SoundReport, bool> isWanted)
    {
        var cache = EntryCache.ForUser();
        var themes = new Themes(Sounds.All());
        (string Path, SoundBook Book, string Name)[] sounds = [.. wanted];
        // The report alone is what somebody writes into a file.
        var progress = new BuildProgress(sounds.Length, Console.Error);
        string[] lines = [.. sounds.AsParallel().AsOrdered()
            .Select(each =>
            {
                var report = Measure(each.Book, each.Name, cache);
                progress.Advance(each.Path);
                return (each.Path, Report: report);
            })
            .Select(each => each with
            {
                Report = each.Report with { Faults = [.. each.Report.Faults, .. themes.Faults(each.Path)] },
            })
            .Where(each => isWanted(each.Report))
            .Select(each => $"{each.Path,-32}{each.Report}")];
        return lines.Length == 0 ? null : string.Join('\n', lines);
    }

    private static float SeamOf(float[] samples) =>
        Math.Max(Math.Abs(samples[0] - samples[^2]), Math.Abs(samples[1] - samples[^1]))
        / Enumerable.Range(2, samples.Length - 2).Max(i => Math.Abs(samples[i] - samples[i - 2]));

    public override string ToString() => $"{Seconds,5:0.0} s  peak {Peak,5:0.0} dB  {Lufs,5:0.0} LUFS"
        + (Seam is null ? "" : $"  seam {Seam:0.00}")
        + (Strangers.Count == 0 ? "" : $"  outside the key: {string.Join(", ", Strangers)}")
        + string.Concat(Faults.Select(fault => $"  ** {fault}"));
}
