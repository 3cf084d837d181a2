/*
 * Describes the machine to the shared link game code: symbols, figures, sounds, lines, and the
 * layouts of the base game, free spins and a series. The tables are property overrides, while the
 * Build methods take the base class's JSON and change what differs here. Symbol ids tie it
 * together: 0 to 11 are the plain symbols and 12 to 23 their giants in the same order, so an id's
 * place in Kinds must not shift without RararIduvSymbols.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

public class RararIduvThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// 2 * 12 - 1 = 23, the last giant. This holds only while Kinds has exactly GiantOffset
    /// entries.
    /// </summary>
    private const int LastId = 2 * GiantOffset - 1;

    /// <summary>By id: what plays when it wins, and the drawing order of the symbol and of its giant.</summary>
    private static readonly (string Win, int Zindex, int GiantZindex)[] Kinds =
    [
        ("xiaoxiong_win", 130, 130), ("weild_win", 120, 120), ("bonus_chufa", 110, 110),
        ("ji", 90, 40), ("ciwei", 95, 35), ("woniu", 90, 30),
        ("a", 85, 25), ("k", 80, 20), ("q", 75, 19), ("j", 70, 18), ("10", 65, 17), ("9", 60, 16),
    ];

    protected override string PlayingName => "RararIduv";

    /// <summary>
    /// The number takes at least two digits, so 3 ends the name in 03. BuildSymbols replaces the
    /// pictures of the giants.
    /// </summary>
    protected override string SymbolPicture => "rovav__rarariduv__symbol__rarariduv_{0:00}";

    protected override float ItemWidth => 117;

    protected override float ItemHeight => 85;

    /// <summary>
    /// 4 * 85 = 340, the height of the base game's reels; BuildLayout works out the taller view of
    /// a series itself.
    /// </summary>
    protected override float ReelsHeight => ReelRows * ItemHeight;

    protected override float Gap => 2.75f;

    protected override int RespinRows => GridRows;

    /// <summary>
    /// Each group holds one row per reel from the left: 01210 goes down from row 0 to row 2 and
    /// back up. Digits stay between 0 and 3, as there are four rows. The space that ends each piece
    /// of the string keeps two groups from running together.
    /// </summary>
    protected override string Lines =>
        "00000 00100 01110 01210 01010 00010 01000 00110 01100 00200 00210 01200 11111 11211 11011 12221 10001 "
        + "12121 10101 11121 11101 12111 10111 12021 10201 22222 22322 22122 23332 21112 23232 21212 22232 22212 "
        + "23222 21222 23132 21312 33333 33233 32223 32123 32323 33323 32333 33223 32233 33133 33123 32133";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__frame", 0);

    /// <summary>
    /// The place in this list is the symbol's id, so the plain symbols must come first and the
    /// giants second. Giants' win animations add "2" up to BonusId and "_2" after it: id 1 plays
    /// weild_win2, id 3 plays ji_2. Only the scatter, small or giant, has an animation for
    /// appearing.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        .. Kinds.Select((kind, id) =>
            new LinkSymbol(Animation: kind.Win, Zindex: kind.Zindex, Appear: id == ScatterId
                ? "xiaoxiong_appear" : "")),
        .. Kinds.Select((kind, id) => new LinkSymbol(
            Animation: kind.Win + (id <= BonusId ? "2" : "_2"),
            Zindex: kind.GiantZindex,
            Appear: id == ScatterId ? "xiaoxiong_appear2" : "")),
    ];

    /// <summary>
    /// Each value is split at single spaces into the animations of one figure, and each key gets
    /// its prefix at the end. The win and appear names used in Symbols must be listed here too. The
    /// popup entry gives three animations for each number from 1 to 6.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string>
    {
        ["bonus_zhuanchang"] = "bonus_appear bonus_appear2 bonus_loop bonus_loop2 bonus_loop_dyz bonus_loop2_dyz "
            + "bonus_respin_appear bonus_respin_loop bonus_respin_loop_dyz bonus_zhuanchang bonus_chufa bonus_chufa2 "
            + "bonus_free_chufa bonus_free_chufa2",
        ["logo_role"] = "kanban_loop",
        ["logo_role_transitions"] = "xiaoxiong_zhuanchang",
        ["paopao_spine"] = "paopao_2",
        ["speed_up"] = "jiasu",
        ["hit_line_frame"] = "zhongxian",
        ["normal_item"] = "9 9_2 10 10_2 a a_2 j j_2 k k_2 q q_2",
        ["ji"] = "ji",
        ["ji_big"] = "ji_2",
        ["ciwei"] = "ciwei",
        ["ciwei_big"] = "ciwei_2",
        ["woniu"] = "woniu",
        ["woniu_big"] = "woniu_2",
        ["respin_frame"] = "panel_ani panel_ani2 panel_ani3",
        ["wild"] = "weild_win",
        ["wild_big"] = "weild_win2",
        ["scatter"] = "xiaoxiong_appear xiaoxiong_win",
        ["scatter_big"] = "xiaoxiong_appear2 xiaoxiong_win2",
        ["popup"] = string.Join(' ', Numbered("tanchuang{0}_appear tanchuang{0}_loop tanchuang{0}_dianji", 1, 6)),
        ["bubble_overtune"] = "tangguo_fanzhuan tangguo_loop",
    }.ToDictionary(figure => "animation__" + figure.Key, figure => figure.Value.Split(' '));

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__{0}", 1, 7) };

    /// <summary>
    /// Maps the name that is asked for to the recording that plays. Most names stand for
    /// themselves, while the six column stops share one recording. The dictionary throws on a
    /// repeated key, which is why the long list stops at scatter_2 and the numbered names begin at
    /// scatter_3.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. ("bg_bgm bonus_drop bonus_hit_respin btn_click bubble_collect bubble_collect_feedback fg_bgm "
            + "free_bonus_collect free_bonus_collect_feedback free_bonus_collect_pre_ani free_spin_end free_spin_hit "
            + "free_transitions lollipop_bgm lollipop_game_hit pick_lollipop popup_add_coins popup_close popup_open "
            + "respin_bgm respin_bonus_collect respin_bonus_collect_feedback respin_end respin_reset "
            + "respin_row_unlock respin_show_rotation_view respin_transitions scatter_1 scatter_2 smallwin_0_1_v2 "
            + "smallwin_0_5_v2 smallwin_5_10_v2 times_choose_sounds x2speed_spining")
            .Split(' ').Select(name => KeyValuePair.Create(name, name)),
        .. Numbered("col_stop_{0}", 1, 6).Select(name => KeyValuePair.Create(name, "col_stop_1")),
        .. Numbered("scatter_{0}", 3, 3).Select(name => KeyValuePair.Create(name, "scatter_3")),
        new("collect_coins_and_feature_start_close", "collect_coins_and_feature_start"),
        new("enter_theme", "end_theme"),
    ]);

    protected override JsonArray BuildSymbols()
    {
        var symbols = base.BuildSymbols();
        // The base list is in id order, so each giant stands 12 places after its plain symbol:
        // entry 15 gets the picture that ends in big_03. Its four rows make it fill a whole reel.
        for (int id = 0; id < GiantOffset; id++)
        {
            var giant = symbols[id + GiantOffset]!;
            giant["image"] = string.Create(CultureInfo.InvariantCulture, $"rovav__{Name}__symbol__{Name}_big_{id:00}");
            giant["rows"] = ReelRows;
        }
        return symbols;
    }

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        var (ui, rotation) = (layout["UI"]!, layout["rotation"]!);
        int rows = game == LinkGame.Respin ? GridRows : ReelRows;
        layout["rows"] = rows;
        layout["game_prefabs"] = BuildExtraObjects($"rovav__{Name}__prefabs__jackpot_bar", 733);
        // 4 * 85 = 340 for the base game and free spins, 8 * 85 = 680 for a series.
        ui["view_ports"]!["height"] = rows * ItemHeight;
        ui["offset_y"] = -291;
        // GetFreeColumn squeezes each half's five reels into three columns, so the last reel of
        // the second half lands in 3 + 2 = 5 and six columns hold both halves.
        if (game == LinkGame.Free)
        {
            // The same reel of both halves turns and stops together.
            layout["columns"] = 6;
            rotation["panel_groups"] = new JsonArray(new JsonArray(0, 3), new JsonArray(1, 4), new JsonArray(2, 5));
            rotation["single_symbols"] = new JsonArray(ScatterId, GiantScatterId);
            rotation["remove_cell_mask"] = 1;
        }
        return layout;
    }

    /// <summary>
    /// Lists the ids that each column must not show. In the base game giants are out everywhere and
    /// the scatter is out of the outer columns. In free spins columns 1 and 4 show only giants, the
    /// others no giants and no scatter. A series leaves out ids 0 and 1 as well as the giants.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => game switch
    {
        LinkGame.Normal => PerColumn(column => column is 0 or 4 ? GiantsAnd(ScatterId) : Ids(GiantOffset, LastId)),
        LinkGame.Free =>
            [.. Enumerable.Range(0, 6)
                .Select(column => column % 3 == 1 ? Ids(0, GiantOffset - 1) : GiantsAnd(ScatterId))],
        _ => PerColumn(_ => GiantsAnd(1)),
    };

    /// <summary>The cells stop diagonal by diagonal, from the upper left one.</summary>
    protected override JsonObject BuildCells()
    {
        var cells = base.BuildCells();
        var diagonals =
            from column in Enumerable.Range(0, Columns)
            from row in Enumerable.Range(0, GridRows)
            group new JsonArray(column, row) by column + row into diagonal
            select new JsonArray([.. diagonal]);
        // The groups keep the order in which their sums first occur. Column 0 alone yields sums 0
        // to 7, and each later column adds one higher sum at its bottom row. The second group is
        // therefore (0, 1) and (1, 0).
        cells["rotation"]!["unit_groups"] = new JsonArray([.. diagonals]);
        return cells;
    }

    /// <summary>The giants' ids, and those from 0 up to one.</summary>
    private static JsonArray GiantsAnd(int last) => Ids((0, last), (GiantOffset, LastId));
}
