/*
 * Gathers the drawing data of one machine: cell layouts, three themes, the reel symbols, the icon
 * face and the look of its jackpot bolts. Free and Super are copies of Base with a few parts
 * replaced, and the jackpot and wild symbols draw with the theme passed to them, so they follow a
 * change of theme. Static fields initialize from top to bottom, so Multipliers, Classics and Base
 * have to stay above the fields that read them.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.Stars;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>Classic Stars: a casino of neon and black glass.</summary>
internal static class ZaraDeVavivereLook
{
    public static readonly MachineLayout Cells = new() { CellWidth = 140, CellHeight = 128, Gap = 4, Y = -26 };

    public static readonly MachineLayout MiniCells = new() { Columns = 3, CellWidth = 132, CellHeight = 92, Gap = 4 };

    /// <summary>What the wild of each mini game multiplies by.</summary>
    public static readonly string[] Multipliers = ["1x", "2x", "3x", "5x", "10x"];

    /// <summary>
    /// ReelSet and Face call this while they initialize; declared below them, it would still be
    /// null at that point.
    /// </summary>
    public static readonly ClassicArt Classics = new(
        Material.Gold,
        [Material.Sapphire, Material.Emerald, Material.Violet, Material.Amber, Material.Ruby],
        [Material.Ruby, Material.Sapphire],
        [Material.Violet, Material.Emerald, Material.Ebony]);

    public static readonly MachineTheme Base = new()
    {
        Title = "CLASSIC STARS",
        Letters = NeonSigns.Letters,
        WordFont = Fonts.Righteous,
        Ranks = new RankStyle(Fonts.Righteous, Material.Gold),
        Cabinet = new NeonTubes(NeonSigns.Red) { Reels = ("#030106", "#1c0a20") },
        Background = new StarHall("#58040c", NeonSigns.Red, NeonSigns.Yellow).Paint,
    };

    /// <summary>
    /// Letters, fonts and ranks come from Base through the copy, so a change there reaches this
    /// theme too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new NeonTubes(NeonSigns.Green) { Reels = ("#010604", "#06241e") },
        Background = new StarHall("#03402c", NeonSigns.Green, NeonSigns.Blue).Paint,
    };

    /// <summary>
    /// Keeps the red tubes of Base and changes the hall alone.
    /// </summary>
    public static readonly MachineTheme Super =
        Base with { Background = new StarHall("#805008", NeonSigns.Yellow, SKColors.White).Paint };

    public static readonly MachineSymbol Dollar =
        new((canvas, _, _) => Dollars.DrawByInk(canvas, "$", SymbolArt.Square.Shrink(14)));

    /// <summary>
    /// The entries carry no number of their own, so their order matters. Counted from zero, the
    /// five multipliers fill places 4 to 8, with game 0 as "1x" and game 4 as "10x", and the seven
    /// follows at 9. A sixth multiplier would push the seven and everything after it one place
    /// down.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZaraDeVavivere",
        [
            Special(
                new SpecialSymbol("FREE", Motif.Word("$", Dollars).Zoomed(1.05f, -.04f), Material.Emerald),
                new MachineFacts("ZaraDeVavivere").FreeSpins),
            Jackpot("JACKPOT", Material.Ruby) with { Text = "Three or more pay anywhere." },
            Jackpot("WILD", Material.Violet) with { Text = "A jackpot symbol that is wild too." },
            new(DrawWild, "Stands for every symbol that pays on a line."),
            .. Multipliers.Select((words, game) => Classics.StarSymbol(game, words)),
            Portrait(
                new Motif(
                    (canvas, box) => Classics.DrawSeven(canvas, Shapes.Box(box.MidX, box.MidY - 2, 112, 112),
                        Material.Ruby)),
                Material.Amber),
            Portrait(Motif.Icon("gem-stone").Zoomed(.8f), Material.Sapphire),
            Portrait(Motif.Icon("bell").Zoomed(.8f), Material.Rose),
            Portrait(Motif.Icon("game-die").Zoomed(.8f), Material.Aqua),
            new((canvas, _, _) => NeonSigns.DrawCherries(canvas)),
            NeonSigns.Outline(NeonSigns.Glass, "#ffb020"),
            NeonSigns.Outline(Shapes.Spade, "#a060ff"),
            NeonSigns.Outline(Shapes.Heart, "#ff40a0"),
            NeonSigns.Outline(NeonSigns.Club, "#28e070"),
            NeonSigns.Outline(NeonSigns.Diamond, "#28b8ff"),
        ]);

    /// <summary>
    /// Uses the same game index and words as the last entry of Multipliers, so the star on the icon
    /// matches the one on the reels.
    /// </summary>
    public static readonly MachineFace Face = new(
        "ZaraDeVavivere",
        Base,
        Classics.Star(4, "10x"),
        new Motif((canvas, box) => Classics.DrawSeven(canvas, box.Shrink(box.Width * .14f), Material.Ruby)),
        Motif.Word("$", Dollars));

    /// <summary>Nothing beside the number of bolts may be read as another number.</summary>
    public static JackpotMatter Bolts => new("high-voltage", "#ffc040", JackpotFlow.Flying)
    {
        Guests = (
            new Motif(NeonSigns.DrawStar),
            new Motif((canvas, box) => Ornament.Draw(canvas, "crown", box, Material.Gold))),
    };

    /// <summary>
    /// Being a property, this makes a new lettering at each read, so field initializers above it
    /// can use it without regard to order.
    /// </summary>
    private static Lettering Dollars =>
        new(
            Fonts.TitanOne,
            new SolidStyle(Material.PolishedGold) { Rim = Material.Emerald.Darker(.2f), RimWidth = 4, Bevel = 7,
                Depth = 4 });

    /// <summary>A bolt of gold before a ring of bulbs.</summary>
    private static MachineSymbol Jackpot(string word, Material color) => new((canvas, theme, cell) =>
    {
        // The steps below paint from back to front: rays, medallion, lamps, bolt, word.
        var middle = new SKPoint(90, 84);
        using var ring = Shapes.Circle(middle, 68);
        using var bolt = Shapes.Stretch("M46 0H92L62 38H90L18 100L38 54H10Z", Shapes.Box(92, 70, 92, 124));
        Rays.Draw(canvas, middle, 90, 16, color.ColorAt(.6f));
        theme.Cabinet.DrawMedallion(canvas, middle, 80, color);
        // The step belongs to the radius of the ring: its length is 2π × 68, about 427, which is
        // 16 × 26.7, so the lamps close the circle evenly. Another radius needs another step.
        Garland.DrawLamps(canvas, ring, 4.5f, 26.7f, Material.Gold);
        Solid.Draw(
            canvas, bolt, new SolidStyle(Material.PolishedGold) { Bevel = 9, Depth = 4, Glow = NeonSigns.Yellow });
        // Longer words need the width: "JACKPOT" has seven letters and gets the whole cell, while
        // "WILD" has four and gets the cell shrunk by 14.
        SymbolArt.DrawWord(canvas, theme, cell.Shrink(word.Length > 4 ? 0 : 14), word, color.Darker(.2f));
    });

    /// <summary>
    /// The plaque follows the size of the cell, but the crown and the word stand at fixed heights.
    /// The crown ends at 56 + 35 = 91 and the word begins at 124 - 31 = 93, so a taller crown or
    /// word would make them overlap.
    /// </summary>
    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        var tile = cell.Shrink(5);
        Plaque.Draw(
            canvas, tile, theme.Cabinet.Cut, Material.Gold, 7, () => Plaque.FillWithRays(canvas, tile, Material.Rose));
        Ornament.Draw(canvas, "crown", Shapes.Box(90, 56, 96, 70), Material.Gold);
        theme.LoudWords(Material.Violet.Darker(.2f)).DrawByInk(
            canvas, "WILD", Shapes.Box(90, 124, tile.Width - 22, 62));
    }
}
