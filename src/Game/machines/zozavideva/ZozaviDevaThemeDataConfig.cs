/*
 * Describes the machine's assets to the common link code: symbols, figures, pay table pages,
 * sounds and layout. A symbol's place in the Symbols list is its id, which ties the list to
 * GetExcluded and to the copies named in ZozaviDevaRovavClasses.Style. BuildLayout starts from the
 * common layout and changes only what differs here.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zozavideva;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class ZozaviDevaThemeDataConfig : LinkThemeConfigData
{
    protected override string PlayingName => "ZozaviDeva";

    /// <summary>
    /// The id is padded to two digits, so symbol 3 uses the picture ending in _03.
    /// </summary>
    protected override string SymbolPicture => "rovav__zozavideva__symbol__zozavideva_{0:00}";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bg", -70);

    /// <summary>Then plain copies of the scatter and of 3 to 12, for respins.</summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "taiyang_win", "taiyang_appear"), new(120, "zozavideva_wild_1x1_loop"),
        new(110, "lajiao_win", "lajiao_apear"),
        new(90, "ma"), new(95, "shachui"), new(90, "lajiang"), new(85, "xianrenzhang"), new(80, "jianbing"),
        new(75, "a"), new(70, "k"), new(65, "q"), new(21, "j"), new(20, "10"),
        new(29), new(29), new(28), new(27), new(26), new(25), new(24), new(23), new(22), new(21), new(20),
    ];

    /// <summary>
    /// Each key groups the animations of one figure. Code elsewhere asks for them by name, as the
    /// choose popup does with ma_tanchuang and ma_loop, so the spelling has to match there.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__horse"] = ["ma_loop", "ma_tanchuang", "ma_xuanze_l", "ma_xuanze_r"],
        ["animation__zhongxian"] = ["lajiao_jiasuzhuan", "lajiao_zhongxiankuang", "zhongxian"],
        ["animation__taiyang"] = ["taiyang_appear", "lajiao_cutto", "taiyang_cutto", "taiyang_loop", "taiyang_win"],
        ["animation__putong"] = ["10", "a", "j", "jianbing", "k", "lajiang", "ma", "q", "shachui", "xianrenzhang"],
        ["animation__jitashou"] =
        [
            "zozavideva_wild_1x1_loop", "zozavideva_wild_1x2_appear", "zozavideva_wild_1x2_loop",
            "zozavideva_wild_1x3_appear",
            "zozavideva_wild_1x3_loop",
        ],
        // The table of symbols has the first one's name without its second p.
        ["animation__lajiao"] =
            ["lajiao_appear", "lajiao_apear", "lajiao_loop", "lajiao_win", "lajiao_baozha", "bonus_respin_loop_dyz"],
    };

    /// <summary>
    /// Five pages, from paytable__paytable_01 to paytable__paytable_05.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 5) };

    /// <summary>
    /// Keys are the names that code plays, values the clips behind them. Several keys may share a
    /// clip: col_stop_1 to col_stop_5 give each reel its own name but one sound, and so do the five
    /// scatters.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>
    {
        ["bg_bgm"] = "normal_bgm",
        ["bonus_drop"] = "bonus_drop",
        ["click_btn"] = "normal_click",
        ["col_stop_1"] = "col_stop",
        ["col_stop_2"] = "col_stop",
        ["col_stop_3"] = "col_stop",
        ["col_stop_4"] = "col_stop",
        ["col_stop_5"] = "col_stop",
        ["enter_theme"] = "theme_enter",
        ["fg_bgm"] = "fg_bgm",
        ["free_spin_end"] = "free_spin_end",
        ["free_spin_hit"] = "free_spin_hit",
        ["free_spin_start"] = "free_spin_start",
        ["popup_add_coins"] = "popup_add_coins",
        ["popup_choose"] = "popup_choose",
        ["popup_close"] = "popup_close",
        ["popup_open"] = "popup_open",
        ["respin_bgm"] = "respin_bgm",
        ["respin_bonus_collect"] = "respin_bonus_collect",
        ["respin_end"] = "respin_end",
        ["respin_feedback"] = "respin_feedback",
        ["respin_hit"] = "respin_hit",
        ["respin_transition"] = "respin_transition",
        ["scatter_1"] = "scatter_drop",
        ["scatter_2"] = "scatter_drop",
        ["scatter_3"] = "scatter_drop",
        ["scatter_4"] = "scatter_drop",
        ["scatter_5"] = "scatter_drop",
        ["smallwin_0_1_v2"] = "smallwin_0_1_v2",
        ["smallwin_0_5_v2"] = "smallwin_0_5_v2",
        ["smallwin_5_10_v2"] = "smallwin_5_10_v2",
        ["x2speed_spining"] = "x2speed_spining",
    };

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        // The base layout must contain a UI section; these entries overwrite its values or add to
        // them.
        var screen = layout["UI"]!;
        screen["jackpot_bar"] = "";
        screen["jackpot_pos"] = "topJackpotPanel";
        screen["offset_y"] = 0;
        screen["Background_Adaptation"] = 0;
        screen["min_width"] = 1000;
        layout["game_prefabs"] = BuildExtraObjects("", 249.4f);
        // An empty list takes the place of whatever names the base layout had.
        layout["animationNames"] = new JsonArray();
        return layout;
    }

    /// <summary>
    /// Lists the ids that may not be dealt in each column, as ranges with both ends included.
    /// Respins leave out 0 to 1 and 3 to 12, so the bonus, 2, and the plain copies 13 to 23 remain.
    /// The other games leave out the copies, and the first column also the wild, 1. New symbols
    /// shift these ranges, so the list and the ranges have to change together.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(column => game == LinkGame.Respin
        ? Ids((0, 1), (3, 12))
        : column == 0 ? Ids((1, 1), (13, 23))
        : Ids(13, 23));
}
