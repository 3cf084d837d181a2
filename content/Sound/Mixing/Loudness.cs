/*
 * Rates a whole stereo sound by one loudness figure and by its highest sample. Of filters each
 * ear, averages the power over blocks of 0.4 seconds and leaves the quiet ones out; GainTo turns
 * its result into a factor for the samples. Nothing is kept between calls.
 */
namespace Rovav.Content.Sound;

/// <summary>Measures stereo samples as the ear hears them, after ITU-R BS.1770.</summary>
public static class Loudness
{
    private const int BlockLength = StereoSound.SampleRate * 2 * 4 / 10;

    /// <summary>A head in the way of the sound makes high notes louder.</summary>
    private static readonly Filter Head =
        new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, .73248077421585);

    /// <summary>Low notes sound softer than they are.</summary>
    private static readonly Filter Bass = new(1, -2, 1, -1.99004745483398, .99007225036621);

    /// <summary>In LUFS; pauses don't count.</summary>
    public static float Of(ReadOnlySpan<float> samples)
    {
        double[] powers = new double[samples.Length / BlockLength + 1];
        // Filter is a struct that changes as it runs, so these copies give each ear its own memory
        // and leave the shared ones untouched.
        Filter leftHead = Head, rightHead = Head, leftBass = Bass, rightBass = Bass;
        for (int i = 0, block = 0; i < samples.Length; block++)
        {
            double power = 0;
            for (int end = Math.Min(i + BlockLength, samples.Length); i < end; i += 2)
            {
                double left = leftBass.Next(leftHead.Next(samples[i]));
                double right = rightBass.Next(rightHead.Next(samples[i + 1]));
                power += left * left + right * right;
            }
            powers[block] = 2 * power / BlockLength;
        }
        // Blocks over 30 decibels below the loudest go first, then those over 10 below the average
        // of the rest.
        double gate = powers.Where(power => power >= powers.Max() / 1000).Average() / 10;
        return (float)(-.691 + 10 * Math.Log10(1e-12 + powers.Where(power => power >= gate).Average()));
    }

    public static float GainTo(float loudness, ReadOnlySpan<float> samples) =>
        MathF.Pow(10, (loudness - Of(samples)) / 20);

    public static float Peak(ReadOnlySpan<float> samples)
    {
        // Silence thus gives -120 decibels, not minus infinity.
        float peak = 1e-6f;
        foreach (float sample in samples)
        {
            peak = Math.Max(peak, Math.Abs(sample));
        }
        return peak;
    }

    public static float Decibels(float amplitude) => 20 * MathF.Log10(amplitude);
}
