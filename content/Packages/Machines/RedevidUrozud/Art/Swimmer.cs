/*
 * Builds sea creatures as arrays of named limbs, with clip texts that move them. A limb pairs
 * outlines with a result of Style, may add a painter for details, and hangs on its parent at the
 * point given to On. Betta and Moonfish come from the shared builder Fish; the others are put
 * together by hand. The arrays are made once, while the painters parse their outlines anew when
 * they draw. Clips find limbs by name: Drift uses the jellyfish's own names, Act puts {0} and an
 * underscore before "body", "tail" and "fins", so a renamed limb needs its clip changed too.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>
/// The lagoon's fish, about 150 units large. Each has a "tail", "fins" and a "body" that carries them.
/// </summary>
internal static class Swimmer
{
    /// <summary>How they swim while a line is shown; {0} is the name of the animation and of its limbs.</summary>
    public const string Act = """

        anim {0} 2
          {0}_ring.alpha   0:1
          {0}_body.alpha   0:1
          {0}_tail.alpha   0:1
          {0}_fins.alpha   0:1
          {0}_ring.scale   0:1 .1:1.06~out .9:1.06 1:1
          {0}_body.move    wave 0,0 0,-6 2
          {0}_body.rotate  wave -5 6 2
          {0}_body.scale   0:1 .12:1.2~out .88:1.2 1:1
          {0}_tail.scale   wave 1 .72,1.06 5
          {0}_tail.rotate  wave -7 7 5
          {0}_fins.scale   wave 1 1.05,.88 5 .25
        """;

    /// <summary>
    /// Must stay above the creatures: static initializers run in textual order, and Style reads
    /// this colour while the arrays are being built. Moved below them, it would still be the
    /// default, a transparent colour, and the outlines would vanish.
    /// </summary>
    private static readonly SKColor Ink = SKColor.Parse("#160c30");

    /// <summary>A fighting fish with veils for fins.</summary>
    public static Limb[] Betta { get; } = Fish(
        "M72 -4C66 -21 40 -28 10 -23C-10 -19 -24 -9 -30 0C-20 12 -4 21 16 22C42 23 66 14 72 -4Z",
        "M-14 0C-30 -42 -62 -70 -88 -62C-80 -46 -92 -30 -82 -16C-96 -4 -92 14 -80 24C-88 42 -76 62 -58 66C-38 54 -20 "
            + "32 -14 4Z",
        "M26 -18C20 -58 -10 -78 -38 -70C-28 -54 -34 -38 -20 -16ZM26 16C16 54 -14 78 -44 70C-32 54 -36 36 -22 12ZM40 "
            + "14C44 42 32 62 20 68C20 48 18 30 24 14Z",
        new SKPoint(50, -8), Soft("#e82878"), Soft("#ff78b8"), (canvas, skin) => Scales(canvas, skin, "#ffd0e8"));

    /// <summary>A ray that flies through the water like a bird.</summary>
    public static Limb[] Manta { get; } =
    [
        new Limb("tail", (Tapered("M0 40C6 58 -10 70 8 92", 9, 6, 4, 2), Style(Soft("#3858d0"), 3))).On("body", 0, 42),
        new Limb("fins", (Both("M4 -34C34 -36 72 -14 90 26C64 14 40 18 22 38L2 46Z"), Style(Soft("#3054d8"), 18))).With(
            canvas =>
            {
                using var mark = Paints.Soft(SKColor.Parse("#a8e0ff").Fade(.75f), 2);
                // One set of numbers serves both wings: x is multiplied by -1 and then by 1, so
                // the oval at 36 also appears at -36.
                foreach (int side in (int[])[-1, 1])
                {
                    canvas.DrawOval(side * 36, -6, 10, 6, mark);
                    canvas.DrawOval(side * 56, 6, 6, 4, mark);
                    canvas.DrawOval(side * 30, 14, 5, 4, mark);
                }
            }).On("body", 0, 0),
        new Limb("body",
            (Both("M8 -44C14 -62 26 -66 26 -56C24 -48 20 -42 14 -36Z"), Style(Soft("#3054d8"), 4)),
            ("M0 -50C18 -50 26 -36 26 -16C26 14 14 40 0 52C-14 40 -26 14 -26 -16C-26 -36 -18 -50 0 -50Z",
                Style(Soft("#4878f0"), 14))).With(canvas =>
            {
                DrawEye(canvas, new SKPoint(-14, -30), 7);
                DrawEye(canvas, new SKPoint(14, -30), 7);
                using var smile = Paints.Stroke(Ink.Fade(.8f), 2.6f);
                using var mouth = Shapes.FromSvg("M-8 -15Q0 -8 8 -15");
                canvas.DrawPath(mouth, smile);
            }),
    ];

    /// <summary>
    /// The fin's outline is written twice, once as the limb's shape and once for Fan, which clips
    /// its rays to it; change both together. The root of the rays (14, 8) lies left of the
    /// outline's edge at x 20, so they seem to come out of the body.
    /// </summary>
    public static Limb[] Seahorse { get; } =
    [
        new Limb("fins", ("M20 -12C50 -26 60 -6 50 6C58 16 46 32 20 26Z", Style(Soft("#ff9038"), 4))).With(canvas =>
            Fan(canvas, "M20 -12C50 -26 60 -6 50 6C58 16 46 32 20 26Z", new SKPoint(14, 8), Soft("#ff9038")))
            .On("body", 20, 6),
        new Limb("tail",
            (Tapered("M6 34C-8 50 -10 68 6 78C20 84 32 74 26 62C22 54 12 56 12 64", 28, 21, 17, 13, 10, 8, 5),
                Style(Soft("#ffc030"), 8))).On("body", 6, 36),
        new Limb("body",
            (Tapered("M0 -44C16 -34 24 -16 18 6C14 22 8 30 4 42", 24, 32, 42, 42, 30, 24), Style(Soft("#ffc030"), 12)),
            (Thick("M-12 -58L-46 -48", 12), Style(Soft("#ffc030"), 5)),
            ("M-18 -74L-10 -88L-4 -78L4 -92L10 -78L20 -84L18 -66Z", Style(Soft("#ff7830"), 4)),
            (Oval(-2, -60, 23, 20), Style(Soft("#ffc030"), 11))).With(canvas =>
        {
            using var ring = Paints.Stroke(SKColor.Parse("#a04c00").Fade(.5f), 2.4f);
            foreach (var (x, y, width) in ((float, float, float)[])[(7, -28, 14), (10, -14, 17), (10, 0, 18),
                (7, 14, 16), (3, 27, 12)])
            {
                // The third number is half the ring's width: (10, 0, 18) gives an oval 36 wide
                // around x 8, from -10 to 26. Angles run clockwise from the right, so 20 to 160
                // degrees is its lower edge, and the rings sag across the belly.
                canvas.DrawArc(Shapes.Box(x - 2, y, width * 2, 12), 20, 140, false, ring);
            }
            DrawEye(canvas, new SKPoint(-8, -62), 8);
        }),
    ];

    /// <summary>
    /// Its eye has a negative x, so Fish makes it face left: the tail joins at x 24 and the rays of
    /// the fins start at -20.
    /// </summary>
    public static Limb[] Moonfish { get; } = Fish(
        "M-66 2C-50 -36 -8 -46 30 -10V14C-8 48 -50 38 -66 2Z",
        "M24 0C44 -14 58 -24 74 -28C66 -8 66 12 74 32C58 26 42 16 24 6Z",
        "M-18 -34C0 -72 26 -90 48 -92C34 -70 32 -40 32 -8ZM-18 34C0 74 26 92 48 94C34 72 32 42 32 10Z",
        new SKPoint(-42, -6), Soft("#e8ecff"), Soft("#40c8c0"), (canvas, _) =>
        {
            using var stripe = Paints.Soft(SKColor.Parse("#3c2c90").Fade(.85f), .8f);
            foreach (var (x, width) in ((float, float)[])[(-26, 8), (-2, 11), (22, 8)])
            {
                // x is the middle of a stripe, so (-26, 8) reaches from -30 to -22. The stripes
                // are taller than the body because Fish clips them to its outline.
                canvas.DrawRect(x - width / 2, -60, width, 120, stripe);
            }
        });

    /// <summary>Two of them drift through the grotto.</summary>
    public static Limb[] Jellyfish { get; } = AssembleJellyfish();

    /// <summary>
    /// Both threads swing to the same side at once, 9 to -7 beside 7 to -9, so they trail behind
    /// the bell instead of opening and closing.
    /// </summary>
    public const string Drift = """
        anim drift 3.2 loop
          bell.move     wave 0,7 0,-9
          bell.rotate   wave -5 5 1 .1
          bell.scale    wave 1.04,.95 .95,1.05 2
          veils.scale   wave .94,1.05 1.04,.96 2 .15
          veils.rotate  wave 5 -5 1 .2
          thread_l.rotate wave 9 -7 1 .3
          thread_r.rotate wave 7 -9 1 .3
        """;

    private static Limb[] AssembleJellyfish()
    {
        var (skin, veil) = (Soft("#38c8e0"), Soft("#ff8cc8"));
        // The two strands share a limb and so swing as one. The right-hand pair is this limb
        // mirrored under its own name, which Drift needs to move it separately.
        var thread = new Limb("thread_l",
            (Tapered("M-42 -2C-62 22 -34 40 -50 62S-44 88 -58 98", 7, 6, 5, 3, 1), Style(Soft("#a080f0"), 3)),
            (Tapered("M-28 2C-40 26 -20 44 -32 66S-26 92 -36 104", 7, 6, 5, 3, 1), Style(Soft("#a080f0"), 3)))
            .On("bell", -34, 0);
        return
        [
            thread,
            thread.Mirror("thread_r"),
            new Limb("veils",
                (Tapered("M-13 -4C-26 14 2 26 -13 42S-4 62 -15 80", 16, 21, 13, 19, 11, 13, 2), Style(veil, 6)),
                (Tapered("M13 -4C0 14 28 26 13 42S22 62 11 80", 16, 21, 13, 19, 11, 13, 2), Style(veil, 6)))
                .On("bell", 0, 0),
            new Limb("bell",
                (Both("M0 -70C38 -70 62 -42 62 -8C62 6 52 12 43 4C36 14 24 14 19 5C13 13 5 13 0 5Z"), Style(skin, 22)))
                .With(canvas =>
                {
                    using var spot = Paints.Soft(SKColors.White.Fade(.5f), 1.5f);
                    using var blush = Paints.Soft(SKColor.Parse("#ff80b8").Fade(.7f), 3);
                    using var smile = Paints.Stroke(Ink, 2.6f);
                    using var mouth = Shapes.FromSvg("M-7 -15Q0 -8 7 -15");
                    foreach (var (x, y, size) in ((float, float, float)[])[(-30, -46, 6), (-14, -56, 4), (34, -44, 5),
                        (44, -30, 3), (18, -55, 3)])
                    {
                        canvas.DrawOval(x, y, size, size * .8f, spot);
                    }
                    foreach (int side in (int[])[-1, 1])
                    {
                        canvas.DrawOval(side * 34, -13, 7, 4.5f, blush);
                        DrawEye(canvas, new SKPoint(side * 19, -24), 7.5f);
                    }
                    canvas.DrawPath(mouth, smile);
                }).On(null, 0, -20),
        ];
    }

    /// <summary>
    /// Reads the direction of the fish from the sign of eye.X and places the tail's joint, the
    /// roots of the rays and the mouth by it. The eye must therefore not sit at x 0, where the sign
    /// is 0 and all of these would fall on the middle line.
    /// </summary>
    private static Limb[] Fish(
        string body, string tail, string fins, SKPoint eye, Material skin, Material web,
        Action<SKCanvas, Material> marks) =>
    [
        new Limb("tail", (tail, Style(web, 6)))
            .With(canvas => Fan(canvas, tail, new SKPoint(Math.Sign(eye.X) * -18, 0), web))
            .On("body", Math.Sign(eye.X) * -24, 2),
        new Limb("fins", (fins, Style(web, 6)))
            .With(canvas => Fan(canvas, fins, new SKPoint(Math.Sign(eye.X) * 20, 0), web)).On("body", 0, 0),
        new Limb("body", (body, Style(skin, 18))).With(canvas =>
        {
            using var shape = Shapes.FromSvg(body);
            // The order matters: marks first, kept inside the body, then the shading over them,
            // and last the eye and mouth, which stay clear of both.
            Layers.Clipped(canvas, shape, () => marks(canvas, skin));
            Piece.Sink(canvas, shape, 4, .25f);
            DrawEye(canvas, eye, 8.5f);
            // The mouth starts 16 units ahead of the eye and runs 9 back. For Betta's eye (50, -8)
            // it goes from (66, 5) to (57, 7); for Moonfish's (-42, -6) from (-58, 7) to (-49, 9).
            float nose = eye.X + Math.Sign(eye.X) * 16;
            using var mouth = Paints.Stroke(Ink.Fade(.75f), 2.4f);
            canvas.DrawLine(nose, eye.Y + 13, nose - Math.Sign(eye.X) * 9, eye.Y + 15, mouth);
        }),
    ];

    private static Material Soft(string color) =>
        Material.Of(color) with { Highlight = .4f, Polish = 14, Reflection = 0 };

    /// <summary>
    /// Only the bevel varies, from 3 on thin threads to 22 on the bell; one outline for all limbs
    /// makes them read as one creature.
    /// </summary>
    private static SolidStyle Style(Material material, float bevel) =>
        new(material) { Bevel = bevel, OutlineWidth = 2.2f, OutlineColor = Ink };

    private static void Scales(SKCanvas canvas, Material skin, string belly)
    {
        using var scale = Paints.Stroke(skin.ColorAt(.2f).Fade(.4f), 1.3f);
        using var light = Paints.Soft(SKColor.Parse(belly).Fade(.6f), 4);
        canvas.DrawOval(24, 18, 44, 9, light);
        for (int column = 0; column < 8; column++)
        {
            // Odd columns start 5 lower, half of the step of 10, which staggers the scales: column
            // 0 has arcs at y -28 to 22, column 1 at -23 to 17. The arcs, from 100 to 260 degrees,
            // bulge to the left, towards Betta's tail.
            for (float y = -28 + column % 2 * 5; y < 26; y += 10)
            {
                canvas.DrawArc(Shapes.Square(new SKPoint(-20 + column * 8, y), 5.5f), 100, 160, false, scale);
            }
        }
    }

    /// <summary>The rays of a fin, pale towards its edge.</summary>
    private static void Fan(SKCanvas canvas, string outline, SKPoint root, Material web)
    {
        using var shape = Shapes.FromSvg(outline);
        using var ray = Paints.Stroke(web.ColorAt(.16f).Fade(.5f), 1.6f);
        using var shine = Paints.Stroke(SKColors.White.Fade(.35f), 1.4f);
        Layers.Clipped(canvas, shape, () =>
        {
            // The lines go all the way round the root and the clip keeps those inside the fin, so
            // a fin may lie on any side. Their length must exceed the distance to the farthest
            // tip: Moonfish's (48, 94) is about 116 from (-20, 0), just within 120. An even count
            // keeps the two paints alternating where the circle closes.
            for (int line = 0; line < 44; line++)
            {
                canvas.DrawLine(root, root.Around(120, line * MathF.Tau / 44), line % 2 == 0 ? ray : shine);
            }
        });
    }

    private static void DrawEye(SKCanvas canvas, SKPoint center, float radius)
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(Ink);
        // Each circle covers part of the one before: dark rim, white, pupil, glint. With radius
        // 8.5 they measure 10, 8.5, 6.1 and 2.6. The pupil sits 1 lower, so below a radius of
        // about 3.6 it would cross the edge of the white.
        canvas.DrawCircle(center, radius + 1.5f, iris);
        canvas.DrawCircle(center, radius, white);
        canvas.DrawCircle(center.X, center.Y + 1, radius * .72f, iris);
        canvas.DrawCircle(center.X - radius * .28f, center.Y - radius * .3f, radius * .3f, white);
    }
}
