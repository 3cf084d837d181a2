/*
 * Averages each value in a grid, stored row by row, with its neighbours within the radius, and
 * leaves the result in the caller's array. Each pass averages along rows into a rented buffer,
 * then down columns back into the grid. Both directions keep a running sum that gains one value
 * and loses one per step, so the radius barely affects the cost.
 */
using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Rovav.Content.Kit;

/// <summary>Smooths a grid of numbers, equally fast for any radius. Two passes come close to a Gaussian blur.</summary>
internal static class BoxBlur
{
    private const int Passes = 2;

    /// <param name="radius">In cells of the grid.</param>
    public static void Apply(float[] values, int width, int height, int radius)
    {
        // May be longer than asked and hold old numbers, so loops go by the grid's own size and
        // the row step fills every cell before the column step reads it.
        float[] averages = ArrayPool<float>.Shared.Rent(values.Length);
        // The extra cell serves the slide after the last average: 1, 2, 3 with radius 1 becomes 1,
        // 1, 2, 3, 3, 3.
        var line = new float[width + 2 * radius + 1];
        var sums = new float[width];
        for (int pass = 0; pass < Passes; pass++)
        {
            for (int start = 0; start < values.Length; start += width)
            {
                AverageRow(values.AsSpan(start, width), averages.AsSpan(start, width), line, radius);
            }
            AverageColumns(averages, values, sums, height, radius);
        }
        ArrayPool<float>.Shared.Return(averages);
    }

    /// <param name="line">Room for the row with its first and last value repeated at its ends.</param>
    private static void AverageRow(ReadOnlySpan<float> row, Span<float> averages, Span<float> line, int radius)
    {
        line[..radius].Fill(row[0]);
        row.CopyTo(line[radius..]);
        line[(radius + row.Length)..].Fill(row[^1]);

        int count = 2 * radius + 1;
        float sum = 0;
        foreach (float value in line[..count])
        {
            sum += value;
        }
        for (int i = 0; i < averages.Length; i++)
        {
            averages[i] = sum / count;
            // For that row the sums run 4, 6, 8, each divided by 3.
            sum += line[i + count] - line[i];
        }
    }

    /// <summary>Goes down all columns side by side, which memory and processor like best.</summary>
    private static void AverageColumns(float[] values, float[] averages, float[] sums, int height, int radius)
    {
        int width = sums.Length;
        int count = 2 * radius + 1;
        ReadOnlySpan<float> Row(int y) => values.AsSpan(Math.Clamp(y, 0, height - 1) * width, width);

        // The sums are shared between passes and must start at zero. Rows beyond the grid repeat
        // the border row, so with radius 2 the top row first counts three times.
        Array.Clear(sums);
        for (int y = -radius; y <= radius; y++)
        {
            Add(sums, Row(y));
        }
        for (int y = 0; y < height; y++)
        {
            Step(sums, averages.AsSpan(y * width, width), Row(y + radius + 1), Row(y - radius), count);
        }
    }

    private static void Add(Span<float> sums, ReadOnlySpan<float> row)
    {
        for (int x = 0; x < sums.Length; x++)
        {
            sums[x] += row[x];
        }
    }

    private static void Step(
        Span<float> sums, Span<float> averages, ReadOnlySpan<float> entering, ReadOnlySpan<float> leaving, int count)
    {
        var allSums = MemoryMarshal.Cast<float, Vector<float>>(sums);
        var allAverages = MemoryMarshal.Cast<float, Vector<float>>(averages);
        var allEntering = MemoryMarshal.Cast<float, Vector<float>>(entering);
        var allLeaving = MemoryMarshal.Cast<float, Vector<float>>(leaving);
        var counts = new Vector<float>(count);
        for (int i = 0; i < allSums.Length; i++)
        {
            allAverages[i] = allSums[i] / counts;
            allSums[i] += allEntering[i] - allLeaving[i];
        }
        // Columns that fill no whole vector: with 8 lanes and width 19, these are 16 to 18.
        for (int x = allSums.Length * Vector<float>.Count; x < sums.Length; x++)
        {
            averages[x] = sums[x] / count;
            sums[x] += entering[x] - leaving[x];
        }
    }
}
