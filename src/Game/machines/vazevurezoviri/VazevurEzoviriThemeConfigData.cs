/*
 * Hands the shared link-game code what is particular to this machine, through overridden
 * properties and methods: sizes, pay lines, symbols, animations, sounds and the layout of each
 * game. The symbol ids of VazevurEzoviriSymbols tie the parts together, since Symbols,
 * GetSymbolPicture and GetExcluded depend on them. BuildLayout starts from the base's JSON and
 * edits it in place. For the respin game it goes on to NarrowToBonusReel, which turns five columns
 * into three larger cells.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VazevurEzoviriThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// Public because VazevurEzoviriFeatureManager spaces its falling pictures by it, so they stay
    /// in step with the reels.
    /// </summary>
    public const float RowHeight = 98;

    private const int BonusColumns = 3;

    protected override string PlayingName => "VazevurEzoviri";

    protected override float ItemWidth => 132;

    protected override float ItemHeight => RowHeight;

    protected override float Gap => 4;

    /// <summary>
    /// VazevurEzoviriRespinSettlementPlayer reads the cell of a column at row 0 and relies on this
    /// single row.
    /// </summary>
    protected override int RespinRows => 1;

    /// <summary>
    /// A group of five digits is one line, with a digit per column that names the row, from 0 to 2.
    /// So 21012 goes from row 2 to row 0 in the middle column and back.
    /// </summary>
    protected override string Lines =>
        "11111 22222 00000 21012 01210 10001 12221 00100 22122 11011 11211 20202 02020 21212 01010 12121 10101 21112 "
        + "01110 20002 02220 02120 20102 12021 10201 22022 00200 22100 00122 10121 12101 21110 01112 22210 00012 21000 "
        + "01222 12210 10012 11101";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable_bj", 75);

    /// <summary>
    /// The position in the list is the symbol's id, so the order must match VazevurEzoviriSymbols:
    /// entry 0 is Bonus, entry 2 is GoldWild and entry 7, with "low_a_win", is FirstLow. An entry
    /// put in the middle would shift the ids after it. The last four, 13 to 16, have no win
    /// animation.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "bonus_win"), new(95, "wild_win"), new(95, "gold_wild_win"),
        new(90, "gu"), new(95, "zhuzi"), new(90, "shanzi"), new(85, "taozi"),
        new(80, "low_a_win"), new(75, "low_k_win"), new(70, "low_q_win"), new(65, "low_j_win"),
        new(21, "low_10_win"), new(20, "low_9_win"),
        new(20), new(20), new(20), new(20),
    ];

    /// <summary>
    /// The keys get the prefix "animation__" at the end, and the values are the animations found
    /// under that key. Numbered takes a first number and a count, so "low_{0}_sui" gives low_7_sui
    /// to low_12_sui, the names that the cascade builds from the ids of low symbols.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["bg"] = ["baitian", "heiye", "huanghun"],
        ["caishen_fireworks_01"] = ["paozhang", "paozhang2"],
        ["gu"] = ["gu"],
        ["low"] = [.. Numbered("low_{0}_sui", 7, 6), .. "a k q j 10 9".Split(' ').Select(rank => $"low_{rank}_win")],
        ["rabshao"] = ["denglong_baozha", "denglong_loop", "denglong_shan"],
        ["scatter"] = ["bonus_appear", "bonus_loop", "bonus_win"],
        ["shanzi"] = ["shanzi"],
        ["taozi"] = ["taozi"],
        ["wild"] = ["gold_wild_sui", "gold_wild_win", "wild_win"],
        ["zhuanchang"] = ["zhuanchang"],
        ["zhuzi"] = ["zhuzi"],
        ["jiasu"] = ["jiasu", "zhongxian"],
        ["superbonus"] = ["sg_superbonus_caishen"],
        ["heikuang"] = ["heikuang_appear", "heikuang_loop"],
    }.ToDictionary(figure => "animation__" + figure.Key, figure => figure.Value);

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable_{0:00}", 1, 7) };

    /// <summary>
    /// Maps the name that code plays to the name of the sound, so several names can share one, as
    /// the scatter_ names share "scatterdrop". The constructor throws if a name comes twice in the
    /// list, while an entry in the braces below would silently replace one from the list.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "scatterdrop")),
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reelstop")),
        .. ("denglongbaozha denglongxuanzhong coin_middle_bottom randomdenglong texiao_middle_bottom "
            + "texiao_top_middle wildhit shihua click_btn respinopen").Split(' ')
            .Select(name => KeyValuePair.Create(name, name)),
    ])
    {
        ["bg_bgm"] = "basegame",
        ["fg_bgm"] = "freegame",
        ["respin_bgm"] = "respin",
        ["guangzhu"] = "bianpao",
        ["respin_hit"] = "respinhit",
        ["enter_theme"] = "entergame",
        ["x2speed_spining"] = "fastroll",
        ["free_spin_hit"] = "scatter",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["interlude"] = "changescene",
        ["freeopen"] = "freesatr",
        ["freeclose"] = "freeover",
        ["respinclose"] = "respinover",
    };

    /// <summary>The two symbols with a sign are the firecracker with that sign drawn over it.</summary>
    protected override string GetSymbolPicture(int id) => base.GetSymbolPicture(
        id is VazevurEzoviriSymbols.Arrows or VazevurEzoviriSymbols.Question ? VazevurEzoviriSymbols.Firecracker : id);

    /// <summary>
    /// The edits are made on the object that the base returns, so they must follow the base call.
    /// </summary>
    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        layout["UI"]!["Background_Adaptation"] = 0;
        layout["rotation"]!["single_symbols"] = new JsonArray();
        if (game == LinkGame.Respin)
        {
            NarrowToBonusReel(layout);
        }
        return layout;
    }

    /// <summary>
    /// Keeps the two sets of symbols apart, with the same list for each column: the bonus reel
    /// leaves out ids 0 to 12, and the main reels leave out 13 to 16.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => game == LinkGame.Respin
        ? Ids(0, VazevurEzoviriSymbols.Blank - 1)
        : Ids(VazevurEzoviriSymbols.Blank, VazevurEzoviriSymbols.Question));

    /// <summary>Three large cells take the place of the five columns.</summary>
    private static void NarrowToBonusReel(JsonObject layout)
    {
        // Three cells of 185 take 555 of the 563 given to the view port below, so a new width
        // needs a new view port as well.
        const float width = 185, height = 290;
        var (reels, cells) = (layout["rotation"]!, layout["symbol_rotation"]!);
        layout["columns"] = BonusColumns;
        layout["UI"]!["view_ports"]!["width"] = 563;
        cells["view_ports"] = Size("width", width, "height", height);
        foreach (var part in (JsonNode[])[layout["UI"]!, cells])
        {
            part["spin_background"]!["column_separator_width"] = 2;
        }
        // The size of a cell is held in both descriptions of the reels, and the two have to agree.
        foreach (var rotation in (JsonNode[])[reels, cells["rotation"]!])
        {
            (rotation["item_width"], rotation["item_height"]) = (width, height);
        }
        // These arrays have an entry per column. Removing from position 3 on leaves columns 0, 1
        // and 2, in keeping with "columns" above. RemoveRange throws if an array is shorter than
        // the five columns.
        JsonNode?[] byColumn = [reels["symbols"], reels["panel_groups"], cells["rotation"]!["unit_groups"]];
        foreach (var columns in byColumn)
        {
            columns!.AsArray().RemoveRange(BonusColumns, Columns - BonusColumns);
        }
    }
}
