/*
 * Builds a jointed lion from vector outlines and holds the scripts that make it dance and leap.
 * Limbs lists the tail, legs and body and then adds Head, whose parts hang on one another by name:
 * beard on jaw, jaw on head, head on body. The scripts address the same names, so renaming a limb
 * means changing its tracks and its children too. Outlines come from path strings, Fluff and Leg,
 * while scales, cheeks and eyes are painted on top by the Draw methods. Face freezes the head
 * alone for use as a picture.
 */
using System.Text;
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static System.FormattableString;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>
/// The parade's lion: two dancers under one fur, with a head that blinks, flaps its ears and snaps. His feet stand 176
/// units below his middle.
/// </summary>
internal sealed record Lion(Material Fur, Material Cloth, Material Trim)
{
    /// <summary>
    /// These two are built before the static styles below are set, as static fields initialise in
    /// the order written. That works because the constructor stores nothing but the three
    /// materials, and the styles are looked up when limbs are built.
    /// </summary>
    public static readonly Lion Golden = new(Glaze.Yellow, Glaze.Vermilion, Glaze.Peacock);
    public static readonly Lion Red = new(Glaze.Vermilion, Glaze.Peacock, Glaze.Yellow);

    /// <summary>
    /// Waves run a whole number of times and keyed tracks end on the value they start with, so both
    /// loops close without a jump. In the dance, foot_l moves with hind_r, and foot_r with hind_l
    /// half a wave later, which gives a diagonal step. In the leap the legs share the body's times:
    /// highest at .46, down again at .74.
    /// </summary>
    public const string DanceActs = """
        anim dance 3.2 loop
          body.move     wave 0,0 0,-12 4
          body.rotate   wave -3 3 2
          body.scale    wave 1.03,.97 .98,1.03 4
          head.rotate   wave -9 9 2 .1
          head.move     wave 0,0 0,-9 4 .12
          jaw.move      .1:0,0 .14:0,20 .18:0,2 .22:0,20 .26:0,2 .3:0,20 .34:0,0 .7:0,0 .74:0,16 .78:0,0
          lids.scale    .46:1 .49:1,2.9 .52:1 .55:1,2.9 .58:1 .9:1 .92:1,2.9 .94:1
          ear_l.rotate  wave 8 -16 8
          ear_r.rotate  wave -8 16 8
          balls.rotate  wave -7 7 4 .3
          beard.scale   wave 1 1.03,1.1 4 .2
          tail.rotate   wave -14 16 4
          foot_l.move   wave 0,0 -3,-26 2
          foot_r.move   wave 0,0 3,-26 2 .5
          hind_l.move   wave 0,0 0,-12 2 .5
          hind_r.move   wave 0,0 0,-12 2
        anim leap 1.6 loop like dance
          body.move     0:0,6 .16:0,16 .46:0,-74~out .74:0,6~in .84:0,14 1:0,6
          body.scale    0:1 .14:1.12,.86 .4:.94,1.08 .74:1 .84:1.1,.88 1:1
          body.rotate   .2:0 .34:-9 .58:9 .74:0
          head.rotate   wave -16 16 3
          jaw.move      .2:0,0 .32:0,28 .66:0,28 .76:0,0
          foot_l.move   .2:0,0 .46:-22,-62~out .74:0,0~in
          foot_r.move   .2:0,0 .46:22,-62~out .74:0,0~in
          hind_l.move   .2:0,0 .46:-16,-44~out .74:0,0~in
          hind_r.move   .2:0,0 .46:16,-44~out .74:0,0~in
          tail.rotate   wave -26 30 4
        """;

    /// <summary>
    /// White fur does not depend on the record's materials, so both lions share this style. The
    /// highlight is lowered and the reflection switched off to keep the enamel from looking glazed.
    /// </summary>
    private static readonly SolidStyle White = new(
        Material.Enamel("#5a5470", "#b4acc4", "#e4dcea", "#fcf8fa", "#ffffff",
            "#ffffff") with { Highlight = .15f, Reflection = 0 })
    {
        Bevel = 9,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle Dark = new(Material.Ebony) { Bevel = 4, OutlineWidth = 0 };
    private static readonly SolidStyle Pink = new(Material.Rose) { Bevel = 7, OutlineWidth = 2 };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 5, OutlineWidth = 1.6f };

