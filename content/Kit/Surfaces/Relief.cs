using System.Numerics;
using System.Runtime.InteropServices;

namespace Rovav.Content.Kit;

/// <summary>
/// A surface over a grid of pixels: how much of each pixel it covers and how high it stands there.
/// Lighting it with a <see cref="Material"/> gives a picture that looks solid.
/// </summary>
internal sealed class Relief
{
    private static readonly Vector3 TowardsLight = Vector3.Normalize(new Vector3(-.42f, -.68f, .60f));
    private static readonly Vector3 TowardsHighlight = Vector3.Normalize(TowardsLight + Vector3.UnitZ);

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
        for (int i = 0; i < _heights.Length; i++)
        {
            if (_coverage[i] > 0)
            {
                float x = corner.X + i % _width / pixelsPerUnit;
                float y = corner.Y + i / _width / pixelsPerUnit;
                float value = _width >= _height ? grain.ValueAt(x, y) : grain.ValueAt(y, x);
                _tones[i] = value * grain.Contrast;
                _heights[i] += value * grain.Depth * pixelsPerUnit;
            }
        }
    }

    /// <summary>The surface lit from the upper left, in the material's colours.</summary>
    public SKImage Light(Material material)
    {
        var pixels = new SKColor[_width * _height];
        for (int y = 0; y < _height; y++)
        {
            float depth = (float)y / _height;
            float mirrored = material.Horizon * HorizonAt(depth);
            for (int x = 0; x < _width; x++)
            {
                int index = y * _width + x;
                if (_coverage[index] > 0)
                {
                    float own = (_tones?[index] ?? 0) + mirrored;
                    pixels[index] = Shade(material, NormalAt(x, y), depth, own).WithAlpha(_coverage[index]);
                }
            }
        }

        var info = new SKImageInfo(_width, _height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        return SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    /// <summary>
    /// The sky gets brighter down to the middle; below it the land begins dark and gets brighter again.
    /// </summary>
    private static float HorizonAt(float depth)
    {
        float land = Math.Clamp((depth - .48f) / .1f, 0, 1);
        return float.Lerp(depth * 1.3f - .1f, (depth - .8f) * 2.8f, land);
    }

    /// <param name="own">How much lighter the surface is here than elsewhere.</param>
    private static SKColor Shade(Material material, Vector3 normal, float depth, float own)
    {
        float slope = 1 - normal.Z;

        // A face is lighter at its top than at its foot, as under an open sky.
        float tone = material.FaceTone + own + (.5f - depth) * .28f;
        tone += (normal.X * TowardsLight.X + normal.Y * TowardsLight.Y) * .62f;
        tone += material.Reflection * slope * MathF.Sin(normal.Y * 5 + depth * 3);

        float glint = MathF.Pow(Math.Max(0, Vector3.Dot(normal, TowardsHighlight)), material.Polish);
        float white = Math.Min(1, glint * slope * material.Highlight * 2.4f);
        return Colors.Mix(material.ColorAt(tone), SKColors.White, white);
    }

    private Vector3 NormalAt(int x, int y)
    {
        int index = y * _width + x;
        float left = _heights[x > 0 ? index - 1 : index];
        float right = _heights[x < _width - 1 ? index + 1 : index];
        float above = _heights[y > 0 ? index - _width : index];
        float below = _heights[y < _height - 1 ? index + _width : index];
        return Vector3.Normalize(new Vector3(left - right, above - below, 2));
    }
}
