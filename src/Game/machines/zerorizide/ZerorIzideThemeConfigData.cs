/*
 * Describes the machine to its base class through overridden properties: cell sizes, lines,
 * symbols, and tables that lead from names to animations, frames and sounds. BuildLayout lets the
 * base class make the layout and then changes two entries. Other classes rely on this data too:
 * the bubbles take the number of rows from AllRows, and the names that they and the witch play
 * must stand in Figures or Sounds.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>The machine's layouts, symbols, animations and sounds. Lines count their rows from the top.</summary>
public class ZerorIzideThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// Rows run from 0 to 5. Bubbles count them from the bottom and the reels from the top, so
    /// ZerorIzideBubble converts with AllRows - 1 - row: height 1 is row 4.
    /// </summary>
    public const int AllRows = 6;
    public const float ColumnWidth = 120;
    public const float RowHeight = 93;

    protected override string PlayingName => "ZerorIzide";

    /// <summary>
    /// 6 rows of 93 make 558.
    /// </summary>
    protected override float ReelsHeight => AllRows * ItemHeight;

    protected override float ItemWidth => 116;

    protected override float ItemHeight => RowHeight;

    /// <summary>
    /// What the symbol leaves of its column, 120 - 116 = 4, so that symbol and gap together keep
    /// the column's width.
    /// </summary>
    protected override float Gap => ColumnWidth - ItemWidth;

    /// <summary>
    /// Each group is one line and each digit its row in one column, so 12321 goes down from row 1
    /// to row 3 and back. The space at the end of a joined string keeps its last line apart from
    /// the next string's first.
    /// </summary>
    protected override string Lines =>
        "00000 11111 22222 33333 44444 55555 12321 23432 34543 21012 32123 43234 01210 01110 10001 54445 54345 45554 "
            + "54321 "
        + "43210 32223 23332 12345 01234 54545 55455 44544 00100 01010 11011 12121 23232 34343 43434 32323 21212 "
        + "45454 10101";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 50);

    /// <summary>
    /// The names given here also stand in Figures, so a renamed animation has to be changed in
    /// both.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "", "scatter_appear"), new(95), new(95),
        new(95, "nv"), new(90, "mao"), new(85, "yaoping"), new(80, "xianglian"),
        new(75, "a"), new(70, "k"), new(65, "q"), new(21, "j"),
    ];

    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__nvwu"] = ["nv"],
        ["animation__mao"] = ["mao"],
        ["animation__low"] = ["a", "k", "q", "j", "xianglian", "yaoping"],
        ["animation__scatter"] = ["scatter_appear", "scatter_loop", "scatter_loop2", "scatter_win"],
        ["animation__wild"] = ["wild_appear", "wild_appear2", "wild_win"],
        ["animation__jszx"] = ["jiasu", "zhongxian"],
        ["animation__paopao"] = ["bonus_paopao", "bonus_paopao_win"],
        ["animation__bonus"] = ["qiu", "qiu2"],
        ["animation__pp"] = ["shouji"],
        ["animation__jackpot"] = ["mini", "minor", "major", "grand"],
        ["animation__free_bg"] = ["zc_loop", "zc_tuichang"],
        ["animation__juese"] =
        [
            "nvwu_loop_free", "nvwu_loopx5", "nvwu_loop_1X1", "nvwu_jiasu_free", "nvwu_jiasu_maopaopao",
            "nvwu_win_free",
        ],
    };

    /// <summary>
    /// The format pads to two digits, giving paytable__paytable_01 to paytable__paytable_07.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 7) };

    /// <summary>
    /// The numbered names go in first: each col_stop name leads to the one sound reelstop, while
    /// each scatter name leads to its own. The entries below are set by index, so one with the same
    /// key would replace an earlier one instead of throwing.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reelstop")),
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, name)),
    ])
    {
        // The key is the name that code plays and must match it in case as well: FreeOverPopClose
        // is found, freeoverpopclose is only the value.
        ["bg_bgm"] = "normal_bg",
        ["fg_bgm"] = "free_bg",
        ["freeselect_bg"] = "freeselect_bg",
        ["enter_theme"] = "enter_theme",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["addbubble"] = "addbubble",
        ["scatterdrop"] = "scatterdrop",
        ["free_spin_hit"] = "freespinhit",
        ["free_spin_start"] = "freespinstart",
        ["freespinpopopen"] = "freespinpopopen",
        ["freespinpopclose"] = "freespinpopclose",
        ["freespinhitchangescene"] = "freespinhitchangescene",
        ["bubbleclick"] = "bubbleclick",
        ["bubbleawardFly"] = "bubbleawardfly",
        ["bubbleawarddrop"] = "bubbleawarddrop",
        ["FreeSpinMove"] = "freespinmove",
        ["EnterFreespin"] = "enterfreespin",
        ["FreeSpinOver"] = "freespinover",
        ["FreeOverPopClose"] = "freeoverpopclose",
        ["bubblediffusion"] = "bubblediffusion",
        ["bubblefallbonus"] = "bubblefallbonus",
        ["jackfallbonus"] = "jackfallbonus",
        ["jackpotflydrop"] = "jackpotflydrop",
        ["jackpothit"] = "jackpothit",
        ["jackpotpopopen"] = "jackpotpopopen",
        ["jackpoyfly"] = "jackpoyfly",
    };

    /// <summary>The machine has no respins.</summary>
    public override string GetRespinConfig() => "";

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        layout["rows"] = AllRows;
        // The base layout must already have a UI object, since this line only sets an entry in it
        // and doesn't create it.
        layout["UI"]!["Background_Adaptation"] = 0;
        return layout;
    }

    /// <summary>Wilds only come from bubbles.</summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => Ids(1, 1));
}
