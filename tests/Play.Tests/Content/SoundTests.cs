using Rovav.Content.Packing;
using Rovav.Content.Sheets;
using Rovav.Content.Sound;

namespace Rovav.Play.Tests;

public sealed class SoundTests
{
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
        var song = (Song)Book($"{Original}\nsong other from base {variation}").Read("other");

        Assert.Equal(keys,
            string.Join(' ', song.Parts.Single(each => each.Name == part).Notes.Select(note => note.Key)));
        Assert.Equal(4, song.Seconds);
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
            Sounds.HashOf(Book($"voice in D minor\ninstrument pluck {voice}\n{other}"), "win-small");

        Assert.Equal(Hash("koto", ""), Hash("koto", Original));
        Assert.NotEqual(Hash("koto", ""), Hash("banjo", ""));
    }

    [Fact]
    public void A_recorded_instrument_sounds_at_its_pitch()
    {
        float[] samples = Book("song a once room 0\ninstrument a ocarina\na | A4 |").Read("a")
            .Render().Samples.ToArray();

        int second = StereoSound.SampleRate;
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
