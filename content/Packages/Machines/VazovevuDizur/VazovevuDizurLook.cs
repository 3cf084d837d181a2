/*
 * Describes how this machine looks as static data, together with the drawing methods that data
 * points to. Static fields are filled in textual order, so Black and Wine must stand before Base,
 * and Base, Padlock and GoldHeart before Face, which reads them at once. Colours and motifs named
 * inside lambdas are read later, when something is drawn. Base and Free share Shop for their
 * backgrounds and VelvetCase for their cabinets, while ReelSet gets its golden pieces from Jewel
 * and its scatter from DrawKey.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

/// <summary>Ruby Padlock: satin and black velvet in a jeweller's shop; his vault at night for the free game.</summary>
internal static class VazovevuDizurLook
{
    public static readonly Material Black = Material.Of("#2c2030");
    public static readonly Material Wine = Material.Of("#8c1438");

    public static readonly MachineTheme Base = new()
    {
        Title = "Ruby Padlock",
        Letters = new Lettering(Fonts.Lobster, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Ruby.Darker(.1f),
            RimWidth = 6,
            Bevel = 7,
            OutlineWidth = 4,
            Depth = 6,
        })
        {
            IsMixedCase = true,
        },
        Ranks = new RankStyle(Fonts.Lobster, Material.Gold),
        Cabinet = new VelvetCase(Black, Wine) { Reels = ("#a85470", "#f0bcc4") },
        Background = scenery => Shop(scenery, "#ffd890", "#ff90a0", Wine.Darker(.06f)),
    };

    /// <summary>
    /// Title, letters and ranks come from Base through the copy. Cabinet and background are
    /// replaced, and wine moves from the field of the cabinet to its velvet.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new VelvetCase(Wine, Material.Sapphire.Darker(.2f)) { Reels = ("#060a28", "#26388c") },
        Background = scenery => Shop(scenery, "#b0e0ff", "#ff80b0", Material.Sapphire.Darker(.18f)),
    };

    /// <summary>
    /// Fit first cuts the box to the proportions of a heart, so a tall or wide box does not distort
    /// it.
    /// </summary>
    public static readonly Motif RedHeart =
        new((canvas, box) => Jewels.DrawHeart(canvas, Fit(box), Material.Ruby, Material.Gold));
    public static readonly Motif GoldHeart =
        new((canvas, box) => Jewels.DrawHeart(canvas, Fit(box), Material.Gold, Material.Bronze));
    public static readonly Motif Padlock = new(Jewels.DrawPadlock);

    public static readonly SpecialSymbol Wild = new("WILD", new Motif((canvas, box) =>
    {
        // Both chains start 60 above the box and meet on its middle line at .46 of its width above
        // the centre. The padlock box reaches higher: for a width of 100 its top is at 60 - 4 = 56
        // above the centre against 46 for the chain ends. The padlock is drawn last, so it lies
        // over them.
        using var chain = Shapes.Sag(new SKPoint(box.MidX - box.Width * .42f, box.Top - 60),
            new SKPoint(box.MidX, box.MidY - box.Width * .46f), -8);
        using var other = Shapes.Sag(new SKPoint(box.MidX + box.Width * .42f, box.Top - 60),
            new SKPoint(box.MidX, box.MidY - box.Width * .46f), -8);
        Tubes.DrawChain(canvas, chain, 20, Material.Gold);
        Tubes.DrawChain(canvas, other, 20, Material.Gold);
        Padlock.Draw(canvas, Shapes.Box(box.MidX, box.MidY + 4, box.Width * .98f, box.Width * 1.2f));
    }), Material.Ruby);

    /// <summary>By id: scatter, wild, the cushion under diamonds, then those that pay.</summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VazovevuDizur",
        new MachineSymbol(DrawKey, new MachineFacts("VazovevuDizur").FreeSpins).WithWord("SCATTER", Material.Sapphire),
        new(
            (canvas, theme, cell) =>
            {
                // DrawTallWild gets a size but no position, so the origin is moved to the corner
                // of the cell first.
                canvas.Translate(cell.Left, cell.Top);
                FeatureArt.DrawTallWild(canvas, theme, Wild, cell.Size);
            },
            "On reels 2, 3 and 4. Three rows high, and stands for all but hearts and keys."),
        new((canvas, theme, cell) =>
        {
            // DrawColor fills the whole clip, which also colours the margin of 3 that the shrunken
            // tile leaves free. The tile gets an empty picture, since diamonds are laid on this
            // cushion separately.
            canvas.DrawColor(Wine.ColorAt(.06f));
            theme.Cabinet.DrawTile(canvas, cell.Shrink(3), Wine, () => { });
        }),
        Portrait(Jewel("tiara", 1.02f, (.5f, .36f, .1f, Material.Rose), (.5f, .62f, .06f, Material.Aqua)),
            Material.Sapphire),
        Portrait(Jewel("gem-necklace", 1.06f, (.56f, .6f, .13f, Material.Aqua)), Material.Violet),
        Portrait(Jewel("big-diamond-ring", 1.02f, (.5f, .19f, .11f, Material.Pearl)), Material.Emerald.Darker(.08f)),
        Portrait(Jewel("drop-earrings", 1, (.22f, .68f, .08f, Material.Emerald), (.78f, .68f, .08f, Material.Emerald)),
            Material.Amber.Darker(.12f)),
        Plain(Jewels.Cut(Material.Emerald, 8, .78f)),
        Plain(Jewels.Cut(Material.Sapphire, 12, 1)),
        Plain(Jewels.Cut(Material.Violet, 6, 1)),
        Plain(Jewels.Cut(Material.Aqua, 10, 1.45f, 24)),
        Plain(Jewels.Cut(Material.Amber, 7, .94f)));

    /// <summary>
    /// Red and Gold ignore the cell and draw at fixed coordinates, from 2 to 178 across and from 9
    /// to 171 down. A change of cell size does not rescale them.
    /// </summary>
    public static readonly MachineSymbol Red =
        new((canvas, _, _) => RedHeart.Draw(canvas, Shapes.Box(90, 90, 176, 162)));
    public static readonly MachineSymbol Gold =
        new((canvas, _, _) => GoldHeart.Draw(canvas, Shapes.Box(90, 90, 176, 162)));

    public static readonly MachineFace Face = new("VazovevuDizur", Base, Hero: Padlock.Zoomed(1.15f),
        Left: Jewels.Cut(Material.Emerald, 8, .78f), Right: GoldHeart.Zoomed(.9f));

    /// <summary>
    /// Keeps the centre and returns the largest box inside the given one that is 1.08 times as wide
    /// as high. A box of 200 by 100 gives 108 by 100, and one of 108 by 200 gives 108 by 100 too.
    /// </summary>
    private static SKRect Fit(SKRect box) =>
        Shapes.Box(box.MidX, box.MidY, Math.Min(box.Width, box.Height * 1.08f),
            Math.Min(box.Height, box.Width / 1.08f));

    /// <summary>A golden emblem with stones set into it, each at shares of its box.</summary>
    private static Motif Jewel(
        string emblem, float zoom, params (float X, float Y, float Radius, Material Stone)[] stones) =>
        new Motif((canvas, box) =>
        {
            // The emblem comes first so that the stones lie on it. Both belong to one motif, so
            // the zoom at the end scales them together and the stones stay in their settings.
            Ornament.Draw(canvas, emblem, box, Material.PolishedGold);
            foreach (var (x, y, radius, stone) in stones)
            {
                // X and the radius are shares of the width, Y is a share of the height. In a box
                // of 200 by 200 the rose stone of the tiara, (.5, .36, .1), lands at 100, 72 with
                // radius 20.
                var place = new SKPoint(box.Left + x * box.Width, box.Top + y * box.Height);
                Gem.Draw(canvas, place, radius * box.Width, 8, stone);
            }
        }).Zoomed(zoom * .8f);

    private static void DrawKey(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // Drawn from back to front: rays, medallion, key, and last the ruby heart that covers part
        // of the key. The coordinates are fixed and the cell is ignored, so these four steps have
        // to be moved together.
        Rays.Draw(canvas, SymbolArt.Middle, 96, 16, Material.Sapphire.ColorAt(.7f));
        theme.Cabinet.DrawMedallion(canvas, new SKPoint(90, 82), 80, Material.Sapphire);
        Ornament.Draw(canvas, "heart-key", Shapes.Square(new SKPoint(90, 76), 62), Material.PolishedGold);
        Jewels.DrawHeart(canvas, Shapes.Box(62, 50, 44, 40), Material.Ruby);
    }

    /// <summary>
    /// A lit alcove on each side of the reels, one with a necklace, and the lamps of the shop out of focus.
    /// </summary>
    private static Scenery Shop(Scenery wall, string lamps, string glints, Material velvet) => wall
        .Paint((canvas, screen) =>
        {
            Walls.DrawQuilt(canvas, screen, 110, velvet, Material.Gold);
            foreach (float x in (ReadOnlySpan<float>)[.148f, .852f])
            {
                // The two shares add up to 1, which places the alcoves symmetrically: on a screen
                // 1000 wide their centres are 148 and 852 from its left edge. Their size of 128 by
                // 440 does not follow the screen.
                var alcove = Shapes.Box(screen.Left + x * screen.Width, screen.Top + screen.Height * .5f, 128, 440);
                Plaque.Draw(canvas, alcove, Cuts.Arched(60), Material.Gold, 7, () =>
                {
                    using var light = Paints.RadialGradient(new SKPoint(alcove.MidX, alcove.Top + 60), 380,
                        SKColor.Parse(lamps), velvet.ColorAt(.4f), velvet.ColorAt(.1f));
                    canvas.DrawRect(alcove, light);
                });
                if (x > .5f)
                {
                    // Reached for the right alcove alone. The bust is 152 high and centred 86
                    // above the alcove's bottom, so it ends 10 above that edge, and its width of
                    // 106 leaves 11 free on either side.
                    Jewels.DrawBust(canvas, Shapes.Box(alcove.MidX, alcove.Bottom - 86, 106, 152), velvet);
                }
            }
        })
        .Bokeh(26, 5, lamps, glints)
        .Vignette("#a0000000");
}
