/*
 * Builds four animated dolls that share one script and one set of limbs, and differ by rank in
 * colour, hat, gift and name. Build puts the doll's number into the script and registers a
 * character for each rank under the key from KeyOf. Ranks count from 0 in the code, and numbers in
 * keys and acts from 1. Tiers, the gifts and the hats are parallel lists, so a change of order in
 * one must be made in the others.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>Four round panda dolls of porcelain that rock on their base. Each wears the colour of a jackpot.</summary>
internal sealed class Dolls() : Package("VadavIdeza")
{
    /// <summary>The smallest first, as the dolls are numbered.</summary>
    public static readonly string[] Tiers = ["mini", "minor", "major", "grand"];

    /// <summary>"#" stands for the doll's number.</summary>
    private const string Acts = """
        anim xiongmaowawa_#_1 3 loop
          body.rotate  wave -5 5 1
          head.rotate  wave 4 -4 1 .15
          eyes.scale   .6:1 .63:1,.1 .66:1
          gift.move    wave 0,0 0,-3 2
          name.alpha   0:1
        anim xiongmaowawa_#_2 1 loop
          body.move    0:0,0 .25:0,-22~out .5:0,0~in .75:0,-22~out 1:0,0~in
          body.scale   0:1.16,1.04 .2:1.08,1.16 .5:1.16,1.04 .7:1.08,1.16 1:1.16,1.04
          head.rotate  wave -9 9 1
          eyes.alpha   0:0
          joy.alpha    0:1
          arm_l.rotate wave 105 150 2
          arm_r.rotate wave -105 -150 2
          gift.move    wave 0,-2 0,-12 2
          gift.rotate  wave -12 12 1
          name.alpha   0:1
          name.scale   wave 1 1.12 2
        anim xiongmaowawa_#_1_gold 3 loop like xiongmaowawa_#_1    // where the jackpots have turned gold
          name.alpha   0:0
          gold.alpha   0:1
        anim xiongmaowawa_#_2_gold 1 loop like xiongmaowawa_#_2
          name.alpha   0:0
          gold.alpha   0:1
          gold.scale   wave 1 1.08 2
        anim doll_#_waits 5 loop
          body.rotate  wave -4 4 2
          head.rotate  wave 4 -4 2 .15
          eyes.scale   .3:1 .32:1,.1 .34:1 .8:1 .82:1,.1 .84:1
          arm_l.rotate .5:0 .56:130 .61:100 .66:140 .71:100 .78:0
          gift.move    wave 0,0 0,-3 4
        """;

    private static readonly SolidStyle Glaze = new(Material.Pearl.Darker(-.2f)) { Bevel = 20, OutlineWidth = 2 };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 7, OutlineWidth = 1.5f };
    private static readonly SolidStyle Gilt = new(Material.Gold) { Bevel = 3, OutlineWidth = 1 };

    protected override bool HasAnimationTable => true;

    /// <summary>
    /// Rank 0, the mini, gives the key that ends in _1. Whoever plays a doll has to use the same
    /// number in the name of the act, such as doll_1_waits for rank 0.
    /// </summary>
    public static string KeyOf(int rank) => $"rovav__vadavideza__animation__xiongmaowawa_{rank + 1}";

    /// <summary>The jackpot's name, plain or gold.</summary>
    public static string NameOf(int rank, bool isGold) =>
        isGold && rank == 3 ? "EXPLOSION" : (isGold ? "GOLD " : "") + Tiers[rank].ToUpperInvariant();

    /// <summary>
    /// The joy face and both name plates are declared hidden, so the still picture is a doll with
    /// open eyes and no name.
    /// </summary>
    public static Motif StillOf(int rank) => Limb.Still(new SKRect(-66, -92, 66, 78), Limbs(rank));

    protected override void Build()
    {
        for (int rank = 0; rank < Tiers.Length; rank++)
        {
            // Replace changes every "#" in the script, also in the "like" lines, so a gold act
            // borrows from the act of its own doll. This leaves no room for a "#" with another
            // meaning, such as a colour.
            Character(KeyOf(rank), Acts.Replace("#", $"{rank + 1}"), Limbs(rank));
        }
    }

    private static Limb[] Limbs(int rank)
    {
        var color = JackpotPlate.ColorOf(Tiers[rank]);
        var silk = new SolidStyle(color) { Bevel = 24, OutlineWidth = 2 };
        // The arm turns about (-42, 8), the shoulder end of its sleeve. The right arm is its
        // mirror image, but its angles are not mirrored for it: the script writes 105 to 150 for
        // the left and -105 to -150 for the right.
        var arm = new Limb("arm_l", (Oval(-24, 30, 11, 10), Ink),
            (Thick("M-44 8 Q-50 22 -38 27", 21), silk with { Bevel = 9 })).On("body", -42, 8);
        var gift = Shapes.Box(0, 28, 52, 46);
        // Indexed by rank: a tangerine for the mini, a coin for the minor, a peach for the major
        // and an ingot for the grand.
        Motif[] gifts = ["tangerine", Riches.Coin.Zoomed(.9f), "peach", Riches.Ingot.Zoomed(1.2f)];
        // Back to front: the gift comes before the arms, so the paws lie over it. Eyes and joy are
        // limbs of their own on the head, which lets an act blink the eyes or swap them for the
        // laughing face. The name and gold plates share one place, and the acts show one of them
        // at a time.
        return
        [
            new Limb("body",
                ("M0 -18 C40 -18 58 14 58 38 C58 64 32 76 0 76 C-32 76 -58 64 -58 38 C-58 14 -40 -18 0 -18Z", silk),
                (Thick("M-50 55 Q0 78 50 55", 6), Gilt),
                (Thick("M-30 -2 Q0 22 30 -2", 8), Gilt)).On(null, 0, 70),
            Head(rank, silk),
            new Limb("eyes", new SKRect(-30, -44, 30, -26), DrawEyes).On("head"),
            new Limb("joy",
                (Thick("M-28 -32 Q-22 -42 -15 -32 M15 -32 Q22 -42 28 -32", 3.5f),
                    Glaze with { Bevel = 1, OutlineWidth = 0 }),
                ("M-9 -15 H9 Q8 -3 0 -3 Q-8 -3 -9 -15Z", new(Material.Ruby) { Bevel = 2, OutlineWidth = 1 }))
                .On("head").Hidden(),
            new Limb("gift", gift, canvas => gifts[rank].Draw(canvas, gift)).On("body"),
            arm,
            arm.Mirror("arm_r"),
            Label("name", NameOf(rank, isGold: false), Shapes.Box(0, 72, 112, 34), color),
            Label("gold", NameOf(rank, isGold: true), Shapes.Box(0, 72, 130, 36), color),
        ];
    }

    /// <summary>
    /// The text is inset by 13 at the sides and 9 above and below: a plate of 112 by 34 leaves it
    /// 86 by 16. The limb starts hidden, so an act has to raise its alpha.
    /// </summary>
    private static Limb Label(string limb, string name, SKRect box, Material color) => new Limb(limb, box, canvas =>
    {
        Plaque.DrawDark(canvas, box, Cuts.Pill, Material.Gold, 3, color);
        (HouseStyle.WhiteText with { Typeface = Fonts.Lilita }).Draw(canvas, name, SKRect.Inflate(box, -13, -9));
    }).Hidden();

    /// <summary>The higher the jackpot, the grander the hat.</summary>
    private static Limb Head(int rank, SolidStyle silk)
    {
        // Features drawn with this have no outline and hardly any bevel, so they look painted on
        // the porcelain.
        var flat = Ink with { Bevel = 2, OutlineWidth = 0 };
        var felt = silk with { Bevel = 8, OutlineWidth = 1.5f };
        var blush = new SolidStyle(Material.Rose.Darker(-.2f)) { Bevel = 1, OutlineWidth = 0 };
        (string, SolidStyle)[] cap = [("M-28 -62 C-26 -88 26 -88 28 -62 Q0 -70 -28 -62Z", felt),
            (Thick("M-28 -62 Q0 -70 28 -62", 6), Gilt)];
        (string, SolidStyle)[][] hats =
        [
            [("M0 -72 C-26 -94 -30 -60 0 -70 C30 -60 26 -94 0 -72Z", felt), (Oval(0, -71, 5, 5), Gilt)],
            [.. cap, (Oval(0, -84, 6, 6), Gilt)],
            [(Thick("M-56 -84 Q0 -66 56 -84", 7), Gilt), .. cap,
                (Oval(0, -74, 6, 6), felt with { Face = Material.Jade })],
            [("M-30 -62 L-38 -90 L-17 -78 L0 -98 L17 -78 L38 -90 L30 -62 Q0 -70 -30 -62Z", Gilt with { Bevel = 6 }),
                (Oval(0, -77, 6, 7), felt)],
        ];
        // The ears come first, so the face overlaps them, and the hat last, so it sits on the
        // forehead. The dark patches belong to the head and remain when the eyes are hidden; the
        // joy limb draws its pale arcs over them.
        return new Limb("head",
        [
            (Oval(-41, -63, 16, 16), Ink),
            (Oval(41, -63, 16, 16), Ink),
            (Oval(0, -33, 53, 40), Glaze),
            ("M-11 -42 C-18 -54 -36 -46 -38 -30 C-38 -16 -14 -20 -11 -42Z", flat),
            ("M11 -42 C18 -54 36 -46 38 -30 C38 -16 14 -20 11 -42Z", flat),
            (Oval(-37, -15, 7, 4.5f), blush),
            (Oval(37, -15, 7, 4.5f), blush),
            (Oval(0, -23, 7, 4.5f), flat),
            (Thick("M-11 -15 Q-5 -9 0 -17 Q5 -9 11 -15", 2), flat),
            .. hats[rank],
        ]).On("body", 0, 0);
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var pupil = Paints.Fill(SKColor.Parse("#281008"));
        // White, pupil and highlight are laid over one another in that order. Multiplying by .96
        // moves each pupil a little towards the nose, from 22 to 21.12. The highlight is shifted
        // by -2 in both eyes instead of mirrored, so the light seems to come from one side.
        foreach (float x in (float[])[-22, 22])
        {
            canvas.DrawCircle(x, -35, 7, white);
            canvas.DrawCircle(x * .96f, -35, 5.2f, pupil);
            canvas.DrawCircle(x - 2, -37.5f, 2.2f, white);
        }
    }
}
