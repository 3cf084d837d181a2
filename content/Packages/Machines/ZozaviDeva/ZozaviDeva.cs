/*
 * Builds everything the player sees of one slot machine: symbol sprites, animated figures, the
 * three games with their popups and effects, and the pay table. Build makes the symbol sprites
 * first, because the figures, the wild effect and the popups depend on the order of ReelSet, which
 * the sprite array shares. The base, free and respin games all come from Game and differ in theme,
 * act and counter. Sprites, figures and effects are tied together by text keys, so a key that
 * changes in one place has to change wherever it is used.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZozaviDeva.ZozaviDevaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>Pepper Plaza. Its jackpots stand in an arcade above the reels, and its name hangs beside them.</summary>
internal sealed class ZozaviDeva() : LinkPackage("ZozaviDeva", Base)
{
    private const string Figures = "rovav__zozavideva__animation__";
    /// <summary>
    /// A format, unlike the other three, which are prefixes put before a name. The number is padded
    /// to two digits, so 3 becomes 03.
    /// </summary>
    private const string SymbolKey = "rovav__zozavideva__symbol__zozavideva_{0:00}";
    private const string Loaded = "rovav__zozavideva__dynamicloadassets__";
    private const string Effects = "rovav__zozavideva__particles__";

    /// <summary>Free spins that the server gives, and the wilds that come with them.</summary>
    private static readonly (int Spins, int Wilds)[] Awards = [(10, 3), (8, 5)];

    /// <summary>
    /// Shared by the symbols, the three games, the tall wilds, the light frames and the lines page,
    /// so that they agree on the same grid.
    /// </summary>
    private static readonly MachineLayout Layout = new();
    /// <summary>
    /// The free and the respin counter both hang here, in the same column as the sign and the
    /// mariachi that Game places near x -560.
    /// </summary>
    private static readonly Spot Beside = new(-562, 6, 136, 72);

    /// <summary>
    /// BuildFreeStart also calls this, to stand the host in its popup, so a change of scale or
    /// place shows there too.
    /// </summary>
    protected override GameObject CreateHost() => Actor("mariachi", Mariachi.Key, "cheer").Scaled(.9f).At(-452, -52);

    protected override void Build()
    {
        const string chilliesStay = "ALL CHILLIES STAY ON THE REELS";
        var names = new LinkPopups();
        var pictures = Symbols(SymbolKey, Layout, ReelSet);
        // Faint copies of the scatter and of the ordinary symbols; wild and chilli get none.
        // ReelSet has 13 entries, at indexes 0 to 12, so the copies take their ids from 13 on. A
        // symbol added to ReelSet would need this number to grow with it.
        Symbols(SymbolKey, Layout, ReelSet[FirstOrdinary..].Prepend(ReelSet[0])
            .Select(symbol => symbol.Faint()), firstId: 13);
        JackpotNames(Loaded, -4, 0);
        // Has to follow Symbols, whose sprites the figures reuse instead of drawing them again.
        BuildFigures(pictures);
        JackpotMoments(
            new JackpotMatter("hot-pepper", "#ff8040") { Guests = (Mariachi.Bust, "cactus") },
            isPortrait: false, "major", "grand");
        // The base game passes no counter, and Game takes that as the sign to draw the mariachi
        // larger. The respin game alone is marked as a grid. The pool gets the wild's sprite, at
        // index 1, for the symbols that are thrown.
        Scene(
            PlayBar(
                Game("normal_panel", Base, "play"),
                Game("free_panel", Free, "cheer",
                    Counter("times_left_bar", Free, Beside, "FREE SPINS", "current_times", "all_times")),
                Game("respin_panel", Respin, "blaze",
                    Counter("times_left_bar", Respin, Beside, "RESPINS", "respin_left_count")) with { IsGrid = true }),
            BuildPool(pictures[1]),
            [
                .. Popups(names, ReelSet[2], chilliesStay, freeLine: null),
                MoreFreeSpins(),
                RespinStart(names, "select_respin_start", ReelSet[2], chilliesStay),
                BuildChoice(),
                BuildFreeStart(),
            ]);
        // The pages cut ReelSet by position: 3 to 7 are the five pictures, 8 to 12 the five
        // letters and numbers, 0 to 2 the special symbols. Moving a symbol in ReelSet moves it to
        // another page.
        PayTable(
            isPortrait: false,
            "rovav__zozavideva__paytable__paytable_bg",
            "rovav__zozavideva__paytable__paytable_{0:00}",
            drop: 70,
            Page("PEPPER PLAZA", ReelSet[3..8]),
            Page("LETTERS", ReelSet[8..]),
            RowsPage("SPECIAL SYMBOLS", [ReelSet[0]], [ReelSet[1], WithJackpot(ReelSet[2])]),
            RowsPage(
                "HOLD AND SPIN",
                [
                    WithJackpot(ReelSet[2], "mini") with
                    {
                        Text = "Chillies stay, all other cells spin three more times. Each new chilli brings three "
                            + "spins back.",
                    },
                ],
                [WithJackpot(ReelSet[2]) with { Text = Facts.SeriesJackpots("chillies") }]),
            LinesPage("LINES", Layout));
    }

    /// <param name="act">What the chilli beside the reels does.</param>
    /// <param name="counter">Hangs above his hat, so he is smaller.</param>
    private MachineGame Game(string name, MachineTheme look, string act, params GameObject[] counter)
    {
        // The counter hangs at y 6, so with one present the figure shrinks from .54 to .48 and
        // also moves down by 12 to leave room for it.
        var (size, y) = counter.Length == 0 ? (.54f, -140) : (.48f, -152);
        return new(name, look, Layout,
        [
            Jackpots(look, JackpotPlate.Narrowing(new Spot(0, 256, 840, 68), 26)),
            Swaying(Prop("title", 170, 290, DrawHangingTitle), 1.5f, 6).At(-558, 300),
            Actor("mariachi", Mariachi.Key, act).Scaled(size).At(-562, y),
            .. counter,
        ])
        {
            // The swaying sign already shows the name, so the game gets no title of its own.
            Title = null,
        };
    }

    /// <summary>The name on planks that hang from two ropes, under a sombrero.</summary>
    private static void DrawHangingTitle(SKCanvas canvas, SKRect box)
    {
        // The sign is 150 by 124 around y 186, thus from 124 to 248. That height is fixed while x
        // follows the box, so the drawing relies on the 290 high prop that Game asks for.
        var sign = Shapes.Box(box.MidX, 186, 150, 124);
        foreach (float x in (float[])[sign.Left + 16, sign.Right - 16])
        {
            // Each rope ends 8 below the sign's upper edge. The planks are drawn afterwards and
            // hide the ends, so the order matters.
            using var rope = Shapes.Sag(new SKPoint(x, box.Top), new SKPoint(x, sign.Top + 8), 0);
            Tubes.DrawRope(canvas, rope, 8, Material.Paper);
        }
        Walls.DrawPlanks(canvas, sign, 40, Material.DarkWood);
        Motif.Icon("sombrero").Turned(-8).Draw(canvas, Shapes.Box(box.MidX, sign.Top - 32, 140, 104));
        // Uses Base whatever the theme of the game, so the sign is the same in all three. The
        // inset leaves 132 by 88 for the letters.
        Base.DrawTitle(canvas, SKRect.Inflate(sign, -9, -18));
    }

    /// <summary>
    /// The array is ordered as ReelSet is: 0 scatter, 1 wild, 2 chilli, and the ordinary symbols
    /// from FirstOrdinary on.
    /// </summary>
    private void BuildFigures(Sprite[] pictures)
    {
        // Act names in the order of the ordinary symbols in ReelSet, since each takes the sprite
        // at FirstOrdinary plus its own index. A name out of place would dance with the wrong
        // picture, and one too many would read past the end of the array.
        string[] ordinary = ["ma", "shachui", "lajiang", "xianrenzhang", "jianbing", "a", "k", "q", "j", "10"];
        Figure(Figures + "putong", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);
        // The two skies that cover a change of game are kept in the scatter's figure, beside its
        // own acts.
        Figure(Figures + "taiyang",
        [
            .. Prize(pictures[0], "taiyang_appear", "taiyang_loop", "taiyang_win"),
            Sunrise("taiyang_cutto", "sun-with-face", "#ff7a1a", "#ffc040", "#fff2b0"),
            Sunrise("lajiao_cutto", Mariachi.Whole, "#5a0404", "#d02008", "#ff9a20"),
        ]);
        // Made into an array because the acts are spread into the figure and the one at index 1 is
        // then copied as lajiao_apear. That is a name of its own beside lajiao_appear, and both
        // have to stay.
        var chilli = Prize(pictures[2], "lajiao_appear", "lajiao_loop", "lajiao_win", "bonus_respin_loop_dyz")
            .ToArray();
        Figure(Figures + "lajiao",
        [
            .. chilli,
            chilli[1] with { Name = "lajiao_apear" },
            new Act("lajiao_baozha", "held/burst", pictures[2]),
        ]);
        // The wild of one cell reuses its reel sprite; the taller ones are made from the Wild
        // symbol and the layout, with names filled into the pattern.
        Figure(Figures + "jitashou",
        [
            new Act("zozavideva_wild_1x1_loop", "worded/dance", pictures[1]),
            .. TallWilds("zozavideva_wild_1x{0}_{1}", Wild, Layout),
        ]);
        var lights = LightFrames("lajiao_zhongxiankuang", "lajiao_jiasuzhuan", Layout, SKColor.Parse("#ffd040"));
        // The first light act is listed twice, under its own name and as zhongxian.
        Figure(Figures + "zhongxian", [.. lights, lights[0] with { Name = "zhongxian" }]);
        // A template with neither name nor clip. The four acts below copy it and set both, so they
        // show the same two horses and each sprite is declared once.
        var horses = new Act("", "")
        {
            Pictures =
            {
                ["left"] = Horse("left", canvas =>
                {
                    // Mirrors about x 150, the middle of the picture, so a point at 40 lands at
                    // 260. DrawRider's horse looks to the left, so this one on the left turns
                    // towards its rival.
                    canvas.Scale(-1, 1, 150, 150);
                    DrawRider(canvas, SKRect.Create(300, 300), isWhite: false);
                }),
                ["right"] = Horse("right", canvas => DrawRider(canvas, SKRect.Create(300, 300), isWhite: true)),
            },
        };
        Figure(Figures + "horse",
            horses with { Name = "ma_tanchuang", Clip = "horses/enter" },
            horses with { Name = "ma_loop", Clip = "horses/wait" },
            horses with { Name = "ma_xuanze_l", Clip = "horses/pick_left" },
            horses with { Name = "ma_xuanze_r", Clip = "horses/pick_right" });

        Sprite Horse(string side, Action<SKCanvas> draw) =>
            Sprite("rovav__zozavideva__texture__horse_" + side, 300, 300, draw);
    }

    /// <summary>A sky that rises over the screen while the machine changes to another game.</summary>
    private Act Sunrise(string name, Motif emblem, params IReadOnlyList<string> colors)
    {
        // The act's name is part of the key, which keeps the sprites of the two skies apart.
        string prefix = $"rovav__zozavideva__texture__{name}_";
        return new Act(name, "sunrise/rise")
        {
            Pictures =
            {
                ["cover"] = Sprite(prefix + "cover", 900, 740, canvas => DrawSky(canvas, colors)),
                ["emblem"] = Sprite(prefix + "emblem", 330, 330, emblem),
                ["word"] = Words(prefix + "word", Theme.Title, 900, 170, .1f),
            },
        };
    }

    /// <summary>Twice as large in the game, where its scalloped edge ends above the screen.</summary>
    private static void DrawSky(SKCanvas canvas, IReadOnlyList<string> colors)
    {
        // The width of one bump: 900 / 75 gives 12 of them, centred at 37.5, 112.5 and so on up to
        // 862.5. They rise to y 37.5, and what lies above them stays transparent.
        const float scallop = 75;
        var size = new SKSize(900, 740);
        using var builder = new SKPathBuilder();
        builder.AddRect(new SKRect(0, scallop, size.Width, size.Height));
        for (float x = scallop / 2; x < size.Width; x += scallop)
        {
            builder.AddCircle(x, scallop, scallop / 2);
        }
        using var sky = builder.Detach();
        using var rim = Paints.Stroke(SKColor.Parse("#fff6c0"), 14);
        canvas.Save();
        canvas.ClipPath(sky, antialias: true);
        // The darkened first colour, turned back into text because the scenery takes its colours
        // as strings. The list needs at least two colours, as the hills also read the second.
        string earth = $"{Colors.Mix(SKColor.Parse(colors[0]), SKColors.Black, .55f)}";
        new Scenery(canvas, size).Sky([.. colors]).Beams(.5f, .43f, 24, "#48ffffff")
            .Hills(.68f, .13f, 5, colors[1], colors[0], terraces: 3)
            .Hills(.71f, .05f, 2, colors[0], earth)
            .Silhouette("cactus", .2f, .74f, .22f, earth).Silhouette("cactus", .3f, .72f, .1f, earth)
            .Silhouette("cactus", .8f, .74f, .25f, earth).Silhouette("cactus", .69f, .72f, .08f, earth)
            .Bunting(.27f, .05f, Material.Rose, Material.Aqua, Material.Violet, Material.Emerald);
        // The rim comes after the scenery, which would otherwise paint over it. The clip is still
        // in force and the arcs lie right on its edge, so only the inner half of the 14 wide
        // stroke shows.
        for (float x = scallop / 2; x < size.Width; x += scallop)
        {
            canvas.DrawArc(Shapes.Square(new SKPoint(x, scallop), scallop / 2), 180, 180, false, rim);
        }
        canvas.Restore();
    }

    /// <summary>
    /// Effects that need an offset sit in a named node that itself stays unmoved, so whoever places
    /// that node by name keeps the offset inside it.
    /// </summary>
    private GameObject[] BuildPool(Sprite wild) =>
    [
        BonusText("rovav__didurezavsceneassets__prefabs__bonus_text", -8, 0),
        Node("tiankong_yun").With(EffectNode("clouds", Effects + "tiankong_yun", Clouds()).At(0, 130)),
        Node("tiankong_xingxing")
            .With(EffectNode("stars", Effects + "tiankong_xingxing", Glitter(1500, 260, 8)).At(0, 150)),
        Node("windows").With(EffectNode("lights", Effects + "windows", Embers("#ffc860", 1500, 150)).At(0, -190)),
        EffectNode("jia_wild", Effects + "jia_wild", Burst("#ff80c0", 40), Thrown(wild)),
        // Dust where the other horse was, sparks where the picked one waits.
        Node("dianji_l").With(EffectNode("dust", Effects + "dianji_l", Burst("#ffe0a0", 24)).At(-200, 0)),
        Node("dianji_r").With(EffectNode("dust", Effects + "dianji_r", Burst("#ffe0a0", 24)).At(200, 0)),
        EffectNode("tanchuang_zhadian_l", Effects + "tanchuang_zhadian_l", Confetti(800, "#ff5a8a", 30),
            Confetti(800, "#ffd040", 30)),
        EffectNode("tanchuang_zhadian_r", Effects + "tanchuang_zhadian_r", Confetti(800, "#40d0c0", 30),
            Confetti(800, "#ffd040", 30)),
    ];

    /// <summary>Below the garland. They let the sky through, which is blue by day and red when the chillies burn.</summary>
    private ParticleData Clouds() => Passing(
        Sprite(Texture("cloud"), 240, 110, canvas =>
        {
            using var haze = Paints.Fill(SKColors.White.Fade(.6f));
            // The cloud is drawn opaque into a layer that is then laid down at 60 percent. Fading
            // each puff by itself would let their overlaps show.
            canvas.SaveLayer(haze);
            Vapour.DrawCloud(canvas, SKRect.Create(240, 110), SKColors.White, SKColor.Parse("#a8c8e8"));
            canvas.Restore();
        }),
        1600,
        60);

    /// <summary>Symbols that fly up and fall into the reels.</summary>
    private static ParticleData Thrown(Sprite symbol) => new("thrown")
    {
        Sprite = symbol,
        AddsLight = false,
        Bursts = [new(0, 3), new(.9f, 3), new(1.8f, 3)],
        Duration = 5,
        Life = new(1.4f, 2),
        Area = new(800, 20),
        IsBox = true,
        Direction = new(80, 100),
        Speed = new(420, 640),
        Gravity = new(0, -900),
        Scale = new(.8f, 1.1f),
        ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Rotation = new(-14, 14),
        Spin = new(-24, 24),
    };

    /// <summary>
    /// The buttons are 320 wide and their places 380 apart, which leaves a gap of 60, so no press
    /// can fall on both horses.
    /// </summary>
    private GameObject BuildChoice() => FeaturePopup("free_spin_choose", "bg", "bg_frame_1", 820, 420,
        Heading("1_1", "PICK A HORSE").At(0, 232),
        Node("animation_horse").At(0, -14),
        Picture("3_1", Words("rovav__zozavideva__texture__or", "OR", 130, 90)).At(0, -14),
        HorseButton("left_horse_btn").At(-190, -14),
        HorseButton("right_horse_btn").At(190, -14));

    /// <summary>The horses move in front of it: it only listens.</summary>
    private static GameObject HorseButton(string name) =>
        Node(name, 320, 320).Has<Image>(image => image.Color = Color.Clear).Has<Engine.Button>();

    private GameObject BuildFreeStart()
    {
        // ToArray makes the lazy Select run for both awards, so the sprites ending in 10 and 8
        // both exist although the popup is built with the first alone.
        var counts = Awards.Select(award => Sprite(Loaded + "tancuang_cishu_" + award.Spins, 300, 170, canvas =>
            HouseStyle.GoldNumbers.Draw(canvas, award.Spins.ToString(null, null), SKRect.Create(20, 14, 260, 140))))
            .ToArray();
        // Written as +3 and +5, in the order of Awards, so index 0 here belongs with index 0 of
        // the counts.
        var wilds = Awards.Select(award => Sprite(Loaded + "wild_" + award.Wilds, 190, 90, canvas =>
            HouseStyle.WhiteText.Draw(canvas, "+" + award.Wilds, SKRect.Create(10, 14, 170, 62)))).ToArray();
        return FeaturePopup("select_free_spin_start", "bg", "bg_frame_1", PopupWidth, 360,
            Heading("2_1", "FREE SPINS").At(0, 202),
            Picture("1_1", counts[0]).At(-150, 40),
            Node("3_1").At(130, 40).With(
                Picture("wild", Symbol(Texture("wild_large"), 150, 150, ReelSet[1])).At(70, 0),
                Picture("Image1", wilds[0]).At(-60, 0)),
            Start("button_5"),
            CreateHost());
    }
}
