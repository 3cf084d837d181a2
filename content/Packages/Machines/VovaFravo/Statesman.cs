/*
 * Builds the statesman as one set of limbs that serves both the moving character and three still
 * pictures. Build registers the character with an idle and a laughing clip, while Bust, Portrait
 * and Laughing show the same limbs at rest in different frames. The open mouth is a hidden limb:
 * the clips reveal it through its alpha, and Laughing through a changed copy. The static members
 * rely on being initialised in the order in which they stand.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VovaFravo.Cast;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>
/// The master of the mint, whose face is on its notes: a jovial gentleman with red whiskers and a pince-nez.
/// </summary>
internal sealed class Statesman() : Package("VovaFravo")
{
    /// <summary>
    /// The screen asks for the actor by this key, and Build registers him under it.
    /// </summary>
    public const string Key = "rovav__vovafravo__animation__statesman";

    /// <summary>
    /// Keys are shares of the clip's length. In the idle clip a blink lasts from .2 to .23, which
    /// is .21 of its 7, and shuts the eyes to a tenth of their height. The mouth shows from about
    /// .8 to .95, together with the raised brows. Track names must match those in Limbs.
    /// </summary>
    private const string Acts = """
        anim statesman_idle 7 loop
          head.rotate  wave -3 3
          head.move    wave 0,0 0,2 2
          eyes.scale   .2:1 .215:1,.1 .23:1 .7:1 .715:1,.1 .73:1
          eyes.move    .3:0,0 .34:-4,1 .48:-4,1 .52:4,1 .64:4,1 .68:0,0
          brows.move   .78:0,0 .82:0,-6 .92:0,-6 .96:0,0
          laugh.alpha  .8:0 .82:1 .93:1 .95:0
          laugh.scale  .8:1,.4 .84:1 .87:1,.7 .9:1 .95:1,.4
        anim statesman_laugh 1.2 loop
          head.rotate  wave -6 6
          head.move    wave 0,-4 0,3 4
          coat.scale   wave 1 1.02,1.03 4
          brows.move   wave 0,-4 0,-8 2
          whiskers.scale wave 1 1.05,.97 4
          laugh.alpha  0:1
          laugh.scale  wave 1,.75 1.05,1.15 4
        """;

    /// <summary>
    /// Static initialisers run from top to bottom. This box, Face and Hair have to stay above Limbs
    /// or the pictures that use them, and Limbs above the pictures; otherwise they would still be
    /// null or empty when read.
    /// </summary>
    private static readonly SKRect CloseUp = new(-80, -100, 80, 104);
    private static readonly SolidStyle Face = Skin("#f4b88c");
    private static readonly SolidStyle Hair =
        new(Material.Of("#c8601c") with { Highlight = .35f, Polish = 10 }) { Bevel = 9, OutlineWidth = 2 };

    /// <summary>
    /// Listed from back to front. The laugh follows the head so that it covers the painted smile,
    /// and comes before the whiskers so that they overlap it. The nose follows the eyes because it
    /// carries the pince-nez. Everything hangs on the head, which hangs on the coat, so tilting the
    /// head takes the face along.
    /// </summary>
    private static readonly Limb[] Limbs =
    [
        new Limb("coat",
            ("M-96 128 C-96 80 -66 68 -32 56 H32 C66 68 96 80 96 128 Q0 146 -96 128Z",
                Cloth(Material.Sapphire.Darker(.16f))),
            ("M-32 50 H32 L14 134 H-14Z", White),
            ("M-36 48 L-58 76 L-40 84 L-46 96 L-12 134 Z", Cloth(Material.Sapphire) with { Bevel = 4 }),
            ("M36 48 L58 76 L40 84 L46 96 L12 134 Z", Cloth(Material.Sapphire) with { Bevel = 4 }),
            ("M0 76 L-28 62 Q-34 78 -28 92Z", Cloth(Material.Ruby) with { Bevel = 5 }),
            ("M0 76 L28 62 Q34 78 28 92Z", Cloth(Material.Ruby) with { Bevel = 5 }),
            (Oval(0, 77, 8, 9), Braid),
            (Oval(66, 108, 12, 12), Braid with { Rim = Material.Ruby, RimWidth = 3 })).On(null, 0, 130),
        new Limb("head",
            ("M-54 -12 C-68 -30 -64 -62 -46 -66 H46 C64 -62 68 -30 54 -12Z", Hair),
            (Oval(-55, -4, 10, 15), Face),
            (Oval(55, -4, 10, 15), Face),
            ("M0 -72 C36 -72 52 -48 52 -12 C56 30 34 64 0 64 C-34 64 -56 30 -52 -12 C-52 -48 -36 -72 0 -72Z", Face),
            ("M-52 -40 C-62 -76 -36 -90 -16 -84 C-4 -106 34 -104 48 -92 Q38 -90 38 -84 C58 -78 58 -58 52 -40 C44 -60 "
                + "26 -66 -14 -62 L-20 -70 C-30 -62 -44 -58 -52 -40Z", Hair),
            (Thick("M-15 39 Q0 49 15 39", 4), Lips)).With(DrawCheeks).On("coat", 0, 56),
        new Limb("laugh", ("M-21 30 H21 Q18 57 0 57 Q-18 57 -21 30Z", Lips),
            ("M-16 32 H16 L14 41 Q0 44 -14 41Z", White with { OutlineWidth = 0, Bevel = 1 }))
            .On("head", 0, 32).Hidden(),
        new Limb("whiskers",
            ("M-52 -26 C-56 0 -64 12 -74 20 L-63 24 L-70 38 L-57 37 L-58 52 C-40 46 -40 20 -45 -24Z",
                Hair with { Bevel = 6 }),
            ("M52 -26 C56 0 64 12 74 20 L63 24 L70 38 L57 37 L58 52 C40 46 40 20 45 -24Z", Hair with { Bevel = 6 }),
            ("M0 16 C-14 10 -24 24 -36 22 Q-44 20 -44 10 C-56 34 -20 46 0 29 C20 46 56 34 44 10 Q44 20 36 22 C24 24 "
                + "14 10 0 16Z",
                Hair with { Bevel = 6 })).On("head"),
        new Limb("whites", (Oval(-20, -14, 11, 9), White with { OutlineWidth = 1.2f }),
            (Oval(20, -14, 11, 9), White with { OutlineWidth = 1.2f })).On("head"),
        new Limb("eyes", (Oval(-19, -14, 5.5f, 6.5f), Dark), (Oval(19, -14, 5.5f, 6.5f), Dark)).On("head"),
        new Limb("nose", new SKRect(-40, -32, 60, 60), DrawNose).On("head"),
        new Limb("brows",
            ("M-6 -36 Q-22 -54 -42 -34 Q-22 -40 -6 -31Z", Hair with { Bevel = 3, OutlineWidth = 1.5f }),
            ("M6 -36 Q22 -54 42 -34 Q22 -40 6 -31Z", Hair with { Bevel = 3, OutlineWidth = 1.5f })).On("head"),
    ];

    /// <summary>Head and shoulders, whole.</summary>
    public static Motif Bust { get; } = Limb.Still(new SKRect(-104, -108, 104, 144), Limbs);

    /// <summary>Close up, for a frame that cuts his shoulders off.</summary>
    public static Motif Portrait { get; } = Limb.Still(CloseUp, Limbs);

    /// <summary>
    /// Reveals every limb in copies made by "with", so the shared array keeps its hidden mouth for
    /// the character and the other pictures.
    /// </summary>
    public static Motif Laughing { get; } =
        Limb.Still(CloseUp, [.. Limbs.Select(limb => limb with { IsHidden = false })]);

    protected override void Build() => Character(Key, Acts, Limbs);

    /// <summary>
    /// Called as part of the head limb, so the blush moves with it. The first two digits of the
    /// colour are the alpha: 70 is 112 of 255, about 44%.
    /// </summary>
    private static void DrawCheeks(SKCanvas canvas)
    {
        using var blush = Paints.Soft(SKColor.Parse("#70f0584c"), 6);
        canvas.DrawOval(-29, 15, 12, 9, blush);
        canvas.DrawOval(29, 15, 12, 9, blush);
    }

    /// <summary>
    /// The limb's box in Limbs, from (-40, -32) to (60, 60), has to hold all that is painted here:
    /// the left lens reaches x = -37 and the cord ends at y = 58.
    /// </summary>
    private static void DrawNose(SKCanvas canvas)
    {
        using var nose = Shapes.FromSvg("M-5 -12 H5 Q8 2 13 10 Q14 22 0 22 Q-14 22 -13 10 Q-8 2 -5 -12Z");
        // Oval returns path text, so two lenses, the bridge and the cord can go into a single path
        // and be stroked in one go.
        using var wire = Shapes.FromSvg(
            $"{Oval(-21, -13, 16, 15)} {Oval(21, -13, 16, 15)} M-5 -15 Q0 -21 5 -15 M37 -10 Q46 30 40 58");
        using var shade = Paints.Stroke(Material.Gold.Darkest, 4);
        using var gold = Paints.Stroke(Material.Gold.ColorAt(.66f), 2.2f);
        Solid.Draw(canvas, nose, Skin("#f4a07c") with { Bevel = 9, OutlineWidth = 1 });
        // The dark stroke of 4 goes under the gold one of 2.2, which leaves a dark edge of .9 on
        // each side of the wire.
        canvas.DrawPath(wire, shade);
        canvas.DrawPath(wire, gold);
    }
}
