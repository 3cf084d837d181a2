/*
 * Builds a jointed girl from limbs and holds the text of the acts that move her. Assemble runs
 * once, when the class is initialised, and its result serves as the full figure and as the source
 * of Portrait. Braids, eyes, mouth and hat hang on the head; head, arms and legs hang on the body,
 * so a turn of the body carries the whole figure. Tracks in Acts find the limbs by name.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The girl who works the bonus reels and the wheel. Whatever she pushes stands on her right.</summary>
internal static class FarmGirl
{
    /// <summary>
    /// Key times are shares of an act's length, and "like" borrows another act's tracks, with the
    /// lines below it giving those that differ. Some acts meet in pose and have to be changed
    /// together: lunpan2_zhuan ends with the arms at 95 and -95, where lunpan2_dianji_zhuan_loop
    /// begins, and lunpan2_chetui ends at x -560, where its loop holds her. Paired limbs often get
    /// opposite signs because they are mirrored.
    /// </summary>
    public const string Acts = """
        anim lunpan2_dianji_qian_loop 3 loop
          body.scale     wave 1 1.01,.985 2
          head.rotate    wave -4 4
          braid_l.rotate wave 5 -5 1 .1
          braid_r.rotate wave 5 -5 1 .1
          arm_l.rotate   wave 0 6 2
          arm_r.rotate   wave 0 -6 2
          eyes.scale     .6:1 .63:1,.1 .66:1
        anim wave 6 loop like lunpan2_dianji_qian_loop
          arm_l.rotate   .1:0 .18:130 .24:100 .3:135 .36:100 .42:135 .52:0
          mouth.scale    .1:1 .18:1.1,1.3 .42:1.1,1.3 .52:1
        anim lunpan2_zhuan 1.4
          body.rotate    0:0 .45:-8 .7:13~in 1:4
          body.move      0:0,0 .45:-6,-16~out .7:12,6~in 1:4,0
          arm_r.rotate   0:0 .45:-150 .72:-50~in 1:-95
          arm_l.rotate   0:0 .45:50 .72:-40~in 1:95
          head.rotate    0:0 .45:-10 .72:12 1:6
          braid_l.rotate 0:0 .5:-10 .75:40 1:0
          braid_r.rotate 0:0 .5:-20 .75:30 1:0
          leg_l.rotate   0:0 .45:0 .72:26 1:0
        anim lunpan2_dianji_zhuan_loop .6 loop
          body.move      wave 0,0 0,-7
          head.rotate    wave 5 9
          arm_l.rotate   wave 95 125
          arm_r.rotate   wave -95 -125
          braid_l.rotate wave -6 14
          braid_r.rotate wave 6 -14
        anim lunpan2_chetui 1
          body.move      0:0,0 .15:14,0 1:-560,0~in
          body.rotate    0:0 .2:-14
          leg_l.rotate   wave -40 40 4
          leg_r.rotate   wave 40 -40 4
          arm_l.rotate   wave 60 -20 4
          arm_r.rotate   wave -60 20 4
          braid_l.rotate 0:0 .3:-50
          braid_r.rotate 0:0 .3:-60
        anim lunpan2_chetui_loop .5 loop
          body.move      0:-560,0
        anim lunpan1_chuchang_tui2 1.7
          body.rotate    0:16 .85:16 1:0
          body.move      wave 0,4 0,-4 8
          arm_l.rotate   0:-100 .85:-100 1:0
          arm_r.rotate   0:-95 .85:-95 1:0
          leg_l.rotate   wave -20 36 4
          leg_r.rotate   wave 36 -20 4
          braid_l.rotate wave 6 26 8
          braid_r.rotate wave 6 26 8
        anim lunpan1_zhuan 1.6 like lunpan2_zhuan
          arm_r.rotate   0:0 .45:-50 .72:-160~in 1:-95
        anim lunpan1_zhuan_qidai_loop .8 loop like lunpan2_dianji_zhuan_loop
          head.rotate    wave 8 3
          arm_l.rotate   wave 10 24
          arm_r.rotate   wave -84 -100
        anim lunpan1_jieguo .7 loop
          body.move      0:0,6 .45:0,-44~out .9:0,6~in 1:0,6
          arm_l.rotate   wave 105 140
          arm_r.rotate   wave -105 -140
          leg_l.rotate   wave 0 28
          leg_r.rotate   wave 0 -28
          hat.move       0:0,0 .6:0,-20~out 1:0,0~in
          mouth.scale    0:1.15,1.4
          braid_l.rotate wave 0 45
          braid_r.rotate wave 0 -45
        """;

    /// <summary>
    /// Skin, Hair and Denim have to stay above Limbs: static initialisers run from top to bottom,
    /// and Assemble reads all three while Limbs is being set.
    /// </summary>
    private static readonly Material Skin =
        Material.Enamel("#5a2410", "#a85c38", "#e09c70", "#ffc89c", "#ffdcbc", "#fff0e0");
    private static readonly Material Hair = Material.Amber.Darker(.1f);
    private static readonly Material Denim = Material.Sapphire;

    /// <summary>From back to front.</summary>
    public static Limb[] Limbs { get; } = Assemble();

    /// <summary>
    /// Leaves out the legs by the first letter of their names, so another limb starting with l
    /// would vanish too. The box ends at y 30, partway down the bib, and its top at -166 just
    /// clears the hat at -164.
    /// </summary>
    public static Motif Portrait =>
        Limb.Still(new SKRect(-96, -166, 96, 30), [.. Limbs.Where(limb => !limb.Name.StartsWith('l'))]);

    private static Limb[] Assemble()
    {
        // Listed before the head, so the root of the braid near y -74 disappears behind the hair.
        // Hanging on the head, it follows each nod and adds its own swing.
        var braid = new Limb("braid_l",
            ("M-66 -14 L-82 16 L-68 10 L-62 20 L-56 -12Z", Soft(Hair, 5)),
            (Oval(-61, -24, 11, 14), Soft(Hair, 9)), (Oval(-57, -44, 13, 15), Soft(Hair, 9)),
            (Oval(-51, -64, 14, 16), Soft(Hair, 9)),
            ("M-62 -10 L-78 -20 V0Z M-62 -10 L-46 -20 V0Z", Soft(Leaf, 3))).On("head", -50, -74);
        // The joint at y 64 lies above the lower edge of the body at 74, so the top of the leg
        // stays covered as it swings. The boot starts at 116 and hides the end of the shin at 124.
        var leg = new Limb("leg_l",
            (Thick("M-18 70 L-22 124", 20), Soft(Skin, 9)),
            (Thick("M-18 62 L-20 84", 32), Soft(Denim, 9)),
            (Thick("M-36 98 H-5", 9), Soft(Denim.Darker(-.2f), 4)),
            ("M-36 116 H-8 V156 H-54 Q-56 140 -36 136Z", Soft(Leaf.Darker(.08f), 8))).On("body", -18, 64);
        // The sleeve is painted last, over the upper end of the arm, and starts close to the
        // joint, so the shoulder barely shifts when the arm goes up.
        var arm = new Limb("arm_l",
            (Thick("M-36 -10 Q-54 14 -56 44", 15), Soft(Skin, 7)),
            (Oval(-56, 52, 12, 12), Soft(Skin, 9)),
            (Thick("M-33 -13 L-44 4", 24), Soft(Material.Ruby, 9))).On("body", -34, -12);
        // The body's joint at y 150 is near the soles at 156, so body.rotate tips her about her
        // feet and not her waist. The arms are last, to pass in front of the head when raised.
        return
        [
            leg,
            leg.Mirror("leg_r"),
            new Limb("body",
                ("M-30 -26 H30 L36 44 H-36Z", Soft(Material.Ruby)),
                (Thick("M-20 -24 L-18 4 M20 -24 L18 4", 7), Soft(Denim, 3)),
                ("M-24 0 H24 L27 28 L38 34 L37 74 H-37 L-38 34 L-27 28Z", Soft(Denim)),
                ("M-12 16 H12 V32 L0 38 L-12 32Z", Soft(Denim.Darker(-.15f), 2) with { OutlineWidth = 1.2f }),
                (Oval(-17, 6, 4, 4), Flat(Straw)), (Oval(17, 6, 4, 4), Flat(Straw))).On(null, 0, 150),
            braid,
            braid.Mirror("braid_r"),
            new Limb("head",
            [
                (Oval(0, -82, 56, 48), Soft(Hair)),
                (Oval(0, -68, 50, 46), Soft(Skin, 22)),
                ("M-52 -78 Q-50 -122 0 -120 Q50 -122 52 -78 Q28 -86 14 -104 Q-14 -84 -52 -78Z", Soft(Hair, 7)),
                (Oval(-33, -52, 10, 6), Flat(Pink)), (Oval(33, -52, 10, 6), Flat(Pink)),
                (Oval(0, -56, 4, 3), Flat(Skin.Darker(.2f))),
            ]).On("body", 0, -24),
            new Limb("eyes", Eyes(20, -72, 11)).On("head"),
            new Limb("mouth", Laugh(-47, 15, 15)).On("head", 0, -47),
            new Limb("hat",
                ("M-92 -104 Q-70 -130 0 -130 Q70 -130 92 -104 Q84 -92 56 -102 Q0 -118 -56 -102 Q-84 -92 -92 -104Z",
                    Soft(Straw, 8)),
                ("M-44 -124 Q-44 -164 0 -164 Q44 -164 44 -124 Q0 -134 -44 -124Z", Soft(Straw)),
                (Thick("M-42 -127 Q0 -137 42 -127", 9), Soft(Material.Ruby, 3)))
                .With(canvas => Garland.DrawBlossom(canvas, new SKPoint(34, -132), 15, White, 8)).On("head"),
            arm,
            arm.Mirror("arm_r"),
        ];
    }
}
