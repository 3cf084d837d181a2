/*
 * Describes fish as data, SVG outlines plus materials, and turns them into limbs that an animation
 * can move. The ready-made fish differ in their values alone; Limbs builds the same rig for each,
 * with a crown added where asked for. The outlines share one coordinate system around the origin,
 * with the head at negative x. Fins and skin are painted by callbacks that parse the outlines
 * again to clip their details, so an outline serves both as shape and as mask.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>A fish that looks to the left, about 160 by 120 units large.</summary>
/// <param name="Fins">Those on the back and the belly.</param>
/// <param name="Marks">Stripes or spots; they are cut off at the edge of the body.</param>
/// <param name="Nose">How far left the mouth is.</param>
internal sealed record Fish(string Body, string Tail, string Fins, string Marks, float Nose)
{
    public static readonly Fish Goldfish = new(
        "M-66 6Q-60 -38 -14 -38Q26 -36 36 -2Q28 38 -14 40Q-58 40 -66 6Z",
        "M26 -4Q40 -50 80 -58Q90 -38 72 -22Q88 -10 68 2Q90 16 78 32Q88 50 72 60Q40 48 26 6Z",
        "M-22 -34Q-4 -64 30 -56Q20 -44 26 -20ZM-22 34Q-16 60 10 60Q4 48 14 28Z",
        "M-64 24Q-20 34 30 14Q10 50 -40 44Z",
        -64)
    {
        Skin = Reef.Soft("#ff9410"), Web = Reef.Soft("#ff5828"), Marking = "#ffe8a0", HasCrown = true,
    };

    public static readonly Fish Red = new(
        "M-72 6Q-60 -36 -12 -36Q30 -34 50 -6V8Q28 36 -12 38Q-60 38 -72 6Z",
        "M42 0Q56 -34 76 -28Q86 0 76 30Q56 34 42 4Z",
        "M-36 -30Q-16 -62 8 -42Q30 -54 38 -16ZM-20 32Q-8 58 8 40Q28 50 36 18Z",
        Thick("M-16 -44Q-4 0 -16 44M20 -40Q28 0 20 40", 12),
        -70)
    {
        Skin = Reef.Soft("#f02830"), Web = Reef.Soft("#ff7048"), Marking = "#ffffff",
    };

    public static readonly Fish Purple = new(
        "M-68 6Q-48 -42 -6 -42Q26 -34 42 0Q26 36 -6 42Q-46 40 -68 6Z",
        "M34 0L76 -34Q62 0 76 34Z",
        "M-34 -32Q-6 -66 54 -62Q24 -44 32 -14ZM-30 32Q-4 66 54 62Q24 44 32 14Z",
        Thick("M-14 -44Q-2 0 -14 44M6 -44Q18 0 6 44M24 -40Q34 0 24 40", 6),
        -66)
    {
        Skin = Reef.Soft("#9838e0"), Web = Reef.Soft("#ff68c8"), Marking = "#ffd850",
    };

    /// <summary>
    /// The spots and the belly band are joined into one path string, since Marks is parsed and
    /// filled as a whole.
    /// </summary>
    public static readonly Fish Blue = new(
        "M-74 6Q-62 -34 -20 -34Q24 -32 50 -4V6Q20 34 -20 34Q-62 34 -74 6Z",
        "M42 0Q56 -30 84 -42Q74 -14 62 0Q74 14 84 42Q56 30 42 4Z",
        "M-40 -28L-30 -58L-18 -48L-6 -58L2 -44L16 -50L20 -36L32 -36L34 -14ZM-6 30Q6 52 28 44L30 18Z",
        string.Concat(Oval(-8, -20, 5, 5), Oval(8, -16, 5, 5), Oval(23, -10, 4, 4), Oval(36, -3, 3, 3),
            Oval(18, 4, 4, 4))
            + "M-70 22Q-10 26 44 10Q10 50 -50 40Z",
        -72)
    {
        Skin = Reef.Soft("#1868f0"), Web = Reef.Soft("#30d8f0"), Marking = "#c0f4ff",
    };

    /// <summary>
    /// The body is an oval around (-12, 2), the same point that Spike turns its spikes about; move
    /// one and the other must follow. The belly mark runs far below the body and relies on the clip
    /// in DrawSkin.
    /// </summary>
    public static readonly Fish Green = new(
        Oval(-12, 2, 52, 48),
        "M34 2Q52 -28 72 -22Q64 2 72 26Q52 30 34 6Z",
        string.Concat(Enumerable.Range(0, 14).Select(Spike)),
        "M-70 18Q-12 34 46 14V60H-70Z" + Oval(-4, -30, 5, 5) + Oval(14, -20, 5, 5) + Oval(26, -4, 4, 4),
        -62)
    {
        Skin = Reef.Soft("#40c030"), Web = Reef.Soft("#e0f040"), Marking = "#f4ffc0",
    };

    public required Material Skin { get; init; }

    /// <summary>What the tail and the fins are made of.</summary>
    public required Material Web { get; init; }

    /// <summary>
    /// A colour that SKColor.Parse understands. It is parsed when the skin is drawn, so a bad value
    /// fails there and not when the fish is made.
    /// </summary>
    public required string Marking { get; init; }

    public bool HasCrown { get; init; }

    /// <summary>
    /// A copy with other colours: outlines, Nose and HasCrown carry over. Each read makes a new
    /// one.
    /// </summary>
    public Fish Gilded => this with { Skin = Material.Gold, Web = Material.Gold.Darker(.08f), Marking = "#fff8d0" };

    public Motif Still => Limb.Still(new SKRect(-80, -70, 88, 66), Limbs());

    /// <summary>A "tail", "fins", the "body" that carries all, a "flipper", an "eye" and a "mouth".</summary>
    public Limb[] Limbs()
    {
        // Eye and mouth are placed from Nose, so a longer head needs no other change. For
        // Goldfish, with -64, the eye is at -37 and the mouth starts at -65.
        var eye = new SKPoint(Nose + 27, -9);
        string flipper = "M-14 12Q10 4 18 20Q8 40 -14 20Z";
        // Built for every fish but added at the end of the list just for those with HasCrown. Its
        // points are fixed and do not follow Nose.
        Limb[] crown =
        [
            new Limb(
                "crown",
                ("M-52 -30L-64 -56L-48 -48L-42 -68L-32 -52L-18 -62L-20 -36Z",
                    new SolidStyle(Material.PolishedGold) { Bevel = 4, OutlineWidth = 1.5f }),
                (Oval(-38, -42, 4, 4), new SolidStyle(Material.Ruby) { Bevel = 3, OutlineWidth = .5f }))
                .On("body", -36, -33),
        ];
        // The other limbs hang on "body" by name, so renaming it means changing each On call. The
        // root given to Fin is where its rays meet; the numbers in On are set separately.
        return
        [
            Fin("tail", Tail, new SKPoint(26, 1)).On("body", 32, 1),
            Fin("fins", Fins, new SKPoint(-20, 0)).On("body", -10, 0),
            new Limb("body", (Body, Style(Skin, 26))).With(DrawSkin),
            Fin("flipper", flipper, new SKPoint(-20, 15)).On("body", -14, 16),
            new Limb("eye", Shapes.Square(eye, 15), canvas => DrawEye(canvas, eye)).On("body"),
            new Limb(
                "mouth",
                (FormattableString.Invariant($"M{Nose - 1} 10q12 6 24 0q-6 14 -16 11q-6 -3 -8 -11Z"),
                    new SolidStyle(Material.Ruby.Darker(.2f)) { Bevel = 2, OutlineWidth = 1.2f })).On("body"),
            .. HasCrown ? crown : [],
        ];
    }

    /// <summary>
    /// One of 14 spikes, 360 / 14 or about 25.7 degrees apart, beginning at 13. It reaches from 44
    /// to 62 from the centre, so its base lies within the body's oval, whose half axes are 52 and
    /// 48.
    /// </summary>
    private static string Spike(int index)
    {
        using var spike = Shapes.Place("M44 -8L62 0L44 8Z", new SKPoint(-12, 2), 1, index * 360f / 14 + 13);
        return spike.ToSvgPathData();
    }

    private static SolidStyle Style(Material material, float bevel) =>
        new(material) { Bevel = bevel, OutlineWidth = 2, OutlineColor = material.Darkest };

    /// <summary>
    /// Painted from large to small, each shape over the last. Iris and pupil sit 2 to the left, the
    /// way the fish looks. The dark oval is raised by 1, which makes the rim 3 thick above and 1
    /// below, like a lid.
    /// </summary>
    private static void DrawEye(SKCanvas canvas, SKPoint center)
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(SKColor.Parse("#1888b8"));
        using var dark = Paints.Fill(SKColor.Parse("#140c20"));
        canvas.DrawOval(center.X, center.Y - 1, 13.5f, 15, dark);
        canvas.DrawOval(center.X, center.Y, 12, 13, white);
        canvas.DrawCircle(center.X - 2, center.Y + 1, 9, iris);
        canvas.DrawCircle(center.X - 2, center.Y + 1, 6, dark);
        canvas.DrawCircle(center.X - 5, center.Y - 3, 3, white);
    }

    /// <param name="root">Where its rays meet.</param>
    private Limb Fin(string name, string outline, SKPoint root) =>
        new Limb(name, (outline, Style(Web, 6))).With(canvas =>
        {
            using var shape = Shapes.FromSvg(outline);
            using var ray = Paints.Stroke(Web.ColorAt(.25f).Fade(.45f), 1.3f);
            Layers.Clipped(canvas, shape, () =>
            {
                // Steps of .2 radians give 32 rays in all directions; the clip leaves those parts
                // that cross the fin.
                for (float angle = 0; angle < MathF.Tau; angle += .2f)
                {
                    canvas.DrawLine(root, root.Around(110, angle), ray);
                }
            });
        });

    /// <summary>
    /// Marks first, scales over them, and the sunken edge last and outside the clip call, so that
    /// it shades both.
    /// </summary>
    private void DrawSkin(SKCanvas canvas)
    {
        using var body = Shapes.FromSvg(Body);
        using var marks = Shapes.FromSvg(Marks);
        using var paint = Paints.Fill(SKColor.Parse(Marking).Fade(.88f));
        using var scale = Paints.Stroke(Skin.ColorAt(.2f).Fade(.3f), 1.2f);
        Layers.Clipped(canvas, body, () =>
        {
            canvas.DrawPath(marks, paint);
            for (int column = 0; column < 8; column++)
            {
                // Odd columns start 6 lower, half of the step of 12, so the scales interlock. The
                // arcs run from -80 to 80 degrees and bulge towards the tail; the columns start at
                // x = -20 and leave the head smooth.
                for (float y = -48 + column % 2 * 6; y < 50; y += 12)
                {
                    canvas.DrawArc(Shapes.Square(new SKPoint(-20 + column * 9, y), 6), -80, 160, false, scale);
                }
            }
        });
        Piece.Sink(canvas, body, 3, .3f);
    }
}
