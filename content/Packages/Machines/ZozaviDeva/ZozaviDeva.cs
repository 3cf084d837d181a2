using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>Hot Fiesta: a feast under the desert's sun that goes on all night.</summary>
internal sealed class ZozaviDeva() : LinkPackage("ZozaviDeva", Style)
{
    private const string Figures = "rovav__zozavideva__animation__";
    private const string Symbol = "rovav__zozavideva__symbol__zozavideva_{0:00}";
    private const string Loaded = "rovav__zozavideva__dynamicloadassets__";
    private const string Effects = "rovav__zozavideva__particles__";
    private const string Title = "HOT FIESTA";
    private const float SymbolSize = 150;

    /// <summary>Free spins that the server gives, and the wilds that come with them.</summary>
    private static readonly (int Spins, int Wilds)[] Awards = [(10, 3), (8, 5)];

    private static readonly MachineLayout Layout = new();

    private static readonly SpecialSymbol Scatter = new("SCATTER", "sun-with-face", Material.Aqua) { HasPlate = false };
    private static readonly SpecialSymbol Wild = new("WILD", "spanish-guitar", Material.Rose) { HasPlate = false };

    private static readonly MachineSymbol[] Reels = WithPays(
        "ZozaviDeva",
        Special(Scatter, "Three or more bring two horses to pick from."),
        Special(Wild, "Stands for every symbol but scatter and bonus. Wilds on top of each other grow together."),
        new(DrawChilli, "Six or more chillies hold and spin for coins and jackpots."),
        new(DrawHorse),
        Picture("maracas"),
        Picture("hot-sauce"),
        Picture("cactus"),
        Picture("taco"),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    private static readonly MachineTheme Style = new()
    {
        Title = Letters(Material.Ruby),
        PictureRim = SKColor.Parse("#fff0b0"),
        Ranks = new RankStyle(Fonts.LuckiestGuy, Material.Gold),
        Frame = new FrameStyle(Material.Gold, Material.Aqua, Material.Ruby) { LampSpacing = 40 },
        ReelColors = (SKColor.Parse("#4a0e04"), SKColor.Parse("#c24a12")),
        Controls = Material.Amber,
        Background = scenery => scenery
            .Sky("#1a8ad0", "#5ac8e8", "#d8f0c0", "#ffd060")
            .Beams(.845f, .34f, 20, "#38fff0a0")
            .Prop("sun", .845f, .47f, .24f)
            .Hills(.7f, .3f, 5, "#f8944a", "#c8502a", terraces: 4)
            .Hills(.8f, .16f, 9, "#d05a2a", "#8a2a14", terraces: 3)
            .Prop("cactus", .845f, .85f, .3f)
            .Prop("sombrero", .846f, .625f, .13f)
            .Prop("cactus", .12f, .85f, .24f)
            .Bunting(.075f, .03f, Material.Rose, Material.Aqua, Material.Amber, Material.Emerald, Material.Violet),
    };

    private static readonly MachineTheme FreeStyle = Style with
    {
        Title = Letters(Material.Rose),
        Frame = new FrameStyle(Material.Gold, Material.Rose, Material.Aqua) { LampSpacing = 40 },
        ReelColors = (SKColor.Parse("#1c0430"), SKColor.Parse("#8a1a5a")),
        Controls = Material.Rose,
        Background = scenery => scenery
            .Sky("#0a0830", "#2a1060", "#8a2a7a", "#ff8a5a")
            .Stars(150, 3, .5f)
            .Hills(.76f, .3f, 5, "#5a2068", "#2a0c40", terraces: 4)
            .Prop("church", .845f, .85f, .4f)
            .Prop("houses", .135f, .85f, .22f)
            .Hills(.9f, .06f, 9, "#3a1048", "#12041c")
            .Bunting(.075f, .03f, Material.Amber, Material.Aqua, Material.Rose, Material.Emerald, Material.Sapphire),
    };

    private static readonly MachineTheme RespinStyle = Style with
    {
        Title = Letters(Material.Ruby),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Amber) { LampSpacing = 40 },
        ReelColors = (SKColor.Parse("#1c0202"), SKColor.Parse("#7a0e08")),
        Controls = Material.Ruby,
        Background = scenery => scenery
            .Sky("#3a0404", "#a01408", "#ff5a14", "#ffd040")
            .Beams(.5f, .9f, 26, "#50ffe080")
            .Hills(.8f, .3f, 5, "#7a1408", "#300404", terraces: 4)
            .Prop("fire", .845f, .86f, .34f)
            .Prop("fire", .125f, .86f, .26f)
            .Hills(.88f, .06f, 9, "#3a0804", "#140202"),
    };

