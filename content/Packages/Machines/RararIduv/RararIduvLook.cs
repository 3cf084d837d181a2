/*
 * Holds the sizes, themes, symbols and face of one machine as static values that other code reads.
 * The base theme carries the title, lettering and rank style, and the other two themes copy it and
 * replace only the cabinet and the background. The symbols are drawing callbacks that get a
 * canvas, a theme and a cell, so one set can be drawn in different themes and sizes. The
 * initializers run from top to bottom, so a value must stand below those it reads, as Free and
 * Dusk stand below Base.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>Candy Woods: by day in the base game, at dusk in a series, and by night in the free game.</summary>
internal static class RararIduvLook
{
    public static readonly MachineLayout Cells =
        new() { IsPortrait = true, Rows = 4, CellWidth = 117, CellHeight = 85, Gap = 2.75f };

    /// <summary>
    /// Repeats the width and height given in Cells, so a change to one needs the same change in the
    /// other.
    /// </summary>
    public static readonly SKSize Cell = new(117, 85);

    /// <summary>Three reels wide and four rows high.</summary>
    public static readonly SKSize Giant = new(356, 340);

    public static readonly CandyCabinet DuskCabinet =
        new(Material.Of("#ffc040"), Material.Violet) { Reels = ("#200828", "#481858") };

    public static readonly MachineTheme Base = new()
    {
        Title = "CANDY WOODS",
        Letters = new Lettering(Fonts.BubblegumSans, Sweets.Jelly) { Spacing = .1f, Finish = Sweets.DrawJellyLetters },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.TitanOne, Sweets.Sugar)
        {
            Style = new(Material.Pearl) { RimWidth = 5, Bevel = 14, Gloss = .35f, Depth = 4 },
        },
        Cabinet = new CandyCabinet(Sweets.Strawberry, Material.Ruby) { Reels = ("#300c34", "#702468") },
        Background = scenery => new CandyWood("#ffe0f0", "#e8a0e0", "#68d8a8", "#087868", "#00000000").Paint(scenery
            .Sky("#38a8f0", "#98e0f8", "#ffd8f0", "#ffb0d8", "#ffb0d8", "#ffb0d8")
            .Clouds(.05f, .34f, "#a0fff0fa", seed: 4)
            .Beams(.5f, .36f, 18, "#28ffffff")),
    };

    /// <summary>
    /// The copy is shallow: title, lettering, fonts and ranks are the same objects as in Base.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new CandyCabinet(Sweets.Mint, Material.Sapphire) { Reels = ("#0c1040", "#283090") },
        Background = scenery => new CandyWood("#7058c8", "#382880", "#206888", "#081838", "#60181060").Paint(scenery
            .Sky("#080830", "#242078", "#7848b8", "#7848b8", "#7848b8").Stars(150, 3)),
    };

    public static readonly MachineTheme Dusk = Base with
    {
        Cabinet = DuskCabinet,
        Background = scenery => new CandyWood("#ffb080", "#b04880", "#a04868", "#4a1830", "#40801840").Paint(scenery
            .Sky("#481868", "#d04880", "#ffb060", "#ffb060", "#ffb060").Clouds(.05f, .3f, "#70ffc8a0", seed: 7)),
    };

    /// <summary>In the order of their ids, from 6.</summary>
    public static readonly string[] RankNames = ["A", "K", "Q", "J", "10", "9"];

    public static readonly MachineSymbol Bonus = new((canvas, _, cell) =>
    {
        // The glow comes first so that the sweet lies on top of it.
        Rays.DrawGlow(canvas, SymbolArt.Middle, 90, SKColor.Parse("#ffd860"));
        // The size follows the cell's width up to a cap: 117 gives about 38.5, while 356 would
        // give 117 and is held at 82.
        Sweets.DrawBonbon(canvas, SymbolArt.Middle, Math.Min(82, cell.Width / 3.04f), Material.Amber, Material.Aqua);
    });

    /// <summary>
    /// A symbol's place is its id. Six symbols come before the ranks, so "A" gets 6 and "9" gets
    /// 11; putting another in front would shift the ranks.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RararIduv",
        [
            Still(Critter.Scatter), Still(Critter.Cupcake), Bonus, Still(Critter.Chick), Still(Critter.Hedgehog),
            Still(Critter.Snail),
            .. RankNames.Select(Rank),
        ]);

    public static readonly MachineFace Face = new(
        "RararIduv", Base, Bear.Portrait, Critter.Chick.Alone, Critter.Hedgehog.Alone)
    {
        IsPortrait = true,
    };

    /// <summary>
    /// The shorter side sets the size, so a critter fits a wide cell: 117 by 85 gives 85.
    /// </summary>
    private static MachineSymbol Still(Critter critter) =>
        new((canvas, theme, cell) =>
            Puppet.DrawStill(canvas, cell, Math.Min(cell.Width, cell.Height), critter.In(theme, cell.Size)));
}
