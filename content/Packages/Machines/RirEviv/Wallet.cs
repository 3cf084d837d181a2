/*
 * Draws the wallet from limbs and describes how they move. Symbol is the small wallet on the
 * reels; Dancer adds legs, arms, hat and grin to the same limbs. The act texts move limbs by name,
 * so a renamed limb has to be renamed there too. The still motifs are posed from the same limbs,
 * and the symbol, its cover and its riches share one view of 156 by 116, the size of a cell, so
 * that they can be laid over each other.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RirEviv;

/// <summary>
/// The wallet that has eaten too well. He is the bonus symbol, and dances beside the reels in his top hat.
/// </summary>
internal static class Wallet
{
    /// <summary>
    /// In the keyed tracks the number before the colon is a share of the act's length: .6 of 2 is
    /// 1.2. The keyed tracks of wallet_disappear end on the values they start with, so the wallet
    /// is back in its resting shape. Up is negative: -50 lifts the notes.
    /// </summary>
    public const string SymbolActs = """
        anim wallet_loop 2 loop
          body.scale     wave 1.05,.96 .99,1.03 4
          notes_l.rotate wave -12 6 4
          notes_r.rotate wave 12 -6 4
          notes.move     wave 0,3 0,-8 4 .2
          eyes.scale     .6:1 .64:1,.1 .68:1
        anim wallet_disappear 2                      // he shakes until the notes jump out
          body.rotate    wave -9 9 7
          body.scale     0:1 .7:1.2 .85:.8 1:1
          notes.move     0:0,0 .6:0,-6 .85:0,-50 1:0,0
          notes_l.move   0:0,0 .6:0,-4 .85:-30,-40 1:0,0
          notes_r.move   0:0,0 .6:0,-4 .85:30,-40 1:0,0
        """;

    /// <summary>
    /// The act "party" builds on "strut" and states only what differs, so a change to another track
    /// of "strut" shows in both games. Each length is tied to its music; new music needs a new
    /// length.
    /// </summary>
    public const string DancerActs = """
        anim strut 4.62 loop                         // two bars of the base game's music
          body.scale     wave 1.03,.97 .99,1.02 8
          body.rotate    wave -4 4 2
          hat.rotate     wave 5 -7 2 .1
          arm_l.rotate   wave -14 14 4
          arm_r.rotate   wave -14 14 4
          leg_l.rotate   wave 0 14 4
          notes_l.rotate wave -6 4 8
          notes_r.rotate wave 6 -4 8
          eyes.scale     .6:1 .62:1,.1 .64:1
        anim party 3.87 loop like strut              // two bars of the free game's
          body.move      wave 0,2 0,-9 8
          hat.move       wave 0,0 0,-16 4
          arm_l.rotate   wave 0 40 8
          arm_r.rotate   wave 0 -40 8
          leg_r.rotate   wave 0 -14 4 .5
        """;

    private const string Belly =
        "M-52 -24 H52 C70 -24 74 0 74 18 C74 44 66 54 46 54 H-46 C-66 54 -74 44 -74 18 C-74 0 -70 -24 -52 -24Z";
    private const string Seam = "M-65 4 C-70 36 -62 47 -44 47 H44 C62 47 70 36 65 4";
    private const string Flap =
        "M-54 -27 H54 C64 -27 68 -18 68 -10 C50 8 20 9 0 9 C-20 9 -50 8 -68 -10 C-68 -18 -64 -27 -54 -27Z";
    private const string Crown = "M10 100L0 22L26 54L50 0L74 54L100 22L90 100Z";

    /// <summary>
    /// The three styles must stand above Symbol and Dancer, whose initializers use them.
    /// </summary>
    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 3, OutlineWidth = 1.2f };
    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.25f)) { Bevel = 3, OutlineWidth = 1.3f };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 3, OutlineWidth = .6f };

    /// <summary>As large as a cell; his belly is free for a value.</summary>
    public static Limb[] Symbol { get; } =
    [
        Notes("notes_l", -36, -24), Notes("notes_r", 36, 24), Notes("notes", 0, 0), Body(Money.Green),
        new Limb("eyes",
            (Oval(-17, -18, 13, 14), White), (Oval(17, -18, 13, 14), White),
            (Oval(-14, -16, 6, 7), Black), (Oval(14, -16, 6, 7), Black),
            (Oval(-16, -19, 2, 2), White with { OutlineWidth = 0 }),
            (Oval(12, -19, 2, 2), White with { OutlineWidth = 0 })).On("body"),
    ];

    /// <summary>
    /// Set after Symbol, from which Dress copies limbs.
    /// </summary>
    public static Limb[] Dancer { get; } = [.. Dress()];

    public static Motif OnReels => Limb.Still(new SKRect(-78, -58, 78, 58), Symbol);

    public static Motif Standing => Limb.Still(new SKRect(-104, -92, 104, 100), Dancer);

    /// <summary>From his hat to his belly, without the limbs that would make him small.</summary>
    public static Motif Bust => Limb.Still(
        new SKRect(-78, -96, 78, 58),
        [.. Dancer.Where(limb => !limb.Name.StartsWith("arm") && !limb.Name.StartsWith("leg"))]);

    /// <summary>
    /// A plum cover with a question mark that hides a wallet's body, in the same view as <see cref="OnReels"/>.
    /// </summary>
    public static Motif Cover(Lettering letters) => Limb.Still(
        new SKRect(-78, -58, 78, 58),
        Body(Money.Plum),
        new Limb("mark", Shapes.Box(0, 8, 80, 84), canvas => letters.DrawByInk(canvas, "?", Shapes.Box(0, 8, 76, 80))));

    /// <summary>What shows out of a wallet that holds much, in the same view as <see cref="OnReels"/>.</summary>
    /// <param name="wealth">1 is some coins, 2 a heap that spills over, 3 has diamonds too, and 4 a crown.</param>
    public static Motif Riches(int wealth) => Limb.Still(
        new SKRect(-78, -58, 78, 58),
        new Limb("riches", Shapes.Box(0, 0, 156, 116), canvas => DrawRiches(canvas, wealth)));

    private static void DrawRiches(SKCanvas canvas, int wealth)
    {
        (float X, float Y, float Radius)[] inside = wealth == 1
            ? [(41, -41, 13), (60, -35, 14)]
            : [(34, -44, 13), (53, -43, 13), (43, -32, 14), (64, -29, 14)];
        (float X, float Y, float Radius)[] spilled = wealth == 1 ? [] : [(62, -9, 12), (45, -14, 12)];
        using var flap = Shapes.FromSvg(Flap);
        using var edge = Shapes.Grow(flap, 2);
        int depth = canvas.Save();
        // Keeps the coins off the flap and a rim of 2 around it, so they seem to stand behind it.
        // The clip has to be lifted before the spilled coins, which lie on the flap.
        canvas.ClipPath(edge, SKClipOperation.Difference, antialias: true);
        DrawOnBothSides(inside);
        canvas.RestoreToCount(depth);
        DrawOnBothSides(spilled);
        if (wealth > 2)
        {
            Money.DrawDiamond(canvas, Shapes.Box(-54, -42, 34, 30));
            Money.DrawDiamond(canvas, Shapes.Box(54, -42, 34, 30));
        }
        if (wealth > 3)
        {
            Piece.Draw(canvas, Crown, Shapes.Box(0, -43, 56, 30), Material.PolishedGold, 4);
            Gem.Draw(canvas, new SKPoint(0, -36), 5, 8, Material.Ruby);
        }

        void DrawOnBothSides((float X, float Y, float Radius)[] coins)
        {
            foreach (var (x, y, radius) in coins)
            {
                Money.DrawCoin(canvas, new SKPoint(-x, y), radius);
                Money.DrawCoin(canvas, new SKPoint(x, y), radius);
            }
        }
    }

    /// <summary>
    /// The middle note, at x = 0, stands 9 higher than the outer two, so that it shows between
    /// them. A note turns around a point low on the wallet, at half its own distance from the
    /// middle, which makes the three fan out.
    /// </summary>
    private static Limb Notes(string name, float x, float degrees) =>
        new Limb(name, Shapes.Box(x, -26, 76, 64), canvas =>
            Money.DrawNote(canvas, new SKPoint(x, x == 0 ? -37 : -28), 68, degrees)).On("body", x / 2, -10);

    /// <summary>
    /// The joint at (0, 54) is the bottom of the belly, so the wallet squashes and sways on its
    /// base rather than around its middle.
    /// </summary>
    private static Limb Body(Material leather) => new Limb("body",
        (Belly, new(leather.Darker(.14f)) { Bevel = 16, OutlineWidth = 2 }),
        (Flap, new(leather) { Bevel = 8, Rim = Material.Gold, RimWidth = 2.5f, OutlineWidth = 1.4f }),
        (Oval(0, 4, 7, 7), Gold)).With(canvas =>
    {
        using var seam = Shapes.FromSvg(Seam);
        Tubes.DrawStitches(canvas, seam, Money.Thread);
    }).On(null, 0, 54);

    private static IEnumerable<Limb> Dress()
    {
        // Legs have no parent and so stay on the ground while the body sways; arms, hat and grin
        // hang on the body and go with it. Each joint lies where the limb is attached, such as
        // (-68, 20), where the arm's line begins.
        var leg = new Limb("leg_l", (Thick("M-26 46 L-28 86", 9), Black), (Oval(-38, 90, 21, 9), Gold))
            .On(null, -26, 50);
        var arm = new Limb("arm_l", (Thick("M-68 20 Q-92 20 -92 -8", 8), Black), (Oval(-92, -14, 12, 12), White))
            .With(canvas => Money.DrawCoin(canvas, new SKPoint(-92, -24), 13)).On("body", -68, 20);
        var hat = new Limb("hat",
            ("M-24 -44 L-29 -88 Q0 -95 29 -88 L24 -44Z", Black with { Bevel = 12, OutlineWidth = 1.5f }),
            ("M-25 -58 H25 L24 -44 H-24Z", Gold),
            (Thick("M-38 -44 Q0 -34 38 -44", 9), Black with { OutlineWidth = 1.5f })).On("body", 0, -40);
        var grin = new Limb("grin",
            ("M-34 16 Q0 24 34 16 Q26 44 0 44 Q-26 44 -34 16Z",
                Black with { Face = Material.Lacquer.Darker(.25f), OutlineWidth = 1.6f }),
            ("M-30 18 Q0 25 30 18 L27 26 Q0 32 -27 26Z", White with { OutlineWidth = 0 })).On("body");
        // Legs and arms come first and lie behind the body. The eyes are taken from the end of
        // Symbol and put back last, above hat and grin.
        return [leg, leg.Mirror("leg_r"), arm, arm.Mirror("arm_r"), .. Symbol[..^1], hat, grin, Symbol[^1]];
    }
}
