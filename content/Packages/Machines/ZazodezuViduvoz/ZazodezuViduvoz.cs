/*
 * Assembles the whole machine from its parts: symbols, the normal and the free game, jackpots,
 * console, popups, particle effects and pay table. Build is the entry and calls one method for
 * each part; the other halves of this class supply the console and the popups. A symbol's id is
 * its position in ReelSet, and the symbol table, the bonus animations and the pay table's pages
 * all rely on that order. Prefix starts the keys under which animations, effects and pictures are
 * registered, while numbers in the rules' texts are read from Facts.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZazodezuViduvoz.ZazodezuViduvozLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>Comet Coffer. The jackpots and the captain are left of the window, and the console is above it.</summary>
internal sealed partial class ZazodezuViduvoz() : MachinePackageV1("ZazodezuViduvoz", Base)
{
    private const string Prefix = "rovav__zazodezuviduvoz__";
    /// <summary>
    /// Position of the comet in the reel set. It has to stay a constant, as the switch in
    /// BuildSymbols uses it as a pattern.
    /// </summary>
    private const int Bonus = 2;
    /// <summary>
    /// Middle of the column left of the window. The title, the jackpots and the captain all use it,
    /// so they move together.
    /// </summary>
    private const float LeftColumn = -540;

    protected override void Build()
    {
        BuildSymbols();
        // Both games share the layout and differ in their look and in what the captain does.
        MachineGame[] games = [Game("normal", Base, "drift"), Game("free", Free, "boost")];
        Screens(games);
        foreach (var game in games)
        {
            // The same settings go to both games. Column 0 excludes symbol 1, and the other
            // columns exclude nothing.
            Configuration(game, new()
            {
                JackpotsY = 0,
                Singles = [],
                Excluded = column => column == 0 ? [1] : [],
            });
        }
        // The jackpots are 250 high around y 67, so they end at 192, which leaves 14 below the
        // title: that is 84 high around 248 and starts at 206.
        Prefab(Jackpots(Theme, JackpotPlate.Steps(new Spot(LeftColumn, 67, 172, 250), 6)));
        JackpotMoments(
            new JackpotMatter("ringed-planet", "#90b0ff", JackpotFlow.Flying) { Guests = (Crew.Bust, Crew.Alien) },
            isPortrait: false, "major", "grand");
        BuildConsole();
        BuildPopups();
        BuildEffects();
        BuildPayTable();
    }

    /// <summary>
    /// The game's name becomes part of the name of its twinkling background, which keeps the two
    /// games' weather apart.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, string act) =>
        new(name, look, Window, Actor("captain", Crew.CaptainKey, act).Scaled(.66f).At(LeftColumn, -140))
        {
            Title = new(LeftColumn, 248, 160, 84),
            Behind = [Weather(name + "_twinkle", Glitter(1400, 600, 7))],
        };

    private void BuildSymbols()
    {
        // The braces are a format for the id, not an interpolation: symbol 2 gets a key that ends
        // in 02.
        var pictures = Symbols(Prefix + "symbol__{0:00}", Window, ReelSet);
        // The position in the list is the symbol's id. Ids without a case of their own get a plain
        // picture and no acts, so a symbol that is inserted or moved in ReelSet needs its case
        // moved as well.
        SymbolTable([.. pictures.Select((picture, id) => id switch
        {
            0 => new ReelSymbol(picture, "wall/win", "wall/land"),
            Bonus => new ReelSymbol(picture, "held/swell", "held/appear"),
            1 or 3 or 4 or 5 => new ReelSymbol(picture, "portrait/dance"),
            _ => new ReelSymbol(picture),
        })]);
        Figure(
            Prefix + "animation__bonus",
            new("bonus_settlement", "picture/win", pictures[Bonus]),
            new("bonus_one_by_one", "held/collect", pictures[Bonus]));

        // The comet's heart lies a little left of the cell's middle, and below it.
        Prefab(Node("bonustext").With(Label("coins", "", 94, 44, TextStyle.Button.At(37)).At(-5, -4)).Untouchable());
        Prefab(Prop("held", Window.CellWidth, Window.CellHeight, (canvas, box) =>
        {
            // The frame keeps 8 inside the cell, so the neon of neighbouring held comets does not
            // run together.
            using var field = Shapes.RoundRectangle(box.Shrink(8), 18);
            Neon.Draw(canvas, field, SKColor.Parse("#30e8ff"), 3.5f);
        }));
        foreach (string tier in JackpotPlate.FourTiers)
        {
            JackpotBadge($"{Prefix}base__jackpot_{tier}", tier, 5, 5);
        }
    }

    private void BuildEffects()
    {
        // Only the sprite of the embers is taken, to serve as the bright head of the flying line
        // below.
        var dust = Embers("#ffd060", 70, 70).Sprite;
        Effect(Prefix + "particle__fly", Glitter(150, 130, 40));
        Effect(Prefix + "particle__collect", Burst("#ffd060", 14));
        Effect(Prefix + "particle__collect_win", Burst("#ffd060", 24), CoinFountain(8));
        Effect(Prefix + "particle__respin_reset", Burst("#40e0ff", 30));
        // Two sets of particles under one key: four large specks that appear at once and last .6,
        // and a dense glitter around them.
        Effect(
            Prefix + "particle__collect_line",
            new Engine.ParticleData("head")
            {
                Sprite = dust,
                Bursts = [new(0, 4)],
                Life = new(.6f, .6f),
                Scale = new(3, 5),
            },
            Glitter(60, 60, 80));
    }

    private void BuildPayTable()
    {
        // The keys of the series are whole numbers in text form, and a tenth of each is the
        // multiple of the bet: 50 becomes 5, and a remainder is dropped. A missing entry or a key
        // that is no number stops the build here.
        var values = Facts.Data["series"]!["values"]!.AsObject()
            .Select(value => int.Parse(value.Key, null) / 10).ToList();

        // The comet's tail needs room beside a text.
        var major = new MachineSymbol(
            (canvas, look, cell) => SymbolArt.Draw(canvas, WithJackpot(Comet), look, cell.Shrink(16)), Comet.Text);
        // The first three pages cover each id once: 3 to 7, then 8 and above, then 0 and 1 with
        // the jackpot comet in place of id 2. When ReelSet changes, these ranges have to follow.
        PayTable(
            Window,
            Page("CREW AND CRAFT", ReelSet[3..8]),
            Page("LETTERS", ReelSet[8..]),
            Page("SPECIAL SYMBOLS", ReelSet[0], ReelSet[1], major),
            Page("COMET RESPINS", major with
            {
                Text = $"A comet carries {values.Min()} to {values.Max()} times the bet, or a jackpot. Six or more are "
                    + "held for three respins, and each new one brings the three back. When the respins end or the "
                    + "screen is full, every comet pays.",
            }),
            new PayTablePage("JACKPOTS", DrawJackpots),
            Page("THE COFFER", new MachineSymbol(
                (canvas, _, _) => Coffer.Draw(canvas, Shapes.Box(90, 90, 170, 130), hasStar: true))
            {
                Text = $"In every paid spin, 1/{Facts.Data["collectionDivisor"]} of what the comets on the reels are "
                    + $"worth goes into the coffer. After {Facts.Data["collectionSpins"]} spins with comets it opens "
                    + "and pays all that it holds.",
            }),
            Page("FREE SPINS", ReelSet[0] with
            {
                Text = $"Count the reels full of scatters:{Facts.FreeSpinsByReels}In free spins the fifth reel holds only "
                    + "comets, there are more wilds, and more spins can be won.",
            }),
            LinesPage($"{Facts.Lines.Length} LINES", Window));
    }

    private void DrawJackpots(SKCanvas canvas, SKRect area)
    {
        // The sentence keeps to the top 120 of the area, and the row of comets starts at 130, so
        // they cannot meet as long as the text fits.
        Prose.Draw(
            canvas,
            "A comet with a jackpot's name wins it if it is held in the respins. All four can be won at every bet.",
            area.Shrink(20) with { Bottom = area.Top + 120 },
            30);
        var tiers = Facts.Data["jackpots"]!.AsArray();
        // Each jackpot in the data gets a column of equal width, so the row adapts to their
        // number.
        foreach (var (tier, place) in tiers.Zip((area with { Top = area.Top + 130 }).Split(tiers.Count)))
        {
            SymbolArt.Draw(canvas, WithJackpot(Comet, $"{tier!["name"]}"), Theme,
                Shapes.Box(place.MidX, place.Top + 80, 160, 160));
            // A jackpot with a max shows a range, such as 10 to 20 x bet. Without one, only its
            // min is shown, as in 10 x bet.
            Prose.Draw(
                canvas,
                tier["max"] is { } most ? $"{tier["min"]} to {most} x bet" : $"{tier["min"]} x bet",
                Shapes.Box(place.MidX, place.Top + 190, place.Width - 8, 36),
                24);
        }
    }
}
