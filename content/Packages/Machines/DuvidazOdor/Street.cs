/*
 * Paints the backgrounds from code: the street for the two games, and the river with its bridge
 * for the respins. Paint works from back to front through a Scenery: sky, far town, ground, shops,
 * lanterns, and then haze of light and a dark rim. An Hour carries the colours, so dusk and
 * midnight share one drawing. Places are mostly shares of the screen. The private methods each
 * draw one layer, and DrawShops calls DrawShop for each house.
 */
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>The street that the parade goes down, with shops on both sides and strings of lanterns across.</summary>
internal static class Street
{
    /// <summary>
    /// Colours must be written as # and six digits, because Paint cuts off the # and puts an alpha
    /// in front. Night is the least strength of the tint that DrawShops lays over the houses.
    /// Records compare an array by reference, so an Hour with the same colours in a new array is
    /// not equal to this one.
    /// </summary>
    public sealed record Hour(string[] Sky, string Far, string Wall, string Window, float Night);

    public static readonly Hour Dusk =
        new(["#2c1a6c", "#8c2c80", "#f0605c", "#ffb060"], "#7c2c6c", "#b8402c", "#ffd468", .02f);
    public static readonly Hour Midnight =
        new(["#03041c", "#0c1048", "#281c7c", "#5c2c9c"], "#1c1850", "#4c3078", "#ffd070", .42f);

    public static void Paint(Scenery scenery, Hour hour)
    {
        // The last colour is given twice, so the sky ends in an even band and not in a gradient
        // that runs on to the foot.
        scenery.Sky([.. hour.Sky, hour.Sky[^1]]);
        // Only the Midnight instance, or a copy that shares its Sky array, gets stars and
        // fireworks; any other hour gets clouds.
        if (hour == Midnight)
        {
            scenery.Stars(200, 6, .5f).Paint((canvas, screen) =>
            {
                DrawFirework(canvas, At(screen, .1f, .2f), screen.Height * .15f, "#ffd860");
                DrawFirework(canvas, At(screen, .9f, .15f), screen.Height * .17f, "#ff70b0");
                DrawFirework(canvas, At(screen, .2f, .1f), screen.Height * .09f, "#70e8ff");
                DrawFirework(canvas, At(screen, .82f, .3f), screen.Height * .09f, "#90ffb0");
            });
        }
        else
        {
            scenery.Clouds(0, .5f, "#70ffd0c0", seed: 7);
        }
        scenery
            .Blurred(2, far => far.Thing(Motif.Emblem("pagoda", Glaze.Vermilion), .5f, .76f, .6f, "#c0" + hour.Far[1..])
                .Row(.77f, .2f, hour.Far, "pagoda", "asian-lantern", "pagoda"))
            .Haze(.72f, .2f, "#60" + hour.Sky[^1][1..])
            .Paint((canvas, screen) =>
            {
                DrawGround(canvas, screen, hour);
                foreach (int side in (int[])[-1, 1])
                {
                    DrawShops(canvas, screen, side, hour);
                }
                // The lower string is smaller and drawn first, so it seems farther off; the larger
                // one hangs over it. On a screen 720 high their lanterns are about 23 and 33 wide.
                foreach (var (height, sag, size) in (ReadOnlySpan<(float, float, float)>)[(.2f, .05f, .032f),
                    (.1f, .07f, .046f)])
                {
                    DrawLanterns(canvas, screen, height, sag, size);
                }
            })
            .Bokeh(16, 5, "#ffd070", "#ff8050")
            .Vignette("#70000010");
    }

    /// <summary>Behind the respins: the river outside the town, where the fish live.</summary>
    public static void PaintRiver(Scenery scenery) => scenery
        .Sky("#041030", "#0c3468", "#2080a0", "#60c8c0")
        .Stars(180, 9, .4f)
        .Sun(.88f, .2f, .07f, "#fff4d0")
        .Clouds(.05f, .45f, "#40c0e8ff", seed: 3)
        .Blurred(2,
            far => far.Mountains(.62f, .3f, 5, "#286890", "#103858")
                .Row(.62f, .12f, "#0c2c4c", "pagoda", "asian-lantern"))
        .Haze(.62f, .12f, "#6080e0e0")
        .Water(.61f, "#2090a8", "#042444", "#70e0ffff")
        .Glow(.88f, .72f, .2f, "#80fff0c0")
        .Bokeh(14, 8, "#ffd070", "#70e8ff")
        .Vignette("#70000018");

