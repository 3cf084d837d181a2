/*
 * Draws a sprite, or a plain rectangle without one, into the object's rectangle. Draw folds every
 * opacity into one paint and hands it to the private Draw, which fits the aspect and clips a
 * partial fill; DrawWhole then picks the sliced, tiled or simple way. The tile shader and the
 * radial slice are kept between drawings and rebuilt when what they were made from changes.
 * DrawAround and DrawTiled alter the paint they are given and set it back before they return.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A picture, or a plain rectangle of its colour when it has none.</summary>
public class Image : Graphic
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    private static readonly SKSamplingOptions Shrinking = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private SKShader? _tiles;
    private SKImage? _tilesOf;
    private SKPath? _slice;
    /// <summary>
    /// What _slice was built from; GetSlice builds a new path as soon as one of these differs.
    /// </summary>
    private (SKRect Place, float Amount, bool Reversed) _sliceOf;

    public Sprite? Sprite { get; set; }

    /// <summary>Shown in place of <see cref="Sprite"/> while set; buttons' states use it.</summary>
    public Sprite? OverrideSprite { get; set; }

    [Transient]
    public Sprite? ShownSprite => OverrideSprite ?? Sprite;

    public ImageKind Kind { get; set; }

    public FillDirection FillDirection { get; set; }

    /// <summary>For <see cref="ImageKind.Filled"/>: fill from the right, the top, or counter-clockwise.</summary>
    public bool FillReversed { get; set; }

    public float FillAmount { get; set; } = 1;

    /// <summary>For <see cref="ImageKind.Tiled"/>: how far the pattern has moved left and down, in tiles.</summary>
    public Vector2 TileOffset { get; set; }

    /// <summary>For <see cref="ImageKind.Tiled"/>: how many tiles share the room of one.</summary>
    public Vector2 Tiling { get; set; } = Vector2.One;

    /// <summary>
    /// Shrinks the drawn place to the sprite's proportions inside the rectangle; without a sprite
    /// it has no effect.
    /// </summary>
    public bool KeepAspect { get; set; }

    public void SetNativeSize()
    {
        if (ShownSprite is { } sprite)
        {
            GameObject.Size = sprite.Size;
        }
    }

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        // The alpha already holds all opacities, so the paints below get 1: a colour alpha of .5
        // under an outer opacity of .5 draws at .25.
        var color = Color with { A = GetOpacity(opacity) };
        if (color.A <= 0)
        {
            return;
        }
        var paint = ShownSprite is null
            ? Paints.ForShape(color, Material, 1)
            : Paints.ForPicture(color, Material, 1);
        Draw(canvas, size, paint);
    }

    /// <summary>A mask keeps its shape whatever colour it has.</summary>
    protected internal override void DrawShape(SKCanvas canvas, SKSize size) =>
        Draw(canvas, size, Paints.ForPicture(Color.White, null, 1));

    /// <summary>Mipmaps cost time and sharpness, so only pictures that shrink a good deal use them.</summary>
    internal static SKSamplingOptions SamplingFor(SKCanvas canvas, Sprite sprite, SKImage image, in SKRect place)
    {
        var matrix = canvas.TotalMatrix;
        // The root of the determinant is the mean scale of both axes, and turning the canvas
        // doesn't change it.
        float scale = MathF.Sqrt(Math.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
        // An image 200 pixels wide counts as shrinking below 120 pixels on the canvas; only then
        // is the sprite asked whether it stays small.
        return place.Width * scale < image.Width * .6f && sprite.StaysSmall() ? Shrinking : Smooth;
    }

    /// <summary>The one that it is drawn with.</summary>
    /// <param name="outer">The product of all opacities but the colour's own.</param>
    internal virtual float GetOpacity(float outer) => Math.Clamp(Color.A, 0, 1) * outer;

    internal override void ForgetAssets()
    {
        Sprite = OverrideSprite = null;
        // The shader and the image it belongs to are cleared together, so that DrawTiled builds a
        // new one. The slice is mere geometry and can stay.
        _tiles?.Dispose();
        (_tiles, _tilesOf) = (null, null);
    }

    internal override void ListMissing(List<Sprite> missing) => ShownSprite?.ListIfMissing(missing);

    private void Draw(SKCanvas canvas, SKSize size, SKPaint paint)
    {
        var place = SKRect.Create(size);
        if (KeepAspect && ShownSprite is { } shown)
        {
            place = place.AspectFit(new SKSize(shown.Size.X, shown.Size.Y));
        }
        // A full fill needs no clip, and one of 0 or less draws nothing, so ClipToFill only sees
        // amounts between 0 and 1.
        if (Kind != ImageKind.Filled || FillAmount >= 1)
        {
            DrawWhole(canvas, place, paint);
        }
        else if (FillAmount > 0)
        {
            // The clip must end with this image, or it would cut whatever is drawn next on the
            // canvas.
            canvas.Save();
            ClipToFill(canvas, place);
            DrawWhole(canvas, place, paint);
            canvas.Restore();
        }
    }

    private void DrawWhole(SKCanvas canvas, SKRect place, SKPaint paint)
    {
        if (ShownSprite is not { } sprite)
        {
            canvas.DrawRect(place, paint);
            return;
        }
        // A sprite whose image can't be had draws nothing, rather than the plain rectangle of an
        // image without a sprite.
        if (sprite.GetImage() is not { } image)
        {
            return;
        }
        // A sliced image without a border has no corners to keep and is drawn simply, as filled
        // ones are.
        if (Kind == ImageKind.Sliced && sprite.Border != Vector4.Zero)
        {
            DrawSliced(canvas, place, sprite, image, paint);
        }
        else if (Kind == ImageKind.Tiled)
        {
            DrawTiled(canvas, place, sprite, image, paint);
        }
        else
        {
            DrawSimple(canvas, place, sprite, image, paint);
        }
    }

    /// <summary>Draws a picture whole, and leaves out what <see cref="Sprite.Coverage"/> allows.</summary>
    internal static void DrawSimple(SKCanvas canvas, SKRect place, Sprite sprite, SKImage image, SKPaint paint)
    {
        var coverage = sprite.Coverage;
        var sampling = SamplingFor(canvas, sprite, image, place);
        // Mipmaps would bleed into what is left out.
        if (coverage == default || sampling != Smooth)
        {
            canvas.DrawImage(image, place, sampling, paint);
            return;
        }
        // The short cuts for holes and opaque pictures have hard edges, which would show on a turned one.
        bool isStraight = (coverage.IsOpaque || !coverage.Hole.IsEmpty)
            && canvas.TotalMatrix is { SkewX: 0, SkewY: 0 };
        if (isStraight && coverage.IsOpaque)
        {
            // Paints.Replace ignores the given paint, so it may only stand in for one without
            // fading, special blending or colour filter.
            bool isPlain = paint is { Color.Alpha: 255, BlendMode: SKBlendMode.SrcOver, ColorFilter: null };
            canvas.DrawImage(image, place, sampling, isPlain ? Paints.Replace : paint);
        }
        else if (isStraight)
        {
            DrawAround(canvas, place, image, coverage, paint);
        }
        else if (coverage.Painted.Size != image.Info.Size)
        {
            // Skips the image's unpainted margin; a turned picture with a hole can come here too.
            DrawPart(canvas, place, image, coverage.Painted, paint);
        }
        else
        {
            canvas.DrawImage(image, place, sampling, paint);
        }
    }

    private static void DrawPart(SKCanvas canvas, in SKRect place, SKImage image, in SKRect part, SKPaint paint)
    {
        // Maps image pixels to the place: with 200 pixels across a place 100 wide that starts at
        // 10, the part from 50 to 150 lands at 35 to 85.
        var toPlace = SKMatrix.CreateScaleTranslation(
            place.Width / image.Width, place.Height / image.Height, place.Left, place.Top);
        canvas.DrawImage(image, part, toPlace.MapRect(part), Smooth, paint);
    }

    private static void DrawAround(
        SKCanvas canvas, in SKRect place, SKImage image, in Coverage coverage, SKPaint paint)
    {
        var (all, hole) = (coverage.Painted, coverage.Hole);
        // Full-width bands above and below the hole, and strips beside it between them. They don't
        // overlap, so a translucent paint covers no pixel twice.
        ReadOnlySpan<SKRect> sides =
        [
            new(all.Left, all.Top, all.Right, hole.Top),
            new(all.Left, hole.Top, hole.Left, hole.Bottom),
            new(hole.Right, hole.Top, all.Right, hole.Bottom),
            new(all.Left, hole.Bottom, all.Right, all.Bottom),
        ];
        // Soft edges would leave seams where the sides meet.
        paint.IsAntialias = false;
        foreach (var side in sides)
        {
            // A hole that reaches the painted edge leaves no side there.
            if (!side.IsEmpty)
            {
                DrawPart(canvas, place, image, side, paint);
            }
        }
        paint.IsAntialias = true;
    }

    private static void DrawSliced(SKCanvas canvas, SKRect place, Sprite sprite, SKImage image, SKPaint paint)
    {
        // Corners are drawn pixel by unit, so the canvas takes on the picture's pixels.
        float pixels = image.Width / sprite.Size.X;
        var border = sprite.Border * pixels;
        // With 100 pixels for 50 units, a border of 10 units is 20 pixels, and the stretched
        // middle of the width runs from 20 to 80.
        var middle = new SKRectI(
            (int)border.X, (int)border.Y, image.Width - (int)border.Z, image.Height - (int)border.W);
        canvas.Save();
        // Undoes the enlargement of the target rectangle below, so the corners come out in units
        // again.
        canvas.Scale(1 / pixels);
        canvas.DrawImageNinePatch(
            image, middle, SKRect.Create(place.Width * pixels, place.Height * pixels), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    private void DrawTiled(SKCanvas canvas, SKRect place, Sprite sprite, SKImage image, SKPaint paint)
    {
        if (_tiles is null || _tilesOf != image)
        {
            _tiles?.Dispose();
            // The matrix brings one tile from image pixels to the sprite's size in units.
            _tiles = image.ToShader(
                SKShaderTileMode.Repeat,
                SKShaderTileMode.Repeat,
                Smooth,
                SKMatrix.CreateScale(sprite.Size.X / image.Width, sprite.Size.Y / image.Height));
            _tilesOf = image;
        }
        var shift = TileOffset * sprite.Size;
        // The canvas gets the inverse, so a Tiling of 2 halves each tile and a positive offset
        // moves the pattern left and, through the minus, down.
        var pattern = SKMatrix.CreateScaleTranslation(Tiling.X, Tiling.Y, shift.X, -shift.Y);
        paint.Shader = _tiles;
        canvas.Save();
        canvas.Concat(pattern.Invert());
        // Mapped forward here and back by the canvas, the rectangle covers just the place: 100
        // units at a Tiling of 2 become 200, two tiles of 100, shown in 100.
        canvas.DrawRect(pattern.MapRect(place), paint);
        canvas.Restore();
        // Left in place, the shader would tile whatever this paint draws next.
        paint.Shader = null;
    }

    /// <summary>
    /// Leaves its clip on the canvas; the caller has to save before and restore after.
    /// </summary>
    private void ClipToFill(SKCanvas canvas, SKRect place)
    {
        if (FillDirection == FillDirection.Radial)
        {
            canvas.ClipPath(GetSlice(place), SKClipOperation.Intersect, antialias: true);
            return;
        }
        var part = place;
        switch (FillDirection, FillReversed)
        {
            case (FillDirection.Horizontal, false):
                part.Right = part.Left + place.Width * FillAmount;
                break;
            case (FillDirection.Horizontal, true):
                part.Left = part.Right - place.Width * FillAmount;
                break;
            // Radial has returned above, so this is Vertical, rising from the bottom: .3 of a
            // height of 100 puts the top edge at 70.
            case (_, false):
                part.Top = part.Bottom - place.Height * FillAmount;
                break;
            default:
                part.Bottom = part.Top + place.Height * FillAmount;
                break;
        }
        canvas.ClipRect(part, SKClipOperation.Intersect, antialias: true);
    }

    /// <summary>
    /// The path stays owned by this object and is disposed when the next one is built, so callers
    /// must not dispose it.
    /// </summary>
    private SKPath GetSlice(SKRect place)
    {
        var wanted = (place, FillAmount, FillReversed);
        if (_slice is null || _sliceOf != wanted)
        {
            _slice?.Dispose();
            // Longer than the way from the middle to a corner, so the arc lies outside the place
            // and only the straight edges show.
            float radius = place.Width + place.Height;
            float sweep = 360 * FillAmount * (FillReversed ? -1 : 1);
            using var path = new SKPathBuilder();
            path.MoveTo(place.MidX, place.MidY);
            // Angles count clockwise from the right, so -90 is the top. An amount of .25 sweeps 90
            // degrees to the right side, or to the left when reversed.
            path.ArcTo(
                new SKRect(place.MidX - radius, place.MidY - radius, place.MidX + radius, place.MidY + radius),
                -90, sweep, forceMoveTo: false);
            path.Close();
            _slice = path.Detach();
            _sliceOf = wanted;
        }
        return _slice;
    }
}
