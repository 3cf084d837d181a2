/*
 * Supplies the data that LinkThemeConfigData turns into this machine's configuration. The tables
 * name symbols, figures, picture series and sounds, while BuildLayout, GetExcluded and BuildCells
 * adjust the inherited layouts for the normal, free and respin games. A symbol's id is its place
 * in Symbols, and the id ranges in GetExcluded depend on that order, so a symbol added in the
 * middle shifts them.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vedererud;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VederErudThemeConfigData : LinkThemeConfigData
{
    private const string JackpotBar = "rovav__vedererudsceneassets__prefabs__jackpotbar";

    protected override string PlayingName => "VederErud";

    protected override float ItemHeight => 143;

    /// <summary>
    /// The id is written with at least two digits: 3 gives a name that ends in vedererud_03.
    /// </summary>
    protected override string SymbolPicture => "rovav__vedererud__symbol__vedererud_{0:00}";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__bottom", -70);

    /// <summary>The last nine are plain copies of 3 to 11, for respins.</summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win", "scatter_appear"), new(120, "vedererud_wild1x1_win"), new(110, "vedererud_bonus_win"),
        new(90, "chouma"), new(95, "che"), new(90, "touzi"), new(85, "chaopiao"),
        new(80, "a"), new(75, "k"), new(70, "q"), new(65, "j"), new(60, "10"),
        new(60), new(60), new(60), new(40), new(35), new(30), new(25), new(20), new(19),
    ];

    /// <summary>
    /// Lists animation names under the asset they belong to. Each animation that Symbols names is
    /// found here as well, so a new name has to be changed in both tables.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__spine__bonus"] =
        [
            "vedererud_bonus_appear", "vedererud_bonus_loop", "vedererud_bonus_win", "vedererud_bonus_zhuanchang",
            "vedererud_scatter_zhuanchang", "bonus_respin_loop_dyz",
        ],
        ["animation__spine__scatter"] = ["scatter_appear", "scatter_loop", "scatter_win"],
        ["animation__spine__wild"] =
        [
            "vedererud_wild1x1_win", "vedererud_wild_1x2_appear", "vedererud_wild_1x2_loop",
            "vedererud_wild_1x3_appear",
            "vedererud_wild_1x3_loop",
        ],
        ["animation__spine__normal_item"] = ["10", "a", "chaopiao", "che", "chouma", "j", "k", "q", "touzi"],
    };

    /// <summary>
    /// The two formats with {0:00} pad their numbers, so 5 becomes 05, while the pay table's pages
    /// have plain numbers, as in paytable__1.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>>
        {
            ["hit_line_frame"] = Numbered("animation__hit_line_frame__hit_line_frame_{0:00}", 0, 30),
            ["speedup"] = Numbered("animation__speedup__speedup_{0:00}", 0, 15),
            ["paytable"] = Numbered("paytable__{0}", 1, 4),
        };

    /// <summary>
    /// The key is the name the game asks for, the value the sound that answers. Several keys may
    /// share a sound: all five reel stops use reel_stop, and scatter_3 to scatter_5 use scatter_3.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>
    {
        ["bg_bgm"] = "bg_bgm",
        ["bonus_drop"] = "bonus_drop",
        ["click_btn"] = "click_btn",
        ["col_stop_1"] = "reel_stop",
        ["col_stop_2"] = "reel_stop",
        ["col_stop_3"] = "reel_stop",
        ["col_stop_4"] = "reel_stop",
        ["col_stop_5"] = "reel_stop",
        ["enter_theme"] = "enter_theme",
        ["fg_bgm"] = "fg_bgm",
        ["free_spin_end"] = "free_spin_over",
        ["free_spin_hit"] = "free_spin_hit",
        ["free_spin_transition"] = "free_spin_transition",
        ["popup_add_coins"] = "popup_add_coins",
        ["popup_close"] = "popup_close",
        ["popup_open"] = "popup_open",
        ["respin_bgm"] = "respin_bgm",
        ["respin_bonus_collect"] = "respin_bonus_collect",
        ["respin_bonus_collect_feedback"] = "respin_bonus_collect_feedback",
        ["respin_hit"] = "respin_hit",
        ["respin_over"] = "respin_over",
        ["respin_transition"] = "respin_transition",
        ["scatter_1"] = "scatter_1",
        ["scatter_2"] = "scatter_2",
        ["scatter_3"] = "scatter_3",
        ["scatter_4"] = "scatter_3",
        ["scatter_5"] = "scatter_3",
        ["smallwin_0_1_v2"] = "smallwin_0_1_v2",
        ["smallwin_0_5_v2"] = "smallwin_0_5_v2",
        ["smallwin_5_10_v2"] = "smallwin_5_10_v2",
        ["wild_merge"] = "wild_merge",
        ["x2speed_spining"] = "x2speed_spining",
    };

    /// <summary>
    /// Changes the inherited layout in place. The background and least width apply to every game,
    /// the respin game then leaves early with two emptied lists, and only the others get the
    /// jackpot bar.
    /// </summary>
    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        var screen = layout["UI"]!;
        screen["Background_Adaptation"] = 0;
        screen["min_width"] = 1000;
        if (game == LinkGame.Respin)
        {
            // Each place gets an array of its own, because a JSON node can have only one parent
            // and adding it a second time throws.
            layout["rotation"]!["single_symbols"] = new JsonArray();
            layout["game_prefabs"] = new JsonArray();
            return layout;
        }
        screen["offset_y"] = 0;
        screen["jackpot_bar"] = JackpotBar;
        screen["jackpot_pos"] = "topJackpotPanel";
        // The bar is named on the screen and again among the extra objects, both through the one
        // constant, so that the two names can't drift apart.
        layout["game_prefabs"] = BuildExtraObjects(JackpotBar, 733);
        layout["animationNames"] = new JsonArray();
        return layout;
    }

    /// <summary>
    /// Both ends of a range count, and every column gets the same list. The normal game leaves out
    /// the nine copies, 12 to 20. The free game also leaves out 7 to 11, the symbols from a to 10.
    /// Respins leave out only scatter and wild, 0 and 1.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => game switch
    {
        LinkGame.Normal => Ids(12, 20),
        LinkGame.Free => Ids(7, 20),
        _ => Ids(0, 1),
    });

    /// <summary>
    /// Higher than wide, other than the cells in the machine's scene: the gaps between passing symbols are larger.
    /// </summary>
    protected override JsonObject BuildCells()
    {
        var cells = base.BuildCells();
        // Window and item get the same size, so one item fills one cell. At 172 the cell is 29
        // higher than the ItemHeight of 143, and this makes the larger gap. Change both sizes
        // together.
        cells["view_ports"] = Size("width", 143, "height", 172);
        cells["rotation"]!["item_width"] = 143;
        cells["rotation"]!["item_height"] = 172;
        return cells;
    }
}