    /// <summary>A lacquered bridge that leaps over the river; its ends are seen beside the reels.</summary>
    public static void DrawBridge(SKCanvas canvas, SKRect box)
    {
        // The ends lie 40 outside the box, so they are out of sight. The control point is 320
        // above them, and a quadratic curve rises half as far, so the crown is 160 higher. Lift
        // moves the whole curve up, which keeps the rails parallel to the deck. Invariant matters:
        // a culture with decimal commas would spoil the path.
        string Arch(float lift) =>
            Invariant($"M{box.Left - 40} {box.Bottom - 150 - lift}Q{box.MidX} {box.Bottom - 470 - lift} {box.Right + 40} {box.Bottom - 150 - lift}");
        using var deck = Shapes.FromSvg(Arch(0));
        using var rail = Shapes.FromSvg(Arch(74));
        using var lowerRail = Shapes.FromSvg(Arch(36));
        // A post every 74 along the deck. The remainder of 1 puts lanterns on posts 1, 4, 7 and so
        // on, and leaves the first post bare.
        foreach (var (index, (place, _)) in Shapes.Along(deck, 74).Index())
        {
            Posts.DrawBanded(canvas, new SKRect(place.X - 8, place.Y - 92, place.X + 8, place.Y + 4), Glaze.Vermilion,
                Material.Gold, .08f, .94f);
            if (index % 3 == 1)
            {
                Garland.DrawLantern(canvas, Shapes.Box(place.X, place.Y - 122, 34, 40), Glaze.Yellow, Material.Gold);
            }
        }
        // Drawn after the posts, so the rails run across them and the deck, 30 thick, hides their
        // feet.
        Tubes.Draw(canvas, lowerRail, 9, Glaze.Vermilion);
        Tubes.Draw(canvas, rail, 14, Glaze.Vermilion);
        Tubes.Draw(canvas, deck, 30, Material.DarkWood);
    }

    /// <summary>
    /// Turns shares of the screen into a point, counted from 0,0. Shares below 0 or above 1 are
    /// fine and lie outside, as the ends of the lantern strings do.
    /// </summary>
    private static SKPoint At(SKRect screen, float x, float y) => new(screen.Width * x, screen.Height * y);

    public static void DrawFirework(SKCanvas canvas, SKPoint center, float radius, string color)
    {
        var light = SKColor.Parse(color);
        Rays.DrawGlow(canvas, center, radius * 1.2f, light.Fade(.35f));
        // Long and short rays take turns. The count has to be even, or two long ones would meet
        // where the circle closes.
        for (int ray = 0; ray < 26; ray++)
        {
            float angle = ray * MathF.Tau / 26, length = radius * (ray % 2 == 0 ? 1 : .72f);
            using var trail = Paints.Stroke(light, radius * .022f);
            // The trail is clear near the centre, takes its colour at .6 of the radius and turns
            // white at the rim. Short rays stop at .72, so they end before the white, and the glow
            // at their tip supplies it.
            trail.Shader = SKShader.CreateRadialGradient(center, radius, [light.Fade(0), light, SKColors.White],
                [.1f, .6f, 1], SKShaderTileMode.Clamp);
            canvas.DrawLine(center.Around(radius * .2f, angle), center.Around(length, angle), trail);
            Rays.DrawGlow(canvas, center.Around(length, angle), radius * .07f, SKColors.White);
        }
    }

    private static void DrawGround(SKCanvas canvas, SKRect screen, Hour hour)
    {
        float top = screen.Height * .74f;
        var (near, far) = (SKColor.Parse("#1c1030"), SKColor.Parse(hour.Wall));
        using var stone = Paints.VerticalGradient(top, screen.Height, far, Colors.Mix(far, near, .6f), near);
        using var joint = Paints.Stroke(near.Fade(.4f), 2);
        canvas.DrawRect(0, top, screen.Width, screen.Height - top, stone);
        // The 29 joints are 26 apart at the far edge and 190 at the near one, so they fan out
        // towards the viewer.
        for (int line = -14; line <= 14; line++)
        {
            canvas.DrawLine(screen.MidX + line * 26, top, screen.MidX + line * 190, screen.Height, joint);
        }
        // The steps between the cross joints grow, .1, .16, .24 and .3, as rows of stones do when
        // they come closer.
        foreach (float share in (float[])[.06f, .16f, .32f, .56f, .86f])
        {
            canvas.DrawLine(0, top + share * (screen.Height - top), screen.Width,
                top + share * (screen.Height - top), joint);
        }
    }

    /// <summary>Two storeys of shops that come towards the viewer at one edge of the screen.</summary>
    private static void DrawShops(SKCanvas canvas, SKRect screen, int side, Hour hour)
    {
        // Sizes of details are given for a screen 720 high, and unit scales them to the real one.
        float unit = screen.Height / 720, edge = side < 0 ? screen.Left : screen.Right;
        (float From, float To, float Top, float Foot)[] houses = [(.42f, .56f, .44f, .77f), (.24f, .44f, .3f, .82f),
            (-.02f, .27f, .1f, .92f)];
        // Measures inwards from the edge of the given side: share 0 is the edge and 1 the middle.
        // On a screen 1600 wide, .27 is 216 from either edge.
        float X(float share) => edge - side * share * screen.Width * .5f;
        var wood = Material.Of(hour.Wall);
        foreach (var (index, (from, to, top, foot)) in houses.Index())
        {
            // On the right side a larger share lies farther left, so the two ends are sorted;
            // otherwise the rectangle would be turned inside out.
            var house = new SKRect(Math.Min(X(from), X(to)), screen.Height * top, Math.Max(X(from), X(to)),
                screen.Height * foot);
            // Farther houses sink deeper into the colour of the sky: .26, .14 and .02 at dusk,
            // .66, .54 and .42 at midnight. The seeds are 0, 1, 2 on the left and 2, 3, 4 on the
            // right, so houses that face each other get different signs.
            Layers.Tinted(canvas, SKColor.Parse(hour.Sky[0]).Fade(hour.Night + (2 - index) * .12f),
                () => DrawShop(canvas, house, wood, hour, unit * (.6f + index * .2f), index + (side + 1)));
        }
    }

