/*
 * Describes the look of the machine's three games and the symbols on its reels. Base is the full
 * theme; Free and Respin copy it and replace cabinet and background, so title, letters and ranks
 * stay alike. Each background begins a sky and hands it to Desert, which lays the land over it.
 * The order of ReelSet is a contract, because ZozaviDeva picks symbols, sprites and act names by
 * index.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>Pepper Plaza: a feast under the desert's sun that goes on all night.</summary>
internal static class ZozaviDevaLook
{
    public static readonly MachineTheme Base = new()
    {
        Title = "PEPPER PLAZA",
        Letters = new Lettering(
            Fonts.CarterOne,
            new SolidStyle(Material.Cream.Darker(-.1f))
            {
                Rim = Material.Ruby,
                RimWidth = 9,
                Bevel = 7,
                OutlineWidth = 4,
                Depth = 9,
            })
        {
            Spacing = .08f,
        },
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.CarterOne, Material.Cream),
        Cabinet = new AdobeArch(Material.Adobe, Material.Aqua) { Reels = ("#02262e", "#086a72") },
        Background = scenery => Desert(
            scenery.Sky("#1a7ad0", "#5ac8e8", "#e8f0c0", "#ffd060").Sun(.86f, .26f, .06f, "#fff4b0")
                .Shafts(.86f, .26f, "#40fff0a0", 110, 170),
            "#f8a860", "#c05a28", "#1c5a2c", "#fff0d0"),
    };

    /// <summary>
    /// Has to stand below Base: static fields are set in the order of the text, and the copy would
    /// otherwise start from null. The same holds for Respin and Face.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new AdobeArch(Material.Of("#c8407c")
            .WithGrain(Grain.Plaster), Material.Rose) { Reels = ("#14042c", "#4c1668") },
        Background = scenery => Desert(
            scenery.Sky("#0a0830", "#2a1060", "#8a2a7a", "#ff8a5a").Stars(150, 3).Sun(.86f, .24f, .05f, "#fff0d8"),
            "#7a3078", "#3a1048", "#12041c", "#e070a0")
            .Bokeh(40, 4, "#ffc860", "#ff70b0"),
    };

    /// <summary>
    /// The flames are painted after Desert and so burn in front of the land, in a band from .56 to
    /// .92 of the height: 560 to 920 on a screen 1000 high.
    /// </summary>
    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new AdobeArch(Material.Adobe.Darker(.2f), Material.Ruby) { Reels = ("#1c0202", "#6a0c08") },
        Background = scenery => Desert(scenery.Sky("#3a0404", "#a01408", "#ff5a14", "#ffd040"), "#a82c0c", "#4c0a04",
            "#180202", "#ffa030")
            .Paint((canvas, screen) =>
                Vapour.DrawFlames(canvas, screen with { Top = screen.Height * .56f, Bottom = screen.Height * .92f },
                    Material.Amber)),
    };

    public static readonly SpecialSymbol Scatter =
        new("SCATTER", "sun-with-face", Material.Sapphire, SymbolStage.Light);
    /// <summary>
    /// A field of its own because ZozaviDeva also draws the tall wilds from it.
    /// </summary>
    public static readonly SpecialSymbol Wild = new("WILD", "spanish-guitar", Material.Rose, SymbolStage.Tile);

    /// <summary>
    /// Scatter, wild and chilli stand at 0 to 2, the pictures at 3 to 7, the ranks at 8 to 12. The
    /// scatter's text repeats the spins and wilds of ZozaviDeva's Awards, so the two have to change
    /// together.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZozaviDeva",
        Special(Scatter, "Three or more let you pick a horse. It hides\n10 free spins with 3 more wilds on each of reels 2 to 5,\n"
            + "8 free spins with 5 more there,\nor chillies that hold and spin.\n"
            + "In free spins, 3, 4 or 5 win 5, 8 or 10 more."),
        Special(Wild, "Stands for all but scatter and chilli. Stacked wilds grow together."),
        new((canvas, _, _) => DrawChilli(canvas), "Six or more chillies hold and spin for coins and jackpots."),
        Portrait(new Motif((canvas, box) => DrawRider(canvas, box, isWhite: false)).Zoomed(1.22f, .07f), Material.Ruby),
        Portrait(Motif.Icon("maracas").Zoomed(1, .04f), Material.Violet),
        Portrait(Motif.Icon("hot-sauce").Turned(16).Zoomed(1.1f, .05f), Material.Emerald),
        Portrait(Motif.Icon("cactus").Zoomed(1.1f, .09f), Material.Gold),
        Portrait(Motif.Icon("taco").Zoomed(.9f, .06f), Material.Sapphire),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    public static readonly MachineFace Face =
        new("ZozaviDeva", Base, Mariachi.Whole.Zoomed(1.2f), "cactus", "maracas") { HasPoster = true };

    /// <summary>A horse with a sombrero; it looks to the left.</summary>
    public static void DrawRider(SKCanvas canvas, SKRect box, bool isWhite)
    {
        // The three colour rows share their weights, so the coat turns grey, and the last column
        // lifts it with a slight violet tint; alpha is kept. A brown of .5, .3, .1 gives .31 and
        // ends as .47, .45, .49.
        using var white = SKColorFilter.CreateColorMatrix(
        [
            .3f, .5f, .1f, 0, .16f,
            .3f, .5f, .1f, 0, .14f,
            .3f, .5f, .1f, 0, .18f,
            0, 0, 0, 1, 0,
        ]);
        using var coat = new SKPaint { ColorFilter = isWhite ? white : null };
        // The shorter side sets the scale, so the rider keeps its shape in a box that isn't
        // square. In a box of 300 the head is centred at 150, 171 and the hat at 162, 66.
        float unit = Math.Min(box.Width, box.Height);
        // The layer holds the horse alone, so the filter leaves the sombrero its colours. For the
        // dark horse the filter is null and the layer changes nothing.
        canvas.SaveLayer(coat);
        Motif.Icon("horse-face").Draw(canvas, Shapes.Square(new SKPoint(box.MidX, box.MidY + unit * .07f), unit * .4f));
        canvas.Restore();
        Motif.Icon("sombrero").Turned(-8)
            .Draw(canvas, Shapes.Square(new SKPoint(box.MidX + unit * .04f, box.MidY - unit * .28f), unit * .23f));
    }

    /// <summary>
    /// Draws from back to front. The colours must be written as # and six digits, since the # is
    /// cut off and an alpha put before the rest: #fff0d0 becomes #90fff0d0.
    /// </summary>
    private static Scenery Desert(Scenery sky, string far, string near, string plants, string dust) => sky
        .Clouds(.04f, .5f, "#90" + dust[1..], seed: 4)
        .Blurred(2.5f, mesas => mesas.Hills(.66f, .3f, 5, far, near, terraces: 4))
        .Haze(.68f, .14f, "#90" + dust[1..])
        .Blurred(1, dunes => dunes.Hills(.78f, .1f, 9, far, near).Clouds(.7f, 1, "#70" + near[1..], stretch: 9))
        .Thing("cactus", .86f, .86f, .34f, "#70" + plants[1..])
        .Bunting(.085f, .03f, Material.Rose, Material.Aqua, Material.Amber, Material.Emerald, Material.Violet)
        .Vignette("#50000000");

    /// <summary>A burning chilli with a plate for its value.</summary>
    private static void DrawChilli(SKCanvas canvas)
    {
        // Flames, pepper, plate, in that order: the plate covers x 15 to 165 and y 62 to 118 and
        // has to lie on top to stay readable.
        Vapour.DrawFlames(canvas, SKRect.Create(0, -10, 180, 130), Material.Amber);
        Motif.Icon("hot-pepper").Draw(canvas, SymbolArt.Square.Shrink(2));
        Plaque.DrawDark(canvas, Shapes.Box(90, 90, 150, 56), Cuts.Pill, Material.Gold, 4, Material.Ruby);
    }
}
