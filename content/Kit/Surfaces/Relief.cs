using System.Numerics;
using System.Runtime.InteropServices;

namespace Rovav.Content.Kit;

/// <summary>
/// A surface over a grid of pixels: how much of each pixel it covers and how high it stands there.
/// Lighting it with a <see cref="Material"/> gives a picture that looks solid.
/// </summary>
internal sealed class Relief
{
    private readonly int _width;
    private readonly int _height;
    private readonly byte[] _coverage;
    private readonly float[] _heights;
    private float[]? _tones;

    private Relief(int width, int height, byte[] coverage, float[] heights)
    {
        _width = width;
        _height = height;
        _coverage = coverage;
        _heights = heights;
    }

    /// <summary>Raises a shape from its opacity.</summary>
    /// <param name="bevel">Width in pixels of the slope along the outline.</param>
    /// <param name="smoothing">Radius in pixels over which steps are evened out; else they show as scratches.</param>
    public static Relief FromCoverage(
        byte[] coverage, int width, int height, float bevel, BevelProfile profile, int smoothing)
    {
        var heights = DistanceField.FromCoverage(coverage, width, height);
        BoxBlur.Apply(heights, width, height, smoothing);
        for (int i = 0; i < heights.Length; i++)
        {
            float share = Math.Clamp(heights[i] / bevel, 0, 1);
            float rise = profile == BevelProfile.Round ? MathF.Sqrt(1 - (1 - share) * (1 - share)) : share;
            heights[i] = rise * bevel * .9f;
        }
        BoxBlur.Apply(heights, width, height, smoothing);
        return new Relief(width, height, coverage, heights);
    }

    /// <summary>Adds small height differences, for example from the painted detail of a picture.</summary>
    public void Add(ReadOnlySpan<float> detail)
    {
        for (int i = 0; i < _heights.Length; i++)
        {
            _heights[i] += detail[i];
        }
    }

    /// <summary>Works a pattern into the surface. It runs along the longer side.</summary>
    /// <param name="corner">Of the first pixel in canvas units, so that no two pieces look alike.</param>
    public void Roughen(Grain grain, SKPoint corner, float pixelsPerUnit)
    {
        _tones = new float[_heights.Length];
        bool isWide = _width >= _height;
        var values = new float[Vector<float>.Count];
        for (int row = 0; row < _height; row++)
        {
            var y = new Vector<float>(corner.Y + row / pixelsPerUnit);
            for (int column = 0; column < _width; column += values.Length)
            {
                int start = row * _width + column, count = Math.Min(values.Length, _width - column);
                if (!_coverage.AsSpan(start, count).ContainsAnyExcept((byte)0))
                {
                    continue;
                }
                var x = Vector.CreateSequence((float)column, 1) / pixelsPerUnit + new Vector<float>(corner.X);
                (isWide ? grain.ValueAt(x, y) : grain.ValueAt(y, x)).CopyTo(values);
                for (int i = 0; i < count; i++)
                {
                    if (_coverage[start + i] > 0)
                    {
                        _tones[start + i] = values[i] * grain.Contrast;
                        _heights[start + i] += values[i] * grain.Depth * pixelsPerUnit;
                    }
                }
            }
        }
    }

    /// <summary>The surface lit from the upper left, in the material's colours.</summary>
    public SKImage Light(Material material)
    {
        var light = new Lighting(material, _width);
        using var bitmap = new SKBitmap(new SKImageInfo(_width, _height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        for (int y = 0; y < _height; y++)
        {
            int start = y * _width;
            float depth = (float)y / _height;

            // A face is lighter at its top than at its foot, as under an open sky.
            float tone = material.FaceTone + material.Horizon * HorizonAt(depth) + (.5f - depth) * .28f;
            light.Shade(
                RowAt(y - 1), RowAt(y), RowAt(y + 1), _tones is null ? [] : _tones.AsSpan(start, _width), tone, depth);
            light.Paint(_coverage.AsSpan(start, _width), pixels.Slice(start, _width));
        }

        // What can't change any more isn't copied.
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    private ReadOnlySpan<float> RowAt(int y) => _heights.AsSpan(Math.Clamp(y, 0, _height - 1) * _width, _width);

    /// <summary>
    /// The sky gets brighter down to the middle; below it the land begins dark and gets brighter again.
    /// </summary>
    private static float HorizonAt(float depth)
    {
        float land = Math.Clamp((depth - .48f) / .1f, 0, 1);
        return float.Lerp(depth * 1.3f - .1f, (depth - .8f) * 2.8f, land);
    }
}
