using System.Numerics;

namespace Rovav.Content.Kit;

/// <summary>
/// Smooth random patterns that are the same on every run. They are worked out for several places at once, as a patterned
/// surface has millions.
/// </summary>
public static class Noise
{
    /// <summary>Hills about one unit wide with ever smaller ones on them, from about -1 to 1.</summary>
    public static float Fractal(float x, float y, int octaves = 3) =>
        Fractal(new Vector<float>(x), new Vector<float>(y), octaves)[0];

    /// <inheritdoc cref="Fractal(float, float, int)"/>
    public static Vector<float> Fractal(Vector<float> x, Vector<float> y, int octaves = 3)
    {
        var sum = Vector<float>.Zero;
        float height = .7f;
        for (int i = 0; i < octaves; i++)
        {
            sum += height * Smooth(x, y);
            (x, y) = (x * 2.03f + new Vector<float>(17.3f), y * 2.03f + new Vector<float>(5.7f));
            height *= .55f;
        }
        return sum;
    }

    /// <summary>How far a point is from the nearest border between random cells about one unit wide.</summary>
    public static Vector<float> ToBorder(Vector<float> x, Vector<float> y)
    {
        Vector<int> column = Floor(x), row = Floor(y);
        Vector<float> half = new(.5f), nearest = new(9), second = nearest;
        for (int i = 0; i < 9; i++)
        {
            Vector<int> cellX = column + new Vector<int>(i % 3 - 1), cellY = row + new Vector<int>(i / 3 - 1);
            var across = Vector.ConvertToSingle(cellX) + half + .45f * Hash(cellX, cellY) - x;
            var down = Vector.ConvertToSingle(cellY) + half + .45f * Hash(cellY, ~cellX) - y;
            var distance = across * across + down * down;
            second = Vector.Min(second, Vector.Max(nearest, distance));
            nearest = Vector.Min(nearest, distance);
        }
        return Vector.SquareRoot(second) - Vector.SquareRoot(nearest);
    }

    private static Vector<float> Smooth(Vector<float> x, Vector<float> y)
    {
        Vector<int> left = Floor(x), top = Floor(y), right = left + Vector<int>.One, bottom = top + Vector<int>.One;
        var across = Ease(x - Vector.ConvertToSingle(left));
        return Vector.Lerp(
            Vector.Lerp(Hash(left, top), Hash(right, top), across),
            Vector.Lerp(Hash(left, bottom), Hash(right, bottom), across),
            Ease(y - Vector.ConvertToSingle(top)));
    }

    private static Vector<int> Floor(Vector<float> values) => Vector.ConvertToInt32(Vector.Floor(values));

    private static Vector<float> Ease(Vector<float> share) => share * share * (new Vector<float>(3) - 2 * share);

    /// <returns>-1 to 1.</returns>
    private static Vector<float> Hash(Vector<int> x, Vector<int> y)
    {
        var bits = Vector.AsVectorUInt32(x * 374761393 + y * 668265263);
        bits = (bits ^ (bits >> 13)) * 1274126177;
        var low = Vector.AsVectorInt32((bits ^ (bits >> 16)) & new Vector<uint>(0xffff));
        return Vector.ConvertToSingle(low) / 32767.5f - Vector<float>.One;
    }
}
