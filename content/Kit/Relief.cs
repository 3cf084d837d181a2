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

    /// <summary>The surface lit from the upper left, in the material's colours.</summary>
    public SKImage Light(Material material)
    {
        var pixels = new SKColor[_width * _height];
        for (int y = 0; y < _height; y++)
        {
            float depth = (float)y / _height;
            for (int x = 0; x < _width; x++)
            {
                int index = y * _width + x;
                if (_coverage[index] > 0)
                {
                    pixels[index] = Shade(material, NormalAt(x, y), depth).WithAlpha(_coverage[index]);
                }
            }
        }

        var info = new SKImageInfo(_width, _height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        return SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    private static SKColor Shade(Material material, Vector3 normal, float depth)
    {
        float slope = 1 - normal.Z;

        // A face is lighter at its top than at its foot, as under an open sky.
        float tone = material.FaceTone + (.5f - depth) * .28f;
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
