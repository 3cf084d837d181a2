/*
 * Builds the puppy from named limbs, once as an animated character and several times as still
 * pictures. Build hands the limbs and the script of their movements to Character under one key,
 * while the motifs freeze the same or similar limbs inside a fixed rectangle. Head, features, ears
 * and shoulders are separate helpers, so that the two friends can share them with other furs and
 * colours. All shapes use one coordinate system with x = 0 in the middle of the face and y growing
 * downwards. Limbs are listed from back to front.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The puppy: golden, with long ears, a white blaze and a prize rosette on its collar.</summary>
internal sealed class Pup() : Package("PuppyGrand")
{
    /// <summary>
    /// PuppyGrandBoard places the character by this key and starts its act "cheer", so that act
    /// must keep its name.
    /// </summary>
    public const string Key = "rovav__puppygrand__animation__pup";

    /// <summary>
    /// Shared by the puppy and both friends. Features and ears are placed to fit this outline, so a
    /// change here moves the edge under all three faces.
    /// </summary>
    private const string Skull = "M0 -138 L8 -150 L12 -138 L24 -144 L24 -135 C66 -126 84 -90 86 -50 C88 -4 50 18 0 18 "
        + "C-50 18 -88 -4 -86 -50 C-84 -100 -56 -138 0 -138Z";

    /// <summary>
    /// The word before each dot is the name of a limb from Limbs, and the two must be renamed
    /// together. Key times run from 0 to 1 over the act, and the keyed tracks end on the value they
    /// start with, so the loop has no jump. Left and right limbs need opposite signs to move alike:
    /// in "cheer" one ear goes to 42 and the other to -42.
    /// </summary>
    private const string Acts = """
        anim watch 6 loop                            // follows the ribbons, pants and wags
          tail.rotate   wave -14 16 12
          body.scale    wave 1 1.012,.988 9
          tongue.scale  wave 1,.8 1,1.1 18
          head.rotate   0:0 .1:-9 .3:-9 .42:0 .6:0 .68:11 .86:11 1:0
          ear_l.rotate  0:0 .1:10 .3:8 .42:0 .6:0 .68:-7 .72:14 .78:-6 .86:-6 1:0
          ear_r.rotate  0:0 .1:7 .3:6 .42:0 .6:0 .68:-12 .86:-10 1:0
          eyes.scale    .2:1 .215:1,.1 .23:1 .52:1 .535:1,.1 .55:1
          brows.move    .6:0,0 .68:0,-6 .86:0,-6 .94:0,0
          leg_r.rotate  .3:0 .36:-40 .42:-24 .48:-40 .56:0
        anim cheer 1.2 loop
          tail.rotate   wave -22 22 5
          body.move     wave 0,0 0,-18 2
          body.scale    wave 1.04,.95 .98,1.03 2
          head.rotate   wave -7 7
          ear_l.rotate  wave 0 42 2 .12
          ear_r.rotate  wave 0 -42 2 .12
          tongue.scale  wave 1 1.1,1.3 4
          brows.move    wave 0,-2 0,-7 2
          leg_l.rotate  wave 30 95 2
          leg_r.rotate  wave -30 -95 2 .2
        """;

    /// <summary>
    /// Colours of a fur run from the darkest to the lightest.
    /// </summary>
    private static readonly SolidStyle Coat = Fur(30, "#4a1c04", "#8c480c", "#cc7c1c", "#f0a838", "#ffcc6c", "#ffe8b0");
    private static readonly SolidStyle Brown =
        Fur(16, "#200a02", "#48200a", "#743410", "#9c501c", "#c07434", "#e0a060");
    private static readonly SolidStyle White =
        Fur(14, "#6c4c34", "#b89878", "#e8d4b8", "#fff6e6", "#fffcf4", "#ffffff");
    /// <summary>
    /// Without an outline and with a shallow bevel, it reads as a pattern in the fur and not as a
    /// part lying on it.
    /// </summary>
    private static readonly SolidStyle Marking = White with { OutlineWidth = 0, Bevel = 5 };
    private static readonly SolidStyle Dark = new(Material.Ebony) { Bevel = 7, OutlineWidth = 1 };
    private static readonly SolidStyle Black =
        Fur(14, "#06060c", "#101018", "#1c1c28", "#30303c", "#505064", "#80809a");
    private static readonly SolidStyle Grey = Fur(26, "#10141e", "#283044", "#48546c", "#6c7c98", "#9cacc4", "#d0dcec");
    /// <summary>
    /// Cuts the picture below the chin: the shoulders reach down to 90, but the frame ends at 34.
    /// The husky has its own, taller frame for its pointed ears.
    /// </summary>
    private static readonly SKRect CloseUp = new(-122, -146, 122, 34);

    /// <summary>
    /// Builds its limbs anew at each access, as the other motifs do.
    /// </summary>
    public static Motif Face => Limb.Still(CloseUp, Head());

    /// <summary>A friend with spots and a patch over one eye.</summary>
    public static Motif Dalmatian => Limb.Still(CloseUp,
    [
        Shoulders(White, Material.Sapphire),
        new Limb("head",
        [
            (Skull, White with { Bevel = 30 }),
            .. ((string[])[Oval(42, -78, 32, 34), Oval(-26, -118, 9, 7), Oval(4, -104, 6, 7), Oval(-64, -42, 8, 9),
                Oval(66, -30, 7, 6)])
                .Select(spot => (spot, Black with { OutlineWidth = 0, Bevel = 3 })),
        ]),
        .. Features("#b8681c"),
        .. FloppyEars(Black),
    ]);

    /// <summary>A friend with pointed ears, a white mask and blue eyes.</summary>
    public static Motif Husky
    {
        get
        {
            // The inner ear borrows the flat style of a marking and only changes its material to a
            // dark rose.
            var ear = new Limb("ear_l", ("M-84 -80 Q-98 -140 -76 -176 Q-40 -160 -22 -128Z", Grey with { Bevel = 10 }),
                ("M-74 -104 Q-82 -136 -72 -156 Q-52 -144 -42 -124Z",
                    Marking with { Face = Material.Rose.Darker(-.22f) }));
            // The ears come before the head, so the skull covers their lower ends. Within the
            // head, the ruff lies under the skull and the mask over it.
            return Limb.Still(new SKRect(-122, -170, 122, 34),
            [
                Shoulders(Grey, Material.Amber),
                ear,
                ear.Mirror("ear_r"),
                new Limb("head",
                    ("M-80 -80 L-106 -42 L-90 -40 L-100 -16 L-60 4 H60 L100 -16 L90 -40 L106 -42 L80 -80Z", White),
                    (Skull, Grey),
                    ("M0 -66 C-10 -122 -62 -122 -70 -74 L-85 -46 C-86 -4 -50 17 0 17 C50 17 86 -4 85 -46 L70 -74 C62 "
                        + "-122 10 -122 0 -66Z", Marking)),
                .. Features("#48c8ff"),
            ]);
        }
    }

    /// <summary>
    /// The same limbs as the animated puppy, in the pose in which they are drawn, without any act
    /// applied.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-124, -148, 124, 150), Limbs());

    protected override bool HasAnimationTable => false;

    protected override void Build() => Character(Key, Acts, Limbs());

    /// <summary>
    /// Little highlight and no reflection take the shine off the enamel, which leaves a soft coat.
    /// </summary>
    private static SolidStyle Fur(float bevel, params string[] ramp) =>
        new(Material.Enamel(ramp) with { Highlight = .12f, Reflection = 0 }) { Bevel = bevel, OutlineWidth = 2.5f };

    private static Limb[] Limbs()
    {
        // Only left limbs are drawn by hand; Mirror makes the right ones under the name it is
        // given.
        var haunch = new Limb("haunch_l", (Oval(-56, 110, 32, 36), Coat), (Oval(-72, 136, 27, 14), White)).On("body");
        // The joint at (-28, 60) lies at the upper end of the leg, so a rotation lifts the paw and
        // leaves the hip in place.
        var leg = new Limb("leg_l", (Thick("M-28 62 L-26 124", 34), Coat with { Bevel = 14 }),
            (Oval(-27, 134, 23, 16), White),
            (Thick("M-35 136 V147 M-20 136 V147", 2), Brown with { OutlineWidth = 0 })).On("body", -28, 60);
        // Tail and haunches stand before the body in the list and so behind it in the picture;
        // legs, collar and rosette follow it. The body has no parent and carries the rest. Its
        // pivot at y = 146 is near the ground, so "body.scale" squashes the puppy towards its
        // feet. The head is hung on the body only here, since the face alone has no body; brows,
        // ears and features already hang on the head and follow it.
        return
        [
            new Limb("tail", ("M50 116 C104 116 126 72 112 30 C98 44 92 84 48 88Z", Coat with { Bevel = 12 }),
                ("M112 30 Q119 50 115 66 L108 60 L98 62 Q102 42 112 30Z", Marking)).On("body", 52, 104),
            haunch,
            haunch.Mirror("haunch_r"),
            new Limb("body", ("M-42 0 H42 C62 44 66 100 54 138 Q0 150 -54 138 C-66 100 -62 44 -42 0Z", Coat),
                ("M-28 16 H28 Q32 70 0 120 Q-32 70 -28 16Z", Marking)).On(null, 0, 146),
            leg,
            leg.Mirror("leg_r"),
            new Limb("collar", (Thick("M-46 14 Q0 48 46 14", 17), new(Material.Ruby) { Bevel = 6, OutlineWidth = 2 }))
                .On("body"),
            new Limb("rosette", new SKRect(-30, 28, 30, 106), DrawRosette).On("body", 0, 36),
            .. Head().Select(limb => limb.Name == "head" ? limb.On("body", 0, 10) : limb),
        ];
    }

    /// <summary>
    /// The ears come last and fall over the sides of the face. The cheeks belong to the head
    /// itself, so they turn with it and lie beneath muzzle and mouth.
    /// </summary>
    private static Limb[] Head() =>
    [
        new Limb("head", (Skull, Coat), ("M0 -132 C12 -130 8 -84 22 -56 H-22 C-8 -84 -12 -130 0 -132Z", Marking))
            .With(DrawCheeks),
        .. Features("#b8681c"),
        new Limb("brows", (Thick("M-50 -104 Q-40 -113 -27 -109 M50 -104 Q40 -113 27 -109", 6),
            Brown with { Bevel = 2, OutlineWidth = 0 })).On("head"),
        .. FloppyEars(Brown),
    ];

    /// <param name="eyes">Their colour.</param>
    private static Limb[] Features(string eyes) =>
    [
        new Limb("mouth", (Oval(0, -2, 32, 24), White with { Bevel = 8, OutlineWidth = 1.5f }),
            ("M-30 -22 H30 Q28 14 0 14 Q-28 14 -30 -22Z", Dark with { Face = Material.Ruby.Darker(.42f), Bevel = 2 }))
                .On("head"),
        new Limb("tongue",
            ("M-15 -8 H15 C20 34 -20 34 -15 -8Z", new(Material.Rose.Darker(-.12f)) { Bevel = 7, OutlineWidth = 1.5f }))
            .On("head", 0, -8),
        new Limb("muzzle",
            ("M0 -62 C26 -62 50 -44 48 -24 C46 -4 14 -2 0 -18 C-14 -2 -46 -4 -48 -24 C-50 -44 -26 -62 0 -62Z",
                White with { OutlineWidth = 1.2f }),
            (Thick("M0 -36 V-18", 2.5f), Dark with { OutlineWidth = 0 }),
            ("M-18 -50 Q0 -60 18 -50 Q20 -36 0 -29 Q-20 -36 -18 -50Z", Dark with { Gloss = .4f })).On("head"),
        new Limb("eyes", new SKRect(-60, -98, 60, -52), canvas => DrawEyes(canvas, eyes)).On("head"),
    ];

    /// <summary>
    /// The pivot near the top of the ear lets it swing from where it is attached.
    /// </summary>
    private static Limb[] FloppyEars(SolidStyle fur)
    {
        var ear = new Limb("ear_l",
            ("M-48 -128 C-84 -142 -112 -106 -120 -58 C-126 -22 -110 -4 -94 -10 C-72 -20 -74 -62 -66 -90 Q-60 -112 -48 "
                + "-128Z", fur))
            .On("head", -60, -122);
        return [ear, ear.Mirror("ear_r")];
    }

    /// <summary>
    /// A bust in place of the full body, for the close-ups of the friends, with the collar in a
    /// colour of their own.
    /// </summary>
    private static Limb Shoulders(SolidStyle fur, Material collar) => new(
        "body", ("M-46 0 H46 Q72 40 74 90 H-74 Q-72 40 -46 0Z", fur),
        (Thick("M-50 14 Q0 48 50 14", 17), new(collar) { Bevel = 6 }));

    private static void DrawRosette(SKCanvas canvas)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Each tail is drawn hanging straight down and then turned by 16 degrees to its side,
            // about a point behind the rosette.
            Layers.Turned(canvas, new(0, 54), side * 16, () =>
                Yard.DrawRibbon(canvas, new SKRect(-9, 54, 9, 102), Material.Sapphire, Material.Sapphire));
        }
        // Painted last to hide the upper ends of both tails. With a radius of 27 it covers 29 to
        // 83 in height, inside the limb's rectangle of 28 to 106.
        Yard.DrawRosette(canvas, new(0, 56), 27, Yard.Rainbow);
    }

    private static void DrawEyes(SKCanvas canvas, string color)
    {
        using var lid = Paints.Fill(SKColor.Parse("#301004"));
        using var white = Paints.Fill(SKColors.White);
        // Dark under the upper lid, with the given colour at the bottom.
        using var iris = Paints.VerticalGradient(-90, -56, SKColor.Parse("#301004"), SKColor.Parse(color));
        using var pupil = Paints.Fill(SKColors.Black);
        foreach (float x in (float[])[-39, 39])
        {
            canvas.DrawOval(x, -76, 20, 22, lid);
            // The white sits 1.5 lower than the lid and is smaller, so the dark rim is 4 thick at
            // the top and 1 at the bottom, like a lash line.
            canvas.DrawOval(x, -74.5f, 18, 19.5f, white);
            // The factor .94 moves iris and pupil from 39 to about 36.7, so both eyes look
            // slightly inwards.
            canvas.DrawOval(x * .94f, -74, 15, 17, iris);
            canvas.DrawCircle(x * .94f, -75, 10, pupil);
            // The glints are shifted the same way in both eyes, not mirrored, as light from one
            // side would make them.
            canvas.DrawCircle(x * .94f - 5, -82, 5.5f, white);
            canvas.DrawCircle(x * .94f + 6, -67, 2.5f, white);
        }
    }

    private static void DrawCheeks(SKCanvas canvas)
    {
        // The leading 90 is the opacity, 144 of 255; the blur of 6 leaves no edge on the fur.
        using var blush = Paints.Soft(SKColor.Parse("#90ff6860"), 6);
        canvas.DrawOval(-60, -32, 14, 10, blush);
        canvas.DrawOval(60, -32, 14, 10, blush);
    }
}
