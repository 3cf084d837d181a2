/*
 * Gathers the materials, letterings and drawing routines that give the isles a common look. Larger
 * pieces are made of smaller ones: DrawPanel uses DrawRipples and DrawRope, and DrawSign puts
 * Heading on a plank from DrawPlanks. The methods keep no state and draw on the canvas they are
 * given. Deep and Coral have to stand above Heading and Golden, which read them, because static
 * fields are set in the order of the text.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Quest;

/// <summary>The stuff of the isles: driftwood, rope, deep water and swim rings.</summary>
internal static class IsleStyle
{
    public static readonly Material Driftwood =
        Material.Matte(Grain.Wood, "#2a1c14", "#584234", "#86705c", "#b09c84", "#d2c2a8", "#f4ead6");

    /// <summary>
    /// The shades run from dark to light. DrawRope takes its outline, strands and highlights from
    /// them by share, so their order matters.
    /// </summary>
    public static readonly Material Rope =
        Material.Enamel("#3a2408", "#74501c", "#ac8440", "#d8b46c", "#f0d89c", "#fff4d0");

    public static readonly Material Deep =
        Material.Enamel("#01121e", "#03283e", "#064462", "#0a6888", "#1c96b0", "#7cd8e4");

    public static readonly Material Sand =
        Material.Matte(Grain.Plaster, "#6a4418", "#b48440", "#e0b868", "#f6d88c", "#fdeab4", "#fffae0");

    public static readonly Material Coral =
        Material.Enamel("#3c0606", "#8a1410", "#d0301c", "#f85830", "#ff9060", "#ffd8b8");

    public static readonly Lettering Heading = new(
        Fonts.CarterOne,
        new SolidStyle(Material.Pearl) { Bevel = 5, Rim = Deep, RimWidth = 7, OutlineWidth = 4, Depth = 7 });

    public static readonly Lettering Golden =
        new(Fonts.CarterOne,
            new SolidStyle(Material.PolishedGold)
            {
                Bevel = 6,
                Rim = Coral,
                RimWidth = 6,
                OutlineWidth = 4,
                Depth = 8,
            });

    public static readonly TextStyle Foam = TextStyle.Button with { Bottom = "#c8f4ff", OutlineColor = "#032236" };

    /// <summary>A window on deep water, framed by driftwood and lashed with rope.</summary>
    public static void DrawPanel(SKCanvas canvas, SKRect box, float frame = 24)
    {
        // The frame's width also sets the corners and the rope: at 24 the rope is about 10 wide
        // and its corners have a radius of 12.
        var field = box.Shrink(frame);
        Plaque.Draw(canvas, box, Cuts.Round(frame), Driftwood, frame, () =>
        {
            using var water = Paints.VerticalGradient(box.Top, box.Bottom, Deep.ColorAt(.7f), Deep.ColorAt(.45f),
                Deep.ColorAt(.2f));
            canvas.DrawPaint(water);
            DrawRipples(canvas, field, SKColors.White.Fade(.07f));
        });
        // Drawn after the plaque, and 1 outside the field, so that it covers the seam between wood
        // and water.
        using var rope = Shapes.RoundRectangle(field.Shrink(-1), frame * .5f);
        DrawRope(canvas, rope, frame * .42f);
    }

    /// <summary>Weathered planks with ragged ends, held by nails.</summary>
    public static void DrawPlanks(SKCanvas canvas, SKRect box, int count)
    {
        // Outlines in a square of 100, stretched over each row. Two take turns so that
        // neighbouring planks don't look alike.
        string[] outlines =
        [
            "M2 4L50 0L98 5L96 30L100 44L97 70L99 96L48 100L1 95L4 66L0 52L3 30Z",
            "M0 6L46 1L97 3L100 36L96 52L99 97L55 99L3 97L1 70L5 48Z",
        ];
        foreach (var (index, row) in box.Split(1, count).Index())
        {
            // Odd rows are 8 shorter at each end, and each plank grows by 1 above and below, so
            // neighbours overlap without a gap.
            using var plank = Shapes.Stretch(outlines[index % 2], SKRect.Inflate(row, index % 2 * -8, 1));
            Piece.Draw(canvas, plank, Driftwood.Darker(index % 2 * .06f));
            Piece.DrawBall(canvas, new SKPoint(row.Left + 32, row.MidY), 4.5f, Material.Iron);
            Piece.DrawBall(canvas, new SKPoint(row.Right - 32, row.MidY), 4.5f, Material.Iron);
        }
    }

    public static void DrawSign(SKCanvas canvas, SKRect box, string heading)
    {
        DrawPlanks(canvas, box, 1);
        // The text keeps 60 free at each end, clear of the nails at 32, so the box has to be wider
        // than 120.
        Heading.Draw(canvas, heading, Shapes.Box(box.MidX, box.MidY - 2, box.Width - 120, box.Height * .42f));
    }

    public static void DrawRope(SKCanvas canvas, SKPath line, float width)
    {
        // The core is 2 wider than the rope and gives it a dark outline. For a width of 10 it is
        // 12 wide, with a twist every 9 along the line, its strand 5.6 and its light 2 wide.
        using var core = Paints.Stroke(Rope.Darkest, width + 2);
        using var strand = Paints.Stroke(Rope.ColorAt(.6f), width * .56f);
        using var light = Paints.Stroke(Rope.ColorAt(.92f), width * .2f);
        canvas.DrawPath(line, core);
        foreach (var (place, angle) in Shapes.Along(line, width * .9f))
        {
            using var twist = Shapes.Place("M-.36 .22L.36 -.22", place, width, angle);
            canvas.DrawPath(twist, strand);
            canvas.DrawPath(twist, light);
        }
    }

    /// <summary>A red and white swim ring. In a flat box it lies on the water.</summary>
    /// <param name="thickness">The width of its tube.</param>
    public static void DrawRing(SKCanvas canvas, SKRect box, float thickness)
    {
        const int stripes = 4;
        using var outer = Cuts.Oval(box);
        // The thickness has to stay below half the box's shorter side, or no hole is left.
        using var hole = Cuts.Oval(box.Shrink(thickness));
        using var ring = Shapes.Subtract(outer, hole);
        Piece.Draw(canvas, ring, Material.Pearl, thickness / 2);
        for (int stripe = 0; stripe < stripes; stripe++)
        {
            // Coral fills .27 to .73 of each quarter, so the first stripe runs from about 24 to 66
            // degrees. The wedge's corners lie twice as far out as the ring's edge, so its
            // straight outer side doesn't cut into the ring.
            using var wedge = Shapes.Polygon(box.Center(), Reach(stripe + .27f), Reach(stripe + .73f));
            // The whole ring is drawn again and clipped, so that its rounding runs on unbroken
            // from white to red.
            Layers.Clipped(canvas, wedge, () => Piece.Draw(canvas, ring, Coral, thickness / 2));
        }

        // Width and height scale separately, so in a flat box the stripes flatten with the ring.
        SKPoint Reach(float quarters) => new(
            box.MidX + box.Width * MathF.Cos(quarters * MathF.PI / 2),
            box.MidY + box.Height * MathF.Sin(quarters * MathF.PI / 2));
    }

    /// <summary>Rows of small waves, as on a sea chart.</summary>
    public static void DrawRipples(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var paint = Paints.Stroke(color, 3);
        // Rows are 44 apart: an area 120 high gets three, at 20, 64 and 108 below its top. Odd
        // rows start 55 further right, half the distance between waves. Only a wave's start is
        // checked, so the last one may run past the right edge.
        for (int row = 0; row * 44 < area.Height; row++)
        {
            for (float x = area.Left + row % 2 * 55; x < area.Right; x += 110)
            {
                using var wave = Shapes.Place("M0 0Q8 10 16 0Q24 10 32 0Q40 10 48 0",
                    new SKPoint(x, area.Top + 20 + row * 44), 1);
                canvas.DrawPath(wave, paint);
            }
        }
    }

    public static void DrawLogo(SKCanvas canvas, SKRect box)
    {
        // Both lines are placed by shares of the height. At 100, the first spans 22 to 50 and the
        // second 57 to 87, which leaves 7 between them.
        float height = box.Height;
        Heading.Draw(canvas, "FOGBANK",
            Shapes.Box(box.MidX, box.Top + height * .36f, box.Width * .92f, height * .28f), .16f);
        Golden.Draw(canvas, "ISLES", Shapes.Box(box.MidX, box.Top + height * .72f, box.Width * .66f, height * .3f));
    }
}
