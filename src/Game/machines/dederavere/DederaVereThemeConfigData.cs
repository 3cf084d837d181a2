/*
 * Supplies the tables and measures from which LinkThemeConfigData builds the machine's
 * configuration, and corrects the JSON where the machine differs. Symbols, Figures, Frames and
 * Sounds are filled when an object is made; BuildSymbols and BuildLayout take the base class's
 * result and change it. The symbol order has to agree with the ids in DederaVereSymbols, and the
 * names of figures and sounds with those the machine's other classes play. The respin game differs
 * most, with a taller grid of separately turning cells.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class DederaVereThemeConfigData : LinkThemeConfigData
{
    public const int ReelRows = 4;
    /// <summary>
    /// The height of the respin grid. DederaVereHelper.View2SortBonus also counts up to it, so a
    /// smaller number would leave the upper bonus symbols unsorted.
    /// </summary>
    public const int MostRows = 7;

    /// <summary>How far apart the symbols pass through a cell. The scene places the cells closer than that.</summary>
    private const float Cell = 124;

    /// <summary>
    /// Names holds one or more sound names parted by single spaces, all played from the same file:
    /// the five col_stop names share 2_reelstop.
    /// </summary>
    private static readonly (string Names, string File)[] SoundFiles =
    [
        ("bg_bgm", "basegame_bg"), ("fg_bgm", "freegame_bg"), ("respin_bgm", "respin_bg"), ("enter_theme", "1_inlevel"),
        ("col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5", "2_reelstop"),
        ("smallwin_0_1_v2", "3_win1"), ("smallwin_0_5_v2", "3_win2"), ("smallwin_5_10_v2", "3_win3"),
        ("scatter_1 scatter_2 scatter_3 scatter_4 scatter_5", "4_scatterappear"),
        ("x2speed_spining", "5_quickroll"), ("free_spin_hit", "6_trigger"), ("click_btn", "12_jppopupbutton"),
        ("popup_open", "15_popupopen"), ("popup_close", "17_popupclose"), ("free_spin_end", "18_freespinover"),
        ("bonus_drop", "20_bonusappear"), ("respin_hit", "21_bonustrigger"),
        ("respin_bonus_collect", "28_respincollect"), ("respin_end", "30_respinover"),
    ];

    /// <summary>
    /// Played under the name as written, from a file in lower case: 11_JPpopupopen is looked up as
    /// 11_jppopupopen. Code that plays one must keep the capitals.
    /// </summary>
    private static readonly string[] NamedAsTheirFiles =
    [
        "7_playgitta", "8_wheelopen", "9_clickwheelbutton", "10_wheelspinsound", "11_JPpopupopen", "12_JPpopupbutton",
        "13_JPpopupclose", "14_wheellchoose", "16_buttonclick", "19_Transitions", "22_Respinpopupopen",
        "23_AddArowcollect", "24_AddArowcollectFK", "25_shenglunsound", "26_doublesound", "27_doublesoundFK",
        "29_RespinCollectFK",
    ];

    protected override string PlayingName => "DederaVere";

    protected override float ItemWidth => 119;

    protected override float ItemHeight => 102;

    /// <summary>
    /// 4 rows of 102 make 408, the height of the view in the base and free games.
    /// </summary>
    protected override float ReelsHeight => ReelRows * ItemHeight;

    protected override float CellHeight => Cell;

    protected override float Gap => 1;

    protected override int RespinRows => MostRows;

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__paytable_bj", 75);

    /// <summary>
    /// An entry's place is its id: scatter 0, wild 1, bonus 2, the ten ordinary symbols 3 to 12,
    /// pink 13, blue 14, the twelve blanks 15 to 26 and the super scatter 27. DederaVereSymbols
    /// relies on these numbers, so an entry put in the middle would shift the ones behind it. Zip
    /// ends with the shorter list, so the ten orders need ten names.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win", "scatter_appear"),
        new(120, "devil_wild"),
        new(110, "bonus_loop", "bonus_appear"),
        .. ((int[])[95, 95, 90, 85, 80, 75, 70, 65, 60, 60]).Zip(
            Numbered("dedera_vere_itme_{0:00}", 4, 10), (order, win) => new LinkSymbol(order, win)),
        new(115, "bonus_loop_pink", "bonus_appear_pink"),
        new(115, "bonus_loop_blue", "bonus_appear_blue"),
        .. ((int[])[40, 35, 30, 25, 20, 19, 18, 17, 16, 16, 16, 16]).Select(order => new LinkSymbol(order)),
        new(130, "scatter_super_win", "scatter_super_appear"),
    ];

    /// <summary>
    /// Maps each figure to the animations it has. Named joins beginnings with endings, so "scatter
    /// scatter_super" with three endings gives six names. The keys are written short and get
    /// "animation__" in front at the end: zc__sketch_zc becomes animation__zc__sketch_zc.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["item__bouns"] = Named("bonus_appear bonus_loop bonus_win bonus_end", "", "_blue", "_pink"),
        ["item__devil"] = ["devil_wild"],
        ["item__scatter"] = Named("scatter scatter_super", "_appear", "_loop", "_win"),
        ["item__normal_item"] = [.. Numbered("dedera_vere_itme_{0:00}", 4, 10)],
        ["map__map"] =
            [.. Numbered("map_loop_{0}", 0, 10),
                .. Numbered("map_trigger_{0}", 1, 9), "map_trigger_sp", "map_trigger_sp2"],
        ["mulit__multi_bg"] = ["multi_bg"],
        ["popup__popup"] = Named("win_fg_end win_fg_start win_respin_end", "_appear", "_loop"),
        ["respin__respin_frame"] =
            ["respin_bg_loop", .. Numbered("respin_{0}_loop", 0, 4), .. Numbered("respin_{0}_to_3", 0, 3)],
        ["respin__respin_frame_up"] = ["respin_frame_up"],
        ["respin__respin_start_popup"] = ["respin_start_popup"],
        ["sketch__clct"] = ["clct"],
        ["sketch__sketch_bg"] = ["sketch_blue", "sketch_pink"],
        ["sketch__sketch_wd"] =
        [
            .. Named("blue_ blue_collect_", "2", "3", "4"),
            .. Named("blue_", "unlock", "unlock_to_2", "2_to_3", "3_to_4"),
            .. Named("pink_", "unlock", "1", "2", "3", "unlock_to_1", "1_to_2", "2_to_3"),
        ],
        ["speed__speed"] = ["speed_3", "speed_4"],
        ["title_devil__base_title"] = ["play_gitta", "play_loop"],
        ["wheel__wheel"] = Named("wheel super_wheel", "_appear", "_loop", "_win"),
        ["wheel__wheel_di"] = Named("wheel_di", "_appear", "_loop", "_win"),
        ["wheel__wheel_click"] = ["super_wheel_click", "wheel_click"],
        ["zc__sketch_zc"] = ["zc"],
    }.ToDictionary(figure => "animation__" + figure.Key, figure => figure.Value);

    /// <summary>
    /// The win effect lists its row of frames twice, so one playing runs through it two times.
    /// </summary>
    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>>
        {
            ["win"] = Enumerable.Repeat(Numbered("animation__win__win_{0:00}", 0, 15), 2).SelectMany(round => round),
            ["paytable"] = Numbered("paytable__paytable_{0:00}", 1, 4),
        };

    /// <summary>
    /// Turns both tables into one from sound name to file. ToDictionary throws on a repeated key,
    /// so a name may stand once across the two tables, though several names can share a file.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = SoundFiles
        .SelectMany(sound => sound.Names.Split(' ').Select(name => (name, sound.File)))
        .Concat(NamedAsTheirFiles.Select(name => (name, name.ToLowerInvariant())))
        .ToDictionary();

    /// <summary>The server's empty cell comes first.</summary>
    protected override JsonArray BuildSymbols()
    {
        var symbols = base.BuildSymbols();
        // Index 5 has to be read before the insertion moves everything up by one. The copy is
        // needed because a JSON node can have just one parent, and because the changes below would
        // otherwise spoil the ordinary symbol.
        var empty = symbols[5]!.DeepClone();
        (empty["id"], empty["animation"], empty["zindex"]) = (DederaVereSymbols.Empty, "", 60);
        // From here on an entry's index is its id plus one: the empty cell with id -1 is at 0 and
        // the scatter with id 0 at 1. Look symbols up by id, not by place.
        symbols.Insert(0, empty);
        return symbols;
    }

    /// <summary>
    /// Starts from the base layout and overwrites what differs. The sections reached with an
    /// exclamation mark must already be there, or this throws.
    /// </summary>
    protected override JsonObject BuildLayout(LinkGame game)
    {
        bool isGrid = game == LinkGame.Respin;
        var layout = base.BuildLayout(game);
        // 7 rows in the respins, 4 in the other games.
        layout["rows"] = isGrid ? MostRows : ReelRows;
        layout["spinLines"] = new JsonArray();
        layout["game_prefabs"] = new JsonArray();
        var ui = layout["UI"]!;
        ui["Background_Adaptation"] = 0;
        ui["view_ports"] = Size("width", 600, "height", isGrid ? 699 : ReelsHeight);
        // 2 in the free game, and the usual gap of 1 in the others.
        ui["spin_background"]!["column_separator_width"] = game == LinkGame.Free ? 2 : Gap;
        if (isGrid)
        {
            // The respin layout has two turning parts, the reels and the single cells. Both get
            // the same 124, or the symbols would pass at different distances; the cells' view is
            // made as wide.
            var (reels, cells) = (layout["rotation"]!, layout["symbol_rotation"]!);
            reels["single_symbols"] = new JsonArray();
            (reels["item_width"], reels["item_height"]) = (Cell, Cell);
            (cells["view_ports"]!["width"], cells["rotation"]!["item_width"]) = (Cell, Cell);
        }
        return layout;
    }

    /// <summary>
    /// The ranges include both ends. In the respins they leave id 2 and ids 15 to 26, the plain
    /// bonus symbol and the blanks, which fits what DederaVereSymbols.InCell puts in a cell apart
    /// from pink and blue. The column is ignored, so each one gets the same list.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) =>
        PerColumn(_ => game == LinkGame.Respin ? Ids((0, 1), (3, 14), (27, 27)) : Ids(13, 27));

    /// <summary>Each beginning with each ending.</summary>
    private static string[] Named(string beginnings, params string[] endings) =>
        [.. beginnings.Split(' ').SelectMany(beginning => endings.Select(ending => beginning + ending))];
}
