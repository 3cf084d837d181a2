/*
 * Builds a giraffe from limbs that hang on each other, and gives her two acts, one for chewing and
 * one for dancing. Assemble makes the limbs once, and the array serves both the moving character
 * in Build and the stills Head and Bust. The acts address the limbs by name. DrawPatches and
 * DrawNecklaces paint onto the neck.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

/// <summary>
/// She looks over the reels and chews. As the wild she shows the more of her neck, the more wilds there are.
/// </summary>
internal sealed class Giraffe() : Package("RadazuZovu")
{
    public const string Key = "rovav__radazuzovu__animation__giraffe";

    /// <summary>
    /// The word before each dot is a limb's name in Assemble, so rename both together. In the lists
    /// of keys, the times are shares of the act: the eyes blink where their height drops to .08, in
    /// chew around .415 and .895. Jaw and twig have the same number of waves in chew, so the twig
    /// bobs with each bite.
    /// </summary>
    private const string Acts = """
        anim chew 6.92 loop                          // four bars of the base game's music
          neck.rotate  wave -1.2 1.2 1
          head.rotate  wave 5 -5 1 .15
          jaw.move     wave -4,0 5,7 8
          twig.rotate  wave -7 7 8
          ear_l.rotate 0:0 .2:0 .23:-22 .26:4 .29:-14 .33:0 1:0
          ear_r.rotate 0:0 .7:0 .73:22 .76:-4 .79:14 .83:0 1:0
          eyes.scale   .4:1 .415:1,.08 .43:1 .88:1 .895:1,.08 .91:1
        anim dance 2.73 loop like chew               // two bars of the free game's
          neck.rotate  wave -2.4 2.4 1
          neck.move    wave 0,0 0,12 2
          head.rotate  wave 11 -11 1 .12
          jaw.move     wave 0,2 0,12 2
          twig.rotate  wave -14 14 4
          ear_l.rotate wave 8 -20 2
          ear_r.rotate wave -8 20 2
          eyes.scale   .5:1 .54:1,.08 .58:1
        """;

    /// <summary>
    /// The limb and the clip in DrawPatches both use this outline, so the patches follow when it
    /// changes.
    /// </summary>
    private const string Neck =
        "M-28 -130 C-30 40 -40 220 -62 330 Q-92 370 -92 460 H92 Q92 370 62 330 C40 220 30 40 28 -130Z";

    private static readonly SolidStyle Coat = new(Material.Of("#ffc240") with { Highlight = .3f }) { Bevel = 20 };
    private static readonly SolidStyle Spot =
        new(Material.Of("#a04a14") with { Highlight = .2f }) { Bevel = 4, OutlineWidth = 0 };
    private static readonly SolidStyle Muzzle =
        new(Material.Of("#ffe2b8") with { Highlight = .4f }) { Bevel = 16, OutlineWidth = 2.2f };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.25f)) { Bevel = 4, OutlineWidth = 1.8f };

    /// <summary>
    /// Assemble reads the styles above, and static fields are set in textual order. Moved above
    /// them, this would find them unset.
    /// </summary>
    private static readonly Limb[] Limbs = [.. Assemble()];

    /// <summary>
    /// The box ends at -50, just below the jaw, which reaches -56 at rest. The top leaves 5 above
    /// the horns.
    /// </summary>
    public static Motif Head => Limb.Still(new SKRect(-112, -280, 112, -50), Limbs);

    /// <summary>Down to her first necklace; the rest of her neck reaches beyond the box.</summary>
    public static Motif Bust => Limb.Still(new SKRect(-112, -280, 112, 60), Limbs);

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>
    /// All limbs are drawn in one space, and the numbers in On give the point that a limb turns
    /// about there. The neck has no parent and turns about its foot at 460. The head hangs on it,
    /// the ears, jaw and eyes on the head, and the twig on the jaw, so a turn of the neck carries
    /// everything.
    /// </summary>
    private static IEnumerable<Limb> Assemble()
    {
        // The coat is the ear's outer shape, and the pink one is laid over it. The right ear is a
        // mirror of this, so a change here reaches both.
        var ear = new Limb("ear_l",
            ("M-40 -200 C-66 -228 -100 -220 -110 -208 C-98 -176 -64 -170 -40 -180Z", Coat with { Bevel = 8 }),
            ("M-52 -194 C-68 -210 -88 -210 -96 -205 C-86 -188 -68 -184 -52 -188Z",
                Spot with { Face = Material.Of("#f08a78") })).On("head", -44, -190);
        // The list runs from back to front, so ears and jaw come before the head although they
        // hang on it: the head must cover their roots. The eyes come last, to lie on the face.
        return
        [
            new Limb("neck", (Neck, Coat)).With(DrawPatches).With(DrawNecklaces).On(null, 0, 460),
            ear,
            ear.Mirror("ear_r"),
            new Limb("jaw", (Oval(0, -76, 32, 20), Muzzle), (Oval(0, -74, 20, 9), Spot with { Face = Material.Ruby }))
                .On("head"),
            new Limb("twig",
                (Thick("M10 -72 Q44 -62 74 -74", 4), Spot),
                (Oval(52, -78, 7, 12), Leaf()), (Oval(62, -58, 7, 12), Leaf()), (Oval(84, -76, 13, 7), Leaf()))
                .On("jaw", 10, -72),
            new Limb("head",
                (Thick("M-17 -216 L-24 -258", 12), Coat with { Bevel = 5 }),
                (Thick("M17 -216 L24 -258", 12), Coat with { Bevel = 5 }),
                (Oval(-25, -263, 12, 12), Spot with { OutlineWidth = 2.5f, Bevel = 8 }),
                (Oval(25, -263, 12, 12), Spot with { OutlineWidth = 2.5f, Bevel = 8 }),
                ("M0 -228 C40 -228 56 -198 53 -168 C50 -142 40 -124 40 -104 H-40 C-40 -124 -50 -142 -53 -168 C-56 "
                    + "-198 -40 -228 0 -228Z", Coat),
                ("M-14 -226 L-6 -238 L0 -228 L8 -240 L14 -226 Q0 -200 -14 -226Z", Spot),
                (Oval(-36, -140, 7, 9), Spot), (Oval(37, -143, 6, 7), Spot),
                (Oval(0, -106, 49, 31), Muzzle),
                (Oval(-17, -114, 6, 8), Spot), (Oval(17, -114, 6, 8), Spot),
                (Thick("M-30 -94 Q0 -78 30 -94", 3.5f), Spot)).On("neck", 0, -110),
            new Limb("eyes",
                (Oval(-23, -174, 16, 19), White), (Oval(23, -174, 16, 19), White),
                (Oval(-19, -171, 9, 11), Black), (Oval(27, -171, 9, 11), Black),
                (Oval(-22, -175, 3, 3), White with { OutlineWidth = 0 }),
                (Oval(24, -175, 3, 3), White with { OutlineWidth = 0 }),
                (Thick("M-8 -183 Q-22 -200 -37 -184 L-47 -190 M-32 -190 L-39 -199", 3.5f), Black),
                (Thick("M8 -183 Q22 -200 37 -184 L47 -190 M32 -190 L39 -199", 3.5f), Black)).On("head"),
        ];

        static SolidStyle Leaf() => new(Material.Emerald) { Bevel = 4, OutlineWidth = 1.5f };
    }

    private static void DrawPatches(SKCanvas canvas)
    {
        using var neck = Shapes.FromSvg(Neck);
        using var brown = Paints.Fill(SKColor.Parse("#d8903c0c"));
        brown.PathEffect = SKPathEffect.CreateCorner(7);
        // The fixed seed gives the same patches at each drawing; without it her coat would change
        // from one picture to the next.
        var random = new Random(3);
        Layers.Clipped(canvas, neck, () =>
        {
            for (int row = 0; row < 14; row++)
            {
                // Odd rows start 24 further right, half a step, so that the patches are staggered
                // like bricks.
                for (float x = -96 + row % 2 * 24; x < 110; x += 48)
                {
                    var middle = new SKPoint(x, row * 42 - 70);
                    // The corners lie 17 to just under 24 from the middle. Patches in a row are 48
                    // apart and those in the next row about 48.4, so they never overlap and the
                    // coat shows between them.
                    using var patch = Shapes.Polygon([.. Enumerable.Range(0, 6).Select(corner =>
                        middle.Around(17 + 7 * random.NextSingle(), (corner + .5f) * MathF.Tau / 6))]);
                    canvas.DrawPath(patch, brown);
                }
            }
        });
    }

    private static void DrawNecklaces(SKCanvas canvas)
    {
        // Each pair is a strand's height and half its width, which is slightly more than the neck
        // has there: at -6 the neck is about 31 to a side, and the strand has 33. If Neck changes,
        // these need adjusting by hand.
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[(-6, 33), (8, 33), (22, 34), (270, 54), (286, 56)])
        {
            using var strand = Shapes.Sag(new SKPoint(-half, y), new SKPoint(half, y), 12);
            // The strands at 8 and 286 are plain aqua, which sets them off from the ruby and cream
            // ones beside them.
            Tubes.DrawBeads(canvas, strand, 7, 12, y is 8 or 286 ? [Material.Aqua] : [Material.Ruby, Material.Cream]);
        }
    }
}
