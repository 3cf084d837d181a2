/*
 * Draws the crops of the farm as limbs: a turnip whose parts can move, and a radish and a
 * cauliflower that are one limb each. Turnip is built once and serves both its still picture and
 * the acts in TurnipActs, whose tracks find leaves, turnip, mouth and eyes by name. Within a list,
 * earlier pieces lie behind later ones.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>What grows on the farm, in the units of a symbol and from its middle.</summary>
internal static class Crops
{
    /// <summary>
    /// On appearing, the turnip starts 14 low, shoots to 8 above its place at half time and settles
    /// at 0. The leaves peak a little later, at .6, so they seem to lag behind.
    /// </summary>
    public const string TurnipActs = """
        anim vodurudidariz_wild_appear .5
          turnip.move   0:0,14 .5:0,-8~out 1:0,0
          leaves.scale  0:.5 .6:1.2~out 1:1
        anim vodurudidariz_wild_win 2.9
          turnip.move   wave 0,2 0,-10 5
          turnip.rotate wave -9 9 2
          leaves.rotate wave 14 -14 5
          mouth.scale   wave 1 1.1,1.5 5
          eyes.scale    .4:1 .44:1,.1 .48:1
          word.scale    wave 1 1.14 5
        """;

    private static readonly SKRect Square = new(-90, -90, 90, 90);

    /// <summary>The prize turnip, which is the wild.</summary>
    public static Limb[] Turnip { get; } =
    [
        new Limb("leaves",
            ("M-6 -38 Q-56 -34 -72 -70 Q-26 -86 -6 -38Z", Soft(Leaf.Darker(.06f), 8)),
            ("M6 -38 Q56 -34 72 -70 Q26 -86 6 -38Z", Soft(Leaf.Darker(.06f), 8)),
            ("M0 -36 Q-32 -62 0 -88 Q32 -62 0 -36Z", Soft(Leaf, 8))).On("turnip", 0, -40),
        new Limb("turnip",
            ("M0 -48 C44 -48 66 -24 64 6 C62 40 22 48 0 72 C-22 48 -62 40 -64 6 C-66 -24 -44 -48 0 -48Z",
                Soft(White, 28)),
            ("M0 -47 C42 -47 64 -25 63 2 Q48 -8 32 -2 Q16 -12 0 -4 Q-16 -12 -32 -2 Q-48 -8 -63 2 "
                + "C-64 -25 -42 -47 0 -47Z",
                Soft(Material.Violet, 12) with { OutlineWidth = 0 }),
            (Oval(-42, 14, 10, 6), Flat(Pink)), (Oval(42, 14, 10, 6), Flat(Pink))).On(null, 0, 50),
        new Limb("mouth", Laugh(11, 22, 20)).On("turnip", 0, 11),
        new Limb("eyes", Eyes(21, -12, 13)).On("turnip"),
    ];

    public static Motif PrizeTurnip => Limb.Still(Square, Turnip);

    /// <summary>
    /// The body comes last and hides the feet of the leaves and the top of the root tip: it spans y
    /// -34 to 62, while the leaves start at -26 and the tip at 50.
    /// </summary>
    public static Motif Radish => Limb.Still(Square, new Limb("radish",
        ("M2 -26 Q-46 -34 -48 -78 Q-2 -80 2 -26Z", Soft(Leaf.Darker(.08f), 8)),
        ("M4 -26 Q56 -26 66 -66 Q20 -80 4 -26Z", Soft(Leaf.Darker(.08f), 8)),
        ("M2 -26 Q-18 -62 14 -88 Q36 -56 2 -26Z", Soft(Leaf, 8)),
        ("M-20 50 H16 Q2 70 -22 88 Q-10 68 -20 50Z", Soft(White, 6)),
        ("M0 -34 C36 -34 54 -12 52 14 C48 44 18 58 -2 62 C-24 56 -52 42 -52 12 C-52 -14 -34 -34 0 -34Z",
            new(Material.Rose.Darker(.05f)) { Bevel = 30, OutlineWidth = 2.5f })));

    /// <summary>
    /// Leaves behind, two heaps of curls, then leaves that wrap the front. The smaller, whiter heap
    /// lies on the larger one, so the middle looks raised. The ribs are last because they run over
    /// the front leaves.
    /// </summary>
    public static Motif Cauliflower => Limb.Still(Square, new Limb("cauliflower",
    [
        (Oval(-54, -6, 30, 50), Soft(Leaf.Darker(.16f), 10)), (Oval(54, -6, 30, 50), Soft(Leaf.Darker(.16f), 10)),
        (Oval(0, -44, 52, 32), Soft(Leaf.Darker(.16f), 10)),
        .. Curls(0, -8, 42, 34, 9, 21, Material.Cream.Darker(-.1f)),
        .. Curls(0, -10, 18, 15, 5, 16, White),
        ("M4 76 Q-76 78 -82 0 Q-22 10 4 76Z", Soft(Leaf, 10)),
        ("M-4 76 Q76 78 82 0 Q22 10 -4 76Z", Soft(Leaf, 10)),
        (Thick("M0 74 Q-36 58 -64 18 M0 74 Q36 58 64 18", 4), Flat(Leaf.Darker(-.3f))),
    ]));
}
