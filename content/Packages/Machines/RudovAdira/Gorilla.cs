/*
 * Draws the gorilla out of named limbs and uses that one list twice: as still motifs for symbols,
 * icons and the tall wild, and as the animated character that Build hands over. Assemble joins the
 * trunk, arms, legs and drum with the Head limbs, and Limbs keeps the result. The tracks in Acts
 * find their limbs by name, so a limb renamed in one place must be renamed in the other, and in
 * Drumming for the hands. All outlines share one space, with x = 0 down his middle and y growing
 * towards his feet.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>The silverback who drums up the storm. He is the wild as well.</summary>
internal sealed class Gorilla() : Package("RudovAdira")
{
    /// <summary>
    /// Build puts the character under this key, and the machine's Actor asks for him by it,
    /// together with the name of an act.
    /// </summary>
    public const string Key = "rovav__rudovadira__animation__gorilla";

    /// <summary>
    /// The word before each dot is a limb's name. The storm act refers to drum and lists just the
    /// tracks that differ, plus the mouth and the sparks, which drum doesn't move. The right arm
    /// and hand repeat the left ones with the signs turned and a final .5, so change both sides
    /// together. The lengths follow the music: a new tempo needs a new length here.
    /// </summary>
    private const string Acts = """
        anim drum 4.14 loop                          // two bars of the base game's music
          body.scale    wave 1.015,.985 .995,1.01 8
          head.rotate   wave -5 5 2
          head.move     wave 0,3 0,-2 8
          arm_l.rotate  wave 0 7 4
          arm_r.rotate  wave 0 -7 4 .5
          hand_l.rotate wave 4 -44 4
          hand_r.rotate wave -4 44 4 .5
          drum.scale    wave 1.02,.97 1 8
          eyes.scale    .6:1 .62:1,.1 .64:1
        anim storm 3.48 loop like drum               // two bars of the free game's
          head.rotate   wave -8 8 4
          arm_l.rotate  wave 0 14 8
          arm_r.rotate  wave 0 -14 8 .5
          hand_l.rotate wave 4 -62 8
          hand_r.rotate wave -4 62 8 .5
          drum.scale    wave 1.04,.95 1 16
          mouth.scale   0:1 .1:1.1,1.9 .4:1.1,1.7 .5:1 1:1
          sparks.alpha  wave 1 0 8
          sparks.scale  wave .7 1.15 8
        """;

    private static readonly SolidStyle Fur = new(
        Material.Matte(Grain.Plaster, "#05060c", "#12162a", "#242c48", "#3c486c", "#62729c", "#9cacd0"))
    {
        Bevel = 24,
        OutlineColor = SKColor.Parse("#04040a"),
    };

    /// <summary>
    /// Takes its outline colour from Fur, so a change there shows on his skin as well.
    /// </summary>
    private static readonly SolidStyle Hide =
        Fur with { Face = Material.Of("#a49cb4") with { Highlight = .3f }, Bevel = 11, OutlineWidth = 1.6f };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 2, OutlineWidth = 0 };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.2f)) { Bevel = 3, OutlineWidth = 1.2f };
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 4, OutlineWidth = 1.6f };

    /// <summary>
    /// Within a limb later shapes cover earlier ones: the eyes are white, then amber, then black.
    /// The eyes, brow and mouth hang from the head and follow its turns, while the head itself
    /// turns about the neck at (0, -70).
    /// </summary>
    private static readonly Limb[] Head =
    [
        new Limb("head",
            (Oval(-66, -138, 13, 17), Hide),
            (Oval(66, -138, 13, 17), Hide),
            ("M0 -228 C28 -228 46 -198 58 -170 C72 -148 76 -98 52 -72 C32 -48 -32 -48 -52 -72 C-76 -98 -72 -148 -58 "
                + "-170 C-46 -198 -28 -228 0 -228Z", Fur),
            ("M0 -156 C14 -172 50 -170 48 -142 C47 -130 40 -126 46 -112 C60 -68 26 -58 0 -58 C-26 -58 -60 -68 -46 "
                + "-112 C-40 -126 -47 -130 -48 -142 C-50 -170 -14 -172 0 -156Z", Hide),
            ("M0 -132 C14 -132 30 -120 26 -108 Q14 -102 0 -100 Q-14 -102 -26 -108 C-30 -120 -14 -132 0 -132Z",
                Hide with { Face = Hide.Face.Darker(.22f), Bevel = 7 }),
            (Thick("M-16 -115 L-9 -110", 8), Black),
            (Thick("M16 -115 L9 -110", 8), Black),
            (Thick("M-50 -180 Q0 -196 50 -180", 12), Gold with { Face = Material.Ruby }),
            ("M4 -218 L-14 -186 H-2 L-7 -164 L16 -196 H4 L13 -218Z", Gold)).On("body", 0, -70),
        new Limb("eyes",
            (Oval(-22, -140, 13, 10), White), (Oval(22, -140, 13, 10), White),
            (Oval(-20, -140, 7.5f, 8), Black with { Face = Material.Amber }),
            (Oval(20, -140, 7.5f, 8), Black with { Face = Material.Amber }),
            (Oval(-20, -140, 4, 4.5f), Black), (Oval(20, -140, 4, 4.5f), Black)).On("head"),
        new Limb("brow", (Thick("M-44 -152 Q-26 -162 0 -147 Q26 -162 44 -152", 12),
            Fur with { Bevel = 6, OutlineWidth = 1.2f })).On("head"),
        new Limb("mouth",
            ("M-34 -94 Q0 -86 34 -94 Q26 -68 0 -68 Q-26 -68 -34 -94Z",
                Black with { Face = Material.Lacquer.Darker(.3f), OutlineWidth = 1.6f }),
            ("M-29 -92 Q0 -85 29 -92 L22 -76 L17 -84 Q0 -81 -17 -84 L-22 -76Z", White)).On("head", 0, -92),
    ];

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below the styles and Head. Above
    /// them, Assemble would meet a null Head and the type would fail to load.
    /// </summary>
    private static readonly Limb[] Limbs = [.. Assemble()];

    /// <summary>His head and shoulders.</summary>
    public static Motif Bust => Limb.Still(new SKRect(-95, -232, 95, -42), Limbs);

    /// <param name="beat">From -1, with his right hand lifted, to 1, with his left.</param>
    public static Motif Drumming(float beat) =>
        Limb.Still(new SKRect(-150, -232, 150, 196), [.. Limbs.Select(limb => limb.Name switch
        {
            "hand_l" => Turned(limb, Math.Min(0, beat) * 60),
            "hand_r" => Turned(limb, Math.Max(0, beat) * 60),
            _ => limb,
        })]);

    protected override bool HasAnimationTable => false;

    /// <summary>
    /// Uses the same limbs as the motifs, so a change to an outline shows in the moving gorilla and
    /// in the still ones.
    /// </summary>
    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>
    /// The copy wraps the limb's own Draw and turns it about its joint, so the shared limb in Limbs
    /// stays as it is. Drumming gives each hand one half of the beat: -1 turns hand_l by -60
    /// degrees and leaves hand_r at 0, and .7 turns hand_r by 42 and leaves hand_l at 0.
    /// </summary>
    private static Limb Turned(Limb limb, float degrees) =>
        limb with { Draw = canvas => Layers.Turned(canvas, limb.Joint, degrees, () => limb.Draw(canvas)) };

    /// <summary>
    /// The order of the list is the depth, from back to front, while On names the parent. That is
    /// why the hands come last, in front of the drum, though they hang from arms that lie behind
    /// it.
    /// </summary>
    private static IEnumerable<Limb> Assemble()
    {
        var leg = new Limb("leg_l", (Thick("M-50 110 Q-104 96 -86 160", 52), Fur), (Oval(-90, 178, 32, 16), Hide))
            .On(null, -50, 110);
        // The joint is the point where the stroke begins, so the arm turns in the shoulder.
        var arm = new Limb("arm_l", (Thick("M-80 -58 Q-116 -30 -116 22", 60), Fur)).On("body", -80, -58);
        // The joint (-116, 22) is the end of the upper arm's stroke. The thick round parts overlap
        // there, and no gap opens when the forearm turns.
        var hand = new Limb("hand_l",
            (Thick("M-116 24 L-62 46", 46), Fur),
            (Thick("M-74 24 L-88 56", 10), Gold),
            (Oval(-36, 52, 27, 18), Hide)).On("arm_l", -116, 22);
        // Mirror makes the right side from the left. A leg or an arm keeps its parent, but the
        // hand has to name arm_r, or it would still hang from the left arm. The sparks start
        // hidden, and storm is the act with tracks for them.
        return
        [
            leg,
            leg.Mirror("leg_r"),
            new Limb("body",
                ("M-96 -30 C-110 -96 -50 -116 0 -116 C50 -116 110 -96 96 -30 C90 30 84 80 66 140 H-66 C-84 80 -90 30 "
                    + "-96 -30Z", Fur),
                (Oval(0, 40, 46, 54), Hide),
                ("M-2 -56 C-30 -64 -66 -54 -64 -22 C-62 6 -14 10 -2 -6Z", Hide with { Bevel = 18 }),
                ("M2 -56 C30 -64 66 -54 64 -22 C62 6 14 10 2 -6Z", Hide with { Bevel = 18 })).On(null, 0, 140),
            arm,
            arm.Mirror("arm_r"),
            .. Head,
            new Limb("drum",
                ("M-62 72 C-66 120 -36 138 -30 152 L-44 192 H44 L30 152 C36 138 66 120 62 72Z",
                    new(Material.Amber.WithGrain(Grain.Wood)) { Bevel = 22 }),
                (Thick("M-58 84 L-36 130 L-26 92 L-12 136 L0 94 L12 136 L26 92 L36 130 L58 84", 4),
                    White with { Face = Material.Cream }),
                (Thick("M-32 146 Q0 154 32 146", 11), Gold with { Face = Material.Aqua }),
                (Oval(0, 72, 64, 19), new(Material.Cream) { Rim = Material.Ruby, RimWidth = 4 })).On(null, 0, 192),
            new Limb("sparks", Shapes.Square(new SKPoint(0, 60), 120), canvas =>
                Thunder.DrawStar(canvas, new SKPoint(0, 60), 20, 110, 6, Thunder.Blue, 5)).On("drum").Hidden(),
            hand,
            hand.Mirror("hand_r", "arm_r"),
        ];
    }
}
