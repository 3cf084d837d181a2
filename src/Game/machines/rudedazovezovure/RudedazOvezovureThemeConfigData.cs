/*
 * Supplies the data from which the base class builds the machine's layouts: sizes, pay lines,
 * symbols, animation names and sounds. The base calls BuildLayout and GetExcluded with a game, so
 * the base and free layouts can differ, while the tables are filled once per object. Many names
 * here are looked up as strings by the jars, the popups and the controller, so a renamed key must
 * change there too.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// The machine's layouts, symbols, animations and sounds. Its board is always six rows high, row 0 the lowest.
/// </summary>
public class RudedazOvezovureThemeConfigData : LinkThemeConfigData
{
    public const int AllRows = 6;
    /// <summary>
    /// This is also the position of the wild_x2_win entry in Symbols, counted from 0, so entries
    /// can't be inserted before it without changing this number.
    /// </summary>
    public const int MultiplierWild = 11;

    private const string LowerLines =
        "22222 11111 00000 21012 01210 22122 00100 12221 10001 12121 10101 21212 01010 11211 11011 "
        + "21112 01110 21000 01222 20202 02020 12021 10201 22100 02220 22022 00200 20102 02120 20002";

    /// <summary>
    /// These paths use rows 1 to 4 only, and so join the lower and the upper half of the board.
    /// </summary>
    private const string CrossingLines =
        "43234 32123 12321 23432 44322 22344 32323 23232 22322 33233 21312 32423 34243 24132 33321";

    private static readonly string[] OwnSounds =
    [
        "fly", "addwild", "bonuscollect", "bonusdrop", "wildbei", "catjump", "catclosedoor", "collectshuiappear",
        "downreel", "upreel",
    ];

    protected override string PlayingName => "RudedazOvezovure";

    /// <summary>
    /// Six rows of 122 make 732, whether or not the upper rows are in play.
    /// </summary>
    protected override float ReelsHeight => AllRows * ItemHeight;

    protected override float ItemWidth => 134;

    protected override float ItemHeight => 122;

    protected override float Gap => 2;

    protected override string Lines
    {
        get
        {
            // Each digit is a row, so adding Rows lifts a whole path: with Rows at 3, "21012"
            // becomes "54345". Spaces stay as they are because they part the lines. The sum must
            // stay below 10, or the result is no longer a digit.
            string upperLines = string.Concat(LowerLines.Select(row => row == ' ' ? row : (char)(row + Rows)));
            return $"{LowerLines} {upperLines} {CrossingLines}";
        }
    }

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 50);

    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130), new(120, "wild_win"), new(110, "", "bonus_appear"),
        new(90, "mao_win"), new(85, "langren_win"), new(80, "jiangshi_win"), new(75, "lvguai_win"),
        new(70, "a"), new(65, "k"), new(60, "q"), new(55, "j"), new(120, "wild_x2_win"),
    ];

    /// <summary>
    /// The collection passed to the constructor throws on a repeated key, while the entries in the
    /// braces after it would silently replace one. The xia water has a fourth level because a jar
    /// in the free game shows level 4 on its middle layer; the other two layers stop at 3.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>(
    [
        .. JarKind.All.SelectMany(jar => (KeyValuePair<string, string[]>[])
        [
            Water("jindutiao_shang_" + jar.Color, 3),
            Water("jindutiao_xia_" + jar.Color, 4),
            Water("shuiliu_" + jar.Color, 3),
            new("animation__" + jar.Color, [jar.Color]),
        ]),
        .. ((string[])["mao_win", "langren_win", "jiangshi_win", "lvguai_win", "huiju", "jiantou_di",
            "free_spin_start"])
            .Select(name => KeyValuePair.Create<string, string[]>("animation__" + name, [name])),
    ])
    {
        ["animation__symbols"] = ["a", "k", "q", "j", "wild_win", "wild_x2_appear", "wild_x2_win"],
        ["animation__scatter"] = ["scatter_appear", "scatter_loop", "scatter_win"],
        ["animation__bonus"] = ["bonus_appear", "bonus_appear2", "bonus_loop", "bonus_fen", "bonus_lan", "bonus_lv"],
        ["animation__lights"] = ["jiasu", "zhongxian"],
        ["animation__lightning"] = ["lunpan_di_texiao", "lunpan_di_texiao2"],
        ["animation__lunpan"] = ["lunpan_fense1_loop", "lunpan_lv_loop", "lunpan_lan1_lan2", "lunpan_lan2_loop"],
        ["animation__mao"] =
        [
            "mao_base_guanmen", "mao_base_jinchang", "mao_base_jump", "mao_base_loop", "mao_base_walk",
            "mao_base_zhang",
            "mao_free_base", "mao_free_jinchang", "mao_free_loop", "mao_free_zhang",
        ],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 8) };

    /// <summary>
    /// Maps the name that code plays to the name of the sound itself. Every column has its own
    /// col_stop and scatter key, but they share one sound each, and the names in OwnSounds stand
    /// for themselves.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reelstop")),
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "scatterdrop")),
        .. OwnSounds.Select(name => KeyValuePair.Create(name, name)),
    ])
    {
        ["bg_bgm"] = "basegame",
        ["enter_theme"] = "entergame",
        ["fg_bgm"] = "freegame",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["freeopen"] = "freepopstart",
        ["freeclose"] = "freepopover",
        ["respinopen"] = "respinpopstart",
        ["respinclose"] = "respinpopover",
        ["free_spin_hit"] = "freehit",
        ["bonushittoend"] = "BonusHitToEnd",
    };

    /// <summary>A respin is played on the reels of the game that it belongs to.</summary>
    public override string GetRespinConfig() => "";

    protected override JsonObject BuildLayout(LinkGame game)
    {
        // The base layout comes first because the lines below overwrite entries in it. UI and
        // rotation must exist in it already, or the assignments throw.
        var layout = base.BuildLayout(game);
        layout["rows"] = AllRows;
        layout["UI"]!["Background_Adaptation"] = 0;
        layout["UI"]!["min_width"] = 720;
        layout["rotation"]!["single_symbols"] = Ids(0, 2);
        return layout;
    }

    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(column =>
    {
        // Column 0 lists 1, 2 and 11, columns 2 and 4 list 2 and 11, and columns 1 and 3 list only
        // 11. Symbol 2 is therefore left out of the lists of columns 1 and 3 alone.
        JsonArray ids = column == 0 ? [1, 2, MultiplierWild] : column % 2 == 0 ? [2, MultiplierWild] : [MultiplierWild];
        if (game == LinkGame.Free)
        {
            // In the free game symbol 0 joins every column's list, at the front: column 0 becomes
            // 0, 1, 2, 11.
            ids.Insert(0, 0);
        }
        return ids;
    });

    /// <summary>
    /// With 3 levels a layer gets six names, _appear_1 to _appear_3 and then _loop_1 to _loop_3,
    /// all under one animation__ key.
    /// </summary>
    private static KeyValuePair<string, string[]> Water(string layer, int levels) =>
        new("animation__" + layer,
            [.. Numbered(layer + "_appear_{0}", 1, levels), .. Numbered(layer + "_loop_{0}", 1, levels)]);
}
