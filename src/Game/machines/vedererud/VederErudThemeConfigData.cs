using System.Text.Json.Nodes;

namespace VELKRovav.vedererud;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VederErudThemeConfigData : LinkThemeConfigData
{
    /// <summary>Symbols from here on are plain copies of 3 to 11, for spinning strips and respins.</summary>
    private const int FirstCopy = 12;

    private const int LastSymbol = 20;

    /// <summary>By id: animation, drawing order, animation on landing. Above 99 a symbol is lifted out of its reel.</summary>
    private static readonly (string Animation, int Zindex, string Appear)[] Symbols =
    [
        ("scatter_win", 130, "scatter_appear"), ("vedererud_wild1x1_win", 120, ""), ("vedererud_bonus_win", 110, ""),
        ("chouma", 90, ""), ("che", 95, ""), ("touzi", 90, ""), ("chaopiao", 85, ""), ("a", 80, ""), ("k", 75, ""),
        ("q", 70, ""), ("j", 65, ""), ("10", 60, ""), ("", 60, ""), ("", 60, ""), ("", 60, ""), ("", 40, ""),
        ("", 35, ""), ("", 30, ""), ("", 25, ""), ("", 20, ""), ("", 19, ""),
    ];

    private static readonly Dictionary<string, string[]> Figures = new()
    {
        ["bonus"] =
        [
            "vedererud_bonus_appear", "vedererud_bonus_loop", "vedererud_bonus_win", "vedererud_bonus_zhuanchang",
            "vedererud_scatter_zhuanchang", "bonus_respin_loop_dyz",
        ],
        ["scatter"] = ["scatter_appear", "scatter_loop", "scatter_win"],
        ["wild"] =
        [
            "vedererud_wild1x1_win", "vedererud_wild_1x2_appear", "vedererud_wild_1x2_loop", "vedererud_wild_1x3_appear",
            "vedererud_wild_1x3_loop",
        ],
        ["normal_item"] = ["10", "a", "chaopiao", "che", "chouma", "j", "k", "q", "touzi"],
    };

    /// <summary>By file what it is played for.</summary>
    private static readonly Dictionary<string, string[]> Sounds = new()
    {
        ["free_spin_over"] = ["free_spin_end"],
        ["reel_stop"] = ["col_stop_1", "col_stop_2", "col_stop_3", "col_stop_4", "col_stop_5"],
        ["scatter_3"] = ["scatter_3", "scatter_4", "scatter_5"],
    };

    /// <summary>Sounds whose files have their names.</summary>
    private static readonly string[] OwnSounds =
    [
        "bg_bgm", "bonus_drop", "click_btn", "enter_theme", "fg_bgm", "free_spin_hit", "free_spin_transition",
        "popup_add_coins", "popup_close", "popup_open", "respin_bgm", "respin_bonus_collect",
        "respin_bonus_collect_feedback", "respin_hit", "respin_over", "respin_transition", "scatter_1", "scatter_2",
        "smallwin_0_1_v2", "smallwin_0_5_v2", "smallwin_5_10_v2", "wild_merge", "x2speed_spining",
    ];

    protected override string PlayingName => "VederErud";

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        layout["UI"]!["view_ports"] = Size("width", 872, "height", 429);
        layout["rotation"]!["item_height"] = 143;
        layout["PayTables"] = new JsonObject { ["Frame"] = "", ["btn_offset_y"] = 0 };
        if (game == LinkGame.Respin)
        {
            layout["rotation"]!["single_symbols"] = new JsonArray();
        }
        return layout;
    }

    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => game switch
    {
        LinkGame.Normal => Ids(FirstCopy, LastSymbol),
        LinkGame.Free => Ids(7, LastSymbol),
        _ => Ids(0, 1),
    });

    protected override JsonObject BuildCells()
    {
        var cells = base.BuildCells();
        cells["view_ports"] = Size("width", 172, "height", 143);
        cells["rotation"]!["item_height"] = 143;
        return cells;
    }

    public override string GetSymbolConfig() => new JsonArray([.. Symbols.Select((symbol, id) => new JsonObject
    {
        ["id"] = id,
        ["image"] = $"rovav__vedererud__symbol__vedererud_{id:00}",
        ["rows"] = 1,
        ["appear_animation"] = symbol.Appear,
        ["animation"] = symbol.Animation,
        ["remove_mask"] = 1,
        ["zindex"] = symbol.Zindex,
    })]).ToJsonString();

    public override string GetAnimationConfig() => new JsonArray(
    [
        Frames("hit_line_frame", "animation__hit_line_frame__hit_line_frame_", 0, 30, "00"),
        Frames("speedup", "animation__speedup__speedup_", 0, 15, "00"),
        Frames("paytable", "paytable__", 1, 4, "0"),
        .. Figures.SelectMany(figure => figure.Value.Select(name => new JsonObject
        {
            ["name"] = name,
            ["path"] = new JsonArray("rovav__vedererud__animation__spine__" + figure.Key),
        })),
    ]).ToJsonString();

    public override string GetSoundsConfig() => new JsonArray(
    [
        .. OwnSounds.Select(name => BuildSound(name, name)),
        .. Sounds.SelectMany(sound => sound.Value.Select(name => BuildSound(name, sound.Key))),
    ]).ToJsonString();

    private static JsonObject Frames(string name, string path, int first, int count, string format) => new()
    {
        ["name"] = name,
        ["path"] = new JsonArray([.. Enumerable.Range(first, count)
            .Select(index => (JsonNode)("rovav__vedererud__" + path + index.ToString(format)))]),
    };

    private static JsonObject BuildSound(string name, string file) =>
        new() { ["name"] = name, ["path"] = "rovav__vedererud__sounds__" + file };
}