    private static void DrawShop(SKCanvas canvas, SKRect house, Material wood, Hour hour, float unit, int seed)
    {
        var light = SKColor.Parse(hour.Window);
        Material[] signs = [Material.Ebony, Glaze.Vermilion, Glaze.Peacock];
        Piece.Draw(canvas, house, wood.Darker(.16f), 3, 0);
        float storey = house.Height * .5f;
        // Floor 0 is the upper one. The lower floor comes second, so its roof, which starts 8
        // units above its wall, covers the seam between the storeys.
        for (int floor = 0; floor < 2; floor++)
        {
            var wall = SKRect.Create(house.Left, house.Top + floor * storey, house.Width, storey);
            // The upper window is shorter, .44 of a storey against .6, and ends at .8 of it, clear
            // of the roof below.
            var window = SKRect.Create(wall.Left + wall.Width * .12f, wall.Top + storey * .36f, wall.Width * .76f,
                storey * (floor == 0 ? .44f : .6f));
            using var glow = Paints.VerticalGradient(window.Top, window.Bottom, light,
                Colors.Mix(light, SKColor.Parse("#e06020"), .5f));
            canvas.DrawRect(window, glow);
            Rays.DrawGlow(canvas, window.Center(), window.Width * .8f, light.Fade(.35f));
            Walls.DrawLattice(canvas, window, new SKSize(24 * unit, 26 * unit), wood.Darker(.3f), 4 * unit);
            Roofs.DrawSwept(canvas,
                SKRect.Create(wall.Left - 26 * unit, wall.Top - 8 * unit, wall.Width + 52 * unit, 44 * unit),
                Glaze.Peacock.Darker(.14f), Material.Bronze);
        }
        foreach (int side in (int[])[-1, 1])
        {
            var banner = Shapes.Box(house.MidX + side * house.Width * .42f, house.Top + storey * 1.62f, 17 * unit,
                storey * .56f);
            Piece.Draw(canvas, banner, Glaze.Vermilion.Darker(.05f), 2, 2);
            foreach (var mark in banner.Shrink(3 * unit).Split(1, 4))
            {
                Ornament.Paint(canvas, "knot", Shapes.Square(mark.Center(), 5 * unit), Material.Gold.ColorAt(.72f));
            }
        }
        // Hangs at .26 of the lower storey, after the roofs and windows are done, so it lies over
        // them.
        var sign = Shapes.Box(house.MidX, house.Top + storey + storey * .26f, house.Width * .5f, 22 * unit);
        Plaque.DrawDark(canvas, sign, Cuts.Round(3), Material.Gold, 3 * unit, signs[seed % signs.Length]);
        for (int mark = 0; mark < 3; mark++)
        {
            // The seed shifts the start, but each sign still shows all three ornaments: seed 4
            // gives lotus, circling-fish, knot.
            Ornament.Paint(canvas, ((string[])["knot", "lotus", "circling-fish"])[(seed + mark) % 3],
                Shapes.Box(sign.Left + sign.Width * (.25f + mark * .25f), sign.MidY, 13 * unit, 13 * unit),
                Material.Gold.ColorAt(.7f));
        }
    }

    private static void DrawLanterns(SKCanvas canvas, SKRect screen, float height, float sag, float size)
    {
        float width = size * screen.Height;
        // The cord starts and ends 2 hundredths outside the screen, so its ends aren't seen.
        using var line = Shapes.Sag(At(screen, -.02f, height), At(screen, 1.02f, height), sag * screen.Height);
        using var cord = Paints.Stroke(SKColor.Parse("#401020"), 2);
        canvas.DrawPath(line, cord);
        // The spacing follows the size, 2.1 widths from one to the next, so larger lanterns are
        // fewer. Each hangs with its top .05 of a width below the cord, since its middle is .6
        // down and it is 1.1 high.
        foreach (var (place, _) in Shapes.Along(line, width * 2.1f))
        {
            Garland.DrawLantern(canvas, Shapes.Box(place.X, place.Y + width * .6f, width, width * 1.1f),
                Glaze.Vermilion, Material.Gold);
        }
    }
}
