/*
 * Holds the measures, themes, symbols and face that the machine's other classes draw from. The
 * themes for respins and free spins are copies of Base with another cabinet and background, and
 * the grid and the drawing cells are copies of Reels4. Static fields are set from top to bottom,
 * so a field must stay below those it reads: Reels4 before Grid8 and Pictures, Base before Respin,
 * Free and Face, and Burning before ReelSet.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>
/// Ember Steps: a temple in the misty highlands, at dawn, by the light of its fires and under the moon.
/// </summary>
internal static class ZarudArevov2Look
{
    /// <summary>
    /// A symbol drawn at 166 by 130 and shown at .77 comes to about 127.8 by 100.1, which fills a
    /// cell of 128 by 100. The cell, the scale and Pictures must therefore change together.
    /// </summary>
    public const float CellWidth = 128;
    public const float CellHeight = 100;

    /// <summary>The game draws symbols at this share of their size.</summary>
    public const float SymbolScale = .77f;

    /// <summary>Four rows of reels. In a series four more open above them.</summary>
    public static readonly MachineLayout Reels4 = new()
    {
        IsPortrait = true, Rows = 4, CellWidth = CellWidth, CellHeight = CellHeight, Gap = 2, Y = -246,
    };

    /// <summary>
    /// Raising the middle by 200, two rows of 100, keeps the lower edge in place: -246 - 200 and
    /// -46 - 400 are both -446. The added rows thus open upwards.
    /// </summary>
    public static readonly MachineLayout Grid8 = Reels4 with { Rows = 8, Y = -46 };

    /// <summary>Cells of the size in which the symbols are drawn.</summary>
    public static readonly MachineLayout Pictures = Reels4 with { CellWidth = 166, CellHeight = 130 };

    /// <summary>
    /// What is set here for letters, words and ranks also holds in respins and free spins, unless
    /// their copies replace it.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "EMBER STEPS",
        Letters = new Lettering(
            Fonts.CaesarDressing,
            new SolidStyle(Masonry.Ember with { FaceTone = .66f })
            {
                Rim = Material.Ebony, RimWidth = 3, Bevel = 6, OutlineWidth = 3, Depth = 5,
            }),
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.CaesarDressing, Masonry.Stone.Darker(-.12f))
        {
            Style = new SolidStyle(Material.Pearl) { RimWidth = 5, Bevel = 6, OutlineWidth = 3, Depth = 5 },
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Ruby,
                ["K"] = Material.Amber,
                ["Q"] = Material.Violet,
                ["J"] = Masonry.Turquoise,
                ["10"] = Material.Emerald,
            },
        },
        Cabinet = new MossySteps { Reels = ("#051a18", "#12504a") },
        Background = scenery => Highlands.Paint(scenery.Sky("#0c70a8", "#48b8d0", "#ffe4a0", "#ffc880", "#70a880")
            .Beams(.5f, .36f, 18, "#38fff0b0").Glow(.5f, .36f, .62f, "#d0ffe080"), "#f4ffe4", "#1c5c48"),
    };

    /// <summary>
    /// Embers and dark red for the series; the fonts and ranks stay those of Base.
    /// </summary>
    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new MossySteps { Reels = ("#140806", "#4a2010") },
        Background = scenery => Highlands.Paint(
            scenery.Sky("#1c0c20", "#5c1c28", "#d04818", "#ff9830", "#581c18").Glow(.5f, .42f, .7f, "#a0ff7818"),
            "#ff9850", "#3c1420"),
    };

    /// <summary>
    /// Night for the free spins, with stars and a pale disc high in the middle.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new MossySteps { Reels = ("#060c20", "#1c3470") },
        Background = scenery => Highlands.Paint(
            scenery.Sky("#020818", "#08244c", "#1c5878", "#2c7888", "#0c2c3c").Stars(150, 5, .4f)
                .Sun(.5f, .2f, .1f, "#f4ffe8"), "#7cb8c0", "#0c2438"),
    };

    /// <summary>
    /// A cell more than 1.6 times as wide as it is high gets the square instead, so the pearl isn't
    /// stretched. The usual 166 by 130 is only about 1.28 times as wide, so there the cell itself
    /// is used.
    /// </summary>
    public static readonly MachineSymbol Burning = new(
        (canvas, _, cell) => Pearl.Draw(canvas, cell.Width > 1.6f * cell.Height ? SymbolArt.Square : cell),
        "Starts the respins.");

    /// <summary>
    /// The order gives each symbol its id: FREE is 0, WILD 1, the pearl 2 and the rank 10 is 11.
    /// Moving or adding an entry means changing Bonus, DimShift and the tests for id 0 in
    /// ZarudArevov2.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZarudArevov2",
        Special(new("FREE", Motif.Emblem("mayan-pyramid", Material.PolishedGold), Masonry.Turquoise),
            new MachineFacts("ZarudArevov2").FreeSpins),
        Portrait(Motif.Emblem("aztec-calendar-sun", Material.PolishedGold).Zoomed(.98f, -.06f), Material.Ruby)
            .WithWord("WILD", Material.Ruby)
            with { Text = "Stands for all symbols but FREE and pearls." },
        Burning,
        Portrait(Motif.Icon("leopard").Zoomed(1.12f), Masonry.Turquoise),
        Portrait(Motif.Emblem("ceremonial-mask", Material.Jade).Zoomed(.98f), Material.Amber),
        Portrait(Motif.Emblem("sea-serpent", Material.Emerald).Zoomed(.98f), Material.Violet),
        Portrait(Motif.Emblem("parrot-head", Material.Ruby).Zoomed(.94f), Material.Sapphire),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    /// <summary>
    /// Shows the pearl first, then the mask and the pyramid, in the colours of Base.
    /// </summary>
    public static readonly MachineFace Face = new(
        "ZarudArevov2", Base, new Motif((canvas, box) => Pearl.Draw(canvas, box)),
        Motif.Emblem("ceremonial-mask", Material.Jade), Motif.Emblem("mayan-pyramid", Material.PolishedGold))
    {
        IsPortrait = true,
    };
}
