namespace Rovav.Content.Kit;

/// <summary>
/// Exact distances to the edge of a shape. A bevel whose height follows them is even all round, also in
/// sharp corners, where a blurred mask would sag. Method: Felzenszwalb and Huttenlocher, linear in the pixels.
/// </summary>
internal sealed class DistanceField
{
    private readonly float[] _line;
    private readonly float[] _result;
    private readonly int[] _parabolas;
    private readonly float[] _boundaries;

    private DistanceField(int longestLine)
    {
        _line = new float[longestLine];
        _result = new float[longestLine];
        _parabolas = new int[longestLine];
        _boundaries = new float[longestLine + 1];
    }

    /// <summary>For every pixel inside the shape the distance to the nearest pixel outside it, in pixels.</summary>
    public static float[] FromCoverage(ReadOnlySpan<byte> coverage, int width, int height)
    {
        var distances = new float[width * height];
        for (int i = 0; i < distances.Length; i++)
        {
            distances[i] = StartValue(coverage[i]);
        }

        var field = new DistanceField(Math.Max(width, height));
        for (int x = 0; x < width; x++)
        {
            field.Transform(distances, x, width, height);
        }
        for (int y = 0; y < height; y++)
        {
            field.Transform(distances, y * width, 1, width);
        }
        for (int i = 0; i < distances.Length; i++)
        {
            distances[i] = MathF.Sqrt(distances[i]);
        }
        return distances;
    }

    /// <summary>
    /// A half-covered pixel lies on the edge itself. Counting these parts of a pixel keeps slanted edges free of steps.
    /// </summary>
    private static float StartValue(byte coverage)
    {
        const float farAway = 1e9f;
        float beyondEdge = Math.Max(0, coverage / 255f - .5f);
        return coverage == 255 ? farAway : beyondEdge * beyondEdge;
    }

    /// <summary>Replaces one row or column of squared distances by the lower envelope of their parabolas.</summary>
    private void Transform(float[] values, int start, int step, int length)
    {
        for (int i = 0; i < length; i++)
        {
            _line[i] = values[start + i * step];
        }

        FindEnvelope(length);

        int current = 0;
        for (int i = 0; i < length; i++)
        {
            while (_boundaries[current + 1] < i)
            {
                current++;
            }
            int vertex = _parabolas[current];
            _result[i] = (i - vertex) * (i - vertex) + _line[vertex];
        }
        for (int i = 0; i < length; i++)
        {
            values[start + i * step] = _result[i];
        }
    }

    private void FindEnvelope(int length)
    {
        int last = 0;
        _parabolas[0] = 0;
        _boundaries[0] = float.NegativeInfinity;
        _boundaries[1] = float.PositiveInfinity;
        for (int i = 1; i < length; i++)
        {
            float crossing = Crossing(_parabolas[last], i);
            while (crossing <= _boundaries[last])
            {
                last--;
                crossing = Crossing(_parabolas[last], i);
            }
            last++;
            _parabolas[last] = i;
            _boundaries[last] = crossing;
            _boundaries[last + 1] = float.PositiveInfinity;
        }
    }

    /// <summary>Where the parabola that starts at one place rises above that of a later place.</summary>
    private float Crossing(int first, int second) =>
        (_line[second] + second * second - _line[first] - first * first) / (2f * (second - first));
}
