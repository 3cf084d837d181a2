/*
 * Describes the machine to the common link code: its symbols, its animations, frames and sounds by
 * name, and the layout of the base game, the free game and the respins. BuildLayout and
 * GetExcluded work out what differs between these games. A symbol's id is its place in Symbols, so
 * a change of order there must be followed in the strips, in FirstCopy and in GetExcluded.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vuvadidorud;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class VuvadidOrudThemeConfigData : LinkThemeConfigData
{
    protected override string PlayingName => "VuvadidOrud";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_di", 0);

    /// <summary>Then the door and plain copies of 3 to 11, for respins.</summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "wushi_scatter_win"), new(120, "wushi_wild_1x1_win"), new(110, "vuvadidorud_bonus_win"),
        new(90, "gui"), new(95, "wa"), new(90, "ji"), new(85, "yu"),
        new(80, "k"), new(75, "q"), new(70, "j"), new(65, "10"), new(21, "9"),
        new(20, "kaimen", "men"),
        .. Enumerable.Repeat(new LinkSymbol(20), 9),
    ];

    /// <summary>
    /// Each key is a figure and its values are the animations in it. The symbol and wild animations
    /// named in Symbols and in the machine's Style are listed here, so a renamed one has to change
    /// in both places.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__vuvadidorud_zhongdipeilv"] = ["gui", "wa", "ji", "yu", "k", "q", "j", "10", "9"],
        ["animation__vuvadidorud_bonus"] =
        [
            "bonus_respin_loop_dyz", "vuvadidorud_bonus_appear", "vuvadidorud_bonus_loop", "vuvadidorud_bonus_win",
            "vuvadidorud_bonus_zhuanchang", "vuvadidorud_scatter_zhuanchang",
        ],
        ["animation__vuvadidorud_wild"] =
        [
            "wushi_wild_1_3_appear", "wushi_wild_1_3_appear2", "wushi_wild_1x3_win", "wushi_wild_1x2_win",
            "wushi_wild_1x1_win",
        ],
        ["animation__vuvadidorud_scatter"] = ["wushi_scatter_appear", "wushi_scatter_loop", "wushi_scatter_win"],
        ["animation__vuvadidorud_kaimen"] = ["kaimen", "men"],
        ["animation__vuvadidorud_zhongxiankuan"] = ["wushi_jiasuzhuan", "wushi_zhongxiankuang"],
    };

    /// <summary>
    /// The format writes two digits, so 1 becomes paytable__paytable_01.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 7) };

    /// <summary>
    /// The left name is the one that code asks for, such as "opendoor" in
    /// VuvadidOrudSpecialFeaturePlayer, and several may share one sound. A name entered twice would
    /// silently keep the later entry, since the initialiser assigns by key.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>
    {
        ["bg_bgm"] = "basegame1.0",
        ["bonus_drop"] = "bonus_drop",
        ["click_btn"] = "buttonclick",
        ["col_stop_1"] = "reelstop",
        ["col_stop_2"] = "reelstop",
        ["col_stop_3"] = "reelstop",
        ["col_stop_4"] = "reelstop",
        ["col_stop_5"] = "reelstop",
        ["enter_theme"] = "entergame",
        ["fg_bgm"] = "freegame1.0",
        ["free_spin_end"] = "freespinover",
        ["free_spin_hit"] = "scatter_hit",
        ["free_spin_transition"] = "scatter_interlude",
        ["opendoor"] = "opendoor",
        ["popup_close"] = "pop_close",
        ["popup_open"] = "pop_open",
        ["respin_bgm"] = "respin1.0",
        ["respin_bonus_collect"] = "respin_collect",
        ["respin_bonus_collect_feedback"] = "respin_feedback",
        ["respin_hit"] = "bonus_hit",
        ["respin_over"] = "respinover",
        ["respin_transition"] = "respin_interlude",
        ["scatter_1"] = "scatter_drop",
        ["scatter_2"] = "scatter_drop",
        ["scatter_3"] = "scatter_drop",
        ["scatter_4"] = "scatter_drop",
        ["scatter_5"] = "scatter_drop",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["x2speed_spining"] = "fastroll",
    };

    protected override JsonObject BuildLayout(LinkGame game)
    {
        // The base layout must hold "UI"; the lines below overwrite its entries or add to them.
        var layout = base.BuildLayout(game);
        var screen = layout["UI"]!;
        layout["symbol_rotation"] = BuildCells();
        // The animation chain plays the door feature on Classic only, so respins, which use Grid,
        // go without it.
        layout["rotation_type"] = game == LinkGame.Respin ? "Grid" : "Classic";
        switch (game)
        {
            case LinkGame.Normal:
                screen["jackpot_bar"] = "";
                screen["jackpot_pos"] = "";
                screen["offset_y"] = 0;
                screen["Background_Adaptation"] = 0;
                // Each case makes its own array, as a JsonNode can have only one parent.
                layout["animationNames"] = new JsonArray();
                break;
            // The free game alone keeps the jackpot bar settings of the base layout.
            case LinkGame.Free:
                screen["Background_Adaptation"] = 0;
                layout["game_prefabs"] = new JsonArray();
                break;
            default:
                screen["jackpot_bar"] = "";
                screen["jackpot_pos"] = "topJackpotPanel";
                layout["animationNames"] = new JsonArray();
                break;
        }
        return layout;
    }

    protected override JsonArray GetExcluded(LinkGame game)
    {
        // The door, 12, is barred in the base game and allowed in free spins, so the barred run
        // starts at 12 or 13 and goes on to the last copy, 21.
        int first = game == LinkGame.Normal ? 12 : 13;
        // Respins bar 0, 1 and the door but keep the copies. Otherwise the first column also bars
        // 1: in the base game it gets 1 and 12 to 21, the other columns 12 to 21.
        return PerColumn(column => game == LinkGame.Respin ? new JsonArray(0, 1, 12)
            : column == 0 ? Ids((1, 1), (first, 21))
            : Ids(first, 21));
    }
}
