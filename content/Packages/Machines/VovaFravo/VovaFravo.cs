/*
 * Assembles the machine: its symbols with their figures and clips, the number strips, the screens
 * of both games and the smaller prefabs around them. Build runs the steps; BuildSymbols and
 * BuildStrips make sprites and then bind them to clips. The clip texts above are templates that
 * name parts, and the local Clip functions fill them with a picture and give them the name to be
 * played. A symbol's id is its position in ReelSet followed by LetterSet, and tables, keys and
 * clip names all depend on that.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The machine's screen in the base game and the free game, and its symbols with all that they do.</summary>
internal sealed class VovaFravo() : MachinePackageV1("VovaFravo", Base)
{
    /// <summary>
    /// These ids also index the pictures in BuildSymbols. The figures of the special symbols spell
    /// the same numbers out in clip names such as symbol_0_win, so a changed id has to be changed
    /// there too.
    /// </summary>
    private const int BlueDiamond = 0;
    private const int Jackpot = 2;
    /// <summary>
    /// The one symbol whose win plays "laugh", in which the laughing picture fades in over the
    /// symbol.
    /// </summary>
    private const int Laugher = 3;
    /// <summary>
    /// Also the first id barred from random drawing: the range takes this one and LetterSet.Length
    /// more, so six letters would give 13 to 19. Letter ids start at ReelSet.Length, so the range
    /// matches them only while this is the last picture of the reels.
    /// </summary>
    private const int GoldDiamond = 13;

    /// <summary>
    /// Starts the key of the figures made here; each adds its own ending.
    /// </summary>
    private const string Figures = "rovav__vovafravo__animation__";

    /// <summary>A symbol that wins. Thirty of them may play at once, so they do without beams.</summary>
    private const string Winning = """
        part body  symbol
        part other other
        part shine symbol add
        anim win 2
          body.scale  0:1 .12:1.1 .25:1 .37:1.1 .5:1
          other.alpha 0:0
          shine.scale 0:1 .12:1.1 .25:1 .37:1.1 .5:1
          shine.alpha 0:0 .12:.4 .25:0 .37:.4 .5:0
        anim laugh 2
          other.alpha 0:0 .05:1 .75:1 .8:0
          other.scale 0:1 .1:1.12 .2:1.05 .3:1.12 .4:1.05 .5:1.12 .6:1.05 .75:1
          other.rotate 0:0 .1:-4 .3:4 .5:-4 .75:0
        """;

    /// <summary>
    /// Shared by the blue, the gold and the small bar diamond, each using some of the clips. The
    /// face is the laughing picture, so clips that don't want it set its alpha to 0 first. In
    /// "turn" the body narrows to nothing at .4, and the face widens from nothing at that same
    /// moment, which reads as one stone turning over.
    /// </summary>
    private const string Diamonds = """
        part rays  rays add
        part body  symbol
        part face  other
        part shine symbol add
        part star1 sparkle add @-24,-26
        part star2 sparkle add @30,-4
        anim loop 2.2 loop
          face.alpha  0:0
          star1.scale 0:0 .15:.8 .3:0
          star2.scale .5:0 .65:.6 .8:0
        anim appear .5
          face.alpha  0:0
          body.scale  0:1 .35:1.28~out .7:.95 1:1
          shine.scale 0:1 .35:1.28~out .7:.95 1:1
          shine.alpha 0:0 .35:.6 1:0
        anim win 2
          face.alpha  0:0
          use burst rays
          rays.scale  0:.2 .3:.55~out 1:.6
          use cheer body
          use cheer shine
          use flash shine
        anim fly .6
          face.alpha  0:0
          body.scale  0:1 .25:.82 .55:1.14~out 1:1
          shine.scale 0:1 .25:.82 .55:1.14~out 1:1
          shine.alpha 0:.7 1:0
        anim vanish .5
          face.alpha  0:0
          body.scale  0:1 1:1.5
          body.alpha  0:1 1:0
        anim turn .6
          body.scale  0:1 .4:0,1.15~in
          face.scale  .4:0,1.15 .8:1.15~out 1:1
          star1.scale .4:0 .7:1.6 1:0
        anim portrait 1.6 loop
          body.alpha  0:0
          face.scale  wave 1 1.04
          star2.scale .5:0 .65:.6 .8:0
        """;

    /// <summary>The frame of the strip that turns on a gold diamond.</summary>
    private const string StripFrame = """
        part body  symbol
        part shine symbol add
        anim loop 2 loop
          shine.alpha wave 0 .12
        anim turning .3 loop
          shine.alpha wave .05 .3
        anim landing .5
          body.scale  0:1 .3:1.14~out 1:1
          shine.scale 0:1 .3:1.14~out 1:1
          shine.alpha 0:.7 1:0
        """;

    protected override bool HasAnimationTable => true;

    protected override void Build()
    {
        BuildSymbols();
        BuildStrips();
        MachineGame[] games = [Game("normal", Base), Game("free", Free)];
        Screens(games);

        // The game has strips of its own. It draws symbols by chance only for the calm screen after a failed spin.
        var rules =
            new ReelRules { Excluded = _ => [.. Enumerable.Range(GoldDiamond, LetterSet.Length + 1)], JackpotsY = 0 };
        // The jackpot game gets a configuration with the letter layout but no screen: Append
        // returns a new sequence and leaves the array given to Screens as it was.
        foreach (var game in games.Append(new MachineGame("jackpotgame", Base, LetterLayout)))
        {
            Configuration(game, rules);
        }
        Prefab(Jackpots(Theme, JackpotPlate.Pairs(new Spot(0, 568, 700, 120), 196, 6, JackpotPlate.FourTiers)));
        JackpotMoments(
            new JackpotMatter("gem-stone", "#90ffc0") { Emblem = Statesman.Laughing }, isPortrait: true, "major", "grand");
        Prefab(Node("free_spin_count_bar").With(
            Counter("plate", Free, new Spot(0, 7, 380, 38), "FREE SPINS", "current_times", "all_times")));
        // Black at 72%, and not touchable, so that it only dims.
        Prefab(Node("press_dark", MainLayout.Width, MainLayout.Height)
            .Has<Engine.Image>(dark => (dark.Color, dark.IsTouchable) = (new Engine.Color(0, 0, 0, .72f), false)));
    }

    /// <summary>These are lifted over the frame and play when they land.</summary>
    private static bool IsSpecial(int id) => id is BlueDiamond or Jackpot or GoldDiamond;

    /// <summary>Above the reels the statesman looks out of his seal, as on a note, with the title below him.</summary>
    private MachineGame Game(string name, MachineTheme look) => new(
        name,
        look,
        MainLayout,
        Prop("seal_" + name, 190, 190, (canvas, box) =>
            Engraving.DrawSeal(canvas, box.Center(), 88, look.Cabinet.Field)).At(0, 552),
        Actor("statesman", Statesman.Key, look == Base ? "statesman_idle" : "statesman_laugh").Scaled(.6f).At(0, 566),
        Picture("title", Sign(Texture(name + "_title"), look, 380, 46, (canvas, box) =>
            look.DrawTitle(canvas, box.Shrink(-2)))).At(0, 484))
    {
        // The title is already among the props above, at a place of its own, so none is set here.
        Title = null,
        Behind = [Weather("ticker_tape_" + name, Confetti(720, "#ffd84a", 2), Confetti(720, "#ff5a50", 2)).At(0, 660)],
    };

    private void BuildSymbols()
    {
        // The last argument of the second call starts the letters at ReelSet.Length, so their keys
        // carry on where the pictures stop. Joining the two lists in this order below makes
        // position and id the same.
        var pictures = Symbols("rovav__vovafravo__symbol__{0:00}", MainLayout, ReelSet);
        var letters = Symbols("rovav__vovafravo__symbol__{0:00}", LetterLayout, LetterSet, ReelSet.Length);
        var laughing = Symbol(Texture("laughing"), MainLayout.CellWidth, MainLayout.CellHeight, LaughingStatesman);
        // The first name is the one that the game plays, and "clip" picks the animation inside the
        // text, so one text can serve many names. Each clip gets the laughing picture as "other",
        // even where its tracks keep that part invisible.
        Act Clip(string name, string text, string clip, Engine.Sprite picture) =>
            new(name, "own/" + clip, picture) { Text = text, Pictures = { ["other"] = laughing } };

        // Special symbols lie at 110, above the rest, which take 50 - id: symbol 1 gets 49 and
        // symbol 12 gets 38, so lower ids cover higher ones. An empty appear_animation means that
        // the symbol has no clip for landing. The names written here must match those given to the
        // figures below.
        Json("VovaFravo__symbol", pictures.Concat(letters).Select((picture, id) => new
        {
            id,
            image = picture.Name,
            animation = $"symbol_{id}_win",
            appear_animation = IsSpecial(id) ? $"symbol_{id}_appear" : "",
            remove_mask = 1,
            zindex = IsSpecial(id) ? 110 : 50 - id,
        }).ToArray());
        // Ordinary symbols need a win clip and nothing else. The special ones are left out because
        // they get their figures by hand below, with more clips and keys of their own.
        foreach (var (id, picture) in pictures.Concat(letters).Index().Where(symbol => !IsSpecial(symbol.Index)))
        {
            Figure($"{Figures}symbol_{id}",
                Clip($"symbol_{id}_win", Winning, id == Laugher ? "laugh" : "win", picture));
        }
        Figure(Figures + "jackpot", Clip("symbol_2_win", Diamonds, "win", pictures[Jackpot]),
            Clip("symbol_2_appear", Diamonds, "appear", pictures[Jackpot]));
        // Only the blue diamond uses "turn" and "portrait", which bring out the statesman's face;
        // the gold one has "fly" and "vanish" instead.
        Figure(
            Figures + "blue_diamond",
            Clip("zuanshi_lan_loop2", Diamonds, "loop", pictures[BlueDiamond]),
            Clip("symbol_0_appear", Diamonds, "appear", pictures[BlueDiamond]),
            Clip("symbol_0_win", Diamonds, "win", pictures[BlueDiamond]),
            Clip("zuanshi_lan_bian", Diamonds, "turn", pictures[BlueDiamond]),
            Clip("zuanshi_lan_zongtong_loop", Diamonds, "portrait", pictures[BlueDiamond]));
        Figure(
            Figures + "gold_diamond",
            Clip("zuanshi_huang_loop2", Diamonds, "loop", pictures[GoldDiamond]),
            Clip("symbol_13_appear", Diamonds, "appear", pictures[GoldDiamond]),
            Clip("symbol_13_win", Diamonds, "win", pictures[GoldDiamond]),
            Clip("zuanshi_huang_feixing", Diamonds, "fly", pictures[GoldDiamond]),
            Clip("zuanshi_huang_bian", Diamonds, "vanish", pictures[GoldDiamond]));
        // A smaller sprite of 76 by 76 with the same texts, so the bar's diamond twinkles and pops
        // like those on the reels.
        var icon = Sprite(Texture("bar_diamond"), 76, 76, Money.GoldDiamond);
        Figure(Figures + "bar_diamond", Clip("zuanshi_loop", Diamonds, "loop", icon),
            Clip("zuanshi", Diamonds, "appear", icon));
        Figure(Figures + "frames",
            LightFrames("meijin_zhongxiankuang", "jiasuzhuan", MainLayout, SKColor.Parse("#ffb820")));
    }

    /// <summary>The game counts on eight tiles 52 units apart, and starts one tile before the first.</summary>
    private void BuildStrips()
    {
        const int tileHeight = 52;
        // Makes a sprite as high as the step between tiles, so stacked tiles touch without a gap
        // or an overlap.
        Engine.Sprite Tile(string key, string text) => Sprite(key, 84, tileHeight, canvas =>
            HouseStyle.GoldNumbers.Draw(canvas, text, new SKRect(6, 6, 78, 45)));

        // A diamond that the server hasn't named gets a 0.
        Engine.Sprite[] tiles = [.. ((int[])[0, 1, 2, 3, 5, 7, 10])
            .Select(number => Tile($"rovav__vovafravo__symbol__scatter_rovav_{number}", $"{number}"))];
        // The places run from 0 at y = 0 to 7 at y = 364, and the question mark takes the step
        // below at -52. All eight begin with tiles[1], the number 1. The FREE plaque is a child of
        // the question mark and starts hidden.
        Prefab(Node("scatter_rovav_item")
            .With([.. Enumerable.Range(0, 8)
                .Select(place => Picture("tile_" + place, tiles[1]).At(0, place * tileHeight))])
            .With(Picture("unknown", Tile(Texture("strip_start"), "?")).At(0, -tileHeight).With(
                Prop("freespins", 92, 30, (canvas, box) =>
                {
                    Plaque.DrawDark(canvas, box.Shrink(2), Cuts.Round(4), Material.Gold, 2, Material.Ruby);
                    Theme.PlainWords.Draw(canvas, "FREE", SKRect.Inflate(box, -14, -8));
                }).At(0, 14).Hidden()))
            .Untouchable());

        // The window ends above the number before the next tile begins, and has room for the caption below it.
        var window = Node("mask", 92, 80).Has<Engine.RectMask>().At(0, 10);
        // Measured from the bottom, .65 of the height of 80 puts 52 units below the pivot and 28
        // above it.
        window.Pivot = new(.5f, .65f);
        Prefab(Node("scatter_rovav").With(window));

        var cell = new SKSize(MainLayout.CellWidth, MainLayout.CellHeight);
        // The empty action leaves the tile without a symbol, so the sprite is the bare red tile in
        // the cabinet's frame.
        var frame = Sprite(Texture("strip_frame"), cell.Width, cell.Height, canvas =>
            Theme.Cabinet.DrawTile(canvas, SKRect.Create(cell).Shrink(3), Material.Of("#6c0c1c"), () => { }));
        // Needs no "other" picture, unlike the function of that name in BuildSymbols, as
        // StripFrame uses only the symbol itself.
        Act Clip(string name, string clip) => new(name, "own/" + clip, frame) { Text = StripFrame };
        Figure(Figures + "strip_frame", Clip("xiaokuang_loop", "loop"), Clip("xiaokuang_zhuan", "turning"),
            Clip("xiaokuang_appear", "landing"));
    }
}
