using Rovav.Content.Art;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>Shogun Gate: a castle behind lacquered doors, in the evening.</summary>
internal sealed class VuvadidOrud() : LinkPackage("VuvadidOrud", Style)
{
    private const string Figures = "rovav__vuvadidorud__animation__vuvadidorud_";
    private const string Symbol = "rovav__vuvadidorud__symbol__{0:00}";
    private const string Title = "SHOGUN GATE";
    private const float SymbolSize = 150;

    private static readonly MachineLayout Layout = new();

    private static readonly SpecialSymbol Scatter = new("SCATTER", "japanese-castle", Material.Sapphire);
    private static readonly SpecialSymbol Wild = new("WILD", "ogre", Material.Ruby) { HasPlate = false };

    private static readonly MachineSymbol[] Reels = WithPays(
        "VuvadidOrud",
        Special(Scatter, "Three or more win free spins."),
        Special(Wild, "Stands for every symbol but scatter and bonus. Wilds on top of each other grow together."),
        new(DrawCoin, "Six or more golden coins hold and spin for coins and jackpots."),
        Picture("turtle"),
        Picture("frog"),
        Picture("rooster"),
        Picture("carp-streamer"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"),
        Rank("9"),
        new(DrawGate, "Doors come in free spins. They all open on the same symbol."));

    private static readonly MachineTheme Style = new()
    {
        Title = Letters(Material.Emerald),
        PictureRim = SKColor.Parse("#ffe0a0"),
        Ranks = new RankStyle(Fonts.CarterOne, Material.Gold),
        Frame = new FrameStyle(Material.Bronze, Material.Emerald, Material.Ruby),
        ReelColors = (SKColor.Parse("#04201e"), SKColor.Parse("#12685a")),
        Controls = Material.Emerald,
        Background = scenery => scenery
            .Sky("#0e4a6a", "#2a9a9a", "#ffb070", "#ffe0a0")
            .Sun(.84f, .34f, .12f, "#ff5a3a")
            .Hills(.66f, .3f, 5, "#3fa08a", "#1f6a60")
            .Prop("mount-fuji", .155f, .74f, .5f)
            .Hills(.80f, .12f, 2, "#1f7a5a", "#0c3a30")
            .Prop("shinto-shrine", .85f, .86f, .34f)
            .Prop("cherry-blossom", .115f, .30f, .14f)
            .Prop("cherry-blossom", .165f, .24f, .10f)
            .Prop("cherry-blossom", .125f, .44f, .08f),
    };

    private static readonly MachineTheme FreeStyle = Style with
    {
        Title = Letters(Material.Ruby),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Emerald),
        ReelColors = (SKColor.Parse("#2a0410"), SKColor.Parse("#8a1a2c")),
        Controls = Material.Ruby,
        Background = scenery => scenery
            .Sky("#0a0620", "#2a0e44", "#7a1a4a", "#e05a3a")
            .Stars(120, 8, .5f)
            .Sun(.84f, .26f, .1f, "#fff0c0")
            .Hills(.72f, .26f, 5, "#3a1038", "#1c0620")
            .Prop("japanese-castle", .85f, .835f, .2f)
            .Hills(.86f, .08f, 3, "#220820", "#0c0410")
            .Prop("red-paper-lantern", .12f, .42f, .2f)
            .Prop("red-paper-lantern", .17f, .32f, .15f)
            .Prop("red-paper-lantern", .15f, .66f, .17f),
    };

    private static readonly MachineTheme RespinStyle = Style with
    {
        Title = Letters(Material.Amber),
        Frame = new FrameStyle(Material.Gold, Material.Amber, Material.Sapphire),
        ReelColors = (SKColor.Parse("#241002"), SKColor.Parse("#7a4208")),
        Controls = Material.Amber,
        Background = scenery => scenery
            .Sky("#3a1804", "#8a4a0a", "#f0a020", "#fff0a0")
            .Beams(.5f, .5f, 26, "#50fff0c0")
            .Hills(.78f, .2f, 5, "#7a3a08", "#3a1804")
            .Prop("japanese-castle", .85f, .835f, .2f)
            .Prop("crossed-swords", .15f, .56f, .24f)
            .Hills(.86f, .08f, 3, "#3a1804", "#180802"),
    };

