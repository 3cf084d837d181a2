/*
 * Describes the machine as data that the base class asks for through its properties: sizes, lines,
 * symbols, animations, pictures and sounds. BuildLayout then adjusts the layout that the base
 * class builds for each kind of game, and GetExcluded bars a symbol from the first column. Names
 * given here must match those that the machine's other classes ask for.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zirorivuza;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class ZirorIvuzaThemeConfigData : LinkThemeConfigData
{
    protected override string PlayingName => "ZirorIvuza";

    protected override float ReelsHeight => 475;

    protected override float ItemWidth => 168;

    protected override float ItemHeight => 158;

    protected override float Gap => 4;

    /// <summary>
    /// Thirty groups of five digits from 0 to 2, as many as ZirorIvuzaRovavClasses.LineCount. The
    /// space that ends the first literal keeps its last group apart from the first of the second.
    /// </summary>
    protected override string Lines =>
        "11111 00000 22222 01210 21012 12221 10001 22122 00100 11211 11011 02020 20202 01010 21212 "
        + "10101 12121 01110 21112 02220 20002 20102 02120 10201 12021 00200 22022 00122 22100 12101";

    protected override string SymbolPicture => "rovav__zirorivuza__symbol__symbol_{0:00}";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 20);

    /// <summary>
    /// The order matters: the panda stands second, at index 1, and GetExcluded bars it by that
    /// number.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter", "scatter_appear"), new(120, "panda"), new(110, "fu"), new(90, "she"),
        new(95), new(90), new(85), new(80), new(75), new(70), new(65), new(21),
    ];

    /// <summary>
    /// ZirorIvuzaClassicUnit asks for "jiasu" by name, and ZirorIvuzaLineAnimationPlayer for
    /// "zhongxian".
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__scatter"] = ["scatter", "scatter_appear"],
        ["animation__panda"] = ["panda"],
        ["animation__fu"] = ["fu"],
        ["animation__she"] = ["she"],
        ["animation__treasures"] = ["teapot", "fan", "moon_cake"],
        ["animation__letters"] = ["a", "k", "q", "j", "10"],
        ["animation__jiasu_zhongxian"] = ["jiasu", "zhongxian"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 5) };

    /// <summary>
    /// The two zipped runs pair numbered names column by column, so "col_stop_1" leads to
    /// "col_new_stop1" and "scatter_1" to "scatter_new_1". The entries in braces are set
    /// afterwards.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. Numbered("col_stop_{0}", 1, Columns).Zip(Numbered("col_new_stop{0}", 1, Columns), KeyValuePair.Create),
        .. Numbered("scatter_{0}", 1, Columns).Zip(Numbered("scatter_new_{0}", 1, Columns), KeyValuePair.Create),
    ])
    {
        ["bg_bgm"] = "bgm_normal",
        ["bgm_credit"] = "bgm_credit",
        ["collectcoin"] = "collectcoin",
        ["enter_theme"] = "enter_theme",
        ["fg_bgm"] = "bgm_free",
        ["free_spin_end"] = "freespin_end",
        ["free_spin_hit"] = "freespin_hit",
        ["free_spin_start"] = "win_freespin",
        ["libra_click"] = "libra_click",
        ["libra_start"] = "libra_start",
        ["retrigger"] = "retrigger",
        // One sound for all wins below a big one.
        ["win_sound_bg"] = "winsound",
        ["x2speed_spining"] = "speed_up",
    };

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        // A respin keeps the base layout untouched.
        if (game == LinkGame.Respin)
        {
            return layout;
        }
        layout["rotation_type"] = "Classic";
        layout["UI"]!["Background_Adaptation"] = 0;
        // In the free game this is an array with the single element 0, not an array of length
        // zero. In the base game it is empty.
        layout["rotation"]!["single_symbols"] = game == LinkGame.Free ? new JsonArray(0) : [];
        return layout;
    }

    /// <summary>The panda never comes on the first reel.</summary>
    protected override JsonArray GetExcluded(LinkGame game) =>
        PerColumn(column => column == 0 && game != LinkGame.Respin ? Ids(1, 1) : []);
}
