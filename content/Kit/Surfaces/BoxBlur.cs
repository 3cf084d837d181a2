namespace Rovav.Content.Kit;

/// <summary>Smooths a grid of numbers, equally fast for any radius. Two passes come close to a Gaussian blur.</summary>
internal static class BoxBlur
{
    private const int Passes = 2;

    /// <param name="radius">In cells of the grid.</param>
    public static void Apply(float[] values, int width, int height, int radius)
    {
        var line = new float[Math.Max(width, height)];
        for (int pass = 0; pass < Passes; pass++)
        {
            for (int y = 0; y < height; y++)
            {
                Average(values, line, y * width, 1, width, radius);
            }
            for (int x = 0; x < width; x++)
            {
                Average(values, line, x, width, height, radius);
            }
        }
    }

    /// <summary>Replaces each value of a row or column by the mean of its surroundings.</summary>
    private static void Average(float[] values, float[] line, int start, int step, int length, int radius)
    {
        float ValueAt(int place) => values[start + Math.Clamp(place, 0, length - 1) * step];

        float sum = 0;
        for (int i = -radius; i <= radius; i++)
        {
            sum += ValueAt(i);
        }
        for (int i = 0; i < length; i++)
        {
            line[i] = sum / (2 * radius + 1);
            sum += ValueAt(i + radius + 1) - ValueAt(i - radius);
        }
        for (int i = 0; i < length; i++)
        {
            values[start + i * step] = line[i];
        }
    }
}
