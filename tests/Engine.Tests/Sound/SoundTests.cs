/*
 * Checks audio playback both without a sound device, where sources run on game time alone, and
 * with one. In the second case the tests play the device's part: they set Mixer.HasDevice and pull
 * blocks out of the static Mixer through Fill. AssertHeard keeps pulling until the last sample
 * reaches the expected loudness, since decoding takes its time. Clips hold one constant value, so
 * a loudness is simply the sum of value times volume over the audible sources.
 */
using System.Runtime.CompilerServices;

namespace Rovav.Engine.Tests.Sound;

public sealed class SoundTests : EngineTest
{
    /// <summary>
    /// Counts samples of all channels together, not frames.
    /// </summary>
    private const int BlockLength = 512;

    public override void Dispose()
    {
        // The switch is static and would otherwise carry over into the next test.
        Mixer.HasDevice = false;
        base.Dispose();
    }

    [Fact]
    public void Without_a_device_sources_behave_as_if_they_played()
    {
        var source = new GameObject("Speaker").Add<AudioSource>();
        var heard = new List<string>();
        Mixer.Played += (_, clip) => heard.Add(clip.Name);
        // The decoder throws, so decoding without a device can't go unnoticed.
        source.Clip = Clip("song", 2, () => throw new InvalidOperationException("decoded in vain"));

        source.Play();
        RunSeconds(1);
        Assert.True(source.IsPlaying);
        Assert.Equal(1, source.Time, .05f);
        // The clip lasts 2 seconds. One has run, the pause adds nothing, .9 more makes 1.9 and it
        // still plays, and another .2 passes the end.
        source.Pause();
        RunSeconds(5);
        Assert.False(source.IsPlaying);
        source.Resume();
        RunSeconds(.9f);
        Assert.True(source.IsPlaying);
        RunSeconds(.2f);
        Assert.False(source.IsPlaying);

        source.Loops = true;
        source.Play();
        RunSeconds(5);
        // Five seconds in rounds of two leave the third round at 1.
        Assert.Equal(1, source.Time, .1f);
        source.GameObject.Active = false;
        Assert.False(source.IsPlaying);

        source.GameObject.Active = true;
        source.IsMuted = true;
        source.Play();
        Assert.True(source.IsPlaying);
        // Three calls of Play give two reports: the muted one isn't reported, and neither is
        // Resume.
        Assert.Equal(["song", "song"], heard);
    }

