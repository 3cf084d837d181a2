/*
 * Draws the garden's props and the prize ribbons for the machine's symbols, popups, ring and
 * background. The methods are static, keep no state between calls and fit their drawing to the box
 * or centre that they are given. Small pieces build larger ones: DrawPaw marks the rosette and the
 * bowl, and DrawFire and DrawDollar make up the burning dollar and the fireball. Rainbow is shared
 * beyond drawing, as the raise popup takes its number of pictures from it.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The things that lie around the puppy's garden and hang in it.</summary>
internal static class Yard
{
    /// <summary>
    /// It must stay above Rainbow, which copies it during initialisation and would otherwise hold a
    /// null.
    /// </summary>
    public static readonly Material Yellow =
        Material.Enamel("#4a2800", "#986000", "#dca000", "#ffd21c", "#ffe860", "#fff8b8");

    /// <summary>
    /// The order is that of the bands from the outside in. The length matters too: six colours go
    /// into a rosette's 18 pleats exactly three times, so no two alike meet where the circle
    /// closes.
    /// </summary>
    public static readonly Material[] Rainbow =
        [Material.Ruby, Material.Amber, Yellow, Material.Emerald, Material.Sapphire, Material.Violet];

    /// <summary>A bone that fills its box; the shaft is thick enough for words.</summary>
    public static readonly Cut Bone = box =>
    {
        // On a plate of 176 by 54 a knob has a radius of about 16.7. The shaft starts that far in
        // from each end and is about 45 high. The knobs at one end overlap, as four radii are more
        // than the height.
        float knob = box.Height * .31f;
        var shape = Shapes.Rectangle(SKRect.Inflate(box, -knob, -box.Height * .08f));
        foreach (var corner in box.Shrink(knob).Corners())
        {
            // The old shape is disposed once the union has been made from it. The last union is
            // not, as it goes to the caller.
            using var rest = shape;
            using var round = Shapes.Circle(corner, knob);
            shape = Shapes.Union(rest, round);
        }
        return shape;
    };

    private const string Paw =
        "M50 46C66 46 70 60 80 70C92 84 80 100 66 96Q50 90 34 96C20 100 8 84 20 70C30 60 34 46 50 46Z"
        + "M0 44a11 15 0 1 0 22 0a11 15 0 1 0 -22 0ZM23 19a12 17 0 1 0 24 0a12 17 0 1 0 -24 0Z"
        + "M53 19a12 17 0 1 0 24 0a12 17 0 1 0 -24 0ZM78 44a11 15 0 1 0 22 0a11 15 0 1 0 -22 0Z";

    private static readonly Lettering Dollar = new(
        Fonts.TitanOne,
        new SolidStyle(Material.PolishedGold) { Rim = Material.Ruby.Darker(.3f), RimWidth = 5, Bevel = 9, Depth = 4 });

    public static void DrawPaw(SKCanvas canvas, SKRect box, SKColor color)
    {
        using var print = Shapes.FromSvg(Paw, box);
        using var paint = Paints.Fill(color);
        canvas.DrawPath(print, paint);
    }

    public static void DrawDollar(SKCanvas canvas, SKRect box) => Dollar.DrawByInk(canvas, "$", box);

    /// <summary>A fire that stands on nothing: its foot is round, and as soft as its sides.</summary>
    /// <param name="time">The flames repeat after 1.</param>
    public static void DrawFire(SKCanvas canvas, SKRect box, float time = 0)
    {
        // The flames are first painted whole, then copied row by row into a second picture, where
        // the lower rows are squeezed towards the middle. The box's own place is used only for the
        // final drawing.
        using var flames = Picture.Draw(box.Width, box.Height, layer =>
            Vapour.DrawFlames(layer, SKRect.Create(box.Size), Material.Fire, time));
        using var fire = Picture.Draw(box.Width, box.Height, layer =>
        {
            float round = box.Width * .42f;
            for (int y = 0; y < box.Height; y++)
            {
                // Measures from the foot to the row's middle, as a share of the rounding and at
                // most 1. In a box of 60 by 64 the rounding is 25.2, so rows 0 to 38 keep their
                // width. The last row gets .5 / 25.2, about .02, and by the circle's formula
                // shrinks to about a fifth, some 12 wide.
                float above = Math.Min(1, (box.Height - y - .5f) / round);
                var row = SKRect.Create(0, y, box.Width, 1);
                layer.DrawImage(flames, row,
                    SKRect.Inflate(row, -box.Width / 2 * (1 - MathF.Sqrt(above * (2 - above))), 0), Picture.Smooth);
            }
        });
        canvas.DrawImage(fire, box.Left, box.Top, Picture.Smooth);
    }

    /// <param name="time">The flames repeat after 1.</param>
    public static void DrawBurningDollar(SKCanvas canvas, SKRect box, float time = 0)
    {
        DrawFire(canvas, SKRect.Inflate(box, -2, -box.Height * .06f), time);
        // The glow lies between fire and dollar and shares the dollar's centre, 62% of the way
        // down, so that the sign stands out from the flames.
        Rays.DrawGlow(canvas, new SKPoint(box.MidX, box.Top + box.Height * .62f), box.Width / 2,
            SKColor.Parse("#e0ff9010"));
        DrawDollar(canvas, Shapes.Box(box.MidX, box.Top + box.Height * .62f, box.Width * .76f, box.Height * .6f));
    }

    /// <summary>The burning dollar by itself, where its fire stands on nothing.</summary>
    public static void DrawFireball(SKCanvas canvas, SKRect box)
    {
        // No time is passed, so this is a still picture of the flames at 0.
        DrawFire(canvas, box);
        DrawDollar(canvas, Shapes.Box(box.MidX, box.Top + box.Height * .64f, box.Width * .5f, box.Height * .5f));
    }

    /// <summary>A hanging satin ribbon with a swallowtail.</summary>
    /// <param name="hem">The colour of its edges.</param>
    public static void DrawRibbon(SKCanvas canvas, SKRect box, Material satin, Material hem)
    {
        using var shape = Shapes.Polygon(
            new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right, box.Bottom),
            new(box.MidX, box.Bottom - box.Width * .42f), new(box.Left, box.Bottom));
        using var sheen = Paints.VerticalGradient(
            box.Top, box.Bottom, [.. ((float[])[.26f, .52f, .64f, .5f, .42f, .5f, .62f, .44f]).Select(satin.ColorAt)]);
        // The stroke of 7 is clipped to the ribbon, so 3.5 of it shows as the hem. The dark
        // outline has to follow without the clip, as it covers the hem's outer edge.
        using var edge = Paints.Stroke(hem.ColorAt(.7f), 7);
        using var outline = Paints.Stroke(satin.Darkest, 2);
        canvas.DrawPath(shape, sheen);
        Piece.Sink(canvas, shape, 9, .35f);
        Layers.Clipped(canvas, shape, () => canvas.DrawPath(shape, edge));
        canvas.DrawPath(shape, outline);
    }

    /// <summary>The pleated head of a prize ribbon.</summary>
    public static void DrawRosette(SKCanvas canvas, SKPoint center, float radius, params Material[] pleats)
    {
        const int count = 18;
        for (int pleat = 0; pleat < count; pleat++)
        {
            // A pleat is drawn for a radius of 1, and its tip reaches .99. At its widest it spans
            // about 25 degrees for a step of 20, so neighbours overlap without gaps. At least one
            // material is needed, or the remainder divides by zero.
            using var petal = Shapes.Place("M0 0L.86 -.19Q1.12 0 .86 .19Z", center, radius, pleat * 360f / count);
            Piece.Draw(canvas, petal, pleats[pleat % pleats.Length], radius * .05f);
        }
        // The golden ball covers the points where the pleats meet, and so comes after them.
        Piece.DrawBall(canvas, center, radius * .56f, Material.Gold);
        DrawPaw(canvas, Shapes.Square(center, radius * .36f), SKColor.Parse("#7a3404"));
    }

    public static void DrawBall(SKCanvas canvas, SKRect box)
    {
        float radius = Math.Min(box.Width, box.Height) * .46f;
        using var ball = Shapes.Circle(box.Center(), radius);
        // The seams end about 1.06 radii from the centre, just outside the ball, so that the clip
        // cuts them at its edge.
        using var seams = Shapes.Place("M-.75 -.75Q-.05 0 -.75 .75M.75 -.75Q.05 0 .75 .75", box.Center(), radius, 28);
        using var felt = Paints.Stroke(SKColor.Parse("#fffff0"), radius * .12f);
        Solid.Draw(canvas, ball,
            new SolidStyle(Material.Of("#b4e014") with { Highlight = .3f }) { Bevel = radius * .9f });
        Layers.Clipped(canvas, ball, () => canvas.DrawPath(seams, felt));
    }

    public static void DrawBowl(SKCanvas canvas, SKRect box)
    {
        float size = Math.Min(box.Width, box.Height);
        // The meat goes first, so that the bowl hides its lower end. At a size of 100 the meat
        // reaches 22 below the middle, and the bowl starts at 3.
        Motif.Icon("meat-on-bone").Draw(canvas, Shapes.Box(box.MidX, box.MidY - size * .15f, size * .74f, size * .74f));
        var bowl = Shapes.Box(box.MidX, box.MidY + size * .24f, size * .98f, size * .42f);
        Piece.Draw(canvas, "M12 0Q50 22 88 0L100 80Q50 120 0 80Z", bowl, Material.Sapphire, size * .07f);
        DrawPaw(canvas, Shapes.Square(new SKPoint(bowl.MidX, bowl.MidY + size * .03f), size * .12f), SKColors.White);
    }

    public static void DrawRainbow(SKCanvas canvas, SKPoint center, float radius, float band, float opacity = 1)
    {
        foreach (var (index, color) in Rainbow.Index())
        {
            // Each band is half a unit wider than the step between them, so that no gap shows. The
            // radius is that of the outermost band's middle; the sixth lies five bands further in.
            using var paint = Paints.Stroke(color.ColorAt(.6f).Fade(opacity), band + .5f);
            canvas.DrawCircle(center, radius - index * band, paint);
        }
    }

    public static void DrawFence(SKCanvas canvas, SKRect box, Material paint)
    {
        // The rails stick out 10 at both ends, and the pickets are drawn over them.
        foreach (float share in (float[])[.35f, .75f])
        {
            Piece.Draw(canvas, Shapes.Box(box.MidX, box.Top + share * box.Height, box.Width + 20, box.Height * .1f),
                paint, 2);
        }
        // The count is rounded down, so pickets grow a little to fill the width. A fence of 900 by
        // 120 has 900 / 40.8, so 22 pickets, and 32% of each place stays open as the gap.
        foreach (var place in box.Split((int)(box.Width / (box.Height * .34f))))
        {
            Piece.Draw(canvas, "M50 0L100 12V100H0V12Z", SKRect.Inflate(place, -place.Width * .16f, 0), paint, 3);
        }
    }
}