    protected override void Build()
    {
        const string chilliesStay = "ALL CHILLIES STAY ON THE REELS";
        var names = new LinkPopups();
        var pictures = Symbols(Symbol, SymbolSize, Reels);
        Scaled(string.Format(null, Symbol, 13), SymbolSize, canvas => Reels[0].DrawFaint(canvas, Theme));
        Copies(Symbol, SymbolSize, 14, Reels);
        JackpotNames(Loaded, -4, 0);
        BuildFigures(pictures);
        Scene(
            Layout,
            Title,
            new MachineGame(Style),
            new MachineGame(FreeStyle, Counter("times_left_bar", Layout, FreeStyle, "FREE SPINS", "current_times", "all_times")),
            new MachineGame(RespinStyle, Counter("times_left_bar", Layout, RespinStyle, "RESPINS LEFT", "respin_left_count")),
            BuildPool(pictures[1]),
            [
                .. Popups(names, Reels[2], chilliesStay, freeLine: null),
                MoreFreeSpins(),
                RespinStart(names, "select_respin_start", Reels[2], chilliesStay),
                BuildChoice(),
                BuildFreeStart(),
            ]);
        PayTable(
            isPortrait: false,
            "rovav__zozavideva__paytable__paytable_bg",
            "rovav__zozavideva__paytable__paytable_{0:00}",
            drop: 70,
            Page("HOT FIESTA", Reels[3..8]),
            Page("LETTERS", Reels[8..]),
            Page("SPECIAL SYMBOLS", [.. Reels[..2], WithJackpot(Reels[2])]),
            Page("PICK A HORSE", Reels[0] with
            {
                Text = "Behind the horses wait 10 free spins with 3 more wilds, 8 free spins with 5 more wilds, or chillies that hold "
                    + "and spin.",
            }),
            Page("HOLD AND SPIN", WithJackpot(Reels[2]) with
            {
                Text = "Chillies stay, all other cells spin three more times. Each new chilli brings three spins back. "
                    + "Fifteen chillies win the grand jackpot.",
            }));
    }

    private void BuildFigures(Sprite[] pictures)
    {
        string[] ordinary = ["ma", "shachui", "lajiang", "xianrenzhang", "jianbing", "a", "k", "q", "j", "10"];
        Figure(Figures + "putong", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);
        Figure(Figures + "taiyang",
        [
            .. Prize(pictures[0], "taiyang_appear", "taiyang_loop", "taiyang_win"),
            Sunrise("taiyang_cutto", "sun-with-face", "#ff7a1a", "#ffc040", "#fff2b0"),
            Sunrise("lajiao_cutto", "hot-pepper", "#5a0404", "#d02008", "#ff9a20"),
        ]);
        var chilli = Prize(pictures[2], "lajiao_appear", "lajiao_loop", "lajiao_win", "bonus_respin_loop_dyz").ToArray();
        Figure(Figures + "lajiao",
        [
            .. chilli,
            chilli[1] with { Name = "lajiao_apear" },
            new Act("lajiao_baozha", "held/burst", pictures[2]),
        ]);
        Figure(Figures + "jitashou",
        [
            new Act("zozavideva_wild_1x1_loop", "picture/dance", pictures[1]),
            .. TallWilds("zozavideva_wild_1x{0}_{1}", Wild, Layout),
        ]);
        var lights = LightFrames("lajiao_zhongxiankuang", "lajiao_jiasuzhuan", Layout, SKColor.Parse("#ffd040"));
        Figure(Figures + "zhongxian", [.. lights, lights[0] with { Name = "zhongxian" }]);
        var horses = new Act("", "")
        {
            Pictures =
            {
                ["left"] = Horse("left", canvas =>
                {
                    canvas.Scale(-1, 1, 150, 150);
                    DrawRider(canvas, isWhite: false);
                }),
                ["right"] = Horse("right", canvas => DrawRider(canvas, isWhite: true)),
            },
        };
        Figure(Figures + "horse",
            horses with { Name = "ma_tanchuang", Clip = "horses/enter" },
            horses with { Name = "ma_loop", Clip = "horses/wait" },
            horses with { Name = "ma_xuanze_l", Clip = "horses/pick_left" },
            horses with { Name = "ma_xuanze_r", Clip = "horses/pick_right" });

        Sprite Horse(string side, Action<SKCanvas> draw) => Sprite("rovav__zozavideva__texture__horse_" + side, 300, 300, draw);
    }

