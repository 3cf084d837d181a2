namespace Rovav.Content.Sound;

/// <summary>Measures stereo samples as the ear hears them, after ITU-R BS.1770.</summary>
public static class Loudness
{
    private const int BlockLength = StereoSound.SampleRate * 2 * 4 / 10;

    /// <summary>In LUFS; pauses don't count.</summary>
    public static float Of(ReadOnlySpan<float> samples)
    {
        float[] weighted = samples.ToArray();
        Filter(weighted, 1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, .73248077421585);
        Filter(weighted, 1, -2, 1, -1.99004745483398, .99007225036621);
        double[] powers = new double[weighted.Length / BlockLength + 1];
        for (int i = 0; i < weighted.Length; i++)
        {
            powers[i / BlockLength] += 2.0 * weighted[i] * weighted[i] / BlockLength;
        }
        double gate = powers.Where(power => power >= powers.Max() / 1000).Average() / 10;
        return (float)(-.691 + 10 * Math.Log10(1e-12 + powers.Where(power => power >= gate).Average()));
    }

    public static float GainTo(float loudness, ReadOnlySpan<float> samples) =>
        MathF.Pow(10, (loudness - Of(samples)) / 20);

    public static float Peak(ReadOnlySpan<float> samples)
    {
        float peak = 1e-6f;
        foreach (float sample in samples)
        {
            peak = Math.Max(peak, Math.Abs(sample));
        }
        return peak;
    }

    public static float Decibels(float amplitude) => 20 * MathF.Log10(amplitude);

    private static void Filter(float[] samples, double b0, double b1, double b2, double a1, double a2)
    {
        for (int ear = 0; ear < 2; ear++)
        {
            double first = 0, second = 0;
            for (int i = ear; i < samples.Length; i += 2)
            {
                // The tiny offset keeps silence from decaying into denormal numbers, which are very slow.
                double input = samples[i] + 1e-15;
                double output = b0 * input + first;
                (first, second) = (b1 * input - a1 * output + second, b2 * input - a2 * output);
                samples[i] = (float)output;
            }
        }
    }
}
