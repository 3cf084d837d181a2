using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>
/// A pearl that burns without being consumed. Its value is written on it, and the more it is worth, the larger it is and
/// the hotter its fire.
/// </summary>
/// <param name="Ending">Of the names of its pictures and animations, as the game picks them.</param>
/// <param name="Size">Its radius as a share of its cell's height.</param>
/// <param name="Nacre">From the brightest place to the dark edge.</param>
internal sealed record Pearl(string Ending, float Size, Material Fire, SKColor Glow, params string[] Nacre)
{
    public static readonly Pearl Common = new("", .325f, Masonry.Ember, SKColor.Parse("#ff7010"),
        "#fffaf4", "#ffe4d4", "#f8a878", "#e85818", "#8c1c04");

    public static readonly Pearl[] ByWorth =
    [
        new("_small", .27f, Masonry.Ember.Darker(.22f), SKColor.Parse("#70c03008"),
            "#f0d8cc", "#c89888", "#96544a", "#702418", "#380c04"),
        Common,
        new("_large", .365f, Material.Enamel("#5a2c00", "#c07000", "#f8a800", "#ffd020", "#fff080", "#ffffe8"),
            SKColor.Parse("#ffc020"), "#ffffff", "#fffce0", "#ffe888", "#ffb818", "#a85c00"),
        new("_huge", .39f, Material.Enamel("#1c0458", "#4c18c8", "#4878ff", "#58d0ff", "#b8f8ff", "#ffffff"),
            SKColor.Parse("#40a0ff"), "#ffffff", "#f0fcff", "#a8ecff", "#3c94ff", "#3018a0")
        {
            HasCrown = true,
        },
    ];

    /// <summary>It lies in a setting of gold.</summary>
    public bool HasCrown { get; init; }

    /// <inheritdoc cref="Paint"/>
    public static void Draw(SKCanvas canvas, SKRect box, float time = 0) => Common.Paint(canvas, box, time);

    /// <param name="box">Its middle is the middle of the pearl.</param>
    /// <param name="time">From 0 to 1 the fire flickers once and is as it began.</param>
    public void Paint(SKCanvas canvas, SKRect box, float time)
    {
        float radius = box.Height * Size;
        var middle = new SKPoint(box.MidX, box.MidY + box.Height * (HasCrown ? .06f : .085f));

        // The fire of a large one would pass the lower edge of its cell, where it is cut off.
        float foot = Math.Min(radius * 1.24f, box.Bottom - middle.Y - 1);
        using var hearth = Cradle(middle, radius * 1.24f, foot, box.Top);
        using var brim = Cradle(middle, radius * 1.18f, foot * .95f, middle.Y + radius * .2f);
        DrawLight(canvas, box);
        Layers.Clipped(canvas, hearth, () => Vapour.DrawFlames(
            canvas, new SKRect(middle.X - radius * 1.6f, box.Top, middle.X + radius * 1.6f, middle.Y + foot),
            Fire, time));
        DrawBall(canvas, middle, radius, Nacre);
        Layers.Clipped(canvas, brim, () => Layers.Faded(canvas, .85f, () => Vapour.DrawFlames(
            canvas,
            new SKRect(middle.X - radius * 1.4f, middle.Y + radius * .35f, middle.X + radius * 1.4f,
                middle.Y + radius * 1.2f),
            Fire,
            (time + .4f) % 1)));
        if (HasCrown)
        {
            DrawSetting(canvas, middle, radius);
        }
    }

    /// <summary>An oval that ends at the edges of the box, where a wider one would be cut off.</summary>
    private void DrawLight(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(box.Width / box.Height, 1);
        Rays.DrawGlow(canvas, default, box.Height / 2, Glow.Fade(.75f));
        if (HasCrown)
        {
            Rays.Draw(canvas, default, box.Height / 2, 12, Glow.Fade(.6f), 1);
        }
        canvas.Restore();
    }

    /// <summary>A round floor with straight walls up to a height, which gives the fire a round foot.</summary>
    private static SKPath Cradle(SKPoint middle, float side, float foot, float top) =>
        Shapes.FromSvg(FormattableString.Invariant(
            $"M{middle.X - side} {top}V{middle.Y}A{side} {foot} 0 0 0 {middle.X + side} {middle.Y}V{top}Z"));

    /// <summary>Nacre above, lit from within by the embers below.</summary>
    private static void DrawBall(SKCanvas canvas, SKPoint middle, float radius, string[] colors)
    {
        using var ball = Shapes.Circle(middle, radius);
        using var edge = Paints.Stroke(SKColor.Parse("#5a1000"), radius * .07f);
        using var nacre = Paints.RadialGradient(
            middle.Around(radius * .5f, -2), radius * 1.6f, [.. colors.Select(SKColor.Parse)]);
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

    /// <summary>A ring with four claws around the pearl.</summary>
    private static void DrawSetting(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var ring = Shapes.Ring(middle, radius * 1.1f, radius * .95f);
        Piece.Draw(canvas, ring, Material.PolishedGold, radius * .08f);
        for (int claw = 0; claw < 4; claw++)
        {
            Piece.DrawBall(canvas, middle.Around(radius * 1.03f, (claw + .5f) * MathF.PI / 2), radius * .15f,
                Material.PolishedGold);
        }
    }
}
