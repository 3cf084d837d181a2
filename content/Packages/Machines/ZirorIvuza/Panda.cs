/*
 * Builds a jointed panda from vector outlines and gives it its acts, once as a full figure and
 * once as the wild symbol. Build registers both: the full figure has a body, limbs and bamboo,
 * while Wild puts a smaller head, two paws and a word on a tile. Head is shared by these two and
 * by the still Face, so a change to it shows in all three. The acts are text whose rows address
 * limbs by name, so a limb and its rows must be renamed together.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>The garden's panda: beside the reels, under the scales, and looking out of the wild symbol.</summary>
internal sealed class Panda() : Package("ZirorIvuza")
{
    public const string Key = "rovav__zirorivuza__animation__gardener";

    /// <summary>
    /// Each row names a limb and a property, then gives either a wave or keys that pair a moment
    /// between 0 and 1 with a value. Keyed rows end on the value they start with, so a loop closes
    /// without a jump. In munch the arm, bamboo and head share the keys from .1 to .46, which keeps
    /// the cane at the mouth; move them together.
    /// </summary>
    private const string Acts = """
        anim munch 6 loop
          body.scale    wave 1 1.015,.985 3
          bamboo.rotate .1:0 .2:-58 .36:-58 .46:0
          bamboo.move   .1:0,0 .2:18,22 .36:18,22 .46:0,0
          arm_r.rotate  .1:0 .2:10 .3:6 .36:10 .46:0
          head.rotate   .1:0 .2:6 .36:6 .46:0 .7:-5 .9:0
          mouth.scale   .16:1,.3 .22:1 .27:1,.2 .33:1 .38:1,.2 .45:.8,.6 .5:1,.2 .55:.8,.6 .6:1,.2 .65:.8,.6 .7:1,.3
          eyes.scale    .44:1 .47:1,.1 .62:1,.1 .65:1 .88:1 .895:1,.1 .91:1
          ear_l.rotate  .74:0 .77:-14 .8:0 .83:-14 .86:0
          foot_l.rotate wave -5 6 3
          foot_r.rotate wave -6 5 3 .2
        anim cheer 2 loop
          body.move     wave 0,0 0,-16 2
          body.scale    wave 1.04,.95 .98,1.03 2
          head.rotate   wave -7 7 1
          arm_l.rotate  wave 95 135 2
          arm_r.rotate  wave -50 -90 2
          bamboo.rotate wave 44 76 2
          mouth.scale   wave 1 1.1,1.3 2
          ear_l.rotate  wave 6 -10 2
          ear_r.rotate  wave -6 10 2
          foot_l.rotate wave 6 -16 2
          foot_r.rotate wave -6 16 2
        anim ponder 4 loop                           // looks from one pan to the other
          body.rotate   wave -2 2 1
          head.rotate   0:0 .12:-13 .4:-13 .6:13 .88:13 1:0
          eyes.move     0:0,0 .1:-4,-3 .42:-4,-3 .58:4,-3 .9:4,-3 1:0,0
          eyes.scale    .47:1 .5:1,.1 .53:1
          mouth.scale   0:.5,.5
          arm_l.rotate  0:0 .12:96 .4:104 .55:0
          arm_r.rotate  .45:0 .6:-60 .88:-66 1:0
          bamboo.rotate .45:0 .6:50 .88:54 1:0
        """;

    /// <summary>
    /// This act has no loop mark, but its keyed rows come back to rest too, so the symbol ends as
    /// it began. Its rows may only name limbs that Wild returns: there is no body, arm or foot
    /// here.
    /// </summary>
    private const string WildActs = """
        anim panda 2.9
          head.move     0:0,0 .1:0,10 .22:0,-10~out .34:0,-3 .9:0,-3 1:0,0
          head.scale    0:1 .1:.94 .22:1.14~out .34:1.08 .9:1.08 1:1
          head.rotate   .22:0 .36:-10 .52:10 .68:-10 .84:6 1:0
          eyes.scale    .4:1 .44:1,.1 .6:1,.1 .64:1
          mouth.scale   0:1 .22:1.2,1.4 .85:1.2,1.4 1:1
          ear_l.rotate  wave 0 -14 4
          ear_r.rotate  wave 0 14 4
          paw_l.move    .1:0,0 .22:-8,-30~out .85:-8,-30 1:0,0
          paw_r.move    .1:0,0 .22:8,-30~out .85:8,-30 1:0,0
          paw_l.rotate  wave 0 -30 5
          paw_r.rotate  wave 0 30 5
          word.scale    wave 1 1.12 3
        """;

    /// <summary>
    /// No reflection and a wide bevel, so that the fur looks soft rather than polished. Other limbs
    /// take copies through with expressions, which leave this shared style as it is.
    /// </summary>
    private static readonly SolidStyle White =
        new(Material.Enamel("#4a4660", "#a8a4bc", "#dcdae6", "#f8f6f6", "#ffffff",
            "#ffffff") with { Highlight = .15f, Reflection = 0 })
        {
            Bevel = 36,
        };

    private static readonly SolidStyle Black =
        new(Material.Enamel("#06060c", "#101018", "#1c1c28", "#2c2c3c", "#48485c",
            "#70708a") with { Highlight = .2f, Reflection = 0 })
        {
            Bevel = 16,
            OutlineWidth = 2,
        };

    private static readonly SolidStyle Pink = new(PlumBough.Petal) { Bevel = 5, OutlineWidth = 0 };
    private static readonly SolidStyle Cane = new(Material.Emerald) { Bevel = 6, OutlineWidth = 2 };
    private static readonly SolidStyle Silk = new(Material.Ruby) { Bevel = 9, OutlineWidth = 2 };

    /// <summary>For the lobby and the popups.</summary>
    public static Motif Face =>
        new((canvas, box) => Puppet.DrawStill(canvas, box, 250, Head().Select(limb => limb.Placed(1, 0, 78))));

    protected override bool HasAnimationTable => false;

    public static Limb[] Wild(MachineTheme theme)
    {
        // Six less than the reel's cell in both directions, which leaves a gap of 3 on each side
        // between neighbouring tiles.
        var cell = Shapes.Box(0, 0, ZirorIvuzaLook.Cells.CellWidth - 6, ZirorIvuzaLook.Cells.CellHeight - 6);
        var word = Shapes.Box(0, 52, 132, 44);
        // The same paw that serves as a foot, at less than half its size and without a parent, so
        // it moves apart from the head. Its mirror image becomes the right paw.
        var paw = Paw("paw_l", 0, 0).Placed(.46f, -56, 26).On(null, -50, 46);
        // Listed from back to front, with the tile first and the word last. Head hangs its head
        // limb on the body, which doesn't exist here, so that parent is replaced by none. The face
        // limbs keep the head as their parent and move with it.
        return
        [
            new Limb("tile", cell, canvas => theme.Cabinet.DrawTile(canvas, cell, Material.Emerald, () =>
                Ornament.Paint(canvas, "bamboo", cell, SKColor.Parse("#70043818")))),
            .. Head().Select(limb => limb.Placed(.66f, 0, 38))
                .Select(limb => limb.Parent == "body" ? limb with { Parent = null } : limb),
            paw,
            paw.Mirror("paw_r"),
            new Limb("word", word,
                canvas => theme.LoudWords(Material.Ruby).DrawByInk(canvas, "WILD", word, arch: -.08f)),
        ];
    }

    protected override void Build()
    {
        // Turns about a point at y = 176, close to the ground line of the body, and has no parent,
        // so the feet don't follow the body when it sways.
        var foot = Paw("foot_l", -72, 146).On(null, -60, 176);
        // The body's own pivot is at its lower edge, so scaling it squashes the panda towards the
        // ground. Head and arms hang on the body and follow it. The bamboo hangs on the right arm,
        // which is listed after it so that the paw closes over the cane.
        Character(Key, Acts,
        [
            new Limb("body",
                ("M0 -20 C70 -20 106 50 104 112 C102 168 60 180 0 180 C-60 180 -102 168 -104 112 C-106 50 -70 -20 0 "
                    + "-20Z", White),
                ("M-86 36 C-70 -34 70 -34 86 36 C50 56 -50 56 -86 36Z", Black),
                ("M-66 -4 Q0 30 66 -4 Q52 40 0 66 Q-52 40 -66 -4Z", Silk),
                (Oval(0, 44, 11, 11), new(Material.Gold) { Bevel = 8, OutlineWidth = 1.5f })).On(null, 0, 176),
            foot,
            foot.Mirror("foot_r"),
            .. Head(),
            new Limb("arm_l", (Thick("M-76 30 Q-104 66 -62 94", 48), Black)).On("body", -78, 32),
            Bamboo().On("arm_r", 68, 78),
            new Limb("arm_r", (Thick("M76 28 Q112 76 70 78", 48), Black)).On("body", 78, 34),
        ]);
        // The wild symbol is registered with the base look, while Wild itself takes the theme as a
        // parameter.
        Character("rovav__zirorivuza__animation__panda", WildActs, Wild(ZirorIvuzaLook.Base));
    }

    private static Limb[] Head()
    {
        // The second patch is the first with the sign of each x turned round. Edit them as a pair,
        // or the face becomes lopsided.
        const string patch = "M-20 -92 C-30 -114 -62 -104 -74 -74 C-82 -52 -62 -38 -44 -46 C-26 -54 -14 -74 -20 -92Z";
        const string otherPatch = "M20 -92 C30 -114 62 -104 74 -74 C82 -52 62 -38 44 -46 C26 -54 14 -74 20 -92Z";
        // A copy with a low bevel and no outline, for markings that should lie in the fur instead
        // of standing out from it.
        var flat = Black with { Bevel = 5, OutlineWidth = 0 };
        // Turns about a point nearer the skull than its own middle, so it flicks from its root.
        // The ears are listed before the head, which covers that root.
        var ear = new Limb("ear_l", (Oval(-76, -140, 33, 33), Black)).On("head", -62, -120);
        return
        [
            ear,
            ear.Mirror("ear_r"),
            new Limb("head",
                ("M0 -156 C62 -156 100 -112 106 -62 C110 -12 60 12 0 12 C-60 12 -110 -12 -106 -62 C-100 -112 -62 -156 "
                    + "0 -156Z", White),
                (patch, flat),
                (otherPatch, flat)).With(DrawCheeks).On("body", 0, 0),
            new Limb("eyes", new SKRect(-58, -94, 58, -62), DrawEyes).On("head"),
            new Limb("mouth",
                ("M-18 -28 H18 Q17 -2 0 -2 Q-17 -2 -18 -28Z",
                    Silk with { Face = Material.Ruby.Darker(.35f), Bevel = 2 }),
                (Oval(0, -9, 10, 6), Pink)).On("head", 0, -27),
            new Limb("nose",
                ("M-26 -36 Q0 -44 26 -36 Q14 -20 0 -31 Q-14 -20 -26 -36Z", White with { Bevel = 1, OutlineWidth = 0 }),
                (Thick("M-27 -36 Q-14 -19 0 -33 Q14 -19 27 -36 M0 -33 V-44", 3.5f), flat),
                ("M-16 -56 Q0 -63 16 -56 Q16 -44 0 -39 Q-16 -44 -16 -56Z", flat with { Face = Material.Ebony }))
                .On("head"),
            new Limb("blossom", Shapes.Box(54, -140, 44, 44), canvas =>
                Garland.DrawBlossom(canvas, new SKPoint(54, -140), 22, PlumBough.Petal)).On("head"),
        ];
    }

    /// <summary>
    /// The pads are placed relative to x and y, so the paw can be drawn where it belongs, as for
    /// the foot, or around zero and moved later, as for the wild symbol.
    /// </summary>
    private static Limb Paw(string name, float x, float y) => new(name,
        (Oval(x, y, 40, 42), Black),
        (Oval(x, y + 11, 18, 15), Pink),
        (Oval(x - 20, y - 12, 7, 8), Pink),
        (Oval(x, y - 20, 7, 8), Pink),
        (Oval(x + 20, y - 12, 7, 8), Pink));

    /// <summary>
    /// Three joints get thinner upwards, 14, 13 and 12, with short gaps between them that read as
    /// the knots of the cane. The leaves sit at the tip and at the upper knot.
    /// </summary>
    private static Limb Bamboo() => new("bamboo",
        (Thick("M50 124 L68 70", 14), Cane),
        (Thick("M70 64 L86 16", 13), Cane),
        (Thick("M88 10 L102 -32", 12), Cane),
        ("M102 -32 Q78 -56 54 -40 Q76 -24 102 -32Z", Cane),
        ("M102 -32 Q98 -68 122 -84 Q126 -52 102 -32Z", Cane),
        ("M90 10 Q112 -18 142 -10 Q120 14 90 10Z", Cane));

    private static void DrawEyes(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(SKColor.Parse("#7a4018"));
        using var pupil = Paints.Fill(SKColors.Black);
        // The whites reach 56 to either side and from -93 to -63, which just fits the box given to
        // the eyes limb. Larger eyes need a larger box there.
        foreach (float x in (float[])[-42, 42])
        {
            // The iris sits at 96 percent of the eye's x, about 40 instead of 42, so both eyes
            // turn slightly inwards. The glint is shifted left in both, not mirrored, as if from
            // one light.
            canvas.DrawOval(x, -78, 14, 15, white);
            canvas.DrawCircle(x * .96f, -77, 11, iris);
            canvas.DrawCircle(x * .96f, -77, 7.5f, pupil);
            canvas.DrawCircle(x * .96f - 4, -82, 4, white);
        }
    }

    /// <summary>
    /// Added to the head limb itself and not a limb of its own, so the blush follows the head and
    /// no act can move it separately.
    /// </summary>
    private static void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#a0ff80a8"), 5);
        canvas.DrawOval(-68, -28, 16, 10, blush);
        canvas.DrawOval(68, -28, 16, 10, blush);
    }
}
