/*
 * Builds the machine's screens, symbols, fonts and effects. Build starts with the symbols and the
 * banker, goes on with a screen and a configuration for each kind of game, and ends with the
 * features around them and the pay table. A symbol's place in ReelSet is its id throughout:
 * GoldenPig, the actors' names, the exported symbol table and the excluded ids all rest on it, so
 * moving a symbol means changing them together. Screens refer to a character by its key, which
 * starts with Prefix like the names of the figures and fonts.
 */
using System.Text.Json;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>
/// Piggy Rush. The reels stand left of the middle to make room for the jackpot reel, with the pig bar and the jackpots
/// above them. This file has the screens and the symbols.
/// </summary>
internal sealed partial class RorevUdodid() : MachinePackageV1("RorevUdodid", Base)
{
    private const string Prefix = "rovav__rorevudodid__";
    private const string BankerKey = Prefix + "animation__banker";
    private const string PiggyKey = Prefix + "animation__piggy";

    /// <summary>The middle of the reels from the middle of the screen, outside super games.</summary>
    private const float ReelsX = -78;

    /// <summary>
    /// The id of the golden pig in ReelSet. The jackpots follow it directly, so the tier at index i
    /// has the id GoldenPig + 1 + i, from 10 for grand to 13 for mini.
    /// </summary>
    private const int GoldenPig = 9;

    /// <summary>
    /// The cell size here also sizes the symbols, so the super games change rows, columns and
    /// height but keep the cells.
    /// </summary>
    private static readonly MachineLayout Layout = new() { CellWidth = 146, CellHeight = 128, Y = -34 };

    protected override bool HasAnimationTable => true;

