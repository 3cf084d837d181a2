/*
 * Describes five animal heads as lists of limbs, with a ground material and the movements of a
 * win. Limbs are painted in list order, back to front, and hang on a parent by name, which may
 * come later in the list. Picture makes a still motif of them, while Act writes the text of the
 * winning animation, joining shared eye, mouth and ear tracks to the animal's own. Tracks find
 * limbs by name, so an animal needs eyes, mouth, ear_l and ear_r, and renaming a limb means
 * renaming its tracks.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The head of one of the five high symbols, in the units of a symbol and from its middle.</summary>
/// <param name="Tracks">What it does when it wins, besides blinking and calling.</param>
internal sealed record Animal(Material Ground, string Tracks, params Limb[] Limbs)
{
    /// <summary>
    /// Ears and bell stand before the head so that they are painted behind it, though they hang on
    /// it. From .15 to .55 the head is raised by 7 (y runs downwards) while the snout is narrowed
    /// to .88 and stretched to 1.1. Track lines keep two leading spaces, which line them up with
    /// the tracks that Act writes itself.
    /// </summary>
    public static readonly Animal Cow = new(
        Material.Ruby,
        """
          head.rotate  0:0 .15:-12 .5:-8 .62:10 .8:-6 .95:0
          head.move    0:0,0 .15:0,-7 .55:0,-7 .7:0,0
          snout.scale  0:1 .15:.88,1.1 .55:.88,1.1 .65:1
          bell.rotate  wave -28 28 6
        """,
        [
            .. Ears("M-40 -42 Q-70 -58 -94 -36 Q-72 -10 -42 -20Z", Oval(-68, -34, 15, 7), Brown, -42, -32),
            new Limb("bell",
                (Thick("M-44 44 Q0 76 44 44", 10), Soft(Material.Sapphire, 4)),
                ("M-9 60 H9 L16 86 H-16Z", new(Material.Gold) { Bevel = 6, OutlineWidth = 2 })).On("head", 0, 56),
            new Limb("head",
                ("M-40 -52 Q-62 -62 -52 -84 Q-42 -68 -24 -64Z", Soft(Straw, 6)),
                ("M40 -52 Q62 -62 52 -84 Q42 -68 24 -64Z", Soft(Straw, 6)),
                ("M-42 -54 Q0 -78 42 -54 Q56 -14 48 24 H-48 Q-56 -14 -42 -54Z", Soft(White, 20)),
                ("M8 -64 Q28 -62 41 -53 Q52 -26 49 -2 Q22 2 12 -20 Q2 -44 8 -64Z", Flat(Brown)),
                ("M-16 -60 Q-14 -80 -2 -72 Q6 -86 12 -70 Q22 -72 16 -56 Q0 -48 -16 -60Z", Soft(Brown, 5)))
                .On(null, 0, 50),
            new Limb("mouth", Laugh(38, 27, 26)).On("head", 0, 38),
            new Limb("snout",
                (Oval(0, 20, 55, 28), Soft(Pink, 20)),
                (Oval(-22, 16, 7, 9), Flat(Pink.Darker(.4f))), (Oval(22, 16, 7, 9), Flat(Pink.Darker(.4f)))).On("head"),
            new Limb("eyes", Eyes(22, -27, 13)).On("head"),
        ]);

    /// <summary>
    /// The kerchief comes first in the head limb, so the face covers its upper edge: it starts at y
    /// 52, but the face reaches 62 in the middle. Unlike the cow's, these ears follow the head and
    /// lie over it.
    /// </summary>
    public static readonly Animal Pig = new(
        Material.Violet,
        """
          head.move    wave 0,3 0,-9 5
          head.rotate  wave -7 7 2
          snout.scale  wave 1 1.24,.9 8
        """,
        [
            new Limb("head",
                ("M-46 52 H46 L0 86Z", Soft(Material.Aqua, 6)),
                (Oval(0, 0, 70, 62), Soft(Pink, 30)),
                (Oval(-48, 14, 13, 9), Flat(Pink.Darker(.14f))),
                (Oval(48, 14, 13, 9), Flat(Pink.Darker(.14f)))).On(null, 0, 56),
            .. Ears(
                "M-26 -56 Q-52 -88 -86 -68 Q-84 -38 -62 -26 Q-52 -50 -26 -56Z", Oval(-66, -58, 9, 10), Pink, -46, -46),
            new Limb("mouth", Laugh(30, 25, 22)).On("head", 0, 30),
            new Limb("snout",
                (Oval(0, 9, 30, 21), Soft(Pink.Darker(.13f), 12)),
                (Oval(-11, 9, 5, 9), Flat(Pink.Darker(.5f))), (Oval(11, 9, 5, 9), Flat(Pink.Darker(.5f)))).On("head"),
            new Limb("eyes", Eyes(25, -23, 12)).On("head"),
        ]);

    /// <summary>
    /// The tongue's joint at y 36 is close to its top edge at 34, so scaling lengthens it
    /// downwards: at 1.4 its lowest point goes from 65 to about 77, while the root moves by less
    /// than 1.
    /// </summary>
    public static readonly Animal Dog = new(
        Material.Sapphire,
        """
          head.rotate   0:0 .12:18 .3:18 .42:-18 .6:-18 .7:0
          head.scale    .68:1 .74:1.14 .8:1 .86:1.14 .94:1
          tongue.scale  wave 1 1.1,1.4 10
        """,
        [
            new Limb("head",
                (Thick("M-40 52 Q0 82 40 52", 13), Soft(Material.Ruby, 5)),
                ("M0 -68 C44 -68 58 -34 58 4 C58 44 30 60 0 60 C-30 60 -58 44 -58 4 C-58 -34 -44 -68 0 -68Z",
                    Soft(Tan, 26)),
                ("M-6 -66 H6 Q8 -24 22 4 H-22 Q-8 -24 -6 -66Z", Flat(White))).On(null, 0, 56),
            .. Ears("M-32 -62 Q-80 -72 -90 -10 Q-88 24 -66 18 Q-50 -16 -32 -62Z", null, Brown, -42, -58),
            new Limb("mouth", Laugh(30, 26, 22)).On("head", 0, 30),
            new Limb("tongue", ("M-12 34 H12 V56 Q0 74 -12 56Z", Soft(Pink.Darker(.12f), 7))).On("head", 0, 36),
            new Limb("snout",
                ("M0 -2 Q38 -4 39 22 Q32 44 0 31 Q-32 44 -39 22 Q-38 -4 0 -2Z", Soft(White, 13)),
                ("M-16 2 Q0 -6 16 2 Q14 18 0 20 Q-14 18 -16 2Z", new(Material.Ebony) { Bevel = 7, OutlineWidth = 1 }))
                    .On("head"),
            new Limb("eyes", Eyes(25, -24, 13)).On("head"),
        ]);

    /// <summary>
    /// Two hops peak 14 above rest, at .22 and .46, and land 4 below it. The shake starts at .66,
    /// just before the head is back at 0. The tuft of wool is last in the list, so it lies over the
    /// brow.
    /// </summary>
    public static readonly Animal Sheep = new(
        Leaf,
        """
          head.move    0:0,0 .1:0,6 .22:0,-14~out .34:0,4~in .46:0,-14~out .58:0,4~in .7:0,0
          head.rotate  .66:0 .72:-6 .78:6 .84:-6 .9:6 .96:0
          wool.scale   wave 1 1.2,1.1 4
        """,
        [
            new Limb("head", Curls(0, 2, 54, 48, 11, 23, White)).On(null, 0, 56),
            .. Ears("M-30 -24 Q-62 -40 -92 -10 Q-60 6 -32 -4Z", Oval(-62, -14, 16, 6), Material.Ebony.Darker(-.26f),
                -34, -14),
            new Limb("snout",
                ("M-38 -30 H38 Q44 20 28 46 Q0 68 -28 46 Q-44 20 -38 -30Z", Soft(Material.Cream.Darker(.06f), 20)),
                ("M-11 14 H11 L0 26Z", Soft(Pink.Darker(.2f), 3))).On("head"),
            new Limb("mouth", Laugh(32, 16, 15)).On("head", 0, 32),
            new Limb("eyes", Eyes(18, -8, 12)).On("head"),
            new Limb("wool", Curls(0, -46, 26, 10, 7, 15, White)).On("head", 0, -30),
        ]);

    /// <summary>
    /// Ears makes the wings here: under the names ear_l and ear_r, the shared tracks of Act flap
    /// them. The beak is split so that it can open. Its lower half, mouth, is jointed at its top
    /// edge at y 14, so a stretch of 1.5 takes the tip from 38 to 50 while the upper half, snout,
    /// stays put.
    /// </summary>
    public static readonly Animal Hen = new(
        Material.Aqua,
        """
          head.move    0:0,0 .1:-12,10 .2:0,-4 .3:12,10 .4:0,-4 .55:0,-10 .85:0,-10 .95:0,0
          head.rotate  0:0 .1:-16 .2:0 .3:16 .4:0
          comb.rotate  wave -14 14 7
        """,
        [
            .. Ears("M-40 30 Q-66 4 -94 14 Q-84 24 -92 36 Q-78 40 -82 54 Q-66 54 -64 68 Q-46 64 -36 56Z", null,
                Material.Amber.Darker(.08f), -42, 46),
            new Limb("comb",
                ("M-22 -42 Q-44 -70 -20 -70 Q-18 -92 2 -82 Q18 -90 20 -68 Q44 -68 22 -42Z", Soft(Material.Ruby, 9)))
                .On("head", 0, -46),
            new Limb("head",
                ("M0 -54 C40 -54 48 -14 50 18 Q56 46 58 66 L38 60 L30 76 L12 66 L0 80 L-12 66 L-30 76 "
                    + "L-38 60 L-58 66 Q-56 46 -50 18 C-48 -14 -40 -54 0 -54Z", Soft(Material.Amber.Darker(-.1f), 24)),
                (Oval(-8, 44, 9, 16), Soft(Material.Ruby, 8)), (Oval(8, 44, 9, 16), Soft(Material.Ruby, 8)))
                .On(null, 0, 66),
            new Limb("mouth", ("M-18 14 H18 L0 38Z", Soft(Straw.Darker(.16f), 4))).On("head", 0, 14),
            new Limb("snout", ("M-23 12 Q0 -12 23 12 L0 26Z", Soft(Straw, 7))).On("head"),
            new Limb("eyes", Eyes(19, -17, 14)).On("head"),
        ]);

    /// <summary>
    /// Builds a new motif at each read. The square of 180 by 180 sets the scale and is not a limit
    /// for the outlines: the cow's ears go out to x -94.
    /// </summary>
    public Motif Picture => Limb.Still(new SKRect(-90, -90, 90, 90), Limbs);

    /// <summary>It lasts as long as a line is shown.</summary>
    public string Act(string name) => $"""
        anim {name} 2.9
          eyes.scale   .06:1 .1:1,.1 .14:1 .7:1 .74:1,.1 .78:1
          mouth.scale  0:1 .15:1,1.45 .3:1,1.1 .45:1,1.5 .6:1 .8:1,1.4 .95:1
          ear_l.rotate wave -12 18 5
          ear_r.rotate wave 12 -18 5
        {Tracks}
        """;

    /// <param name="inside">Null for ears that hang, and for wings.</param>
    private static Limb[] Ears(string outline, string? inside, Material color, float jointX, float jointY)
    {
        (string, SolidStyle)[] pink = inside is null ? [] : [(inside, Flat(Pink.Darker(.14f)))];
        // Without an inside the spread adds nothing, and the ear is a single piece. The joint is
        // the point about which the ear tracks turn it.
        var left = new Limb("ear_l", [(outline, Soft(color, 9)), .. pink]).On("head", jointX, jointY);
        // The mirror image saves a second outline, and is why Act gives the two ears opposite
        // turns.
        return [left, left.Mirror("ear_r")];
    }
}
