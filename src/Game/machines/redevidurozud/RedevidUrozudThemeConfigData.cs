/*
 * Describes the machine as data: sizes, win lines, symbols, animations, pictures and sounds,
 * mostly as overrides that the base class reads when it builds the layouts. BuildLayout adjusts
 * the base layout of any game, and GetSuperFreeConfig takes the free one from it and changes it
 * once more for the super game. The theme controller loads that string in place of the usual free
 * config. Symbol numbers are positions in Symbols, so the constants, the suits and that list have
 * to change together.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>The machine's layouts, symbols, animations and sounds. Row 0 is the lowest one.</summary>
public class RedevidUrozudThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// The position of "jinbi_win" in Symbols. The pick board also uses it to fetch the picture of
    /// its shell.
    /// </summary>
    public const int Coin = 11;

    private const int AllRows = 4;

    /// <summary>The machine has no wild.</summary>
    private const int MissingSymbol = 1;

    /// <summary>The card suits, which a super game leaves out.</summary>
    private static readonly (int First, int Last) Suits = (7, 10);

    private static readonly string[] OwnSounds =
    [
        "bg_bgm", "bonus_show_coins", "click_btn", "bubble_burst", "bubble_feature_coins_drop",
        "bubble_feature_coins_fly",
        "click_bubble", "coins_bubble_appear_to_disappear", "coins_item_drop", "enter_theme", "fg_bgm", "free_spin_end",
        "free_spin_hit", "free_spin_start", "popup_close", "respin_bgm", "respin_hit", "scatter_collect",
        "smallwin_0_1_v2",
        "smallwin_0_5_v2", "smallwin_5_10_v2", "transition_in", "transition_out",
    ];

    /// <summary>
    /// Hides the base property to give the machine's own type, and is null while another machine's
    /// config is the present one.
    /// </summary>
    public static new RedevidUrozudThemeConfigData? Instance =>
        ThemeConfigData.Instance as RedevidUrozudThemeConfigData;

    protected override string PlayingName => "RedevidUrozud";

    /// <summary>
    /// 4 rows of 112 give 448.
    /// </summary>
    protected override float ReelsHeight => AllRows * ItemHeight;

    protected override float ItemWidth => 114;

    protected override float ItemHeight => 112;

    protected override float Gap => 2;

    /// <summary>
    /// Each group is one line, with a digit per column that tells the row, counted from the lowest:
    /// 01210 climbs from row 0 to row 2 in the middle column and comes down again. Digits stay
    /// within 0 to 3, as there are four rows. The space that ends a piece of the string keeps its
    /// last line apart from the next piece's first.
    /// </summary>
    protected override string Lines =>
        "00000 00100 01110 01210 01010 00010 01000 00110 01100 00200 00210 01200 11111 11211 11011 12221 10001 "
        + "12121 10101 11121 11101 12111 10111 12021 10201 22222 22322 22122 23332 21112 23232 21212 22232 22212 "
        + "23222 21222 23132 21312 33333 33233 32223 32123 32323 33323 32333 33223 32233 33133 33123 32133";

    /// <summary>
    /// Two digits with a leading zero, so symbol 7 ends in "_07".
    /// </summary>
    protected override string SymbolPicture => "rovav__redevidurozud__symbol__redevidurozud_{0:00}";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bottom", 75);

    /// <summary>
    /// The order matters: entries 7 to 10 are Suits and entry 11 is Coin. Entry 1 is a placeholder
    /// that keeps the later ones at their numbers until BuildSymbols takes it out.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win", "scatter_appear"), new(0), new(110),
        new(90, "yu_1"), new(95, "yu_2"), new(90, "yu_3"), new(85, "yu_4"),
        new(80, "hongtao"), new(75, "heitao"), new(70, "taohua"), new(65, "fangpian"), new(21, "jinbi_win"),
    ];

    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__spine__normal_item"] = ["fangpian", "heitao", "hongtao", "taohua", .. Numbered("yu_{0}", 1, 4)],
        ["animation__spine__bonus"] = ["bonus_win", "bonus_win_loop", "bonus_win_loop2"],
        ["animation__spine__mermaid_icon"] = ["kan", "kan2", "loop", "loop2", "xin2", "zhuanchang"],
        ["animation__spine__hit_line_frame"] = ["zhongxiankuang"],
        ["animation__spine__bubble"] =
            ["putong_grand_loop", "putong_loop", "putong_major_loop", "putong_mini_loop", "putong_minor_loop"],
        ["animation__spine__scatter"] = ["scatter_appear", "scatter_loop", "scatter_win"],
        ["animation__spine__gold_item"] = ["jinbi_win", "jinbi_end_1", "jinbi_end_2", "jinbi_end_loop"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__{0}", 0, 5) };

    /// <summary>
    /// Maps the name a sound is played by to the name of its recording. Stops and scatters have a
    /// name per column but share one recording each. A name given twice would make the constructor
    /// throw.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. OwnSounds.Select(name => KeyValuePair.Create(name, name)),
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reel_stop")),
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "scatter_drop")),
    ]);

    /// <summary>The machine has no respins.</summary>
    public override string GetRespinConfig() => "";

    /// <summary>Like that of the free game, but no card suits pass by.</summary>
    public string GetSuperFreeConfig()
    {
        // Goes through the override below, so the super game gets the same rows and panel settings
        // as the others. The layout is built anew here, which leaves the normal free config
        // untouched by the change.
        var layout = BuildLayout(LinkGame.Free);
        layout["rotation"]!["symbols"] = PerColumn(_ => Ids(Suits));
        return layout.ToJsonString();
    }

    protected override JsonArray BuildSymbols()
    {
        // The placeholder can go only after the base class has built the full list. Later entries
        // then move down by one: the one at 2 ends up at 1, so positions in the result no longer
        // match those in Symbols.
        var symbols = base.BuildSymbols();
        symbols.RemoveAt(MissingSymbol);
        return symbols;
    }

    protected override JsonObject BuildLayout(LinkGame game)
    {
        // The base layout comes first, since the lines below overwrite or add entries in its "UI"
        // and "rotation" objects and would throw without them.
        var layout = base.BuildLayout(game);
        layout["rows"] = AllRows;
        layout["UI"]!["jackpot_pos"] = "topJackpotPanel";
        layout["UI"]!["Background_Adaptation"] = 0;
        layout["rotation"]!["single_symbols"] = new JsonArray(0, Coin);
        return layout;
    }

    /// <summary>
    /// No column excludes a symbol. The lambda makes a new array per call, as a JSON node can't
    /// have two parents.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => new JsonArray());
}