    /// <summary>
    /// Computed from Fur on every read, because each lion has its own. The bevel suits the broad
    /// head; the jaw and legs cut it to 12 with a "with" expression.
    /// </summary>
    private SolidStyle Hide => new(Fur with { Highlight = .3f }) { Bevel = 26, OutlineWidth = 3 };

    private SolidStyle Silk => new(Cloth) { Bevel = 14, OutlineWidth = 2.5f };

    private SolidStyle Ribbon => new(Trim) { Bevel = 7, OutlineWidth = 2 };

    /// <summary>The whole animal.</summary>
    public Limb[] Limbs
    {
        // Every read builds the limbs anew, so a caller that needs the array repeatedly should
        // keep it.
        get
        {
            // Legs have no parent, so they stay on the ground while the body bobs and tilts. The
            // numbers given to On repeat the top of the leg, which makes that the point it turns
            // about.
            var hind = Leg("hind_l", -84, 92, .8f).On(null, -84, 92);
            var foot = Leg("foot_l", -42, 92, 1).On(null, -42, 92);
            // The list runs from back to front: the body hides the tops of the hind legs, and the
            // front feet and head stand before it. Parents may come later than their children, as
            // the tail's does. The body turns and stretches about (0, 150), near the ground, so a
            // squash sinks it towards the feet.
            return
            [
                new Limb("tail",
                    (Tapered("M-70 60 C-130 70 -150 20 -128 -22 C-118 -40 -134 -54 -150 -50", 34, 28, 22, 16), Silk),
                    (Fluff(-152, -54, 24, 24, 9), White),
                    (Fluff(-74, 62, 24, 22, 9), White)).On("body", -74, 62),
                hind,
                hind.Mirror("hind_r"),
                new Limb("body",
                    (Fluff(0, 72, 108, 82, 22), White),
                    ("M0 -12 C66 -12 100 38 96 86 C92 124 54 136 0 136 C-54 136 -92 124 -96 86 C-100 38 -66 -12 0 "
                        + "-12Z", Silk))
                    .With(DrawScales).On(null, 0, 150),
                foot,
                foot.Mirror("foot_r"),
                .. Head,
            ];
        }
    }

    /// <summary>
    /// The top edge at -218 leaves two units above the tip of the horn at -216.
    /// </summary>
    public Motif Face => Limb.Still(new SKRect(-150, -218, 150, 60), Head);

