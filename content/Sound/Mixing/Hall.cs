namespace Rovav.Content.Sound;

/// <summary>
/// The dense echo of a hall, for music: damped delays side by side, then all-pass filters that blur them.
/// </summary>
internal static class Hall
{
    private const float Feedback = .8f;
    private const float Damping = .35f;
    private const float InputGain = .09f;

    /// <summary>How much longer the right ear's delays are, which makes the echo wide.</summary>
    private const int Spread = 29;

    private static readonly int[] Delays = [1213, 1297, 1399, 1481, 1553, 1627, 1699, 1759];
    private static readonly int[] Blurs = [601, 479, 373, 241];

    /// <returns>The echo alone. That of a loop's end rings on at its start.</returns>
    public static float[] Echo(float[] samples, bool loops)
    {
        int frames = samples.Length / 2;
        int leadIn = loops ? Math.Min(frames, 3 * StereoSound.SampleRate) : 0;
        float[] input = new float[leadIn + frames];
        for (int i = 0; i < input.Length; i++)
        {
            int frame = (i + frames - leadIn) % frames;
            input[i] = (samples[2 * frame] + samples[2 * frame + 1]) * InputGain + 1e-15f;
        }

        float[] echo = new float[samples.Length];
        for (int ear = 0; ear < 2; ear++)
        {
            float[] output = new float[input.Length];
            Array.ForEach(Delays, delay => Reflect(input, output, delay + ear * Spread));
            Array.ForEach(Blurs, delay => Blur(output, delay + ear * Spread));
            for (int frame = 0; frame < frames; frame++)
            {
                echo[2 * frame + ear] = output[leadIn + frame];
            }
        }
        return echo;
    }

    private static void Reflect(float[] input, float[] output, int delay)
    {
        float[] line = new float[delay];
        float damped = 0;
        for (int i = 0, place = 0; i < input.Length; i++, place = place + 1 == delay ? 0 : place + 1)
        {
            output[i] += line[place];
            damped += (line[place] - damped) * (1 - Damping);
            line[place] = input[i] + damped * Feedback;
        }
    }

    private static void Blur(float[] samples, int delay)
    {
        float[] line = new float[delay];
        for (int i = 0, place = 0; i < samples.Length; i++, place = place + 1 == delay ? 0 : place + 1)
        {
            float stored = samples[i] + line[place] * .5f;
            samples[i] = line[place] - stored * .5f;
            line[place] = stored;
        }
    }
}
