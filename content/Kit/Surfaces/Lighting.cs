using System.Numerics;

namespace Rovav.Content.Kit;

/// <summary>
/// Lights a relief row by row, several pixels at once: a large piece has millions of them, and a new checkout draws
/// thousands of pieces.
/// </summary>
internal sealed class Lighting
{
    private const int Tones = 4096;

    private static readonly Vector3 TowardsLight = Vector3.Normalize(new Vector3(-.42f, -.68f, .60f));
    private static readonly Vector3 TowardsHighlight = Vector3.Normalize(TowardsLight + Vector3.UnitZ);

    private readonly Material _material;
    private readonly uint[] _colors;
    private readonly int _width;

    // Each has room for a last, incomplete vector. The rows of heights repeat their first and last pixel.
    private readonly float[] _above;
    private readonly float[] _row;
    private readonly float[] _below;
    private readonly float[] _own;
    private readonly float[] _places;
    private readonly float[] _whites;

    public Lighting(Material material, int width)
    {
        _material = material;
        _width = width;
        _colors = [.. Enumerable.Range(0, Tones).Select(tone => (uint)material.ColorAt((tone + .5f) / Tones))];
        int room = width + 2 + Vector<float>.Count;
        (_above, _row, _below) = (new float[room], new float[room], new float[room]);
        (_own, _places, _whites) = (new float[room], new float[room], new float[room]);
    }

    /// <summary>Finds out how much light each pixel of a row catches.</summary>
    /// <param name="own">How much lighter the surface is at each pixel than elsewhere; empty if it is even.</param>
    /// <param name="tone">Of a flat pixel.</param>
    /// <param name="depth">Of the row, from 0 at the top to 1.</param>
    public void Shade(
        ReadOnlySpan<float> above, ReadOnlySpan<float> row, ReadOnlySpan<float> below, ReadOnlySpan<float> own,
        float tone, float depth)
    {
        Pad(above, _above);
        Pad(row, _row);
        Pad(below, _below);
        own.CopyTo(_own);
        var two = new Vector<float>(2);
        for (int x = 0; x < _width; x += Vector<float>.Count)
        {
            var across = new Vector<float>(_row, x) - new Vector<float>(_row, x + 2);
            var down = new Vector<float>(_above, x + 1) - new Vector<float>(_below, x + 1);
            var length = Vector.SquareRoot(across * across + down * down + new Vector<float>(4));
            var (normalX, normalY, normalZ) = (across / length, down / length, two / length);
            var slope = Vector<float>.One - normalZ;

            var place = new Vector<float>(_own, x) + new Vector<float>(tone)
                + (normalX * TowardsLight.X + normalY * TowardsLight.Y) * .62f;
            var white = Vector<float>.Zero;
            if (!Vector.EqualsAll(slope, white))
            {
                place += slope * _material.Reflection * Vector.Sin(normalY * 5 + new Vector<float>(depth * 3));
                var towards = normalX * TowardsHighlight.X + normalY * TowardsHighlight.Y
                    + normalZ * TowardsHighlight.Z;
                var glint = Vector.Exp(Vector.Log(Vector.Max(towards, new Vector<float>(1e-6f))) * _material.Polish);
                white = glint * slope * (_material.Highlight * 2.4f);
            }
            Vector.Min(Vector.Max(place, Vector<float>.Zero), new Vector<float>(.9999f)).CopyTo(_places, x);
            Vector.Min(white, Vector<float>.One).CopyTo(_whites, x);
        }
    }

    /// <summary>Writes the row's colours, blue first.</summary>
    public void Paint(ReadOnlySpan<byte> coverage, Span<uint> pixels)
    {
        for (int x = 0; x < coverage.Length; x++)
        {
            pixels[x] = coverage[x] == 0
                ? 0
                : Whiten(_colors[(int)(_places[x] * Tones)], (uint)(_whites[x] * 256)) | (uint)coverage[x] << 24;
        }
    }

    /// <param name="share">0 to 256.</param>
    private static uint Whiten(uint color, uint share)
    {
        // Red and blue are far enough from each other to be mixed together.
        const uint redAndBlue = 0xff00ff;
        uint outer = color & redAndBlue, green = color >> 8 & 0xff;
        outer += (redAndBlue - outer) * share >> 8 & redAndBlue;
        green += (0xff - green) * share >> 8;
        return outer | green << 8;
    }

    private static void Pad(ReadOnlySpan<float> row, float[] padded)
    {
        padded[0] = row[0];
        row.CopyTo(padded.AsSpan(1));
        padded.AsSpan(row.Length + 1).Fill(row[^1]);
    }
}
