namespace Rovav.Content.Kit;

/// <summary>Beams and glows of light that are added to what lies below them.</summary>
public static class Rays
{
    /// <summary>A burst of beams.</summary>
    /// <param name="softness">Blurs the edges of the beams by that many units.</param>
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, int beams, SKColor color, float softness = 0)
    {
        const float beamShare = .52f;
        float step = 360f / beams;
        using var builder = new SKPathBuilder();
        for (int i = 0; i < beams; i++)
        {
            using var beam = Shapes.Slice(center, radius, i * step, step * beamShare);
            builder.AddPath(beam);
        }
        using var path = builder.Detach();
        using var light = Paints.Light(center, radius, color);
        if (softness > 0)
        {
            Paints.Soften(light, softness);
        }
        canvas.DrawPath(path, light);
    }

    /// <summary>A soft disc of light.</summary>
    public static void DrawGlow(SKCanvas canvas, SKPoint center, float radius, SKColor color)
    {
        using var light = Paints.Light(center, radius, color);
        canvas.DrawCircle(center, radius, light);
    }

    /// <summary>Light that covers what lies below it, and so is seen on light things as well as on dark ones.</summary>
    public static void DrawSun(SKCanvas canvas, SKPoint center, float radius)
    {
        var rim = SKColor.Parse("#ff7a00");
        using var disc = Paints.RadialGradient(
            center, radius, SKColor.Parse("#ffd860"), SKColor.Parse("#ffb830"), SKColor.Parse("#ff9a18"), rim.Fade(.6f),
            rim.Fade(0));
        canvas.DrawCircle(center, radius, disc);
        Draw(canvas, center, radius * .94f, 12, SKColor.Parse("#70ffd070"), 1.5f);
    }

    /// <summary>A four-pointed glint, as on polished edges.</summary>
    public static void DrawSparkle(SKCanvas canvas, SKPoint center, float radius)
    {
        using var star = Shapes.FromSvg(
            "M0 -1 Q.08 -.08 1 0 Q.08 .08 0 1 Q-.08 .08 -1 0 Q-.08 -.08 0 -1Z", Shapes.Square(center, radius));
        using var white = Paints.Fill(SKColors.White);
        DrawGlow(canvas, center, radius * .8f, SKColors.White.Fade(.65f));
        canvas.DrawPath(star, white);
    }
}
