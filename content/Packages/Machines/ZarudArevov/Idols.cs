/*
 * Draws treasures and temple scenery from outlines written as SVG paths. A motif is a list of
 * limbs, and a limb is a list of outlines with a style each, painted in order so that later ones
 * cover earlier ones. Most outlines describe only the half right of x = 0, and Both adds the
 * mirrored half; Thick turns a line into a band. The styles at the top are shared with other
 * figures, as is Striped, while DrawPyramid and DrawScarabOrb paint straight onto a canvas.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>The treasures on the reels, in gold and inlaid stone. Each is drawn around its own middle.</summary>
internal static class Idols
{
    /// <summary>
    /// The coloured styles below copy this one, so a new bevel or outline width here changes them
    /// too. It has to stay first, because static fields initialize in order.
    /// </summary>
    public static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 5, OutlineWidth = 1.5f };
    public static readonly SolidStyle Lapis = Gold with { Face = Material.Sapphire.Darker(.12f) };
    public static readonly SolidStyle Turquoise = Gold with { Face = Material.Aqua };
    public static readonly SolidStyle Red = Gold with { Face = Material.Ruby };
    /// <summary>
    /// Has no outline, because it is used for small details such as pupils and nostrils that a dark
    /// edge would thicken.
    /// </summary>
    public static readonly SolidStyle Ink = new(Material.Ebony.Darker(.2f)) { Bevel = 1.5f, OutlineWidth = 0 };
    public static readonly SolidStyle Ivory = new(Material.Pearl.Darker(-.2f)) { Bevel = 2, OutlineWidth = 1 };

    /// <summary>
    /// The collar lies behind the cloth, and the cloth behind the face. The collar is three ovals
    /// of shrinking width, 66, 50 and 36, so 16 units of turquoise and 14 of red stay visible at
    /// the sides. Within the face, ears and beard come before the head shape, which hides their
    /// inner ends, and the eyes build up from dark outline to ivory to pupil.
    /// </summary>
    public static Motif Pharaoh => Limb.Still(
        new SKRect(-96, -100, 96, 92),
        new Limb("collar", (Oval(0, 60, 66, 46), Turquoise), (Oval(0, 52, 50, 36), Red), (Oval(0, 44, 36, 30), Gold)),
        Striped("cloth", Both("M0 -92C36 -92 56 -78 68 -50L92 20Q74 40 54 44L52 96H28L26 30H0Z"), 13),
        new Limb("face",
            (Both(Oval(41, -10, 7, 14)), Gold),
            ("M-8 44H8L12 84Q0 92 -12 84Z", Lapis),
            (Both("M0 -52H35C42 -30 42 0 36 18C30 38 14 52 0 52Z"),
                Gold with { Face = Material.Gold.Darker(-.1f), Bevel = 20 }),
            (Thick("M-37 -46Q0 -56 37 -46", 11), Turquoise),
            (Both(Thick("M8 -28Q22 -37 37 -27", 4.5f)), Lapis with { Bevel = 2, OutlineWidth = .5f }),
            (Both("M5 -12Q18 -29 33 -17L41 -15L33 -10Q18 -3 5 -12Z"), Ink),
            (Both("M10 -13Q19 -23 30 -14Q19 -7 10 -13Z"), Ivory with { OutlineWidth = 0 }),
            (Both(Oval(19, -15, 5, 5.5f)), Ink),
            ("M-3 -14H3L9 11Q0 18 -9 11Z", Gold with { OutlineWidth = .6f }),
            ("M-15 27Q-6 21 0 24Q6 21 15 27Q0 38 -15 27Z",
                Gold with { Face = Material.Copper, Bevel = 3, OutlineWidth = .8f }),
            (Both("M0 -96C12 -96 14 -78 4 -52H0Z"), Red with { Rim = Material.Gold, RimWidth = 2.5f })));

    /// <summary>
    /// The order hides the joins: the belly runs over the hood, and the head comes after the red
    /// disc. The disc starts at -38 - 19 = -57 and the head reaches down to -42, so the head covers
    /// its top.
    /// </summary>
    public static Motif Cobra => Limb.Still(
        new SKRect(-80, -94, 80, 66),
        new Limb("cobra",
            (Both("M0 -76C34 -80 74 -56 70 -12C66 26 30 44 22 96H0Z"),
                Gold with { Face = Material.Emerald, Rim = Material.Gold, Bevel = 16 }),
            (Both("M32 -48Q58 -40 56 -12Q52 12 30 28Q38 -10 32 -48Z"),
                Lapis with { Rim = Material.Gold, RimWidth = 2 }),
            (Both(Oval(45, -14, 5, 8)), Red),
            (Both("M0 -44H21C25 0 17 40 13 96H0Z"), Gold with { Bevel = 10 }),
            (Thick("M-20 -6H20M-18 10H18M-16 26H16M-14 42H14M-13 58H13", 2.4f), Ink with { Face = Material.Bronze }),
            (Oval(0, -38, 17, 19), Red with { Face = Material.Lacquer.Darker(.3f) }),
            (Thick("M0 -34V-10L-6 -1M0 -10L6 -1", 3.4f), Red with { Bevel = 1.5f, OutlineWidth = .8f }),
            (Both("M8 -48H16L11 -26Z"), Ivory),
            (Both("M0 -92C22 -92 34 -78 31 -62C28 -50 14 -42 0 -42Z"),
                Gold with { Face = Material.Emerald.Darker(-.08f), Bevel = 13 }),
            (Both("M8 -62Q14 -76 28 -75Q26 -60 8 -62Z"), Gold with { Bevel = 2 }),
            (Both(Oval(18, -68, 2, 5.5f)), Ink)));

    /// <summary>
    /// The loop and the arms meet at y = -8. The red stone, painted last, spans -12 to 10 and
    /// covers that joint.
    /// </summary>
    public static Motif Ankh => Limb.Still(
        new SKRect(-80, -84, 80, 84),
        new Limb("ankh",
            (Thick("M0 -8C-44 -44 -26 -72 0 -72C26 -72 44 -44 0 -8", 13),
                Turquoise with { Rim = Material.Gold, RimWidth = 4 }),
            (Both("M0 -8H8L54 -16V14L9 6L18 78H0Z"), Turquoise with { Rim = Material.Gold, RimWidth = 4 }),
            (Oval(0, -1, 11, 11), Red with { Rim = Material.Gold, RimWidth = 3 })));

    /// <summary>The crook and the flail.</summary>
    public static Motif Sceptres => Limb.Still(
        new SKRect(-84, -84, 84, 84),
        new Limb("flail",
            (Thick("M-36 -62L-74 6", 10), Turquoise),
            (Thick("M-36 -62L-58 16", 10), Red),
            (Thick("M-36 -62L-40 16", 10), Turquoise)),
        new Limb("handle",
            (Thick("M-36 -64L42 70", 19), Gold),
            (Thick("M-24 -43L-18 -33M18 29L23 38M32 53L35 58", 19), Lapis)),
        new Limb("crook",
            (Thick("M-30 70L26 -20C4 -58 40 -84 62 -64C76 -50 70 -30 60 -20", 19), Gold),
            (Thick("M-22 57L-19 52M-9 36L-6 31M19 -9L22 -14", 19), Turquoise)),
        new Limb("stone", (Oval(4, 10, 13, 13), Red with { Rim = Material.Gold, RimWidth = 4 })));

    /// <summary>A jar of alabaster with a lotus on it.</summary>
    public static Motif Jar => Limb.Still(
        new SKRect(-80, -84, 80, 84),
        new Limb("jar",
            (Both(Thick("M22 -56C70 -72 76 -22 46 -6", 10)), Gold),
            (Both("M0 -66H20C18 -40 56 -38 54 2C52 36 26 56 18 68H0Z"),
                Gold with { Face = Material.Cream, Bevel = 22 }),
            (Both("M0 -78H34L24 -62H0Z"), Lapis with { Rim = Material.Gold, RimWidth = 3 }),
            (Both("M0 66H20L32 80H0Z"), Lapis with { Rim = Material.Gold, RimWidth = 3 }),
            (Thick("M-40 -26Q0 -12 40 -26", 11), Red with { Rim = Material.Gold, RimWidth = 2 }),
            (Both("M2 46Q6 14 34 8Q32 40 2 46Z"), Turquoise),
            (Both("M0 -4Q20 22 0 48Z"), Lapis)));

    /// <summary>A head cloth of gold and blue.</summary>
    public static Limb Striped(string name, string outline, float stripe) =>
        new Limb(name, (outline, Gold with { Bevel = 14 })).With(canvas =>
        {
            // The limb took the outline as text, so it is parsed again here for clipping and
            // shading.
            using var cloth = Shapes.FromSvg(outline);
            // A line half as wide as the step gives blue and gold equal shares: a stripe of 13
            // makes 6.5 of each. The leading e8 is the alpha, so a little gold shines through.
            using var blue = Paints.Stroke(SKColor.Parse("#e8102c90"), stripe / 2);
            var box = cloth.Bounds;
            // The lines run across the whole bounding box; the clip cuts them to the shape of the
            // cloth.
            Layers.Clipped(canvas, cloth, () =>
            {
                // Starts one step above the box because the lines sag. The control point is three
                // steps lower, which brings the middle of the curve down by half of that, 1.5
                // steps. With a top of -92 and a stripe of 13, the first line starts at -105 and
                // its middle lies at -85.5. The stripe has to be above zero, or y would not
                // advance and the loop would not end.
                for (float y = box.Top - stripe; y < box.Bottom; y += stripe)
                {
                    using var line = Shapes.FromSvg($"M{box.Left} {y}Q0 {y + 3 * stripe} {box.Right} {y}");
                    canvas.DrawPath(line, blue);
                }
            });
            // Comes after the stripes so that the shading falls on them as well.
            Piece.Sink(canvas, cloth, 3, .5f);
        });

    /// <summary>A pyramid that is lit from the left.</summary>
    public static void DrawPyramid(SKCanvas canvas, SKRect box, Material stone)
    {
        // Both faces share the edge from the top to this corner, which lies right of the middle,
        // so the lit face is the wider one. The outer corners end slightly higher than the shared
        // one, by .05 and .1 of the height, as if the pyramid were seen from a corner.
        var (top, corner) = (new SKPoint(box.MidX, box.Top), new SKPoint(box.MidX + box.Width * .16f, box.Bottom));
        using var lit = Shapes.Polygon(top, corner, new(box.Left, box.Bottom - box.Height * .05f));
        using var shaded = Shapes.Polygon(top, new(box.Right, box.Bottom - box.Height * .1f), corner);
        using var joint = Paints.Stroke(stone.Darkest.Fade(.4f), 1.2f);
        // Each face darkens by .28 towards its foot: the lit one from .95 to .67, the shaded one
        // from .5 to .22.
        foreach (var (face, tone) in (ReadOnlySpan<(SKPath, float)>)[(lit, .95f), (shaded, .5f)])
        {
            using var paint = Paints.VerticalGradient(box.Top, box.Bottom, stone.ColorAt(tone),
                stone.ColorAt(tone - .28f));
            canvas.DrawPath(face, paint);
            Layers.Clipped(canvas, face, () =>
            {
                // One column of nine rows gives the heights of the stone courses. Both faces use
                // the same rows, so the joints meet at the shared edge, and the clip trims each
                // line to its face.
                foreach (var course in box.Split(1, 9))
                {
                    canvas.DrawLine(course.Left, course.Top, course.Right, course.Top, joint);
                }
            });
        }
    }

    /// <summary>A scarab that holds a ball of storm light; its dark middle takes the value.</summary>
    public static void DrawScarabOrb(SKCanvas canvas)
    {
        var center = SymbolArt.Middle;
        // The glass has a radius of 74 and the ring reaches inwards to 71, so the ring, painted
        // later, hides the edge of the glass.
        using var ring = Shapes.Ring(center, 80, 71);
        using var glass = Paints.RadialGradient(
            center, 74, SKColor.Parse("#22044c"), SKColor.Parse("#480c90"), SKColor.Parse("#a028e0"),
            SKColor.Parse("#ff90f0"));
        Rays.DrawGlow(canvas, center, 96, SKColor.Parse("#e070ff"));
        canvas.DrawCircle(center, 74, glass);
        // The alpha of 50 in hex, 80 of 255, leaves this scarab as a faint tint in the glass, so a
        // value written over it stays readable.
        Ornament.Paint(canvas, "gold-scarab", Shapes.Square(center, 60), SKColor.Parse("#50ffb0ff"));
        Piece.Draw(canvas, ring, Material.Gold, 4);
        // The wings go first, and the small gold scarab then covers the place where they meet.
        Temple.DrawWings(canvas, new SKPoint(90, 150), 72, 32);
        Ornament.Draw(canvas, "gold-scarab", Shapes.Box(90, 150, 50, 50), Material.Gold);
        Gem.Draw(canvas, new SKPoint(90, 16), 13, 6, Material.Aqua);
    }
}
