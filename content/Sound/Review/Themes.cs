/*
 * Reports where the tune of one looping song coincides with that of a song in another folder. The
 * constructor reads the sounds once and reduces each tune to notes placed by bar, eighth and key
 * above the tonic. Faults pairs the songs of a path with those of other folders, and takes the
 * first place that Shared finds by asking AreAlike.
 */
namespace Rovav.Content.Sound;

/// <summary>
/// Finds songs that begin alike or share two bars of their tunes, in whatever key: a player would take one game for the
/// other.
/// </summary>
public sealed class Themes(IEnumerable<(string Path, SoundBook Book, string Name)> sounds)
{
    private const double Alike = .8;

    private readonly Theme[] _all = [.. sounds
        .Where(sound => !sound.Book.IsVariation(sound.Name))
        .Select(sound => (sound.Path, Song: sound.Book.Read(sound.Name) as Song))
        .Where(sound => sound.Song is { Loops: true })
        .Select(sound => new Theme(sound.Path, sound.Song!.Bars, NotesOf(sound.Song)))];

    /// <summary>Each note as its bar, its eighth in the bar and its distance from the key's own.</summary>
    private sealed record Theme(string Path, int Bars, IReadOnlyList<(int Bar, int Place, int Key)> Notes)
    {
        public string Folder => Path.Split('/')[0];
    }

    public IEnumerable<string> Faults(string path) =>
        from theme in _all
        where theme.Path == path
        from other in _all
        where other.Folder != theme.Folder
        from place in Shared(theme, other).Take(1)
        select $"bar {place.Bar + 1} is that of {other.Path}, bar {place.Other + 1}";

    private static IEnumerable<(int Bar, int Other)> Shared(Theme theme, Theme other)
    {
        const int phrase = 2;
        // One bar is enough for the openings. They come first because Faults takes a single place
        // from each pair.
        if (AreAlike(theme, 0, other, 0, 1))
        {
            yield return (0, 0);
        }
        // Phrases start on every second bar in both songs: counted from 1, bars 1 and 2 can match
        // 3 and 4, but not 2 and 3.
        for (int bar = 0; bar < theme.Bars; bar += phrase)
        {
            for (int place = 0; place < other.Bars; place += phrase)
            {
                if (AreAlike(theme, bar, other, place, phrase))
                {
                    yield return (bar, place);
                }
            }
        }
    }

    private static bool AreAlike(Theme theme, int bar, Theme other, int place, int bars)
    {
        var notes = Cut(theme, bar);
        var others = Cut(other, place);
        // Two bars need at least 7 notes, so an empty tune matches nothing. Of 10 notes against 9,
        // 9 must be shared, since 8 is not above .8 * 10.
        return notes.Count > 3 * bars && notes.Intersect(others).Count() > Alike * Math.Max(notes.Count, others.Count);

        HashSet<(int, int, int)> Cut(Theme from, int start) => [.. from.Notes
            .Where(note => note.Bar >= start && note.Bar < start + bars)
            .Select(note => (note.Bar - start, note.Place, note.Key))];
    }

    private static List<(int, int, int)> NotesOf(Song song)
    {
        const int eighths = 8;
        var notes = song.Parts.FirstOrDefault(part => part.Name == ScoreReview.Tune)?.Notes ?? [];
        return [.. notes.Select(note =>
        {
            // The extra millisecond keeps a note on a bar line from being rounded down into the
            // bar before.
            double place = (note.Start + .001) / song.Seconds * song.Bars;
            int key = Pitch.ClassOf(note.Key - (song.Scale?.Tonic ?? 0));
            return ((int)place, (int)Math.Round(place % 1 * eighths), key);
        })];
    }
}
