/*
 * Draws the casino's neon from vector outlines: low symbols, cherries, the pylon by the door, the
 * star and the stepped side tubes. Outline and DrawCherries turn path text into shapes and hand
 * them to DrawTube, which fills them with tinted glass, runs a glowing tube along the outline and
 * disposes the shape. The pylon, star and steps are laid out from the box they are given. Nothing
 * is remembered between calls; only the colours and the lettering are shared.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Stars;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>What the casino has bent from tubes: the low symbols, its name and the sign by its door.</summary>
internal static class NeonSigns
{
    public const string Club =
        "M50 4A20 20 0 0 1 66 37A21 21 0 1 1 56 70Q57 86 68 96H32Q43 86 44 70A21 21 0 1 1 34 37A20 20 0 0 1 50 4Z";
    public const string Diamond = "M50 0Q66 28 90 50Q66 72 50 100Q34 72 10 50Q34 28 50 0Z";
    /// <summary>
    /// Only the two fruits, circles of radius 20; DrawCherries adds the stalks.
    /// </summary>
    public const string Cherries =
        "M6 74a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM56 80a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z";
    public const string Glass = "M6 6H94L50 54ZM47 54H53V90L74 98H26L47 90Z";

    public static readonly SKColor Red = SKColor.Parse("#ff2848");
    public static readonly SKColor Green = SKColor.Parse("#28f070");
    public static readonly SKColor Yellow = SKColor.Parse("#ffc020");
    public static readonly SKColor Blue = SKColor.Parse("#28b8ff");

    /// <summary>The typeface is made of thin lines already, so they are only lit.</summary>
    public static readonly Lettering Letters = new(Fonts.Monoton, new SolidStyle(Material.Gold))
    {
        Spacing = .07f,
        Finish = (canvas, shape) =>
        {
            // Widths follow the height of the lettering, so a shape 100 high gets a dark halo 20
            // wide, while the core's half unit stays fixed. The halo goes down first because the
            // glow and the bright core need it behind them.
            float size = shape.TightBounds.Height;
            using var dark = Paints.Soften(Paints.Stroke(SKColor.Parse("#300008"), size * .2f), size * .04f);
            using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#d0ff7010"), size * .05f), size * .1f);
            using var core = Paints.Stroke(SKColor.Parse("#fff4a0"), .5f);
            core.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(shape, dark);
            canvas.DrawPath(shape, glow);
            canvas.DrawPath(shape, core);
        },
    };

    /// <summary>A low symbol: an outline that glows around tinted glass.</summary>
    public static MachineSymbol Outline(string outline, string color) =>
        new(
            (canvas, _, _) => DrawTube(canvas, Shapes.FromSvg(outline, SymbolArt.Square.Shrink(36)),
                SKColor.Parse(color)));

    public static void DrawCherries(SKCanvas canvas)
    {
        // No target rectangle is given, so these are canvas units and must be moved together with
        // the fruits' rectangle below.
        using var stalks = Shapes.FromSvg("M62 96Q72 56 104 34Q104 70 120 102M104 34Q130 24 146 46Q120 56 104 34");
        Neon.Draw(canvas, stalks, Green, 5);
        // The fruits measure 90 by 46 and the rectangle 116 by 60, nearly the same proportions, so
        // the circles stay round. DrawTube disposes the path.
        DrawTube(canvas, Shapes.FromSvg(Cherries, new SKRect(32, 92, 148, 152)), Red);
    }

    /// <summary>The tall sign by the door: a star on top, and the name running down it.</summary>
    public static void DrawPylon(SKCanvas canvas, SKRect box, SKColor light)
    {
        // The star is not drawn here: Game hangs it as a prop of its own, reaching into the 108
        // left free above the blade. A box 520 high gives a blade of 316, and its inset of 280
        // leaves 40 for each of the seven letters.
        var blade = new SKRect(box.MidX - 44, box.Top + 108, box.MidX + 44, box.Bottom - 96);
        var foot = Shapes.Box(box.MidX, box.Bottom - 70, box.Width - 26, 58);
        Posts.Draw(canvas, new SKRect(box.MidX - 14, foot.Bottom - 4, box.MidX + 14, box.Bottom), Material.Gold);
        using var shape = Shapes.RoundRectangle(blade, 14);
        using var bulbs = Shapes.RoundRectangle(blade.Shrink(7), 10);
        Solid.Draw(
            canvas,
            shape,
            new SolidStyle(Material.Lacquer.Darker(.22f)) { Rim = Material.Gold, RimWidth = 3, Bevel = 4 });
        Garland.DrawLamps(canvas, bulbs, 3.5f, 19, Material.Gold);
        foreach (var (letter, cell) in "CLASSIC".Zip(SKRect.Inflate(blade, -14, -18).Split(1, 7)))
        {
            Letters.DrawByInk(canvas, $"{letter}", cell.Shrink(3));
        }
        // Painted after the blade, whose lower end the foot overlaps by 3.
        NeonTubes.DrawGlass(canvas, foot, light, 26);
        Letters.DrawByInk(canvas, "STARS", SKRect.Inflate(foot, -14, -14));
    }

    public static void DrawStar(SKCanvas canvas, SKRect box)
    {
        using var outer = ClassicArt.StarShape(box.Shrink(16));
        // This inset grows with the box while the outer one stays at 16, so the box must be wider
        // than about 53 for the inner star to be the smaller. At 140 they measure 56 and 108.
        using var inner = ClassicArt.StarShape(box.Shrink(box.Width * .3f));
        using var glass = Paints.Fill(SKColor.Parse("#400810"));
        canvas.DrawPath(outer, glass);
        Neon.Draw(canvas, outer, Yellow, 4);
        Solid.Draw(canvas, inner, new SolidStyle(Material.PolishedGold) { Bevel = 12, OutlineWidth = 0 });
    }

    /// <summary>Three tubes that step down away from the reels.</summary>
    /// <param name="side">-1 for the left.</param>
    public static void DrawSteps(SKCanvas canvas, SKRect box, int side, SKColor light)
    {
        for (int step = 0; step < 3; step++)
        {
            // For a box 400 high the tubes are 336, 248 and 160 tall. With side -1 the tallest
            // stands 9 right of the middle, nearest the reels, and the shortest 9 left of it.
            float x = box.MidX + side * (step - 1) * 9, half = box.Height * (.42f - step * .11f);
            using var tube = Shapes.Sag(new SKPoint(x, box.MidY - half), new SKPoint(x, box.MidY + half), 0);
            Neon.Draw(canvas, tube, light, 3.5f);
        }
    }

    /// <summary>
    /// Takes ownership of the shape and disposes it at the end, so a caller must pass a fresh path
    /// and not touch it again.
    /// </summary>
    private static void DrawTube(SKCanvas canvas, SKPath shape, SKColor color)
    {
        using var glass =
            Paints.VerticalGradient(shape.Bounds.Top, shape.Bounds.Bottom, color.Fade(.5f), color.Fade(.1f));
        canvas.DrawPath(shape, glass);
        Neon.Draw(canvas, shape, color, 6);
        shape.Dispose();
    }
}
