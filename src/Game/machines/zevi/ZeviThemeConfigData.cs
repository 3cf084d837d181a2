/*
 * Describes the machine to the common link code as tables and one JSON layout for each game. A
 * symbol's place in Symbols is its number, and GetExcluded refers to symbols by that number. The
 * animation names in Figures have to agree with those that Symbols and ZeviBonusKind use.
 * BuildLayout starts from the common layout and changes only what differs between the base, free
 * and respin games.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zevi;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class ZeviThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// Cells are square: width and height both come from this.
    /// </summary>
    private const float Cell = 120;

    protected override string PlayingName => "Zevi";

    protected override float ItemWidth => Cell;

    protected override float ItemHeight => Cell;

    protected override float Gap => 2;

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_di", 0);

    /// <summary>
    /// The last three are the double wild and the pictures of the lightning and the framed bonus symbol.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win"), new(120, "wild"), new(110),
        new(90, "h_1"), new(95, "h_2"), new(90, "h_3"), new(85, "m_1"), new(80, "m_2"),
        new(75, "zevi_item_08"), new(70, "zevi_item_09"), new(65, "zevi_item_10"), new(21, "zevi_item_11"),
        new(120, "wild_x2"), new(110), new(110),
    ];

    /// <summary>
    /// From each skeleton's key to the animations in it. The bonus names are taken from
    /// ZeviBonusKind, so a new kind in All is covered here too. Numbered takes a format, a first
    /// number and a count: 8 and 4 give zevi_item_08 to zevi_item_11, the names that Symbols uses.
    /// The lightning names put the row before the column, so 2_3 is row 2, column 3.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__bonus"] =
        [
            .. ZeviBonusKind.All.SelectMany(
                kind => (string[])[kind.Appear, kind.Loop, kind.HeldLoop, kind.Win, kind.Collected]),
            "thunder_normal_loop", "thunder_revolve_loop",
        ],
        ["animation__h_1"] = ["h_1"],
        ["animation__h_2"] = ["h_2"],
        ["animation__h_3"] = ["h_3"],
        ["animation__m_1"] = ["m_1"],
        ["animation__m_2"] = ["m_2"],
        ["animation__s_item"] = [.. Numbered("zevi_item_{0:00}", 8, 4)],
        ["animation__wild"] = ["wild", "wild_x2"],
        ["animation__scatter"] = ["scatter_appear", "scatter_win"],
        ["animation__speed"] = ["win", "speed"],
        ["animation__end_popup"] = StartsAndLoops("freegame", "respin", "grand", "major", "minor", "mini"),
        ["animation__fg_popup"] = [.. StartsAndLoops("fg", "respin_1", "retrigger"), "retrigger_end"],
        ["animation__lightning_zc"] = ["lightning_zc", "lightning_zc_2"],
        ["animation__title_man"] = ["zevi_base_loop", "zevi_respin_loop", "zevi_zc"],
        ["animation__thunder_bg"] = ["thunder_bg"],
        ["animation__respin_start_1"] = [.. StartsAndLoops("respin_2_di"), "respin_2_di_none"],
        ["animation__respin_start_1.5"] = StartsAndLoops("respin_1.5_di"),
        ["animation__respin_start_1.6"] = ["respin_loop_1.6"],
        ["animation__respin_start_2"] = ["respin_start_2"],
        ["animation__bonus_lightning"] = [.. Enumerable.Range(1, Rows).SelectMany(
            row => Numbered(row + "_{0}", 1, Columns))],
        ["animation__bonus_respin_collect"] = ["bonus_collect_respin", "win_collect_respin"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__paytable_{0}", 1, 5) };

    /// <summary>
    /// From the name that the code plays to the name of the sound. The list gives scatter_1,
    /// scatter_2 and so on one shared sound, and likewise the reel stops. A key that occurs twice
    /// in the list would throw when the dictionary is built, while the entries in brackets below
    /// would replace an earlier one.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "scatterdrop")),
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reelstop")),
        .. ((string[])["bonusactivity", "bonusbigandsmall", "jackpotpop", "numberroll", "numberrollover",
            "onbonusdrop"])
            .Select(name => KeyValuePair.Create(name, name)),
    ])
    {
        ["bg_bgm"] = "basegame",
        ["fg_bgm"] = "freegame",
        ["respin_bgm"] = "respin",
        ["bonus_drop"] = "bonusdrop",
        ["respin_hit"] = "bonushit",
        ["click_btn"] = "buttonclick",
        ["enter_theme"] = "entergame",
        ["x2speed_spining"] = "fastroll",
        ["respin_bonus_collect"] = "bonuscollect",
        ["respin_bonus_collect_feedback"] = "bonuscollectcallback",
        ["free_spin_hit"] = "scatterhit",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["interlude"] = "guochang",
        ["freeopen"] = "pop_open0",
        ["freeclose"] = "pop_close0",
        ["respinopen"] = "pop_open1",
        ["respinclose"] = "pop_close1",
        ["yishigan"] = "respin_yishigan",
        ["freeover"] = "respinover",
        ["respinover"] = "respinjieshu",
    };

    protected override JsonObject BuildLayout(LinkGame game)
    {
        // The base layout has to come first, as the lines below overwrite parts of it. The
        // variable screen is a node inside it, so writing to screen changes the layout.
        var layout = base.BuildLayout(game);
        var screen = layout["UI"]!;
        layout["rotation"]!["single_symbols"] = new JsonArray();
        layout["symbol_rotation"] = BuildCells();
        layout["rotation_type"] = game == LinkGame.Respin ? "Grid" : "Classic";
        if (game != LinkGame.Respin)
        {
            screen["Background_Adaptation"] = 0;
        }
        // The free game returns early and so keeps the common animation names and jackpot
        // settings, which the base and respin games replace below.
        if (game == LinkGame.Free)
        {
            layout["game_prefabs"] = new JsonArray();
            return layout;
        }
        layout["animationNames"] = new JsonArray();
        screen["jackpot_bar"] = "";
        screen["jackpot_pos"] = game == LinkGame.Respin ? "topJackpotPanel" : "";
        return layout;
    }

    /// <summary>
    /// The numbers are places in Symbols: 0 is the scatter, 1 the wild, 12 the double wild and 14
    /// the framed bonus. The first matching case wins, so a respin ignores the column. In the base
    /// game column 0 leaves out 1, 12 and 14, and the others only 12 and 14. Each column needs an
    /// array of its own, because a JSON node can have only one parent.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(column => (game, column) switch
    {
        (LinkGame.Respin, _) => new JsonArray(0, 1, 12, 14),
        (LinkGame.Free, 0) => new JsonArray(1, 14),
        (LinkGame.Free, _) => new JsonArray(14),
        (_, 0) => new JsonArray(1, 12, 14),
        _ => new JsonArray(12, 14),
    });

    /// <summary>
    /// Keeps each start next to its loop: "fg" and "retrigger" give fg_start, fg_loop,
    /// retrigger_start, retrigger_loop.
    /// </summary>
    private static string[] StartsAndLoops(params string[] names) =>
        [.. names.SelectMany(name => (string[])[name + "_start", name + "_loop"])];
}
