namespace Rovav.Content.Kit;

/// <summary>
/// Exact distances to the edge of a shape. A bevel whose height follows them is even all round, also in
/// sharp corners, where a blurred mask would sag. Method: Felzenszwalb and Huttenlocher, linear in the pixels.
/// </summary>
internal sealed class DistanceField
{
    private const float FarAway = 1e9f;

    /// <summary>Columns that are read and written together, since neighbours share a line of the cache.</summary>
    private const int ColumnsAtOnce = 16;

    private static readonly float[] StartValues = [.. Enumerable.Range(0, 256).Select(each => StartValue((byte)each))];

    private readonly float[] _result;
    private readonly int[] _parabolas;
    private readonly float[] _boundaries;

    private DistanceField(int longestLine)
    {
        _result = new float[longestLine];
        _parabolas = new int[longestLine];
        _boundaries = new float[longestLine + 1];
    }

    /// <summary>For every pixel inside the shape the distance to the nearest pixel outside it, in pixels.</summary>
    public static float[] FromCoverage(ReadOnlySpan<byte> coverage, int width, int height)
    {
        var distances = new float[width * height];
        var field = new DistanceField(Math.Max(width, height));
        var columns = new float[ColumnsAtOnce * height];
        for (int left = 0; left < width; left += ColumnsAtOnce)
        {
            int count = Math.Min(ColumnsAtOnce, width - left);
            for (int y = 0; y < height; y++)
            {
                var pixels = coverage.Slice(y * width + left, count);
                for (int x = 0; x < pixels.Length; x++)
                {
                    columns[x * height + y] = StartValues[pixels[x]];
                }
            }
            for (int x = 0; x < count; x++)
            {
                field.Transform(columns.AsSpan(x * height, height));
            }
            for (int y = 0; y < height; y++)
            {
                var pixels = distances.AsSpan(y * width + left, count);
                for (int x = 0; x < pixels.Length; x++)
                {
                    pixels[x] = columns[x * height + y];
                }
            }
        }

        for (int y = 0; y < height; y++)
        {
            var row = distances.AsSpan(y * width, width);
            field.Transform(row);
            foreach (ref float distance in row)
            {
                distance = MathF.Sqrt(distance);
            }
        }
        return distances;
    }

    /// <summary>
    /// A half-covered pixel lies on the edge itself. Counting these parts of a pixel keeps slanted edges free of steps.
    /// </summary>
    private static float StartValue(byte coverage)
    {
        float beyondEdge = Math.Max(0, coverage / 255f - .5f);
        return coverage == 255 ? FarAway : beyondEdge * beyondEdge;
    }

    /// <summary>Replaces one row or column of squared distances by the lower envelope of their parabolas.</summary>
    private void Transform(Span<float> line)
    {
        // Nothing reaches across a pixel outside the shape, so each run inside it is a line of its own.
        for (int start = line.IndexOfAnyExcept(0); start < line.Length && start >= 0;)
        {
            int length = line[start..].IndexOf(0);
            int end = length < 0 ? line.Length : start + length + 1;
            TransformRun(line, Math.Max(0, start - 1), end);
            int next = line[end..].IndexOfAnyExcept(0);
            start = next < 0 ? line.Length : end + next;
        }
    }

    private void TransformRun(Span<float> line, int start, int end)
    {
        if (!FindEnvelope(line, start, end))
        {
            return;
        }
        int current = 0;
        for (int i = start; i < end; i++)
        {
            while (_boundaries[current + 1] < i)
            {
                current++;
            }
            int vertex = _parabolas[current];
            _result[i] = (i - vertex) * (i - vertex) + line[vertex];
        }
        _result.AsSpan(start, end - start).CopyTo(line[start..]);
    }

    /// <returns>Whether any pixel of the run has a distance yet.</returns>
    private bool FindEnvelope(ReadOnlySpan<float> line, int start, int end)
    {
        int last = -1;
        for (int i = start; i < end; i++)
        {
            if (line[i] >= FarAway)
            {
                continue;
            }
            float crossing = float.NegativeInfinity;
            while (last >= 0 && (crossing = Crossing(line, _parabolas[last], i)) <= _boundaries[last])
            {
                last--;
            }
            last++;
            _parabolas[last] = i;
            _boundaries[last] = last == 0 ? float.NegativeInfinity : crossing;
            _boundaries[last + 1] = float.PositiveInfinity;
        }
        return last >= 0;
    }

    /// <summary>Where the parabola that starts at one place rises above that of a later place.</summary>
    private static float Crossing(ReadOnlySpan<float> line, int first, int second) =>
        (line[second] + second * second - line[first] - first * first) / (2f * (second - first));
}
