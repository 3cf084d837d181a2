/*
 * Builds a horned, winged guitar player from vector outlines and holds the text clips that move
 * him. Limbs pair SVG path data with material styles, and hang by name from a parent limb or from
 * nothing. Head is made first, Assemble then ties it to the body to give Limbs, and Whole,
 * Portrait and Instrument turn limbs into still pictures. The clips address limbs by name, as in
 * hair.scale, so a limb cannot be renamed without changing them too. The outlines share one
 * coordinate space, with the body's axis at x 0 and y growing downwards.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>The little devil with the guitar. His head is also the wild, and looks over the popups.</summary>
internal static class Imp
{
    /// <summary>The loop lasts two bars of the base game's music.</summary>
    public const string Acts = """
        anim play_loop 3.64 loop
          body.move     wave 0,0 0,5 8
          body.rotate   wave -2.5 2.5 2
          head.rotate   wave -5 5 4 .15
          head.move     wave 0,-1 0,4 8 .15
          hair.scale    wave .95,1.1 1.05,.92 11
          eyes.scale    .6:1 .625:1,.1 .65:1
          wing_l.rotate wave -6 8 4
          wing_r.rotate wave 6 -8 4
          tail.rotate   wave -9 9 2 .3
          guitar.rotate wave 2 -3 2 .1
          strum.rotate  wave -10 12 8
          grip.move     wave 0,0 -14,7 2 .3
          leg_r.rotate  wave 0 -4 8
        anim play_gitta 3.5 like play_loop
          body.move     0:0,0 .07:0,16 .18:0,-44~out .28:0,16~in .34:0,6 .72:0,6 .8:0,-50~out .9:0,16~in 1:0,0
          body.rotate   0:0 .2:-12 .3:5 .5:-9 .7:-12 .9:4 1:0
          leg_l.move    .1:0,0 .18:0,-56~out .28:0,0~in .73:0,0 .8:0,-62~out .9:0,0~in
          leg_r.move    .1:0,0 .18:0,-56~out .28:0,0~in .73:0,0 .8:0,-62~out .9:0,0~in
          leg_l.rotate  .1:0 .18:40 .28:0 .73:0 .8:50 .9:0
          leg_r.rotate  .1:0 .18:-40 .28:0 .73:0 .8:-50 .9:0
          head.rotate   wave -14 16 9
          head.move     wave 0,-4 0,12 9
          mouth.scale   0:1 .15:1.05,1.5 .9:1.05,1.5 1:1
          hair.scale    0:1 .15:1.3,1.7 .3:1.1,1.3 .5:1.4,1.8 .7:1.1,1.4 .82:1.5,1.9 1:1
          wing_l.rotate wave -10 26 9
          wing_r.rotate wave 10 -26 9
          guitar.rotate 0:0 .18:-26 .3:-6 .7:-22 .82:-34 1:0
          strum.rotate  wave -16 18 22
          grip.move     wave 4,-2 -34,16 7
          bolts.alpha   .26:0 .28:1 .36:.3 .42:1 .52:.3 .6:1 .7:.3 .9:1 .97:0
          bolts.scale   wave .9 1.15 14
        """;

    /// <summary>
    /// The wild wins within the frame around its cell, which would cover the word, and its hair stays below the machine's
    /// sign.
    /// </summary>
    public const string WildActs = """
        anim devil_wild 1.9
          head.rotate  0:0 .1:-14 .22:12 .34:-14 .46:12 .58:-14 .7:12 .9:0
          head.scale   0:1 .1:.94 .75:.94 .95:1
          mouth.scale  0:1 .12:1.05,1.5 .8:1.05,1.5 .95:1
          hair.scale   0:1 .15:1.2,1.3 .45:1.05,1.1 .7:1.2,1.3 .95:1
          word.scale   0:1 .1:.84 .25:.92 .4:.84 .55:.92 .7:.84 .95:1
        """;

    /// <summary>
    /// Static initialisers run in the order they are written, so the styles must stay above Head,
    /// and Head above Limbs. Moved below, they would still hold default values when the limbs are
    /// built.
    /// </summary>
    private static readonly SolidStyle Skin =
        new(Material.Ruby with { Highlight = .4f, Reflection = .08f }) { Bevel = 22 };
    private static readonly SolidStyle Bone = new(Material.Cream) { Bevel = 8, OutlineWidth = 2.5f };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.15f)) { Bevel = 3, OutlineWidth = 2 };
    private static readonly SolidStyle Leather = new(Material.Ebony.Darker(.06f)) { Bevel = 8, OutlineWidth = 2 };
    private static readonly SolidStyle Dark = new(Material.Ebony.Darker(.3f)) { Bevel = 2, OutlineWidth = 1 };
    private static readonly SolidStyle Steel = new(Material.Chrome) { Bevel = 3, OutlineWidth = 1.2f };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 6, OutlineWidth = 1.5f };

    /// <summary>
    /// The limb named head must stay first: Assemble takes Head[0] to tie it to the body and passes
    /// the rest on unchanged, since they already hang from head by name. Here it has no parent, so
    /// that the face can also stand alone in Portrait.
    /// </summary>
    public static Limb[] Head { get; } =
    [
        new Limb("head",
        [
            .. Pair("M-66 -92 L-122 -114 Q-114 -62 -66 -50Z", Skin with { Bevel = 10 }),
            .. Pair("M-58 -114 Q-92 -138 -76 -190 Q-60 -152 -26 -138Z", Bone),
            ("M0 -142 C52 -142 78 -108 74 -66 C72 -28 36 0 0 6 C-36 0 -72 -28 -74 -66 C-78 -108 -52 -142 0 -142Z",
                Skin),
            (Thick("M-98 -66 a8 8 0 1 0 8 6", 4), Gold),
            ("M-10 0 H10 L0 22Z", Dark),
            (Oval(0, -55, 8, 5), Skin with { Bevel = 5, OutlineWidth = 1.2f }),
        ]).On(null, 0, -6),
        new Limb("hair",
            ("M-24 -134 Q-36 -160 -18 -180 Q-16 -168 -7 -163 Q-10 -192 12 -206 Q10 -182 21 -171 Q26 -177 27 -186 Q42 "
                + "-158 24 -134 Q0 -116 -24 -134Z",
                new(Material.Amber)),
            ("M-12 -134 Q-18 -150 -8 -156 Q0 -156 4 -174 Q22 -152 12 -134 Q0 -126 -12 -134Z",
                Gold with { OutlineWidth = 0 }))
            .On("head", 0, -130),
        new Limb("eyes",
        [
            .. Pair("M-57 -100 Q-34 -98 -10 -78 Q-14 -56 -34 -58 Q-58 -62 -57 -100Z", White),
            .. Pair(Oval(-29, -74, 12, 13), Gold with { Face = Material.Emerald, OutlineWidth = 1 }),
            .. Pair(Oval(-28, -74, 5, 9), Dark),
            .. Pair(Oval(-33, -79, 3, 3), White with { OutlineWidth = 0 }),
        ]).On("head"),
        new Limb("brows", [.. Pair("M-66 -112 Q-34 -110 -6 -84 L-9 -77 Q-36 -96 -60 -98Z", Dark)]).On("head"),
        new Limb("mouth",
            ("M-48 -47 Q0 -32 48 -47 Q36 -7 0 -7 Q-36 -7 -48 -47Z", Dark),
            (Oval(0, -14, 15, 6), new(Material.Rose) { OutlineWidth = 0 }),
            ("M-44 -44 Q0 -31 44 -44 L36 -32 L29 -19 L23 -29 Q0 -24 -23 -29 L-29 -19 L-36 -32Z",
                White with { OutlineWidth = 1 }))
            .On("head", 0, -40),
    ];

    /// <summary>From back to front.</summary>
    public static Limb[] Limbs { get; } = Assemble();

    /// <summary>
    /// The rectangle lies just outside the drawing: the wings end at x 164 on either side, the hair
    /// at y -206 and the soles at 165 plus half their stroke of 6, which is 168. An outline that
    /// grows past these needs a larger rectangle. The bolts do reach further, to x 200.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-166, -208, 166, 170), Limbs);

    /// <summary>
    /// Bounds for the head without its body: the ears end at x 122 on either side, the hair at y
    /// -206 and the point under the chin at y 22.
    /// </summary>
    public static Motif Portrait => Limb.Still(new SKRect(-126, -210, 126, 26), Head);

    /// <summary>The guitar alone, for a symbol.</summary>
    public static Motif Instrument => Limb.Still(new SKRect(-104, -20, 170, 146), Guitar(Material.Gold, Material.Ruby));

    /// <summary>
    /// A limb may name a parent that comes later in the list, as the tail and the wings do with the
    /// body, so the list is free to follow the drawing order alone.
    /// </summary>
    private static Limb[] Assemble()
    {
        // Only the left wing is drawn by hand. Mirroring the whole limb, rather than using Pair,
        // gives two limbs that can turn separately. The clips therefore write opposite signs for
        // them, such as -6 to 8 for wing_l and 6 to -8 for wing_r.
        var wing = new Limb("wing_l",
            ("M-30 16 Q-70 -44 -164 -50 Q-142 -24 -154 8 Q-124 -4 -118 34 Q-92 16 -78 54 Q-56 32 -30 48Z",
                new(Material.Violet) { Bevel = 12 }),
            (Thick("M-32 16 Q-70 -42 -160 -49 M-84 -28 L-116 28 M-84 -28 L-78 48 M-84 -28 L-148 4", 4),
                Leather with { OutlineWidth = 0 }))
            .On("body", -34, 24);
        // The legs have no parent, so the feet stay on the ground while the body sways. When the
        // imp jumps in play_gitta, the legs need their own move tracks beside the body's, or they
        // would stay behind.
        var leg = new Limb("leg_l",
            (Thick("M-18 88 L-48 114 L-56 142", 28), Leather with { Face = Material.Sapphire.Darker(.16f) }),
            ("M-72 134 H-40 L-36 166 H-98 Q-100 148 -74 146Z", Leather),
            (Thick("M-97 165 H-36", 6), White),
            (Thick("M-72 136 H-40", 6), Steel)).On(null, -18, 90);
        // The order decides what covers what. The body hides the roots of tail, wings and legs,
        // and the arm passes behind the guitar while the grip lies over its neck. The grip hangs
        // from the guitar and so follows its tilt, but the strumming hand hangs from the body and
        // moves across the strings.
        return
        [
            new Limb("bolts", new SKRect(-210, -150, 210, 130), DrawBolts).On("body").Hidden(),
            new Limb("tail",
                (Thick("M20 90 C90 150 150 130 136 84", 9), Skin),
                ("M130 54 L154 90 L136 85 L118 96Z", Skin with { Bevel = 7 })).On("body", 20, 92),
            wing,
            wing.Mirror("wing_r"),
            leg,
            leg.Mirror("leg_r"),
            new Limb("body",
            [
                ("M-34 -6 H34 Q50 50 38 98 H-38 Q-50 50 -34 -6Z", Skin),
                .. Pair("M-14 -4 H-38 Q-54 46 -42 88 H-20 Q-10 40 -14 -4Z", Leather),
                .. Pair("M-44 10 L-60 -10 L-32 0Z", Steel),
                (Thick("M-38 94 H38", 10), Leather),
            ]).On(null, 0, 96),
            Head[0].On("body", 0, -6),
            .. Head[1..],
            new Limb("arm", (Thick("M42 16 Q78 74 104 34", 17), Skin)).On("body", 42, 16),
            Guitar(Material.Aqua, Material.Gold).On("body", -10, 76),
            new Limb("grip", (Oval(106, 24, 13, 15), Skin with { Bevel = 10 })).On("guitar"),
            new Limb("strum",
                (Thick("M-42 14 Q-98 44 -46 72", 17), Skin),
                (Thick("M-62 54 L-70 68", 9), Steel),
                (Oval(-36, 76, 15, 13), Skin with { Bevel = 10 })).On("body", -46, 16),
        ];
    }

    /// <summary>
    /// The materials are parameters because the guitar is built twice: in aqua and gold for the
    /// imp, and in gold and ruby for the symbol.
    /// </summary>
    private static Limb Guitar(Material body, Material rim) => new Limb("guitar",
        ("M34 28 Q12 44 -6 44 Q-30 62 -98 54 Q-74 80 -68 100 Q-58 118 -62 146 Q-20 102 8 104 Q28 92 58 88 Q26 80 24 "
            + "68 Q18 54 34 28Z",
            new(body) { Rim = rim, RimWidth = 3, Bevel = 9, Gloss = .2f }),
        (Thick("M6 68 L132 12", 13), Leather with { Face = Material.Wood }),
        ("M124 6 L140 -14 L146 -2 L170 -12 L154 18 L132 22Z", Gold with { Face = body }),
        (Thick("M-12 66 L-3 86 M-30 74 L-21 94", 7), Dark),
        (Thick("M-47 83 L-39 101", 6), Steel)).With(canvas =>
    {
        // The strings are drawn after the outlines, so they lie over the neck and the bridge.
        using var wire = Paints.Stroke(SKColors.White, 1);
        foreach (float side in (float[])[-1, 0, 1])
        {
            // Three strings fan in towards the neck. The middle one starts at (-43, 92), the
            // centre of the steel bridge. The outer ones start 5 above and below it but end only
            // 3.5 apart, for example from (-45.4, 87) to (134.5, 6.5).
            canvas.DrawLine(-43 + 2.4f * side, 92 + 5 * side, 136 + 1.5f * side, 10 + 3.5f * side, wire);
        }
    });

    private static void DrawBolts(SKCanvas canvas)
    {
        // The index of each tip is its seed, so the four bolts get the seeds 0 to 3. The tips must
        // stay inside the rectangle given to the bolts limb, which spans -210 to 210 and -150 to
        // 130.
        foreach (var (seed, tip) in ((SKPoint[])[new(-196, -120), new(-200, 100), new(190, -134), new(200, 80)])
            .Index())
        {
            // The bolts start behind the guitar, at (0, 60). The side of the tip picks the colour:
            // x -196 gives blue, x 190 pink.
            Neon.DrawLightning(
                canvas, new SKPoint(0, 60), tip, SKColor.Parse(tip.X < 0 ? "#50b0ff" : "#ff60c0"), seed, 4);
        }
    }

    /// <summary>A shape and its mirror image, both lit from the same side.</summary>
    private static (string, SolidStyle)[] Pair(string outline, SolidStyle style)
    {
        // The mirror line is x 0, so an outline is written for one side only: a point at -66 -92
        // gets its twin at 66 -92.
        using var left = Shapes.FromSvg(outline);
        using var right = Shapes.Transform(left, SKMatrix.CreateScale(-1, 1));
        // The copy goes back to path text, because limbs take text. The text is made before the
        // two paths are disposed of, so nothing returned depends on them.
        return [(outline, style), (right.ToSvgPathData(), style)];
    }
}
