/*
 * Draws four creature heads as arrays of limbs and writes the act that makes any of them roar.
 * Werewolf, Bride, Ogre and Cat build new limbs on each call from the shared styles and the
 * helpers Ears and Eyes. The head limb has no parent, so a caller can hang the whole array on a
 * body or a board, while the other limbs are attached to the head. Roar finds limbs by name, so a
 * new head has to offer the same names. Its eyes blink shortly before each of the two roars, at
 * .08 and .48 of the act.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>
/// The heads of the laboratory's creatures, each about 200 units wide. All have a "head", "eyes", a "jaw" and two
/// "ear"s, so the same acts move any of them.
/// </summary>
internal static class Monsters
{
    /// <summary>
    /// The bevel of 26 that Hide gives suits a whole head; smaller parts copy a style and lower it.
    /// </summary>
    public static readonly SolidStyle CatFur = Hide("#08060e", "#1a1428", "#2e2644", "#4a4068", "#766a9c", "#b0a8d0");
    public static readonly SolidStyle Bone = new(Material.Pearl) { Bevel = 3, OutlineWidth = 1.5f };

    private static readonly SolidStyle WolfFur = Hide("#0c1020", "#283450", "#4a5c80", "#7488ac", "#a4b6d4", "#e0ecff");
    private static readonly SolidStyle Muzzle =
        Hide("#303850", "#7884a4", "#aab6d0", "#d0daec", "#eef2fa", "#ffffff") with { Bevel = 12 };
    private static readonly SolidStyle Pallor = Hide("#183038", "#4a8890", "#88c8c8", "#b0e4dc", "#d4f6ec", "#ffffff");
    private static readonly SolidStyle OgreSkin =
        Hide("#0c2004", "#2a5c10", "#4c9420", "#78c030", "#a8e058", "#e0ffa0");
    private static readonly SolidStyle Hair =
        Hide("#20041c", "#560c48", "#901c70", "#c83898", "#f070c0", "#ffc0e8") with { Bevel = 14 };
    /// <summary>
    /// For stitches, furrows and nostrils. The strokes are only 2.5 or 3 wide, so the bevel is 1
    /// and there is no outline.
    /// </summary>
    private static readonly SolidStyle Ink = new(Material.Ebony.Darker(.4f)) { Bevel = 1, OutlineWidth = 0 };
    private static readonly SolidStyle Maw = new(Material.Ruby.Darker(.35f)) { Bevel = 3, OutlineWidth = 2 };
    private static readonly SolidStyle Flesh = new(Material.Rose) { Bevel = 5, OutlineWidth = 0 };
    private static readonly SolidStyle Brass = new(Material.Brass) { Bevel = 4, OutlineWidth = 1.5f };

    /// <summary>
    /// Both takes the outline of the right side and adds its mirror image, so an edit shows on both
    /// sides. The jaw hinges at y 36, next to its upper edge, and opens by stretching: at 1.35 its
    /// lower edge goes from 94 to 36 + 58 * 1.35, about 114. The snout follows it in the list and
    /// covers its top, and the brows come last to hide the upper half of the eyes.
    /// </summary>
    public static Limb[] Werewolf() =>
    [
        .. Ears(new Limb("ear_l",
            ("M-72 -14 Q-96 -66 -80 -108 Q-40 -90 -22 -52Z", WolfFur),
            ("M-66 -38 Q-78 -66 -73 -88 Q-52 -76 -42 -54Z", Maw with { OutlineWidth = 0 })).On("head", -48, -40)),
        new Limb("head",
            (Both("M0 -84 L10 -68 L26 -78 L30 -62 C58 -54 72 -30 76 -8 L98 6 L80 14 L100 40 L74 40 L84 68 L54 60 L50 "
                + "88 L26 76 L0 98Z"), WolfFur))
            .On(null, 0, 80),
        new Limb("jaw",
            ("M-36 34 H36 Q34 92 0 94 Q-34 92 -36 34Z", Muzzle),
            ("M-29 36 H29 Q26 80 0 81 Q-26 80 -29 36Z", Maw),
            (Oval(0, 70, 12, 9), Flesh),
            (Both("M12 78 L19 60 L24 70Z"), Bone)).On("head", 0, 36),
        new Limb("snout",
            (Both("M16 44 L25 68 L33 40Z"), Bone),
            (Both("M0 -16 C12 -16 14 2 32 14 C52 28 42 50 22 49 Q8 49 0 41Z"), Muzzle),
            ("M-17 14 Q0 6 17 14 Q16 29 0 34 Q-16 29 -17 14Z", new(Material.Ebony) { Bevel = 7, OutlineWidth = 1 }))
            .On("head"),
        Eyes("#ffd020", 35, -16, 16, 12, 4),
        new Limb("brows", (Both("M12 -16 L62 -44 L60 -26 L16 -10Z"),
            WolfFur with { Face = WolfFur.Face.Darker(.3f), Bevel = 3 })).On("head"),
    ];

    /// <summary>
    /// Her "ears" are long pale pieces down the sides of the head, from y -84 to 96, and bear that
    /// name so that Roar sways them. They hinge near the top, so the lower ends swing furthest.
    /// </summary>
    public static Limb[] Bride() =>
    [
        .. Ears(new Limb("ear_l",
            ("M-30 -84 C-92 -80 -92 0 -108 84 Q-92 72 -84 92 Q-68 78 -56 96 L-30 40Z", Bone with { Bevel = 14 }))
            .On("head", -36, -78)),
        new Limb("head",
            (Both("M0 -94 C56 -94 80 -52 76 0 C74 30 88 50 70 82 Q56 70 44 88 L0 60Z"), Hair),
            (Both("M0 -64 C42 -64 60 -34 58 4 C56 46 26 84 0 86Z"), Pallor),
            ("M-64 4 C-72 -60 -20 -84 14 -70 C0 -40 -36 -40 -64 4Z", Hair),
            ("M64 4 C72 -50 40 -78 10 -72 C24 -44 50 -40 64 4Z", Hair),
            (Both(Oval(27, 4, 22, 23)), Flesh with { Face = Material.Violet.Darker(.2f), Bevel = 2 }),
            (Thick("M22 44 L48 30 M28 35 L33 45 M38 30 L43 39", 2.5f), Ink),
            ("M-5 33 L0 25 L5 33Z", Ink)).With(DrawWreath).On(null, 0, 80),
        Eyes("#ff50b8", 27, 4, 16, 17, 5),
        new Limb("jaw",
            ("M-20 54 Q-8 43 0 49 Q8 43 20 54 Q0 76 -20 54Z", new(Material.Ruby) { Bevel = 5, OutlineWidth = 1.5f }),
            ("M-15 54 Q0 52 15 54 Q0 62 -15 54Z", Ink)).On("head", 0, 48),
    ];

    /// <summary>
    /// The mouth belongs to the head, and the jaw lies over it. With the hinge at y 30, a jaw scale
    /// of 1.35 takes the middle of the lip from 52 to 30 + 22 * 1.35, about 60, and more of the
    /// mouth shows.
    /// </summary>
    public static Limb[] Ogre() =>
    [
        .. Ears(new Limb("ear_l",
            ("M-58 -24 Q-84 -30 -108 -52 Q-108 6 -62 18Z", OgreSkin with { Bevel = 9 }),
            (Thick(Oval(-88, 12, 9, 11), 5), Brass)).On("head", -62, -4)),
        new Limb("head",
            (Both("M24 -62 Q40 -80 38 -104 Q66 -82 52 -48Z"), new(Material.Cream) { Bevel = 7, OutlineWidth = 2 }),
            (Both("M0 -78 C44 -78 64 -48 66 -10 C88 14 88 70 0 76Z"), OgreSkin),
            ("M-18 -72 L-16 -98 L-4 -84 L4 -104 L10 -84 L22 -94 L18 -72Z", CatFur with { Bevel = 4 }),
            (Thick("M-34 -54 L6 -46 M-26 -59 L-28 -46 M-14 -56 L-16 -44 M-2 -54 L-4 -41", 3), Ink),
            ("M-52 30 Q0 44 52 30 L44 66 H-44Z", Maw)).On(null, 0, 80),
        Eyes("#ff7020", 28, -10, 14, 13, 5),
        new Limb("nose",
            (Thick("M-52 -30 L-10 -19 M52 -30 L10 -19", 13),
                OgreSkin with { Face = OgreSkin.Face.Darker(.2f), Bevel = 5 }),
            (Both("M0 -6 C14 -6 12 6 22 10 C32 18 22 30 0 30Z"), OgreSkin with { Bevel = 11 }),
            (Both(Oval(11, 22, 5, 3.5f)), Ink)).On("head"),
        new Limb("jaw",
            (Both("M30 56 Q32 32 50 16 Q56 38 52 54Z"), Bone),
            (Both("M2 56 V44 H18 V56Z"), Bone),
            ("M-70 40 Q0 64 70 40 C76 80 40 96 0 96 C-40 96 -76 80 -70 40Z", OgreSkin with { Bevel = 18 }))
            .On("head", 0, 30),
    ];

    /// <summary>
    /// The jaw runs from its hinge at y 48 down to 72. The walking cat shuts it with a scale of .4,
    /// which ends at about 58, while the muzzle in front reaches 56, so a thin line of mouth
    /// remains.
    /// </summary>
    public static Limb[] Cat() =>
    [
        .. Ears(new Limb("ear_l",
            ("M-76 -8 Q-96 -62 -80 -104 Q-40 -88 -18 -48Z", CatFur),
            ("M-68 -34 Q-80 -62 -73 -85 Q-52 -74 -40 -52Z", Flesh)).On("head", -50, -36)),
        new Limb("head",
            (Both("M0 -64 C50 -64 80 -34 84 6 L102 24 L84 30 L94 50 L70 52 C52 76 24 82 0 82Z"), CatFur),
            (Thick("M-72 -30 Q0 -66 72 -30", 12), new(Material.Leather) { Bevel = 3, OutlineWidth = 1.5f }),
            (Both(Oval(24, -52, 23, 20)), Brass),
            (Both(Oval(24, -52, 15, 13)), new(Material.Aqua) { Bevel = 9, OutlineWidth = 1.5f })).On(null, 0, 76),
        Eyes("#b8ff30", 36, 6, 23, 22, 5),
        new Limb("jaw",
            ("M-22 48 H22 Q18 72 0 72 Q-18 72 -22 48Z", Maw),
            (Oval(0, 65, 9, 6), Flesh)).On("head", 0, 48),
        new Limb("snout",
            (Both("M10 52 L15 66 L20 51Z"), Bone),
            (Both(Oval(14, 44, 17, 12)), Muzzle with { Bevel = 8, OutlineWidth = 1.5f }),
            ("M-10 29 H10 Q7 41 0 42 Q-7 41 -10 29Z", Flesh with { OutlineWidth = 1 }),
            (Both(Thick("M34 42 Q70 30 106 36 M34 48 Q70 46 100 60", 2.4f)), Bone with { Bevel = 1, OutlineWidth = 0 }))
            .On("head"),
    ];

    /// <summary>A head as a still picture.</summary>
    public static Motif Face(Limb[] head) => Limb.Still(new SKRect(-112, -112, 112, 104), head);

    /// <summary>The same movements for any head: it rears, glares and roars twice.</summary>
    public static string Roar(string act, float seconds) => FormattableString.Invariant($"""
        anim {act} {seconds}
          head.scale   0:1 .08:.92 .2:1.2~out .34:1.12 .5:1.12 .6:1.22~out .86:1.12 1:1
          head.rotate  .1:0 .22:-10 .4:8 .6:-8 .8:8 1:0
          jaw.scale    .1:1 .2:1,1.35~out .38:1,1.35 .46:1,.9 .6:1,1.35~out .82:1,1.35 .92:1
          eyes.scale   0:1 .08:1,.1 .2:1.12 .44:1.12 .48:1,.1 .54:1.12 .9:1.12 1:1
          ear_l.rotate wave 0 -12 4
          ear_r.rotate wave 0 12 4

        """);

    /// <summary>
    /// Takes its colours from dark to light. The low highlight and the missing reflection make the
    /// enamel look like fur or skin.
    /// </summary>
    private static SolidStyle Hide(params string[] ramp) =>
        new(Material.Enamel(ramp) with { Highlight = .2f, Reflection = 0 }) { Bevel = 26, OutlineWidth = 3 };

    /// <summary>
    /// Expects the left ear, drawn at negative x, and names the mirrored copy as the acts do.
    /// </summary>
    private static Limb[] Ears(Limb left) => [left, left.Mirror("ear_r")];

    /// <summary>
    /// Both eyes are one limb, so a single scale line blinks them together.
    /// </summary>
    private static Limb Eyes(string color, float x, float y, float width, float height, float pupil) =>
        new Limb("eyes", new SKRect(-x - width, y - height, x + width, y + height), canvas =>
        {
            using var black = Paints.Fill(SKColors.Black);
            using var white = Paints.Fill(SKColors.White);
            foreach (float middle in (float[])[-x, x])
            {
                // Made anew for each eye, because the gradient is centred on that eye, 4 below its
                // middle.
                using var iris = Paints.RadialGradient(new SKPoint(middle, y + 4), width * 1.1f, SKColors.White,
                    SKColor.Parse(color), SKColor.Parse(color));
                canvas.DrawOval(middle, y, width + 2.5f, height + 2.5f, black);
                canvas.DrawOval(middle, y, width, height, iris);
                // Pupils sit a little towards the nose: 34.2 for an eye at 36. An eye higher than
                // 20 gets a slit, as the cat's 22 gives 17.6 against a half-width of 5; a lower
                // one takes .45, so 12 gives 5.4. Max keeps a pupil at least as high as it is
                // wide.
                canvas.DrawOval(middle * .95f, y + 1, pupil,
                    Math.Max(pupil, height * (height > 20 ? .8f : .45f)), black);
                // Up and to the left in both eyes, as from one light, and drawn last to lie over
                // the pupil.
                canvas.DrawCircle(middle - width * .35f, y - height * .35f, width * .2f, white);
            }
        }).On("head");

    private static void DrawWreath(SKCanvas canvas)
    {
        for (int place = -2; place <= 2; place++)
        {
            // The square of place bends the row into an arch, with y at -60, -75, -80, -75 and
            // -60. The even places -2, 0 and 2 are pearl, the others ruby.
            var middle = new SKPoint(place * 24, -80 + place * place * 5);
            Garland.DrawBlossom(canvas, middle, 17 - Math.Abs(place), place % 2 == 0 ? Material.Pearl : Material.Ruby);
        }
    }
}
