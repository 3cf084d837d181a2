using Rovav.Content.Art;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller: a night on the boulevard of casinos.</summary>
internal sealed class VederErud() : LinkPackage("VederErud", Style)
{
    private const string Figures = "rovav__vedererud__animation__spine__";
    private const string Pool = "rovav__vedererudsceneassets__";

    private const string Title = "HIGH ROLLER";
    private const float SymbolSize = 148;

    private static readonly MachineLayout Layout = new() { CellHeight = 143 };

    private static readonly SpecialSymbol Scatter = new("SCATTER", "slot-machine", Material.Aqua);
    private static readonly SpecialSymbol Wild = new("WILD", "joker", Material.Ruby) { HasPlate = false };

    private static readonly MachineSymbol[] Reels = WithPays(
        "VederErud",
        Special(Scatter, "Three or more win 10, 15 or 20 free spins."),
        Special(Wild, "Stands for every symbol but scatter and bonus. Wilds on top of each other grow together."),
        new(DrawChip, "Six or more bonus chips hold and spin for coins and jackpots."),
        new(DrawStack),
        Picture("racing-car"),
        Picture("game-die"),
        Picture("money-with-wings"),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    private static readonly MachineTheme Style = new()
    {
        Title = Letters(Material.Ruby),
        Ranks = new RankStyle(Fonts.Lilita, Material.Gold),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Emerald) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#1a0638"), SKColor.Parse("#6a1f7a")),
        Controls = Material.Violet,
        Background = scenery => Boulevard(
            scenery.Sky("#0c0630", "#2c0e62", "#8a2078", "#ff6a5a", "#ffb05a").Stars(130, 5, .4f).Beams(.5f, .95f, 14, "#50ffb0d0"),
            ("#3a1470", "#8a2c78", "#ffe08a"),
            ("#220a4c", "#561a6a", "#fff0b0"),
            "#160630",
            ("#3a1a5c", "#140628", "#ffb040d0")),
    };

    private static readonly MachineTheme FreeStyle = Style with
    {
        Title = Letters(Material.Sapphire),
        Frame = new FrameStyle(Material.Gold, Material.Sapphire, Material.Rose) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#04123c"), SKColor.Parse("#1a5aa0")),
        Controls = Material.Sapphire,
        Background = scenery => Boulevard(
            scenery.Sky("#02102e", "#0a2f6e", "#1a7ab0", "#5ad0e0", "#c0fff0").Stars(130, 5, .4f).Beams(.5f, .95f, 14, "#50a0f0ff"),
            ("#0a2c6a", "#1a6a9a", "#c0fff0"),
            ("#061c4c", "#0e4a7a", "#e0fff8"),
            "#03102c",
            ("#0a2c5c", "#020c24", "#60e0ffd0")),
    };

    /// <summary>The vault, where the prizes are held.</summary>
    private static readonly MachineTheme RespinStyle = Style with
    {
        Title = Letters(Material.Emerald),
        Frame = new FrameStyle(Material.Gold, Material.Emerald, Material.Ruby) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#021c14"), SKColor.Parse("#0a5a3c")),
        Controls = Material.Emerald,
        Background = scenery => Boulevard(
            scenery.Sky("#02140c", "#06402a", "#0e7a4a", "#e0b040", "#fff0a0").Beams(.5f, .95f, 18, "#60ffe890"),
            ("#063a28", "#0e6a44", "#ffe08a"),
            ("#03241a", "#0a4a32", "#fff0b0"),
            "#011810",
            ("#0a4a32", "#02140c", "#ffd040d0")),
    };

    private static Lettering Letters(Material material) =>
        new(Fonts.LuckiestGuy, new SolidStyle(material) { Rim = Material.Gold, RimWidth = 8 }) { Spacing = .1f };

    /// <summary>Casinos and palms along a road, the same at every hour.</summary>
    private static Scenery Boulevard(
        Scenery sky,
        (string Top, string Bottom, string Lights) far,
        (string Top, string Bottom, string Lights) near,
        string palms,
        (string Far, string Near, string Lamps) road) =>
        sky
        .Skyline(.80f, .62f, 4, far.Top, far.Bottom, far.Lights)
        .Skyline(.86f, .38f, 9, near.Top, near.Bottom, near.Lights)
        .Silhouette("palm-tree", .03f, .93f, .5f, palms)
        .Silhouette("palm-tree", .97f, .93f, .5f, palms)
        .Road(.88f, road.Far, road.Near, road.Lamps);

