/*
 * Describes the machine as data: symbols, figures, frame pictures, sounds and one layout for each
 * kind of game. The base class builds the symbol and layout JSON, and the overrides here then
 * adapt it, above all for respins, which use a taller grid and a different set of symbols. A
 * symbol's id is its place in Symbols, so inserting or moving an entry also affects
 * FirstOfRespins, LastId and the ranges in GetExcluded.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vozaviru;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VozaViruThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// Serves as both width and height of a cell, and also sets the height of the respin view.
    /// </summary>
    public const float Cell = 124;
    public const int MostRows = 6;

    /// <summary>From this id on, symbols only show in the cells of respins.</summary>
    private const int FirstOfRespins = 12;

    /// <summary>
    /// Symbols holds 12 ordinary entries and 13 for respins, 25 in all, so the ids run from 0 to
    /// 24. Change this along with the list, since BuildSymbols uses it as an index.
    /// </summary>
    private const int LastId = 24;

    protected override string PlayingName => "VozaViru";

    protected override float ItemWidth => Cell;

    protected override float ItemHeight => Cell;

    protected override float Gap => 2;

    protected override int RespinRows => MostRows;

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 75);

    /// <summary>After the ordinary ones come the fire, the arrow, and what empty cells show.</summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win", "scatter_appear"), new(120, "huoshan_win"), new(110, "pangbei_huoqiu1_zhendong"),
        new(90, "pangbei_zhanche"), new(95, "pangbei_toukui"), new(90, "pangbei_guanzi"), new(85, "pangbei_putao"),
        new(80, "pangbei_a"), new(75, "pangbei_k"), new(70, "pangbei_q"), new(65, "pangbei_j"), new(60, "pangbei_10"),
        .. ((int[])[130, 120, 110, 40, 35, 30, 25, 20, 19, 18, 17, 16, 16]).Select(order => new LinkSymbol(order)),
    ];

    /// <summary>
    /// Named joins a prefix to each ending: "huoshan_" with "appear win" gives huoshan_appear and
    /// huoshan_win.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__daoju"] = [.. Named("huo_", "appear loop win xiaoshi"), .. Named(
            "jiantou_", "appear loop win xiaoshi")],
        ["animation__bonus"] = Named("pangbei_huoqiu1_", "appear fanbei loop end zhendong"),
        ["animation__huoshan"] = Named("huoshan_", "appear win"),
        ["animation__dipeilv"] = Named("pangbei_", "10 a guanzi j k putao q toukui zhanche"),
        ["animation__scatter"] = Named("scatter_", "appear win win2"),
        ["animation__veiw"] = [.. Numbered("pangbei_lunpan_5x{0}_appear", 4, 3)],
        ["animation__hitbonus"] = ["zhongxiankuang", "zhongxiankuang_appear"],
    };

    /// <summary>
    /// The win pictures are listed twice in a row, so one pass over the list shows their round two
    /// times.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>>
    {
        ["win"] = Enumerable.Repeat(Numbered("animation__speedup__win__{0:00}", 0, 15), 2).SelectMany(round => round),
        ["speedup"] = Numbered("animation__speedup__speedup__{0:00}", 0, 16),
        ["paytable"] = Numbered("paytable__{0}", 1, 4),
    };

    /// <summary>
    /// With an empty prefix, each name is both key and value. Names must be unique, or ToDictionary
    /// throws, and the space that ends each joined piece keeps two names from running together.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = Named(
        "",
        "bg_bgm bonus_collect bonus_land btn_click change_scene coins coins_end enter_theme fg_bgm freespin_end "
        + "free_spin_hit music_pomi_last_win_1 music_pomi_last_win_2 music_pomi_last_win_3 popup_open "
        + "respin_action_shake respin_action_trigger respin_add_row respin_add_row_bonus respin_fire_fly respin_bgm "
        + "respin_end respin_bonus_land respin_bonus_land2 respin_daoju_to_bonus respin_double_action respin_reset "
        + "scatter1 scatter2 scatter3 spin_stop trigger_respin").ToDictionary(name => name);

    /// <summary>The server's empty cell, -1, comes first.</summary>
    protected override JsonArray BuildSymbols()
    {
        var symbols = base.BuildSymbols();
        // Copied because a JSON node can have only one parent, and because changing the entry
        // itself would lose symbol 24. The copy is taken before the insertion, while index and id
        // still agree.
        var empty = symbols[LastId]!.DeepClone();
        (empty["id"], empty["zindex"]) = (-1, 130);
        // From here on each index is one above its id: symbol 0 stands at index 1.
        symbols.Insert(0, empty);
        return symbols;
    }

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        // Applies to the layout of each game, while the block below changes only that of the
        // respins.
        layout["UI"]!["Background_Adaptation"] = 0;
        layout["game_prefabs"] = new JsonArray();
        if (game == LinkGame.Respin)
        {
            // 6 rows of 124 make 744, so the view has room for the grid at its tallest.
            layout["UI"]!["view_ports"]!["height"] = MostRows * Cell;
            layout["rotation"]!["single_symbols"] = new JsonArray();
            layout["spinLines"] = BuildLines();
        }
        return layout;
    }

    /// <summary>
    /// The ranges include both ends, and a pair such as (-1, -1) names a single id. Respins
    /// therefore keep 2 and 14 to 24, while the other games keep 0 to 11. The column is ignored, so
    /// the same ids are shut out on each reel.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) =>
        PerColumn(
            _ => game == LinkGame.Respin ? Ids((0, 1), (3, 13), (-1, -1)) : Ids((FirstOfRespins, LastId), (-1, -1)));

    /// <summary>
    /// Splits at single spaces, so a double space would add an entry that is only the prefix.
    /// </summary>
    private static string[] Named(string prefix, string endings) =>
        [.. endings.Split(' ').Select(ending => prefix + ending)];
}
