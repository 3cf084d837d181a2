/*
 * Holds what the Shogun Gate looks like: three themes, the symbols on its reels, its face, and the
 * painting behind them. Free and Respin copy Base and replace cabinet and background, so a change
 * to title or lettering in Base reaches them too. Static fields are set from top to bottom, so
 * Indigo has to stand above the themes, Base above its copies and Face, and Scatter and Wild above
 * ReelSet. The backgrounds are lambdas that run later and all go through Lake, which ends in
 * DrawBridge. DrawGateWing serves both the doors symbol and the gate sprites of the machine.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>Shogun Gate: a shrine gate by a mountain lake, in the morning, at night and at sunset.</summary>
internal static class VuvadidOrudLook
{
    private static readonly Material Indigo = Material.Of("#3450b4");

    public static readonly MachineTheme Base = new()
    {
        Title = "SHOGUN GATE",
        Letters = new Lettering(
            Fonts.BerkshireSwash,
            new SolidStyle(Material.PolishedGold)
            {
                Rim = Material.Lacquer,
                RimWidth = 5,
                Bevel = 6,
                OutlineWidth = 4,
                Depth = 5,
            })
        {
            IsMixedCase = true,
        },
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.BerkshireSwash, Material.Gold)
        {
            Style = new SolidStyle(Material.Pearl) { RimWidth = 3.5f, Bevel = 7, OutlineWidth = 2.5f },
        },
        Cabinet = new ShrineGate(Material.Lacquer, Indigo) { Reels = ("#cfae78", "#fff4d8") },
        Background = scenery => Lake(
            scenery.Sky("#2c6aa8", "#7ab8d8", "#ffd8c0", "#ffe8c0").Sun(.875f, .46f, .085f, "#ff6a4a"), "#f4f0ff",
            "#7088b8", "#1c4048", "#ffe8e0"),
    };

    /// <summary>
    /// Rim, fonts and ranks stay those of Base. The new ShrineGate replaces the whole cabinet, so
    /// its Reels colours have to be given again.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new ShrineGate(Material.Lacquer.Darker(.12f), Indigo) { Reels = ("#0c1030", "#34448c") },
        Background = scenery => Lake(
            scenery.Sky("#04041c", "#141c54", "#4a3888", "#a05888").Stars(140, 8).Sun(.875f, .44f, .07f, "#fff0c0"),
            "#8890d0", "#20205c", "#080a24", "#8070c8"),
    };

    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new ShrineGate(Material.Gold.Darker(.06f), Material.Lacquer) { Reels = ("#200404", "#701410") },
        Background = scenery => Lake(
            scenery.Sky("#3a0804", "#b03008", "#f89820", "#fff0a0").Shafts(.5f, .7f, "#70fff0c0", -90, 190), "#e88040",
            "#782010", "#240604", "#ffc060"),
    };

    public static readonly SpecialSymbol Scatter = new("SCATTER", "japanese-castle", Material.Sapphire);
    public static readonly SpecialSymbol Wild = new("WILD", "ogre", Material.Violet, SymbolStage.Tile);

    /// <summary>
    /// The order is fixed: 0 scatter, 1 wild, 2 coin, 3 to 6 crests, 7 to 11 ranks, 12 doors.
    /// VuvadidOrud slices the array by these numbers for sprites, figures and pay table, so an
    /// entry put in between shifts them all.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VuvadidOrud",
        Special(Scatter, new MachineFacts("VuvadidOrud").FreeSpins),
        Special(Wild, "Stands for every symbol but scatter and bonus. Stacked wilds grow together."),
        new((canvas, _, _) => DrawCoin(canvas), "Six or more golden coins hold and spin for coins and jackpots."),
        Crest("turtle", Material.Lacquer),
        Crest("frog", Material.Emerald),
        Crest("rooster", Material.Rose),
        Crest("circling-fish", Material.Aqua),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"),
        Rank("9"),
        new(DrawGate, "Doors come in free spins. They all open on the same symbol."));

    public static readonly MachineFace Face =
        new("VuvadidOrud", Base, Shogun.Whole.Zoomed(1.2f), "japanese-castle", "ogre") { HasPoster = true };

    /// <summary>One wing of a lacquered gate with studs; the other one is its mirror image.</summary>
    /// <param name="hinge">-1 for the left wing, 1 for the right one.</param>
    public static void DrawGateWing(SKCanvas canvas, SKRect bounds, int hinge)
    {
        using var border = Shapes.Border(bounds, 5, 7);
        // The ring sits 13 units from the edge away from the hinge, where the wings meet: at the
        // right of the left wing and at the left of the right one.
        using var ring = Shapes.Ring(new SKPoint(hinge < 0 ? bounds.Right - 13 : bounds.Left + 13, bounds.MidY), 11, 6);
        // Planks, border, studs and ring are laid on in this order, the ring last so that no stud
        // covers it. Planks take a third of the width, while studs, border and ring keep their
        // size, so a bigger wing looks more finely fitted.
        Walls.DrawPlanks(canvas, bounds, bounds.Width / 3, Material.Lacquer.WithGrain(Grain.Wood));
        Piece.Draw(canvas, border, Material.Gold, 3);
        foreach (var cell in bounds.Shrink(9).Split(3, 5))
        {
            Piece.DrawBall(canvas, cell.Center(), 4.6f, Material.Gold);
        }
        Piece.Draw(canvas, ring, Material.Gold, 3);
    }

    private static MachineSymbol Crest(string emblem, Material color) =>
        Medal(Motif.Emblem(emblem, Material.Gold).Zoomed(.94f), color);

    /// <summary>
    /// Layers go from far to near, and the blur drops from 1.5 to 1 to none at the bridge, which
    /// gives the depth. The water starts at .7, where the shore stands. Mist must be written as #
    /// and six digits: mist[1..] drops the # so that an alpha can go in front, and #ffe8e0 becomes
    /// #a0ffe8e0 for the clouds.
    /// </summary>
    private static Scenery Lake(Scenery sky, string snow, string rock, string near, string mist) => sky
        .Clouds(.02f, .5f, "#a0" + mist[1..])
        .Blurred(1.5f, far => far.Mountains(.64f, .34f, 3, snow, rock))
        .Haze(.64f, .14f, "#c0" + mist[1..])
        .Blurred(1, shore => shore.Row(.7f, .13f, rock, "pine-tree").Outline("pagoda", .845f, .7f, .22f, near))
        .Water(.7f, rock, near, "#90" + mist[1..])
        .Paint((canvas, screen) => DrawBridge(canvas, screen, SKColor.Parse(near)))
        .Vignette("#60000000");

    /// <summary>A steep wooden bridge between two islets, dark like the pagoda on the other shore.</summary>
    private static void DrawBridge(SKCanvas canvas, SKRect screen, SKColor color)
    {
        // Half and rise come from the height of the screen, so a wider one moves the bridge but
        // does not stretch it. At 1280 by 720 the centre is at 166.4, half is 122.4 and rise 61.2.
        var (center, half, rise) = (screen.Width * .13f, screen.Height * .17f, screen.Height * .085f);
        float foot = screen.Height * .8f, beam = screen.Height * .016f;
        using var wood = Paints.Fill(color);
        using var line = Paints.Stroke(color, beam);
        using var rail = Paints.Stroke(color, beam * .45f);
        // The heights count in beams above the deck: 0 is the deck itself, 2.2 and 3.6 are the two
        // thinner rails. A negative sag bends them upwards.
        foreach (var (height, paint) in (ReadOnlySpan<(float, SKPaint)>)[(0, line), (2.2f, rail), (3.6f, rail)])
        {
            using var arch = Shapes.Sag(
                new SKPoint(center - half, foot - height * beam), new SKPoint(center + half, foot - height * beam),
                -rise);
            canvas.DrawPath(arch, paint);
        }
        foreach (int side in (int[])[-1, 1])
        {
            // An islet is as wide as half and centred at 1.25 of it, so it begins at .75 and
            // reaches under the end of the bridge.
            using var islet = Shapes.Stretch(
                "M0 100Q8 60 30 40Q50 -20 72 50Q92 64 100 100Z",
                Shapes.Box(center + side * half * 1.25f, foot + beam * .7f, half, beam * 2.6f));
            canvas.DrawPath(islet, wood);
        }
        for (int post = -4; post <= 4; post++)
        {
            // The deck's height follows a parabola that has to match the arch above: the full rise
            // at post 0, .75 of it at 2 and none at 4. With 16f the division is not cut to a whole
            // number, which would flatten the curve.
            float x = center + half * post / 4, deck = foot - rise * (1 - post * post / 16f);
            // Odd posts end at the upper rail, 3.6 beams up; even ones stand out above it at 4.8
            // and get a knob. For negative odd posts the remainder is -1, which is not 0 either,
            // so both sides match.
            float top = deck - beam * (post % 2 == 0 ? 4.8f : 3.6f);
            canvas.DrawRect(Shapes.Box(x, (top + deck) / 2, beam * .6f, deck - top), wood);
            if (post % 2 == 0)
            {
                canvas.DrawOval(x, top, beam * .5f, beam * .6f, wood);
                // Even posts also get a pillar from the deck down to two beams below the foot,
                // level with the lower edge of the islets. At the ends, where the deck meets the
                // foot, just those two beams remain.
                canvas.DrawRect(Shapes.Box(x, (deck + foot + beam * 2) / 2, beam * .8f, foot + beam * 2 - deck), wood);
            }
        }
    }

    /// <summary>An oval coin of old, stamped with blossoms, with a plate for its value.</summary>
    private static void DrawCoin(SKCanvas canvas)
    {
        // The coin's middle is at 90, 89, and blossoms and grooves are mirrored above and below it
        // through side.
        using var coin = Cuts.Oval(SKRect.Create(22, 5, 136, 168));
        using var groove = Paints.Stroke(SKColor.Parse("#a86a08"), 3);
        Rays.DrawGlow(canvas, SymbolArt.Middle, 90, SKColors.Orange);
        Piece.Draw(canvas, coin, Material.Gold, 13);
        foreach (int side in (int[])[-1, 1])
        {
            Garland.DrawBlossom(canvas, new SKPoint(90, 89 + side * 58), 17, Material.PolishedGold);
            foreach (float x in (float[])[-44, -34, 34, 44])
            {
                // Multiplying x by .8 makes the grooves lean towards the blossom: the one at -44
                // runs from 46 to 54.8. They start 36 from the middle, just clear of the plate
                // drawn next.
                canvas.DrawLine(90 + x, 89 + side * 36, 90 + x * .8f, 89 + side * 58, groove);
            }
        }
        // At 156 the plate is 10 units wider than the coin on both sides and covers its middle, so
        // it comes last.
        Plaque.DrawDark(canvas, Shapes.Box(90, 90, 156, 62), Cuts.Notched(10), Material.Gold, 4, Material.Lacquer);
    }

    private static void DrawGate(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The wings cover 1 to 88 and 92 to 179, which leaves a gap of 4 around the middle at 90.
        // The sizes are fixed; theme and cell are there to fit the symbol's delegate.
        DrawGateWing(canvas, SKRect.Create(1, 4, 87, 172), -1);
        DrawGateWing(canvas, SKRect.Create(92, 4, 87, 172), 1);
    }
}
