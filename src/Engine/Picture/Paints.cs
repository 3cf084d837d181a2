using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Paints that drawing shares, so that a frame makes none. Main thread only.</summary>
internal static class Paints
{
    private const int MostFilters = 4096;

    /// <summary>Leaves of what is there only what lies below what is drawn.</summary>
    public static readonly SKPaint KeepInside = new() { BlendMode = SKBlendMode.DstIn };

    private static readonly SKPaint Shared = new() { IsAntialias = true };
    private static readonly SKPaint Layer = new();
    private static readonly Dictionary<uint, SKColorFilter> Tints = [];

    /// <summary>A paint for pictures; it holds until the next one is asked for.</summary>
    public static SKPaint ForPicture(Color color, Material? material, float opacity)
    {
        var skia = color.ToSkia(opacity);
        Shared.Color = SKColors.White.WithAlpha(skia.Alpha);
        Shared.ColorFilter = Tint(skia.WithAlpha(255));
        Shared.BlendMode = material?.Effect == MaterialEffect.Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        return Shared;
    }

    /// <summary>A paint for plain shapes; it holds until the next one is asked for.</summary>
    public static SKPaint ForShape(Color color, Material? material, float opacity)
    {
        Shared.Color = color.ToSkia(opacity);
        Shared.ColorFilter = null;
        Shared.BlendMode = material?.Effect == MaterialEffect.Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        return Shared;
    }

    /// <summary>For a layer that fades as a whole.</summary>
    public static SKPaint ForLayer(float opacity)
    {
        Layer.Color = SKColors.White.WithAlpha((byte)(opacity * 255 + .5f));
        return Layer;
    }

    private static SKColorFilter? Tint(SKColor color)
    {
        if (color == SKColors.White)
        {
            return null;
        }
        // Colours on their way would need a filter for each frame; 64 steps look smooth.
        color = new SKColor((byte)(color.Red | 3), (byte)(color.Green | 3), (byte)(color.Blue | 3));
        if (!Tints.TryGetValue((uint)color, out var filter))
        {
            if (Tints.Count == MostFilters)
            {
                Tints.Clear();
            }
            Tints[(uint)color] = filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
        }
        return filter;
    }
}
