using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>A pearl that burns without being consumed. Its value is written on it.</summary>
internal static class Pearl
{
    /// <param name="box">Its middle is the middle of the pearl.</param>
    /// <param name="time">From 0 to 1 the fire flickers once and is as it began.</param>
    public static void Draw(SKCanvas canvas, SKRect box, float time = 0)
    {
        float radius = box.Height * .325f;
        var middle = new SKPoint(box.MidX, box.MidY + box.Height * .085f);
        using var hearth = Cradle(middle, radius * 1.24f, box.Top);
        using var brim = Cradle(middle, radius * 1.18f, middle.Y + radius * .2f);
        Rays.DrawGlow(canvas, middle, radius * 1.9f, SKColor.Parse("#ff7010").Fade(.75f));
        Layers.Clipped(canvas, hearth, () => Vapour.DrawFlames(
            canvas, new SKRect(middle.X - radius * 1.6f, box.Top, middle.X + radius * 1.6f, middle.Y + radius * 1.24f),
            Masonry.Ember, time));
        DrawBall(canvas, middle, radius);
        Layers.Clipped(canvas, brim, () => Layers.Faded(canvas, .85f, () => Vapour.DrawFlames(
            canvas,
            new SKRect(middle.X - radius * 1.4f, middle.Y + radius * .35f, middle.X + radius * 1.4f,
                middle.Y + radius * 1.2f),
            Masonry.Ember,
            (time + .4f) % 1)));
    }

    /// <summary>A round floor with straight walls up to a height, which gives the fire a round foot.</summary>
    private static SKPath Cradle(SKPoint middle, float radius, float top) => Shapes.FromSvg(FormattableString.Invariant(
        $"M{middle.X - radius} {top}V{middle.Y}A{radius} {radius} 0 0 0 {middle.X + radius} {middle.Y}V{top}Z"));

    /// <summary>Nacre above, lit from within by the embers below.</summary>
    public static void DrawBall(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var ball = Shapes.Circle(middle, radius);
        using var edge = Paints.Stroke(SKColor.Parse("#5a1000"), radius * .07f);
        using var nacre = Paints.RadialGradient(
            middle.Around(radius * .5f, -2), radius * 1.6f,
            SKColor.Parse("#fffaf4"), SKColor.Parse("#ffe4d4"), SKColor.Parse("#f8a878"), SKColor.Parse("#e85818"),
            SKColor.Parse("#8c1c04"));
        using var sheen = Paints.Soft(SKColor.Parse("#c0e8ff").Fade(.5f), radius * .12f);
        using var gleam = Paints.Soft(SKColors.White, radius * .05f);
        canvas.DrawPath(ball, edge);
        canvas.DrawPath(ball, nacre);
        Layers.Clipped(canvas, ball, () =>
        {
            canvas.DrawOval(middle.X + radius * .42f, middle.Y - radius * .5f, radius * .34f, radius * .16f, sheen);
            canvas.DrawOval(middle.X - radius * .4f, middle.Y - radius * .52f, radius * .26f, radius * .17f, gleam);
        });
    }
}
