/*
 * Gathers what gives this machine its look: cell layout, day and bonus themes, symbols, face and
 * super game scenery. Winter supplies the snow, firs and village that all the scenes share, and
 * ClassicArt makes the star symbols. Static fields are initialised from top to bottom, so
 * Multipliers and Classics have to stand above ReelSet and Face, and Base above Free and Face, or
 * the later ones would read null.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.Stars;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>Tinsel Stars: a snowed-in village on Christmas Eve, at dawn, and under the northern lights.</summary>
internal static class RozovavarEzedivoLook
{
    public static readonly MachineLayout Cells = new() { CellWidth = 128, CellHeight = 124, Gap = 5, Y = -30 };

    /// <summary>What the wilds of each mini game multiply by.</summary>
    public static readonly string[] Multipliers = ["1x", "2x", "3x", "5x", "2·3·5x"];

    /// <summary>
    /// Made once and shared: ReelSet takes its star symbols from here and Face its star, so a
    /// change of material shows in both.
    /// </summary>
    public static readonly ClassicArt Classics = new(
        Winter.Snow,
        [Material.Aqua, Material.Emerald, Material.Violet, Material.Ruby, Material.Amber],
        [Material.Ruby, Material.Emerald],
        [Material.Rose, Material.Amber, Material.Sapphire]);

    /// <summary>
    /// The background is a function that runs when a scenery is handed in, and its calls paint from
    /// back to front. The sleigh has to follow the sun, at the same .85 and .2, to be seen against
    /// it; the clouds after it may cover both.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "TINSEL STARS",
        Letters = new Lettering(Fonts.MountainsOfChristmas, new SolidStyle(Winter.Snow))
        {
            IsMixedCase = true,
            Spacing = .08f,
            Finish = Winter.FinishLetters,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(
            Fonts.Chewy,
            null) { Style = new(Material.Pearl) { Bevel = 9, Depth = 5, OutlineColor = SKColor.Parse("#061030") } },
        Cabinet = new FirGarlands(Material.Ruby) { Reels = ("#081438", "#1c408c") },
        Background = scenery => Winter.Village(
            scenery.Sky("#040a30", "#123078", "#3c78c8", "#a8d0f8").Stars(240, 4).Clouds(.04f, .5f, "#70b8d8ff", 3)
                .Sun(.85f, .2f, .06f, "#fff8e0").Paint(Winter.DrawSleigh)
                .Cloud(.79f, .33f, .3f, "#e0f0ff", "#5880c0").Cloud(.93f, .28f, .24f, "#d0e4ff", "#4870b4")
                .Cloud(.13f, .2f, .3f, "#c0d8f8", "#3c64ac"),
            "#284890", "#d0e4ff", "#6080c8"),
    };

    /// <summary>
    /// A copy of Base with only the cabinet and background replaced, so title, fonts and ranks
    /// follow any change made there.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new FirGarlands(Material.Ruby) { Reels = ("#28041c", "#701848") },
        Background = scenery => Winter.Village(
            scenery.Sky("#482888", "#c85898", "#ffa878", "#ffe8b0").Clouds(.05f, .45f, "#70ffe0d0"), "#8858a0",
            "#ffe8e8", "#b888c0"),
    };

    /// <summary>
    /// The multipliers become one star symbol each, with their index as the game number: "1x" is
    /// game 0 and "2·3·5x" is game 4. Reordering Multipliers therefore changes which game a star
    /// belongs to.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RozovavarEzedivo",
        [
            Special(
                new SpecialSymbol("FREE", Winter.Tree.Zoomed(1.2f, -.02f), Material.Rose),
                new MachineFacts("RozovavarEzedivo").FreeSpins),
            Special(
                new SpecialSymbol("JACKPOT", Motif.Icon("fire").Zoomed(1.05f, -.04f), Material.Ruby),
                "Three or more pay anywhere."),
            Special(
                new SpecialSymbol("WILD", Motif.Icon("fire").Zoomed(1.05f, -.04f), Material.Violet),
                "A jackpot symbol that is wild too."),
            Special(
                new SpecialSymbol("WILD", "wrapped-gift", Material.Sapphire, SymbolStage.Tile),
                "Stands for every symbol that pays on a line."),
            .. Multipliers.Select((words, game) => Classics.StarSymbol(game, words)),
            .. RozovavarEzedivoCast.Symbols,
            .. ((string[])["A", "K", "Q", "J", "10", "9"]).Select(SnowedRank),
        ]);

    /// <summary>
    /// The star 3 with "5x" repeats the fourth entry of Multipliers by hand, so keep the two in
    /// step.
    /// </summary>
    public static readonly MachineFace Face = new(
        "RozovavarEzedivo", Base, Folk.Bust(Folk.Santa()), Winter.Tree,
        Classics.Star(3, "5x"));

    /// <summary>
    /// Uses the same village as Base and Free, recoloured; the aurora is painted into the sky
    /// first, so hills and firs stand before it.
    /// </summary>
    public static void DrawSuperGame(Scenery scenery) =>
        Winter.Village(
            scenery.Sky("#020818", "#062838", "#0c5860", "#48b8a0").Stars(200, 7).Paint(Winter.DrawAurora),
            "#0c4858",
            "#c0f8e8",
            "#388898");

    private static MachineSymbol SnowedRank(string rank) => new((canvas, theme, _) =>
    {
        // The finishing function captures this variable, not the copy that is drawn, so it sees
        // the style after the king has been turned to gold. Without that the snowed-in K would be
        // drawn in the theme's own material.
        var letters = theme.Ranks.LettersOf(rank);
        // A blue king would be lost on the blue reels.
        letters = rank == "K" ? letters with { Style = letters.Style with { Face = Material.Gold } } : letters;
        (letters with { Finish = (target, shape) => Winter.DrawSnowedIn(target, shape, letters.Style) })
            .DrawByInk(canvas, rank, Shapes.Box(90, 90, 140, 124));
    });
}
