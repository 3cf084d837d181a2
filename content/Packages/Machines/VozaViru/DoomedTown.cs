/*
 * Composes the background from back to front: sky and smoke, far mountains, the volcano with its
 * land, then the columns and amphorae nearest to the player. An Eruption steers it in two ways:
 * Rivers sets how many streams DrawVolcano lays on the cone, and Illuminate tints whatever is
 * drawn inside its callback, so the lava has to stay outside. DrawLand is the middle part of Paint
 * and can be used without the rest. Positions are shares of the screen, while buildings are sized
 * by its shorter side, and OnTheSquare supplies the perspective that paving and columns share.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>
/// The volcano, the town at its foot, and the forum that shows when the reels fade away between two games.
/// </summary>
internal static class DoomedTown
{
    /// <summary>From the crater to the foot of the nearest houses, as shares of the screen's height.</summary>
    public const float LandTop = .28f, LandBottom = Square + .004f;

    /// <summary>Where the paving begins, as a share of the screen's height.</summary>
    private const float Square = .47f;

    private static readonly Material Plaster = Material.Cream.WithGrain(Grain.Plaster);
    private static readonly Material Tiles = Material.Lacquer.Darker(-.1f).WithGrain(Grain.Stone);

    /// <summary>
    /// The smoke has to be given as # and six digits, because an alpha of 80 is put in front of
    /// them here: #604048 becomes #80604048.
    /// </summary>
    public static Scenery Paint(Scenery sky, string smoke, Eruption eruption) => sky
        .Clouds(.05f, .4f, "#80" + smoke[1..])
        .Glow(.5f, .29f, .42f, "#c0ff9030")
        .Cloud(.42f, .2f, .7f, smoke, "#40282c")
        .Cloud(.62f, .225f, .5f, smoke, "#482828")
        .Cloud(.51f, .265f, .3f, "#ffc070", "#603028")
        .Blurred(2, far => far.Mountains(.45f, .16f, 2, "#d8a088", "#805868"))
        .Paint((canvas, screen) => DrawLand(canvas, screen, eruption))
        .Paint((canvas, screen) => eruption.Illuminate(canvas, () => new Scenery(canvas, screen.Size)
            .Paint(DrawColonnades)
            .Thing("amphora", .27f, .8f, .17f)
            .Thing("amphora", .36f, .815f, .13f)))
        .Vignette("#70100000");

    /// <summary>All from the crater down, without the columns of the forum.</summary>
    public static void DrawLand(SKCanvas canvas, SKRect screen, Eruption eruption)
    {
        // The aqueduct ends behind the mountain.
        eruption.Illuminate(canvas, () => new Scenery(canvas, screen.Size)
            .Outline("aqueduct", .07f, .445f, .17f, "#7c4c34")
            .Outline("aqueduct", .23f, .445f, .17f, "#7c4c34"));
        // The cone goes on after the aqueduct, whose end it covers, and before haze and hills,
        // which cover its own foot. It stands between the two lit groups because it lights only
        // its rock.
        DrawVolcano(canvas, screen, eruption);
        eruption.Illuminate(canvas, () => new Scenery(canvas, screen.Size)
            .Haze(.43f, .08f, "#70ffd8a0")
            .Hills(.44f, .02f, 3, "#8c8c40", "#301810")
            .Paint(DrawPaving)
            .Paint(DrawHouses)
            .Paint(DrawTemple));
    }

    private static void DrawVolcano(SKCanvas canvas, SKRect screen, Eruption eruption)
    {
        // The cone is 1.24 times the shorter side wide, but its height follows the screen's
        // height. At 720 by 1280 it is about 893 wide, more than the screen, and 230 high.
        float unit = Math.Min(screen.Width, screen.Height);
        var box = new SKRect(
            screen.MidX - unit * .62f, screen.Height * .29f, screen.MidX + unit * .62f, screen.Height * Square);
        using var cone = Shapes.Stretch("M0 100Q30 62 42 4L45 0L48 4L52 1L55 4L58 2Q68 60 100 100Z", box);
        using var ridges = Shapes.Stretch(
            "M53 0L55 30L53 44L60 70L58 100H100V0ZM45 2L43 30L36 58L30 100H36L41 56L46 32Z"
            + "M49 2L49 40L45 70L46 100H51L49 72L52 40Z",
            box);
        using var shade = Paints.Fill(SKColor.Parse("#60180810"));
        using var glow = Paints.Soften(Paints.Stroke(BasaltArch.Lava, unit * .014f), unit * .012f);
        using var lava = Paints.VerticalGradient(
            box.Top, box.Bottom, SKColor.Parse("#fff080"), SKColor.Parse("#ffa018"), SKColor.Parse("#f04008"),
            SKColor.Parse("#a01804"));
        var rock = Material.Matte(Grain.Stone, "#180c0c", "#301a18", "#50302a", "#744a3a", "#9c6c50", "#c89870");
        // Only the bare rock takes the tint. Ridges and rivers are drawn afterwards on the plain
        // canvas, so the lava keeps its colours in a dark scene.
        eruption.Illuminate(canvas, () => Emboss.Draw(canvas, cone, rock, 3));
        // The clip holds the soft glow of the rivers inside the outline of the mountain.
        Layers.Clipped(canvas, cone, () =>
        {
            canvas.DrawPath(ridges, shade);
            for (int river = 0; river < eruption.Rivers; river++)
            {
                // The streams are spread evenly over the slope: three of them lean by about -.67,
                // 0 and .67. The index also serves as the seed, so their bends and lengths differ.
                using var flow = Shapes.Stretch(RiverOf((river + .5f) / eruption.Rivers * 2 - 1, river), box);
                canvas.DrawPath(flow, glow);
                canvas.DrawPath(flow, lava);
            }
            Roofs.DrawDrips(canvas,
                Shapes.Box(box.MidX, box.Top + box.Height * .05f, box.Width * .2f, box.Height * .16f), Material.Amber);
        });
    }

    /// <summary>A stream that winds down the slope and thins out, in a box of 100 by 100.</summary>
    /// <param name="lean">From -1, the left flank, to 1.</param>
    private static string RiverOf(float lean, int seed)
    {
        // Way runs from 0 at the crater to 1 at the tip in 31 points. The lean pushes a stream
        // sideways by 6 at the top and 34 at the tip, so streams part as they descend. They end at
        // 68, 77 or 86 of 100, depending on the seed, and the half width shrinks to 0 there.
        var banks = Enumerable.Range(0, 31).Select(step => step / 30f).Select(way => (
            X: 50 + lean * (6 + 12 * way + 16 * way * way) + MathF.Sin(way * 13 + seed * 2.1f) * 1.6f * way,
            Y: way * (68 + seed % 3 * 9),
            Half: (1.3f + .4f * MathF.Sin(way * 19 + seed)) * (1 - way * way))).ToArray();
        // The outline goes down the left bank and back up the right one, hence the reversed order;
        // otherwise the shape would cross itself.
        return "M" + string.Join('L', banks.Select(bank => $"{bank.X - bank.Half:0.##} {bank.Y:0.##}")
            .Concat(banks.Reverse().Select(bank => $"{bank.X + bank.Half:0.##} {bank.Y:0.##}"))) + "Z";
    }

    /// <summary>Two streets of plastered houses under tiled roofs, with cypresses between them.</summary>
    private static void DrawHouses(SKCanvas canvas, SKRect screen)
    {
        // A fixed seed keeps the town the same at each repaint. Another random number taken inside
        // the loops would change the houses that follow.
        var random = new Random(5);
        float unit = Math.Min(screen.Width, screen.Height) / 720;
        using var shadow = Paints.Fill(SKColor.Parse("#4a2414"));
        // The far street comes first, so that the larger houses of the near one overlap it.
        foreach (var (ground, size) in (ReadOnlySpan<(float, float)>)[(.448f, 44 * unit), (LandBottom, 64 * unit)])
        {
            // Centres lie 1.15 to 1.65 house widths apart, which leaves a gap of .15 to .65 for
            // the cypress. The row starts with half a house outside the screen and runs on past
            // the right edge.
            for (float x = 0; x < screen.Width + size; x += size * (1.15f + random.NextSingle() * .5f))
            {
                float foot = screen.Height * ground, height = size * (.6f + random.NextSingle() * .35f);
                var wall = new SKRect(x - size / 2, foot - height, x + size / 2, foot);
                // The centre is half the tree's height above the ground, so it stands on the same
                // line as the wall. The wall is drawn later and hides the side of the tree that
                // reaches into it.
                var cypress = Shapes.Box(wall.Right + 6 * unit, foot - size * .65f, size * .3f, size * 1.3f);
                Piece.Draw(canvas, "M50 0Q110 70 70 100H30Q-10 70 50 0Z", cypress,
                    Material.Emerald.Darker(.32f).WithGrain(Grain.Stone), 3);
                Piece.Draw(canvas, wall, Plaster.Darker(random.NextSingle() * .14f), 1, 0);
                Piece.Draw(canvas, "M0 100L16 0H84L100 100Z", wall.Above(size * .26f, size * .1f), Tiles, 2);
                // The windows end .44 of the size below the top of the wall, which fits even the
                // lowest wall of .6.
                var windows = wall with { Top = wall.Top + size * .14f, Bottom = wall.Top + size * .44f };
                foreach (var bay in windows.Split(3))
                {
                    canvas.DrawRoundRect(SKRect.Inflate(bay, -size * .1f, 0), size * .06f, size * .06f, shadow);
                }
            }
        }
    }

    private static void DrawTemple(SKCanvas canvas, SKRect screen)
    {
        float unit = Math.Min(screen.Width, screen.Height) / 720;
        // The hall ends 10 units above the paving, because the base drawn below it needs room.
        var hall = Shapes.Box(screen.Width * .8f, screen.Height * Square - 50 * unit, 130 * unit, 80 * unit);
        Piece.Draw(canvas, hall, Material.DarkWood, 1, 0);
        // The dark hall serves as the gloom between the columns. They reach 1 unit beyond it at
        // top and bottom, where base and gable are then drawn over their ends.
        foreach (var bay in hall.Shrink(-4 * unit).Split(5))
        {
            Posts.DrawColumn(canvas, SKRect.Inflate(bay, -7 * unit, -3 * unit), Plaster, Material.Gold);
        }
        Piece.Draw(canvas, hall.Below(16 * unit, 14 * unit), Plaster, 2, 0);
        Roofs.DrawGable(canvas, hall.Above(42 * unit, 14 * unit), Plaster, Tiles);
    }

    /// <summary>Flagstones whose joints run towards the volcano.</summary>
    private static void DrawPaving(SKCanvas canvas, SKRect screen)
    {
        var random = new Random(2);
        using var joints = Paints.Fill(SKColor.Parse("#3c2418"));
        // The ground is filled with the colour of the joints, and the stones leave it bare in
        // between: .05 of a lane across and .01 of the depth along.
        canvas.DrawRect(screen with { Top = screen.Height * Square }, joints);
        // Multiplying the depth makes each row deeper than the last, as perspective asks. Fourteen
        // rows start below 9, and the last ends at about 8.9, past the bottom of the screen, which
        // lies at about 8.07.
        for (float depth = 1; depth < 9; depth *= 1.17f)
        {
            // One shift for a whole row staggers its stones against those of the next.
            float near = depth * 1.16f, shift = random.NextSingle();
            for (int lane = -15; lane < 15; lane++)
            {
                float left = lane + shift, right = left + .95f;
                using var stone = Shapes.Polygon(
                    OnTheSquare(screen, left, depth), OnTheSquare(screen, right, depth),
                    OnTheSquare(screen, right, near), OnTheSquare(screen, left, near));
                // Near rows are far wider than the screen, so most of their stones are skipped. A
                // skipped stone takes no random number, so the shades depend on the proportions of
                // the screen.
                if (stone.Bounds.IntersectsWith(screen))
                {
                    Emboss.Draw(canvas, stone, Material.Sandstone.Darker(random.NextSingle() * .14f + depth * .01f),
                        depth * .7f);
                }
            }
        }
    }

    private static void DrawColonnades(SKCanvas canvas, SKRect screen)
    {
        // Far columns come first, so near ones overlap them. Size grows with depth as the
        // flagstones do: at 5.2 a column is about .083 of the screen's width and .23 of its
        // height, with its foot at .785.
        foreach (float depth in (float[])[2.7f, 3.7f, 5.2f])
        {
            foreach (float lane in (float[])[-2.1f, 2.1f])
            {
                var foot = OnTheSquare(screen, lane, depth);
                float width = depth * screen.Width * .016f, height = depth * screen.Height * .044f;
                Posts.DrawColumn(canvas, SKRect.Create(foot.X - width / 2, foot.Y - height, width, height), Plaster,
                    Material.Lacquer);
            }
        }
    }

    /// <param name="lane">Flagstones to the right of the middle.</param>
    /// <param name="depth">1 at the houses; it grows towards the player as things do.</param>
    private static SKPoint OnTheSquare(SKRect screen, float lane, float depth) =>
        new(screen.MidX + lane * depth * screen.Width * .04f, screen.Height * (Square + (depth - 1) * .075f));
}