    [Fact]
    public void A_running_clip_stops_looping_with_its_round_and_can_begin_to()
    {
        var source = new GameObject("Speaker").Add<AudioSource>();
        source.Clip = Clip("fanfare", 2, () => []);
        source.Loops = true;
        source.Play();
        RunSeconds(5);

        // The third round is at 1 second here, so it has one more to go and is over after 1.2.
        source.Loops = false;
        Assert.Equal(1, source.Time, .1f);
        Assert.True(source.IsPlaying);
        RunSeconds(1.2f);
        Assert.False(source.IsPlaying);
        // Looping keeps a running clip going but doesn't revive one that has ended.
        source.Loops = true;
        Assert.False(source.IsPlaying);

        source.Loops = false;
        source.Play();
        source.Loops = true;
        RunSeconds(3);
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void The_mixer_adds_sounds_and_keeps_them_within_limits()
    {
        Mixer.HasDevice = true;
        var source = new GameObject("Speaker").Add<AudioSource>();
        source.Clip = Clip("song", 1, () => Constant(1, .5f));
        source.Loops = true;
        source.Volume = .5f;
        source.Play();
        AssertHeard(.25f);

        var other = new GameObject("Other").Add<AudioSource>();
        (other.Clip, other.Loops, other.Volume) = (Clip("other", 1, () => Constant(1, 1)), true, .5f);
        other.Play();
        AssertHeard(.75f);

        var group = other.Group = new SoundGroup();
        // Silence is held per asker: after source lets go, other still holds it, so the group
        // stays silent until both have released it.
        group.SetSilent(true, source);
        group.SetSilent(true, other);
        group.SetSilent(false, source);
        AssertHeard(.25f);
        group.SetSilent(false, other);
        AssertHeard(.75f);
        (source.Volume, other.Volume) = (1, 1);
        // .5 and 1 add up to 1.5, which is cut to 1.
        AssertHeard(1);
    }

    [Fact]
    public void What_is_stopped_or_replaced_dies_away_in_a_fifth_of_a_second()
    {
        // The blocks in a tenth of a second, half the time of dying away. The division rounds down
        // by less than one block, which the two extra blocks below make up for.
        const int blocks = SoundClip.SampleRate * SoundClip.Channels / BlockLength / 10;
        Mixer.HasDevice = true;
        var source = new GameObject("Speaker").Add<AudioSource>();
        source.Volume = .5f;
        Play(.8f);
        AssertHeard(.4f);
        Play(.2f);
        AssertHeard(.1f);

        Play(.8f);
        AssertHeard(.4f);
        source.Stop();
        // Halfway through, .4 has sunk to .2.
        Assert.Equal(.2f, Fill(blocks)[^1], .02f);
        Fill(blocks + 2);
        Assert.Equal(0, Fill(1)[^1]);

        // What is silent already ends at once.
        Play(.8f);
        AssertHeard(.4f);
        source.Pause();
        Fill(1);
        source.Stop();
        Assert.Equal(0, Fill(1)[^1]);
        Play(.8f);
        AssertHeard(.4f);
        source.IsMuted = true;
        source.Stop();
        Assert.Equal(0, Fill(1)[^1]);

        void Play(float loudness)
        {
            source.Clip = Clip("song", 10, () => Constant(10, loudness));
            source.Play();
        }
    }

    [Fact]
    public void A_device_that_appears_later_plays_what_runs_from_where_it_is()
    {
        // Only the first second is at .5, so hearing .25 after two seconds shows that the music
        // joins at its current position.
        var music = Play("music", [.. Constant(1, .5f), .. Constant(9, .25f)]);
        var paused = Play("paused", Constant(10, .5f));
        paused.Pause();
        RunSeconds(2);

        Mixer.HasDevice = true;
        AssertHeard(.25f);
        paused.Resume();
        AssertHeard(.75f);

        Mixer.HasDevice = false;
        // Stopped while there is no device, the music must not return with it; just the resumed
        // source is heard.
        music.Stop();
        Mixer.HasDevice = true;
        AssertHeard(.5f);

        static AudioSource Play(string name, short[] samples)
        {
            var source = new GameObject(name).Add<AudioSource>();
            source.Clip = Clip(name, 10, () => samples);
            source.Play();
            return source;
        }
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(60, 2)]
    public void Only_short_sounds_stay_decoded_while_nobody_plays_them(float seconds, int decodings)
    {
        int decoded = 0;
        // The stated length decides what stays decoded: even the 60 second clip yields a single
        // second of samples here.
        var clip = Clip("sound", seconds, () => Constant(1, ++decoded));
        Listen(clip);
        GC.Collect();
        Listen(clip);
        Assert.Equal(decodings, decoded);

        // Inlined, the samples might still be referenced from the test's own frame, and the
        // collection above would not free them.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Listen(SoundClip clip) => Assert.NotEmpty(clip.Samples);
    }

    private static SoundClip Clip(string name, float seconds, Func<short[]> decode) => new(name, seconds, decode);

    private static short[] Constant(float seconds, float value)
    {
        // Rounding down before multiplying by the channels keeps the frames whole.
        short[] samples = new short[(int)(seconds * SoundClip.SampleRate) * SoundClip.Channels];
        Array.Fill(samples, (short)(value * short.MaxValue));
        return samples;
    }

    /// <summary>What was started has to be decoded first, and then reaches its loudness.</summary>
    private static void AssertHeard(float loudness) =>
        Assert.True(SpinWait.SpinUntil(() => Math.Abs(Fill(3)[^1] - loudness) < .01f, 5000));

    /// <summary>
    /// Reuses one buffer, so the result is the last block pulled and [^1] its latest sample.
    /// </summary>
    private static float[] Fill(int blocks)
    {
        float[] block = new float[BlockLength];
        for (int index = 0; index < blocks; index++)
        {
            Mixer.Fill(block);
        }
        return block;
    }
}
