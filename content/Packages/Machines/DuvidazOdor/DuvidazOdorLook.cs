/*
 * Holds the shared look of the machine: the grid, the facts, the two themes, the symbols and the
 * face. The other classes read these static fields and don't build their own. Fields are set from
 * top to bottom, so one that uses another must stand below it: Free copies Base, and ReelSet takes
 * Wild, Fish and Facts. WildLimbs is worked out on each call and serves both the still picture of
 * the wild and its moving figure.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>Lion Parade: a shopping street on New Year's eve, at dusk and, in the free game, at midnight.</summary>
internal static class DuvidazOdorLook
{
    public static readonly MachineLayout Cells = new() { CellWidth = 154, CellHeight = 122, Y = -49 };

    public static readonly MachineFacts Facts = new("DuvidazOdor");

    /// <summary>
    /// Theme of the normal game, and also the one handed to the base class for the machine as a
    /// whole.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "LION PARADE",
        Letters = new Lettering(Fonts.BerkshireSwash, new SolidStyle(Material.PolishedGold)
        {
            Rim = Glaze.Vermilion.Darker(.1f),
            RimWidth = 6,
            Bevel = 6,
            OutlineWidth = 4,
            Depth = 6,
        })
        {
            IsMixedCase = true,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.BerkshireSwash, Material.Gold),
        Cabinet = new StreetGate(Glaze.Vermilion, Glaze.Yellow, Glaze.Peacock) { Reels = ("#04162c", "#0c4c70") },
        Background = scenery => Street.Paint(scenery, Street.Dusk),
    };

    /// <summary>
    /// Only the gate and the background change; title, letters, fonts and ranks come from Base, so
    /// an edit there reaches both games.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new StreetGate(Material.Violet.Darker(.1f), Glaze.Yellow,
            Material.Violet.Darker(.14f)) { Reels = ("#14042c", "#4c1478") },
        Background = scenery => Street.Paint(scenery, Street.Midnight),
    };

    /// <summary>
    /// The limbs are measured for a cell of CellHeight, so that height is passed along with the
    /// cell to draw in. The lambda asks for them when it draws, not when the field is set.
    /// </summary>
    public static readonly MachineSymbol Wild =
        new((canvas, _, cell) => Puppet.DrawStill(canvas, cell, Cells.CellHeight, WildLimbs));

    /// <summary>
    /// A fixed square of 88 around the middle of the cell, which doesn't grow with the cell.
    /// </summary>
    public static readonly MachineSymbol Fish =
        new((canvas, _, cell) => Koi.Pair.Draw(canvas, Shapes.Square(cell.Center(), 88)));

    /// <summary>
    /// The position is the symbol's id: 0 the drum, 1 the wild, 2 the fish, 3 to 6 the portraits, 7
    /// to 11 the dishes. The symbol table, the pay table and the numbering of the patterns count on
    /// this order.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "DuvidazOdor",
        Special(new SpecialSymbol("FREE", Props.Drum, Glaze.Vermilion, SymbolStage.Light),
            $"{Facts.FreeSpins} Pays anywhere."),
        Wild with { Text = "Stands for all but drums and fish." },
        Fish with { Text = "Six or more win a respin each." },
        Portrait(Props.Greens.Zoomed(.92f), Glaze.Peacock),
        Portrait(Props.Cymbals.Zoomed(1.02f), Material.Violet),
        Portrait(Props.Crackers.Zoomed(.92f), Material.Amber),
        Portrait(Props.Lantern.Zoomed(.98f), Material.Emerald),
        Dish("steaming-bowl"),
        Dish("dumpling"),
        Dish("teacup-without-handle"),
        Dish("fortune-cookie"),
        Dish("tangerine"));

    public static readonly MachineFace Face = new("DuvidazOdor", Base, Lion.Golden.Face, Props.Drum, Koi.Pair);

    /// <summary>The lion looks out of his tile; measured from the middle of a cell.</summary>
    public static Limb[] WildLimbs
    {
        get
        {
            // The tile is 148 by 116, 3 short of the cell on each side. The word's lower edge is
            // at 53.5, still within the tile's 58.
            var tile = Shapes.Box(0, 0, Cells.CellWidth - 6, Cells.CellHeight - 6);
            var word = Shapes.Box(0, 37, 116, 33);
            // Tile, head and word stand in this order so that the word lies over the lion's chin.
            // The head comes without a body, so limbs that hung from it get no parent.
            return
            [
                new Limb("tile", tile, canvas => Base.Cabinet.DrawTile(canvas, tile, Glaze.Vermilion, () => { })),
                .. Lion.Golden.Head.Select(limb => limb.Placed(.42f, 0, 30))
                    .Select(limb => limb.Parent == "body" ? limb with { Parent = null } : limb),
                new Limb("word", word,
                    canvas => Base.LoudWords(Glaze.Vermilion).DrawByInk(canvas, "WILD", word, arch: -.08f)),
            ];
        }
    }

    /// <summary>A low symbol: something to eat at the stalls.</summary>
    private static MachineSymbol Dish(string icon) =>
        new((canvas, _, _) => Motif.Icon(icon).Draw(canvas, SymbolArt.Square.Shrink(22)));
}
