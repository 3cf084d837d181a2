namespace Rovav.Content.Sound;

/// <summary>The echo of a small room: a few delays that feed themselves and change ears.</summary>
internal static class Room
{
    private static readonly (int Milliseconds, float Feedback)[] Walls =
        [(31, .60f), (43, .52f), (59, .45f), (73, .40f), (97, .34f)];

    /// <returns>The echo alone.</returns>
    public static float[] Echo(ReadOnlySpan<float> samples, bool loops)
    {
        var echo = new float[samples.Length];
        foreach (var (milliseconds, feedback) in Walls)
        {
            var wall = Reflect(samples, milliseconds * StereoSound.SampleRate / 1000 * 2, feedback, loops);
            for (int i = 0; i < echo.Length; i++)
            {
                echo[i] += wall[i];
            }
        }
        return echo;
    }

    private static float[] Reflect(ReadOnlySpan<float> samples, int delay, float feedback, bool loops)
    {
        var wall = new float[samples.Length];

        // A second round lets the echo of a loop's end ring on at its start.
        for (int round = 0; round < (loops ? 2 : 1); round++)
        {
            for (int i = 0; i < samples.Length; i++)
            {
                int source = i - delay;
                if (source < 0)
                {
                    if (!loops)
                    {
                        continue;
                    }
                    source = (source % samples.Length + samples.Length) % samples.Length;
                }
                int otherEar = source ^ 1;
                wall[i] = samples[otherEar] * .5f + wall[source] * feedback;
            }
        }
        return wall;
    }
}