    protected override void Build()
    {
        var pictures = Symbols(Symbol, SymbolSize, Reels);
        Copies(Symbol, SymbolSize, 13, Reels[..12]);
        JackpotNames("rovav__vuvadidorud__dynamicloadassets__popup_", 2, 6);
        BuildFigures(pictures);
        Scene(
            Layout,
            Title,
            new MachineGame(Style),
            new MachineGame(FreeStyle, Counter("freespin_collect", Layout, FreeStyle, "FREE SPINS", "free_left", "free_count")),
            new MachineGame(RespinStyle, Counter("respin_collect", Layout, RespinStyle, "RESPINS LEFT", "left_count")),
            [
                BonusText("bonusParent", -5, 6),
                EffectNode("bonus_jiesuan", "rovav__vuvadidorud__particles__bonus_jiesuan", Burst("#ffe060", 26)),
                EffectNode("bg_loop_particle2", "rovav__vuvadidorud__particles__bg_loop", Drifting(Petal(), 1500, 700)),
            ],
            Popups(
                new LinkPopups
                {
                    Body = "ani_main",
                    Board = "bg_light",
                    RespinStart = "respin_spin_start",
                    RespinEnd = "respin_spin_end",
                    Jackpot = "respin_jackpot_collect",
                    FreeButton = "button_5",
                    FreeCount = "text_3",
                },
                Reels[2],
                "ALL GOLDEN COINS STAY ON THE REELS",
                "DOORS OPEN ON ONE SYMBOL"));
        PayTable(
            isPortrait: false,
            "rovav__vuvadidorud__paytable__paytable_di",
            "rovav__vuvadidorud__paytable__paytable_{0:00}",
            drop: 0,
            Page("SHOGUN GATE", Reels[3..7]),
            Page("LETTERS", Reels[7..12]),
            Page("SPECIAL SYMBOLS", [.. Reels[..2], WithJackpot(Reels[2])]),
            Page("FREE SPINS", Reels[0] with { Text = "Three scatters anywhere win the free game. Three more in it win more spins." }),
            Page("DOORS", Reels[12] with { Text = "In free spins doors land on the reels. They open all at once, on one and the same symbol." }),
            Page("HOLD AND SPIN", WithJackpot(Reels[2]) with
            {
                Text = "Golden coins stay, all other cells spin three more times. Each new coin brings three spins back.",
            }),
            Page("JACKPOTS", WithJackpot(Reels[2]) with
            {
                Text = "Coins may carry the mini, minor or major jackpot. Fifteen coins win the grand jackpot.",
            }));
    }

