/*
 * Draws a half-round dial of numbered fields, coloured from cool to hot, and its needle. Face and
 * needle are separate so that the needle can be turned about the hub over a face that stays still,
 * as Picture does; both must be given the same hub. Angles run clockwise from the left end, at 180
 * degrees.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>The heat dial, whose ten steps lead from cool to the super game.</summary>
internal static class Dial
{
    public const int Steps = 10;
    public const float Radius = 92;

    private static readonly SKColor[] Heat =
        [.. new[] { "#20b8c8", "#50d040", "#ffe020", "#ff8810", "#f01818" }.Select(SKColor.Parse)];

    /// <summary>The whole dial with its needle near the end.</summary>
    public static Motif Picture => new((canvas, box) =>
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(box.Width / (2 * Radius + 10));
        DrawFace(canvas, new SKPoint(0, 40));
        // Turned by 150 degrees the needle stands at 330, inside the ninth field, which runs from
        // 325 to 341.
        Layers.Turned(canvas, new SKPoint(0, 40), 150, () => DrawNeedle(canvas, new SKPoint(0, 40)));
    });

    public static SKColor ColorOf(int step)
    {
        // Takes steps from 0 to 9. The .001 keeps the last one below 4: step 9 gives 3.999, so the
        // pair is Heat[3] and Heat[4], where a full 4 would read past the end. Step 4 gives 1.78,
        // between the second and third colours.
        float place = step * (Heat.Length - 1.001f) / (Steps - 1);
        return Colors.Mix(Heat[(int)place], Heat[(int)place + 1], place % 1);
    }

    public static void DrawFace(SKCanvas canvas, SKPoint hub)
    {
        using var housing = Half(hub, Radius, 10);
        using var face = Half(hub, Radius - 9, 3);
        using var hole = Shapes.Circle(hub, Radius - 34);
        using var paper =
            Paints.RadialGradient(hub, Radius, SKColors.White, SKColor.Parse("#fff0cc"), SKColor.Parse("#d8b078"));
        using var ink = Paints.Fill(SKColor.Parse("#2a0c04"));
        using var font = new SKFont(Art.Fonts.Lilita, 15);
        Piece.Draw(canvas, housing, Material.Gold, 6);
        canvas.DrawPath(face, paper);
        for (int step = 0; step < Steps; step++)
        {
            // Ten times 18 degrees fill the half circle, and 16 of each are painted, which leaves
            // gaps of 2. The number sits at the middle, 181 + 8 = 189.
            using var slice = Shapes.Slice(hub, Radius - 12, 181 + step * 18, 16);
            // Cutting out the hole leaves a ring from 58 to 80, with the numbers at 69 and the
            // needle's tip at 70.
            using var field = Shapes.Subtract(slice, hole);
            using var paint = Paints.Fill(ColorOf(step));
            var place = hub.Around(Radius - 23, float.DegreesToRadians(189 + step * 18));
            canvas.DrawPath(field, paint);
            canvas.DrawText($"{step + 1}", place.X, place.Y + 5, SKTextAlign.Center, font, ink);
        }
        Piece.Sink(canvas, face, 3, .5f);
    }

    /// <summary>It points to the left, where the dial begins.</summary>
    public static void DrawNeedle(SKCanvas canvas, SKPoint hub)
    {
        using var needle = Shapes.Polygon(hub + new SKPoint(-70, 0), hub + new SKPoint(8, -7), hub + new SKPoint(8, 7));
        Solid.Draw(canvas, needle, new SolidStyle(Material.Ruby) { Bevel = 3, OutlineWidth = 1.6f });
        Piece.DrawBall(canvas, hub, 10, Material.Gold);
    }

    /// <summary>
    /// A half disc above the hub, on a straight strip as high as foot below it. The invariant
    /// format keeps decimal commas out of the path.
    /// </summary>
    private static SKPath Half(SKPoint hub, float radius, float foot) => Shapes.FromSvg(FormattableString.Invariant(
        $"M{hub.X - radius} {hub.Y + foot}v{-foot}a{radius} {radius} 0 0 1 {2 * radius} 0v{foot}Z"));
}
