/*
 * Builds the screen of a slot machine: three games that share one five-reel wall, and a small game
 * on three reels. Build is the way in and calls the other steps, which draw sprites under keys
 * made from Prefix and hand finished node trees to Prefab. Symbol ids tie the steps together:
 * BuildSymbols numbers the pictures, Configure uses the same numbers to keep some off the reels,
 * and BuildPayTable cuts ReelSet by them. The names of prefabs, parts and clips are looked up as
 * strings, so renaming one here breaks whatever asks for it.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VoroZavada.VoroZavadaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>Ingot Road's screen: the jackpots at the top, then the dragon, the title, the bar and the reels.</summary>
internal sealed partial class VoroZavada() : MachinePackageV1("VoroZavada", Base)
{
    private const string Prefix = "rovav__vorozavada__";
    private const string SymbolKey = Prefix + "symbol__vorozavada_{0}";
    /// <summary>
    /// Both an id and an index into ReelSet. BuildPayTable slices up to it to leave this wild off
    /// the page of ordinary symbols, so moving the wild within ReelSet means changing this number
    /// too.
    /// </summary>
    private const int SuperWild = 10;
    /// <summary>
    /// Follows straight on the twelve symbols of ReelSet, which take the ids 0 to 11. One more
    /// symbol there would run into this range.
    /// </summary>
    private const int FirstSmall = 12;
    /// <summary>
    /// Lies in the gap between the small game's seven symbols (12 to 18) and their dim copies (21
    /// to 27).
    /// </summary>
    private const int DoorId = 20;
    private const int LastId = 37;

    /// <summary>The bar and what takes its place, above the middle of the reels.</summary>
    private const float BarY = 250;

    /// <summary>The dragon, above the middle of the reels.</summary>
    private const float DragonY = 500;

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games = [Game("normal", Base, "#d0ffe0"), Game("free", Free, "#ffb040"),
            Game("superfreegame", Super, "#c0a0ff")];
        Screens(games);
        // Configure adds its own exclusions to the ids passed here: symbol 1 on the first reel,
        // since that wild is for reels 2 to 5, and the ids from 12 up. The door is let through
        // only when the game's name is "free", so renaming that game would take the doors off its
        // reels.
        Configure(games[0], SuperWild);
        Configure(games[1], SuperWild);
        // The super game also keeps symbols 0 and 1, the scatter and the ordinary wild, off its
        // reels. On the first reel 1 is then listed twice, once from here and once from the rule
        // for that reel.
        Configure(games[2], SuperWild, 0, 1);
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(Treasures.Ingot, "#ffc850") { PlateY = 250, Emblem = Serpent.Portrait }, isPortrait: true,
            JackpotPlate.FourTiers);
        BuildHeadings();
        BuildDoor();
        BuildRespins();
        BuildPanels();
        BuildPayTable();
        // The names in the list are what the parts of the clips refer to, as in BuildDoor, so a
        // picture renamed here must be renamed in DragonGate.Clips as well. The last argument ties
        // the name the game plays to the clip: zhuanchang1 plays "shut".
        Figure(Prefix + "animation__gates", Acts(
            DragonGate.Clips,
            [
                ("half", Sprite(
                    Texture("gate_half"), DragonGate.Half.Width, DragonGate.Half.Height, DragonGate.DrawHalf)),
                ("head", Sprite(Texture("gate_head"), 600, 600, Serpent.Portrait.Zoomed(.74f))),
                ("word", Words(Texture("large_title"), Theme.Title, 680, 170, .1f)),
                ("ingot", Sprite(Texture("gate_ingot"), 200, 150, Treasures.Ingot)),
            ],
            "zhuanchang1:shut"));
        // The only game on the Small layout. Its line list is replaced by a single line with one
        // entry for each of the three reels.
        Configuration(new MachineGame("littlegame", Base, Small), new ReelRules
        {
            Excluded = _ => [.. Enumerable.Range(FirstSmall, LastId)],
            Change = document => document["spinLines"] = new JsonArray(new JsonArray(1, 1, 1)),
        });
    }

    /// <summary>
    /// The three big games share the wall, the title's place and the embers, and differ in theme
    /// and spark colour. The name goes into the key of the embers, which keeps the three sets
    /// apart.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, string sparks) => new(name, look, Wall)
    {
        Title = new(0, 318, 330, 62),
        Behind = [Weather("sparks_" + name, Embers(sparks, 720, 420, 4)).At(0, 220)],
    };

    /// <param name="missing">Symbols of the five reels that never pass by in this game.</param>
    private void Configure(MachineGame game, params int[] missing) => Configuration(game, new ReelRules
    {
        HasCells = true,
        JackpotsY = 0,
        Excluded = column =>
        [
            .. missing, .. column == 0 ? (int[])[1] : [],
            .. Enumerable.Range(FirstSmall, LastId).Where(id => id != DoorId || game.Name != "free"),
        ],
        Change = document => document["game_prefabs"]![0]!["data"]!["transform_data"]!["parent"] = "PlayBar",
    });

    /// <summary>
    /// The small game's symbols pass by from 12 on, are dim from 21, land from 31, and are lit from 41.
    /// </summary>
    private void BuildSymbols()
    {
        // Indexed by id below, so pictures[0] is the scatter, pictures[1] the wild and pictures[2]
        // the pearl, just as they stand in ReelSet.
        var pictures = Symbols(SymbolKey, Wall, ReelSet);
        // Drawn once under the ids from 31 and listed twice in the table, so ids 12 and 31 show
        // the same picture.
        var small = Symbols(SymbolKey, Small, SmallSet, 31);
        var dim = Symbols(SymbolKey, Small, SmallSet.Select(symbol => symbol.Faint()), 21);
        // The result is dropped on purpose of the table: the pictures 41 to 47 exist under their
        // keys but get no entry in SymbolTable.
        Symbols(SymbolKey, Small, SmallSet, 41);
        // Gives a run of pictures ids that follow one another. From(21, dim) numbers the seven dim
        // symbols 21 to 27.
        IEnumerable<ReelSymbol> From(int first, Sprite[] set) =>
            set.Select((picture, place) => new ReelSymbol(picture) { Id = first + place });
        // The first entries carry no id and stand in the order of ReelSet, while the runs made by
        // From set theirs, because those ids have gaps. In the slice from 3 on, places 0 to 2 are
        // the ids 3 to 5 and place 7 is id 10, which is why those four get the portrait's dance.
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(pictures[1], "portrait/dance"),
            new(pictures[2], "held/swell", "held/appear"),

            // The animals come first, and the eighth is the other wild.
            .. pictures[3..].Select((picture, place) =>
                new ReelSymbol(picture, place is < 3 or 7 ? "portrait/dance" : "picture/sway")),
            .. From(DoorId, Symbols(SymbolKey, Wall, [Door], DoorId)),
            .. From(FirstSmall, small), .. From(21, dim), .. From(31, small),
        ]);
        // Holds only these characters, so a number shown in this font must be shortened with K, M
        // or B and cannot have a comma or a space.
        NumberFont(Prefix + "font__bonus", Theme.LoudWords(Material.Ebony), 30, "0123456789.KMB");
        foreach (string tier in JackpotPlate.FourTiers)
        {
            Sprite($"{Prefix}base__jackpot_{tier}", 124, 52, canvas =>
            {
                Plaque.DrawDark(
                    canvas, Shapes.Box(62, 26, 108, 38), Theme.Cabinet.Cut, Material.Gold, 3.5f,
                    JackpotPlate.ColorOf(tier));
                Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), Shapes.Box(62, 26, 84, 19));
            });
        }
    }

    /// <summary>The game puts the bar 400 above the middle of the screen.</summary>
    private void BuildJackpots()
    {
        // Read as centre and size, the three lower plates run from -348 to -104, -94 to 122 and
        // 132 to 348: gaps of 10, and the same reach on both sides.
        JackpotPlate[] plates =
        [
            new("grand", new(0, 140, 480, 56)),
            new("major", new(-226, 76, 244, 62)), new("minor", new(14, 76, 216, 62)), new("mini", new(240, 76, 216, 62)),
        ];
        var bar = Jackpots(Theme, plates);
        const int count = 16;
        // One set of 16 frames serves all plates and headings. It is drawn at 240 by 56 and
        // stretched by Sized where it is used.
        Frames("titleloop", Prefix + "animation__glints_{0}", count, 240, 56, (canvas, share) =>
        {
            (float, float)[] places = [(22, 12), (218, 44), (22, 44), (218, 12)];
            // The order matters, as each place runs a quarter of the loop ahead of the one before.
            // After the first corner flares, the last in the list is next, then the third.
            foreach (var (index, (x, y)) in places.Index())
            {
                // A corner flares during the first 0.4 of its own turn and rests for the
                // remainder. At phase 0.2 the product is 0.5 and the sine 1, its peak; from 0.4 on
                // Min holds it at 1, where the sine is back at about 0.
                float size = MathF.Sin(Math.Min(1, (share + index * .25f) % 1 * 2.5f) * MathF.PI);
                // The size goes from 1 to 12, so a resting corner keeps a tiny spark and doesn't
                // vanish.
                Rays.DrawSparkle(canvas, new SKPoint(x, y), 1 + 11 * size);
            }
        });
        foreach (var plate in plates)
        {
            // Each tier gets its own animation name over the same pictures. The two-digit format
            // has to match the frame keys, from glints_00 to glints_15. The animation is called
            // "grandani", while the node below is "grand_ani".
            NameFrames(plate.Tier + "ani",
                [.. Enumerable.Range(0, count).Select(frame => $"{Prefix}animation__glints_{frame:00}")]);
            // The glints are 24 wider than the plate, so for the grand they measure 504 by 72 and
            // the sparks sit about its rim.
            bar.Part(plate.Tier + "_bg").With(Glints(plate.Tier + "_ani").Sized(plate.Spot.Width + 24, 72));
        }
        Prefab(bar);
    }

    /// <summary>
    /// Starts on the first frame and takes no touches, so it can lie over a button without blocking
    /// it.
    /// </summary>
    private static GameObject Glints(string name) =>
        Picture(name, Engine.Sprite.Reference(Prefix + "animation__glints_00")).Sized(240, 56).Untouchable();

    /// <summary>
    /// The game puts the dragon at (-30, -40) of the screen, and the bar and the title 167 and 265 above the reels'
    /// middle.
    /// </summary>
    private void BuildHeadings()
    {
        // Undoes the game's own offset: 30 cancels its -30 and the 40 its -40. The height comes to
        // 500 - 244 + 40 = 296, which lands at 256 on the screen, 500 above the reels' middle at
        // -244.
        Prefab(Node("vorozavada").With(Actor("dragon", Dragon.Key, "long_loop_1").At(30, DragonY + Wall.Y + 40)));
        foreach (var (ending, text, color) in ((string, string, Material)[])
            [("", "DRAGON FIRE FREE SPINS", Material.Amber), ("_super", "PAGODA SUPER GAME", Material.Violet)])
        {
            // The inner node makes up for the 265 the game adds: 250 - 265 = -15 puts the plate at
            // BarY. The bar below does the same with 167, which gives 83, so plate and bar share
            // one place.
            Prefab(Node("dragonfiretitle" + ending).With(Node("bg").At(0, BarY - 265).With(
                Prop("free_plate" + ending, 420, 72, (canvas, box) =>
                {
                    Theme.Cabinet.DrawPlate(canvas, box.Shrink(12), color);
                    Theme.PlainWords.Draw(canvas, text, Shapes.Box(box.MidX, box.MidY, 350, 22));
                }),
                Glints("dragonfiretitle_ani").Sized(440, 70))).Untouchable());
        }

        // Drawn full; how much of it shows is left to the fill set on its image below.
        var fill = Prop("Collect", 520, 26, (canvas, box) =>
        {
            Piece.Draw(canvas, box.Shrink(1), Material.Amber, 10, 11);
            Ornament.Repeat(canvas, "fire", box.Shrink(3), 24, SKColor.Parse("#50fff8c0"));
        });
        // Prop must have put an Image on the node, or the next line fails. The filled kind cuts
        // the picture off sideways instead of squeezing it, so the flames keep their shape at any
        // level.
        var image = fill.Get<Image>()!;
        (image.Kind, image.FillDirection) = (ImageKind.Filled, FillDirection.Horizontal);
        // The bar lies over other things on the screen, so the tree lets touches through and only
        // the map button is given a Button. The lock hangs under the fill, and so moves and hides
        // along with it.
        Prefab(LetTouchesThrough(Node("collection", 680, 60).With(Node("bg").At(0, BarY - 167).With(
            Prop("trough", 580, 70, (canvas, box) =>
                Plaque.DrawDark(canvas, Shapes.Box(box.MidX, box.MidY, 540, 42), Cuts.Pill, Material.Gold, 6,
                    Material.Ebony)),
            fill.With(Prop("lock", 520, 52, (canvas, box) =>
            {
                // Nearly as wide as the fill and a little higher, 516 by 28 against 26, so that it
                // covers the coloured bar while locked.
                Piece.Draw(canvas, Shapes.Box(box.MidX, box.MidY, 516, 28), Material.Ebony, 3, 12);
                Ornament.Draw(canvas, "padlock", Shapes.Square(new SKPoint(96, box.MidY), 20), Material.Silver);
            }).With(LockWords("raise", "RAISE YOUR BET TO COLLECT"), LockWords("wait", "A HIGHER LEVEL OPENS THE ROAD"))),
            Node("title").With(Glints("title_ani")),
            Prop("star", 80, 80, Pearl.AsMotif(Theme).Draw).At(-288, 0),
            Prop("mapbutton", 92, 92, (canvas, box) =>
            {
                Medallion.Draw(canvas, box.Center(), 38, Material.Gold, Material.Lacquer);
                Treasures.Ingot.Draw(canvas, Shapes.Square(new SKPoint(box.MidX, 36), 28));
                Theme.PlainWords.Draw(canvas, "MAP", Shapes.Box(box.MidX, 68, 56, 18));
            }).Has<Engine.Button>().At(292, 4)))));
    }

    /// <summary>
    /// Moved 20 to the right to clear the padlock: in the lock's 520 the words may fill 125 to 435,
    /// and the padlock is centred at 96.
    /// </summary>
    private GameObject LockWords(string name, string text) =>
        Prop("lock_" + name, 330, 28, (canvas, box) =>
                Theme.PlainWords.Draw(canvas, text, Shapes.Box(box.MidX, box.MidY, 310, 17)))
            .Named(name).At(20, 0);

    private void BuildDoor()
    {
        // One reel wide and the full wall high, starting at 0,0. Every picture of this method
        // takes its size from it, so the door follows the wall when the layout changes.
        var box = SKRect.Create(Wall.CellWidth, Wall.Height);
        // Only the left leaf is drawn, 64 wide. The clips turn it into the right one with a scale
        // of -1.
        var leaf = Sprite(Texture("door_leaf"), box.Width / 2, box.Height, canvas =>
            Treasures.DrawGateLeaf(canvas, box with { Right = box.MidX }, 30));
        // The leaves sit at -32 and 32, the middles of the two halves of 128. To open, the left
        // one shrinks to 0.08 of its 64, about 5, and moves 30 outwards to -62, so its outer edge
        // stays near -64 as if on a hinge. Shutting runs the same values backwards. A new cell
        // width needs new numbers here.
        Figure(Prefix + "animation__door", Acts(
            """
            part left  leaf @-32,0
            part right leaf @32,0
            anim open .35
              left.scale  0:1,1 1:.08,1~out
              left.move   0:0,0 1:-30,0~out
              right.scale 0:-1,1 1:-.08,1~out
              right.move  0:0,0 1:30,0~out
            anim shut .5
              left.scale  0:.08,1 1:1,1~in
              left.move   0:-30,0 1:0,0~in
              right.scale 0:-.08,1 1:-1,1~in
              right.move  0:30,0 1:0,0~in
            """,
            [("leaf", leaf)],
            "wild_1x3_door_off:open",
            "wild_1x3_door_on:shut"));
        var ground = Sprite(Texture("long_ground"), box.Width, box.Height, canvas =>
            Theme.Cabinet.DrawTile(canvas, box.Shrink(1), Material.Sapphire, () => { }));
        // At 150 it is wider than the 128 of the reel, so the dragon may reach 11 past the door on
        // either side.
        var dragon = Sprite(Texture("long_dragon"), 150, box.Height, canvas =>
            Serpent.DrawRising(canvas, SKRect.Create(10, 4, 130, box.Height - 30)));
        var word = Sprite(Texture("long_word"), box.Width, 56, canvas =>
            Theme.LoudWords(Material.Lacquer).DrawByInk(canvas, "WILD", Shapes.Box(64, 26, 108, 36)));
        // "shine" is a second copy of the dragon, added to the light below it. The loop holds it
        // at alpha 0, or the dragon would look too bright at rest. In the win it follows the
        // body's scale key by key and flashes at 0.15, 0.45 and 0.75, when the body is largest;
        // change both scale lines together or the copies drift apart.
        Figure(Prefix + "animation__longwild", Acts(
            """
            part ground ground
            part body   dragon
            part shine  dragon add
            part word   word @0,168
            anim loop 3 loop
              shine.alpha 0:0
              body.move   wave 0,-2 0,3
            anim win 3
              body.scale  0:1 .15:1.14~out .3:1.04 .45:1.14 .6:1.04 .75:1.14 1:1
              shine.scale 0:1 .15:1.14~out .3:1.04 .45:1.14 .6:1.04 .75:1.14 1:1
              shine.alpha 0:0 .15:.5 .3:0 .45:.5 .6:0 .75:.5 1:0
              word.scale  0:1 .15:1.2 .3:1 .45:1.2 .6:1
            """,
            [("ground", ground), ("dragon", dragon), ("word", word)],
            "wild_1x3_loop:loop",
            "wild_1x3:win"));
        // Starts on the clip that opens the door, and is added last below, after the ground, the
        // dragon and the multiplier that it uncovers.
        var leaves = Actor(Prefix + "animation__door", Prefix + "animation__door", "wild_1x3_door_off");
        // The still gate uses the same spacing of 30 as the moving leaf, so the two match when one
        // takes the place of the other.
        Prefab(Prop("door", box.Width, box.Height, (canvas, shut) => DrawGate(canvas, shut, 30)).With(
            Picture(Prefix + "animation__doorbg", ground),
            Actor(Prefix + "animation__longwild", Prefix + "animation__longwild", "wild_1x3_loop"),
            Node("multiple").At(0, -20)
                .With(Label("multiple", "2X", 130, 90, TextStyle.Gold.At(78) with { Outline = 6 })),
            leaves).Untouchable());
    }

    private void BuildPanels()
    {
        // The endings give each panel its prefab name, "trigger_free" and "trigger_free_super" for
        // example, and are the same two as in BuildHeadings.
        foreach (var (ending, heading, line) in ((string, string, string)[])
            [("", "Free Spins", "HUGE STACKS OF ONE SYMBOL"),
                ("_super", "Super Game", "REEL 3 IS WILD AND MULTIPLIES")])
        {
            Prefab(Announcement(
                "trigger_free" + ending, heading, line, Label("times", "10", 400, 140, TextStyle.Gold.At(140))));
            Prefab(WithBeams(WithDragon(
                WinPanel("statement_free" + ending, Heading("heading", "You Have Won"), "label_win", InFreeSpins("times")))));
        }
        Prefab(MoreFreeSpins("extra_trigger_free"));
        Prefab(Announcement("respin_start", "Hold & Spin", "EACH NEW PEARL BRINGS 3 SPINS BACK",
            Row("pearls", Pearl, WithJackpot(Pearl), Pearl)));
        Prefab(Announcement("minigame_start", "Temple Sevens", "SPIN FOR FREE UNTIL YOU WIN",
            Row("sevens", SmallSet[1], SmallSet[6], SmallSet[0])));
        Prefab(WithBeams(
            WithDragon(WinPanel("respin_settlement_minigame", Heading("heading", "You Have Won"), "label_win"))));
        Prefab(WithFireworks(
            WithDragon(WinPanel("respin_settlement_jackpot", Heading("heading", "Grand Jackpot"), "Text"))));
    }

    /// <summary>
    /// Splits 480 by 140 into equal cells, one for each symbol and from left to right: three
    /// symbols get 160 each. With no symbols the picture stays empty.
    /// </summary>
    private GameObject Row(string name, params MachineSymbol[] symbols) => Prop(name, 480, 140, (canvas, box) =>
    {
        foreach (var (symbol, cell) in symbols.Zip(box.Split(symbols.Length)))
        {
            SymbolArt.Draw(canvas, symbol, Theme, cell.Shrink(6));
        }
    });

    /// <summary>
    /// The heading at 212 stands above the panel's upper edge, which is 180 from the middle. From
    /// there down come the picture, one line of text and the button.
    /// </summary>
    private GameObject Announcement(string name, string heading, string line, GameObject picture) => WithDragon(Panel(
        name, 560, 360, Heading("heading", heading).At(0, 212), picture.At(0, 66), Line("line", line, 520).At(0, -38),
            CabinetButton("start", "START").At(0, -120)));

    /// <summary>The dragon looks over the panel's roof.</summary>
    private static GameObject WithDragon(GameObject panel)
    {
        // The panel must have a part named "content". The dragon is made its first child, ahead of
        // the panel's own pieces, so that these come over its lower end.
        var dragon = Actor("dragon", Dragon.Key, "long_loop_1").Scaled(.9f).At(0, 366);
        panel.Part("content").With(dragon);
        dragon.SetAsFirstSibling();
        return panel;
    }

    private void BuildPayTable()
    {
        // Pairs of a step on the map and the multipliers won there, read in the order of the data.
        // Without this entry the pay table can't be built.
        var points = Facts.Data["superPoints"]!.AsObject();
        // Reads one row of the small game's prizes. The text below takes row 0 as the prize for
        // three ingots and names rows 7 and 1 as the ends of the range, so the data needs at least
        // eight rows in that order.
        string Pay(int row) => $"{Facts.Data["miniPrizes"]![row]!["bets"]}";
        // The first page takes ids 3 to 9 and the last symbol, J, which stands behind the super
        // wild and would be lost by a plain slice. The texts are set with "with", which makes
        // copies, so the shared symbols in VoroZavadaLook keep their own. Numbers come from Facts,
        // so that the pages follow the data.
        PayTable(
            Wall,
            Page("Symbols", [.. ReelSet[3..SuperWild], ReelSet[^1]]),
            Page("Special Symbols", ReelSet[..3]),
            Page(
                "Hold & Spin",
                Pearl with
                {
                    Text = "Six or more pearls stay for three respins. Each new pearl stays too and brings the three "
                        + "back. In the end all pearls pay.",
                },
                WithJackpot(Pearl) with
                {
                    Text = "A pearl may carry a jackpot, and 15 pearls win the GRAND. In total bets: "
                        + $"{Facts.Jackpots}.",
                }),
            Page(
                "Free Spins",
                ReelSet[0] with { Text = $"{Facts.FreeSpins} More can be won, and so can Hold & Spin." },
                Door with { Text = "Stacks of doors pass by. All that land turn into the same symbol." }),
            Page(
                "The Road",
                Pearl with
                {
                    Text = "From the third lowest bet on, the pearls of paid spins fill the bar, unless the spin wins "
                        + $"free spins. {Facts.Data["barSize"]} take you one step along the map.",
                },
                MachineSymbol.Plain(Treasures.Ingot) with
                {
                    Text = $"An ingot opens Temple Sevens: spin for free until you win {Pay(7)} to {Pay(1)} times the "
                        + $"bar's average bet, or {Pay(0)} times for three ingots.",
                }),
            Page(
                "Super Game",
                ReelSet[SuperWild] with
                {
                    Text = $"Each pagoda gives {Facts.Data["superSpins"]} spins with a wild third reel, at the average "
                        + "bet of the pearls collected since the last pagoda.",
                },
                MachineSymbol.Plain(new Motif((canvas, box) => Treasures.DrawPagoda(canvas, box, Material.Jade))) with
                {
                    Text = "The wild multiplies all wins:\n" + string.Join(
                        ",\n", points.Select(point => $"{RoadMap.Range(point.Value!)} at step {point.Key}")) + ".",
                }),
            LinesPage($"{Facts.Lines.Length} Lines", Wall));
    }
}
