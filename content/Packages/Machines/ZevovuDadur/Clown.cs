/*
 * Builds the clown as a set of limbs that hang on one another, and moves them with the acts in
 * Acts. Build hands the limbs of Rider, three balls and the word to Character together with that
 * script, whose tracks find a limb by its name, so a limb and its tracks must be renamed together.
 * UpperBody is the shared part: it sits on the fork here, and with no carrier it gives the still
 * pictures Face and Bust. Limbs earlier in a list lie behind later ones. The coordinates in the
 * shapes belong to the whole figure, not to the single limb.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The clown on his unicycle. He juggles beside the board, rides across it and calls the bingo.</summary>
internal sealed class Clown() : Package("ZevovuDadur")
{
    public const string Key = "rovav__zevovudadur__animation__clown";

    /// <summary>
    /// Times are fractions of an act's length. The balls start 120 degrees apart and make two full
    /// turns, 720 degrees, so the loop closes without a jump. The other two acts start from juggle
    /// and replace the tracks they name. The second crosses from -480 to 480, and the last alone
    /// shows the word, by setting its alpha to 1.
    /// </summary>
    private const string Acts = """
        anim juggle 3 loop
          fork.rotate   wave -3 3
          wheel.rotate  wave 25 -25
          leg_l.move    wave 0,-8 0,8
          leg_r.move    wave 0,8 0,-8
          head.rotate   wave 6 -6 1 .1
          eyes.scale    .6:1 .63:1,.1 .66:1
          arm_l.rotate  wave -12 12 6
          arm_r.rotate  wave -12 12 6 .3
          ball_0.rotate 0:0 1:720~linear
          ball_1.rotate 0:120 1:840~linear
          ball_2.rotate 0:240 1:960~linear
        anim maxituan_xiaochou_zhuanchang2 2 like juggle
          fork.move     0:-480,-222 .35:-60,-222~out .65:60,-222~linear 1:480,-222~in
          fork.scale    0:.8
          fork.rotate   0:10 .35:-7 .5:5 .65:-4 1:12
          wheel.rotate  0:0 .35:440~out .65:570~linear 1:1010~in
          leg_l.move    wave 0,-16 0,12 4
          leg_r.move    wave 0,12 0,-16 4
        anim maxituan_xiaochou_binggo_tanchuang4 2 like juggle
          fork.scale    0:0 .16:.86~back .88:.86 1:0~in
          fork.move     0:0,0 .2:0,0 .32:0,-36~out .44:0,0~in .56:0,-36~out .68:0,0~in
          mouth.scale   0:1 .2:1.1,1.3
          arm_l.rotate  wave 0 30 4
          arm_r.rotate  wave 0 -30 4
          word.alpha    0:1
          word.scale    0:0 .08:0 .26:1~back .45:1.06 .65:1 .88:1.05 1:0~in
        """;

    /// <summary>
    /// The other styles here are copies of this one with another face, except Ink, so a new bevel
    /// or outline reaches those that do not set their own. It must stay above them, as Red must
    /// stay above Paint.
    /// </summary>
    private static readonly SolidStyle White = new(
        Material.Enamel("#504060", "#a090a8", "#dcd0d8", "#fff6f0", "#fffcf8", "#ffffff"))
    {
        Bevel = 9,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle Red = White with { Face = Material.Ruby };
    private static readonly SolidStyle Yellow = White with { Face = Props.Yellow };
    private static readonly SolidStyle Teal = White with { Face = Material.Aqua };
    private static readonly SolidStyle Hair = White with { Face = Material.Amber with { Highlight = .3f }, Bevel = 16 };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 2, OutlineWidth = 0 };
    private static readonly SolidStyle Paint = Red with { Bevel = 3, OutlineWidth = 0 };

    /// <summary>
    /// The pivot is the shoulder, the same point where the sleeve's line starts; move both together
    /// or the arm swings off the body. The right arm is a mirror of this one, so changes to the
    /// shape apply to both.
    /// </summary>
    private static readonly Limb Arm = new Limb(
        "arm_l",
        (Thick("M-40 -62Q-78 -36 -104 -76", 27), Teal),
        (Thick("M-118 -72L-94 -88", 13), Red with { Bevel = 5 }),
        (Thick("M-116 -100L-138 -108M-116 -100L-128 -122M-114 -100L-112 -126M-110 -96L-96 -112", 11),
            White with { Bevel = 4 }),
        (Oval(-114, -97, 15, 14), White with { OutlineWidth = 0, Bevel = 5 })).On("body", -40, -62);

    /// <summary>
    /// Hangs on the fork and not on the body, with its pivot at the hip, where the trouser line
    /// starts.
    /// </summary>
    private static readonly Limb Leg = new Limb(
        "leg_l",
        (Thick("M-20 22Q-62 62 -34 118", 30), Yellow),
        (Thick("M-54 56L-34 62M-57 84L-33 82", 8), Paint),
        ("M-20 116Q-44 112 -56 120C-100 102 -108 148 -70 148H-20Z", Red)).On("fork", -20, 22);

    /// <summary>
    /// Eyes, mouth and nose are limbs of their own, so that the acts can scale eyes and mouth, and
    /// they hang on the head to follow when it tilts. The six curls, three for each side, come
    /// first and so lie behind the face.
    /// </summary>
    private static readonly Limb[] Head =
    [
        new Limb(
            "head",
            [
                .. ((int[])[-1, 1]).SelectMany(
                    side => ((int X, int Y, int R)[])[(56, -128, 21), (66, -154, 25), (48, -180, 24)],
                    (side, curl) => (Oval(side * curl.X, curl.Y, curl.R, curl.R), Hair)),
                (Oval(0, -142, 54, 58), White with { Bevel = 20 }),
                (Oval(-38, -128, 11, 9), Paint with { Face = Material.Rose.Darker(-.12f) }),
                (Oval(38, -128, 11, 9), Paint with { Face = Material.Rose.Darker(-.12f) }),
                ("M-21 -192L-7 -162L-21 -138L-35 -162ZM21 -192L7 -162L21 -138L35 -162Z",
                    Paint with { Face = Material.Aqua.Darker(-.1f) }),
                ("M-30 -192Q0 -204 32 -190L14 -254Z", White with { Face = Material.Violet }),
                (Thick("M-31 -192Q0 -203 33 -190", 10), Yellow with { Bevel = 4 }),
                (Oval(14, -254, 11, 11), Yellow),
            ]).On("body", 0, -90),
        new Limb(
            "eyes",
            (Oval(-21, -162, 10, 13), White with { Bevel = 2, OutlineWidth = 1.4f }),
            (Oval(21, -162, 10, 13), White with { Bevel = 2, OutlineWidth = 1.4f }),
            (Oval(-19, -160, 6, 8), Ink),
            (Oval(19, -160, 6, 8), Ink),
            (Oval(-21, -164, 2.2f, 2.2f) + Oval(17, -164, 2.2f, 2.2f), White with { Bevel = 1, OutlineWidth = 0 }))
            .On("head"),
        new Limb(
            "mouth",
            ("M-38 -126Q-30 -134 -20 -124Q0 -116 20 -124Q30 -134 38 -126C36 -82 -36 -82 -38 -126Z",
                Paint with { Bevel = 5 }),
            ("M-28 -121Q0 -108 28 -121C20 -94 -20 -94 -28 -121Z", Ink),
            ("M-25 -119Q0 -108 25 -119L21 -112Q0 -104 -21 -112Z", White with { Bevel = 1, OutlineWidth = 0 }))
            .On("head", 0, -122),
        new Limb("nose", (Oval(0, -136, 15, 14), Red with { Bevel = 14 })).On("head"),
    ];

    /// <summary>From the waist up, on whatever limb carries him.</summary>
    public static Limb[] UpperBody(string? carrier) =>
    [
        Arm,
        Arm.Mirror("arm_r"),
        new Limb(
            "body",
            ("M0 -86H-30C-56 -60 -70 -10 -52 24Q-34 46 0 44Z", White with { Face = Material.Violet, Bevel = 18 }),
            ("M0 -86H30C56 -60 70 -10 52 24Q34 46 0 44Z", Yellow with { Bevel = 18 }),
            (Oval(-34, -20, 7, 7) + Oval(-40, 12, 7, 7) + Oval(-22, 26, 5, 5), Paint with { Face = Props.Yellow }),
            (Oval(34, -20, 7, 7) + Oval(40, 12, 7, 7) + Oval(22, 26, 5, 5), Paint with { Face = Material.Violet }),
            (Oval(0, -30, 10, 10) + Oval(0, 2, 10, 10), Red),
            ("M-40 -98Q-70 -92 -58 -74Q-60 -54 -36 -60Q-28 -42 -12 -54Q0 -40 12 -54Q28 -42 36 -60Q60 -54 58 -74Q70 "
                + "-92 40 -98Z", Teal))
            .On(carrier, 0, 36),
        .. Head,
    ];

    /// <summary>
    /// The range drops the two arms, which UpperBody lists first, and keeps the body and the head.
    /// If that order changes, this must follow.
    /// </summary>
    public static Motif Face => Limb.Still(new SKRect(-92, -214, 92, -78), UpperBody(null)[2..]);

    /// <summary>
    /// The top at -266 just holds the ball on the hat, which is centred on -254 with a radius of
    /// 11.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-142, -266, 142, 46), UpperBody(null));

    /// <summary>
    /// Ends at 200 because the tyre reaches down to 198, the hub at 132 plus its radius of 66.
    /// </summary>
    public static Motif Riding => Limb.Still(new SKRect(-142, -266, 142, 200), Rider);

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// The wheel hangs on the fork but is listed before it, so the fork lies in front. The fork's
    /// pivot at 198 is where the tyre meets the ground, so he rocks and grows from that point. The
    /// wheel's square of 68 leaves 2 round the tyre for its outline.
    /// </summary>
    private static Limb[] Rider =>
    [
        new Limb("wheel", Shapes.Square(new SKPoint(0, 132), 68), DrawWheel).On("fork"),
        new Limb("fork", (Thick("M0 132V36", 11) + Oval(0, 132, 11, 11),
            White with { Face = Material.Silver, Bevel = 4 })).On(null, 0, 198),
        Leg,
        Leg.Mirror("leg_r"),
        .. UpperBody("fork"),
    ];

    protected override void Build()
    {
        // Covers y from 21 to 171, across the wheel and the legs. It comes last in the list and so
        // lies in front of him, and it stays hidden until an act shows it. The ball limbs turn
        // about (0, -160) and are drawn at -286, which makes a circle of radius 126.
        var word = Shapes.Box(0, 96, 560, 150);
        Character(Key, Acts,
        [
            .. Rider,
            .. Enumerable.Range(0, 3).Select(index =>
                new Limb($"ball_{index}", (Oval(0, -286, 17, 17),
                    White with { Face = Props.Colors[index], Bevel = 16 })).On("fork", 0, -160)),
            new Limb("word", word, canvas =>
            {
                BigTop.DrawMarquee(canvas, word, Material.Ruby.Darker(-.1f));
                ZevovuDadurLook.Base.Letters.DrawByInk(canvas, "BINGO!", SKRect.Inflate(word, -40, -28));
            }).Hidden(),
        ]);
    }

    private static void DrawWheel(SKCanvas canvas)
    {
        // The same point as the centre of the wheel limb in Rider; if they differ, the wheel
        // wobbles as it turns.
        var hub = new SKPoint(0, 132);
        using var tyre = Shapes.Ring(hub, 66, 53);
        // Twelve spokes in three colours, 30 degrees apart; a count that divides by three keeps
        // the colours in turn all the way round.
        for (int index = 0; index < 12; index++)
        {
            using var spoke = Paints.Stroke(Props.Colors[index % 3].ColorAt(.62f), 5);
            canvas.DrawLine(hub, hub.Around(56, index * MathF.Tau / 12), spoke);
        }
        // Drawn after the spokes, which reach 56 while the tyre begins at 53, so it hides their
        // ends.
        Piece.Draw(canvas, tyre, Material.Pearl, 6);
    }
}
