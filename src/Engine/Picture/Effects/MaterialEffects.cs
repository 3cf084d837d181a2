/*
 * Wraps a graphic's own Draw in what its material and colouring need. Draw opens a layer if there
 * is a colouring, and DrawPlain picks the effect; those without a case here go straight to the
 * graphic. The flash calls the graphic's Draw twice in a frame, so both calls must give the same
 * shape.
 */
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Draws graphics whose material asks for more than another paint.</summary>
internal static class MaterialEffects
{
    private static readonly SKPaint Light = new() { BlendMode = SKBlendMode.Plus };

    /// <summary>One unit wide and high, brightest in the middle.</summary>
    private static readonly SKPaint Band = new()
    {
        BlendMode = SKBlendMode.SrcIn,
        Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0),
            new SKPoint(1, 0),
            [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(170), SKColors.White.WithAlpha(0)],
            SKShaderTileMode.Clamp),
    };

    public static void Draw(SKCanvas canvas, Graphic graphic, SKSize size, float opacity)
    {
        if (graphic.Coloring is not { } coloring)
        {
            DrawPlain(canvas, graphic, size, opacity);
            return;
        }
        // Graphics that report no bounds are taken to fill their size.
        var area = graphic.GetBounds(new System.Numerics.Vector2(size.Width, size.Height)) ?? SKRect.Create(size);
        // In a layer of its own, the colouring meets the graphic's pixels before Restore lays them
        // over what is already on the canvas.
        canvas.SaveLayer(area, null);
        DrawPlain(canvas, graphic, size, opacity);
        coloring.Apply(canvas, area);
        canvas.Restore();
    }

    private static void DrawPlain(SKCanvas canvas, Graphic graphic, SKSize size, float opacity)
    {
        switch (graphic.Material?.Effect)
        {
            case MaterialEffect.Flash:
                DrawWithFlash(canvas, graphic, graphic.Material, size, opacity);
                break;
            case MaterialEffect.CircleHole:
                DrawInCircle(canvas, graphic, graphic.Material, size, opacity);
                break;
            default:
                graphic.Draw(canvas, size, opacity);
                break;
        }
    }

    private static void DrawInCircle(SKCanvas canvas, Graphic graphic, Material material, SKSize size, float opacity)
    {
        // A setting that was never made reads as 0, so nothing is drawn.
        float share = material["_Radius"];
        if (share <= 0)
        {
            return;
        }
        canvas.Save();
        if (share < 1)
        {
            // The share is of half the diagonal, so that 1 just reaches the corners: 300 by 400
            // has a diagonal of 500, and .5 gives a radius of 125. From 1 on no clip is needed.
            float radius = share * MathF.Sqrt(size.Width * size.Width + size.Height * size.Height) / 2;
            using var circle = new SKRoundRect(
                SKRect.Create(size.Width / 2 - radius, size.Height / 2 - radius, 2 * radius, 2 * radius), radius);
            canvas.ClipRoundRect(circle, SKClipOperation.Intersect, antialias: true);
        }
        graphic.Draw(canvas, size, opacity);
        canvas.Restore();
    }

    /// <summary>The light takes the shape of the graphic, which is drawn again where the light is.</summary>
    private static void DrawWithFlash(SKCanvas canvas, Graphic graphic, Material material, SKSize size, float opacity)
    {
        // A graphic may move the canvas while drawing, as Line does, so the second drawing and the
        // band each start from this matrix again.
        var matrix = canvas.TotalMatrix;
        graphic.Draw(canvas, size, opacity);

        float speed = material.Get("_Speed", 1);
        float width = material.Get("_Width", .3f) * size.Width;
        float slant = size.Height * .3f;
        float way = size.Width + width + slant;
        // Runs from 0 to 1 during the sweep and beyond 1 in the pause. With speed 2 and pause 1 a
        // round takes 1.5 seconds, and the light is seen in the first half second.
        float place = (float)(Time.Now % (1 / speed + material.Get("_Pause", 1))) * speed;
        if (place >= 1)
        {
            return;
        }
        // At 0 the slanted band lies just outside the left side, at 1 just outside the right, so
        // it neither pops in nor out.
        float left = place * way - width - slant;
        canvas.SetMatrix(matrix);
        canvas.Save();
        canvas.ClipRect(new SKRect(Math.Max(0, left), 0, Math.Min(size.Width, left + width + slant), size.Height));
        // The paint is shared, so its strength is set anew before each use. It takes effect when
        // the layer is restored and added to the picture.
        Light.ColorF = new SKColorF(1, 1, 1, material.Get("_Strength", 1));
        canvas.SaveLayer(Light);
        graphic.Draw(canvas, size, opacity);
        canvas.SetMatrix(matrix);
        // Maps the unit square to the band: its bottom starts at left, its top is shifted right by
        // slant.
        canvas.Concat(new SKMatrix(width, -slant, left + slant, 0, size.Height, 0, 0, 0, 1));
        // SrcIn leaves the band's light only where the graphic has pixels. The rectangle is far
        // wider than the band because pixels it missed would keep the graphic's second copy; the
        // clamped gradient empties them.
        canvas.DrawRect(SKRect.Create(-10, 0, 20, 1), Band);
        canvas.Restore();
        canvas.Restore();
    }
}