    protected override void Build()
    {
        const string symbols = "rovav__vedererud__symbol__vedererud_{0:00}";
        var pictures = Symbols(symbols, SymbolSize, Reels);
        Copies(symbols, SymbolSize, 12, Reels);
        JackpotNames("rovav__vedererud__dynamicloadassets__popup_", 0, 14);
        BuildFigures(pictures);
        BuildScene();
        PayTable(
            isPortrait: false,
            "rovav__vedererud__paytable__bottom",
            "rovav__vedererud__paytable__{0}",
            drop: 70,
            Page("HIGH ROLLER", Reels[3..7]),
            Page("CARDS", Reels[7..]),
            Page("SPECIAL SYMBOLS", [.. Reels[..2], WithJackpot(Reels[2])]),
            Page("HOLD AND SPIN", WithJackpot(Reels[2]) with
            {
                Text = "Bonus chips stay, all other cells spin three more times. Each new chip brings three spins back. "
                    + "All coins and jackpots on the reels are yours.",
            }));
    }

    private void BuildFigures(Engine.Sprite[] pictures)
    {
        Figure(Figures + "scatter", [.. Prize(pictures[0], "scatter_appear", "scatter_loop", "scatter_win")]);
        Figure(Figures + "wild",
        [
            new Act("vedererud_wild1x1_win", "picture/dance", pictures[1]),
            .. TallWilds("vedererud_wild_1x{0}_{1}", Wild, Layout),
        ]);
        Figure(Figures + "bonus",
        [
            .. Prize(pictures[2], "vedererud_bonus_appear", "vedererud_bonus_loop", "vedererud_bonus_win", "bonus_respin_loop_dyz"),
            Curtain("vedererud_bonus_zhuanchang", Title, "money-bag", (canvas, size) =>
                FeatureArt.DrawVelvet(canvas, size, Material.Emerald, Material.Gold)),
            Curtain("vedererud_scatter_zhuanchang", Title, "slot-machine", (canvas, size) =>
                FeatureArt.DrawVelvet(canvas, size, Material.Ruby, Material.Gold)),
        ]);
        string[] ordinary = ["chouma", "che", "touzi", "chaopiao", "a", "k", "q", "j", "10"];
        Figure(Figures + "normal_item", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);

        var cell = new SKSize(Layout.CellWidth + 10, Layout.CellHeight + 10);
        Frames("hit_line_frame", "rovav__vedererud__animation__hit_line_frame__hit_line_frame_{0}", 30, cell.Width, cell.Height,
            (canvas, share) => FeatureArt.DrawHitFrame(canvas, cell, Material.Gold, share));
        var column = new SKSize(Layout.CellWidth, Layout.Height);
        Frames("speedup", "rovav__vedererud__animation__speedup__speedup_{0}", 15, column.Width, column.Height,
            (canvas, share) => FeatureArt.DrawRush(canvas, column, SKColor.Parse("#ffc040"), share));
    }

    private void BuildScene() => Scene(
        Layout,
        Title,
        new MachineGame(Style),
        new MachineGame(FreeStyle, Counter("times_left_bar", Layout, FreeStyle, "FREE SPINS", "current_times", "all_times")),
        new MachineGame(RespinStyle, Counter("times_left_bar", Layout, RespinStyle, "RESPINS LEFT", "left_count")),
        [
            BonusText(Pool + "prefabs__bonus_text", -9, 10.25f),
            EffectNode(Pool + "particles__prefabs__bonus_jiesuan", Pool + "bonus_jiesuan", Burst("#ffe060", 26)),
            EffectNode(Pool + "particles__prefabs__bg_guangzhu_loop", Pool + "bg_guangzhu_loop", Glitter(460, 560, 9)),
        ],
        Popups(new LinkPopups(), Reels[2], "ALL BONUS CHIPS STAY ON THE REELS", "THE HOUSE PAYS THE BETS"));

    private static void DrawChip(SKCanvas canvas, MachineTheme theme) =>
        FeatureArt.DrawValuePlate(canvas, new SKPoint(SymbolArt.Size / 2, SymbolArt.Size / 2), 78, Material.Gold, Material.Emerald);

    private static void DrawStack(SKCanvas canvas, MachineTheme theme)
    {
        (float X, float Y, Material Color)[] chips =
            [(54, 116, Material.Sapphire), (126, 116, Material.Violet), (90, 84, Material.Ruby)];
        foreach (var (x, y, color) in chips)
        {
            FeatureArt.DrawValuePlate(canvas, new SKPoint(x, y), 46, Material.Gold, color);
            House.CoinArt.Draw(canvas, new SKPoint(x, y), 26);
        }
    }
}