    /// <summary>The head alone, which hangs on a "body" in the whole animal.</summary>
    public Limb[] Head
    {
        get
        {
            // Only the left ear is drawn; Mirror makes the right one. The scripts still write
            // opposite angles for the two, such as 8 to -16 against -8 to 16, to make them flap
            // symmetrically.
            var ear = new Limb("ear_l",
                ("M-66 -116 C-92 -172 -150 -164 -142 -116 C-136 -84 -98 -78 -72 -92Z", Silk),
                ("M-80 -112 C-98 -146 -130 -142 -126 -114 C-122 -96 -98 -92 -82 -100Z", Pink with { OutlineWidth = 0 }),
                (Fluff(-76, -100, 17, 17, 8), White)).On("head", -74, -100);
            // Lids hang from y -126, just under their upper edge, so stretching them pulls them
            // down over the eyes. Their lower corners lie 20 units below that point; at the
            // scripts' 2.9 they come to -126 + 58 = -68, the bottom of the eyes that DrawEyes
            // paints at -94 with a radius of 26. Move the eyes, and the lids' pivot or the 2.9
            // must follow.
            return
            [
                ear,
                ear.Mirror("ear_r"),
                new Limb("beard", (Fluff(0, 4, 74, 46, 15), White)).On("jaw", 0, -20),
                new Limb("jaw",
                    ("M-68 -30 Q0 -6 68 -30 Q74 22 0 34 Q-74 22 -68 -30Z", Hide with { Bevel = 12 }),
                    ("M-54 -28 Q0 -8 54 -28 Q54 8 0 16 Q-54 8 -54 -28Z",
                        new(Material.Ruby.Darker(.4f)) { Bevel = 2, OutlineWidth = 1 }),
                    (Oval(0, 2, 27, 13), Pink with { OutlineWidth = 0 })).On("head", 0, -20),
                new Limb("head",
                    (Fluff(0, -82, 112, 84, 24), White),
                    ("M0 -160 C58 -160 98 -124 98 -78 C98 -42 74 -20 40 -16 Q0 -8 -40 -16 C-74 -20 -98 -42 -98 -78 "
                        + "C-98 -124 -58 -160 0 -160Z", Hide),
                    (Thick("M-90 -40 Q-96 -18 -72 -20 M90 -40 Q96 -18 72 -20", 9), Ribbon with { OutlineWidth = 0 }),
                    (Both("M8 -22 H28 V-6 Q18 0 8 -6Z"), White with { Bevel = 4 }),
                    (Fluff(-36, -25, 44, 12, 9), White with { Bevel = 6 }),
                    (Fluff(36, -25, 44, 12, 9), White with { Bevel = 6 }),
                    ("M-34 -50 C-34 -70 -12 -66 0 -60 C12 -66 34 -70 34 -50 C34 -32 16 -30 0 -34 C-16 -30 -34 -32 -34 "
                        + "-50Z", Silk with { Bevel = 9 }),
                    (Oval(-17, -44, 6, 4), Dark),
                    (Oval(17, -44, 6, 4), Dark))
                    .With(DrawCheeks).With(DrawEyes).On("body", 0, -14),
                new Limb("lids", (Both("M20 -106 C18 -134 74 -134 72 -106 Q46 -112 20 -106Z"), Pink))
                    .On("head", 0, -126),
                new Limb("brows",
                    (Fluff(-47, -130, 35, 11, 8), White with { Bevel = 6 }),
                    (Fluff(47, -130, 35, 11, 8), White with { Bevel = 6 })).On("head"),
                new Limb("balls",
                    (Thick("M-16 -150 Q-30 -176 -40 -180 M16 -150 Q30 -176 40 -180", 4),
                        Gold with { Bevel = 2, OutlineWidth = 1 }),
                    (Oval(-42, -186, 14, 14), Pink with { Face = Cloth, Bevel = 12 }),
                    (Oval(42, -186, 14, 14), Pink with { Face = Cloth, Bevel = 12 })).On("head", 0, -150),
                new Limb("horn",
                    ("M-20 -146 C-26 -180 -14 -206 18 -216 C8 -196 24 -176 20 -146Z",
                        Ribbon with { Rim = Material.Gold, RimWidth = 3 }),
                    (Oval(0, -144, 17, 17),
                        new(Material.Silver) { Rim = Material.Gold, RimWidth = 5, Bevel = 5, OutlineWidth = 2 }))
                        .On("head"),
            ];
        }
    }

    /// <summary>An oval with tufts of fur all around.</summary>
    public static string Fluff(float x, float y, float radiusX, float radiusY, int tufts)
    {
        var outline = new StringBuilder();
        // Tufts grow slowly with the oval: a smaller radius of 82 gives 13.9 units, one of 8 gives
        // 9.5, so thin trimmings still look furry.
        float length = 9 + MathF.Min(radiusX, radiusY) * .06f;
        SKPoint At(float tuft, float beyond)
        {
            // Takes fractions of a tuft as well as whole ones. The count divides the full turn, so
            // it must be above zero; 0 would put NaN into the path.
            float angle = tuft * MathF.Tau / tufts;
            return new SKPoint(x + (radiusX + beyond) * MathF.Cos(angle), y + (radiusY + beyond) * MathF.Sin(angle));
        }
        // Runs once more than there are tufts: the first pass only moves to the start, and the
        // last ends where the outline began.
        for (int tuft = 0; tuft <= tufts; tuft++)
        {
            // A tuft swells right after the previous foot and comes to its tip just before its
            // own, so the fur leans one way around. With 8 tufts of 45 degrees, the first has its
            // control point at 4.5, its tip at 38.25 and its foot at 45.
            var (foot, belly, tip) = (At(tuft, 0), At(tuft - .9f, length * 1.1f), At(tuft - .15f, length));
            outline.Append(tuft == 0
                ? Invariant($"M{foot.X} {foot.Y}")
                : Invariant($"Q{belly.X} {belly.Y} {tip.X} {tip.Y}L{foot.X} {foot.Y}"));
        }
        return outline.Append('Z').ToString();
    }

