/*
 * Holds the looks and symbols that the machine, its pay table and its face share. Dusk and Night
 * are copies of Day that change just the reel colours and the background, so letters, fonts and
 * ranks are set once. ReelSet lists the symbols in the order by which other code picks them. The
 * fields are set from top to bottom when the class is first used, so one that reads another, as
 * Dusk reads Day, must stay below it.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>Lantern Stairs: a festival on the way up to a temple, by day, at dusk and by night.</summary>
internal static class VazevurEzoviriLook
{
    /// <summary>
    /// The base of the other themes. A change to the title, letters or ranks here shows in all
    /// three, and the keys of Faces have to match RankNames.
    /// </summary>
    public static readonly MachineTheme Day = new()
    {
        Title = "Lantern Stairs",
        Letters = new Lettering(
            Fonts.BerkshireSwash,
            new SolidStyle(Material.PolishedGold)
            {
                Rim = Festival.Vermilion,
                RimWidth = 3,
                Bevel = 5,
                OutlineWidth = 3,
                Depth = 4,
            })
        {
            IsMixedCase = true,
            Spacing = .03f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.BerkshireSwash, Material.Cream)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Ruby,
                ["K"] = Material.Amber,
                ["Q"] = Material.Rose,
                ["J"] = Material.Emerald,
                ["10"] = Material.Violet,
                ["9"] = Material.Ice,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 2, Bevel = 7, OutlineWidth = 3, Depth = 5 },
        },
        Cabinet = new TempleSteps(Festival.Vermilion) { Reels = ("#03202a", "#0c505c") },
        Background = scenery => new TempleHill("#fff4dc", "#6c9cb8", "#14fff0d0")
            .Paint(scenery.Sky("#1878c8", "#58b8e8", "#ffe8b8", "#ffd090", "#ffd090", "#ffd090")),
    };

    /// <summary>
    /// The nested "with" keeps the cabinet's steps and replaces its reel colours. The background is
    /// replaced as a whole, so nothing of the day's sky remains.
    /// </summary>
    public static readonly MachineTheme Dusk = Day with
    {
        Cabinet = Day.Cabinet with { Reels = ("#24062c", "#5c1858") },
        Background = scenery => new TempleHill("#ffb878", "#702860", "#58701840")
            .Paint(scenery.Sky("#38105c", "#d04860", "#ffb050", "#ff9040", "#ff9040", "#ff9040")
                .Glow(.5f, .3f, .6f, "#c0ffd070")),
    };

    public static readonly MachineTheme Night = Day with
    {
        Cabinet = Day.Cabinet with { Reels = ("#060824", "#1c2468") },
        Background = scenery => new TempleHill("#48549c", "#0c1034", "#a80a1040")
            .Paint(scenery.Sky("#03041c", "#101c58", "#38347c", "#201850", "#201850").Stars(130, 4)),
    };

    /// <summary>
    /// In the order of the last six symbols of ReelSet. BuildSymbolFigures adds 7 to the position
    /// here to find the picture of a rank.
    /// </summary>
    public static readonly string[] RankNames = ["A", "K", "Q", "J", "10", "9"];

    /// <summary>
    /// Sized by its box, so it suits any scale. In a box 100 high the lantern is centred at 38 and
    /// 66 high, so it spans 5 to 71 and leaves 29 free below.
    /// </summary>
    public static readonly Motif Lantern = new((canvas, box) => Festival.DrawHangingLantern(
        canvas, Shapes.Box(box.MidX, box.Top + box.Height * .38f, box.Width * .84f, box.Height * .66f),
        Festival.Vermilion));

    /// <summary>What a rank fills of its symbol: the cells are low, and the letters reach for their edges.</summary>
    public static readonly SKRect RankBox = Shapes.Box(90, 88, 190, 142);

    /// <summary>
    /// The order is a contract: 0 is FREE, 1 the wild, 2 the gold wild, 3 to 6 the pictures and 7
    /// to 12 the ranks. The figures and the pay table pick symbols by these numbers, so a new
    /// symbol in the middle would shift them all.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VazevurEzoviri",
        Special(
            new("FREE", Motif.Icon("red-envelope").Turned(-12).Zoomed(1.1f), Material.Violet),
            new MachineFacts("VazevurEzoviri").FreeSpins + " In free spins they win as many more."),
        Portrait(new Motif((canvas, box) => Festival.DrawIngot(canvas, Shapes.Box(box.MidX, 68, 170, 106))),
            Festival.Vermilion)
            .WithWord("WILD", Material.Jade) with { Text = "Stands for all symbols but FREE." },
        Portrait(WealthGod.Portrait.Zoomed(1.04f, -.11f), Material.Gold).WithWord("WILD", Festival.Vermilion)
            with { Text = "A wild that starts a cascade." },
        Portrait(new Motif(Festival.DrawDrum), Material.Sapphire),
        Portrait(Motif.Emblem("bamboo", Material.Emerald).Zoomed(1.1f), Material.Cream),
        Portrait(new Motif(Festival.DrawFan), Material.Violet),
        Portrait(Motif.Icon("peach"), Material.Jade),
        Large("A"),
        Large("K"),
        Large("Q"),
        Large("J"),
        Large("10"),
        Large("9"));

    public static readonly MachineFace Face =
        new("VazevurEzoviri", Night, WealthGod.Whole, Lantern, Lantern) { IsPortrait = true };

    /// <summary>
    /// The letters are taken from the theme passed in at drawing time, so the symbol itself is tied
    /// to no theme.
    /// </summary>
    private static MachineSymbol Large(string rank) =>
        new((canvas, theme, _) => theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, RankBox));
}
