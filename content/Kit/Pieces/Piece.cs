namespace Rovav.Content.Kit;

/// <summary>A solid piece of any material with its contour and shadow: what all cabinets are built from.</summary>
public static class Piece
{
    /// <param name="bevel">Width of the slope along its edge.</param>
    public static void Draw(
        SKCanvas canvas, SKPath shape, Material material, float bevel = 5, BevelProfile profile = BevelProfile.Round)
    {
        using var contour = Paints.Stroke(Colors.Mix(material.Darkest, SKColors.Black, .4f), Math.Min(3, bevel));
        Shadow.Draw(canvas, shape, Math.Min(3, bevel * .6f));
        canvas.DrawPath(shape, contour);
        Emboss.Draw(canvas, shape, material, bevel, profile);
    }

    /// <summary>A beam, a plank or a block.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, Material material, float bevel = 5, float corner = 4)
    {
        using var shape = Shapes.RoundRectangle(box, corner);
        Draw(canvas, shape, material, bevel);
    }

    /// <param name="pathData">Drawn in a box of 100 by 100 and stretched over this one.</param>
    public static void Draw(SKCanvas canvas, string pathData, SKRect box, Material material, float bevel = 5)
    {
        using var shape = Shapes.Stretch(pathData, box);
        Draw(canvas, shape, material, bevel);
    }

    /// <summary>A pearl, a bead or the head of a rivet.</summary>
    public static void DrawBall(SKCanvas canvas, SKPoint center, float radius, Material material)
    {
        using var ball = Shapes.Circle(center, radius);
        Draw(canvas, ball, material, radius);
    }

    /// <summary>Darkens a shape along its edge, as if it lay deeper than what is around it.</summary>
    public static void Sink(SKCanvas canvas, SKPath shape, float depth, float darkness = .7f)
    {
        using var shade = Paints.Soften(Paints.Stroke(SKColors.Black.Fade(darkness), depth * 2), depth);
        Layers.Clipped(canvas, shape, () => canvas.DrawPath(shape, shade));
    }
}
