/*
 * Assembles the slot machine's screens out of the base class's helpers and the themes, layout and
 * symbols of ZorerAvarAdaruLook. Build makes the numbered symbols first, then the screens and reel
 * rules of the normal and free games, then the backdrop of the respin series, the jackpot bar and
 * a handful of separate prefabs. Symbol ids tie the parts together: an id is a symbol's position
 * in the list in BuildSymbols plus one, and the constants, the reel rules and the symbol table all
 * count on that order.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZorerAvarAdaru.ZorerAvarAdaruLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>The screens of the three games, what stands above their reels, and the symbols.</summary>
internal sealed class ZorerAvarAdaru() : ZorerAvarAdaruPackage()
{
    /// <summary>
    /// Measured in the same space as Cells.Y, which Build subtracts to get a height relative to the
    /// reels: 492 - (-196) = 688.
    /// </summary>
    private const float JackpotsOnScreen = 492;
    /// <summary>
    /// Ids 3 to 6 are the four symbols that have a lamp, so the slice that starts at index 3 - 1 =
    /// 2 and stops before 6 picks just those for the dimmed copies.
    /// </summary>
    private const int FirstDimmed = 3;
    /// <summary>
    /// Must equal the length of ReelSet: ids up to this one are ordinary reel symbols, and what
    /// follows are variants and extras.
    /// </summary>
    private const int LastSymbol = 10;
    /// <summary>
    /// Position of the "+1 RESPIN" tile in BuildSymbols: 10 reel symbols, 4 dimmed, 2 coins and 8
    /// faint ones come before it, so it is number 25.
    /// </summary>
    private const int OneMoreId = 25;
    /// <summary>
    /// The last id in the list. The reel rules exclude everything from LastSymbol + 1 up to here,
    /// so a symbol added at the end needs this raised too.
    /// </summary>
    private const int OverlayId = 26;

    private static readonly Spot Title = new(0, -224, 330, 48);

    protected override void Build()
    {
        BuildSymbols();
        // Cranes and Air are called anew for each game, so each screen gets its own objects. The
        // free game reuses the layout and title place and differs in theme, crane acts and air.
        MachineGame[] games =
        [
            new("normal", Base, Cells, Cranes("watches", "preens")) { Title = Title, Behind = Air("day", "#fff8c0") },
            new("free", Free, Cells, Cranes("dances", "dances")) { Title = Title, Behind = Air("dusk", "#ffd070") },
        ];
        Screens(games);
        foreach (var game in games)
        {
            // Range takes a start and a count: 11 and 26 - 10 = 16 give ids 11 to 26, the variants
            // and extras. The first column also leaves out id 1, the wild, which agrees with the
            // symbol's text that it comes on reels 2 to 5.
            Configuration(game, new ReelRules
            {
                HasCells = true,
                Excluded = column =>
                    [.. Enumerable.Range(LastSymbol + 1, OverlayId - LastSymbol), .. column == 0 ? (int[])[1] : []],
                Singles = [],
                JackpotsY = JackpotsOnScreen - Cells.Y,
            });
        }

        // The game itself puts these up for a series.
        var respins = new MachineGame("respin", Respin, Cells) { IsGrid = true };
        // The respin game is not in the games array, so it gets no Screens or Configuration call,
        // only this backdrop and the ground below its reels.
        Background(Pictures + "bg_respin", respins);
        ReelGround(Pictures + "item_di_respin", respins);
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(Coins.Leaves, "#c0ff80") { Emblem = TreasureBowl.Brimming }, isPortrait: true,
            "major", "grand");
        // The target is the bowl's mouth, measured from the same 20 that BuildTrails in
        // ZorerAvarAdaruEffects adds. Change one and the other must follow, or the ingots miss the
        // bowl.
        Prefab(Node("frame_agate").With(Node("pen").At(0, 20), Node("target").At(0, 20 + TreasureBowl.Mouth)));
        Prefab(Node("each_wins_bottom").With(Tag(Base, new Spot(0, 4, 380, 58), "YOUR COINS", "win_coins")));
        Prefab(Node("respn_hint").With(Tag(Respin, new Spot(0, 6, 320, 54), "RESPINS LEFT", "respin_left", .66f)));
        Prefab(Board("respin_center", Respin, ("SERIES WIN", "next_coins"), ("COINS", "bonus_count"),
            ("RED COINS", "each_coins")));
        // Both charms hang at the same place and start hidden, so at most one should be shown at a
        // time.
        Prefab(Board("free_center", Free, ("GOLD COINS WON", "show_bonus_win"), ("EACH GOLD COIN", "each_coins")).With(
            Charm("grand", 3).Hidden(),
            Charm("minor", 1).Hidden()));
    }

    /// <summary>
    /// The doll of the jackpot that a full grid wins, on a rope that comes from above the highest window.
    /// </summary>
    private GameObject Charm(string name, int rank) => Node(name).With(Swaying(
        Prop("charm_" + name, 90, 540, (canvas, box) =>
        {
            // The doll fills the bottom of the 540 high picture, from 424 to 536, with 4 left free
            // at the edges.
            var doll = new SKRect(4, box.Bottom - 116, 86, box.Bottom - 4);
            // The rope starts at -10, outside the picture, so its cut end doesn't show, and runs
            // to the doll's middle at 480. It is drawn before the doll, which covers the lower
            // end.
            using var line = Shapes.Sag(new SKPoint(box.MidX, -10), new SKPoint(box.MidX, doll.MidY), 0);
            Tubes.DrawRope(canvas, line, 7, Bamboo.Rope);
            Dolls.StillOf(rank).Draw(canvas, doll);
        }),
        degrees: 2).At(262, 590));

    private void BuildSymbols()
    {
        const string key = "rovav__zoreravaradaru__symbol__{0:00}";
        var high = ReelSet[(FirstDimmed - 1)..6];
        // The order here is the numbering: 1 to 10 the reel set, 11 to 14 the dimmed ids 3 to 6,
        // 15 gold coin, 16 green coin, 17 to 24 faint copies of ids 3 to 10, 25 the extra respin
        // on a tile, 26 the same words without a tile. Inserting an entry shifts all later ids,
        // and with them the constants and the cases of the table below.
        MachineSymbol[] symbols =
        [
            .. ReelSet,
            .. high.Select(Dimmed),
            Coin(Coins.Gold),
            Coin(Coins.Green),
            .. ReelSet[2..].Select(symbol => symbol.Faint()),
            new((canvas, theme, cell) =>
            {
                theme.Cabinet.DrawTile(canvas, cell.Shrink(8), Material.Aqua, () => { });
                DrawOneMore(canvas, cell);
            }),
            new((canvas, _, cell) => DrawOneMore(canvas, cell)),
        ];
        var pictures = Symbols(key, Cells, symbols, 1);
        // index starts at 0 and ids at 1, hence the + 1. The wild and the three coins (2, 15 and
        // 16) are lifted and have acts; 25 has the acts without being lifted; the rest, dimmed and
        // faint copies included, are plain pictures.
        SymbolTable([.. pictures.Select((picture, index) => (index + 1) switch
        {
            1 => new ReelSymbol(picture, "held/win", "held/appear") { Id = 1, IsLifted = true },
            2 or 15 or 16 => new ReelSymbol(picture, "held/swell", "held/appear") { Id = index + 1, IsLifted = true },
            OneMoreId => new ReelSymbol(picture, "held/swell", "held/appear") { Id = OneMoreId },
            var id => new ReelSymbol(picture) { Id = id },
        })]);
        // The game makes long values smaller, those of coins that collect others more so.
        foreach (var (color, width) in (ReadOnlySpan<(string, float)>)[("green", 100), ("red", 120)])
        {
            Prefab(Label("bonus_text_" + color, "", width, 48,
                TextStyle.Gold.At(33) with { Top = "#ffffff", Bottom = "#fff0a8", OutlineColor = "#3c0404" }));
        }
        Figure(FigureKey("win"), LightFrames("win", "rush", Cells, SKColor.Parse("#c8ff60"))[0]);

        // Shared by ids 25 and 26. The number's box ends 24 below the middle and the word's begins
        // 33 below it, so the two lines stay 9 apart.
        void DrawOneMore(SKCanvas canvas, SKRect cell)
        {
            Theme.LoudWords(Material.Sapphire).DrawByInk(canvas, "+1", Shapes.Box(cell.MidX, cell.MidY - 18, 110, 84));
            Theme.LoudWords(Material.Sapphire)
                .DrawByInk(canvas, "RESPIN", Shapes.Box(cell.MidX, cell.MidY + 50, 132, 34));
        }
    }

    /// <summary>They stand on the frame, on either side of the bowl, and look at it.</summary>
    private static GameObject[] Cranes(string left, string right)
    {
        // So that their heads stay below the boards of a series.
        const float scale = .88f;
        var other = Actor("crane_r", Crane.Key, "crane_" + right).At(236, Cells.Height / 2 + 112);
        // A negative width scale mirrors the right crane, so one drawing serves for both and they
        // face each other. Both sizes must use the same scale, or the pair no longer matches.
        other.Scale = new(-scale, scale);
        return [Actor("crane_l", Crane.Key, "crane_" + left).At(-236, Cells.Height / 2 + 112).Scaled(scale), other];
    }

    private GameObject[] Air(string name, string color)
    {
        var leaf = Sprite(Texture("leaf"), 46, 22, canvas =>
        {
            using var shape = Shapes.Place("M0 0C.2 -.2 .6 -.22 1 .04C.6 .2 .2 .2 0 0Z", new SKPoint(3, 11), 40);
            Piece.Draw(canvas, shape, Bamboo.Green, 4);
        });
        // At .7 leaves a second, each living 9 to 13 seconds, about eight are in the air at once.
        // Their colour starts and ends with alpha 0, so they fade in and out instead of popping.
        return
        [
            Weather("air_" + name, Embers(color, 700, 900, 4), new ParticleData("leaves")
            {
                Sprite = leaf,
                AddsLight = false,
                Rate = .7f,
                Loops = true,
                Life = new(9, 13),
                Area = new(700, 20),
                IsBox = true,
                Direction = new(250, 285),
                Speed = new(60, 100),
                Scale = new(.6f, 1.1f),
                Spin = new(-80, 80),
                ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White,
                    Color.White with { A = 0 }],
            }).At(0, 420),
        ];
    }

    /// <summary>
    /// Outside the base game only the grand is left, or the minor in its place, with a caption below.
    /// </summary>
    private void BuildJackpots()
    {
        var bar = Jackpots(Base,
        [
            new("grand", new Spot(0, 36, 430, 60)),
            .. JackpotPlate.Row(new Spot(0, -33, 684, 60), 18, "major", "minor", "mini"),
        ]);
        bar.NarrowAmounts(8, "major", "minor", "mini");
        // The rename has to come before the lookup of "grand_frame/lock" below, because parts are
        // found by their path of names.
        bar.Part("grand_bg").Name = "grand_frame";
        // It hangs on the knot, clear of the word.
        bar.Part("grand_frame/lock").Scaled(.8f).At(-208, 0);
        // Beside the heading, clear of the amount below.
        foreach (string tier in (string[])["major", "minor", "mini"])
        {
            bar.Part(tier + "_bg/lock").Scaled(.6f).At(-86, 12);
        }
        // A second bar is made only to take its one plate out. That plate has the same spot as the
        // grand, so it can stand in its place; as it is named "minor_2", its word and colour are
        // given by hand.
        var minor = Jackpots(Base,
            new JackpotPlate("minor_2", new Spot(0, 36, 430, 60))
            {
                Word = "MINOR",
                Color = JackpotPlate.ColorOf("minor"),
            })
            .Children[0];
        minor.Name = "minor_frame_2";

        // The grand's caption is used under both plates, since the minor's has the same words. The
        // two captions made next are not placed here; they exist under their own keys.
        var caption = Caption("win_grand_jackpot", "15 COINS IN A SERIES WIN IT");
        Caption("win_minor_jackpot", "15 COINS IN A SERIES WIN IT");
        Caption(Pictures + "respin__3", "FILL ALL 15 CELLS TO WIN IT");
        // The minor plate stands at 36, so -52 from it comes to -16, the same height as "grand_2"
        // in the bar.
        minor.With(Picture("any", caption).At(0, -52));
        Prefab(bar.With(minor, Picture("grand_2", caption).At(0, -16)).Untouchable());

        Engine.Sprite Caption(string key, string text) => Sprite(key, 440, 40, canvas =>
        {
            Base.Cabinet.DrawPlate(canvas, new SKRect(30, 4, 410, 36), Material.Ebony);
            Base.PlainWords.Draw(canvas, text, new SKRect(56, 11, 384, 29));
        });
    }

    /// <summary>A board of amounts above the cranes' heads, and between them a place for coins that play.</summary>
    /// <param name="first">The heading and the name of the amount that counts most.</param>
    private GameObject Board(string name, MachineTheme look, (string Heading, string Number) first,
        params (string Heading, string Number)[] more)
    {
        // The ropes come first among the children so that the plates are drawn over them. They
        // stand at 90 and 430 in a picture 520 wide, 170 to either side of the middle, and begin
        // above its edge so that no end shows.
        var rope = Sprite(Texture(name + "_ropes"), 520, 210, canvas =>
        {
            foreach (float x in (float[])[90, 430])
            {
                using var line = Shapes.Sag(new SKPoint(x, -10), new SKPoint(x, 200), 0);
                Tubes.DrawRope(canvas, line, 9, Bamboo.Rope);
            }
        });
        // Extra amounts are centred as a row. Two of them get -.5 * 264 = -132 and 132, and at 246
        // wide leave 18 between them; a single one sits at 0 and may be 400 wide with larger type.
        // The empty image below reaches from -190 to 50 and so stays under the row, whose lower
        // edge is at 54.
        return Node(name).With(
            [
                Picture("ropes", rope).At(0, 150).Untouchable(),
                Counter("plate", look, new Spot(0, 156, 380, 80), first.Heading, first.Number),
                .. more.Select((entry, index) => Tag(
                    look,
                    new Spot((index - (more.Length - 1) / 2f) * 264, 80, more.Length == 1 ? 400 : 246, 52),
                    entry.Heading,
                    entry.Number,
                    more.Length == 1 ? .6f : .56f)),
                Node("show_bonus", 240, 240).Has<Image>().At(0, -70).Untouchable(),
            ]);
    }
}
