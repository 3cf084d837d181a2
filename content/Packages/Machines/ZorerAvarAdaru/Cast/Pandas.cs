/*
 * Builds two pandas that play music, each with an act for playing and one for dancing. Both start
 * from the limbs of Body and Head; FlutePlayer and KotoPlayer then add the instrument, the arms
 * that reach for it and two notes. Build registers each set of limbs under its own key, with its
 * own acts. Face and WithFlute are stills of the same limbs. The acts address limbs by name, and
 * the limbs' order in the lists decides what covers what.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Two pandas in straw hats who make the grove's music: one blows a flute, the other plucks a koto.</summary>
internal sealed class Pandas() : Package("ZorerAvarAdaru")
{
    public const string Flutist = "rovav__zoreravaradaru__animation__flutist";
    public const string Plucker = "rovav__zoreravaradaru__animation__plucker";

    /// <summary>
    /// Notes fade out just as they reach the end of their way: note1 is at alpha 0 at .28, where
    /// its move ends, so its return to the start isn't seen. When a move's time changes, the alpha
    /// must follow. The two notes take turns, and in the dance each has one half of the loop. The
    /// foot taps seven times, with a rest between .5 and .6 while the eyes are closed.
    /// </summary>
    private const string FluteActs = """
        anim flutist_plays 8 loop
          body.scale    wave 1 1.02,.98 4
          head.rotate   wave -5 5 2
          flute.rotate  wave -4 4 2
          arm_l.rotate  wave -3 4 4
          arm_r.rotate  wave 4 -4 4 .2
          foot_l.rotate 0:0 .05:-18 .1:0 .15:-18 .2:0 .25:-18 .3:0 .35:-18 .4:0 .45:-18 .5:0 .6:0 .65:-18 .7:0 .75:-18 .8:0
          eyes.scale    .3:1 .32:1,.1 .34:1 .5:1,.12 .62:1,.12 .64:1
          note1.alpha   .02:0 .06:1 .2:1 .28:0
          note1.move    .02:0,0 .28:60,-110~out
          note1.rotate  wave -14 14 5
          note2.alpha   .36:0 .4:1 .54:1 .62:0
          note2.move    .36:0,0 .62:36,-130~out
          note2.rotate  wave 12 -12 5
          note1.scale   .02:.5 .1:1
          note2.scale   .36:.5 .44:1
        anim flutist_dances 2 loop
          body.move     wave 0,0 0,-18 2
          body.rotate   wave -8 8 1
          head.rotate   wave 8 -8 1
          foot_l.rotate wave 0 -30 2
          foot_r.rotate wave 0 30 2
          flute.rotate  wave -10 6 2
          eyes.scale    0:1,.16
          note1.alpha   0:0 .1:1 .4:1 .5:0
          note1.move    0:0,0 .5:70,-120~out
          note2.alpha   .5:0 .6:1 .9:1 1:0
          note2.move    .5:0,0 1:40,-130~out
        """;

    /// <summary>
    /// The strings flash just after a hand swings: arm_l swings at .03 and they light up at .04,
    /// arm_r at .2 and they light up at .22. Whoever shifts a swing has to shift its flash as well.
    /// The head leans to one side until .25, to the other from .32 to .6, and is back at its first
    /// angle by .68, so the loop closes without a jump.
    /// </summary>
    private const string KotoActs = """
        anim plucker_plays 8 loop
          body.scale    wave 1 1.02,.98 4 .1
          head.rotate   0:-7 .25:-7 .32:9 .6:9 .68:-7 1:-7
          arm_l.rotate  0:0 .03:-20 .06:4 .12:-16 .15:4 .25:0 .28:-20 .31:4 .5:0 .53:-24 .57:4 .62:-16 .66:4 .75:0 .78:-20 .81:4
          arm_r.rotate  .18:0 .2:18 .23:-4 .4:0 .43:22 .46:-4 .68:0 .71:18 .74:-4 .9:0 .93:22 .96:-4 1:0
          strings.alpha 0:0 .04:1 .1:0 .2:0 .22:1 .27:0 .28:.1 .31:1 .36:0 .42:0 .45:1 .5:0 .54:0 .57:1 .62:0 .7:0 .73:1 .78:0 .92:0 .95:1 1:0
          eyes.scale    .14:1 .16:1,.1 .18:1 .8:1 .82:1,.1 .84:1
          note1.alpha   .06:0 .1:1 .24:1 .32:0
          note1.move    .06:0,0 .32:-50,-110~out
          note1.scale   .06:.5 .14:1
          note2.alpha   .56:0 .6:1 .74:1 .82:0
          note2.move    .56:0,0 .82:-30,-130~out
          note2.scale   .56:.5 .64:1
        anim plucker_dances 2 loop
          body.move     wave 0,-14 0,0 2
          body.rotate   wave 7 -7 1
          head.rotate   wave -8 8 1
          arm_l.rotate  wave -26 6 4
          arm_r.rotate  wave 6 26 4 .12
          strings.alpha wave 0 1 8
          eyes.scale    0:1,.16
          note1.alpha   0:0 .1:1 .4:1 .5:0
          note1.move    0:0,0 .5:-60,-120~out
          note2.alpha   .5:0 .6:1 .9:1 1:0
          note2.move    .5:0,0 1:-30,-130~out
        """;

    /// <summary>
    /// The wide bevel rounds the belly and head; the bridges of the koto use the same white with a
    /// bevel of only 2, being thin.
    /// </summary>
    private static readonly SolidStyle White =
        new(Material.Enamel("#5a5050", "#b0a69c", "#e0d8cc", "#faf4ea", "#ffffff",
            "#ffffff") with { Highlight = .12f, Reflection = 0 })
        {
            Bevel = 30,
            OutlineWidth = 2.5f,
        };

    private static readonly SolidStyle Black =
        new(Material.Enamel("#0c0808", "#1a1414", "#2a2222", "#403634", "#625450",
            "#94827c") with { Highlight = .2f, Reflection = 0 })
        {
            Bevel = 14,
            OutlineWidth = 2,
        };

    /// <summary>
    /// For marks that lie on fur or flute, such as eye patches, nose, mouth and finger holes. An
    /// outline would make them look like separate pieces.
    /// </summary>
    private static readonly SolidStyle Flat = Black with { Bevel = 4, OutlineWidth = 0 };
    private static readonly SolidStyle Straw = new(Bamboo.Cane) { Bevel = 9, OutlineWidth = 2.5f };
    private static readonly SolidStyle Red = new(Bamboo.Rope) { Bevel = 4, OutlineWidth = 1.5f };
    private static readonly SolidStyle Cane = new(Bamboo.Green) { Bevel = 5, OutlineWidth = 2 };
    private static readonly SolidStyle Pad = new(Material.Rose.Darker(-.16f)) { Bevel = 4, OutlineWidth = 0 };

    /// <summary>For a symbol, the lobby and popups.</summary>
    public static Motif Face => Limb.Still(new SKRect(-66, -138, 66, 4), [.. Head()]);

    /// <summary>
    /// The notes are hidden limbs, so they don't appear in this still.
    /// </summary>
    public static Motif WithFlute => Limb.Still(new SKRect(-86, -132, 110, 112), FlutePlayer());

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        Character(Flutist, FluteActs, FlutePlayer());
        Character(Plucker, KotoActs, KotoPlayer());
    }

    /// <summary>
    /// The flute hangs on the head, with its joint at the mouth, so it stays at the lips when the
    /// head sways. The arms hang on the body and come later in the list, which lays the paws over
    /// the flute. Bands 15 thick on a cane 13 thick stand out by 1 on either side, like the knots
    /// of bamboo.
    /// </summary>
    private static Limb[] FlutePlayer() =>
    [
        .. Body(),
        .. Head(),
        new Limb("flute",
            (Thick("M-14 -17 L104 6", 13), Cane),
            (Thick("M24 -9.5 L26 -9 M62 -2 L64 -1.6 M98 5 L100 5.4", 15),
                Cane with { Face = Bamboo.Green.Darker(.14f), Bevel = 3 }),
            (Thick("M8 -16 h.1 M38 -10 h.1 M50 -7.6 h.1 M76 -2.6 h.1", 4), Flat)).On("head", 0, -14),
        new Limb("arm_l", (Thick("M-48 16 Q-40 44 8 8", 27), Black), (Oval(12, 2, 15, 13), Black)).On("body", -48, 18),
        new Limb("arm_r", (Thick("M48 18 Q78 38 66 14", 27), Black), (Oval(66, 10, 15, 13), Black)).On("body", 48, 20),
        Note("note1", 96, -30),
        Note("note2", 108, -18),
    ];

    /// <summary>
    /// The strings exist twice: thin ones painted on the koto, which always show, and a hidden limb
    /// of thick, pale ones that adds light over them when an act raises its alpha. Koto and strings
    /// come after the body, and the arms after both, so the hands lie on top.
    /// </summary>
    private static Limb[] KotoPlayer()
    {
        var koto = new SolidStyle(Material.Wood) { Bevel = 9, OutlineWidth = 2.5f };
        return
        [
            .. Body(),
            .. Head(),
            new Limb("koto",
                ("M-112 66 Q0 34 112 66 L104 92 Q0 62 -104 92Z", koto),
                ("M-98 67 Q0 41 98 67 L94 76 Q0 50 -94 76Z",
                    koto with { Face = Material.Wood.Darker(-.16f), Bevel = 3, OutlineWidth = 1 }),
                (Thick("M-66 58 L-62 66 M-36 53 L-33 61 M0 50 V58 M36 53 L33 61 M66 58 L62 66", 4),
                    White with { Bevel = 2, OutlineWidth = 1 }))
                .With(canvas => DrawStrings(canvas, Bamboo.Cane.ColorAt(.8f), 1)).On("body", 0, 70),
            new Limb("strings", new SKRect(-100, 40, 100, 80),
                canvas => DrawStrings(canvas, SKColor.Parse("#fff0a0"), 4)) { AddsLight = true, IsHidden = true },
            new Limb("arm_l", (Thick("M-50 16 Q-74 40 -44 50", 27), Black), (Oval(-40, 50, 14, 12), Black))
                .On("body", -50, 18),
            new Limb("arm_r", (Thick("M50 16 Q74 40 44 50", 27), Black), (Oval(40, 50, 14, 12), Black))
                .On("body", 50, 18),
            Note("note1", -84, 20),
            Note("note2", -66, 10),
        ];
    }

    private static Limb[] Body()
    {
        // Drawn for the left only, a sole and three toes on a black foot, and mirrored below for
        // the right. Its joint is at y 112, the ground, like the body's: when the body is squashed
        // to .98 of its height, the feet stay where they are.
        var foot = new Limb("foot_l", (Oval(-40, 92, 27, 25), Black), (Oval(-41, 97, 12, 9), Pad),
            (Oval(-55, 84, 5, 5), Pad), (Oval(-42, 79, 5, 5), Pad),
            (Oval(-29, 84, 5, 5), Pad)).On("body", -36, 112);
        return
        [
            new Limb("body",
                ("M0 -14 C48 -14 70 32 70 62 C70 98 38 112 0 112 C-38 112 -70 98 -70 62 C-70 32 -48 -14 0 -14Z", White),
                ("M-62 24 C-50 -22 50 -22 62 24 C40 40 -40 40 -62 24Z", Black)).On(null, 0, 112),
            foot,
            foot.Mirror("foot_r"),
        ];
    }

    /// <summary>
    /// Ears come first, so that the face covers their roots, and the hat comes after the face. Face
    /// uses these two limbs without the body they hang on, so nothing here may need the body in
    /// order to be drawn.
    /// </summary>
    private static Limb[] Head()
    {
        const string patch = "M-12 -56 C-22 -72 -46 -60 -46 -40 C-46 -22 -18 -26 -12 -56Z";
        // The same patch with the signs of its x values turned round; a change to one must be made
        // to the other.
        const string otherPatch = "M12 -56 C22 -72 46 -60 46 -40 C46 -22 18 -26 12 -56Z";
        return
        [
            new Limb("head",
                (Oval(-52, -78, 21, 21), Black),
                (Oval(52, -78, 21, 21), Black),
                ("M0 -92 C42 -92 66 -66 66 -38 C66 -10 38 4 0 4 C-38 4 -66 -10 -66 -38 C-66 -66 -42 -92 0 -92Z", White),
                (patch, Flat),
                (otherPatch, Flat),
                ("M-8 -32 Q0 -37 8 -32 Q8 -24 0 -22 Q-8 -24 -8 -32Z", Flat),
                (Thick("M-10 -16 Q-5 -10 0 -18 Q5 -10 10 -16", 2.5f), Flat),
                ("M-62 -74 Q-30 -84 0 -136 Q30 -84 62 -74 Q0 -92 -62 -74Z", Straw),
                (Thick("M-32 -93 Q0 -104 32 -93", 7), Red)).With(DrawHatAndCheeks).On("body", 0, -2),
            new Limb("eyes", new SKRect(-40, -56, 40, -32), DrawEyes).On("head"),
        ];
    }

    private static void DrawHatAndCheeks(SKCanvas canvas)
    {
        using var straw = Paints.Stroke(Bamboo.Cane.ColorAt(.3f).Fade(.5f), 1.4f);
        // Nine straws run from the hat's tip to its brim, 13 apart. The two minus signs add up to
        // a plus: the middle straw ends at -80 and the outer ones at -77.6, a little lower, as the
        // brim curves.
        for (int line = -4; line <= 4; line++)
        {
            canvas.DrawLine(0, -132, line * 13, -80 - MathF.Abs(line) * -.6f, straw);
        }
        using var blush = Paints.Soft(SKColor.Parse("#90ff8878"), 4);
        canvas.DrawOval(-44, -18, 11, 7, blush);
        canvas.DrawOval(44, -18, 11, 7, blush);
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var iris = Paints.Fill(SKColor.Parse("#5c3418"));
        using var pupil = Paints.Fill(SKColors.Black);
        // The factor .95 draws iris and pupil 1.35 towards the nose, which makes both eyes look
        // ahead. The glint is moved by -3 in both, as if from one light, and so isn't mirrored.
        foreach (float x in (float[])[-27, 27])
        {
            canvas.DrawCircle(x, -44, 9.5f, white);
            canvas.DrawCircle(x * .95f, -43.5f, 7.6f, iris);
            canvas.DrawCircle(x * .95f, -43.5f, 5, pupil);
            canvas.DrawCircle(x - 3, -47, 3, white);
        }
    }

    /// <summary>
    /// Serves the koto with a width of 1 and the flash with 4, so the two always match. The strings
    /// end at y 69, 72, 75 and 78, and the negative sag bows them upwards like the koto. At a width
    /// of 4 the last one reaches 80, the bottom of the flash's box, so another string would need a
    /// larger box.
    /// </summary>
    private static void DrawStrings(SKCanvas canvas, SKColor color, float width)
    {
        using var pen = Paints.Stroke(color, width);
        for (int line = 0; line < 4; line++)
        {
            using var path = Shapes.Sag(new SKPoint(-96, 69 + line * 3), new SKPoint(96, 69 + line * 3), -24);
            canvas.DrawPath(path, pen);
        }
    }

    /// <summary>
    /// The position is near the middle of the stem: for 96, -30 the head is at 89, -18 and the stem
    /// goes from -20 up to -48. The numbers are floats, so they are written in the invariant
    /// culture; a decimal comma would spoil the path.
    /// </summary>
    private static Limb Note(string name, float x, float y) => new Limb(name,
        (Oval(x - 7, y + 12, 9, 7), new SolidStyle(Material.PolishedGold) { Bevel = 4, OutlineWidth = 2 }),
        (Thick(FormattableString.Invariant($"M{x + 1} {y + 10} V{y - 18} Q{x + 12} {y - 14} {x + 13} {y - 2}"), 4.5f),
            new SolidStyle(Material.PolishedGold) { Bevel = 2, OutlineWidth = 2 })).Hidden();
}
