/*
 * Draws the art of the ladder bonus: the small wheel and slot machine as limbs with their motions,
 * and the coin heaps, tower, rungs, tube and tier badges as canvas drawings. The package classes
 * pass these methods to their sprites and hand the limbs to Character along with the matching
 * acts. Acts name limbs by text, so a limb and its lines in the acts must be renamed together.
 * Several drawings have fixed measures that the panel's layout repeats, notably those of the tube.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.TimingBonus;

/// <summary>The clock tower in which the ladder stands, and the prizes on its rungs.</summary>
internal static class LadderArt
{
    /// <summary>How the small wheel moves, under the name that the lobby and the panel both use.</summary>
    public const string WheelActs = """
        anim lobby_lunpan_loop 4 loop
          disc.rotate 0:0 1:360~linear
        """;

    /// <summary>
    /// The bonus's own enamel, used by the tower's frame, the tube, the title's rim and the
    /// settlement board, so a new colour here shows in them all.
    /// </summary>
    public static readonly Material Verdigris = Material.Of("#12908c");

    public static readonly Lettering Title = new(Fonts.Righteous, new SolidStyle(Material.PolishedGold)
    {
        Rim = Verdigris.Darker(.25f),
        RimWidth = 7,
        Depth = 6,
    })
    { Spacing = .12f };

    /// <summary>
    /// The wheel lists these twice, which gives eight slices with like colours opposite each other
    /// and no two alike side by side.
    /// </summary>
    private static readonly Material[] Wedges = [Material.Ruby, Material.Cream, Material.Sapphire, Material.Amber];

    /// <summary>The small wheel, 170 high.</summary>
    public static Limb[] Wheel =>
    [
        new("stand", ("M-12 0H12L44 84H-44Z", new SolidStyle(Material.Brass))),
        new("disc", new SKRect(-74, -84, 74, 64), canvas => Kit.Wheel.DrawDisc(
            canvas, new SKPoint(0, -10), 74, [.. Wedges.Concat(Wedges).Select(color => new WheelSlice("", color))],
            Title, Material.Gold)),
        new("rim", new SKRect(-76, -92, 76, 66), canvas =>
        {
            // Rim and pointer form a limb of their own because the act turns "disc" alone; drawn
            // into the disc, the pointer would go round with it.
            Kit.Wheel.DrawRim(canvas, new SKPoint(0, -10), 74, Material.Gold);
            Kit.Wheel.DrawPointer(canvas, new SKPoint(0, -10), 74, Material.Gold, Material.Emerald);
        }),
    ];

    /// <summary>The small slot machine, 170 high.</summary>
    public static Limb[] Slot =>
    [
        new Limb(
            "lever",
            (Outlines.Thick("M84 22V-40", 8), new SolidStyle(Material.Chrome) { Bevel = 3 }),
            (Outlines.Oval(84, -46, 13, 13), new SolidStyle(Material.Ruby))).On(null, 84, 22),
        new("body", new SKRect(-80, -86, 92, 84), canvas =>
        {
            // The bracket of the lever, whose foot at (84, 22) lies half-way down it. The cabinet
            // is painted next and covers the bracket's left 12 units.
            Piece.Draw(canvas, new SKRect(60, 8, 92, 36), Material.Gold);
            Plaque.DrawGlossy(canvas, new SKRect(-72, -84, 72, 70), Cuts.Arched(34), Material.Gold, 6,
                Material.Sapphire);
            Piece.Draw(canvas, new SKRect(-80, 52, 80, 84), Material.Gold, 8, 8);
            Ornament.Draw(canvas, "power-lightning", Shapes.Square(new SKPoint(0, -50), 21), Material.Gold);
            // The reels' window, with its middle at height 8. The three sevens below are placed at
            // -36, 0 and 36 on that same height, so they have to move with it.
            Plaque.DrawGlossy(canvas, new SKRect(-62, -24, 62, 40), Cuts.Round(8), Material.Gold, 4, Material.Pearl);
        }),
        .. Enumerable.Range(0, 3).Select(reel =>
            new Limb($"seven{reel}", Shapes.Box(reel * 36 - 36, 8, 30, 38), canvas =>
                new Lettering(Fonts.Lilita, new SolidStyle(Material.Ruby))
                    .DrawByInk(canvas, "7", Shapes.Box(reel * 36 - 36, 8, 30, 38)))),
    ];

    /// <summary>
    /// The key times are shares of the 2.4 seconds. The sevens flicker by shrinking to no height
    /// two, three and four times, then swell to 1.25 at .36, .48 and .6, so they stop from left to
    /// right. The names seven0 to seven2 must match the limbs in Slot.
    /// </summary>
    public static string SlotActs(string name) => $"""
        anim {name} 2.4 loop
          lever.scale  0:1 .1:1,-.5 .25:1
          seven0.scale .1:1 .16:1,0 .22:1 .28:1,0 .36:1.25~back .46:1
          seven1.scale .1:1 .16:1,0 .22:1 .28:1,0 .34:1 .4:1,0 .48:1.25~back .58:1
          seven2.scale .1:1 .16:1,0 .22:1 .28:1,0 .34:1 .4:1,0 .46:1 .52:1,0 .6:1.25~back .7:1
        """;

    /// <summary>Stacks of coins with loose ones leaning against them.</summary>
    public static void DrawHeap(SKCanvas canvas, SKRect box, Material metal)
    {
        // All measures follow the box, so one drawing serves the lobby's small heap and the
        // panel's large one. A box of 180 by 140 gives a radius of 24.3 and a thickness of 9.5.
        float radius = box.Width * .135f, thickness = box.Height * .068f;
        // The middle stack comes last, to stand in front. Its eleventh coin reaches about 130 of
        // 140 in the large box, so there is little room for more.
        foreach (var (x, count) in ((float, int)[])[(-.3f, 6), (.3f, 8), (0, 11)])
        {
            for (int coin = 0; coin < count; coin++)
            {
                // The sine shifts a coin by a tenth of the radius at most. It makes the stack look
                // uneven, yet gives the same picture on each run.
                float middle = box.MidX + x * box.Width + MathF.Sin(coin * 2.1f + x * 9) * radius * .1f;
                float y = box.Bottom - box.Height * .18f - coin * thickness;
                using var edge = Cuts.Oval(Shapes.Box(middle, y + thickness * .6f, 2 * radius, radius * .8f));
                using var face = Cuts.Oval(Shapes.Box(middle, y, 2 * radius, radius * .8f));
                // The darker oval lies a little lower and is painted first, so what the face
                // leaves uncovered looks like the coin's edge.
                Emboss.Draw(canvas, edge, metal.Darker(.35f), 2);
                Emboss.Draw(canvas, face, metal, 3);
            }
        }
        foreach (var (x, size) in ((float, float)[])[(-.35f, .95f), (.35f, .95f), (-.14f, 1.15f), (.13f, 1.3f)])
        {
            // The middle is one radius above the bottom, so loose coins of any size stand on the
            // same ground.
            CoinArt.Draw(canvas, new SKPoint(box.MidX + x * box.Width, box.Bottom - radius * size),
                radius * size, metal);
        }
    }

    /// <summary>The inside of the tower, with a dial and clockwork behind a brass frame.</summary>
    public static void DrawTower(SKCanvas canvas, SKRect box)
    {
        var frame = new FrameStyle(Material.Gold, Verdigris, Material.Amber) { Width = 24 };
        // The scene is clipped 8 inside the box, under the frame of 24, so that its cut edge is
        // hidden once the frame is drawn on top.
        using var inside = Shapes.RoundRectangle(box.Shrink(8), 26);
        Layers.Clipped(canvas, inside, () =>
        {
            // The size is taken from the right and bottom edges, and the cogs below have fixed
            // places, so the box is expected to start at 0, 0. The places suit the panel's 1230 by
            // 660 and do not scale.
            new Scenery(canvas, new SKSize(box.Right, box.Bottom)).Sky("#052a38", "#0b5560", "#03181f")
                .Glow(.62f, .22f, .6f, "#5060d8c0");
            Layers.Blurred(canvas, 1.5f, () =>
            {
                foreach (var (x, y, size) in ((float, float, float)[])[(70, 330, 150), (610, 60, 120), (800, 130, 90),
                    (1020, 330, 190), (420, 330, 110)])
                {
                    Ornament.Paint(canvas, "cog", Shapes.Square(new SKPoint(x, y), size), SKColor.Parse("#38021820"));
                }
            });
        });
        Frame.Draw(canvas, box, frame);
    }

    /// <summary>A rung: a pedestal with a brass top.</summary>
    public static void DrawRung(SKCanvas canvas, SKRect box, Material enamel, string name)
    {
        var shaft = new SKRect(box.Left + 8, box.Top + 8, box.Right - 8, box.Bottom);
        Plaque.DrawDark(canvas, shaft, Cuts.Round(8), Material.Brass, 5, enamel);
        // A tall rung has room for an ornament between its words and its button.
        if (box.Height > 360)
        {
            // Of the panel's four rungs, 232, 278, 334 and 400 high, just the last passes the
            // limit.
            Ornament.Paint(canvas, "cog", Shapes.Square(new SKPoint(box.MidX, box.Bottom - 134), 46),
                enamel.ColorAt(.4f));
        }
        Piece.Draw(canvas, new SKRect(box.Left + 14, box.Top + 14, box.Right - 14, box.Top + 58), enamel, 6);
        // The cap comes after the shaft and the name's band, because it covers the top edge of
        // both.
        Piece.Draw(canvas, box with { Bottom = box.Top + 18 }, Material.Gold, 7, 6);
        HouseStyle.WhiteText.Draw(canvas, name, Shapes.Box(box.MidX, box.Top + 37, box.Width - 50, 22));
    }

    /// <summary>
    /// The empty tube, with its scale on the left. Its bore is as high as the box, less its two caps.
    /// </summary>
    public static void DrawTube(SKCanvas canvas, SKRect box)
    {
        // The panel relies on these numbers: it makes the box 44 higher than the liquid for the
        // two caps, and the liquid as wide as the bore, 62 - 10 = 52.
        const float cap = 22;
        var bore = new SKRect(box.Right - 62, box.Top + cap, box.Right - 10, box.Bottom - cap);
        Plaque.DrawDark(canvas, SKRect.Inflate(bore, 5, 5), Cuts.Round(6), Material.Silver, 4, Verdigris);
        Piece.Draw(canvas, Shapes.Box(bore.MidX, box.Top + cap / 2, 72, cap), Material.Gold, 8, 8);
        Piece.Draw(canvas, Shapes.Box(bore.MidX, box.Bottom - cap / 2, 72, cap), Material.Gold, 8, 8);
        // Heights count from the bottom of the bore. The steps widen from 67 to 95 and are not in
        // proportion to the multipliers, so a level between two marks cannot be worked out from
        // the bore's height alone.
        foreach (var (word, height) in ((string, float)[])[("X1", 0), ("X2", 67), ("X3", 141), ("X4", 218), ("X5", 301),
            ("X10", 396)])
        {
            Piece.Draw(canvas, Shapes.Box(bore.Left - 8, bore.Bottom - height, 14, 5), Material.Gold, 2, 2);
            HouseStyle.GoldNumbers.Draw(canvas, word, Shapes.Box(bore.Left - 42, bore.Bottom - height, 48, 21));
        }
    }

    /// <summary>A multiplier's badge. Each tier has its own colour.</summary>
    public static void DrawTier(SKCanvas canvas, SKRect box, int tier)
    {
        Material[] colors =
            [Material.Aqua, Material.Emerald, Material.Sapphire, Material.Rose, Material.Amber, Material.Ruby];
        // Tiers 1 to 5 take the first five colours, and 10 is held to 6 and takes ruby. A tier
        // below 1 would fall outside the array.
        Plaque.DrawGlossy(canvas, box, Cuts.Oval, Material.Gold, 3, colors[Math.Min(tier, colors.Length) - 1]);
        HouseStyle.WhiteText.Draw(canvas, $"X{tier}",
            Shapes.Box(box.MidX, box.MidY, box.Width * .7f, box.Height * .38f));
    }
}
