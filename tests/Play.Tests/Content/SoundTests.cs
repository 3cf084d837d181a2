/*
 * Tests the text format for songs and effects from reading to rendered samples. Most tests put a
 * few lines of text into a SoundBook through Book, read one sound by name, and compare its notes,
 * its samples or the message of its failure with what the text asks for. One test instead reviews
 * all sounds that Sounds.All returns. Keys are MIDI note numbers, so A4 is 69.
 */
using Rovav.Content.Packing;
using Rovav.Content.Sheets;
using Rovav.Content.Sound;

namespace Rovav.Play.Tests;

public sealed class SoundTests
{
    /// <summary>
    /// Two bars, with F and G7 sharing the second. In the bass, "&gt;" leads into the next chord
    /// from a half step below: 40 before F at 41, and 35 before the C at 36 with which the loop
    /// starts again.
    /// </summary>
    private const string Original = """
        song base tempo 120 key C major
        instrument tune flute
        instrument second oboe follows tune
        instrument bass acoustic-bass
        chords | C | F G7 |
        A = | E5 - D5 C5 | - A4 B4 . |
        tune A
        bass | 1 5 3 > |
        """;

    [Theory]
    [InlineData("", "tune", "76 74 72 69 71")]
    [InlineData("", "second", "72 71 67 65 67")]
    [InlineData("", "bass", "36 43 40 40 41 48 47 35")]
    [InlineData("in A minor", "tune", "72 71 69 65 67")]
    [InlineData("\nA = | G5 |", "tune", "79 79")]
    public void Parts_follow_the_chords_the_tune_and_the_variation(string variation, string part, string keys)
    {
        // The variation continues the "song" line, unless it starts with a line break and so
        // replaces a phrase. "in A minor" keeps each note's place in the scale: E5, the third of C
        // major (76), becomes C5, the third of A minor (72).
        var song = (Song)Book($"{Original}\nsong other from base {variation}").Read("other");

        Assert.Equal(keys,
            string.Join(' ', song.Parts.Single(each => each.Name == part).Notes.Select(note => note.Key)));
        // Two bars of four beats at 120 beats a minute take 8 * 0.5 = 4 seconds. The one-bar
        // phrase G5 must therefore sound twice.
        Assert.Equal(4, song.Seconds);
    }

    [Theory]
    [InlineData("A minor", "A major", "G", "56 59 62 64")]
    [InlineData("G major", "E minor", "Dsus2", "52 54 59")]
    [InlineData("D minor", "D major", "A7", "55 57 61 64")]
    public void A_chord_stays_one_in_another_key(string key, string other, string chord, string keys)
    {
        var song = (Song)Book(
            $"song a key {key} in {other}\ninstrument pad flute\nchords | {chord} |\npad | c |").Read("a");

        // Sorted, because only the set of notes matters. G in A minor would turn into a diminished
        // G sharp, B, D in A major; the added E (64) makes it an E7.
        Assert.Equal(keys, string.Join(' ', song.Parts.Single().Notes.Select(note => note.Key).Order()));
    }

    [Fact]
    public void All_scores_are_within_reach_and_in_tune_and_no_two_tunes_are_alike()
    {
        var themes = new Themes(Sounds.All());

        string faults = string.Join('\n', Sounds.All().SelectMany(sound => themes.Faults(sound.Path)
            .Concat(sound.Book.Read(sound.Name) is Song song ? ScoreReview.Faults(song) : [])
            .Select(fault => $"{sound.Path}: {fault}")));

        // Assert.Empty would cut them.
        Assert.True(faults.Length == 0, faults);
    }

    [Theory]
    [InlineData("tune whistle", "C8", "tune goes up to C8, whistle to C7")]
    [InlineData("tune flute", "F5", "F5 in bar 1.0 rubs against its chord")]
    public void A_review_finds_notes_out_of_reach_and_out_of_tune(string part, string note, string fault)
    {
        var song = (Song)Book($"song a\ninstrument {part}\nchords | C |\ntune | {note} |").Read("a");

        // F5 rubs because it lies a half step from the E of the C chord.
        Assert.Contains(fault, ScoreReview.Faults(song));
    }

    [Theory]
    [InlineData("sine 440 attack .001 decay 9 volume .1")]
    [InlineData("noise attack .001 decay 9 volume 1 highpass 5000")]
    public void Effects_are_as_loud_as_their_volume_says_and_end_without_a_click(string voice)
    {
        var effect = Book($"sound a seconds 1 volume .5\n{voice}").Read("a");
        float[] samples = effect.Render().Samples.ToArray();

        // Half the volume is about 6 dB less, hence a range of one to each side of that. The
        // voices' own volumes, .1 and 1, must make no difference to the result.
        Assert.InRange(Loudness.Of(samples), SoundEffect.FullLoudness - 7, SoundEffect.FullLoudness - 5);
        Assert.Empty(SoundReview.Faults(effect, samples));
    }

    [Theory]
    [InlineData("instrument tune muted-trumpit", "'muted-trumpit'; the nearest are muted-trumpet")]
    [InlineData("use swong", "'swong'; the nearest are swing")]
    [InlineData("tuen | C4 |", "'tuen'; the nearest are tune")]
    [InlineData("tune | H4 |", "'H4' is no note")]
    public void A_wrong_name_is_told_with_the_nearest(string line, string message) => Assert.Contains(
        message, Assert.ThrowsAny<Exception>(() => Book($"{Original}\n{line}").Read("base")).Message);

    [Fact]
    public void A_sound_is_made_again_for_a_change_to_what_it_uses_and_for_no_other()
    {
        static string Hash(string voice, string other) =>
            Sounds.SourceOf(Book($"voice in D minor\ninstrument pluck {voice}\n{other}"), "win-small", 1);

        // The second book also holds the whole of Original, which "voice" doesn't use, so the hash
        // must stay the same.
        Assert.Equal(Hash("koto", ""), Hash("koto", Original));
        Assert.NotEqual(Hash("koto", ""), Hash("banjo", ""));
    }

    [Fact]
    public void A_recorded_instrument_sounds_at_its_pitch()
    {
        float[] samples = Book("song a once room 0\ninstrument a ocarina\na | A4 |").Read("a")
            .Render().Samples.ToArray();

        int second = StereoSound.SampleRate;
        // Samples alternate between left and right, so 2 * frame is the left channel. Each wave
        // rises through zero once, which makes the count over one second the pitch in hertz: about
        // 440 for A4. Counting starts after half a second, so the sound must last for more than
        // one and a half.
        int waves = Enumerable.Range(second / 2, second)
            .Count(frame => samples[2 * frame] < 0 && samples[2 * frame + 2] >= 0);
        Assert.InRange(waves, 435, 445);
    }

    [Theory]
    [InlineData("base")]
    [InlineData("free-game")]
    public void A_packed_loop_has_the_common_loudness_room_above_its_peak_and_no_seam(string name)
    {
        var report = SoundReport.Measure(Book(Original), name);

        Assert.InRange(report.Lufs, Song.LoopLoudness - 1.5, Song.LoopLoudness + 1.5);
        Assert.InRange(report.Peak, -20, -1);
        Assert.InRange(report.Seam!.Value, 0, 1);
    }

    private static SoundBook Book(string text) => new([text], Sounds.Shared);
}
