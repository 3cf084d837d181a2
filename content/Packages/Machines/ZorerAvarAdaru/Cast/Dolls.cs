/*
 * Builds four dolls of folded paper, one for each jackpot, that share their limbs and acts and
 * differ in colour and ornament. A doll's rank is its index in Tiers, from 0, while its keys and
 * acts count from 1. Build goes through the ranks, puts the number into the acts' text and
 * registers the limbs that Limbs makes for that rank. StillOf makes a picture from the same limbs.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Four folded cranes in the colours of the jackpots. The higher the jackpot, the richer the paper.</summary>
internal sealed class Dolls() : Package("ZorerAvarAdaru")
{
    /// <summary>The smallest first, as the dolls are numbered.</summary>
    public static readonly string[] Tiers = ["mini", "minor", "major", "grand"];

    /// <summary>"#" stands for the doll's number.</summary>
    private const string Acts = """
        anim xiongmaowawa_#_1 3 loop
          body.move    wave 0,0 0,-5 2
          body.rotate  wave -3 3 1
          wing.scale   wave 1 1,.93 2
          wing_far.scale wave 1 1,.93 2 .1
          head.rotate  wave -4 5 2 .2
          name.alpha   0:1
        anim xiongmaowawa_#_2 1.2 loop                 // flies up and down
          body.move    wave 0,6 0,-20 1
          body.scale   0:1.14
          wing.scale   wave 1,1.12 1,.3 3
          wing_far.scale wave 1,1.12 1,.3 3 .06
          head.rotate  wave -8 8 1
          tail.rotate  wave 8 -8 1
          glint.alpha  0:1
          glint.scale  0:0 .2:1.3 .4:0 .6:0 .8:1 1:0
          glint.rotate 0:0 1:90~linear
          name.alpha   0:1
          name.scale   wave 1 1.12 2
        """;

    private static readonly SolidStyle Gilt = new(Material.PolishedGold) { Bevel = 3, OutlineWidth = 1.5f };

    protected override bool HasAnimationTable => true;

    /// <summary>
    /// The rank must be an index of Tiers, 0 to 3, or the lookup in Limbs throws.
    /// </summary>
    public static Motif StillOf(int rank) => Limb.Still(new SKRect(-92, -96, 92, 58), Limbs(rank));

    protected override void Build()
    {
        for (int rank = 0; rank < Tiers.Length; rank++)
        {
            // Rank 0 gets the key that ends in 1, and its acts become xiongmaowawa_1_1 and
            // xiongmaowawa_1_2. Replace changes each "#" in the text, so the acts can't hold one
            // for anything else, such as a colour.
            Character($"rovav__zoreravaradaru__animation__xiongmaowawa_{rank + 1}",
                Acts.Replace("#", $"{rank + 1}"), Limbs(rank));
        }
    }

    /// <summary>
    /// Ranks 2 and 3 get a gilt edge on the near wing, and rank 3 a crown as well. For the others
    /// these arrays are empty and add nothing to their limbs, so the limbs' names are the same at
    /// all ranks and one text of acts fits all four dolls.
    /// </summary>
    private static Limb[] Limbs(int rank)
    {
        var color = JackpotPlate.ColorOf(Tiers[rank]);
        var name = Shapes.Box(0, 72, 112, 34);
        // Shade is relative to the tier's colour, and a negative one lightens it. Most limbs use
        // it twice: the whole sheet in a darker shade, then the part that catches the light over
        // it, as with .16 and .02 on the far wing.
        SolidStyle Paper(float shade) => new(color.Darker(shade) with { Highlight = .12f, Reflection = 0 })
        {
            Bevel = 3,
            OutlineWidth = 2,
        };

        (string, SolidStyle)[] gilt = rank < 2 ? [] : [(Thick("M-21 23 L28 -88 L47 25", 5), Gilt)];
        (string, SolidStyle)[] crown = rank < 3 ? []
            : [("M-88 -32 L-102 -58 L-85 -52 L-74 -72 L-65 -51 L-48 -54 L-64 -30 Q-76 -38 -88 -32Z",
                Gilt with { Bevel = 6, OutlineWidth = 2 })];
        // Back to front, so the name comes last, over the paper. Name and glint start hidden and
        // show only in acts that give them an alpha: both acts show the name, but only the second
        // shows the glint.
        return
        [
            new Limb("wing_far", ("M-22 28 L-24 -78 L24 26Z", Paper(.16f)), ("M-22 28 L-24 -78 L-2 27Z", Paper(.02f)))
                .On("body", 0, 28),
            new Limb("tail", ("M8 40 L86 -40 L40 42Z", Paper(.18f)), ("M8 40 L86 -40 L10 20Z", Paper(-.02f)))
                .On("body", 24, 34),
            new Limb("head",
            [
                ("M-8 40 L-74 -44 L-40 42Z", Paper(.12f)),
                ("M-8 40 L-74 -44 L-10 18Z", Paper(-.18f)),
                ("M-74 -44 L-94 -12 L-62 -28Z", Paper(-.06f)),
                .. crown,
            ]).On("body", -24, 34),
            new Limb("body",
                ("M-44 40 L0 12 L0 62Z", Paper(-.12f)),
                ("M44 40 L0 12 L0 62Z", Paper(.14f))).On(null, 0, 40),

            // It is folded once, and light falls on its front.
            new Limb("wing",
                [("M-22 27 L28 -88 L48 29Z", Paper(.06f)), ("M-22 27 L28 -88 L20 31Z", Paper(-.22f)), .. gilt])
                .With(canvas => DrawPattern(canvas, rank)).On("body", 10, 28),
            new Limb("glint", Shapes.Box(26, -62, 52, 52),
                canvas => Rays.DrawSparkle(canvas, new SKPoint(26, -62), 26)) { AddsLight = true, IsHidden = true },
            new Limb("name", name, canvas =>
            {
                // The plate is 112 by 34, and the margins of 16 and 9 leave 80 by 16 for the
                // tier's name in capitals.
                Plaque.DrawDark(canvas, name, Cuts.Round(11), Bamboo.Cane, 3.5f, color);
                (HouseStyle.WhiteText with { Typeface = Fonts.Lilita }).Draw(canvas, Tiers[rank].ToUpperInvariant(),
                    SKRect.Inflate(name, -16, -9));
            }).Hidden(),
        ];
    }

    /// <summary>Plain paper, dots, blossoms, and drops of gold.</summary>
    private static void DrawPattern(SKCanvas canvas, int rank)
    {
        using var white = Paints.Fill(SKColors.White.Fade(.8f));
        // Places on the near wing, in its own coordinates: one near the tip, two in the middle and
        // three at the foot, as the sail widens downwards.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(19, -42), (10, -12), (25, -14), (3, 14), (17, 13),
            (31, 13)])
        {
            var place = new SKPoint(x, y);
            // Rank 0 matches no case, so its paper stays plain.
            switch (rank)
            {
                case 1:
                    canvas.DrawCircle(place, 3.6f, white);
                    break;
                case 2:
                    Garland.DrawBlossom(canvas, place, 7.5f, Material.Cream);
                    break;
                case 3:
                    Piece.DrawBall(canvas, place, 5, Material.PolishedGold);
                    break;
            }
        }
    }
}
