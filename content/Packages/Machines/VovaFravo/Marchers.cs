/*
 * Builds the five band members as jointed figures, with a marching loop, a variant of it at
 * another length and a jump for each. A row in Band supplies skin, hair, hat, arms and the tracks
 * that play the instrument; LimbsOf joins these to a common body. The member's number, counted
 * from 1, selects the row, the colour and the key alike. Hat and arm methods share one coordinate
 * space with the body and return shapes from back to front.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VovaFravo.Cast;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The five members of the mint's marching band. Each waits at the end of a stretch of the map.</summary>
internal sealed class Marchers() : Package("VovaFravo")
{
    /// <summary>Holds any of them; its middle is the character's.</summary>
    public static readonly SKRect View = new(-110, -170, 110, 170);

    /// <summary>The colours of the map's stretches, and so of their chests and uniforms.</summary>
    public static readonly Material[] Colors =
        [Material.Emerald, Material.Sapphire, Material.Violet, Material.Ruby, Material.Gold];

    /// <summary>
    /// The position decides the colour, so Colors needs at least as many entries as this list. The
    /// tracks must name limbs that the row's own arms method returns, such as the baton, or limbs
    /// that all members have, such as the head.
    /// </summary>
    private static readonly Marcher[] Band =
    [
        new("#f4b88c", "#b8501c", Kepi, Drummer, """
            arm_l.rotate wave -16 10 4
            arm_r.rotate wave 16 -10 4 .5
            """),
        new("#a86a40", "#20140c", Shako, Trumpeter, """
            arm_r.rotate wave 6 -14
            arm_l.rotate wave -20 16
            head.rotate  wave 2 -7
            """),
        new("#f8c8a0", "#f0b830", Plumed, Majorette, """
            baton.rotate 0:0 1:720~linear
            arm_l.rotate wave -14 18
            """) { HasPlaits = true },
        new("#d89860", "#40200c", Shako, Cymbalist, """
            arm_l.rotate wave -26 14 2
            arm_r.rotate wave 26 -14 2
            """),
        new("#8a5430", "#e8e8f0", Bearskin, DrumMajor, """
            arm_r.rotate wave 14 -12 2
            arm_l.rotate wave -20 16
            """),
    ];

    /// <summary>
    /// Receives the uniform's cloth, so one method can serve several members: the second and the
    /// fourth both wear the Shako, each in their own colour.
    /// </summary>
    private delegate (string, SolidStyle)[] Hat(SolidStyle cloth);

    /// <summary>
    /// Returns whole limbs rather than shapes, as a member may bring more than two arms: a drum or
    /// a baton is a limb of its own.
    /// </summary>
    private delegate Limb[] Arms(SolidStyle cloth);

    /// <param name="number">From 1.</param>
    public static string KeyOf(int number) => $"rovav__vovafravo__animation__marcher_{number}";

    /// <summary>
    /// Shows the limbs at rest, without any track applied. A number outside the band fails on the
    /// array index.
    /// </summary>
    public static Motif StillOf(int number) => Limb.Still(View, LimbsOf(number));

    protected override void Build()
    {
        for (int number = 1; number <= Band.Length; number++)
        {
            // In the march the left leg lifts in the first half and the right leg in the second,
            // while the body bobs twice. The jump reuses the march and gives its own moves for
            // body, legs and hat. Legs don't hang on the body, so they need moves of their own to
            // leave the ground with it.
            Character(KeyOf(number), $"""
                anim ditujuese_{number} 1 loop
                  body.move   wave 0,0 0,-7 2
                  body.rotate wave -2 2
                  leg_l.move  0:0,0 .25:-3,-24 .5:0,0
                  leg_r.move  .5:0,0 .75:3,-24 1:0,0
                  hat.rotate  wave -3 3 1 .15
                  {Band[number - 1].Playing}
                anim jindutiao_tubiao_loop{number} 1.6 loop like ditujuese_{number}
                anim jindutiao_tubiao_juese{number} 1.4 like ditujuese_{number}
                  body.move   wave 0,0 0,-60 2
                  leg_l.move  wave 0,0 -10,-70 2
                  leg_r.move  wave 0,0 10,-70 2
                  hat.move    wave 0,0 0,-26 2
                """, LimbsOf(number));
        }
    }

    /// <summary>
    /// Body, head and hat form a chain in which each carries the next, and the arms hang on the
    /// body too. The two legs stand outside that chain.
    /// </summary>
    private static Limb[] LimbsOf(int number)
    {
        var marcher = Band[number - 1];
        // Colors is this class's own array here, not the type of that name which other classes use
        // for mixing.
        var (cloth, skin) = (Cloth(Colors[number - 1]), Skin(marcher.Skin));
        var hair = Cloth(Material.Of(marcher.Hair)) with { Bevel = 6 };
        // Only the left leg is drawn; Mirror flips it across x = 0, so its middle at -17 becomes
        // 17 for the right one.
        var leg = new Limb("leg_l", (Thick("M-17 60 V116", 24), White),
            ("M-31 108 H-4 V146 H-42 Q-44 132 -31 130Z", Dark));
        (string, SolidStyle)[] plaits = marcher.HasPlaits
            ? [(Thick("M-36 -50 Q-56 -30 -48 -4", 17), hair), (Thick("M36 -50 Q56 -30 48 -4", 17), hair)] : [];
        // The legs come first so that the coat's hem, at about 78 to 84, hides their tops at 60.
        // Ruby braid goes to the last member, whose cloth is gold; the test looks at the position
        // and not at the colour, so it would pass to anyone added after him.
        return
        [
            leg,
            leg.Mirror("leg_r"),
            new Limb("body",
            [
                ("M-34 -12 Q0 -22 34 -12 L40 78 Q0 90 -40 78Z", cloth),
                (Thick("M-37 54 Q0 62 37 54", 9), White with { Bevel = 3 }),
                .. ((int[])[6, 21, 36]).Select(y =>
                    (Thick($"M-17 {y} H17", 5), number == Band.Length ? Braid with { Face = Material.Ruby } : Braid)),
                (Oval(-37, -8, 14, 7), Braid),
                (Oval(37, -8, 14, 7), Braid),
            ]).On(null, 0, 80),
            new Limb("head",
            [
                .. plaits,
                (Oval(0, -56, 42, 34), hair),
                (Oval(0, -46, 36, 35), skin),
                (Oval(-13, -48, 4.5f, 6.5f), Dark),
                (Oval(13, -48, 4.5f, 6.5f), Dark),
                (Oval(0, -38, 6, 5), skin with { Bevel = 4, OutlineWidth = .8f }),
                ("M-14 -30 Q0 -26 14 -30 Q10 -17 0 -17 Q-10 -17 -14 -30Z", Lips),
            ]).On("body", 0, -14),
            new Limb("hat", marcher.Hat(cloth)).On("head", 0, -64),
            .. marcher.Arms(cloth),
        ];
    }

    private static (string, SolidStyle)[] Kepi(SolidStyle cloth) =>
        [("M-36 -66 L-28 -104 Q4 -114 34 -100 L36 -66Z", cloth), .. Peak(), (Oval(0, -88, 9, 9), Braid)];

    /// <summary>
    /// The pompon comes first, so the crown covers its foot. Cloth, cord, peak and badge then lie
    /// over one another in that order.
    /// </summary>
    private static (string, SolidStyle)[] Shako(SolidStyle cloth) =>
    [
        (Oval(0, -136, 11, 18), White),
        ("M-34 -66 L-39 -122 Q0 -132 39 -122 L34 -66Z", cloth),
        (Thick("M-35 -106 Q0 -76 35 -106", 4), Braid),
        .. Peak(),
        (Oval(0, -108, 9, 9), Braid),
    ];

    /// <summary>
    /// The crown is white here and the cloth shows only in the band. The feather starts at -104,
    /// below the crown's top edge, which hides its root.
    /// </summary>
    private static (string, SolidStyle)[] Plumed(SolidStyle cloth) =>
    [
        ("M0 -104 C-24 -130 -12 -160 22 -158 C10 -144 18 -124 0 -104Z", Cloth(Material.Rose)),
        ("M-33 -66 L-30 -108 Q0 -118 30 -108 L33 -66Z", White),
        (Thick("M-31 -80 H31", 9), cloth with { Bevel = 3 }),
        .. Peak(),
    ];

    /// <summary>
    /// Does without Peak, and the uniform's colour appears only on the round badge.
    /// </summary>
    private static (string, SolidStyle)[] Bearskin(SolidStyle cloth) =>
    [
        ("M-41 -62 C-54 -120 -36 -156 0 -156 C36 -156 54 -120 41 -62 Q0 -72 -41 -62Z",
            Cloth(Material.Ebony.WithGrain(Grain.Pebbled).Darker(-.1f))),
        (Oval(0, -108, 15, 15), cloth with { Rim = Material.Ruby, RimWidth = 4 }),
    ];

    private static (string, SolidStyle)[] Peak() => [("M-38 -70 H38 Q34 -56 0 -58 Q-34 -56 -38 -70Z", Dark)];

    /// <summary>A sleeve from the left shoulder to a gloved hand, with what that holds behind it.</summary>
    private static Limb Arm(SolidStyle cloth, string elbow, int x, int y, params (string, SolidStyle)[] held) =>
        new Limb("arm_l", [(Thick($"M-38 0 Q{elbow} {x} {y}", 19), cloth), .. held, (Oval(x, y, 11, 11), White)])
            .On("body", -38, 0);

    /// <summary>
    /// The free arm, with nothing held. The first pair is the control point that bends the sleeve,
    /// pasted into the path as text; the second is the hand.
    /// </summary>
    private static Limb Swinging(SolidStyle cloth) => Arm(cloth, "-62 24", -56, 56);

    private static Limb[] Drummer(SolidStyle cloth)
    {
        // The stick belongs to the arm, so Mirror gives the right hand one too, and both swing
        // with their arms. The left tip ends at (-16, 56), just over the middle of the drumhead at
        // 58.
        var arm = Arm(cloth, "-76 24", -50, 26, (Thick("M-58 16 L-16 56", 6), Braid with { Face = Material.Wood }));
        var drum = new Limb("drum",
            ("M-44 58 V98 Q0 120 44 98 V58Z", Cloth(Material.Ruby)),
            (Thick("M-42 66 L-28 102 L-14 72 L0 107 L14 72 L28 102 L42 66", 3), Braid),
            (Oval(0, 58, 45, 14), White with { Rim = Material.Gold, RimWidth = 3 }));
        // The drum comes before the arms, so that hands and sticks pass in front of it.
        return [drum.On("body"), arm, arm.Mirror("arm_r")];
    }

    /// <summary>
    /// The right arm is drawn outright instead of mirrored, as it includes the trumpet. It turns
    /// about (4, -25), where the tube begins, so the mouthpiece stays at the lips while the arm
    /// swings.
    /// </summary>
    private static Limb[] Trumpeter(SolidStyle cloth) =>
    [
        Swinging(cloth),
        new Limb("arm_r",
            (Thick("M38 0 Q66 22 48 -18", 19), cloth),
            (Thick("M4 -25 L74 -38 M30 -29 Q26 -10 48 -14 Q68 -18 62 -35", 7), Braid),
            ("M68 -42 Q90 -48 98 -66 L106 -22 Q90 -36 70 -33Z", Braid with { Bevel = 7 }),
            (Oval(46, -24, 11, 11), White)).On("body", 4, -25),
    ];

    /// <summary>
    /// The baton reaches from -66 to 14, so its middle is at -26, the height of the hand that holds
    /// it. It comes before the arm to lie behind the glove, and its 720 degrees are two full turns,
    /// so the loop closes without a jump.
    /// </summary>
    private static Limb[] Majorette(SolidStyle cloth) =>
    [
        Swinging(cloth),
        new Limb("baton", (Thick("M70 -66 V14", 6), White), (Oval(70, -68, 8, 8), Braid), (Oval(70, 16, 8, 8), Braid))
            .On("arm_r"),
        Arm(cloth, "-76 14", -70, -26).Mirror("arm_r"),
    ];

    private static Limb[] Cymbalist(SolidStyle cloth)
    {
        // The plate is centred at x = -22 with a half width of 12, so at rest it and its mirror
        // image are 20 apart. The tracks turn the arms in opposite directions to part them and
        // bring them together.
        var arm = Arm(cloth, "-72 34", -34, 30, (Oval(-22, 28, 12, 38), Braid with { Bevel = 10 }));
        return [arm, arm.Mirror("arm_r")];
    }

    /// <summary>
    /// Staff and knob are drawn for the left arm and end up on the right through Mirror, which is
    /// why the coordinates are negative while the tracks turn arm_r.
    /// </summary>
    private static Limb[] DrumMajor(SolidStyle cloth) =>
    [
        Swinging(cloth),
        Arm(cloth, "-62 30", -72, 8, (Thick("M-66 84 L-80 -84", 7), Braid with { Face = Material.Ruby }),
            (Oval(-81, -96, 19, 19), Braid with { Bevel = 12 }))
            .Mirror("arm_r"),
    ];

    /// <param name="Playing">The tracks that play the instrument, for one pair of steps.</param>
    private sealed record Marcher(string Skin, string Hair, Hat Hat, Arms Arms, string Playing)
    {
        /// <summary>
        /// False unless the row sets it; LimbsOf then adds two plaits to the head, ahead of the
        /// hair so that it covers their roots.
        /// </summary>
        public bool HasPlaits { get; init; }
    }
}
