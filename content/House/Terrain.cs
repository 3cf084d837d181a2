namespace Rovav.Content.House;

/// <summary>Heights of endless hills, the same on every run.</summary>
internal static class Terrain
{
    /// <returns>0 to 1.</returns>
    public static float HeightAt(float x, int seed, int terraces)
    {
        float phase = seed * 1.7f;
        float height = .5f
            + .28f * MathF.Sin(x * 3.1f + phase)
            + .16f * MathF.Sin(x * 7.3f + phase * 2.3f)
            + .06f * MathF.Sin(x * 17.9f + phase * 4.1f);
        return terraces == 0 ? height : Terrace(height, terraces) + .01f * MathF.Sin(x * 60 + phase);
    }

    /// <summary>Flat tops with steep slopes between them.</summary>
    private static float Terrace(float height, int steps)
    {
        float scaled = height * steps;
        float step = MathF.Floor(scaled);
        float slope = Math.Clamp((scaled - step - .8f) / .2f, 0, 1);
        return (step + slope) / steps;
    }
}
