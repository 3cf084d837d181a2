/*
 * Paints the cabinet of the machine: the frame around the reels with its console, the board of a
 * popup, and the reels, signs, plates and tiles, each as an override of a Cabinet method.
 * DrawFrame and DrawBoard share DrawWindow, which lays the plating, the seal and the neon tube and
 * then calls DrawSide and DrawStripes for the fittings. All sizes are worked out from the
 * rectangle that is passed in, and the starry grounds come from Heavens. Parts are painted from
 * the back to the front, so the order of the calls decides what stays in sight.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>
/// A spaceship's window in white plating, with a tube of light along its seal and a console above it.
/// </summary>
/// <param name="Light">The colour of the tubes.</param>
internal sealed record Hull(Material Paint, Material Field, string Light) : Cabinet(Material.Chrome, Field)
{
    /// <summary>From the upper edge of the reels to the middle of the console.</summary>
    public const float ConsoleRise = 46;

    /// <summary>How much lower than the reels the client hangs the frame.</summary>
    public const float Sag = 5;

    /// <summary>
    /// Width of the plating left and right of the window. Above and below it is 6 less, and
    /// DrawWindow's side fittings and sill are measured from it too.
    /// </summary>
    private const float Wall = 32;

    public override SKSize Reach => new(64, 96);

    public override Cut Cut => Cuts.Chamfered(14);

    /// <summary>
    /// Parsed at every reading, so a Light that is no valid colour fails only when a window is
    /// drawn.
    /// </summary>
    private SKColor Glow => SKColor.Parse(Light);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // Lifts the window by as much as the client will lower the frame, so the two cancel out.
        // SKRect is a value type, so the caller's rectangle stays as it was.
        window.Offset(0, -Sag);
        DrawWindow(canvas, window);
        // The console's middle is 45 above the lifted window and its lower edge 45 - 38 = 7 above
        // it. It therefore overlaps the plating, which is 26 high there, and has to be painted
        // after DrawWindow.
        var console = Shapes.Box(window.MidX, window.Top - ConsoleRise + 1, 720, 76);
        Piece.Draw(canvas, "M0 100L3 30L6 0H94L97 30L100 100Z", SKRect.Inflate(console, 30, 0), Material.Pearl, 8);
        foreach (var cheek in console.Shrink(22).Flanks(22, 2))
        {
            DrawStripes(canvas, cheek);
        }
        Plaque.DrawDark(canvas, SKRect.Inflate(console, -28, -6), Cuts.Pill, Material.Iron, 3, Material.Ebony);
    }

    public override void DrawBoard(SKCanvas canvas, SKRect field)
    {
        // The field reaches 2 beyond the window on each side, so no gap shows at the seal that is
        // painted over its edge.
        DrawField(canvas, field.Shrink(-2));
        DrawWindow(canvas, field);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Heavens.DrawStars(canvas, reel, 46, .55f);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        // One star for every 2600 square units, rounded down: 600 by 400 gets 92, and a field
        // smaller than 2600 gets none.
        Heavens.DrawStars(canvas, field, (int)(field.Width * field.Height / 2600), .45f);
    }

    /// <summary>A screen between two fins.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The first flank is the left one: its shape has the flat side on the right, and the
        // second shape is its mirror image. The plate comes last and covers the inner ends of
        // both.
        var fins = box.Shrink(box.Height * .16f).Flanks(box.Width * .08f, box.Height * .12f);
        Piece.Draw(canvas, "M100 0L0 30L50 50L0 70L100 100Z", fins[0], Paint, 4);
        Piece.Draw(canvas, "M0 0L100 30L50 50L100 70L0 100Z", fins[1], Paint, 4);
        DrawPlate(canvas, box, Field);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cut, Material.Pearl, 5, color);
        // The tube runs 6 inside the edge with a chamfer of 11 instead of 14, so it follows the
        // plate's corners. Its colour is the plate's own, not that of Light.
        using var tube = Cuts.Chamfered(11)(box.Shrink(6));
        Neon.Draw(canvas, tube, color.ColorAt(.66f), 1.2f);
    }

    /// <summary>A porthole to the stars.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        Plaque.Draw(canvas, box, Cuts.Chamfered(26), Material.Pearl, 7, () =>
        {
            using var sky = Paints.RadialGradient(box.Center(), box.Width * .66f, color.ColorAt(.72f),
                color.ColorAt(.42f), color.ColorAt(.14f));
            canvas.DrawRect(box, sky);
            Heavens.DrawStars(canvas, box, 34);
            picture();
        });
        foreach (float x in (float[])[box.Left + 3.5f, box.Right - 3.5f])
        {
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 10, box.Height * .3f), color.Darker(-.1f), 3, 5);
        }
    }

    private void DrawWindow(SKCanvas canvas, SKRect window)
    {
        using var outside = Cuts.Chamfered(34)(SKRect.Inflate(window, Wall, Wall - 6));
        using var glass = Cuts.Chamfered(12)(window);
        // Cutting the glass out of the plating keeps whatever was painted in the window before in
        // sight; DrawBoard relies on this for its field.
        using var plating = Shapes.Subtract(outside, glass);
        Piece.Draw(canvas, plating, Material.Pearl, 9);
        // The seal's line lies 4 outside the window and its rubber is 10 wide, so it covers from 1
        // inside to 9 outside and hides the inner edge of the plating. The neon follows the same
        // line on top.
        using var seal = Cuts.Chamfered(15)(window.Shrink(-4));
        using var rubber = Paints.Stroke(SKColor.Parse("#141838"), 10);
        canvas.DrawPath(seal, rubber);
        Neon.Draw(canvas, seal, Glow, 2.4f);
        foreach (var side in window.Flanks(Wall - 10, 9))
        {
            DrawSide(canvas, side);
        }
        var sill = window.Below(Wall - 6);
        foreach (var (index, place) in sill.Split(7).Index())
        {
            var fitting = Shapes.Box(place.MidX, place.MidY + 5, place.Width * .6f, 9);
            // Of the seven places, 1, 3 and 5 get stripes and 0, 2, 4 and 6 get bolts, so the sill
            // is symmetrical and ends in a bolt on both sides.
            if (index % 2 == 1)
            {
                DrawStripes(canvas, fitting);
            }
            else
            {
                Piece.DrawBall(canvas, fitting.Center(), 4, Material.Iron);
            }
        }
    }

    /// <summary>Two clamps, and a row of lamps between them.</summary>
    private void DrawSide(SKCanvas canvas, SKRect side)
    {
        foreach (float y in (float[])[side.Top + side.Height * .14f, side.Bottom - side.Height * .14f])
        {
            var clamp = Shapes.Box(side.MidX, y, side.Width + 12, side.Height * .17f);
            using var shape = Cuts.Chamfered(9)(clamp);
            Piece.Draw(canvas, shape, Paint, 6);
            foreach (var slot in clamp.Shrink(10).Split(1, 3))
            {
                Piece.Draw(canvas, Shapes.Box(slot.MidX, slot.MidY, 16, 4), Material.Ebony, 1, 2);
            }
        }
        Material[] colors = [Material.Emerald, Material.Aqua, Material.Gold, Material.Rose];
        // The lamp panel has a fixed height of 84, while the clamps scale with the side and end at
        // 22.5% of its height from each end. They stay apart only if 27.5% of the height exceeds
        // 42, which means a side taller than about 153.
        var panel = Shapes.Box(side.MidX, side.MidY, 16, 84);
        Piece.Draw(canvas, panel, Material.Ebony, 2, 8);
        foreach (var (color, place) in colors.Zip(panel.Shrink(3).Split(1, colors.Length)))
        {
            Rays.DrawGlow(canvas, place.Center(), 13, color.ColorAt(.7f));
            Piece.DrawBall(canvas, place.Center(), 4.5f, color.Darker(-.2f));
        }
    }

    private void DrawStripes(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.RoundRectangle(box, 3);
        using var ground = Paints.Fill(Paint.ColorAt(.62f));
        using var stripe = Paints.Stroke(SKColor.Parse("#1c1c38"), 4.5f);
        Layers.Clipped(canvas, shape, () =>
        {
            canvas.DrawRect(box, ground);
            // Each stripe leans right by the height of the box, so the first must start that far
            // to the left, or the upper left corner would stay bare. The clip cuts off what sticks
            // out.
            for (float x = box.Left - box.Height; x < box.Right; x += 13)
            {
                canvas.DrawLine(x, box.Bottom, x + box.Height, box.Top, stripe);
            }
        });
    }
}
