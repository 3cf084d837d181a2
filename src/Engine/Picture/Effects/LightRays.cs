using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Soft rays of light that turn around the object's middle and reach to its sides. Drawn as triangles: over a whole
/// screen a picture would take three times as long.
/// </summary>
public class LightRays : Graphic
{
    /// <summary>Where a ray is widest, in shares of its length.</summary>
    private const float Waist = .4f;

    /// <summary>How much of its room a ray fills to each side of its middle, as a share.</summary>
    private const float HalfWidth = .3f;

    private const int Count = 20;

    private static readonly SKVertices Shape = BuildShape();

    /// <summary>Degrees a second, to the left.</summary>
    public float Speed { get; set; } = 25;

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        canvas.Translate(size.Width / 2, size.Height / 2);
        canvas.RotateDegrees((float)(-Speed * Time.Now % 360));
        canvas.Scale(size.Width / 2, size.Height / 2);
        var paint = Paints.ForShape(Color, Material, opacity);
        paint.BlendMode = SKBlendMode.Plus;
        canvas.DrawVertices(Shape, SKBlendMode.Modulate, paint);
    }

    private static SKVertices BuildShape()
    {
        var points = new List<SKPoint>();
        var colors = new List<SKColor>();
        for (int ray = 0; ray < Count; ray++)
        {
            float middle = ray * MathF.Tau / Count;
            foreach (float side in (float[])[-HalfWidth, HalfWidth])
            {
                var edge = At(middle + side * MathF.Tau / Count, Waist);
                Add((default, 1), (At(middle, Waist), .65f), (edge, 0));
                Add((At(middle, Waist), .65f), (edge, 0), (At(middle, 1), 0));
            }
        }
        return SKVertices.CreateCopy(SKVertexMode.Triangles, [.. points], null, [.. colors]);

        void Add(params ReadOnlySpan<(SKPoint Point, float Light)> corners)
        {
            foreach (var (point, light) in corners)
            {
                points.Add(point);
                colors.Add(SKColors.White.WithAlpha((byte)(light * 255)));
            }
        }
    }

    private static SKPoint At(float angle, float radius) => new(radius * MathF.Cos(angle), radius * MathF.Sin(angle));
}