    /// <summary>A sky that rises over the screen while the machine changes to another game.</summary>
    private Act Sunrise(string name, string icon, params IReadOnlyList<string> colors)
    {
        string prefix = $"rovav__zozavideva__texture__{name}_";
        return new Act(name, "sunrise/rise")
        {
            Pictures =
            {
                ["cover"] = Sprite(prefix + "cover", 900, 740, canvas => DrawSky(canvas, colors)),
                ["emblem"] = Sprite(prefix + "emblem", 330, 330, canvas =>
                    FeatureArt.DrawIcon(canvas, icon, new SKPoint(165, 165), 150, Theme.PictureRim)),
                ["word"] = Words(prefix + "word", Title, 900, 170, .1f),
            },
        };
    }

    /// <summary>Twice as large in the game, where its scalloped edge ends above the screen.</summary>
    private static void DrawSky(SKCanvas canvas, IReadOnlyList<string> colors)
    {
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
        new Scenery(canvas, size).Sky([.. colors]).Beams(.5f, .43f, 24, "#48ffffff");
        for (float x = scallop / 2; x < size.Width; x += scallop)
        {
            canvas.DrawArc(Shapes.Square(new SKPoint(x, scallop), scallop / 2), 180, 180, false, rim);
        }
        canvas.Restore();
    }

    private GameObject[] BuildPool(Sprite wild) =>
    [
        BonusText("rovav__didurezavsceneassets__prefabs__bonus_text", -8, 0),
        Node("tiankong_yun").With(EffectNode("clouds", Effects + "tiankong_yun", Clouds()).At(0, 200)),
        Node("tiankong_xingxing").With(EffectNode("stars", Effects + "tiankong_xingxing", Glitter(1500, 260, 8)).At(0, 150)),
        Node("windows").With(EffectNode("lights", Effects + "windows", Lanterns()).At(0, -190)),
        EffectNode("jia_wild", Effects + "jia_wild", Burst("#ff80c0", 40), Thrown(wild)),
        // Dust where the other horse was, sparks where the picked one waits.
        Node("dianji_l").With(EffectNode("dust", Effects + "dianji_l", Burst("#ffe0a0", 24)).At(-200, 0)),
        Node("dianji_r").With(EffectNode("dust", Effects + "dianji_r", Burst("#ffe0a0", 24)).At(200, 0)),
        EffectNode("tanchuang_zhadian_l", Effects + "tanchuang_zhadian_l", Confetti(800, "#ff5a8a", 30), Confetti(800, "#ffd040", 30)),
        EffectNode("tanchuang_zhadian_r", Effects + "tanchuang_zhadian_r", Confetti(800, "#40d0c0", 30), Confetti(800, "#ffd040", 30)),
    ];

    private ParticleData Clouds() => new("clouds")
    {
        Sprite = Sprite("rovav__zozavideva__texture__cloud", 240, 96, canvas =>
        {
            using var white = Paints.VerticalGradient(8, 88, SKColors.White, SKColors.White, SKColor.Parse("#c8e4f4"));
            using var cloud = Shapes.FromSvg(
                "M34 88A26 26 0 0 1 34 38A36 36 0 0 1 98 24A44 44 0 0 1 172 34A28 28 0 0 1 206 88Z");
            canvas.DrawPath(cloud, white);
        }),
        AddsLight = false,
        Bursts = [new(0, 7)],
        Duration = 12,
        Rate = .25f,
        Loops = true,
        MostAlive = 14,
        Life = new(24, 36),
        Area = new(1600, 260),
        IsBox = true,
        Direction = new(0, 0),
        Speed = new(10, 26),
        Scale = new(.5f, 1.1f),
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
    };

