/*
 * Holds the look of the machine as shared static data: the cell layout, two themes, the list of
 * symbols and the icon face, with the methods that paint them. Fields that read others while being
 * initialised depend on textual order: Free copies Base, and Face takes Base, so Base has to stand
 * above both. The symbols and backgrounds are delegates that run only when something is drawn, and
 * they receive their canvas, theme or scenery then. ReelSet, Fish and Suits are matched by
 * position, here and in RedevidUrozud.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>
/// Pearl Drift: a giant shell stands open in a lagoon under the moon. The free game is played in the grotto below.
/// </summary>
internal static class RedevidUrozudLook
{
    public const string Figures = "rovav__redevidurozud__animation__spine__";

    /// <summary>
    /// CellHeight is repeated as a literal in BuildPayingSymbols, which scales the animated symbols
    /// by it.
    /// </summary>
    public static readonly MachineLayout Cells = new()
    {
        IsPortrait = true, Rows = 4, RowsFromBottom = true, CellWidth = 114, CellHeight = 112, Gap = 2, Y = -212,
    };

    public static readonly MachineTheme Base = new()
    {
        Title = "PEARL DRIFT",
        Letters = new Lettering(Fonts.Pacifico, new SolidStyle(Material.Pearl))
        {
            IsMixedCase = true,
            Finish = Embolden,
        },
        WordFont = Fonts.Righteous,
        Ranks = new RankStyle(Fonts.Righteous, Nacre.Shell),
        Cabinet = new OpenShell(Nacre.Shell) { Reels = ("#08082c", "#20307c") },
        Background = scenery => Lagoon(scenery),
    };

    /// <summary>
    /// The copy keeps all that isn't named here, such as the title, the lettering and the ranks, so
    /// a change to those in Base reaches the free game too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new OpenShell(Nacre.Lilac) { Reels = ("#16042c", "#54206c") },
        Background = scenery => Grotto(scenery),
    };

    /// <summary>
    /// The fish from the best one down: the name of its animation, its limbs and the colour of its water.
    /// </summary>
    public static readonly (string Name, Limb[] Limbs, Material Water)[] Fish =
    [
        ("yu_1", Swimmer.Betta, Material.Violet), ("yu_2", Swimmer.Manta, Material.Aqua),
        ("yu_3", Swimmer.Seahorse, Material.Sapphire), ("yu_4", Swimmer.Moonfish, Material.Rose),
    ];

    /// <summary>The names of their animations, in the order of the symbols.</summary>
    public static readonly string[] Suits = ["hongtao", "heitao", "taohua", "fangpian"];

    /// <summary>
    /// Drawn, like the diamond below, in a space of about 100 by 100, which Suit fits into its
    /// square on the symbol.
    /// </summary>
    private const string Club =
        "M44 56A21 21 0 1 1 33 42A22 22 0 1 1 67 42A21 21 0 1 1 56 56Q57 82 70 94H30Q43 82 44 56Z";
    private const string Diamond = "M50 2L86 50L50 98L14 50Z";

    /// <summary>
    /// The position is the symbol's number: 0 scatter, 1 a symbol that draws nothing, 2 pearl, 3 to
    /// 6 the fish, 7 to 10 the suits, 11 coin. RedevidUrozud picks pictures by these numbers, and
    /// the suits must follow the order of Suits. The empty entry has to stay, or all the later ones
    /// move down by one.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RedevidUrozud",
        new(DrawScatter, new MachineFacts("RedevidUrozud").FreeSpins),
        new((_, _, _) => { }),
        new((canvas, _, _) => Nacre.DrawPearl(canvas, SymbolArt.Middle, 62, glows: true)),
        Swimming(0), Swimming(1), Swimming(2), Swimming(3),
        Suit(Shapes.Heart, Material.Ruby), Suit(Shapes.Spade, Material.Sapphire), Suit(Club, Material.Emerald),
        Suit(Diamond, Material.Amber),
        new(DrawCoin));

    public static readonly MachineFace Face = new("RedevidUrozud", Base, Mermaid.Bust, Still(Swimmer.Betta),
        Still(Swimmer.Moonfish))
    {
        IsPortrait = true,
    };

    public static Motif Still(Limb[] limbs) => Limb.Still(new SKRect(-92, -92, 92, 92), limbs);

    /// <summary>
    /// The fish is looked up inside the delegate, at the time of drawing, and not while ReelSet is
    /// being initialised. The square of 84 inside a tile of 86 and the 186 units of the figure
    /// recur as 168 / 186 in BuildPayingSymbols; if they drift apart, a symbol changes size when it
    /// starts to move.
    /// </summary>
    private static MachineSymbol Swimming(int fish) => new((canvas, theme, cell) =>
        theme.Cabinet.DrawTile(canvas, Shapes.Square(SymbolArt.Middle, 86), Fish[fish].Water, () =>
            Puppet.DrawStill(canvas, Shapes.Square(SymbolArt.Middle, 84), 186, Fish[fish].Limbs)));

    /// <summary>A suit of enamel on a thin slice of shell.</summary>
    private static MachineSymbol Suit(string outline, Material color) => new((canvas, _, _) =>
    {
        using var shape = Shapes.FromSvg(outline, Shapes.Square(SymbolArt.Middle, 54));
        Solid.Draw(canvas, shape,
            new SolidStyle(color.Darker(.06f))
            {
                Rim = Nacre.Shell,
                RimWidth = 8,
                Bevel = 14,
                Gloss = .25f,
                OutlineWidth = 2.5f,
            });
    });

    /// <summary>The mermaid before the full moon.</summary>
    private static void DrawScatter(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        var center = new SKPoint(90, 84);
        Rays.DrawGlow(canvas, center, 92, SKColor.Parse("#ffffa0d8"));
        theme.Cabinet.DrawTile(canvas, Shapes.Square(center, 84), Material.Amber, () => { });
        // The clip is a straight shaft from x 18 to 162 that ends in a half circle of radius 72
        // around the moon's centre. It begins at -20, above the picture, so her head may rise over
        // the moon's edge, while her lower part is cut round, 12 units inside the tile of 84.
        using var round = Shapes.FromSvg(FormattableString.Invariant($"M18 -20H162V84A72 72 0 0 1 18 84Z"));
        Layers.Clipped(canvas, round, () => Mermaid.Bust.Draw(canvas, new SKRect(14, -2, 166, 150)));
        // Drawn last, so that the word lies over both the bust and the rim of the moon.
        theme.LoudWords(Material.Violet).DrawByInk(canvas, "FREE", Shapes.Box(90, 150, 160, 48));
    }

    private static void DrawCoin(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The medal reaches down to 82 + 76 = 158, and the word is centred at 146, across its
        // lower edge. The scallop therefore sits a little higher than the medal's centre and ends
        // at 116.
        var center = new SKPoint(90, 82);
        Rays.DrawGlow(canvas, center, 90, SKColor.Parse("#c0ffd060"));
        Medallion.Draw(canvas, center, 76, Material.PolishedGold, Material.Amber);
        Nacre.DrawScallop(canvas, Shapes.Box(90, 76, 104, 80), Material.Gold);
        theme.LoudWords(Material.Ruby).DrawByInk(canvas, "PICK", Shapes.Box(90, 146, 150, 50));
    }

    /// <summary>The typeface is thin, so its strokes are widened.</summary>
    private static void Embolden(SKCanvas canvas, SKPath shape)
    {
        // All widths below are meant for letters 100 units high and are scaled to the real height.
        // Letters 50 high give a size of .5, so the outline grows by .85 instead of 1.7.
        float size = shape.TightBounds.Height / 100;
        var style = new SolidStyle(Nacre.Blush.Darker(-.16f))
        {
            Rim = Nacre.Night,
            RimWidth = 5,
            Bevel = 4,
            Depth = 4,
            OutlineWidth = 2,
        };
        using var bold = Shapes.Grow(shape, 1.7f * size);
        Solid.Draw(canvas, bold, style.Scale(size));
    }

    /// <summary>
    /// The steps paint from far to near. The moon comes after the blurred hills, so it stays sharp,
    /// and before the water and haze, which lie in front of the sky.
    /// </summary>
    private static void Lagoon(Scenery scenery) => scenery
        .Sky("#06062c", "#1c1468", "#5c2c94", "#c05c9c", "#ffa8a0", "#301c68", "#0c0c3c")
        .Stars(130, 4, .36f)
        .Sun(.5f, .33f, .2f, "#fff0dc")
        .Clouds(.2f, .48f, "#70ffb0d0", seed: 5)
        .Blurred(1.5f,
            far => far.Hills(.485f, .03f, 4, "#3c2474", "#2c1c64").Outline("palm-tree", .1f, .5f, .13f, "#1c1248")
                .Outline("palm-tree", .9f, .5f, .16f, "#1c1248", isMirrored: true))
        .Paint(DrawMoon)
        .Water(.5f, "#c87cb0", "#0c0c44", "#ffe0e8")
        .Haze(.5f, .05f, "#80ffc0d0")
        .Vignette("#60000020");

    private static void DrawMoon(SKCanvas canvas, SKRect screen)
    {
        // The radius follows the shorter side, so the moon stays round and of sensible size in
        // either orientation. On a screen of 720 by 1280 it is 61.2, with the centre at 633.6,
        // 364.8.
        var (center, radius) = (new SKPoint(screen.Width * .88f, screen.Height * .285f),
            Math.Min(screen.Width, screen.Height) * .085f);
        // The angle is in radians, and -2.4 points up and to the left, where the light sits. The
        // rim opposite is 1.3 radii away from that point, so a gradient of 1.4 covers the disc.
        using var body = Paints.RadialGradient(
            center.Around(radius * .3f, -2.4f), radius * 1.4f, SKColor.Parse("#fffffa"), SKColor.Parse("#fff2dc"),
            SKColor.Parse("#f4cccc"));
        using var crater = Paints.Soft(SKColor.Parse("#50b888a8"), radius * .05f);
        Rays.DrawGlow(canvas, center, radius * 3.4f, SKColor.Parse("#90ffe0d0"));
        canvas.DrawCircle(center, radius, body);
        // Places and sizes are shares of the moon's radius. Nothing clips the craters, so distance
        // plus size must stay below 1; the outermost, at .25 and .62, reaches about .79.
        foreach (var (x, y, size) in ((float, float, float)[])[(-.4f, -.25f, .26f), (.2f, -.5f, .15f),
            (.42f, .1f, .22f), (-.15f, .35f, .28f), (.25f, .62f, .12f)])
        {
            canvas.DrawCircle(center.X + x * radius, center.Y + y * radius, size * radius, crater);
        }
    }

    /// <summary>
    /// The floor is painted after the hills it lies on, and before the lights, bubbles and
    /// vignette, which pass over the shells and pearls.
    /// </summary>
    private static void Grotto(Scenery scenery) => scenery
        .Sky("#ffc8e8", "#b070d8", "#5430a8", "#2c1878", "#14084c", "#080428")
        .Shafts(.5f, -.12f, "#b0fff0ff", 90, 100)
        .Blurred(5, far => far.Mountains(.56f, .3f, 7, "#7448b8", "#38207c"))
        .Haze(.5f, .2f, "#60d0a0ff")
        .Blurred(1.5f, near => near.Mountains(.62f, .2f, 12, "#3c2488", "#180c50"))
        .Hills(.7f, .05f, 8, "#9464d4", "#2c1468")
        .Paint(DrawFloor)
        .Bokeh(46, 6, "#60ffe0", "#ff90e0", "#a0b0ff")
        .Bubbles(40, 9)
        .Vignette("#80000020");

    /// <summary>
    /// Pearls and shells that nobody has picked up. The reels hide them in the free game, but not the picks.
    /// </summary>
    private static void DrawFloor(SKCanvas canvas, SKRect screen)
    {
        // Places are shares of the screen, but sizes are written for a shorter side of 720. At
        // 1080 the unit is 1.5, so the shell of 130 becomes 195 wide and, at .72 of that, 140.4
        // high.
        float unit = Math.Min(screen.Width, screen.Height) / 720;
        foreach (var (x, y, size, material) in ((float, float, float, Material)[])
            [(.13f, .735f, 130, Nacre.Lilac), (.84f, .755f, 160, Nacre.Blush), (.36f, .775f, 92, Nacre.Shell),
                (.6f, .742f, 64, Nacre.Lilac)])
        {
            var box = Shapes.Box(screen.Width * x, screen.Height * y, size * unit, size * .72f * unit);
            Rays.DrawGlow(canvas, box.Center(), size * unit, SKColor.Parse("#50ffa0e0"));
            Nacre.DrawScallop(canvas, box, material);
        }
        // The pearls follow in a second loop, so that none is covered by a shell or its glow.
        foreach (var (x, y, size) in ((float, float, float)[])
            [(.22f, .768f, 18), (.27f, .778f, 11), (.47f, .758f, 14), (.53f, .78f, 20), (.69f, .775f, 15),
                (.05f, .778f, 13), (.95f, .79f, 12)])
        {
            Nacre.DrawPearl(canvas, new SKPoint(screen.Width * x, screen.Height * y), size * unit, glows: true);
        }
    }
}