    private Limb Leg(string name, float x, float y, float size)
    {
        // Size changes the thickness but not the height, so hind legs at .8 and front legs at 1
        // stand on the same line, 92 + 76 = 168.
        float foot = y + 76, width = 44 * size;
        // The shaft ends 18 above the sole, inside the paw that rises to 26, and the second ring
        // of fur covers the join.
        return new Limb(name,
            (Thick(Invariant($"M{x} {y} L{x - 4} {foot - 18}"), width), Hide with { Bevel = 12 }),
            (Fluff(x - 2, y + 34, width * .52f, 8, 8), White with { Bevel = 6 }),
            (Invariant($"M{x - 30 * size} {foot} Q{x - 34 * size} {foot - 24} {x - 2} {foot - 26} Q{x + 26 * size} {foot - 24} {x + 24 * size} {foot}Z"),
                Silk with { Bevel = 8 }),
            (Fluff(x - 3, foot - 26, width * .5f, 6, 8), White with { Bevel = 6 }));
    }

    /// <summary>Rows of scales on the cloth.</summary>
    private void DrawScales(SKCanvas canvas)
    {
        // This outline lies about 8 units inside the silk's, which leaves the silk's bevelled edge
        // showing as a border.
        using var cloth = Shapes.FromSvg("M0 -4 C60 -4 90 42 88 84 C84 116 50 128 0 128 C-50 128 -84 116 -88 84 C-90 "
            + "42 -60 -4 0 -4Z");
        Layers.Clipped(canvas, cloth, () =>
        {
            // From the bottom row up, so that each row overlaps the one below like roof tiles.
            // Rows are 20 apart and the circles 34 across.
            for (int row = 5; row >= 0; row--)
            {
                for (int place = -4; place <= 4; place++)
                {
                    // Odd rows shift by half a place, 15 units, to cover the gaps between their
                    // neighbours. Places from -4 to 4 reach 120 to either side, beyond the cloth,
                    // and the clip trims the rest.
                    using var scale = Shapes.Circle(new SKPoint((place + row % 2 * .5f) * 30, 16 + row * 20), 17);
                    Piece.Draw(canvas, scale, row % 2 == 0 ? Cloth : Trim, 4);
                }
            }
        });
    }

    private void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#b0ff5080"), 5);
        canvas.DrawOval(-72, -56, 15, 11, blush);
        canvas.DrawOval(72, -56, 15, 11, blush);
        foreach (int side in (int[])[-1, 1])
        {
            // Multiplying each x by the side mirrors the curl without a second path.
            using var curl =
                Shapes.FromSvg(Invariant($"M{side * 14} -112 Q0 -104 {side * 4} -88 Q{side * 10} -80 {side * 13} -88"));
            Tubes.Draw(canvas, curl, 5, Trim);
        }
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var ring = Paints.Fill(SKColor.Parse("#f08000"));
        using var pupil = Paints.Fill(SKColors.Black);
        using var edge = Paints.Stroke(SKColor.Parse("#401008"), 2.5f);
        foreach (float x in (float[])[-46, 46])
        {
            canvas.DrawOval(x, -94, 27, 26, white);
            canvas.DrawOval(x, -94, 27, 26, edge);
            // The factor .94 brings iris and pupil from 46 to 43.24, slightly towards the nose,
            // which makes both eyes look ahead.
            canvas.DrawCircle(x * .94f, -92, 18, ring);
            canvas.DrawCircle(x * .94f, -92, 13, pupil);
            // The offset of 5 is not mirrored, so the light falls from the left in both eyes.
            canvas.DrawCircle(x * .94f - 5, -98, 5.5f, white);
        }
    }
}