    private ParticleData Lanterns() => new("lanterns")
    {
        Sprite = Sprite("rovav__zozavideva__texture__light", 60, 60, canvas =>
            Rays.DrawGlow(canvas, new SKPoint(30, 30), 29, SKColor.Parse("#ffc860"))),
        Rate = 7,
        Loops = true,
        Life = new(2, 4),
        Area = new(1500, 150),
        IsBox = true,
        Direction = new(70, 110),
        Speed = new(4, 16),
        Scale = new(.3f, .9f),
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
    };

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

    private GameObject BuildChoice() => FeaturePopup("free_spin_choose", "bg", "bg_frame_1", 960, 540,
        Heading("1_1", "PICK A HORSE", 640, 130).At(0, 190),
        Node("animation_horse").At(0, -50),
        Picture("3_1", Words("rovav__zozavideva__texture__or", "OR", 130, 90)).At(0, -50),
        HorseButton("left_horse_btn").At(-190, -50),
        HorseButton("right_horse_btn").At(190, -50));

    /// <summary>The horses move in front of it: it only listens.</summary>
    private static GameObject HorseButton(string name) =>
        Node(name, 320, 320).Has<Image>(image => image.Color = Color.Clear).Has<Engine.Button>();

    private GameObject BuildFreeStart()
    {
        var counts = Awards.Select(award => Sprite(Loaded + "tancuang_cishu_" + award.Spins, 300, 170, canvas =>
            HouseStyle.GoldNumbers.Draw(canvas, award.Spins.ToString(null, null), SKRect.Create(20, 14, 260, 140)))).ToArray();
        var wilds = Awards.Select(award => Sprite(Loaded + "wild_" + award.Wilds, 190, 90, canvas =>
            HouseStyle.WhiteText.Draw(canvas, "+" + award.Wilds, SKRect.Create(10, 14, 170, 62)))).ToArray();
        return FeaturePopup("select_free_spin_start", "bg", "bg_frame_1", 760, 490,
            Heading("2_1", "FREE SPINS", 640, 130).At(0, 156),
            Picture("1_1", counts[0]).At(-150, 14),
            Node("3_1").At(130, 14).With(
                Picture("wild", Sprite("rovav__zozavideva__texture__wild_large", 150, 150, canvas => Draw(canvas, Reels[1]))).At(70, 0),
                Picture("Image1", wilds[0]).At(-60, 0)),
            Start("button_5"));

        void Draw(SKCanvas canvas, MachineSymbol symbol)
        {
            canvas.Scale(150 / SymbolArt.Size);
            symbol.Draw(canvas, Theme);
        }
    }

    private static Lettering Letters(Material rim) =>
        new(Fonts.LuckiestGuy, new SolidStyle(Material.Gold) { Rim = rim, RimWidth = 9, Gloss = .25f }) { Spacing = .1f };

    /// <summary>A chilli with a plate for its value.</summary>
    private static void DrawChilli(SKCanvas canvas, MachineTheme theme)
    {
        var middle = new SKPoint(90, 90);
        Rays.DrawGlow(canvas, middle, 90, SKColor.Parse("#ffb030").Fade(.8f));
        FeatureArt.DrawIcon(canvas, "hot-pepper", middle, 86, theme.PictureRim);
        Panel.DrawDisplay(canvas, SKRect.Create(18, 66, 144, 50), 16, Material.Ruby, Material.Gold);
    }

    private static void DrawHorse(SKCanvas canvas, MachineTheme theme)
    {
        canvas.Scale(.6f);
        DrawRider(canvas, isWhite: false);
    }

    /// <summary>A horse with a sombrero, into a square of 300 units; it looks to the left.</summary>
    private static void DrawRider(SKCanvas canvas, bool isWhite)
    {
        using var white = SKColorFilter.CreateColorMatrix(
        [
            .3f, .5f, .1f, 0, .16f,
            .3f, .5f, .1f, 0, .14f,
            .3f, .5f, .1f, 0, .18f,
            0, 0, 0, 1, 0,
        ]);
        using var coat = new SKPaint { ColorFilter = isWhite ? white : null };
        canvas.SaveLayer(coat);
        FeatureArt.DrawIcon(canvas, "horse-face", new SKPoint(150, 170), 124, SKColor.Parse("#fff0b0"));
        canvas.Restore();
        canvas.Save();
        canvas.RotateDegrees(-8, 150, 70);
        FeatureArt.DrawIcon(canvas, "sombrero", new SKPoint(156, 66), 62, SKColor.Parse("#fff0b0"));
        canvas.Restore();
    }
}
