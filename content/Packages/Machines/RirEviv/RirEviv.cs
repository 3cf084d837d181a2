/*
 * Assembles the machine: symbols, two games, jackpots, panels and pay table. Build runs the steps
 * and starts with BuildSymbols, because the ids it returns tell each game's configuration which
 * symbols to keep off a reel. The normal and the free game share one layout and differ in theme,
 * dance and falling notes. The art comes from RirEvivLook and Wallet, the rules from Facts, and
 * the base class's helpers register the results. Symbol ids are places in ReelSet and in the
 * symbol table, so those orders have to change together.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RirEviv.RirEvivLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RirEviv;

/// <summary>
/// Plump Wallet. The jackpots are cards in the wallet's left flap, and its owner dances on the right.
/// </summary>
internal sealed partial class RirEviv() : MachinePackageV1("RirEviv", Base)
{
    private const string Prefix = "rovav__rireviv__";
    private const string DancerKey = Prefix + "animation__dancer";
    private const int MysteryId = 30;
    private const int MostWealth = 4;
    /// <summary>
    /// Shared by the leather flap and the jackpot cards, which keeps the cards in their slots when
    /// it changes.
    /// </summary>
    private const float CardsX = -528;

    private static readonly MachineLayout Layout =
        new() { Rows = 4, CellWidth = 156, CellHeight = 116, Gap = 2, Y = 4 };
    private static readonly Spot TitleSpot = new(0, 261, 340, 52);
    /// <summary>
    /// The order counts: it sets the order in which the cards are handed to the column, and the
    /// strip takes the first three, grand, major and maxi, for its combined prizes.
    /// </summary>
    private static readonly string[] Tiers = ["grand", "major", "maxi", "minor", "mini"];

    /// <summary>
    /// Drawn at the first use and then kept, so both games let the same sprite fall.
    /// </summary>
    private Sprite Note =>
        field ??= Sprite(Texture("note"), 108, 60, canvas => Money.DrawNote(canvas, new SKPoint(54, 30), 100, 0));

    protected override void Build()
    {
        int[] ids = BuildSymbols();
        Character(DancerKey, Wallet.DancerActs, Wallet.Dancer);
        MachineGame[] games = [Game("normal", Base, "strut", 1.2f), Game("free", Free, "party", 3)];
        Screens(games);
        foreach (var game in games)
        {
            // A column's excluded symbols are all known ids minus those that the facts list for
            // that reel. The dark copies and the mystery wallet are among the ids, so they are
            // excluded too wherever the facts don't list them. The name "free" selects the reel
            // list; any other name gets the normal one.
            Configuration(game, new()
            {
                HasCells = true,
                JackpotsY = 0,
                Singles = [0, MysteryId],
                Excluded = column =>
                    [.. ids.Except(Facts.SymbolsOn(game.Name == "free" ? "freeReels" : "reels", column))],
            });
        }
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(
                new Motif((canvas, box) => Money.DrawNote(canvas, box.Center(), box.Width * .9f, -14)), "#ffe070",
                JackpotFlow.Falling)
            {
                Guests = (Wallet.Bust, Diamond),
            },
            isPortrait: false,
            Tiers);
        BuildEffects();
        BuildPanels();
        BuildPick();
        BuildStrip();
        FreeGamePanels("MORE WILDS, NO TENS OR NINES");
        BuildPayTable();
    }

    private static void DrawFlap(SKCanvas canvas, SKRect box, MachineTheme look)
    {
        // The cast demands a theme whose cabinet is a Billfold, as both themes here have; another
        // cabinet would throw. The flap takes its colour from it and so changes with the game.
        var leather = ((Billfold)look.Cabinet).Leather;
        Money.DrawPatch(canvas, box.Shrink(8), leather.Darker(.12f), 26, 7);
        // One slot for each tier, with a strip of leather along its lower edge, 14 up and 13 high,
        // like the lip of a card pocket.
        foreach (var slot in SKRect.Inflate(box, -20, -22).Split(1, Tiers.Length))
        {
            Piece.Draw(canvas, SKRect.Create(slot.Left, slot.Bottom - 14, slot.Width, 13), leather, 5, 6);
        }
    }

    /// <param name="act">What the wallet beside the reels does.</param>
    /// <param name="notes">How many banknotes start to fall each second.</param>
    private MachineGame Game(string name, MachineTheme look, string act, float notes) => new(name, look, Layout,
        Prop(name + "_flap", 216, 504, (canvas, box) => DrawFlap(canvas, box, look)).At(CardsX, 0),
        Actor("dancer", DancerKey, act).Scaled(.84f).At(530, -166))
    {
        Title = TitleSpot,
        Behind = [Weather(name + "_notes", Drifting(Note, 240, 400, notes)).At(540, 260)],
    };

    /// <returns>The ids of all symbols.</returns>
    private int[] BuildSymbols()
    {
        const string key = Prefix + "symbol__rireviv_{0:00}";
        // ReelSet has 13 symbols, so these are ids 0 to 12. The dark copies leave out scatter,
        // wild and wallet and continue at 13 with ten more, up to 22: the copy of symbol 3 is 13,
        // of symbol 12 it is 22.
        var pictures = Symbols(key, Layout, ReelSet);

        // In a series the other symbols pass in the dark, so that the wallets stand out on the light lining.
        var dark = Symbols(key, Layout, firstId: ReelSet.Length, symbols: ReelSet[3..].Select(symbol =>
            new MachineSymbol((canvas, _, cell) =>
            {
                canvas.DrawColor(Money.Cognac.Darkest);
                Money.DrawPatch(canvas, cell.Shrink(2), Money.Cognac.Darker(.5f), 14, 7);
            }).With((canvas, look, cell) => symbol.Faint().AsMotif(look).Draw(canvas, cell.Shrink(20)))));
        // A row's place is its id unless it names one, so the rows must follow the pictures: three
        // special symbols, four portraits, six ranks, ten dark copies. The mystery wallet comes
        // last with its own id and reuses the wallet's picture.
        ReelSymbol[] table =
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(pictures[1], "held/swell"),
            new(pictures[2], "held/swell", "held/appear"),
            .. pictures[3..7].Select(picture => new ReelSymbol(picture, "portrait/dance")),
            .. pictures[7..].Select(picture => new ReelSymbol(picture, "paper/dance")),
            .. dark.Select(picture => new ReelSymbol(picture)),
            new(pictures[2], "held/swell") { Id = MysteryId },
        ];
        SymbolTable(table);
        Character(Prefix + "animation__wallet", Wallet.SymbolActs, Wallet.Symbol);
        BuildLabels();
        // Gives 0 to 22 and then 30, not 23, for the mystery wallet.
        return [.. table.Select((symbol, place) => symbol.Id ?? place)];
    }

    private void BuildLabels()
    {
        const float drop = 30;
        var cell = new SKSize(Layout.CellWidth, Layout.CellHeight);
        BuildValue("bonus", "bonustext", Material.Ebony);
        BuildValue("mystery", "bonustext_mysterious", Material.Violet);
        // Starts at 1 because the number goes into the name and into Riches, where 1 is the
        // smallest heap.
        for (int wealth = 1; wealth <= MostWealth; wealth++)
        {
            Sprite($"{Prefix}base__riches__{wealth}", cell.Width, cell.Height, Wallet.Riches(wealth));
        }

        // The client puts these badges below the symbol's middle.
        Badge("mystery_bonus", canvas =>
            Wallet.Cover(Theme.LoudWords(Material.Violet)).Draw(canvas, SKRect.Create(cell)));
        foreach (string tier in Tiers)
        {
            Badge(tier, canvas =>
            {
                // Mini and minor get a smaller heap; maxi, major and grand all get the fullest
                // one, with the crown.
                int wealth = tier switch { "mini" => 2, "minor" => 3, _ => MostWealth };
                Wallet.Riches(wealth).Draw(canvas, SKRect.Create(cell));
                DrawJackpotBadge(canvas, Theme, Shapes.Box(cell.Width / 2, cell.Height / 2 + drop, 120, 40), tier);
            });
        }
        Frames("bonus_frame_loop", Prefix + "animation__bonus_frame__bonus_frame_{0}", 4, cell.Width, cell.Height,
            (canvas, share) =>
            {
                using var edge = Shapes.RoundRectangle(SKRect.Create(cell).Shrink(3), 9);
                Tubes.Draw(canvas, edge, 5, Material.Gold);
                DrawLamps(canvas, edge, 16, 2.6f, share);
            });

        // The client stretches this picture by 1.3 and 1.4.
        var reel = new SKSize(MathF.Round(cell.Width / 1.3f), MathF.Round(Layout.Height / 1.4f));
        // Drawn smaller by the client's factors, so that it fits after stretching: 156 / 1.3 =
        // 120, and 120 * 1.3 = 156 again.
        Frames("speedup", Prefix + "animation__speedup__{0}", 6, reel.Width, reel.Height, (canvas, share) =>
            FeatureArt.DrawRush(canvas, reel, SKColor.Parse("#ffb020"), share));

        // The wallet fills the top 116 of 176 units, so its middle is at 58, while the picture's
        // middle is at 58 + 30 = 88. A badge placed 30 too low thus lies exactly on the symbol.
        // The tier's plate is centred on that 88.
        void Badge(string name, Action<SKCanvas> draw) =>
            Sprite(Prefix + "base__bonusjackpot__" + name, cell.Width, cell.Height + 2 * drop, draw);
    }

    /// <summary>
    /// The coins on a wallet, as large as on those that pass by. Twenty of them may stand at once, so their digits are
    /// pictures and not outlines.
    /// </summary>
    private void BuildValue(string font, string label, Material rim)
    {
        // Only these characters have a picture. A value written with any other, such as a comma,
        // needs it added here. The font is made at the label's own size, 30.
        var digits = NumberFont($"{Prefix}font__{font}", Theme.LoudWords(rim), 30, "0123456789.KMB");
        Prefab(Node(label, 132, 46).Has<Text>(text =>
            (text.Font, text.FontSize, text.BestFit, text.Wrap, text.IsTouchable) = (digits, 30, true, false, false)));
    }

    private void BuildJackpots()
    {
        var bar = Jackpots(Theme, JackpotPlate.Column(new Spot(CardsX, 5, 172, 446), 14, Tiers));
        foreach (string tier in Tiers)
        {
            // The path relies on the part names that Jackpots gives: a tier without such a part
            // can't be adjusted here.
            bar.Part($"{tier}_bg/lock").At(64, 20).Scaled(.6f);
        }
        Prefab(bar);
    }

    private void BuildPayTable()
    {
        // These two carry no pays, and the wallet has no text either; each page adds the words it
        // needs.
        var wallet = new MachineSymbol((canvas, _, cell) => Wallet.OnReels.Draw(canvas, cell));
        var mystery = new MachineSymbol((canvas, _, cell) => Mystery.Draw(canvas, cell),
            "Counts as a wallet, and hides a prize.");
        // The texts repeat rules that the code doesn't check. With 4 rows on 5 reels there are 4 *
        // 4 * 4 * 4 * 4 = 1,024 ways and 20 places, so a change to the layout must reach the words
        // too. Free spins and opening bets are read from Facts; FreeSpins is a whole sentence, so
        // no full stop follows it.
        PayTable(Layout,
            Page("PLUMP WALLET", ReelSet[3..7]),
            Page("CARD RANKS", ReelSet[7..]),
            Page("SPECIAL SYMBOLS", ReelSet[0], ReelSet[1], wallet with { Text = ReelSet[2].Text },
                mystery) with { Note = "" },
            Explain("1,024 WAYS", ReelSet[3], MachineFacts.WaysRule),
            Explain("FREE SPINS", ReelSet[0], $"Diamonds anywhere: {Facts.FreeSpins} Tens and nines leave the reels "
                + "and more wilds come. Diamonds and wallets win there, too."),
            Explain("RESPINS", wallet, "Six or more wallets stay and win one respin each. New wallets stay too, but "
                + "add no respins. When the respins run out, a pick of boxes may add up to four. In the end every "
                + "wallet pays."),
            Explain("MYSTERY WALLETS", mystery, "When they help to win respins, the prize strip rolls first. Each "
                + "mystery wallet is worth what it stops on: coins or a jackpot."),
            Explain("TWENTY WALLETS", new((canvas, _, cell) => Wallet.Standing.Draw(canvas, cell)), "Full reels roll "
                + "the prize strip for 2x or 3x on all wallets. It may add MAXI, MAJOR or GRAND, which is paid once."),
            Explain("JACKPOTS", WithJackpot(wallet, "maxi"), "Wallets in the respins can carry MINI, MINOR, MAXI or, "
                + $"from a bet of {Facts.OpensAt("major")}, MAJOR. GRAND is on the strip of twenty wallets, from a bet "
                + $"of {Facts.OpensAt("grand")}."));
    }

    /// <summary>
    /// Clears the pays, so that a symbol borrowed as an illustration shows the rule and not its
    /// prizes.
    /// </summary>
    private PayTablePage Explain(string title, MachineSymbol symbol, string text) =>
        Page(title, symbol with { Pays = [], Text = text });
}
