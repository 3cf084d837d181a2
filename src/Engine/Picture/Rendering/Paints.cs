using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Paints that drawing shares, so that a frame makes none. Main thread only.</summary>
internal static class Paints
{
    private const int MostFilters = 4096;

    /// <summary>Leaves of what is there only what lies below what is drawn.</summary>
    public static readonly SKPaint KeepInside = new() { BlendMode = SKBlendMode.DstIn };

    /// <summary>Nothing of what is there shines through.</summary>
    public static readonly SKPaint Replace = new() { BlendMode = SKBlendMode.Src };

    private static readonly SKPaint Shared = new() { IsAntialias = true };

    private static readonly SKPaint Stroke = new()
    {
        IsAntialias = true,
        IsStroke = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    private static readonly SKColorFilter Grey = SKColorFilter.CreateColorMatrix(
    [
        .3f, .59f, .11f, 0, 0,
        .3f, .59f, .11f, 0, 0,
        .3f, .59f, .11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    private static readonly Dictionary<SKColor, SKColorFilter> Tints = [];
    private static readonly Dictionary<SKColor, SKColorFilter> GreyTints = [];

    /// <summary>A paint for pictures; it holds until the next one is asked for.</summary>
    public static SKPaint ForPicture(Color color, Material? material, float opacity)
    {
        var skia = Blend(color, material).ToSkia(opacity);
        Shared.Color = SKColors.White.WithAlpha(skia.Alpha);
        Shared.ColorFilter = GetFilter(skia.WithAlpha(255), material?.Effect == MaterialEffect.Grey);
        Shared.BlendMode = BlendModeOf(material);
        return Shared;
    }

    /// <summary>A paint for plain shapes; it holds until the next one is asked for.</summary>
    public static SKPaint ForShape(Color color, Material? material, float opacity) =>
        SetShape(Shared, color, material, opacity);

    public static SKPaint ForLine(Color color, Material? material, float opacity, float width)
    {
        Stroke.StrokeWidth = width;
        return SetShape(Stroke, color, material, opacity);
    }

    private static SKPaint SetShape(SKPaint paint, Color color, Material? material, float opacity)
    {
        paint.Color = Blend(color, material).ToSkia(opacity);
        paint.ColorFilter = material?.Effect == MaterialEffect.Grey ? Grey : null;
        paint.BlendMode = BlendModeOf(material);
        return paint;
    }

    private static Color Blend(Color color, Material? material) => material is null ? color : color * material.Tint;

    private static SKBlendMode BlendModeOf(Material? material) =>
        material?.Effect == MaterialEffect.Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;

    private static SKColorFilter? GetFilter(SKColor color, bool isGrey)
    {
        if (color == SKColors.White)
        {
            return isGrey ? Grey : null;
        }
        // Colours on their way would need a filter for each frame; 64 steps look smooth.
        color = new SKColor((byte)(color.Red | 3), (byte)(color.Green | 3), (byte)(color.Blue | 3));
        var filters = isGrey ? GreyTints : Tints;
        if (!filters.TryGetValue(color, out var filter))
        {
            if (filters.Count == MostFilters)
            {
                filters.Clear();
            }
            filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
            filters[color] = filter = isGrey ? SKColorFilter.CreateCompose(Grey, filter) : filter;
        }
        return filter;
    }
}
