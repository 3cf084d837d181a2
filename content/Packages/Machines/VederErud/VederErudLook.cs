/*
 * Holds the three themes, the symbols and the icon face of the machine, with the methods that draw
 * its scenery and chips. Base and Free differ in cabinet and colours but share the street that
 * Boulevard paints, while Respin has a vault with the gold of DrawBullion. ReelSet fixes the ids
 * of the symbols by their order, on which VederErud relies. Fields are filled from top to bottom,
 * so Base must precede its copies, and Scatter, Wild and Dice must precede ReelSet and Face.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller: a night on the boulevard of casinos.</summary>
internal static class VederErudLook
{
    /// <summary>
    /// The last colour given to Boulevard must be a hash sign and six digits, since two digits of
    /// alpha are set in front of them there: #ff50b0 becomes #50ff50b0 for the clouds. Its
    /// skylines, haze and water share the height .78, which is the waterline, so move them
    /// together.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "HIGH ROLLER",
        Letters = new Lettering(
            Fonts.LuckiestGuy,
            new SolidStyle(Material.PolishedGold) { Rim = Material.Ruby, RimWidth = 7, OutlineWidth = 5, Depth = 9 })
        {
            Spacing = .1f,
        },
        Ranks = new RankStyle(Fonts.Limelight, Material.Gold),
        Cabinet = new Marquee(Material.Violet, Material.Ruby, "#ff3ca8") { Reels = ("#12042a", "#4c1670") },
        Background = scenery => Boulevard(
            scenery.Sky("#0c0630", "#2c0e62", "#8a2078", "#ff6a5a", "#ffb05a"), "#3a1470", "#160630", "#ff50b0"),
    };

    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Marquee(Material.Sapphire, Material.Sapphire, "#30e8ff") { Reels = ("#020a2c", "#12489a") },
        Background = scenery => Boulevard(
            scenery.Sky("#02102e", "#0a2f6e", "#1a7ab0", "#5ad0e0", "#c0fff0"), "#0a2c6a", "#03102c", "#40d0ff"),
    };

    /// <summary>The vault, where the prizes are held.</summary>
    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new Marquee(Material.Emerald, Material.Emerald, "#ffd040") { Reels = ("#050302", "#2c1c08") },
        Background = scenery => scenery
            .Sky("#02140c", "#06402a", "#0e6a40", "#5a4a10")
            .Blurred(3, far => far
                .Paint((canvas, screen) =>
                    Walls.DrawBlocks(canvas, screen, new SKSize(130, 72), Material.Emerald.Darker(.42f)))
                .Vignette())
            .Thing(new Motif(DrawBullion), .13f, .87f, .3f)
            .Thing(new Motif(DrawBullion), .87f, .87f, .34f)
            .Shafts(.5f, -.3f, "#70ffe890", spread: 150)
            .Bokeh(50, 2, "#ffd040"),
    };

    public static readonly SpecialSymbol Scatter = new("SCATTER", "slot-machine", Material.Aqua);
    /// <summary>
    /// Reading JokersHead initialises the static fields of Gambler. These must not read fields of
    /// this class in turn, or they could find them still unset.
    /// </summary>
    public static readonly SpecialSymbol Wild =
        new("WILD", Gambler.JokersHead, Material.Ruby, SymbolStage.Tile);

    /// <summary>
    /// A negative share lightens the pearl. The same motif serves as a symbol, on the icon and in
    /// the jackpot moments, so a change shows in all three.
    /// </summary>
    public static readonly Motif Dice = Motif.Emblem("rolling-dices", Material.Pearl.Darker(-.1f));

    /// <summary>
    /// The position is the id. VederErud takes scatter, wild and bonus by 0, 1 and 2, slices the
    /// rest for the pay table and numbers its faint copies from 12, the count of this list.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VederErud",
        Special(Scatter, new MachineFacts("VederErud").FreeSpins),
        Special(Wild, "Stands for every symbol but scatter and bonus. Stacked wilds grow together."),
        new((canvas, _, _) => FeatureArt.DrawValuePlate(canvas, SymbolArt.Middle, 82, Material.Gold, Material.Emerald),
            "Six or more bonus chips hold and spin for coins and jackpots."),
        Portrait(new Motif(DrawChips), Material.Rose),
        Portrait(Motif.Icon("racing-car").Zoomed(.88f, .02f), Material.Sapphire),
        Portrait(Dice.Zoomed(.92f), Material.Amber),
        Portrait("money-with-wings", Material.Violet),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    public static readonly MachineFace Face =
        new("VederErud", Base, Gambler.Whole.Zoomed(1.2f), new Motif(DrawChips), Dice) { HasPoster = true };

    /// <summary>Casinos and palms along a wet road, the same at every hour.</summary>
    private static Scenery Boulevard(Scenery sky, string far, string near, string lights) => sky
        .Stars(130, 5, .4f)
        .Clouds(.05f, .6f, "#50" + lights[1..])
        .Shafts(.14f, .9f, "#38ffffff", angle: -90, spread: 70)
        .Shafts(.86f, .9f, "#38ffffff", angle: -90, spread: 70)
        .Blurred(2.5f, city => city.Skyline(.78f, .56f, 4, far, far, "#ffe08a"))
        .Haze(.78f, .16f, "#90" + lights[1..])
        .Blurred(1, city => city.Skyline(.78f, .3f, 9, near, far, "#fff0b0"))
        .Water(.78f, far, near, "#a0" + lights[1..])
        .Bokeh(70, 3, lights, "#ffc060")
        .Silhouette("palm-tree", .875f, .87f, .36f, near)
        .Vignette();

    /// <summary>A pyramid of gold bars.</summary>
    private static void DrawBullion(SKCanvas canvas, SKRect box)
    {
        const int rows = 4;
        // Bar sizes follow the width alone. A box 100 wide gets bars of 25 by 15.5 and a pyramid
        // 62 high, so a box lower than that would be exceeded at the top.
        float width = box.Width / rows, height = width * .62f;
        for (int row = 0; row < rows; row++)
        {
            for (int bar = 0; bar < rows - row; bar++)
            {
                // Rows are counted from the bottom and hold 4, 3, 2 and 1 bars. Each is moved in
                // by half a bar more than the one below; the division needs 2f, since whole
                // numbers would give row 1 no shift.
                var place = SKRect.Create(box.Left + (bar + row / 2f) * width, box.Bottom - (row + 1) * height,
                    width, height);
                // The outline narrows from 96 at the foot to 72 at the top and leaves 2 percent
                // free on each side, which keeps neighbours apart.
                Piece.Draw(canvas, "M14 0H86L98 100H2Z", place, Material.PolishedGold.Darker(.08f));
            }
        }
    }

    /// <summary>Three stacks of chips, and a single one that leans on them.</summary>
    private static void DrawChips(SKCanvas canvas, SKRect box)
    {
        // Sizes are shares of the shorter side, so the chips stay round in a box of any shape. The
        // stacks are listed from back to front: the middle one stands higher up and is partly
        // covered by the other two.
        float unit = Math.Min(box.Width, box.Height);
        (float X, float Foot, int Count, Material Color)[] stacks =
            [(0, .16f, 7, Material.Ebony.Darker(-.1f)), (-.29f, .3f, 6, Material.Sapphire),
                (.29f, .3f, 4, Material.Emerald)];
        foreach (var (x, foot, count, color) in stacks)
        {
            for (int i = 0; i < count; i++)
            {
                // Built from the bottom, each chip .08 above the last and drawn over it. The index
                // also goes along as the turn, which shifts the stripes.
                DrawLyingChip(canvas,
                    Shapes.Box(box.MidX + x * unit, box.MidY + (foot - i * .08f) * unit, unit * .44f, unit * .24f),
                    color, i);
            }
        }
        var front = new SKPoint(box.MidX, box.MidY + unit * .24f);
        FeatureArt.DrawValuePlate(canvas, front, unit * .23f, Material.Gold, Material.Ruby);
        CoinArt.Draw(canvas, front, unit * .14f);
    }

    private static void DrawLyingChip(SKCanvas canvas, SKRect box, Material color, int turn)
    {
        // The arcs have a radius of 34 in a height of 100, so the upper ellipse takes up 68 of it.
        // That is the .68 of the oval below; change both together or the top will not meet the
        // side.
        using var side = Shapes.Stretch("M0 34V66A50 34 0 0 0 100 66V34A50 34 0 0 0 0 34Z", box);
        using var top = Cuts.Oval(box with { Bottom = box.Top + box.Height * .68f });
        using var white = Paints.Fill(Material.Pearl.ColorAt(.6f));
        using var inlay = Paints.Stroke(Material.Gold.ColorAt(.66f), box.Width * .035f);
        Piece.Draw(canvas, side, color.Darker(.18f), 2);
        Layers.Clipped(canvas, side, () =>
        {
            // An even turn fills strips 0, 2, 4 and 6, an odd one 1, 3 and 5, so the stripes of
            // neighbouring chips in a stack alternate. The clip keeps them on the chip, and the
            // top drawn afterwards hides their upper part.
            foreach (var stripe in box.Split(7).Where((_, index) => (index + turn) % 2 == 0))
            {
                canvas.DrawRect(SKRect.Inflate(stripe, -stripe.Width * .15f, 0), white);
            }
        });
        Piece.Draw(canvas, top, color, 2);
        // Both insets are shares of the whole box. In a box of 100 by 100 the top is 100 by 68,
        // and the golden ring becomes 66 by 42.
        canvas.DrawOval(SKRect.Inflate(top.TightBounds, -box.Width * .17f, -box.Height * .13f), inlay);
    }
}
