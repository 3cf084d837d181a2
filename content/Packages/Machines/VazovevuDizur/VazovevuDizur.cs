/*
 * Puts the whole machine together: Build runs once through symbols, screens, settings, jackpots,
 * hearts, chains, both special games and the pay table. The normal and free games are made by Game
 * and share one layout; the respin series borrows the normal game under another name and differs
 * in its settings. Symbol ids tie the steps together, since the keys, the symbol table and the
 * excluded lists all count on the same numbers.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VazovevuDizur.VazovevuDizurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

/// <summary>
/// Ruby Padlock's screen. The jackpots are tags in the left alcove, and a padlock swings in the right one.
/// </summary>
internal sealed partial class VazovevuDizur() : MachinePackageV1("VazovevuDizur", Base)
{
    private const string Prefix = "rovav__vazovevudizur__";
    /// <summary>
    /// The id is written with two digits, so id 1 gives a key that ends in _01 and id 13 one that
    /// ends in _13.
    /// </summary>
    private const string SymbolKey = Prefix + "symbol__vazovevudizur_{0:00}";
    /// <summary>
    /// The alcoves mirror each other: the jackpots stand at minus this value and the swinging
    /// padlock at plus.
    /// </summary>
    private const float SideX = 556;
    private const int WildId = 1;
    /// <summary>
    /// This id and the next follow from the order in BuildSymbols, where red and gold come right
    /// after ReelSet[2..]. For red to be 12, ReelSet must hold 12 symbols, 0 to 11. Adding one
    /// there means raising both.
    /// </summary>
    private const int RedId = 12;
    private const int GoldId = 13;

    private static readonly MachineLayout Layout = new() { RowsFromBottom = true, CellHeight = 138, Y = 3 };

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games = [Game("normal", Base, "#ffd890"), Game("free", Free, "#a0d8ff")];
        Screens(games);
        // The list names what may not appear: all ids from 0 to 13 except those on the column's
        // own strip. The free game does the same with its own strips.
        Configure(games[0], column => [.. Enumerable.Range(0, GoldId + 1).Except(Facts.SymbolsOn("reels", column))]);
        Configure(games[1],
            column => [.. Enumerable.Range(0, GoldId + 1).Except(Facts.SymbolsOn("freeReels", column))]);

        // Keys and wilds are too large or too bright to pass by on single cells.
        Configure(games[0] with { Name = "respin" }, _ => [0, WildId, RedId, GoldId]);
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(RedHeart, "#ff5070", JackpotFlow.Rising) { Guests = (Padlock, Padlock) },
            isPortrait: false, JackpotPlate.FourTiers);
        BuildDiamonds();
        BuildChains();
        BuildRespins();
        BuildFreeGame();
        BuildPayTable();
    }

    private MachineGame Game(string name, MachineTheme look, string glints) => new(name, look, Layout,
        Swaying(Prop("charm", 96, 330, (canvas, box) =>
        {
            // The chain ends at 226. The padlock's size comes to 84, which puts the crown of its
            // shackle near 220, so the chain reaches through it and the lock seems to hang. Moving
            // either one means moving both.
            using var chain = Shapes.Sag(new SKPoint(box.MidX, 0), new SKPoint(box.MidX, 226), 0);
            Tubes.DrawChain(canvas, chain, 13, Material.Gold);
            Jewels.DrawPadlock(canvas, new SKRect(6, 206, 90, 324));
        }), 2.5f, 5).At(SideX, 306))
    {
        Behind = [Weather("glints_" + name, Embers(glints, 1280, 460, 5))],
    };

    /// <summary>
    /// Both reel games and the series pass through here. The change to the document depends on the
    /// name, so the copy of the normal game must be called respin to get it.
    /// </summary>
    private void Configure(MachineGame game, Func<int, int[]> excluded) => Configuration(game, new()
    {
        HasCells = true,
        JackpotsY = 0,
        Excluded = excluded,
        Change = document =>
        {
            // The series keeps the pictures of the game that it interrupts.
            if (game.Name == "respin")
            {
                foreach (string part in (string[])["background", "play_frame"])
                {
                    // The indexer with an exclamation mark expects the UI section, and below also
                    // spin_background, to be there already; a missing one would throw.
                    document["UI"]![part] = "";
                }
                document["UI"]!["spin_background"]!["image"] = "";
            }
        },
    });

    private void BuildSymbols()
    {
        var pictures = Symbols(SymbolKey, Layout, [ReelSet[0]]);
        // The wild is as tall as the whole reel and not one cell, so it is made apart from the
        // other symbols.
        var wild = Symbol(string.Format(null, SymbolKey, WildId), Layout.CellWidth, Layout.Height, ReelSet[WildId]);
        var others = Symbols(SymbolKey, Layout, [.. ReelSet[2..], Red, Gold], firstId: 2);
        // The rows stand in the order of their ids: 0, then the wild as 1, then the others from 2.
        // Keep that order when adding a symbol.
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(wild, "picture/idle") { Rows = Layout.Rows },
            .. others.Select(picture => new ReelSymbol(picture)),
        ]);
        Figure(Prefix + "animation__wild", Acts(
            """
            part body  wild
            part shine wild add
            part star1 sparkle add @-58,-150
            part star2 sparkle add @60,-20
            part star3 sparkle add @-50,140
            anim appear 2
              body.scale  0:1 .12:.94 .26:1.06~out .4:1 .5:1.04~out .62:1 1:1
              shine.scale 0:1 .12:.94 .26:1.06~out .4:1 .5:1.04~out .62:1 1:1
              shine.alpha 0:0 .26:.55 .42:0 .5:.35 .66:0
              star1.scale .1:0 .2:1.4 .34:0
              star2.scale .24:0 .34:1.5 .5:0
              star3.scale .4:0 .5:1.4 .66:0
            """,
            [("wild", wild)],
            "wild_appear:appear"));
    }

    private void BuildJackpots()
    {
        Prefab(Jackpots(Theme, JackpotPlate.Steps(new Spot(-SideX, -26, 156, 372), 16)));
        // The cord runs down to 60 and the plaque starts at 58, so the plaque, drawn later, hides
        // the cord's end. The words are centred on the plaque's middle, at 85.
        Sprite(Prefix + "base__item_line_243", 156, 160, canvas =>
        {
            using var cord = Shapes.Sag(new SKPoint(78, 2), new SKPoint(78, 60), 0);
            Tubes.DrawChain(canvas, cord, 9, Material.Gold);
            Plaque.DrawDark(canvas, SKRect.Create(12, 58, 132, 54), Cuts.Notched(10), Material.Gold, 4, Black);
            Theme.PlainWords.Draw(canvas, "243 WAYS", SKRect.Create(26, 74, 104, 22));
        });
    }

    private void BuildPayTable()
    {
        // The pays are read from the game's data and joined with commas, the last one with "or":
        // 2, 10 and 50 would read "2, 10 or 50". An empty list would throw at keyPays[^1].
        string[] keyPays = [.. Facts.Data["scatterPays"]!.AsObject().Select(pay => $"{pay.Value}")];
        PayTable(Layout,
            Page("Jewels", ReelSet[3..7]),
            Page("Stones", ReelSet[7..]),
            Explain("243 Ways", ReelSet[3], MachineFacts.WaysRule),
            Explain("The Padlock", TallWild, ReelSet[WildId].Text
                + " When it takes part in a win, it slides into full sight and pays "
                + "on all three rows."),
            Explain("Chained Hearts", Red, "Three or more hearts in a row slide together, are chained, and win one "
                + "respin each. Any heart that lands stays and brings the respins back."),
            Explain("Growing Hearts", Red.Beside(Red), "Hearts that touch the chain join it. Each time that happens, "
                + "all hearts of the chain grow by one total bet. Others pay nothing until the chain reaches them."),
            Explain("Fifteen Hearts", Red,
                "A full board adds two more total bets to every heart. In the end all hearts of the chain are paid."),
            Explain("Golden Hearts", Gold, "One that helps to start the chain wins its jackpot as well.\n"
                + $"In total bets: {Facts.Jackpots}."),
            Explain("Free Spins", ReelSet[0], $"Keys anywhere: {Facts.FreeSpins} They also pay "
                + $"{string.Join(", ", keyPays[..^1])} or {keyPays[^1]} total bets. Free spins bring many more hearts, "
                + "and more keys win more of them."));
    }

    /// <summary>
    /// Draws the wild in a box 1.05 times the cell's height and .42 of it wide, so it keeps the
    /// tall form that it has on the reels and stands out a little above and below.
    /// </summary>
    private static MachineSymbol TallWild => new((canvas, theme, cell) =>
    {
        var box = Shapes.Box(cell.MidX, cell.MidY, cell.Height * .42f, cell.Height * 1.05f);
        SymbolArt.Draw(canvas, ReelSet[WildId], theme, box);
    });

    /// <summary>
    /// Works on a copy of the symbol, with its pays emptied and its text replaced, so the one on
    /// the reels keeps its own.
    /// </summary>
    private PayTablePage Explain(string title, MachineSymbol symbol, string text) =>
        Page(title, symbol with { Pays = [], Text = text });
}
