/*
 * Assembles the machine: Build makes the symbols, then the normal and free games with their
 * screens and reel rules, then the bars, effects, panels and pay table from the other methods of
 * the class. The symbol numbers declared at the top bind these steps together, since the sprites,
 * the symbol table, the excluded symbols and the pay table pages count by them. The super free
 * game gets only a background sprite here, not a game of its own. Colours and symbol art come from
 * the look class and NeonSigns.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Stars;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZaraDeVavivere.ZaraDeVavivereLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>Classic Stars. The reels stand left of the middle, between the casino's sign and the jackpots.</summary>
internal sealed partial class ZaraDeVavivere() : MachinePackageV1("ZaraDeVavivere", Base)
{
    private const string Keys = "rovav__zaradevavivere__";
    private const float ReelsX = -104;
    /// <summary>
    /// From here the constants number the symbols, each marking the start of a run that ends before
    /// the next: stars 4 to 8, high symbols 9 to 12, low ones 13 to 18. Moving one shifts slices in
    /// BuildSymbols, the reel rules and the pay table.
    /// </summary>
    private const int Wild = 3;
    private const int FirstStar = 4;
    private const int FirstHigh = 9;
    private const int FirstLow = 13;
    /// <summary>
    /// The mini games' own symbols begin here, with one wild per multiplier and then the plain
    /// ones. ReelSet must hold exactly 19 pictures for the numbers to meet.
    /// </summary>
    private const int FirstMini = 19;
    private const int SymbolCount = 29;

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games = [Game("normal", Base, NeonSigns.Red), Game("free", Free, NeonSigns.Green)];
        Screens(games);
        Sprite(
            Keys + "base__bg_superfree",
            Cells.Screen.Width,
            Cells.Screen.Height,
            canvas => Super.Background(new Scenery(canvas, Cells.Screen)));
        // Ordinary free games have wild jackpot symbols in place of the plain wild.
        Configure(games[0], absent: []);
        Configure(games[1], absent: [Wild]);
        // The first wild stands for that of the game whose reel it is on.
        Configuration(new MachineGame("minigame", Base, MiniCells), new ReelRules
        {
            Excluded = _ =>
                [.. Enumerable.Range(0, FirstMini), .. Enumerable.Range(FirstMini + 1, Multipliers.Length - 1)],
        });

        Prefab(JackpotBar());
        Prefab(StarBar());
        Prefab(MiniGames());
        BuildEffects();
        BuildPanels();
        JackpotMoments(Bolts, isPortrait: false, StarJackpots.Names("BOLTS", Multipliers));

        var pages = new StarPages(Facts, Theme, ReelSet, [.. Classics.Plain]);
        PayTable(Cells,
        [
            Page("SPECIALS", ReelSet[Wild], ReelSet[2], ReelSet[1], ReelSet[0]),
            Page("HIGH ROLLERS", ReelSet[FirstHigh..FirstLow]),
            Page("NEON SIGNS", ReelSet[FirstLow..]),
            .. pages.All,
            LinesPage("LINES", Cells),
        ]);
    }

    private void BuildSymbols()
    {
        // The braces are left for a later format, which writes two digits, so symbol 3 ends in 03.
        // Both sets use this key, and the second starts at FirstMini so that it does not overwrite
        // the first.
        const string key = Keys + "symbol__{0:00}";
        var main = Symbols(key, Cells, ReelSet);
        var mini = Symbols(
            key,
            MiniCells,
            [.. Multipliers.Select((words, game) => Classics.Wild(game, words)), .. Classics.Plain],
            FirstMini);
        // The position in this list is the symbol's number, so the slices must follow one another
        // without gap or overlap, with the mini game symbols last.
        SymbolTable(
        [
            .. main[..Wild].Select(picture => new ReelSymbol(picture, "held/win", "held/appear") { IsLifted = true }),
            new(main[Wild]),
            .. main[FirstStar..FirstHigh].Select(picture => new ReelSymbol(picture, "held/swell", "held/appear")),
            .. main[FirstHigh..FirstLow].Select(picture => new ReelSymbol(picture)),
            .. main[FirstLow..].Select(picture => new ReelSymbol(picture, "picture/sway")),
            .. mini.Select(picture => new ReelSymbol(picture, "held/collect")),
        ]);
    }

    /// <summary>
    /// The pylon's name includes the game's because its light differs, red or green; the star is
    /// the same in both. The star spans y 248 to 388 and the pylon's box ends at 296, so the star
    /// covers its empty top.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, SKColor light) => new(
        name,
        look,
        Cells,
        Node("background_frame").With(SideTubes("left", -1), SideTubes("right", 1)),
        Prop(name + "_pylon", 150, 520, (canvas, box) => NeonSigns.DrawPylon(canvas, box, light)).At(-466, 36),
        Swaying(Prop("neon_star", 140, 140, NeonSigns.DrawStar), 3, 3).At(-466, 318))
    {
        Title = null,
        Behind = [Weather(name + "_glitter", Glitter(1400, 300, 4)).At(0, 170)],
    };

    /// <summary>The game gives them their colour.</summary>
    private GameObject SideTubes(string name, int side)
    {
        (string Name, SKColor Light)[] colors =
            [("red", NeonSigns.Red), ("green", NeonSigns.Green), ("yellow", NeonSigns.Yellow)];
        // The three colours are made as sprites at once, though the picture starts with red; the
        // names carry side and colour.
        Sprite[] pictures =
        [
            .. colors.Select(color => Sprite(
                $"{Keys}base__bg_frame_{name}_{color.Name}", 64, 400, canvas =>
                    NeonSigns.DrawSteps(canvas, SKRect.Create(64, 400), side, color.Light))),
        ];
        // Stands 50 outside the edge of the reels, on the side given by the sign.
        return Picture("frame_" + name, pictures[0]).At(side * (Cells.Width / 2 + 50), 0);
    }

    /// <summary>
    /// With five multipliers, column 2 excludes stars 4, 5, 7 and 8 and keeps 6; symbols 19 to 28
    /// are left out as well. Columns count from 0, and absent adds whatever this game lacks.
    /// </summary>
    private void Configure(MachineGame game, int[] absent) => Configuration(game, new ReelRules
    {
        // Each reel has a star of its own, and the symbols of the mini games are on none.
        Excluded = column =>
        [
            .. absent,
            .. Enumerable.Range(FirstStar, Multipliers.Length).Where(star => star != FirstStar + column),
            .. Enumerable.Range(FirstMini, SymbolCount - FirstMini),
        ],
        Change = document =>
        {
            document.Remove("game_prefabs");
            // Has to match the name of the node that JackpotBar returns, under the machine's
            // prefix. The document must already have a UI section.
            document["UI"]!["jackpot_bar"] = Keys + "prefabs__jackpot_bar";
            document["UI"]!["offset_x"] = ReelsX;
        },
    });

    private void BuildEffects()
    {
        Effect(Keys + "particle__bonus_ptc", Burst("#80ffa0", 24));
        Effect(Keys + "particle__superbonus_ptc", Burst("#ffd040", 50));
        Effect(Keys + "particle__superbonus_titlet_ptc", Burst("#ffd040", 60), CoinFountain(20));
        // The rays stay still while the star turns. A full share turns it by 216 degrees, three
        // times 72, so a five-pointed star ends looking as it began and the loop shows no jump.
        Frames("star", Keys + "animation__star__star_{0}", 8, 140, 140, (canvas, share) =>
        {
            var box = SKRect.Create(140, 140);
            Rays.Draw(canvas, box.Center(), 70, 12, NeonSigns.Yellow);
            Layers.Turned(canvas, box.Center(), share * 216, () => NeonSigns.DrawStar(canvas, box));
        });
    }
}