    private void BuildFigures(Engine.Sprite[] pictures)
    {
        string[] ordinary = ["gui", "wa", "ji", "yu", "k", "q", "j", "10", "9"];
        Figure(Figures + "zhongdipeilv", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);
        Figure(Figures + "scatter", [.. Prize(pictures[0], "wushi_scatter_appear", "wushi_scatter_loop", "wushi_scatter_win")]);
        var wilds = TallWilds("{0}{1}", Wild, Layout).ToArray();
        Figure(Figures + "wild",
            new Act("wushi_wild_1x1_win", "picture/dance", pictures[1]),
            wilds[0] with { Name = "wushi_wild_1_3_appear2" },
            wilds[1] with { Name = "wushi_wild_1x2_win" },
            wilds[2] with { Name = "wushi_wild_1_3_appear" },
            wilds[3] with { Name = "wushi_wild_1x3_win" });
        Figure(Figures + "bonus",
        [
            .. Prize(pictures[2], "vuvadidorud_bonus_appear", "vuvadidorud_bonus_loop", "vuvadidorud_bonus_win", "bonus_respin_loop_dyz"),
            Curtain("vuvadidorud_bonus_zhuanchang", Title, "crossed-swords", (canvas, size) => FeatureArt.DrawPaperDoor(
                canvas, size, SKColor.Parse("#ffe8a0"), SKColor.Parse("#f0a840"), Material.Ruby)),
            Curtain("vuvadidorud_scatter_zhuanchang", Title, "japanese-castle", (canvas, size) => FeatureArt.DrawPaperDoor(
                canvas, size, SKColor.Parse("#f8f4e0"), SKColor.Parse("#c8dcc0"), Material.Bronze)),
        ]);
        var gate = new Act("", "")
        {
            Pictures =
            {
                ["left"] = Sprite("rovav__vuvadidorud__texture__gate_left", 76, 146, canvas =>
                    FeatureArt.DrawGateWing(canvas, SKRect.Create(3, 3, 70, 138), Material.Ruby, Material.Gold, -1)),
                ["right"] = Sprite("rovav__vuvadidorud__texture__gate_right", 76, 146, canvas =>
                    FeatureArt.DrawGateWing(canvas, SKRect.Create(3, 3, 70, 138), Material.Ruby, Material.Gold, 1)),
            },
        };
        Figure(Figures + "kaimen", gate with { Name = "kaimen", Clip = "door/open" }, gate with { Name = "men", Clip = "door/shut" });
        Figure(Figures + "zhongxiankuan", LightFrames("wushi_zhongxiankuang", "wushi_jiasuzhuan", Layout, SKColor.Parse("#ff9a5a")));
    }

    private Engine.Sprite Petal() => Sprite("rovav__vuvadidorud__texture__petal", 26, 22, canvas =>
    {
        using var petal = Shapes.FromSvg("M2 12Q8 0 18 3L22 7L20 10L24 13Q16 22 2 12Z");
        using var pink = Paints.VerticalGradient(0, 22, SKColor.Parse("#ffe4ee"), SKColor.Parse("#ff9ac0"));
        canvas.DrawPath(petal, pink);
    });

    private static Lettering Letters(Material face) =>
        new(Fonts.CarterOne, new SolidStyle(face) { Rim = Material.Gold, RimWidth = 8 }) { Spacing = .1f };

    /// <summary>An oval coin of old, with a plain middle.</summary>
    private static void DrawCoin(SKCanvas canvas, MachineTheme theme)
    {
        var bounds = SKRect.Create(24, 8, 132, 164);
        using var builder = new SKPathBuilder();
        builder.AddOval(bounds);
        using var coin = builder.Detach();
        using var face = Paints.VerticalGradient(62, 122, SKColor.Parse("#7a1408"), SKColor.Parse("#3a0602"));
        using var edge = Paints.Stroke(SKColor.Parse("#fff0a0"), 2.5f);
        using var groove = Paints.Stroke(SKColor.Parse("#a86a08"), 3);
        Solid.Draw(canvas, coin, new SolidStyle(Material.Gold) { Bevel = 13, OutlineWidth = 3 });
        foreach (float y in (float[])[28, 39, 50, 132, 143, 154])
        {
            float half = 54 * MathF.Sqrt(1 - MathF.Pow((y - 90) / 78, 2));
            canvas.DrawLine(90 - half, y, 90 + half, y, groove);
        }
        canvas.DrawRoundRect(20, 62, 140, 58, 16, 16, face);
        canvas.DrawRoundRect(20, 62, 140, 58, 16, 16, edge);
    }

    private static void DrawGate(SKCanvas canvas, MachineTheme theme)
    {
        FeatureArt.DrawGateWing(canvas, SKRect.Create(6, 8, 83, 164), Material.Ruby, Material.Gold, -1);
        FeatureArt.DrawGateWing(canvas, SKRect.Create(91, 8, 83, 164), Material.Ruby, Material.Gold, 1);
    }
}
