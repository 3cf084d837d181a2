/*
 * Builds a pig in a top hat from named limbs, and holds the script that moves them. Limbs makes
 * the figure anew on each call; Bust draws it without its feet. The lines of Acts address limbs by
 * name, as in "hat.rotate", so a limb renamed in one place has to be renamed in the other. A limb
 * hangs on the parent named in On and follows its movement, with the point given there as its
 * pivot.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>The owner of the bank: a pig in a top hat, who can't stop tossing a coin.</summary>
internal static class Banker
{
    /// <summary>
    /// Key times run from 0 to 1 as shares of the act's length, so .26 of 4.44 is about 1.15
    /// seconds. In the toss the arm dips, flicks up at .13 and gives way at .42, just after the
    /// coin is back at .41; these keys have to move together. The coin's height flips sign eight
    /// times on its way, which brings it back the right way up. Tracks with keys end at the value
    /// they start with, so the loop closes without a jump.
    /// </summary>
    public const string Acts = """
        anim toss 4.44 loop                          // two bars of the base game's music
          body.scale    wave 1 1.02,.98 4
          body.rotate   wave -1.5 1.5 2
          head.rotate   0:0 .1:2 .24:-8 .42:0 .7:3 1:0
          hat.rotate    wave -2 2 2 .15
          ear_l.rotate  wave -5 5 4
          ear_r.rotate  wave 5 -5 4
          foot_r.rotate wave 0 -14 8
          arm.rotate    0:0 .08:14 .13:-16~out .36:-4 .42:12~out .5:0
          coin.move     .1:0,0 .26:-4,-128~out .41:0,0~in
          coin.scale    .1:1 .14:1,-1 .18:1 .22:1,-1 .26:1 .3:1,-1 .34:1 .38:1,-1 .41:1
          pupils.move   .1:0,0 .24:3,-5 .42:2,2 .55:0,0
          eyes.scale    .74:1 .76:1,.08 .78:1
          bag.rotate    wave -4 4 2 .2
        anim cheer 1.67 loop                         // one bar of the free game's
          body.move     wave 0,0 0,-24 2
          body.scale    wave 1.05,.94 .97,1.04 2
          body.rotate   wave -4 4
          head.rotate   wave 5 -5 1 .1
          hat.move      wave 0,0 0,-20 2 .1
          hat.rotate    wave -8 8
          ear_l.rotate  wave -14 12 2 .1
          ear_r.rotate  wave 14 -12 2 .1
          foot_l.move   wave 0,0 -5,-30 2
          foot_r.move   wave 0,0 5,-30 2
          mouth.scale   wave 1.1,1.2 1.2,1.7 2
          arm.rotate    wave 6 -30 2
          coin.move     wave 0,0 0,-60 2 .1
          coin.scale    wave 1 -1,1 4
          bag.rotate    wave -6 26 2 .1
        """;

    private static readonly SolidStyle Skin =
        new(Piggy.Pink) { Bevel = 30, OutlineWidth = 2.5f, OutlineColor = new(0x3a, 0x06, 0x22) };
    /// <summary>
    /// Takes its face and outline colour from Skin, so it has to stay below it: static fields are
    /// initialised in the order of the text.
    /// </summary>
    private static readonly SolidStyle Small = Skin with { Bevel = 8, OutlineWidth = 2 };
    private static readonly SolidStyle Coat = new(Material.Sapphire.Darker(.14f)) { Bevel = 16, OutlineWidth = 2.5f };
    private static readonly SolidStyle Black = new(Material.Ebony.Darker(-.06f)) { Bevel = 10, OutlineWidth = 2 };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.25f)) { Bevel = 4, OutlineWidth = 1.5f };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 3, OutlineWidth = 1 };
    private static readonly SolidStyle Red = new(Material.Ruby) { Bevel = 5, OutlineWidth = 1.5f };

    /// <summary>His head and chest.</summary>
    public static Motif Bust => Limb.Still(
        new SKRect(-104, -168, 104, 112), [.. Limbs().Where(limb => limb.Name is not ("foot_l" or "foot_r"))]);

    /// <summary>
    /// The array runs from back to front, which is a matter of depth and not of parents: the ears
    /// come before the head they hang on, so that it covers their roots.
    /// </summary>
    public static Limb[] Limbs()
    {
        // Both feet have no parent, so the body can sway and bounce while they stand; the cheer
        // lifts them with tracks of their own. The right foot is mirrored from this one, and Bust
        // filters out both by name.
        var foot = new Limb("foot_l",
            (Thick("M-24 104 L-25 136", 26), Black with { Face = Material.Iron }),
            ("M-40 136 H-10 V156 H-56 Q-58 142 -40 136Z", Black),
            ("M-40 133 H-10 V143 Q-26 148 -44 143Z", White)).On(null, -14, 154);
        // The pivot sits at the root of the ear, so a rotation flaps its tip. The other ear is
        // mirrored from this one, and a change of shape reaches both.
        var ear = new Limb("ear_l", ("M-26 -74 Q-56 -100 -76 -84 Q-76 -56 -48 -44Z", Small))
            .With(Rig.Paint("#d84080", "M-42 -70 Q-58 -86 -68 -80 Q-66 -64 -52 -57Z")).On("head", -40, -60);
        // The pupils hang on the eyes, so a blink that squashes the eyes to .08 takes them along.
        // The mouth's pivot at y -10 is near its upper edge: at a scale of 1.7 its lowest point
        // goes from 9 to about 22, while the top only rises from -14 to about -17, and so the jaw
        // seems to drop.
        return
        [
            foot,
            foot.Mirror("foot_r"),
            new Limb("body",
                (Oval(0, 60, 58, 62), Coat),
                ("M-22 4 H22 Q44 60 34 104 L10 118 L0 108 L-10 118 L-34 104 Q-44 60 -22 4Z",
                    Gold with { Face = Material.Gold, Bevel = 20, OutlineWidth = 2 }),
                ("M-20 4 H20 L0 52Z", White),
                (Oval(0, 64, 4, 4), Red), (Oval(0, 80, 4, 4), Red), (Oval(0, 96, 4, 4), Red))
                .With(Rig.Paint("#8f4a00", Thick("M4 82 Q18 98 31 76", 2))).On(null, 0, 130),
            new Limb("bag", new SKRect(-86, 20, -20, 136), DrawBag).On("body", -46, 30),
            new Limb("arm", (Thick("M46 32 Q66 66 72 36", 19), Coat), (Oval(73, 24, 12, 12), White)).On("body", 46, 32),
            new Limb("coin", Shapes.Box(74, 2, 32, 32), canvas => CoinArt.Draw(canvas, new SKPoint(74, 2), 15))
                .On("body"),
            ear,
            ear.Mirror("ear_r"),
            new Limb("head",
                ("M0 -86 C36 -86 52 -62 57 -38 C66 0 36 16 0 16 C-36 16 -66 0 -57 -38 C-52 -62 -36 -86 0 -86Z", Skin))
                .With(Rig.Paint("#58ff2060", Oval(-41, -20, 11, 8), Oval(41, -20, 11, 8))).On("body", 0, 10),
            new Limb("tie", ("M0 22 L-24 10 Q-29 23 -24 35Z", Red), ("M0 22 L24 10 Q29 23 24 35Z", Red),
                (Oval(0, 22, 6, 7), Red)).On("body"),
            new Limb("eyes", (Oval(-20, -50, 12, 15), White), (Oval(20, -50, 12, 15), White)).On("head"),
            new Limb("pupils", new SKRect(-28, -58, 28, -38),
                Rig.Paint("#1c0c24", Oval(-17, -48, 6.5f, 8.5f), Oval(19, -48, 6.5f, 8.5f)))
                .With(Rig.Paint("#ffffff", Oval(-19, -52, 2.6f, 3), Oval(17, -52, 2.6f, 3))).On("eyes"),
            new Limb("monocle", (Thick(Oval(21, -50, 18, 18), 3.5f), Gold), (Thick("M38 -44 Q54 -20 46 4", 1.6f), Gold))
                .On("head"),
            new Limb("mouth", new SKRect(-30, -16, 30, 10),
                Rig.Paint("#4a0620", "M-28 -14 Q0 -2 28 -14 Q20 9 0 9 Q-20 9 -28 -14Z"))
                .With(Rig.Paint("#ff5c78", Oval(0, 4.5f, 10, 4))).On("head", 0, -10),
            new Limb("snout", (Oval(0, -23, 23, 16), Small with { Face = Piggy.Pink.Darker(.08f), Bevel = 10 }))
                .With(Rig.Paint("#5a0a34", Oval(-8, -23, 3.8f, 6.5f), Oval(8, -23, 3.8f, 6.5f))).On("head"),
            new Limb("hat",
                ("M-32 -84 L-39 -150 Q0 -164 39 -150 L32 -84Z", Black),
                ("M-32 -86 L-34 -106 Q0 -98 34 -106 L32 -86Z", Red with { Face = Material.Rose }),
                ("M-54 -90 Q0 -76 54 -90 Q58 -78 44 -75 Q0 -66 -44 -75 Q-58 -78 -54 -90Z", Black with { Bevel = 5 }))
                .With(Rig.Paint("#40ffffff", Thick("M-27 -143 L-24 -114", 5)))
                .With(canvas => CoinArt.Draw(canvas, new SKPoint(18, -95), 10)).On("head", 0, -80),
        ];
    }

    /// <summary>
    /// Sleeve, sack and glove are one picture, so they swing as a whole from the shoulder, and acts
    /// can't address them singly. The glove comes last because it has to close over the neck of the
    /// sack.
    /// </summary>
    private static void DrawBag(SKCanvas canvas) => Rig.Draw(canvas,
    [
        new Limb("sleeve", (Thick("M-46 30 Q-66 44 -60 64", 19), Coat)),
        Rig.Of("sack", Shapes.Box(-54, 102, 66, 66), "money-bag"),
        new Limb("glove", (Oval(-57, 74, 12, 11), White)),
    ]);
}