    /// <summary>
    /// The base game and the free games share the layout, the place of the reels and the lines from
    /// Facts; the super games each get their own.
    /// </summary>
    protected override void Build()
    {
        BuildSymbols();
        Character(BankerKey, Banker.Acts, Banker.Limbs());
        var lines = Facts.Lines;
        Game("normal", Base, Layout, ReelsX, lines);
        Game("free", Free, Layout, ReelsX, lines);
        // Both extras of a super game can be on or off, an extra row and an extra reel, which
        // makes four screens. Their names carry the numbers, as in super_free_4_6.
        foreach (var (rows, columns) in ((int, int)[])[(3, 5), (3, 6), (4, 5), (4, 6)])
        {
            // Only the height depends on the rows and only the sideways shift on the columns: 4
            // rows and 6 columns give a Y of 24 and an x of 20.
            var layout = Layout with { Rows = rows, Columns = columns, Y = rows == 3 ? -12 : 24 };
            Game($"super_free_{rows}_{columns}", Super, layout, columns == 5 ? 0 : 20, SuperLines(rows, columns));
        }
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter("money-bag", "#ffc050")
            {
                Guests = (Banker.Bust.Zoomed(1.4f, .18f), Piggy.Still(Piggy.Pink)),
            },
            isPortrait: false, "major", "grand");
        BuildBar();
        BuildMap();
        BuildWheel();
        BuildFreeGames();
        BuildPayTable();
    }

    /// <summary>
    /// Each line is a string with one digit for the row on each reel, and the data keeps a list for
    /// each number of rows. The string is cut to the reels in play, so "012210" gives 0, 1, 2, 2, 1
    /// on five reels. A string shorter than that throws.
    /// </summary>
    private int[][] SuperLines(int rows, int columns) =>
    [
        .. Facts.Data["super"]!["lines"]![$"{rows}"]!.AsArray()
            .Select(line => $"{line}"[..columns].Select(row => row - '0').ToArray()),
    ];

    /// <param name="x">The middle of the reels from the middle of the screen.</param>
    private void Game(string name, MachineTheme look, MachineLayout layout, float x, int[][] lines)
    {
        bool isSuper = look == Super;
        // Parts are placed from the middle of the reels, so the reels' own shift is taken off
        // again. With x at -78 this gives -476, and the logo and the banker stay at -554 on the
        // screen in every game. Their heights undo layout.Y in the same way.
        float left = -554 - x;
        var game = new MachineGame(name, look, layout,
            Floating(Prop("logo", 176, 150, DrawLogo), 3).At(left, 216 - layout.Y),
            Actor("banker", BankerKey, look == Base ? "toss" : "cheer").Scaled(.94f).At(left, -98 - layout.Y))
        {
            Title = null,
            Behind = look == Base
                ? [Weather("glints", Glitter(1280, 520, 3))]
                : [Weather(name + "_coins", Drifting(CoinPicture(34), 1400, 700, 3), Glitter(1280, 520, 6))],
        };
        // Only three rows leave room for the heading. Three cells of 128 around -12 end at 180,
        // below the heading's lower edge at 223; four around 24 would reach 280 and run into it.
        if (isSuper && layout.Rows == 3)
        {
            // The record is copied with the heading added to its parts, which has to happen before
            // Screens and Configuration receive it.
            game = game with { Parts = [.. game.Parts, Heading("super", "SUPER FREE SPINS", 480, 62).At(0, 254)] };
        }
        Screens(game);
        // The excluded ids are 9 to 13, the golden pig and the jackpots, together with the pig at
        // 0 and the wild at 1. Change then writes this game's shift and lines into the document,
        // so the configuration holds the same x and lines that the screen was built for.
        Configuration(game, new ReelRules
        {
            Excluded = _ => [.. Enumerable.Range(GoldenPig, ReelSet.Length - GoldenPig), 0, 1],
            Singles = [],
            JackpotsY = 0,
            Change = document =>
            {
                document["UI"]!["offset_x"] = x;
                document["spinLines"] = JsonSerializer.SerializeToNode(lines);
            },
        });
    }

    private static void DrawLogo(SKCanvas canvas, SKRect box)
    {
        // Glow, heap and words are painted from back to front. PIGGY starts 37 below the top and
        // so covers the foot of the heap, which ends at 55.
        Rays.DrawGlow(canvas, box.Center(), box.Height / 2, SKColors.White.Fade(.7f));
        Treasure.DrawHeap(canvas, Shapes.Box(box.MidX, box.Top + 30, 100, 50), 3);
        Base.Letters.DrawByInk(canvas, "PIGGY", Shapes.Box(box.MidX, box.Top + 62, 146, 50), .14f);
        Base.Letters.DrawByInk(canvas, "RUSH", Shapes.Box(box.MidX, box.Top + 106, 126, 42), .1f);
    }

    /// <summary>
    /// The pigs, the wild and the burglar act with their limbs, the treasures hop, and the ranks only blink.
    /// </summary>
    private void BuildSymbols()
    {
        // The pictures come back in the order of ReelSet, so they can be indexed by id from here
        // on.
        var pictures = Symbols(Prefix + "symbol__rorevudodid_{0:00}", Layout, ReelSet);
        Character(PiggyKey, Piggy.Acts("pig"), Piggy.Limbs(Piggy.Pink));
        Character(Prefix + "animation__golden_piggy", Piggy.Acts("golden"), Piggy.Limbs(Material.Gold));
        Character(Prefix + "animation__wild", WildDoor.Acts, WildDoor.Limbs(Base));
        Character(Prefix + "animation__burglar", Burglar.Acts, Burglar.Limbs(Base.Cabinet));
        Character(Prefix + "animation__cracking", Piggy.CrackingActs, Piggy.Cracking());
        // The cracked pig has the size of a whole cell, so it can take the place of a symbol's
        // picture.
        Sprite(Prefix + "symbol__pig_crack", Layout.CellWidth, Layout.CellHeight, new Motif(Piggy.DrawCracked));

        // The treasures come in stacks, whose beams of light would add up to a glare.
        const string hop = """
            part body  symbol
            part star1 sparkle add @-40,-34
            part star2 sparkle add @44,20
            anim hop 2.9
              body.scale  wave 1 1.08,1.12 3
              body.rotate 0:0 .17:-5 .5:5 .83:-5 1:0
              star1.scale .08:0 .17:1.2 .28:0 .74:0 .83:1.2 .94:0
              star2.scale .4:0 .5:1.3 .62:0
            """;
        // The place in this list is the symbol's id. It stops at the golden pig, so the jackpots
        // have no name here.
        string[] actors = ["pig", "wild", "burglar", "bars", "notes", "a", "k", "q", "j", "golden"];
        // Ids 3 to 8, from the bars to the j, share the hop with their own picture as the body.
        // The pig, the wild, the burglar and the golden pig get no act here, since they have
        // characters of their own.
        Figure(Prefix + "animation__symbols",
        [
            .. Enumerable.Range(3, 6).Select(id => new Act(actors[id] + "_win", "own/hop", pictures[id]) { Text = hop }),
            .. JackpotPlate.FourTiers.Select((tier, index) =>
                new Act(tier + "_loop", "held/swell", pictures[GoldenPig + 1 + index])),
            LightFrames("kuang_loop", "rush", Layout, SKColors.White)[0],
        ]);
        // The bars with id 3 get "bars_win" and a zindex of 47; ids past the end of actors get no
        // animation. Only the two pigs have an appear animation, and their zindex of 120 lifts
        // them above the rest, which range from 49 down to 37.
        Json(PackageLabel + "__symbol", pictures.Select((picture, id) => new
        {
            id,
            image = picture.Name,
            animation = actors.ElementAtOrDefault(id) is { } name ? name + "_win" : "",
            appear_animation = id is 0 or GoldenPig ? actors[id] + "_appear" : "",
            remove_mask = 1,
            zindex = id is 0 or GoldenPig ? 120 : 50 - id,
        }).ToArray());

        // The two fonts share the face, and differ in the rim's colour and in size.
        NumberFont(
            Prefix + "font__scatter_coins_font", Amounts(Material.Pearl.Darker(-.3f), Material.Violet.Darker(.2f)), 23);
        NumberFont(
            Prefix + "font__freespin_font_font", Amounts(Material.Pearl.Darker(-.3f), Material.Ruby.Darker(.1f)), 28);
        Effect(Particles("jiasu"), RisingSparks(), Glitter(20, 330, 30));

        static Lettering Amounts(Material face, Material rim) =>
            new(Art.Fonts.Lilita,
                new SolidStyle(face) { Rim = rim, RimWidth = 13, Bevel = 6, OutlineWidth = 6 }) { Spacing = .02f };
    }

    /// <summary>Streaks along the edge of a reel that builds tension.</summary>
    private Engine.ParticleData RisingSparks() => new("sparks")
    {
        Sprite = Drawing("streak", 24, 110, (canvas, box) =>
        {
            // The streak is white so that the colours over its life can tint it; they end on the
            // same pink with no alpha, which fades it without a change of hue. The margin of 8
            // leaves room for the blur.
            using var light = Paints.Soft(SKColors.White, 4);
            canvas.DrawOval(box.Shrink(8), light);
        }),
        Rate = 60,
        Loops = true,
        Life = new(.25f, .4f),
        Area = new(10, 260),
        IsBox = true,
        Direction = new(90, 90),
        Speed = new(-420, 200),
        ColorOverLife = [Engine.Color.Parse("#ffd860"), Engine.Color.Parse("#ff60b0"),
            Engine.Color.Parse("#ff60b0") with { A = 0 }],
    };

    private static string Particles(string name) => $"{Prefix}particles__prefabs__{name}";

    /// <summary>A figure of a few pictures whose clips stand in the text.</summary>
    private void Animate(string text, Dictionary<string, Engine.Sprite> pictures, params string[] clips) =>
        Figure(Prefix + "animation__" + clips[0],
            [.. clips.Select(clip => new Act(clip, "own/" + clip) { Text = text, Pictures = pictures })]);

    /// <summary>
    /// The box starts at 0, 0 and has the sprite's full size, so the drawing methods can place
    /// things by its edges and its middle.
    /// </summary>
    private Engine.Sprite Drawing(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Sprite(Texture(name), width, height, canvas => draw(canvas, SKRect.Create(width, height)));
}
