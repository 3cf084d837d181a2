/*
 * Supplies the symbols, animations, sounds and layouts of the machine, for its normal reels and
 * its bonus reels. Both share one symbol table: ids 0 to 12 are for the normal reels, and 13 to 19
 * for the bonus reels. FirstFeatureSymbol marks this border for the pictures, the excluded ids and
 * the bonus layout, so it has to move with the table.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VodurudIdarizThemeConfigData : LinkThemeConfigData
{
    /// <summary>This id and all higher ones stand on the bonus reels only.</summary>
    public const int FirstFeatureSymbol = 13;

    /// <summary>
    /// Null while the present configuration is that of another machine.
    /// </summary>
    public static new VodurudIdarizThemeConfigData? Instance =>
        ThemeConfigData.Instance as VodurudIdarizThemeConfigData;

    protected override string PlayingName => "VodurudIdariz";

    protected override float ItemWidth => 159;

    protected override float ItemHeight => 129;

    protected override float Gap => 6;

    protected override string SymbolPicture => "rovav__vodurudidariz__symbol__vodurudidariz_{0:00}";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 0);

    /// <summary>
    /// The place in the list is the id. Thirteen entries come first, so the seven repeated ones
    /// begin at 13, which has to equal FirstFeatureSymbol.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "vodurudidariz_scatter_win"), new(120, "vodurudidariz_wild_win", "vodurudidariz_wild_appear"),
        new(110),
        new(90, "niu"), new(85, "zhu"), new(80, "gou"), new(75, "yang"), new(70, "ji"),
        new(65, "huluobu"), new(60, "fanqie"), new(55, "yumi"), new(50, "luobu"), new(45, "caihua"),
        .. Enumerable.Repeat(new LinkSymbol(45), 7),
    ];

    /// <summary>
    /// Holds the animations that Symbols names, and also those that code asks for by name, such as
    /// che_baitian and che_yewan for the transition to the free game.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__bonus"] =
        [
            "vodurudidariz_bonus_appear", "vodurudidariz_bonus_loop", "vodurudidariz_bonus_win",
            "vodurudidariz_zhuancheng",
        ],
        ["animation__transition"] = ["che_baitian", "che_yewan"],
        ["animation__dog"] = ["gou"],
        ["animation__chicken"] = ["ji"],
        ["animation__speedup"] = ["jiasuzhuan", "lubpanzhongxian", "zhongxiankuang"],
        ["animation__wheel_frame"] =
        [
            "dalunpan_deng_loop", "guangzhu_beijing_idle", "guangzhu_hong_appear", "guangzhu_hong_idle",
            "guangzhu_lan_appear", "guangzhu_lan_idle", "guangzhu_lv_appear", "guangzhu_lv_idle", "guangzhu_shouhui",
            "guangzhu_zi_appear", "guangzhu_zi_idle", "kuang_idle",
            .. Numbered("lunpan{0}_kuang_appear", 1, 4), .. Numbered("lunpan{0}_kuang_xiaoshi", 1, 3),
            "lunpan_jiantou_lan", "lunpan_jiantou_lv", "lunpan_jiantou_zi",
        ],
        ["animation__cow"] = ["niu"],
        ["animation__scatter"] =
            ["vodurudidariz_scatter_appear", "vodurudidariz_scatter_loop", "vodurudidariz_scatter_win"],
        ["animation__push_wheel"] =
        [
            "lunpan1_chuchang_tui2", "lunpan1_jieguo", "lunpan1_zhuan", "lunpan1_zhuan_qidai_loop", "lunpan2_chetui",
            "lunpan2_chetui_loop", "lunpan2_dianji_qian_loop", "lunpan2_dianji_zhuan_loop", "lunpan2_zhuan",
        ],
        ["animation__wild"] = ["vodurudidariz_wild_appear", "vodurudidariz_wild_win"],
        ["animation__sheep"] = ["yang"],
        ["animation__normal_item"] = ["caihua", "fanqie", "huluobu", "luobu", "yumi"],
        ["animation__pig"] = ["zhu"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 6) };

    /// <summary>
    /// Most sounds go by the name the game asks for, so one list of words fills key and value. The
    /// pieces of text need the space at their ends, or two names would run together. Reel stops and
    /// scatters share one sound each. A name that comes twice within the brackets throws when the
    /// dictionary is built.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. ("bg_bgm bonus_land enter_theme fg_bgm free_spin_end free_spin_hit free_transition girl_run popup_close "
            + "popup_open_1 popup_open_2 respin_arrow respin_bgm respin_collect respin_feedback "
            + "respin_girl_rotation_wheel respin_hit respin_light_hit_reel respin_popup_open respin_reel_rotation "
            + "respin_transition smallwin_0_1_v2 smallwin_0_5_v2 smallwin_5_10_v2 wheel_appear wheel_hit "
            + "wheel_rotation wild_add").Split(' ').Select(name => KeyValuePair.Create(name, name)),
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reel_stop")),
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "scatter_land")),
    ])
    {
        // These entries are set after the others and would replace one of the same name instead of
        // throwing. They are for names that differ from their sound.
        ["click_btn"] = "btn_click",
        ["free_spin_start"] = "free_spin_end",
        ["x2speed_spining"] = "speedup",
    };

    public override string GetRespinConfig() => "";

    /// <summary>The layout of one bonus reel: a single column of seven low cells.</summary>
    public string GetReelFeatureConfig()
    {
        // Starts from this class's own normal layout, least width included, and replaces what a
        // bonus reel needs otherwise.
        var layout = BuildLayout(LinkGame.Normal);
        // Both are nodes within the layout, so what is written to them ends up in the returned
        // text. The window's height of 385 is exactly seven rows of 55; change rows, item height
        // and window together.
        var (ui, rotation) = (layout["UI"]!, layout["rotation"]!);
        (layout["rows"], layout["columns"], layout["spinLines"]) = (7, 1, new JsonArray());
        (ui["view_ports"], ui["spin_background"]!["column_separator_width"]) = (Size("width", 178, "height", 385), 0);
        (rotation["item_width"], rotation["item_height"]) = (161, 55);
        // The ordinary ids, 0 to 12, are listed here, the reverse of GetExcluded, which lists 13
        // to 19 for the normal reels. The outer array has one entry for each column, here a single
        // one.
        rotation["symbols"] = new JsonArray(Ids(0, FirstFeatureSymbol - 1));
        rotation["single_symbols"] = new JsonArray();
        // One group that holds only column 0, the only one there is.
        rotation["panel_groups"] = new JsonArray(Ids(0, 0));
        return layout.ToJsonString();
    }

    /// <summary>
    /// The bonus pictures count from zero again: 13 gives wheel_feature_00 and 19 gives
    /// wheel_feature_06, while 12 still takes the common name.
    /// </summary>
    protected override string GetSymbolPicture(int id) => id < FirstFeatureSymbol
        ? base.GetSymbolPicture(id)
        : $"rovav__vodurudidariz__dynamic_load__wheel_feature_{id - FirstFeatureSymbol:00}";

    /// <summary>
    /// GetReelFeatureConfig builds on this as well, so a change here reaches the bonus reels unless
    /// that method replaces the value.
    /// </summary>
    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        layout["UI"]!["min_width"] = 1200;
        layout["rotation"]!["single_symbols"] = Ids(0, 1);
        return layout;
    }

    /// <summary>The first reel has no wilds, and the outer reels have no bonus symbols.</summary>
    protected override JsonArray GetExcluded(LinkGame game)
    {
        // First and last id of the bonus symbols, 13 and 19 with the present table of twenty. The
        // end follows the table's length.
        var feature = (FirstFeatureSymbol, Symbols.Count - 1);
        // One entry for each of five reels, whichever game is asked for. The first leaves out 1, 2
        // and 13 to 19, the last 2 and 13 to 19. Ids is called anew for each reel, since a JSON
        // array can't stand in two places.
        return [Ids((1, 2), feature), Ids(feature), Ids(feature), Ids(feature), Ids((2, 2), feature)];
    }
}
