/*
 * Paints the plants, shells, pearls, bubbles and chest of the reef, for symbols and effects as
 * well as for the scenery behind the reels. Each Draw method fits a fixed outline to the given
 * foot, centre or box, and takes its line widths from the size as well. Seabed lays the scenery
 * from far to near and lets DrawBanks set groups of plants on the sand. It puts an alpha before
 * the digits of its light colour, so that colour must be a # and six digits. Nothing is kept
 * between calls.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>What grows and lies on the reef. Each thing stands on its foot and is as high as its size.</summary>
internal static class Reef
{
    public static readonly Material Coral = Soft("#ff6a58");
    public static readonly Material Weed = Soft("#38c850");
    public static readonly Material Lilac = Soft("#b868f0");
    public static readonly Material Sponge = Soft("#ffb830");
    public static readonly Material Nacre =
        Material.Enamel("#582050", "#a85890", "#e898b8", "#ffd0d8", "#fff0ec", "#ffffff");
    public static readonly Material Rock = Material.Matte(
        Grain.Pebbled, "#200c38", "#4c2468", "#8c4490", "#d070a0", "#f8a0b0", "#ffd8d0");

    /// <summary>
    /// Takes away the reflection and sets a fixed highlight, whatever the colour brings with it.
    /// </summary>
    public static Material Soft(string color) => Material.Of(color) with { Highlight = .35f, Reflection = 0 };

    /// <summary>
    /// The branches grow upwards from (0, 0), so y is negative. The tallest ends at -92, and half
    /// the thickness of 12 brings it to about 98 of the 100 units that size stands for.
    /// </summary>
    public static void DrawCoral(SKCanvas canvas, SKPoint foot, float size, Material material, float lean = 0)
    {
        const string branches = "M0 -6Q2 -40 -2 -92M0 -18Q-34 -24 -38 -72M0 -26Q34 -32 36 -80M-26 -34Q-52 -34 -56 -52"
            + "M26 -40Q52 -36 57 -56M0 -52Q-18 -58 -20 -84M0 -60Q16 -64 18 -90";
        using var shape = Shapes.Place(Outlines.Thick(branches, 12), foot, size / 100, lean);
        using var pore = Paints.Fill(material.ColorAt(.82f).Fade(.7f));
        Piece.Draw(canvas, shape, material, size * .055f);
        // The fixed seed puts the pores at the same places at each drawing, so a redrawn coral
        // does not flicker.
        var random = new Random(3);
        var bounds = shape.Bounds;
        // The dots are spread over the whole bounding box, and the clip drops those that fall
        // between the branches.
        Layers.Clipped(canvas, shape, () =>
        {
            for (int i = 0; i < 160; i++)
            {
                canvas.DrawCircle(
                    bounds.Left + random.NextSingle() * bounds.Width,
                    bounds.Top + random.NextSingle() * bounds.Height,
                    size * .013f,
                    pore);
            }
        });
    }

    /// <summary>
    /// The five blades fan out from one foot. With a spread of 20 the outer ones lean 36 degrees;
    /// they are drawn first, shorter and darker, so the upright blade lies in front.
    /// </summary>
    public static void DrawWeed(SKCanvas canvas, SKPoint foot, float size, Material material, float spread = 20)
    {
        const string line = "M0 0C-14 -18 12 -32 0 -50S10 -82 2 -100";
        string blade = Outlines.Tapered(line, 5, 15, 17, 13, 1);
        using var vein = Paints.Stroke(material.ColorAt(.3f).Fade(.6f), size * .012f);
        foreach (var (angle, length) in ((float, float)[])[(-1.8f, .62f), (1.8f, .66f), (-.9f, .88f),
            (.9f, .86f), (0, 1)])
        {
            using var shape = Shapes.Place(blade, foot, size * length / 100, angle * spread);
            // Placed exactly like the blade, so that the vein runs along its middle.
            using var middle = Shapes.Place(line, foot, size * length / 100, angle * spread);
            Piece.Draw(canvas, shape, material.Darker(Math.Abs(angle) * .06f), size * .035f);
            canvas.DrawPath(middle, vein);
        }
    }

    /// <summary>
    /// The tall tube comes first and the two shorter ones lean out in front of it. Each mouth is
    /// placed like its tube and so stays on the tube's end.
    /// </summary>
    public static void DrawSponges(SKCanvas canvas, SKPoint foot, float size, Material material)
    {
        using var hole = Paints.Fill(material.ColorAt(.1f));
        foreach (var (angle, length) in ((float, float)[])[(-4, 1), (-28, .72f), (24, .8f)])
        {
            using var tube = Shapes.Place(
                "M-7 0Q-18 -50 -17 -90Q0 -106 17 -90Q18 -50 7 0Z", foot, size * length / 100, angle);
            using var mouth = Shapes.Place(Outlines.Oval(0, -88, 11, 5), foot, size * length / 100, angle);
            Piece.Draw(canvas, tube, material, size * .1f);
            canvas.DrawPath(mouth, hole);
        }
    }

    public static void DrawStarfish(SKCanvas canvas, SKPoint center, float radius, Material material, float angle = 12)
    {
        // Ten corners, 36 degrees apart, lie by turns at .88 and .33 of the radius, which makes
        // five arms. Growing the shape by .13 brings the tips to about the full radius. Taking off
        // 90 degrees puts the first arm at the top before angle tilts it.
        using var points = Shapes.Polygon([.. Enumerable.Range(0, 10).Select(index => center.Around(
            radius * (index % 2 == 0 ? .88f : .33f), float.DegreesToRadians(angle - 90 + index * 36)))]);
        using var shape = Shapes.Grow(points, radius * .13f);
        using var knob = Paints.Fill(material.ColorAt(.9f));
        Piece.Draw(canvas, shape, material, radius * .26f);
        for (int arm = 0; arm < 5; arm++)
        {
            // Four knobs on each arm, at .19 to .76 of the radius, shrink from .066 to .039 of it.
            for (int step = 1; step < 5; step++)
            {
                var place = center.Around(radius * step * .19f, float.DegreesToRadians(angle - 90 + arm * 72));
                canvas.DrawCircle(place, radius * (.075f - step * .009f), knob);
            }
        }
    }

    /// <summary>A fan of ribs that meet in the middle of the box's lower edge.</summary>
    public static void DrawScallop(SKCanvas canvas, SKRect box, Material material)
    {
        var hinge = new SKPoint(box.MidX, box.Bottom);
        // Goes from the outer ribs to the middle one, so each rib overlaps its outer neighbour and
        // the fan looks the same on both sides.
        foreach (int rib in (int[])[-4, 4, -3, 3, -2, 2, -1, 1, 0])
        {
            // The ribs are about 100 long and turn by up to 76 degrees, so the fan is about 200
            // wide and 100 high before it is fitted to the box.
            using var round = Shapes.Place("M0 0L-17 -84Q-15 -101 0 -101Q15 -101 17 -84Z", default, 1, rib * 19);
            // The fit comes after the turn. A box of 156 by 112 scales by .78 and 1.12, which
            // changes the fan as a whole and keeps the ribs meeting at the hinge.
            using var shape = Shapes.Transform(
                round, SKMatrix.CreateScaleTranslation(box.Width / 200, box.Height / 100, hinge.X, hinge.Y));
            Piece.Draw(canvas, shape, material.Darker(Math.Abs(rib) * .025f), Math.Min(7, box.Height * .07f));
        }
    }

    public static void DrawBubble(SKCanvas canvas, SKPoint center, float radius, string tint = "#b0f0ff")
    {
        var color = SKColor.Parse(tint);
        // Almost clear in the middle and strongest at the rim, so whatever was painted before
        // shows through.
        using var body = Paints.RadialGradient(
            center, radius, color.Fade(.05f), color.Fade(.08f), color.Fade(.2f), color.Fade(.75f));
        // The outline stays at least 1 wide, which matters below a radius of about 33.
        using var edge = Paints.Stroke(SKColors.White.Fade(.8f), Math.Max(1, radius * .03f));
        using var glint = Paints.Stroke(SKColors.White.Fade(.85f), radius * .09f);
        glint.StrokeCap = SKStrokeCap.Round;
        canvas.DrawCircle(center, radius, body);
        canvas.DrawCircle(center, radius, edge);
        // Skia counts angles clockwise from the right, so 205 to 247 degrees is the upper left.
        canvas.DrawArc(Shapes.Square(center, radius * .8f), 205, 42, false, glint);
    }

    public static void DrawPearl(SKCanvas canvas, SKPoint center, float radius)
    {
        // The bright spot lies .4 of the radius to the upper left. The far rim is then 1.4 radii
        // away, just where the gradient ends.
        using var body = Paints.RadialGradient(
            center.Around(radius * .4f, -2.2f),
            radius * 1.4f,
            [.. ((string[])["#ffffff", "#fff4b0", "#ffd040", "#e88c10", "#ffc850"]).Select(SKColor.Parse)]);
        using var edge = Paints.Stroke(SKColor.Parse("#6a3000"), Math.Max(1.2f, radius * .06f));
        // Comes before the body, so the glow shows only round the pearl.
        Rays.DrawGlow(canvas, center, radius * 1.5f, SKColor.Parse("#ffd860"));
        canvas.DrawCircle(center, radius, body);
        canvas.DrawCircle(center, radius, edge);
        Rays.DrawSparkle(canvas, center.Around(radius * .5f, -2.2f), radius * .55f);
    }

    /// <summary>An open chest, heaped with pearls.</summary>
    public static void DrawChest(SKCanvas canvas, SKRect box, Material wood)
    {
        // Widths and pearls go by this hundredth of the box's width, so the pearls stay round in a
        // box that is not square.
        float unit = box.Width / 100;
        Piece.Draw(canvas, "M14 50L8 18Q10 4 26 4H74Q90 4 92 18L86 50Z", box, Material.Gold, 3 * unit);
        Piece.Draw(canvas, "M20 50L15 20Q16 11 28 11H72Q84 11 85 20L80 50Z", box, wood.Darker(.25f), 2 * unit);
        // The inner lid is already painted, and the front follows. It starts at 52 and covers the
        // feet of the lowest pearls, so they seem to lie inside.
        foreach (var (x, y) in ((float, float)[])[(50, 31), (38, 38), (62, 38), (24, 47), (76, 47), (41, 48), (58, 48)])
        {
            DrawPearl(canvas, new SKPoint(box.Left + x * unit, box.Top + y * box.Height / 100), 9 * unit);
        }
        Piece.Draw(canvas, "M8 52H92L86 94H14Z", box, wood, 4 * unit);
        Piece.Draw(canvas, "M5 50H95V59H82L79 95H69L71 59H29L31 95H21L18 59H5Z", box, Material.Gold, 2.5f * unit);
        Piece.Draw(canvas, "M41 54H59V68L50 76L41 68Z", box, Material.Gold, 3 * unit);
    }

    /// <summary>Rocks and corals, far and near, in the water that has been painted.</summary>
    public static Scenery Seabed(Scenery water, string light, string far, string sand, string shade) => water
        .Clouds(0, .3f, "#50" + light[1..], stretch: 7)
        .Shafts(.3f, -.25f, "#80" + light[1..], 80, 110)
        .Blurred(4, distance => distance.Hills(.62f, .14f, 3, far, far).Row(.66f, .24f, far, "coral", "algae"))
        .Haze(.7f, .2f, "#50" + light[1..])
        .Hills(.8f, .04f, 5, sand, shade)
        .Paint(DrawBanks)
        .Bubbles(50, 4)
        .Vignette("#70001038");

    private static void DrawBanks(SKCanvas canvas, SKRect screen)
    {
        // The shorter side sets the sizes, while x is a share of the width. A wide screen spreads
        // the groups out but does not enlarge them.
        float unit = Math.Min(screen.Width, screen.Height);
        // Even places get one set of colours and odd places the other, so the kinds alternate in
        // this order and not from left to right.
        foreach (var (index, x) in ((float[])[.03f, .97f, .3f, .5f, .68f, .865f]).Index())
        {
            var foot = new SKPoint(x * screen.Width, screen.Height * .86f);
            SKPoint Beside(float way) => foot + new SKPoint(way * unit, 0);
            DrawWeed(canvas, Beside(.03f), unit * .46f, index % 2 == 0 ? Weed : Soft("#20b8a0"), 9);
            DrawCoral(canvas, Beside(-.04f), unit * .25f, index % 2 == 0 ? Coral : Lilac, -8);
            DrawSponges(canvas, Beside(.07f), unit * .17f, index % 2 == 0 ? Sponge : Soft("#ff68b0"));
            // Painted last, with its middle at the foot, so the rock hides where the plants begin.
            Piece.Draw(
                canvas,
                "M0 100Q2 30 24 30Q36 -6 58 12Q92 4 100 100Z",
                Shapes.Box(foot.X, foot.Y, unit * .28f, unit * .08f),
                Soft("#5868b0"),
                unit * .02f);
        }
    }
}
