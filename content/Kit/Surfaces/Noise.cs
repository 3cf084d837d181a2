namespace Rovav.Content.Kit;

/// <summary>Smooth random patterns that are the same on every run.</summary>
public static class Noise
{
    /// <summary>Hills about one unit wide with ever smaller ones on them, from about -1 to 1.</summary>
    public static float Fractal(float x, float y, int octaves = 3)
    {
        float sum = 0, height = .7f;
        for (int i = 0; i < octaves; i++)
        {
            sum += height * Smooth(x, y);
            (x, y, height) = (x * 2.03f + 17.3f, y * 2.03f + 5.7f, height * .55f);
        }
        return sum;
    }

    /// <summary>How far a point is from the nearest border between random cells about one unit wide.</summary>
    public static float ToBorder(float x, float y)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        float nearest = 9, second = 9;
        for (int i = 0; i < 9; i++)
        {
            int cellX = column + i % 3 - 1, cellY = row + i / 3 - 1;
            float dx = cellX + .5f + .45f * Hash(cellX, cellY) - x, dy = cellY + .5f + .45f * Hash(cellY, ~cellX) - y;
            float distance = dx * dx + dy * dy;
            (nearest, second) = (Math.Min(nearest, distance), Math.Min(second, Math.Max(nearest, distance)));
        }
        return MathF.Sqrt(second) - MathF.Sqrt(nearest);
    }

    private static float Smooth(float x, float y)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float across = Ease(x - left);
        return float.Lerp(
            float.Lerp(Hash(left, top), Hash(left + 1, top), across),
            float.Lerp(Hash(left, top + 1), Hash(left + 1, top + 1), across),
            Ease(y - top));
    }

    private static float Ease(float share) => share * share * (3 - 2 * share);

    /// <returns>-1 to 1.</returns>
    private static float Hash(int x, int y)
    {
        uint bits = (uint)(x * 374761393 + y * 668265263);
        bits = (bits ^ (bits >> 13)) * 1274126177;
        return ((bits ^ (bits >> 16)) & 0xffff) / 32767.5f - 1;
    }
}
