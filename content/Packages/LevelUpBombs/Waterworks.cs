/*
 * Holds the drawings, materials and letterings that the promotion's screens and figures share. The
 * Draw methods paint on the canvas they are given, from back to front, while Water and Lamp return
 * limbs for the animation to move. Some measures are agreed with the panel: DrawTubeFront expects
 * a box 26 taller than the water, and Wavelength must match both the outline in Water and the
 * distance that the figure travels.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.LevelUpBombs;

/// <summary>The stuff of a pump room: sea-green tiles, copper pipes, glass tubes and enamel lamps.</summary>
internal static class Waterworks
{
    public const float TubeWidth = 104;

    /// <summary>The length of a wave, after which the water's outline repeats.</summary>
    public const float Wavelength = 80;

    public static readonly Material Teal =
        Material.Enamel("#01161c", "#03303a", "#07505c", "#0e7884", "#30acb0", "#98e8e0");

    /// <summary>Without a grain, which would make the large pictures slow to load.</summary>
    public static readonly Material Copper = Material.Copper with { Grain = null };

    public static readonly Lettering Foam = new(Fonts.Chewy, new SolidStyle(Material.Aqua with { FaceTone = .8f })
    {
        Bevel = 8,
        Rim = Material.Sapphire,
        RimWidth = 7,
        OutlineWidth = 4,
        Depth = 8,
        Gloss = .3f,
    })
    { Spacing = .1f };

    public static readonly TextStyle Pale = TextStyle.Button with { Bottom = "#c8fff4", OutlineColor = "#02222a" };

    /// <param name="pipes">Their courses in SVG's notation, from the picture's middle.</param>
    public static void DrawRoom(SKCanvas canvas, SKSize size, string[] pipes, SKPoint[] valves)
    {
        var all = SKRect.Create(size);
        canvas.Clear(Teal.Darkest);
        // A fixed seed, so that each run lays the same pattern of tiles.
        var random = new Random(4);
        for (int row = 0; row * 48 < size.Height; row++)
        {
            // Odd rows begin 48 to the left, half a tile, which makes the joints alternate as in a
            // brick wall.
            for (float x = row % 2 * -48; x < size.Width; x += 96)
            {
                float tone = .34f + random.Next(4) * .03f;
                using var glaze = Paints.VerticalGradient(
                    row * 48, row * 48 + 48, Teal.ColorAt(tone + .08f), Teal.ColorAt(tone), Teal.ColorAt(tone - .04f));
                canvas.DrawRoundRect(x + 1.5f, row * 48 + 1.5f, 93, 45, 6, 6, glaze);
            }
        }
        // Laid over the tiles but under the pipes, which therefore keep their full brightness.
        using var depth = Paints.VerticalGradient(
            0, size.Height, SKColors.Black.Fade(.55f), SKColors.Black.Fade(0), SKColors.Black.Fade(.5f));
        canvas.DrawRect(all, depth);
        // From here on the origin is the picture's middle, as the pipes and valves require. The
        // rectangle above is in the old coordinates, so whatever fills the whole picture has to
        // come earlier.
        canvas.Translate(all.MidX, all.MidY);
        foreach (string course in pipes)
        {
            using var pipe = Shapes.FromSvg(course);
            Tubes.Draw(canvas, pipe, 30, Copper);
            foreach (var (place, angle) in Shapes.Along(pipe, 190))
            {
                // Each band is 42 across a pipe of 30, so it stands out by 6 on either side.
                Layers.Turned(canvas, place, angle, () =>
                    Piece.Draw(canvas, Shapes.Box(place.X, place.Y, 14, 42), Material.Gold, 4, 4));
            }
        }
        foreach (var valve in valves)
        {
            DrawValve(canvas, valve, 40);
        }
    }

    public static void DrawLogo(SKCanvas canvas, SKRect box)
    {
        foreach (var (x, y, size) in ((float, float, float)[])
            [(.1f, .7f, 20), (.17f, .88f, 11), (.9f, .66f, 15), (.85f, .86f, 22), (.95f, .86f, 8)])
        {
            DrawBubble(canvas, new SKPoint(box.Left + box.Width * x, box.Top + box.Height * y), size);
        }
        Foam.DrawByInk(
            canvas, "HIGH WATER",
            Shapes.Box(box.MidX, box.Top + box.Height * .28f, box.Width * .95f, box.Height * .46f), .14f);
        (Foam with { Style = Foam.Style with { Face = Material.PolishedGold, Rim = Material.Ruby } })
            .DrawByInk(canvas, "GIFTS",
                Shapes.Box(box.MidX, box.Top + box.Height * .72f, box.Width * .6f, box.Height * .42f));
    }

    public static void DrawBubble(SKCanvas canvas, SKPoint center, float radius)
    {
        // The first two hex digits are opacity: 16 of 255 in the middle, 48 between and 208 at the
        // rim, so that the bubble looks hollow.
        using var skin = Paints.RadialGradient(
            center, radius, SKColor.Parse("#10c4fff6"), SKColor.Parse("#30c4fff6"), SKColor.Parse("#d0c4fff6"));
        using var glint = Paints.Fill(SKColors.White);
        canvas.DrawCircle(center, radius, skin);
        canvas.DrawCircle(center.X - radius * .35f, center.Y - radius * .4f, radius * .2f, glint);
    }

    /// <summary>A pressure gauge, on whose face a number can stand.</summary>
    public static void DrawGauge(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        Plaque.Draw(canvas, box, Cuts.Oval, Material.Gold, radius * .14f, () =>
        {
            using var face = Paints.RadialGradient(box.Center(), radius, Teal.ColorAt(.55f), Teal.ColorAt(.15f));
            canvas.DrawRect(box, face);
            for (int mark = 0; mark <= 20; mark++)
            {
                // The scale sweeps 252 degrees: mark 0 lies at 144, at the lower left as y grows
                // downwards, mark 10 at 270, the top, and mark 20 at 396, the lower right. That
                // leaves the bottom open.
                float angle = MathF.PI * (.8f + 1.4f * mark / 20);
                using var line = Paints.Stroke(mark > 15 ? Material.Amber.ColorAt(.65f) : Teal.ColorAt(.9f),
                    mark % 5 == 0 ? 4 : 2);
                canvas.DrawLine(box.Center().Around(radius * .8f, angle),
                    box.Center().Around(radius * (mark % 5 == 0 ? .66f : .72f), angle), line);
            }
        });
    }

    /// <summary>A dark plate in a copper rim with four rivets.</summary>
    public static void DrawPlate(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(14), Copper, 6, Teal);
        foreach (var corner in box.Shrink(7).Corners())
        {
            Piece.DrawBall(canvas, corner, 5, Material.Gold);
        }
    }

    public static void DrawTubeBack(SKCanvas canvas, SKRect box)
    {
        using var tube = Shapes.Rectangle(box);
        Shadow.Draw(canvas, tube, 8);
        using var inside = Paints.VerticalGradient(box.Top, box.Bottom, Teal.ColorAt(.26f), Teal.ColorAt(.08f));
        canvas.DrawRect(box, inside);
    }

    /// <summary>The glass before the water, with its scale and its foot.</summary>
    public static void DrawTubeFront(SKCanvas canvas, SKRect box)
    {
        using var shine = Paints.Soft(SKColors.White.Fade(.34f), 2);
        using var edge = Paints.Stroke(SKColor.Parse("#c0c4fff6"), 3);
        using var mark = Paints.Stroke(SKColors.White.Fade(.6f), 2);
        // Takes the glass out of the larger box again: Tube passes 132 by 367 for a height of 341,
        // and what remains is 104 by 341, the very space of the water. The marks below are thus
        // tenths of the water's height.
        var glass = new SKRect(box.MidX - TubeWidth / 2, box.Top, box.MidX + TubeWidth / 2, box.Bottom - 26);
        canvas.DrawRoundRect(glass.Left + 10, glass.Top + 30, 12, glass.Height - 44, 6, 6, shine);
        canvas.DrawRect(glass, edge);
        for (int step = 1; step < 10; step++)
        {
            float y = glass.Bottom - glass.Height * step / 10;
            canvas.DrawLine(glass.Right - (step == 5 ? 28 : 15), y, glass.Right - 3, y, mark);
        }
        // The foot begins 4 above the glass's lower edge and is drawn after it, so it hides the
        // line there.
        Piece.Draw(canvas, new SKRect(box.Left, glass.Bottom - 4, box.Right, box.Bottom), Copper, 9, 8);
        foreach (var cell in new SKRect(box.Left, glass.Bottom - 4, box.Right, box.Bottom).Split(4))
        {
            Piece.DrawBall(canvas, cell.Center(), 4.5f, Material.Gold);
        }
    }

    /// <summary>
    /// Water whose surface lies at the figure's middle. It is wide enough to move sideways by one wave.
    /// </summary>
    public static Limb Water(string name, float depth, params SKColor[] colors) =>
        new(name, new SKRect(-140, -8, 140, depth), canvas =>
        {
            // Each of the four repeats is 80 wide, a crest and its mirrored trough, and has to
            // equal Wavelength, or the loop would jump. A quadratic curve rises to half the height
            // of its control point, here 6.5, and with half of the crest's line, 1.5, just fits
            // the limb's edge at -8.
            using var body = Shapes.FromSvg(FormattableString.Invariant(
                $"M-160 0{string.Concat(Enumerable.Repeat("q20 -13 40 0t40 0", 4))}V{depth}H-160Z"));
            using var paint = Paints.VerticalGradient(0, depth, colors);
            using var crest = Paints.Stroke(SKColors.White.Fade(.8f), 3);
            canvas.DrawPath(body, paint);
            // The outline is a closed shape, and only its surface should get the white line. The
            // clip cuts off the sides at 160 and the floor at the depth.
            canvas.ClipRect(new SKRect(-156, -12, 156, 12));
            canvas.DrawPath(body, crest);
        });

    /// <summary>A lamp that hangs from the figure's middle line, and the cone of its light.</summary>
    public static Limb[] Lamp(int number, float x) =>
    [
        new Limb($"beam{number}", new SKRect(x - 90, 56, x + 90, 230), canvas =>
        {
            using var cone = Shapes.Polygon(new(x - 28, 58), new(x + 28, 58), new(x + 84, 226), new(x - 84, 226));
            using var light = Paints.Soften(
                Paints.VerticalGradient(58, 226, SKColor.Parse("#90ffe8a0"), SKColor.Parse("#00ffe8a0")), 5);
            canvas.DrawPath(cone, light);
        }) { AddsLight = true }.On($"lamp{number}"),
        new Limb($"lamp{number}", new SKRect(x - 42, 0, x + 42, 76), canvas =>
        {
            // The shade ends at 60, the bulb's middle, and is drawn over it, so only the lower
            // half of the bulb can be seen.
            Piece.Draw(canvas, new SKRect(x - 3, 0, x + 3, 30), Material.Gold, 2, 1);
            Kit.Lamp.Draw(canvas, new SKPoint(x, 60), 12, isLit: true);
            Piece.Draw(canvas, "M0 100Q4 30 38 20V0H62V20Q96 30 100 100Z", new SKRect(x - 40, 22, x + 40, 60),
                Material.Ruby, 8);
        }).On(null, x, 0),
    ];

    private static void DrawValve(SKCanvas canvas, SKPoint center, float radius)
    {
        // Each bar runs through the middle and so makes two spokes, six in all, at steps of 60
        // degrees. They reach 36 out from the center, under the ring between 29 and 40, which is
        // drawn later to hide their ends.
        for (int spoke = 0; spoke < 3; spoke++)
        {
            Layers.Turned(canvas, center, spoke * 60 + 15, () =>
                Piece.Draw(canvas, Shapes.Box(center.X, center.Y, radius * 1.8f, 8), Material.Ruby, 3, 2));
        }
        using var ring = Shapes.Ring(center, radius, radius - 11);
        Piece.Draw(canvas, ring, Material.Ruby, 5);
        Piece.DrawBall(canvas, center, 10, Material.Gold);
    }
}
