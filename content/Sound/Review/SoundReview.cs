namespace Rovav.Content.Sound;

/// <summary>What an ear would find wrong with finished samples.</summary>
public static class SoundReview
{
    /// <summary>In LUFS. Buttons and reels are heard all the time, and may not be as loud as what is won.</summary>
    private const float LoudestClick = -16, LoudestEffect = -11.5f;

    /// <summary>In LUFS. A celebration that is softer sinks into the music of the game.</summary>
    private const float SoftestCelebration = -16.5f;

    /// <summary>Long pieces below this volume are rolling drums and the like.</summary>
    private const float CelebrationVolume = .8f;

    private const float LongestClick = .4f;

    /// <summary>In decibels against the whole.</summary>
    private const float MostRumble = -30;

    private const float MostHarshness = .25f;

    public static IEnumerable<string> Faults(ISoundSource source, float[] samples)
    {
        float loudness = Loudness.Of(samples);
        float seconds = samples.Length / 2f / StereoSound.SampleRate;
        bool loops = source is Song { Loops: true };
        if (!loops && loudness > (seconds <= LongestClick ? LoudestClick : LoudestEffect))
        {
            yield return "too loud";
        }
        if (source is Song { Loops: false, IsMusic: true, Volume: >= CelebrationVolume }
            && loudness < SoftestCelebration)
        {
            yield return "too soft";
        }
        if (!loops && EndOf(samples) is > -28 and var end)
        {
            yield return $"ends abruptly at {end:0} dB";
        }
        if (Loudness.Decibels(MathF.Sqrt(Share(samples, 0, 10, heard: false))) is > MostRumble and var rumble)
        {
            yield return $"rumble at {rumble:0} dB";
        }
        if (loops && Share(samples, 2000, 5000, heard: true) is > MostHarshness and var harshness)
        {
            yield return $"harsh, {harshness:0%} between 2 and 5 kHz";
        }
    }

    /// <summary>The loudest of the last millisecond, in decibels against the loudest of all.</summary>
    private static float EndOf(float[] samples) => Loudness.Decibels(
        Loudness.Peak(samples.AsSpan(^(2 * StereoSound.SampleRate / 1000)..)) / Loudness.Peak(samples));

    /// <summary>The share of the energy between two frequencies.</summary>
    /// <param name="heard">Weighs it as the ear does.</param>
    private static float Share(float[] samples, float low, float high, bool heard)
    {
        double all = 0, between = 0;
        for (int ear = 0; ear < 2; ear++)
        {
            // Low notes hide high ones far less than their energy would say.
            Filter weight = Filter.HighPass(400);
            Filter above = Filter.HighPass(Math.Max(low, 1)), higher = above;
            Filter below = Filter.LowPass(high), lower = below;
            for (int i = ear; i < samples.Length; i += 2)
            {
                double sample = heard ? weight.Next(samples[i]) : samples[i];
                double inside = lower.Next(below.Next(sample));
                inside = low > 0 ? higher.Next(above.Next(inside)) : inside;
                all += sample * sample;
                between += inside * inside;
            }
        }
        return (float)(between / (all + 1e-9));
    }
}
